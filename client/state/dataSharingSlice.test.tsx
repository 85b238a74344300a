/*
 * Drives the sharing actions with new accounts and reads the results from the store. invite builds
 * the common start: it creates both people, gives the rider a motorcycle, sends the invitation and
 * signs in the recipient, so the tests act as whoever answers. There is one session at a time, so
 * switchTo has to precede the requests of another person. The last test replaces the server's
 * replies with fixed failures.
 */
import { expect, test } from 'vitest'
import { call } from '@/client/api/call'
import { fetchUserProfile, openSession } from '@/client/api/session'
import type { SharingPermissionFlags } from '@/contract/sharing'
import { r6 } from '@/test/garage'
import { intercept } from '@/test/intercept'
import { type Account, newAccount } from '@/test/newAccount'
import {
  acceptInvitation,
  archiveRider,
  deletePermission,
  fetchMechanicPermissions,
  fetchReceivedInvitations,
  fetchRiderPermissions,
  fetchSentInvitations,
  rejectInvitation,
  sendInvitation,
  unarchiveRider,
  updatePermissionSettings,
  updateSharedMotorcycles,
} from './sharingActions'
import { store } from './store'

const sharing = () => store.getState().dataSharing

async function switchTo({ token, user }: Account) {
  openSession(token, user)
  await fetchUserProfile() // as on every page load: it also fetches the CSRF token
}

/** Creates an invitation between a rider and a mechanic, and signs in its recipient. */
async function invite(type: 'RIDER_TO_MECHANIC' | 'MECHANIC_TO_RIDER') {
  const people = { rider: await newAccount(), mechanic: await newAccount({ role: 'MECHANIC' }) }
  const isFromRider = type === 'RIDER_TO_MECHANIC'
  const sender = isFromRider ? people.rider : people.mechanic
  const recipient = isFromRider ? people.mechanic : people.rider
  // The motorcycle has to belong to the rider, so it is created in the rider's session, whoever
  // sends the invitation.
  await switchTo(people.rider)
  const motorcycle = (await call('POST /motorcycles', { body: r6 })).data.data!
  await switchTo(sender)
  const draft = { recipientEmail: recipient.user.email, type }
  const { id } = await store.dispatch(sendInvitation(draft)).unwrap()
  await store.dispatch(sendInvitation(draft)) // sending it twice creates one invitation
  // The second reply carries the same id, so it replaces the entry and the length stays 1.
  expect(sharing().sentInvitations).toHaveLength(1)

  await switchTo(recipient)
  // What the sender's session had in the store must be gone for the next user.
  expect(sharing().sentInvitations).toEqual([])
  await store.dispatch(fetchReceivedInvitations())
  expect(sharing().receivedInvitations).toMatchObject([{ id }])
  // a rider who accepts also says which motorcycles are shared
  const motorcycleIds = isFromRider ? undefined : [motorcycle.id]
  return { ...people, answer: { invitationId: id, motorcycleIds } }
}

// The numbers are the expected lengths of riderPermissions and mechanicPermissions: a mechanic who
// accepts has 0 and 1, a rider 1 and 0.
test.each([
  ['RIDER_TO_MECHANIC', 0, 1],
  ['MECHANIC_TO_RIDER', 1, 0],
] as const)('%s: the grant joins the list of whoever accepts', async (type, given, received) => {
  const { answer } = await invite(type)
  await store.dispatch(acceptInvitation(answer)).unwrap()
  expect(sharing().riderPermissions).toHaveLength(given)
  expect(sharing().mechanicPermissions).toHaveLength(received)
  expect(sharing().receivedInvitations).toEqual([])
})

test.each([
  ['accepted', 'This invitation is no longer open'],
  ['rejected', null],
])('taken back before it is %s, an invitation leaves the list', async (answered, error) => {
  const { answer, rider } = await invite('RIDER_TO_MECHANIC')
  const headers = { authorization: `Bearer ${rider.token}`, 'x-csrf-token': rider.csrfToken }
  // Sent with plain fetch and the rider's own headers, because the open session is the mechanic's
  // and his store must not learn of the withdrawal.
  await fetch(`/api/sharing/invitations/${answer.invitationId}`, { method: 'DELETE', headers })
  // Accepting is refused and leaves an error, yet the entry goes; rejecting counts as done, so the
  // error stays null.
  if (answered === 'accepted') await store.dispatch(acceptInvitation(answer))
  else await store.dispatch(rejectInvitation(answer.invitationId))
  expect(sharing()).toMatchObject({ receivedInvitations: [], mechanicPermissions: [], error })
})

test('a rider changes and ends what she grants', async () => {
  const { answer } = await invite('MECHANIC_TO_RIDER')
  const { id: permissionId, permissions } = await store.dispatch(acceptInvitation(answer)).unwrap()
  // One flag is inverted, so the settings differ from those granted and a missing update would be
  // noticed.
  const settings: SharingPermissionFlags = { ...permissions, allowEvents: !permissions.allowEvents }
  await store.dispatch(updatePermissionSettings({ permissionId, settings }))
  expect(sharing().riderPermissions).toMatchObject([{ permissions: settings }])

  // somebody else's motorcycle
  const motorcycleIds = [crypto.randomUUID()]
  const change = store.dispatch(updateSharedMotorcycles({ permissionId, motorcycleIds }))
  await expect(change.unwrap()).rejects.toBe('You can share only your own motorcycles')
  expect(sharing()).toMatchObject({ loading: false, error: expect.stringContaining('your own') })

  await store.dispatch(deletePermission(permissionId))
  // The refused change left an error in the store; the start of the deletion has cleared it.
  expect(sharing()).toMatchObject({ riderPermissions: [], error: null })
  // Reading again shows that the grant is gone on the server too, not just in the store.
  await store.dispatch(fetchRiderPermissions())
  expect(sharing().riderPermissions).toEqual([])
})

test('a mechanic puts a rider aside and takes him back', async () => {
  const { answer, rider } = await invite('RIDER_TO_MECHANIC')
  await store.dispatch(acceptInvitation(answer))
  await store.dispatch(archiveRider(rider.user.id))
  // Kept from before the second read, so that the loop can compare the locally patched list and
  // the server's list with the same expectation.
  const patched = sharing().mechanicPermissions
  await store.dispatch(fetchMechanicPermissions())
  for (const list of [patched, sharing().mechanicPermissions])
    expect(list).toMatchObject([{ isArchived: true, archivedAt: expect.any(String) }])

  await store.dispatch(unarchiveRider(rider.user.id))
  expect(sharing().mechanicPermissions[0]).toMatchObject({ isArchived: false })
  expect(sharing().mechanicPermissions[0]?.archivedAt).toBeUndefined()

  // An unknown rider gives an error, and the one who was taken back stays as he is.
  await store.dispatch(archiveRider('nobody he knows'))
  expect(sharing()).toMatchObject({ loading: false, error: expect.any(String) })
  expect(sharing().mechanicPermissions[0]).toMatchObject({ isArchived: false })
})

test.each([
  [500, 'Failed to fetch sent invitations'],
  [503, 'Back at noon'],
])('a server that fails with %i leaves the lists and says "%s"', async (status, text) => {
  intercept(() => Response.json({ message: text }, { status }))
  // The store replaces its state and does not modify it, so this remains the earlier snapshot.
  const before = sharing()
  await store.dispatch(fetchSentInvitations())
  expect(sharing()).toEqual({
    ...before,
    error: text,
    loading: false,
    isReadFailure: true,
  })
})
