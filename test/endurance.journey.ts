import { expect, test } from './journey'
import { drawnBrno } from './tracks'

test('a race is planned, ridden and looked back on', async ({ page, signIn, expectAccessible }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const dialog = page.getByRole('dialog')
  const { token, csrfToken } = await signIn({ name: 'Ola Berg', role: 'TEAM_MANAGER' })
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  await page.request.post('/api/teams', { headers, data: { name: 'Night Shift' } })
  await page.request.post('/api/tracks', { headers, data: drawnBrno })

  /** Types into a field for date and time, like a user. */
  async function enter(label: string, digits: string) {
    await page.getByRole('group', { name: label }).getByRole('spinbutton').first().click()
    await page.keyboard.type(digits)
  }

  await page.goto('/endurance-races/new')
  await page.getByLabel('Race Name').fill('Three hours of Brno')
  await page.getByLabel('Track', { exact: false }).first().selectOption('Brno (Czechia)')
  await enter('Event Date', '270620270800')
  await page.getByLabel('Total Duration').selectOption('3 hours')
  await expectAccessible()
  await button('Next').click()
  await page.getByLabel('Rider', { exact: false }).first().selectOption('Ola Berg')
  await page.getByLabel('Dry Lap Time').fill('2:10')
  await page.getByLabel('Stamina').fill('60')
  await page.getByLabel('Fuel Consumption').fill('12,5')
  await button('Add Rider/Motorcycle').click()
  await expectAccessible()
  await button('Next').click()
  await expectAccessible()
  await button('Next').click()
  await expectAccessible()
  await button('Create Race').click()

  await button('Calculate Stints').click()
  await dialog.getByRole('button', { name: 'Calculate' }).click()
  await expect(page.getByText('Race Timeline (3 stints, 2 pit stops)')).toBeVisible()
  await expectAccessible()
  await button('Approve Benchmark').click()
  await button('Start Race').click()
  const now = new Date()
  const parts = [now.getDate(), now.getMonth() + 1, now.getFullYear(), now.getHours(), 0]
  await enter('Actual Start Time', parts.map((part) => String(part).padStart(2, '0')).join(''))
  await dialog.getByRole('button', { name: 'Start Race' }).click()

  await expect(button(/START STINT/)).toBeVisible()
  await expectAccessible()
  await button(/START STINT/).dblclick()
  await button(/START PIT STOP/).click()
  await button(/END STINT/).click()
  await dialog.getByLabel('Final Lap Count').fill('27')
  await expectAccessible()
  await dialog.getByLabel('Best Lap Time').fill('2:09.4')
  await dialog.getByRole('button', { name: 'Save' }).click()
  await expect(dialog).toBeHidden()
  await button(/END PIT STOP/).click()
  await dialog.getByLabel('Refueling').check()
  await dialog.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText('After Stint 1')).toBeVisible()
  await expectAccessible()

  await page.goto(page.url().replace('live', 'analysis'))
  await expect(page.getByText('2:09.40').first()).toBeVisible()
  await expectAccessible()
})
