import type { OfficialTire } from '@/contract/tires'

/** Default values of a new tire. Values that the form does not offer are ignored. */
export type TirePrefill = {
  make?: string
  model?: string
  compound?: string
  size?: string
  type?: string
  orientation?: string
}

export const fromCatalogue = ({ manufacturer, ...tire }: OfficialTire): TirePrefill => ({
  make: manufacturer,
  model: tire.model,
  compound: tire.compound,
  size: tire.size,
  type: tire.type,
  orientation: tire.orientation,
})

/**
 * Reads them from an address like `/tires/new?make=…&model=…`. Make and model are needed together.
 */
export function prefillFrom(query: URLSearchParams): TirePrefill | undefined {
  const given: Record<string, string> = Object.fromEntries(query)
  const { make, model, compound, size, type, orientation } = given
  return make && model ? { make, model, compound, size, type, orientation } : undefined
}
