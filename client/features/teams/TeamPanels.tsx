import { useTeam } from '@/client/state/useTeam'
import { MyTasksWidget } from './MyTasksWidget'
import { MyTeamWidget } from './MyTeamWidget'

/** What a home shows of the reader's team, if there is one: two panels for its grid. */
export const TeamPanels = () =>
  useTeam().team && (
    <>
      <MyTasksWidget />
      <MyTeamWidget />
    </>
  )
