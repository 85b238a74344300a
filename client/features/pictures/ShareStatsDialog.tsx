/*
 * Shares statistics of the rider's sessions for a timeframe picked in the dialog. No card is
 * passed until the sessions are there; the element given as waiting follows the same query. The
 * card applies the timeframe to the loaded sessions, so another choice redraws the image without a
 * new request.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSessions } from '@/client/features/sessions/sessionService'
import { Loaded } from '@/client/ui/loading/Loaded'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { DashboardStatsShareCard } from './cards/DashboardStatsShareCard'
import type { ShareTimeframe } from './cards/timeframe'
import { ShareDialog } from './dialog/ShareDialog'
import { TimeframeSelector } from './dialog/TimeframeSelector'

type Props = { open: boolean; onClose: () => void; userName?: string }

/** Shares the rider's statistics as an image. */
export default function ShareStatsDialog({ open, onClose, userName }: Props) {
  const { t } = useTranslation('share')
  const [timeframe, setTimeframe] = useState<ShareTimeframe>({ type: 'year' })
  const { distanceUnit } = useUnits()
  // Disabled while the dialog is closed, so that a mounted but closed dialog does not start
  // loading.
  const reads = useSessions({}, { enabled: open })
  // Undefined until a load has succeeded. An empty list is truthy and still gets a card.
  const sessions = reads.data
  const choice = { timeframe, distanceUnit, userName }
  return (
    <ShareDialog
      {...{ open, onClose }}
      title={t('dashboardCard.modalTitle', 'Share Season Stats')}
      names={{ filenamePrefix: 'dovezido-season-stats' }}
      message={{
        title: t('dashboardCard.shareTitle', 'Dovezido Season'),
        text: t('dashboardCard.shareText', 'Check out dovezido season stats!'),
      }}
      choices={<TimeframeSelector value={timeframe} onChange={setTimeframe} />}
      card={
        sessions &&
        ((format, scale) => <DashboardStatsShareCard {...{ sessions, format, scale, ...choice }} />)
      }
      waiting={
        <Loaded reads={reads} skeleton={<LoadingState fullHeight={false} />}>
          {() => null}
        </Loaded>
      }
    />
  )
}
