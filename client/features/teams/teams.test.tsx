/*
 * Runs whole team flows through the app in a browser: founding and joining, changing rights,
 * working on tasks, repeating events and shared records. The screens and the client services act
 * in the current session, which signUp sets. A second person comes from newAccount and acts with
 * his own token, either in direct requests or after openSession has switched to him. The order in
 * which accounts, teams and records are made therefore decides whose they are.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openSession } from '@/client/api/session'
import { tireService } from '@/client/features/tires/tireService'
import { store } from '@/client/state/store'
import { teamService } from '@/client/state/teamService'
import { setUIMode } from '@/client/state/uiPreferencesSlice'
import { newAccount } from '@/test/newAccount'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'
import { calendarService } from './calendarService'
import { taskService } from './taskService'

/**
 * Without exact, a name also matches as a part of a longer one, so 'Create' would find 'Create
 * Team' as well.
 */
const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
/**
 * A locator is resolved when it is used, so this one serves for whichever dialog is open at that
 * moment.
 */
const dialog = page.getByRole('dialog')

/** Signs in the manager of a team and opens this address. */
async function openManaged(addressOf: (teamId: string) => Promise<string> | string) {
  // The account must come first, as the team is created in its session. The address is awaited
  // before the app opens, because addressOf may still add the records that the screen is to show.
  const manager = await signUp({ name: 'Ola Berg' })
  const { id } = await teamService.createTeam({ name: 'Night Shift' })
  await openApp(await addressOf(id))
  return manager
}

test('a team is made, and whoever is invited joins it', async () => {
  const mate = await newAccount({ name: 'Jan Kowal' })
  const first = await openApp('/team', { as: 'rider' })
  await press('Create Team')
  await dialog.getByLabelText('Team Name').fill('Night Shift')
  await dialog.getByRole('button', { name: 'Create Team' }).click()
  await expect.element(page.getByText('Team Details')).toBeVisible()

  await press('Invite Member')
  await dialog.getByLabelText('Email Address').fill(mate.user.email)
  // The double click checks that a second press during sending does not spoil the result.
  await dialog.getByRole('button', { name: 'Send Invitation' }).dblClick()
  await expect.element(page.getByText('Invitation sent successfully')).toBeVisible()

  // The founder's app has to be gone before the session changes, or its screens would go on under
  // the other account.
  await first.unmount()
  openSession(mate.token, mate.user)
  await openApp('/team/invitations')
  await press('Accept')
  // Searched within the dialog, because the page behind it has an Accept button, too.
  await dialog.getByRole('button', { name: 'Accept' }).click()
  await expect.element(page.getByText("You're not part of a team yet")).not.toBeInTheDocument()
  // Asks the server in the session of the invited person, so this proves the membership itself and
  // not only what the screen shows.
  expect((await teamService.getTeam()).team).toMatchObject({
    name: 'Night Shift',
    isManager: false,
  })
})

test('rights that the manager gives and takes are there at the next screen', async () => {
  const manager = await newAccount({ name: 'Ola Berg' })
  // Sends requests with the manager's token, while the session in the browser belongs to the
  // rider. This way rights change behind the back of the open page. A GET passes no body, which
  // then stays undefined.
  const asManager = async (method: string, path: string, body?: object) => {
    const reply = await fetch(`/api/teams${path}`, {
      method,
      headers: {
        'content-type': 'application/json',
        authorization: `Bearer ${manager.token}`,
        'x-csrf-token': manager.csrfToken,
      },
      body: body && JSON.stringify(body),
    })
    return reply.json()
  }
  const { email } = await signUp({ name: 'Jan Kowal' })
  const { team } = await asManager('POST', '', { name: 'Night Shift' })
  const { invitation } = await asManager('POST', '/invite', { email, role: 'RIDER' })
  await teamService.acceptInvitation(invitation.id)
  // The test counts on the founder being first in the list, so index 1 is the rider who has just
  // accepted.
  const { members } = await asManager('GET', `/${team.id}/members`)
  const path = `/${team.id}/members/${members[1].id}`

  await openApp('/team')
  await expect.element(page.getByText('Team Details')).toBeVisible()
  // query() answers at once instead of waiting, so the line above must first see that the page has
  // loaded. Otherwise null could just mean that nothing is there yet.
  expect(page.getByRole('button', { name: 'Invite Member' }).query()).toBe(null)
  // The open page is not told about the new role. The next screen has to find out by itself,
  // without a reload.
  await asManager('PUT', `${path}/permissions`, { role: 'MANAGER' })
  await page.getByRole('link', { name: 'Tasks' }).click()
  await expect.element(page.getByRole('button', { name: 'Create Task' })).toBeVisible()

  // The same in the other direction: the membership ends on the server, and going back must show
  // the page for users without a team.
  await asManager('POST', `${path}/terminate`, { reason: 'Sold his tools' })
  history.back()
  await expect.element(page.getByText("You're not part of a team yet")).toBeVisible()
})

