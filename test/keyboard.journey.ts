/*
 * Walks through two tasks with the keyboard alone: planning a track session, then recording and
 * deleting a service. The API first seeds a motorcycle with a setup, a track, an older service and
 * a spare part, so that the forms have something to offer. `reach` tabs to a control and `follow`
 * also presses Enter; both go through `press`, which checks that the focus stays in view. Steps
 * build on each other, since tabbing starts wherever the last step left the focus.
 */
import type { Locator } from '@playwright/test'
import { r6, sheet } from './garage'
import { expect, test } from './journey'
import { brno } from './tracks'

test('a rider without a mouse enters a ride and a service, and takes the service back', async ({
  page,
  signIn,
}) => {
  const button = (name: string) => page.getByRole('button', { name })
  const heading = (name: string) => page.getByRole('heading', { name, level: 1, exact: true })
  const { token, csrfToken } = await signIn()
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  const add = async (path: string, data: object) =>
    (await (await page.request.post(`/api${path}`, { headers, data })).json()).data?.id
  const motorcycleId = await add('/motorcycles', r6)
  await add('/setups', { ...sheet, motorcycleId })
  await add('/tracks', brno)
  await add('/maintenance-records', { motorcycleId, type: 'BRAKE_SERVICE', date: '2026-03-01' })
  await add('/spare-parts', { name: 'Engine oil, 1 l', category: 'FLUIDS_CHEMICALS', quantity: 5 })

  /** The focus is somewhere, and one sees where. */
  async function press(key: string) {
    await page.keyboard.press(key)
    await expect(page.locator(':focus')).toBeInViewport()
  }
  async function reach(control: Locator) {
    // Waits for the control first, so that no Tab is spent while the page is still loading.
    await expect(control.first()).toBeVisible()
    const isReached = () => control.first().evaluate((own) => own === document.activeElement)
    // Presses nothing if the control already has the focus. The limit of 60 ends the search for a
    // control outside the tab order, and the check below then fails.
    for (let stops = 0; stops < 60 && !(await isReached()); stops++) await press('Tab')
    await expect(control.first()).toBeFocused()
  }
  async function follow(control: Locator) {
    await reach(control)
    await press('Enter')
  }

  await page.goto('/dashboard')
  await follow(button('Racing'))
  await follow(button('Sessions'))
  await follow(button('Manual Sessions'))
  await expect(heading('My Sessions')).toBeFocused()
  await expect(page).toHaveTitle('My Sessions · Dovezido')
  await follow(button('Add New Session'))
  await expect(heading('New Track Session')).toBeFocused()
  await reach(page.getByLabel('Track'))
  await page.keyboard.type('Brno')
  await follow(button('Next'))
  await reach(page.getByLabel('Setup'))
  await page.keyboard.type('Brno')
  await follow(button('Next'))
  await reach(page.getByLabel('Timed Laps'))
  await page.keyboard.type('11')
  await follow(button('Next'))
  await follow(button('Create Session'))
  await expect(heading('My Sessions')).toBeFocused()
  await follow(page.getByRole('link', { name: /^View Details .*Brno/ }))
  await expect(heading('Brno').first()).toBeFocused()
  await page.goBack()
  // Going back has to return the rider to the link that was followed, not to the top of the page.
  await expect(page.getByRole('link', { name: /^View Details .*Brno/ })).toBeFocused()

  await page.goto('/maintenance')
  await follow(page.getByRole('link', { name: 'Skip the menu' }))
  await expect(heading('Maintenance')).toBeFocused()
  await follow(button('Add Record'))
  const dialog = page.getByRole('dialog')
  await reach(dialog.getByLabel('Add Spare Part'))
  await page.keyboard.type('oil')
  // The arrow key needs a list to move in, so the option must be there first.
  await expect(page.getByRole('option', { name: 'Engine oil' })).toBeVisible()
  await press('ArrowDown')
  await press('Enter')
  // Looks inside the dialog, because the button that opened it has the same name.
  await follow(dialog.getByRole('button', { name: 'Add Record' }))
  await expect(dialog).toBeHidden()
  await expect(button('Add Record')).toBeFocused()
  await follow(button('Delete'))
  // No type was chosen above, so this text tells the new record from the seeded brake service.
  await expect(dialog).toContainText('General Service')
  await follow(dialog.getByRole('button', { name: 'Delete' }))
  // The deleted record took its button with it, so the focus moves to the record that is left.
  await expect(button('View 1 Mar 2026 Brake Service')).toBeFocused()
})
