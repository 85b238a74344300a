import { useTranslation } from 'react-i18next'
import { useTires } from '@/client/features/tires/tireService'
import { formatDay } from '@/client/ui/calendarDay'
import { formatLapTime, formatTemperature } from '@/client/ui/unitFormatters'
import { useUnits } from '@/client/ui/userSettingsService'
import type { Session } from '@/contract/sessions'
import { useSessionTypeName } from '../useSessionTypeName'
import { bestOf } from './compareRides'

type Metric = { label: string; values: string[]; isBest?: boolean[] }

/** What is compared, in the reader's words and units. */
export function useMetrics(rides: Session[]): { title: string; metrics: Metric[] }[] {
  const { t, i18n } = useTranslation('analytics')
  const typeName = useSessionTypeName()
  const { temperatureUnit } = useUnits()
  const tires = useTires(true).data ?? []
  const missing = t('common:value.notAvailable', 'Not available')

  const texts = (label: string, textOf: (ride: Session) => string): Metric => ({
    label,
    values: rides.map(textOf),
  })
  /** A lap time of 0 is none. */
  const lapTimes = (label: string, lapMsOf: (ride: Session) => number | null) => {
    const laps = rides.map((ride) => lapMsOf(ride) || null)
    const write = (lapMs: number | null) =>
      lapMs === null ? '-' : formatLapTime(Math.round(lapMs), i18n.language)
    return { label, values: laps.map(write), isBest: bestOf(laps, 'lower') }
  }
  const tireName = (id: string | null) => {
    if (!id) return missing
    const tire = tires.find((one) => one.id === id)
    return tire ? [tire.make, tire.model, tire.compound].filter(Boolean).join(' ') : '-' // not read yet
  }
  const beats = (rate: number | null) => (rate === null ? '-' : `${rate} BPM`)
  const lapCounts = rides.map(({ numberOfLaps }) => numberOfLaps)

  return [
    {
      title: t('comparison.tab.general', 'General'),
      metrics: [
        texts(t('comparison.metric.date', 'Date'), ({ date }) => formatDay(date, i18n.language)),
        texts(t('comparison.metric.track', 'Track'), ({ track }) => track.name),
        texts(t('comparison.metric.type', 'Session Type'), ({ type }) => typeName(type)),
        {
          label: t('comparison.metric.laps', 'Number of Laps'),
          values: lapCounts.map(String),
          isBest: bestOf(lapCounts, 'higher'),
        },
        lapTimes(t('comparison.metric.bestLap', 'Best Lap'), ({ bestLapTime }) => bestLapTime),
      ],
    },
    {
      title: t('comparison.tab.performance', 'Performance'),
      metrics: [
        lapTimes(t('comparison.metric.avgLap', 'Average Lap'), ({ lapStats }) => lapStats.avg),
        lapTimes(
          t('comparison.metric.consistency', 'Std Deviation'),
          ({ lapStats }) => lapStats.stddev,
        ),
        {
          ...lapTimes(
            t('comparison.metric.slowestLap', 'Slowest Lap'),
            ({ lapStats }) => lapStats.max,
          ),
          isBest: undefined,
        },
        ...(rides.some(({ avgHeartRate }) => avgHeartRate !== null)
          ? [
              texts('Avg Heart Rate', ({ avgHeartRate }) => beats(avgHeartRate)),
              texts('Max Heart Rate', ({ maxHeartRate }) => beats(maxHeartRate)),
            ]
          : []),
      ],
    },
    {
      title: t('comparison.tab.conditions', 'Conditions'),
      metrics: [
        texts(t('comparison.metric.temperature', 'Air Temperature'), ({ airTemperature: air }) =>
          air === null ? '-' : formatTemperature(air, temperatureUnit, i18n.language),
        ),
        texts(t('comparison.metric.weather', 'Conditions'), ({ isWet }) =>
          isWet ? t('sessions:detail.chipWet', 'Wet') : t('comparison.dry', 'Dry'),
        ),
      ],
    },
    {
      title: t('comparison.tab.setup', 'Setup & Tires'),
      metrics: [
        texts(t('comparison.metric.setup', 'Setup'), ({ setup }) => setup?.name ?? missing),
        texts(t('comparison.metric.frontTire', 'Front Tire'), (ride) => tireName(ride.frontTireId)),
        texts(t('comparison.metric.rearTire', 'Rear Tire'), (ride) => tireName(ride.rearTireId)),
      ],
    },
  ]
}
