/*
 * Sends photographs stored beside the tests through the upload route and checks the laps, the
 * choice of rider and the refusals. The last tests use textReader alone, with made-up engines and
 * mostly a fake clock, to check what the route cannot easily show: the queue, the time limit, the
 * release of an idle engine and a failed start.
 */
import { readFileSync } from 'node:fs'
import { afterEach, expect, test, vi } from 'vitest'
import type { ScreenshotSessionData } from '@/contract/screenshots'
import { join, serve } from '@/test/serve'
import type { PictureText, TextEngine } from './textEngine'
import { textReader } from './textReader'

// A fake clock left in place would stop the timers of later tests.
afterEach(() => void vi.useRealTimers())

const picture = (name: string) =>
  readFileSync(new URL(`${name}.jpg`, import.meta.url)).toString('base64')

test('reads the laps in a photograph that was taken askew, with the phone upright', async () => {
  const rider = await join(await serve())
  const image = picture('timingScreen')
  const { status, body } = await rider.post('/sessions/parse-screenshot', { image })
  expect(status).toBe(200)
  expect(body.ocr_text).toContain('LANG, Mira')
  expect(body.session_data).toMatchObject({
    laps: [
      { lap: 1, lap_time: '2:04.318' },
      { lap: 2, lap_time: '1:45.210' },
      { lap: 3, lap_time: '1:44.987' },
      { lap: 5, lap_time: '1:44.702' },
      { lap: 6, lap_time: '1:46.011' },
    ],
    missing_laps: [4],
    best_lap: { lap: 5, lap_time: '1:44.702' },
  })
  await rider.app.close()
})

// The second reading of the same picture must equal the first in full, so nothing may carry over
// from the ranking read in between.
test('reads all columns of a photographed race analysis, and the same again after another picture', async () => {
  const rider = await join(await serve())
  const read = (name: string) => rider.post('/sessions/parse-screenshot', { image: picture(name) })
  const first = await read('raceAnalysis')
  const { laps, missing_laps: missing } = first.body.session_data as ScreenshotSessionData
  expect([laps.length, missing]).toEqual([30, []])
  // Samples the first, the eleventh and the last of the 30 laps.
  expect([0, 10, 29].map((row) => laps[row]!.lap_time)).toEqual([
    '1:45.642',
    '1:45.974',
    '1:46.503',
  ])
  await read('liveRanking')
  expect((await read('raceAnalysis')).body).toEqual(first.body)
  await rider.app.close()
})

test('takes from a live ranking the row of the rider, and of nobody else', async () => {
  const app = await serve()
  const image = picture('liveRanking')
  const mira = await join(app, 'RIDER', { name: 'Mira Lang' })
  const { body } = await mira.post('/sessions/parse-screenshot', { image })
  expect(body.session_data).toMatchObject({
    laps: [{ lap: 1, lap_time: '1:45.708' }],
    rider: '46 LANG Mira',
  })
  expect(body.session_data.left_out).toHaveLength(5)

  // This user's name is not in the ranking and "Brno" does not help, so the picture is refused.
  // With "#93" the same picture gives the laps of that start number.
  const stranger = await join(app)
  const refused = await stranger.post('/sessions/parse-screenshot', { image, context: 'Brno' })
  expect([refused.status, refused.body.message]).toEqual([
    422,
    expect.stringMatching(/several riders/),
  ])
  const named = await stranger.post('/sessions/parse-screenshot', { image, context: '#93, Brno' })
  expect(named.body.session_data.laps).toMatchObject([{ lap_time: '1:46.543' }])

  // Even on behalf of the rider whose row is in the picture, a mechanic may not upload it.
  const mechanic = await join(app, 'MECHANIC')
  mechanic.headers['x-on-behalf-of-rider'] = mira.id
  expect((await mechanic.post('/sessions/parse-screenshot', { image })).status).toBe(403)
  await app.close()
})

