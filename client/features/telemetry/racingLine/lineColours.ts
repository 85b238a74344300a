import type { Formatters } from '@/client/ui/formats/useFormatters'
import type { TrajectoryPoint } from '@/contract/telemetry'

export type RacingLineColorMode = 'solid' | 'speed' | 'lean' | 'gforce'
export type Range = readonly [from: number, to: number]

type Mode = {
  button: string
  title?: string
  valueOf: (point: TrajectoryPoint) => number
  /** Range used if the recording has no values. */
  range: Range
  colours: readonly [low: string, middle: string, high: string]
  text: (value: number, figures: Formatters) => string
}

const blue = '#3b82f6'
const [yellow, red] = ['#eab308', '#ef4444']

export const colourModes: Record<RacingLineColorMode, Mode> = {
  solid: {
    button: 'Solid',
    valueOf: () => 0,
    range: [0, 1],
    colours: [blue, blue, blue],
    text: () => '',
  },
  speed: {
    button: 'Speed',
    title: 'Speed',
    valueOf: ({ speed }) => speed,
    range: [0, 200],
    colours: [blue, yellow, red],
    text: (kmh, { speed }) => speed(kmh),
  },
  lean: {
    button: 'Lean',
    title: 'Lean Angle',
    valueOf: ({ lean }) => Math.abs(lean),
    range: [0, 55],
    colours: ['#10b981', yellow, red],
    text: (value, { number }) => `${number(value)}°`,
  },
  gforce: {
    button: 'G-Force',
    title: 'G-Force',
    valueOf: ({ gLateral, gLongitudinal }) => Math.hypot(gLateral, gLongitudinal),
    range: [0, 1.5],
    colours: [blue, yellow, red],
    text: (value, { number }) => `${number(value, 2)} G`,
  },
}

/** From the lowest to the highest value of the recording, with a margin. */
export function colourRange(points: TrajectoryPoint[], name: RacingLineColorMode): Range {
  const { valueOf, range } = colourModes[name]
  if (name === 'solid' || points.length === 0) return range
  let [least, most] = [Infinity, -Infinity]
  for (const point of points) {
    const value = valueOf(point)
    least = Math.min(least, value)
    most = Math.max(most, value)
  }
  const margin = (most - least) * 0.05
  return [Math.max(0, least - margin), most + margin]
}

const channels = (colour: string) =>
  [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16))

function blend(one: string, other: string, share: number) {
  const to = channels(other)
  const mixed = channels(one).map((from, index) => Math.round(from + (to[index]! - from) * share))
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`
}

/** If all values are equal, such as a missing lean angle, the colour is that of low values. */
export function colourOf(value: number, name: RacingLineColorMode, [from, to]: Range) {
  const [low, middle, high] = colourModes[name].colours
  const share = to > from ? Math.min(1, Math.max(0, (value - from) / (to - from))) : 0
  return share <= 0.5 ? blend(low, middle, share * 2) : blend(middle, high, share * 2 - 1)
}

const palette = [
  '#3B82F6',
  '#EF4444',
  '#10B981',
  '#F59E0B',
  '#8B5CF6',
  '#EC4899',
  '#06B6D4',
  '#F97316',
] as const

/** Colour of a lap by its position among the valid laps. */
export const lapColor = (position: number) => palette[position % palette.length]!

/** Outline of every line, for contrast with a light map. */
export const edge = '#0d1a3a'

/** Colours of the two compared laps. */
export const comparedColours = { own: '#3b82f6', other: '#f59e0b' }
