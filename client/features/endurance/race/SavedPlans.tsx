import CompareArrows from '@mui/icons-material/CompareArrows'
import PlaylistAddCheck from '@mui/icons-material/PlaylistAddCheck'
import {
  Button,
  Table,
  TableBody,
  TableCell,
  TableContainer,
  TableHead,
  TableRow,
  Typography,
} from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useAction } from '@/client/features/teams/useAction'
import { formatDay } from '@/client/ui/calendarDay'
import { Panel } from '@/client/ui/Panel'
import { RowActions } from '@/client/ui/RowActions'
import type { SavedPlan } from '@/contract/enduranceRaces'
import { enduranceRaceService, useSavedPlans } from '../enduranceRaceService'
import { ComparePlansDialog } from './ComparePlansDialog'

type Props = { raceId: string; mayEdit: boolean }

/** Other plans for the same race, to be taken up again. */
export function SavedPlans({ raceId, mayEdit }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const plans = useSavedPlans(raceId).data ?? []
  const [isComparing, setComparing] = useState(false)
  if (plans.length === 0) return null
  return (
    <Panel
      title={`${t('planComparison.savedPlans', 'Saved Plans')} (${plans.length})`}
      action={
        <Button
          variant="outlined"
          startIcon={<CompareArrows />}
          disabled={plans.length < 2}
          onClick={() => setComparing(true)}
        >
          {t('planComparison.compare', 'Compare')}
        </Button>
      }
    >
      <TableContainer>
        <Table sx={figures}>
          <TableHead>
            <TableRow>
              <TableCell>{t('planComparison.planName', 'Plan Name')}</TableCell>
              <TableCell className="wide-only">{t('planComparison.stints', 'Stints')}</TableCell>
              <TableCell className="wide-only">
                {t('planComparison.pitStops', 'Pit Stops')}
              </TableCell>
              <TableCell>{t('planComparison.estimatedLaps', 'Est. Laps')}</TableCell>
              <TableCell>{t('planComparison.pitTime', 'Pit Time')}</TableCell>
              {mayEdit && <TableCell>{t('common:label.actions', 'Actions')}</TableCell>}
            </TableRow>
          </TableHead>
          <TableBody>
            {plans.map((plan) => (
              <PlanLine key={plan.id} {...{ plan, raceId, mayEdit }} />
            ))}
          </TableBody>
        </Table>
      </TableContainer>
      <ComparePlansDialog plans={plans} open={isComparing} onClose={() => setComparing(false)} />
    </Panel>
  )
}

function PlanLine({ plan, raceId, mayEdit }: Props & { plan: SavedPlan }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const { summary } = plan
  const applying = useAction(
    () => enduranceRaceService.applySavedPlan(raceId, plan.id),
    t('errors.applyPlanFailed', 'Failed to apply strategy plan'),
  )
  const deleting = useAction(
    () => enduranceRaceService.deleteSavedPlan(raceId, plan.id),
    t('errors.deletePlanFailed', 'Failed to delete strategy plan'),
  )
  return (
    <TableRow>
      <TableCell>
        <Typography sx={{ fontWeight: 600, overflowWrap: 'anywhere' }}>{plan.name}</Typography>
        <Typography variant="caption" color="textSecondary">
          {formatDay(plan.createdAt, i18n.language)}
        </Typography>
      </TableCell>
      <TableCell className="wide-only">{summary.estimatedStints}</TableCell>
      <TableCell className="wide-only">{summary.estimatedPitStops}</TableCell>
      <TableCell>{summary.estimatedLaps}</TableCell>
      <TableCell>{`${summary.totalPitTimeMinutes.toFixed(1)}min`}</TableCell>
      {mayEdit && (
        <TableCell>
          <RowActions
            others={[
              {
                label: t('planComparison.applyPlan', 'Apply'),
                icon: <PlaylistAddCheck fontSize="small" />,
                disabled: applying.isPending,
                onClick: () => void applying.run(undefined),
              },
            ]}
            remove={{
              label: t('common:delete', 'Delete'),
              disabled: deleting.isPending,
              onClick: () => void deleting.run(undefined),
            }}
          />
        </TableCell>
      )}
    </TableRow>
  )
}

const figures = {
  fontVariantNumeric: 'tabular-nums',
  '& th, & td': { textAlign: 'right', px: { xs: 0.5, sm: 2 } },
  '& th:first-of-type, & td:first-of-type': { textAlign: 'left', pl: 0 },
  '& th:last-of-type, & td:last-of-type': { pr: 0 },
  '& .wide-only': { display: { xs: 'none', sm: 'table-cell' } },
  '& tbody tr:last-of-type td': { borderBottom: 0 },
}
