import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import { authSlice, keepSession, logout, setCredentials } from '@/client/api/authSlice'
import { dataSharingSlice } from './dataSharingSlice'
import { systemSlice } from './systemSlice'
import { teamSlice } from './teamSlice'
import { keepUiMode, uiPreferencesSlice } from './uiPreferencesSlice'

const slices = combineReducers({
  auth: authSlice.reducer,
  team: teamSlice.reducer,
  dataSharing: dataSharingSlice.reducer,
  system: systemSlice.reducer,
  uiPreferences: uiPreferencesSlice.reducer,
})

type RootState = ReturnType<typeof slices>

/** Resets the state when another user signs in, so that nobody sees somebody else's data. */
function reduce(state: RootState | undefined, action: UnknownAction) {
  if (!state || !changesUser(state, action)) return slices(state, action)
  return slices({ ...state, team: undefined, dataSharing: undefined }, action)
}

function changesUser({ auth }: RootState, action: UnknownAction) {
  if (!setCredentials.match(action)) return logout.match(action)
  const { user } = action.payload
  return !!user && user.id !== auth.user?.id
}

/**
 * Thunk arguments and errors may be non-serializable: they are in the actions, never in the state.
 */
const serializableCheck = { ignoredActionPaths: ['meta.arg', 'meta.failure'] }

export const store = configureStore({
  reducer: reduce,
  middleware: (standard) => standard({ serializableCheck }).concat(keepSession, keepUiMode),
})

export const useAppSelector = useSelector.withTypes<RootState>()
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>()
