import { useEffect, useState } from 'react'

/** Re-renders on every frame during playback, otherwise five times a second. */
export function useNow(isPlaying: boolean) {
  const [, tick] = useState(0)
  useEffect(() => {
    const redraw = () => tick((count) => count + 1)
    if (!isPlaying) {
      const timer = setInterval(redraw, 200)
      return () => clearInterval(timer)
    }
    let frame = requestAnimationFrame(function step() {
      redraw()
      frame = requestAnimationFrame(step)
    })
    return () => cancelAnimationFrame(frame)
  }, [isPlaying])
}
