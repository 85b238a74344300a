import ChevronLeft from '@mui/icons-material/ChevronLeft'
import ChevronRight from '@mui/icons-material/ChevronRight'
import { Box, Button, Card, GlobalStyles, IconButton, Link, Stack, Typography } from '@mui/material'
import dayjs from 'dayjs'
import { useState } from 'react'
import { Calendar, dayjsLocalizer, type EventProps, type ToolbarProps } from 'react-big-calendar'
import 'react-big-calendar/lib/css/react-big-calendar.css'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink, useNavigate } from 'react-router'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { useIsPhone } from '@/client/ui/look/screenClass'
import type { CalendarEntry } from './calendarEntries'
import { fullDayStyle, monthStyle } from './monthStyle'

const localizer = dayjsLocalizer(dayjs)

const formats = {
  dateFormat: 'D',
  dayHeaderFormat: (date: Date, language = 'en') =>
    formatDay(date, language, { weekday: 'long', day: 'numeric', month: 'long' }),
}
const messages = { showMore: (count: number) => `+${count}` }

/** One month, which opens at today's. Phones name the events below, where there is room for names. */
export function MonthView({ entries }: { entries: CalendarEntry[] }) {
  const { i18n } = useTranslation()
  const isPhone = useIsPhone()
  const navigate = useNavigate()
  const [shown, setShown] = useState(() => new Date())
  return (
    <Card sx={monthStyle}>
      <GlobalStyles styles={fullDayStyle} />
      <Calendar
        localizer={localizer}
        culture={i18n.language}
        formats={formats}
        messages={messages}
        events={entries}
        allDayAccessor={() => true}
        date={shown}
        onNavigate={setShown}
        view="month"
        views={['month']}
        onView={() => {}}
        drilldownView={null}
        popup={!isPhone}
        onSelectEvent={isPhone ? ({ id }) => void navigate(`/events/${id}`) : undefined}
        components={{ toolbar: Toolbar, event: isPhone ? Mark : EntryLink }}
        eventPropGetter={({ isBooked }) => ({ className: isBooked ? 'booked' : 'interested' })}
      />
      {isPhone && <ThisMonth entries={entries} shown={shown} />}
    </Card>
  )
}

function Toolbar({ label, onNavigate }: ToolbarProps<CalendarEntry>) {
  const { t } = useTranslation('calendar')
  return (
    <Stack direction="row" sx={{ alignItems: 'center', gap: 1, mb: 1.5 }}>
      <Typography variant="h6" component="h2" sx={{ flexGrow: 1 }} aria-live="polite">
        {label}
      </Typography>
      <Button onClick={() => onNavigate('TODAY')}>{t('navigation.today', 'Today')}</Button>
      <IconButton
        aria-label={t('navigation.previous', 'Previous')}
        onClick={() => onNavigate('PREV')}
      >
        <ChevronLeft />
      </IconButton>
      <IconButton aria-label={t('navigation.next', 'Next')} onClick={() => onNavigate('NEXT')}>
        <ChevronRight />
      </IconButton>
    </Stack>
  )
}

const EntryLink = ({ event }: Pick<EventProps<CalendarEntry>, 'event'>) => (
  // oxlint-disable-next-line jsx-a11y/prefer-tag-over-role -- the calendar's rows are no table rows
  <div role="cell">
    <Link component={RouterLink} to={`/events/${event.id}`} color="inherit" underline="none">
      {event.title}
    </Link>
  </div>
)

/** Its title stands below the month. */
const Mark = () => <Box sx={{ height: 12 }} />

function ThisMonth({ entries, shown }: { entries: CalendarEntry[]; shown: Date }) {
  const month = dayjs(shown)
  return (
    <Stack component="ul" sx={{ m: 0, mt: 1, p: 0, listStyle: 'none' }}>
      {entries
        .filter(
          ({ start, end }) =>
            month.endOf('month').isAfter(start) && month.startOf('month').isBefore(end),
        )
        .map((entry) => (
          <li key={entry.id} className={entry.isBooked ? 'booked' : 'interested'}>
            <Link
              component={RouterLink}
              to={`/events/${entry.id}`}
              color="inherit"
              underline="none"
            >
              <strong>{entry.title}</strong>
              <br />
              {entry.days}
            </Link>
          </li>
        ))}
    </Stack>
  )
}
