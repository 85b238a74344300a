import type { RaceForecast } from '@/contract/weather'
import { average, rounded, shares } from './figures'
import type { Clocks } from './localTime'
import type { ReadWeather } from './trackWeather'
import { dayMs, hourMs, type Place, startOfHour } from './weatherHour'

type Race = {
  place: Place
  /** Of the place. */
  clocks: Clocks
  start: number
  durationMinutes: number
  plannedLaps: number
}

/** How much slower a lap is, in percent. */
const slower = { damp: 5, wet: 14 }
/** From this much on the stints no longer fit the plan. */
const worthPlanningAnew = 2

/** The weather over a race and what it does to the plan; nothing yet while it is over a week ahead. */
export async function raceForecast(
  { place, clocks, start, durationMinutes, plannedLaps }: Race,
  weather: ReadWeather,
  now: number,
): Promise<RaceForecast> {
  const dayOf = (time: number) => Math.floor(clocks.toWall(time) / dayMs)
  const daysUntilRace = dayOf(start) - dayOf(now)
  if (daysUntilRace > 7) return { forecastAvailable: false, daysUntilRace }

  const end = start + durationMinutes * 60_000
  const { hours, ...origin } = await weather(
    place,
    startOfHour(start),
    Math.max(end, start + hourMs),
  )
  const conditions = shares(hours)
  const temperatures = hours.map(({ airC }) => airC)
  const increase = (conditions.dampPercent * slower.damp + conditions.wetPercent * slower.wet) / 100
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
      avgLapTimeIncrease: rounded(increase, 1),
      estimatedLapsLost: rounded((plannedLaps * increase) / (100 + increase)),
      recommendRecalculation: increase >= worthPlanningAnew,
    },
    hourlyBreakdown: hours.map(({ time, airC, rainPercent, condition }) => ({
      time: new Date(time).toISOString(),
      temperature: rounded(airC),
      precipProbability: rounded(rainPercent),
      condition: condition === 'DRY' || condition === 'DAMP' ? condition : 'WET',
    })),
  }
}
