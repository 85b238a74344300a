import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { trackService } from '@/client/features/tracks/trackService'
import { teamService } from '@/client/state/teamService'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'
import { brno } from '@/test/tracks'
import { enduranceRaceService } from '../enduranceRaceService'

const button = (name: string) => page.getByRole('button', { name, exact: true })
const field = (name: string) => page.getByLabelText(name)

test('a race whose riders were refused at first is finished, not made again', async () => {
  const { id: riderId } = await signUp({ name: 'Ola Berg' })
  await teamService.createTeam({ name: 'Night Shift' })
  const { id: trackId } = await trackService.create(brno)
  const stored = await enduranceRaceService.createEnduranceRace({
    raceName: 'Six hours of Brno',
    trackId,
    raceDate: '2027-06-27T08:00:00.000Z',
    raceDurationMinutes: 360,
    trackLengthKm: 5.4,
  })
  await openApp(`/endurance-races/${stored.id}/edit`)
  await field('Race Name').fill('Six hours')
  await button('Next').click()

  await button('Next').click()
  await expect.element(page.getByText(/At least one rider is required/)).toBeVisible()
  for (const lap of ['2:10.1', '2:11,4', '2:12']) {
    await page.getByRole('combobox', { name: 'Rider' }).selectOptions(riderId)
    await field('Dry Lap Time').fill(lap)
    await button('Add Rider/Motorcycle').click()
  }
  // the second is being changed while the first leaves the list
  await button('Edit Rider').nth(1).click()
  await button('Remove Rider').first().click()
  await field('Rider Number').fill('27')
  await button('Update').click()
  await button('Next').click()
  await button('Next').click()

  const accept = refuse('post', 'Not now', '/riders')
  await button('Create Race').click()
  await expect.element(page.getByText('Failed to update race strategy: Not now')).toBeVisible()
  accept()
  await button('Create Race').dblClick()
  await expect.element(page.getByRole('heading', { name: 'Six hours' })).toBeVisible()
  await expect.element(page.getByText('131.4s')).toBeVisible()

  const races = await enduranceRaceService.getEnduranceRaces()
  expect(races).toMatchObject([
    {
      raceName: 'Six hours',
      riders: [
        { orderPosition: 1, riderNumber: '27', averageLapTimeMs: 131_400 },
        { orderPosition: 2, averageLapTimeMs: 132_000 },
      ],
    },
  ])
})
