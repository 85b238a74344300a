/*
 * Lists the sessions that one rider has shared, narrowed by ofRider from the list of all shared
 * sessions. Loaded is given the empty state, so the render function holds no check of its own for
 * an empty list.
 */
import Timer from '@mui/icons-material/TimerOutlined'
import { useTranslation } from 'react-i18next'
import { useSharedSessions } from '@/client/features/sessions/sessionService'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { ofRider } from './ofRider'
import { SessionRows } from './SessionRows'

export function RiderSessions({ riderId }: { riderId: string }) {
  const { t } = useTranslation('dataSharing')
  return (
    <Loaded
      reads={ofRider(useSharedSessions(), riderId)}
      empty={{
        icon: <Timer />,
        title: t('mechanic.noSharedSessions', 'No sessions shared by this rider'),
      }}
    >
      {(sessions) => (
        <Panel title={t('navigation:sessionHistory', 'Session History')}>
          <SessionRows sessions={sessions} />
        </Panel>
      )}
    </Loaded>
  )
}
