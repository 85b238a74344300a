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
    cache.setQueryDefaults(queryKey, { gcTime: Infinity }) // until they are saved or the rider signs out
    cache.setQueryData(queryKey, edits)
  }, [cache, trackId, edits])
  return [edits, setEdits] as const
}
