/*
 * Follows a session through its form without rendering it: toFields turns a stored record into
 * texts, toDraft turns texts into a request body, and sessionSchema decides which texts are
 * accepted. The cases start either from the empty form or from one stored record, and replace only
 * the values they are about. Several go there and back, because a session that was merely opened
 * must be saved as it was.
 */
import { expect, test } from 'vitest'
import { changesOf } from '@/client/ui/forms/changesOf'
import type { SessionRecord } from '@/contract/sessions'
import {
  emptyFields,
  type Reader,
  type SessionFields,
  sessionSchema,
  toDraft,
  toFields,
} from './sessionFields'

const reader: Reader = { temperatureUnit: 'C', pressureUnit: 'bar', language: 'en' }
const american: Reader = { temperatureUnit: 'F', pressureUnit: 'psi', language: 'en' }
const polish: Reader = { ...reader, language: 'pl' }

/**
 * Has no single laps, so its total and best lap stand alone and are shown in the fields. Cases
 * about single laps spread their own over it.
 */
const stored: SessionRecord = {
  id: 's1',
  trackId: 't1',
  setupId: 'p1',
  frontTireId: 'f1',
  rearTireId: null,
  eventId: null,
  motorcycleId: 'm1',
  date: '2026-06-14T08:20:31.000Z',
  day: '2026-06-14',
  type: 'race',
  isWet: true,
  bestLapTime: 83_456,
  numberOfLaps: 19,
  airTemperature: 21.5,
  notes: 'Windy',
  tirePressureIn: 2.1,
  tirePressureOut: null,
  tirePressureRearIn: 1.75,
  tirePressureRearOut: null,
  avgHeartRate: null,
  maxHeartRate: null,
  track: {
    id: 't1',
    name: 'Brno',
    location: 'Brno',
    country: null,
    latitude: null,
    longitude: null,
    length: 5403,
    isArchived: false,
  },
  setup: null,
  frontTire: null,
  rearTire: null,
  frontTireLapsAtSession: 0,
  rearTireLapsAtSession: 0,
  frontTireDistanceAtSession: 0,
  rearTireDistanceAtSession: 0,
  lapStats: { min: null, max: null, avg: null, stddev: null, count: 0 },
  lapTimes: [],
  sparePartUsages: [],
  createdAt: '',
  updatedAt: '',
}
const lap = (lapNumber: number, time: number) => ({
  id: String(lapNumber),
  lapNumber,
  time,
  averageSpeed: null,
  notes: null,
})
/**
 * The empty form has hasInOutLaps on, so a case that says nothing about laps gets 0 + 2 = 2.
 */
const typed = (changes: Partial<SessionFields>) => ({
  ...emptyFields(new Date('2026-06-14T10:20:00Z'), reader),
  ...changes,
})

// A count or best lap is kept only if it goes beyond the single laps. Two laps with no typed count
// give 0 and null. One timed lap with '6' typed gives 6 + 2 = 8, and 88,000 beats 90,000, so both
// stay. The lap with time 0 is not sent.
test.each([
  ['counted laps and the two without a time', { timedLaps: '17' }, { numberOfLaps: 19 }],
  ['counted laps alone', { timedLaps: '17', hasInOutLaps: false }, { numberOfLaps: 17 }],
  ['no word on laps', {}, { numberOfLaps: 2, bestLapTime: null, airTemperature: null }],
  ['a typed best lap', { bestLap: '1:23.456' }, { bestLapTime: 83_456 }],
  ['a decimal comma', { airTemperature: '21,5', frontIn: '2,10' }, { airTemperature: 21.5, tirePressureIn: 2.1 }], // prettier-ignore
  ['emptied notes', { notes: ' ' }, { notes: null }],
  [
    'laps, which say how many there were and which was the best',
    { laps: [lap(1, 90_000), lap(2, 88_000)] },
    { numberOfLaps: 0, bestLapTime: null, importedLapTimes: [lap(1, 90_000), lap(2, 88_000)] },
  ],
  [
    'more laps that were only counted, a better one, and no lap without a time',
    { laps: [lap(1, 90_000), lap(2, 0)], timedLaps: '6', bestLap: '1:28.000' },
    { numberOfLaps: 8, bestLapTime: 88_000, importedLapTimes: [lap(1, 90_000)] },
  ],
])('the record holds %s', (_what, fields, record) =>
  expect(toDraft(typed(fields), reader)).toMatchObject(record),
)

test('figures are typed in the units of the reader', () => {
  const fields = typed({ airTemperature: '77', rearOut: '30' })
  const draft = toDraft(fields, american)
  // 77 °F are (77 − 32) × 5 / 9 = 25 °C. The pressure is written as a product because toEqual
  // allows no rounding: 2.07 would fail.
  expect([draft.airTemperature, draft.tirePressureRearOut]).toEqual([25, 30 * 0.0689476])
})

