import { r6 } from './garage'
import { expect, test } from './journey'

test.use({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true })

test('a rider lets a mechanic in, and out again', async ({
  page,
  signIn,
  switchTo,
  expectAccessible,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const name = `Jan ${crypto.randomUUID()}`
  const mechanic = await signIn({ name, role: 'MECHANIC' })
  const { email } = mechanic.user
  const rider = await signIn({ name: 'Mira Lang' })
  const headers = { authorization: `Bearer ${rider.token}`, 'x-csrf-token': rider.csrfToken }
  await page.request.post('/api/motorcycles', { headers, data: r6 })

  await page.goto('/sharing')
  await expect(page.getByText('You are not sharing data')).toBeVisible()
  await expectAccessible()
  await button('Invite Mechanic').click()
  await page.getByLabel('Search by name or email').fill(name)
  await button(`${name} ${email}`).click()
  await expectAccessible()
  await button('Next').click()
  await page.getByRole('checkbox', { name: 'Yamaha YZF-R6' }).click()
  await expectAccessible()
  await button('Next').click()
  await page.getByRole('radio', { name: 'Maintenance' }).click()
  await expectAccessible()
  await button('Next').click()
  await expectAccessible()
  await button('Finish').dblclick()
  await expect(page.getByText(`An invitation has been sent to ${email}.`)).toBeVisible()
  await button('Close').click()
  await expect(page.getByText('Awaiting response...')).toBeVisible()
  await expectAccessible()

  await switchTo(mechanic)
  await page.goto('/dashboard')
  await expectAccessible()
  await page.getByRole('link', { name: 'Pending Invitations' }).click()
  await page.getByRole('tab', { name: 'Invitations' }).click()
  await expectAccessible()
  await button('Accept').click()
  await expect(page.getByText('Invitation accepted')).toBeVisible()
  await page.goto('/mechanic/riders')
  await expect(page.getByRole('heading', { name: 'Mira Lang' })).toBeVisible()
  await expectAccessible()
  await page.getByRole('link', { name: 'Manage' }).click()
  for (const tab of ['My Motorcycles', 'Setups', 'Sessions', 'Checklists', 'Overview']) {
    await page.getByRole('tab', { name: tab }).click()
    await expect(page.locator('[aria-busy=true]')).toHaveCount(0)
    await expectAccessible()
  }

  await switchTo(rider)
  await page.goto('/sharing')
  await button('Remove Access').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Remove Access' }).click()
  await expect(page.getByText('You are not sharing data')).toBeVisible()
  await switchTo(mechanic)
  await page.goto('/mechanic/riders')
  await page.getByRole('tab', { name: 'Ended Connections (1)' }).click()
  await expect(page.getByText('This rider has ended the sharing connection')).toBeVisible()
  await expectAccessible()
})
