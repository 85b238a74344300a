import type { Envelope, Outcome } from './api'
import type { TemperatureUnit } from './settings'

/** From the wettest to the driest. */
export type TrackCondition = 'FLOODED' | 'VERY_WET' | 'WET' | 'DAMP' | 'DRY'

/** Where the figures come from. */
export type WeatherOrigin = {
  /** Computed from latitude, season and hour, because no weather service answered. */
  isEstimate: boolean
  /** Whom to name for the figures; nobody for an estimate. */
  attribution: string | null
}

/** Percentages are whole numbers from 0 to 100; temperatures have the unit of the reply. */
export type HourlyTrackCondition = {
  /** When the hour begins. */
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
    /** An entry an hour, from three hours ago on. */
    hourlyForecasts: HourlyTrackCondition[]
    userSettings: { temperatureUnit: TemperatureUnit }
  }

/** The same days of past years, in °C, km/h and mm/h. Day is from 06 to 22 o'clock at the track. */
export type HistoricalWeather = WeatherOrigin & {
  /** None for an estimate. */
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
  /** The highest speed is that of gusts. */
  wind: { dayAvgSpeed: number; nightAvgSpeed: number; maxSpeed: number }
  /** Shares of the time, together 100. */
  conditions: {
    estimatedDryPercent: number
    estimatedDampPercent: number
    estimatedWetPercent: number
  }
  /** In the language that was asked for. */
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
  /** 0 on the day itself, below 0 once it is past. */
  daysUntilRace: number
} & (
  | { forecastAvailable: false }
  | (WeatherOrigin & {
      forecastAvailable: true
      temperature: { min: number; max: number; avg: number }
      /** Shares of the time, together 100. */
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

/** A track without coordinates is refused. */
export type WeatherApi = {
  'GET /weather/track-forecast/:trackId': {
    /** 1 to 16; without it 7. */
    query: { days?: number }
    reply: WeatherForecast
  }
  'GET /weather/historical/:trackId': {
    /** A timestamp, or a date and time on the track's own clocks. */
    query: { eventDate: string; durationHours: number; locale?: string }
    reply: Envelope<HistoricalWeather>
  }
}

/** The race is one of the caller's team. */
export type RaceWeatherApi = {
  'GET /weather/race-forecast/:raceId': { reply: Envelope<RaceForecast> }
}
