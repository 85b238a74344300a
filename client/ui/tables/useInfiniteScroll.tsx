import { Box } from '@mui/material'
import { useState } from 'react'

const pageSize = 20

/**
 * Infinite scroll for long lists: `rendered` has the first items, and more of them when the user scrolls near
 * the end. Render `end` at the end of the list, in an element with `position: relative`.
 */
export function useInfiniteScroll<Item>(items: Item[]) {
  const [count, setCount] = useState(pageSize)
  const end = items.length > count && (
    <EndMark key={count} onNear={() => setCount(count + pageSize)} />
  )
  return { rendered: items.slice(0, count), end }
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

/** Starts 1000 px above the end of the list, so that the next items are rendered before they are visible. */
const reachingUp = {
  position: 'absolute',
  bottom: 0,
  left: 0,
  width: '1px',
  height: 1000,
  pointerEvents: 'none',
}