test('a task that is refused keeps what was typed, and is made once', async () => {
  await openManaged(() => '/tasks')
  await press('Create Task')
  await dialog.getByLabelText('Title').fill('Bleed the brakes')
  await dialog.getByLabelText('Assigned To').selectOptions('Ola Berg')
  // Posts to /tasks are refused with this message until accept() is called.
  const accept = refuse('post', 'Not now', '/tasks')
  const create = dialog.getByRole('button', { name: 'Create Task' })
  await create.click()
  await expect.element(dialog.getByText('Failed to create task: Not now')).toBeVisible()
  accept()
  // Nothing is typed again, so this succeeds only if the dialog has kept the title and the
  // assignee. The double click must still make just one task, which the count below checks.
  await create.dblClick()
  await expect.element(dialog).not.toBeInTheDocument()
  await expect.element(page.getByText('Bleed the brakes')).toBeVisible()
  expect(page.getByText('Bleed the brakes').elements()).toHaveLength(1)
})

test('a task goes on, while somebody writes a note about it', async () => {
  await openManaged(async (teamId) => {
    // The new team has just its founder as a member. The task is assigned to him, so the session
    // that opens the page can also work on it.
    const [manager] = await teamService.getAllTeamMembers(teamId)
    const job = { teamId, title: 'Fuel', priority: 'LOW' as const }
    const { id } = await taskService.create({ ...job, assignedToId: manager!.userId })
    return `/tasks/${id}`
  })
  const note = page.getByRole('textbox', { name: 'Add Note' })
  // The note is typed but not sent before the status changes twice. If one of these updates
  // rebuilt the form, the text would be lost.
  await note.fill('20 litres')
  await press('Acknowledge')
  await press('Start Work')
  await expect.element(page.getByRole('button', { name: 'Mark Complete' })).toBeVisible()
  await expect.element(note).toHaveValue('20 litres')
  await press('Add Note')
  await expect.element(page.getByRole('article').getByText('20 litres')).toBeVisible()

  await press('More actions')
  await page.getByRole('menuitem', { name: 'Cancel Task' }).click()
  await dialog.getByLabelText('Cancellation Reason').fill('There is a pump')
  await dialog.getByRole('button', { name: 'Cancel Task' }).click()
  await expect.element(page.getByRole('alert').getByText('There is a pump')).toBeVisible()
})

test('what repeats stands on each of its days, and everybody says whether he comes', async () => {
  const today = new Date()
  // Three daily dates from the 2nd on are the 2nd, 3rd and 4th, which every month has. Starting on
  // today's date could push some of them into the next month.
  const second = new Date(today.getFullYear(), today.getMonth(), 2, 12) // within the displayed month
  await openManaged(async (teamId) => {
    await calendarService.create({
      teamId,
      title: 'Stand-up',
      type: 'MEETING',
      status: 'CONFIRMED',
      startDate: second.toISOString(),
      allDay: false,
      isRecurring: true,
      recurrenceRule: 'FREQ=DAILY;COUNT=3',
    })
    return '/team/calendar'
  })
  // Waits for the first one to appear, because elements() below counts at once. COUNT=3 must give
  // three links from a single stored event.
  await expect.element(page.getByText('Stand-up').first()).toBeVisible()
  expect(page.getByRole('link', { name: 'Stand-up' }).elements()).toHaveLength(3)
  await page.getByRole('link', { name: 'Stand-up' }).first().click()
  await page.getByRole('tab', { name: 'Participants' }).click()
  await press('Update RSVP')
  await press('Declined')
  await expect.element(page.getByText('1 declined')).toBeVisible()
})

test('what somebody adds on the page of resources is the team’s, what he had before stays his', async () => {
  const manager = await newAccount({ name: 'Ola Berg' })
  const asManager = async (path: string, body: object) => {
    const reply = await fetch(`/api/teams${path}`, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        authorization: `Bearer ${manager.token}`,
        'x-csrf-token': manager.csrfToken,
      },
      body: JSON.stringify(body),
    })
    return reply.json()
  }
  const { email } = await signUp({ name: 'Jan Kowal' })
  // Made in the rider's own session before the team exists, so it must not turn up among the
  // team's tires at the end.
  await tireService.create({ make: 'Torvik', model: 'Old slick' })
  const { team } = await asManager('', { name: 'Night Shift' })
  const { invitation } = await asManager('/invite', { email, role: 'MECHANIC' })
  await teamService.acceptInvitation(invitation.id)

  await openApp(`/teams/${team.id}/resources?kind=tires`)
  await press('Add Tire')
  await page.getByLabelText('Make').fill('Brennar')
  await page.getByLabelText('Model').fill('Monsun')
  await press('Create')
  // The notice shows that the tire is saved; only then may the next page open.
  await expect.element(page.getByText('Tire created successfully')).toBeVisible()

  store.dispatch(setUIMode('standard')) // switches to the full form
  await openApp(`/teams/${team.id}/resources?kind=motorcycles`)
  await press('Add Motorcycle')
  await page.getByLabelText('Nickname').fill('Spare bike')
  await page.getByLabelText('Make', { exact: true }).fill('Yamaha')
  await page.getByLabelText('Model', { exact: true }).fill('YZF-R6')
  await press('Create')
  await expect.element(page.getByText('Motorcycle saved')).toBeVisible()
  const { tires, motorcycles } = await teamService.getTeamResources(team.id)
  // toEqual compares the whole list, so the test fails if 'Old slick' is shared as well as if
  // 'Monsun' is missing.
  expect(tires.map(({ model }) => model)).toEqual(['Monsun'])
  expect(motorcycles.map(({ nickname }) => nickname)).toEqual(['Spare bike'])
})
