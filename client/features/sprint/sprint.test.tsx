/*
 * Drives the sprint race screens in a browser and then reads back through sprintRaceService what
 * was stored. Both tests start from the same small team and use refuse to make chosen requests
 * fail until the function it returned is called. The first test goes through the wizard and
 * retries a creation that stopped at the riders. The second runs an existing race to its end and
 * saves results in two separate places, with bad input and a partly failed save in between.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { trackService } from '@/client/features/tracks/trackService'
import { teamService } from '@/client/state/teamService'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'
import { brno } from '@/test/tracks'
import { sprintRaceService } from './sprintRaceService'

const button = (name: string) => page.getByRole('button', { name, exact: true })
const field = (name: string) => page.getByRole('textbox', { name, exact: true })
const dialog = page.getByRole('dialog')

/** Creates a team with a manager, a guest rider and a track. */
async function smallTeam() {
  const manager = await signUp({ name: 'Ola Berg' })
  const team = await teamService.createTeam({ name: 'Night Shift' })
  const guest = await teamService.createGuestRider(team.id, { name: 'Sam Rivers' })
  const track = await trackService.create(brno)
  // The order of riders matters: the second test makes riders[0], the manager, the main rider and
  // leaves the guest as the other one.
  return { teamId: team.id, riders: [manager.id, guest.userId], trackId: track.id }
}

test('a race whose second rider was refused is finished, not made again', async () => {
  const { teamId, trackId } = await smallTeam()
  await openApp('/team/sprint-races/new')
  await field('Race Name').fill('Sprint 1')
  await page.getByRole('combobox', { name: 'Track' }).selectOptions(trackId)
  await button('Next').click()
  // The duration was left empty, so Next has to stay on the first step and show the message. Once
  // 20 is filled in, the message must go away without another click on Next.
  await expect.element(page.getByText('Race duration must be greater than 0')).toBeVisible()
  await field('Race Duration (minutes)').fill('20')
  await expect
    .element(page.getByText('Race duration must be greater than 0'))
    .not.toBeInTheDocument()
  // Two clicks pass the basics and the targets. The third tries to leave the rider step, which
  // Next refuses while no rider is assigned.
  await button('Next').click()
  await button('Next').click()
  await button('Next').click()
  await expect.element(page.getByText('At least one rider must be assigned')).toBeVisible()
  // Covers both ways to write a time: a lap time with a decimal comma, where 1:42,3 is 60 + 42.3 =
  // 102.3 seconds, and plain seconds.
  for (const [name, time] of [
    ['Ola Berg', '1:42,3'],
    ['Sam Rivers', '104'],
  ] as const) {
    await button('Add Rider').click()
    await dialog.getByRole('combobox', { name: 'Rider' }).selectOptions(name)
    await dialog.getByLabelText('Target Race Time').fill(time)
    await dialog.getByRole('button', { name: 'Add', exact: true }).click()
    // Waits until the dialog is gone, so that the next round cannot fill in the one that is just
    // closing.
    await expect.element(dialog).not.toBeInTheDocument()
  }
  await button('Next').click()

  // The race itself is posted to a path without /riders, so it can be stored while adding its
  // riders fails. That is the half-finished state the retry has to pick up.
  const accept = refuse('post', 'Not now', '/riders')
  await button('Create Sprint Race Strategy').click()
  await expect.element(page.getByText(/Failed to save .*: Not now/)).toBeVisible()
  accept()
  // The double click checks two things at once: the retry must reuse the race from the failed
  // attempt, and a second click must not start another save. Either mistake would show as more
  // than one upcoming race.
  await button('Create Sprint Race Strategy').dblClick()
  await expect.element(page.getByText('Upcoming Races (1)')).toBeVisible()
  // Matching against an array also checks its length, so one race with exactly two riders is
  // expected. Ola Berg is the main rider without any choice in the dialog, because the first entry
  // gets that by default.
  expect(await sprintRaceService.getSprintRaces({ teamId })).toMatchObject([
    {
      raceDuration: 20,
      riders: [
        { rider: { name: 'Ola Berg' }, isMainRider: true, targetRaceTime: 102.3 },
        { rider: { name: 'Sam Rivers' }, isMainRider: false },
      ],
    },
  ])
})

