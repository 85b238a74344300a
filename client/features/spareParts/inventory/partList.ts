import { sortRows, type TableOrder } from '@/client/ui/tables/tableOrder'
import type { SparePart } from '@/contract/spareParts'

/** Empty members don't filter. */
export type PartFilter = { search: string; category: string; status: string }

export const allParts: PartFilter = { search: '', category: '', status: '' }

/** A part matches if it contains every word of the search. */
export function passes({ search, category, status }: PartFilter) {
  const words = search.toLowerCase().split(/\s+/)
  return (part: SparePart) => {
    const { name, partNumber, manufacturer, location, supplier } = part
    const text = [name, partNumber, manufacturer, location, supplier].join(' ').toLowerCase()
    return (
      (!category || part.category === category) &&
      (!status || part.status === status) &&
      words.every((word) => text.includes(word))
    )
  }
}

export type PartColumn = 'name' | 'manufacturer' | 'category' | 'quantity' | 'status' | 'location'
export type PartOrder = TableOrder<PartColumn>

const valueIn = (part: SparePart, column: PartColumn) => {
  const value = part[column] ?? ''
  // statuses and categories are sorted by their ids, not by their names
  return typeof value === 'string' ? value.toLowerCase() : value
}

/** Compares by character code, not by the rules of a language. */
export const sortParts = (parts: SparePart[], { column, isDescending }: PartOrder) =>
  sortRows(parts, isDescending, (a, b) => {
    const [one, other] = [valueIn(a, column), valueIn(b, column)]
    return one < other ? -1 : one > other ? 1 : 0
  })
