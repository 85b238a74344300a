/*
 * Draws one month as a seven-column grid and places an event in the cell of its start day. The
 * days come from monthDays, are paired with their events once, and the pairs feed both the grid
 * and the phone list, so the two agree. Wide screens get linked title bars. Phones get coloured
 * dots, with an agenda below that carries the names. Day texts are compared rather than Date
 * objects, so the time of day plays no part in the match.
 */
import { Box, Card, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { dayText, formatDay, today } from '@/client/ui/formats/calendarDay'
import { useIsPhone } from '@/client/ui/look/screenClass'
import type { CalendarEvent } from '@/contract/calendar'
import { colourOf, textOn } from './eventColours'
import { AgendaList } from './AgendaList'
import { monthDays } from './calendarRange'
import { eventPath } from './occurrence'

/** 2 August 2026 is a Sunday. */
const weekdays = [2, 3, 4, 5, 6, 7, 8].map((day) => `2026-08-0${day}`)
/**
 * Bars drawn before the rest become a count: 5 events on one day give 3 bars and "+2 more".
 */
const mostBars = 3

type Props = { events: CalendarEvent[]; date: Date }

/** A month, each event on the day it starts. Phones name the events below, where there is room. */
export function MonthGrid({ events, date }: Props) {
  const { i18n } = useTranslation()
  const isPhone = useIsPhone()
  // The blanks push the 1st under its weekday. With none, the spacer must be left out, since even
  // an empty box would take up a cell.
  const { blanks, days } = monthDays(date)
  // An event that began in an earlier month matches no day here, so it is missing from the list
  // below as well.
  const shown = days.map((day) => ({
    day,
    events: events.filter(({ startDate }) => dayText(startDate) === dayText(localNoon(day))),
  }))
  return (
    <>
      <Card sx={{ p: { xs: 1, sm: 2 }, mb: 2 }}>
        <Box sx={grid}>
          {weekdays.map((day) => (
            <Typography key={day} variant="caption" sx={head}>
              {formatDay(day, i18n.language, { weekday: 'short' })}
            </Typography>
          ))}
          {blanks > 0 && <Box sx={{ gridColumn: `span ${blanks}` }} />}
          {shown.map((one) => (
            <Day key={one.day.getDate()} {...one} isSmall={isPhone} />
          ))}
        </Box>
      </Card>
      {isPhone && <AgendaList events={shown.flatMap((one) => one.events)} />}
    </>
  )
}

/** Midnight of a zone may be that of Greenwich, which stands for a day of its own. */
const localNoon = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 12)

/**
 * Keys join id and start because occurrences of a recurring event can share an id. The dots are
 * hidden from screen readers, as the agenda names the same events.
 */
function Day({ day, events, isSmall }: { day: Date; events: CalendarEvent[]; isSmall: boolean }) {
  const isToday = dayText(localNoon(day)) === today()
  return (
    <Box sx={cell}>
      <Box
        component="span"
        aria-current={isToday ? 'date' : undefined}
        sx={[number, isToday && now]}
      >
        {day.getDate()}
      </Box>
      {isSmall ? (
        <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: '3px' }}>
          {events.map((event) => (
            <Box
              key={event.id + event.startDate}
              sx={{ ...dot, bgcolor: colourOf(event) }}
              aria-hidden
            />
          ))}
        </Box>
      ) : (
        <>
          {events.slice(0, mostBars).map((event) => (
            <Box
              key={event.id + event.startDate}
              component={Link}
              to={eventPath(event)}
              title={event.title}
              sx={{ ...band, bgcolor: colourOf(event), color: textOn(colourOf(event)) }}
            >
              {event.title}
            </Box>
          ))}
          {events.length > mostBars && (
            <Typography variant="caption" color="textSecondary">
              {`+${events.length - mostBars} more`}
            </Typography>
          )}
        </>
      )}
    </Box>
  )
}

/**
 * The zero minimum lets columns shrink below their content, so a long title is cut off instead of
 * widening its day.
 */
const grid = {
  display: 'grid',
  gridTemplateColumns: 'repeat(7, minmax(0, 1fr))',
  gridAutoRows: 'minmax(min-content, auto)',
}
/** Over the numbers of the days, wherever they stand. */
const head = {
  py: 0.5,
  px: { xs: 0, sm: 1.25 },
  textAlign: { xs: 'center', sm: 'left' },
  fontWeight: 500,
  color: 'text.secondary',
}
const cell = {
  minHeight: { xs: 48, sm: 104 },
  p: { xs: 0.25, sm: 0.75 },
  textAlign: { xs: 'center', sm: 'left' },
  borderTop: 1,
  borderColor: 'divider',
}
/**
 * An inline grid accepts a fixed size, which a plain span would ignore, and still follows the text
 * alignment of the cell.
 */
const number = {
  display: 'inline-grid',
  placeItems: 'center',
  width: 26,
  height: 26,
  borderRadius: '50%',
}
const now = { bgcolor: 'var(--navy-800)', color: '#fff', fontWeight: 500 }
const dot = { width: 8, height: 8, borderRadius: '50%' }
/**
 * Clipping with an ellipsis needs a block box, and a link is inline by default.
 */
const band = {
  display: 'block',
  mb: '3px',
  px: 0.75,
  py: '3px',
  borderRadius: 0.5,
  fontSize: 13,
  textDecoration: 'none',
  overflow: 'hidden',
  whiteSpace: 'nowrap',
  textOverflow: 'ellipsis',
}
