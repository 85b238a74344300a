/*
 * Sends the tire requests to the API and wraps the reads in React Query hooks. Each request hands
 * its response to `dataOf` or `deleted` with an error text of its own. The writes contain no cache
 * handling, and the hooks file their results under the keys of `tireQueryKeys`.
 */
import { useQuery } from '@tanstack/react-query'
import { call, dataOf, deleted } from '@/client/api/call'
import type { NewTire, TireDraft } from '@/contract/tires'
import { tireQueryKeys } from './tireKeys'

export const tireService = {
  list: async (includeArchived: boolean) =>
    dataOf(
      await call('GET /tires', { query: includeArchived ? { includeArchived: 'true' } : {} }),
      'Failed to fetch tires',
    ),
  get: async (id: string) =>
    dataOf(await call('GET /tires/:id', { params: { id } }), `Failed to fetch tire ${id}`),
  create: async (body: NewTire) =>
    dataOf(await call('POST /tires', { body }), 'Failed to create tire'),
  // Takes one object because a React Query mutation passes a single variable; `data` may hold just
  // the changed fields.
  update: async ({ id, data }: { id: string; data: Partial<TireDraft> }) =>
    dataOf(
      await call('PUT /tires/:id', { params: { id }, body: data }),
      `Failed to update tire ${id}`,
    ),
  archive: async (id: string) =>
    deleted(await call('DELETE /tires/:id', { params: { id } }), 'Failed to delete tire'),
  listOfficial: async () =>
    dataOf(await call('GET /tires/official-tires'), 'Failed to fetch official tire catalog'),
}

/**
 * The flag is part of the key, so lists with and without archived tires are cached apart.
 */
export const useTires = (includeArchived = false) =>
  useQuery({
    queryKey: tireQueryKeys.list({ includeArchived }),
    queryFn: () => tireService.list(includeArchived),
  })

/** Also finds archived tires. */
export const useTire = (id = '') =>
  useQuery({
    queryKey: tireQueryKeys.detail(id),
    // With the default empty id the query is disabled, so no request for a nameless tire goes out
    // on mount.
    queryFn: () => tireService.get(id),
    enabled: id !== '',
  })

/** The tire catalogue: reference data, fetched once. */
export const useOfficialTires = () =>
  useQuery({
    queryKey: tireQueryKeys.official(),
    meta: { isSameForAllRiders: true },
    queryFn: tireService.listOfficial,
    staleTime: 'static',
    gcTime: Infinity,
  })
