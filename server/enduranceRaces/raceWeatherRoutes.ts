/*
 * Answers the weather forecast for one race. The route checks that the user may see the race,
 * finds its place and time zone, and hands raceForecast an occasion with a callback. Through that
 * callback the forecast gets its effect on lap times and laps, worked out by planning the race
 * twice.
 */
import type { EnduranceRaceSummary, WeatherConditions } from '@/contract/enduranceRaces'
import type { RaceWeatherApi } from '@/contract/weather'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { timeZoneAt } from '../lib/towns'
import { average } from '../lib/numbers'
import { clocksOf } from '../lib/localTime'
import { raceForecast, type WeatherImpact } from '../weather/raceForecast'
import type { ReadWeather } from '../weather/trackWeather'
import { lapInWeather } from './lapInWeather'
import { lapsOf, planRace } from './planner'
import { settingsOf, toPlan } from './planRoutes'
import type { RaceParts } from './raceParts'
import { texts } from './texts'

/** Uses the planner's lap times, so that the forecast and a new plan agree. */
function impactOn(race: EnduranceRaceSummary, weather: WeatherConditions): WeatherImpact {
  // A lap of 100 makes the difference a percentage at once: 104 in the rain gives 4.
  if (!race.riders.length) return { lapIncrease: lapInWeather(weather, 100) - 100, lapsLost: 0 }
  const { riderConditionTimes = {} } = settingsOf(race)
  const increases = race.riders.map(({ riderId, averageLapTimeMs }) => {
    const lapMs = lapInWeather(weather, averageLapTimeMs, riderConditionTimes[riderId])
    return 100 * (lapMs / averageLapTimeMs - 1)
  })
  // A dry plan of 86 laps and a wet one of 80 lose 6; a wet plan with more laps loses 0, not a
  // negative number.
  const lapsLost = Math.max(0, plannedLaps(race) - plannedLaps(race, weather))
  return { lapIncrease: average(increases), lapsLost }
}

/** Undefined if the race cannot be planned yet; the forecast is shown without it. */
function plannedLaps(race: EnduranceRaceSummary, weather?: WeatherConditions) {
  try {
    return lapsOf(planRace({ ...toPlan(race), weather }))
  } catch (error) {
    // A refused plan counts as 0 laps, so two refusals give a loss of 0. Other errors still fail
    // the request.
    if (error instanceof Refusal) return 0
    throw error
  }
}

export const raceWeatherRoutes = (
  { races, raceAccess, clock }: RaceParts,
  weather: ReadWeather,
): Handlers<RaceWeatherApi> => ({
  'GET /weather/race-forecast/:raceId': {
    async run({ user, params }) {
      const { race } = raceAccess.see(user.id, params.raceId)
      const place = races.placeOf(race.id)
      // Without a trackId the track itself has gone; with one, it only lacks coordinates.
      if (!place) throw new Refusal(409, race.trackId ? sharedTexts.noCoordinates : texts.trackGone)
      const occasion = {
        place,
        clocks: clocksOf(await timeZoneAt(place)),
        start: Date.parse(race.raceDate),
        durationMinutes: race.raceDurationMinutes,
        impactOf: (conditions: WeatherConditions) => impactOn(race, conditions),
      }
      return ok(await raceForecast(occasion, weather, clock().getTime()))
    },
  },
})
