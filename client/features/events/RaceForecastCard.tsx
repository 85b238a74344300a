/*
 * Shows the forecast for one race and what it means for the strategy. The card first settles
 * whether there is an answer at all, then whether the race is over, and last whether the answer
 * contains a forecast. Only in that last case do the parts for conditions, impact and hours
 * appear, and their types demand it. The card does not recalculate the plan: a button hands the
 * forecast conditions to `onReplan`, and the parent reports progress through `isReplanning`.
 */
import CheckCircle from '@mui/icons-material/CheckCircle'
import {
  Alert,
  Box,
  Button,
  Chip,
  LinearProgress,
  Skeleton,
  Tooltip,
  Typography,
} from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { serverMessage } from '@/client/ui/loading/failureText'
import { Panel } from '@/client/ui/screen/Panel'
import type { WeatherConditions } from '@/contract/enduranceRaces'
import type { RaceForecast, RaceForecastHour } from '@/contract/weather'
import { WeatherSource } from './weather/WeatherSource'
import { useRaceForecast } from './weatherService'

type Props = {
  raceId: string
  /** Recalculates the race plan for this weather. Without it there is no button. */
  onReplan?: (conditions: WeatherConditions) => void
  /**
   * Shows the button as loading, which also disables it, so a recalculation cannot be started
   * twice.
   */
  isReplanning?: boolean
}
/**
 * The variant of the union that has weather figures. Parts that take it cannot be given an answer
 * without a forecast.
 */
type Available = Extract<RaceForecast, { forecastAvailable: true }>

/** Weather forecast for a race, with its effect on lap times and strategy. */
export function RaceForecastCard({ raceId, onReplan, isReplanning }: Props) {
  const { t } = useTranslation('weather')
  // The data are looked at before the error, so a forecast already loaded stays on screen if a
  // later request fails.
  const { data: forecast, error } = useRaceForecast(raceId)
  const title = t('forecast.title', 'Race Forecast')
  if (!forecast)
    return (
      <Panel title={title}>
        {error ? (
          <Alert severity="info">
            {serverMessage(error) ?? t('forecast.notAvailable', 'Forecast not available yet')}
          </Alert>
        ) : (
          <Skeleton variant="rounded" height={150} />
        )}
      </Panel>
    )
  // 0 is the day of the race and still shows the card; from -1 on it disappears.
  if (forecast.daysUntilRace < 0) return null
  return (
    <Panel title={title} action={<DaysLeft forecast={forecast} />}>
      {forecast.forecastAvailable ? (
        <>
          <Box sx={columns}>
            <Conditions forecast={forecast} />
            <Impact {...{ forecast, onReplan, isReplanning }} />
          </Box>
          <Hours hours={forecast.hourlyBreakdown ?? []} />
          <WeatherSource {...forecast} />
        </>
      ) : (
        <Alert severity="info">
          {t(
            'forecast.availableIn',
            'Weather forecast will be available when race is within 7 days',
          )}
        </Alert>
      )}
    </Panel>
  )
}

function DaysLeft({ forecast }: { forecast: RaceForecast }) {
  const { t } = useTranslation('weather')
  const { daysUntilRace: days, forecastAvailable } = forecast
  // "Today" and "Tomorrow" need an available forecast. Without one the number is shown, even for a
  // single day.
  const label =
    forecastAvailable && days === 0
      ? t('forecast.today', 'Today')
      : forecastAvailable && days === 1
        ? t('forecast.tomorrow', 'Tomorrow')
        : `${days} ${t('forecast.daysAway', 'days')}`
  // The two signs have different limits: green up to 1 day, the tick up to 3. A forecast 3 days
  // ahead thus has a tick on a neutral chip.
  return (
    <Chip
      label={label}
      color={forecastAvailable && days <= 1 ? 'success' : 'default'}
      icon={forecastAvailable && days <= 3 ? <CheckCircle /> : undefined}
    />
  )
}

function Conditions({ forecast }: { forecast: Available }) {
  const { t } = useTranslation('weather')
  const { temperature, conditions } = forecast
  const figures = useFormatters()
  const degrees = (celsius: number) => figures.temperature(celsius, 0)
  // `as const` keeps each colour a literal type, which the `color` prop of `LinearProgress`
  // requires; otherwise it would widen to string. The percentage is used directly as the bar's
  // value, on its scale of 0 to 100.
  const shares = [
    [t('historical.dry', 'Dry'), conditions.dryPercent, 'success'],
    [t('historical.damp', 'Damp'), conditions.dampPercent, 'warning'],
    [t('historical.wet', 'Wet'), conditions.wetPercent, 'info'],
  ] as const
  return (
    <div>
      <Typography sx={{ mb: 1.5 }}>
        {`${t('forecast.tempRange', 'Temperature')}: `}
        <strong>{`${degrees(temperature.min)} – ${degrees(temperature.max)}`}</strong>
        <Typography component="span" color="textSecondary">
          {` (${t('historical.avg', 'avg')} ${degrees(temperature.avg)})`}
        </Typography>
      </Typography>
      <Typography variant="h6" component="h3">
        {t('forecast.expectedConditions', 'Expected Conditions')}
      </Typography>
      {shares.map(([name, percent, color]) => (
        <Box key={name} sx={share}>
          <span>{name}</span>
          <LinearProgress variant="determinate" value={percent} color={color} aria-label={name} />
          <strong>{`${percent}%`}</strong>
        </Box>
      ))}
    </div>
  )
}

