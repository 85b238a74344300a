import { useMutation } from '@tanstack/react-query'
import type { MotorcycleDraft } from '@/contract/motorcycles'
import {
  useCreateMotorcycle,
  useUpdateMotorcycle,
  useUpdateSharedMotorcycle,
} from '../motorcyclesService'

/** One way to save a motorcycle, whether it is new, one's own or a rider's. */
export function useSaveMotorcycle(id: string | undefined, isShared: boolean) {
  const create = useCreateMotorcycle()
  const update = useUpdateMotorcycle()
  const updateShared = useUpdateSharedMotorcycle()
  return useMutation({
    mutationFn: (data: MotorcycleDraft) => {
      if (!id) return create.mutateAsync(data)
      return (isShared ? updateShared : update).mutateAsync({ id, data })
    },
  })
}
