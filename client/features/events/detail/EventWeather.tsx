/*
 * Picks one of three views by the distance to the event, using the limits from `outlook`. Ten days
 * ahead, a mechanic gets past years and the rider the forecast; at twenty days the rider gets only
 * the notice that it is too early.
 */
import { Alert } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { Event } from '@/contract/events'
import { HistoricalWeatherCard } from '../HistoricalWeatherCard'
import { TrackConditionForecast } from '../TrackConditionForecast'
import { daysToAsk, firstHour, forecastDays, isFurtherThan, ridingTime, sureDays } from './outlook'
import { SectionLabel } from './SectionLabel'

type Props = { event: Event; isForMechanic: boolean }

/**
 * Forecast of the track surface. Mechanics, who plan further ahead, also see the weather of past
 * years.
 */
export function EventWeather({ event, isForMechanic }: Props) {
  const { t } = useTranslation('events')
  // Read once on mounting, so that the choice of view and the days requested rest on the same
  // moment in every render.
  const [now] = useState(Date.now)
  const { track } = event
  // Without coordinates the whole section is dropped, its heading included.
  if (!track?.latitude || !track.longitude) return null
  return (
    <section>
      <SectionLabel>{t('detailPage.weather', 'Weather')}</SectionLabel>
      {isForMechanic && isFurtherThan(sureDays, event, now) ? (
        <HistoricalWeatherCard trackId={track.id} {...ridingTime(event, now)} />
      ) : isFurtherThan(forecastDays, event, now) ? (
        <Alert severity="info">
          {t(
            'detailPage.weatherNotYetAvailable',
            'Weather forecast will be available closer to the event (within 16 days).',
          )}
        </Alert>
      ) : (
        <TrackConditionForecast
          trackId={track.id}
          days={daysToAsk(event, now)}
          aheadTo={firstHour(event)}
        />
      )}
    </section>
  )
}
