import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { cornerNotesQueryKeys } from '../trackKeys'
import type { NoteEdits } from './noteEdits'

/** What was typed over the notes of a track is still there after a look at another screen. */
export function useUnsavedNotes(trackId: string) {
  const cache = useQueryClient()
  const [edits, setEdits] = useState(
    () => cache.getQueryData<NoteEdits>(cornerNotesQueryKeys.unsaved(trackId)) ?? {},
  )
  useEffect(() => {
    const queryKey = cornerNotesQueryKeys.unsaved(trackId)
    // until they are saved or whoever typed them signs out
    cache.setQueryDefaults(queryKey, { gcTime: Infinity, meta: { isSameForAllRiders: true } })
    cache.setQueryData(queryKey, edits)
  }, [cache, trackId, edits])
  return [edits, setEdits] as const
}
