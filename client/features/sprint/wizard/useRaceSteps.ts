/*
 * Runs the wizard for a new sprint race: it holds the form, the riders and the current step,
 * checks a step before moving on and saves everything at the end. Steps 0 and 1 are form fields
 * checked by the schema; step 2 is the list of riders, which lives outside the form and has its
 * own rule. Submitting checks all three again before the saver gets the race and the drafts. A
 * failed save stays in the mutation's error and is returned as text.
 */
import { zodResolver } from '@hookform/resolvers/zod'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'
import { useSingleFlight } from '@/client/ui/forms/useSingleFlight'
import { useRevalidation } from '@/client/ui/forms/useRevalidation'
import { useDirtyCheck, useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { type RaceFields, stepFields, toRaceDraft, toRaceFields } from './raceFields'
import type { SprintRiderAssignment } from './riderAssignment'
import { sprintSaver } from './sprintSaver'
import { useRaceSchema } from './useRaceSchema'

/** State, validation and saving of the wizard. */
export function useRaceSteps(teamId: string, onSubmitSuccess: () => void) {
  const { t } = useTranslation('sprintRaces')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const once = useSingleFlight()
  const [step, setStep] = useState(0)
  const [riders, setRiders] = useState<SprintRiderAssignment[]>([])
  // Holds back the complaint about riders until their step has been checked, so an empty list
  // isn't reported at once.
  const [isChecked, setChecked] = useState(false)
  const form = useForm<RaceFields>({
    defaultValues: toRaceFields(),
    resolver: zodResolver(useRaceSchema()),
  })
  useRevalidation(form)
  // Keeps one saver for the life of the wizard. It remembers what has been stored, so a new one
  // per render would lose the progress that a retry builds on.
  const [save] = useState(sprintSaver)
  const { mutateAsync, isPending, error, reset } = useMutation({
    mutationFn: () => {
      // Hands over the draft objects themselves, as copies would look like other riders to the
      // saver.
      const drafts = riders.map(({ draft }) => draft)
      return save({ ...toRaceDraft(form.getValues()), teamId }, drafts)
    },
    meta: { isEntry: true },
  })

  const { isChanged } = useDirtyCheck(form)
  // Riders are not form fields, so the dirty check can't see them and they are tested separately.
  useUnsavedChanges(() => riders.length > 0 || isChanged(), isPending)

  // Undefined means the riders are fine. It is worked out on each render, so the complaint follows
  // changes to the list.
  const missingRider =
    riders.length === 0
      ? t('validation.atLeastOneRider', 'At least one rider must be assigned')
      : riders.some(({ draft }) => draft.isMainRider)
        ? undefined
        : t('validation.oneMainRiderRequired', 'At least one rider must be marked as main rider')

  /** Goes back from the review to a step and shows its errors. */
  function review(at: number) {
    // Clears the error of a failed save, which would otherwise still show after the move.
    reset()
    setStep(at)
  }
  // Unlike review, forgets earlier complaints first, so the step starts without errors.
  function open(at: number) {
    form.clearErrors()
    setChecked(false)
    review(at)
  }
  async function isFine(at: number) {
    // Only steps 0 and 1 have entries; for step 2 this is undefined and the rule for riders
    // decides.
    const names = stepFields[at]
    if (names) return form.trigger(names)
    setChecked(true)
    return !missingRider
  }
  async function next() {
    if (await isFine(step)) open(step + 1)
  }
  async function create() {
    // Stops at the first step that fails, so the complaint about riders is only switched on here
    // once both form steps pass.
    if (!((await isFine(0)) && (await isFine(1)) && (await isFine(2)))) {
      const text = t('wizard.errors.validationFailed', 'Please correct the highlighted fields.')
      enqueueSnackbar(text, { variant: 'error' })
      return
    }
    // Rejects when saving fails, which skips the success message and onSubmitSuccess.
    await mutateAsync()
    const text = t('wizard.success.created', 'Sprint race strategy created successfully')
    enqueueSnackbar(text, { variant: 'success' })
    onSubmitSuccess()
  }
  const submit = () =>
    once(create).catch(() => {
      // the error is shown in the alert
    })

  const failed = t('wizard.errors.submitFailed', 'Failed to save the sprint race strategy')
  return {
    form,
    step,
    riders,
    setRiders,
    complaint: isChecked ? missingRider : undefined,
    open,
    review,
    next,
    submit,
    isPending,
    failure: error && textOf(error, failed),
  }
}
