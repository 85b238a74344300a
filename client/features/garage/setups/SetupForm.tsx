import { zodResolver } from '@hookform/resolvers/zod'
import { Button } from '@mui/material'
import { useSnackbar } from 'notistack'
import { FormProvider, useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormActions } from '@/client/ui/FormActions'
import { FormField } from '@/client/ui/FormField'
import { FormSection } from '@/client/ui/FormSection'
import { TextField } from '@/client/ui/TextField'
import type { Setup } from '@/contract/setups'
import type { SharedMotorcycle } from '@/contract/sharing'
import { useMotorcycles } from '../motorcyclesService'
import { MotorcyclePicker } from './MotorcyclePicker'
import { type SetupFields, setupSchema, toDraft, toFields } from './setupFields'
import {
  BrakesPanel,
  GearingPanel,
  GeometryPanel,
  MiscellaneousPanel,
  NotesPanel,
  SuspensionPanel,
} from './SetupFormPanels'
import { useSaveSetup } from './useSaveSetup'

type Props = {
  /** The sheet to change; without one a new sheet is made. */
  initialSetup?: Setup
  onSubmitSuccess?: (stored: Setup) => void
  onCancel?: () => void
  /** Motorcycles of riders, for a mechanic to choose from. */
  sharedMotorcycles?: SharedMotorcycle[]
}

/** Another sheet makes another form; the same one, read again, leaves alone what was typed. */
export const SetupForm = (props: Props) => <Form key={props.initialSetup?.id ?? 'new'} {...props} />

function Form({ initialSetup: setup, sharedMotorcycles, onSubmitSuccess, onCancel }: Props) {
  const { t } = useTranslation('setups')
  const { enqueueSnackbar } = useSnackbar()
  const own = useMotorcycles()
  const save = useSaveSetup(setup?.id)
  const form = useForm<SetupFields>({
    resolver: zodResolver(setupSchema(useMessages())),
    defaultValues: toFields(setup),
  })
  const { errors, dirtyFields } = form.formState
  const motorcycleId = useWatch({ control: form.control, name: 'motorcycleId' })
  const motorcycle =
    setup?.motorcycle?.id === motorcycleId
      ? setup.motorcycle
      : (sharedMotorcycles ?? own.data ?? []).find(({ id }) => id === motorcycleId)

  const submit = form.handleSubmit((fields) =>
    save.mutate(toDraft(fields, setup, !!dirtyFields.extendedData), {
      onSuccess(stored) {
        const text = setup
          ? t('form.snackbar.updateSuccess', 'Setup updated successfully!')
          : t('form.snackbar.createSuccess', 'Setup created successfully!')
        enqueueSnackbar(text, { variant: 'success' })
        onSubmitSuccess?.(stored)
      },
    }),
  )

  return (
    <FormProvider {...form}>
      <form onSubmit={(event) => void submit(event)} noValidate>
        <FormSection spacing={2}>
          <FormField size={sharedMotorcycles?.length ? 'full' : 'half'}>
            <TextField
              label={t('form.label.setupName', 'Setup Name')}
              required
              error={errors.name?.message}
              {...form.register('name')}
            />
          </FormField>
          <MotorcyclePicker
            own={own.isPending ? undefined : (own.data ?? [])}
            shared={sharedMotorcycles}
            chosen={motorcycle}
          />
        </FormSection>
        <SuspensionPanel motorcycle={motorcycle} />
        <GearingPanel />
        <GeometryPanel />
        <BrakesPanel motorcycle={motorcycle} />
        <MiscellaneousPanel />
        <NotesPanel />
        <FormActions
          error={
            save.error &&
            (save.error.message ||
              t('common:message.unexpectedError', 'An unexpected error occurred'))
          }
        >
          {onCancel && (
            <Button variant="outlined" onClick={onCancel} disabled={save.isPending}>
              {t('common:button.cancel', 'Cancel')}
            </Button>
          )}
          <Button
            type="submit"
            variant="contained"
            loading={save.isPending}
            disabled={!sharedMotorcycles && own.isPending}
          >
            {setup
              ? t('form.button.update', 'Update Setup')
              : t('form.button.create', 'Create Setup')}
          </Button>
        </FormActions>
      </form>
    </FormProvider>
  )
}

function useMessages() {
  const { t } = useTranslation('setups')
  return {
    name: t('form.validation.nameRequired', 'Name is required'),
    motorcycle: t('form.validation.motorcycleIdInvalid', 'Invalid Motorcycle ID format'),
    whole: t('form.validation.mustBeInteger', 'Must be an integer'),
  }
}
