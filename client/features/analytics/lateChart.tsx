import { latePart } from '@/client/ui/loading/latePart'
import { ChartSkeleton } from './ChartPlace'

/** A chart whose code comes when it is first shown: figures don't wait for it, and its room is kept. */
export const lateChart = <Props extends object>(
  load: Parameters<typeof latePart<Props>>[0],
  usualHeight = 300,
) =>
  latePart(load, {
    Waiting: (props) => (
      <ChartSkeleton
        height={'height' in props && typeof props.height === 'number' ? props.height : usualHeight}
      />
    ),
  })
