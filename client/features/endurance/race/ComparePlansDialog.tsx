/*
 * Sets saved plans against each other in a table with a column per plan and a row per metric. The
 * rows are data: each holds a label, a function that reads the cell's value from a plan, and an
 * optional flag for emphasis. Header and body go through the plans in the same order, which keeps
 * the values under the right name. Nothing is fetched or changed here, as the plans come from the
 * parent.
 */
import {
  Button,
  Table,
  TableBody,
  TableCell,
  TableContainer,
  TableHead,
  TableRow,
} from '@mui/material'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { numberText } from '@/client/ui/formats/unitFormatters'
import type { SavedPlan } from '@/contract/enduranceRaces'

type Props = { plans: SavedPlan[]; open: boolean; onClose: () => void }

/**
 * A missing setting counts as no: the optional chains below give undefined for a plan without
 * optimization settings, which becomes '-'.
 */
const tick = (isSo?: boolean) => (isSo ? '✓' : '-')

/** All saved plans side by side. There is no ranking: the team decides. */
export function ComparePlansDialog({ plans, open, onClose }: Props) {
  const { t, i18n } = useTranslation('enduranceRaces')
  // Built on each render, because labels and number format depend on the language. A new metric
  // needs just one more tuple here. The labels double as React keys, so no two may be equal in a
  // language.
  const rows: [string, (plan: SavedPlan) => string | number, isKey?: boolean][] = [
    [t('planComparison.stints', 'Stints'), ({ summary }) => summary.estimatedStints],
    [t('planComparison.pitStops', 'Pit Stops'), ({ summary }) => summary.estimatedPitStops],
    [t('planComparison.estimatedLaps', 'Est. Laps'), ({ summary }) => summary.estimatedLaps, true],
    [
      t('planComparison.pitTime', 'Pit Time'),
      ({ summary }) =>
        `${numberText(summary.totalPitTimeMinutes, i18n.language, { least: 1, most: 1 })}min`,
    ],
    [
      t('planComparison.doubleStints', 'Double Stints'),
      ({ settings }) => tick(settings.optimization?.allowDoubleStints),
    ],
    [
      t('planComparison.weightedRotation', 'Weighted Rotation'),
      ({ settings }) => tick(settings.optimization?.useWeightedRotation),
    ],
    [
      t('planComparison.tireCompound', 'Tire Compound'),
      ({ settings }) => settings.tireStrategy?.compound || '-',
    ],
  ]
  // Names both the dialog and the table region inside it. That region can scroll sideways when
  // there are many plans, and its tabIndex of 0 lets keyboard users focus it to do so.
  const title = t('planComparison.compareTitle', 'Compare Strategy Plans')
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      title={title}
      maxWidth="md"
      actions={
        <Button variant="outlined" onClick={onClose}>
          {t('common:button.close', 'Close')}
        </Button>
      }
    >
      <TableContainer component="section" tabIndex={0} aria-label={title}>
        <Table
          sx={{
            '& th:first-of-type': { fontWeight: 500 },
            '& th + *': { minWidth: 90 },
            '& th': { whiteSpace: 'normal' },
          }}
        >
          <TableHead>
            <TableRow>
              <TableCell>{t('planComparison.metric', 'Metric')}</TableCell>
              {plans.map(({ id, name }) => (
                <TableCell key={id} align="right">
                  {name}
                </TableCell>
              ))}
            </TableRow>
          </TableHead>
          <TableBody>
            {rows.map(([name, valueOf, isKey]) => (
              <TableRow key={name}>
                <TableCell component="th" scope="row">
                  {name}
                </TableCell>
                {plans.map((plan) => (
                  <TableCell
                    key={plan.id}
                    align="right"
                    sx={isKey ? { fontWeight: 700, color: 'primary.main' } : undefined}
                  >
                    {valueOf(plan)}
                  </TableCell>
                ))}
              </TableRow>
            ))}
          </TableBody>
        </Table>
      </TableContainer>
    </ResponsiveDialog>
  )
}
