/*
 * Records what happens during a race: its start, and the start and end of stints and pit stops.
 * Each method first compares the request with what is running now, so that a repeated or outdated
 * press from a second device is ignored or refused with 409. Times sent by devices are accepted
 * only if they fit between the last event and now. When a stint ends and the plan has no further
 * one, the rest of the race is planned anew. The caller has to check phase and rights beforehand.
 */
import type {
  EnduranceRaceSummary,
  PitStopResults,
  PitStopStart,
  StintResults,
  StintStart,
} from '@/contract/enduranceRaces'
import { finishMs, isFollowed, notingMs, ridersAfter } from '@/contract/pitWall'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import type { DrivenStint } from './drivenStore'
import { planRace } from './planner'
import { toPlan } from './planRoutes'
import type { RaceParts } from './races'
import { resultsOf } from './resultsOf'
import { texts } from './texts'

const dayMs = 86_400_000

/** Times as we write them are in the order of their letters. */
const latest = (...times: (string | null | undefined)[]) =>
  times.reduce<string>((last, time) => (time && time > last ? time : last), '')

/** What the pit wall does in a race that was seen to be in the right phase. */
export function raceWall({ database, clock, races, plans, driven }: RaceParts) {
  const now = () => clock().toISOString()

  const running = (raceId: string) => ({
    stint: driven.stints(raceId).find(({ endTime }) => !endTime),
    pitStop: driven.pitStops(raceId).find(({ endTime }) => !endTime),
  })

  /**
   * A moment that a device tells, if that can be: it lies after what happened last, and is not still to
   * come. Otherwise now; our own clock may have been set back since.
   */
  const momentBy = (earliest: string, sent = '') =>
    sent >= earliest && sent <= now() && sent ? sent : latest(earliest, now())

  /** After a crash or a quick race the plan runs out before the time does: the rest is planned anew. */
  function planTheRest(race: EnduranceRaceSummary, ended: DrivenStint) {
    const at = clock().getTime()
    // Example: after stint 5 a plan of 6 stints still has one to come, while a plan of 5 has run
    // out.
    const isPlanned = plans.stintsOf(race.id).length > ended.stintNumber
    if (isPlanned || !isFollowed(race, ended.riderId, at)) return
    const riders = ridersAfter(race.riders, ended.riderId)
    // The remaining time replaces the race's own duration. planRace counts from zero, so the
    // moment `at` goes along to append as the start of the new part.
    const rest = planRace({ ...toPlan(race), riders, durationMs: finishMs(race) - at })
    plans.append(race.id, rest, at)
  }

  /** When the next rider left. Who notes it some minutes later may tell the moment. */
  function startOf(raceId: string, { actualStartTime = '', pressedSecondsAgo = 0 }: StintStart) {
    const last = driven.stints(raceId).at(-1)
    const earliest = latest(last?.endTime, driven.pitStops(raceId).at(-1)?.endTime)
    // The device sends how long ago the button was pressed, so its own clock may be wrong without
    // shifting the start.
    const pressedMs = clock().getTime() - pressedSecondsAgo * 1000
    const pressed = momentBy(earliest, new Date(pressedMs).toISOString())
    const isNoted =
      actualStartTime >= earliest &&
      actualStartTime <= pressed &&
      Date.parse(pressed) - Date.parse(actualStartTime) <= notingMs
    // A noted moment counts only if it lies between the last event and the press, and at most
    // notingMs before the press.
    return isNoted ? actualStartTime : pressed
  }

  return {
    running,

    startRace(race: EnduranceRaceSummary, actualStartTime = now()) {
      const [start, at] = [Date.parse(actualStartTime), clock().getTime()]
      if (start > at + dayMs) throw new Refusal(400, texts.startTooFarAhead)
      // A start in the past is allowed while race time remains: a race of 60 minutes can be
      // entered 59 minutes after its start, but not after 60.
      if (start + race.raceDurationMinutes * 60_000 <= at)
        throw new Refusal(400, texts.raceWouldBeOver)
      races.enter(race.id, 'IN_PROGRESS', { actualStartTime })
    },

    startStint(race: EnduranceRaceSummary, sent: StintStart) {
      const { stint, pitStop } = running(race.id)
      // The number of the running stint or, if none is running, of the next one: after three
      // driven stints it is 4.
      const stintNumber = stint?.stintNumber ?? driven.stints(race.id).length + 1
      const planned = plans.stintsOf(race.id).find((one) => one.stintNumber === stintNumber)
      const riderId = sent.riderId || planned?.riderId
      if (stint) {
        const isThisOne = sent.plannedStintId === planned?.id && riderId === stint.riderId
        // The same start pressed twice does nothing the second time. Without a plannedStintId a
        // repeat cannot be told from a new stint, so that is refused below.
        if (sent.plannedStintId && isThisOne) return
        throw new Refusal(409, texts.stintRunning(stintNumber))
      }
      if (pitStop) throw new Refusal(409, texts.endPitStopFirst)
      // The device showed a planned stint that is not the next one, for example because another
      // device has started a stint since.
      if (sent.plannedStintId && sent.plannedStintId !== planned?.id)
        throw new Refusal(409, texts.stintNext(stintNumber))
      // Also catches the case that neither the request nor the plan names a rider, so riderId is
      // certain to be set below.
      if (!race.riders.some((rider) => rider.riderId === riderId))
        throw new Refusal(409, texts.riderNotInRace)
      driven.startStint(race.id, {
        stintNumber,
        riderId: riderId!,
        startTime: startOf(race.id, sent),
      })
    },

    endStint(race: EnduranceRaceSummary, results: StintResults, endedById: string) {
      const stints = driven.stints(race.id)
      const stint = resultsOf(stints, race, {
        what: 'Stint',
        numberOf: ({ stintNumber }) => stintNumber,
        number: results.stintNumber,
        form: results.form,
      })
      // A stint that has already ended keeps its end time; only its results are written again.
      const endTime = stint.endTime ?? momentBy(stint.startTime, results.actualEndTime)
      transaction(database, () => {
        driven.endStint(stint.id, { endTime, endedById }, results)
        // `stint` was read before the transaction, so this still tells whether it was open.
        // Results saved later do not set off new planning.
        if (!stint.endTime) planTheRest(race, stint)
      })
    },

    startPitStop(race: EnduranceRaceSummary, { stintNumber, actualStartTime }: PitStopStart) {
      const { stint, pitStop } = running(race.id)
      if (pitStop && pitStop.afterStintNumber === stintNumber) return // pressed on both devices
      if (pitStop) throw new Refusal(409, texts.pitStopRunning)
      // The press was meant for a stint that is no longer running, so the stop must not be
      // attached to the current one.
      if (stintNumber && stint?.stintNumber !== stintNumber)
        throw new Refusal(409, texts.Stint.hasEnded(stintNumber))
      if (!stint) throw new Refusal(409, texts.pitStopNeedsStint)
      const stops = driven.pitStops(race.id)
      const last = stops.at(-1)
      // another device noted the whole stop while this one had no line
      if (stintNumber && last?.endTime && actualStartTime && actualStartTime < last.endTime)
        throw new Refusal(409, texts['Pit stop'].hasEnded(last.pitStopNumber))
      driven.startPitStop(race.id, {
        pitStopNumber: stops.length + 1,
        afterStintNumber: stint.stintNumber,
        startTime: momentBy(latest(stint.startTime, last?.endTime), actualStartTime),
      })
    },

    endPitStop(race: EnduranceRaceSummary, results: PitStopResults, endedById: string) {
      const { actualDurationSeconds: seconds, ...work } = results
      const pitStop = resultsOf(driven.pitStops(race.id), race, {
        what: 'Pit stop',
        numberOf: ({ pitStopNumber }) => pitStopNumber,
        number: results.pitStopNumber,
        form: results.form,
      })
      const end = Date.parse(pitStop.startTime) + 1000 * seconds
      // Example: a stop begun at 14:00:00 that took 95 seconds ends at 14:01:35. A length of zero
      // or an end still to come is not used, and the stop then ends now.
      const wasMeasured = seconds > 0 && end <= clock().getTime()
      const endTime =
        pitStop.endTime ??
        momentBy(pitStop.startTime, wasMeasured ? new Date(end).toISOString() : undefined)
      // Amounts and tire ids are kept only where the matching work was done; otherwise null
      // replaces whatever the form still contained.
      driven.endPitStop(
        pitStop.id,
        { endTime, endedById },
        {
          ...work,
          refuelAmountLiters: work.wasRefueling ? work.refuelAmountLiters : null,
          newFrontTireId: work.wasFrontTireChange ? work.newFrontTireId : null,
          newRearTireId: work.wasRearTireChange ? work.newRearTireId : null,
        },
      )
    },
  }
}
