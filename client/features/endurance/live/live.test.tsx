import { expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { NoLine } from '@/client/api/send'
import { teamService } from '@/client/state/teamService'
import { newLongRace } from '@/test/longRace'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { enduranceRaceService } from '../enduranceRaceService'

const button = (name: RegExp | string) => page.getByRole('button', { name, exact: true })

/** One that has just begun. Its rider runs the pit wall as well. */
async function runningRace() {
  const id = await newLongRace(new Date().toISOString())
  await start(id)
  return id
}

async function start(id: string) {
  await enduranceRaceService.calculateStints(id)
  await enduranceRaceService.approveBenchmark(id)
  await enduranceRaceService.startRace(id)
}

test('the pit wall goes from one press to the next, and loses nothing over a refusal', async () => {
  const id = await runningRace()
  const first = await openApp(`/endurance-races/${id}/live`)
  await button(/START STINT/).dblClick()
  await expect.element(page.getByRole('timer')).toHaveTextContent(/^00:00:0/)
  await expect.element(page.getByText('Stint 1').first()).toBeVisible()
  await button('+1').click()

  await button(/START PIT STOP/).click()
  await button(/END PIT STOP/).click()
  await page.getByLabelText('Rear Tire Change').click()
  await button('Save').click()
  await expect.element(page.getByText(/Rear tire ID is required/)).toBeVisible()
  await page.getByLabelText('New Rear Tire ID').fill('R77')
  const accept = refuse('post', 'Not now', '/pit-stops/end')
  await button('Save').click()
  await expect.element(page.getByText('Failed to end pit stop: Not now')).toBeVisible()
  await expect.element(page.getByLabelText('New Rear Tire ID')).toHaveValue('R77')
  accept()
  await button('Save').click()
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()

  await first.unmount() // the phone went dark
  await openApp(`/endurance-races/${id}/live`)
  await button(/END STINT/).click()
  await button('Current Lap Count: 1').click()
  await page.getByLabelText('Best Lap Time').fill('1:59,5')
  await button('Save').click()
  await expect.element(button(/START STINT/)).toBeVisible()

  const { actualStints, actualPitStops } = await enduranceRaceService.getEnduranceRace(id)
  expect(actualStints).toMatchObject([{ actualLaps: 1, actualBestLapMs: 119_500 }])
  expect(actualPitStops).toMatchObject([{ rearTireChanged: true }])
})

test('a stop that was pressed without a line began then', async () => {
  const id = await runningRace()
  await openApp(`/endurance-races/${id}/live`)
  await button(/START STINT/).click()
  const start = vi
    .spyOn(enduranceRaceService, 'startPitStop')
    .mockRejectedValueOnce(new NoLine('Network Error'))
  onTestFinished(() => start.mockRestore())
  await button(/START PIT STOP/).click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('No connection to the server')

  const ridden = () => Number(page.getByRole('timer').element().textContent?.slice(-2))
  const pressedAt = ridden()
  await expect.poll(ridden).toBeGreaterThan(pressedAt + 2)
  const again = Date.now()
  await button(/START PIT STOP/).click()
  await expect.element(button(/END PIT STOP/)).toBeVisible()
  const [, sent] = start.mock.lastCall!
  expect(Date.parse(sent!.actualStartTime!)).toBeLessThan(again - 2000)
})

test('a stand-in rides under his own name, and what failed before is settled then', async () => {
  const id = await newLongRace(new Date().toISOString())
  const { team } = await teamService.getTeam()
  const { userId } = await teamService.createGuestRider(team!.id, { name: 'Sam Rivers' })
  await enduranceRaceService.addEnduranceRider(id, {
    riderId: userId,
    orderPosition: 2,
    averageLapTimeMs: 120_000,
    stintDurationMinutes: 60,
    fuelConsumptionL100km: 12.5,
  })
  await start(id)
  await openApp(`/endurance-races/${id}/live`)
  await page.getByRole('combobox', { name: 'Rider' }).selectOptions('Sam Rivers')
  const failing = vi
    .spyOn(enduranceRaceService, 'startStint')
    .mockRejectedValueOnce(new NoLine('Network Error'))
  onTestFinished(() => failing.mockRestore())
  await button(/START STINT/).click()
  await expect.element(page.getByRole('alert')).toBeVisible()

  // another device has a line
  const [, sent] = failing.mock.lastCall!
  await enduranceRaceService.startStint(id, { riderId: sent!.riderId })
  await expect.element(page.getByRole('timer')).toBeVisible()
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument()
  await expect.element(page.getByText('Sam Rivers').first()).toBeVisible()
})
