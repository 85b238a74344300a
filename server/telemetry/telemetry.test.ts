/*
 * Rides simulated on a drawn circuit are uploaded to a running server over HTTP, and its answers
 * are compared with what the simulation knows: lap times, times between two points of the track,
 * and the braking mistakes it was told to make. Most tests share one signed-in rider and stay
 * apart by adding their own track and recording. Those that restart the server or set a limit
 * start their own server. Some write to the database directly to bring about states that the
 * routes do not produce on demand.
 */
import { gzipSync } from 'node:zlib'
import { beforeAll, expect, test, vi } from 'vitest'
import {
  type CornerFact,
  lineMoved,
  type TelemetrySession,
  type TopIssue,
} from '@/contract/telemetry'
import { pointsFrom } from '@/contract/trajectory'
import { ownFile } from '@/test/ownFile'
import { r6, sheet } from '@/test/garage'
import { record } from '@/test/recording'
import { circuit, drawn } from '@/test/road'
import { join, Person, serve } from '@/test/serve'
import { brno } from '@/test/tracks'
import { cameraSource } from '@/test/world'

const outline = drawn(circuit, [49.2032, 16.445], 5403)
const startsAt = '2026-06-14T12:30:00.000Z'
/**
 * The tests read this ride but do not change it; whoever needs other samples maps them to a new
 * array.
 */
const ride = record({ outline, startsAt, laps: 5, grip: 1.1 })

/**
 * Names the two end points in the way sector lines are sent; the start line below needs longer
 * names, so it is spelled out from the same values.
 */
const ends = ([[lat1, lng1], [lat2, lng2]]: ReturnType<typeof ride.lineAcross>) => ({
  lat1,
  lng1,
  lat2,
  lng2,
})
/**
 * These stay separate constants because later tests put back a single coordinate of the line or
 * let both ends fall together.
 */
const { lat1, lng1, lat2, lng2 } = ends(ride.lineAcross(0))
const startFinish = {
  startFinishLat1: lat1,
  startFinishLng1: lng1,
  startFinishLat2: lat2,
  startFinishLng2: lng2,
}
/**
 * Two lines cut the lap into three sectors: start to 1800, 1800 to 3600, and 3600 to the finish.
 */
const sectors = [1800, 3600].map((metre, index) => ({
  sectorNumber: index + 1,
  ...ends(ride.lineAcross(metre)),
}))

let rider: Person
// Runs once, so whatever a test stores for this rider is still there in the tests after it.
beforeAll(async () => {
  rider = await join(await serve())
})

/**
 * `more` is spread last and so wins over the defaults: `{ sectors: [] }` gives a track without
 * sector lines, and null coordinates one without a start line.
 */
const addTrack = async (more = {}) =>
  (await rider.post('/tracks', { ...brno, ...startFinish, sectors, ...more })).body.data.id

async function upload(trackId: string, more = {}) {
  // A test that passes its own `fusedTrajectory` in `more` replaces the shared ride.
  const body = { trackId, fusedTrajectory: ride.samples, ...more }
  const { status, body: reply } = await rider.post('/telemetry/sessions', body)
  // Without this, a refused upload would surface later as a puzzling failure on a missing id
  // instead of the server's message.
  if (status !== 200) throw new Error(reply.message)
  return reply.data.id as string
}

/**
 * Hands back the body whatever the status; tests that care about the status call `rider.get`
 * themselves.
 */
const read = async (path: string) => (await rider.get(`/telemetry/sessions/${path}`)).body

test('laps and sectors are timed at the lines, closer than the phone measures', async () => {
  const id = await upload(await addTrack())
  const { data }: { data: TelemetrySession } = await read(id)
  expect(data.laps.map(({ lapNumber }) => lapNumber)).toEqual([1, 2, 3, 4, 5])
  for (const [index, { lapTimeMs, ...lap }] of data.laps.entries()) {
    // The simulated lap times are the truth here. A lap may be off by less than 30 ms, which takes
    // a crossing time worked out between two samples.
    expect(Math.abs(lapTimeMs - ride.lapTimes[index]!)).toBeLessThan(30)
    const sum = lap.sector1Ms! + lap.sector2Ms! + lap.sector3Ms!
    expect(Math.abs(sum - lapTimeMs)).toBeLessThanOrEqual(2)
    // Laps count from 1 in the simulation but the array from 0, hence `index + 1`; the second
    // sector lies between the lines at 1800 and 3600.
    expect(Math.abs(lap.sector2Ms! - ride.timeBetween(index + 1, 1800, 3600))).toBeLessThan(30)
    // Two sector lines make three sectors, so a fourth must be null rather than 0.
    expect(lap.sector4Ms).toBeNull()
  }
  expect(data).toMatchObject({ date: startsAt, totalLaps: 5, bestLapTimeMs: expect.any(Number) })
  expect(data.corners.length).toBeGreaterThan(8)
})

