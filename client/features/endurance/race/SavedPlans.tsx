/*
 * Lists the saved plans of a race, as a table or on phones as cards, with a dialog to compare
 * them. Both layouts use the same parts for name, pit time and actions, so they differ in
 * arrangement only. Editors can apply or delete a plan; these actions go to the service with the
 * ids of race and plan and don't touch the list here, which comes from its query.
 */
import CompareArrows from '@mui/icons-material/CompareArrows'
import PlaylistAddCheck from '@mui/icons-material/PlaylistAddCheck'
import {
  Box,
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
import { formatDay } from '@/client/ui/formats/calendarDay'
import { Panel } from '@/client/ui/screen/Panel'
import { RowActions } from '@/client/ui/tables/RowActions'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { numberText } from '@/client/ui/formats/unitFormatters'
import type { SavedPlan } from '@/contract/enduranceRaces'
import { enduranceRaceService, useSavedPlans } from '../enduranceRaceService'
import { ComparePlansDialog } from './ComparePlansDialog'

type Props = { raceId: string; mayEdit: boolean }

/** Saved alternative plans, which can be restored. */
export function SavedPlans({ raceId, mayEdit }: Props) {
  const { t } = useTranslation('enduranceRaces')
  // Loading is not shown separately: without data the list counts as empty, and the panel is
  // absent until plans arrive.
  const plans = useSavedPlans(raceId).data ?? []
  const [isComparing, setComparing] = useState(false)
  const isPhone = useIsPhone()
  // Has to stay below all hooks. Otherwise their number would change when the first plan is saved
  // or the last one deleted, which React doesn't allow.
  if (plans.length === 0) return null
  // Comparing needs at least two plans, so the button is disabled for a single one. The header has
  // the actions column under the same condition as the rows in PlanLine; the two must change
  // together, or the columns no longer match.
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
      {isPhone ? (
        plans.map((plan) => <PlanEntry key={plan.id} {...{ plan, raceId, mayEdit }} />)
      ) : (
        <TableContainer>
          <Table sx={figures}>
            <TableHead>
              <TableRow>
                <TableCell>{t('planComparison.planName', 'Plan Name')}</TableCell>
                <TableCell>{t('planComparison.stints', 'Stints')}</TableCell>
                <TableCell>{t('planComparison.pitStops', 'Pit Stops')}</TableCell>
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
      )}
      <ComparePlansDialog plans={plans} open={isComparing} onClose={() => setComparing(false)} />
    </Panel>
  )
}

type PlanProps = Props & { plan: SavedPlan }

/**
 * Takes the locale as an argument because it is a plain function and can't call the translation
 * hook itself. A total of 12.5 becomes "12.5min" in English.
 */
const minutesOf = ({ summary }: SavedPlan, locale: string) =>
  `${numberText(summary.totalPitTimeMinutes, locale, { least: 1, most: 1 })}min`

function PlanLine({ plan, raceId, mayEdit }: PlanProps) {
  // No namespace is needed, as only the language is used here.
  const { i18n } = useTranslation()
  // The cells below follow the order of the header in SavedPlans.
  const { summary } = plan
  return (
    <TableRow>
      <TableCell>
        <PlanName {...plan} />
      </TableCell>
      <TableCell>{summary.estimatedStints}</TableCell>
      <TableCell>{summary.estimatedPitStops}</TableCell>
      <TableCell>{summary.estimatedLaps}</TableCell>
      <TableCell>{minutesOf(plan, i18n.language)}</TableCell>
      {mayEdit && (
        <TableCell>
          <PlanActions raceId={raceId} plan={plan} />
        </TableCell>
      )}
    </TableRow>
  )
}

/** On phones a plan is a card instead of a table row. */
function PlanEntry({ plan, raceId, mayEdit }: PlanProps) {
  const { t, i18n } = useTranslation('enduranceRaces')
  // Without column headers, each count carries its own unit, as in "12 stints · 11 pit stops · 310
  // laps · 24.5min".
  const { estimatedStints, estimatedPitStops, estimatedLaps } = plan.summary
  return (
    <Box sx={{ py: 1, borderTop: 1, borderColor: 'divider' }}>
      <Box sx={{ display: 'flex', justifyContent: 'space-between', gap: 1 }}>
        <PlanName {...plan} />
        {mayEdit && <PlanActions raceId={raceId} plan={plan} />}
      </Box>
      <Typography className="num">
        {[
          `${estimatedStints} ${t('stintPlanning.stints', 'stints')}`,
          `${estimatedPitStops} ${t('stintPlanning.pitStops', 'pit stops')}`,
          `${estimatedLaps} ${t('stintPlanning.laps', 'laps')}`,
          minutesOf(plan, i18n.language),
        ].join(' · ')}
      </Typography>
    </Box>
  )
}

/**
 * Callers spread the whole plan into the props, though only the name and the date of creation are
 * used. A long name without spaces may break anywhere, so it can't push the actions or columns
 * aside.
 */
function PlanName({ name, createdAt }: SavedPlan) {
  const { i18n } = useTranslation()
  return (
    <div>
      <Typography sx={{ fontWeight: 600, overflowWrap: 'anywhere' }}>{name}</Typography>
      <Typography variant="caption" color="textSecondary">
        {formatDay(createdAt, i18n.language)}
      </Typography>
    </div>
  )
}

/**
 * Each plan has its own instance and so its own pending states: while one plan is being applied,
 * the actions of the others stay available. Applying and deleting the same plan don't block each
 * other either.
 */
function PlanActions({ raceId, plan }: { raceId: string; plan: SavedPlan }) {
  const { t } = useTranslation('enduranceRaces')
  // The ids are taken from the props, so the action needs no input of its own when it is run.
  const applying = useAction(
    () => enduranceRaceService.applySavedPlan(raceId, plan.id),
    t('errors.applyPlanFailed', 'Failed to apply strategy plan'),
  )
  const deleting = useAction(
    () => enduranceRaceService.deleteSavedPlan(raceId, plan.id),
    t('errors.deletePlanFailed', 'Failed to delete strategy plan'),
  )
  return (
    <RowActions
      of={plan.name}
      others={[
        {
          label: t('planComparison.applyPlan', 'Apply'),
          icon: <PlaylistAddCheck fontSize="small" />,
          disabled: applying.isPending,
          // The undefined fills the parameter of run, which this action ignores. The void marks
          // the promise as not awaited.
          onClick: () => void applying.run(undefined),
        },
      ]}
      remove={{
        label: t('common:delete', 'Delete'),
        disabled: deleting.isPending,
        onClick: () => void deleting.run(undefined),
      }}
    />
  )
}

/**
 * Figures are aligned to the right and the names to the left; the rules for the first and last
 * cells win because their selectors are more specific. They go by position, so without the actions
 * column the pit time is the last one and loses its padding instead. Dropping the outer padding
 * lines the table up with the edges of its container.
 */
const figures = {
  fontVariantNumeric: 'tabular-nums',
  '& th, & td': { textAlign: 'right' },
  '& th:first-of-type, & td:first-of-type': { textAlign: 'left', pl: 0 },
  '& th:last-of-type, & td:last-of-type': { pr: 0 },
  '& tbody tr:last-of-type td': { borderBottom: 0 },
}
