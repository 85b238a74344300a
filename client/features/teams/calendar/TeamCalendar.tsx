/*
 * Shows a team's calendar page, or a warning when there is no team to show. The page owns the
 * date, view and filter, which the bar changes through callbacks. These three and the team id make
 * up the query, so changing one of them asks for other events. The reply is narrowed to the
 * visible days before it reaches the month or agenda, because the server can't judge all-day
 * events by the local calendar.
 */
import Add from '@mui/icons-material/Add'
import CalendarMonth from '@mui/icons-material/CalendarMonth'
import { Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { Loaded } from '@/client/ui/loading/Loaded'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import type { CalendarEvent, CalendarFilter } from '@/contract/calendar'
import type { Team } from '@/contract/teams'
import { CalendarEventDialog } from './CalendarEventDialog'
import { useCalendarEvents } from '../calendarService'
import { useMayInTeam } from '../teamQueries'
import { NoTeam, WithTeam } from '../WithTeam'
import { AgendaList } from './AgendaList'
import { CalendarBar } from './CalendarBar'
import { type CalendarView, isInSight, rangeOf } from './calendarRange'
import { TeamMonth } from './TeamMonth'

/** The team's calendar. */
export default function TeamCalendar() {
  const { t } = useTranslation('calendar')
  return (
    <WithTeam
      title={t('pageTitle', 'Team Calendar')}
      without={
        <NoTeam severity="warning">
          {t('errors.unauthorized', "You don't have permission to perform this action")}
        </NoTeam>
      }
    >
      {(team) => <CalendarPage team={team} />}
    </WithTeam>
  )
}

/**
 * The part of the filter that the user picks. Team and dates are left out, so spreading it last
 * into the query can't overwrite them.
 */
export type TypeAndStatus = Pick<CalendarFilter, 'type' | 'status'>

function CalendarPage({ team }: { team: Team }) {
  const { t } = useTranslation('calendar')
  // The time of day in this date does no harm, since the range is widened to whole days.
  const [date, setDate] = useState(() => new Date())
  const [view, setView] = useState<CalendarView>('month')
  const [filter, setFilter] = useState<TypeAndStatus>({})
  const [isCreating, setCreating] = useState(false)
  // The range is made anew on each render but has the same text all day. Query keys are compared
  // by value, so a render alone starts no new request.
  const events = useCalendarEvents({ teamId: team.id, ...rangeOf(view, date), ...filter })
  // Undefined without the permission, which removes both the header button and the offer in the
  // empty agenda. Nothing else sets isCreating to true, so the dialog stays closed for these
  // users.
  const create = useMayInTeam('canManageCalendar') ? () => setCreating(true) : undefined

  return (
    <>
      <PageHeader
        title={t('pageTitle', 'Team Calendar')}
        intro={t('pageSubtitle', 'Manage team events, races, and meetings')}
        actionButton={
          create && {
            text: t('buttons.createEvent', 'Create Event'),
            icon: <Add />,
            onClick: create,
          }
        }
      />
      <CalendarBar
        {...{ date, view, filter }}
        onDate={setDate}
        onView={setView}
        onFilter={setFilter}
      />
      <Loaded
        reads={events}
        failure={t('errors.loadEvents', 'Failed to load calendar events')}
        skeleton={<LoadingState />}
      >
        {(found) => (
          <Events
            events={found.filter((event) => isInSight(event, view, date))}
            {...{ view, date }}
            onCreate={create}
          />
        )}
      </Loaded>
      <CalendarEventDialog open={isCreating} onClose={() => setCreating(false)} teamId={team.id} />
    </>
  )
}

/**
 * The events are already limited to the visible range. The date may be any moment within the
 * period.
 */
type EventsProps = {
  events: CalendarEvent[]
  view: CalendarView
  date: Date
  /** Undefined for users without write permission. */
  onCreate: (() => void) | undefined
}

function Events({ events, view, date, onCreate }: EventsProps) {
  const { t } = useTranslation('calendar')
  // Comes before the check for emptiness, so a month without events still shows its days.
  if (view === 'month') return <TeamMonth events={events} date={date} />
  if (view !== 'agenda')
    return (
      <Typography sx={{ py: 6, textAlign: 'center' }}>
        {`${t(`navigation.${view}`)} view coming soon`}
      </Typography>
    )
  // From here on the view is the agenda, the one view that replaces an empty result with a
  // message.
  if (events.length > 0) return <AgendaList events={events} />
  return (
    <EmptyState
      icon={<CalendarMonth />}
      title={t('emptyState.noEvents', 'No events scheduled')}
      {...(onCreate && {
        message: t('emptyState.noEventsMessage', 'Get started by creating your first team event'),
        actionLabel: t('emptyState.createFirst', 'Create First Event'),
        onAction: onCreate,
      })}
    />
  )
}
