/*
 * Loads the rider's figures for one event's track and lays them out as four columns in a card,
 * with a placeholder of fixed height until they arrive. The event's id selects the statistics,
 * whereas the track's id is needed only for the link. Three columns are plain figures; the one for
 * corner notes is a link as a whole.
 */
import { Box, ButtonBase, Card, Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useLocation } from 'react-router'
import { Loaded } from '@/client/ui/loading/Loaded'
import { StatItem } from '@/client/ui/figures/StatItem'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { useEventTrackStats } from '../eventService'

type Props = { eventId: string; trackId: string }

/** The rider's statistics at the track of the event. */
export function EventTrackInfoPanel({ eventId, trackId }: Props) {
  const { t, i18n } = useTranslation('events')
  // Travels along in the link's state, so that the notes screen can know where the rider came
  // from.
  const { pathname: returnTo } = useLocation()
  // One element, used under three of the figures. The corner notes have their "View" line in this
  // place, which keeps all columns at two parts.
  const here = (
    <Typography variant="caption" component="div" color="textSecondary">
      {t('trackInfoPanel.atThisTrack', '@ this track')}
    </Typography>
  )
  // The hook is called while the props are built, hence on every render, as React demands; it must
  // not move into the function below, which depends on loaded data. A missing best lap becomes a
  // dash there.
  return (
    <Loaded
      reads={useEventTrackStats(eventId)}
      skeleton={<Skeleton variant="rounded" height={92} />}
    >
      {(stats) => (
        <Card className="event-track-info-panel" sx={figures}>
          <Box>
            <StatItem
              label={t('trackInfoPanel.totalSessions', 'Sessions')}
              value={stats.totalSessionsAtTrack}
            />
            {here}
          </Box>
          <ButtonBase
            component={Link}
            to={`/tracks/${trackId}/notes`}
            state={{ returnTo }}
            sx={{ display: 'block' }}
          >
            <StatItem
              label={t('trackInfoPanel.cornerNotes', 'Corner Notes')}
              value={stats.cornerNotesCount}
            />
            <Typography variant="caption" color="primary" sx={{ fontWeight: 600 }}>
              {t('trackInfoPanel.viewNotes', 'View →')}
            </Typography>
          </ButtonBase>
          <Box>
            <StatItem
              label={t('trackInfoPanel.bestLap', 'My Best Lap')}
              value={
                stats.personalBestAtTrack
                  ? formatLapTime(stats.personalBestAtTrack, i18n.language)
                  : '—'
              }
            />
            {here}
          </Box>
          <Box>
            <StatItem
              label={t('trackInfoPanel.totalLaps', 'Total Laps')}
              value={stats.totalLapsAtTrack}
            />
            {here}
          </Box>
        </Card>
      )}
    </Loaded>
  )
}

/**
 * `minmax(0, 1fr)` keeps the four columns equal even if a label is wider than its share.
 */
const figures = {
  display: 'grid',
  gridTemplateColumns: 'repeat(4, minmax(0, 1fr))',
  px: 0.5, // makes room for "Kurvennotizen"
  py: 1.5,
  textAlign: 'center',
}
