/*
 * Shows the key figures of a recording as a description list in a single card. Figures stored in
 * the session are only formatted, while the theoretical best and the consistency are computed from
 * its laps in a hook and inserted after the best lap. Both kinds become records of the same shape,
 * which one loop renders, so the order of the array is the order on screen. A record with a hint
 * is wrapped in a tooltip.
 */
import { Box, Card, Tooltip, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Figure } from '@/client/ui/figures/Figure'
import { type Formatters, useFormatters } from '@/client/ui/formats/useFormatters'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { lapsThatCount, type TelemetrySession } from '@/contract/telemetry'
import { consistency, sectorBests, spreadOf, theoreticalBest } from '../analysis/lapFigures'
import { useMeasuredFigures } from '../useMeasuredFigures'

type KeyFigure = {
  /**
   * Also serves as the React key, so no two figures in the strip may share a label.
   */
  label: string
  value: ReactNode
  /**
   * May be false, null or undefined, which React renders as nothing, so a condition can be written
   * in place.
   */
  note?: ReactNode
  noteColor?: string
  /** Lines of the tooltip that explain the value. */
  hint?: string[]
}

/** The key figures of a recording. */
export function RecordingFigures({ session }: { session: TelemetrySession }) {
  const { t, i18n } = useTranslation('telemetry')
  const { distance, speed, degrees } = useMeasuredFigures()
  const lap = (lapMs: number | null | undefined) => formatLapTime(lapMs, i18n.language)
  // Time between the two timestamps, not the sum of the laps, rounded to whole minutes: 89 seconds
  // give 1 min, 90 seconds give 2 min.
  const minutes = Math.round((Date.parse(session.endTime) - Date.parse(session.startTime)) / 60_000)
  const { bestLapNumber, avgHeartRate, maxHeartRate, maxPitchUp } = session
  // The hook is called inside the array literal, so the literal must be evaluated on every render,
  // without an early return above it. Wheelie angle and heart rates are left out when they are
  // null or 0, instead of showing an empty figure.
  const figures: KeyFigure[] = [
    {
      label: t('sessions:detail.bestLap', 'Best Lap'),
      value: lap(session.bestLapTimeMs),
      note: bestLapNumber && t('lapNumber', 'Lap {{number}}', { number: bestLapNumber }),
    },
    ...useLapFigures(session),
    { label: t('avgLapTime', 'Avg Lap Time'), value: lap(session.avgLapTimeMs) },
    { label: t('sessions:list.header.laps', 'Laps'), value: session.totalLaps },
    { label: t('distance', 'Distance'), value: distance(session.totalDistance) },
    { label: t('maxSpeed', 'Max Speed'), value: speed(session.maxSpeedKmh) },
    { label: t('maxLean', 'Max Lean Angle'), value: degrees(session.maxLeanAngle) },
    { label: t('duration', 'Duration'), value: `${minutes} min` },
    ...(maxPitchUp
      ? [{ label: t('maxWheelieAngle', 'Max Wheelie'), value: degrees(maxPitchUp) }]
      : []),
    ...(avgHeartRate
      ? [{ label: t('avgHeartRate', 'Avg Heart Rate'), value: avgHeartRate, note: 'BPM' }]
      : []),
    ...(maxHeartRate
      ? [{ label: t('maxHeartRate', 'Max Heart Rate'), value: maxHeartRate, note: 'BPM' }]
      : []),
  ]
  return (
    <Card component="dl" sx={strip}>
      {figures.map(({ label, value, note, noteColor = 'text.primary', hint }) => (
        <Hinted key={label} hint={hint}>
          <Typography component="dt" variant="caption" color="textSecondary">
            {label}
          </Typography>
          <Box component="dd" sx={line}>
            <Typography
              component="span"
              variant="h2"
              className="num"
              sx={{ fontSize: { xs: '1.5rem', sm: '1.75rem' } }}
            >
              <Figure>{value}</Figure>
            </Typography>
            <Typography
              component="span"
              variant="caption"
              sx={{ fontWeight: 500, color: noteColor }}
            >
              {note}
            </Typography>
          </Box>
        </Hinted>
      ))}
    </Card>
  )
}

/**
 * Both branches wrap the children in one div, so the card's direct children look alike and the
 * divider selector in `strip` matches with or without a tooltip. A touch delay of 0 opens the
 * tooltip on a tap instead of a long press. The lines are their own keys and must differ.
 */
