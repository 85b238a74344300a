/*
 * Summarises one rider in two panels: contact details with counts of shared motorcycles and
 * setups, and the first few sessions. Three shared lists are read and narrowed to the rider by
 * ofRider. The two counts wait on one combined state, while the sessions load on their own, so
 * either panel can fill before the other.
 */
import { Box, Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useSharedMotorcycles } from '@/client/features/garage/motorcyclesService'
import { useSharedSetups } from '@/client/features/garage/setupService'
import { useSharedSessions } from '@/client/features/sessions/sessionService'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { combineQueries } from '@/client/ui/loading/queryState'
import type { UserSummary } from '@/contract/users'
import { ofRider } from './ofRider'
import { SessionRows } from './SessionRows'

/**
 * Upper limit of the activity panel: of 12 sessions the first 5 are shown, and of 3 all are.
 * Nothing is sorted here, so the order received decides which ones appear.
 */
const recent = 5

export function RiderOverview({ rider }: { rider: UserSummary }) {
  const { t } = useTranslation('dataSharing')
  // ofRider keeps undefined data undefined, so a list that has not loaded yet isn't turned into an
  // empty one.
  const motorcycles = ofRider(useSharedMotorcycles(), rider.id)
  const setups = ofRider(useSharedSetups(), rider.id)
  const sessions = ofRider(useSharedSessions(), rider.id)
  return (
    <Box sx={columns}>
      <Panel title={t('riderInfo', 'Rider Information')}>
        <CardRow label={t('common:email', 'Email')} value={rider.email} />
        <Loaded
          reads={combineQueries(motorcycles, setups)}
          skeleton={<Skeleton variant="rounded" height={80} />}
        >
          {([bikes, sharedSetups]) => (
            <>
              <CardRow
                label={t('mechanic.connectedMotorcycles', 'Connected Motorcycles')}
                value={bikes.length}
              />
              <CardRow
                label={t('mechanic.activeSetups', 'Active Setups')}
                value={sharedSetups.length}
              />
            </>
          )}
        </Loaded>
      </Panel>
      <Panel title={t('navigation:recentActivity', 'Recent Activity')}>
        <Loaded reads={sessions} skeleton={<Skeleton variant="rounded" height={285} />}>
          {(latest) =>
            latest.length > 0 ? (
              <SessionRows sessions={latest.slice(0, recent)} />
            ) : (
              <Typography color="textSecondary">
                {t('mechanic.noRecentSessions', 'No recent sessions')}
              </Typography>
            )
          }
        </Loaded>
      </Panel>
    </Box>
  )
}

/**
 * A minimum of 0 lets a column shrink below the width of its content, so a long email can't widen
 * the grid.
 */
const columns = {
  display: 'grid',
  alignItems: 'start',
  gap: 2,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}
