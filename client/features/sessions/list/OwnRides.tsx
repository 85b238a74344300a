import Add from '@mui/icons-material/Add'
import AddAPhoto from '@mui/icons-material/AddAPhotoOutlined'
import CompareArrows from '@mui/icons-material/CompareArrows'
import Timer from '@mui/icons-material/TimerOutlined'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Screen } from '@/client/ui/Screen'
import { SessionComparisonDialog } from '../comparison/SessionComparisonDialog'
import { ScreenshotImportDialog } from '../ScreenshotImportDialog'
import { SessionFormGlass } from '../SessionFormGlass'
import { useSessions } from '../sessionService'
import { FilteredRides } from './FilteredRides'
import { HeaderTool } from './HeaderTool'
import { allRides, passes } from './rideFilter'

const atOnce = 40

/** The latest rides stand there at once; ten years of them take a moment more. */
function useLatestFirst() {
  const all = useSessions({})
  const latest = useSessions({ limit: atOnce }, { enabled: all.data === undefined })
  const isWhole = all.data !== undefined || (latest.data?.length ?? atOnce) < atOnce
  return { ...(all.data || !latest.data ? all : latest), isWhole }
}

/** The rider's own sessions, where they are added, compared and put right. */
export function OwnRides() {
  const { t } = useTranslation('sessions')
  const navigate = useNavigate()
  const { isWhole, ...reads } = useLatestFirst()
  const [filter, setFilter] = useState(allRides)
  const shown = (reads.data ?? []).filter(passes(filter))
  const [dialog, setDialog] = useState<'form' | 'comparison' | 'screenshot'>()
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
              setEdited(ride)
              setDialog('form')
            }}
          />
        )}
      </Screen>
      {edited && (
        <SessionFormGlass open={dialog === 'form'} existingSession={edited} onClose={close} />
      )}
      <ScreenshotImportDialog isOpen={dialog === 'screenshot'} onClose={close} />
      <SessionComparisonDialog open={dialog === 'comparison'} onClose={close} sessions={shown} />
    </>
  )
}