test('a ride that is sent as changes from sample to sample is the same to the last digit', async () => {
  // Gives a new heart rate to samples 0, 3, 6 and so on (sample 3 gets 123, sample 51 gets 121)
  // and leaves those between as they were, so the encoding must cope with a value that differs
  // from one sample to the next.
  const fusedTrajectory = ride.samples.map((sample, index) =>
    index % 3 ? sample : { ...sample, heartRateBpm: 120 + (index % 50) },
  )
  const id = await upload(await addTrack(), { fusedTrajectory })
  const { data } = await read(`${id}?trajectory=changes`)
  // `pointsFrom` turns the changes back into points; after that the whole reply must equal the
  // plain one, not just the trajectory.
  const asPoints = { ...data, fusedTrajectory: pointsFrom(data.fusedTrajectory) }
  expect(asPoints).toEqual((await read(id)).data)
})

test('a line that is drawn later times the laps of what was recorded before', async () => {
  // Takes the member names from `startFinish`, so all four coordinates become null and the track
  // has no line to time laps at.
  const none = Object.fromEntries(Object.keys(startFinish).map((member) => [member, null]))
  const trackId = await addTrack(none)
  const id = await upload(trackId)
  expect((await read(id)).data).toMatchObject({ totalLaps: 0, laps: [] })
  // The recording is not sent again: its stored samples must be enough to time five laps at the
  // new line.
  await rider.put(`/tracks/${trackId}`, startFinish)
  expect((await read(id)).data).toMatchObject({ totalLaps: 5 })
  // Moves the second end onto the first. A line without length cannot be crossed, so the five laps
  // must disappear again.
  await rider.put(`/tracks/${trackId}`, { startFinishLat2: lat1, startFinishLng2: lng1 })
  expect((await read(id)).data).toMatchObject({ totalLaps: 0 })
})

test('while the laps are timed anew, nobody is told figures of the old ones', async () => {
  const trackId = await addTrack()
  const id = await upload(trackId)
  // Writing past the route moves the line without timing the laps anew, which holds the recording
  // in the state between the two: the stored laps belong to a line that the track no longer has.
  const move = `UPDATE track SET startFinishLat1 = startFinishLat1 + 0.0001 WHERE id = ?`
  rider.app.database.prepare(move).run(trackId)
  const facts = async () => (await rider.get(`/telemetry/sessions/${id}/corner-facts`)).status
  expect(await facts()).toBe(425)
  // Puts the old coordinate back through the route; once it has answered, the facts must be
  // available again.
  await rider.put(`/tracks/${trackId}`, { startFinishLat1: lat1 })
  expect(await facts()).toBe(200)
})

test('laps that cannot be timed at a new line count for nothing, and say why', async () => {
  const trackId = await addTrack()
  const id = await upload(trackId)
  // Keeps errors logged during this test out of the output.
  vi.spyOn(console, 'error').mockImplementation(() => {})
  // Stands for a timing job of this recording that has already failed five times, so the update
  // below finds laps that cannot be timed anew.
  rider.app.database
    .prepare(`INSERT INTO job (kind, subject, failures) VALUES ('lapTiming', ?, 5)`)
    .run(id)
  await rider.put(`/tracks/${trackId}`, { startFinishLat1: lat1 })
  const { data }: { data: TelemetrySession } = await read(id)
  expect(data).toMatchObject({ totalLaps: 0, bestLapTimeMs: null })
  // The set folds equal reasons into one, so this holds only if there are laps and all of them
  // give the same reason.
  expect(new Set(data.laps.map((lap) => lap.invalidReason))).toEqual(new Set([lineMoved]))
})

