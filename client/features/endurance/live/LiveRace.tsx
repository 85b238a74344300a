/*
 * Runs the screen of a race in progress. The race from the server is first brought up to date with
 * the presses still waiting, and the course, the next action and the open dialog all derive from
 * that result. Starting a stint or pit stop is sent at once, whereas ending one opens a form,
 * because its result has to be entered. Both ways end in `presses.press`, whose waiting entries
 * flow back into the displayed race.
 */
import { Box, Skeleton, useMediaQuery } from '@mui/material'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import { useMayEditRaces } from '@/client/features/teams/useMayEditRaces'
import { useFailureText } from '@/client/ui/loading/failureText'
import { Loaded } from '@/client/ui/loading/Loaded'
import type { QueryState } from '@/client/ui/loading/queryState'
import { stickyFooter } from '@/client/ui/theme/breakpoints'
import { Panel } from '@/client/ui/screen/Panel'
import type { EnduranceRace, TimerStatus } from '@/contract/enduranceRaces'
import { courseOf } from '@/contract/pitWall'
import { cameInAt, type LiveAction } from '@/contract/raceAhead'
import { isRunning } from '@/contract/raceClocks'
import { DeviationGauge } from './DeviationGauge'
import { useLapNotes } from './lapNotes'
import { LiveStintControl, lowWindow } from './LiveStintControl'
import { NextStep } from './NextStep'
import { PlanVsActualCard } from './PlanVsActualCard'
import { withPress } from './presses'
import { useNow, useServerOffset } from './serverClock'
import { EndPitStop, EndStint, TimelinePanel } from './TimelinePanel'
import type { usePresses } from './usePresses'

type Props = {
  /** As last loaded from the server, without unsent entries. */
  race: EnduranceRace
  /**
   * The time of the answer is needed next to the answer itself to work out the offset from the
   * server's clock.
   */
  timer: QueryState<TimerStatus> & { dataUpdatedAt: number }
  presses: ReturnType<typeof usePresses>
}

/** The stint or pit stop whose dialog is open, with the race at the time of the click. */
type Ending = { what: 'endStint' | 'endPitStop'; race: EnduranceRace; atMs: number }

/**
 * A race in progress. The button for the next step is always visible; on wide screens everything
 * else is, too.
 */
