import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useSessions } from '@/client/features/sessions/sessionService'
import { StatTile } from '@/client/ui/StatTile'
import type { TrackStatsRow } from '@/contract/analytics'

/** Over all tracks, whatever is searched for. */
export function TrackTotals({ rows }: { rows: TrackStatsRow[] }) {
  const { t } = useTranslation('analytics')
  const sessions = useSessions().data ?? []
  const races = sessions.filter(({ type }) => type === 'race')
  const totalOf = (figure: 'totalLaps' | 'sessionCount') =>
    rows.reduce((sum, row) => sum + row[figure], 0)

  return (
    <Box sx={tiles}>
      <StatTile
        label={t('trackPBs.tracksRaced', 'Tracks Raced')}
        value={new Set(races.map(({ trackId }) => trackId)).size}
      />
      <StatTile label={t('trackPBs.totalTracks', 'Total Tracks')} value={rows.length} />
      <StatTile
        label={t('trackPBs.totalLaps', 'Total Laps')}
        value={totalOf('totalLaps').toLocaleString(navigator.language)}
      />
      <StatTile
        label={t('trackPBs.totalSessions', 'Total Sessions')}
        value={totalOf('sessionCount')}
      />
    </Box>
  )
}

const tiles = {
  display: 'grid',
  gap: 2,
  mb: 2,
  gridTemplateColumns: { xs: 'repeat(2, minmax(0, 1fr))', md: 'repeat(4, minmax(0, 1fr))' },
}
