/*
 * Wraps the data-sharing requests in thunks whose pending, fulfilled and rejected actions the
 * reducers can follow. The thunks are built by `action`, which supplies the type prefix and the
 * error text, on top of `serverAction`, which turns a late reply into a rejection once the
 * signed-in user has changed. A thunk resolves with what a list needs for its update: the loaded
 * or changed data, or the id it was given. Accepting, archiving and unarchiving also invalidate
 * the rider list in the query cache, because that list is kept outside the store.
 */
import { createAction } from '@reduxjs/toolkit'
import { selectUser } from '@/client/api/authSlice'
import { accepted, call, deleted } from '@/client/api/call'
import type { Answer } from '@/client/api/send'
import { i18n } from '@/client/i18n/i18n'
import { serverMessage } from '@/client/ui/loading/failureText'
import type {
  SharingInvitationDraft,
  SharingPermission,
  SharingPermissionFlags,
} from '@/contract/sharing'
import { queryClient } from './queryClient'
import { serverAction } from './serverAction'

/**
 * The name serves twice: 'archiveRider' becomes the action type `dataSharing/archiveRider` and the
 * translation key `dataSharing:failed.archiveRider`. Renaming a thunk therefore also needs a new
 * key in the translations. A message from the server wins over both the translation and `fixed`.
 * The text is looked up when the failure happens, so it follows the language chosen by then.
 */
const action = <Result, Argument = void>(
  name: string,
  fixed: string,
  run: Parameters<typeof serverAction<Result, Argument>>[1],
) =>
  serverAction(
    `dataSharing/${name}`,
    run,
    (failure) => serverMessage(failure) ?? i18n.t(`dataSharing:failed.${name}`, fixed),
  )

const done = <Reply>(answer: Answer<Reply>) => accepted(answer, '')

/** Invalidates the list of riders whom a mechanic can select. */
const staleRiders = () => queryClient.invalidateQueries({ queryKey: ['accessible-riders'] })

/**
 * A reply without a list gives an empty array, so the payload of the fulfilled action is never
 * undefined.
 */
export const fetchRiderPermissions = action(
  'fetchRiderPermissions',
  'Failed to fetch rider permissions',
  async () => (await call('GET /sharing/permissions/rider')).data.permissions ?? [],
)

export const fetchMechanicPermissions = action(
  'fetchMechanicPermissions',
  'Failed to fetch mechanic permissions',
  async () => {
    // `as const` keeps the type at the literal 'true'; without it, the property would widen to
    // `string`.
    const query = { includeArchived: 'true' } as const
    return (await call('GET /sharing/permissions/mechanic', { query })).data.permissions ?? []
  },
)

export const fetchReceivedInvitations = action(
  'fetchReceivedInvitations',
  'Failed to fetch received invitations',
  async () => (await call('GET /sharing/invitations')).data.invitations ?? [],
)

export const fetchSentInvitations = action(
  'fetchSentInvitations',
  'Failed to fetch sent invitations',
  async () => (await call('GET /sharing/sent-invitations')).data.invitations ?? [],
)

export const sendInvitation = action(
  'sendInvitation',
  'Failed to send invitation',
  async (body: SharingInvitationDraft) =>
    done(await call('POST /sharing/invite', { body })).invitation,
)

/** Adds a new permission to the list of the signed-in user. */
export const grantReceived = createAction<{
  /**
   * A permission has a rider and a mechanic, so the record itself does not say which list it
   * belongs to.
   */
  side: 'riderPermissions' | 'mechanicPermissions'
  permission: SharingPermission
}>('dataSharing/grantReceived')

export const acceptInvitation = action(
  'acceptInvitation',
  'Failed to accept invitation',
  async (
    { invitationId: id, ...body }: { invitationId: string; motorcycleIds?: string[] },
    { dispatch, getState },
  ) => {
    // The invitation's id goes into the path and the rest into the body: { invitationId: 'a',
    // motorcycleIds: ['b'] } posts { motorcycleIds: ['b'] } to the address for 'a'.
    const answer = await call('POST /sharing/invitations/:id/accept', { params: { id }, body })
    const { sharingPermission: permission } = done(answer)
    if (permission) {
      // Either party may be the one who accepts. If the mechanic in the permission is the
      // signed-in user, the entry belongs to `mechanicPermissions`, otherwise to
      // `riderPermissions`. The dispatch below happens inside the thunk, so the list receives the
      // entry before the fulfilled action arrives.
      const isMechanic = permission.mechanic.id === selectUser(getState())?.id
      const side = isMechanic ? 'mechanicPermissions' : 'riderPermissions'
      dispatch(grantReceived({ side, permission }))
      // Not awaited, so that accepting does not have to wait until the riders have been fetched
      // again.
      void staleRiders()
    }
    return permission
  },
)

export const rejectInvitation = action(
  'rejectInvitation',
  'Failed to reject invitation',
  async (id: string) => {
    deleted(await call('POST /sharing/invitations/:id/reject', { params: { id } }), '')
    // The payload is the id that was passed in, which is enough for a reducer to find the entry.
    return id
  },
)

export const cancelInvitation = action(
  'cancelInvitation',
  'Failed to cancel invitation',
  async (id: string) => {
    deleted(await call('DELETE /sharing/invitations/:id', { params: { id } }), '')
    return id
  },
)

export const updatePermissionSettings = action(
  'updatePermissionSettings',
  'Failed to update permission settings',
  async ({
    permissionId,
    settings: body,
  }: {
    permissionId: string
    settings: Partial<SharingPermissionFlags>
  }) => {
    const params = { id: permissionId }
    const { permission } = done(
      await call('PUT /sharing/permissions/:id/settings', { params, body }),
    )
    // Only some of the flags may have been sent, so the settings are taken from the reply and not
    // from the request.
    return { permissionId, settings: permission.permissions }
  },
)

export const updateSharedMotorcycles = action(
  'updateSharedMotorcycles',
  'Failed to update shared motorcycles',
  async ({ permissionId, ...body }: { permissionId: string; motorcycleIds: string[] }) => {
    const params = { id: permissionId }
    const { permission } = done(
      await call('PUT /sharing/permissions/:id/motorcycles', { params, body }),
    )
    return { permissionId, motorcycles: permission.motorcycles }
  },
)

export const deletePermission = action(
  'deletePermission',
  'Failed to delete permission',
  async (id: string) => {
    deleted(await call('DELETE /sharing/permissions/:id', { params: { id } }), '')
    return id
  },
)

/**
 * Takes the id of the rider, unlike `deletePermission`, which takes the id of the permission.
 */
export const archiveRider = action(
  'archiveRider',
  'Failed to archive rider',
  async (riderId: string) => {
    done(await call('POST /sharing/permissions/archive/:riderId', { params: { riderId } }))
    void staleRiders()
    return riderId
  },
)

export const unarchiveRider = action(
  'unarchiveRider',
  'Failed to unarchive rider',
  async (riderId: string) => {
    done(await call('POST /sharing/permissions/unarchive/:riderId', { params: { riderId } }))
    void staleRiders()
    return riderId
  },
)
