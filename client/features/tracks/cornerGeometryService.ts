/*
 * Reads and changes the corner geometry of a track through the API, and wraps the calls in React
 * Query hooks. The service functions turn each reply into the small shape the callers need; the
 * hooks add cache keys and decide when a read may run. Saving and deleting also report which
 * sessions the server has begun to recalculate.
 */
import { useMutation, useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted } from '@/client/api/call'
import type { CornerGeometry, TrackCornerDraft } from '@/contract/tracks'
import { trackGeometryKeys } from './trackKeys'

/** Recordings whose corner figures the server is recalculating. */
type Reanalysis = { reExtractionTriggeredForSessionIds?: string[] }
/**
 * The server may leave the field out, so callers get an empty list and needn't check for
 * undefined.
 */
const sessionIdsOf = ({ reExtractionTriggeredForSessionIds = [] }: Reanalysis) =>
  reExtractionTriggeredForSessionIds

export const cornerGeometryService = {
  get: async (id: string): Promise<CornerGeometry> => {
    const { source, corners } = accepted(
      await call('GET /tracks/:id/corner-geometry', { params: { id } }),
      'Failed to fetch corner geometry',
    )
    // Picks two fields, so the rest of the reply doesn't reach the cache.
    return { source, corners }
  },
  /** Adds or replaces these corners; the others are not changed. */
  save: async (id: string, corners: TrackCornerDraft[]) => {
    const reply = accepted(
      await call('PUT /tracks/:id/corner-geometry', { params: { id }, body: { corners } }),
      'Failed to save corner geometry',
    )
    return { corners: reply.corners, reExtractionTriggeredForSessionIds: sessionIdsOf(reply) }
  },
  delete: async (id: string, cornerNumber: number) => {
    // The whole answer is kept, because the check below needs it as well as the session ids in its
    // data.
    const answer = await call('DELETE /tracks/:id/corner-geometry/:cornerNumber', {
      params: { id, cornerNumber: String(cornerNumber) },
    })
    deleted(answer, 'Failed to delete corner')
    return sessionIdsOf(answer.data)
  },
  getSuggestions: async (id: string) =>
    dataOf(
      await call('GET /telemetry/tracks/:id/corner-suggestions', { params: { id } }),
      'Failed to fetch corner suggestions',
    ),
}

/**
 * The default lets a component call the hook before it knows the track; no request is sent for an
 * empty id.
 */
export const useCornerGeometry = (trackId = '') =>
  useQuery({
    queryKey: trackGeometryKeys.corners(trackId),
    queryFn: () => cornerGeometryService.get(trackId),
    enabled: trackId !== '',
  })

/**
 * The second argument lets a caller hold back the request even when the track is known.
 */
export const useCornerSuggestions = (trackId = '', enabled = true) =>
  useQuery({
    queryKey: trackGeometryKeys.cornerSuggestions(trackId),
    queryFn: () => cornerGeometryService.getSuggestions(trackId),
    enabled: trackId !== '' && enabled,
  })

export const useSaveCornerGeometry = (trackId: string) =>
  useMutation({
    mutationFn: (corners: TrackCornerDraft[]) => cornerGeometryService.save(trackId, corners),
  })

export const useDeleteCorner = (trackId: string) =>
  useMutation({
    mutationFn: (cornerNumber: number) => cornerGeometryService.delete(trackId, cornerNumber),
  })
