import { sortRows, type TableOrder } from '@/client/ui/tables/tableOrder'
import type { SparePart } from '@/contract/spareParts'

/** Empty for all. */
export type PartFilter = { search: string; category: string; status: string }

export const allParts: PartFilter = { search: '', category: '', status: '' }

/** Every typed word stands somewhere on the part. */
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
  // statuses and categories go by their identifiers
  return typeof value === 'string' ? value.toLowerCase() : value
}

/** By code, not by the rules of a language. */
export const sortParts = (parts: SparePart[], { column, isDescending }: PartOrder) =>
  sortRows(parts, isDescending, (a, b) => {
    const [one, other] = [valueIn(a, column), valueIn(b, column)]
    return one < other ? -1 : one > other ? 1 : 0
  })
