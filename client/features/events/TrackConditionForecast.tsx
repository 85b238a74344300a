/*
 * Loads the hourly forecast of one track and shows it as a row of tiles that scrolls sideways.
 * Loaded deals with the state of the query and hands the data to a function, which renders the
 * tiles or a notice if there are no hours. The value from useCurrentHour then decides where the
 * row starts as well as which tile is marked and scrolled to.
 */
import { Alert, Box, Skeleton } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import type { WeatherForecast } from '@/contract/weather'
import { hourRow } from './weather/hourStyle'
import { HourTile } from './weather/HourTile'
import { hoursShown, startOfHour } from './weather/trackHours'
import { useCurrentHour } from './weather/useCurrentHour'
import { WeatherSource } from './weather/WeatherSource'
import { useTrackForecast } from './weatherService'

type Props = {
  trackId: string
  days?: number
  /** Scroll to this hour instead of the current one, for an event that has not started. */
  aheadTo?: Date
}

/** Hourly forecast of the track surface, starting shortly before now. */
export function TrackConditionForecast({ trackId, days = 1, aheadTo }: Props) {
  const { t } = useTranslation('weather')
  const forecast = useTrackForecast(trackId, days)
  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render. The forecast hook is therefore also called with an empty trackId.
  if (!trackId) return null
  return (
    <Loaded
      reads={forecast}
      failure={t('errorLoading', 'Error loading forecast: {{message}}', { message: '' })}
      skeleton={<Skeleton variant="rounded" height={289} />}
    >
      {(read) =>
        read.hourlyForecasts?.length ? (
          <Hours forecast={read} aheadTo={aheadTo} />
        ) : (
          <Alert severity="info">{t('noData', 'No forecast data available.')}</Alert>
        )
      }
    </Loaded>
  )
}

type HoursProps = Pick<Props, 'aheadTo'> & { forecast: WeatherForecast }

function Hours({ forecast, aheadTo }: HoursProps) {
  const { t } = useTranslation('weather')
  // A timestamp in milliseconds. Math.max below takes the later of this and aheadTo, so an aheadTo
  // in the past changes nothing and a missing one counts as 0.
  const currentHour = useCurrentHour()
  const { hourlyForecasts, userSettings } = forecast
  const title = t('title', 'Track Condition Forecast')
  return (
    <Panel title={title}>
      <Box component="ol" tabIndex={0} aria-label={title} sx={hourRow}>
        {hoursShown(hourlyForecasts, Math.max(currentHour, aheadTo?.getTime() ?? 0)).map((hour) => {
          // The comparison needs both sides cut to the full hour. Only the matching tile gets the
          // ref, and as bringToStart is the same function on each render, React does not call it
          // again until the mark moves to another tile; the rider's own scrolling is left alone in
          // between.
          const isCurrent = startOfHour(Date.parse(hour.time)) === currentHour
          return (
            <HourTile
              key={hour.time}
              hour={hour}
              unit={userSettings.temperatureUnit}
              isCurrent={isCurrent}
              ref={isCurrent ? bringToStart : undefined}
            />
          )
        })}
      </Box>
      <WeatherSource {...forecast} />
    </Panel>
  )
}

/**
 * Scrolls the row to this hour. Part of the previous hour stays visible, to show that the row can
 * be scrolled back.
 */
function bringToStart(tile: HTMLLIElement | null) {
  // React passes null when the tile goes away. A tile at offset 300 scrolls the row to 280; a
  // negative result for the first tile is treated as 0 by the browser.
  if (tile?.parentElement) tile.parentElement.scrollLeft = tile.offsetLeft - 20
}
