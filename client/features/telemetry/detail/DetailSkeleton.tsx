/*
 * Draws two placeholder blocks and marks the area as busy for assistive technology.
 */
import { Skeleton, Stack } from '@mui/material'

export const DetailSkeleton = () => (
  <Stack sx={{ gap: 2 }} aria-busy="true">
    <Skeleton variant="rounded" height={70} />
    <Skeleton variant="rounded" height={530} />
  </Stack>
)
