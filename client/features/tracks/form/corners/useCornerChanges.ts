import { useState } from 'react'
import type { TrackCornerDraft } from '@/contract/tracks'
import { useDeleteCorner, useSaveCornerGeometry } from '../../cornerGeometryService'
import { useFailureNotice } from '../useFailureNotice'

/** Sends each change at once. A refusal is told here and fails the promise, so that all stays open. */
export function useCornerChanges(trackId: string) {
  const saving = useSaveCornerGeometry(trackId)
  const deletion = useDeleteCorner(trackId)
  const report = useFailureNotice()
  const [reanalysed, setReanalysed] = useState<string[]>([])

  function follow(change: Promise<string[]>, failure: string) {
    const followed = change.then((sessionIds) => {
      if (sessionIds.length > 0) setReanalysed(sessionIds)
    })
    followed.catch(report(failure))
    return followed
  }

  return {
    /** Recordings whose figures the server works out anew because of the last change. */
    reanalysed,
    endReanalysis: () => setReanalysed([]),
    isSaving: saving.isPending || deletion.isPending,
    save: (corner: TrackCornerDraft, failure: string) =>
      follow(
        saving.mutateAsync([corner]).then((reply) => reply.reExtractionTriggeredForSessionIds),
        failure,
      ),
    remove: (cornerNumber: number) =>
      follow(deletion.mutateAsync(cornerNumber), 'Failed to delete corner'),
  }
}
