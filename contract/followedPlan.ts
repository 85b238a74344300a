import type { EnduranceRace, PlannedPitStop, PlannedStint } from './enduranceRaces'
import { fullStintLaps, stintLimitMs } from './stintLength'
import { fillStrategy, storedStrategy } from './strategyConfig'

/** All that the figures of a race follow from. */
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

/** A turn on the motorcycle: as it was planned, and with who really takes it. */
export type Turn = {
  riderId: string
  /** None once the plan has run out. */
  planned?: PlannedStint
  /** When he is to come in; never later than he has to. */
  minutes: number
  /** When this rider has to come in, with what he uses at his own pace. */
  mostMinutes: number
  /** What ends it. */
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

/** In the order in which they ride once the plan has run out. */
function riderAfter({ riders }: RaceRecord, id: string) {
  const next = riders.findIndex(({ riderId }) => riderId === id) + 1
  return (riders[next] ?? riders[0])?.riderId
}

/**
 * Lays what was driven on the plan. Whoever takes another rider's turn changes places with him for the
 * rest of it; a stint without a lap, after a wrong press, takes nobody's. Ahead are the next turns, whether
 * or not there is time for them.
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
