/*
 * Draws the steps of a wizard as an ordered list of circles and labels, joined by lines. There is
 * no state: comparing each index with `activeStep` decides whether a step is done, current or
 * still to come, and `StepMark` turns that into a mark and colours. Only steps that are done can
 * become buttons, so users can go back but not jump ahead.
 */
import { Box, ButtonBase, Typography } from '@mui/material'
import { phone } from '../theme/breakpoints'

type Step = { label: string; caption?: string }
type Props = {
  /**
   * A plain string is short for a step without a caption.
   */
  steps: readonly (string | Step)[]
  /** Counted from 0. */
  activeStep: number
  /** Called when a completed step is clicked. Without it, steps are not clickable. */
  onStep?: (step: number) => void
}

/** The progress of a wizard: its steps as numbered circles. */
export const WizardSteps = ({ steps, activeStep, onStep }: Props) => (
  <Box component="ol" sx={line}>
    {steps.map((step, index) => {
      // With `activeStep` 2 of 4 steps, 0 and 1 are done, 2 is current and 3 is upcoming. If
      // `activeStep` equals the number of steps, all are done and none is current.
      const isDone = index < activeStep
      const isCurrent = index === activeStep
      const mark = <StepMark step={step} number={index + 1} {...{ isDone, isCurrent }} />
      return (
        <li key={index} aria-current={isCurrent ? 'step' : undefined}>
          {onStep && isDone ? (
            <ButtonBase onClick={() => onStep(index)} sx={back}>
              {mark}
            </ButtonBase>
          ) : (
            mark
          )}
        </li>
      )
    })}
  </Box>
)

/** The lines between the steps fill the remaining width. */
const line = {
  display: 'flex',
  gap: 1,
  m: 0,
  mb: 2,
  p: 0,
  listStyle: 'none',
  '& > li': { display: 'flex', alignItems: 'center', gap: 1 },
  '& > li:not(:last-child)': {
    flexGrow: 1,
    '&::after': { content: '""', flexGrow: 1, minWidth: 8, height: 2, bgcolor: 'primary.light' },
  },
}

/**
 * On phones the button is at least 44px high for fingers. The margins of -9px take off 18px again,
 * which leaves the 26px of the circle, so a clickable step does not make the row higher.
 */
const back = { borderRadius: 4, [phone]: { minWidth: 44, minHeight: 44, my: '-9px' } }

type MarkProps = { step: string | Step; number: number; isDone: boolean; isCurrent: boolean }

function StepMark({ step, number, isDone, isCurrent }: MarkProps) {
  const { label, caption }: Step = typeof step === 'string' ? { label: step } : step
  // At most one of the two flags is true, and a step with neither is upcoming.
  const colours = isDone ? done : isCurrent ? current : upcoming
  return (
    <Box component="span" sx={{ display: 'flex', alignItems: 'center', gap: 1, textAlign: 'left' }}>
      <Box component="span" sx={{ ...circle, ...colours }}>
        {isDone ? '✓' : number}
      </Box>
      <Box component="span" sx={isCurrent ? undefined : visuallyHiddenOnPhones}>
        <Typography
          component="span"
          variant="subtitle1"
          sx={{ display: 'block', color: isCurrent ? 'primary.dark' : 'text.secondary' }}
        >
          {label}
        </Typography>
        {caption && (
          <Typography component="span" variant="caption" color="textSecondary">
            {caption}
          </Typography>
        )}
      </Box>
    </Box>
  )
}

/** On phones only the current step's name is visible, the others are for screen readers. */
const visuallyHiddenOnPhones = {
  [phone]: {
    position: 'absolute',
    width: '1px',
    height: '1px',
    overflow: 'hidden',
    clipPath: 'inset(50%)',
  },
}
/**
 * Without `flexShrink: 0`, a long label could squeeze the circle into an oval.
 */
const circle = {
  display: 'grid',
  placeItems: 'center',
  flexShrink: 0,
  width: 26,
  height: 26,
  borderRadius: '50%',
  fontSize: '0.8125rem',
  fontWeight: 600,
}
/**
 * These three are spread after `circle` and add only the colours of a state.
 */
const done = { bgcolor: 'success.main', color: '#fff' }
const current = { bgcolor: 'primary.main', color: '#fff' }
const upcoming = { bgcolor: 'primary.light', color: 'text.secondary' }
