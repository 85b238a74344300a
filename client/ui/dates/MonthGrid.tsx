import { Box, Card, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDay, today } from '@/client/ui/formats/calendarDay'
import { monthDays } from './month'

type Props = {
  /** Any date in the month to show. */
  date: Date
  /** 0 for Sunday. */
  firstWeekday?: number
  /** Renders the content of a day's cell. `day` is midnight in the user's time zone. */
  children: (day: Date) => ReactNode
}

/** A calendar month, without days of the previous and the next month. */
export function MonthGrid({ date, firstWeekday = 0, children }: Props) {
  const { i18n } = useTranslation()
  const { blanks, days } = monthDays(date, firstWeekday)
  return (
    <Card sx={{ p: { xs: 1, sm: 2 }, mb: 2 }}>
      <Box sx={grid}>
        {weekdaysFrom(firstWeekday).map((day) => (
          <Typography key={day} variant="caption" sx={head}>
            {formatDay(day, i18n.language, { weekday: 'short' })}
          </Typography>
        ))}
        {blanks > 0 && <Box sx={{ gridColumn: `span ${blanks}` }} />}
        {days.map((day) => (
          <Box key={day.getDate()} sx={cell}>
            <Box
              component="span"
              aria-current={today(day) === today() ? 'date' : undefined}
              sx={[number, today(day) === today() && now]}
            >
              {day.getDate()}
            </Box>
            {children(day)}
          </Box>
        ))}
      </Box>
    </Card>
  )
}

/** Seven dates, one for each column header: 2 August 2026 is a Sunday. */
const weekdaysFrom = (first: number) =>
  [0, 1, 2, 3, 4, 5, 6].map((index) => `2026-08-0${2 + ((first + index) % 7)}`)

const grid = {
  display: 'grid',
  gridTemplateColumns: 'repeat(7, minmax(0, 1fr))',
  gridAutoRows: 'minmax(min-content, auto)',
}
/** Aligned with the day numbers: centred on phones, left on wide screens. */
const head = {
  py: 0.5,
  px: { xs: 0, sm: 1.25 },
  textAlign: { xs: 'center', sm: 'left' },
  fontWeight: 500,
  color: 'text.secondary',
}
const cell = {
  minHeight: { xs: 48, sm: 104 },
  py: { xs: 0.25, sm: 0.75 },
  textAlign: { xs: 'center', sm: 'left' },
  borderTop: 1,
  borderColor: 'divider',
}
const number = {
  display: 'inline-grid',
  placeItems: 'center',
  mx: { sm: 0.75 },
  width: 26,
  height: 26,
  borderRadius: '50%',
}
const now = { bgcolor: 'var(--navy-800)', color: '#fff', fontWeight: 500 }

/** Style of an event in a day's cell. */
export const calendarBar = {
  display: 'block',
  mb: '3px',
  mx: 0.75,
  px: 0.75,
  py: '3px',
  borderRadius: 0.5,
  fontSize: 13,
  textDecoration: 'none',
  overflow: 'hidden',
  whiteSpace: 'nowrap',
  textOverflow: 'ellipsis',
}

/** Style of an event on phones, where a bar with text does not fit. */
export const calendarDot = {
  display: 'inline-block',
  mx: '1.5px',
  width: 8,
  height: 8,
  borderRadius: '50%',
}
