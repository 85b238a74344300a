import { expect, test } from 'vitest'
import type {
  ActualPitStop,
  ActualStint,
  EnduranceRace,
  EnduranceRaceRider,
  PlannedPitStop,
} from '@/contract/enduranceRaces'
import { safetyCarOf, toggleSafetyCar } from './lapNotes'
import { nextAction } from './nextAction'
import { planVsActual } from './planVsActual'
import { readBestLap } from './resultFields'
import { stintEnd, stintStart } from './riderMoments'
import { readLaps, riddenSoFar } from './stintLaps'
import { timelineOf } from './timeline'
import { isPressKept, nextLine } from './useLine'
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

const mira = { riderId: 'mira', averageLapTimeMs: 120_000, rider: { name: 'Mira' } }
/** A crash cost the race 20 minutes, and its plan runs out as many before the flag. */
const early = { ...last, riders: [mira as EnduranceRaceRider], raceDurationMinutes: 206 }
const withStops = (...actualPitStops: ActualPitStop[]) => race({ ...first, actualPitStops })

test.each([
  ['nothing runs', race({}), stops, { stint: false, pitStop: false }, 0, 'startStint'],
  ['the first stint runs', first, stops, stintOnly, 55, 'startPitStop'],
  ['both clocks run', first, stops, { stint: true, pitStop: true }, 60, 'endPitStop'],
  ['the last stint runs', last, stops, stintOnly, 130, 'endStint'],
  ['the same rider goes on without a stop', first, [], stintOnly, 55, 'endStint'],
  ['the planned stops are not known', first, undefined, stintOnly, 55, 'startPitStop'],
  ['the stop has been made', withStops(stopAt(1, 58)), stops, stintOnly, 62, 'endStint'],
  ['a puncture cost a stop', withStops(stopAt(1, 40)), stops, stintOnly, 50, 'startPitStop'],
  [
    'it was a slip',
    withStops({ ...stopAt(1, 58), duration: 3 }),
    stops,
    stintOnly,
    59,
    'startPitStop',
  ],
  ['the plan runs out early', early, stops, stintOnly, 130, 'startPitStop'],
  [
    'its last stop has been made',
    { ...early, actualPitStops: [stopAt(3, 180)] },
    stops,
    stintOnly,
    184,
    'endStint',
  ],
  ['only the flag is still to come', early, stops, stintOnly, 205, 'endStint'],
  [
    'the team is as much ahead',
    { ...early, totalDeviation: 20 },
    stops,
    stintOnly,
    130,
    'endStint',
  ],
])('while %s, one thing comes next', (_, now, pitStops, running, minutes, action) =>
  expect(nextAction(now, pitStops, running, Date.parse(at(minutes)))).toBe(action),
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
  ['after a slip, when it is pressed', withStops({ ...stopAt(1, 59), duration: 3 }), 60, 60],
  [
    'with its stop, where the plan ran out',
    { ...early, actualPitStops: [stopAt(3, 180)] },
    58,
    180,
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

test('a stint is either finished or running, and a stop stands where it happened', () => {
  const items = timelineOf(
    race({
      actualStints: [driven(1, 30), driven(2)],
      actualPitStops: [stopAt(1, 20), stopAt(2, 60), stopAt(3, 80)],
      currentStintNumber: 2,
    }),
  )
  expect(items.map(({ type, number, status }) => `${type} ${number} ${status}`)).toEqual([
    'stint 1 completed',
    'pitstop 1 completed',
    'pitstop 2 completed',
    'stint 2 in_progress',
    'pitstop 3 completed',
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

const inStint = { expectedLaps: 28.4, lapsBefore: 148 }
test.each([
  ['23', inStint, 23, true],
  ['171', inStint, 23, true],
  ['99', inStint, undefined, false],
  ['0', { expectedLaps: 0.9, lapsBefore: 148 }, 0, true],
  ['171', { expectedLaps: 28.4, lapsBefore: 0 }, undefined, false],
  // after a crash on the second lap nobody knows which of the two was read
  ['29', { expectedLaps: 28.4, lapsBefore: 2 }, 29, false],
  ['many', inStint, undefined, undefined],
])('"%s" off the timing screen, for %j: %s laps', (text, ridden, laps, isSure) => {
  const reading = readLaps(text, ridden)
  expect([reading?.laps, reading?.isSure]).toEqual([laps, isSure])
})

test('the time in the pits is not ridden, and a slip is', () => {
  const stopped = withStops(stopAt(1, 20), { ...stopAt(2, 40), duration: 10 })
  const now = { ...stopped, actualStints: [driven(1)] }
  expect(riddenSoFar(now, 3600, 50).expectedLaps).toBe((3600 - 190 - 50) / 120)
})

test.each([
  ['while there is no line', 400, 0, true],
  ['as soon as there is one', 400, 395, true],
  ['long after it came back', 400, 100, false],
])('a press without a line, pressed again %s', (_, again, backAt, isKept) => {
  let line = { readAtMs: 0, sinceMs: 0 }
  for (let read = backAt; backAt && read <= again; read += 5) line = nextLine(line, read * 1000)
  expect(isPressKept(1000, line, again * 1000)).toBe(isKept)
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
