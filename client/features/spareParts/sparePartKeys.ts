/**
 * An inventory of spare parts ("shelf"): that of a rider, the mechanic's own, or by default that of
 * the selected rider.
 */
export type Shelf = { contextRiderId?: string | null }

export const sparePartQueryKeys = {
  all: ['spare-parts'] as const,
  lists: () => [...sparePartQueryKeys.all, 'list'] as const,
  list: (filters: object) => [...sparePartQueryKeys.lists(), filters] as const,
  detail: (id: string) => [...sparePartQueryKeys.all, 'detail', id] as const,
  stats: () => [...sparePartQueryKeys.all, 'stats'] as const,
  usage: (id: string) => [...sparePartQueryKeys.all, 'usage', id] as const,
  predictions: () => [...sparePartQueryKeys.all, 'predictions'] as const,
  mechanicPredictions: () => [...sparePartQueryKeys.predictions(), 'mechanic'] as const,
  shoppingList: () => [...sparePartQueryKeys.all, 'shopping-list', 'mechanic'] as const,
}
