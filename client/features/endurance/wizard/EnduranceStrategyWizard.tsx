/*
 * Holds the data of one race while it is entered step by step, and saves it after the review. One
 * step is mounted at a time, so local state of a step is lost on leaving it and `formData` is what
 * carries over. Steps hand in partial changes through `updateFormData` and then call `onNext` or
 * `onBack`. The review step triggers `submit`, which passes the id of the saved race to
 * `onSubmitSuccess`.
 */
import { useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useFailureText } from '@/client/ui/loading/failureText'
import { useSingleFlight } from '@/client/ui/forms/useSingleFlight'
import { WizardSteps } from '@/client/ui/forms/WizardSteps'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { EnduranceBasicInfoStep } from './EnduranceBasicInfoStep'
import { EnduranceReviewStep } from './EnduranceReviewStep'
import { EnduranceRiderStep } from './EnduranceRiderStep'
import { PitStopStrategyStep } from './PitStopStrategyStep'
import { raceSaver } from './raceSaver'
import { type EnduranceWizardData, newRace } from './wizardData'

type Props = {
  /** The race to edit; undefined for a new one. */
  raceId?: string
  initialData?: EnduranceWizardData
  onSubmitSuccess: (raceId: string) => void
  onCancel: () => void
}

/** Wizard in four steps: race, riders, pit stops, review. */
export function EnduranceStrategyWizard({ raceId, initialData, ...on }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const textOf = useFailureText()
  const once = useSingleFlight()
  const [step, setStep] = useState(0)
  // Kept in state so that the object stays the same across renders. The check for unsaved changes
  // compares by identity, and calling `newRace()` on each render would break it.
  const [opening] = useState(() => initialData ?? newRace())
  const [formData, setFormData] = useState(opening)
  // Created once per mount, so a later change of `raceId` or `initialData` has no effect; another
  // race needs a new mount.
  const [save] = useState(() => raceSaver(raceId, initialData))
  const { mutateAsync, isPending, error, reset } = useMutation({ mutationFn: save })
  useUnsavedChanges(formData !== opening, isPending) // each step registers its own unconfirmed input

  const failed = raceId
    ? t('errors.updateRaceFailed', 'Failed to update race strategy')
    : t('errors.createRaceFailed', 'Failed to create race strategy')
  // A failed save rejects `mutateAsync`, which skips `onSubmitSuccess` and leaves the user on the
  // review step. The catch keeps the rejection from going unhandled.
  const submit = () =>
    once(async () => on.onSubmitSuccess(await mutateAsync(formData))).catch(() => {
      // the error is shown in the alert
    })
  function go(to: number) {
    // Clears the error of an earlier save, which would otherwise still show on returning to the
    // review.
    reset()
    setStep(to)
  }
  const props = {
    formData,
    // Merges into the latest state, not the rendered one, so several updates in one event add up.
    // The merge is shallow: a changed `strategy` or `riders` must be passed whole.
    updateFormData: (changes: Partial<EnduranceWizardData>) =>
      setFormData((before) => ({ ...before, ...changes })),
    onNext: () => go(step + 1),
    onBack: () => go(step - 1),
  }
  return (
    <>
      <WizardSteps
        activeStep={step}
        steps={[
          t('createRace.basicInfo', 'Basic Information'),
          t('riderManagement.title', 'Rider Management'),
          t('pitStopStrategy.title', 'Pit Stop Strategy'),
          t('createRace.reviewApprove', 'Review & Approve'),
        ]}
      />
      {step === 0 && <EnduranceBasicInfoStep {...props} onCancel={on.onCancel} />}
      {step === 1 && <EnduranceRiderStep {...props} />}
      {step === 2 && <PitStopStrategyStep {...props} />}
      {step === 3 && (
        <EnduranceReviewStep
          {...props}
          onSubmit={() => void submit()}
          loading={isPending}
          isEdit={!!raceId}
        >
          <ErrorAlert error={error && textOf(error, failed)} sx={{ mt: 2 }} />
        </EnduranceReviewStep>
      )}
    </>
  )
}
