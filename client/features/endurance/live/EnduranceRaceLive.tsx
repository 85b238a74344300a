/*
 * Loads one race by the id in the address and shows what its phase calls for: a pointer back to
 * planning, the live controls, or the closing panels. Two queries work together: the race itself
 * and a timer status, whose time stamp reveals that the loaded race is out of date. The presses
 * are held here and handed to both the live controls and the list of refused ones, so that both
 * see the same state.
 */
import { Button, Chip, Stack, Typography } from '@mui/material'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useParams } from 'react-router'
import { Panel } from '@/client/ui/screen/Panel'
import { Screen } from '@/client/ui/screen/Screen'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { useLiveRace, useTimerStatus } from '../enduranceRaceService'
import { LiveRace } from './LiveRace'
import { NotedRace } from './NotedRace'
import { RefusedPresses } from './RefusedPresses'
import { usePresses } from './usePresses'

/** Live screen of a race, used at the pit wall. */
export default function EnduranceRaceLive() {
  const { t } = useTranslation('enduranceRaces')
  // The hooks below run on every render and need a string, hence the fallback.
  const { id = '' } = useParams()
  const reads = useLiveRace(id)
  const race = reads.data
  const isRunning = race?.phase === 'IN_PROGRESS'
  // requested in parallel with the race, to render only once
  const timer = useTimerStatus(id, !race || isRunning)
  // Passes the later of the two read times, so an answer from either query counts as news from the
  // server.
  const presses = usePresses(id, Math.max(reads.dataUpdatedAt, timer.dataUpdatedAt))

  // the server's data shows an entry made on another device
  const readAgain = useEffectEvent(() => {
    // Waits until both answers are there. Any difference between the stamps reloads the race;
    // equal stamps leave it alone.
    if (race && timer.data && timer.data.updatedAt !== race.updatedAt) void reads.refetch()
  })
  // Runs once per timer answer. The effect event sees the current race without making it a
  // dependency; as a dependency, each reload of the race would trigger another comparison with a
  // possibly older timer answer.
  useEffect(() => readAgain(), [timer.dataUpdatedAt])
  const isPhone = useIsPhone()
  const chips = race && (
    <Stack direction="row" component="span" sx={{ gap: 1 }}>
      <Chip label={t(`phases.${race.phase}`)} color={isRunning ? 'success' : 'info'} />
      {isRunning && race.currentStintNumber && (
        <Chip
          label={t('live.stintNumber', 'Stint {{number}}', { number: race.currentStintNumber })}
        />
      )}
    </Stack>
  )
  // The read error is hidden only if a race in progress is already loaded; a failed first load
  // still reaches `Screen`. The `key` on `LiveRace` discards its state, such as an open dialog or
  // a chosen rider, when the id changes.
  return (
    <Screen
      title={race?.raceName ?? t('raceExecution.title', 'Race Execution')}
      {...(isPhone ? { subtitle: chips } : { aside: chips })}
      // keep the screen usable offline; it shows its own notice
      reads={race && isRunning ? { ...reads, error: null } : reads}
      failure={t('errors.loadRaceFailed', 'Failed to load race strategy details')}
    >
      {({ phase }) => (
        <>
          {race && <RefusedPresses {...{ race, presses }} />}
          {phase === 'PRE_RACE' && (
            <Panel title={t('raceExecution.raceNotReady', 'Race is not ready to start')}>
              <Typography sx={{ mb: 2 }}>
                {t(
                  'raceExecution.raceNotReadyHelp',
                  'Complete the planning phase and approve the benchmark to start the race',
                )}
              </Typography>
              <Button variant="contained" component={Link} to={`/endurance-races/${id}`}>
                {t('raceDetails.editRace', 'Edit Race')}
              </Button>
            </Panel>
          )}
          {race && isRunning && <LiveRace key={id} {...{ race, timer, presses }} />}
          {race && phase === 'COMPLETED' && (
            <Stack sx={{ gap: 2 }}>
              <Panel title={t('live.raceCompleted', 'Race Completed!')}>
                <Button variant="contained" component={Link} to={`/endurance-races/${id}/analysis`}>
                  {t('live.viewAnalysis', 'View Post-Race Analysis')}
                </Button>
              </Panel>
              <NotedRace race={race} />
            </Stack>
          )}
        </>
      )}
    </Screen>
  )
}
