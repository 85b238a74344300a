/*
 * Shows what past years let expect for an event, as three topics side by side: temperature, rain
 * and wind. PastFigures hands each topic its part of the weather, and hasNight decides whether
 * temperature and wind get a row for the night. The topics share the small components at the end
 * for headings, day and night rows and paler text, so that their rows look alike.
 */
import Air from '@mui/icons-material/Air'
import Bedtime from '@mui/icons-material/Bedtime'
import DeviceThermostat from '@mui/icons-material/DeviceThermostat'
import WaterDrop from '@mui/icons-material/WaterDrop'
import WbSunny from '@mui/icons-material/WbSunny'
import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { CardRow } from '@/client/ui/tables/CardRow'
import type { HistoricalWeather } from '@/contract/weather'
import { rainIntensity } from './occasion'

type Props = {
  weather: Pick<HistoricalWeather, 'temperature' | 'precipitation' | 'wind'>
  /**
   * Decided by the caller. Without it the night figures are left out, though the overall range is
   * still shown.
   */
  hasNight: boolean
}

export const PastFigures = ({ weather, hasNight }: Props) => (
  <Box sx={columns}>
    <Temperature {...weather.temperature} hasNight={hasNight} />
    <Rain {...weather.precipitation} />
    <Wind {...weather.wind} hasNight={hasNight} />
  </Box>
)

/**
 * As many equal columns as fit at 260px or more. The inner min() keeps a narrower container from
 * overflowing: at 200px there is one column of 200px.
 */
const columns = {
  display: 'grid',
  columnGap: 4,
  rowGap: 2,
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(260px, 100%), 1fr))',
}

function Temperature(props: HistoricalWeather['temperature'] & { hasNight: boolean }) {
  const { t } = useTranslation('weather')
  const { temperature } = useFormatters()
  // The figures come in Celsius and pass through the user's formatter, here without decimals, so
  // no unit may be added by hand.
  const degrees = (celsius: number) => temperature(celsius, 0)
  // Takes the lowest, highest and average value in this order. All three are numbers, so a swapped
  // argument would not be noticed by the type check.
  const range = (min: number, max: number, avg: number) => (
    <>
      <strong>{`${degrees(min)} - ${degrees(max)}`}</strong>{' '}
      <Muted>{`(${t('historical.avg', 'avg')} ${degrees(avg)})`}</Muted>
    </>
  )
  return (
    <Topic
      icon={<DeviceThermostat color="error" />}
      title={t('historical.temperature', 'Temperature')}
    >
      <ByDay>{range(props.dayMin, props.dayMax, props.dayAvg)}</ByDay>
      {props.hasNight && <ByNight>{range(props.nightMin, props.nightMax, props.nightAvg)}</ByNight>}
      <CardRow
        label={`${t('historical.overall', 'Overall')}:`}
        value={
          <Muted>
            {`${degrees(props.min)} - ${degrees(props.max)} (${t('historical.avg', 'avg')} ${degrees(props.avg)})`}
          </Muted>
        }
      />
    </Topic>
  )
}

function Rain(props: HistoricalWeather['precipitation']) {
  const { t } = useTranslation('weather')
  const { rainProbability, totalExpectedRainHours: hours, avgRainAmountWhenRaining: mm } = props
  // The icon is coloured only above 30%, so exactly 30 stays grey. Hours and amount have rows of
  // their own that disappear at 0. An amount of 2.9 mm reads as moderate and 3 as heavy; these
  // words have no default text here, so their keys must exist in the translations.
  return (
    <Topic
      icon={<WaterDrop color={rainProbability > 30 ? 'primary' : 'disabled'} />}
      title={t('historical.rain', 'Rain')}
    >
      <CardRow
        label={`${t('historical.rainChance', 'Rain Chance')}:`}
        value={<strong>{`${rainProbability}%`}</strong>}
      />
      {hours > 0 && (
        <CardRow
          label={`${t('historical.expectedRain', 'Expected')}:`}
          value={`~${hours}h ${t('historical.ofRain', 'of rain during event')}`}
        />
      )}
      {mm > 0 && (
        <CardRow
          label={`${t('historical.intensity', 'Intensity')}:`}
          value={`${t(`historical.${rainIntensity(mm)}`)} (${mm} mm/h)`}
        />
      )}
    </Topic>
  )
}

function Wind(props: HistoricalWeather['wind'] & { hasNight: boolean }) {
  const { t } = useTranslation('weather')
  const { speed: speedText } = useFormatters()
  // Expects km/h and leaves the unit shown to the formatter. The gusts below use the maximum speed
  // and come without the "avg".
  const speed = (kmh: number) => (
    <>
      <strong>{speedText(kmh)}</strong> <Muted>{t('historical.avg', 'avg')}</Muted>
    </>
  )
  return (
    <Topic icon={<Air color="info" />} title={t('historical.wind', 'Wind')}>
      <ByDay>{speed(props.dayAvgSpeed)}</ByDay>
      {props.hasNight && <ByNight>{speed(props.nightAvgSpeed)}</ByNight>}
      <CardRow
        label={`${t('historical.gusts', 'Gusts up to')}:`}
        value={<Muted>{speedText(props.maxSpeed)}</Muted>}
      />
    </Topic>
  )
}

type TopicProps = { icon: ReactNode; title: string; children: ReactNode }

/**
 * The heading is an h3 for screen readers, whatever its smaller look suggests.
 */
const Topic = ({ icon, title, children }: TopicProps) => (
  <div>
    <Typography variant="subtitle2" component="h3" sx={{ display: 'flex', gap: 1 }}>
      {icon}
      {title}
    </Typography>
    {children}
  </div>
)

/**
 * The hours are fixed text in the label. They have to agree with the period over which the day
 * figures were averaged, and ByNight covers the rest.
 */
function ByDay({ children }: { children: ReactNode }) {
  const { t } = useTranslation('weather')
  return (
    <CardRow
      icon={<WbSunny fontSize="small" />}
      label={`${t('historical.daytime', 'Daytime')} (06-22h):`}
      value={children}
    />
  )
}

function ByNight({ children }: { children: ReactNode }) {
  const { t } = useTranslation('weather')
  return (
    <CardRow
      icon={<Bedtime fontSize="small" />}
      label={`${t('historical.nighttime', 'Nighttime')} (22-06h):`}
      value={children}
    />
  )
}

/**
 * Sets the normal weight itself, so the text stays light even inside a bold value.
 */
const Muted = ({ children }: { children: ReactNode }) => (
  <Box component="span" sx={{ fontWeight: 400, color: 'text.secondary' }}>
    {children}
  </Box>
)
