/*
 * Checks the form's conversions and limits without rendering it, in metric and in American units.
 * The tests fill a blank form with a few typed texts, then validate it or convert it to a draft
 * and back.
 */
import { expect, test } from 'vitest'
import type { TelemetrySession } from '@/contract/telemetry'
import { recordingSchema, toDraft, toFields, type Units } from './recordingFields'

const metric = { pressureUnit: 'bar', temperatureUnit: 'C' } as const
const american = { pressureUnit: 'psi', temperatureUnit: 'F' } as const
/**
 * A dry recording without further data. Tests spread it and override only the fields they are
 * about.
 */
const empty = toFields({ isWet: false } as TelemetrySession, metric)
/**
 * Puts the limits into the message, so a test can see which range was applied.
 */
const limitsIn = (units: Units) => recordingSchema((least, most) => `${least} to ${most}`, units)

test.each([
  [{ tirePressureFrontIn: '2,45', airTemperature: '21.5' }, undefined],
  [{ tirePressureFrontIn: '5.1' }, '0 to 5'],
  [{ humidity: '100.5' }, '0 to 100'],
  [{ trackTemperature: 'warm' }, '-20 to 80'],
])('%j is taken unless it says %s', (typed, complaint) => {
  // An accepted form has no error, so the message is undefined, as in the first case.
  const { error } = limitsIn(metric).safeParse({ ...empty, ...typed })
  expect(error?.issues[0]?.message).toBe(complaint)
})

test('what is emptied is sent as null', () => {
  expect(toDraft({ ...empty, tirePressureFrontIn: '2,45' }, metric)).toMatchObject({
    tirePressureFrontIn: 2.45,
    humidity: null,
    notes: null,
    setupId: null,
  })
})

test('a reader with psi and °F types and reads her own units', () => {
  const typed = { ...empty, tirePressureFrontIn: '34', airTemperature: '32' }
  const draft = toDraft(typed, american)
  expect(draft.tirePressureFrontIn).toBeCloseTo(2.344, 3)
  expect(draft.airTemperature).toBe(0)
  // Converting back must give the typed text again, not something like 33.99.
  expect(toFields(draft as TelemetrySession, american)).toMatchObject(typed)
  expect(limitsIn(american).safeParse(typed).success).toBe(true)
})