test('laps that were yet to be timed anew when the server ended are timed at the next start', async () => {
  // The database is a file because a second server must find what the first one left behind.
  const file = ownFile()
  const first = await join(await serve({ env: { DATABASE: file } }))
  const track = await first.post('/tracks', { ...brno, ...startFinish })
  const sent = { trackId: track.body.data.id, fusedTrajectory: ride.samples }
  const { id } = (await first.post('/telemetry/sessions', sent)).body.data
  // Recreates by hand what a server leaves if it ends before timing: no laps, but a job that asks
  // for them.
  first.app.database.exec(`
    UPDATE telemetryTrace SET laps = '[]';
    INSERT INTO job (kind, subject) SELECT 'lapTiming', sessionId FROM telemetryTrace`)
  await first.app.close()

  const again = new Person(await serve({ env: { DATABASE: file } }))
  // Takes over the headers of the first person, so the new server sees the same account and lets
  // it read the recording.
  Object.assign(again.headers, first.headers)
  const laps = async () => (await again.get(`/telemetry/sessions/${id}/laps`)).body.data
  // The job runs in the background after the start, so the laps are polled for up to 20 seconds.
  await vi.waitFor(async () => expect(await laps()).toHaveLength(5), 20_000)
  await again.app.close()
})

test('recordings and what cameras add to them have a limit for each account', async () => {
  const person = await join(await serve({ env: { RECORDINGS_MB: '0.05' } }))
  // The first 500 samples are few enough to fit into the limit of 0.05 MB and still leave room for
  // a small camera source.
  const body = { fusedTrajectory: ride.samples.slice(0, 500) }
  const first = await person.post('/telemetry/sessions', body)
  expect(first.status).toBe(200)
  // Square roots have long, irregular decimals that compress badly, so these 20,000 samples stay
  // too large for the limit even when packed.
  const imu = Array.from({ length: 20_000 }, (_, t) => ({
    t,
    ax_ms2: t ** 0.5,
    ay_ms2: 0,
    az_ms2: 1,
  }))
  const sources = `/telemetry/sessions/${first.body.data.id}/sources`
  expect((await person.post(sources, { ...cameraSource, imu })).status).toBe(413)
  // The small source still fits afterwards, so the refused one must not have been counted against
  // the account.
  expect((await person.post(sources, cameraSource)).status).toBe(200)
})

test('every corner takes as long as it truly did, and its loss is what the others took longer', async () => {
  const trackId = await addTrack()
  // Braking too early in laps 1, 3 and 5 at 1010 leaves laps 2, 4 and 6 as the measure of what
  // that corner can take.
  const mistakes = [1, 3, 5].map((lap) => ({ lap, at: 1010, early: 60 }))
  const ridden = record({ outline, startsAt, laps: 6, grip: 1.1, mistakes })
  const apexes = [600, 1010, 3500]
  const corners = apexes.map((metre, index) => {
    // The apex is marked halfway between the two ends of a line across the road, which puts it in
    // the middle of the track.
    const [[north, east], [south, west]] = ridden.lineAcross(metre)
    const apex = { apexLat: (north + south) / 2, apexLng: (east + west) / 2 }
    return { cornerNumber: index + 1, direction: 'R', ...apex }
  })
  await rider.put(`/tracks/${trackId}/corner-geometry`, { corners })
  const id = await upload(trackId, { fusedTrajectory: ridden.samples })
  // A corner is timed from 100 metres before its apex to 100 metres after it, so corner 2 runs
  // from 910 to 1110. The division turns milliseconds into the seconds that the facts use.
  const truth = (corner: number, lap: number) =>
    ridden.timeBetween(lap, apexes[corner - 1]! - 100, apexes[corner - 1]! + 100) / 1000
  const { data }: { data: CornerFact[] } = await read(`${id}/corner-facts`)
  // Three corners in six laps give 18 facts.
  expect(data).toHaveLength(18)
  for (const { cornerNum, lapNumber, cornerTimeS } of data)
    expect(Math.abs(cornerTimeS! - truth(cornerNum, lapNumber))).toBeLessThan(0.04)

  const { issues }: { issues: TopIssue[] } = await read(`${id}/top-issues`)
  const times = [1, 2, 3, 4, 5, 6].map((lap) => truth(2, lap))
  // Adds up how much longer than the fastest pass the others took: times of 5.0, 4.8 and 4.9 s
  // would lose 0.2 + 0 + 0.1 = 0.3 s.
  const lost = times.reduce((sum, time) => sum + time - Math.min(...times), 0)
  expect(issues[0]).toMatchObject({ cornerNum: 2, primaryLabel: 'brakes_too_early' })
  expect(Math.abs(issues[0]!.sumLossTotalS - lost)).toBeLessThan(0.12)
})

