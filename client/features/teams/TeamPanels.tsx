import { useTeam } from '@/client/state/useTeam'
import { MyTasksWidget } from './MyTasksWidget'
import { MyTeamWidget } from './MyTeamWidget'
import { useFreshTeam } from './useFreshTeam'

/** What a home shows of the reader's team, if there is one: two panels for its grid. */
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
