/*
 * Turns a race's duration, riders and strategy into a series of stints and the pit stops between
 * them. courseOf first checks the input and works out lap time, consumption and full stint length
 * for each rider; drive then builds the plan one leg at a time. In each round nextRow picks the
 * rider, planLeg works out his stop and stint without changing anything, and take writes the
 * result into the shared Standing. With optimizePitWindows the race is driven a second time with
 * grouped services, and the better of the two plans is returned.
 */
import type {
  EnduranceRaceRider,
  PlannedPitStop,
  WeatherConditions,
} from '@/contract/enduranceRaces'
import {
  fullStintLaps,
  lapsOfFuel,
  litersPerLapOf,
  stintLimitMs,
  tankLitersOf,
} from '@/contract/stintLength'
import { raceClasses, type StrategyConfig } from '@/contract/strategyConfig'
import { Refusal } from '../lib/refusal'
import { lapInWeather } from './lapInWeather'
import { texts } from './texts'

const longestLapMs = 30 * 60_000
const longestStopSeconds = 3600
/**
 * Bounds the loop in drive: a race that would need more stints is refused, not cut short.
 */
const mostStints = 500
/** Tolerance for rounding errors, in litres. */
const grain = 1e-9

export type RaceToPlan = {
  durationMs: number
  trackLengthKm: number
  /** In the order in which they ride. */
  riders: Pick<
    EnduranceRaceRider,
    'riderId' | 'averageLapTimeMs' | 'stintDurationMinutes' | 'fuelConsumptionL100km'
  >[]
  settings: StrategyConfig
  weather?: WeatherConditions
}

/** Times are milliseconds since the start of the race. */
export type Stint = {
  riderId: string
  startMs: number
  endMs: number
  laps: number
  liters: number
}
export type PitStop = Omit<PlannedPitStop, 'pitStopNumber' | 'plannedTime'> & { startMs: number }
export type RacePlan = { stints: Stint[]; pitStops: PitStop[] }

/** A rider with his lap time and fuel consumption. */
type Row = { riderId: string; lapMs: number; litersPerLap: number; fullLaps: number }
type Services = { front: boolean; rear: boolean; pads: boolean }
type Course = {
  durationMs: number
  rows: Row[]
  tankLiters: number
  settings: StrategyConfig
}

/** Plans the stints and pit stops of a race. The last stint ends exactly with the race. */
export function planRace(race: RaceToPlan): RacePlan {
  const course = courseOf(race)
  const plan = drive(course, false)
  if (!course.settings.optimization?.optimizePitWindows) return plan
  const grouped = drive(course, true)
  // More laps win; only when the laps are equal does the second difference count. With 200 laps
  // each and 600 against 540 seconds in the pits, the gain is 60 and the grouped plan is taken. A
  // complete tie keeps the ungrouped plan.
  const gain = lapsOf(grouped) - lapsOf(plan) || pitSecondsOf(plan) - pitSecondsOf(grouped)
  return gain > 0 ? grouped : plan
}

export const lapsOf = ({ stints }: RacePlan) => stints.reduce((sum, { laps }) => sum + laps, 0)
export const pitSecondsOf = ({ pitStops }: Pick<RacePlan, 'pitStops'>) =>
  pitStops.reduce((sum, { plannedDurationSeconds }) => sum + plannedDurationSeconds, 0)

function courseOf({ riders, settings, ...race }: RaceToPlan): Course {
  if (!riders.length) throw new Refusal(400, texts.riderRequired)
  const tankLiters = tankLitersOf(settings)
  const rows = riders.map((rider) => {
    const lapMs = lapInWeather(race.weather, rider.averageLapTimeMs, {
      ...settings.riderConditionTimes?.[rider.riderId],
    })
    const litersPerLap = litersPerLapOf(rider, race.trackLengthKm)
    // Checked after the weather is applied, so a lap time that was accepted on entry can still be
    // refused here.
    if (lapMs > longestLapMs) throw new Refusal(400, texts.lapTooLong)
    // At least one lap must fit into a full tank, otherwise no stint could be fuelled.
    if (litersPerLap > tankLiters) throw new Refusal(400, texts.tankTooSmall)
    const fullLaps = fullStintLaps(rider, lapMs, { settings, trackLengthKm: race.trackLengthKm })
    return { riderId: rider.riderId, lapMs, litersPerLap, fullLaps }
  })
  const course = { durationMs: race.durationMs, rows, tankLiters, settings }
  if (fullStopMs(course) > longestStopSeconds * 1000) throw new Refusal(400, texts.pitStopTooLong)
  return course
}

