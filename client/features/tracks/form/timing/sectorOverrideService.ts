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
  /** The sectors sent are added or replaced, the others stay. */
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

export const useSectorOverride = (trackId = '') =>
  useQuery({
    queryKey: trackGeometryKeys.sectorOverride(trackId),
    queryFn: () => sectorOverrideService.get(trackId),
    enabled: trackId !== '',
  })

export const useSaveSectorOverride = (trackId: string) =>
  useMutation({
    mutationKey: trackGeometryKeys.sectorOverride(trackId),
    mutationFn: (sectors: Sector[]) => sectorOverrideService.save(trackId, sectors),
  })

/** Lines on their way to the server; their numbers are taken already. */
export const useSectorsBeingSaved = (trackId: string) =>
  useMutationState({
    filters: { mutationKey: trackGeometryKeys.sectorOverride(trackId), status: 'pending' },
    select: ({ state }) => state.variables as Sector[], // only the save above has this key
  })

export const useDeleteSectorOverride = (trackId: string) =>
  useMutation({
    mutationFn: (sectorNumber: number) => sectorOverrideService.delete(trackId, sectorNumber),
  })
