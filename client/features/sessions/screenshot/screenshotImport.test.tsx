/*
 * Runs the import of a timing picture in a browser, from the session list to the stored laps.
 * `choosePhotograph` opens the dialog and uploads a sample; each test then starts the extraction
 * and follows another course: corrections with a refused save, doubtful laps, a ranking of several
 * riders, and an answer after closing. The expected names and numbers depend on what the sample
 * pictures show.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import liveRanking from '@/server/screenshots/liveRanking.jpg'
import raceAnalysis from '@/server/screenshots/raceAnalysis.jpg'
import timingScreen from '@/server/screenshots/timingScreen.jpg'
import { intercept } from '@/test/intercept'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { riderWithSetup, session, sessions } from '@/test/sessions'
import { signUp } from '@/test/signUp'
import { sessionService } from '../sessionService'

/**
 * `exact` demands the whole name; by default, part of it would match.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })

/**
 * Starts from the session list. The imported picture is only an address, so it is fetched and
 * wrapped in a `File` for the upload.
 */
async function choosePhotograph(address = timingScreen) {
  await button('Add Session from Screenshot').click()
  const photograph = await (await fetch(address)).blob()
  const picker = page.getByLabelText('Drop a timing screenshot here')
  await picker.upload(new File([photograph], 'screen.jpg', { type: 'image/jpeg' }))
}

test('a photographed timing screen becomes a session, with the times as the rider mended them', async () => {
  const ride = await riderWithSetup()
  await openApp('/sessions')
  await choosePhotograph()
  await page.getByLabelText('Optional context').fill('After the rain')
  await button('Extract Lap Data').click()
  await expect.element(page.getByText('Missing: 4')).toBeVisible()
  await expect.element(page.getByText('Best: Lap 5 - 1:44.702')).toBeVisible()

  // 103,900 ms beats the 104,702 ms of lap 5, so the best lap must move to lap 3 before anything
  // is saved.
  await page.getByLabelText('Time of lap 3').fill('1:43.9')
  await expect.element(page.getByText('Best: Lap 3 - 1:43.9')).toBeVisible()
  // Not a time, so saving must leave this lap out and store four of the five rows.
  await page.getByLabelText('Time of lap 1').fill('PIT')
  await page.getByLabelText('Track').selectOptions(ride.trackId)
  await page.getByLabelText('Setup').selectOptions(ride.setupId)
  // Refuses the save until `accept` is called, to prove that the corrections survive an error and
  // that a second press succeeds.
  const accept = refuse('post', 'The track is closed', '/sessions')
  await button('Create Session').click()
  await expect.element(page.getByText('The track is closed')).toBeVisible()
  accept()
  await button('Create Session').click()
  await expect.element(page.getByText('Session imported — 4 laps')).toBeVisible()

  // Compares what was stored, in milliseconds. Lap 4 was missing from the recognition and lap 1
  // has no valid time, yet the others keep their numbers.
  const [made] = await sessions()
  const { lapTimes, notes, bestLapTime } = await session(made!.id)
  expect(lapTimes.map(({ lapNumber, time }) => [lapNumber, time])).toEqual([
    [2, 105_210],
    [3, 103_900],
    [5, 104_702],
    [6, 106_011],
  ])
  expect(bestLapTime).toBe(103_900)
  expect(notes).toMatch(/^After the rain\n\n\[Screenshot OCR\]\n#46 LANG, Mira/)
})

test('laps that were hard to read are marked until somebody has put them right', async () => {
  await riderWithSetup()
  await openApp('/sessions')
  await choosePhotograph(raceAnalysis)
  await button('Extract Lap Data').click()
  await expect.element(page.getByText('30 laps extracted')).toBeVisible()
  await expect.element(page.getByAltText('The picture')).toBeVisible()
  const marks = page.getByText('Maybe misread')
  const count = marks.elements().length
  expect(count).toBeGreaterThan(0)
  // Finds the input through the parent of the mark, so both must stay within the same parent
  // element.
  const doubtful = marks.first().element().parentElement!.querySelector('input')!
  await page.elementLocator(doubtful).fill('1:45.000')
  // Only the mark of the corrected lap may go.
  expect(marks.elements()).toHaveLength(count - 1)
})

test('a ranking without the rider is refused until he says who he is', async () => {
  await signUp({ name: 'Eva Ruiz' })
  await openApp('/sessions')
  await choosePhotograph(liveRanking)
  await button('Extract Lap Data').click()
  await expect.element(page.getByText('The picture shows several riders, and none')).toBeVisible()
  await button('Start Over').click()
  // The same picture is accepted this time because the context names a rider; the row of another
  // rider must still be shown.
  await page.getByLabelText('Optional context').fill('#93')
  await button('Extract Lap Data').click()
  await expect.element(page.getByText('Taken over: 93 ROSSI Luca')).toBeVisible()
  await expect.element(page.getByText('1 12 NOVAK Petr 9 1:45.001')).toBeVisible()
})

test('an answer that comes after the dialog was closed is forgotten', async () => {
  await riderWithSetup()
  // The spy replaces nothing: the real method runs, and its result can be awaited after the dialog
  // has gone.
  const read = vi.spyOn(sessionService, 'parseScreenshot')
  onTestFinished(() => read.mockRestore())
  // Holds the answer back until `answerNow` is called. The promise then gives undefined, the same
  // value the interceptor returns for other paths.
  let answerNow = () => {}
  const isClosed = new Promise<undefined>((resolve) => (answerNow = () => resolve(undefined)))
  intercept(({ path }) => (path.endsWith('/parse-screenshot') ? isClosed : undefined))
  await openApp('/sessions')
  await choosePhotograph()
  await button('Extract Lap Data').click()
  await page.getByRole('button', { name: 'close' }).click()
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  answerNow()
  // Waits until the late answer has arrived. Without this, the last check could pass simply
  // because it came too early.
  const answer = await read.mock.results[0]?.value
  expect(answer?.session_data.laps).toHaveLength(5)
  await button('Add Session from Screenshot').click()
  await expect.element(page.getByText('or click to browse')).toBeVisible()
})
