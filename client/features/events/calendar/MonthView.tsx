/*
 * Draws one month of calendar entries and lets the rider move between months. The entries touching
 * the month are first distributed over rows, and each day then looks up what lies in each row.
 * Wide screens get bars that join up across days and link to the event; phones get dots in the
 * grid and a list of links below. The date held in MonthView is the only state, and MonthBar
 * changes it through a callback.
 */
import ChevronLeft from '@mui/icons-material/ChevronLeft'
import ChevronRight from '@mui/icons-material/ChevronRight'
import { Box, Button, IconButton, Link, Stack, Typography } from '@mui/material'
import dayjs from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { addMonth, monthRange } from '@/client/ui/dates/month'
import { calendarBar, calendarDot, MonthGrid } from '@/client/ui/dates/MonthGrid'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { colours } from '@/client/ui/theme/colours'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { type CalendarEntry, inRows } from './calendarEntries'

/**
 * A month with its events, initially the current one. On phones, the names are listed below the
 * grid.
 */
export function MonthView({ entries }: { entries: CalendarEntry[] }) {
  const isPhone = useIsPhone()
  const [shown, setShown] = useState(() => new Date())
  const [first, last] = monthRange(shown)
  // An entry's end is exclusive: one that ends at midnight on 1 June had its last day on 31 May
  // and is not shown in June. An entry that starts on the last day of the month is included.
  const inSight = entries.filter(({ start, end }) => start <= last && end > first)
  // Distributed once for the whole month and not for each day, which is what keeps an entry in the
  // same row on all its days.
  const rows = inRows(inSight)
  // Uses the same numbering as getDay, with 0 for Sunday, so Bars can compare the two directly.
  const firstWeekday = dayjs().startOf('week').day() // depends on the language
  // The result has one place for each row, with undefined where the row is free. Bars needs these
  // gaps to keep its rows aligned between days; the dots do not, so they are filtered out there.
  // Because find stops at the first hit, entries within a row must not overlap.
  const entriesOn = (day: Date) =>
    rows.map((row) => row.find(({ start, end }) => start <= day && end > day))
  return (
    <>
      <MonthBar shown={shown} onShow={setShown} />
      <MonthGrid date={shown} firstWeekday={firstWeekday}>
        {(day) =>
          isPhone ? (
            <Dots entries={entriesOn(day).filter((entry) => !!entry)} />
          ) : (
            <Bars entries={entriesOn(day)} {...{ day, first, firstWeekday }} />
          )
        }
      </MonthGrid>
      {isPhone && <ThisMonth entries={inSight} />}
    </>
  )
}

/**
 * Holds no state and reports the new date through onShow. The heading is a polite live region, so
 * screen readers announce the month after a button is pressed.
 */
function MonthBar({ shown, onShow }: { shown: Date; onShow: (date: Date) => void }) {
  const { t, i18n } = useTranslation('calendar')
  return (
    <Stack direction="row" sx={{ alignItems: 'center', gap: 1, mb: 1.5 }}>
      <Typography variant="h6" component="h2" sx={{ flexGrow: 1 }} aria-live="polite">
        {formatDay(shown, i18n.language, { month: 'long', year: 'numeric' })}
      </Typography>
      <Button onClick={() => onShow(new Date())}>{t('navigation.today', 'Today')}</Button>
      <IconButton
        aria-label={t('navigation.previous', 'Previous')}
        onClick={() => onShow(addMonth(shown, -1))}
      >
        <ChevronLeft />
      </IconButton>
      <IconButton
        aria-label={t('navigation.next', 'Next')}
        onClick={() => onShow(addMonth(shown, 1))}
      >
        <ChevronRight />
      </IconButton>
    </Stack>
  )
}

type BarsProps = {
  /** One entry for each row; undefined if the row is free on this day. */
  entries: (CalendarEntry | undefined)[]
  day: Date
  /**
   * First day of the month shown, used to name entries that began in an earlier month.
   */
  first: Date
  firstWeekday: number
}

