/*
 * Presents the rider's next event in large type, with the figures for its track and a link to its
 * page below. The event arrives as a prop with its statistics, so the card itself loads nothing.
 * The oil line alone reads a query, and it is mounted only if the event names a motorcycle.
 */
import Opacity from '@mui/icons-material/Opacity'
import { Box, Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { NextEvent } from '@/contract/stats'
import { useOilServices } from '../dashboardStatsService'
import { EventFrame } from './EventFrame'
import { daysText } from './hubEvents'
import { wholeDistance } from './oilText'

/** Large card of the next event, with the rider's statistics at its track. */
export function NextEventCard({ event }: { event: NextEvent }) {
  const { t, i18n } = useTranslation('dashboard')
  const { track, organizer, trackStats } = event
  // Without a track name the organizer becomes the heading below, so it is left out here to avoid
  // showing it twice. Falsy entries, such as the empty text of an event without a start date, are
  // filtered out before the join.
  const facts = [daysText(event, i18n.language), track?.name && organizer]
  const place = track?.name || organizer || '—'
  const isLong = place.length > 14 // would wrap on a phone
  const best = trackStats.personalBestAtTrack
  return (
    <EventFrame event={event}>
      <Typography
        variant="h1"
        component="h3"
        sx={{ ...name, fontSize: { xs: isLong ? '2.25rem' : '2.75rem', sm: '4.5rem' } }}
      >
        {place}
      </Typography>
      <Typography sx={{ fontSize: { xs: '1rem', sm: '1.25rem' }, fontWeight: 500 }}>
        {facts.filter(Boolean).join(' · ')}
      </Typography>
      <Box sx={foot}>
        <KeyFigure
          label={t('eventHub.bestLap', 'Best Lap')}
          value={best ? formatLapTime(best, i18n.language) : t('eventHub.noBestLap', 'No laps yet')}
        />
        <KeyFigure
          label={t('eventHub.sessions', 'Sessions')}
          value={trackStats.totalSessionsAtTrack}
        />
        <KeyFigure label={t('eventHub.laps', 'Laps')} value={trackStats.totalLapsAtTrack} />
        <Box sx={wayThere}>
          {event.motorcycleId && <OilLine motorcycleId={event.motorcycleId} />}
          <Button
            component={Link}
            to={`/events/${event.id}`}
            variant="contained"
            sx={{ ml: 'auto' }}
          >
            {t('eventHub.viewEvent', 'View event')} →
          </Button>
        </Box>
      </Box>
    </EventFrame>
  )
}

/**
 * A value with a digit, such as "1:35.4" or 0, gets the large number style, and other text the
 * smaller one. A translation of "No laps yet" must therefore contain no digit.
 */
const KeyFigure = ({ label, value }: { label: string; value: string | number }) => (
  <Box>
    <Typography variant="caption" component="div" sx={{ fontWeight: 500, color: 'text.secondary' }}>
      {label}
    </Typography>
    <Typography
      variant="h2"
      component="div"
      className="num"
      sx={/\d/.test(`${value}`) ? figure : words}
    >
      {value}
    </Typography>
  </Box>
)

/** Warns if the motorcycle planned for the event will need an oil change. */
function OilLine({ motorcycleId }: { motorcycleId: string }) {
  const { t } = useTranslation('dashboard')
  const { data = [] } = useOilServices({ refetchOnMount: false }) // another panel on this screen loads the same data
  // The list is empty until the data is there, so the line stays hidden then, as it does for a
  // motorcycle without an entry.
  const remaining = data.find(({ id }) => id === motorcycleId)?.remaining
  if (!remaining) return null
  // The sign is read here because wholeDistance drops it: -120.4 becomes 120, shown as overdue by
  // 120.
  const isOverdue = remaining.distance <= 0
  const values = wholeDistance(remaining)
  return (
    <Typography component="div" sx={{ ...oil, ...(isOverdue && overdue) }}>
      <Opacity fontSize="small" />
      {isOverdue
        ? t('eventHub.oilOverdue', 'Oil: overdue by {{distance}} {{unit}}', values)
        : t('eventHub.oilRemaining', 'Oil: {{distance}} {{unit}} remaining', values)}
    </Typography>
  )
}

const name = {
  my: { xs: 0.5, sm: 1 },
  lineHeight: 0.95,
  overflowWrap: 'anywhere',
}
const foot = {
  display: 'flex',
  flexWrap: 'wrap',
  columnGap: { xs: 3.5, sm: 5 },
  mt: { xs: 1, sm: 2.5 },
}
const figure = { fontSize: { xs: '2rem', sm: '2.5rem' } }
/** "No laps yet" replaces a number, but in normal text size. */
const words = { fontFamily: 'fontFamily', fontSize: '1rem', fontWeight: 500, lineHeight: 2.2 }
/**
 * Without an oil line, space-between would put the button at the left on phones; its automatic
 * left margin keeps it at the right.
 */
const wayThere = {
  display: 'flex',
  alignItems: 'center',
  alignSelf: 'end',
  flexGrow: 1,
  justifyContent: { xs: 'space-between', sm: 'flex-end' },
  gap: 2.5,
  minHeight: 48,
}
const oil = { display: 'flex', alignItems: 'center', gap: 0.75, fontWeight: 500 }
const overdue = { fontWeight: 700, color: 'error.main' }
