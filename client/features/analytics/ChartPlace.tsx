import { Skeleton } from '@mui/material'
import { type ReactNode, Suspense } from 'react'
import { ChartErrorBoundary } from '@/client/ui/figures/ChartErrorBoundary'

type Props = { height: number; type?: 'bar' | 'line'; children: ReactNode }

/** Keeps the room of a chart while its code comes, and the screen when it cannot be drawn. */
export const ChartPlace = ({ height, type = 'bar', children }: Props) => (
  <ChartErrorBoundary chartType={type} height={height}>
    <Suspense fallback={<ChartSkeleton height={height} />}>{children}</Suspense>
  </ChartErrorBoundary>
)

/** For a chart whose figures are on their way. */
export const ChartSkeleton = ({ height }: { height: number }) => (
  <Skeleton variant="rounded" height={height} aria-busy="true" />
)
