// Generates roads for recordings from a rough outline of the corners.

/** East and north in metres, or latitude and longitude. */
export type Point = [number, number]

type Road = ReturnType<typeof roadOf>

const metresPerDegree = 111_320
export const radians = Math.PI / 180

/** Linear interpolation between two points. */
export const between = (from: Point, to: Point, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
]

/** A closed curve through the points of an outline, with a point for each metre. */
export function roadOf(outline: Point[]) {
  const [lat0, lng0] = outline[0]!
  const perLng = metresPerDegree * Math.cos(lat0 * radians)
  const corners = outline.map(([lat, lng]): Point => [
    (lng - lng0) * perLng,
    (lat - lat0) * metresPerDegree,
  ])
  const at = (index: number) => corners[(index + corners.length) % corners.length]!
  const fine = corners.flatMap((_, index) =>
    Array.from({ length: 40 }, (_step, step) =>
      curve([at(index - 1), at(index), at(index + 1), at(index + 2)], step / 40),
    ),
  )
  const road: Point[] = []
  let left = 0
  for (const [index, from] of fine.entries()) {
    const to = fine[(index + 1) % fine.length]!
    const long = Math.hypot(to[0] - from[0], to[1] - from[1])
    for (; left < long; left += 1) road.push(between(from, to, left / long))
    left -= long
  }
  return {
    length: road.length,
    /** `metre` may be negative or longer than a lap. */
    at: (metre: number) => road[((metre % road.length) + road.length) % road.length]!,
    /** Converts metres to latitude and longitude. */
    place: ([x, y]: Point): Point => [lat0 + y / metresPerDegree, lng0 + x / perLng],
  }
}

/** Catmull-Rom spline: a point between `b` and `c`. */
function curve([a, b, c, d]: [Point, Point, Point, Point], t: number): Point {
  const along = (axis: 0 | 1) =>
    0.5 *
    (2 * b[axis] +
      (c[axis] - a[axis]) * t +
      (2 * a[axis] - 5 * b[axis] + 4 * c[axis] - d[axis]) * t ** 2 +
      (3 * b[axis] - a[axis] - 3 * c[axis] + d[axis]) * t ** 3)
  return [along(0), along(1)]
}

/** The curvature at each metre, positive to the right, averaged over a short distance. */
export function bendsOf({ length, at }: Road) {
  const reach = 12
  const headingAt = (metre: number) => {
    const [from, to] = [at(metre - 3), at(metre + 3)]
    return Math.atan2(to[0] - from[0], to[1] - from[1])
  }
  return Array.from({ length }, (_, metre) => {
    const turned = headingAt(metre + reach) - headingAt(metre - reach)
    return Math.atan2(Math.sin(turned), Math.cos(turned)) / (2 * reach)
  })
}

/** A timing line across the road, so many metres into the lap. */
export function lineAcross({ at, place }: Road, metre: number): [Point, Point] {
  const [from, to] = [at(metre), at(metre + 4)]
  const long = Math.hypot(to[0] - from[0], to[1] - from[1])
  const end = (width: number) =>
    place([
      from[0] + ((to[1] - from[1]) / long) * width,
      from[1] - ((to[0] - from[0]) / long) * width,
    ])
  return [end(12), end(-12)]
}

/** Scales an outline to a length in metres and moves it to a position. */
export function drawn(shape: Point[], [lat, lng]: Point, metres: number) {
  const middle = (axis: 0 | 1) => shape.reduce((sum, point) => sum + point[axis], 0) / shape.length
  const [middleX, middleY] = [middle(0), middle(1)]
  const settled = (scale: number) =>
    shape.map(([x, y]): Point => [
      lat - ((y - middleY) * scale) / metresPerDegree,
      lng + ((x - middleX) * scale) / metresPerDegree / Math.cos(lat * radians),
    ])
  return settled(metres / roadOf(settled(1)).length)
}

/** An invented circuit with a long straight and fourteen corners, starting at the start/finish line. */
export const circuit: Point[] = [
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
