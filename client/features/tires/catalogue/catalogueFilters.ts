import type { OfficialTire } from '@/contract/tires'

export const catalogueFilters = ['manufacturer', 'model', 'size', 'type', 'orientation'] as const

/** The typed text for each field. */
export type CatalogueFilters = Record<(typeof catalogueFilters)[number], string>

export const noFilters: CatalogueFilters = {
  manufacturer: '',
  model: '',
  size: '',
  type: '',
  orientation: '',
}

export const countFilters = (filters: CatalogueFilters) =>
  Object.values(filters).filter(Boolean).length

/** Whether a tire contains each typed text in its field, ignoring capitals. */
export const contains = (filters: CatalogueFilters) => (tire: OfficialTire) =>
  catalogueFilters.every((field) =>
    (tire[field] ?? '').toLowerCase().includes(filters[field].toLowerCase()),
  )
