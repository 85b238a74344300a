import WaterDrop from '@mui/icons-material/WaterDrop'
import { Box, Tooltip, Typography } from '@mui/material'
import type { ReactNode, Ref } from 'react'
import { useTranslation } from 'react-i18next'
import { regional } from '@/client/ui/formats/regional'
import type { TemperatureUnit } from '@/contract/settings'
import type { HourlyTrackCondition } from '@/contract/weather'
import { SurfaceIcon } from './SurfaceIcon'
import { gripOf } from './trackHours'

type Props = {
  hour: HourlyTrackCondition
  unit: TemperatureUnit
  /** The running hour, which stands out. */
  isCurrent: boolean
  ref?: Ref<HTMLLIElement>
}

/** "06.27": the hour of midnight is a moment like any other, not a whole day. */
const dayText = (time: Date, language: string) =>
  new Intl.DateTimeFormat(regional(language), { day: '2-digit', month: '2-digit' })
    .format(time)
    .replace('/', '.')

const hourText = (time: Date) =>
  [time.getHours(), time.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':')

/** One hour over the track, read from top to bottom. */
export function HourTile({ hour, unit, isCurrent, ref }: Props) {
  const { t, i18n } = useTranslation('weather')
  const time = new Date(hour.time)
  const { temperature, surfaceTemperature } = hour
  const rain = Math.round(hour.precipitationProbability)
  const { percent, level } = gripOf(hour)

  return (
    <Box component="li" ref={ref} aria-current={isCurrent ? 'time' : undefined} sx={tile}>
      <Typography variant="caption" color="textSecondary">
        {dayText(time, i18n.language)}
      </Typography>
      <Typography sx={{ fontWeight: 700, fontSize: '0.9375rem' }}>{hourText(time)}</Typography>
      <SurfaceIcon hour={hour} />
      <Explained text={t('tooltip.temp', 'Air: {{temp}}°{{unit}}', { temp: temperature, unit })}>
        <Typography component="span" variant="h2" sx={{ fontSize: '1.5rem' }}>
          {`${Math.round(temperature)}°${unit}`}
        </Typography>
      </Explained>
      <Explained
        text={t('tooltip.surfaceTemp', 'Surface: {{temp}}°{{unit}}', {
          temp: surfaceTemperature,
          unit,
        })}
      >
        <Typography component="span" variant="caption" color="textSecondary">
          {`(${Math.round(surfaceTemperature)}°)`}
        </Typography>
      </Explained>
      <Explained text={t('tooltip.precipProb', 'Precip: {{prob}}%', { prob: rain })}>
        <Typography component="span" variant="caption" sx={chance}>
          <WaterDrop sx={{ fontSize: 13 }} />
          {`${rain}%`}
        </Typography>
      </Explained>
      <Explained
        text={t('tooltip.slipperiness', 'Slipperiness: {{value}}/100', {
          value: Math.round(hour.slipperinessIndex),
        })}
      >
        <Typography
          component="span"
          variant="caption"
          sx={{ fontWeight: 700, color: `${level}.main` }}
        >
          {`${t('label.grip', 'Grip')}: ${percent}%`}
        </Typography>
      </Explained>
    </Box>
  )
}

/** The exact figure, for whoever points at the rounded one. */
const Explained = ({ text, children }: { text: string; children: ReactNode }) => (
  <Tooltip title={text} describeChild>
    <Box component="span" sx={{ lineHeight: 1.4 }}>
      {children}
    </Box>
  </Tooltip>
)

const tile = {
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  flex: '1 0 76px',
  minWidth: 'min-content', // "Przyczepność:"
  px: 0.5,
  py: 1,
  textAlign: 'center',
  fontVariantNumeric: 'tabular-nums',
  borderTop: '3px solid transparent',
  '& + &': { borderLeft: '1px solid var(--line)' },
  '&[aria-current]': { borderTopColor: 'var(--navy-800)', backgroundColor: 'var(--navy-50)' },
}
const chance = {
  display: 'inline-flex',
  alignItems: 'center',
  gap: 0.25,
  fontWeight: 500,
  color: 'info.main',
}
