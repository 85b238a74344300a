import type { OfficialTire } from '@/contract/tires'

export const usageTypes = ['Sprint', 'Endurance', 'Track Day', 'Wet'] as const

export type TireUsageType = (typeof usageTypes)[number]

export type TireWizardCriteria = {
  /** °C of the track. */
  tempMin: number
  tempMax: number
  usageType: TireUsageType
  /** Empty for all. */
  manufacturer: string
}

/** Windows that only touch count; a tire without one fits no temperature. */
const overlaps = ({ tempMin, tempMax }: TireWizardCriteria, tire: OfficialTire) =>
  Math.max(tempMin, tire.trackTemperatureMin ?? Infinity) <=
  Math.min(tempMax, tire.trackTemperatureMax ?? -Infinity)

/** In the rain its tires are the right ones at any temperature; in the dry it takes slicks. */
function fits(criteria: TireWizardCriteria, tire: OfficialTire) {
  const type = tire.type.toLowerCase()
  return criteria.usageType === 'Wet'
    ? ['wet', 'rain'].includes(type)
    : type === 'slick' && overlaps(criteria, tire)
}

/** The tires of the catalogue for these conditions, by maker and model. */
export const findRecommendedTires = (catalogue: OfficialTire[], criteria: TireWizardCriteria) =>
  catalogue
    .filter(({ manufacturer }) => !criteria.manufacturer || manufacturer === criteria.manufacturer)
    .filter((tire) => fits(criteria, tire))
    .sort(
      (one, other) =>
        one.manufacturer.localeCompare(other.manufacturer) || one.model.localeCompare(other.model),
    )