function Impact({
  forecast,
  onReplan,
  isReplanning,
}: Omit<Props, 'raceId'> & { forecast: Available }) {
  const { t } = useTranslation('weather')
  // The lost laps get a line only above 0. The button needs both the recommendation and an
  // `onReplan` from the parent.
  const { avgLapTimeIncrease, estimatedLapsLost, recommendRecalculation } = forecast.strategyImpact
  const { number } = useFormatters()
  // The limits themselves belong to the milder level: 10% is still "info" and 5% still "success".
  const severity = avgLapTimeIncrease > 10 ? 'warning' : avgLapTimeIncrease > 5 ? 'info' : 'success'
  return (
    <div>
      <Typography variant="h6" component="h3" sx={{ mb: 1 }}>
        {t('forecast.strategyImpact', 'Strategy Impact')}
      </Typography>
      <Alert severity={severity}>
        {`${t('forecast.avgLapIncrease', 'Average lap time increase')}: +${number(avgLapTimeIncrease, 1)}%`}
        {estimatedLapsLost > 0 && (
          <div>{`${t('forecast.estimatedLapsLost', 'Estimated laps lost')}: ~${estimatedLapsLost}`}</div>
        )}
      </Alert>
      {recommendRecalculation && onReplan && (
        <Tooltip
          describeChild
          title={t(
            'forecast.recalculateTooltip',
            'Recalculate stint plan with weather-adjusted lap times',
          )}
        >
          <Button
            variant="outlined"
            fullWidth
            loading={isReplanning}
            onClick={() => onReplan(forecast.conditions)}
            sx={{ mt: 1.5 }}
          >
            {t('forecast.recalculateStints', 'Recalculate with Weather')}
          </Button>
        </Tooltip>
      )}
    </div>
  )
}

/**
 * With 30 hours, 12 chips are followed by one reading "+18"; with exactly 12 there is no such
 * chip.
 */
const mostHours = 12
/**
 * The same colours as the bars of the conditions, so an hour and its share can be matched by eye.
 */
const hourColours = { DRY: 'success', DAMP: 'warning', WET: 'info' } as const

function Hours({ hours }: { hours: RaceForecastHour[] }) {
  const { t } = useTranslation('weather')
  // The caller passes an empty list if the forecast has no hours; this then hides the heading too.
  if (hours.length === 0) return null
  return (
    <>
      <Typography variant="h6" component="h3" sx={{ mt: 2, mb: 1 }}>
        {t('forecast.hourlyPreview', 'Hourly Preview')}
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 0.75 }}>
        {hours.slice(0, mostHours).map((hour) => (
          <HourChip key={hour.time} hour={hour} />
        ))}
        {hours.length > mostHours && <Chip label={`+${hours.length - mostHours}`} />}
      </Box>
    </>
  )
}

function HourChip({ hour }: { hour: RaceForecastHour }) {
  const { t } = useTranslation('weather')
  const { time, temperature, precipProbability, condition } = hour
  // `getHours` gives the hour in the time zone of the browser, and minutes are dropped: 14:30 is
  // shown as 14.
  const clock = new Date(time).getHours()
  const figures = useFormatters()
  // Built on render because the texts need `t`. The keys match those of `hourColours`, so a new
  // condition needs an entry in both.
  const words = {
    DRY: t('historical.dry', 'Dry'),
    DAMP: t('historical.damp', 'Damp'),
    WET: t('historical.wet', 'Wet'),
  }
  return (
    <Tooltip
      title={`${clock}:00 - ${figures.temperature(temperature, 0)}, ${precipProbability}% rain`}
    >
      <Chip label={`${clock}h ${words[condition]}`} color={hourColours[condition]} />
    </Tooltip>
  )
}

/**
 * One column on narrow screens, two from `md` up. `minmax(0, 1fr)` lets a column become narrower
 * than its content, which a plain `1fr` would not.
 */
const columns = {
  display: 'grid',
  gap: { xs: 2, md: 4 },
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}
/**
 * Each row is a grid of its own, so the fixed outer widths are what lines up the bars of different
 * rows. Figures of equal width, aligned right, keep the percentages in a straight column.
 */
const share = {
  display: 'grid',
  gridTemplateColumns: '64px 1fr 44px',
  alignItems: 'center',
  gap: 1.5,
  mt: 1,
  fontVariantNumeric: 'tabular-nums',
  '& strong': { textAlign: 'right' },
  '& .MuiLinearProgress-root': { height: 8, borderRadius: 4 },
}
