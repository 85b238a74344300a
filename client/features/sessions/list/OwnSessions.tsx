/*
 * Assembles the page of the rider's own sessions: reading, filtering and the dialogs. What
 * useLatestFirst returns is split, with isWhole going to the list and the rest to Screen, which
 * hands the loaded sessions to its child function. Filter and dialog are states of this component,
 * since header, list and dialogs share them.
 */
import Add from '@mui/icons-material/Add'
import AddAPhoto from '@mui/icons-material/AddAPhotoOutlined'
import CompareArrows from '@mui/icons-material/CompareArrows'
import Timer from '@mui/icons-material/TimerOutlined'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Screen } from '@/client/ui/screen/Screen'
import { ScreenshotImport, SessionComparison, SessionForm } from '../dialogs'
import { firstSessions } from '../sessionReads'
import { useSessions } from '../sessionService'
import { FilteredSessions } from './FilteredSessions'
import { HeaderTool } from './HeaderTool'
import { allSessions, passes } from './sessionFilter'

/**
 * Lets the newest sessions show without waiting for the rest. The unlimited read is enabled only
 * when the first one fills its limit, so a short history costs a single read.
 */
function useLatestFirst() {
  const latest = useSessions(firstSessions)
  // A batch of exactly the limit counts as incomplete, since its length can't tell whether more
  // exist. Missing data counts as zero and starts no second read.
  const isMore = (latest.data?.length ?? 0) >= firstSessions.limit
  const all = useSessions({}, { enabled: isMore })
  // Data and status come from the same read, so Screen never sees the sessions of one with the
  // state of the other.
  return { ...(isMore && all.data ? all : latest), isWhole: !isMore || all.data !== undefined }
}

/** The rider's own sessions, with dialogs to add, edit and compare them. */
export function OwnSessions() {
  const { t } = useTranslation('sessions')
  const navigate = useNavigate()
  const { isWhole, ...reads } = useLatestFirst()
  const [filter, setFilter] = useState(allSessions)
  // Falls back to an empty list while nothing has loaded, which also hides the Compare button.
  const shown = (reads.data ?? []).filter(passes(filter))
  const [dialog, setDialog] = useState<'form' | 'comparison' | 'screenshot'>()
  // Only the id is required of the edited session. It outlives the dialog, so closing merely
  // switches the form's open flag and leaves the form mounted.
  const [edited, setEdited] = useState<{ id: string }>()
  const close = () => setDialog(undefined)
  const addText = t('list.button.add', 'Add New Session')
  const add = () => void navigate('/sessions/new')

  return (
    <>
      <Screen
        title={t('list.title', 'My Sessions')}
        intro={t('list.subtitle', 'Track your riding sessions and lap times')}
        aside={
          <>
            {shown.length > 1 && (
              <HeaderTool
                label={t('list.button.compare', 'Compare')}
                icon={<CompareArrows />}
                onClick={() => setDialog('comparison')}
              />
            )}
            <HeaderTool
              label={t('list.button.importScreenshot', 'Add Session from Screenshot')}
              icon={<AddAPhoto />}
              onClick={() => setDialog('screenshot')}
            />
          </>
        }
        actionButton={{ text: addText, icon: <Add />, onClick: add }}
        reads={reads}
        failure={t('list.errorLoadFallback', 'Failed to load sessions')}
        empty={{
          icon: <Timer />,
          title: t('list.empty', 'No sessions found. Add one!'),
          actionLabel: addText,
          onAction: add,
        }}
      >
        {(sessions) => (
          <FilteredSessions
            sessions={sessions}
            isWhole={isWhole}
            filter={filter}
            onFilter={setFilter}
            onEdit={(session) => {
              // Choosing the session and opening the form go together: the form is rendered only
              // once a session has been chosen.
              setEdited(session)
              setDialog('form')
            }}
          />
        )}
      </Screen>
      {edited && <SessionForm open={dialog === 'form'} existingSession={edited} onClose={close} />}
      <ScreenshotImport open={dialog === 'screenshot'} onClose={close} />
      <SessionComparison open={dialog === 'comparison'} onClose={close} sessions={shown} />
    </>
  )
}
