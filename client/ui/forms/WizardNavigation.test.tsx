/*
 * Renders the buttons of a wizard for several states and compares their texts, in the order of the
 * page.
 */
import { expect, test } from 'vitest'
import { openPart } from '@/test/openPart'
import { WizardNavigation } from './WizardNavigation'

const nothing = () => {}
/**
 * With 4 steps, `activeStep: 3` is the last one, where a plain `showSkip` no longer offers "Skip".
 */
const wizard = { totalSteps: 4, onBack: nothing, onNext: nothing, onSubmit: nothing }

test.each([
  [{ activeStep: 0 }, ['Skip', 'Next']], // "Back" is hidden but keeps its space
  [{ activeStep: 2 }, ['Back', 'Skip', 'Next']],
  [{ activeStep: 3 }, ['Back', 'Create Session']],
  [{ activeStep: 3, submitLabel: 'Save race' }, ['Back', 'Save race']],
  [{ activeStep: 3, isSubmitting: true }, ['Back', 'Saving...']],
])('%j offers %j', async (state, labels) => {
  const page = await openPart(<WizardNavigation {...wizard} {...state} showSkip onSkip={nothing} />)
  const buttons = page.getByRole('button').elements()
  expect(buttons.map((button) => button.textContent)).toEqual(labels)
})
