import type {
  EnduranceRaceSummary,
  PitStopResults,
  PitStopStart,
  StintResults,
  StintStart,
} from '@/contract/enduranceRaces'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { planRace } from './planner'
import { toPlan } from './planRoutes'
import type { RaceParts } from './races'

const dayMs = 86_400_000
/** So much later than it happens a start may be told. */
const lateMs = 5 * 60_000

/** What the pit wall does in a race that was seen to be in the right phase. */
export function raceWall({ database, clock, races, plans, driven }: RaceParts) {
  const now = () => clock().toISOString()
  /** The server's clock may be put back: nothing ends before it began. */
  const notBefore = (earliest: string) => (now() > earliest ? now() : earliest)

  const running = (raceId: string) => ({
    stint: driven.stints(raceId).find(({ endTime }) => !endTime),
    pitStop: driven.pitStops(raceId).find(({ endTime }) => !endTime),
  })

  /** When it ended by the clock of a phone, if that can be: it may go wrong. */
  function endBy(startTime: string, sent = '') {
    const isPossible = sent >= startTime && sent <= now()
    return isPossible ? sent : notBefore(startTime)
  }

  /** When it began by what a phone tells, if that can be: never before the last one was over. */
  function startBy(earliest = '', sent = '') {
    const isPossible =
      sent >= earliest && sent <= now() && clock().getTime() - Date.parse(sent) <= lateMs
    return isPossible ? sent : notBefore(earliest)
  }

  /** After a crash or a quick race the plan runs out before the time does: the rest is planned anew. */
  function planTheRest(
    race: EnduranceRaceSummary,
    ended: { stintNumber: number; riderId: string },
  ) {
    const isPlanned = plans.stintsOf(race.id).length > ended.stintNumber
    const finish = Date.parse(race.actualStartTime!) + race.raceDurationMinutes * 60_000
    const leftMs = finish - clock().getTime()
    const next = race.riders.findIndex(({ riderId }) => riderId === ended.riderId) + 1
    const riders = [...race.riders.slice(next), ...race.riders.slice(0, next)]
    if (isPlanned || !riders[0] || leftMs <= riders[0].averageLapTimeMs) return
    const rest = planRace({ ...toPlan(race), riders, durationMs: leftMs })
    plans.append(race.id, rest, clock().getTime())
  }

  return {
    running,

    startRace(race: EnduranceRaceSummary, actualStartTime = now()) {
      const [start, at] = [Date.parse(actualStartTime), clock().getTime()]
      if (start > at + dayMs) throw new Refusal(400, 'This start is more than a day ahead')
      if (start + race.raceDurationMinutes * 60_000 <= at)
        throw new Refusal(400, 'With this start the race would be over already')
      races.enter(race.id, 'IN_PROGRESS', { actualStartTime })
    },

    startStint(race: EnduranceRaceSummary, sent: StintStart) {
      const { stint, pitStop } = running(race.id)
      if (stint) throw new Refusal(409, `Stint ${stint.stintNumber} is running`)
      if (pitStop) throw new Refusal(409, 'End the pit stop first')
      const stintNumber = driven.stints(race.id).length + 1
      const planned = plans.stintsOf(race.id).find((one) => one.stintNumber === stintNumber)
      if (sent.plannedStintId && sent.plannedStintId !== planned?.id)
        throw new Refusal(409, `Stint ${stintNumber} is next. Load the race again`)
      const riderId = sent.riderId || planned?.riderId
      if (!race.riders.some((rider) => rider.riderId === riderId))
        throw new Refusal(409, 'This rider is not in the race')
      driven.startStint(race.id, {
        stintNumber,
        riderId: riderId!,
        startTime: startBy(driven.stints(race.id).at(-1)?.endTime ?? '', sent.actualStartTime),
      })
    },

    endStint(race: EnduranceRaceSummary, results: StintResults) {
      const { stint } = running(race.id)
      if (!stint) throw new Refusal(409, 'No stint is running')
      transaction(database, () => {
        driven.endStint(stint.id, endBy(stint.startTime, results.actualEndTime), results)
        planTheRest(race, stint)
      })
    },

    startPitStop(race: EnduranceRaceSummary, sent: PitStopStart) {
      const { stint, pitStop } = running(race.id)
      if (pitStop) throw new Refusal(409, 'A pit stop is running')
      if (!stint) throw new Refusal(409, 'A pit stop can only start while a stint is running')
      const stops = driven.pitStops(race.id)
      const lastEnd = stops.at(-1)?.endTime ?? ''
      const earliest = lastEnd > stint.startTime ? lastEnd : stint.startTime
      driven.startPitStop(race.id, {
        pitStopNumber: stops.length + 1,
        afterStintNumber: stint.stintNumber,
        startTime: startBy(earliest, sent.actualStartTime),
      })
    },

    endPitStop(race: EnduranceRaceSummary, results: PitStopResults) {
      const { pitStop } = running(race.id)
      if (!pitStop) throw new Refusal(409, 'No pit stop is running')
      const { actualDurationSeconds: seconds, ...work } = results
      const end = Date.parse(pitStop.startTime) + 1000 * seconds
      const wasMeasured = seconds > 0 && end <= clock().getTime()
      driven.endPitStop(
        pitStop.id,
        wasMeasured ? new Date(end).toISOString() : notBefore(pitStop.startTime),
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
