/*
 * Lists the laps of a recording in a read-only table, marks the best one and states for an invalid
 * lap why it does not count. The columns between time and validity are described in a list of
 * label and cell function, from which both the head and each row are drawn, so the two cannot get
 * out of step. Columns for optional measurements join that list only if some lap has a value.
 */
import { Chip, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { lineMoved, type TelemetryLap, type TelemetrySession } from '@/contract/telemetry'
import { FigureTable } from '../FigureTable'
import { heartColour } from '../racingLine/drawTraces'
import { useMeasuredFigures } from '../useMeasuredFigures'

/** All laps, including invalid ones. Columns without any value are hidden. */
export function LapTimesPanel({ session }: { session: TelemetrySession }) {
  const { t, i18n } = useTranslation('telemetry')
  // These formatters receive members that can be null, such as the pitch and the satellites, since
  // a column appears as soon as a single lap has a value.
  const { speed, degrees, plain } = useMeasuredFigures()
  // The best lap is recognised by its number, not its position, so the order of the laps does not
  // matter.
  const { laps, bestLapNumber } = session
  // The lineMoved marker is a fixed code and gets a translated text. Other reasons are shown as
  // stored, and a missing one falls back to a general "Invalid".
  const reasonOf = ({ invalidReason }: TelemetryLap) =>
    invalidReason === lineMoved
      ? t('lineMoved', 'Timed at an earlier start/finish line')
      : (invalidReason ?? t('invalid', 'Invalid'))
  // The labels are also the React keys, so they must differ from each other in each language. The
  // checks test for truthiness, so a column with nothing but null and 0 stays hidden. Both heart
  // rate columns depend on the average: if no lap has one, the maximum is not shown either.
  const columns: { label: string; cell: (lap: TelemetryLap) => React.ReactNode }[] = [
    { label: t('maxSpeed', 'Max Speed'), cell: (lap) => speed(lap.maxSpeedKmh) },
    { label: t('maxLean', 'Max Lean Angle'), cell: (lap) => degrees(lap.maxLeanAngle) },
    ...(laps.some(({ maxPitchUp }) => maxPitchUp)
      ? [{ label: t('wheelie', 'Wheelie'), cell: (lap: TelemetryLap) => degrees(lap.maxPitchUp) }]
      : []),
    ...(laps.some(({ avgSatellites }) => avgSatellites)
      ? [{ label: t('sats', 'Sats'), cell: (lap: TelemetryLap) => plain(lap.avgSatellites) }]
      : []),
    ...(laps.some(({ avgHeartRate }) => avgHeartRate)
      ? [
          { label: 'Avg HR', cell: (lap: TelemetryLap) => <Beats rate={lap.avgHeartRate} /> },
          { label: 'Max HR', cell: (lap: TelemetryLap) => <Beats rate={lap.maxHeartRate} /> },
        ]
      : []),
  ]
  return (
    <Panel title={t('sessions:detail.lapTimes', 'Lap Times')}>
      <Typography color="textSecondary">
        {t('lapTimesReadOnly', 'Lap times are recorded from GPS data and cannot be edited.')}
      </Typography>
      <FigureTable name={t('sessions:detail.lapTimes', 'Lap Times')}>
        <thead>
          <tr>
            <th scope="col">{t('sessions:lap.number', 'Lap')}</th>
            <th scope="col">{t('sessions:lap.time', 'Time')}</th>
            {columns.map(({ label }) => (
              <th scope="col" key={label}>
                {label}
              </th>
            ))}
            <th scope="col">{t('valid', 'Valid')}</th>
          </tr>
        </thead>
        <tbody>
          {laps.map((lap) => (
            <tr key={lap.id} className={lap.lapNumber === bestLapNumber ? 'best' : undefined}>
              <td>{lap.lapNumber}</td>
              <td>{formatLapTime(lap.lapTimeMs, i18n.language)}</td>
              {columns.map(({ label, cell }) => (
                <td key={label}>{cell(lap)}</td>
              ))}
              <td>
                <Chip
                  color={lap.isValid ? 'success' : 'error'}
                  label={lap.isValid ? t('valid', 'Valid') : reasonOf(lap)}
                />
              </td>
            </tr>
          ))}
        </tbody>
      </FigureTable>
    </Panel>
  )
}

/**
 * Tests for null only, so any recorded number is printed in the colour that heartColour assigns to
 * it.
 */
const Beats = ({ rate }: { rate: number | null }) =>
  rate === null ? '-' : <strong style={{ color: heartColour(rate) }}>{rate}</strong>
