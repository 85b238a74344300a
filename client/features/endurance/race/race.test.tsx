/*
 * Drives the real pages in a browser through the life of a race plan, first as someone who may
 * edit and then as a member who may not. Steps within a test build on each other: a plan has to be
 * calculated before it can be saved, and saved before it can be applied again.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openSession } from '@/client/api/session'
import { teamService } from '@/client/state/teamService'
import { newAccount } from '@/test/newAccount'
import { newLongRace } from '@/test/longRace'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { enduranceRaceService } from '../enduranceRaceService'

const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
/**
 * A locator is resolved at each use, so this one constant serves whichever dialog is open at that
 * moment.
 */
const dialog = page.getByRole('dialog')

test('a race gets its plan, which is saved, rejected, taken up again and approved', async () => {
  await openApp(`/endurance-races/${await newLongRace()}`)
  await expect.element(page.getByText('Bring lights')).toBeVisible()
  await press('Calculate Stints')
  // The refusal must be in place before the click; it lasts until accept() is called, after which
  // the same open dialog succeeds on a second try.
  const accept = refuse('post', 'Not now', '/calculate-stints')
  await dialog.getByRole('button', { name: 'Calculate' }).click()
  await expect.element(dialog.getByText('Failed to calculate stints: Not now')).toBeVisible()
  accept()
  await dialog.getByRole('button', { name: 'Calculate' }).click()
  await expect.element(page.getByText('Race Timeline (3 stints, 2 pit stops)')).toBeVisible()
  await expect
    .element(page.getByRole('row', { name: /Stint #1 Ola Berg .* 30 laps/ }))
    .toBeVisible()

  await press('Save Plan')
  await dialog.getByLabelText('Plan Name').fill('Dry')
  await dialog.getByRole('button', { name: 'Save', exact: true }).click()
  await expect.element(page.getByText('Saved Plans (1)')).toBeVisible()
  await press('Reject & Recalculate')
  await press('Yes, Reject')
  await expect.element(page.getByText('Planning', { exact: true })).toBeVisible()
  await expect.element(page.getByText(/Race Timeline/)).not.toBeInTheDocument()

  // The saved plan outlives the rejection. The pattern matches just the beginning of the button's
  // name.
  await page.getByRole('button', { name: /^Apply: / }).click()
  await press('Approve Benchmark')
  await press('Start Race')
  // No start time has been entered yet, so the dialog doesn't let the race begin.
  await expect.element(dialog.getByRole('button', { name: 'Start Race' })).toBeDisabled()
})

test('a member who may only look sees the plan and no way to change it', async () => {
  const mate = await newAccount({ name: 'Jan Kowal' })
  const id = await newLongRace()
  // The plan and the invitation have to come before openSession switches to the invited member.
  await enduranceRaceService.calculateStints(id)
  await teamService.inviteTeamMember({ email: mate.user.email, role: 'RIDER' })
  openSession(mate.token, mate.user)
  const first = await openApp('/team/invitations')
  await press('Accept')
  await dialog.getByRole('button', { name: 'Accept' }).click()
  await expect.element(dialog).not.toBeInTheDocument()
  // Removes the first app, so that later queries don't find two of them on the page.
  await first.unmount()

  await openApp(`/endurance-races/${id}`)
  await expect.element(page.getByText(/Race Timeline/)).toBeVisible()
  // elements() takes a snapshot without waiting, hence the wait for the timeline above. Buttons
  // without text, such as icon buttons, are dropped by the filter.
  const buttons = page.getByRole('main').getByRole('button').elements()
  expect(buttons.map((button) => button.textContent).filter(Boolean)).toEqual([])
})
