/*
 * Renders the row of buttons that moves a wizard on, back or out. It keeps no state: the step
 * number and the flags come in as props, and each click is handed to a callback of the wizard. The
 * buttons are built first and then put in an order that depends on the width of the screen.
 */
import ArrowBack from '@mui/icons-material/ArrowBack'
import ArrowForward from '@mui/icons-material/ArrowForward'
import Check from '@mui/icons-material/Check'
import { Button, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useIsPhone } from '../theme/breakpoints'

type Props = {
  /** Counted from 0. */
  activeStep: number
  totalSteps: number
  onBack: () => void
  onNext: () => void
  onSubmit: () => void
  onSkip?: () => void
  /** Closes the wizard. */
  onCancel?: () => void
  isSubmitting?: boolean
  /**
   * Affects "Next" only: the button of the last step ignores it.
   */
  isNextDisabled?: boolean
  /** "always": also on the last step, where skipping saves. */
  showSkip?: boolean | 'always'
  submitLabel?: string
}

/** The buttons below a wizard's step. The state is in the wizard itself. */
export function WizardNavigation({
  isSubmitting = false,
  isNextDisabled = false,
  ...props
}: Props) {
  const { t } = useTranslation('common')
  const isPhone = useIsPhone()
  const isFirst = props.activeStep === 0
  // With 4 steps this is step 3. In a wizard of a single step, `isFirst` is true as well, so there
  // is a submit button and no visible "Back".
  const isLast = props.activeStep === props.totalSteps - 1

  const back = (
    <Button
      key="back"
      size="large"
      startIcon={<ArrowBack />}
      onClick={props.onBack}
      disabled={isFirst || isSubmitting}
      sx={isFirst ? { visibility: 'hidden' } : undefined}
    >
      {t('button.back', 'Back')}
    </Button>
  )
  const cancel = props.onCancel && (
    <Button
      key="cancel"
      size="large"
      variant="outlined"
      onClick={props.onCancel}
      disabled={isSubmitting}
    >
      {t('button.cancel', 'Cancel')}
    </Button>
  )
  // Needs both `showSkip` and `onSkip`, otherwise nothing is rendered.
  const skip = props.showSkip && props.onSkip && (!isLast || props.showSkip === 'always') && (
    <Button
      key="skip"
      size="large"
      onClick={props.onSkip}
      disabled={isSubmitting}
      sx={{ color: 'text.secondary' }}
    >
      {t('button.skip', 'Skip')}
    </Button>
  )
  // The different keys make React replace the button on the last step, so the focus does not move
  // from "Next" to a button that saves.
  const forward = isLast ? (
    <Button
      key="submit"
      size="large"
      variant="contained"
      startIcon={!isSubmitting && <Check />}
      onClick={props.onSubmit}
      disabled={isSubmitting}
    >
      {isSubmitting
        ? t('button.saving', 'Saving...')
        : (props.submitLabel ?? t('button.createSession', 'Create Session'))}
    </Button>
  ) : (
    <Button
      key="next"
      size="large"
      variant="contained"
      endIcon={<ArrowForward />}
      onClick={props.onNext}
      disabled={isNextDisabled || isSubmitting}
    >
      {t('button.next', 'Next')}
    </Button>
  )

  // Phones show the main button on top and drop the hidden "Back", which would leave an empty row.
  // Entries that are false or undefined render nothing.
  return (
    <Stack direction={isPhone ? 'column' : 'row'} sx={bar}>
      {isPhone
        ? [forward, !isFirst && back, skip, cancel]
        : [back, <Gap key="gap" />, skip, cancel, forward]}
    </Stack>
  )
}

/**
 * Takes the free width, which keeps "Back" at the left and the other buttons at the right.
 */
const Gap = () => <span style={{ flexGrow: 1 }} />

const bar = { gap: { xs: 1, sm: 2 }, mt: 3, pt: 2, borderTop: 1, borderColor: 'divider' }
