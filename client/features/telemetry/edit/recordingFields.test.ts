import { expect, test } from 'vitest'
import type { TelemetrySession } from '@/contract/telemetry'
import { recordingSchema, toDraft, toFields } from './recordingFields'

const empty = toFields({ isWet: false } as TelemetrySession)
const schema = recordingSchema((least, most) => `${least} to ${most}`)

test.each([
  [{ tirePressureFrontIn: '2,45', airTemperature: '21.5' }, undefined],
  [{ tirePressureFrontIn: '5.1' }, '0 to 5'],
  [{ humidity: '100.5' }, '0 to 100'],
  [{ trackTemperature: 'warm' }, '-20 to 80'],
])('%j is taken unless it says %s', (typed, complaint) => {
  const { error } = schema.safeParse({ ...empty, ...typed })
  expect(error?.issues[0]?.message).toBe(complaint)
})

test('what is emptied is sent as null', () => {
  expect(toDraft({ ...empty, tirePressureFrontIn: '2,45' })).toMatchObject({
    tirePressureFrontIn: 2.45,
    humidity: null,
    notes: null,
    setupId: null,
  })
})
