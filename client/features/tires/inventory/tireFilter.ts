import type { Tire } from '@/contract/tires'

/** Empty members don't filter. */
export type TireFilter = { search: string; orientation: string; status: string }

export const allTires: TireFilter = { search: '', orientation: '', status: '' }

/** A tire matches if it contains every word of the search. */
export function passes({ search, orientation, status }: TireFilter) {
  const words = search.toLowerCase().split(/\s+/)
  return (tire: Tire) => {
    const { make, model, compound, size, dot, uniqueID } = tire
    const text = [make, model, compound, size, dot, uniqueID].join(' ').toLowerCase()
    return (
      (!orientation || tire.orientation === orientation) &&
      (!status || tire.status === status) &&
      words.every((word) => text.includes(word))
    )
  }
}
