/*
 * Holds the user's team and the invitations addressed to the user, each with its own loading flag
 * and error, so that one can fail without affecting the other. The thunks call `teamService`
 * through `serverAction`, and the reducers store the payload or the error text. Answering an
 * invitation changes no state directly: it starts the fetches whose results do.
 */
import { createSlice } from '@reduxjs/toolkit'
import type { Team, TeamInvitation } from '@/contract/teams'
import { serverAction } from './serverAction'
import { detectTeamFeatures } from './systemSlice'
import { teamService } from './teamService'

type TeamState = {
  team: Team | null
  loading: boolean
  error: string | null
  /** True when this server has no team endpoints. */
  apiNotFound: boolean
  userInvitations: TeamInvitation[]
  userInvitationsLoading: boolean
  userInvitationsError: string | null
}

const initialState: TeamState = {
  team: null,
  loading: false,
  error: null,
  apiNotFound: false,
  userInvitations: [],
  userInvitationsLoading: false,
  userInvitationsError: null,
}

/**
 * Only an `Error` with a non-empty message supplies the text: new Error('Timeout') gives
 * 'Timeout', while new Error('') or a thrown string gives the fallback.
 */
const messageOr = (fallback: string) => (failure: unknown) =>
  (failure instanceof Error && failure.message) || fallback

export const fetchTeam = serverAction(
  'team/fetchTeam',
  async () => (await teamService.getTeam()).team ?? null,
  messageOr('Failed to fetch team'),
)

export const fetchUserInvitations = serverAction(
  'team/fetchUserInvitations',
  async () => {
    const { invitations } = await teamService.getUserInvitations()
    // Anything but an array becomes an empty list, so that components can iterate over the state
    // without a check.
    return Array.isArray(invitations) ? invitations : []
  },
  messageOr('Failed to fetch invitations'),
)

export const acceptInvitation = serverAction(
  'team/acceptInvitation',
  async (id: string, { dispatch }) => {
    const reply = await teamService.acceptInvitation(id)
    // Both fetches start only after the server has accepted, since joining changes the team as
    // well as the open invitations. They are not awaited: a failure ends up in their own error
    // fields and does not make the acceptance fail.
    void dispatch(fetchUserInvitations())
    void dispatch(fetchTeam())
    return reply
  },
  messageOr('Failed to accept invitation'),
)

export const rejectInvitation = serverAction(
  'team/rejectInvitation',
  async (id: string, { dispatch }) => {
    const reply = await teamService.rejectInvitation(id)
    // Rejecting leaves the team as it is, so only the invitations are fetched again.
    void dispatch(fetchUserInvitations())
    return reply
  },
  messageOr('Failed to reject invitation'),
)

export const teamSlice = createSlice({
  name: 'team',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(fetchTeam.pending, (state) => {
        state.loading = true
        state.error = null
      })
      .addCase(fetchTeam.fulfilled, (state, { payload }) => {
        state.loading = false
        state.team = payload
      })
      .addCase(fetchTeam.rejected, (state, { payload }) => {
        state.loading = false
        // The payload is undefined if the thunk was rejected without `rejectWithValue`. The team
        // loaded before is kept, whereas failed invitations are emptied below.
        state.error = payload ?? null
      })
      .addCase(fetchUserInvitations.pending, (state) => {
        state.userInvitationsLoading = true
        state.userInvitationsError = null
      })
      .addCase(fetchUserInvitations.fulfilled, (state, { payload }) => {
        state.userInvitationsLoading = false
        state.userInvitations = payload
      })
      .addCase(fetchUserInvitations.rejected, (state, { payload }) => {
        state.userInvitationsLoading = false
        state.userInvitations = []
        state.userInvitationsError = payload ?? null
      })
      .addCase(detectTeamFeatures.fulfilled, (state, { payload: { endpoints, errors } }) => {
        // `myTeam` is false after a 404 and also after a failed probe. Only without an error does
        // it mean that the endpoint is missing, so a 500 or a timeout gives false here.
        state.apiNotFound = !endpoints.myTeam && !errors.myTeam
      }),
})
