/*
 * Checks the race planner in two ways: small races against plans worked out to the lap and second,
 * and thousands of generated races against rules that a plan has to keep. For the generated ones
 * `faultOf` rides through the plan with a clock and a tank and returns the first thing that does
 * not fit. The races come from a seeded generator, so a failing seed can be run again with the
 * same result. The last test covers races that the planner refuses.
 */
import { expect, test } from 'vitest'
import { fillStrategy, raceClasses, type StrategyEntries } from '@/contract/strategyConfig'
import { lapsOf, pitSecondsOf, planRace, type RacePlan, type RaceToPlan } from './planner'

const hour = 3_600_000
/**
 * By default a rider wants stints of an hour and burns 12.5 litres per 100 km, which is 0.5 litres
 * a lap on a track of 4 km.
 */
const rider = (riderId: string, lapMs: number, minutes = 60, consumption = 12.5) => ({
  riderId,
  averageLapTimeMs: lapMs,
  stintDurationMinutes: minutes,
  fuelConsumptionL100km: consumption,
})
const threeHours = {
  durationMs: 3 * hour,
  trackLengthKm: 4,
  riders: [rider('A', 120_000), rider('B', 120_000)],
}
/**
 * The wished stint divided by the lap time gives the laps expected below: 3600 / 105 is 34 for A,
 * 3600 / 106 is 33 for B and 2700 / 107.5 is 25 for C, in each case rounded down.
 */
const twelveHours = {
  durationMs: 12 * hour,
  trackLengthKm: 4.185,
  riders: [rider('A', 105_000), rider('B', 106_000), rider('C', 107_500, 45, 13)],
}
/**
 * Settings that a test does not name are filled in by `fillStrategy`, so the expected numbers
 * below also depend on its defaults.
 */
const plan = (race: Omit<RaceToPlan, 'settings'>, entries: StrategyEntries = {}) =>
  planRace({ ...race, settings: fillStrategy(entries) })

const stops = ({ pitStops }: RacePlan) =>
  pitStops.map(({ plannedDurationSeconds }) => plannedDurationSeconds)
/**
 * Writes each stint as rider and laps, such as A34.
 */
const turns = ({ stints }: RacePlan) => stints.map(({ riderId, laps }) => `${riderId}${laps}`)
/**
 * Measures the share in percent of the time ridden. The stops are left out, so the shares of all
 * riders add up to 100.
 */
const shareOf = ({ stints }: RacePlan, riderId: string) => {
  const ridden = (list: RacePlan['stints']) =>
    list.reduce((sum, { startMs, endMs }) => sum + endMs - startMs, 0)
  return (100 * ridden(stints.filter((stint) => stint.riderId === riderId))) / ridden(stints)
}

// The last stint begins after 190 + 210 = 400 s of stops and has 3200 s left. That is 26 whole
// laps of 120 s, or 104 km and 13 litres, while its end is still the end of the race.
test('three hours of two riders: when each rides, what he burns, what is done at the stops', () => {
  const minute = 60_000
  expect(plan(threeHours)).toEqual({
    stints: [
      { riderId: 'A', startMs: 0, endMs: hour, laps: 30, liters: 15 },
      { riderId: 'B', startMs: hour + 190_000, endMs: 2 * hour + 190_000, laps: 30, liters: 15 },
      { riderId: 'A', startMs: 2 * hour + 400_000, endMs: 180 * minute, laps: 26, liters: 13 },
    ],
    pitStops: [
      {
        afterStintNumber: 1,
        startMs: hour,
        plannedDurationSeconds: 190,
        isRefueling: true,
        isFrontTireChange: false,
        isRearTireChange: false,
        isBrakePadsChange: false,
      },
      {
        afterStintNumber: 2,
        startMs: 2 * hour + 190_000,
        plannedDurationSeconds: 210,
        isRefueling: true,
        isFrontTireChange: false,
        isRearTireChange: true,
        isBrakePadsChange: false,
      },
    ],
  })
})

test('half of it in the rain takes laps, by the times that each rider gave', () => {
  const weather = { dryPercent: 50, dampPercent: 0, wetPercent: 50 }
  const times = { A: { wetMs: 132_000 }, B: { wetMs: 132_000 } }
  // Half at 120 s and half at 132 s makes 126 s a lap, so 28 laps fit into an hour. A stint ends
  // with its last whole lap, after 3528 s, which leaves 10 800 - 2 * 3528 - 400 = 3344 s and 26
  // laps for the third.
  expect(turns(plan({ ...threeHours, weather }, { riderConditionTimes: times }))).toEqual([
    'A28',
    'B28',
    'A26',
  ])
})

