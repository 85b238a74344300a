/*
 * Lays out the facts of one recording as panels in a responsive grid: equipment, conditions, GPS
 * quality, camera and notes. The exported component passes the whole session to three local panels
 * and only its id to the camera panel. The local panels pick their own fields and decide what a
 * missing value looks like: a placeholder, a dash or no row. Nothing is fetched or kept in state
 * in this code; units and number formats come from the formatter hooks.
 */
import { Box, Chip, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { ConditionsChip } from '@/client/features/sessions/ConditionsChip'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { TelemetrySession } from '@/contract/telemetry'
import { CameraPanel } from '../camera/CameraPanel'
import { useMeasuredFigures } from '../useMeasuredFigures'

/** Equipment, weather and GPS quality. */
export function RecordingFacts({ session }: { session: TelemetrySession }) {
  const { t } = useTranslation('telemetry')
  // The GPS panel appears as soon as one of its two figures is known. The test is against null, so
  // a recording with 0 satellites or a 0 % fix still shows it.
  const { avgSatelliteCount, gps3dFixPercent, notes } = session
  return (
    <Box sx={columns}>
      <EquipmentPanel session={session} />
      <ConditionsPanel session={session} />
      {(avgSatelliteCount !== null || gps3dFixPercent !== null) && <GpsPanel session={session} />}
      <CameraPanel sessionId={session.id} />
      {notes && (
        <Panel title={t('sessions:detail.notes', 'Notes')}>
          <Typography sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>{notes}</Typography>
        </Panel>
      )}
    </Box>
  )
}

/**
 * Columns are at least 260px wide and share the remaining room. The inner min() lets a column
 * shrink with a narrower container: at 200px there is one column of 200px instead of an overflow.
 * Without alignItems, short panels would stretch to the height of their neighbours.
 */
const columns = {
  display: 'grid',
  alignItems: 'start',
  gap: 1.5,
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 260px), 1fr))',
}

/**
 * A missing tire is returned as it came, so callers can add their own fallback with `??`. The ID
 * is appended only if there is one: "Make Model (7)", otherwise "Make Model".
 */
const tireName = (tire: TelemetrySession['frontTire']) =>
  tire && `${tire.make} ${tire.model}${tire.uniqueID ? ` (${tire.uniqueID})` : ''}`

function EquipmentPanel({ session }: { session: TelemetrySession }) {
  const { t } = useTranslation('telemetry')
  const { pressure } = useFormatters()
  const unknown = t('sessions:list.notAvailable', 'N/A')
  const { motorcycle, setup, frontTire, rearTire } = session
  // Joins the pressures before and after riding. If both are missing or 0 the result is false,
  // which hides the row; if only one is, a dash takes its place, as in "2.1 bar / -". Zero counts
  // as not recorded.
  const pressures = (...both: (number | null)[]) =>
    both.some(Boolean) && both.map((bar) => (bar ? pressure(bar, 2) : '-')).join(' / ')
  const front = pressures(session.tirePressureFrontIn, session.tirePressureFrontOut)
  const rear = pressures(session.tirePressureRearIn, session.tirePressureRearOut)
  return (
    <Panel title={t('equipment', 'Equipment')}>
      <CardRow
        label={t('sessions:detail.motorcycle', 'Motorcycle')}
        value={motorcycle ? motorcycleName(motorcycle) : unknown}
      />
      <CardRow label={t('sessions:detail.setup', 'Setup')} value={setup?.name ?? unknown} />
      <CardRow
        label={t('sessions:detail.frontTire', 'Front Tire')}
        value={tireName(frontTire) ?? unknown}
      />
      <CardRow
        label={t('sessions:detail.rearTire', 'Rear Tire')}
        value={tireName(rearTire) ?? unknown}
      />
      {front && <CardRow label={t('frontPressure', 'Front In / Out')} value={front} />}
      {rear && <CardRow label={t('rearPressure', 'Rear In / Out')} value={rear} />}
    </Panel>
  )
}

function ConditionsPanel({ session }: { session: TelemetrySession }) {
  const { t } = useTranslation('telemetry')
  const { temperature } = useFormatters()
  const { percent } = useMeasuredFigures()
  // Only null becomes a dash, because 0 °C is a real temperature. A truthiness test, as used for
  // the pressures, would hide it.
  const warmth = (celsius: number | null) => (celsius === null ? '-' : temperature(celsius))
  return (
    <Panel
      title={t('sessions:detail.conditions', 'Conditions')}
      action={<ConditionsChip isWet={session.isWet} />}
    >
      <CardRow
        label={t('sessions:detail.airTemp', 'Air Temperature')}
        value={warmth(session.airTemperature)}
      />
      <CardRow
        label={t('trackTemperature', 'Track Temperature')}
        value={warmth(session.trackTemperature)}
      />
      <CardRow label={t('humidity', 'Humidity')} value={percent(session.humidity)} />
    </Panel>
  )
}

function GpsPanel({ session }: { session: TelemetrySession }) {
  const { t } = useTranslation('telemetry')
  const { plain, percent } = useMeasuredFigures()
  const { number } = useFormatters()
  const { avgSatelliteCount, minSatellites, gps3dFixPercent: fix, avgHdop } = session
  // The limits are inclusive and tested from the top: 95 is excellent, 94.9 and 80 are good, 79.9
  // is poor. Without a fix percentage there is no rating and no chip, even if satellites were
  // counted. `as const` keeps the colours as literals, which the Chip's color prop needs.
  const rating =
    fix === null
      ? undefined
      : fix >= 95
        ? ({ label: t('gpsQualityExcellent', 'Excellent'), color: 'success' } as const)
        : fix >= 80
          ? ({ label: t('gpsQualityGood', 'Good'), color: 'warning' } as const)
          : ({ label: t('gpsQualityPoor', 'Poor'), color: 'error' } as const)
  return (
    <Panel title={t('gpsQuality', 'GPS Quality')} action={rating && <Chip {...rating} />}>
      {avgSatelliteCount !== null && (
        <CardRow label={t('avgSatellites', 'Avg Satellites')} value={plain(avgSatelliteCount)} />
      )}
      {minSatellites !== null && (
        <CardRow label={t('minSatellites', 'Min Satellites')} value={minSatellites} />
      )}
      {fix !== null && <CardRow label={t('gps3dFix', '3D Fix')} value={percent(fix)} />}
      {avgHdop !== null && <CardRow label="HDOP" value={number(avgHdop, 2)} />}
    </Panel>
  )
}
