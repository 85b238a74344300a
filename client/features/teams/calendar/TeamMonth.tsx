/*
 * Fills the shared month grid with a team's events. The grid calls back for each day it draws, and
 * the events starting on that day are turned into dots on phones or linked bars elsewhere. On
 * phones an agenda of the same month follows, since dots carry no names.
 */
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { calendarBar, calendarDot, MonthGrid } from '@/client/ui/dates/MonthGrid'
import { dayText, formatDay, today } from '@/client/ui/formats/calendarDay'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import type { CalendarEvent } from '@/contract/calendar'
import { AgendaList } from './AgendaList'
import { colourOf, textOn } from './eventColours'
import { eventPath } from './occurrence'

const mostBars = 3

type Props = { events: CalendarEvent[]; date: Date }

/** A month with the events on their first day. On phones, the names are listed below the grid. */
export function TeamMonth({ events, date }: Props) {
  // Both candidates are defined at module level, so their identity is stable. A component created
  // here would be remounted on every render.
  const Marks = useIsPhone() ? Dots : Bars
  // An event from 30 May to 2 June may be in the list for June but matches no day of it. The
  // agenda leaves it out too, as "2026-05-30" does not start with "2026-06".
  const startingOn = (day: Date) =>
    events.filter(({ startDate }) => dayText(startDate) === today(day))
  return (
    <>
      <MonthGrid date={date}>{(day) => <Marks events={startingOn(day)} />}</MonthGrid>
      {Marks === Dots && (
        <AgendaList
          events={events.filter(({ startDate }) => dayText(startDate).startsWith(monthText(date)))}
        />
      )}
    </>
  )
}

/** "2026-06" */
const monthText = (date: Date) => today(date).slice(0, 7)

/**
 * Occurrences of a recurring event can share an id, so the start is needed to tell them apart.
 */
const keyOf = ({ id, startDate }: CalendarEvent) => id + startDate

const Dots = ({ events }: { events: CalendarEvent[] }) => (
  <Box aria-hidden sx={{ lineHeight: 1 }}>
    {events.map((event) => (
      <Box key={keyOf(event)} component="i" sx={{ ...calendarDot, bgcolor: colourOf(event) }} />
    ))}
  </Box>
)

/**
 * Takes the events of one day. The label adds the date, which a screen reader would otherwise miss
 * when reading the link on its own.
 */
function Bars({ events }: { events: CalendarEvent[] }) {
  const { i18n } = useTranslation()
  return (
    <>
      {events.slice(0, mostBars).map((event) => (
        <Box
          key={keyOf(event)}
          component={Link}
          to={eventPath(event)}
          title={event.title}
          aria-label={`${event.title}, ${formatDay(event.startDate, i18n.language)}`}
          sx={{ ...calendarBar, bgcolor: colourOf(event), color: textOn(colourOf(event)) }}
        >
          {event.title}
        </Box>
      ))}
      {events.length > mostBars && (
        <Typography variant="caption" color="textSecondary" sx={{ mx: 0.75 }}>
          {`+${events.length - mostBars} more`}
        </Typography>
      )}
    </>
  )
}
