/*
 * Lays out in a grid the part of a list that `useInfiniteScroll` hands back, followed by that
 * hook's end element.
 */
import { Box } from '@mui/material'
import type { ReactNode } from 'react'
import { cardGrid } from './cardGrid'
import { useInfiniteScroll } from './useInfiniteScroll'

/**
 * `children` must set a key on what it returns, since none is added here.
 */
type Props<Item> = { items: Item[]; children: (item: Item) => ReactNode }

/** A grid of cards with infinite scroll, for long lists. */
export function InfiniteScrollCards<Item>({ items, children }: Props<Item>) {
  const { rendered, end } = useInfiniteScroll(items)
  return (
    <Box sx={{ ...cardGrid, position: 'relative' }}>
      {rendered.map(children)}
      {end}
    </Box>
  )
}
