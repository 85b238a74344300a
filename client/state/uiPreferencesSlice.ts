/*
 * Holds the chosen form style and keeps it across page loads: the middleware writes each choice to
 * local storage, and the slice starts from the stored one.
 */
import { createSlice, type Middleware, type PayloadAction } from '@reduxjs/toolkit'
import { stored } from '@/client/api/stored'

/** `simple` shows step-by-step wizards, `standard` shows full forms. */
export type UiMode = 'simple' | 'standard'

export const uiPreferencesSlice = createSlice({
  name: 'uiPreferences',
  // Any stored value other than 'standard', including none, gives 'simple'.
  initialState: (): { uiMode: UiMode } => ({
    uiMode: stored('uiMode') === 'standard' ? 'standard' : 'simple',
  }),
  reducers: {
    setUIMode(state, { payload }: PayloadAction<UiMode>) {
      state.uiMode = payload
    },
  },
})

export const { setUIMode } = uiPreferencesSlice.actions

export const keepUiMode: Middleware = () => (next) => (action) => {
  if (setUIMode.match(action)) localStorage.setItem('uiMode', action.payload)
  return next(action)
}
