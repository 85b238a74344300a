import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { Refused } from '@/client/api/call'
import { useAppDispatch } from '@/client/state/store'
import { fetchTeam } from '@/client/state/teamSlice'
import { useSingleFlight } from '@/client/ui/forms/useSingleFlight'
import { useFailureText } from '@/client/ui/loading/failureText'

/**
 * A button action that writes: ignores further clicks while it is running, and shows an error
 * notice.
 */
export function useAction<Input>(send: (input: Input) => Promise<unknown>, failed: string) {
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const once = useSingleFlight()
  const queries = useQueryClient()
  const dispatch = useAppDispatch()
  const { mutateAsync, isPending } = useMutation({ mutationFn: send })

  async function act(input: Input) {
    try {
      await mutateAsync(input)
      return true
    } catch (error) {
      enqueueSnackbar(textOf(error, failed), { variant: 'error' })
      // refetches, because the displayed data may be outdated: somebody else was often faster
      if (error instanceof Refused) {
        void queries.invalidateQueries()
        void dispatch(fetchTeam())
      }
      return false
    }
  }
  /** Resolves to whether the action succeeded. */
  const run = async (input: Input) => (await once(() => act(input))) ?? false
  return { run, isPending }
}
