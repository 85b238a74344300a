/*
 * These tests check the rules behind the live screen without a browser or a server. Most build a
 * race from the fixtures below, with times in minutes after a fixed start, and ask a rule what
 * holds at a given minute. The plan is three stints of 60 minutes with stops of 3 minutes between
 * them, 186 minutes in all, and the expected numbers follow from it. The tests at the end need no
 * race: they cover safety car laps, typed laps and lap times, the elapsed time and the server
 * clock.
 */
import { expect, test } from 'vitest'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import type { PitStopFact, StintFact } from '@/contract/raceFacts'
import { courseOf } from '@/contract/pitWall'
import { aheadOf, cameInAt, leftAt } from '@/contract/raceAhead'
import { clocksOf } from '@/contract/raceClocks'
import { formatElapsedTime } from './elapsedTime'
import { safetyCarOf, toggleSafetyCar } from './lapNotes'
import { planVsActual } from './planVsActual'
import { noPitStop, noStint, withPress } from './presses'
import { readBestLap } from './resultFields'
import { nextOffset } from './serverClock'
import { readLaps, riddenIn } from './stintLaps'
import { timelineOf } from './timeline'

/**
 * A fixed start in UTC makes the results independent of the day and time zone of the run. ms()
 * gives numbers for "now", at() the ISO text that facts contain.
 */
const start = Date.parse('2026-06-14T08:00:00Z')
const ms = (minutes: number) => start + minutes * 60_000
const at = (minutes: number) => new Date(ms(minutes)).toISOString()

/**
 * Stints start every 63 minutes and last 60: 0 to 60, 63 to 123 and 126 to 186.
 */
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
/**
 * The stops fill the gaps, at minutes 60 and 123, for 180 seconds each.
 */
const plannedPitStops = [1, 2].map((number) => ({
  pitStopNumber: number,
  afterStintNumber: number,
  plannedTime: at(63 * number - 3),
  plannedDurationSeconds: 180,
  isRefueling: true,
  isFrontTireChange: false,
  isRearTireChange: false,
  isBrakePadsChange: false,
}))

/** A stint of one hour; the last one may still be running. */
const driven = (number: number, laps?: number): StintFact => ({
  ...noStint,
  id: `stint ${number}`,
  riderId: 'mira',
  actualStartTime: at(63 * (number - 1)),
  actualEndTime: laps === undefined ? null : at(63 * number - 3),
  actualLaps: laps ?? null,
})
/**
 * A length of 0 means that the stop is still running, not that it took no time.
 */
const stopAt = (minutes: number, length = 3): PitStopFact => ({
  ...noPitStop,
  id: `stop ${minutes}`,
  actualStartTime: at(minutes),
  actualEndTime: length ? at(minutes + length) : null,
})

/**
 * Everything matches the plan unless `changes` says otherwise; they are spread last and so replace
 * the defaults.
 */
const race = (
  stints: StintFact[],
  pitStops: PitStopFact[] = [],
  changes: Partial<EnduranceRace> = {},
): EnduranceRace => ({
  id: 'race',
  raceName: 'Three hours',
  trackId: 'brno',
  track: null,
  raceDate: at(0),
  actualStartTime: at(0),
  updatedAt: at(0),
  raceDurationMinutes: 186,
  trackLengthKm: 4,
  calendarEventId: null,
  strategyNotes: null,
  phase: 'IN_PROGRESS',
  isBenchmarkApproved: true,
  riders: [
    {
      id: 'row',
      riderId: 'mira',
      rider: { name: 'Mira' },
      orderPosition: 1,
      averageLapTimeMs: 120_000,
      stintDurationMinutes: 60,
      fuelConsumptionL100km: 12.5,
    },
  ],
  stints: planned,
  plannedPitStops,
  facts: { stints, pitStops },
  actualStints: [],
  actualPitStops: [],
  currentStintNumber: null,
  currentRiderId: null,
  totalDeviation: null,
  ...changes,
})
/**
 * In `first` the first stint is running; in `last` two stints are finished and the third has been
 * running since minute 126.
 */
const first = [driven(1)]
const last = [driven(1, 30), driven(2, 30), driven(3)]
const noStops = { plannedPitStops: [] }

