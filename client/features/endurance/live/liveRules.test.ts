import { expect, test } from 'vitest'
import type { ActualStint, EnduranceRace, PlannedPitStop } from '@/contract/enduranceRaces'
import { safetyCarOf, toggleSafetyCar } from './lapNotes'
import { nextAction } from './nextAction'
import { planVsActual } from './planVsActual'
import { readBestLap } from './resultFields'
import { stintEnd, stintStart } from './riderMoments'
import { timelineOf } from './timeline'
import { formatElapsedTime, nextRun } from './useRun'

const start = Date.parse('2026-06-14T08:00:00Z')
const at = (minutes: number) => new Date(start + minutes * 60_000).toISOString()

const planned = [1, 2, 3].map((stintNumber) => ({
  id: `plan ${stintNumber}`,
  stintNumber,
  riderId: 'mira',
  rider: { name: 'Mira' },
  plannedStartTime: at(63 * (stintNumber - 1)),
  plannedEndTime: at(63 * stintNumber - 3),
  plannedDurationMinutes: 60,
  plannedDuration: 60,
  plannedLaps: 30,
  plannedFuelUsedLiters: 15,
}))

/** One hour each; the last may still run. */
const driven = (stintNumber: number, laps?: number): ActualStint => ({
  id: `stint ${stintNumber}`,
  stintNumber,
  riderId: 'mira',
  actualStartTime: at(63 * (stintNumber - 1)),
  endTime: laps === undefined ? null : at(63 * stintNumber - 3),
  actualDurationMinutes: laps === undefined ? null : 60,
  actualDuration: laps === undefined ? null : 60,
  actualLaps: laps ?? null,
  actualBestLapMs: null,
  actualAverageLapMs: laps ? 3_600_000 / laps : null,
  avgLapTime: laps ? 3_600_000 / laps : null,
  timeDeviationMinutes: null,
})

const stopAt = (pitStopNumber: number, minutes: number) => ({
  pitStopNumber,
  startTime: at(minutes),
  duration: 190,
  refuelAmount: 15,
  frontTireChanged: false,
  rearTireChanged: false,
})

const race = (changes: Partial<EnduranceRace>): EnduranceRace => ({
  id: 'race',
  raceName: 'Three hours',
  trackId: 'brno',
  track: null,
  raceDate: at(0),
  actualStartTime: at(0),
  raceDurationMinutes: 180,
  trackLengthKm: 4,
  calendarEventId: null,
  strategyNotes: null,
  phase: 'IN_PROGRESS',
  isBenchmarkApproved: true,
  riders: [],
  stints: planned,
  actualStints: [],
  actualPitStops: [],
  currentStintNumber: null,
  currentRiderId: null,
  totalDeviation: null,
  ...changes,
})

const stops: PlannedPitStop[] = [1, 2].map((number) => ({
  pitStopNumber: number,
  afterStintNumber: number,
  plannedTime: at(63 * number - 3),
  plannedDurationSeconds: 190,
  isRefueling: true,
  isFrontTireChange: false,
  isRearTireChange: false,
  isBrakePadsChange: false,
}))
const stintOnly = { stint: true, pitStop: false }
const first = race({ actualStints: [driven(1)], currentStintNumber: 1 })
const last = race({
  actualStints: [driven(1, 30), driven(2, 30), driven(3)],
  currentStintNumber: 3,
})

test.each([
  ['nothing runs', race({}), stops, { stint: false, pitStop: false }, 'startStint'],
  ['the first stint runs', first, stops, stintOnly, 'startPitStop'],
  ['both clocks run', first, stops, { stint: true, pitStop: true }, 'endPitStop'],
  ['the last stint runs', last, stops, stintOnly, 'endStint'],
  ['the same rider goes on without a stop', first, [], stintOnly, 'endStint'],
  ['the planned stops are not known', first, undefined, stintOnly, 'startPitStop'],
  [
    'the stop has been made',
    race({ ...first, actualPitStops: [stopAt(1, 58)] }),
    stops,
    stintOnly,
    'endStint',
  ],
  [
    'a crash cost a stop early in the stint',
    race({ ...first, actualPitStops: [stopAt(1, 10)] }),
    stops,
    stintOnly,
    'startPitStop',
  ],
])('while %s, one thing comes next', (_, now, pitStops, running, action) =>
  expect(nextAction(now, pitStops, running)).toBe(action),
)

