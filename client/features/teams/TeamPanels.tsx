import { useTeam } from '@/client/state/useTeam'
import { MyTasksWidget } from './MyTasksWidget'
import { MyTeamWidget } from './MyTeamWidget'
import { useFreshTeam } from './useFreshTeam'

/** Two panels about the user's team for a home screen; nothing without a team. */
export function TeamPanels() {
  const { team } = useTeam()
  useFreshTeam()
  if (!team) return null
  return (
    <>
      <MyTasksWidget />
      <MyTeamWidget />
    </>
  )
}
