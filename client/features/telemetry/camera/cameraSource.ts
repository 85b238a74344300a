/*
 * Turns the video file of a camera into the canonical telemetry record. parseGoProTelemetry has
 * the track's payloads read, decodes them in stretches, and lets measuredIn convert each stretch
 * to GPS, IMU, orientation and marker samples. toCanonical then joins the stretches in the order
 * of the video and adds a display copy, statistics and metadata. Stretches share no state: their
 * times already count from the start of the video, so joining them is plain concatenation.
 */
import type {
  CameraGps,
  CameraImu,
  CameraOrientation,
  CanonicalTelemetrySource,
  TelemetryMarker,
} from '@/contract/telemetry'
import { UnreadableFile } from '../UnreadableFile'
import { toDisplay } from './displaySeries'
import { decodeGpmf, type GpmfSample, type GpmfStreams, type Payload } from './gpmf'
import { readTelemetryTrack } from './telemetryTrack'

/** Accepted file types, in the order of the hint. */
export const readableFiles = ['.mp4', '.mov']

/**
 * Goes by the end of the name alone, in either case: "GX010042.MP4" passes.
 */
export const isReadable = ({ name }: Pick<File, 'name'>) =>
  readableFiles.some((extension) => name.toLowerCase().endsWith(extension))

/** Drops digits beyond the precision of the sensors, for a smaller upload. */
const rounded = (value: number, digits: number) => Number(value.toFixed(digits))

/**
 * A fix number without an entry here leaves fix_quality out of the sample.
 */
const fixes: Record<number, CameraGps['fix_quality']> = { 0: 'none', 2: '2d', 3: '3d' }

/**
 * Returns a list so that flatMap can drop a row without coordinates. Speed is converted from m/s
 * to km/h: 10 becomes 36.
 */
const toGps = ({ t, value: [lat, lng, alt, speed], fix }: GpmfSample): CameraGps[] =>
  lat === undefined || lng === undefined
    ? []
    : [
        {
          t: rounded(t, 2),
          lat: rounded(lat, 7),
          lng: rounded(lng, 7),
          ...(alt !== undefined && { alt: rounded(alt, 1) }),
          ...(speed !== undefined && { speed_kmh: rounded(speed * 3.6, 1) }),
          ...(fix !== undefined && fixes[fix] && { fix_quality: fixes[fix] }),
        },
      ]

/**
 * Pairs the two sensors by exactly equal, unrounded times, which relies on decodeGpmf using one
 * formula for all streams. With 200 and 400 rows in a second, acceleration 1 and rotation 2 both
 * fall on 5 ms. An acceleration without a partner keeps no gyro fields, rather than zeros; a
 * rotation without one is dropped.
 */
function toImu(accelerations: GpmfSample[], rotations: GpmfSample[]): CameraImu[] {
  const rotationAt = new Map(rotations.map(({ t, value }) => [t, value]))
  return accelerations.map(({ t, value: [ax = 0, ay = 0, az = 0] }) => {
    const rotation = rotationAt.get(t)
    const [gx = 0, gy = 0, gz = 0] = rotation ?? []
    return {
      t: rounded(t, 2),
      ax_ms2: rounded(ax, 2),
      ay_ms2: rounded(ay, 2),
      az_ms2: rounded(az, 2),
      ...(rotation && {
        gx_rads: rounded(gx, 3),
        gy_rads: rounded(gy, 3),
        gz_rads: rounded(gz, 3),
      }),
    }
  })
}

/**
 * A row without its first number gives no sample; other missing numbers count as 0.
 */
const toOrientation = ({ t, value: [w, x = 0, y = 0, z = 0] }: GpmfSample): CameraOrientation[] =>
  w === undefined ? [] : [{ t: rounded(t, 2), quaternion: [w, x, y, z].map(short) as Quaternion }]
type Quaternion = CameraOrientation['quaternion'] // exactly four numbers
const short = (value: number) => rounded(value, 4)

/**
 * The name in the recording wins. Otherwise the kind of GPS stream decides, and even an empty
 * stream counts as present.
 */
function deviceOf({ device, streams }: GpmfStreams) {
  if (device) return `GoPro ${device}`
  if (streams['GPS9']) return 'GoPro Hero 11/13'
  return streams['GPS5'] ? 'GoPro Hero 9/10' : 'GoPro (unknown model)'
}

/** The GPS time at the start of the video. */
function startOf(places: GpmfSample[]) {
  // Only a fix of 0 rules a place out; one with an unknown fix is still used if it has a date.
  const first = places.find(({ date, fix }) => date && fix !== 0)
  // A place dated 12:00:05 at t = 5000 puts the start at 12:00:00.
  return first?.date && new Date(first.date.getTime() - first.t).toISOString()
}

/**
 * A reduce, because spreading hundreds of thousands of samples into Math.max can exceed the
 * engine's limit on arguments. An empty list gives -Infinity, so callers check for samples first.
 */
const highest = (values: number[]) =>
  values.reduce((most, value) => Math.max(most, value), -Infinity)
