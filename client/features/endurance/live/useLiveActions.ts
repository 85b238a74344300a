import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import { useFailureText } from '@/client/ui/loading/failure'
import { useOnce } from '@/client/ui/forms/useOnce'
import type { EnduranceRace, TimerStatus } from '@/contract/enduranceRaces'
import { runningStint } from '@/contract/pitWall'
import { enduranceKeys } from '../enduranceKeys'
import { enduranceRaceService } from '../enduranceRaceService'
import { nextStintOf } from './nextAction'
import { momentOfStint, stintStart } from './riderMoments'
import { isPressKept, type useLine } from './useLine'

const stopped: TimerStatus = {
  currentStintElapsed: 0,
  currentPitStopElapsed: 0,
  isOverLimit: false,
}

/**
 * Shows what a reply proves at once: on a bad line the next read may take long, and meanwhile nobody
 * shall start the same stint again.
 */
export function useKeepReply() {
  const queries = useQueryClient()
  return (race: EnduranceRace, clocks: Partial<TimerStatus>) => {
    const timer = enduranceKeys.timer(race.id)
    const { data = stopped, dataUpdatedAt = 0 } = queries.getQueryState<TimerStatus>(timer) ?? {}
    /** The other clock has gone on since it was read. */
    const now = (elapsed: number) =>
      elapsed && elapsed + Math.floor((Date.now() - dataUpdatedAt) / 1000)
    queries.setQueryData(enduranceKeys.detail(race.id), race)
    queries.setQueryData<TimerStatus>(timer, {
      ...data,
      currentStintElapsed: now(data.currentStintElapsed),
      currentPitStopElapsed: now(data.currentPitStopElapsed),
      ...clocks,
    })
  }
}

type Running = {
  /** Tells one state of the clocks from the next. */
  clocks: string
  line: ReturnType<typeof useLine>
}

/** A press that found no line. */
type Missed = { what: string; clocks: string; pressedMs: number; elapsed: number }

/** What the pit wall starts with one press. */
export function useLiveActions(race: EnduranceRace, { clocks, line }: Running) {
  const { t } = useTranslation('enduranceRaces')
  const queries = useQueryClient()
  const textOf = useFailureText()
  const keep = useKeepReply()
  const once = useOnce()
  const [failure, setFailure] = useState<{ text: string; clocks: string }>()
  const [missed, setMissed] = useState<Missed>()
  const { mutateAsync, isPending } = useMutation({
    mutationFn: (act: () => Promise<void>) => act(),
  })

  /** Whoever presses again because there was no line means what began with the first press. */
  function firstPress(what: string, elapsed = 0) {
    const now = { what, clocks, pressedMs: Date.now(), elapsed }
    const isAgain =
      missed?.what === what &&
      missed.clocks === clocks &&
      isPressKept(missed.pressedMs, line, now.pressedMs)
    return isAgain ? { ...missed, isAgain } : { ...now, isAgain }
  }

  const run = (press: Missed, act: () => Promise<void>, failed: string) =>
    once(async () => {
      setFailure(undefined)
      setMissed(press)
      try {
        await mutateAsync(act)
        setMissed(undefined)
      } catch (error) {
        setFailure({ text: textOf(error, failed), clocks })
        // often another phone was quicker, and what stands here is old
        if (!(error instanceof Refused)) return
        setMissed(undefined)
        await queries.invalidateQueries()
      }
    })

  /** `riderId`: who rides, if it is not the planned one. */
  async function startStint(standInId?: string) {
    const planned = nextStintOf(race)
    const riderId = standInId || planned?.riderId
    if (!planned || !riderId)
      return setFailure({
        text: t(
          'errors.noPlannedRiderForStint',
          'No planned rider for this stint. Please ensure stints are calculated and riders assigned.',
        ),
        clocks,
      })
    const press = firstPress(`start ${planned.id}`)
    const body = {
      riderId,
      plannedStintId: planned.id,
      actualStartTime: stintStart(race),
      pressedSecondsAgo: press.isAgain
        ? Math.round((Date.now() - press.pressedMs) / 1000)
        : undefined,
    }
    return run(
      press,
      async () =>
        keep(await enduranceRaceService.startStint(race.id, body), {
          currentStintElapsed: Math.max(1, body.pressedSecondsAgo ?? 0),
        }),
      t('errors.startStintFailed', 'Failed to start stint'),
    )
  }

  function startPitStop(elapsed: number) {
    const stintNumber = runningStint(race)?.stintNumber
    const press = firstPress(`stop ${stintNumber}`, elapsed)
    const actualStartTime = press.isAgain ? momentOfStint(race, press.elapsed) : undefined
    return run(
      press,
      async () =>
        keep(await enduranceRaceService.startPitStop(race.id, { stintNumber, actualStartTime }), {
          currentPitStopElapsed: Math.max(1, elapsed - press.elapsed),
        }),
      t('errors.startPitStopFailed', 'Failed to start pit stop'),
    )
  }
  function dismiss() {
    setFailure(undefined)
    setMissed(undefined)
  }
  return {
    startStint,
    startPitStop,
    isPending,
    /** What went wrong before the clocks changed is settled. */
    failure: failure?.clocks === clocks ? failure.text : undefined,
    dismiss,
  }
}
