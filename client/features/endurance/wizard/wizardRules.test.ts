/*
 * Tests the rules of the wizard as plain functions, without a screen: pit stops, rider shares,
 * tank limits, the estimate, lap input and the conversion of a stored race. Most tests are tables
 * of inputs with their expected results. The fixtures start from `fillStrategy`, `newRace` and
 * `toRiderFields`, so a case names little more than what differs from the defaults. A change of
 * those defaults can therefore change the expected figures.
 */
import { expect, test } from 'vitest'
import { fillStrategy, type StrategyConfig } from '@/contract/strategyConfig'
import { fittingTank } from './basicFields'
import { equalWeights, pitStopSeconds, settledStrategy } from './pitStopRules'
import { raceEstimate } from './raceEstimate'
import { fromRiderFields, riderSchema, toRiderFields } from './riderFields'
import { newRace, raceToWizardData, toRaceDraft } from './wizardData'

const strategy = (pitStopConfig: object, more: object = {}) =>
  fillStrategy({ pitStopConfig, optimization: {}, ...more })

// The second case needs max(10 + 5, 10) + 60 + 5 = 80 seconds and is raised to the 120 of its
// class. In the third, 90 seconds at the rear outlast the front wheel and, with 190 for refuelling
// and the change of riders, make 280.
test.each<[string, StrategyConfig, number, boolean]>([
  ['the defaults', strategy({}), 230, false],
  [
    'less than its class allows',
    strategy(
      {
        frontTireTimeSeconds: 10,
        brakePadsTimeSeconds: 5,
        rearTireTimeSeconds: 10,
        refuelTimeSeconds: 60,
        riderSwapTimeSeconds: 5,
      },
      { raceClass: 'PRODUCTION' },
    ),
    120,
    true,
  ],
  ['a slow rear wheel', strategy({ rearTireTimeSeconds: 90 }), 280, false],
])('a pit stop with %s', (_, config, seconds, isMinimum) =>
  expect(pitStopSeconds(config)).toEqual({ seconds, isMinimum }),
)

// For six riders 100 / 6 is cut to 16, and the 4 left over go to the first, who gets 20. The sum
// is 100 in each case.
test.each([
  [3, [34, 33, 33]],
  [6, [20, 16, 16, 16, 16, 16]],
  [4, [25, 25, 25, 25]],
])('%i riders share the whole race', (count, weights) =>
  expect(equalWeights(Array(count).fill('rider')).map(({ weight }) => weight)).toEqual(weights),
)

test('who has left the race has no share in it', () => {
  const riderWeights = [
    { riderId: 'mira', weight: 60 },
    { riderId: 'gone', weight: 40 },
  ]
  const weighted = strategy({}, { optimization: { useWeightedRotation: true, riderWeights } })
  // Only the row of `gone` is dropped; `mira` keeps her weight of 60, as the shares are not scaled
  // again.
  expect(settledStrategy(weighted, ['mira']).optimization?.riderWeights).toEqual([riderWeights[0]])
})

// Too large a tank and an empty text both give the maximum of the class. A tank that fits comes
// back exactly as typed, including its comma.
test.each([
  ['30', 'FORMULA_EWC', '24'],
  ['24', 'PRODUCTION', '16'],
  ['16', 'FORMULA_EWC', '16'],
  ['12,5', 'FORMULA_EWC', '12,5'],
  ['', 'PRODUCTION', '16'],
] as const)('a tank of "%s" liters in %s holds %s', (text, raceClass, liters) =>
  expect(fittingTank(text, raceClass)).toBe(liters),
)

// The mean of 60, 60 and 45 is 55, and 720 / 55 = 13.1 is rounded up to 14 stints. The last row
// shows that no riders give zeros and not NaN.
test.each([
  [720, [60, 60, 45], { stints: 14, frontTires: 5, rearTires: 8, brakePads: 3 }],
  [720, [60], { stints: 12, frontTires: 5, rearTires: 7, brakePads: 3 }],
  [1440, [60, 60], { stints: 24, frontTires: 9, rearTires: 13, brakePads: 5 }],
  [720, [], { stints: 0, frontTires: 0, rearTires: 0, brakePads: 0 }],
])('%i minutes with riders of %j minutes take %j', (raceDurationMinutes, stamina, estimate) => {
  const riders = stamina.map((stintDurationMinutes) => ({
    riderId: 'rider',
    averageLapTimeMs: 100_000,
    stintDurationMinutes,
    fuelConsumptionL100km: 12,
  }))
  expect(raceEstimate({ ...newRace(), raceDurationMinutes, riders })).toEqual(estimate)
})

/**
 * The two lap messages differ, so a test can tell which check refused the text.
 */
const schema = riderSchema({ rider: '', lap: 'lap', lapFormat: 'format', stamina: '', fuel: '' })
/**
 * Valid in every field but the dry lap, so the outcome depends on the lap under test alone. The
 * Polish locale also writes the default fuel figure with a comma.
 */
const typed = { ...toRiderFields(undefined, 'pl'), riderId: 'mira' }

test.each([
  ['2:37.123', 157_123],
  ['2:37,123', 157_123],
  ['2:37', 157_000],
  ['37.5', 37_500],
])('the lap %s counts, whatever the sign before its fraction', (dryLap, lapMs) => {
  expect(schema.safeParse({ ...typed, dryLap }).success).toBe(true)
  expect(fromRiderFields({ ...typed, dryLap }).averageLapTimeMs).toBe(lapMs)
})

// Zero counts as a lap not entered, whereas a fourth decimal or a word is a wrong format.
test.each([
  ['0:00.000', 'lap'],
  ['', 'lap'],
  ['2:37.1234', 'format'],
  ['fast', 'format'],
])('the lap "%s" is refused', (dryLap, message) =>
  expect(schema.safeParse({ ...typed, dryLap }).error?.issues[0]?.message).toBe(message),
)

test('a stored race comes back from the wizard as it went in', () => {
  // The strategy is compared as JSON text, so the filled-in defaults and the order of members must
  // survive as well. The margin of 0 guards against a falsy value being replaced by its default.
  const stored = {
    raceName: 'Brno',
    trackId: 'brno',
    raceDate: '2026-06-14T09:05:00.000Z',
    raceDurationMinutes: 360,
    trackLengthKm: 5.403,
    calendarEventId: 'event',
    strategyNotes: JSON.stringify(
      fillStrategy({
        notes: 'Rain',
        raceClass: 'PRODUCTION',
        fuelSafetyMarginLaps: 0,
        optimization: { allowDoubleStints: true },
        riderConditionTimes: { mira: { wetMs: 140_000 } },
      }),
    ),
  }
  // The rider row has no wet lap. It is found only in the strategy text, under the rider's id, and
  // has to be joined to the row on loading.
  const race = {
    ...stored,
    id: 'race',
    track: null,
    phase: 'PLANNING' as const,
    isBenchmarkApproved: false,
    actualStartTime: null,
    updatedAt: '',
    riders: [
      {
        id: 'row',
        riderId: 'mira',
        rider: { name: 'Mira' },
        orderPosition: 1,
        averageLapTimeMs: 130_000,
        stintDurationMinutes: 60,
        fuelConsumptionL100km: 15,
      },
    ],
    stints: [],
    actualStints: [],
    actualPitStops: [],
    currentStintNumber: null,
    currentRiderId: null,
    totalDeviation: null,
  }
  const data = raceToWizardData(race)
  expect(data.raceDate).toBe('2026-06-14T11:05') // local time in Warsaw
  expect(data.riders[0]?.wetLapTimeMs).toBe(140_000)
  expect(toRaceDraft(data)).toEqual(stored)
})
