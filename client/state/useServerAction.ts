import type { AsyncThunkAction } from '@reduxjs/toolkit'
import { useMutation } from '@tanstack/react-query'
import type { ServerActionConfig } from './serverAction'
import { type store, useAppDispatch } from './store'

type Action<Result, Argument> = AsyncThunkAction<Result, Argument, ServerActionConfig>

/** Dispatches a server action and throws the original error, not only its text. */
export async function run<Result, Argument>(
  dispatch: typeof store.dispatch,
  action: Action<Result, Argument>,
) {
  const running = dispatch(action)
  const { meta } = await running
  if ('failure' in meta) throw meta.failure
  return running.unwrap()
}

/**
 * Wraps a server action in a mutation, so that a success invalidates the query cache like any other
 * write. `onSuccess` is also called when the component has been unmounted meanwhile.
 */
export function useServerAction<Result, Argument>(
  action: (argument: Argument) => Action<Result, Argument>,
  onSuccess?: () => void,
) {
  const dispatch = useAppDispatch()
  return useMutation({
    mutationFn: (argument: Argument) => run(dispatch, action(argument)),
    onSuccess,
  })
}