test.each([
  ['without a stop, when it is pressed', first, 60, 60],
  [
    'after the stop was noted, when he came in',
    { ...first, actualPitStops: [stopAt(1, 58)] },
    63,
    58,
  ],
  [
    'long after a mishap, when it is pressed',
    { ...first, actualPitStops: [stopAt(1, 10)] },
    60,
    60,
  ],
  ['after a last splash, with the race', { ...last, actualPitStops: [stopAt(3, 178)] }, 56, 182],
])('a stint ends %s', (_, now, elapsedMinutes, minutes) =>
  expect(stintEnd(now, elapsedMinutes * 60)).toBe(at(minutes)),
)

const over = race({ actualStints: [driven(1, 30)], currentStintNumber: 1 })
const [one, two] = planned
test.each([
  ['with the race', race({}), 0],
  ['with the end of the stop', { ...over, actualPitStops: [stopAt(1, 60)] }, 60 + 190 / 60],
  [
    'at once without a stop',
    { ...over, stints: [one!, { ...two!, plannedStartTime: at(60) }] },
    60,
  ],
  ['when it is pressed after a stop that nobody noted', over, undefined],
])('the next stint starts %s', (_, now, minutes) =>
  expect(stintStart(now)).toBe(minutes === undefined ? undefined : at(minutes)),
)

test('a stint is either finished or running, and a stop follows its own', () => {
  const items = timelineOf(
    race({
      actualStints: [driven(1, 30), driven(2)],
      actualPitStops: [stopAt(1, 60)],
      currentStintNumber: 2,
    }),
  )
  expect(items.map(({ type, number, status }) => `${type} ${number} ${status}`)).toEqual([
    'stint 1 completed',
    'pitstop 1 completed',
    'stint 2 in_progress',
    'stint 3 upcoming',
  ])
})

test.each([
  [[31, 30, 32], '+3', 'ahead', 3],
  [[30], '+0', 'on_time', 0],
  [[28], '−2', 'behind', -2],
])('%j laps against 30 a stint: %s', (laps, diff, verdict, lapsAhead) => {
  const stints = laps.map((count, index) => driven(index + 1, count))
  const comparison = planVsActual(planned, [...stints, driven(stints.length + 1)])
  expect(comparison).toMatchObject({ count: laps.length, lapsAhead })
  expect(comparison?.rows[0]).toMatchObject({ diff, verdict })
})

test.each([
  [[30, 0], '2:00.000', '-'],
  [[0], '-', '-'],
])('a crash without a lap is no quick lap: %j laps', (laps, actual, diff) => {
  const stints = laps.map((count, index) => driven(index + 1, count))
  expect(planVsActual(planned, stints)?.rows[3]).toMatchObject({ actual, diff })
})

test('before a stint has ended there is nothing to compare', () =>
  expect(planVsActual(planned, [driven(1)])).toBeUndefined())

test('laps behind the safety car are not green', () => {
  const out = toggleSafetyCar({ laps: 10, safetyCar: [] })
  expect(safetyCarOf({ laps: 12, safetyCar: out }).outSinceLap).toBe(10)
  const over = toggleSafetyCar({ laps: 14, safetyCar: out })
  expect(safetyCarOf({ laps: 20, safetyCar: over })).toMatchObject({ scLaps: 4, greenLaps: 16 })
})

test.each([
  ['1:34.2', 94_200],
  ['1:34,2000', 94_200],
  ['1:34', 94_000],
  ['94.2', 94_200],
  ['1:75', undefined],
  ['quick', undefined],
  ['0', undefined],
])('reads the best lap "%s"', (text, lapMs) => expect(readBestLap(text)).toBe(lapMs))

test.each([
  [3725, '01:02:05'],
  [360_000, '100:00:00'],
])('%i seconds are %s', (seconds, text) => expect(formatElapsedTime(seconds)).toBe(text))

test('a clock never steps back, and a new stint begins anew', () => {
  const seen = nextRun(undefined, 100, 500_000)
  const late = nextRun(seen, 104, 505_000)
  expect(late).toBe(seen) // 4 s in 5: a slow answer
  expect(nextRun(late, 110, 509_500)?.startMs).toBe(399_500)
  expect(nextRun(late, 1, 510_000)?.startMs).toBe(509_000)
  expect(nextRun(late, 0, 510_000)).toBeUndefined()
})
