/*
 * Checks the odometer computation against a table of small histories, each with the readings,
 * rides and oil change of one motorcycle. The runner below the table adds the reading noted with
 * the oil change to the others, sorts them by time and builds the meter. It then compares two
 * numbers: the present odometer and the kilometres ridden on the current oil.
 */
import { expect, test } from 'vitest'
import { type Kilometres, odometer, type OilChange } from './odometer'

/** A distance on a day, entered that evening unless `enteredAt` says otherwise. */
const on = (day: string, km: number, enteredAt = `2026-${day}T20`): Kilometres => ({
  day: `2026-${day}`,
  enteredAt: enteredAt.padEnd(13, 'T20'),
  km,
})
/**
 * Null stands for an oil change without a noted reading; it replaces the 0 that `on` needs as a
 * distance.
 */
const changed = (day: string, km: number | null = null): OilChange => ({ ...on(day, 0), km })

/**
 * Day first, then time of entry, the same order by which the computation decides what came after
 * what. Comparing text is enough because both are written from year down to hour.
 */
const byTime = (a: Kilometres, b: Kilometres) =>
  a.day.localeCompare(b.day) || a.enteredAt.localeCompare(b.enteredAt)

type Case = {
  /**
   * List the oldest first: the runner passes the first one as the entry of the motorcycle, where
   * the oil begins if there is no change.
   */
  readings?: Kilometres[]
  rides?: Kilometres[]
  change?: OilChange
  /**
   * The expected present odometer: the last reading that holds plus the rides after it.
   */
  shows: number
  /** Expected kilometres since the oil change. */
  oil: number
}

// Each row is a title and its case. To work one out, take the first reading after the change:
// 15000 on 07-01 less the 700 ridden since 05-01 gives 14300 at the change, so the oil is 700 old.
// The 500 ridden in April came before the change and does not count.
test.each<[string, Case]>([
  [
    'without a reading all rides count, from 0',
    { rides: [on('03-01', 800), on('05-01', 1200)], shows: 2000, oil: 2000 },
  ],
  [
    'an oil change without a reading counts what was ridden since its day',
    {
      rides: [on('03-01', 800), on('05-01', 1200)],
      change: changed('04-01'),
      shows: 2000,
      oil: 1200,
    },
  ],
  [
    'old rides that are entered today make neither the motorcycle nor its oil older',
    {
      readings: [on('05-01', 12_000)],
      rides: [on('01-10', 1000, '2026-06-01'), on('05-10', 300)],
      change: changed('05-05'),
      shows: 12_300,
      oil: 300,
    },
  ],
  [
    'nor do they without a reading, once the oil was changed',
    {
      rides: [on('01-10', 1000, '2026-06-01'), on('05-10', 300)],
      change: changed('05-05'),
      shows: 1300,
      oil: 300,
    },
  ],
  [
    'of the day of a reading, what was entered after it counts',
    {
      readings: [on('05-01', 12_000, '2026-05-01T12')],
      rides: [on('05-01', 50, '2026-05-01T11'), on('05-01', 70, '2026-05-01T13')],
      shows: 12_070,
      oil: 70,
    },
  ],
  [
    'what was ridden on the road shows between two readings',
    {
      readings: [on('05-01', 12_000), on('07-01', 16_000)],
      rides: [on('06-01', 500)],
      change: changed('05-10'),
      shows: 16_000,
      oil: 4000,
    },
  ],
  [
    'a first reading after the change is reckoned back to its day',
    {
      readings: [on('07-01', 15_000)],
      rides: [on('04-01', 500), on('06-01', 700)],
      change: changed('05-01'),
      shows: 15_000,
      oil: 700,
    },
  ],
  [
    'a change below the reading of the motorcycle keeps what was read',
    {
      readings: [on('05-01', 12_000)],
      rides: [on('06-01', 500)],
      change: changed('04-01', 11_000),
      shows: 12_500,
      oil: 1500,
    },
  ],
  [
    'a reading that was noted with the oil change counts like a typed one',
    {
      readings: [on('05-01', 12_000)],
      rides: [on('06-01', 500)],
      change: changed('05-10', 14_000),
      shows: 14_500,
      oil: 500,
    },
  ],
  [
    'so does one that was noted with another job',
    {
      readings: [on('05-01', 8000), on('07-01', 12_000)],
      change: changed('05-10', 8950),
      shows: 12_000,
      oil: 3050,
    },
  ],
  [
    'a typo that was put right on its day leaves the oil as old as it was',
    {
      readings: [
        on('03-01', 8000),
        on('07-01', 1200, '2026-07-01T10'),
        on('07-01', 12_000, '2026-07-01T11'),
      ],
      rides: [on('07-01', 70, '2026-07-01T12')],
      change: changed('04-10', 8950),
      shows: 12_070,
      oil: 3120,
    },
  ],
  [
    'so does one that was put right later',
    {
      readings: [on('03-01', 8000), on('07-01', 1200), on('07-03', 12_000)],
      change: changed('04-10', 8950),
      shows: 12_000,
      oil: 3050,
    },
  ],
  [
    'of a mistyped oil change the readings around it say what it can have been',
    {
      readings: [on('03-01', 8000), on('07-01', 12_000)],
      change: changed('04-10', 895),
      shows: 12_000,
      oil: 4000,
    },
  ],
  [
    'an oil change that is entered with the motorcycle was done before',
    {
      readings: [on('05-01', 12_000, '2026-05-01T10')],
      rides: [on('05-10', 300)],
      change: changed('05-01', 11_000),
      shows: 12_300,
      oil: 1300,
    },
  ],
  [
    'a motorcycle without an oil change has it from when it was entered, also where that was put right',
    {
      readings: [on('03-01', 1200, '2026-03-01T10'), on('03-01', 12_000, '2026-03-01T11')],
      rides: [on('04-01', 500)],
      shows: 12_500,
      oil: 500,
    },
  ],
  [
    'and holds when the motorcycle has a later reading, too',
    {
      readings: [on('05-01', 12_000), on('07-01', 15_000)],
      change: changed('05-10', 14_000),
      shows: 15_000,
      oil: 1000,
    },
  ],
  [
    'a change noted under a mistyped reading counts from the corrected one',
    {
      readings: [on('06-01', 12_480)],
      rides: [on('07-01', 600)],
      change: changed('05-10', 124_800),
      shows: 13_080,
      oil: 600,
    },
  ],
])('%s', (_case, { readings = [], rides = [], change, shows, oil }) => {
  // A change without a reading, or with 0, adds none. Otherwise it joins as a reading of a job,
  // which matters when a higher one was typed on the same day: the job is then taken to be earlier
  // and dropped.
  const noted = change?.km
    ? [...readings, { ...change, km: change.km, isOfJob: 1 as const }]
    : readings
  // Readings must arrive oldest first, while rides are only filtered and summed, so their order is
  // free. Sorting a copy leaves `readings[0]` as the case wrote it.
  const meter = odometer(noted.toSorted(byTime), rides)
  expect(meter.now).toBe(shows)
  // The mistyped 124800 shows the limit from above: the next reading, 12480, caps the start of the
  // oil, and 13080 less 12480 leaves 600. With neither change nor reading the oil begins at 0, so
  // all rides count.
  expect(meter.now - meter.oilBegan(change, readings[0])).toBe(oil)
})
