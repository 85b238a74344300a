import { lazyComponent } from '@/client/ui/loading/lazyComponent'
import { ChartSkeleton } from './ChartPlace'

/**
 * Lazy-loads a chart when it is first rendered, and reserves its height to avoid a layout shift.
 */
export const lateChart = <Props extends object>(
  load: Parameters<typeof lazyComponent<Props>>[0],
  usualHeight = 300,
) =>
  lazyComponent(load, {
    Waiting: (props) => (
      <ChartSkeleton
        height={'height' in props && typeof props.height === 'number' ? props.height : usualHeight}
      />
    ),
  })
