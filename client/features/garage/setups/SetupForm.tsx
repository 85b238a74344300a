/*
 * Creates or edits a setup, for riders with their own motorcycles and for mechanics with shared
 * ones. Whether sharedMotorcycles is passed decides between the two, and even an empty list counts
 * as the mechanic's case. The chosen id in the form is resolved to a motorcycle, which the
 * suspension and brakes panels need to show its built-in parts. Validation, saving and the success
 * message run through useRecordForm.
 */
import { useEffect } from 'react'
import { useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { Loaded } from '@/client/ui/loading/Loaded'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { TextField } from '@/client/ui/forms/TextField'
import { useCreateForTeam } from '@/client/ui/forms/useCreateForTeam'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { Setup } from '@/contract/setups'
import type { SharedMotorcycle } from '@/contract/sharing'
import { useMotorcycles } from '../motorcyclesService'
import { setupService } from '../setupService'
import { MotorcyclePicker } from './MotorcyclePicker'
import { setupSchema, toDraft, toFields } from './setupFields'
import {
  BrakesPanel,
  GearingPanel,
  GeometryPanel,
  MiscellaneousPanel,
  NotesPanel,
  SuspensionPanel,
} from './SetupFormPanels'

type Props = {
  /** The setup to edit, freshly loaded; undefined for a new one. */
  setup?: Setup
  /** Motorcycles that riders share with a mechanic, to choose from. */
  sharedMotorcycles?: SharedMotorcycle[]
  /**
   * The stored record is optional, so receivers have to cope with a save that hands over nothing.
   */
  onSaved: (stored?: Setup) => void
  onCancel: () => void
}

export function SetupForm({ setup, sharedMotorcycles, onSaved, onCancel }: Props) {
  const { t } = useTranslation('setups')
  const own = useMotorcycles(false, !sharedMotorcycles)
  // the owner of the motorcycle becomes the owner of the setup: without one, a mechanic would
  // create it in their own garage
  const needsMotorcycle = !!sharedMotorcycles?.length && (!setup || !!setup.motorcycleId)
  // The wrapped create must come after the spread, or the plain one from setupService would win.
  // An existing setup without a motorcycle can be saved without one, since needsMotorcycle is then
  // false.
  const form = useRecordForm({
    schema: setupSchema(useMessages(!!sharedMotorcycles), needsMotorcycle),
    record: setup,
    fields: toFields(setup),
    toDraft,
    service: { ...setupService, create: useCreateForTeam(setupService.create) },
    saved: setup
      ? t('form.snackbar.updateSuccess', 'Setup updated successfully!')
      : t('form.snackbar.createSuccess', 'Setup created successfully!'),
    onSaved,
  })
  // The id of the rider's sole motorcycle, for a new setup only. It stays undefined while the list
  // is loading, with two or more motorcycles, and for mechanics, who have to choose for
  // themselves.
  const only = !setup && !sharedMotorcycles && own.data?.length === 1 ? own.data[0]!.id : undefined
  const { getValues, resetField } = form
  useEffect(() => {
    // Runs again once the list has arrived, but leaves a choice alone that is already made.
    // Setting it as the default value rather than as an edit keeps the untouched form from
    // counting as changed.
    if (only && !getValues('motorcycleId')) resetField('motorcycleId', { defaultValue: only })
  }, [only, getValues, resetField])
  const motorcycleId = useWatch({ control: form.control, name: 'motorcycleId' })
  // The setup's own motorcycle comes first because it may be absent from both lists, for example
  // when archived. Without a match the result is undefined, and the panels leave out the built-in
  // parts.
  const motorcycle =
    setup?.motorcycle?.id === motorcycleId
      ? setup.motorcycle
      : (sharedMotorcycles ?? own.data ?? []).find(({ id }) => id === motorcycleId)

  const stored = setup?.motorcycle // included in the options although it may be archived
  // Undefined while the own list has no data, which leaves offered undefined as well. With own
  // motorcycles A and B and a stored C, every comparison differs and A, B, C are offered; with a
  // stored B the list stays as it is.
  const isMissing = stored && own.data?.every(({ id }) => id !== stored.id)
  const offered = isMissing ? [...own.data!, stored] : own.data

  // Riders can't save while their motorcycles are loading. If that load fails with no earlier
  // data, the error takes the place of the picker and the other fields remain.
  return (
    <RecordForm
      form={form}
      saveLabel={
        setup ? t('form.button.update', 'Update Setup') : t('form.button.create', 'Create Setup')
      }
      isDisabled={!sharedMotorcycles && own.isPending}
      onCancel={onCancel}
    >
      <FormSection spacing={2}>
        <FormField size={sharedMotorcycles?.length ? 'full' : 'half'}>
          <TextField
            label={t('form.label.setupName', 'Setup Name')}
            required
            error={form.formState.errors.name?.message}
            {...form.register('name')}
          />
        </FormField>
        {own.isError && !own.data ? (
          <FormField size="half">
            <Loaded reads={own}>{() => null}</Loaded>
          </FormField>
        ) : (
          <MotorcyclePicker own={offered} shared={sharedMotorcycles} chosen={motorcycle} />
        )}
      </FormSection>
      <SuspensionPanel motorcycle={motorcycle} />
      <GearingPanel />
      <GeometryPanel />
      <BrakesPanel motorcycle={motorcycle} />
      <MiscellaneousPanel />
      <NotesPanel />
    </RecordForm>
  )
}

function useMessages(isForMechanic: boolean) {
  const { t } = useTranslation('setups')
  // Texts for the schema, built in the component because they depend on the current language. The
  // motorcycle message differs because a mechanic has to select one.
  return {
    name: t('form.validation.nameRequired', 'Name is required'),
    motorcycle: isForMechanic
      ? t('form.validation.motorcycleRequired', 'Motorcycle selection is required')
      : t('form.validation.motorcycleIdInvalid', 'Invalid Motorcycle ID format'),
    whole: t('form.validation.mustBeInteger', 'Must be an integer'),
  }
}
