import Build from '@mui/icons-material/Build'
import DonutLarge from '@mui/icons-material/DonutLarge'
import LocalGasStation from '@mui/icons-material/LocalGasStation'
import SportsMotorsports from '@mui/icons-material/SportsMotorsports'
import { Alert, Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { EnduranceRace, PlannedPitStop } from '@/contract/enduranceRaces'
import { formatPitTime } from '../pitTimeFormat'
import { BigButton } from './BigButton'
import { currentStintOf, dueStopOf, type LiveAction, nextStintOf } from './nextAction'
import { type Run, useElapsed } from './useRun'

type Props = {
  race: EnduranceRace
  pitStops: PlannedPitStop[] | undefined
  stint?: Run
  pitStop?: Run
  action: LiveAction
  /** Somebody who only looks on has no button. */
  onAct?: () => void
  isBusy: boolean
  failure?: string
  onDismiss: () => void
}

/** What comes next, and the one button for it. */
export function NextStep({ race, pitStops, action, onAct, isBusy, ...props }: Props) {
  return (
    <>
      {props.failure && (
        <Alert severity="error" onClose={props.onDismiss} sx={{ mb: 1.5 }}>
          {props.failure}
        </Alert>
      )}
      <Coming {...{ race, pitStops, action }} stint={props.stint} pitStop={props.pitStop} />
      {onAct && (
        <BigButton isMain variant="contained" action={action} onClick={onAct} loading={isBusy} />
      )}
    </>
  )
}

type ComingProps = Pick<Props, 'race' | 'pitStops' | 'action' | 'stint' | 'pitStop'>

function Coming({ race, pitStops, action, stint, pitStop }: ComingProps) {
  const { t } = useTranslation('enduranceRaces')
  const next = nextStintOf(race)
  const isStop = action === 'startPitStop' || action === 'endPitStop'
  const number = isStop ? race.actualPitStops.length + 1 : next?.stintNumber
  const stop = dueStopOf(race, pitStops)
  const wasStopMade = action === 'endStint' && !!stop
  return (
    <Box sx={{ mb: 1.5 }}>
      <Box sx={line}>
        <Typography sx={strong}>
          {isStop
            ? t('live.pitStopNumber', 'Pit Stop #{{number}}', { number })
            : next && t('live.stintNumber', 'Stint {{number}}', { number })}
        </Typography>
        {next && <Fact icon={<SportsMotorsports />}>{next.rider.name}</Fact>}
        <Typography component="span" variant="h2" className="num" sx={{ ml: 'auto' }}>
          {action === 'startStint' && next
            ? `${Math.round(next.plannedDurationMinutes)} ${t('createRace.minutes', 'min')}`
            : null}
          {pitStop && <PitClock run={pitStop} />}
          {!pitStop && stint && !wasStopMade && (
            <Countdown run={stint} minutes={currentStintOf(race)?.plannedDurationMinutes} />
          )}
        </Typography>
      </Box>
      {isStop && stop && (
        <Box sx={{ ...line, mt: 0.5 }}>
          {stop.isRefueling && (
            <Fact icon={<LocalGasStation />}>{t('live.refueling', 'Refueling')}</Fact>
          )}
          {stop.isFrontTireChange && (
            <Fact icon={<DonutLarge />}>{t('live.frontTire', 'Front Tire')}</Fact>
          )}
          {stop.isRearTireChange && (
            <Fact icon={<DonutLarge />}>{t('live.rearTire', 'Rear Tire')}</Fact>
          )}
          {stop.isBrakePadsChange && (
            <Fact icon={<Build />}>{t('live.brakeService', 'Brake Service')}</Fact>
          )}
        </Box>
      )}
    </Box>
  )
}

const Fact = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <Typography component="span" sx={{ ...strong, display: 'flex', alignItems: 'center', gap: 0.75 }}>
    {icon}
    {children}
  </Typography>
)

/** The planned length of the stint less what has been ridden. */
function Countdown({ run, minutes }: { run: Run; minutes?: number }) {
  const { t } = useTranslation('enduranceRaces')
  const elapsed = useElapsed(run)
  if (!minutes) return null
  const left = Math.round(minutes - elapsed / 60)
  return left > 0
    ? t('live.inMinutes', 'in {{minutes}} min', { minutes: left })
    : t('live.now', 'Now')
}

const PitClock = ({ run }: { run: Run }) => (
  <Box component="span" sx={{ color: 'warning.main' }}>
    {formatPitTime(useElapsed(run))}
  </Box>
)

const line = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: { xs: 1.25, lg: 2 },
  rowGap: 0.5,
}
const strong = { fontSize: { xs: '1rem', lg: '1.25rem' }, fontWeight: 600 }
