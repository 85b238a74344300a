/*
 * Draws events as a column of cards, each linking to its event. The list keeps the order it is
 * given, so the caller has to sort. The key joins id and start date, which lets several
 * occurrences with the same id appear in one list.
 */
import Place from '@mui/icons-material/PlaceOutlined'
import { Box, Card, Chip, Link, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { formatDay, formatTime } from '@/client/ui/formats/calendarDay'
import type { CalendarEvent } from '@/contract/calendar'
import { colourOf } from './eventColours'
import { EventTypeChip } from './EventTypeChip'
import { eventPath } from './occurrence'

/** Events in chronological order. */
export const AgendaList = ({ events }: { events: CalendarEvent[] }) => (
  <Stack sx={{ gap: 1.5 }}>
    {events.map((event) => (
      <AgendaCard key={event.id + event.startDate} event={event} />
    ))}
  </Stack>
)

function AgendaCard({ event }: { event: CalendarEvent }) {
  const { t, i18n } = useTranslation('calendar')
  const { title, startDate, allDay, description, track, customLocation } = event
  const { language } = i18n
  // The weekday and date are written in the interface language. An all-day event shows only this,
  // while others get the word "at" and the start time after it.
  const day = formatDay(startDate, language, {
    weekday: 'long',
    month: 'long',
    day: 'numeric',
    year: 'numeric',
  })
  // A track's name takes precedence over a location typed by hand. Without either, the line with
  // the place is left out.
  const place = track?.name ?? customLocation
  // The relative position is what confines the title link's overlay to this card. Without it, the
  // overlay would stretch to the next positioned ancestor and could catch clicks meant for other
  // cards.
  return (
    <Card sx={{ display: 'flex', position: 'relative' }}>
      <Box sx={{ width: 6, flexShrink: 0, bgcolor: colourOf(event) }} />
      <Box sx={{ px: 2, py: 1.5, minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography variant="h6" component="h3">
          <Link component={RouterLink} to={eventPath(event)} sx={wholeCard}>
            {title}
          </Link>
        </Typography>
        <Stack direction="row" sx={{ gap: 1, my: 0.75 }}>
          <EventTypeChip event={event} />
          <Chip size="small" variant="outlined" label={t(`eventStatus.${event.status}`)} />
        </Stack>
        <Typography>
          {allDay ? day : `${day} ${t('widget.at', 'at')} ${formatTime(startDate, language)}`}
        </Typography>
        {description && (
          <Typography color="textSecondary" sx={{ whiteSpace: 'pre-wrap' }}>
            {description}
          </Typography>
        )}
        {place && (
          <Typography sx={{ display: 'flex', alignItems: 'center', gap: 0.5 }}>
            <Place fontSize="small" /> {place}
          </Typography>
        )}
      </Box>
    </Card>
  )
}

/** The link in the title covers the whole card. */
const wholeCard = {
  color: 'inherit',
  textDecoration: 'none',
  '&::after': { content: '""', position: 'absolute', inset: 0 },
}
