/*
 * Compares two rides on one track, adds camera footage to a session and edits its tire pressure.
 * Both rides are generated from the same outline and posted through the API, so the screen has two
 * sessions with known differences: June has three laps and a grip of 1, August four laps and 1.1.
 * The August session is opened from the list, and the steps after it build on that page.
 */
import { gpmdMp4, payloadsIn, recorded } from './gpmdMp4'
import { expect, test } from './journey'
import { record } from './recording'
import { circuit, drawn } from './road'
import { brno } from './tracks'

test('a rider holds today against June, and says what she rode on', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const { token, csrfToken } = await signIn()
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  const add = async (path: string, data: object) =>
    (await (await page.request.post(`/api${path}`, { headers, data })).json()).data

  const outline = drawn(circuit, [49.2032, 16.445], brno.length)
  const june = record({ outline, startsAt: '2026-06-14T12:30:00Z', laps: 3, grip: 1 })
  const august = record({ outline, startsAt: '2026-08-22T12:30:00Z', laps: 4, grip: 1.1 })
  // The start/finish line comes from the June recording and is spread over `brno` below, so it
  // lies on the generated road that both rides follow.
  const [[lat1, lng1], [lat2, lng2]] = june.lineAcross(0)
  const track = await add('/tracks', {
    ...brno,
    startFinishLat1: lat1,
    startFinishLng1: lng1,
    startFinishLat2: lat2,
    startFinishLng2: lng2,
  })
  for (const { samples } of [june, august])
    await add('/telemetry/sessions', { trackId: track.id, fusedTrajectory: samples })

  await page.goto('/telemetry/sessions')
  await expect(page.getByText('2 sessions found')).toBeVisible()
  await expectAccessible()
  await page.getByRole('cell', { name: /22 Aug 2026/ }).click()
  await expect(page.getByText(/Lap \d Playback/)).toBeVisible()
  await expect(page.getByText('Mark your apexes')).toBeVisible()
  await expectAccessible()

  await button('Compare Lap').click()
  // Three laps identify the June ride; August has four.
  await page.getByText('3 laps').click()
  await expectAccessible()
  await button('Compare').click()
  await expect(page.getByText('Top losses (B slower)')).toBeVisible()
  // The pattern asks for a minus sign in the row, so the direction of the difference is tested and
  // not just its presence.
  await expect(page.getByRole('row', { name: /^Lap Time .* -/ })).toBeVisible()
  await expect(page.getByText('Corner Comparison')).toBeVisible()
  await expectAccessible()

  const film = Buffer.from(await gpmdMp4(payloadsIn(recorded('hero11'))).arrayBuffer())
  const choose = (buffer: Buffer) =>
    page.getByLabel('Video file').setInputFiles({ name: 'GX010042.MP4', mimeType: '', buffer })
  await button('Import telemetry source').click()
  // The first 9,000 bytes stand for a film that was cut short, which must be refused with a
  // message. The same input then takes the whole buffer.
  await choose(film.subarray(0, 9000))
  await expect(page.getByText('This is no complete MP4 file')).toBeVisible()
  await button('Import another').click()
  await choose(film)
  await expect(page.getByText('Parsed successfully')).toBeVisible()
  await expectAccessible()
  await button('Upload').dblclick()
  // The footage is a recording of its own, not made from the August ride, so this notice is
  // expected. The Overlay link still has to appear afterwards.
  await expect(page.getByText('The camera did not film this session')).toBeVisible()
  await button('Close').click()
  await expect(page.getByRole('link', { name: /^Overlay/ })).toBeVisible()

  await button('Edit Session').click()
  await page.getByLabel('Front In').fill('5,1')
  await button('Save').click()
  // 5,1 is read as 5.1, just above the limit of 5, so Save must show the error and leave the form
  // open for the next value.
  await expect(page.getByText('Must be between 0 and 5')).toBeVisible()
  await page.getByLabel('Front In').fill('2,15')
  await expectAccessible()
  await button('Save').click()
  // 2,15 comes back as 2.15; the dash takes the place of the second pressure, which was not filled
  // in.
  await expect(page.getByText('2.15 bar / -')).toBeVisible()

  for (const path of ['/onboard-studio', '/onboard-overlay']) {
    await page.goto(path)
    await expect(page.getByRole('heading', { level: 1 })).toBeVisible()
    await expectAccessible()
  }
})
