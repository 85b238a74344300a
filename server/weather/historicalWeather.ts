import type { HistoricalWeather } from '@/contract/weather'
import { average, rounded } from '../lib/numbers'
import { shares } from './conditionShares'
import type { Clocks } from '../lib/localTime'
import { suggestions } from './suggestions'
import type { SurfaceHour } from './surface'
import type { ReadWeather, TrackWeather } from './trackWeather'
import { dayMs, hourMs, type Place, startOfHour } from './weatherHour'

export type Occasion = {
  place: Place
  /** The time zone of the place. */
  clocks: Clocks
  /** The local start time. */
  wallStart: number
  durationHours: number
  locale?: string
}

/** The weather archive lags some days behind. */
const archiveLagMs = 7 * dayMs

/** Weather of one past year: the hours of the event, and the whole days around them. */
type PastYear = TrackWeather & { year: number; days: SurfaceHour[] }

/** Start times on the same calendar days in the last three complete years, latest first. */
function* pastStarts({ wallStart, durationHours, clocks }: Occasion, now: number) {
  const date = new Date(wallStart)
  date.setUTCFullYear(Math.min(date.getUTCFullYear(), new Date(now).getUTCFullYear() + 1))
  for (let found = 0; found < 3; date.setUTCFullYear(date.getUTCFullYear() - 1)) {
    const end = clocks.fromWall(date.getTime()) + durationHours * hourMs
    if (end > now - archiveLagMs) continue
    yield date.getTime()
    found++
  }
}

async function readYear(
  { place, clocks, durationHours }: Occasion,
  wallStart: number,
  weather: ReadWeather,
): Promise<PastYear> {
  const start = startOfHour(clocks.fromWall(wallStart))
  const end = start + durationHours * hourMs
  const firstDay = clocks.fromWall(Math.floor(wallStart / dayMs) * dayMs)
  const lastDay = clocks.fromWall(Math.ceil(clocks.toWall(end) / dayMs) * dayMs)
  const { hours: days, ...origin } = await weather(place, firstDay, lastDay)
  return {
    ...origin,
    year: new Date(wallStart).getUTCFullYear(),
    days,
    hours: days.filter(({ time }) => time >= start && time < end),
  }
}

const spellHours = 4 // consecutive hours of rain are not independent, so each four count as one

/** The probability of any rain at all. */
const rainChance = (hours: SurfaceHour[]) =>
  100 * (1 - hours.reduce((dry, hour) => dry * (1 - hour.rainPercent / 100) ** (1 / spellHours), 1))

function figuresOf(years: PastYear[], clocks: Clocks) {
  const hours = years.flatMap((year) => year.hours)
  const days = years.flatMap((year) => year.days)
  const isDay = ({ time }: SurfaceHour) => {
    const hour = new Date(clocks.toWall(time)).getUTCHours()
    return hour >= 6 && hour < 22
  }
  const [byDay, byNight] = [days.filter(isDay), days.filter((hour) => !isDay(hour))]
  const airOf = (some: SurfaceHour[]) => some.map(({ airC }) => airC)
  const speedOf = (some: SurfaceHour[]) => rounded(average(some.map(({ windKmh }) => windKmh)))
  const rainy = hours.filter(({ rainMm }) => rainMm > 0)
  const { dryPercent, dampPercent, wetPercent } = shares(hours)

  return {
    temperature: {
      dayMin: rounded(Math.min(...airOf(byDay))),
      dayMax: rounded(Math.max(...airOf(byDay))),
      dayAvg: rounded(average(airOf(byDay))),
      nightMin: rounded(Math.min(...airOf(byNight))),
      nightMax: rounded(Math.max(...airOf(byNight))),
      nightAvg: rounded(average(airOf(byNight))),
      min: rounded(Math.min(...airOf(days))),
      max: rounded(Math.max(...airOf(days))),
      avg: rounded(average(airOf(days))),
    },
    precipitation: {
      rainProbability: rounded(average(years.map((year) => rainChance(year.hours)))),
      totalExpectedRainHours: rounded(
        hours.reduce((sum, { rainPercent }) => sum + rainPercent / 100, 0) / years.length,
        1,
      ),
      avgRainAmountWhenRaining: rounded(average(rainy.map(({ rainMm }) => rainMm)), 1),
    },
    wind: {
      dayAvgSpeed: speedOf(byDay),
      nightAvgSpeed: speedOf(byNight),
      maxSpeed: rounded(Math.max(...days.map(({ gustKmh }) => gustKmh))),
    },
    conditions: {
      estimatedDryPercent: dryPercent,
      estimatedDampPercent: dampPercent,
      estimatedWetPercent: wetPercent,
    },
  }
}

/**
 * Expected weather for dates beyond the forecast, from past years. Rain and track surface are taken
 * from the same hours, air and wind from the whole days, so that there are figures for day and
 * night.
 */
export async function historicalWeather(
  occasion: Occasion,
  weather: ReadWeather,
  now: number,
): Promise<HistoricalWeather> {
  const all = await Promise.all(
    [...pastStarts(occasion, now)].map((start) => readYear(occasion, start, weather)),
  )
  const recorded = all.filter((year) => !year.isEstimate && year.hours.length > 0)
  const isEstimate = recorded.length === 0
  const figures = figuresOf(isEstimate ? all : recorded, occasion.clocks)
  return {
    isEstimate,
    attribution: recorded[0]?.attribution ?? null,
    yearsAnalyzed: recorded.map(({ year }) => year),
    ...figures,
    suggestions: suggestions(figures, occasion.locale),
    totalDataPoints: recorded.reduce((sum, { days }) => sum + days.length, 0),
  }
}
