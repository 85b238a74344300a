/*
 * Lists the maintenance types with their count, cost and share, each marked with a coloured dot.
 * The dot's colour comes from the row's position in `typeColours`, which the ring chart also uses,
 * so the table works as its legend only while both get the types in the same order.
 */
import { Box, Table, TableBody, TableCell, TableHead, TableRow } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { tightTable } from '../tightTable'
import { withLocalDecimalSeparator } from '@/client/ui/formats/unitFormatters'
import { colours } from '@/client/ui/theme/colours'
import type { MaintenanceCostSummary } from '@/contract/analytics'

/** Colours by position, for maintenance types sorted by cost; they start over after the last. */
export const typeColours = [
  colours.navy700,
  colours.amber700,
  colours.green700,
  colours.red600,
  '#6b3fa0',
  '#7d9bc4',
]

/**
 * `textOf` turns an amount into text, so the table itself knows nothing of currencies. Each type
 * may occur only once, since it is the row's key.
 */
type Props = { rows: MaintenanceCostSummary['byType']; textOf: (amount: number) => string }

/** Legend of the ring chart, with the amounts. */
export function TypeTable({ rows, textOf }: Props) {
  // Only the headings come from this namespace. Type names are looked up with the `maintenance:`
  // prefix, and a type without a translation shows its own code.
  const { t } = useTranslation('analytics')
  return (
    <Table size="small" sx={tightTable}>
      <TableHead>
        <TableRow>
          <TableCell>{t('maintenanceCosts.type', 'Type')}</TableCell>
          <TableCell align="right">{t('maintenanceCosts.count', 'Count')}</TableCell>
          <TableCell align="right">{t('maintenanceCosts.totalCostColumn', 'Total Cost')}</TableCell>
          <TableCell align="right">{t('maintenanceCosts.percentage', 'Percentage')}</TableCell>
        </TableRow>
      </TableHead>
      <TableBody>
        {rows.map(({ type, count, totalCost, percentage }, index) => (
          <TableRow key={type}>
            <TableCell>
              <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
                <Box sx={{ ...dot, bgcolor: typeColours[index % typeColours.length] }} />
                {t(`maintenance:type.${type}`, type)}
              </Box>
            </TableCell>
            <TableCell align="right">{count}</TableCell>
            <TableCell align="right">{textOf(totalCost)}</TableCell>
            <TableCell align="right">{withLocalDecimalSeparator(String(percentage))}%</TableCell>
          </TableRow>
        ))}
      </TableBody>
    </Table>
  )
}

/**
 * Without `flexShrink: 0` a long type name in a narrow cell would squeeze the dot into an oval.
 */
const dot = { flexShrink: 0, width: 10, height: 10, borderRadius: '50%' }
