import type { WeatherConditions } from '@/contract/enduranceRaces'
import type { RaceForecast } from '@/contract/weather'
import { average, rounded } from '../lib/numbers'
import { shares } from './conditionShares'
import type { Clocks } from '../lib/localTime'
import type { ReadWeather } from './trackWeather'
import { dayMs, hourMs, type Place, startOfHour } from './weatherHour'

type Race = {
  place: Place
  /** The time zone of the place. */
  clocks: Clocks
  start: number
  durationMinutes: number
  impactOf: (conditions: WeatherConditions) => WeatherImpact
}

/**
 * The effect of weather on a race: how much slower the laps are, in percent, and how many laps are
 * lost.
 */
export type WeatherImpact = { lapIncrease: number; lapsLost: number }

/** From this change in percent on, the race should be planned again. */
const worthPlanningAnew = 2

/**
 * Forecast and its effect on the race plan. Not available more than a week ahead, or after the
 * race.
 */
export async function raceForecast(
  { place, clocks, start, durationMinutes, impactOf }: Race,
  weather: ReadWeather,
  now: number,
): Promise<RaceForecast> {
  const dayOf = (time: number) => Math.floor(clocks.toWall(time) / dayMs)
  const daysUntilRace = dayOf(start) - dayOf(now)
  const end = start + durationMinutes * 60_000
  if (daysUntilRace > 7 || end <= now) return { forecastAvailable: false, daysUntilRace }

  const { hours, ...origin } = await weather(
    place,
    startOfHour(start),
    Math.max(end, start + hourMs),
  )
  const conditions = shares(hours)
  const temperatures = hours.map(({ airC }) => airC)
  const { lapIncrease, lapsLost } = impactOf(conditions)
  return {
    ...origin,
    forecastAvailable: true,
    daysUntilRace,
    temperature: {
      min: rounded(Math.min(...temperatures)),
      max: rounded(Math.max(...temperatures)),
      avg: rounded(average(temperatures)),
    },
    conditions,
    strategyImpact: {
      avgLapTimeIncrease: rounded(lapIncrease, 1),
      estimatedLapsLost: lapsLost,
      recommendRecalculation: lapIncrease >= worthPlanningAnew,
    },
    hourlyBreakdown: hours.map(({ time, airC, rainPercent, condition }) => ({
      time: new Date(time).toISOString(),
      temperature: rounded(airC),
      precipProbability: rounded(rainPercent),
      condition: condition === 'DRY' || condition === 'DAMP' ? condition : 'WET',
    })),
  }
}
