import { Checkbox, FormControlLabel } from '@mui/material'
import { Controller, useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import { FormField } from '@/client/ui/FormField'
import { SelectField } from '@/client/ui/SelectField'
import { TextField } from '@/client/ui/TextField'
import { WizardStep } from '@/client/ui/WizardStep'
import type { Motorcycle } from '@/contract/motorcycles'
import { partCategories } from '../partWords'
import type { PartFields } from './partFields'

export function EssentialStep() {
  const { t } = useTranslation('spare-parts')
  const { register, control, watch, formState } = useFormContext<PartFields>()
  const { errors } = formState
  return (
    <WizardStep
      title={t('wizard.steps.essential', 'Essential Info')}
      description={t(
        'wizard.descriptions.essential',
        'Enter the basic details for this spare part. Name and category are required.',
      )}
      tip={t('wizard.progress.step1', 'Step 1 of 3 - This step is required')}
    >
      <FormField>
        <TextField
          label={t('form.label.name', 'Part Name')}
          required
          error={errors.name?.message}
          {...register('name')}
        />
      </FormField>
      <FormField size="third">
        <SelectField
          label={t('form.label.category', 'Category')}
          required
          options={partCategories.map((value) => ({ value, label: t(`category.${value}`) }))}
          {...register('category')}
        />
      </FormField>
      <FormField size="third">
        <TextField
          label={t('form.label.quantity', 'Current Quantity')}
          decimal
          error={errors.quantity?.message}
          {...register('quantity')}
        />
      </FormField>
      <FormField size="third">
        <TextField
          label={t('form.label.minQuantity', 'Minimum Quantity')}
          decimal
          helperText={t('form.hint.minQuantity', 'Alert threshold when stock is low')}
          error={errors.minQuantity?.message}
          {...register('minQuantity')}
        />
      </FormField>
      <FormField>
        <Controller
          name="universalPart"
          control={control}
          render={({ field: { value, ...field } }) => (
            <FormControlLabel
              control={<Checkbox checked={value} {...field} />}
              label={t('form.label.universalPart', 'Universal Part (fits any bike)')}
            />
          )}
        />
      </FormField>
      {!watch('universalPart') && <MotorcycleField />}
    </WizardStep>
  )
}

const nameOf = ({ bikeMake, bikeModel, nickname }: Motorcycle) =>
  [bikeMake, bikeModel, nickname && `(${nickname})`].filter(Boolean).join(' ')

function MotorcycleField() {
  const { t } = useTranslation('spare-parts')
  const { register } = useFormContext<PartFields>()
  const { data: motorcycles } = useMotorcycles()
  return (
    <FormField>
      <SelectField
        label={t('form.label.motorcycle', 'Specific Motorcycle')}
        placeholder={t('common:none', 'None')}
        options={(motorcycles ?? []).map((motorcycle) => ({
          value: motorcycle.id,
          label: nameOf(motorcycle),
        }))}
        disabled={!motorcycles}
        {...register('motorcycleId')}
      />
    </FormField>
  )
}