test('a small tank makes short stints, and keeps its limit whatever is stored', () => {
  const production = plan(
    { ...threeHours, trackLengthKm: 5 },
    { raceClass: 'PRODUCTION', fuelTankCapacityLiters: 24 },
  )
  // A lap burns 0.625 litres, so 24 litres would last 38 laps and the hour would allow 30. Stints
  // of 23 laps show that the smaller tank of the class is what counts.
  expect(turns(production)).toEqual(['A23', 'B23', 'A23', 'B15'])
  expect(stops(production)).toEqual([190, 210, 215])
})

// Each case gives the optimization, the stints in order and the seconds of each stop. Putting
// services together takes 2460 s instead of 2490 for the same laps. In the double stints the rider
// stays on, which makes those stops 10 s shorter: 180 for 190 and 205 for 215.
test.each([
  [
    'in turn',
    undefined,
    'A34 B33 C25 A34 B33 C25 A34 B33 C25 A34 B33 C25 A16',
    [190, 210, 215, 210, 190, 230, 190, 210, 215, 210, 190, 230],
  ],
  [
    'with services put together',
    { optimizePitWindows: true },
    'A34 B33 C25 A34 B33 C25 A34 B33 C25 A34 B33 C25 A16',
    [190, 215, 190, 215, 190, 230, 190, 215, 190, 215, 190, 230],
  ],
  [
    'with two double stints',
    { allowDoubleStints: true },
    'A34 A34 B33 B33 C25 A34 B33 C25 A34 B33 C25 A20 B23',
    [180, 210, 205, 210, 190, 230, 190, 210, 215, 210, 190, 50],
  ],
])('twelve hours of three riders %s', (_, optimization, riders, seconds) => {
  const race = plan(twelveHours, { optimization })
  expect(turns(race).join(' ')).toBe(riders)
  expect(stops(race)).toEqual(seconds)
})

test('weights decide who rides how much', () => {
  const weights = { A: 50, B: 30, C: 20 }
  const riderWeights = Object.entries(weights).map(([riderId, weight]) => ({ riderId, weight }))
  const race = plan(twelveHours, { optimization: { useWeightedRotation: true, riderWeights } })
  // The weights add up to 100 and can be read as percentages. Stints consist of whole laps, so a
  // share may miss its weight by less than one point.
  for (const [riderId, weight] of Object.entries(weights))
    expect(Math.abs(shareOf(race, riderId) - weight)).toBeLessThan(1)
})

/** A random number generator with a fixed seed. */
function dice(seed: number) {
  // The seed must not be 0, or every roll would be 0; both callers count from 1. The product stays
  // far below 2 ** 53, so the arithmetic is exact.
  let state = seed
  const roll = () => (state = (state * 48_271) % 2_147_483_647) / 2_147_483_647
  // Both ends are included: a roll is always below 1, so `whole(1, 4)` reaches 4 but never 5.
  const whole = (from: number, to: number) => Math.floor(from + roll() * (to - from + 1))
  return {
    whole,
    isSo: () => roll() < 0.5,
    oneOf: <T>(list: T[]) => list[whole(0, list.length - 1)]!,
  }
}

/**
 * The values are drawn in a fixed order, so adding or moving a draw changes the race that belongs
 * to a seed.
 */
function randomRace(seed: number) {
  const { whole, isSo, oneOf } = dice(seed)
  // Wishes of up to 150 minutes go beyond the two hours that `faultOf` accepts, so the planner has
  // to cut them.
  const riders = Array.from({ length: whole(1, 5) }, (_, index) =>
    rider(`${index}`, whole(45_000, 600_000), whole(15, 150), whole(50, 220) / 10),
  )
  const settings = fillStrategy({
    raceClass: oneOf(['FORMULA_EWC', 'SUPERSTOCK', 'PRODUCTION']),
    fuelTankCapacityLiters: whole(8, 24),
    fuelSafetyMarginLaps: whole(0, 4),
    pitStopConfig: {
      frontTireTimeSeconds: whole(1, 60),
      rearTireTimeSeconds: whole(1, 60),
      refuelTimeSeconds: whole(5, 300),
      riderSwapTimeSeconds: whole(1, 30),
    },
    tireStrategy: { frontChangeInterval: whole(1, 5), rearChangeInterval: whole(1, 4) },
    optimization: {
      allowDoubleStints: isSo(),
      maxDoubleStintsPerRace: whole(1, 9),
      useWeightedRotation: isSo(),
      riderWeights: riders.map(({ riderId }) => ({ riderId, weight: whole(0, 60) })),
      optimizePitWindows: isSo(),
    },
  })
  const durationMs = whole(20, 1440) * 60_000
  return { durationMs, trackLengthKm: whole(15, 70) / 10, riders, settings }
}

