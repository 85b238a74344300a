/*
 * Shows the key figures of a track as a grid of tiles. The values come from two sources: figures
 * are derived from sessions, and the improvement is computed here from the points of the lap
 * progression. The tiles for improvement and best setup appear only when there is something to
 * show.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { improvementOf } from '@/client/features/analytics/progressionPoints'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { LapProgressionPoint } from '@/contract/analytics'
import { lapText } from '../lapText'
import type { SessionFigures } from './trackFigures'
import { TrackStatTile } from './TrackStatTile'

type Props = { figures: SessionFigures; points: LapProgressionPoint[] }

export function AnalyticsTiles({ figures, points }: Props) {
  const { t, i18n } = useTranslation('tracks')
  // These follow the choice of motorcycle in TrackAnalyticsTab, but not its choice of conditions.
  // The improvement does follow both, because its points are read with both filters.
  const { bestLap, averageLap, sessionCount, lapCount, bestSetup } = figures
  const { number } = useFormatters()
  // Without a result the tile is left out. A positive number of seconds gets the trend "up",
  // although the lap times themselves went down.
  const improvement = improvementOf(points)
  const text = (lapMs: number | undefined) => lapText(lapMs, i18n.language)

  // Three tiles are fixed and two depend on the data, so there are 3, 4 or 5. On phones, with two
  // columns, 3 or 5 would leave a gap at the end, which the last rule in tiles closes by letting
  // the last one span both.
  return (
    <Box sx={tiles}>
      <TrackStatTile label={t('bestLapTime', 'Best Lap Time')} value={text(bestLap)} />
      <TrackStatTile label={t('averageLapTime', 'Average Best Lap')} value={text(averageLap)} />
      <TrackStatTile
        label={t('totalSessions', 'Total Sessions')}
        value={sessionCount}
        subtitle={t('detail.analyticsTab.totalLaps', '{{count}} total laps', { count: lapCount })}
      />
      {improvement && (
        <TrackStatTile
          label={t('detail.analyticsTab.improvement', 'Improvement')}
          value={
            <>
              {number(improvement.seconds, 3)}
              <Box component="span" sx={seconds}>
                s
              </Box>
            </>
          }
          subtitle={`${number(improvement.percent, 1)}%`}
          trend={improvement.seconds > 0 ? 'up' : 'down'}
        />
      )}
      {bestSetup && (
        <TrackStatTile
          label={t('detail.analyticsTab.bestSetup', 'Best Performing Setup')}
          value={bestSetup.name}
          subtitle={[
            text(bestSetup.bestLap),
            t('detail.analyticsTab.usedInSessions', 'Used in {{count}} sessions', {
              count: bestSetup.sessionCount,
            }),
          ].join(' • ')}
        />
      )}
    </Box>
  )
}

/** The text font: the display font has only capitals, and its S looks like a 5. */
const seconds = { typography: 'body1', fontWeight: 500 }
/** On phones, an odd last tile fills the row. */
const tiles = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: {
    xs: 'repeat(2, minmax(0, 1fr))',
    md: 'repeat(auto-fit, minmax(180px, 1fr))',
  },
  '& > :last-child:nth-of-type(odd)': { gridColumn: { xs: 'span 2', md: 'auto' } },
}
