// Rides as a phone would record them, worked out from a track's outline: how fast the tires and the
// engine allow, with the small differences from lap to lap that riders have. For tests and the demo.

const g = 9.81
const metresPerDegree = 111_320
const radians = Math.PI / 180

/** Numbers between 0 and 1 that come in the same order each time. */
function dice(seed) {
  let state = seed
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

/** A closed line through the corners of a drawing, in metres, a point for every metre of its length. */
function roadOf(outline) {
  const [lat0, lng0] = outline[0]
  const perLng = metresPerDegree * Math.cos(lat0 * radians)
  const drawn = outline.map(([lat, lng]) => [(lng - lng0) * perLng, (lat - lat0) * metresPerDegree])
  const at = (index) => drawn[(index + drawn.length) % drawn.length]
  const fine = drawn.flatMap((_, index) =>
    Array.from({ length: 40 }, (_step, step) =>
      spline(
        [-1, 0, 1, 2].map((k) => at(index + k)),
        step / 40,
      ),
    ),
  )
  const road = []
  let left = 0
  for (const [index, from] of fine.entries()) {
    const to = fine[(index + 1) % fine.length]
    const long = Math.hypot(to[0] - from[0], to[1] - from[1])
    for (; left < long; left += 1)
      road.push([0, 1].map((axis) => from[axis] + ((to[axis] - from[axis]) * left) / long))
    left -= long
  }
  return { road, place: ([x, y]) => [lat0 + y / metresPerDegree, lng0 + x / perLng] }
}

const spline = ([a, b, c, d], t) =>
  [0, 1].map(
    (axis) =>
      0.5 *
      (2 * b[axis] +
        (c[axis] - a[axis]) * t +
        (2 * a[axis] - 5 * b[axis] + 4 * c[axis] - d[axis]) * t ** 2 +
        (3 * b[axis] - a[axis] - 3 * c[axis] + d[axis]) * t ** 3),
  )

/** How sharply the road turns at each metre, to the right positive, over the length of a motorcycle's arc. */
function bends(road) {
  const reach = 12
  const at = (index) => road[(index + road.length) % road.length]
  const headingAt = (index) => {
    const [from, to] = [at(index - 3), at(index + 3)]
    return Math.atan2(to[0] - from[0], to[1] - from[1])
  }
  return road.map((_, index) => {
    const turned = headingAt(index + reach) - headingAt(index - reach)
    return Math.atan2(Math.sin(turned), Math.cos(turned)) / (2 * reach)
  })
}

/**
 * A ride of so many laps, from a little before the line to a little behind it. `grip` in g; `mistakes`
 * names places by metres into the lap, where one of the laps brakes so many metres too early; `slides`
 * those where one runs wide. `hasPulse` is for riders with a strap.
 */
export function record({
  outline,
  startsAt,
  laps = 6,
  grip = 1.25,
  seed = 1,
  hertz = 10,
  mistakes = [],
  slides = [],
  hasPulse = false,
}) {
  const { road, place } = roadOf(outline)
  const length = road.length
  const runUp = 400
  const total = runUp + laps * length + 200
  const bend = bends(road)
  const chance = dice(seed)
  const lapOf = (metre) => Math.floor((metre - runUp) / length)
  const on = (metre) => (((metre - runUp) % length) + length) % length
  // nobody takes two corners, or one corner twice, quite as bravely
  const stretches = Math.ceil(length / 300)
  const braveries = Array.from({ length: (laps + 2) * stretches }, () => 0.93 + chance() * 0.07)
  const bravery = (metre) => braveries[(lapOf(metre) + 1) * stretches + Math.floor(on(metre) / 300)]

  /** Metres beside the road, there and back within a hundred and fifty. */
  const wide = (metre) => {
    const slide = slides.find(({ lap, at }) => {
      const since = on(metre) - at
      return lapOf(metre) === lap - 1 && since > 0 && since < 150
    })
    return slide ? 9 * Math.sin(((on(metre) - slide.at) / 150) * Math.PI) : 0
  }

  // as fast as the tires hold, then no faster than the engine and the brakes allow
  const speeds = Array.from({ length: total }, (_, metre) => {
    const limit = Math.sqrt((grip * bravery(metre) * g) / Math.max(1e-4, Math.abs(bend[on(metre)])))
    const isLost = mistakes.some(
      ({ lap, at, early }) => lapOf(metre) === lap - 1 && on(metre) > at - early && on(metre) <= at,
    )
    const slowest = isLost
      ? Math.sqrt((grip * g) / Math.max(...bend.slice(on(metre), on(metre) + 200).map(Math.abs)))
      : Infinity
    return Math.min(limit, slowest * 1.02, wide(metre) > 0 ? 16 : 76)
  })
  speeds[0] = Math.min(speeds[0], 45)
  for (let metre = 1; metre < total; metre++) {
    const before = speeds[metre - 1]
    const push = Math.min(0.7 * g, 270 / before) - 0.0007 * before ** 2
    speeds[metre] = Math.min(speeds[metre], Math.sqrt(before ** 2 + 2 * Math.max(0.1, push)))
  }
  for (let metre = total - 2; metre >= 0; metre--)
    speeds[metre] = Math.min(speeds[metre], Math.sqrt(speeds[metre + 1] ** 2 + 2 * 0.95 * g))

  const moments = [0]
  for (let metre = 1; metre < total; metre++)
    moments.push(moments[metre - 1] + 2000 / (speeds[metre] + speeds[metre - 1]))
  const start = Date.parse(startsAt)
  const timeBetween = (lap, from, to) => {
    const line = runUp + (lap - 1) * length
    return moments[line + to] - moments[line + from]
  }
  const lapTimes = Array.from({ length: laps }, (_, lap) =>
    Math.round(timeBetween(lap + 1, 0, length)),
  )

  // what a receiver in the tail makes of it: places tremble slowly, speeds hardly
  const samples = []
  const off = [0, 0]
  let pulse = 128
  for (let metre = 1, tick = 0; metre < total; tick++) {
    const moment = (tick * 1000) / hertz
    while (metre < total && moments[metre] < moment) metre++
    if (metre >= total) break
    const share = (moment - moments[metre - 1]) / (moments[metre] - moments[metre - 1])
    const [from, to] = [road[on(metre - 1)], road[on(metre)]]
    for (const axis of [0, 1]) off[axis] = off[axis] * 0.98 + (chance() - 0.5) * 0.12
    const outwards = -Math.sign(bend[on(metre)]) * wide(metre)
    const aside = [(to[1] - from[1]) * outwards, (from[0] - to[0]) * outwards]
    const [lat, lng] = place(
      [0, 1].map((axis) => from[axis] + (to[axis] - from[axis]) * share + off[axis] + aside[axis]),
    )
    const speed = speeds[metre]
    const sideways = (speed ** 2 * bend[on(metre)]) / g
    const forwards =
      (speeds[Math.min(total - 1, metre + 2)] ** 2 - speeds[Math.max(0, metre - 2)] ** 2) / 8 / g
    pulse += (132 + 34 * Math.hypot(sideways, forwards) - pulse) / (25 * hertz)
    samples.push({
      timestamp: start + moment,
      lat: Number(lat.toFixed(7)),
      lng: Number(lng.toFixed(7)),
      speed: Number((speed * 3.6 + (chance() - 0.5) * 0.4).toFixed(1)),
      lean: Number((Math.atan(sideways) / radians).toFixed(1)),
      gLateral: Number(sideways.toFixed(2)),
      gLongitudinal: Number(forwards.toFixed(2)),
      ...(hasPulse && { heartRateBpm: Math.round(pulse) }),
    })
  }
  return {
    samples,
    lapTimes,
    timeBetween,
    length,
    lineAcross: (metre) => lineAcross({ road, place }, metre),
  }
}

/** What a sensor at the engine tells the phone of the same ride: gears change at 15,000 turns. */
export function engineOf({ samples }) {
  const tops = [105, 140, 175, 208, 238, 265]
  const channel = (valueOf) => samples.map((sample) => [sample.timestamp, valueOf(sample)])
  return {
    rpm: channel(({ speed }) => {
      const top = tops.find((most) => speed < most) ?? tops.at(-1)
      return Math.round((speed / top) * 1500) * 10
    }),
    throttlePct: channel(({ gLongitudinal }) =>
      Math.round(Math.min(100, Math.max(0, 20 + gLongitudinal * 160))),
    ),
  }
}

/** What a camera on the tank measures during the first minutes of a ride, from its second second on. */
export function filmed({ samples }, minutes) {
  const start = samples[20].timestamp
  const seen = samples.slice(20, 20 + minutes * 600)
  const timed = seen.map((sample) => ({ ...sample, t: sample.timestamp - start }))
  return {
    sourceType: 'GOPRO_GPMF',
    schemaVersion: 1,
    gps: timed.map(({ t, lat, lng, speed }) => ({ t, lat, lng, speed_kmh: speed })),
    imu: timed.map(({ t, gLateral, gLongitudinal }) => ({
      t,
      ax_ms2: Number((gLongitudinal * g).toFixed(2)),
      ay_ms2: Number((gLateral * g).toFixed(2)),
      az_ms2: g,
    })),
    markers: [{ t: 95_000, type: 'hilight' }],
    summaryStats: {
      duration_ms: timed.at(-1).t,
      maxSpeed_kmh: Math.max(...timed.map(({ speed }) => speed)),
    },
    metadata: {
      device: 'GoPro HERO11 Black',
      original_filename: 'GX010042.MP4',
      original_size_bytes: 2_684_354_560,
      recording_started_at: new Date(start).toISOString(),
      parser: { name: 'gopro-gpmf-wrapper', version: '1.0.0' },
    },
  }
}

/** The two ends of a line across the road, so many metres into the lap. */
function lineAcross({ road, place }, metre) {
  const [from, to] = [road[metre % road.length], road[(metre + 4) % road.length]]
  const long = Math.hypot(to[0] - from[0], to[1] - from[1])
  const side = [(to[1] - from[1]) / long, -(to[0] - from[0]) / long]
  return [12, -12].map((width) => place([0, 1].map((axis) => from[axis] + side[axis] * width)))
}

/** A drawing, brought to a length in metres and set down at a place. */
export function drawn(shape, [lat, lng], metres) {
  const middle = [0, 1].map(
    (axis) => shape.reduce((sum, point) => sum + point[axis], 0) / shape.length,
  )
  const settled = (scale) =>
    shape.map(([x, y]) => [
      lat - ((y - middle[1]) * scale) / metresPerDegree,
      lng + ((x - middle[0]) * scale) / metresPerDegree / Math.cos(lat * radians),
    ])
  return settled(metres / roadOf(settled(1)).road.length)
}

/** A circuit that nobody built: a long straight, fourteen corners, from the first metre of the lap on. */
export const circuit = [
  [520, 318],
  [600, 316],
  [672, 314],
  [702, 330],
  [718, 372],
  [738, 406],
  [776, 430],
  [788, 452],
  [778, 500],
  [762, 528],
  [728, 532],
  [696, 530],
  [680, 552],
  [666, 592],
  [642, 610],
  [590, 619],
  [556, 600],
  [544, 566],
  [538, 530],
  [520, 514],
  [474, 504],
  [452, 514],
  [444, 546],
  [432, 568],
  [404, 573],
  [356, 563],
  [334, 545],
  [318, 490],
  [313, 455],
  [328, 424],
  [366, 404],
  [383, 388],
  [380, 362],
  [371, 338],
  [384, 322],
  [440, 320],
]
