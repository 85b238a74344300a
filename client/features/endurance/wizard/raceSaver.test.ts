/*
 * Checks, with the race service mocked, that saving sends only the rider changes made in this
 * form. The form opens with three riders, the stored race has changed meanwhile, and one lap time
 * is edited. The recorded calls must hold that single replacement and nothing about the
 * colleague's changes.
 */
import { expect, test, vi } from 'vitest'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { enduranceRaceService } from '../enduranceRaceService'
import { raceSaver } from './raceSaver'
import { newRace, type RiderRow } from './wizardData'

const rider = (riderId: string, averageLapTimeMs = 100_000): RiderRow => ({
  riderId,
  averageLapTimeMs,
  stintDurationMinutes: 60,
  fuelConsumptionL100km: 12,
})
const row = (id: string, orderPosition: number) => ({ id, orderPosition, ...rider(id) })

test('a rider whom a colleague added or took out meanwhile stays as he left him', async () => {
  const opened = { ...newRace(), raceDate: '2026-06-14T10:20', riders: ['ana', 'ben', 'eva'].map((id) => rider(id)) } // prettier-ignore
  const riders = [row('ana', 1), row('ben', 2), row('colleague', 4)] // eva was removed
  const race = { id: 'race', riders } as unknown as EnduranceRace // the other members are not read
  vi.spyOn(enduranceRaceService, 'getEnduranceRace').mockResolvedValue(race)
  const add = vi.spyOn(enduranceRaceService, 'addEnduranceRider')
  add.mockResolvedValue({ ...row('ben', 2), rider: { name: 'Ben' } })
  const remove = vi.spyOn(enduranceRaceService, 'removeEnduranceRider').mockResolvedValue()

  const quicker = rider('ben', 98_000)
  // The race's own draft is the same as when it was opened, so the saver reads the stored race and
  // does not update it.
  await raceSaver('race', opened)({ ...opened, riders: [rider('ana'), quicker, rider('eva')] })
  // A changed rider is a new row plus a removed one, hence `ben` in both lists. `eva` is still
  // wanted but unchanged here, so she is not added again.
  expect(add.mock.calls).toEqual([['race', { ...quicker, orderPosition: 2 }]])
  expect(remove.mock.calls).toEqual([['race', 'ben']])
})