// In June local time is two hours ahead, so 02:00 is exactly midnight UTC. The expected extra
// millisecond keeps it apart from that.
test('a session at midnight in Greenwich stays a moment and becomes no whole day', () =>
  expect(toDraft(typed({ date: '2026-06-15T02:00' }), reader).date).toBe(
    '2026-06-15T00:00:00.001Z', // local time in Warsaw, where the tests run
  ))

// Totals below 2 cannot contain both an out-lap and an in-lap. Subtracting anyway would show 1 as
// -1, which the schema refuses, so the switch goes off instead.
test.each([
  [19, '17', true],
  [2, '0', true],
  [1, '1', false],
  [0, '0', false],
])('a stored total of %i laps is shown as %s and saved as it was', (total, timedLaps, isOn) => {
  const fields = toFields({ ...stored, numberOfLaps: total }, reader)
  expect([fields.timedLaps, fields.hasInOutLaps]).toEqual([timedLaps, isOn])
  expect(toDraft(fields, reader).numberOfLaps).toBe(total)
})

test('a stored session reads as its rider writes, and laps bring their own count', () => {
  expect(toFields(stored, polish)).toMatchObject({
    airTemperature: '21,5',
    frontIn: '2,10',
    frontOut: '',
    rearIn: '1,75',
    bestLap: '1:23.456',
    conditions: 'wet',
  })
  // 2.1 bar / 0.0689476 is about 30.458 psi, shown with two decimals.
  expect(toFields(stored, american)).toMatchObject({ airTemperature: '70.7', frontIn: '30.46' })
  const lapTimes = [lap(1, 90_000), lap(2, 88_000), lap(3, 89_000)]
  // Three laps explain a total of 3, and 88,000 is no faster than the fastest of them, so both
  // fields stay empty.
  const withLaps = { ...stored, lapTimes, numberOfLaps: 3, bestLapTime: 88_000 }
  expect(toFields(withLaps, reader)).toMatchObject({ timedLaps: '', bestLap: '' })
  // A total of 8 exceeds the three laps and is shown as 6 + 2.
  expect(toFields({ ...withLaps, numberOfLaps: 8 }, reader)).toMatchObject({
    timedLaps: '6',
    hasInOutLaps: true,
  })
})

test('only what was touched is sent, and what was emptied is cleared', () => {
  const figures = { numberOfLaps: 1, bestLapTime: 90_000 }
  const fields = toFields({ ...stored, ...figures, lapTimes: [lap(1, 90_000)] }, american)
  // Both drafts are made from the same texts. Comparing with the stored record instead would
  // report rounding as an edit: 30.46 psi converts back to slightly more than 2.1 bar.
  const changes = (touched: Partial<SessionFields>) =>
    changesOf(toDraft(fields, american), toDraft({ ...fields, ...touched }, american))
  expect(changes({})).toEqual({})
  expect(changes({ notes: '', frontIn: '' })).toEqual({ notes: null, tirePressureIn: null })
  // Without laps the draft has no importedLapTimes at all, and the comparison reports the lost
  // member as null. The count stays 0 in both drafts because toFields switched hasInOutLaps off.
  expect(changes({ laps: [] })).toEqual({ importedLapTimes: null })
})

// An empty count passes as 0, so the first case fails only on track and setup.
test.each([
  [{}, ['trackId', 'setupId']],
  [{ trackId: 't', setupId: 's' }, []],
  [{ trackId: 't', setupId: 's', date: '' }, ['date']],
  [{ trackId: 't', setupId: 's', timedLaps: '-1' }, ['timedLaps']],
  [{ trackId: 't', setupId: 's', timedLaps: '7.5' }, ['timedLaps']],
  [{ trackId: 't', setupId: 's', bestLap: '60:00.000' }, ['bestLap']],
  [{ trackId: 't', setupId: 's', airTemperature: 'warm', frontIn: '2.1 bar' }, ['airTemperature', 'frontIn']], // prettier-ignore
])('%o is wrong in %o', (fields, wrong) => {
  const text = 'wrong'
  const schema = sessionSchema({
    track: text,
    setup: text,
    date: text,
    type: text,
    laps: text,
    bestLap: text,
    temperature: text,
    number: text,
  })
  // A successful parse has no error, hence the empty list for the valid case.
  const issues = schema.safeParse(typed(fields)).error?.issues ?? []
  // The order matters here: issues come in the order of the schema's members.
  expect(issues.map(({ path }) => path[0])).toEqual(wrong)
})
