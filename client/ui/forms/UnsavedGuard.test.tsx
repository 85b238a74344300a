/*
 * Checks in a real browser that leaving a changed form asks first, and that typed text comes back
 * after the session or the page was lost. Except for one small form built here, the tests open the
 * whole app at an address, act as a user would and then look at the path, the question and the
 * fields. Where a form must come back, the app is unmounted and opened again, so the text can only
 * come from what was stored before the unmount.
 */
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { selectUser } from '@/client/api/authSlice'
import { closeSession, openSession } from '@/client/api/session'
import { stored } from '@/client/api/stored'
import { store } from '@/client/state/store'
import { openApp } from '@/test/openApp'
import { openPart } from '@/test/openPart'
import { ResponsiveDialog } from '../dialogs/ResponsiveDialog'
import { BackButton } from '../screen/BackButton'
import { useDirtyCheck, useUnsavedChanges } from './unsavedChanges'

const button = (name: string) => page.getByRole('button', { name, exact: true })
const question = page.getByRole('dialog', { name: 'Discard changes?' })
const address = () => location.pathname

/** Whether the browser would ask before the page is closed or loaded again. */
function asksOnUnload() {
  // Without `cancelable`, `preventDefault` would have no effect and the result would always be
  // false. `dispatchEvent` runs the listeners before it returns, so their answer can be read on
  // the next line.
  const event = new Event('beforeunload', { cancelable: true })
  window.dispatchEvent(event)
  return event.defaultPrevented
}

// Each row holds a name, a way to leave and, if leaving does not lead back to the list, the
// expected path. The first two rows omit it and get `/motorcycles`, where the form was opened.
test.each([
  ['the phone’s back button', () => history.back()],
  ['the back arrow', () => button('Back').first().click()],
  ['the menu', () => button('Dashboard').click(), '/dashboard'],
  ['Logout', () => button('Logout').click(), '/login'],
])('%s asks before unsaved changes are discarded', async (_, goAway, goal = '/motorcycles') => {
  await openApp('/motorcycles', { as: 'rider' })
  await button('Add Your First Motorcycle').click()
  await expect.element(page.getByLabelText('Make')).toBeVisible()
  expect(asksOnUnload()).toBe(false)
  await page.getByLabelText('Make').fill('Norvik')
  await page.getByLabelText('Model').fill('R6')
  await button('Next').click()
  expect(asksOnUnload()).toBe(true)

  // The first attempt is cancelled and must change neither the path nor the entries, the second
  // one is confirmed. `history.back()` changes the address before the question appears, so here
  // the path also shows that this was reverted.
  await goAway()
  await question.getByRole('button', { name: 'Cancel' }).click()
  await expect.element(question).not.toBeInTheDocument()
  expect(address()).toBe('/motorcycles/new')
  // The last "Back" belongs to the wizard, the first one is the arrow of the screen. It returns to
  // the previous step within the same path, so nothing is asked.
  await button('Back').last().click()
  await expect.element(page.getByLabelText('Make')).toHaveValue('Norvik')

  await goAway()
  await question.getByRole('button', { name: 'Discard' }).click()
  await expect.poll(address).toBe(goal)
  await expect.element(question).not.toBeInTheDocument()
})

test('leaving a saved or unchanged form does not ask', async () => {
  await openApp('/setups', { as: 'rider' })
  await button('Add Setup').click()
  await page.getByRole('link', { name: /motorcycle/i }).click()
  await expect.poll(address).toBe('/motorcycles/new')
  history.back()
  await expect.poll(address).toBe('/setups')

  await button('Add Setup').click()
  await page.getByLabelText('Setup Name').fill('Wet')
  await page.getByRole('link', { name: /motorcycle/i }).click() // the form is stored in the meantime
  await page.getByLabelText('Make').fill('Norvik')
  await page.getByLabelText('Model').fill('R6')
  await button('Next').click()
  await button('Next').click()
  await button('Add Motorcycle').click()
  await expect.poll(address).toBe('/setups') // back to the form that needed the motorcycle
  await expect.element(question).not.toBeInTheDocument()
})

/** A form that is changed by a button instead of typing, and a dialog without a form. */
function Laps() {
  // `laps` has no input, and `setValue` is called below without `shouldDirty`, so the change shows
  // only in the form's values.
  const form = useForm({ defaultValues: { laps: [] as string[] } })
  useUnsavedChanges(useDirtyCheck(form).isChanged)
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <BackButton />
      <button onClick={() => form.setValue('laps', ['1:44.871'])}>Add Lap</button>
      <button onClick={() => setOpen(true)}>Open</button>
      <ResponsiveDialog open={isOpen} onClose={() => setOpen(false)} title="Details">
        Nothing to enter
      </ResponsiveDialog>
    </>
  )
}

test('closing a dialog over a changed form does not ask, but leaving the form does', async () => {
  await openPart(<Laps />, ['/sessions/new'])
  await button('Add Lap').click()
  await button('Open').click()
  await button('close').click()
  // The locator has no name, so it would also find the question: this proves both that the dialog
  // has closed and that nothing was asked.
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  await button('Back').click()
  await expect.element(question).toBeVisible()
})

test('after an expired session, a form is restored for the same user, but not for others', async () => {
  const { unmount } = await openApp('/tracks/new', { as: 'rider' })
  const name = page.getByLabelText('Track Name')
  await name.fill('Brno')
  // Read while the session is still open, because the same user is signed in again with them
  // below.
  const [token, user] = [stored('token')!, selectUser(store.getState())!]
  closeSession({ byServer: true })
  await expect.poll(address).toBe('/login')
  await unmount()

  openSession(token, user)
  const again = await openApp('/tracks/new')
  await expect.element(name).toHaveValue('Brno')
  // Ends the session with "Brno" still in the field, so that there is a text which the next user
  // must not see.
  closeSession({ byServer: true })
  await again.unmount()

  await openApp('/tracks/new', { as: 'rider' })
  await expect.element(name).toHaveValue('')
})

test('a form is restored after a phone has discarded the page in the background', async () => {
  const isHidden = vi.spyOn(document, 'hidden', 'get')
  onTestFinished(() => isHidden.mockRestore())
  const setHidden = (hidden: boolean) => {
    // The value must change before the event is sent, as listeners read `document.hidden` when
    // they are called.
    isHidden.mockReturnValue(hidden)
    document.dispatchEvent(new Event('visibilitychange'))
  }
  const name = page.getByLabelText('Track Name')
  const first = await openApp('/tracks/new', { as: 'rider' })
  await name.fill('Brno')
  // Hiding the page is the last event before the unmount, as on a phone that discards a page
  // without further notice.
  setHidden(true)
  await first.unmount()
  const second = await openApp('/tracks/new')
  await expect.element(name).toHaveValue('Brno')

  setHidden(true)
  setHidden(false) // the page was not discarded, so the stored form is removed
  await second.unmount()
  const third = await openApp('/tracks/new')
  await expect.element(name).toHaveValue('')

  await name.fill('Most')
  setHidden(true)
  await third.unmount()
  await openApp('/tracks/new?from=event') // a new visit
  await expect.element(name).toHaveValue('')
})
