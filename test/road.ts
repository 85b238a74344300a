// Roads for recorded rides: from a drawing of a few corners to a line that can be ridden on.

/** Metres to the east and north, or latitude and longitude. */
export type Point = [number, number]

type Road = ReturnType<typeof roadOf>

const metresPerDegree = 111_320
export const radians = Math.PI / 180

/** Somewhere on the way from one point to another. */
export const between = (from: Point, to: Point, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
]

/** A closed line through the corners of a drawing, in metres, a point for every metre of its length. */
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
    /** Metres may be more than a lap has, or less than none. */
    at: (metre: number) => road[((metre % road.length) + road.length) % road.length]!,
    /** Where a point of the road lies on the map. */
    place: ([x, y]: Point): Point => [lat0 + y / metresPerDegree, lng0 + x / perLng],
  }
}

/** A point between the second and the third of four, on a line that bends smoothly through them. */
function curve([a, b, c, d]: [Point, Point, Point, Point], t: number): Point {
  const along = (axis: 0 | 1) =>
    0.5 *
    (2 * b[axis] +
      (c[axis] - a[axis]) * t +
      (2 * a[axis] - 5 * b[axis] + 4 * c[axis] - d[axis]) * t ** 2 +
      (3 * b[axis] - a[axis] - 3 * c[axis] + d[axis]) * t ** 3)
  return [along(0), along(1)]
}

/** How sharply the road turns at each metre, to the right positive, over the length of a motorcycle's arc. */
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

/** The two ends of a line across the road, so many metres into the lap. */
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

/** A drawing, brought to a length in metres and set down at a place. */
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

/** A circuit that nobody built: a long straight, fourteen corners, from the first metre of the lap on. */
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
