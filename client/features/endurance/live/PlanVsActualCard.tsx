/*
 * Renders a table of planned and actual figures with a chip that sums up the lead or lag in laps.
 * `planVsActual` does the calculation and formats the values for the current language; the code
 * here only adds labels and colours. Both the table and the chip use that one result, so they
 * refer to the same stint.
 */
import {
  Chip,
  type ChipProps,
  Table,
  TableBody,
  TableCell,
  TableHead,
  TableRow,
  Typography,
} from '@mui/material'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import type { Pace } from '@/contract/racePace'
import { planVsActual } from './planVsActual'

/** Compares the race with its plan, up to the latest entered number of laps. */
export const PlanVsActualCard = memo(function PlanVsActualCard({ pace }: { pace: Pace }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  // `memo` compares `pace` by identity, so a parent that re-renders with the same object does not
  // cause this calculation again. A changed object in place would go unnoticed.
  const { count, rows, lapsAhead } = planVsActual(pace, i18n.language)
  return (
    <Panel
      title={t('planVsActual.title', 'Plan vs Actual')}
      action={<LapsChip lapsAhead={lapsAhead} />}
    >
      <Typography color="textSecondary" sx={{ mt: -1 }}>
        {t('planVsActual.afterStint', 'After Stint {{stint}}', { stint: count })}
      </Typography>
      <Table size="small" sx={table}>
        <TableHead>
          <TableRow>
            <TableCell>{t('planVsActual.metric', 'Metric')}</TableCell>
            <TableCell align="right">{t('planVsActual.planned', 'Planned')}</TableCell>
            <TableCell align="right">{t('planVsActual.actual', 'Actual')}</TableCell>
            <TableCell align="right">{t('planVsActual.diff', 'Diff')}</TableCell>
          </TableRow>
        </TableHead>
        <TableBody className="num">
          {rows.map(({ metric, planned, actual, diff, verdict }) => (
            <TableRow key={metric}>
              <TableCell>{t(`planVsActual.${metric}`)}</TableCell>
              <TableCell align="right">{planned}</TableCell>
              <TableCell align="right">{actual}</TableCell>
              <TableCell align="right" sx={{ color: colours[verdict], fontWeight: 500 }}>
                {diff}
              </TableCell>
            </TableRow>
          ))}
        </TableBody>
      </Table>
    </Panel>
  )
})

/**
 * Only `td` loses its border in the last row. The heading row is the last one of its own section
 * too, but its cells are `th` and keep their line.
 */
const table = {
  '& th, & td': { px: 0.5, py: { lg: '7px' } },
  '& tr:last-of-type td': { border: 0 },
}
/**
 * The keys are the possible values of `verdict`; a new verdict needs a colour here.
 */
const colours = { ahead: 'success.main', behind: 'error.main', on_time: 'info.main' }

function LapsChip({ lapsAhead }: { lapsAhead: number }) {
  const { t } = useTranslation('enduranceRaces')
  const laps = Math.abs(lapsAhead)
  // Up to two laps either way count as on track: 2 and -2 give "On Track", 3 gives "3 laps ahead".
  // For -3 the label takes the absolute value, since the word "behind" already carries the sign.
  const [label, color]: [string, ChipProps['color']] =
    lapsAhead > 2
      ? [t('planVsActual.aheadByLaps', '{{laps}} laps ahead', { laps }), 'success']
      : lapsAhead < -2
        ? [t('planVsActual.behindByLaps', '{{laps}} laps behind', { laps }), 'error']
        : [t('planVsActual.onTrack', 'On Track'), 'info']
  return <Chip label={label} color={color} />
}
