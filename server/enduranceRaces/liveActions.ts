import type { EnduranceRaceSummary } from '@/contract/enduranceRaces'
import type { PitStopResults, RaceTimes, StintResults, StintStart } from '@/contract/raceFacts'
import { aheadOf, leftAt } from '@/contract/raceAhead'
import { beginMs, finishMs, isRunning } from '@/contract/raceClocks'
import { Refusal } from '../lib/refusal'
import type { What } from './drivenStore'
import { factEditor } from './factEditor'
import type { RaceParts } from './raceParts'
import { texts } from './texts'

const dayMs = 86_400_000

/** Two devices that record the same event may differ by so much, because of reaction time and clocks. */
const slackMs = 60_000

type Run = { id: string; actualStartTime: string; actualEndTime: string | null }

/**
 * The buttons of the pit wall: they start the race, and start and end stints and pit stops. Callers
 * check the phase of the race first.
 */
export function liveActions(parts: RaceParts) {
  const { clock, races, driven } = parts
  const { note, change, demandRider } = factEditor(parts)
  const now = () => clock().toISOString()

  /** The latest of several ISO timestamps: they sort as texts. */
  const latest = (...times: (string | null | undefined)[]) =>
    times.reduce<string>((last, time) => (time && time > last ? time : last), '')

  /**
   * When a button was pressed. Requests may arrive late, after a lost connection, even after the end of
   * the race.
   */
  function pressed(race: EnduranceRaceSummary, sent?: string) {
    const at = sent && sent <= now() ? sent : now()
    if (race.phase === 'COMPLETED' && Date.parse(at) >= finishMs(race))
      throw new Refusal(409, texts.raceOver)
    return at
  }

  /** The stint or pit stop that another device has already recorded for the same event. */
  const noted = <Each extends Run>(runs: Each[], at: string) =>
    runs.find((run) => isRunning(run) || Date.parse(run.actualEndTime!) > Date.parse(at) + slackMs)

  /**
   * The stint or pit stop that was running when the form was opened, or now. A form that was open for
   * long must not end the next one.
   */
  function runningAt<Each extends Run>(what: What, runs: Each[], pressedAt?: string) {
    const words = texts[what === 'stints' ? 'Stint' : 'Pit stop']
    const begun = pressedAt && runs.findLast((run) => run.actualStartTime <= pressedAt)
    const meant = begun || runs.find(isRunning)
    if (!meant) throw new Refusal(409, words.noneRunning)
    if (isRunning(meant)) return meant
    const number = runs.indexOf(meant) + 1
    const endedBy = driven.endedBy(what, meant.id)
    throw new Refusal(409, endedBy ? words.endedBy(number, endedBy) : words.hasEnded(number))
  }

  return {
    startRace(
      race: EnduranceRaceSummary,
      {
        actualStartTime = now(),
        raceDurationMinutes = race.raceDurationMinutes,
      }: Partial<RaceTimes>,
    ) {
      const times = { actualStartTime, raceDurationMinutes }
      const at = clock().getTime()
      if (beginMs(times) > at + dayMs) throw new Refusal(400, texts.startTooFarAhead)
      if (finishMs(times) <= at) throw new Refusal(400, texts.raceWouldBeOver)
      races.enter(race.id, 'IN_PROGRESS', times)
    },

    startStint(race: EnduranceRaceSummary, sent: StintStart) {
      const at = pressed(race, sent.pressedAt)
      const record = races.withCourse(race)
      const { stints, pitStops } = record.facts
      const planned = record.stints.find(({ id }) => id === sent.plannedStintId)
      const riderId = sent.riderId ?? planned?.riderId
      const same = noted(stints, at)
      if (same && same.riderId === riderId) return
      if (same) throw new Refusal(409, texts.stintRunning(stints.indexOf(same) + 1))
      if (pitStops.some(isRunning)) throw new Refusal(409, texts.endPitStopFirst)
      const next = riderId ?? aheadOf(record, Date.parse(at)).coming[0]?.riderId ?? ''
      demandRider(race, next)
      const actualStartTime = leftAt(record, latest(at, stints.at(-1)?.actualEndTime))
      note(race, () => driven.add('stints', race.id, { riderId: next, actualStartTime }))
    },

    endStint(race: EnduranceRaceSummary, results: StintResults, endedById: string) {
      const { pressedAt, actualEndTime: sent, ...ridden } = results
      const stint = runningAt('stints', driven.facts(race.id).stints, pressedAt)
      demandRider(race, ridden.riderId)
      const actualEndTime = sent && sent <= now() ? sent : latest(stint.actualStartTime, now())
      const done = { ...ridden, actualEndTime }
      note(race, () => change(race, 'stints', stint.id, done, endedById))
    },

    startPitStop(race: EnduranceRaceSummary, { pressedAt }: { pressedAt?: string }) {
      const at = pressed(race, pressedAt)
      const { stints, pitStops } = driven.facts(race.id)
      const same = noted(pitStops, at)
      const isOther =
        same &&
        stints.some(({ actualStartTime: left }) => left > at && left <= same.actualStartTime)
      if (isOther) throw new Refusal(409, texts.otherPitStopNoted)
      if (same) return
      const stint = stints.findLast(({ actualStartTime }) => actualStartTime <= at)
      if (!stint || (stint.actualEndTime && stint.actualEndTime < at))
        throw new Refusal(409, texts.pitStopNeedsStint)
      const actualStartTime = latest(at, pitStops.at(-1)?.actualEndTime)
      note(race, () => driven.add('pitStops', race.id, { actualStartTime }))
    },

    endPitStop(race: EnduranceRaceSummary, results: PitStopResults, endedById: string) {
      const { pressedAt, actualDurationSeconds: seconds, ...work } = results
      const stop = runningAt('pitStops', driven.facts(race.id).pitStops, pressedAt)
      const start = work.actualStartTime ?? stop.actualStartTime
      const measured = new Date(Date.parse(start) + 1000 * seconds).toISOString()
      const actualEndTime = seconds > 0 && measured <= now() ? measured : latest(start, now())
      const done = {
        ...work,
        actualEndTime,
        refuelAmountLiters: work.wasRefueling ? work.refuelAmountLiters : null,
        newFrontTireId: work.wasFrontTireChange ? work.newFrontTireId : null,
        newRearTireId: work.wasRearTireChange ? work.newRearTireId : null,
      }
      note(race, () => change(race, 'pitStops', stop.id, done, endedById))
    },
  }
}
