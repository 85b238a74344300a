/*
 * Stacks `count` equal MUI skeletons, one by default, and hides them from screen readers; the
 * remaining props shape every skeleton alike.
 */
import { Skeleton, type SkeletonProps, Stack } from '@mui/material'

type Props = Pick<SkeletonProps, 'variant' | 'width' | 'height' | 'animation' | 'sx'> & {
  count?: number
}

/** Placeholders for content that is loading. */
export const SkeletonLoader = ({ count = 1, animation = 'pulse', ...shape }: Props) => (
  <Stack spacing={1} aria-hidden>
    {Array.from({ length: count }, (_, index) => (
      <Skeleton key={index} animation={animation} {...shape} />
    ))}
  </Stack>
)
