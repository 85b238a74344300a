/*
 * Leads through four steps that share one form. Only the current step is rendered, while the form
 * and the lap import live here, above the steps, and so outlast each of them. `next` validates the
 * fields of the current step; `submit` validates the whole form and, on a fault, goes to the first
 * step that has one. A file with several sessions is handled in a dialog.
 */
import { Card } from '@mui/material'
import { useState } from 'react'
import { FormProvider } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { WizardNavigation } from '@/client/ui/forms/WizardNavigation'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { WizardSteps } from '@/client/ui/forms/WizardSteps'
import type { Choices } from '../choices'
import { MultiSessionDialog } from '../form/MultiSessionDialog'
import { EquipmentFields, TrackAndTimeFields } from '../form/TrackAndEquipmentFields'
import { pressureFields, type SessionFields } from '../form/sessionFields'
import { useLapImport } from '../form/useLapImport'
import { type SessionFormOptions, useSessionForm } from '../form/useSessionForm'
import { LapTimesStep } from './LapTimesStep'
import { OptionalDetailsStep } from './OptionalDetailsStep'

/** The fields to validate in each step. */
const stepFields: (keyof SessionFields)[][] = [
  ['trackId', 'date', 'type'],
  ['setupId'],
  ['timedLaps', 'bestLap'],
  ['airTemperature', ...pressureFields],
]
/**
 * Counted from 0, like `step` and the rows of `stepFields`.
 */
const lapStep = 2
/**
 * Gives -1 for a field that is in no step: `setupId` gives 1, a missing name -1.
 */
const stepOf = (field = '') => stepFields.findIndex((names) => names.some((name) => name === field))

type Props = SessionFormOptions & { choices: Choices }

export function SessionWizardForm({ choices, ...options }: Props) {
  const { t } = useTranslation('sessions')
  const form = useSessionForm(options)
  // Opens at the step that holds `detourField`; without such a field, -1 becomes 0, the first
  // step.
  const [step, setStep] = useState(() => Math.max(0, stepOf(form.detourField)))
  // Relies on a validation that has just marked the invalid fields. With `setupId` and `bestLap`
  // both invalid it goes to step 1, the earlier one. Each validated field must be listed in
  // `stepFields`, or its step cannot be found.
  const goToFault = () =>
    setStep(stepFields.findIndex((names) => names.some((name) => form.getFieldState(name).invalid)))
  // The import gets the same jump, so its own saving can lead to a faulty field, too.
  const lapImport = useLapImport({ form, onSaved: options.onSaved, onFault: goToFault })
  const { file, several } = lapImport

  async function next() {
    // An invalid field keeps the user on this step and gets the focus.
    if (await form.trigger(stepFields[step], { shouldFocus: true })) setStep(step + 1)
  }
  // Checks all fields again, because skipping and the step bar change the step without validation.
  async function submit() {
    if (await form.trigger()) await form.submit()
    else goToFault()
  }

  return (
    <FormProvider {...form}>
      <ErrorAlert error={form.failure} sx={{ mb: 2 }} />
      <WizardSteps
        activeStep={step}
        onStep={setStep}
        steps={[
          t('wizard.step1.label', 'Track Day'),
          t('wizard.step2.label', 'Bike & Setup'),
          t('wizard.step3.label', 'Lap Times'),
          t('wizard.step4.label', 'Optional'),
        ]}
      />
      <Card sx={{ px: { xs: 2, sm: 3 }, py: 2.5 }}>
        {step === 0 && (
          <WizardStep
            title={t('wizard.step1.title', 'Track Day Basics')}
            description={t(
              'wizard.step1.description',
              'Start with the essential information about your track session',
            )}
          >
            <TrackAndTimeFields choices={choices} />
          </WizardStep>
        )}
        {step === 1 && (
          <WizardStep
            title={t('wizard.step2.title', 'Bike & Setup')}
            description={t(
              'wizard.step2.description',
              'Select your motorcycle setup and tires (optional)',
            )}
          >
            <EquipmentFields choices={choices} />
          </WizardStep>
        )}
        {step === lapStep && <LapTimesStep lapImport={lapImport} />}
        {step === 3 && <OptionalDetailsStep reader={form.reader} />}
        <WizardNavigation
          activeStep={step}
          totalSteps={stepFields.length}
          onBack={() => setStep(step - 1)}
          onNext={() => void next()}
          onSubmit={() => void submit()}
          showSkip={step === lapStep}
          onSkip={() => setStep(step + 1)}
          isNextDisabled={file.isReading}
          isSubmitting={form.isSaving || several.isSaving}
        />
      </Card>
      {several.isOpen && file.detected && (
        <MultiSessionDialog several={several} detected={file.detected} leftOut={file.leftOut} />
      )}
    </FormProvider>
  )
}
