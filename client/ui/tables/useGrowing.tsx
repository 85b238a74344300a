import { Box } from '@mui/material'
import { useState } from 'react'

const part = 20

/**
 * Draws a list of thousands as far as it is read. `end` goes into the last item drawn,
 * and the next part comes before it is in sight.
 */
export function useGrowing<Item>(items: Item[]) {
  const [count, setCount] = useState(part)
  const end = items.length > count && <EndMark key={count} onNear={() => setCount(count + part)} />
  return { drawn: items.slice(0, count), end }
}

const EndMark = ({ onNear }: { onNear: () => void }) => (
  <Box
    component="span"
    aria-hidden
    sx={reachingUp}
    ref={(mark: Element | null) => {
      if (!mark) return
      const observer = new IntersectionObserver((entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) onNear()
      })
      observer.observe(mark)
      return () => observer.disconnect()
    }}
  />
)

const reachingUp = {
  position: 'absolute',
  bottom: 0,
  left: 0,
  width: '1px',
  height: 1000,
  pointerEvents: 'none',
}
