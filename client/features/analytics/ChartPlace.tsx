import { Skeleton } from '@mui/material'
import type { ReactNode } from 'react'
import { ChartErrorBoundary } from '@/client/ui/figures/ChartErrorBoundary'

type Props = { height: number; type?: 'bar' | 'line'; children: ReactNode }

/** Keeps the screen when a chart cannot be drawn. */
export const ChartPlace = ({ height, type = 'bar', children }: Props) => (
  <ChartErrorBoundary chartType={type} height={height}>
    {children}
  </ChartErrorBoundary>
)

/** For a chart whose figures or code are on their way. */
export const ChartSkeleton = ({ height }: { height: number }) => (
  <Skeleton variant="rounded" height={height} aria-busy="true" />
)
