import { Button, Chip, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useParams } from 'react-router'
import { Panel } from '@/client/ui/screen/Panel'
import { Screen } from '@/client/ui/screen/Screen'
import { useIsPhone } from '@/client/ui/look/screenClass'
import { useLiveRace, usePlannedPitStops, useTimerStatus } from '../enduranceRaceService'
import { LiveRace } from './LiveRace'

/** The pit wall. */
export default function EnduranceRaceLive() {
  const { t } = useTranslation('enduranceRaces')
  const { id = '' } = useParams()
  const reads = useLiveRace(id)
  const race = reads.data
  const isRunning = race?.phase === 'IN_PROGRESS'
  // asked for beside the race, so that the wall is drawn once
  const pitStops = usePlannedPitStops(id)
  const timer = useTimerStatus(id, !race || isRunning)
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
  return (
    <Screen
      title={race?.raceName ?? t('raceExecution.title', 'Race Execution')}
      {...(isPhone ? { subtitle: chips } : { aside: chips })}
      reads={reads}
      failure={t('errors.loadRaceFailed', 'Failed to load race strategy details')}
    >
      {({ phase }) => (
        <>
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
          {race && isRunning && (
            <LiveRace
              key={id}
              race={race}
              pitStops={pitStops.data}
              timer={timer}
              onRunChange={() => {
                void reads.refetch()
                void pitStops.refetch() // the end of a stint may have planned more of them
              }}
            />
          )}
          {phase === 'COMPLETED' && (
            <Panel title={t('live.raceCompleted', 'Race Completed!')}>
              <Button variant="contained" component={Link} to={`/endurance-races/${id}/analysis`}>
                {t('live.viewAnalysis', 'View Post-Race Analysis')}
              </Button>
            </Panel>
          )}
        </>
      )}
    </Screen>
  )
}
