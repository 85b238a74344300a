import { createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit'
import { type AuthState, selectUser } from '@/client/api/authSlice'

export type ServerActionConfig = {
  state: { auth: AuthState }
  rejectValue: string
  /** The original error, for screens that word it themselves. */
  rejectedMeta: { failure: unknown }
}

/** An async thunk that calls the server. A failure is rejected with its message as plain text. */
export const serverAction = <Result, Argument = void>(
  type: string,
  run: (argument: Argument, api: GetThunkAPI<ServerActionConfig>) => Promise<Result>,
  textOf: (failure: unknown) => string,
) =>
  createAsyncThunk<Result, Argument, ServerActionConfig>(type, async (argument, api) => {
    const asker = selectUser(api.getState())?.id
    try {
      const result = await run(argument, api)
      // drop a reply that arrives after the user has signed out: it must not reach the next user
      if (selectUser(api.getState())?.id !== asker) throw new Error('You are no longer signed in')
      return result
    } catch (failure) {
      return api.rejectWithValue(textOf(failure), { failure })
    }
  })
