/*
 * Validates the form's fields, sends them as a draft through one long-lived record and reports the
 * outcome in a notice. The same record answers whether anything is unsaved, so saving and the
 * unsaved check share one baseline.
 */
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { partialUpdater } from '@/client/ui/forms/partialUpdater'
import { useFailureText } from '@/client/ui/loading/failureText'
import type { DrawnTrack } from '@/contract/tracks'
import { adminTrackService } from '../adminTrackService'
import { mistakesIn, type OfficialFields, toDraft, toFields } from './officialFields'

const failed = 'Failed to update track'

/** Saves the valid changes since the last save, and shows the result. */
export function useSaveOfficialTrack(track: DrawnTrack) {
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  // Created once, so a render does not reset the baseline. The track passes through toFields and
  // toDraft first; otherwise a centre derived from the start/finish line would look like an edit.
  const [record] = useState(() => partialUpdater(track.id, toDraft(toFields(track))))
  const { mutate, isPending } = useMutation({
    mutationFn: (fields: OfficialFields) => record.send(adminTrackService.update, toDraft(fields)),
  })
  const fail = (text: string) => enqueueSnackbar(text, { variant: 'error' })

  function save(fields: OfficialFields) {
    if (isPending) return
    // Reports one mistake at a time, in the order length, latitude, longitude.
    const mistake = Object.values(mistakesIn(fields)).find(Boolean)
    if (mistake) return fail(`${failed}: ${mistake}`)
    mutate(fields, {
      onSuccess: () => enqueueSnackbar('Track updated successfully', { variant: 'success' }),
      onError: (error) => fail(textOf(error, failed)),
    })
  }
  const isChanged = (fields: OfficialFields) => record.isChanged(toDraft(fields))
  return { save, isSaving: isPending, isChanged }
}
