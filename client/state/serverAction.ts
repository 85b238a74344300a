import { createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit'
import { type AuthState, selectUser } from '@/client/api/authSlice'

type Config = { state: { auth: AuthState }; rejectValue: string }

/** A store action that asks the server. Whoever waits for it gets a failure as plain text. */
export const serverAction = <Result, Argument = void>(
  type: string,
  run: (argument: Argument, api: GetThunkAPI<Config>) => Promise<Result>,
  textOf: (failure: unknown) => string,
) =>
  createAsyncThunk<Result, Argument, Config>(type, async (argument, api) => {
    const asker = selectUser(api.getState())?.id
    try {
      const result = await run(argument, api)
      // an answer that comes after its user has left is not for the next one
      if (selectUser(api.getState())?.id !== asker) throw new Error('You are no longer signed in')
      return result
    } catch (failure) {
      return api.rejectWithValue(textOf(failure))
    }
  })