const lowest = (values: number[]) => -highest(values.map((value) => -value))

/** Undefined for an empty series. */
const filled = <Item>(series: Item[]) => (series.length > 0 ? series : undefined)

/** The measurements of one part of the video. */
const measuredIn = (decoded: GpmfStreams) => {
  const { streams } = decoded
  // GPS5 is used only where GPS9 is absent, so a stretch with both does not list its places twice.
  const places = streams['GPS9'] ?? streams['GPS5'] ?? []
  return {
    device: deviceOf(decoded),
    startedAt: startOf(places),
    gps: places.flatMap(toGps),
    imu: toImu(streams['ACCL'] ?? [], streams['GYRO'] ?? []),
    orientation: (streams['CORI'] ?? []).flatMap(toOrientation),
    markers: (streams['HLMT'] ?? []).map(({ t }) => hiLight(t)),
  }
}

const hiLight = (t: number): TelemetryMarker => ({ t, type: 'hilight' })

/**
 * Markers (HiLights) that were set while filming; the first number of each is its time in
 * milliseconds.
 */
function hiLightsIn(header?: Uint8Array) {
  if (!header) return []
  // Start and duration can be 0 because the times are taken from the values, not from t. A header
  // that cannot be decoded fails the whole file.
  const { streams } = decodedFrom([{ bytes: header, startMs: 0, durationMs: 0 }])
  return (streams['HLMT'] ?? []).flatMap(({ value: [t] }) => (t === undefined ? [] : hiLight(t)))
}

function toCanonical(
  stretches: ReturnType<typeof measuredIn>[],
  hiLights: TelemetryMarker[],
  { name, size }: Pick<File, 'name' | 'size'>,
): CanonicalTelemetrySource {
  const gps = filled(stretches.flatMap((stretch) => stretch.gps))
  const imu = filled(stretches.flatMap((stretch) => stretch.imu))
  const orientation = filled(stretches.flatMap((stretch) => stretch.orientation))
  // the header is enough: cameras that also write markers into the track write the same ones
  const markers = filled(hiLights) ?? filled(stretches.flatMap((stretch) => stretch.markers))
  // Orientation and markers do not count towards the duration. IMU samples from 0 to 59,995 ms
  // alone give 59,995.
  const times = [...(gps ?? []), ...(imu ?? [])].map(({ t }) => t)
  // The maxima are worked out only for series that filled has let through, so they are finite. A
  // greatest ax_ms2 of 4.905, in either direction, gives 0.5 g.
  return {
    schemaVersion: 1,
    gps,
    imu,
    orientation,
    markers,
    displayDownsampled: toDisplay({ gps, imu, orientation, markers }),
    summaryStats: {
      duration_ms: times.length > 0 ? highest(times) - lowest(times) : 0,
      samplesCount: {
        gps: gps?.length,
        imu: imu?.length,
        orientation: orientation?.length,
        markers: markers?.length,
      },
      ...(gps && { maxSpeed_kmh: highest(gps.map(({ speed_kmh = 0 }) => speed_kmh)) }),
      ...(imu && {
        maxGLongAccel: rounded(highest(imu.map(({ ax_ms2 }) => Math.abs(ax_ms2))) / 9.81, 2),
      }),
    },
    metadata: {
      device: stretches[0]?.device ?? deviceOf({ streams: {} }),
      original_filename: name,
      original_size_bytes: size,
      recording_started_at: stretches.find(({ startedAt }) => startedAt)?.startedAt,
      parser: { name: 'gopro-gpmf-wrapper', version: '1.0.0' },
      notes:
        'GoPro IMU in camera frame (not bike frame). Backend recomputes gLon/gLat from GPS in track frame.',
    },
  }
}

/**
 * About a minute of video. Decoding an hour at once would freeze the page and fill a phone's
 * memory.
 */
const payloadsAtOnce = 60

/** Extracts the telemetry of an action camera from its video file, on the device. */
export async function parseGoProTelemetry(file: File, onProgress: (fraction: number) => void) {
  const { payloads, header } = await readTelemetryTrack(file, (fraction) =>
    onProgress(fraction * 0.6),
  )
  const stretches: ReturnType<typeof measuredIn>[] = []
  for (let at = 0; at < payloads.length; at += payloadsAtOnce) {
    await new Promise((resume) => setTimeout(resume)) // lets the browser render the progress
    stretches.push(measuredIn(decodedFrom(payloads.slice(at, at + payloadsAtOnce))))
    // Reading took the first 0.6. With 120 payloads this reports 0.6 and then 0.75; it stays below
    // 0.9.
    onProgress(0.6 + (0.3 * at) / payloads.length)
  }
  return toCanonical(stretches, hiLightsIn(header), file)
}

/**
 * Gives any decoding error the type that callers can expect for a bad file, and keeps the original
 * as its cause.
 */
function decodedFrom(payloads: Payload[]) {
  try {
    return decodeGpmf(payloads)
  } catch (error) {
    throw new UnreadableFile('The telemetry in this file is damaged.', { cause: error })
  }
}
