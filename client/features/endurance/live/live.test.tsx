/*
 * These tests click through the live screen in a real browser, while enduranceRaceService plays
 * the second device and reads back what was stored. Each test creates its own race, starts it,
 * opens the app at the race's live path and works with the buttons a crew would use. Unmounting
 * the app and opening it again stands for a reload, so whatever appears afterwards came from the
 * server or from local storage. Refused and failing requests are switched on in the middle of a
 * test, and the function they return switches them off again.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { teamService } from '@/client/state/teamService'
import { intercept } from '@/test/intercept'
import { newLongRace } from '@/test/longRace'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { enduranceRaceService } from '../enduranceRaceService'

/**
 * An exact name keeps 'Save' or 'Edit' from matching a longer label that contains it; patterns
 * match as they are written.
 */
const button = (name: RegExp | string) => page.getByRole('button', { name, exact: true })

/** Creates a race that has just started. Its rider also uses the live screen. */
async function runningRace() {
  const id = await newLongRace(new Date().toISOString())
  await start(id)
  return id
}

/**
 * Stints are calculated and the benchmark is approved before the race starts, so the screen has a
 * plan to follow.
 */
async function start(id: string) {
  await enduranceRaceService.calculateStints(id)
  await enduranceRaceService.approveBenchmark(id)
  await enduranceRaceService.startRace(id)
}

test('the pit wall goes from one press to the next, and loses nothing over a refusal', async () => {
  const id = await runningRace()
  const first = await openApp(`/endurance-races/${id}/live`)
  // The second click of the double click must not start another stint: the end of the test expects
  // exactly one.
  await button(/START STINT/).dblClick()
  await expect.element(page.getByRole('timer')).toHaveTextContent(/^00:0/)
  await expect.element(page.getByText('Stint 1').first()).toBeVisible()
  // This lap is counted on the device only. It has to survive the unmount below, where the dialog
  // offers it as the current lap count.
  await button('+1').click()

  await button(/START PIT STOP/).click()
  await button(/END PIT STOP/).click()
  await page.getByLabelText('Rear Tire Change').click()
  // A ticked tire without an ID stops at the form's own check, so the dialog stays open and the ID
  // can still be filled in.
  await button('Save').click()
  await expect.element(page.getByText(/Rear tire ID is required/)).toBeVisible()
  await page.getByLabelText('New Rear Tire ID').fill('R77')
  // Only the request that ends the stop is refused. The dialog must keep what was typed, so that
  // the same Save succeeds once accept() has been called.
  const accept = refuse('post', 'Not now', '/pit-stops/end')
  await button('Save').click()
  await expect.element(page.getByText('Failed to end pit stop: Not now')).toBeVisible()
  await expect.element(page.getByLabelText('New Rear Tire ID')).toHaveValue('R77')
  accept()
  await button('Save').click()
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()

  await first.unmount() // simulates a phone that discarded the page
  await openApp(`/endurance-races/${id}/live`)
  await button(/END STINT/).click()
  await button('Current Lap Count: 1').click()
  await page.getByLabelText('Best Lap Time').fill('1:59,5')
  await button('Save').click()
  await expect.element(button(/START STINT/)).toBeVisible()

  // The best lap typed as 1:59,5 is 60 + 59.5 seconds, stored as 119,500 ms.
  const { actualStints, actualPitStops } = await enduranceRaceService.getEnduranceRace(id)
  expect(actualStints).toMatchObject([{ actualLaps: 1, actualBestLapMs: 119_500 }])
  expect(actualPitStops).toMatchObject([{ rearTireChanged: true }])
})

test('a stop without a line is kept through a reload, and stored with its moments', async () => {
  const id = await runningRace()
  const first = await openApp(`/endurance-races/${id}/live`)
  await button(/START STINT/).click()
  await expect.element(button(/START PIT STOP/)).toBeVisible()
  // A TypeError is what fetch rejects with when there is no connection, so the app takes this for
  // being offline and not for a refusal by the server.
  const reconnect = intercept(() => {
    throw new TypeError('Failed to fetch')
  })
  // pressedAt and keptAt enclose the click. The stored start has to lie between them, give or take
  // half a second.
  const pressedAt = Date.now()
  await button(/START PIT STOP/).click()
  await expect.element(page.getByText(/^Kept on this device/)).toBeVisible()
  const keptAt = Date.now()
  await button(/END PIT STOP/).click()
  await page.getByLabelText('Refueling').click()
  await button('Save').click()
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  await first.unmount()

  reconnect()
  // The pause is longer than the tolerance of 500 ms. A start time taken when the entry is sent,
  // instead of when the button was pressed, would fail the upper limit below.
  await new Promise((resolve) => setTimeout(resolve, 1000))
  await openApp(`/endurance-races/${id}/live`)
  // The kept entries are sent only after the app is open again, so the stored stops are polled
  // until both the start and the end have arrived.
  const stops = async () => (await enduranceRaceService.getEnduranceRace(id)).facts.pitStops
  await expect.poll(stops).toMatchObject([{ wasRefueling: true, actualEndTime: /Z$/ }])
  const [stop] = await stops()
  expect(Date.parse(stop!.actualStartTime)).toBeGreaterThan(pressedAt - 500)
  expect(Date.parse(stop!.actualStartTime)).toBeLessThan(keptAt + 500)
  await expect.element(page.getByText(/^Kept on this device/)).not.toBeInTheDocument()
})