/** The duration of a pit stop. Work on front and rear is done at the same time, refuelling is not. */
function secondsOf(
  { raceClass, pitStopConfig: times }: StrategyConfig,
  { front, rear, pads }: Services,
  { refuels, swaps }: { refuels: boolean; swaps: boolean },
) {
  const atFront = (front ? times.frontTireTimeSeconds : 0) + (pads ? times.brakePadsTimeSeconds : 0)
  const atRear = rear ? times.rearTireTimeSeconds : 0
  const seconds =
    Math.max(atFront, atRear) +
    (refuels ? times.refuelTimeSeconds : 0) +
    (swaps ? times.riderSwapTimeSeconds : 0)
  // Zero stays zero, which means no stop at all; the minimum of the race class applies only once
  // there is work to do. With front 30, pads 60, rear 40, refuelling 20 and swap 10, the sum is
  // max(90, 40) + 30 = 120 seconds before the minimum.
  return seconds && Math.max(Math.round(seconds), raceClasses[raceClass].minPitStopSeconds)
}

const everything = { front: true, rear: true, pads: true }
/**
 * The longest stop that can occur. stintOf holds this much time back, so the next leg still has
 * riding time whatever its stop turns out to include.
 */
const fullStopMs = ({ settings }: Course) =>
  1000 * secondsOf(settings, everything, { refuels: true, swaps: true })

/** The stint of a rider when so much of the race is left. */
function stintOf(course: Course, { lapMs, litersPerLap, fullLaps }: Row, leftMs: number) {
  const { fuelSafetyMarginLaps } = course.settings
  const halfLaps = Math.floor((leftMs - fullStopMs(course)) / 2 / lapMs)
  // A rider may finish the race on his safety margin, since no further stint needs that fuel, but
  // only within the stint limit.
  const isLast =
    leftMs <= fullLaps * lapMs ||
    (leftMs <= (fullLaps + fuelSafetyMarginLaps) * lapMs && leftMs <= stintLimitMs) ||
    halfLaps < 1 // too little time for a lap after a stop
  if (isLast) {
    const inTank = lapsOfFuel(course.tankLiters, litersPerLap)
    // The stint lasts until the race ends even if fewer laps fit into that time or into the tank,
    // and it counts at least one lap.
    return { laps: Math.max(1, Math.min(Math.floor(leftMs / lapMs), inTank)), ms: leftMs }
  }
  // splits the rest into halves, instead of a last stint of three laps
  const isLong = leftMs < 1.5 * fullLaps * lapMs + fullStopMs(course)
  // Example: laps of 2 minutes, 20 full laps, a full stop of 2 minutes and 50 minutes left. That
  // is below 1.5 * 40 + 2 = 62, so the stint gets floor(48 / 2 / 2) = 12 laps. 26 minutes remain,
  // enough for the stop and another 12 laps.
  const laps = isLong ? halfLaps : fullLaps
  return { laps, ms: laps * lapMs }
}

/** The state of the race after the stints planned so far. */
type Standing = RacePlan & {
  atMs: number
  fuelLiters: number
  /** After which stint each service was done last. */
  changedAfter: Record<keyof Services, number>
  lastRow?: Row
  /** The number of consecutive stints of the last rider. */
  inRow: number
  doublesLeft: number
}

function drive(course: Course, groupsServices: boolean): RacePlan {
  const { optimization } = course.settings
  const standing: Standing = {
    stints: [],
    pitStops: [],
    atMs: 0,
    fuelLiters: course.tankLiters,
    changedAfter: { front: 0, rear: 0, pads: 0 },
    inRow: 0,
    doublesLeft: optimization?.allowDoubleStints ? optimization.maxDoubleStintsPerRace : 0,
  }
  // Reads the standing at the time of the call, so nextRow can use it to try out a leg before one
  // is taken.
  const legOf = (row: Row) => planLeg(course, standing, row, groupsServices)
  while (standing.atMs < course.durationMs) {
    if (standing.stints.length === mostStints)
      throw new Refusal(400, texts.tooManyStints(mostStints))
    take(standing, legOf(nextRow(course, standing, legOf)), course)
  }
  return { stints: standing.stints, pitStops: standing.pitStops }
}

type Leg = ReturnType<typeof planLeg>

/** Plans a stint of this rider and the pit stop before it. */
function planLeg(course: Course, standing: Standing, row: Row, groupsServices: boolean) {
  const { settings } = course
  const { lastRow, fuelLiters } = standing
  const leftMs = course.durationMs - standing.atMs
  // The first stint has no stop before it and starts on the full tank set in drive.
  if (!lastRow)
    return {
      row,
      services: undefined,
      stopSeconds: 0,
      refuels: false,
      ...stintOf(course, row, leftMs),
    }

  const services = servicesDue(settings, standing, groupsServices)
  const swaps = row.riderId !== lastRow.riderId
  const quickMs = 1000 * secondsOf(settings, services, { refuels: false, swaps })
  // Refuelling lengthens the stop, the stop shortens the time left, and that time decides the laps
  // and so the fuel. Both ends are tried, no stop and a stop without fuel. The larger lap count is
  // used because less time can mean more laps, when a split into halves becomes one last stint.
  const wantedLaps = [leftMs, leftMs - quickMs].map((ms) => stintOf(course, row, ms).laps)
  const neededLaps = Math.max(...wantedLaps) + settings.fuelSafetyMarginLaps
  // The grain keeps rounding from forcing a stop: 10 litres for 20 laps of 0.5 litres is enough,
  // even if the tank holds a hair less.
  const refuels = fuelLiters + grain < neededLaps * row.litersPerLap
  const stopSeconds = secondsOf(settings, services, { refuels, swaps })
  return {
    row,
    services,
    stopSeconds,
    refuels,
    ...stintOf(course, row, leftMs - 1000 * stopSeconds),
  }
}

