/*
 * Sums up the rows it is given into four figures, and does no filtering by search itself.
 */
import { useTranslation } from 'react-i18next'
import { Figures } from '@/client/ui/figures/Figures'
import type { TrackStatsRow } from '@/contract/analytics'

/** Totals over all tracks, regardless of the search. */
export function TrackTotals({ rows }: { rows: TrackStatsRow[] }) {
  const { t } = useTranslation('analytics')
  // The sum starts at 0, so an empty list gives "0" instead of an error. Digits are grouped by the
  // browser's language, not by the app's.
  const totalOf = (figure: 'totalLaps' | 'sessionCount') =>
    rows.reduce((sum, row) => sum + row[figure], 0).toLocaleString(navigator.language)
  // A track that was ridden but never raced counts in the total, not here.
  const raced = rows.filter(({ raceCount }) => raceCount > 0)
  return (
    <Figures
      figures={[
        { label: t('trackPBs.tracksRaced', 'Tracks Raced'), value: raced.length },
        { label: t('trackPBs.totalTracks', 'Total Tracks'), value: rows.length },
        { label: t('trackPBs.totalLaps', 'Total Laps'), value: totalOf('totalLaps') },
        { label: t('trackPBs.totalSessions', 'Total Sessions'), value: totalOf('sessionCount') },
      ]}
    />
  )
}
