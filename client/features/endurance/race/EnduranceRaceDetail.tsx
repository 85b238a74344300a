/*
 * Shows the page of one race, found by the id in the route. Race, team and team members are
 * combined into one read, and RaceView is rendered from the race it delivers. The header gets the
 * next step for the race's phase: some steps are links, while starting the race only opens
 * StartRaceDialog, whose open state is held here.
 */
import Edit from '@mui/icons-material/Edit'
import Flag from '@mui/icons-material/Flag'
import Insights from '@mui/icons-material/Insights'
import Sensors from '@mui/icons-material/Sensors'
import { Stack } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useParams } from 'react-router'
import { useTeamMembers } from '@/client/features/teams/teamQueries'
import { useTeam } from '@/client/state/useTeam'
import { useDelayedQuery } from '@/client/ui/loading/queryState'
import { Screen } from '@/client/ui/screen/Screen'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { useEnduranceRace } from '../enduranceRaceService'
import { useMayEditRaces } from '@/client/features/teams/useMayEditRaces'
import { RaceView } from './RaceView'
import { StartRaceDialog } from './StartRaceDialog'

/** A race in any phase. The phase decides which actions are available. */
export default function EnduranceRaceDetail() {
  const { t } = useTranslation('enduranceRaces')
  const { id = '' } = useParams()
  const { apiStatus, team } = useTeam()
  // Shaped like a query result so that it can join the combined read: undefined data stands for
  // still loading. The error is fixed to null, so this part never reports a failure.
  const teamRead = { data: apiStatus === 'loading' ? undefined : team, error: null }
  // wait for the team permissions, too: they add a button to the header
  const reads = useDelayedQuery(useEnduranceRace(id), teamRead, useTeamMembers())
  const mayEdit = useMayEditRaces()
  const [isStarting, setStarting] = useState(false)
  const race = reads.data
  // The key on RaceView and StartRaceDialog discards their local state when the route changes to
  // another race. useNextStep is a hook, so its call has to stay unconditional.
  return (
    <>
      <Screen
        title={race?.raceName ?? t('pageTitle', 'Endurance Race Strategies')}
        actionButton={useNextStep(race, mayEdit, () => setStarting(true))}
        reads={reads}
        failure={t('errors.loadRaceFailed', 'Failed to load race strategy details')}
      >
        {(stored) => (
          <Stack sx={{ gap: { xs: 1.5, sm: 2 } }}>
            <RaceView key={id} race={stored} mayEdit={mayEdit} />
          </Stack>
        )}
      </Screen>
      <StartRaceDialog key={id} raceId={id} open={isStarting} onClose={() => setStarting(false)} />
    </>
  )
}

/** The main action of the current phase; undefined if the user may not take it. */
function useNextStep(race: EnduranceRace | undefined, mayEdit: boolean, start: () => void) {
  // Comes before the first return, so that the same hooks run in every phase.
  const { t } = useTranslation('enduranceRaces')
  // Going live and viewing the analysis are open to viewers as well; editing and starting also
  // need mayEdit.
  if (race?.phase === 'IN_PROGRESS')
    return {
      text: t('live.goLive', 'Go Live'),
      icon: <Sensors />,
      component: Link,
      to: `/endurance-races/${race.id}/live`,
    }
  if (race?.phase === 'COMPLETED')
    return {
      text: t('live.viewAnalysis', 'View Post-Race Analysis'),
      icon: <Insights />,
      component: Link,
      to: `/endurance-races/${race.id}/analysis`,
    }
  if (race?.phase === 'PLANNING' && mayEdit)
    return {
      text: t('common:edit', 'Edit'),
      icon: <Edit />,
      variant: 'outlined' as const,
      component: Link,
      to: `/endurance-races/${race.id}/edit`,
    }
  // Without an approved benchmark there is no header action in this phase; RaceView then offers
  // the approval to editors, provided that a plan exists.
  if (race?.phase === 'PRE_RACE' && race.isBenchmarkApproved && mayEdit)
    return { text: t('raceControl.startRace', 'Start Race'), icon: <Flag />, onClick: start }
  // Also reached while the race is not loaded yet and for archived races.
  return undefined
}
