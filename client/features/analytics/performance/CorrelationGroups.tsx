/*
 * Draws correlation groups as bars and repeats them in a table, with a chip above that names the
 * quickest group. The lowest average is computed once, and the chip, the bar colours and the table
 * rows are all derived from it. Group names come from useGroupName, so a group reads the same in
 * each place. Averages stay in milliseconds for text and are divided down to seconds for the
 * chart's axis.
 */
import { Chip, Table, TableBody, TableCell, TableHead, TableRow } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { lateChart } from '@/client/features/analytics/lateChart'
import { colours } from '@/client/ui/theme/colours'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { CorrelationFactor, CorrelationRow } from '@/contract/analytics'
import { ChartPlace } from '../ChartPlace'
import { tightTable } from '../tightTable'
import { useGroupName } from './useFactors'

/**
 * Created once at module level; inside the component each render would make a new component type,
 * and React would remount the chart.
 */
const BarsChart = lateChart(() => import('../charts/BarsChart'))

/**
 * The rows must not be empty, which the caller ensures by showing a notice instead.
 */
type Props = { rows: CorrelationRow[]; header: string; factor: CorrelationFactor }

/** A bar chart and a table; the fastest group is highlighted in both. */
export function CorrelationGroups({ rows, header, factor }: Props) {
  const { t, i18n } = useTranslation('analytics')
  const nameOf = useGroupName(factor)
  // An average can have a fraction of a millisecond, so it is rounded before it is formatted.
  const time = (lapMs: number) => formatLapTime(Math.round(lapMs), i18n.language)
  // For no rows this would be Infinity, no row would match it, and naming the best group would
  // throw.
  const quickest = Math.min(...rows.map(({ avgBestLap }) => avgBestLap))
  // Exact comparison works because the minimum is copied from one of the rows, not recalculated.
  // On a tie the chip names the first group, while the chart and table mark each of them: with
  // 95500, 95500 and 96000, two bars are green.
  const best = rows.find(({ avgBestLap }) => avgBestLap === quickest)!
  const average = t('correlationAnalysis.tooltipLabel', 'Avg. Best Lap')
  // Shared by the tooltip lines and the table headings, so that both use the same words.
  const names = {
    best: t('correlationAnalysis.tirePressureHeaderMinBest', 'Min. Best Lap'),
    sessions: t('correlationAnalysis.tirePressureHeaderSessions', 'Sessions'),
  }
  const optimal = t('weather.optimal', 'Optimal')
  // The bar value is in seconds and the tooltip text starts from milliseconds: an average of 95500
  // is drawn at 95.5 but passed to the formatter as 95500.
  return (
    <>
      <Chip
        color="success"
        label={`${optimal}: ${nameOf(best)} (${t('correlationAnalysis.average', '{{time}} avg', { time: time(quickest) })})`}
        sx={{ mb: 1.5 }}
      />
      <ChartPlace height={300}>
        <BarsChart
          height={300}
          lapTimes={t('correlationAnalysis.yAxisLabel', 'Avg. Best Lap (s)')}
          bars={rows.map((row) => ({
            label: nameOf(row),
            value: row.avgBestLap / 1000,
            fill: row.avgBestLap === quickest ? colours.green700 : colours.navy700,
            lines: [
              nameOf(row),
              `${average}: ${time(row.avgBestLap)}`,
              `${names.best}: ${time(row.minBestLap)}`,
              `${names.sessions}: ${row.sessionCount}`,
            ],
          }))}
        />
      </ChartPlace>
      <Table size="small" sx={{ ...tightTable, mt: 1.5 }}>
        <TableHead>
          <TableRow>
            <TableCell>{header}</TableCell>
            <TableCell align="right">
              {t('correlationAnalysis.tirePressureHeaderAvgBest', 'Avg. Best Lap')}
            </TableCell>
            <TableCell align="right">{names.best}</TableCell>
            <TableCell align="right">{names.sessions}</TableCell>
          </TableRow>
        </TableHead>
        <TableBody>
          {rows.map((row) => (
            <TableRow
              key={nameOf(row)}
              className={row.avgBestLap === quickest ? 'best' : undefined}
            >
              <TableCell>
                {nameOf(row)}{' '}
                {row.avgBestLap === quickest && (
                  <Chip size="small" color="success" label={optimal} sx={{ ml: 1 }} />
                )}
              </TableCell>
              <TableCell align="right">{time(row.avgBestLap)}</TableCell>
              <TableCell align="right">{time(row.minBestLap)}</TableCell>
              <TableCell align="right">{row.sessionCount}</TableCell>
            </TableRow>
          ))}
        </TableBody>
      </Table>
    </>
  )
}