test('saving one result leaves what is typed elsewhere, and stores no nonsense', async () => {
  const { teamId, trackId, riders } = await smallTeam()
  const { id } = await sprintRaceService.createSprintRace({
    teamId,
    trackId,
    raceName: 'Sprint 1',
    raceDate: '2026-06-27T08:00:00.000Z',
    numberOfLaps: 12,
    targetRacePosition: 5,
  })
  for (const riderId of riders)
    await sprintRaceService.addSprintRaceRider(id, { riderId, isMainRider: riderId === riders[0] })
  // Takes the race through its phases in order up to RACE, from where the page offers to complete
  // it.
  for (const phase of ['QUALIFYING', 'GRID_FORMATION', 'RACE'] as const)
    await sprintRaceService.updateSprintRacePhase(id, phase)

  await openApp(`/team/sprint-races/${id}`)
  await button('Complete Race').click()
  // A refused phase change must leave the dialog open with the reason in it, so that Confirm can
  // simply be pressed again.
  const accept = refuse('put', 'Not now', '/phase')
  await dialog.getByRole('button', { name: 'Confirm' }).click()
  await expect.element(dialog.getByText('Failed to update race phase: Not now')).toBeVisible()
  accept()
  await dialog.getByRole('button', { name: 'Confirm' }).click()

  // This text is typed but not saved. Saving the result of one rider afterwards must not reset it,
  // which the last expectation of this block checks.
  await field('Post-Race Debrief').fill('Harder tire next time')
  await button('Sam Rivers').click()
  await field('Finish Position').fill('9')
  await field('Race Notes').fill('Clean')
  await button('Save').click()
  await expect.element(page.getByText(/updated successfully/)).toBeVisible()
  await expect.element(field('Post-Race Debrief')).toHaveValue('Harder tire next time')

  await field('Actual Finish Position').fill('3')
  await field('Best Race Time (seconds)').first().fill('abc')
  await button('Save Results').click()
  await expect.element(page.getByText(/Enter seconds like 102.345/)).toBeVisible()
  // The position 3 was valid, but abc is not a time. One bad field must hold back the whole save,
  // so the position is still null.
  expect((await sprintRaceService.getSprintRace(id)).actualFinishPosition).toBeNull()
  await field('Best Race Time (seconds)').first().fill('1:42.3')
  await button('Save Results').click()
  await expect.element(page.getByText('Beat Target')).toBeVisible()
  // The main rider gets finish position 3 from the race's own result field, where it was typed.
  // The guest keeps the 9 saved earlier, and an empty best time stays null.
  expect(await sprintRaceService.getSprintRaceRiders(id)).toMatchObject([
    { actualBestRaceTime: 102.3, finishPosition: 3 },
    { actualBestRaceTime: null, finishPosition: 9, raceNotes: 'Clean' },
  ])

  // only a part was saved: the retry saves the rest
  const [main] = await sprintRaceService.getSprintRaceRiders(id)
  // Only requests with the main rider's entry id in the path are refused. The update of the race
  // uses the race id and can pass, which leaves the two out of step until the retry.
  const acceptRider = refuse('put', 'Not now', main!.id)
  await field('Actual Finish Position').fill('4')
  await button('Save Results').click()
  await expect.element(page.getByText(/Not now/)).toBeVisible()
  acceptRider()
  await button('Save Results').click()
  // The click returns before the requests have ended, so the stored value is polled instead of
  // read once.
  await expect
    .poll(async () => (await sprintRaceService.getSprintRace(id)).actualFinishPosition)
    .toBe(4)
  expect((await sprintRaceService.getSprintRaceRiders(id))[0]!.finishPosition).toBe(4)
})
