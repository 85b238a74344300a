/*
 * Keeps the chosen gear and data type, and shows the matching rows as a chart and a table.
 * `useRows` computes the rows or an error text, `speedsIn` converts them if they are speeds, and
 * the same array then goes to both views, so they agree on units. An error comes with an empty
 * list of rows, which is why the alert and the empty state appear together.
 */
import ShowChart from '@mui/icons-material/ShowChart'
import { Box, Card, Chip } from '@mui/material'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ChartErrorBoundary } from '@/client/ui/figures/ChartErrorBoundary'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import type { MotorcycleSpec } from '@/contract/specs'
import { type AnalysisRow, analysisRows, type GearAnalysisDataType } from './analysisData'
import { AnalysisTable } from './AnalysisTable'
import { GearAnalysisControls } from './GearAnalysisControls'
import { GearChart, type LineNames } from './GearChart'
import type { GearingParams } from './gearingParams'

type Props = { spec: MotorcycleSpec; params: GearingParams; names: LineNames }

/** Chart and table of one gear. */
export function GearAnalysisPanel({ spec, params, names }: Props) {
  const { t } = useTranslation('gearing')
  const [gear, setGear] = useState(1)
  const [dataType, setDataType] = useState<GearAnalysisDataType>('Speed')
  const { inSpeedUnit } = useFormatters()
  const { rows: measured, error } = useRows({ spec, params, gear, dataType })
  // Only speeds depend on the user's unit; power and torque pass through as computed.
  const rows = dataType === 'Speed' ? speedsIn(inSpeedUnit, measured) : measured

  return (
    <Card component="section" sx={{ px: { xs: 2, sm: 2.5 }, py: '18px' }}>
      <Box sx={head}>
        <GearAnalysisControls
          gear={gear}
          onGear={setGear}
          dataType={dataType}
          onDataType={setDataType}
          hasTorqueCurve={Boolean(spec.torqueCurve)}
        />
        <Chip
          label={t('chart.analysisTitle', 'Analysis: Gear {{gear}}', { gear })}
          sx={{ mb: { sm: 1 } }}
        />
      </Box>
      <ErrorAlert error={error} />
      {rows.length === 0 ? (
        <EmptyState
          icon={<ShowChart />}
          title={t('analysisPage.noData', 'No data to display')}
          message={t('analysisPage.selectPrompt', 'Select model and calculate.')}
        />
      ) : (
        <Box sx={chartAndFigures}>
          <ChartErrorBoundary chartType="line" height={400}>
            <GearChart rows={rows} dataType={dataType} names={names} />
          </ChartErrorBoundary>
          <AnalysisTable rows={rows} names={names} />
        </Box>
      )}
    </Card>
  )
}

const head = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'flex-end',
  justifyContent: 'space-between',
  gap: 2,
  mb: 2,
}
/**
 * `minmax(0, …)` lets a column become narrower than its content; with a plain `fr` a wide table
 * could push the grid out of the card. From `lg` up the chart takes two thirds of the width, and
 * below that the table moves under it.
 */
const chartAndFigures = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'minmax(0, 2fr) minmax(0, 1fr)' },
  gap: 3,
  alignItems: 'start',
}

/** Converts speeds from km/h to the user's unit. */
function speedsIn(inSpeedUnit: (kmh: number) => number, rows: AnalysisRow[]) {
  // A missing speed stays undefined and never reaches the conversion. The comparison is with
  // undefined, so a speed of 0 is converted like the others.
  const shown = (kmh: number | undefined) => (kmh === undefined ? undefined : inSpeedUnit(kmh))
  return rows.map(({ rpm, original, changed }) => ({
    rpm,
    original: shown(original),
    changed: shown(changed),
  }))
}

type Wanted = Omit<Props, 'names'> & { gear: number; dataType: GearAnalysisDataType }

/**
 * Computes the rows again only when the spec, the parameters, the gear, the data type or the
 * translation function changes. Errors are returned as text because this runs while the panel
 * renders: the error boundary encloses only the chart and could not catch an exception thrown
 * here.
 */
function useRows({ spec, params, gear, dataType }: Wanted) {
  const { t } = useTranslation('gearing')
  return useMemo((): { rows: AnalysisRow[]; error?: string } => {
    // Speed passes without a torque curve. For power and torque an empty curve counts as missing,
    // just like undefined.
    if (dataType !== 'Speed' && !spec.torqueCurve?.length)
      return {
        rows: [],
        error: t(
          'error.torqueCurveMissing',
          'Torque curve data missing for {{modelName}}. Cannot display Power or Torque.',
          { modelName: params.modelName },
        ),
      }
    try {
      return { rows: analysisRows(spec, params, gear, dataType) }
    } catch (error) {
      console.error('Error generating RPM data points:', error)
      return {
        rows: [],
        error: t('error.calculationFailed', 'Failed to calculate analysis data.'),
      }
    }
  }, [spec, params, gear, dataType, t])
}
