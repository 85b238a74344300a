/*
 * Takes one sprint race from planning to result as a team manager. The team and the track are
 * created through the API, then the form collects the race, a target position and a guest rider,
 * and the phases are confirmed one after another. The target of 5 set in the form is what the
 * finishing position is measured against at the end.
 */
import { expect, test } from './journey'
import { drawnBrno } from './tracks'

test('a sprint race is planned, goes through its phases and beats its target', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const dialog = page.getByRole('dialog')
  const { token, csrfToken } = await signIn({ name: 'Ola Berg', role: 'TEAM_MANAGER' })
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  await page.request.post('/api/teams', { headers, data: { name: 'Night Shift' } })
  await page.request.post('/api/tracks', { headers, data: drawnBrno })

  await page.goto('/team/sprint-races')
  await expectAccessible()
  await button('Create First Sprint Race Strategy').click()
  await page.getByLabel('Race Name').fill('Sprint 1')
  await page.getByRole('combobox', { name: 'Track' }).selectOption({ index: 1 })
  await button('Number of Laps').click()
  await page.getByRole('textbox', { name: 'Number of Laps' }).fill('12')
  await expectAccessible()
  await button('Next').click()
  await page.getByLabel('Target Race Position').fill('5')
  await button('Next').click()

  await button('Add Rider').click()
  await dialog.getByLabel('Add temporary guest rider').click()
  // The guest form can be open together with the rider dialog, so two dialogs may match; `last()`
  // takes the later one.
  await dialog.last().getByLabel('Rider Name').fill('Sam Rivers')
  await dialog.last().getByRole('button', { name: 'Create Guest Rider' }).click()
  await dialog.getByRole('combobox', { name: 'Rider' }).selectOption('Sam Rivers')
  await dialog.getByLabel('Target Race Time').fill('2:08,5')
  await expectAccessible()
  await dialog.getByRole('button', { name: 'Add', exact: true }).click()
  await expectAccessible()
  await button('Next').click()
  await expectAccessible()
  await button('Create Sprint Race Strategy').click()

  await page.getByRole('link', { name: 'View Details' }).click()
  // 2:08,5 was typed as minutes, seconds and a decimal comma: 2 × 60 + 8.5 = 128.5 seconds.
  await expect(page.getByText('128.500s')).toBeVisible()
  await expectAccessible()
  const steps = ['Start Qualifying', 'Next: Grid Formation', 'Start Race', 'Complete Race']
  for (const step of steps) {
    await button(step).click()
    // Confirm is pressed twice, yet the race may move on by one phase: a second step would leave
    // the next button in `steps` missing.
    await dialog.getByRole('button', { name: 'Confirm' }).dblclick()
    await expect(dialog).toBeHidden()
  }
  await page.getByLabel('Actual Finish Position').fill('3')
  await button('Save Results').click()
  // Third place against a target of fifth: the lower number is the better result.
  await expect(page.getByText('Beat Target')).toBeVisible()
  await expectAccessible()
})
