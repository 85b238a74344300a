/*
 * Shows one recording, found by the id in the route, with buttons to edit and delete it. Screen
 * receives the state of the query and calls the render function with the loaded record; the header
 * parts check for the session themselves. Deleting starts with a question, then removes the
 * record, marks it as gone and leaves for the list. That mark is the state shared between deletion
 * and page: it keeps a failing refetch from showing an error in the meantime.
 */
import Delete from '@mui/icons-material/DeleteOutlined'
import Edit from '@mui/icons-material/Edit'
import { Button, Chip } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { DeleteRecordButton } from '@/client/ui/screen/DeleteRecordButton'
import { Screen } from '@/client/ui/screen/Screen'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { TelemetrySession } from '@/contract/telemetry'
import { telemetrySessionService, usePartsAhead, useTelemetrySession } from '../telemetryService'
import { DetailSkeleton } from './DetailSkeleton'
import { GpsQualityBadges } from './GpsQualityBadges'
import { RecordingDetailView } from './RecordingDetailView'

/** Page of a telemetry recording. */
export default function TelemetrySessionDetail() {
  const { t } = useTranslation('telemetry')
  const { id = '' } = useParams()
  const navigate = useNavigate()
  const reads = useTelemetrySession(id)
  // Called for its effect, as the result is not used. It gets the id from the route, so it need
  // not wait for the session to load.
  usePartsAhead(id)
  // Undefined until the recording is loaded, hence the checks in the subtitle, the chips and the
  // edit button.
  const session = reads.data
  const deletion = useSessionDeletion()
  const factsOf = useFacts()
  // Decides where the delete button goes: below the content on phones, in the header otherwise.
  // Both ask the same question through the same deletion state.
  const isPhone = useIsPhone()
  const deleteText = t('sessions:list.tooltip.delete', 'Delete Session')
  return (
    <>
      <Screen
        title={t('sessionDetail', 'Dizuzo Session')}
        subtitle={session && factsOf(session)}
        aside={
          session && (
            <>
              <Chip label={t('recordedWith', 'Recorded with Dovezido Dizuzo')} />
              <GpsQualityBadges sessionId={session.id} />
              {!isPhone && (
                <Button
                  color="error"
                  variant="outlined"
                  startIcon={<Delete />}
                  onClick={() => deletion.ask(session)}
                >
                  {deleteText}
                </Button>
              )}
            </>
          )
        }
        actionButton={
          session && {
            text: t('sessions:list.tooltip.edit', 'Edit Session'),
            icon: <Edit />,
            // `void` drops the promise that navigate may return, so the handler returns nothing.
            onClick: () => void navigate(`/telemetry/sessions/${id}/edit`),
          }
        }
        // ignores the 404 of a last refetch, between the deletion and leaving the page
        reads={deletion.isGone ? { ...reads, error: null } : reads}
        skeleton={<DetailSkeleton />}
      >
        {(recorded) => (
          <>
            <RecordingDetailView key={recorded.id} session={recorded} />
            {isPhone && (
              <DeleteRecordButton onClick={() => deletion.ask(recorded)}>
                {deleteText}
              </DeleteRecordButton>
            )}
          </>
        )}
      </Screen>
      {deletion.question}
    </>
  )
}

/** "Brno · 14 Jun 2026, 14:30 · Phone GPS" */
function useFacts() {
  const { t, i18n } = useTranslation('telemetry')
  // Hooks must run on each render, also before the session is loaded, so useFacts returns a
  // function to call once there is one. A missing track disappears together with its separator,
  // and a recording without a named device is labelled as phone GPS.
  return ({ track, date, device }: TelemetrySession) =>
    [
      track?.name,
      formatDateTime(date, i18n.language),
      device?.nickname ?? t('phoneGps', 'Phone GPS'),
    ]
      .filter(Boolean)
      .join(' · ')
}

function useSessionDeletion() {
  const { t, i18n } = useTranslation('telemetry')
  const navigate = useNavigate()
  const [isGone, setGone] = useState(false)
  const deletion = useDeletion<TelemetrySession>({
    async remove(id) {
      await telemetrySessionService.delete(id)
      // Reached only if the deletion succeeded. When the request fails, the await throws first,
      // isGone stays false and errors of the page's query remain visible.
      setGone(true)
    },
    title: t('common:confirmDelete', 'Confirm Delete'),
    // Names the recording by track and date, or by the date alone if it has no track.
    nameOf: ({ track, date }) =>
      [track?.name, formatDateTime(date, i18n.language)].filter(Boolean).join(', '),
    message: () =>
      t(
        'deleteWarning',
        'This will permanently delete this Dizuzo session and all lap data. This action cannot be undone.',
      ),
    deleted: t('deleted', 'Session deleted'),
    failed: t('deleteFailed', 'Failed to delete session'),
    onDeleted: () => void navigate('/telemetry/sessions'),
  })
  return { ...deletion, isGone }
}
