/*
 * Renders the panel for the stint in progress: the rider, one or two clocks, the hand-kept notes
 * and the action bar. Which parts appear follows from two independent facts, whether some stint
 * and whether some pit stop is running, so both clocks can stand together. The clocks are
 * components of their own that derive their times from `facts` and the corrected current time.
 * Without `onAct` the panel only displays. The next action comes in as `children`, while `Apart`
 * offers one that is possible but not next.
 */
import { Box, Chip, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import type { RaceFacts } from '@/contract/raceFacts'
import type { courseOf } from '@/contract/pitWall'
import type { LiveAction } from '@/contract/raceAhead'
import { clocksOf, isRunning } from '@/contract/raceClocks'
import { BigButton } from './BigButton'
import { LapCounter, SafetyCar } from './LapCounter'
import type { useLapNotes } from './lapNotes'
import { formatElapsedTime } from './elapsedTime'
import { useNow } from './serverClock'

/** A phone in landscape format: the clock comes first, and the action bar has a single line. */
export const lowWindow = '@media (max-height: 500px)'

type Props = {
  race: EnduranceRace
  /** Its next action has the main button; the other possible actions are shown here. */
  course: ReturnType<typeof courseOf>
  /** Difference to the server's clock, in milliseconds. */
  offset: number
  /**
   * `LapCounter` and `SafetyCar` both read `notes` from here and report through the same `change`,
   * so they work on one shared set of notes.
   */
  laps: ReturnType<typeof useLapNotes>
  /** Undefined for users without edit rights. */
  onAct?: (action: LiveAction) => void
  isOffline: boolean
  /** The main button, on screens with enough room. */
  children?: ReactNode
}

/** Current rider, clock and hand-counted laps. */
export function LiveStintControl({ race, course, offset, laps, onAct, ...props }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const { facts } = race
  // Both are read from the facts and not from `course`. They do not exclude each other: a rider
  // can still have an open stint while the pit stop runs, and then both clocks are shown.
  const [stint, isInPit] = [facts.stints.some(isRunning), facts.pitStops.some(isRunning)]
  // The notes and the second button need a running stint as well as edit rights. The button bar
  // also appears for `children` alone, so the main button can start a stint when none is running.
  return (
    <Panel
      title={t('live.currentStint', 'Current Stint')}
      action={
        props.isOffline && (
          <Chip
            color="error"
            label={t('common:error.noConnection', 'No connection to the server.')}
          />
        )
      }
      sx={panel}
    >
      <RiderOnTrack race={race} riderId={course.currentRiderId} />
      {!stint && !isInPit && (
        <Typography color="textSecondary">
          {t('raceExecution.status.noActiveStint', 'No active stint')}
        </Typography>
      )}
      {stint && <StintClock {...{ facts, offset, isInPit }} />}
      {isInPit && <PitStopClock {...{ facts, offset }} />}
      {stint && onAct && (
        <Box sx={notes}>
          <LapCounter notes={laps.notes} onChange={laps.change} />
          <SafetyCar notes={laps.notes} onChange={laps.change} />
        </Box>
      )}
      {(props.children || (stint && onAct)) && (
        <Box sx={buttons}>
          <Box sx={{ flex: '1 1 0', minWidth: 0, maxWidth: 560 }}>{props.children}</Box>
          {stint && onAct && <Apart {...{ isInPit, onAct }} action={course.ahead.action} />}
        </Box>
      )}
    </Panel>
  )
}

/**
 * `containerType` lets the `cqw` units of the rider's name, the clock and the button in `Apart`
 * measure the panel's width. Without a container they would fall back to the size of the window,
 * which is wrong wherever the panel fills only part of it.
 */
const panel = {
  display: 'flex',
  flexDirection: 'column',
  containerType: 'inline-size',
  overflow: 'visible', // otherwise `position: sticky` has no effect on the buttons
  bgcolor: { lg: '#fff' },
}
/**
 * From `lg` up, the automatic top margin takes up free height in the flex column, which pushes the
 * notes down towards the buttons. The columns use `minmax(0, 1fr)` so that wide content cannot
 * stretch them.
 */
const notes = {
  display: 'grid',
  gap: 2.5,
  alignItems: 'end',
  mt: { xs: 2, lg: 'auto' },
  pt: 2,
  borderTop: 1,
  borderColor: 'divider',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'repeat(2, minmax(0, 1fr))' },
}
/** Also stays at the bottom in landscape format. */
const buttons = {
  position: { lg: 'sticky' },
  bottom: 0,
  zIndex: 1,
  pb: { lg: '18px' },
  mb: { lg: '-18px' },
  bgcolor: { lg: '#fff' },
  display: { lg: 'flex' },
  justifyContent: 'space-between',
  alignItems: 'flex-end',
  gap: 4,
  mt: { xs: 2.5, lg: 'auto' },
  pt: 2,
  borderTop: 1,
  borderColor: 'divider',
}

/**
 * `Required` takes the `undefined` away from `onAct`, so the caller has to check for edit rights
 * before it renders `Apart`.
 */
type ApartProps = Required<Pick<Props, 'onAct'>> & {
  action: LiveAction
  isInPit: boolean
}

