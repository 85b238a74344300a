import { useMutation } from '@tanstack/react-query'
import type { SetupDraft } from '@/contract/setups'
import { useCreateSetup, useUpdateSetup } from '../setupService'

/** One way to save a setup, whether it is new or not. */
export function useSaveSetup(id: string | undefined) {
  const create = useCreateSetup()
  const update = useUpdateSetup()
  return useMutation({
    mutationFn: (data: SetupDraft) =>
      id ? update.mutateAsync({ id, data }) : create.mutateAsync(data),
  })
}
