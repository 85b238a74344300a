import { useSnackbar } from 'notistack'
import { useUpdateAdminTrack } from '../adminTrackService'
import { mistakesIn, type OfficialFields, toDraft } from './officialFields'

/** Saves what can be read, and says how it went. */
export function useSaveOfficialTrack(id: string) {
  const { enqueueSnackbar } = useSnackbar()
  const { mutate, isPending } = useUpdateAdminTrack()
  const fail = (reason: string) =>
    enqueueSnackbar(`Failed to update track: ${reason}`, { variant: 'error' })

  function save(fields: OfficialFields) {
    const mistake = Object.values(mistakesIn(fields)).find(Boolean)
    if (mistake) return fail(mistake)
    mutate(
      { id, data: toDraft(fields) },
      {
        onSuccess: () => enqueueSnackbar('Track updated successfully', { variant: 'success' }),
        onError: ({ message }) => fail(message || 'Unknown error'),
      },
    )
  }
  return { save, isSaving: isPending }
}
