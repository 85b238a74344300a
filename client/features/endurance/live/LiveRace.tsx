import { Box, Skeleton, useMediaQuery } from '@mui/material'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { lateDialog } from '@/client/ui/dialogs/lateDialog'
import type { Reading } from '@/client/ui/loading/reading'
import { stickyFoot } from '@/client/ui/look/screenClass'
import { Panel } from '@/client/ui/screen/Panel'
import type { EnduranceRace, PlannedPitStop, TimerStatus } from '@/contract/enduranceRaces'
import { runningStint } from '@/contract/pitWall'
import { useMayEditRaces } from '@/client/features/teams/useMayEditRaces'
import { DeviationGauge } from './DeviationGauge'
import { useLapNotes } from './lapNotes'
import { LiveRaceTimeline } from './LiveRaceTimeline'
import { LiveStintControl, lowWindow } from './LiveStintControl'
import { type LiveAction, nextAction, nextStintOf } from './nextAction'
import { NextStep } from './NextStep'
import { PlanVsActualCard } from './PlanVsActualCard'
import type { Ending } from './resultFields'
import { useLine } from './useLine'
import { useLiveActions } from './useLiveActions'
import { elapsedOf, useElapsed, useRun } from './useRun'

/** Their forms need more code than the wall itself. */
const EndStint = lateDialog(async () => (await import('./EndStintDialog')).EndStintDialog)
const EndPitStop = lateDialog(async () => (await import('./EndPitStopDialog')).EndPitStopDialog)

type Props = {
  race: EnduranceRace
  /** Of the plan. */
  pitStops: PlannedPitStop[] | undefined
  timer: Reading<TimerStatus> & { dataUpdatedAt: number }
  onRunChange: () => void
}

/** A race that runs. The one next step stays in sight; on wide screens all the rest does too. */
export function LiveRace({ race, pitStops, timer, onRunChange }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const isWide = useMediaQuery('(min-width:1200px)')
  const mayEdit = useMayEditRaces()
  const stint = useRun(timer.data?.currentStintElapsed, timer.dataUpdatedAt)
  const pitStop = useRun(timer.data?.currentPitStopElapsed, timer.dataUpdatedAt)
  const laps = useLapNotes(race.id, race.currentStintNumber ?? 0)
  const clocks = `${stint?.firstSeenMs} ${pitStop?.firstSeenMs}`
  const line = useLine(timer.dataUpdatedAt)
  const { startStint, startPitStop, isPending, failure, dismiss } = useLiveActions(race, {
    clocks,
    line,
  })
  const [ending, setEnding] = useState<Ending>()
  const [standIn, setStandIn] = useState<{ stintId: string; riderId: string }>()

  // another phone may have pressed: the clocks tell it first
  const readAgain = useEffectEvent(onRunChange)
  const knownClocks = useRef(clocks)
  useEffect(() => {
    if (knownClocks.current !== clocks) readAgain()
    knownClocks.current = clocks
  }, [clocks])

  // a line may be gone by the time they are opened
  useEffect(() => {
    void EndStint.preload()
    void EndPitStop.preload()
  }, [])

  function act(action: LiveAction) {
    window.scrollTo(0, 0) // to the clock that it starts or stops
    const elapsed = { stint: elapsedOf(stint), pitStop: elapsedOf(pitStop) }
    if (action === 'startStint') void startStint(riderId)
    else if (action === 'startPitStop') void startPitStop(elapsed.stint)
    else setEnding({ what: action, race, elapsed })
  }
  const next = nextStintOf(race)
  const riderId = standIn?.stintId === next?.id ? standIn?.riderId : next?.riderId
  const stintMs = Date.parse(runningStint(race)?.actualStartTime ?? '')
  const atMs = stintMs + useElapsed(stint, 5) * 1000
  const action = nextAction(race, pitStops, { stint: !!stint, pitStop: !!pitStop }, atMs)
  const running = { race, stint, pitStop, action, isBusy: isPending }
  const nextStep = (
    <NextStep
      {...running}
      pitStops={pitStops}
      onAct={mayEdit ? () => act(action) : undefined}
      riderId={riderId}
      onRiderChange={(id) => next && setStandIn({ stintId: next.id, riderId: id })}
      failure={failure}
      onDismiss={dismiss}
    />
  )
  const close = () => setEnding(undefined)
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
          {race.totalDeviation !== null && (
            <Panel
              title={isWide && t('live.deviationSummary', 'Deviation Summary')}
              sx={{ order: { xs: -1, lg: 0 }, [lowWindow]: { order: 0 } }}
            >
              <DeviationGauge deviation={race.totalDeviation} />
            </Panel>
          )}
          <PlanVsActualCard plannedStints={race.stints} actualStints={race.actualStints} />
          <Panel title={t('live.timeline', 'Timeline')} sx={timeline}>
            <LiveRaceTimeline race={race} />
          </Panel>
        </Box>
      </Box>
      {!isWide && timer.data && <Box sx={foot}>{nextStep}</Box>}
      {ending?.what === 'endStint' && (
        <EndStint {...ending} countedLaps={laps.notes.laps} onClose={close} />
      )}
      {ending?.what === 'endPitStop' && (
        <EndPitStop {...ending} pitStops={pitStops} onClose={close} />
      )}
    </Box>
  )
}

/** As high as the screen below the title, so that the foot is at its foot from the first stint on. */
const page = {
  display: { xs: 'flex', lg: 'block' },
  flexDirection: 'column',
  minHeight: { xs: 'calc(100dvh - 124px)', lg: 0 },
  mb: { xs: -2, lg: 0 },
}
const columns = {
  display: 'grid',
  gap: { xs: 1.5, sm: 2 },
  mb: 1.5,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'minmax(0, 5fr) minmax(320px, 2fr)' },
  minHeight: { lg: 'calc(100dvh - 120px)' },
}
const side = { display: { xs: 'contents', lg: 'flex' }, flexDirection: 'column', gap: 2 }
/** Takes the height that the others leave, and scrolls in it. */
const timeline = {
  display: 'flex',
  flexDirection: 'column',
  flex: { lg: '1 1 0' },
  minHeight: { lg: 240 },
}
/** Over the whole width, and clear of the bar that some phones have at the bottom. */
const foot = {
  ...stickyFoot,
  zIndex: 3,
  mx: -2,
  mt: 'auto',
  p: 1.5,
  pb: 'calc(12px + env(safe-area-inset-bottom))',
  bgcolor: '#fff',
  borderTop: '1px solid var(--edge)',
  userSelect: 'none', // a glove that taps twice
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
