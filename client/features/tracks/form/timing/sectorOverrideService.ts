/*
 * Reads, saves and deletes the sector lines that override those of a track, as plain requests and
 * as hooks around them. The query and the save mutation carry the same key per track, and that key
 * is also how the saves in progress are found. Saving takes a list, but deleting takes one sector
 * number per request.
 */
import { useMutation, useMutationState, useQuery } from '@tanstack/react-query'
import { accepted, call, deleted } from '@/client/api/call'
import type { Sector, SectorOverride } from '@/contract/tracks'
import { trackGeometryKeys } from '../../trackKeys'

export const sectorOverrideService = {
  get: async (id: string): Promise<SectorOverride> => {
    const { source, sectors } = accepted(
      await call('GET /tracks/:id/sector-override', { params: { id } }),
      'Failed to fetch sector override',
    )
    return { source, sectors }
  },
  /** Adds or replaces these sectors; the others are not changed. */
  save: async (id: string, sectors: Sector[]) =>
    accepted(
      await call('PUT /tracks/:id/sector-override', { params: { id }, body: { sectors } }),
      'Failed to save sector override',
    ).sectors,
  delete: async (id: string, sectorNumber: number) =>
    deleted(
      await call('DELETE /tracks/:id/sector-override/:sectorNumber', {
        params: { id, sectorNumber: String(sectorNumber) },
      }),
      'Failed to delete sector override',
    ),
}

/**
 * The default lets a form for a new track call the hook: the query is then disabled, sends nothing
 * and doesn't reach isSuccess.
 */
export const useSectorOverride = (trackId = '') =>
  useQuery({
    queryKey: trackGeometryKeys.sectorOverride(trackId),
    queryFn: () => sectorOverrideService.get(trackId),
    enabled: trackId !== '',
  })

/**
 * The key doesn't clash with the query of the same key, because queries and mutations have
 * separate caches.
 */
export const useSaveSectorOverride = (trackId: string) =>
  useMutation({
    mutationKey: trackGeometryKeys.sectorOverride(trackId),
    mutationFn: (sectors: Sector[]) => sectorOverrideService.save(trackId, sectors),
  })

/** Sector lines that are being saved, whose numbers are taken already. */
export const useSectorsBeingSaved = (trackId: string) =>
  useMutationState({
    filters: { mutationKey: trackGeometryKeys.sectorOverride(trackId), status: 'pending' },
    select: ({ state }) => state.variables as Sector[], // the mutation key matches only this type of mutation
  })

/**
 * Has no mutation key on purpose of the filter above: a deletion's variables are a number, not a
 * list of sectors.
 */
export const useDeleteSectorOverride = (trackId: string) =>
  useMutation({
    mutationFn: (sectorNumber: number) => sectorOverrideService.delete(trackId, sectorNumber),
  })