test('laps that the phone timed keep its times and its numbers', async () => {
  // The numbers start at 2 and the first lap is invalid, so both renumbering and counting invalid
  // laps would show.
  const laps = [
    { lapNumber: 2, lapTimeMs: 130_000, isValid: false, invalidReason: 'Cut' },
    { lapNumber: 3, lapTimeMs: 129_000, sector1Ms: 40_000 },
  ]
  const id = await upload(await addTrack({ sectors: [] }), { laps })
  expect((await read(`${id}/laps`)).data).toMatchObject(laps)
  // Lap 3 alone counts. With the invalid lap included, the average would be 129,500 and the total
  // 2.
  expect((await read(id)).data).toMatchObject({
    bestLapNumber: 3,
    avgLapTimeMs: 129_000,
    totalLaps: 1,
  })
})

test('who brakes too early into one corner in every other lap is told so', async () => {
  const trackId = await addTrack()
  // No corners are marked on this track, unlike in the test of corner times, so the corner must be
  // found from the recording itself.
  const mistakes = [1, 3, 5].map((lap) => ({ lap, at: 1010, early: 60 }))
  const { samples } = record({ outline, startsAt, laps: 6, grip: 1.1, mistakes })
  const id = await upload(trackId, { fusedTrajectory: samples })
  const { issues, sampleSize } = await read(`${id}/top-issues`)
  expect(sampleSize).toBe(6)
  const { attribution, avgLossPerLapS } = issues[0]
  // The causes share out the loss completely: their parts must add up to the average loss per lap.
  const sum = Object.values<number>(attribution).reduce((total, part) => total + part, 0)
  expect(sum).toBeCloseTo(avgLossPerLapS, 6)
  expect(issues[0].primaryLabel).toBe('brakes_too_early')
})

test('recordings count for tires and odometer, and follow the setup', async () => {
  // Without a reading of its own, the odometer can show nothing but the recorded distance.
  const unread = { ...r6, odometer: null }
  const motorcycleId = (await rider.post('/motorcycles', unread)).body.data.id
  const setupId = (await rider.post('/setups', { ...sheet, motorcycleId })).body.id
  const tire = (await rider.post('/tires', { make: 'Torvik', model: 'Apex' })).body.data.id
  const id = await upload(await addTrack())
  // The same tire is sent for front and rear, yet the ride must count once for it: 5 laps, not 10.
  const changes = { setupId, frontTireId: tire, rearTireId: tire, airTemperature: null }
  const { body } = await rider.patch(`/telemetry/sessions/${id}`, changes)
  // The motorcycle was not sent; it has to come from the setup.
  expect(body.data).toMatchObject({ setup: { motorcycleId }, motorcycle: { id: motorcycleId } })
  const before = { laps: 5, distance: 27.6 } // includes the out-lap and the in-lap
  expect((await rider.get(`/tires/${tire}`)).body.data).toMatchObject(before)
  const odometer = async () => (await rider.get(`/motorcycles/${motorcycleId}`)).body.data.odometer
  expect(await odometer()).toBeCloseTo(27.6)
  await rider.delete(`/telemetry/sessions/${id}`)
  // Usage follows the recordings that exist, so deleting the ride takes its laps off the tire.
  expect((await rider.get(`/tires/${tire}`)).body.data.laps).toBe(0)
})

