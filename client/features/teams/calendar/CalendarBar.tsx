/*
 * Renders the calendar's toolbar: steps to earlier or later dates, a jump to today, a heading for
 * the shown period, one button per view and a filter popover. The date, view and filter are held
 * by the caller; the controls work out a new value and hand it up through onDate, onView or
 * onFilter, and the bar changes when the new props come back. The popover's anchor is the one
 * piece of state kept here.
 */
import CalendarViewDay from '@mui/icons-material/CalendarViewDay'
import CalendarViewMonth from '@mui/icons-material/CalendarViewMonth'
import CalendarViewWeek from '@mui/icons-material/CalendarViewWeek'
import ChevronLeft from '@mui/icons-material/ChevronLeft'
import ChevronRight from '@mui/icons-material/ChevronRight'
import FilterList from '@mui/icons-material/FilterList'
import ViewAgenda from '@mui/icons-material/ViewAgendaOutlined'
import { Badge, Button, IconButton, Popover, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { SelectField } from '@/client/ui/forms/SelectField'
import { calendarEventStatuses, calendarEventTypes } from '@/contract/calendar'
import { type CalendarView, calendarViews, rangeOf, stepped } from './calendarRange'
import type { TypeAndStatus } from './TeamCalendar'

type Props = {
  date: Date
  view: CalendarView
  filter: TypeAndStatus
  onDate: (date: Date) => void
  onView: (view: CalendarView) => void
  onFilter: (filter: TypeAndStatus) => void
}

/**
 * Keyed by view name and indexed with the entries of calendarViews, so a view added there needs an
 * icon here; otherwise Icon would be undefined and React would fail to render the button.
 */
const icons = {
  month: CalendarViewMonth,
  week: CalendarViewWeek,
  day: CalendarViewDay,
  agenda: ViewAgenda,
}

/** Navigation, view and filters of the calendar. */
export function CalendarBar({ date, view, filter, onDate, onView, onFilter }: Props) {
  const { t } = useTranslation('calendar')
  return (
    <Stack direction="row" sx={bar}>
      <IconButton
        aria-label={t('navigation.previous', 'Previous')}
        onClick={() => onDate(stepped(view, date, -1))}
      >
        <ChevronLeft />
      </IconButton>
      <Button variant="outlined" onClick={() => onDate(new Date())}>
        {t('navigation.today', 'Today')}
      </Button>
      <IconButton
        aria-label={t('navigation.next', 'Next')}
        onClick={() => onDate(stepped(view, date, 1))}
      >
        <ChevronRight />
      </IconButton>
      <Heading view={view} date={date} />
      <Stack direction="row" sx={{ ml: { sm: 'auto' } }}>
        {calendarViews.map((name) => {
          const Icon = icons[name]
          const label = t(`navigation.${name}`)
          return (
            <IconButton
              key={name}
              aria-label={label}
              title={label}
              aria-pressed={name === view}
              color={name === view ? 'primary' : 'default'}
              sx={name === view ? { bgcolor: 'var(--navy-100)' } : undefined}
              onClick={() => onView(name)}
            >
              <Icon />
            </IconButton>
          )
        })}
        <FilterMenu filter={filter} onFilter={onFilter} />
      </Stack>
    </Stack>
  )
}

const bar = { flexWrap: 'wrap', alignItems: 'center', columnGap: 1, rowGap: 0.5, mb: 2 }

function Heading({ view, date }: Pick<Props, 'view' | 'date'>) {
  const { t, i18n } = useTranslation('calendar')
  const { language } = i18n
  // Only the week heading uses this range; the other views name the chosen date itself or, for the
  // agenda, no date.
  const { startDate, endDate } = rangeOf(view, date)
  // Each entry is a function, so only the text of the current view is formatted. If a week runs
  // from 3 to 9 March, the start is given as month and day, the end in formatDay's default form,
  // and a dash joins them.
  const text = {
    month: () => formatDay(date, language, { month: 'long', year: 'numeric' }),
    week: () =>
      [
        formatDay(startDate, language, { month: 'short', day: 'numeric' }),
        formatDay(endDate, language),
      ].join(' - '),
    day: () =>
      formatDay(date, language, {
        weekday: 'long',
        month: 'long',
        day: 'numeric',
        year: 'numeric',
      }),
    agenda: () => t('navigation.agenda', 'Agenda'),
  }
  // The polite live region lets a screen reader announce the new period after a step, since the
  // focus stays on the button that was pressed.
  return (
    <Typography variant="h6" component="h2" aria-live="polite" sx={{ flexGrow: { xs: 1, sm: 0 } }}>
      {text[view]()}
    </Typography>
  )
}

function FilterMenu({ filter, onFilter }: Pick<Props, 'filter' | 'onFilter'>) {
  const { t } = useTranslation('calendar')
  // The pressed button serves both as the popover's anchor and as its open flag: null means
  // closed, so the popover can't be open without a place.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)
  // Shared by both selects as the choice for no filter. Its value must match the fallback the
  // selects use for an unset filter, or nothing would show as chosen. On a change, find looks the
  // raw value up in the contract's list, which gives it the proper type and turns a value outside
  // the list into undefined.
  const all = { value: '', label: t('export.allTypes', 'All Types') }
  return (
    <>
      <IconButton
        aria-label={t('filters.title', 'Filters')}
        title={t('filters.title', 'Filters')}
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      >
        <Badge color="error" variant="dot" invisible={!filter.type && !filter.status}>
          <FilterList />
        </Badge>
      </IconButton>
      <Popover
        open={!!anchor}
        anchorEl={anchor}
        onClose={() => setAnchor(null)}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
        transformOrigin={{ vertical: 'top', horizontal: 'right' }}
      >
        <Stack sx={{ gap: 2, p: 2, width: 260 }}>
          <SelectField
            label={t('filters.showTypes', 'Show Types')}
            value={filter.type ?? ''}
            onChange={({ target: { value } }) =>
              onFilter({ ...filter, type: calendarEventTypes.find((type) => type === value) })
            }
            options={[
              all,
              ...calendarEventTypes.map((value) => ({ value, label: t(`eventTypes.${value}`) })),
            ]}
          />
          <SelectField
            label={t('filters.showStatus', 'Show Status')}
            value={filter.status ?? ''}
            onChange={({ target: { value } }) =>
              onFilter({
                ...filter,
                status: calendarEventStatuses.find((status) => status === value),
              })
            }
            options={[
              all,
              ...calendarEventStatuses.map((value) => ({
                value,
                label: t(`eventStatus.${value}`),
              })),
            ]}
          />
          <Button
            onClick={() => {
              // An empty object drops type and status together, which also hides the badge dot.
              onFilter({})
              setAnchor(null)
            }}
          >
            {t('filters.clearAll', 'Clear All')}
          </Button>
        </Stack>
      </Popover>
    </>
  )
}
