/*
 * Draws each item in a card of its own, or placeholders while `loading` is set, in which case
 * `data` is not read.
 */
import { Card, CardContent, Skeleton, Stack } from '@mui/material'
import type { ReactNode } from 'react'
import { pressable } from '../theme/pressable'

type Props<Item> = {
  data: Item[]
  renderCard: (item: Item, index: number) => ReactNode
  /**
   * Must be unique within the list and stay with its item, since React matches the cards by it
   * between renders.
   */
  keyExtractor: (item: Item, index: number) => string | number
  loading?: boolean
  /**
   * Three if left out.
   */
  loadingCount?: number
  /**
   * Without it, the cards get neither the pointer cursor nor the hover effect.
   */
  onItemClick?: (item: Item) => void
  cardElevation?: number
  /** The gap between cards, in steps of 8 px. */
  gap?: number
}

/** A vertical list with one card for each item. */
export const CardList = <Item,>({ loading = false, gap = 2, ...props }: Props<Item>) => (
  <Stack spacing={gap}>
    {loading
      ? Array.from({ length: props.loadingCount ?? 3 }, (_, index) => (
          <PlaceholderCard key={index} />
        ))
      : props.data.map((item, index) => (
          <Card
            key={props.keyExtractor(item, index)}
            elevation={props.cardElevation ?? 1}
            {...pressable(props.onItemClick && (() => props.onItemClick?.(item)))}
            sx={props.onItemClick && clickable}
          >
            {props.renderCard(item, index)}
          </Card>
        ))}
  </Stack>
)

/**
 * The lift is limited to devices that can hover, since touch browsers may keep a tapped card in
 * its hover state.
 */
const clickable = {
  cursor: 'pointer',
  transition: 'transform .15s, box-shadow .15s',
  '@media (hover: hover)': {
    '&:hover': { transform: 'translateY(-2px)', boxShadow: '0 8px 20px rgba(0,0,0,.10)' },
  },
}

const PlaceholderCard = () => (
  <Card aria-hidden>
    <CardContent>
      <Skeleton width="60%" height={24} />
      <Skeleton width="40%" height={20} />
      <Skeleton variant="rectangular" height={60} sx={{ mt: 1, borderRadius: 2 }} />
    </CardContent>
  </Card>
)
