/*
 * Loads the sessions without a filter and hands them to the comparison panel through Screen, which
 * also gets the texts for a failed load and an empty list. The selection is held here, above the
 * panel, which reports changes through onPick.
 */
import Timer from '@mui/icons-material/TimerOutlined'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Panel } from '@/client/ui/screen/Panel'
import { Screen } from '@/client/ui/screen/Screen'
import { useSessions } from '../sessionService'
import { ComparisonPanel } from './ComparisonPanel'

/** Page that compares up to three of the rider's sessions. */
export default function SessionComparison() {
  const { t } = useTranslation('analytics')
  const navigate = useNavigate()
  // Ids in the order they were ticked. The panel filters its list by them, so this order does not
  // affect the columns.
  const [picked, setPicked] = useState<string[]>([])
  return (
    <Screen
      title={t('comparison.title', 'Compare Sessions')}
      reads={useSessions({})}
      failure={t('sessions:list.errorLoadFallback', 'Failed to load sessions')}
      empty={{
        icon: <Timer />,
        title: t('sessions:list.empty', 'No sessions found. Add one!'),
        actionLabel: t('sessions:list.button.add', 'Add New Session'),
        // Discards what navigate returns, which can be a promise.
        onAction: () => void navigate('/sessions/new'),
      }}
    >
      {(sessions) => (
        <Panel>
          <ComparisonPanel sessions={sessions} picked={picked} onPick={setPicked} />
        </Panel>
      )}
    </Screen>
  )
}
