/*
 * Keeps the lists of sharing permissions and invitations up to date by applying the outcome of the
 * sharing actions. A finished fetch replaces a whole list, while a finished write patches or
 * removes single records without another read. A matcher then sets loading and error for the
 * actions with the slice's prefix; Redux Toolkit runs matchers after the cases, so the lists have
 * already changed by then. Most components of the state are reached through the selectors at the
 * end.
 */
import { createSlice, isPending, isRejected } from '@reduxjs/toolkit'
import { Refused } from '@/client/api/call'
import type { SharingInvitation, SharingPermission } from '@/contract/sharing'
import * as actions from './sharingActions'

type DataSharingState = {
  /** Permissions that the signed-in rider has granted. */
  riderPermissions: SharingPermission[]
  /** Permissions that the signed-in mechanic has received, including those of archived riders. */
  mechanicPermissions: SharingPermission[]
  /**
   * Invitations sent to the signed-in user; an entry leaves once it is accepted, rejected or found
   * to be withdrawn.
   */
  receivedInvitations: SharingInvitation[]
  sentInvitations: SharingInvitation[]
  /**
   * Follows the latest action of this slice: true after a pending one, false after a settled one.
   */
  loading: boolean
  error: string | null
  /**
   * Whether `error` comes from loading a list. Such an error is shown in place of the list; the
   * rest of the screen keeps working.
   */
  isReadFailure: boolean
}

const initialState: DataSharingState = {
  riderPermissions: [],
  mechanicPermissions: [],
  receivedInvitations: [],
  sentInvitations: [],
  loading: false,
  error: null,
  isReadFailure: false,
}

const without = <Item extends { id: string }>(list: Item[], id: string) =>
  list.filter((item) => item.id !== id)

/**
 * Adds a record, or replaces the one with the same id: the server answers a repeated invitation
 * with the existing record.
 */
function put<Item extends { id: string }>(list: Item[], item: Item) {
  const place = list.findIndex(({ id }) => id === item.id)
  if (place < 0) list.push(item)
  else list[place] = item
}

/**
 * Looks in both lists because the caller knows only the permission id. Fields that are not named
 * in the changes keep their values, and an unknown id changes nothing.
 */
function change(state: DataSharingState, id: string, changes: Partial<SharingPermission>) {
  for (const list of [state.riderPermissions, state.mechanicPermissions]) {
    const permission = list.find((one) => one.id === id)
    if (permission) Object.assign(permission, changes)
  }
}

/**
 * The date decides both fields: with one the rider is archived, without one isArchived becomes
 * false and archivedAt undefined. The search goes by the rider's id, not the permission's, because
 * that is what the actions carry.
 */
function archive(state: DataSharingState, riderId: string, archivedAt?: string) {
  const permission = state.mechanicPermissions.find(({ rider }) => rider.id === riderId)
  if (permission) Object.assign(permission, { isArchived: !!archivedAt, archivedAt })
}

/**
 * A read is recognised by its type alone, so an action that loads a list needs a name starting
 * with "fetch" for its error to count as a read failure.
 */
const isRead = ({ type }: { type: string }) => type.startsWith('dataSharing/fetch')
const isOurs = ({ type }: { type: string }) => type.startsWith('dataSharing/')

export const dataSharingSlice = createSlice({
  name: 'dataSharing',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(actions.fetchRiderPermissions.fulfilled, (state, { payload }) => {
        state.riderPermissions = payload
      })
      .addCase(actions.fetchMechanicPermissions.fulfilled, (state, { payload }) => {
        state.mechanicPermissions = payload
      })
      .addCase(actions.fetchReceivedInvitations.fulfilled, (state, { payload }) => {
        state.receivedInvitations = payload
      })
      .addCase(actions.fetchSentInvitations.fulfilled, (state, { payload }) => {
        state.sentInvitations = payload
      })
      .addCase(actions.sendInvitation.fulfilled, (state, { payload }) => {
        // The action can succeed without an invitation in its payload, and the list then stays as
        // it is.
        if (payload) put(state.sentInvitations, payload)
      })
      .addCase(actions.grantReceived, (state, { payload: { side, permission } }) => {
        // side names the list in the state, so one case serves riders and mechanics alike.
        put(state[side], permission)
      })
      .addCase(actions.acceptInvitation.fulfilled, (state, { meta }) => {
        // The payload is the new permission, so the id of the invitation comes from the argument
        // of the dispatch.
        state.receivedInvitations = without(state.receivedInvitations, meta.arg.invitationId)
      })
      .addCase(actions.acceptInvitation.rejected, (state, { meta }) => {
        // Only a refusal with status 404 means that the invitation is gone. After another failure,
        // such as a lost connection, the entry stays and can be answered again.
        const isWithdrawn =
          'failure' in meta && meta.failure instanceof Refused && meta.failure.status === 404
        if (isWithdrawn)
          state.receivedInvitations = without(state.receivedInvitations, meta.arg.invitationId)
      })
      .addCase(actions.rejectInvitation.fulfilled, (state, { payload }) => {
        state.receivedInvitations = without(state.receivedInvitations, payload)
      })
      .addCase(actions.cancelInvitation.fulfilled, (state, { payload }) => {
        state.sentInvitations = without(state.sentInvitations, payload)
      })
      .addCase(actions.updatePermissionSettings.fulfilled, (state, { payload }) => {
        change(state, payload.permissionId, { permissions: payload.settings })
      })
      .addCase(actions.updateSharedMotorcycles.fulfilled, (state, { payload }) => {
        change(state, payload.permissionId, { motorcycles: payload.motorcycles })
      })
      .addCase(actions.deletePermission.fulfilled, (state, { payload }) => {
        // The id does not tell on which side the permission is listed, so both lists are filtered.
        state.riderPermissions = without(state.riderPermissions, payload)
        state.mechanicPermissions = without(state.mechanicPermissions, payload)
      })
      .addCase(actions.archiveRider.fulfilled, (state, { payload }) => {
        // The payload is just the rider's id, so the time comes from this device until the list is
        // fetched again.
        archive(state, payload, new Date().toISOString())
      })
      .addCase(actions.unarchiveRider.fulfilled, (state, { payload }) => {
        archive(state, payload)
      })
      .addMatcher(isOurs, (state, action) => {
        state.loading = isPending(action)
        if (isPending(action)) state.error = null
        if (!isRejected(action)) return
        state.error = String(action.payload)
        // Set only together with an error and not cleared with it, so it has a meaning only while
        // error is not null.
        state.isReadFailure = isRead(action)
      }),
})

/**
 * The selectors ask only for the part of the state they read, so they work with any state that
 * contains this slice.
 */
type WithSharing = { dataSharing: DataSharingState }
export const selectRiderPermissions = ({ dataSharing }: WithSharing) => dataSharing.riderPermissions
export const selectMechanicPermissions = ({ dataSharing }: WithSharing) =>
  dataSharing.mechanicPermissions
export const selectReceivedInvitations = ({ dataSharing }: WithSharing) =>
  dataSharing.receivedInvitations
export const selectSentInvitations = ({ dataSharing }: WithSharing) => dataSharing.sentInvitations
export const selectSharingLoading = ({ dataSharing }: WithSharing) => dataSharing.loading
export const selectSharingError = ({ dataSharing }: WithSharing) => dataSharing.error
/** The error of the last refused write; errors from loading a list are not included. */
export const selectSharingRefusal = ({ dataSharing }: WithSharing) =>
  dataSharing.isReadFailure ? null : dataSharing.error
