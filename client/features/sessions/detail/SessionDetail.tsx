/*
 * Loads the session named in the route and shows it in a screen frame, which gets the query state
 * along with texts for a missing session and a skeleton. Editing opens a form over the page, while
 * deleting asks first, then removes the session and leaves for the list. Mechanics get neither of
 * the two buttons. Deletion and query are linked by `isGone`: once the session is deleted, errors
 * of the query are kept from the screen.
 */
import Edit from '@mui/icons-material/Edit'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { DeleteRecordButton } from '@/client/ui/screen/DeleteRecordButton'
import { RiderChip } from '@/client/ui/tables/RiderChip'
import { Screen } from '@/client/ui/screen/Screen'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { SessionRecord } from '@/contract/sessions'
import { ConditionsChip } from '../ConditionsChip'
import { SessionForm } from '../dialogs'
import { sessionService, useAnySession } from '../sessionService'
import { useSessionTypeName } from '../useSessionTypeName'
import { DetailSkeleton, SessionDetailView } from './SessionDetailView'

/** Page of a session; read-only for mechanics. */
export default function SessionDetail() {
  const { t } = useTranslation('sessions')
  const { id } = useParams()
  const isForMechanic = useIsForMechanic()
  const reads = useAnySession(id)
  const session = reads.data
  const factsOf = useFacts()
  const deletion = useSessionDeletion()
  const [isEditing, setEditing] = useState(false)

  // Until the session has arrived, the title falls back to a general one, and subtitle, chips,
  // edit button and form are left out. The view is keyed by the id, so it is mounted afresh when
  // the route changes to another session.
  return (
    <>
      <Screen
        title={session?.track.name || t('detail.title', 'Session Details')}
        subtitle={session && factsOf(session)}
        aside={
          session && (
            <>
              <ConditionsChip isWet={session.isWet} />
              <RiderChip rider={session.rider} />
            </>
          )
        }
        actionButton={
          session && !isForMechanic
            ? {
                text: t('common:edit', 'Edit'),
                variant: 'outlined',
                icon: <Edit />,
                onClick: () => setEditing(true),
              }
            : undefined
        }
        // ignores the 404 of a last refetch, between the deletion and leaving the page
        reads={deletion.isGone ? { ...reads, error: null } : reads}
        notFound={t('detail.notFound', 'Session not found')}
        skeleton={<DetailSkeleton />}
      >
        {(record) => (
          <>
            <SessionDetailView key={record.id} session={record} />
            {!isForMechanic && (
              <DeleteRecordButton onClick={() => deletion.ask(record)}>
                {t('list.tooltip.delete', 'Delete Session')}
              </DeleteRecordButton>
            )}
          </>
        )}
      </Screen>
      {deletion.question}
      {session && (
        <SessionForm open={isEditing} existingSession={session} onClose={() => setEditing(false)} />
      )}
    </>
  )
}

/** "Practice · 14 Jun 2026, 10:20 · Yamaha YZF-R6" */
function useFacts() {
  const { i18n } = useTranslation()
  const typeName = useSessionTypeName()
  return ({ type, date, setup, motorcycleId }: SessionRecord) => {
    // the session keeps its motorcycle, even if the setup has moved to another one since
    const motorcycle = setup?.motorcycle?.id === motorcycleId ? setup?.motorcycle : undefined
    // A motorcycle is added only if known, so no separator is left dangling: without one, the line
    // ends after the date, as in "Practice · 14 Jun 2026, 10:20".
    const facts = [typeName(type), formatDateTime(date, i18n.language)]
    return [...facts, ...(motorcycle ? [motorcycleName(motorcycle)] : [])].join(' · ')
  }
}

/**
 * Adds `isGone` to what `useDeletion` returns. The page has to render `question` itself, or `ask`
 * would have no dialog to show.
 */
function useSessionDeletion() {
  const { t, i18n } = useTranslation('sessions')
  const navigate = useNavigate()
  const [isGone, setGone] = useState(false)
  const deletion = useDeletion<SessionRecord>({
    async remove(id) {
      await sessionService.delete(id)
      // Reached only after a successful request, because a rejected one throws before it. After a
      // failed deletion, the page therefore goes on showing errors of its query.
      setGone(true)
    },
    title: t('common:confirmDelete', 'Confirm Delete'),
    nameOf: ({ track, date }) => `${track.name}, ${formatDateTime(date, i18n.language)}`,
    message: () =>
      t(
        'common:deleteWarning',
        'Are you sure you want to delete this item? This action cannot be undone.',
      ),
    deleted: t('detail.deleted', 'Session deleted'),
    failed: t('detail.deleteFailed', 'Failed to delete session'),
    onDeleted: () => void navigate('/sessions'),
  })
  return { ...deletion, isGone }
}
