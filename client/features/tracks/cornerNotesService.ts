/*
 * Reads, configures and saves the corner notes of a track, with a React Query hook for each call.
 * Replies pass through dataOf together with a message for the failure. The reads are cached per
 * track, while the two mutations take the track id with each call.
 */
import { useMutation, useQuery } from '@tanstack/react-query'
import { call, dataOf } from '@/client/api/call'
import type { CornerNote, CornerNotesConfig } from '@/contract/tracks'
import { cornerNotesQueryKeys } from './trackKeys'

export const cornerNotesService = {
  get: async (id: string) =>
    dataOf(
      await call('GET /tracks/:id/corner-notes', { params: { id } }),
      'Failed to fetch corner notes',
    ),
  // Takes one object, because a mutation function receives a single argument for its variables.
  // This lets the hook below pass the function on unwrapped.
  configure: async ({ trackId: id, config }: { trackId: string; config: CornerNotesConfig }) =>
    dataOf(
      await call('POST /tracks/:id/corner-notes/configure', { params: { id }, body: config }),
      'Failed to configure corner notes',
    ),
  save: async ({ trackId: id, data }: { trackId: string; data: { notes: CornerNote[] } }) =>
    dataOf(
      await call('PUT /tracks/:id/corner-notes', { params: { id }, body: data }),
      'Failed to save corner notes',
    ),
  getPrintData: async (id: string) =>
    dataOf(
      await call('GET /tracks/:id/corner-notes/print', { params: { id } }),
      'Failed to fetch corner notes print data',
    ),
}

export const useCornerNotes = (trackId = '') =>
  useQuery({
    queryKey: cornerNotesQueryKeys.byTrack(trackId),
    queryFn: () => cornerNotesService.get(trackId),
    enabled: trackId !== '',
  })

/**
 * Print data has its own cache key, since it comes from another endpoint than the notes and must
 * not overwrite them.
 */
export const useCornerNotesPrint = (trackId = '') =>
  useQuery({
    queryKey: cornerNotesQueryKeys.printData(trackId),
    queryFn: () => cornerNotesService.getPrintData(trackId),
    enabled: trackId !== '',
  })

export const useConfigureCornerNotes = () =>
  useMutation({ mutationFn: cornerNotesService.configure })

export const useSaveCornerNotes = () => useMutation({ mutationFn: cornerNotesService.save })
