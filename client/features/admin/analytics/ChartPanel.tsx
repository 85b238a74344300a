import { ChartPlace } from '@/client/features/analytics/ChartPlace'
import { lateChart } from '@/client/features/analytics/lateChart'
import { Panel } from '@/client/ui/screen/Panel'
import { acrossGrid } from './chartGrid'
import type { Point } from './SeriesChart'
import type { Share } from './SharesPie'

/** Lazy-loaded: the chart library is large, and the figures are shown without it. */
const SeriesChart = lateChart(() => import('./SeriesChart'))
const SharesPie = lateChart(() => import('./SharesPie'))

const height = 300

type SeriesProps = {
  title: string
  kind: 'line' | 'bar'
  /** What the values are, for the tooltip. */
  name: string
  points: Point[]
}

/** Line charts take the full width. */
export const SeriesPanel = ({ title, ...series }: SeriesProps) => (
  <Panel title={title} sx={series.kind === 'line' ? acrossGrid : undefined}>
    <ChartPlace height={height} type={series.kind}>
      <SeriesChart {...series} height={height} />
    </ChartPlace>
  </Panel>
)

export const SharesPanel = ({ title, shares }: { title: string; shares: Share[] }) => (
  <Panel title={title}>
    <ChartPlace height={height}>
      <SharesPie shares={shares} height={height} />
    </ChartPlace>
  </Panel>
)
