import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'

/** A rider with one motorcycle, who invites the mechanic. */
async function riderFor(recipientEmail: string, bikeModel: string, canAddMaintenance: boolean) {
  await signUp()
  const { data } = await call('POST /motorcycles', { body: { bikeMake: 'KTM', bikeModel } })
  const id = data.data!.id
  await call('POST /sharing/invite', {
    body: {
      type: 'RIDER_TO_MECHANIC',
      recipientEmail,
      motorcycleIds: [id],
      permissions: { allowGarage: true, canAddMaintenance },
    },
  })
  return id
}

test('what was saved leaves the selection, so that a second try saves nothing twice', async () => {
  const email = `${crypto.randomUUID()}@example.com`
  const allowed = await riderFor(email, 'RC8', true)
  await riderFor(email, 'Duke', false)
  await signUp({ role: 'MECHANIC', email })
  const { data } = await call('GET /sharing/invitations')
  for (const { id } of data.invitations)
    await call('POST /sharing/invitations/:id/accept', { params: { id }, body: {} })

  await openApp('/shared/garage')
  await page.getByRole('button', { name: 'Select All' }).click()
  await page.getByRole('button', { name: 'Bulk Operation' }).click()
  await page.getByRole('button', { name: 'Save' }).click()
  await expect
    .element(page.getByRole('dialog').getByText(/KTM Duke • Mira Lang: You don't have/))
    .toBeVisible()
  await expect.element(page.getByText('Add Maintenance for 1 Motorcycle')).toBeVisible()

  await page.getByRole('button', { name: 'Save' }).click()
  await expect.element(page.getByRole('dialog').getByText(/KTM Duke/)).toBeVisible()
  const records = await call('GET /maintenance-records/motorcycle/:id', { params: { id: allowed } })
  expect(records.data.data).toHaveLength(1)
})
