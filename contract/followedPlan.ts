import type { EnduranceRace, PlannedPitStop, PlannedStint } from './enduranceRaces'
import { fullStintLaps, stintLimitMs } from './stintLength'
import { fillStrategy, storedStrategy } from './strategyConfig'

/** The data from which the figures of a race are computed. */
export type RaceRecord = Pick<
  EnduranceRace,
  | 'actualStartTime'
  | 'raceDurationMinutes'
  | 'trackLengthKm'
  | 'strategyNotes'
  | 'riders'
  | 'stints'
  | 'plannedPitStops'
  | 'facts'
>

/** A stint, with the rider who really takes it. */
export type Turn = {
  riderId: string
  /** Missing after the end of the plan. */
  planned?: PlannedStint
  /** The planned duration, at most `mostMinutes`. */
  minutes: number
  /** The longest possible duration for this rider, by his pace and fuel consumption. */
  mostMinutes: number
  /** The stop at its end. */
  stop?: PlannedPitStop
}

/** What the tank lacks at the start of each planned stint: not every stop refuels. */
function usedBefore({ stints, plannedPitStops }: RaceRecord) {
  const refuelled = new Set(
    plannedPitStops.filter((stop) => stop.isRefueling).map((stop) => stop.afterStintNumber),
  )
  let liters = 0
  return new Map(
    stints.map(({ id, stintNumber, plannedFuelUsedLiters }) => {
      const before = refuelled.has(stintNumber - 1) ? 0 : liters
      liters = before + plannedFuelUsedLiters
      return [id, before]
    }),
  )
}

function turnsOf(race: RaceRecord) {
  const { riders, strategyNotes, trackLengthKm, plannedPitStops } = race
  const settings = fillStrategy(storedStrategy(strategyNotes))
  const used = usedBefore(race)
  function mostOf(riderId: string, usedLiters?: number) {
    const rider = riders.findLast((row) => row.riderId === riderId)
    if (!rider) return stintLimitMs / 60_000
    const lapMs = rider.averageLapTimeMs
    return (fullStintLaps(rider, lapMs, { settings, trackLengthKm, usedLiters }) * lapMs) / 60_000
  }
  return (riderId: string, planned?: PlannedStint, isRefuelled = false): Turn => {
    const mostMinutes = mostOf(riderId, planned && !isRefuelled ? used.get(planned.id) : 0)
    const isAsPlanned = planned?.riderId === riderId
    const minutes = planned?.plannedDurationMinutes ?? mostMinutes
    return {
      riderId,
      planned,
      minutes: isAsPlanned ? minutes : Math.min(minutes, mostMinutes),
      mostMinutes: isAsPlanned ? Math.max(minutes, mostMinutes) : mostMinutes,
      stop: plannedPitStops.find((stop) => stop.afterStintNumber === planned?.stintNumber),
    }
  }
}

const mostAhead = 6

/** After the end of the plan, riders take turns in the order of the rotation. */
function riderAfter({ riders }: RaceRecord, id: string) {
  const next = riders.findIndex(({ riderId }) => riderId === id) + 1
  return (riders[next] ?? riders[0])?.riderId
}

/**
 * Assigns the recorded stints to the planned ones. If a rider takes another's turn, the two change
 * places for the rest of the plan. Stints without a lap, started by mistake, are skipped. `ahead`: the
 * next stints, whether or not there is time for them.
 */
export function followPlan(race: RaceRecord) {
  const turnOf = turnsOf(race)
  const turns = race.stints.map((planned) => ({ planned, riderId: planned.riderId }))
  const driven = new Map<string, Turn>()
  let since = ''
  for (const { id, riderId, actualStartTime, actualEndTime, actualLaps } of race.facts.stints) {
    if (actualEndTime && actualLaps === 0) continue
    const due = turns.shift()
    // also where the plan had no fuel
    const isRefuelled = race.facts.pitStops.some(
      (stop) =>
        stop.wasRefueling &&
        stop.actualStartTime >= since &&
        stop.actualStartTime <= actualStartTime,
    )
    since = actualStartTime
    driven.set(id, turnOf(riderId, due?.planned, isRefuelled))
    if (!due || due.riderId === riderId) continue
    for (const turn of turns)
      if (turn.riderId === riderId) turn.riderId = due.riderId
      else if (turn.riderId === due.riderId) turn.riderId = riderId
  }
  const ahead = turns.slice(0, mostAhead).map((turn) => turnOf(turn.riderId, turn.planned))
  const last = race.facts.stints.at(-1)?.riderId ?? ''
  while (ahead.length < mostAhead && race.riders.length)
    ahead.push(turnOf(riderAfter(race, ahead.at(-1)?.riderId ?? last)!))
  return { driven, ahead }
}
