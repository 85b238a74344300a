/*
 * Takes an existing race through the whole edit wizard in a browser and then reads back what was
 * stored. On the way it provokes input errors in the rider and pit stop steps, and a refused
 * request while saving. The final check wants one race with exactly the three entered riders,
 * which shows that the repeated saves left no duplicates.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { newLongRace } from '@/test/longRace'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { enduranceRaceService } from '../enduranceRaceService'

const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
const field = (name: string) => page.getByLabelText(name)

test('a race whose riders were refused at first is finished, not made again', async () => {
  await openApp(`/endurance-races/${await newLongRace()}/edit`)
  await field('Race Name').fill('Six hours')
  await button('Next').click()
  // This leaves the list empty, which the next click on `Next` must refuse.
  await button(/^Remove Rider/).click()

  await button('Next').click()
  await expect.element(page.getByText(/At least one rider is required/)).toBeVisible()
  // The laps have a point, a comma and no fraction. Once the first is removed, 131,400 and 132,000
  // ms remain.
  for (const lap of ['2:10.1', '2:11,4', '2:12']) {
    await page.getByRole('combobox', { name: 'Rider' }).selectOptions('Ola Berg')
    await field('Dry Lap Time').fill(lap)
    await button('Add Rider/Motorcycle').click()
  }
  // removes the first rider while the second is being edited
  await button(/^Edit Rider/)
    .nth(1)
    .click()
  await button(/^Remove Rider/)
    .first()
    .click()
  // The list moved up by one during the edit, yet the number must land on the rider with 2:11,4,
  // who is now the first.
  await field('Rider Number').fill('27')
  await button('Update').click()
  // the last rider was filled in, but not confirmed with the button
  await page.getByRole('combobox', { name: 'Rider' }).selectOptions('Ola Berg')
  // `Next` also checks the unconfirmed rider: 2:1x stops the step, while 2:13 is accepted and
  // becomes the third rider.
  await field('Dry Lap Time').fill('2:1x')
  await button('Next').click()
  await expect.element(field('Dry Lap Time')).toHaveAttribute('aria-invalid', 'true')
  await field('Dry Lap Time').fill('2:13')
  await button('Next').click()
  await field('Refueling Time').fill('2 minutes')
  await button('Next').click()
  await expect.element(page.getByText(/^Invalid format/)).toBeVisible()
  // The comma parts minutes from seconds here, so 1,15 is shown as 1:15.
  await field('Refueling Time').fill('1,15')
  await button('Next').click()
  await expect.element(page.getByText('1:15')).toBeVisible()

  // Only the requests that add riders are refused, so the save fails after the step for the race
  // itself.
  const accept = refuse('post', 'Not now', '/riders')
  await button('Save Changes').click()
  await expect.element(page.getByText('Failed to update race strategy: Not now')).toBeVisible()
  accept()
  // The second click of the pair must not save the riders again.
  await button('Save Changes').dblClick()
  await expect.element(page.getByRole('heading', { name: 'Six hours' })).toBeVisible()
  await expect.element(page.getByText('131.4s')).toBeVisible()

  const races = await enduranceRaceService.getEnduranceRaces()
  // `toMatchObject` also compares the lengths of arrays, so a second race or a fourth rider would
  // fail.
  expect(races).toMatchObject([
    {
      raceName: 'Six hours',
      riders: [
        { orderPosition: 1, riderNumber: '27', averageLapTimeMs: 131_400 },
        { orderPosition: 2, averageLapTimeMs: 132_000 },
        { orderPosition: 3, averageLapTimeMs: 133_000 },
      ],
    },
  ])
})
