import type { Envelope, Outcome } from './api'
import type { TemperatureUnit } from './settings'

/** From the wettest to the driest. */
export type TrackCondition = 'FLOODED' | 'VERY_WET' | 'WET' | 'DAMP' | 'DRY'

/** The source of weather data. */
export type WeatherOrigin = {
  /** Computed from latitude, season and hour, because no weather service answered. */
  isEstimate: boolean
  /** The attribution of the weather service; null for an estimate. */
  attribution: string | null
}

/** Percentages are whole numbers from 0 to 100. Temperatures are in the unit of the reply. */
export type HourlyTrackCondition = {
  /** The start of the hour. */
  time: string
  temperature: number
  surfaceTemperature: number
  precipitationProbability: number
  slipperinessIndex: number
  gripPercentage?: number
  iceRisk: boolean
  trackCondition?: TrackCondition
  wetProbability: number
  moistProbability: number
}

export type WeatherForecast = Outcome &
  WeatherOrigin & {
    /** One entry per hour, starting three hours ago. */
    hourlyForecasts: HourlyTrackCondition[]
    userSettings: { temperatureUnit: TemperatureUnit }
  }

/**
 * The weather on the same days of past years, in °C, km/h and mm/h. Day is from 06:00 to 22:00 at the
 * track.
 */
export type HistoricalWeather = WeatherOrigin & {
  /** Empty for an estimate. */
  yearsAnalyzed: number[]
  temperature: {
    dayMin: number
    dayMax: number
    dayAvg: number
    nightMin: number
    nightMax: number
    nightAvg: number
    min: number
    max: number
    avg: number
  }
  precipitation: {
    rainProbability: number
    totalExpectedRainHours: number
    avgRainAmountWhenRaining: number
  }
  /** `maxSpeed`: of gusts. */
  wind: { dayAvgSpeed: number; nightAvgSpeed: number; maxSpeed: number }
  /** In percent of the time, 100 together. */
  conditions: {
    estimatedDryPercent: number
    estimatedDampPercent: number
    estimatedWetPercent: number
  }
  /** In the language of `locale`. */
  suggestions: string[]
  totalDataPoints: number
}

export type RaceForecastHour = {
  time: string
  temperature: number
  precipProbability: number
  condition: 'DRY' | 'DAMP' | 'WET'
}

/** The weather of a race, in °C. */
export type RaceForecast = {
  /** 0 on the day of the race, negative afterwards. */
  daysUntilRace: number
} & (
  | { forecastAvailable: false }
  | (WeatherOrigin & {
      forecastAvailable: true
      temperature: { min: number; max: number; avg: number }
      /** In percent of the time, 100 together. */
      conditions: { dryPercent: number; dampPercent: number; wetPercent: number }
      strategyImpact: {
        /** Percent. */
        avgLapTimeIncrease: number
        estimatedLapsLost: number
        recommendRecalculation: boolean
      }
      hourlyBreakdown?: RaceForecastHour[]
    })
)

/** Tracks without coordinates are refused. */
export type WeatherApi = {
  'GET /weather/track-forecast/:trackId': {
    /** 1 to 16; without it 7. */
    query: { days?: number }
    reply: WeatherForecast
  }
  'GET /weather/historical/:trackId': {
    /** A timestamp, or local date and time at the track. */
    query: { eventDate: string; durationHours: number; locale?: string }
    reply: Envelope<HistoricalWeather>
  }
}

/** For races of the user's team. */
export type RaceWeatherApi = {
  'GET /weather/race-forecast/:raceId': { reply: Envelope<RaceForecast> }
}
