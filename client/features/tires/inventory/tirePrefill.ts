import type { OfficialTire } from '@/contract/tires'

/** What a new tire begins with. Words that the form doesn't know count as not stated. */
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

/** From an address like `/tires/new?make=…&model=…`; half a name is none. */
export function prefillFrom(query: URLSearchParams): TirePrefill | undefined {
  const given: Record<string, string> = Object.fromEntries(query)
  const { make, model, compound, size, type, orientation } = given
  return make && model ? { make, model, compound, size, type, orientation } : undefined
}
