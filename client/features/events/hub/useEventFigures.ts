/*
 * Turns an event's statistics into translated labels with display values, ready to be spread into
 * a grid of figures.
 */
import { useTranslation } from 'react-i18next'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { EventStats } from '@/contract/events'

/** Four statistics of the sessions at an event. */
export function useEventFigures() {
  const { t, i18n } = useTranslation('events')
  const { distance } = useFormatters()
  // The hooks have run by now and this function calls none, so it may be used inside a render
  // callback. A missing or zero best lap time gives '-'.
  return ({ sessionCount, totalLaps, bestLapTime, totalDistance }: EventStats) => [
    { label: t('detailPage.sessions', 'Sessions'), value: sessionCount },
    { label: t('detailPage.laps', 'Laps'), value: totalLaps },
    {
      label: t('detailPage.bestLap', 'Best Lap'),
      value: bestLapTime ? formatLapTime(bestLapTime, i18n.language) : '-',
    },
    {
      label: t('detailPage.distance', 'Distance'),
      value: distance(totalDistance),
    },
  ]
}
