/*
 * Checks the initial values of a new session for each way of opening the form. Every case is laid
 * over the same opening data, so it names just what differs, and the result is compared by the
 * listed fields alone.
 */
import { expect, test } from 'vitest'
import type { Session } from '@/contract/sessions'
import { type Given, initialFields } from './initialFields'

const listed = (...ids: string[]) => ids.map((id) => ({ id, label: id }))
const choices = {
  tracks: listed('brno', 'poznan'),
  setups: listed('hot', 'wet'),
  frontTires: listed('F1'),
  rearTires: listed('R1'),
}
/**
 * The rear tire is deliberately absent from the choices above, so it must come out as an empty
 * string.
 */
const latest = {
  trackId: 'brno',
  setupId: 'hot',
  frontTireId: 'F1',
  rearTireId: 'retired',
  tirePressureIn: 2.1,
  tirePressureOut: null,
  tirePressureRearIn: null,
  tirePressureRearOut: null,
} as Session // the other members are not read
/**
 * A fixed time keeps the result independent of the day the test runs.
 */
const opening = {
  choices,
  reader: { temperatureUnit: 'C', pressureUnit: 'bar', language: 'en' },
  now: new Date('2026-06-14T10:20:00Z'),
} as const

type How = {
  given?: Given
  isForEvent: boolean
  trackToday?: string
  latest?: Session
  /**
   * Replaces the shared choices, since the case is spread after the opening data.
   */
  choices?: typeof choices
}

// Pressures tell the cases apart: 2.1 bar becomes '2.10' for a plain session or an event, but
// stays empty for a chosen track alone. At the event the front tire is empty although the last
// session had F1, because equipment is not mixed from two sources.
test.each<[string, How, object]>([
  [
    'as the last time, but for a tire that was retired since',
    { isForEvent: false, latest },
    { trackId: 'brno', setupId: 'hot', frontTireId: 'F1', rearTireId: '', frontIn: '2.10' },
  ],
  [
    'at the track of the day, else as the last time',
    { isForEvent: false, latest, trackToday: 'poznan' },
    { trackId: 'poznan', setupId: 'hot', frontIn: '2.10' },
  ],
  [
    'at an event with its equipment and the pressures of the last time',
    { given: { trackId: 'poznan', setupId: 'wet' }, isForEvent: true, latest },
    { trackId: 'poznan', setupId: 'wet', frontTireId: '', frontIn: '2.10' },
  ],
  [
    'at a chosen track with nothing else',
    { given: { trackId: 'poznan' }, isForEvent: false, latest },
    { trackId: 'poznan', setupId: '', frontIn: '' },
  ],
  ['empty the first time', { isForEvent: false }, { trackId: '', setupId: '', frontIn: '' }],
  [
    'with the only track and setup there are',
    { isForEvent: false, choices: { ...choices, tracks: listed('brno'), setups: listed('hot') } },
    { trackId: 'brno', setupId: 'hot', frontTireId: '' },
  ],
])('a new session begins %s', (_how, how, fields) =>
  expect(initialFields({ ...opening, ...how })).toMatchObject({ ...fields, type: 'practice' }),
)
