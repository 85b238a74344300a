/*
 * Edits stored sessions in a real browser and then reads the record back, so that the tests judge
 * what was kept and not what the page shows. Each test adds its own session, opens its edit
 * address and changes laps by hand or by file. Where a test saves, the success message is awaited
 * before the record is read.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { openApp } from '@/test/openApp'
import { addSession, riderWithSetup, session, timingFile } from '@/test/sessions'

const button = (name: string) => page.getByRole('button', { name, exact: true })

/**
 * Lap 2 is the fastest at first. Correcting lap 3 to 98,500 must therefore move the best lap too.
 */
const importedLapTimes = [101_000, 99_000, 100_000].map((time, index) => ({
  lapNumber: index + 1,
  time,
}))

/**
 * Waiting for the message matters: otherwise the next reading could overtake the update.
 */
async function save() {
  await button('Update').click()
  await expect.element(page.getByText('Session updated successfully!')).toBeVisible()
}

test('a wrong file and a corrected lap cost none of the stored laps', async () => {
  const { id } = await addSession({ ...(await riderWithSetup()), importedLapTimes, notes: 'Windy' })
  await openApp(`/sessions/${id}/edit`)
  await page.getByLabelText('Time of lap 3').fill('1:38.500')
  // Reading fails before any laps are handed over, and the form is emptied beforehand only for a
  // new session, so the correction typed above survives.
  await page.getByLabelText('Select File').upload(new File(['no laps'], 'notes.csv'))
  await expect.element(page.getByText('Could not detect file format')).toBeVisible()
  await page.getByLabelText('Notes').fill('')
  await save()
  const stored = await session(id)
  expect(stored.lapTimes.map(({ time }) => time)).toEqual([101_000, 99_000, 98_500])
  expect(stored).toMatchObject({ bestLapTime: 98_500, notes: null })
})

test('laps are removed one by one, and the last may go', async () => {
  const { id } = await addSession({ ...(await riderWithSetup()), importedLapTimes })
  await openApp(`/sessions/${id}/edit`)
  await button('Remove lap 2?').click()
  await button('Remove lap 1?').click()
  // The remaining laps move up after each removal, so the former lap 3 is now lap 1.
  await button('Remove lap 1?').click()
  await save()
  expect(await session(id)).toMatchObject({ lapTimes: [], numberOfLaps: 0, bestLapTime: null })
})

test('a file takes the place of the laps of a stored session, and says what it left out', async () => {
  const { id } = await addSession({ ...(await riderWithSetup()), importedLapTimes })
  await openApp(`/sessions/${id}/edit`)
  await page.getByLabelText('Select File').upload(timingFile(['1:45.000', '1:44.000', '']))
  await expect.element(page.getByText('(2 Laps)')).toBeVisible()
  await expect.element(page.getByText('These rows were not taken over:3')).toBeVisible()
  await save()
  // The best lap gets slower, from 99,000 to 104,000, which shows that the old laps are gone and
  // not merged.
  expect(await session(id)).toMatchObject({ numberOfLaps: 2, bestLapTime: 104_000 })
})

test('a correction that is no lap time does not look saved', async () => {
  const { id } = await addSession({ ...(await riderWithSetup()), importedLapTimes })
  await openApp(`/sessions/${id}/edit`)
  await page.getByLabelText('Notes').fill('Windy')
  await page.getByLabelText('Time of lap 3').fill('1:3x')
  await button('Update').click()
  await expect.element(page.getByText('Type it like 1:44.871')).toBeVisible()
  await expect.element(page.getByLabelText('Time of lap 3')).toHaveValue('1:3x')
  // One wrong lap holds back the whole update, including the valid notes.
  expect(await session(id)).toMatchObject({ notes: null })
  await page.getByLabelText('Time of lap 3').fill('1.38.500')
  await save()
  expect(await session(id)).toMatchObject({ bestLapTime: 98_500, notes: 'Windy' })
})

test('two people who correct laps of one session keep what the other did', async () => {
  const { id } = await addSession({ ...(await riderWithSetup()), importedLapTimes })
  await openApp(`/sessions/${id}/edit`)
  await page.getByLabelText('Time of lap 3').fill('1:38.500')
  await button('Add Lap').click()
  // Without a colon the leading 1 is still the minute: 1:43.425, or 103,425, not 143 seconds.
  await page.getByLabelText('Time of lap 4').fill('143.425')

  const { lapTimes } = await session(id)
  const changed = [{ id: lapTimes[0]!.id, time: 95_000 }]
  const laps = { changed, added: [{ lapNumber: 4, time: 98_000 }], removed: [lapTimes[1]!.id] }
  // Goes past the open form, which still holds the laps as they were loaded.
  await call('PUT /sessions/:id', { params: { id }, body: { laps } })
  await save()
  const stored = (await session(id)).lapTimes.map(({ lapNumber, time }) => [lapNumber, time])
  // Laps 1 and 3 (98,000) come from the other person, 2 and 4 from the form. The removed lap stays
  // removed, and the numbers close up, so the corrected lap 3 is now lap 2.
  expect(stored).toEqual([[1, 95_000], [2, 98_500], [3, 98_000], [4, 103_425]]) // prettier-ignore
})

test('a lap added to a session that was only counted is one of its laps', async () => {
  const counted = { numberOfLaps: 8, bestLapTime: 112_000 }
  const { id } = await addSession({ ...(await riderWithSetup()), ...counted })
  await openApp(`/sessions/${id}/edit`)
  await button('Add Lap').click()
  await expect.element(page.getByLabelText('Time of lap 1')).toHaveFocus()
  await page.getByLabelText('Time of lap 1').fill('1 53.4')
  await button('Add Lap').click()
  await save() // the second lap has no time
  // 113,400 is slower than the stored best of 112,000, and one lap is fewer than 8, so both
  // figures stay.
  expect(await session(id)).toMatchObject({ ...counted, lapTimes: [{ time: 113_400 }] })
})