/** Returns what is wrong with a plan; undefined if it is valid. */
function faultOf(race: RaceToPlan, { stints, pitStops }: RacePlan) {
  const { settings } = race
  // The stored tank may be larger than the class allows; the smaller of the two is what the rider
  // can use.
  const tank = Math.min(settings.fuelTankCapacityLiters, raceClasses[settings.raceClass].tankLiters)
  // The tank is full at the start, and `at` is the moment at which the next stint has to begin.
  let [fuel, at] = [tank, 0]
  for (const [index, { riderId, startMs, endMs, laps, liters }] of stints.entries()) {
    // The index of a stint equals the number of the stint before it. For the first one this looks
    // for a stop after stint 0.
    const stop = pitStops.find(({ afterStintNumber }) => afterStintNumber === index)
    const last = stints[index - 1]
    if (stop) {
      const { plannedDurationSeconds, isRefueling, ...work } = stop
      // A stop needs a reason: fuel, some work on the bike or a change of rider.
      const isExplained =
        isRefueling ||
        work.isFrontTireChange ||
        work.isRearTireChange ||
        work.isBrakePadsChange ||
        last?.riderId !== riderId
      if (!isExplained) return `nothing is done after stint ${index}`
      if (plannedDurationSeconds < raceClasses[settings.raceClass].minPitStopSeconds)
        return `the stop after stint ${index} is too short`
      at += 1000 * plannedDurationSeconds
      // Only refuelling fills the tank. After any other stop the next stint has to manage with
      // what is left.
      if (isRefueling) fuel = tank
    }
    fuel -= liters
    if (startMs !== at) return `stint ${index + 1} does not follow on`
    // The small tolerance allows for rounding errors from adding and subtracting fractions of
    // litres.
    if (fuel < -1e-6) return `stint ${index + 1} runs dry`
    if (endMs - startMs > 2 * hour || laps < 1) return `stint ${index + 1} has a wrong length`
    at = endMs
  }
  // Running out of stints early is a fault too: the last one has to end exactly when the race
  // does.
  return at === race.durationMs ? undefined : 'the race has another length'
}

test('every race is planned to the second, with fuel in the tank and nobody riding for over two hours', () => {
  // Collects the faults of all races instead of stopping at the first, so a failure lists every
  // message.
  const faults = Array.from({ length: 5000 }, (_, index) => {
    const race = randomRace(index + 1)
    return faultOf(race, planRace(race))
  })
  expect(faults.filter(Boolean)).toEqual([])
})

/** Compares plans: more laps are better, then less time in the pits. */
const worthOf = (race: RacePlan) => lapsOf(race) - pitSecondsOf(race) / 1e6

test('services are put together only where that is no loss', () => {
  for (let seed = 1; seed < 1000; seed++) {
    const race = randomRace(seed)
    // The two plans differ in this option alone. The whole `optimization` is replaced, so the
    // drawn weights and double stints do not take part.
    const [grouped, plain] = [true, false].map((optimizePitWindows) =>
      planRace({
        ...race,
        settings: fillStrategy({ ...race.settings, optimization: { optimizePitWindows } }),
      }),
    )
    // A lap outweighs any time in the pits: even the 86 400 s of a whole day count for less than a
    // tenth of a lap. Pit time therefore decides only between plans with equal laps.
    expect(worthOf(grouped!)).toBeGreaterThanOrEqual(worthOf(plain!))
  }
})

// The second rider would burn 900 * 4 / 100 = 36 litres on a single lap, and the first would need
// a stop after every two minutes for 48 hours.
test.each([
  ['more than 500 stints', { durationMs: 48 * hour, riders: [rider('A', 60_000, 2)] }],
  ['The tank does not last a lap', { riders: [rider('A', 60_000, 60, 900)] }],
  ['30 minutes', { riders: [rider('A', hour)] }],
])('a race that nobody can ride is refused: %s', (reason, more) => {
  // Given a string, `toThrow` looks for it within the message, so the reasons need only be a part
  // of it.
  expect(() => plan({ ...threeHours, ...more })).toThrow(reason)
})
