import type { OfficialTire } from '@/contract/tires'

/** Selected values by facet; an empty facet does not filter. */
export type TireFacetSelection = {
  manufacturers: string[]
  models: string[]
  compounds: string[]
  sizes: string[]
  orientations: string[]
  types: string[]
}

export type TireFacet = keyof TireFacetSelection

const fieldOf = {
  manufacturers: 'manufacturer',
  models: 'model',
  compounds: 'compound',
  sizes: 'size',
  orientations: 'orientation',
  types: 'type',
} as const satisfies Record<TireFacet, keyof OfficialTire>

/** In display order. */
export const tireFacets = Object.keys(fieldOf) as TireFacet[] // Object.keys knows only texts

export const noFacets: TireFacetSelection = {
  manufacturers: [],
  models: [],
  compounds: [],
  sizes: [],
  orientations: [],
  types: [],
}

/** The distinct values of a field, sorted by character code. */
export const valuesOf = (tires: OfficialTire[], field: keyof TireTexts) =>
  [...new Set(tires.flatMap((tire) => tire[field] || []))].sort()

type TireTexts = Pick<OfficialTire, (typeof fieldOf)[TireFacet]>

/** The options of each facet, independent of the other facets. */
export const tireFacetOptions = (catalogue: OfficialTire[]): TireFacetSelection => ({
  manufacturers: valuesOf(catalogue, 'manufacturer'),
  models: valuesOf(catalogue, 'model'),
  compounds: valuesOf(catalogue, 'compound'),
  sizes: valuesOf(catalogue, 'size'),
  orientations: valuesOf(catalogue, 'orientation'),
  types: valuesOf(catalogue, 'type'),
})

export const countChosen = (selection: TireFacetSelection) => Object.values(selection).flat().length

/** A tire must match one of the selected values in every facet. */
export const filterByTireFacets = (catalogue: OfficialTire[], selection: TireFacetSelection) =>
  catalogue.filter((tire) =>
    tireFacets.every((facet) => {
      const value = tire[fieldOf[facet]]
      return selection[facet].length === 0 || (!!value && selection[facet].includes(value))
    }),
  )