export function LiveRace({ race: stored, timer, presses }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const isWide = useMediaQuery('(min-width:1200px)')
  const mayEdit = useMayEditRaces()
  // Added to the device's clock to get the race clock: with an offset of 3000, a press at 12:00:00
  // on the device counts as 12:00:03.
  const offset = useServerOffset(timer.data, timer.dataUpdatedAt)
  const nowMs = useNow(offset, 5000)
  // Applies the waiting presses in order, since each builds on the one before: an ended stint
  // followed by a started pit stop shows as a running pit stop, even before the server knows of
  // either. Use this race below rather than `stored`.
  const race = presses.waiting.reduce(withPress, stored)
  const course = courseOf(race, nowMs)
  const { action, coming } = course.ahead
  // The notes go with the latest stint; before the first one there is none and undefined is
  // passed.
  const laps = useLapNotes(race.id, course.actualStints.at(-1))
  // Keeps the race as it was at the click, so a reload in the background does not change the entry
  // under an open form.
  const [ending, setEnding] = useState<Ending>()
  // Stored with the number of the stint it was chosen for, which makes resetting it unnecessary.
  const [standIn, setStandIn] = useState<{ stintNumber: number; riderId: string }>()
  const next = coming[0]
  // A rider chosen for stint 4 applies while stint 4 is next. Once stint 5 is next, the numbers
  // differ and the planned rider counts again. Without a next stint this is undefined.
  const riderId = standIn?.stintNumber === next?.stintNumber ? standIn?.riderId : next?.riderId
  // Text, because the race may be a new object on each render; only its content tells whether
  // anything was recorded.
  const start = useStart(presses.press, JSON.stringify(race.facts))

  function act(pressed: LiveAction) {
    window.scrollTo(0, 0) // back to the clock
    // Read afresh at the click, because `nowMs` is refreshed at intervals and may lag behind.
    const atMs = Date.now() + offset
    const pressedAt = new Date(atMs).toISOString()
    if (pressed === 'startStint') {
      // The empty rider id only satisfies the type; without a rider the body is not sent and an
      // error is shown instead.
      const body = { riderId: riderId ?? '', plannedStintId: next?.id, pressedAt }
      if (riderId) void start.run({ action: pressed, body })
      else
        start.fail(
          t(
            'errors.noPlannedRiderForStint',
            'No planned rider for this stint. Please ensure stints are calculated and riders assigned.',
          ),
        )
    } else if (pressed === 'startPitStop') void start.run({ action: pressed, body: { pressedAt } })
    else setEnding({ what: pressed, race, atMs })
  }
  const running = { race, course, offset }
  // Built once and placed in one of two spots: beside the clock on wide screens, in the bar at the
  // bottom on others. Users without edit rights get no `onAct`, and choosing a rider has no effect
  // when no stint is coming.
  const nextStep = (
    <NextStep
      {...running}
      onAct={mayEdit ? () => act(action) : undefined}
      riderId={riderId}
      onRiderChange={(id) => next && setStandIn({ stintNumber: next.stintNumber, riderId: id })}
      failure={start.failure}
      onDismiss={start.dismiss}
      isDelayed={presses.waiting.some((press) => press.isDelayed)}
    />
  )
  // Until the first timer answer, `Loaded` covers waiting and failure; its child draws nothing
  // because the other branch takes over once there is data. Later timer errors keep the controls
  // and merely mark them as offline.
  return (
    <Box sx={page}>
      <Box sx={columns}>
        {timer.data ? (
          <LiveStintControl
            {...running}
            laps={laps}
            onAct={mayEdit ? act : undefined}
            isOffline={!!timer.error}
          >
            {isWide && nextStep}
          </LiveStintControl>
        ) : (
          <Loaded
            reads={timer}
            failure={t('errors.getRaceStatusFailed', 'Failed to get race status')}
            skeleton={<Skeleton variant="rounded" height={360} />}
          >
            {() => null}
          </Loaded>
        )}
        <Box sx={side}>
          {course.totalDeviation !== null && (
            <Panel
              title={isWide && t('live.deviationSummary', 'Deviation Summary')}
              sx={{ order: { xs: -1, lg: 0 }, [lowWindow]: { order: 0 } }}
            >
              <DeviationGauge deviation={course.totalDeviation} />
            </Panel>
          )}
          {course.pace && <PlanVsActualCard pace={course.pace} />}
          <TimelinePanel {...{ race, course, nowMs, mayEdit }} sx={timeline} />
        </Box>
      </Box>
      {!isWide && timer.data && <Box sx={foot}>{nextStep}</Box>}
      {ending && (
        <EndDialog
          ending={ending}
          press={presses.press}
          countedLaps={laps.notes.laps}
          onClose={() => setEnding(undefined)}
        />
      )}
    </Box>
  )
}

type EndProps = Pick<ReturnType<typeof usePresses>, 'press'> & {
  ending: Ending
  countedLaps: number
  onClose: () => void
}

