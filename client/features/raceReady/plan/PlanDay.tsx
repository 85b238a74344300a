/*
 * Renders one day of a plan as a header row that unfolds into its exercises. The parent holds
 * which day is open and passes it down, so this component keeps no state and only reports clicks
 * through `onToggle`. Plan id, day index and exercise index are handed on to each exercise, which
 * needs all three to report its outcome.
 */
import CheckCircle from '@mui/icons-material/CheckCircle'
import ExpandMore from '@mui/icons-material/ExpandMore'
import { Box, ButtonBase, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { TrainingPlanDay } from '@/contract/raceReady'
import { PlanExercise } from './PlanExercise'
import { completedIn, minutesOf, weekdays } from './week'

type Props = {
  planId: string
  day: TrainingPlanDay
  /**
   * Position of the day in the plan, with 0 for Monday. It selects the weekday name and is part of
   * the address of an exercise.
   */
  index: number
  isToday: boolean
  isOpen: boolean
  onToggle: () => void
}

/** Colour of the day's status dot. */
function stateOf({ day, isToday }: Pick<Props, 'day' | 'isToday'>) {
  // Testing `done > 0` first keeps a day without exercises from turning green through 0 === 0.
  // With four exercises, two completed give amber and four give green; with none completed, only
  // today stands out, in blue.
  const done = completedIn(day)
  if (day.isRestDay) return 'rgba(139,92,246,.4)'
  if (done > 0) return done === day.exercises.length ? '#10b981' : '#f59e0b'
  return isToday ? '#3b82f6' : 'rgba(0,0,0,.15)'
}

export function PlanDay({ planId, day, index, isToday, isOpen, onToggle }: Props) {
  const { t } = useTranslation('raceReady')
  const { isRestDay, exercises } = day
  const weekday = weekdays[index]
  // An index outside 0 to 6 has no weekday key, so the name stored with the day is used.
  const name = weekday ? t(`days.${weekday}`) : day.name
  const hasExercises = !isRestDay && exercises.length > 0
  // The set removes repeats but keeps first appearance: strength, cardio, strength becomes
  // "strength + cardio".
  const categories = [...new Set(exercises.map(({ category }) => category))]
  // Exercises without a duration count as 0. If the sum is 0, the minutes are left out of the
  // caption.
  const minutes = minutesOf(day)
  const isDone = hasExercises && completedIn(day) === exercises.length
  return (
    <Box sx={[row, isToday && { bgcolor: 'var(--blue-50)' }]}>
      <ButtonBase
        onClick={onToggle}
        disabled={!hasExercises}
        aria-expanded={hasExercises ? isOpen : undefined}
        sx={head}
      >
        <Typography
          component="span"
          title={name}
          sx={{ width: 36, fontWeight: isToday ? 700 : 500, textTransform: 'uppercase' }}
          color={isToday ? 'info.main' : undefined}
        >
          {name.slice(0, 3)}
        </Typography>
        <Box
          sx={{ width: 10, height: 10, borderRadius: '50%', bgcolor: stateOf({ day, isToday }) }}
        />
        <Box sx={{ flex: 1, minWidth: 0 }}>
          <Typography component="span" sx={{ display: 'block' }}>
            {isRestDay
              ? t('plan.restDay', 'Rest Day')
              : categories.map((category) => t(`categories.${category}`, category)).join(' + ')}
          </Typography>
          {hasExercises && (
            <Typography component="span" variant="caption" color="textSecondary">
              {t('plan.exerciseCount', '{{count}} exercises', { count: exercises.length })}
              {minutes > 0 && ` · ${t('plan.duration', '{{minutes}} min', { minutes })}`}
            </Typography>
          )}
        </Box>
        {isDone && <CheckCircle color="success" titleAccess={t('plan.completed', 'Completed')} />}
        {hasExercises && (
          <ExpandMore sx={{ rotate: isOpen ? '180deg' : 0, transition: 'rotate .2s' }} />
        )}
      </ButtonBase>
      {isOpen &&
        hasExercises &&
        exercises.map((exercise, exerciseIndex) => (
          <PlanExercise
            key={`${exercise.name} ${exerciseIndex}`}
            exercise={exercise}
            place={{ planId, dayIndex: index, exerciseIndex }}
          />
        ))}
    </Box>
  )
}

const row = { borderTop: 1, borderColor: 'divider' }
/**
 * Rest days and days without exercises are disabled buttons, and the last rule keeps their text in
 * the normal colour.
 */
const head = {
  width: '100%',
  minHeight: 56,
  gap: 1.5,
  px: { xs: 2, sm: 2.5 },
  py: 1,
  textAlign: 'left',
  '&.Mui-disabled': { color: 'text.primary' },
}