// The minutes left count to the planned end of the stint, moved by time spent standing. With a
// stop of 25 minutes, the first stint ends at 60 + 25 = 85, which leaves 27 at minute 58. In a
// race of 230 minutes the last planned stint still ends at 186, but a stop follows it because the
// race goes on.
test.each([
  ['nothing runs', race([]), 0, 'startStint', undefined],
  ['the first stint runs', race(first), 55, 'startPitStop', 5],
  ['both clocks run', race(first, [stopAt(60, 0)]), 61, 'endPitStop', undefined],
  ['the last stint runs', race(last), 130, 'endStint', 56],
  ['the time is up', race(last), 190, 'endStint', 0],
  ['the same rider goes on without a stop', race(first, [], noStops), 55, 'endStint', 5],
  ['the stop has been made', race(first, [stopAt(58)]), 62, 'endStint', undefined],
  ['a red flag cost 25 minutes', race(first, [stopAt(28, 25)]), 58, 'startPitStop', 27],
  [
    'the plan runs out early',
    race(last, [], { raceDurationMinutes: 230 }),
    130,
    'startPitStop',
    56,
  ],
])('while %s, one thing comes next', (_, now, minutes, action, minutesLeft) =>
  expect(aheadOf(now, ms(minutes))).toMatchObject({ action, ...(minutesLeft && { minutesLeft }) }),
)

// A stint is often ended late, so a noted stop can tell when the rider came in: pressed at 68, the
// stint ends at 58, where the stop began. A stop he rode on from does not count, nor does a last
// splash before the end of the race.
test.each([
  ['without a stop, when it is pressed', race(first), 60, 60],
  ['after the stop was noted, when he came in', race(first, [stopAt(58)]), 68, 58],
  ['long after a mishap, when it is pressed', race(first, [stopAt(10)]), 60, 60],
  ['with a mishap that he did not ride on from', race(first, [stopAt(10)]), 14, 10],
  ['after a last splash, with the race', race(last, [stopAt(178)]), 186, 186],
])('a stint ends %s', (_, now, pressed, minutes) =>
  expect(cameInAt(now, ms(pressed))).toBe(at(minutes)),
)

/**
 * The first stint is over and no other one is running, as it is between two riders.
 */
const over = [driven(1, 30)]
// The button is pressed at minute 70 in each case, yet that moment is used only where a stop was
// planned and nobody noted it. Otherwise the start follows from the race, the end of the stop or
// the end of the previous stint.
test.each([
  ['with the race', race([]), 0],
  ['with the end of the stop', race(over, [stopAt(60)]), 63],
  ['at once where no stop is planned', race(over, [], noStops), 60],
  ['when it is pressed after a stop that nobody noted', race(over), 70],
])('the next stint starts %s', (_, now, minutes) => expect(leftAt(now, at(70))).toBe(at(minutes)))

// At minute 121, the 25 minutes of the stop leave 96 minutes of riding, which is 48 laps at two
// minutes each.
test('a motorcycle that stands is not ridden', () => {
  const { facts, ...rest } = race(first, [stopAt(28, 25)])
  expect(clocksOf(facts, ms(121))).toMatchObject({
    currentStintElapsed: 96 * 60,
    isOverLimit: false,
  })
  expect(riddenIn(facts.stints[0]!, { ...rest, facts }, ms(121)).expectedLaps).toBe(48)
})

// The order follows the start times 0, 20, 60, 63, 80 and 126. The stop at 20 lies within the
// first stint and does not split it in two.
test('a stint is either finished or running, and a stop stands where it happened', () => {
  const now = race([driven(1, 30), driven(2)], [stopAt(20), stopAt(60), stopAt(80, 0)])
  const items = timelineOf(now, courseOf(now, ms(82)))
  expect(items.map(({ type, number, status }) => `${type} ${number} ${status}`)).toEqual([
    'stint 1 completed',
    'pitstop 1 completed',
    'pitstop 2 completed',
    'stint 2 in_progress',
    'pitstop 3 in_progress',
    'stint 3 upcoming',
  ])
})

test.each([
  [[31, 30, 32], '+3', 'ahead', 3],
  [[30], '+0', 'on_time', 0],
  [[28], '−2', 'behind', -2],
])('%j laps against 30 a stint: %s', (laps, diff, verdict, lapsAhead) => {
  const stints = laps.map((count, index) => driven(index + 1, count))
  // There is one stop fewer than stints, each beginning when a stint ends: at 60, then at 123.
  const stops = laps.slice(1).map((_, index) => stopAt(60 + 63 * index))
  // "Now" is the end of the last stint, so no unfinished stint enters the comparison. Three stints
  // of 31, 30 and 32 laps make 93 against 90.
  const { pace } = courseOf(race(stints, stops), ms(63 * laps.length - 3))
  const comparison = planVsActual(pace!, 'en')
  expect(comparison).toMatchObject({ count: laps.length, lapsAhead })
  expect(comparison.rows[0]).toMatchObject({ diff, verdict })
})

test('an average lap is all riding by all laps', () => {
  // 61 minutes for 30 laps are 3660 / 30 = 122 seconds. The mean of the two stints' own averages
  // would be about 92 seconds, because the single lap would weigh as much as the other 29.
  const quick = { ...driven(2, 1), actualEndTime: at(64) } // a crash after one minute
  const { pace } = courseOf(race([driven(1, 29), quick]), ms(64))
  expect(planVsActual(pace!, 'de').rows[3]).toMatchObject({
    planned: '2:00,000',
    actual: '2:02,000',
  })
})