test('what the engine and the heart did is drawn over a video, on the clock of the recording', async () => {
  const start = Date.parse(startsAt)
  const fusedTrajectory = ride.samples.map((sample) => ({ ...sample, heartRateBpm: 150 }))
  // Channels are sent with absolute times in milliseconds; 500 ms after the start must come back
  // as 500.
  const channels = { rpm: [[start + 500, 12_000]] }
  const id = await upload(await addTrack(), { fusedTrajectory, channels })
  const { data } = await read(`${id}/overlay-data`)
  expect(data.channels).toMatchObject({ rpm: [[500, 12_000]], hr: { 0: [0, 150] } })
  expect(data.channels).not.toHaveProperty('throttlePct')
})

test('a camera file uploaded twice is one source, and its video begins when the camera did', async () => {
  const id = await upload(await addTrack())
  const path = `/telemetry/sessions/${id}`
  const gps = [{ t: 0, lat: 49.2, lng: 16.4, speed_kmh: 91 }]
  await rider.post(`${path}/sources`, cameraSource)
  // Same name and size but other GPS data: the second upload must replace the first, which the
  // list and the channel below confirm.
  const { body } = await rider.post(`${path}/sources`, { ...cameraSource, gps })
  expect((await read(`${id}/sources`)).sources).toEqual([body.source])
  const channel = `/telemetry/sources/${body.source.id}/full-channel`
  expect((await rider.get(`${channel}/gps`)).body.data).toEqual(gps)
  expect((await rider.get(`${channel}/imu`)).body.data).toEqual([])
  const { data } = await read(`${id}/overlay-data`)
  // The shift is the start of the video less that of the recording, 1500 ms here, while the
  // positions remain the phone's own.
  expect(data).toMatchObject({ syncOffsetMs: 1500, gps: { length: ride.samples.length } })
  expect(data.markers).toHaveLength(6)
  // Another file name keeps this upload from replacing the first source.
  const metadata = { ...cameraSource.metadata, original_filename: 'GX010001.MP4' }
  // A video from a year earlier does not overlap with the recording. It is stored without a sync
  // method, and the overlay passes over it to the camera that did film the ride.
  const lastYear = { ...metadata, recording_started_at: '2025-06-14T12:30:01.500Z' }
  const foreign = await rider.post(`${path}/sources`, { ...cameraSource, metadata: lastYear })
  expect(foreign.body.source.syncMethod).toBeNull()
  expect((await read(`${id}/overlay-data`)).data.syncOffsetMs).toBe(1500)
  // Begins five minutes after the recording and overlaps with it, hence the shift of 300,000 ms.
  const next = {
    ...metadata,
    original_filename: 'GX010043.MP4',
    recording_started_at: '2026-06-14T12:35:00.000Z',
  }
  await rider.post(`${path}/sources`, { ...cameraSource, metadata: next })
  const shiftFor = async (video: string) =>
    (await read(`${id}/overlay-data?video=${video}`)).data.syncOffsetMs
  // Without a match by name, the source uploaded last would come first and give 300,000, so 1500
  // shows that the named video takes precedence.
  expect(await shiftFor('GX010042.MP4')).toBe(1500)
  expect(await shiftFor('GX010043.MP4')).toBe(300_000)
  const broken = await rider.post(`${path}/sources`, { ...cameraSource, gps: [{ t: 'now' }] })
  expect(broken.status).toBe(400)
})