/**
 * Actions that are possible but not next are kept apart, against clicks by mistake: ending a stint
 * too early would lose its pit stop.
 */
function Apart({ action, onAct, isInPit }: ApartProps) {
  // `action` is the one on the main button. If that is `startPitStop`, for instance, ending the
  // stint is offered here, outlined in red. The caller renders this only while a stint runs, so
  // there is a stint to end.
  if (action !== 'endStint')
    return (
      <Box sx={apart}>
        <BigButton
          variant="outlined"
          color="error"
          action="endStint"
          onClick={() => onAct('endStint')}
        />
      </Box>
    )
  // From here on the main button ends the stint, and the alternative would be to start a pit stop.
  // With one already running, that would open a second, so nothing is offered.
  if (isInPit) return null
  return (
    <Box sx={apart}>
      <BigButton variant="outlined" action="startPitStop" onClick={() => onAct('startPitStop')} />
    </Box>
  )
}

/**
 * In a panel 600px wide, 36cqw is 216px and is used; at 800px it would be 288px, so the limit of
 * 260px applies.
 */
const apart = { width: { xs: '100%', sm: 'min(260px, 36cqw)' }, ml: 'auto' }

function RiderOnTrack({ race, riderId }: { race: EnduranceRace; riderId: string | null }) {
  const { t } = useTranslation('enduranceRaces')
  // A `riderId` of null matches no row, so the whole line is left out when there is no current
  // rider.
  const row = race.riders.find((one) => one.riderId === riderId)
  if (!row) return null
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.5 }}>
      <Chip label={`#${row.orderPosition}`} color="secondary" sx={place} />
      <Typography component="p" variant="h2" sx={name}>
        {row.rider.name || t('common:unknown', 'Unknown')}
      </Typography>
      {row.riderNumber && <Chip label={row.riderNumber} sx={place} />}
    </Box>
  )
}

const place = { height: 32, fontSize: '1.125rem', fontWeight: 600 }
/**
 * With a root size of 16px the name stays between 32px and 72px; a panel 600px wide gives 54px.
 * `anywhere` lets a long name without spaces break instead of running out of the panel. Low
 * windows get the smallest size, to leave height for the clock.
 */
const name = {
  fontSize: 'clamp(2rem, 9cqw, 4.5rem)',
  overflowWrap: 'anywhere',
  [lowWindow]: { fontSize: '2rem' },
}

type ClockProps = { facts: RaceFacts; offset: number }

/** Shown during a pit stop. */
function StintClock({ facts, offset, isInPit }: ClockProps & { isInPit: boolean }) {
  const { t } = useTranslation('enduranceRaces')
  // `useNow` is called in here and not in `LiveStintControl`, so re-renders caused by the hook
  // stay within the clock and do not reach the lap notes or buttons.
  const { currentStintElapsed, isOverLimit } = clocksOf(facts, useNow(offset))
  // Rendered whenever a stint runs; `isInPit` only changes the size. On large screens with a
  // window 1000px high, the height allows 600 - 316 = 284px, but 600 - 440 = 160px once the pit
  // stop's box needs room below. The panel's width can limit it further.
  return (
    <Box sx={{ textAlign: 'center', mt: { xs: 1, lg: 'auto' } }}>
      <Typography
        component="p"
        variant="h1"
        className="num"
        role="timer"
        sx={{ ...clock(isInPit), color: isOverLimit ? 'error.main' : 'primary.main' }}
      >
        {formatElapsedTime(currentStintElapsed)}
      </Typography>
      <Typography color="textSecondary">{t('live.elapsed', 'Elapsed')}</Typography>
      {isOverLimit && (
        <Typography role="alert" sx={{ color: 'error.main', fontSize: '1.25rem', fontWeight: 700 }}>
          {t('live.overTwoHourLimit', '⚠️ Stint over 2 hour limit!')}
        </Typography>
      )}
    </Box>
  )
}

/** As large as the window allows with everything else visible. */
const clock = (isInPit: boolean) => ({
  fontSize: {
    xs: 'min(30cqw, 18dvh)',
    lg: `min(30cqw, max(8rem, 60dvh - ${isInPit ? 440 : 316}px))`,
  },
  lineHeight: 0.86,
  pt: '0.06em',
  letterSpacing: 0,
})

function PitStopClock({ facts, offset }: ClockProps) {
  const { t } = useTranslation('enduranceRaces')
  return (
    <Box sx={pitBox}>
      <Typography component="p" variant="h1" className="num" role="timer" sx={{ fontSize: '4rem' }}>
        {formatElapsedTime(clocksOf(facts, useNow(offset)).currentPitStopElapsed)}
      </Typography>
      <Typography role="alert">{t('live.pitStopElapsed', 'Pit Stop Time')}</Typography>
    </Box>
  )
}

/**
 * The rule for `.MuiTypography-root` makes both texts take the box's dark warning colour in place
 * of one set by their variant.
 */
const pitBox = {
  mt: 2,
  py: 1.5,
  borderRadius: 2,
  textAlign: 'center',
  color: 'warning.dark',
  bgcolor: 'warning.light',
  '& .MuiTypography-root': { color: 'inherit' },
}
