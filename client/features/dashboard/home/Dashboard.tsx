import { Box } from '@mui/material'
import type { ReactNode } from 'react'
import { Navigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { TeamPanels } from '@/client/features/teams/TeamPanels'
import { useAppSelector } from '@/client/state/store'
import { useIsWaitingFor } from '@/client/ui/loading/queryState'
import { useNextEvents } from '../dashboardStatsService'
import { CoachCard } from './CoachCard'
import { EventHub } from './EventHub'
import { Greeting } from './Greeting'
import { InventoryAlertsPanel } from './InventoryAlertsPanel'
import { RecentSessionsPanel } from './RecentSessionsPanel'
import { SeasonPanel } from './SeasonPanel'
import { UpcomingOilServicesPanel } from './UpcomingOilServicesPanel'

/**
 * Home screen of riders: upcoming events and due maintenance first, then statistics. Other roles
 * are redirected to their own home.
 */
export default function Dashboard() {
  const user = useAppSelector(selectUser)
  if (user?.role === 'MECHANIC') return <Navigate to="/mechanic/dashboard" replace />
  if (user?.role === 'TEAM_MANAGER') return <Navigate to="/team-manager/dashboard" replace />
  return (
    <>
      <Greeting name={user?.name} />
      <Box sx={panels}>
        <EventHub />
        <BelowEvents>
          <UpcomingOilServicesPanel />
          <InventoryAlertsPanel />
          <CoachCard />
          <SeasonPanel userName={user?.name} />
          <RecentSessionsPanel />
          <TeamPanels />
        </BelowEvents>
      </Box>
    </>
  )
}

/**
 * Hidden until the events have loaded, because their height varies and would shift the layout. The
 * data of these panels is loaded in the meantime.
 */
const BelowEvents = ({ children }: { children: ReactNode }) => (
  <Box sx={{ display: useIsWaitingFor(useNextEvents()) ? 'none' : 'contents' }}>{children}</Box>
)

/** Grid styles; `wide` spans both columns. */
const panels = {
  display: 'grid',
  gap: { xs: 1.5, sm: 2 },
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
  '& .wide': { gridColumn: '1 / -1' },
}
