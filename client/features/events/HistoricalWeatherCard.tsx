/*
 * Shows the weather to expect at a track on a date, judged from past years. The card asks for data
 * only when track, date and duration are all given; `Loaded` then chooses between placeholder,
 * failure text and content. `Expected` arranges the content, with the race days worked out from
 * the date and duration and not from the weather data. An estimate is shown without the average
 * over years and without the count of data points.
 */
import Cloud from '@mui/icons-material/CloudOutlined'
import Grain from '@mui/icons-material/Grain'
import Lightbulb from '@mui/icons-material/LightbulbOutlined'
import WaterDrop from '@mui/icons-material/WaterDrop'
import WbSunny from '@mui/icons-material/WbSunny'
import { Box, Chip, Divider, Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import type { HistoricalWeather } from '@/contract/weather'
import { occasionOf } from './weather/occasion'
import { PastFigures } from './weather/PastFigures'
import { WeatherSource } from './weather/WeatherSource'
import { useHistoricalWeather } from './weatherService'

type Props = {
  trackId: string
  /** A timestamp, or a date and time in the user's time zone. */
  eventDate: string
  raceDurationMinutes: number
}

/** Expected weather from past years, for dates beyond the forecast. */
export function HistoricalWeatherCard({ trackId, eventDate, raceDurationMinutes }: Props) {
  const { t } = useTranslation('weather')
  // The same whole hours serve the request and the period described in the text: 90 minutes count
  // as 2 hours.
  const durationHours = Math.round(raceDurationMinutes / 60)
  const isAsked = trackId !== '' && eventDate !== '' && raceDurationMinutes > 0
  // A hook has to run on every render, so this stands before the early return. `enabled` holds the
  // request back while an input is missing.
  const weather = useHistoricalWeather(trackId, eventDate, durationHours, { enabled: isAsked })
  if (!isAsked) return null

  // One sentence serves both a failed request and a place without data.
  const none = t(
    'historical.notAvailable',
    'Historical weather data not available for this location',
  )
  // Undefined until the data arrive. Both that and 0 years leave out the chip.
  const years = weather.data?.yearsAnalyzed.length
  return (
    <Panel
      title={
        <Box component="span" sx={heading}>
          <Cloud color="info" />
          {t('historical.title', 'Historical Weather')}
        </Box>
      }
      action={
        years ? (
          <Chip variant="outlined" label={`${years} ${t('historical.years', 'years')}`} />
        ) : undefined
      }
    >
      <Loaded
        reads={weather}
        failure={none}
        notFound={none}
        skeleton={<Skeleton variant="rounded" height={120} />}
      >
        {(data) => <Expected weather={data} {...occasionOf(eventDate, durationHours)} />}
      </Loaded>
    </Panel>
  )
}

/**
 * Shared by the title of the card and the heading of the suggestions, to line up icon and text.
 */
const heading = { display: 'flex', alignItems: 'center', gap: 1 }

/**
 * `days` and `hasNight` come from `occasionOf`; they describe the race, not the weather.
 */
type ExpectedProps = { weather: HistoricalWeather; days: string; hasNight: boolean }

function Expected({ weather, days, hasNight }: ExpectedProps) {
  const { t } = useTranslation('weather')
  // The estimate flag is read twice below: for the subtitle, which then names only the days, and
  // for the closing line on data points, which is then left out.
  const { isEstimate, suggestions, totalDataPoints, yearsAnalyzed } = weather
  return (
    <>
      <Typography color="textSecondary" sx={{ mt: -1, mb: 2 }}>
        {isEstimate
          ? days
          : t('historical.subtitle', '3-year average for {{date}}', { date: days })}
      </Typography>
      <PastFigures weather={weather} hasNight={hasNight} />
      <Conditions {...weather.conditions} />
      {suggestions.length > 0 && <Suggestions texts={suggestions} />}
      <WeatherSource {...weather} />
      {!isEstimate && (
        <Typography variant="caption" component="p" color="textSecondary">
          {t('historical.dataSource', 'Based on {{points}} data points from {{years}}', {
            points: totalDataPoints,
            years: yearsAnalyzed.join(', '),
          })}
        </Typography>
      )}
    </>
  )
}

/**
 * The dry share is shown even at 0%, so there is at least one chip, while damp and wet appear only
 * above 0. Dry turns green only above 50: an even 50% stays neutral.
 */
function Conditions(props: HistoricalWeather['conditions']) {
  const { t } = useTranslation('weather')
  const { estimatedDryPercent: dry, estimatedDampPercent: damp, estimatedWetPercent: wet } = props
  return (
    <Box sx={{ mt: 2 }}>
      <Typography variant="subtitle2" component="h3" sx={{ mb: 1 }}>
        {t('historical.estimatedConditions', 'Estimated Conditions')}
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
        <Chip
          icon={<WbSunny />}
          color={dry > 50 ? 'success' : 'default'}
          label={`${dry}% ${t('historical.dry', 'Dry')}`}
        />
        {damp > 0 && (
          <Chip
            icon={<Grain />}
            color="warning"
            label={`${damp}% ${t('historical.damp', 'Damp')}`}
          />
        )}
        {wet > 0 && (
          <Chip icon={<WaterDrop />} color="info" label={`${wet}% ${t('historical.wet', 'Wet')}`} />
        )}
      </Box>
    </Box>
  )
}

/**
 * `Expected` leaves this out for an empty list, so the divider and heading never stand alone. The
 * texts serve as React keys and therefore have to differ from one another.
 */
function Suggestions({ texts }: { texts: string[] }) {
  const { t } = useTranslation('weather')
  return (
    <>
      <Divider sx={{ my: 2 }} />
      <Typography variant="subtitle2" component="h3" sx={heading}>
        <Lightbulb color="warning" />
        {t('historical.suggestions', 'Planning Suggestions')}
      </Typography>
      <Box component="ul" sx={{ m: 0, mt: 1, pl: 3 }}>
        {texts.map((text) => (
          <li key={text}>{text}</li>
        ))}
      </Box>
    </>
  )
}
