import { r6 } from './garage'
import { expect, test } from './journey'
import { newAccount } from './newAccount'

test.use({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true })

test('a rider lets a mechanic in, and out again', async ({
  page,
  signIn,
  baseURL,
  expectAccessible,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const name = `Jan ${crypto.randomUUID()}`
  const password = 'Paddock1'
  const { user: mechanic } = await newAccount({ name, role: 'MECHANIC' }, baseURL)
  const rider = await signIn({ name: 'Mira Lang' })
  const headers = { authorization: `Bearer ${rider.token}`, 'x-csrf-token': rider.csrfToken }
  await page.request.post('/api/motorcycles', { headers, data: r6 })
  const signInAs = async (email: string) => {
    await page.evaluate(() => localStorage.clear())
    await page.goto('/login')
    await page.getByLabel('Email').fill(email)
    await page.getByLabel('Password', { exact: true }).fill(password)
    await button('Sign In').click()
    await expect(page.getByRole('heading', { level: 1 })).toBeVisible()
  }

  await page.goto('/sharing')
  await expect(page.getByText('You are not sharing data')).toBeVisible()
  await expectAccessible()
  await button('Invite Mechanic').click()
  await page.getByLabel('Search by name or email').fill(name)
  await button(`${name} ${mechanic.email}`).click()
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
  await expect(page.getByText(`An invitation has been sent to ${mechanic.email}.`)).toBeVisible()
  await button('Close').click()
  await expect(page.getByText('Awaiting response...')).toBeVisible()
  await expectAccessible()

  await signInAs(mechanic.email)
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

  await signInAs(rider.user.email)
  await page.goto('/sharing')
  await button('Remove Access').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Remove Access' }).click()
  await expect(page.getByText('You are not sharing data')).toBeVisible()
  await signInAs(mechanic.email)
  await expectAccessible()
  await page.goto('/mechanic/riders')
  await page.getByRole('tab', { name: 'Ended Connections (1)' }).click()
  await expect(page.getByText('This rider has ended the sharing connection')).toBeVisible()
  await expectAccessible()
})
