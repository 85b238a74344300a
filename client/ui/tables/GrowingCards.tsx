import { Box } from '@mui/material'
import type { ReactNode } from 'react'
import { cardGrid } from './cardGrid'
import { useGrowing } from './useGrowing'

type Props<Item> = { items: Item[]; children: (item: Item) => ReactNode }

/** Cards for a fleet: drawn as far as somebody scrolls. */
export function GrowingCards<Item>({ items, children }: Props<Item>) {
  const { drawn, end } = useGrowing(items)
  return (
    <Box sx={{ ...cardGrid, position: 'relative' }}>
      {drawn.map(children)}
      {end}
    </Box>
  )
}
