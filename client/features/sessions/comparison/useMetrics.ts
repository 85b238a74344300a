/*
 * Turns a list of sessions into labelled rows of text for a side-by-side comparison, in four
 * sections. Each section has its own hook, and all four run on each render, as React requires.
 * Rows come from two builders, texts for plain values and lapTimes for times that can be ranked,
 * while the lap count is put together by hand. Values and best marks keep the order of the
 * sessions, so one index finds the same session in each row.
 */
import { useTranslation } from 'react-i18next'
import { useTires } from '@/client/features/tires/tireService'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { formatLapTime, formatTemperature } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Session } from '@/contract/sessions'
import { useSessionTypeName } from '../useSessionTypeName'
import { areAtOneTrack, bestOf } from './compareSessions'

/** A table row: one value for each session, and which of them are the best. */
type Metric = { label: string; values: string[]; isBest?: boolean[] }
/**
 * Rows in display order. In a row, values and isBest run parallel to the sessions, so index 1
 * belongs to the second session in both.
 */
type Section = { title: string; metrics: Metric[] }

/** The rows of the comparison, in the user's language and units. */
export const useMetrics = (sessions: Session[]) => ({
  general: useGeneral(sessions),
  performance: usePerformance(sessions),
  conditions: useConditions(sessions),
  equipment: useEquipment(sessions),
})

/**
 * Builds a row without isBest, for values where no session can be better than another.
 */
const texts = (
  sessions: Session[],
  label: string,
  textOf: (session: Session) => string,
): Metric => ({
  label,
  values: sessions.map(textOf),
})

/** A lap time of 0 means unknown. */
function lapTimes(
  sessions: Session[],
  locale: string,
  label: string,
  lapMsOf: (session: Session) => number | null,
) {
  // The || turns 0 into null as well, otherwise an unknown lap would win as the lowest. For 0 and
  // 95_000 the laps become null and 95_000, and only the second is marked.
  const laps = sessions.map((session) => lapMsOf(session) || null)
  // Averages and deviations can have fractions, so they are rounded to whole milliseconds before
  // formatting.
  const write = (lapMs: number | null) =>
    lapMs === null ? '-' : formatLapTime(Math.round(lapMs), locale)
  // With sessions from different tracks isBest stays undefined, so the times are shown but none is
  // marked.
  return {
    label,
    values: laps.map(write),
    isBest: areAtOneTrack(sessions) ? bestOf(laps, 'lower') : undefined,
  }
}

/**
 * Rows that identify the sessions, then two that rank them. The number of laps is ranked even
 * across tracks, unlike the best lap.
 */
function useGeneral(sessions: Session[]): Section {
  const { t, i18n } = useTranslation('analytics')
  const typeName = useSessionTypeName()
  // Kept as numbers for bestOf and turned into text only for display. Counts of 12, 15 and 15 mark
  // both sessions with 15.
  const counts = sessions.map(({ numberOfLaps }) => numberOfLaps)
  return {
    title: t('comparison.tab.general', 'General'),
    metrics: [
      texts(
        sessions,
        t('comparison.metric.date', 'Date'),
        ({ date }) => formatDateTime(date, i18n.language), // with the time, since sessions of the same day are compared most often
      ),
      texts(sessions, t('comparison.metric.track', 'Track'), ({ track }) => track.name),
      texts(sessions, t('comparison.metric.type', 'Session Type'), ({ type }) => typeName(type)),
      {
        label: t('comparison.metric.laps', 'Number of Laps'),
        values: counts.map(String),
        isBest: bestOf(counts, 'higher'),
      },
      lapTimes(
        sessions,
        i18n.language,
        t('comparison.metric.bestLap', 'Best Lap'),
        ({ bestLapTime }) => bestLapTime,
      ),
    ],
  }
}

/**
 * Takes its lap rows from the stored lapStats of each session; nothing is computed from single
 * laps here.
 */
function usePerformance(sessions: Session[]): Section {
  const { t, i18n } = useTranslation('analytics')
  // The deviation is a time in milliseconds too, so it shares the format and the lower-is-better
  // rule with the average.
  const figure = (label: string, name: 'avg' | 'stddev' | 'max') =>
    lapTimes(sessions, i18n.language, label, ({ lapStats }) => lapStats[name])
  // lapTimes marks the lowest value. The mark is removed below, so the row of slowest laps stays
  // neutral.
  const slowest = figure(t('comparison.metric.slowestLap', 'Slowest Lap'), 'max')
  const beats = (rate: number | null) => (rate === null ? '-' : `${rate} BPM`)
  // Both rows are added together, as soon as one session has an average heart rate. The other
  // sessions then show a dash.
  const heart = [
    texts(sessions, 'Avg Heart Rate', ({ avgHeartRate }) => beats(avgHeartRate)),
    texts(sessions, 'Max Heart Rate', ({ maxHeartRate }) => beats(maxHeartRate)),
  ]
  return {
    title: t('comparison.tab.performance', 'Performance'),
    metrics: [
      figure(t('comparison.metric.avgLap', 'Average Lap'), 'avg'),
      figure(t('comparison.metric.consistency', 'Std Deviation'), 'stddev'),
      { ...slowest, isBest: undefined },
      ...(sessions.some(({ avgHeartRate }) => avgHeartRate !== null) ? heart : []),
    ],
  }
}

/**
 * The temperature is compared with null instead of tested for truth, because 0 degrees is a real
 * reading. The word for wet comes from the sessions namespace through its key prefix.
 */
function useConditions(sessions: Session[]): Section {
  const { t, i18n } = useTranslation('analytics')
  const { temperatureUnit } = useUnits()
  return {
    title: t('comparison.tab.conditions', 'Conditions'),
    metrics: [
      texts(
        sessions,
        t('comparison.metric.temperature', 'Air Temperature'),
        ({ airTemperature: air }) =>
          air === null ? '-' : formatTemperature(air, temperatureUnit, i18n.language),
      ),
      texts(sessions, t('comparison.metric.weather', 'Conditions'), ({ isWet }) =>
        isWet ? t('sessions:detail.chipWet', 'Wet') : t('comparison.dry', 'Dry'),
      ),
    ],
  }
}

function useEquipment(sessions: Session[]): Section {
  const { t } = useTranslation('analytics')
  // Until the data arrives the list is empty, and tireName falls back to a dash for each known id.
  const tires = useTires(true).data ?? []
  const missing = t('common:value.notAvailable', 'Not available')
  // Tells two gaps apart: no id gives the text for a missing value, an id that is not in the list
  // gives a dash. Empty parts of the name are dropped, so a tire without a compound gets no
  // trailing space.
  function tireName(id: string | null) {
    if (!id) return missing
    const tire = tires.find((one) => one.id === id)
    return tire ? [tire.make, tire.model, tire.compound].filter(Boolean).join(' ') : '-' // the tires are still loading
  }
  return {
    title: t('comparison.tab.setup', 'Setup & Tires'),
    metrics: [
      texts(sessions, t('comparison.metric.setup', 'Setup'), ({ setup }) => setup?.name ?? missing),
      texts(sessions, t('comparison.metric.frontTire', 'Front Tire'), (session) =>
        tireName(session.frontTireId),
      ),
      texts(sessions, t('comparison.metric.rearTire', 'Rear Tire'), (session) =>
        tireName(session.rearTireId),
      ),
    ],
  }
}