test('before a stint has ended there is nothing to compare', () =>
  expect(courseOf(race(first), ms(30)).pace).toBeUndefined())

// Each press is applied to the result of the one before, as happens when several entries wait for
// a connection.
test('what was pressed without a line is shown as it will be stored', () => {
  const now = race([driven(1)])
  const stopped = withPress(now, { action: 'startPitStop', body: { pressedAt: at(60) } })
  expect(aheadOf(stopped, ms(61)).action).toBe('endPitStop')
  // The stop ends at its start plus its duration, 60 + 3 = 63, and the next stint starts there
  // although its button is pressed at 65.
  const work = { actualDurationSeconds: 180, wasRefueling: true, pressedAt: at(63) }
  const done = withPress(stopped, { action: 'endPitStop', body: work })
  // The end given in the dialog, minute 60, wins over the moment of the press, minute 64.
  const results = { actualLaps: 30, actualEndTime: at(60), pressedAt: at(64) }
  const ended = withPress(done, { action: 'endStint', body: results })
  const next = { riderId: 'mira', pressedAt: at(65) }
  const { facts } = withPress(ended, { action: 'startStint', body: next })
  expect(facts.pitStops).toMatchObject([{ wasRefueling: true, actualEndTime: at(63) }])
  expect(facts.stints).toMatchObject([
    { actualLaps: 30, actualEndTime: at(60) },
    { actualStartTime: at(63), actualEndTime: null },
  ])
})

// The safety car is out from lap 10 to lap 14. Those 4 laps leave 16 of 20 green.
test('laps behind the safety car are not green', () => {
  const out = toggleSafetyCar({ laps: 10, safetyCar: [] })
  expect(safetyCarOf({ laps: 12, safetyCar: out }).outSinceLap).toBe(10)
  const over = toggleSafetyCar({ laps: 14, safetyCar: out })
  expect(safetyCarOf({ laps: 20, safetyCar: over })).toMatchObject({ scLaps: 4, greenLaps: 16 })
})

/**
 * The timing screen may show the laps of the whole race: 171 less the 148 before the stint are 23.
 */
const inStint = { expectedLaps: 28.4, lapsBefore: 148 }
// A number is taken as laps of the stint or as the race total, whichever fits the expected laps.
// 99 fits neither, as 99 - 148 is below zero. With only 2 laps before, 29 could also mean 27, so
// it is returned as unsure.
test.each([
  ['23', inStint, 23, true],
  ['171', inStint, 23, true],
  ['99', inStint, undefined, false],
  ['0', { expectedLaps: 0.9, lapsBefore: 148 }, 0, true],
  ['171', { expectedLaps: 28.4, lapsBefore: 0 }, undefined, false],
  // after a crash in the second lap, both readings are equally likely
  ['29', { expectedLaps: 28.4, lapsBefore: 2 }, 29, false],
  ['many', inStint, undefined, undefined],
])('"%s" off the timing screen, for %j: %s laps', (text, ridden, laps, isSure) => {
  // Text that is not a number gives no reading at all, hence undefined for both values.
  const reading = readLaps(text, ridden)
  expect([reading?.laps, reading?.isSure]).toEqual([laps, isSure])
})

// A dot after the minutes works like a colon, so 1.34 is 94 seconds. Digits beyond thousandths are
// dropped, seconds above 59 are rejected after a minute, and zero is no lap time.
test.each([
  ['1:34.2', 94_200],
  ['1:34,2000', 94_200],
  ['1:34', 94_000],
  ['94.2', 94_200],
  ['1.34', 94_000],
  ['1.34,2', 94_200],
  ['1:75', undefined],
  ['quick', undefined],
  ['0', undefined],
])('reads the best lap "%s"', (text, lapMs) => expect(readBestLap(text)).toBe(lapMs))

// Hours neither wrap after a day nor stop at two digits.
test.each([
  [3725, '01:02:05'],
  [360_000, '100:00:00'],
])('%i seconds are %s', (seconds, text) => expect(formatElapsedTime(seconds)).toBe(text))

// Offsets are in milliseconds. A higher reading replaces the known one and a slightly lower one is
// ignored, but a drop of a whole minute is accepted.
test.each([
  ['the first read tells it', undefined, 3000, 3000],
  ['a quicker answer is nearer', 3000, 3400, 3400],
  ['a slow answer turns no clock back', 3400, -600, 3400],
  ['the clock of the device was set', 3400, -60_000, -60_000],
])('the clock of the server: %s', (_, known, read, offset) =>
  expect(nextOffset(known, at(read / 60_000), start)).toBe(offset),
)
