import { useEffect, useState } from 'react'

/** Draws its component anew with every picture while a video runs, else five times a second. */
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
