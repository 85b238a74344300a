/*
 * Sends settings requests to a served app to show that a partial change is merged into what is
 * stored and that a refused one stores nothing.
 */
import { expect, test } from 'vitest'
import { join, serve } from '@/test/serve'

test('a change touches only what it names, of the one who asks', async () => {
  const app = await serve()
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const standard = {
    distanceUnit: 'km',
    temperatureUnit: 'C',
    pressureUnit: 'bar',
    displayCurrency: 'EUR',
  }
  await rider.put('/settings', { pressureUnit: 'psi' })
  // Names only the currency, so psi has to survive from the change before.
  const changed = await rider.put('/settings', { displayCurrency: 'PLN' })
  expect(changed.body.data).toEqual({ ...standard, pressureUnit: 'psi', displayCurrency: 'PLN' })

  // The header names the rider, yet the mechanic's own settings must change and the rider's must
  // stay as they were.
  const chosen = { 'x-on-behalf-of-rider': rider.id }
  await mechanic.put('/settings', { distanceUnit: 'mi' }, chosen)
  expect((await rider.get('/settings')).body.data).toEqual(changed.body.data)
  expect((await mechanic.get('/settings')).body.data).toEqual({ ...standard, distanceUnit: 'mi' })
})

test.each([
  { distanceUnit: 'miles' },
  { temperatureUnit: null },
  { pressureUnit: 'kPa' },
  { displayCurrency: 'eur' },
  { displayCurrency: 'EU' },
])('refuses %o and keeps what was', async (wrong) => {
  const rider = await join(await serve())
  const before = (await rider.get('/settings')).body.data
  expect((await rider.put('/settings', wrong)).status).toBe(400)
  expect((await rider.get('/settings')).body.data).toEqual(before)
})
