/*
 * Runs the bulk dialog in a real browser against the API, with one save that succeeds and one that
 * is refused. Three riders share a motorcycle with the same mechanic, the third without the right
 * to add maintenance. One permission is withdrawn while the dialog is open, so the page still
 * offers a motorcycle that the server no longer accepts.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { openSession } from '@/client/api/session'
import { newAccount } from '@/test/newAccount'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'

/** Creates a rider with one motorcycle who shares it with the mechanic. */
async function riderFor(recipientEmail: string, bikeModel: string, canAddMaintenance = true) {
  const { user, token, csrfToken } = await newAccount()
  // The calls below run as this rider, so the session has to be opened first. Each further rider
  // replaces the previous session.
  openSession(token, user)
  const { data } = await call('POST /motorcycles', { body: { bikeMake: 'KTM', bikeModel } })
  const motorcycleId = data.data!.id
  const { invitation } = (
    await call('POST /sharing/invite', {
      body: {
        type: 'RIDER_TO_MECHANIC',
        recipientEmail,
        motorcycleIds: [motorcycleId],
        permissions: { allowGarage: true, canAddMaintenance },
      },
    })
  ).data
  // Kept for takeBack, which runs when the mechanic is signed in and so must carry the rider's own
  // credentials instead of using the current session.
  const headers = {
    authorization: `Bearer ${token}`,
    'x-csrf-token': csrfToken,
    'content-type': 'application/json',
  }
  const takeBack = () =>
    fetch(`/api/sharing/permissions/${invitation.id}/settings`, {
      method: 'PUT',
      headers,
      body: '{"canAddMaintenance":false}',
    })
  return { motorcycleId, takeBack }
}

test('what was saved leaves the selection, so that a second try saves nothing twice', async () => {
  // A random address keeps the invitations of repeated runs apart. They are sent before the
  // mechanic signs up with it.
  const email = `${crypto.randomUUID()}@example.com`
  const { motorcycleId: id } = await riderFor(email, 'RC8')
  const { takeBack } = await riderFor(email, 'Duke')
  await riderFor(email, 'Freeride', false)
  await signUp({ role: 'MECHANIC', email })
  const { data } = await call('GET /sharing/invitations')
  for (const { id } of data.invitations)
    await call('POST /sharing/invitations/:id/accept', { params: { id }, body: {} })

  await openApp('/shared/garage')
  await expect.element(page.getByRole('heading', { name: 'KTM Freeride' })).toBeVisible()
  await page.getByRole('button', { name: 'Select All' }).click()
  await expect.element(page.getByText('2 selected')).toBeVisible() // the third is read-only
  await page.getByRole('button', { name: 'Bulk Operation' }).click()
  // Has to happen after the selection and before saving; earlier, a refetch could already have
  // removed the Duke from the selection.
  await takeBack()
  await page.getByRole('button', { name: 'Save' }).click()
  await expect
    .element(page.getByRole('dialog').getByText(/KTM Duke • Mira Lang: You don't have/))
    .toBeVisible()
  // Exactly one record proves that the RC8 was saved although the request for the Duke failed.
  const records = await call('GET /maintenance-records/motorcycle/:id', { params: { id } })
  expect(records.data.data).toHaveLength(1)
  await expect.element(page.getByRole('button', { name: 'Save' })).toBeDisabled() // no motorcycle is left
})
