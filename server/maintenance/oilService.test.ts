import { expect, test } from 'vitest'
import { oilService } from './oilService'

test.each([
  [{ lastOdometer: 10_000, odometer: 11_000, interval: 5000, unit: 'km' }, 4000, 80, 'low'],
  [{ lastOdometer: 10_000, odometer: 14_000, interval: 5000, unit: 'km' }, 1000, 20, 'medium'],
  [{ lastOdometer: 10_000, odometer: 15_000, interval: 5000, unit: 'km' }, 0, 0, 'high'],
  [{ lastOdometer: 10_000, odometer: 16_000, interval: 5000, unit: 'km' }, -1000, -20, 'high'],
  // the interval can be in miles, odometer readings are always in kilometres
  [{ lastOdometer: 0, odometer: 1000, interval: 1000, unit: 'mi' }, 378.629, 37.8629, 'low'],
] as const)('%o leaves %f', (readings, distance, percentageLeft, priority) => {
  const service = oilService(readings)
  expect(service.distance).toBeCloseTo(distance)
  expect(service.percentageLeft).toBeCloseTo(percentageLeft)
  expect(service.priority).toBe(priority)
})