test('what was typed without a line goes into the stop that another device ended', async () => {
  const id = await runningRace()
  // Stint and stop are started through the service, so the screen opens on a stop that is already
  // running.
  await enduranceRaceService.startStint(id)
  await enduranceRaceService.startPitStop(id, {})
  const first = await openApp(`/endurance-races/${id}/live`)
  await button(/END PIT STOP/).click()
  await page.getByLabelText('Rear Tire Change').click()
  await page.getByLabelText('New Rear Tire ID').fill('R77')
  const reconnect = intercept(() => {
    throw new TypeError('Failed to fetch')
  })
  await button('Save').click()
  await expect.element(page.getByText(/^Kept on this device/)).toBeVisible()
  await first.unmount()

  reconnect()
  const notes = 'Chain was loose'
  // The other device ends the stop first, with a note but without the tire. The entry kept here
  // therefore meets a stop that is no longer running.
  await enduranceRaceService.endPitStop(id, { actualDurationSeconds: 0, notes })
  await openApp(`/endurance-races/${id}/live`)
  // Edit brings back what was typed offline. Saving it must add the tire ID and leave the other
  // device's note in place.
  await button('Edit').click()
  await button('Save').click()
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  const { facts } = await enduranceRaceService.getEnduranceRace(id)
  expect(facts.pitStops).toMatchObject([{ newRearTireId: 'R77', notes }])
})

test('what was noted is put right from the timeline', async () => {
  const id = await newLongRace(new Date(Date.now() - 100 * 60_000).toISOString())
  await enduranceRaceService.calculateStints(id)
  await enduranceRaceService.approveBenchmark(id)
  // Times are given in minutes before now: moment(40) is forty minutes ago.
  const moment = (minutesAgo: number) => new Date(Date.now() - minutesAgo * 60_000).toISOString()
  await enduranceRaceService.startRace(id, { actualStartTime: moment(100) })
  const { riders } = await enduranceRaceService.startStint(id)
  const [{ riderId }] = riders as [(typeof riders)[0]]
  await enduranceRaceService.endStint(id, { actualLaps: 20, actualEndTime: moment(40) })
  // The first stint ended 40 minutes ago and the second began 36 minutes ago. No stop is noted in
  // that gap until the test adds one from the timeline.
  await enduranceRaceService.startStint(id, { riderId, pressedAt: moment(36) })

  await openApp(`/endurance-races/${id}/live`)
  await button(/^Stint 1 /).click()
  await page.getByLabelText('Final Lap Count').fill('30')
  await button('Save').click()
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  await expect.element(button(/^Stint 1 .*30 laps/)).toBeVisible()

  await button(/^Actual Start Time /).click()
  await page.getByLabelText(/^Duration/).fill('2:15')
  // The duration is changed elsewhere while the dialog is open. `was` carries the value this
  // change is based on, so it is accepted, whereas the dialog still holds the older value and its
  // Save is turned down.
  const { raceDurationMinutes } = await enduranceRaceService.getEnduranceRace(id)
  await enduranceRaceService.startRace(id, {
    raceDurationMinutes: 150,
    was: { raceDurationMinutes },
  })
  // the wall behind the dialog reads what the other device changed
  await expect.element(page.getByText(/ · 2h 30m$/)).toBeInTheDocument()
  await button('Save').click()
  await expect.element(page.getByText(/Somebody else has changed this/)).toBeVisible()
  await button('Cancel').click()

  await button('Pit Stop').click()
  await page.getByLabelText(/^Duration/).fill('0:50')
  await page.getByLabelText('Refueling').click()
  await button('Save').click()
  await expect.element(button(/^Pit Stop #1 .*50s.*Refueling/)).toBeVisible()
  await button(/^Pit Stop #1 /).click()
  await button('Delete').click()
  // The stop's dialog has a Delete button too, so the second click is looked up inside the
  // confirmation.
  await page
    .getByRole('dialog', { name: 'Confirm Delete' })
    .getByRole('button', { name: 'Delete' })
    .click()
  await expect.element(button(/^Pit Stop #1 /)).not.toBeInTheDocument()
})

test('a stand-in rides under his own name, and what failed before is settled then', async () => {
  const id = await newLongRace(new Date().toISOString())
  const { team } = await teamService.getTeam()
  // A guest rider's userId serves as the riderId in the race and in the stint.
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
  const accept = refuse('post', 'Not now', '/stints/start')
  await button(/START STINT/).click()
  await expect.element(page.getByRole('alert')).toBeVisible()

  accept() // on another device
  // The other device starts the very stint that was refused here. The timer must appear and the
  // alert must go without another press on this screen.
  await enduranceRaceService.startStint(id, { riderId: userId })
  await expect.element(page.getByRole('timer')).toBeVisible()
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument()
  await expect.element(page.getByText('Sam Rivers').first()).toBeVisible()
})
