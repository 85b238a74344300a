/*
 * Turns generated rides into telemetry sessions and track outlines. An outline is drawn first,
 * rides are recorded along it, and one of the recordings supplies the positions of the start line
 * and the sectors. fillRecordings gives the rider's track its lines before it sends the sessions,
 * then reads the corners back from the last one. fillOfficials works on its result, so it runs
 * later: it copies the same lines to the official track and submits a smaller circuit built in the
 * same way.
 */
import type { TelemetryUpload } from '@/contract/telemetry'
import type { DrawnTrack, Track, TrackCornerDraft, TrackDraft } from '@/contract/tracks'
import { engineOf, filmed, record, type Recording } from '../recording'
import { circuit, drawn, type Point } from '../road'
import { first, type Person } from './ask'
import { earlierToday, season } from './days'
import type { Garage } from './garage'

/**
 * Creates recordings at Brno on an invented circuit: a dry day, a wet one, one with a slide, and today,
 * with one corner braked too early in every other lap. Returns the track with its outline.
 */
export async function fillRecordings(rider: Person, { setups, tires }: Garage, { id }: Track) {
  const outline = drawn(circuit, [49.2032, 16.445], 5403)
  const inJune = record({ outline, startsAt: `${season}-06-14T14:30:00Z`, grip: 1.04, seed: 4 })
  // The numbers are metres along the circuit where the two sector lines cross it.
  const body = linesOn(outline, inJune, [1700, 3500])
  const track = await rider('PUT /tracks/:id', { params: { id }, body })

  // more is spread last, so that a session can replace the values above it. The wet day uses this
  // to clear both tires with null.
  const send = ({ samples }: Recording, more: Partial<TelemetryUpload>) =>
    rider('POST /telemetry/sessions', {
      body: {
        trackId: id,
        setupId: setups.dry.id,
        ...tires.soft,
        device: { nickname: 'Phone on the tail' },
        tirePressureFrontIn: 2.1,
        tirePressureFrontOut: 2.4,
        tirePressureRearIn: 1.6,
        tirePressureRearOut: 1.8,
        fusedTrajectory: samples,
        avgSatelliteCount: 17.4,
        minSatellites: 12,
        gps3dFixPercent: 99,
        avgHdop: 0.8,
        ...more,
      },
    })
  await send(inJune, { airTemperature: 25, trackTemperature: 41, humidity: 38 })

  const july = `${season}-07-18T08:10:00Z`
  await send(record({ outline, startsAt: july, laps: 5, grip: 0.72, seed: 6 }), {
    isWet: true,
    frontTireId: null,
    rearTireId: null,
    airTemperature: 15,
    trackTemperature: 17,
    humidity: 92,
    notes: 'Rain from lap 1.',
  })

  const august = `${season}-08-22T12:20:00Z`
  // The same spot as in today's mistakes, so the slide and the early braking concern one corner.
  const slides = [{ lap: 4, at: 1010 }]
  await send(record({ outline, startsAt: august, grip: 1.06, seed: 7, slides }), {
    airTemperature: 29,
    trackTemperature: 46,
    humidity: 35,
    notes: 'Lap 4: front slid away in turn 2, went wide over the gravel.',
  })

  const today = record({
    outline,
    startsAt: earlierToday('09:40'),
    laps: 7,
    grip: 1.07,
    seed: 9,
    mistakes: [1, 3, 5].map((lap) => ({ lap, at: 1010, early: 60 })),
    hasPulse: true,
  })
  const mild = { airTemperature: 22, trackTemperature: 36, humidity: 45 }
  // The engine channels are derived from the same recording as the samples, so the two belong to
  // one ride.
  const ridden = await send(today, { ...mild, channels: engineOf(today) })
  const params = { id: ridden.id }
  // The film is added as a further source to the stored session, which is why the id from the
  // answer is needed first.
  await rider('POST /telemetry/sessions/:id/sources', { params, body: filmed(today, 4) })
  // The corners are those the server reports for the session, not ones worked out here. They are
  // then saved as the geometry of the track, with 'left' shortened to 'L' and any other direction
  // to 'R'.
  const { corners } = await rider('GET /telemetry/sessions/:id', { params, query: {} })
  await rider('PUT /tracks/:id/corner-geometry', {
    params: { id },
    body: {
      corners: corners.map(({ number, direction, apexLat, apexLng }): TrackCornerDraft => ({
        cornerNumber: number,
        direction: direction === 'left' ? 'L' : 'R',
        apexLat,
        apexLng,
      })),
    },
  })
  // This answer came before the corner geometry was saved, so it has the lines and the outline but
  // does not reflect that later step.
  return track
}

/** The start/finish line, sectors and corners of a track. */
function linesOn(outline: Point[], { lineAcross }: Recording, sectorsAt: number[]) {
  const line = (metre: number) => {
    const [[lat1, lng1], [lat2, lng2]] = lineAcross(metre)
    return { lat1, lng1, lat2, lng2 }
  }
  const { lat1, lng1, lat2, lng2 } = line(0)
  // The first point is repeated at the end to close the outline. An empty outline stays empty.
  // Sectors are numbered from 1 in the order given, and the start line is the one at metre 0.
  return {
    startFinishLat1: lat1,
    startFinishLng1: lng1,
    startFinishLat2: lat2,
    startFinishLng2: lng2,
    trackDirection: 'clockwise',
    gpsPolyline: [...outline, ...outline.slice(0, 1)],
    sectors: sectorsAt.map((metre, index) => ({ sectorNumber: index + 1, ...line(metre) })),
  } satisfies Partial<TrackDraft>
}

/**
 * Adds the outline of Brno to its official track, and creates a rider's own track for the administrator
 * to review.
 */
export async function fillOfficials(admin: Person, rider: Person, brno: DrawnTrack) {
  const officials = await admin('GET /admin/tracks/official')
  // The rider's Brno was added from an official track, so the two are matched by sourceId and not
  // by name.
  const { id } = first(officials, ({ sourceId }) => sourceId === brno.sourceId)
  await admin('PUT /admin/tracks/:id', {
    params: { id },
    body: {
      startFinishLat1: brno.startFinishLat1,
      startFinishLng1: brno.startFinishLng1,
      startFinishLat2: brno.startFinishLat2,
      startFinishLng2: brno.startFinishLng2,
      trackDirection: brno.trackDirection,
      gpsPolyline: brno.gpsPolyline,
      sectors: brno.sectors,
    },
  })

  const [latitude, longitude] = [49.0262, 17.4391]
  // The length 2380 appears again in the request, and both sector lines at 800 and 1600 have to
  // lie within it.
  const outline = drawn(circuit, [latitude, longitude], 2380)
  // This ride is not sent. It is needed only for the positions of the lines.
  const ride = record({ outline, startsAt: `${season}-06-14T14:30:00Z`, seed: 2 })
  await rider('POST /tracks', {
    body: {
      name: 'Old Airfield Loop',
      location: 'Kunovice',
      country: 'Czechia',
      layout: 'Club',
      length: 2380,
      latitude,
      longitude,
      ...linesOn(outline, ride, [800, 1600]),
    },
  })
}
