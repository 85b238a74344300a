/*
 * Checks the options that choicesFrom builds for the session form. The first test covers which
 * tires are offered for which wheel and how they are labelled, the second what a stored session
 * adds to the lists.
 */
import { expect, test } from 'vitest'
import type { SessionRecord } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import { choicesFrom } from './choices'

/**
 * The unique ID defaults to the id, so labels show which tire was meant.
 */
const tire = (id: string, values: Partial<Tire> = {}) =>
  ({ id, make: 'Corvo', model: 'Sprint', compound: null, uniqueID: id, ...values }) as Tire // the members that are read

test('a wheel is offered what fits it and is still in use', () => {
  const tires = [
    tire('F1', { orientation: 'Front', compound: 'Soft' }),
    tire('R1', { orientation: 'Rear' }),
    tire('U1', { orientation: 'Universal' }),
    tire('12345678', { orientation: null, uniqueID: '' }),
    tire('F0', { orientation: 'Front', status: 'Retired' }),
  ]
  const { frontTires, rearTires } = choicesFrom({ tracks: [], setups: [], tires })
  // F0 is missing because it is retired. A tire without an orientation fits both wheels, and
  // without a unique ID its label ends in the first four characters of its id.
  expect(frontTires.map(({ label }) => label)).toEqual([
    'Corvo Sprint (Soft) - F1',
    'Corvo Sprint - U1',
    'Corvo Sprint - 1234',
  ])
  expect(rearTires.map(({ id }) => id)).toEqual(['R1', 'U1', '12345678'])
})

// All lists are empty, so each option expected here can come from the session alone. The missing
// rear tire adds nothing.
test('a stored session keeps its track, setup and tires, archived or retired', () => {
  const session = {
    track: { id: 't', name: 'Brno', location: 'Brno' },
    setup: { id: 's', name: 'Hot', motorcycle: { bikeMake: 'Yamaha', bikeModel: 'R6' } },
    frontTire: tire('F0', { status: 'Retired' }),
    rearTire: null,
  } as SessionRecord // the members that are read
  expect(choicesFrom({ tracks: [], setups: [], tires: [] }, session)).toEqual({
    tracks: [{ id: 't', label: 'Brno - Brno' }],
    setups: [{ id: 's', label: 'Hot (Yamaha R6)' }],
    frontTires: [{ id: 'F0', label: 'Corvo Sprint - F0' }],
    rearTires: [],
  })
})
