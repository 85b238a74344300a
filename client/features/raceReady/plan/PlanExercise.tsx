/*
 * Shows one exercise of a plan day with its category and duration, and on the right either its
 * outcome or the buttons to set one. `PlanExercise` only reads the exercise it is given. `Outcome`
 * sends the change through the mutation, together with the `place` that identifies the exercise.
 * The buttons give way to a text once the exercise arrives marked as completed or skipped.
 */
import Check from '@mui/icons-material/Check'
import SkipNext from '@mui/icons-material/SkipNext'
import { Box, Chip, IconButton, Menu, MenuItem, Stack, Tooltip, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'
import { type ExerciseOutcome, skipReasons, type TrainingExercise } from '@/contract/raceReady'
import { inkOf, tintOf } from '../phases'
import { useUpdateExerciseStatus } from '../raceReadyService'
import { categoryColours } from './trainingCategories'

type Props = {
  exercise: TrainingExercise
  /**
   * Exercises are addressed by position within the plan, so both indexes must refer to the
   * unfiltered, unsorted arrays of the plan.
   */
  place: { planId: string; dayIndex: number; exerciseIndex: number }
}

export function PlanExercise({ exercise, place }: Props) {
  const { t } = useTranslation('raceReady')
  // A missing duration becomes 0, which hides the duration chip.
  const { name, details, category, duration = 0, completed, skipped, skipReason } = exercise
  // The grey covers a category that is not in the table. Without it, `inkOf` and `tintOf` would
  // build a `color-mix` around "undefined", which is not valid CSS.
  const colour = categoryColours[category] ?? '#666666'
  // Carries its own dash, so that a skipped exercise without a reason reads just "Skipped". A
  // reason without a translation is shown as it is stored.
  const reason = skipReason ? ` — ${t(`plan.skipReasons.${skipReason}`, skipReason)}` : ''
  // Completed is tested before skipped, so it wins if both are set.
  return (
    <Stack direction="row" sx={line}>
      <Box sx={{ flex: 1, minWidth: 0, opacity: completed || skipped ? 0.6 : 1 }}>
        <Typography
          sx={{ fontWeight: 500, textDecoration: completed ? 'line-through' : undefined }}
        >
          {name}
        </Typography>
        <Typography color="textSecondary" sx={{ fontSize: '0.8125rem', whiteSpace: 'pre-line' }}>
          {details}
        </Typography>
        <Stack direction="row" sx={{ gap: 0.75, mt: 0.75 }}>
          <Chip
            size="small"
            label={t(`categories.${category}`, category)}
            sx={{ color: inkOf(colour), bgcolor: tintOf(colour) }}
          />
          {duration > 0 && (
            <Chip
              size="small"
              label={t('plan.duration', '{{minutes}} min', { minutes: duration })}
            />
          )}
        </Stack>
      </Box>
      {completed ? (
        <Typography color="success.main">{t('plan.completed', 'Completed')}</Typography>
      ) : skipped ? (
        <Typography color="textSecondary">{`${t('plan.skipped', 'Skipped')}${reason}`}</Typography>
      ) : (
        <Outcome place={place} />
      )}
    </Stack>
  )
}

const line = { alignItems: 'center', gap: 1.5, px: { xs: 2, sm: 2.5 }, py: 1.25 }

/** Done, or skipped with its reason. */
function Outcome({ place }: Pick<Props, 'place'>) {
  const { t } = useTranslation('raceReady')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  // The button that opened the menu, or null while it is closed. One value thus serves as both the
  // position and the open state.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)
  const { mutate, isPending } = useUpdateExerciseStatus()
  // Both buttons end here: the outcome, with a skip reason where there is one, is merged with the
  // place into a single request. While it is pending both buttons are disabled, so this exercise
  // cannot be settled twice at once.
  const settle = (outcome: ExerciseOutcome) =>
    mutate(
      { ...place, ...outcome },
      {
        // On failure the exercise is not changed here; the user gets a message and can press
        // again.
        onError: (error) =>
          enqueueSnackbar(
            textOf(error, t('errors.updateFailed', 'Failed to update exercise status')),
            { variant: 'error' },
          ),
      },
    )
  // Each text is used twice, as the tooltip and as the accessible name of a button that shows only
  // an icon.
  const [complete, skip] = [
    t('plan.complete', 'Complete'),
    t('plan.skipTooltip', 'Skip this exercise'),
  ]
  // The spans around the buttons are needed because a disabled button fires no pointer events, and
  // the tooltip has to listen on something that does.
  return (
    <Stack direction="row">
      <Tooltip title={complete}>
        <span>
          <IconButton
            color="success"
            aria-label={complete}
            disabled={isPending}
            onClick={() => settle({ status: 'completed' })}
          >
            <Check />
          </IconButton>
        </span>
      </Tooltip>
      <Tooltip title={skip}>
        <span>
          <IconButton
            aria-label={skip}
            aria-haspopup="menu"
            disabled={isPending}
            onClick={(event) => setAnchor(event.currentTarget)}
          >
            <SkipNext />
          </IconButton>
        </span>
      </Tooltip>
      <Menu
        anchorEl={anchor}
        open={!!anchor}
        onClose={() => setAnchor(null)}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
        transformOrigin={{ vertical: 'top', horizontal: 'right' }}
      >
        {skipReasons.map((skipReason) => (
          <MenuItem
            key={skipReason}
            onClick={() => {
              // Closes the menu at once, without waiting for the request.
              setAnchor(null)
              settle({ status: 'skipped', skipReason })
            }}
          >
            {t(`plan.skipReasons.${skipReason}`)}
          </MenuItem>
        ))}
      </Menu>
    </Stack>
  )
}
