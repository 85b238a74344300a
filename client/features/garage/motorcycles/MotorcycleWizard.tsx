/*
 * Leads through the creation of a motorcycle one step at a time. The outer component waits for the
 * settings, and the inner one then holds the fields, the current step and the error for all steps,
 * which only display them and report changes. Moving on is possible once faultIn finds nothing
 * wrong with the current step; the last step sends the collected fields as one draft. Because the
 * fields live above the steps, going back loses nothing that was typed.
 */
import { Alert, Card } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { useLeaveForm } from '@/client/ui/screen/returnPath'
import { idempotentCreator } from '@/client/ui/forms/idempotentCreator'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { useCreateForTeam } from '@/client/ui/forms/useCreateForTeam'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import { WizardNavigation } from '@/client/ui/forms/WizardNavigation'
import { WizardSteps } from '@/client/ui/forms/WizardSteps'
import type { Motorcycle, MotorcycleDraft } from '@/contract/motorcycles'
import type { DistanceUnit } from '@/contract/settings'
import { motorcyclesService } from '../motorcyclesService'
import { type MotorcycleFields, toFields } from './motorcycleFields'
import { useMotorcycleLabels } from './motorcycleLabels'
import { faultIn, toWizardDraft } from './wizardDraft'
import { MotorcycleDetailsStep } from './MotorcycleDetailsStep'
import { MotorcycleIdentityStep } from './MotorcycleIdentityStep'
import { MotorcycleSpecsStep } from './MotorcycleSpecsStep'

/** Adds a motorcycle in three steps. Only the first has required fields. */
export default function MotorcycleWizard() {
  const { t } = useTranslation('motorcycles')
  // The inner wizard builds its initial fields from the unit once, so it must not mount while the
  // settings are pending. If they fail to load, data is undefined and km is used, which keeps the
  // wizard usable.
  const settings = useUserSettings()
  return (
    <div className="motorcycle-wizard-container">
      <PageHeader title={t('wizard.pageTitle', 'Add Motorcycle')} />
      {settings.isPending ? (
        <LoadingState />
      ) : (
        <Wizard unit={settings.data?.distanceUnit ?? 'km'} />
      )}
    </div>
  )
}

/**
 * The position in this array is the step number that faultIn receives, and the labels given to
 * WizardSteps follow the same order. Change all three together.
 */
const steps = [MotorcycleIdentityStep, MotorcycleSpecsStep, MotorcycleDetailsStep]

function Wizard({ unit }: { unit: DistanceUnit }) {
  const { t } = useTranslation('motorcycles')
  const leave = useLeaveForm('/motorcycles')
  // The initializer makes one creator for the life of the wizard. A second submit after a failure
  // therefore goes through the same creator as the first, which a new one per render would
  // prevent.
  const [send] = useState(() => idempotentCreator<MotorcycleDraft, Motorcycle>())
  // The replaced create must come after the spread, or the service's own would overwrite it.
  const service = { ...motorcyclesService, create: useCreateForTeam(motorcyclesService.create) }
  const create = useMutation({ mutationFn: (draft: MotorcycleDraft) => send(service, draft) })
  const textOf = useFailureText()
  const [step, setStep] = useState(0)
  const [error, setError] = useState('')
  // Kept as the very object the fields start with, for the comparison by reference below. Each
  // change builds a new object, so typing a letter and deleting it again still counts as unsaved.
  const [empty] = useState(() => toFields(undefined, unit))
  // Changes are laid over the fields of the current render, so a step has to report everything
  // that one event changes in a single onChange call.
  const [fields, setFields] = useState(empty)
  useUnsavedChanges(fields !== empty, create.isPending)
  // The assertion holds while step stays from 0 to 2.
  const Step = steps[step]!

  const { messages: wrong } = useMotorcycleLabels(unit)
  // Keyed by what faultIn returns; a new kind of fault needs its text here.
  const messages = {
    make: t('validation.makeRequired', 'Motorcycle make is required'),
    model: t('validation.modelRequired', 'Motorcycle model is required'),
    interval: t('validation.oilIntervalRequired', 'Oil change interval is required'),
    year: wrong.whole,
    odometer: wrong.odometer,
  }
  // A fault keeps the step and shows its text; for "make" that is the message about the missing
  // make. Without one, the old error is cleared and the step goes up by one.
  function next() {
    const fault = faultIn(step, fields)
    setError(fault ? messages[fault] : '')
    if (!fault) setStep(step + 1)
  }
  // Does not call faultIn, as the steps before the last were checked on the way by next. On
  // failure the wizard stays open with its fields, so the user can submit again.
  function submit() {
    setError('')
    create.mutate(toWizardDraft(fields, unit), {
      onSuccess: leave,
      onError: (failure) =>
        setError(textOf(failure, t('createFailed', 'Failed to create motorcycle'))),
    })
  }

  return (
    <>
      <WizardSteps
        activeStep={step}
        steps={[
          t('wizard.step1.label', 'Bike Identity'),
          t('wizard.step2.label', 'Specs & Maintenance'),
          t('wizard.step3.label', 'Optional Details'),
        ]}
      />
      <Card sx={{ px: { xs: 2, sm: 3 }, py: 2.5 }}>
        {error && (
          <Alert severity="error" onClose={() => setError('')} sx={{ mb: 2 }}>
            {error}
          </Alert>
        )}
        <Step
          {...{ fields, error, unit }}
          onChange={(changes: Partial<MotorcycleFields>) => setFields({ ...fields, ...changes })}
        />
        <WizardNavigation
          activeStep={step}
          totalSteps={steps.length}
          onBack={() => {
            // The error belongs to the step being left. If it stayed, the previous step would show
            // it as its own.
            setError('')
            setStep(step - 1)
          }}
          onNext={next}
          onSubmit={submit}
          isSubmitting={create.isPending}
          submitLabel={t('common:button.addMotorcycle', 'Add Motorcycle')}
        />
      </Card>
    </>
  )
}