const Hinted = ({ hint, children }: Pick<KeyFigure, 'hint'> & { children: ReactNode }) =>
  hint ? (
    <Tooltip
      describeChild
      enterTouchDelay={0}
      title={hint.map((line) => (
        <div key={line}>{line}</div>
      ))}
    >
      <div>{children}</div>
    </Tooltip>
  ) : (
    <div>{children}</div>
  )

/**
 * Theme colours for the ratings. The keys must match those of `names` in useLapFigures, since both
 * are looked up with the same rating. Excellent and good share a colour and differ only in their
 * word.
 */
const ratings = {
  excellent: 'success.main',
  good: 'success.main',
  average: 'warning.main',
  poor: 'error.main',
}

/** Figures computed from all laps, such as consistency. */
function useLapFigures({ bestLapTimeMs, isWet, ...session }: TelemetrySession): KeyFigure[] {
  const { t, i18n } = useTranslation('telemetry')
  const figures = useFormatters()
  const names = {
    excellent: t('analytics:consistency.rating.excellent', 'Excellent'),
    good: t('analytics:consistency.rating.good', 'Good'),
    average: t('analytics:consistency.rating.average', 'Average'),
    poor: t('gpsQualityPoor', 'Poor'),
  }
  const notAvailable = t('sessions:list.notAvailable', 'N/A')
  // The sector sum, the consistency and the lap count in the tooltip use this filtered list, while
  // the best lap time is taken ready-made from the session.
  const laps = lapsThatCount(session.laps)
  const ideal = theoreticalBest(laps)
  // Negative when the ideal lap is faster than the best one: 98,400 - 99,000 = -600 ms, noted as
  // -0.6 seconds in the error colour. From -500 up to just below -200 it is a warning, from -200
  // on success. If either time is missing the gap is 0, and no note appears.
  const gapMs = ideal && bestLapTimeMs ? ideal - bestLapTimeMs : 0
  const times = laps.map(({ lapTimeMs }) => lapTimeMs)
  // Without a result the value reads N/A and the hint says that two laps are needed. A score of 0
  // is still shown, because the fallback uses `??`.
  const even = consistency(times, isWet)
  const gap = figures.number(gapMs / 1000, 2)
  return [
    {
      label: t('theoreticalBest', 'Theoretical Best'),
      value: ideal ? formatLapTime(ideal, i18n.language) : notAvailable,
      note: gapMs < 0 && t('toBest', '{{gap}}s vs best', { gap }),
      noteColor: gapMs < -500 ? 'error.main' : gapMs < -200 ? 'warning.main' : 'success.main',
      hint: ideal
        ? ['Sum of best sectors', ...sectorBests(laps).map(sectorText(i18n.language))]
        : ['Configure sectors on the Track edit page'],
    },
    {
      label: t('consistency', 'Consistency'),
      value: even?.score ?? notAvailable,
      note: even && names[even.rating],
      noteColor: even && ratings[even.rating],
      hint: even ? spreadText(times, figures) : ['Need at least 2 laps for consistency analysis'],
    },
  ]
}

/**
 * Takes the language first, so that the result can be passed straight to map(). The parameter type
 * is derived from sectorBests and follows its changes.
 */
const sectorText =
  (language: string) =>
  ({ number, timeMs, lapNumber }: ReturnType<typeof sectorBests>[number]) =>
    `S${number}: ${formatLapTime(timeMs, language)} (lap ${lapNumber})`

/**
 * Lap times come in milliseconds, so mean and deviation are divided by 1000. The variation is
 * printed as a percentage without conversion.
 */
function spreadText(lapTimes: number[], { number }: Formatters) {
  const { mean, deviation, variation } = spreadOf(lapTimes)
  return [
    `Mean lap: ${number(mean / 1000, 3)}s`,
    `StdDev: ${number(deviation / 1000, 3)}s`,
    `CV: ${number(variation, 2)}% · Lap count: ${lapTimes.length}`,
  ]
}

/**
 * A grid of three or four columns on small screens, one flexible row from lg on. Only there does
 * each figure but the first get a dividing line, since in a grid the line would also appear at the
 * start of a row.
 */
const strip = {
  display: { xs: 'grid', lg: 'flex' },
  gridTemplateColumns: { xs: 'repeat(3, auto)', sm: 'repeat(4, auto)' },
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  columnGap: 2,
  rowGap: 1,
  m: 0,
  mb: 1.5,
  px: 2,
  py: 1.25,
  '& > * + *': { lg: { pl: 2, borderLeft: 1, borderColor: 'divider' } },
}
const line = { display: 'flex', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 0.75, m: 0 }
