import { useEffect, useRef, useState } from 'react'

/** No animation for users who prefer reduced motion. */
const durationMs = () => (matchMedia('(prefers-reduced-motion: reduce)').matches ? 1 : 1000)

/** An integer that counts up or down to its new value. */
export function AnimatedCounter({ value }: { value: number }) {
  const [shown, setShown] = useState(0)
  const latest = useRef(0)

  useEffect(() => {
    const from = latest.current
    const start = performance.now()
    const duration = durationMs()
    let frame = requestAnimationFrame(function count(now) {
      // `now` is the start of the frame, which may be before `start`
      const progress = Math.min(Math.max(0, now - start) / duration, 1)
      latest.current = Math.floor(from + (value - from) * progress)
      setShown(latest.current)
      if (progress < 1) frame = requestAnimationFrame(count)
    })
    return () => cancelAnimationFrame(frame)
  }, [value])

  return <>{shown}</>
}
