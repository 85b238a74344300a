import { useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted } from '@/client/api/call'
import { logger } from '@/client/api/log'
import type { OfficialTrack, TrackDraft } from '@/contract/tracks'
import { circuitListKey, type TrackFilter, trackQueryKeys } from './trackKeys'

const log = logger('trackService')

/** Logs how many tracks were loaded, to find out why a select field is empty. */
async function logged<Row>(what: string, read: Promise<Row[]>) {
  try {
    const rows = await read
    log.info(`${what}: ${rows.length} received`)
    return rows
  } catch (error) {
    log.error(`${what}: failed`, error)
    throw error
  }
}

async function list({ includeArchived, location, country }: TrackFilter) {
  const query = {
    ...(includeArchived && { includeArchived: 'true' as const }),
    ...(location && { location }),
    ...(country && { country }),
  }
  return dataOf(await call('GET /tracks', { query }), 'Failed to fetch tracks')
}

const listOfficial = async () =>
  dataOf(await call('GET /tracks/official-tracks'), 'Failed to fetch official tracks')

export const trackService = {
  list: (filter: TrackFilter = {}) => logged(`tracks ${JSON.stringify(filter)}`, list(filter)),
  get: async (id: string) =>
    dataOf(await call('GET /tracks/:id', { params: { id } }), `Failed to fetch track ${id}`),
  create: async (body: TrackDraft) =>
    dataOf(await call('POST /tracks', { body }), 'Failed to create track'),
  update: async ({ id, data }: { id: string; data: Partial<TrackDraft> }) =>
    dataOf(
      await call('PUT /tracks/:id', { params: { id }, body: data }),
      `Failed to update track ${id}`,
    ),
  delete: async (id: string) =>
    deleted(await call('DELETE /tracks/:id', { params: { id } }), 'Failed to delete track'),
  listOfficial: () => logged('official tracks', listOfficial()),
  addOfficial: async (row: OfficialTrack) => {
    log.info(`adding the official track ${row.Circuit}`)
    return accepted(
      await call('POST /tracks/add-from-official', { body: row }),
      'Failed to add official track',
    )
  },
}

export const useTracks = ({ includeArchived = false, ...rest }: TrackFilter = {}) => {
  const filter = { ...rest, includeArchived }
  return useQuery({
    queryKey: trackQueryKeys.list(filter),
    queryFn: () => trackService.list(filter),
  })
}

export const useTrack = (id = '') =>
  useQuery({
    queryKey: trackQueryKeys.detail(id),
    queryFn: () => trackService.get(id),
    enabled: id !== '',
  })

/** Reference data: fetched once for each page load. */
export const useOfficialTracks = () =>
  useQuery({
    queryKey: trackQueryKeys.official(),
    meta: { isSameForAllRiders: true },
    queryFn: trackService.listOfficial,
    staleTime: 'static',
    gcTime: Infinity,
  })

export const useCircuitList = (enabled = true) =>
  useQuery({
    queryKey: circuitListKey,
    meta: { isSameForAllRiders: true },
    queryFn: trackService.listOfficial,
    enabled,
  })
