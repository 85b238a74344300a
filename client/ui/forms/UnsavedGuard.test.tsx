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
import { useSavedFields, useUnsaved } from './unsaved'

const button = (name: string) => page.getByRole('button', { name, exact: true })
const question = page.getByRole('dialog', { name: 'Discard changes?' })
const address = () => location.pathname

/** Whether the browser would ask before the page is closed or loaded again. */
function asksOnUnload() {
  const event = new Event('beforeunload', { cancelable: true })
  window.dispatchEvent(event)
  return event.defaultPrevented
}

test.each([
  ['the phone’s way back', () => history.back()],
  ['the arrow', () => button('Back').first().click()],
  ['the menu', () => button('Dashboard').click(), '/dashboard'],
  ['Logout', () => button('Logout').click(), '/login'],
])('%s asks before a half-filled form is lost', async (_, goAway, goal = '/motorcycles') => {
  await openApp('/motorcycles', { as: 'rider' })
  await button('Add Your First Motorcycle').click()
  await expect.element(page.getByLabelText('Make')).toBeVisible()
  expect(asksOnUnload()).toBe(false)
  await page.getByLabelText('Make').fill('Norvik')
  await page.getByLabelText('Model').fill('R6')
  await button('Next').click()
  expect(asksOnUnload()).toBe(true)

  await goAway()
  await question.getByRole('button', { name: 'Cancel' }).click()
  await expect.element(question).not.toBeInTheDocument()
  expect(address()).toBe('/motorcycles/new')
  await button('Back').last().click()
  await expect.element(page.getByLabelText('Make')).toHaveValue('Norvik')

  await goAway()
  await question.getByRole('button', { name: 'Discard' }).click()
  await expect.poll(address).toBe(goal)
  await expect.element(question).not.toBeInTheDocument()
})

test('a form that was saved, or never touched, is left without a question', async () => {
  await openApp('/setups', { as: 'rider' })
  await button('Add Setup').click()
  await page.getByRole('link', { name: /motorcycle/i }).click()
  await expect.poll(address).toBe('/motorcycles/new')
  history.back()
  await expect.poll(address).toBe('/setups')

  await button('Add Setup').click()
  await page.getByLabelText('Setup Name').fill('Wet')
  await page.getByRole('link', { name: /motorcycle/i }).click() // a detour: the form waits
  await page.getByLabelText('Make').fill('Norvik')
  await page.getByLabelText('Model').fill('R6')
  await button('Next').click()
  await button('Next').click()
  await button('Add Motorcycle').click()
  await expect.poll(address).toBe('/setups') // one step back, to the form that lacked it
  await expect.element(question).not.toBeInTheDocument()
})

/** What a button enters counts like what is typed, and a dialog has forms of its own. */
function Laps() {
  const form = useForm({ defaultValues: { laps: [] as string[] } })
  useUnsaved(useSavedFields(form).isChanged)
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

test('a dialog that was open over a changed form closes unasked, and the form is still asked about', async () => {
  await openPart(<Laps />, ['/sessions/new'])
  await button('Add Lap').click()
  await button('Open').click()
  await button('close').click()
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  await button('Back').click()
  await expect.element(question).toBeVisible()
})

test('what was typed when the session ran out is there for whoever signs in again, and only for him', async () => {
  const { unmount } = await openApp('/tracks/new', { as: 'rider' })
  const name = page.getByLabelText('Track Name')
  await name.fill('Brno')
  const [token, user] = [stored('token')!, selectUser(store.getState())!]
  closeSession({ byServer: true })
  await expect.poll(address).toBe('/login')
  await unmount()

  openSession(token, user)
  const again = await openApp('/tracks/new')
  await expect.element(name).toHaveValue('Brno')
  closeSession({ byServer: true })
  await again.unmount()

  await openApp('/tracks/new', { as: 'rider' })
  await expect.element(name).toHaveValue('')
})

test('a phone that closed the page behind the rider’s back brings the form back', async () => {
  const isHidden = vi.spyOn(document, 'hidden', 'get')
  onTestFinished(() => isHidden.mockRestore())
  const turn = (hidden: boolean) => {
    isHidden.mockReturnValue(hidden)
    document.dispatchEvent(new Event('visibilitychange'))
  }
  const name = page.getByLabelText('Track Name')
  const first = await openApp('/tracks/new', { as: 'rider' })
  await name.fill('Brno')
  turn(true)
  await first.unmount()
  const second = await openApp('/tracks/new')
  await expect.element(name).toHaveValue('Brno')

  turn(true)
  turn(false) // she came back in time: nothing waits for the next track
  await second.unmount()
  const third = await openApp('/tracks/new')
  await expect.element(name).toHaveValue('')

  await name.fill('Most')
  turn(true)
  await third.unmount()
  await openApp('/tracks/new?from=event') // another visit
  await expect.element(name).toHaveValue('')
})
