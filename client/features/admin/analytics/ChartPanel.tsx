import { ChartPlace } from '@/client/features/analytics/ChartPlace'
import { lateChart } from '@/client/features/analytics/lateChart'
import { Panel } from '@/client/ui/screen/Panel'
import { acrossGrid } from './chartGrid'
import type { Point } from './SeriesChart'
import type { Share } from './SharesPie'

/** Charts are heavy: the figures don't wait for them. */
const SeriesChart = lateChart(() => import('./SeriesChart'))
const SharesPie = lateChart(() => import('./SharesPie'))

const height = 300

type SeriesProps = {
  title: string
  kind: 'line' | 'bar'
  /** What the points count. */
  name: string
  points: Point[]
}

/** A line takes the whole width. */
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
