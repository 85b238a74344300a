/*
 * Renders one hour of the forecast as a list item: day, time, surface icon, air and surface
 * temperature, chance of rain and grip. Values are rounded for the tile, and Explained puts a
 * fuller text into a tooltip. Day and time follow the reader's time zone, while the surface and
 * the grip are worked out by the helpers of trackHours.
 */
import WaterDrop from '@mui/icons-material/WaterDrop'
import { Tooltip } from '@mui/material'
import type { ReactNode, Ref } from 'react'
import { useTranslation } from 'react-i18next'
import { formatFor } from '@/client/ui/formats/calendarDay'
import { regionalLocale } from '@/client/ui/formats/regionalLocale'
import type { TemperatureUnit } from '@/contract/settings'
import type { HourlyTrackCondition } from '@/contract/weather'
import { SurfaceIcon } from './SurfaceIcon'
import { gripOf } from './trackHours'

type Props = {
  hour: HourlyTrackCondition
  /**
   * Only written behind the number: the temperatures are not converted here and must already be in
   * this unit.
   */
  unit: TemperatureUnit
  /** Highlights the current hour. */
  isCurrent: boolean
  /**
   * Leads to the li itself, so that a parent can measure the tile or scroll to it.
   */
  ref?: Ref<HTMLLIElement>
}

/** "06.27". Midnight is treated as a time here, not as a whole day. */
const dayText = (time: Date, language: string) =>
  formatFor(time, regionalLocale(language), { day: '2-digit', month: '2-digit' })
    .format(time)
    .replace('/', '.')

/**
 * Built from the local hours and minutes instead of a locale format, so it is a 24-hour time in
 * every language: 8 and 0 give "08:00".
 */
const hourText = (time: Date) =>
  [time.getHours(), time.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':')

/** One hour of the forecast. Its styles are in `hourRow`. */
export function HourTile({ hour, unit, isCurrent, ref }: Props) {
  const { t, i18n } = useTranslation('weather')
  const time = new Date(hour.time)
  const { temperature, surfaceTemperature } = hour
  const rain = Math.round(hour.precipitationProbability)
  const { percent, level } = gripOf(hour)

  // The class names and aria-current are what hourRow selects by. Its selector asks only whether
  // aria-current is present, so other hours get undefined, which leaves the attribute out; "false"
  // would highlight them too.
  return (
    <li ref={ref} aria-current={isCurrent ? 'time' : undefined}>
      <span className="small pale">{dayText(time, i18n.language)}</span>
      <span className="clock">{hourText(time)}</span>
      <SurfaceIcon hour={hour} />
      <Explained text={t('tooltip.temp', 'Air: {{temp}}°{{unit}}', { temp: temperature, unit })}>
        <span className="air">{`${Math.round(temperature)}°${unit}`}</span>
      </Explained>
      <Explained
        text={t('tooltip.surfaceTemp', 'Surface: {{temp}}°{{unit}}', {
          temp: surfaceTemperature,
          unit,
        })}
      >
        <span className="small pale">{`(${Math.round(surfaceTemperature)}°)`}</span>
      </Explained>
      <Explained text={t('tooltip.precipProb', 'Precip: {{prob}}%', { prob: rain })}>
        <span className="small rain">
          <WaterDrop />
          {`${rain}%`}
        </span>
      </Explained>
      <Explained
        text={t('tooltip.slipperiness', 'Slipperiness: {{value}}/100', {
          value: Math.round(hour.slipperinessIndex),
        })}
      >
        <span className={`small grip ${level}`}>{`${t('label.grip', 'Grip')}: ${percent}%`}</span>
      </Explained>
    </li>
  )
}

/** A rounded value with the exact one as a tooltip. */
const Explained = ({ text, children }: { text: string; children: ReactNode }) => (
  <Tooltip title={text} describeChild>
    <span className="explained">{children}</span>
  </Tooltip>
)
