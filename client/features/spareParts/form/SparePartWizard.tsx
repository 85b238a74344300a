/*
 * Runs the spare part form as a wizard over one shared form object. A single step is mounted at a
 * time, and the steps reach the form through FormProvider. Going forward with Next validates the
 * fields of the current step, while finishing validates them all, then either submits or returns
 * to the first step with an error. The lists in stepFields tie the step numbers to the field
 * names, so their order has to match the order in which the steps are rendered.
 */
import { Card } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { FormProvider } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useCreateForTeam } from '@/client/ui/forms/useCreateForTeam'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { WizardNavigation } from '@/client/ui/forms/WizardNavigation'
import { WizardSteps } from '@/client/ui/forms/WizardSteps'
import type { SparePart } from '@/contract/spareParts'
import { sparePartsService } from '../sparePartsService'
import { sparePartFormSchema, stepFields, toDraft, toFields } from './partFields'
import { DetailsStep } from './DetailsStep'
import { EssentialStep } from './EssentialStep'
import { FinancialStep } from './FinancialStep'

type Props = {
  initialData?: SparePart
  /** The rider in whose inventory a mechanic adds the part. */
  riderId?: string
  /** The currency of the price fields. */
  currency: string
  onSuccess: () => void
  onCancel: () => void
}

/** The form in three steps. Only the first has required fields. */
export function SparePartWizard({ initialData, currency, ...props }: Props) {
  const { t } = useTranslation('spare-parts')
  const { enqueueSnackbar } = useSnackbar()
  const [step, setStep] = useState(0)
  // The initializer runs once per mount, so the starting values stay the same even if initialData
  // or currency changes later.
  const [fields] = useState(() => toFields(initialData, currency))
  const create = useCreateForTeam(sparePartsService.create)
  // The create of the team hook has to come after the spread, or the plain one of the service
  // would replace it. The record decides the success message: with one it is an update, without
  // one a creation.
  const form = useRecordForm({
    schema: sparePartFormSchema(t),
    record: initialData,
    fields,
    toDraft,
    service: { ...sparePartsService, create },
    saved: initialData
      ? t('form.snackbar.updateSuccess', 'Spare part updated successfully')
      : t('form.snackbar.createSuccess', 'Spare part created successfully'),
    failed: t('form.snackbar.error', 'Failed to save spare part'),
    onSaved: props.onSuccess,
  })

  const complain = () =>
    enqueueSnackbar(t('wizard.validation.fixErrors', 'Please fix errors before continuing'), {
      variant: 'error',
    })
  async function next() {
    // Both calls of a quick double click come from the same render and set the same number, so no
    // step is jumped over.
    if (await form.trigger(stepFields[step], { shouldFocus: true })) setStep(step + 1)
    else complain()
  }
  async function finish() {
    // Skip and the step headers move on without validation, so errors may remain in any step and
    // the whole form is checked here.
    if (await form.trigger()) return form.submit()
    // Finds the first step with an invalid field: errors in quantity and unitCost lead to step 0.
    // A field that can fail has to be listed in stepFields, otherwise findIndex gives -1 and no
    // step is shown.
    setStep(stepFields.findIndex((names) => names.some((name) => form.getFieldState(name).invalid)))
    complain()
  }

  const optional = t('wizard.optional', 'Optional')
  const isLast = step === stepFields.length - 1
  return (
    <FormProvider {...form}>
      <WizardSteps
        activeStep={step}
        onStep={setStep}
        steps={[
          t('wizard.steps.essential', 'Essential Info'),
          { label: t('wizard.steps.details', 'Part Details'), caption: optional },
          { label: t('wizard.steps.financial', 'Financial & Tracking'), caption: optional },
        ]}
      />
      <Card
        component="form"
        noValidate
        onSubmit={(event) => {
          event.preventDefault()
          // Submitting the form, for example with Enter, acts like Next until the last step, so it
          // cannot save early.
          void (isLast ? finish() : next())
        }}
        sx={{ px: { xs: 2, sm: 3 }, py: 2.5 }}
      >
        {step === 0 && <EssentialStep riderId={props.riderId} stored={initialData?.motorcycle} />}
        {step === 1 && <DetailsStep storedStatus={initialData?.status} />}
        {step === 2 && <FinancialStep currency={currency} />}
        <ErrorAlert error={form.failure} sx={{ mt: 2 }} />
        <WizardNavigation
          activeStep={step}
          totalSteps={stepFields.length}
          onBack={() => setStep(step - 1)}
          onNext={() => void next()}
          onSubmit={() => void finish()}
          onSkip={() => void (isLast ? finish() : setStep(step + 1))}
          showSkip={step > 0 && 'always'}
          onCancel={props.onCancel}
          isSubmitting={form.isSaving}
          submitLabel={t('wizard.buttons.finish', 'Finish')}
        />
      </Card>
    </FormProvider>
  )
}
