/*
 * Builds the page of the rider's own rides around one list that loads in up to two steps. The
 * filter is kept here rather than in the list, because the comparison dialog needs the same
 * selection. A single dialog state decides which dialog is open, so two can't be open at once.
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
import { firstRides } from '../sessionReads'
import { useSessions } from '../sessionService'
import { FilteredRides } from './FilteredRides'
import { HeaderTool } from './HeaderTool'
import { allRides, passes } from './rideFilter'

/**
 * Reads a limited batch first, and everything only if that batch comes back full. With a limit of
 * 20, for example, 19 rides are known to be all, while 20 start the second read.
 */
function useLatestFirst() {
  const latest = useSessions(firstRides)
  const isMore = (latest.data?.length ?? 0) >= firstRides.limit
  const all = useSessions({}, { enabled: isMore })
  // The first batch stays on screen until the full read has data, and isWhole remains false until
  // then. While the first read is still loading, isMore is false and isWhole therefore true.
  return { ...(isMore && all.data ? all : latest), isWhole: !isMore || all.data !== undefined }
}

/** The rider's own sessions, where they are added, compared and put right. */
export function OwnRides() {
  const { t } = useTranslation('sessions')
  const navigate = useNavigate()
  const { isWhole, ...reads } = useLatestFirst()
  const [filter, setFilter] = useState(allRides)
  // Repeats the list's own filtering, so the comparison offers the rides on screen. Its button
  // needs at least two of them.
  const shown = (reads.data ?? []).filter(passes(filter))
  const [dialog, setDialog] = useState<'form' | 'comparison' | 'screenshot'>()
  // Kept apart from the open dialog and not reset on closing: the form stays mounted with open set
  // to false, and still has its ride.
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
        {(rides) => (
          <FilteredRides
            rides={rides}
            isWhole={isWhole}
            filter={filter}
            onFilter={setFilter}
            onEdit={(ride) => {
              // React batches both updates, so the form first renders with its ride and already
              // open.
              setEdited(ride)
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
