/*
 * Runs the real app in a browser and checks the invitation banner: accepting, a refused answer,
 * and a user who already has a team. Each test calls openInvited, which lets the app finish its
 * own fetch and then puts an invitation into the store. The server doesn't know that invitation,
 * so a successful answer has to be mocked.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { store } from '@/client/state/store'
import { teamService } from '@/client/state/teamService'
import { fetchUserInvitations } from '@/client/state/teamSlice'
import type { TeamInvitation } from '@/contract/teams'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'

const day = 86_400_000
/**
 * The sender's name is empty on purpose, so the banner has to fall back to the email address. The
 * creation time is relative to now, which keeps "Received 3 days ago" true on any day.
 */
const invitation: TeamInvitation = {
  id: '5b0c9f0e-7a52-4b0a-9f5e-0d6f3f1f8a11',
  createdAt: new Date(Date.now() - 3 * day).toISOString(),
  sender: { name: '', email: 'anna@example.com' },
  team: { name: 'Paddock Pals', description: 'Endurance on small bikes' },
  type: 'MECHANIC',
  recipient: { name: 'Mira Lang', email: 'mira@example.com', role: 'MECHANIC' },
}

/** Opens a screen with a team invitation in the store. */
async function openInvited(how: Parameters<typeof openApp>[1] = { as: 'rider' }) {
  // The spy has to be in place before the app opens, or the first fetch would go unrecorded.
  const read = vi.spyOn(teamService, 'getUserInvitations')
  await openApp('/documents', how)
  // Waits for the app's own fetch to finish. If it finished later, its result could overwrite the
  // invitation dispatched below.
  await expect.poll(() => read.mock.settledResults[0]?.type).toBe('fulfilled')
  await expect.element(page.getByRole('button', { name: 'Dashboard' })).toBeVisible()
  store.dispatch(fetchUserInvitations.fulfilled([invitation], '', undefined))
}

/**
 * The same label appears twice: first on the invitation, then on the confirm button, which is
 * looked up inside the dialog.
 */
const answer = async (name: 'Accept' | 'Reject') => {
  await page.getByRole('button', { name }).click()
  await page.getByRole('dialog').getByRole('button', { name }).click()
}

// The spies sit on the shared teamService object and would otherwise carry over into the next
// test.
afterEach(() => void vi.restoreAllMocks())

test('whoever is invited to a team can say yes on any screen', async () => {
  await openInvited()
  for (const text of ['Paddock Pals', 'From: anna@example.com', 'Mechanic Invitation'])
    await expect.element(page.getByText(text)).toBeVisible()
  await expect.element(page.getByText('Received 3 days ago')).toBeVisible()

  const accept = vi.spyOn(teamService, 'acceptInvitation').mockResolvedValue({ success: true })
  await answer('Accept')
  await expect.element(page.getByText('Paddock Pals')).not.toBeInTheDocument()
  expect(accept).toHaveBeenCalledWith(invitation.id)
})

test('an answer that the server refuses is shown as refused', async () => {
  await openInvited()
  await answer('Reject') // the invitation does not exist on the server
  await expect.element(page.getByText('This invitation is no longer open')).toBeVisible()
  // Closing the alert fetches the invitations again. The server has none for this user, so the
  // whole banner disappears.
  await page.getByRole('button', { name: 'Close' }).click()
  await expect.element(page.getByText('You have pending team invitations')).not.toBeInTheDocument()
})

test('whoever has a team is told why he cannot accept, and may say no', async () => {
  await signUp({ role: 'TEAM_MANAGER' })
  await call('POST /teams', { body: { name: 'Red Kerb' } })
  // The empty options replace the default rider, because this test needs the manager who has just
  // signed up and created a team.
  await openInvited({})
  await expect.element(page.getByText(/one team at a time/)).toBeVisible()
  await expect.element(page.getByRole('button', { name: 'Accept' })).toBeDisabled()
  await expect.element(page.getByRole('button', { name: 'Reject' })).toBeEnabled()
})
