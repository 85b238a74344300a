/*
 * Second step of the part wizard, with optional details such as maker, storage place and stock
 * status. Inputs are registered in the surrounding form of PartFields, so values and errors are
 * kept there and not in this component. The status needs extra care, because a stored part may
 * have one that isn't among the options; the select then shows it as a placeholder.
 */
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import type { SparePartStatus } from '@/contract/spareParts'
import { stockStatuses } from '../stockStatuses'
import type { PartFields } from './partFields'

/** `storedStatus` may be one that can't be selected. */
export function DetailsStep({ storedStatus }: { storedStatus?: SparePartStatus }) {
  const { t } = useTranslation('spare-parts')
  const { register, formState } = useFormContext<PartFields>()
  // Reading errors and defaultValues from formState subscribes this component to them, so error
  // messages appear as soon as validation sets them.
  const { errors, defaultValues } = formState
  // An empty default status stands for one that can't be selected. The default is used rather than
  // the current value, so the answer stays the same while the user tries out options.
  const isOnOffer = defaultValues?.status !== ''
  // The stored status is offered as placeholder text when it isn't selectable, so the user sees
  // what applies now without it becoming an option. For a new part storedStatus is undefined and
  // there is no placeholder.
  return (
    <WizardStep
      title={t('wizard.steps.details', 'Part Details')}
      description={t(
        'wizard.descriptions.details',
        'Add additional details for better tracking and organization. All fields are optional and can be filled later.',
      )}
      tip={t(
        'wizard.progress.step2',
        'Step 2 of 3 - Optional: You can skip this step and add details later',
      )}
    >
      <FormField size="half">
        <TextField label={t('form.label.partNumber', 'Part Number')} {...register('partNumber')} />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.label.manufacturer', 'Manufacturer')}
          {...register('manufacturer')}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.label.subcategory', 'Subcategory')}
          {...register('subcategory')}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.label.maxQuantity', 'Maximum Quantity')}
          decimal
          helperText={t('form.hint.maxQuantity', 'Optional - for storage planning')}
          error={errors.maxQuantity?.message}
          {...register('maxQuantity')}
        />
      </FormField>
      <FormField size="half">
        <TextField label={t('form.label.location', 'Storage Location')} {...register('location')} />
      </FormField>
      <FormField size="half">
        <SelectField
          label={t('form.label.status', 'Status')}
          placeholder={isOnOffer || !storedStatus ? undefined : t(`status.${storedStatus}`)}
          options={stockStatuses.map((value) => ({ value, label: t(`status.${value}`) }))}
          error={errors.status?.message}
          {...register('status')}
        />
      </FormField>
    </WizardStep>
  )
}
