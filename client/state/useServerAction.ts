import type { AsyncThunkAction } from '@reduxjs/toolkit'
import { useMutation } from '@tanstack/react-query'
import type { ServerActionConfig } from './serverAction'
import { type store, useAppDispatch } from './store'

type Action<Result, Argument> = AsyncThunkAction<Result, Argument, ServerActionConfig>

/** Runs a store action for whoever waits: he gets the failure itself, not only its text. */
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
 * A store action that writes: like any write, it has all that is on the screen read again.
 * `onSuccess` is called even if that takes away the part that acted.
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
