/*
 * Checks the tire search against a small catalogue whose entries sit at the limits of the rules:
 * touching ranges, a missing range, odd spelling and unsorted order.
 */
import { expect, test } from 'vitest'
import type { OfficialTire } from '@/contract/tires'
import { findRecommendedTires, type TireWizardCriteria } from './findRecommendedTires'

/**
 * `name` is split at the space into make and model. Without `window` both limits stay undefined,
 * as for a tire with no known range.
 */
const tire = (id: string, name: string, type: string, ...window: number[]): OfficialTire => {
  const [manufacturer = '', model = ''] = name.split(' ')
  const [trackTemperatureMin, trackTemperatureMax] = window
  return {
    id,
    manufacturer,
    model,
    type,
    orientation: 'Rear',
    trackTemperatureMin,
    trackTemperatureMax,
  }
}
/**
 * Against the usual 15 to 35 °C, "touching" starts exactly at 35 and fits, while "hot" starts at
 * 36 and does not. "road" has the perfect range but the wrong type.
 */
const catalogue = [
  tire('touching', 'Torvik B', 'Slick', 35, 50),
  tire('hot', 'Torvik C', 'Slick', 36, 50),
  tire('small', 'Torvik A', 'slick', 10, 20),
  tire('unknown', 'Torvik D', 'Slick'),
  tire('rain', 'Velstra A', 'Rain'),
  tire('wet', 'Brennar A', 'WET', 50, 60),
  tire('road', 'Brennar B', 'Road', 15, 35),
  tire('other', 'Brennar C', 'Slick', 20, 20),
]
const usual = { tempMin: 15, tempMax: 35, usageType: 'Track Day', manufacturer: '' } as const

// Each row holds the changed criteria and the expected ids in sorted order. In the second, 36 to
// 60 °C meets "touching" from 36 to 50. In the wet rows temperature plays no part, so "rain" is
// found without a range.
test.each<[Partial<TireWizardCriteria>, string[]]>([
  [{}, ['other', 'small', 'touching']],
  [{ usageType: 'Sprint', tempMin: 36, tempMax: 60 }, ['touching', 'hot']],
  [{ manufacturer: 'Torvik' }, ['small', 'touching']],
  [{ usageType: 'Wet' }, ['wet', 'rain']],
  [{ usageType: 'Wet', manufacturer: 'Torvik' }, []],
])('finds for %o %o', (criteria, ids) => {
  const found = findRecommendedTires(catalogue, { ...usual, ...criteria })
  expect(found.map(({ id }) => id)).toEqual(ids)
})