test('a long series comes back as it was sent, and nothing stays of one that has no camera file', async () => {
  const file = ownFile()
  const first = await join(await serve({ env: { DATABASE: file } }))
  const { database } = first.app
  // The parameter lets the same count run on the database of the restarted server.
  const pieces = (within = database) =>
    within.prepare('SELECT count(*) FROM telemetryPiece').pluck().get()
  const sent = { fusedTrajectory: ride.samples.slice(0, 500) }
  const sessions = await Promise.all([1, 2].map(() => first.post('/telemetry/sessions', sent)))
  const [one, other] = sessions.map(({ body }) => `/telemetry/sessions/${body.data.id}`)
  // Sine and cosine of squares hardly repeat, so the packed series stays large enough to need
  // several chunks.
  const imu = Array.from({ length: 30_000 }, (_, t) => ({
    t,
    ax_ms2: Math.sin(t ** 2),
    ay_ms2: Math.cos(t ** 2),
    az_ms2: 9.81,
  }))
  const { source } = (await first.post(`${one}/sources`, { ...cameraSource, imu })).body
  const read = async () =>
    (await first.get(`/telemetry/sources/${source.id}/full-channel/imu`)).body.data
  expect(pieces()).toBeGreaterThan(2)
  expect(await read()).toEqual(imu)

  // deleting one source leaves the chunks of an upload in progress alone
  const kept = () => database.prepare('SELECT DISTINCT sourceId FROM telemetryPiece').pluck().all()
  // Deliberately not awaited: the other recording must be deleted while this upload is under way.
  const arriving = first.post(`${other}/sources`, { ...cameraSource, imu })
  // Chunks of two sources mean that the second upload has begun to store its own; polling each
  // millisecond catches that moment.
  await vi.waitFor(() => expect(kept()).toHaveLength(2), { interval: 1, timeout: 10_000 })
  await first.delete(one!)
  // `read` looks up `source.id` when it is called, so from here on it reads the second source.
  source.id = (await arriving).body.source.id
  await vi.waitFor(() => expect(kept()).toEqual([source.id]))
  expect(await read()).toEqual(imu)

  // a source stored by the previous release, and the chunks of an upload that was interrupted by a
  // crash
  database.prepare('UPDATE telemetrySource SET imu = ?').run(gzipSync(JSON.stringify(imu)))
  // No source has this id, so these chunks belong to nobody, and the next read can succeed only
  // through the single column.
  database.exec(`UPDATE telemetryPiece SET sourceId = 'arriving'`)
  expect(await read()).toEqual(imu)
  await first.app.close()
  const again = await serve({ env: { DATABASE: file } })
  await again.ready()
  // Clearing out ownerless chunks goes on after the server is ready, so the count is polled until
  // it reaches 0.
  await vi.waitFor(() => expect(pieces(again.database)).toBe(0))
  await again.close()
})

test('two rides are compared corner by corner, the second less the first', async () => {
  const trackId = await addTrack()
  // Less grip than the shared ride's 1.1 makes for slower laps.
  const slower = record({ outline, startsAt, laps: 3, grip: 0.9 })
  const [one, other] = [
    await upload(trackId),
    await upload(trackId, { fusedTrajectory: slower.samples, isWet: true }),
  ]
  const { data } = await read(`${one}/compare/${other}`)
  // Best lap less best lap, with the slower ride second, so the difference is positive.
  const truth = Math.min(...slower.lapTimes) - Math.min(...ride.lapTimes)
  expect(Math.abs(data.totalDeltaMs - truth)).toBeLessThan(40)
  // The second ride has less grip all the way round, so no corner may count as a gain.
  expect(data.topGains).toEqual([])
  expect(data.topLosses[0]).toMatchObject({ primaryDriver: 'apex_speed' })
  expect(data.warnings).toContain('One session was wet, the other dry')
  // A ride on another track has no corners in common with the first, so the comparison is refused.
  const elsewhere = await upload(await addTrack())
  expect((await rider.get(`/telemetry/sessions/${one}/compare/${elsewhere}`)).status).toBe(400)
})

test('a recording suggests corners to mark, and is looked at anew once they are', async () => {
  const trackId = await addTrack()
  const id = await upload(trackId)
  const { suggestions } = (await rider.get(`/telemetry/tracks/${trackId}/corner-suggestions`)).body
    .data
  const [{ apexLat, apexLng }] = suggestions
  const facts = async () => (await read(`${id}/corner-facts`)).data
  expect((await facts())[0]).toMatchObject({ geometrySource: 'auto_detected_fallback' })
  expect((await read(id)).data.geometrySource).toBe('auto_detected_fallback')
  // Number 7 for a single corner shows that the marked number is kept and not replaced by its
  // position in the lap.
  const corners = [{ cornerNumber: 7, direction: 'R', apexLat, apexLng }]
  const { body } = await rider.put(`/tracks/${trackId}/corner-geometry`, { corners })
  expect(body.reExtractionTriggeredForSessionIds).toEqual([id])
  const marked = { cornerNum: 7, geometrySource: 'user_marked', calculationNotes: null }
  // One marked corner in five laps leaves exactly five facts; those of the detected corners must
  // be gone.
  expect(await facts()).toMatchObject(Array.from({ length: 5 }, () => marked))
  expect((await read(id)).data.geometrySource).toBe('user_marked')
})
