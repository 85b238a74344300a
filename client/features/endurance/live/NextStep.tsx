/*
 * Shows what has to happen next in the race, with the button that records it. `course.ahead`
 * supplies the action, the stints to come, the minutes left and the planned stop; `Coming` turns
 * these into one line of heading, rider and time. Before a stint starts, users with edit rights
 * get a rider selection in place of the planned name. Messages about a failed or waiting entry
 * stand above, so they do not hide the step itself.
 */
import SportsMotorsports from '@mui/icons-material/SportsMotorsports'
import { Alert, Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import type { courseOf } from '@/contract/pitWall'
import { clocksOf, isRunning } from '@/contract/raceClocks'
import { formatPitTime } from '../pitTimeFormat'
import { BigButton } from './BigButton'
import { Fact, factLine, PlannedWork, strong } from './PlannedWork'
import { RiderChoice } from './RiderChoice'
import { useNow } from './serverClock'

type Props = {
  race: EnduranceRace
  course: ReturnType<typeof courseOf>
  /** Difference to the server's clock, in milliseconds. */
  offset: number
  /** Undefined for users without edit rights, who see no button. */
  onAct?: () => void
  /** The next rider. */
  riderId?: string
  onRiderChange: (riderId: string) => void
  failure?: string
  onDismiss: () => void
  /** Whether an entry is waiting to be sent because the device is offline. */
  isDelayed: boolean
}

/** The next step with its button. */
export function NextStep({ race, course, onAct, ...props }: Props) {
  const { t } = useTranslation('enduranceRaces')
  // The same `action` decides the text of the step, whether a rider can be chosen and what the
  // button shows, so these cannot drift apart.
  const { action } = course.ahead
  return (
    <>
      {props.failure && (
        <Alert severity="error" onClose={props.onDismiss} sx={{ mb: 1.5 }}>
          {props.failure}
        </Alert>
      )}
      {props.isDelayed && (
        <Alert severity="warning" sx={{ mb: 1.5 }}>
          {t('live.keptHere', 'Kept on this device until there is a connection')}
        </Alert>
      )}
      <Coming {...{ race, course }} offset={props.offset}>
        {action === 'startStint' && onAct && (
          <RiderChoice riders={race.riders} value={props.riderId} onChange={props.onRiderChange} />
        )}
      </Coming>
      {onAct && <BigButton isMain variant="contained" action={action} onClick={onAct} />}
    </>
  )
}

type ComingProps = Pick<Props, 'race' | 'course' | 'offset'> & {
  /** Replaces the name of the planned rider. */
  children?: ReactNode
}

/**
 * For actions other than `startStint`, `NextStep` passes `false` as `children`, and the planned
 * rider's name is shown through the `||`. The same happens for users who may not edit.
 */
function Coming({ race, course, offset, children }: ComingProps) {
  const { t } = useTranslation('enduranceRaces')
  const { action, coming, minutesLeft, stop } = course.ahead
  const { pitStops } = race.facts
  const [next] = coming
  const isStop = action === 'startPitStop' || action === 'endPitStop'
  // The final stint has no successor to announce, so the heading falls back to the current stint's
  // number. In other cases it names the stint that comes next, even while the action is still to
  // end the present one.
  const isLast = action === 'endStint' && minutesLeft !== undefined && !next
  // A running stop is already in the list. With two stops on record, the number is 3 if both have
  // ended, but 2 if the second is still running.
  const stopNumber = pitStops.length + (pitStops.some(isRunning) ? 0 : 1)
  const stintNumber = isLast ? course.currentStintNumber : next?.stintNumber
  return (
    <Box sx={{ mb: 1.5 }}>
      <Box sx={factLine}>
        <Typography sx={strong}>
          {isStop
            ? t('live.pitStopNumber', 'Pit Stop #{{number}}', { number: stopNumber })
            : stintNumber && t('live.stintNumber', 'Stint {{number}}', { number: stintNumber })}
        </Typography>
        {children || (next && <Fact icon={<SportsMotorsports />}>{next.rider.name}</Fact>)}
        <Typography component="span" variant="h2" className="num" sx={{ ml: 'auto' }}>
          {action === 'endPitStop' ? (
            <PitClock race={race} offset={offset} />
          ) : action === 'startStint' ? (
            next && `${Math.round(next.plannedDurationMinutes)} ${t('createRace.minutes', 'min')}`
          ) : (
            minutesLeft !== undefined && <Countdown minutes={Math.round(minutesLeft)} />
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

function Countdown({ minutes }: { minutes: number }) {
  const { t } = useTranslation('enduranceRaces')
  // The minutes arrive rounded: 0.4 becomes 0 and reads "Now", as does a negative value when the
  // time has passed, while 0.5 becomes 1 and reads "in 1 min".
  return minutes > 0 ? t('live.inMinutes', 'in {{minutes}} min', { minutes }) : t('live.now', 'Now')
}

/**
 * A component of its own, because `useNow` is a hook and could not be called inside the condition
 * in `Coming`. It also keeps the hook's re-renders to this small element.
 */
const PitClock = ({ race, offset }: Pick<Props, 'race' | 'offset'>) => (
  <Box component="span" sx={{ color: 'warning.main' }}>
    {formatPitTime(clocksOf(race.facts, useNow(offset)).currentPitStopElapsed)}
  </Box>
)
