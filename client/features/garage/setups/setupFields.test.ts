/*
 * Checks the way of a setup from record to form texts and back to a draft, and which typed numbers
 * the schema accepts. No form is rendered; the functions are called directly.
 */
import { expect, test } from 'vitest'
import type { Setup } from '@/contract/setups'
import { setupSchema, toDraft, toFields } from './setupFields'

/**
 * `notes` and `extendedData` are null here, so toFields has to fill both.
 */
const stored: Setup = {
  id: '1',
  name: 'Brno hot',
  motorcycleId: null,
  frontCompression: 12,
  frontRebound: 10,
  frontSpring: 95,
  rearCompression: 14,
  rearRebound: 12,
  rearSpring: 100,
  sprocketFront: 15,
  sprocketRear: 46,
  notes: null,
  extendedData: null,
  motorcycle: null,
  isArchived: false,
  createdById: null,
  createdAt: '',
  updatedAt: '',
}

test('a new sheet is zeros, nothing, and four empty groups', () =>
  expect(toDraft({ ...toFields(undefined), name: 'Rain' })).toEqual({
    name: 'Rain',
    motorcycleId: null,
    notes: null,
    extendedData: { suspension: { front: {}, rear: {} }, geometry: {}, misc: {} },
    frontCompression: 0,
    frontRebound: 0,
    frontSpring: 0,
    rearCompression: 0,
    rearRebound: 0,
    rearSpring: 0,
    sprocketFront: 0,
    sprocketRear: 0,
  }))

test('names that no screen knows are kept, fields that stayed empty are not', () => {
  // `trail` is empty and goes, while the unknown `weather` group passes through whole.
  const extendedData = { geometry: { rake: '24', trail: '' }, weather: { rain: 'no' } }
  expect(toDraft({ ...toFields(stored), extendedData }).extendedData).toEqual({
    suspension: { front: {}, rear: {} },
    geometry: { rake: '24' },
    misc: {},
    weather: { rain: 'no' },
  })
})

const withRebound = (frontRebound: string) => ({ ...toFields(stored), frontRebound })

/**
 * The other two messages can stay blank, as the name is filled and no motorcycle is demanded.
 */
const schema = setupSchema({ name: '', motorcycle: '', whole: 'Must be an integer' })

// Empty text counts as 0, and a comma is read as the decimal sign, so "12,0" is the whole number
// 12.
test.each([
  ['', 0],
  ['-2', -2],
  ['12,0', 12],
])('%j clicks are stored as %i', (text, clicks) => {
  const fields = schema.parse(withRebound(text))
  expect(toDraft(fields).frontRebound).toBe(clicks)
})

// 3.5 is a number but not whole, and "twelve" becomes NaN; Number.isInteger refuses both.
test.each(['3.5', 'twelve'])('%j is no number of clicks', (text) =>
  expect(schema.safeParse(withRebound(text)).error?.issues).toMatchObject([
    { path: ['frontRebound'], message: 'Must be an integer' },
  ]),
)
