import { useTranslation } from 'react-i18next'
import { useTires } from '@/client/features/tires/tireService'
import { formatMoment } from '@/client/ui/formats/calendarDay'
import { formatLapTime, formatTemperature } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Session } from '@/contract/sessions'
import { useSessionTypeName } from '../useSessionTypeName'
import { areAtOneTrack, bestOf } from './compareRides'

/** A row of the table: what it shows of each ride, and where the best of it stands. */
type Metric = { label: string; values: string[]; isBest?: boolean[] }
type Section = { title: string; metrics: Metric[] }

/** What is compared, in the reader's words and units. */
export const useMetrics = (rides: Session[]) => ({
  general: useGeneral(rides),
  performance: usePerformance(rides),
  conditions: useConditions(rides),
  equipment: useEquipment(rides),
})

const texts = (rides: Session[], label: string, textOf: (ride: Session) => string): Metric => ({
  label,
  values: rides.map(textOf),
})

/** A lap time of 0 is none. */
function lapTimes(
  rides: Session[],
  locale: string,
  label: string,
  lapMsOf: (ride: Session) => number | null,
) {
  const laps = rides.map((ride) => lapMsOf(ride) || null)
  const write = (lapMs: number | null) =>
    lapMs === null ? '-' : formatLapTime(Math.round(lapMs), locale)
  return {
    label,
    values: laps.map(write),
    isBest: areAtOneTrack(rides) ? bestOf(laps, 'lower') : undefined,
  }
}

function useGeneral(rides: Session[]): Section {
  const { t, i18n } = useTranslation('analytics')
  const typeName = useSessionTypeName()
  const counts = rides.map(({ numberOfLaps }) => numberOfLaps)
  return {
    title: t('comparison.tab.general', 'General'),
    metrics: [
      texts(
        rides,
        t('comparison.metric.date', 'Date'),
        ({ date }) => formatMoment(date, i18n.language), // rides of one day are compared most
      ),
      texts(rides, t('comparison.metric.track', 'Track'), ({ track }) => track.name),
      texts(rides, t('comparison.metric.type', 'Session Type'), ({ type }) => typeName(type)),
      {
        label: t('comparison.metric.laps', 'Number of Laps'),
        values: counts.map(String),
        isBest: bestOf(counts, 'higher'),
      },
      lapTimes(
        rides,
        i18n.language,
        t('comparison.metric.bestLap', 'Best Lap'),
        ({ bestLapTime }) => bestLapTime,
      ),
    ],
  }
}

function usePerformance(rides: Session[]): Section {
  const { t, i18n } = useTranslation('analytics')
  const figure = (label: string, name: 'avg' | 'stddev' | 'max') =>
    lapTimes(rides, i18n.language, label, ({ lapStats }) => lapStats[name])
  const slowest = figure(t('comparison.metric.slowestLap', 'Slowest Lap'), 'max')
  const beats = (rate: number | null) => (rate === null ? '-' : `${rate} BPM`)
  const heart = [
    texts(rides, 'Avg Heart Rate', ({ avgHeartRate }) => beats(avgHeartRate)),
    texts(rides, 'Max Heart Rate', ({ maxHeartRate }) => beats(maxHeartRate)),
  ]
  return {
    title: t('comparison.tab.performance', 'Performance'),
    metrics: [
      figure(t('comparison.metric.avgLap', 'Average Lap'), 'avg'),
      figure(t('comparison.metric.consistency', 'Std Deviation'), 'stddev'),
      { ...slowest, isBest: undefined },
      ...(rides.some(({ avgHeartRate }) => avgHeartRate !== null) ? heart : []),
    ],
  }
}

function useConditions(rides: Session[]): Section {
  const { t, i18n } = useTranslation('analytics')
  const { temperatureUnit } = useUnits()
  return {
    title: t('comparison.tab.conditions', 'Conditions'),
    metrics: [
      texts(
        rides,
        t('comparison.metric.temperature', 'Air Temperature'),
        ({ airTemperature: air }) =>
          air === null ? '-' : formatTemperature(air, temperatureUnit, i18n.language),
      ),
      texts(rides, t('comparison.metric.weather', 'Conditions'), ({ isWet }) =>
        isWet ? t('sessions:detail.chipWet', 'Wet') : t('comparison.dry', 'Dry'),
      ),
    ],
  }
}

function useEquipment(rides: Session[]): Section {
  const { t } = useTranslation('analytics')
  const tires = useTires(true).data ?? []
  const missing = t('common:value.notAvailable', 'Not available')
  function tireName(id: string | null) {
    if (!id) return missing
    const tire = tires.find((one) => one.id === id)
    return tire ? [tire.make, tire.model, tire.compound].filter(Boolean).join(' ') : '-' // not read yet
  }
  return {
    title: t('comparison.tab.setup', 'Setup & Tires'),
    metrics: [
      texts(rides, t('comparison.metric.setup', 'Setup'), ({ setup }) => setup?.name ?? missing),
      texts(rides, t('comparison.metric.frontTire', 'Front Tire'), (ride) =>
        tireName(ride.frontTireId),
      ),
      texts(rides, t('comparison.metric.rearTire', 'Rear Tire'), (ride) =>
        tireName(ride.rearTireId),
      ),
    ],
  }
}