function EndDialog({ ending: { what, race, atMs }, countedLaps, ...on }: EndProps) {
  // `as const` keeps the mode as the literal 'end', which the entry types need to tell the modes
  // apart.
  const entry = { mode: 'end' as const, race, atMs, ...on }
  const { stints, pitStops } = race.facts
  // Looked up in the race from the click, not in the current one.
  const [stint, pitStop] = [stints.find(isRunning), pitStops.find(isRunning)]
  if (what === 'endPitStop' && pitStop) {
    // Fills in the moment of the click as the end, which the user can still change in the form.
    const shown = { ...pitStop, actualEndTime: new Date(atMs).toISOString() }
    return <EndPitStop {...entry} shown={shown} />
  }
  if (what === 'endStint' && stint) {
    // Unlike for a pit stop, the end is not simply the click but what `cameInAt` derives from the
    // race and that moment.
    const shown = { ...stint, actualEndTime: cameInAt(race, atMs) }
    return <EndStint {...entry} shown={shown} countedLaps={countedLaps} />
  }
  // Reached when the race had no running entry of the requested kind; no form appears then.
  return null
}

type Press = ReturnType<typeof usePresses>['press']

/** For buttons that save without a form. A new entry clears the previous error. */
function useStart(press: Press, facts: string) {
  const { t } = useTranslation('enduranceRaces')
  const queries = useQueryClient()
  const textOf = useFailureText()
  // Each error is kept together with the facts it arose from.
  const [failure, setFailure] = useState<{ text: string; facts: string }>()
  const failed = {
    startStint: t('errors.startStintFailed', 'Failed to start stint'),
    startPitStop: t('errors.startPitStopFailed', 'Failed to start pit stop'),
    endStint: t('errors.endStintFailed', 'Failed to end stint'),
    endPitStop: t('errors.endPitStopFailed', 'Failed to end pit stop'),
  }
  async function run(said: Parameters<Press>[0]) {
    setFailure(undefined)
    try {
      await press(said)
    } catch (error) {
      // `facts` is the value from the render in which the button was pressed, not the one current
      // when the answer arrives.
      setFailure({ text: textOf(error, failed[said.action]), facts })
      // the displayed data is probably outdated, because another device was faster
      if (error instanceof Refused) await queries.invalidateQueries()
    }
  }
  // An error is returned only while the facts equal those it was stored with. Any newly recorded
  // entry therefore hides it, even if nobody dismisses it.
  return {
    run,
    // For errors found before anything is sent, such as a missing rider.
    fail: (text: string) => setFailure({ text, facts }),
    failure: failure?.facts === facts ? failure.text : undefined,
    dismiss: () => setFailure(undefined),
  }
}

/** At least as high as the screen, so that the action bar is at the bottom from the start. */
const page = {
  display: { xs: 'flex', lg: 'block' },
  flexDirection: 'column',
  minHeight: { xs: 'calc(100dvh - 124px)', lg: 0 },
  mb: { xs: -2, lg: 0 },
}
/**
 * The zero minimum keeps wide content from stretching the main column; the side column stays at
 * least 320px wide.
 */
const columns = {
  display: 'grid',
  gap: { xs: 1.5, sm: 2 },
  mb: 1.5,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'minmax(0, 5fr) minmax(320px, 2fr)' },
  minHeight: { lg: 'calc(100dvh - 120px)' },
}
/**
 * On narrow screens `contents` removes this box from the layout, so its panels become items of the
 * outer grid. Only then can the negative `order` lift the deviation above the clock.
 */
const side = { display: { xs: 'contents', lg: 'flex' }, flexDirection: 'column', gap: 2 }
/** Fills the remaining height and scrolls on its own. */
const timeline = {
  display: 'flex',
  flexDirection: 'column',
  flex: { lg: '1 1 0' },
  minHeight: { lg: 240 },
}
/** Full width, with padding for the home indicator of some phones (safe area). */
const foot = {
  ...stickyFooter,
  zIndex: 3,
  mx: -2,
  mt: 'auto',
  p: 1.5,
  pb: 'calc(12px + env(safe-area-inset-bottom))',
  bgcolor: '#fff',
  borderTop: '1px solid var(--edge)',
  userSelect: 'none', // prevents text selection on a double tap
  [lowWindow]: {
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 1,
    py: 1,
    '& > *': { flex: '1 1 240px', mb: 0 },
    '& > .MuiAlert-root': { flexBasis: '100%' },
  },
}