/**
 * An event has the same row on all its days. Its name is shown on the first day and at the start of
 * each week.
 */
function Bars({ entries, day, first, firstWeekday }: BarsProps) {
  // Built from the calendar date and not by adding 24 hours, which would miss midnight when the
  // clocks change. A day past the end of the month rolls over into the next one.
  const tomorrow = new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1)
  // Free rows after the last entry are dropped, while those before it stay as blank spacers: a
  // free row, an entry and a free row give two boxes. On an empty day the index is -1 and the
  // slice is empty.
  const lastTaken = entries.findLastIndex((entry) => entry)
  return entries.slice(0, lastTaken + 1).map((entry, row) => {
    if (!entry)
      return (
        <Box key={row} sx={calendarBar}>
          {noText}
        </Box>
      )
    // An entry from 30 May to 3 June counts as first on 1 June when June is shown, so it has a
    // name and a reachable link there. Bars repeating the name at the start of a week stay hidden
    // from the keyboard and screen readers.
    const isFirst = day <= entry.start || day <= first
    const isNamed = isFirst || day.getDay() === firstWeekday
    // Later styles win, so fromYesterday has to come after mark to remove the left border of
    // booked entries. An entry that ends at midnight on 4 June equals tomorrow on 3 June, so the
    // bar is closed on that day and open on the days before.
    return (
      <Box
        key={row}
        component={RouterLink}
        to={`/events/${entry.id}`}
        title={entry.title}
        aria-label={`${entry.title}, ${entry.days}`}
        {...(!isFirst && { tabIndex: -1, 'aria-hidden': true })} // one link for each event is enough
        sx={[
          calendarBar,
          mark(entry),
          day > entry.start && fromYesterday,
          entry.end > tomorrow && toTomorrow,
        ]}
      >
        {isNamed ? entry.title : noText}
      </Box>
    )
  })
}

/**
 * A non-breaking space gives bars without a name the same line height as the named ones; an
 * ordinary space would collapse.
 */
const noText = '\u00a0'

/**
 * Hidden from screen readers because the list below the grid gives the same entries as text.
 */
const Dots = ({ entries }: { entries: CalendarEntry[] }) => (
  <Box aria-hidden sx={{ lineHeight: 1 }}>
    {entries.map((entry) => (
      <Box key={entry.id} component="i" sx={[calendarDot, mark(entry), { borderLeft: 0 }]} />
    ))}
  </Box>
)

/**
 * Lists each entry once, however many days it covers, in the order of the entries passed in.
 */
const ThisMonth = ({ entries }: { entries: CalendarEntry[] }) => (
  <Stack component="ul" sx={{ m: 0, mb: 2, p: 0, gap: 1, listStyle: 'none' }}>
    {entries.map((entry) => (
      <Box key={entry.id} component="li" sx={[{ borderRadius: 1 }, mark(entry)]}>
        <Link
          component={RouterLink}
          to={`/events/${entry.id}`}
          color="inherit"
          underline="none"
          sx={{ display: 'block', px: 1.5, py: 1 }}
        >
          <strong>{entry.title}</strong>
          <br />
          {entry.days}
        </Link>
      </Box>
    ))}
  </Stack>
)

/** Solid green for booked events, light green for planned ones. */
const mark = ({ isBooked }: CalendarEntry) =>
  isBooked
    ? { bgcolor: colours.green700, color: '#fff', borderLeft: '3px solid #0d4a2c' }
    : {
        bgcolor: colours.green50,
        color: colours.green700,
        boxShadow: `inset 0 0 0 1px ${colours.green700}`, // the light colour needs a border for contrast
      }

/**
 * Together with toTomorrow, removes the margin and the rounded corners on the side where the entry
 * continues, so that the boxes of neighbouring days look like one bar.
 */
const fromYesterday = { ml: 0, borderLeft: 0, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 }
const toTomorrow = { mr: 0, borderTopRightRadius: 0, borderBottomRightRadius: 0 }
