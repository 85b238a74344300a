import { useState } from 'react'
import type { TrackCornerDraft } from '@/contract/tracks'
import { useDeleteCorner, useSaveCornerGeometry } from '../../cornerGeometryService'
import { useFailureNotice } from '../useFailureNotice'

/**
 * Saves each change at once. On an error it shows a notice and rejects, so that the dialog stays
 * open.
 */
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
    /** Recordings that the server is recalculating because of the last change. */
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
