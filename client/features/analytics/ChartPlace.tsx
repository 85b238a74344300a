import { Skeleton } from '@mui/material'
import type { ReactNode } from 'react'
import { ChartErrorBoundary } from '@/client/ui/figures/ChartErrorBoundary'

type Props = { height: number; type?: 'bar' | 'line'; children: ReactNode }

/** Error boundary of a chart: if it fails, the rest of the screen stays. */
export const ChartPlace = ({ height, type = 'bar', children }: Props) => (
  <ChartErrorBoundary chartType={type} height={height}>
    {children}
  </ChartErrorBoundary>
)

/** Placeholder while the chart's data or code is loading. */
export const ChartSkeleton = ({ height }: { height: number }) => (
  <Skeleton variant="rounded" height={height} aria-busy="true" />
)
