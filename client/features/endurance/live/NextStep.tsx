import SportsMotorsports from '@mui/icons-material/SportsMotorsports'
import { Alert, Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { EnduranceRace, PlannedPitStop } from '@/contract/enduranceRaces'
import { formatPitTime } from '../pitTimeFormat'
import { BigButton } from './BigButton'
import { currentStintOf, plannedStopOf, type LiveAction, nextStintOf } from './nextAction'
import { Fact, factLine, PlannedWork, strong } from './PlannedWork'
import { RiderChoice } from './RiderChoice'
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
  /** Who rides next. */
  riderId?: string
  onRiderChange: (riderId: string) => void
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
      <Coming {...{ race, pitStops, action }} stint={props.stint} pitStop={props.pitStop}>
        {action === 'startStint' && onAct && (
          <RiderChoice riders={race.riders} value={props.riderId} onChange={props.onRiderChange} />
        )}
      </Coming>
      {onAct && (
        <BigButton isMain variant="contained" action={action} onClick={onAct} loading={isBusy} />
      )}
    </>
  )
}

type ComingProps = Pick<Props, 'race' | 'pitStops' | 'action' | 'stint' | 'pitStop'> & {
  /** Takes the place of the planned rider. */
  children?: ReactNode
}

function Coming({ race, pitStops, action, stint, pitStop, children }: ComingProps) {
  const { t } = useTranslation('enduranceRaces')
  const next = nextStintOf(race)
  const isStop = action === 'startPitStop' || action === 'endPitStop'
  const number = isStop ? race.actualPitStops.length + 1 : next?.stintNumber
  const stop = plannedStopOf(race, pitStops)
  const wasStopMade = action === 'endStint' && !!stop
  return (
    <Box sx={{ mb: 1.5 }}>
      <Box sx={factLine}>
        <Typography sx={strong}>
          {isStop
            ? t('live.pitStopNumber', 'Pit Stop #{{number}}', { number })
            : next && t('live.stintNumber', 'Stint {{number}}', { number })}
        </Typography>
        {children || (next && <Fact icon={<SportsMotorsports />}>{next.rider.name}</Fact>)}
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
        <Box sx={{ mt: 0.5 }}>
          <PlannedWork stop={stop} />
        </Box>
      )}
    </Box>
  )
}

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
