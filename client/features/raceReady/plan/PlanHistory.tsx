/*
 * Lists the plans of earlier weeks in a panel that starts folded. There are two levels of folding,
 * both built on `Fold`: the whole list, and the days of a single plan. `PlanHistory` holds the
 * state of both, while `PastPlan` only displays a plan and reports clicks. Filtering, percentages
 * and dates come from the helpers in `week`.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import { Box, ButtonBase, Chip, LinearProgress, Stack, Typography } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { regionalLocale } from '@/client/ui/formats/regionalLocale'
import type { TrainingPlan } from '@/contract/raceReady'
import { useTrainingPlanHistory } from '../raceReadyService'
import { completedIn, pastPlans, percentOf, weekRange } from './week'

/** Plans of earlier weeks with the share of completed exercises. */
export function PlanHistory() {
  const { t } = useTranslation('raceReady')
  // Until the history has loaded, and also if loading fails without data, the list is empty and
  // the panel stays hidden. The plan of the current week is filtered out.
  const plans = pastPlans(useTrainingPlanHistory().data ?? [])
  const [isOpen, setOpen] = useState(false)
  // Holding a single id means that at most one plan is open: opening another closes the first, and
  // clicking the open one clears the id. The id outlives folding the list, so the same plan is
  // open when the list is unfolded again.
  const [openId, setOpenId] = useState<string>()
  // Has to come after the hooks above, since React needs them called in the same order on every
  // render, whether or not there are plans.
  if (!plans.length) return null
  return (
    <Panel>
      <Fold isOpen={isOpen} onToggle={() => setOpen(!isOpen)}>
        <Typography variant="h6" component="h2">
          {t('history.title', 'Past plans')}
        </Typography>
        <Typography variant="caption" color="textSecondary">
          {t('history.count', '{{count}} previous weeks', { count: plans.length })}
        </Typography>
      </Fold>
      {isOpen &&
        plans.map((plan) => (
          <PastPlan
            key={plan.id}
            plan={plan}
            isOpen={plan.id === openId}
            onToggle={() => setOpenId(plan.id === openId ? undefined : plan.id)}
          />
        ))}
    </Panel>
  )
}

type FoldProps = { isOpen: boolean; onToggle: () => void; children: ReactNode }

/**
 * The whole row is one button, so its children must not contain buttons or links of their own. The
 * arrow turns by half when open, and `aria-expanded` tells screen readers the same.
 */
const Fold = ({ isOpen, onToggle, children }: FoldProps) => (
  <ButtonBase onClick={onToggle} aria-expanded={isOpen} sx={fold}>
    <Box sx={{ flex: 1, minWidth: 0 }}>{children}</Box>
    <ExpandMore sx={{ rotate: isOpen ? '180deg' : 0, transition: 'rotate .2s' }} />
  </ButtonBase>
)

const fold = { width: '100%', minHeight: 48, gap: 1.5, textAlign: 'left' }

type PastProps = { plan: TrainingPlan; isOpen: boolean; onToggle: () => void }

function PastPlan({ plan, isOpen, onToggle }: PastProps) {
  const { t, i18n } = useTranslation('raceReady')
  const percent = percentOf(plan)
  // Serves as both the visible week and the accessible name of the progress bar, which has no
  // label of its own.
  const date = weekRange(plan.weekStartDate, regionalLocale(i18n.language))
  // The days are keyed by name, so names have to differ within one plan. A rest day shows its
  // label in place of a count such as "3/5".
  return (
    <Box sx={{ borderTop: 1, borderColor: 'divider', py: 1 }}>
      <Fold isOpen={isOpen} onToggle={onToggle}>
        <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'center', gap: 1 }}>
          <Typography component="span">
            {t('history.weekOf', 'Week of {{date}}', { date })}
          </Typography>
          <Chip size="small" label={t(`phases.${plan.phase}`)} />
          <Typography component="span" variant="caption" color="textSecondary">
            {t('history.completionPercent', '{{percent}}% completed', { percent })}
          </Typography>
        </Stack>
        <LinearProgress
          variant="determinate"
          color="success"
          value={percent}
          aria-label={date}
          sx={{ mt: 0.75, maxWidth: 240, borderRadius: 2 }}
        />
      </Fold>
      {isOpen &&
        plan.days.map((day) => (
          <Stack
            key={day.name}
            direction="row"
            sx={{ justifyContent: 'space-between', py: 0.5, pr: 5 }}
          >
            <Typography>{day.name}</Typography>
            <Typography color="textSecondary">
              {day.isRestDay
                ? t('plan.restDay', 'Rest Day')
                : `${completedIn(day)}/${day.exercises.length}`}
            </Typography>
          </Stack>
        ))}
    </Box>
  )
}
