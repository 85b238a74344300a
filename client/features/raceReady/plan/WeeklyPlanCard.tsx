/*
 * Shows the plan of a week with its progress, its days and a button to generate it again. The plan
 * comes from the parent; this card keeps only the open day and the state of the generating
 * request. While that request runs, the progress indicator takes the place of the days. Outcomes
 * of single exercises are sent further down, in the rows, and show up here when a new plan is
 * passed in.
 */
import { Box, Button, LinearProgress, Stack, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { useFailureText } from '@/client/ui/loading/failureText'
import { Panel } from '@/client/ui/screen/Panel'
import { regionalLocale } from '@/client/ui/formats/regionalLocale'
import type { TrainingPlan } from '@/contract/raceReady'
import { useGenerateTrainingPlan } from '../raceReadyService'
import { PlanDay } from './PlanDay'
import { PlanGeneratingIndicator } from './PlanGeneratingIndicator'
import { percentOf, todayIndex, weekRange } from './week'

/** This week's plan, day by day. */
export function WeeklyPlanCard({ plan }: { plan: TrainingPlan }) {
  const { t, i18n } = useTranslation('raceReady')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  // Index of the open day, or undefined when all are folded. It is kept here and not in the rows,
  // so at most one day is open, and the choice survives while the indicator replaces the list.
  const [openDay, setOpenDay] = useState<number>()
  const { mutate: generate, isPending } = useGenerateTrainingPlan()
  // The counts are read from the plan and not added up from the days, so text and progress bar
  // agree with each other.
  const { completedCount, totalCount, days } = plan
  // The current interface language is the only argument of the request. The button is disabled
  // while it is pending, which prevents a second request from this card.
  const regenerate = () =>
    generate(i18n.language, {
      // When the request fails, `isPending` ends as well, so the days of the existing plan come
      // back along with the message.
      onError: (error) =>
        enqueueSnackbar(
          textOf(error, t('errors.generateFailed', 'Failed to generate plan. Please try again.')),
          { variant: 'error' },
        ),
    })
  // The title joins week and phase, for example "15 Jun – 21 Jun · " followed by the phase name.
  // Row keys contain the plan id, so a plan with a new id gets fresh rows.
  return (
    <Panel
      title={`${weekRange(plan.weekStartDate, regionalLocale(i18n.language))} · ${t(`phases.${plan.phase}`)}`}
      action={
        <Stack direction="row" sx={{ gap: 1, flexWrap: 'wrap' }}>
          <Button size="small" variant="outlined" component={Link} to="/ai-coach">
            {t('plan.askCoach', 'Ask Coach')}
          </Button>
          <Button size="small" variant="outlined" onClick={regenerate} disabled={isPending}>
            {t('plan.regenerate', 'Regenerate')}
          </Button>
        </Stack>
      }
    >
      <Typography color="textSecondary" sx={{ fontSize: '0.8125rem' }}>
        {t('plan.weekRollHint', 'Plans cover Mon–Sun. Click Regenerate next Monday for next week.')}
      </Typography>
      <Stack direction="row" sx={{ alignItems: 'center', gap: 1.5, my: 1.5 }}>
        <LinearProgress
          variant="determinate"
          color="success"
          value={percentOf(plan)}
          aria-label={t('plan.weeklyPlan', 'Weekly Plan')}
          sx={{ flex: 1, height: 8, borderRadius: 4 }}
        />
        <Typography sx={{ fontVariantNumeric: 'tabular-nums' }}>
          {completedCount} / {totalCount}
        </Typography>
      </Stack>
      {isPending ? (
        <PlanGeneratingIndicator />
      ) : (
        <Box sx={{ mx: { xs: -2, sm: -2.5 }, mb: '-18px' }}>
          {days.map((day, index) => (
            <PlanDay
              key={`${plan.id} ${index}`} // days have no id
              planId={plan.id}
              day={day}
              index={index}
              isToday={index === todayIndex()}
              isOpen={index === openDay}
              onToggle={() => setOpenDay(index === openDay ? undefined : index)}
            />
          ))}
        </Box>
      )}
    </Panel>
  )
}
