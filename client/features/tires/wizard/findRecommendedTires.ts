import type { OfficialTire } from '@/contract/tires'

export const usageTypes = ['Sprint', 'Endurance', 'Track Day', 'Wet'] as const

export type TireUsageType = (typeof usageTypes)[number]

export type TireWizardCriteria = {
  /** Track temperature in °C. */
  tempMin: number
  tempMax: number
  usageType: TireUsageType
  /** Empty for all. */
  manufacturer: string
}

/** Ranges that only touch count as overlapping. A tire without a range never matches. */
const overlaps = ({ tempMin, tempMax }: TireWizardCriteria, tire: OfficialTire) =>
  Math.max(tempMin, tire.trackTemperatureMin ?? Infinity) <=
  Math.min(tempMax, tire.trackTemperatureMax ?? -Infinity)

/** In the wet, rain tires fit at any temperature; in the dry, slicks with a matching range. */
function fits(criteria: TireWizardCriteria, tire: OfficialTire) {
  const type = tire.type.toLowerCase()
  return criteria.usageType === 'Wet'
    ? ['wet', 'rain'].includes(type)
    : type === 'slick' && overlaps(criteria, tire)
}

/** Matching tires of the catalogue, sorted by make and model. */
export const findRecommendedTires = (catalogue: OfficialTire[], criteria: TireWizardCriteria) =>
  catalogue
    .filter(({ manufacturer }) => !criteria.manufacturer || manufacturer === criteria.manufacturer)
    .filter((tire) => fits(criteria, tire))
    .sort(
      (one, other) =>
        one.manufacturer.localeCompare(other.manufacturer) || one.model.localeCompare(other.model),
    )
