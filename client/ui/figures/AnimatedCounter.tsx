import { useEffect, useRef, useState } from 'react'

/** Nothing moves for those who asked for it. */
const durationMs = () => (matchMedia('(prefers-reduced-motion: reduce)').matches ? 1 : 1000)

/** A whole number that counts up, or down, to its value from the one it shows. */
export function AnimatedCounter({ value }: { value: number }) {
  const [shown, setShown] = useState(0)
  const latest = useRef(0)

  useEffect(() => {
    const from = latest.current
    const start = performance.now()
    const duration = durationMs()
    let frame = requestAnimationFrame(function count(now) {
      // the frame may have begun before the effect
      const part = Math.min(Math.max(0, now - start) / duration, 1)
      latest.current = Math.floor(from + (value - from) * part)
      setShown(latest.current)
      if (part < 1) frame = requestAnimationFrame(count)
    })
    return () => cancelAnimationFrame(frame)
  }, [value])

  return <>{shown}</>
}