function servicesDue({ tireStrategy }: StrategyConfig, standing: Standing, groups: boolean) {
  const { stints, changedAfter } = standing
  // Example: with an interval of 3 and the last change after stint 2, the part is due after stint
  // 5, as 5 - 2 >= 3.
  const isDue = (part: keyof Services, interval: number, ahead = 0) =>
    stints.length + ahead - changedAfter[part] >= interval
  const { frontChangeInterval, rearChangeInterval, brakePadsInterval } = tireStrategy
  const due = (ahead = 0) => ({
    front: isDue('front', frontChangeInterval, ahead),
    rear: isDue('rear', rearChangeInterval, ahead),
    pads: isDue('pads', brakePadsInterval, ahead),
  })
  const now = due()
  // Grouping never causes a stop for service by itself. Only when something is due now does it add
  // what would be due one stint later: with front every 2 and rear every 3 stints, both are
  // changed after stint 2.
  return groups && (now.front || now.rear || now.pads) ? due(1) : now
}

function take(standing: Standing, leg: Leg, course: Course) {
  const { row, services, stopSeconds, refuels, laps, ms } = leg
  const { stints, pitStops, changedAfter, lastRow } = standing
  // A leg without a stop, or with one of zero seconds, leaves the list of stops and the fuel
  // before the stint untouched.
  if (services && stopSeconds) {
    pitStops.push({
      afterStintNumber: stints.length,
      startMs: standing.atMs,
      plannedDurationSeconds: stopSeconds,
      isRefueling: refuels,
      isFrontTireChange: services.front,
      isRearTireChange: services.rear,
      isBrakePadsChange: services.pads,
    })
    // Must run before the new stint is pushed, while stints.length is still the number of the
    // stint just finished.
    for (const part of ['front', 'rear', 'pads'] as const)
      if (services[part]) changedAfter[part] = stints.length
    if (refuels) standing.fuelLiters = course.tankLiters
  }
  const startMs = standing.atMs + 1000 * stopSeconds
  const liters = laps * row.litersPerLap
  stints.push({ riderId: row.riderId, startMs, endMs: startMs + ms, laps, liters })
  const stays = lastRow?.riderId === row.riderId
  // Goes below zero when a single rider does the whole race; nextRow returns before it reads the
  // count in that case.
  if (stays) standing.doublesLeft--
  standing.inRow = stays ? standing.inRow + 1 : 1
  standing.fuelLiters -= liters
  standing.atMs = startMs + ms
  standing.lastRow = row
}

/** Chooses the next rider. */
function nextRow({ rows, settings }: Course, standing: Standing, legOf: (row: Row) => Leg): Row {
  const { stints, lastRow, inRow, doublesLeft } = standing
  const weightOf = weights(settings)
  const rotation = weightOf ? rows.filter(({ riderId }) => weightOf(riderId) > 0) : rows
  // If no rider has a weight above zero, all of them take turns.
  const turn = rotation.length ? rotation : rows
  const isAlone = turn.every(({ riderId }) => riderId === turn[0]!.riderId)
  const last = stints.at(-1)
  if (!lastRow || !last || isAlone) return turn[stints.length % turn.length]!

  // At most two stints in a row, and both together must keep to the stint limit. The second one is
  // planned on trial to learn its length.
  const mayStay =
    inRow === 1 && doublesLeft > 0 && last.endMs - last.startMs + legOf(lastRow).ms <= stintLimitMs
  // indexOf finds the row by identity, which works because take stores the very row object that
  // came from the course.
  if (!weightOf || !rotation.length)
    return mayStay ? lastRow : turn[(turn.indexOf(lastRow) + 1) % turn.length]!

  const shareOf = ({ riderId }: Row) =>
    stints
      .filter((stint) => stint.riderId === riderId)
      .reduce((sum, { startMs, endMs }) => sum + endMs - startMs, 0) / weightOf(riderId)
  // The rider with the least track time for his weight is next: 80 minutes at weight 2 count 40,
  // 30 minutes at weight 1 count 30, so the second one rides. Ties go to the earlier row. The list
  // cannot be empty, since isAlone has ruled out a single rider.
  return turn
    .filter((row) => mayStay || row.riderId !== lastRow.riderId)
    .reduce((best, row) => (shareOf(row) < shareOf(best) ? row : best))
}

/** Each rider's share of the track time; undefined if they simply take turns. */
function weights({ optimization }: StrategyConfig) {
  if (!optimization?.useWeightedRotation) return undefined
  return (riderId: string) =>
    optimization.riderWeights.find((entry) => entry.riderId === riderId)?.weight ?? 0
}
