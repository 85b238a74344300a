/*
 * Runs parseGoProTelemetry and the decoder under it on recorded camera data wrapped into MP4 files
 * by the helper gpmdMp4. One test compares decoded numbers with those of the gopro-telemetry
 * library. The others go through the whole path from File to result: where the index lies, how
 * much is read, markers from the header, and the error for each kind of unusable file.
 */
import goproTelemetry from 'gopro-telemetry'
import { expect, test } from 'vitest'
import { gpmdMp4, payloadsIn, recorded } from '@/test/gpmdMp4'
import { UnreadableFile } from '../UnreadableFile'
import { parseGoProTelemetry } from './cameraSource'
import { decodeGpmf } from './gpmf'

type Decoded = Record<string, { streams: Record<string, { samples: { value: number[] }[] }> }>

test.each([
  ['hero7', ['GPS5', 'ACCL', 'GYRO']],
  ['hero11', ['GPS9', 'ACCL', 'GYRO', 'CORI']],
])('%s reads like the reference decoder has it', async (name, keys) => {
  const raw = recorded(name)
  const expected = (await goproTelemetry({ rawData: raw })) as unknown as Decoded // the types of the library cover only presets
  // Payload times are made up, one second each, because only values are compared with the
  // reference, not times.
  const payloads = payloadsIn(raw).map((bytes, index) => ({
    bytes,
    startMs: index * 1000,
    durationMs: 1000,
  }))
  const { streams } = decodeGpmf(payloads)
  for (const key of keys) {
    const samples = Object.values(expected).find((device) => device.streams?.[key])!.streams[key]!
    const values = streams[key]!.map(({ value }) => value)
    // The lengths must match first: the loop below runs over the reference samples and would not
    // notice surplus decoded ones.
    expect(values).toHaveLength(samples.samples.length)
    for (const [index, value] of samples.samples.entries())
      value.value.forEach((number, column) => expect(values[index]![column]).toBeCloseTo(number, 6))
  }
})

test.each([{ moovFirst: true }, { moovFirst: false, padding: 20_000_000 }])(
  'the telemetry is found with the index at either end: %j',
  async (layout) => {
    const file = new File([gpmdMp4(payloadsIn(recorded('hero11')), layout)], 'GX010042.MP4')
    const read: number[] = []
    const slice = file.slice.bind(file)
    // Counts the bytes asked for, not those returned. Reads of the index take 8 MiB at a time, so
    // the limit below leaves room for two of them (16,777,216) and not for three.
    file.slice = (from = 0, to = 0) => (read.push(to - from), slice(from, to))
    const source = await parseGoProTelemetry(file, () => {})
    expect(source.gps!.length).toBeGreaterThan(5)
    expect(source.imu![0]).toMatchObject({ t: 0, gx_rads: expect.any(Number) })
    expect(source.metadata.device).toMatch(/^GoPro /)
    // A missing start time fails here too, since Date.parse then gives NaN.
    expect(Date.parse(source.metadata.recording_started_at!)).toBeGreaterThan(0)
    // the frames of the video are skipped
    expect(read.reduce((sum, bytes) => sum + bytes, 0)).toBeLessThan(18_000_000)
  },
)

test('moments that were marked while filming are found in the header of the film', async () => {
  const film = gpmdMp4(payloadsIn(recorded('hero11')), { header: recorded('mp4header') })
  const { markers, metadata } = await parseGoProTelemetry(
    new File([film], 'GX010042.MP4'),
    () => {},
  )
  expect(markers).toEqual([800, 4720, 8480].map((t) => ({ t, type: 'hilight' })))
  expect(metadata.device).not.toContain('Settings')
})

const camera = () => gpmdMp4(payloadsIn(recorded('hero11')), { moovFirst: true })
const overwritten = async () => {
  const bytes = new Uint8Array(await camera().arrayBuffer())
  // The index at the front stays intact, so the track is found and the failure comes from
  // decoding: a header of 255s claims 255 × 65,535 bytes, more than its payload has.
  return bytes.fill(255, bytes.length - 20_000)
}

test.each([
  ['of another camera', () => gpmdMp4([new Uint8Array(8)], { codec: 'mett' }), 'No GPMF'],
  ['that is no video', () => 'Lap,Lap Time\n1,1:23', 'no complete MP4 file'],
  ['without its end', () => camera().slice(0, -20_000), 'damaged'],
  ['that was overwritten', overwritten, 'damaged'],
])('a file %s says what is wrong', async (_, content, words) => {
  const file = new File([await content()], 'GX010042.MP4')
  // Parsed once and awaited twice; a rejected promise gives the same error each time.
  const reading = parseGoProTelemetry(file, () => {})
  await expect(reading).rejects.toThrow(UnreadableFile)
  await expect(reading).rejects.toThrow(words)
})
