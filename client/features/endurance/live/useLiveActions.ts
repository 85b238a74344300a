import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import { countOnce } from '@/client/api/formKey'
import { useFailureText } from '@/client/ui/failure'
import { useOnce } from '@/client/ui/useOnce'
import type { EnduranceRace, TimerStatus } from '@/contract/enduranceRaces'
import { enduranceKeys } from '../enduranceKeys'
import { enduranceRaceService } from '../enduranceRaceService'
import { nextStintOf } from './nextAction'
import { momentOfStint, stintStart } from './riderMoments'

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

/** What the pit wall starts with one press. */
export function useLiveActions(race: EnduranceRace) {
  const { t } = useTranslation('enduranceRaces')
  const queries = useQueryClient()
  const textOf = useFailureText()
  const keep = useKeepReply()
  const once = useOnce()
  const [failure, setFailure] = useState<string>()
  /** When a stop was pressed that found no line, by the clock of its stint. */
  const [missed, setMissed] = useState<{ stintNumber: number | null; elapsed: number }>()
  const { mutateAsync, isPending } = useMutation({
    mutationFn: (act: () => Promise<void>) => act(),
  })

  const run = (act: () => Promise<void>, failed: string) =>
    once(async () => {
      setFailure(undefined)
      try {
        await mutateAsync(act)
      } catch (error) {
        setFailure(textOf(error, failed))
        // often another phone was quicker, and what stands here is old
        if (!(error instanceof Refused)) return
        setMissed(undefined)
        await queries.invalidateQueries()
      }
    })

  async function startStint() {
    const planned = nextStintOf(race)
    if (!planned?.riderId)
      return setFailure(
        t(
          'errors.noPlannedRiderForStint',
          'No planned rider for this stint. Please ensure stints are calculated and riders assigned.',
        ),
      )
    const { id: plannedStintId, riderId } = planned
    const body = countOnce(
      { riderId, plannedStintId, actualStartTime: stintStart(race) },
      `start ${plannedStintId}`,
    )
    return run(
      async () =>
        keep(await enduranceRaceService.startStint(race.id, body), { currentStintElapsed: 1 }),
      t('errors.startStintFailed', 'Failed to start stint'),
    )
  }

  /** Whoever presses again because there was no line means the stop that began with the first press. */
  function startPitStop(elapsed: number) {
    const stintNumber = race.currentStintNumber
    const began = missed?.stintNumber === stintNumber ? missed.elapsed : undefined
    return run(
      async () => {
        setMissed({ stintNumber, elapsed: began ?? elapsed })
        const body = began === undefined ? {} : { actualStartTime: momentOfStint(race, began) }
        keep(await enduranceRaceService.startPitStop(race.id, body), {
          currentPitStopElapsed: Math.max(1, elapsed - (began ?? elapsed)),
        })
        setMissed(undefined)
      },
      t('errors.startPitStopFailed', 'Failed to start pit stop'),
    )
  }
  function dismiss() {
    setFailure(undefined)
    setMissed(undefined)
  }
  return { startStint, startPitStop, isPending, failure, dismiss }
}
