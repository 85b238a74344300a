/*
 * Reads and changes spare parts, their usage and the reorder forecasts through the API, and offers
 * the reads as React Query hooks. The service object holds the plain requests, each paired with
 * the message for its failure, and can be used without React. The hooks add a key from
 * sparePartQueryKeys and, where needed, a condition for running. Changes have no hook here and
 * invalidate nothing themselves, so refreshing cached reads is left to whoever calls them.
 */
import { useQuery } from '@tanstack/react-query'
import { call, dataOf, deleted } from '@/client/api/call'
import type {
  NewSparePart,
  NewSparePartUsage,
  SparePartDraft,
  SparePartFilter,
  SparePartUsageApi,
} from '@/contract/spareParts'
import { type Shelf, sparePartQueryKeys } from './sparePartKeys'

/**
 * The two flags are booleans for callers, whereas the contract's query carries them as the words
 * 'true' and 'false'; queryOf translates. The shelf is part of the filter so that it ends up in
 * the query key too.
 */
type Filter = Omit<SparePartFilter, 'universalPart' | 'includeArchived'> & {
  universalPart?: boolean
  includeArchived?: boolean
} & Shelf

type UsageChanges = SparePartUsageApi['PUT /spare-parts/usage/:id']['body']

/** "self" is the mechanic's own inventory, whichever rider is selected. */
const riderOf = (contextRiderId: string | null | undefined) =>
  contextRiderId === 'self' ? '' : contextRiderId || undefined

/**
 * Drops empty words, so an unset select field does not filter. The flags are handled apart because
 * false means something different for each: universalPart false is sent as 'false' and undefined
 * is left out, while includeArchived is sent only when true.
 */
const queryOf = ({ universalPart, includeArchived, ...words }: Omit<Filter, keyof Shelf>) => {
  const given = Object.entries(words).filter(([, value]) => value)
  const query: SparePartFilter = Object.fromEntries(given)
  if (universalPart !== undefined) query.universalPart = universalPart ? 'true' : 'false'
  if (includeArchived) query.includeArchived = 'true'
  return query
}

export const sparePartsService = {
  // The shelf is split off here, since it travels as the rider of the call and not as a part of
  // the query.
  list: async ({ contextRiderId, ...filter }: Filter) =>
    dataOf(
      await call('GET /spare-parts', {
        query: queryOf(filter),
        rider: riderOf(contextRiderId),
      }),
      'Failed to fetch spare parts',
    ),
  stats: async () =>
    dataOf(await call('GET /spare-parts/stats'), 'Failed to fetch inventory stats'),
  get: async (id: string) =>
    dataOf(
      await call('GET /spare-parts/:id', { params: { id } }),
      `Failed to fetch spare part ${id}`,
    ),
  create: async (body: NewSparePart) =>
    dataOf(await call('POST /spare-parts', { body }), 'Failed to create spare part'),
  update: async ({ id, data }: { id: string; data: Partial<SparePartDraft> }) =>
    dataOf(
      await call('PUT /spare-parts/:id', { params: { id }, body: data }),
      `Failed to update spare part ${id}`,
    ),
  delete: async (id: string) =>
    deleted(
      await call('DELETE /spare-parts/:id', { params: { id } }),
      'Failed to delete spare part',
    ),
  usageOf: async (id: string) =>
    dataOf(
      await call('GET /spare-parts/:id/usage', { params: { id } }),
      'Failed to fetch usage history',
    ),
  recordUsage: async (body: NewSparePartUsage) =>
    dataOf(await call('POST /spare-parts/usage', { body }), 'Failed to record spare part usage'),
  changeUsage: async ({ id, data }: { id: string; data: UsageChanges }) =>
    dataOf(
      await call('PUT /spare-parts/usage/:id', { params: { id }, body: data }),
      'Failed to record spare part usage',
    ),
  /** The server puts the units back into stock. */
  deleteUsage: async (id: string) =>
    deleted(
      await call('DELETE /spare-parts/usage/:id', { params: { id } }),
      'Failed to delete spare part usage',
    ),
  predictions: async () =>
    dataOf(
      await call('GET /analytics/spare-parts-reorder-predictions'),
      'Failed to fetch reorder predictions',
    ),
  mechanicPredictions: async () =>
    dataOf(
      await call('GET /analytics/spare-parts-reorder-predictions/mechanic'),
      'Failed to fetch mechanic predictions',
    ),
  shoppingList: async () =>
    dataOf(
      await call('GET /analytics/spare-parts-shopping-list/mechanic'),
      'Failed to fetch shopping list',
    ),
}

type Options = { enabled?: boolean }

/**
 * The key contains the whole filter including contextRiderId, so each combination of shelf and
 * filter has its own cache entry. Options are spread last and can hold the request back with
 * enabled: false.
 */
export const useSpareParts = (filter: Filter = {}, options: Options = {}) =>
  useQuery({
    queryKey: sparePartQueryKeys.list(filter),
    queryFn: () => sparePartsService.list(filter),
    ...options,
  })

/** Parts that are low or out of stock, in the current inventory. */
export const useSparePartStats = (options: Options = {}) =>
  useQuery({
    queryKey: sparePartQueryKeys.stats(),
    queryFn: sparePartsService.stats,
    ...options,
  })

/** Includes archived parts, since maintenance records refer to them. */
export const useSparePart = (id = '') =>
  useQuery({
    queryKey: sparePartQueryKeys.detail(id),
    meta: { isSameForAllRiders: true },
    queryFn: () => sparePartsService.get(id),
    enabled: id !== '',
  })

/**
 * Without a part id the query stays disabled, which allows calling the hook before a part is
 * chosen.
 */
export const useSparePartUsage = (partId = '') =>
  useQuery({
    queryKey: sparePartQueryKeys.usage(partId),
    meta: { isSameForAllRiders: true },
    queryFn: () => sparePartsService.usageOf(partId),
    enabled: partId !== '',
  })

export const useSparePartPredictions = (options: Options = {}) =>
  useQuery({
    queryKey: sparePartQueryKeys.predictions(),
    queryFn: sparePartsService.predictions,
    ...options,
  })

/**
 * This key begins with the one of useSparePartPredictions, so invalidating predictions() by prefix
 * refreshes both.
 */
export const useMechanicSparePartPredictions = (options: Options = {}) =>
  useQuery({
    queryKey: sparePartQueryKeys.mechanicPredictions(),
    queryFn: sparePartsService.mechanicPredictions,
    ...options,
  })

/**
 * The key lies beside the predictions and not below them: invalidating predictions() leaves the
 * shopping list as it is, whereas invalidating sparePartQueryKeys.all reaches it.
 */
export const useMechanicShoppingList = (options: Options = {}) =>
  useQuery({
    queryKey: sparePartQueryKeys.shoppingList(),
    queryFn: sparePartsService.shoppingList,
    ...options,
  })
