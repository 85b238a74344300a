/*
 * Charts lap times against the weather, either by temperature range or by wet and dry conditions.
 * WeatherCharts first picks the points that suit the view, and the same selection then feeds the
 * bars and the chips. The grouping and averaging is done in weatherImpact; useBars and ImpactChips
 * turn its results into colours and text in the user's units. Lap times are in seconds here and
 * are converted to milliseconds just for formatting.
 */
import Opacity from '@mui/icons-material/Opacity'
import TrendingDown from '@mui/icons-material/TrendingDown'
import TrendingUp from '@mui/icons-material/TrendingUp'
import { Alert, Chip, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { lateChart } from '@/client/features/analytics/lateChart'
import { colours } from '@/client/ui/theme/colours'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { type Formatters, useFormatters } from '@/client/ui/formats/useFormatters'
import { ChartPlace } from '../ChartPlace'
import {
  conditionAverages,
  quickestRange,
  rangeWidth,
  temperatureRanges,
  type WeatherDataPoint,
  weatherImpact,
} from './weatherImpact'

/**
 * Kept at module level so that its identity, and with it the mounted chart, survives re-rendering.
 */
const BarsChart = lateChart(() => import('../charts/BarsChart'))

export type WeatherView = 'temperature' | 'conditions'

type Props = { points: WeatherDataPoint[]; view: WeatherView }

/**
 * Switching the view changes the selection of points as well as the grouping, so the chips can
 * differ between the two views.
 */
export function WeatherCharts({ points, view }: Props) {
  const { t } = useTranslation('analytics')
  const isByTemperature = view === 'temperature'
  // Compared with null because 0 is a valid temperature. The conditions view can use points
  // without a temperature, so it keeps them.
  const shown = isByTemperature ? points.filter(({ temperature }) => temperature !== null) : points
  // Called before the empty check, as hooks must run on each render; it therefore also has to cope
  // with no points.
  const bars = useBars(shown, view)
  const { number, inDegrees, temperatureUnit } = useFormatters()
  // The temperature view can be empty even though there are points, namely when none of them has a
  // temperature.
  if (shown.length === 0)
    return (
      <Alert severity="info">
        {t('weather.noData', 'No weather data available for the selected filters.')}
      </Alert>
    )
  // The range in the note is a difference between temperatures, so it goes through inDegrees,
  // whereas rangeText uses inTemperatureUnit for a reading on the scale.
  return (
    <>
      <ImpactChips points={shown} />
      <Typography variant="subtitle2" component="h3" sx={{ mb: 1 }}>
        {isByTemperature
          ? t('weather.temperatureCorrelation', 'Temperature vs Lap Time Correlation')
          : t('weather.conditionsComparison', 'Conditions Comparison')}
      </Typography>
      <ChartPlace height={300}>
        <BarsChart
          height={300}
          bars={bars}
          room={0.5}
          lapTimes={
            isByTemperature
              ? t('weather.lapTimeSeconds', 'Lap Time (seconds)')
              : t('weather.averageLapTime', 'Average Lap Time (s)')
          }
        />
      </ChartPlace>
      {isByTemperature && (
        <Typography variant="caption" color="textSecondary" component="div" sx={{ mt: 1 }}>
          {t('weather.conditionsNote', 'Data grouped by {{range}} temperature ranges', {
            range: `${number(inDegrees(rangeWidth))}°${temperatureUnit}`,
          })}
        </Typography>
      )}
    </>
  )
}

/** "10 – 15°C" */
const rangeText = (from: number, { number, temperature, ...figures }: Formatters) =>
  `${number(figures.inTemperatureUnit(from))} – ${temperature(from + rangeWidth, 0)}`

/**
 * Builds the bars for one view. Temperature bars are coloured by speed, with the quickest range in
 * green; condition bars are coloured by wet or dry, whichever is quicker.
 */
function useBars(points: WeatherDataPoint[], view: WeatherView) {
  const figures = useFormatters()
  const { t, i18n } = useTranslation('analytics')
  // The formatter takes whole milliseconds, so 95.5 seconds is passed on as 95500.
  const time = (seconds: number) => formatLapTime(Math.round(seconds * 1000), i18n.language)
  if (view === 'temperature') {
    const ranges = temperatureRanges(points)
    // The lower bound identifies a range. Without a quickest range this is undefined, which equals
    // no bound, and no bar is green.
    const best = quickestRange(ranges)?.from
    const name = t('weather.dryAverage', 'Dry Average')
    // A range without a dry average keeps its label on the axis, but has a null value and no lap
    // time in its tooltip.
    return ranges.map(({ from, dryAverage }) => ({
      label: rangeText(from, figures),
      value: dryAverage,
      fill: from === best ? colours.green700 : colours.navy700,
      lines: [
        rangeText(from, figures),
        ...(dryAverage === null ? [] : [`${name}: ${time(dryAverage)}`]),
      ],
    }))
  }
  const name = t('weather.averageLapTime', 'Average Lap Time (s)')
  // The count goes into the tooltip, so the reader can see how many sessions an average rests on.
  return conditionAverages(points).map(({ isWet, average, count }) => {
    const label = isWet ? t('weather.wet', 'Wet') : t('weather.dry', 'Dry')
    return {
      label,
      value: average,
      fill: isWet ? colours.blue700 : colours.amber700,
      lines: [
        label,
        `${name}: ${time(average)}`,
        t('weather.sessionCount', 'Sessions: {{count}}', { count }),
      ],
    }
  })
}

/** The results of the charts as chips. */
function ImpactChips({ points }: { points: WeatherDataPoint[] }) {
  const { t } = useTranslation('analytics')
  const figures = useFormatters()
  const { number, inDegrees, temperatureUnit } = figures
  // Both figures decide by their sign whether a chip appears: an impact of 0 shows none, and the
  // wet chip needs a difference above 0.
  const { temperatureImpact, percentageDifference } = weatherImpact(points)
  // Uses the same functions on the same points as the temperature bars, so in that view the chip
  // names the range whose bar is green.
  const optimal = quickestRange(temperatureRanges(points))
  // A positive impact is shown as a rising trend in the error colour, since longer lap times are
  // worse.
  const isWorse = temperatureImpact > 0
  // The icon conveys the direction, so the number is shown without its sign. Dividing by
  // inDegrees(1) restates the impact per displayed degree: where one degree becomes 1.8, an impact
  // of 0.9% reads 0.5%.
  return (
    <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1, mb: 2 }}>
      {optimal && (
        <Chip
          color="success"
          label={t('weather.optimalTemp', 'Optimal: {{temp}}', {
            temp: rangeText(optimal.from, figures),
          })}
        />
      )}
      {temperatureImpact !== 0 && (
        <Chip
          color={isWorse ? 'error' : 'default'}
          icon={isWorse ? <TrendingUp /> : <TrendingDown />}
          label={t('weather.tempImpact', '{{impact}}% per {{unit}}', {
            impact: number(Math.abs(temperatureImpact) / inDegrees(1), 2),
            unit: `°${temperatureUnit}`,
          })}
        />
      )}
      {percentageDifference > 0 && (
        <Chip
          color="info"
          icon={<Opacity />}
          label={t('weather.wetSlower', 'Wet {{percent}}% slower', {
            percent: number(percentageDifference, 1),
          })}
        />
      )}
    </Stack>
  )
}
