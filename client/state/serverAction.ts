import { createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit'
import { type AuthState, selectUser } from '@/client/api/authSlice'

export type ServerActionConfig = {
  state: { auth: AuthState }
  rejectValue: string
  /** What went wrong, for screens that put it in their own words. */
  rejectedMeta: { failure: unknown }
}

/** A store action that asks the server. Whoever waits for it gets a failure as plain text. */
export const serverAction = <Result, Argument = void>(
  type: string,
  run: (argument: Argument, api: GetThunkAPI<ServerActionConfig>) => Promise<Result>,
  textOf: (failure: unknown) => string,
) =>
  createAsyncThunk<Result, Argument, ServerActionConfig>(type, async (argument, api) => {
    const asker = selectUser(api.getState())?.id
    try {
      const result = await run(argument, api)
      // an answer that comes after its user has left is not for the next one
      if (selectUser(api.getState())?.id !== asker) throw new Error('You are no longer signed in')
      return result
    } catch (failure) {
      return api.rejectWithValue(textOf(failure), { failure })
    }
  })
