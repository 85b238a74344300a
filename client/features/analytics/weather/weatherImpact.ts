import type { Motorcycle } from '@/contract/motorcycles'
import type { Session } from '@/contract/sessions'

export type WeatherRange = '6months' | '1year' | 'all'

type TrackSession = Pick<
  Session,
  'bestLapTime' | 'motorcycleId' | 'date' | 'airTemperature' | 'isWet'
> & {
  track: Pick<Session['track'], 'name'>
  setup: { motorcycle: Pick<Motorcycle, 'id' | 'masterMotorcycleId'> | null } | null
}

type Question = {
  motorcycle: Pick<Motorcycle, 'id' | 'masterMotorcycleId'>
  /** Compared by name, because a rider's list may contain the same track twice. */
  trackName: string
  range: WeatherRange
  now?: Date
}

/** A session's best lap with the air temperature. */
export type WeatherDataPoint = { temperature: number | null; seconds: number; isWet: boolean }

function startOf(range: WeatherRange, now: Date) {
  const start = new Date(now)
  if (range === '6months') start.setMonth(now.getMonth() - 6)
  else start.setFullYear(range === '1year' ? now.getFullYear() - 1 : 2000)
  return start.getTime()
}

/** Sessions at a track on this motorcycle, or on one of the same make and model. */
export function weatherPoints(
  sessions: TrackSession[],
  { motorcycle, trackName, range, now = new Date() }: Question,
): WeatherDataPoint[] {
  const { id, masterMotorcycleId: model } = motorcycle
  const start = startOf(range, now)
  return sessions.flatMap(({ bestLapTime, motorcycleId, setup, track, date, ...air }) => {
    const ridden = setup?.motorcycle
    const isOnIt =
      motorcycleId === id || ridden?.id === id || (!!model && ridden?.masterMotorcycleId === model)
    return bestLapTime && isOnIt && track.name === trackName && Date.parse(date) >= start
      ? { temperature: air.airTemperature, seconds: bestLapTime / 1000, isWet: air.isWet }
      : []
  })
}

const mean = (values: number[]) =>
  values.length > 0 ? values.reduce((sum, value) => sum + value, 0) / values.length : 0

const secondsOf = (points: { seconds: number }[]) => points.map(({ seconds }) => seconds)

const isMeasured = (point: WeatherDataPoint): point is WeatherDataPoint & { temperature: number } =>
  point.temperature !== null

type Measured = WeatherDataPoint & { temperature: number }

/** Linear regression: the change in lap time for each °C, in percent. */
function impactPerDegree(dry: Measured[]) {
  if (dry.length < 3) return 0
  const middle = { x: mean(dry.map(({ temperature }) => temperature)), y: mean(secondsOf(dry)) }
  const sum = (valueOf: (x: number, y: number) => number) =>
    dry.reduce(
      (total, { temperature, seconds }) =>
        total + valueOf(temperature - middle.x, seconds - middle.y),
      0,
    )
  const spread = sum((x) => x * x)
  return spread > 0 ? (sum((x, y) => x * y) / spread / middle.y) * 100 : 0
}

/** Sessions without a temperature count only for the comparison of dry and wet. */
export function weatherImpact(points: WeatherDataPoint[]) {
  const dry = points.filter(({ isWet }) => !isWet)
  const wet = points.filter(({ isWet }) => isWet)
  const [dryAverage, wetAverage] = [mean(secondsOf(dry)), mean(secondsOf(wet))]
  return {
    dryAverage,
    wetAverage,
    percentageDifference: dryAverage > 0 ? ((wetAverage - dryAverage) / dryAverage) * 100 : 0,
    temperatureImpact: impactPerDegree(dry.filter(isMeasured)),
  }
}

/** In °C. */
export const rangeWidth = 5

/** Average dry lap time for each 5 °C range; null if all laps in a range were in the wet. */
export function temperatureRanges(points: WeatherDataPoint[]) {
  const measured = points.filter(isMeasured)
  const edgeOf = ({ temperature }: Measured) => Math.floor(temperature / rangeWidth) * rangeWidth
  return [...new Set(measured.map(edgeOf))]
    .toSorted((a, b) => a - b)
    .map((edge) => {
      const dry = measured.filter((point) => edgeOf(point) === edge && !point.isWet)
      return { from: edge, dryAverage: dry.length > 0 ? mean(secondsOf(dry)) : null }
    })
}

/** The range with the fastest average; undefined if there is only one range. */
export function quickestRange(ranges: ReturnType<typeof temperatureRanges>) {
  const ridden = ranges.flatMap(({ from, dryAverage }) =>
    dryAverage === null ? [] : [{ from, dryAverage }],
  )
  const [best, second] = ridden.toSorted((a, b) => a.dryAverage - b.dryAverage)
  return best && second && best.dryAverage < second.dryAverage ? best : undefined
}

/** Dry first; conditions without sessions are left out. */
export const conditionAverages = (points: WeatherDataPoint[]) =>
  [false, true].flatMap((isWet) => {
    const seconds = secondsOf(points.filter((point) => point.isWet === isWet))
    return seconds.length > 0 ? { isWet, average: mean(seconds), count: seconds.length } : []
  })