test('takes large pictures, but of strangers none and nothing that is no picture', async () => {
  const app = await serve()
  const rider = await join(app)
  // The 15,000,000 zero bytes become 20,000,000 characters of base64, which is below the body
  // limit of 31,457,280 bytes. The upload is therefore accepted and refused only because its
  // header matches no picture format.
  const image = Buffer.alloc(15_000_000).toString('base64')
  const refused = await rider.post('/sessions/parse-screenshot', { image })
  expect([refused.status, refused.body.message]).toEqual([
    400,
    'The picture could not be read. Please try a JPG or PNG file.',
  ])
  rider.headers['authorization'] = 'Bearer nobody'
  expect((await rider.post('/sessions/parse-screenshot', { image })).status).toBe(401)
  await app.close()
})

test('takes no picture that would fill the memory', async () => {
  const rider = await join(await serve())
  // These 24 bytes are just the start of a PNG that claims 30,000 × 30,000 pixels, or 900
  // megapixels. The refusal must come from the header alone, before anything is decompressed.
  const huge = Buffer.from('89504e470d0a1a0a0000000d494844520000753000007530', 'hex')
  const sent = { image: huge.toString('base64') }
  const { body } = await rider.post('/sessions/parse-screenshot', sent)
  expect(body.message).toBe('The picture is too large: at most 64 megapixels')
})

const nothing: PictureText = { text: '', lines: [] }

test('gives up a picture that keeps it busy, and reads the next', async () => {
  vi.useFakeTimers()
  const end = vi.fn<() => Promise<void>>().mockResolvedValue()
  // The first reading never settles, so only the time limit can end it; the second answers at
  // once.
  const read = vi
    .fn<TextEngine['read']>()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValueOnce(nothing)
  const reader = textReader(async () => ({ read, end }))
  // The refusal is caught right here because it arrives while the clock is being advanced, before
  // the test awaits it. Otherwise it would count as an unhandled rejection.
  const busy = reader.read(Buffer.of()).catch((refusal: unknown) => refusal)
  const next = reader.read(Buffer.of())
  await vi.advanceTimersByTimeAsync(20_000)
  expect(await busy).toMatchObject({ status: 422 })
  expect(await next).toBe(nothing)
  // The engine that hangs must be ended, and the one that reads the next picture must stay.
  expect(end).toHaveBeenCalledOnce()
})

test('reads one picture at a time, and lets the engine go when it has rested', async () => {
  vi.useFakeTimers()
  const steps: string[] = []
  const start = async (): Promise<TextEngine> => {
    steps.push('start')
    return {
      async read(picture) {
        steps.push(`read ${picture.toString()}`)
        // This pause gives a second reading the chance to cut in. If the two overlapped, "read B"
        // would be noted before "done A".
        await Promise.resolve()
        steps.push(`done ${picture.toString()}`)
        return nothing
      },
      end: async () => steps.push('end'),
    }
  }
  const reader = textReader(start)
  await Promise.all([reader.read(Buffer.from('A')), reader.read(Buffer.from('B'))])
  // Ten minutes without work are enough for the engine to be ended, so picture C needs a new
  // start.
  await vi.advanceTimersByTimeAsync(10 * 60_000)
  await reader.read(Buffer.from('C'))
  const [a, b, c] = ['A', 'B', 'C'].map((name) => [`read ${name}`, `done ${name}`])
  expect(steps).toEqual(['start', ...a!, ...b!, 'end', 'start', ...c!])
})

// The failed start must not be remembered: the first call is refused with 503, and the second
// starts the engine anew and succeeds.
test('says that it cannot read where the engine does not start, and tries again', async () => {
  const start = vi
    .fn<() => Promise<TextEngine>>()
    .mockRejectedValueOnce(new Error('no model'))
    .mockResolvedValueOnce({ read: async () => nothing, end: async () => {} })
  const reader = textReader(start)
  const text = 'Screenshot reading is not available on this server'
  await expect(reader.read(Buffer.of())).rejects.toMatchObject({
    status: 503,
    members: { error: text },
  })
  expect(await reader.read(Buffer.of())).toBe(nothing)
})
