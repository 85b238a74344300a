/*
 * Shows one calendar event, picked by the eventId in the route, and lets users with the
 * canManageCalendar right edit or delete it. Screen waits for the read and passes the stored event
 * on; takingPlace combines it with the date query parameter, and EventTabs shows the result.
 * Editing and deleting work on the stored event instead: the dialog reads it by id, and the
 * deletion asks first and goes back to the calendar afterwards.
 */
import Edit from '@mui/icons-material/Edit'
import { Button, Chip, Stack, Tab, Tabs, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate, useParams, useSearchParams } from 'react-router'
import { useTeam } from '@/client/state/useTeam'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { DeleteRecordButton } from '@/client/ui/screen/DeleteRecordButton'
import { Panel } from '@/client/ui/screen/Panel'
import { Screen } from '@/client/ui/screen/Screen'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { CalendarEvent } from '@/contract/calendar'
import { CalendarEventDialog } from './CalendarEventDialog'
import { calendarService, useCalendarEvent } from '../calendarService'
import { useMayInTeam } from '../teamQueries'
import { EventTypeChip } from './EventTypeChip'
import { EventOverview } from './EventOverview'
import { EventParticipantsPanel } from './EventParticipantsPanel'
import { takingPlace } from './occurrence'

/** A calendar event with its participants. */
export default function CalendarEventDetail() {
  const { t, i18n } = useTranslation('calendar')
  const navigate = useNavigate()
  const { eventId = '' } = useParams()
  const [search] = useSearchParams()
  const { team } = useTeam()
  const [isEditing, setEditing] = useState(false)
  const event = useCalendarEvent(eventId)
  // The hook has to stand first in this condition: after the &&, a missing event would skip it,
  // and React needs the same hooks in the same order on each render. The second half keeps the
  // edit and delete actions away until there is an event to act on.
  const mayEdit = useMayInTeam('canManageCalendar') && !!event.data
  const home = () => void navigate('/team/calendar')
  // deletion.ask receives the event, and deletion.question, rendered below, shows the dialog;
  // without that element a press on delete would ask nothing.
  const deletion = useDeletion<CalendarEvent>({
    remove: calendarService.delete,
    title: t('deleteDialog.title', 'Delete Event'),
    nameOf: ({ title }) => title,
    // A repeating event is deleted as one record, so the whole series goes with it. The date named
    // here is the stored start, the first of the series, not the date opened on screen: a series
    // from 3 March opened at 17 March still names 3 March.
    message: ({ isRecurring, startDate }) =>
      isRecurring
        ? t(
            'deleteDialog.series',
            'This event repeats: all its dates will be deleted. The first is {{date}}. This action cannot be undone.',
            { date: formatDay(startDate, i18n.language) },
          )
        : t(
            'deleteDialog.message',
            'Are you sure you want to delete this event? This action cannot be undone.',
          ),
    confirm: t('deleteDialog.confirmButton', 'Delete Event'),
    deleted: t('success.eventDeleted', 'Event deleted successfully'),
    failed: t('errors.deleteEvent', 'Failed to delete event'),
    onDeleted: home,
  })

  return (
    <>
      <Screen
        title={event.data?.title ?? t('eventDetail.title', 'Event Details')}
        onBack={home}
        actionButton={
          mayEdit
            ? {
                text: t('buttons.editEvent', 'Edit Event'),
                icon: <Edit />,
                variant: 'outlined',
                onClick: () => setEditing(true),
              }
            : undefined
        }
        reads={event}
        failure={t('errors.loadEvent', 'Failed to load event details')}
        notFound={t('errors.notFound', 'Event not found')}
      >
        {(stored) => (
          <>
            <EventTabs event={takingPlace(stored, search.get('date'))} />
            {mayEdit && (
              <DeleteRecordButton onClick={() => deletion.ask(stored)}>
                {t('buttons.deleteEvent', 'Delete Event')}
              </DeleteRecordButton>
            )}
          </>
        )}
      </Screen>
      {event.error && !event.data && (
        <Button component={Link} to="/team/calendar" variant="outlined">
          {t('buttons.viewDetails', 'View Details')}
        </Button>
      )}
      {deletion.question}
      {team && (
        <CalendarEventDialog
          open={isEditing}
          onClose={() => setEditing(false)}
          teamId={team.id}
          eventId={eventId}
        />
      )}
    </>
  )
}

/**
 * Each name is both the tab's value and the end of its translation key. The const assertion keeps
 * the names as literals, so the tab state accepts only these three.
 */
const tabs = ['overview', 'participants', 'notes'] as const

function EventTabs({ event }: { event: CalendarEvent }) {
  const { t } = useTranslation('calendar')
  // Only the chosen tab's content is mounted, so the participants panel, with its own read, starts
  // when its tab is opened and is dropped when the tab is left.
  const [tab, setTab] = useState<(typeof tabs)[number]>('overview')
  return (
    <>
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1, mb: 1 }}>
        <EventTypeChip event={event} />
        <Chip size="small" variant="outlined" label={t(`eventStatus.${event.status}`)} />
        {event.allDay && <Chip size="small" label={t('eventDetail.allDay', 'All day')} />}
        {event.isRecurring && (
          <Chip size="small" label={t('createDialog.fields.recurring', 'Recurring Event')} />
        )}
      </Stack>
      <Tabs
        value={tab}
        onChange={(_, next: typeof tab) => setTab(next)}
        aria-label={event.title}
        sx={{ mb: 2 }}
      >
        {tabs.map((name) => (
          <Tab key={name} value={name} label={t(`eventDetail.${name}`)} />
        ))}
      </Tabs>
      {tab === 'overview' && <EventOverview event={event} />}
      {tab === 'participants' && <EventParticipantsPanel eventId={event.id} />}
      {tab === 'notes' && (
        <Panel title={t('eventDetail.notes', 'Notes')}>
          <Typography color="textSecondary">
            {t('notes.emptyState', 'No notes yet. Add the first note to this event.')}
          </Typography>
        </Panel>
      )}
    </>
  )
}
