/*
 * Lists both gearings side by side at each engine speed that is a multiple of 2000; a row at 2500
 * RPM, for example, is left out.
 */
import { useTranslation } from 'react-i18next'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import type { AnalysisRow } from './analysisData'
import type { LineNames } from './GearChart'

/** The values of the chart, in steps of 2000 RPM. */
export function AnalysisTable({ rows, names }: { rows: AnalysisRow[]; names: LineNames }) {
  const { t } = useTranslation('gearing')
  const { number } = useFormatters()
  // A gearing can lack a value in a row. The dash keeps such a gap apart from a real 0.
  const oneDecimal = (value: unknown) => (typeof value === 'number' ? number(value, 1) : '–')
  return (
    <ResponsiveTable
      columns={[
        { id: 'rpm', label: t('label.engineRpm', 'Engine RPM') },
        { id: 'original', label: names.original, align: 'right', format: oneDecimal },
        { id: 'changed', label: names.changed, align: 'right', format: oneDecimal },
      ]}
      data={rows.filter(({ rpm }) => rpm % 2000 === 0)}
      keyExtractor={({ rpm }) => rpm}
    />
  )
}
