import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { changesOf } from '@/client/ui/forms/changesOf'
import { useFailureText } from '@/client/ui/loading/failure'
import type { DrawnTrack } from '@/contract/tracks'
import { adminTrackService } from '../adminTrackService'
import { mistakesIn, type OfficialFields, toDraft, toFields } from './officialFields'

const failed = 'Failed to update track'

/** Saves what was changed since the last time, as far as it can be read, and says how it went. */
export function useSaveOfficialTrack(track: DrawnTrack) {
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const [saved, setSaved] = useState(() => toDraft(toFields(track)))
  const { mutate, isPending } = useMutation({ mutationFn: adminTrackService.update })
  const fail = (text: string) => enqueueSnackbar(text, { variant: 'error' })

  function save(fields: OfficialFields) {
    if (isPending) return
    const mistake = Object.values(mistakesIn(fields)).find(Boolean)
    if (mistake) return fail(`${failed}: ${mistake}`)
    const draft = toDraft(fields)
    mutate(
      { id: track.id, data: changesOf(saved, draft) },
      {
        onSuccess: () => {
          setSaved(draft)
          enqueueSnackbar('Track updated successfully', { variant: 'success' })
        },
        onError: (error) => fail(textOf(error, failed)),
      },
    )
  }
  const isChanged = (fields: OfficialFields) =>
    Object.keys(changesOf(saved, toDraft(fields))).length > 0
  return { save, isSaving: isPending, isChanged }
}
