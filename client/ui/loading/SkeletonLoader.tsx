import { Skeleton, type SkeletonProps, Stack } from '@mui/material'

type Props = Pick<SkeletonProps, 'variant' | 'width' | 'height' | 'animation' | 'sx'> & {
  count?: number
}

/** Holds the place of what is coming, in its shape. */
export const SkeletonLoader = ({ count = 1, animation = 'pulse', ...shape }: Props) => (
  <Stack spacing={1} aria-hidden>
    {Array.from({ length: count }, (_, index) => (
      <Skeleton key={index} animation={animation} {...shape} />
    ))}
  </Stack>
)
