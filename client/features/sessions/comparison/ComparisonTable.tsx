import { Alert, Table, TableBody, TableCell, TableHead, TableRow } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { comparedColumns } from '@/client/ui/comparedColumns'
import { formatLapTime } from '@/client/ui/unitFormatters'
import type { Session } from '@/contract/sessions'
import { quickerOf } from './compareRides'
import { useMetrics } from './useMetrics'

/** A column for each ride; the best of every figure stands out. */
export function ComparisonTable({ rides }: { rides: Session[] }) {
  const { t, i18n } = useTranslation('analytics')
  const sections = useMetrics(rides)
  const quicker = quickerOf(rides)
  return (
    <>
      {quicker && (
        <Alert severity="info" sx={{ mt: 2 }}>
          {t('comparison.difference', 'Session {{faster}} was {{time}} faster', {
            faster: quicker.number,
            time: formatLapTime(quicker.gapMs, i18n.language),
          })}
        </Alert>
      )}
      <Table sx={[comparedColumns, table, { '--columns': rides.length }]}>
        <TableHead>
          <TableRow>
            <TableCell>{t('comparison.metricLabel', 'Metric')}</TableCell>
            {rides.map(({ id }, index) => (
              <TableCell key={id}>
                {t('comparison.session', 'Session {{number}}', { number: index + 1 })}
              </TableCell>
            ))}
          </TableRow>
        </TableHead>
        {sections.map(({ title, metrics }) => (
          <TableBody key={title}>
            <TableRow className="section">
              <TableCell component="th" scope="colgroup" colSpan={rides.length + 1}>
                {title}
              </TableCell>
            </TableRow>
            {metrics.map(({ label, values, isBest }) => (
              <TableRow key={label}>
                <TableCell component="th" scope="row">
                  {label}
                </TableCell>
                {rides.map(({ id }, index) => (
                  <TableCell key={id} className={isBest?.[index] ? 'best' : undefined}>
                    {values[index]}
                  </TableCell>
                ))}
              </TableRow>
            ))}
          </TableBody>
        ))}
      </Table>
    </>
  )
}

const table = {
  mt: 2,
  '& thead': { position: 'static' },
  '& .best': { color: 'success.main', fontWeight: 700 },
}
