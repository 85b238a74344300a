import type { LapTime, Session } from '@/contract/sessions'

export type Ride = Session

/** A ride with a best lap. */
export type TimedRide = Ride & { bestLapTime: number }

export const isTimed = (ride: Ride): ride is TimedRide => !!ride.bestLapTime

export const mean = (values: number[]) =>
  values.reduce((sum, value) => sum + value, 0) / values.length

/** The quickest first. */
export const byPace = (rides: Ride[]) =>
  rides.filter(isTimed).sort((one, other) => one.bestLapTime - other.bestLapTime)

export const quickest = (rides: Ride[]): TimedRide | undefined => byPace(rides)[0]

export function groupsOf<Item, Key>(items: Item[], keyOf: (item: Item) => Key) {
  const groups = new Map<Key, Item[]>()
  for (const item of items) groups.set(keyOf(item), [...(groups.get(keyOf(item)) ?? []), item])
  return groups
}

/**
 * How far each ride's best lap lay over the rider's own best at that track in the same weather: 0.01 is
 * one percent. So rides at different tracks can be held against each other. A ride that was the only one of
 * its kind has nothing to be measured by.
 */
export function lagOf(rides: Ride[]) {
  const groups = groupsOf(rides.filter(isTimed), ({ trackId, isWet }) => `${trackId} ${isWet}`)
  const compared = [...groups.values()].filter((group) => group.length > 1)
  const lags = compared.flatMap((group) => {
    const best = Math.min(...group.map(({ bestLapTime }) => bestLapTime))
    return group.map((ride) => [ride.id, ride.bestLapTime / best - 1] as const)
  })
  return new Map(lags)
}

export type Lagging<Key> = { key: Key; lag: number; rides: TimedRide[] }

/** Groups of rides, those first in which the rider came closest to his own best. */
export function closest<Key>(rides: Ride[], keyOf: (ride: Ride) => Key | undefined) {
  const lags = lagOf(rides)
  const measured = rides.filter(isTimed).filter(({ id }) => lags.has(id))
  return [...groupsOf(measured, keyOf)]
    .flatMap(([key, group]): Lagging<Key>[] =>
      key === undefined
        ? []
        : [{ key, rides: group, lag: mean(group.map(({ id }) => lags.get(id) ?? 0)) }],
    )
    .sort((one, other) => one.lag - other.lag)
}

/** The group that stands out; it takes another beside it, and one ride proves nothing. */
export function clearest<Key>(groups: Lagging<Key>[]) {
  const telling = groups.filter(({ rides }) => rides.length > 1)
  return telling.length > 1 ? telling[0] : undefined
}

export const temperatureBands = [-Infinity, 15, 20, 25, 30].map((from, index, all) => ({
  from,
  to: all[index + 1] ?? Infinity,
}))

export const bandOf = ({ airTemperature }: Pick<Ride, 'airTemperature'>) =>
  airTemperature === null
    ? undefined
    : temperatureBands.find(({ from, to }) => airTemperature >= from && airTemperature < to)

/** What the rider covers on a day; nothing at tracks without a length. */
export function kmPerDay(rides: Ride[]) {
  const km = rides.reduce(
    (sum, { numberOfLaps, track }) => sum + (numberOfLaps * (track.length ?? 0)) / 1000,
    0,
  )
  return km > 0 ? km / daysOf(rides).length : undefined
}

/** The days of riding, the earliest first. */
export const daysOf = (rides: Ride[]) => [...new Set(rides.map(({ day }) => day))].sort()

/** The first session of a day is 1. */
export function placeInDay(rides: Ride[]) {
  const places = [...groupsOf(rides, ({ day }) => day).values()].flatMap((group) =>
    group
      .sort((one, other) => one.date.localeCompare(other.date))
      .map(({ id }, index) => [id, index + 1] as const),
  )
  return new Map(places)
}

/** So much over the best lap is traffic, a mistake or the way through the pits. */
const slowFrom = 1.04

type Lap = Pick<LapTime, 'lapNumber' | 'time'>

/** What the laps of one session tell. */
export function readLaps(laps: Lap[]) {
  const best = laps.reduce<Lap | undefined>(
    (quick, lap) => (quick && quick.time <= lap.time ? quick : lap),
    undefined,
  )
  if (!best) return undefined
  const isSlow = ({ time }: Lap) => time > best.time * slowFrom
  const clean = laps.filter((lap) => !isSlow(lap))
  const times = clean.map(({ time }) => time)
  const average = mean(times)
  return {
    best,
    average,
    /** How far the clean laps lie apart. */
    spread: Math.max(...times) - best.time,
    /** Their standard deviation, as a share of the average. */
    variation: Math.sqrt(mean(times.map((time) => (time - average) ** 2))) / average,
    clean: clean.length,
    /** Those within the session: the first and the last lead through the pits. */
    slow: laps.slice(1, -1).filter(isSlow),
    fade: fadeOf(clean),
  }
}

/** How much slower the last third of the clean laps was than the second; nothing to tell from few laps. */
function fadeOf(laps: Lap[]) {
  const third = Math.floor(laps.length / 3)
  if (third < 2) return undefined
  const late = laps.slice(-third)
  const timeOf = (some: Lap[]) => mean(some.map(({ time }) => time))
  return { from: late[0]!.lapNumber, gap: timeOf(late) - timeOf(laps.slice(-2 * third, -third)) }
}

/** The figures of a text like "front tucks in turn 9", in the languages that riders write here. */
export const cornersIn = (text: string) =>
  [
    ...text.matchAll(
      /(?:\bT|turns?|corners?|zakr[eę][ct]\w{0,5}|kurven?|curvas?)\s{0,3}#?(\d{1,2})\b/gi,
    ),
  ].map(([, number]) => Number(number))

type Pressure = 'tirePressureIn' | 'tirePressureOut' | 'tirePressureRearIn' | 'tirePressureRearOut'

/** The average over those rides that name the figure. */
export function averageOf(rides: Ride[], name: Pressure) {
  const values = rides.map((ride) => ride[name]).filter((value) => value !== null)
  return values.length ? mean(values) : undefined
}
