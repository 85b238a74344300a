import { zodResolver } from '@hookform/resolvers/zod'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { FormActions } from '@/client/ui/FormActions'
import { FormField } from '@/client/ui/FormField'
import { FormSection } from '@/client/ui/FormSection'
import { SelectField } from '@/client/ui/SelectField'
import { TextField } from '@/client/ui/TextField'
import { useUnits } from '@/client/ui/userSettingsService'
import type { Motorcycle } from '@/contract/motorcycles'
import { useMotorcycleLabels } from './motorcycleLabels'
import {
  fittedParts,
  motorcycleSchema,
  suspensionParts,
  toDraft,
  toFields,
} from './motorcycleFields'
import { useSaveMotorcycle } from './useSaveMotorcycle'

type Props = {
  /** The record to change; without one a new motorcycle is made. */
  motorcycle?: Motorcycle
  /** It belongs to a rider who shares it with the signed-in mechanic. */
  isShared?: boolean
}

/** Every fact of a motorcycle. Its host shows it once record and units are there. */
export function MotorcycleForm({ motorcycle, isShared = false }: Props) {
  const { t } = useTranslation('motorcycles')
  const navigate = useNavigate()
  const { distanceUnit: unit } = useUnits()
  const { label, messages } = useMotorcycleLabels(unit)
  const save = useSaveMotorcycle(motorcycle?.id, isShared)
  const home = isShared && motorcycle ? `/shared/motorcycles/${motorcycle.id}` : '/motorcycles'
  const { register, handleSubmit, formState } = useForm({
    resolver: zodResolver(motorcycleSchema(messages)),
    defaultValues: toFields(motorcycle, unit),
  })
  const { errors, dirtyFields } = formState
  const submit = handleSubmit((fields) =>
    save.mutate(toDraft(fields, unit, !!dirtyFields.odometer), {
      onSuccess: () => void navigate(home),
    }),
  )
  const text = (name: Parameters<typeof register>[0]) => (
    <TextField label={label(name)} error={errors[name]?.message} {...register(name)} />
  )

  return (
    <form onSubmit={(event) => void submit(event)} noValidate>
      <FormSection title={t('form.section.maintenance', 'Maintenance')} spacing={2}>
        <FormField size="half">
          <TextField
            label={label('oil_change_interval')}
            decimal
            error={errors.oil_change_interval?.message}
            {...register('oil_change_interval')}
          />
        </FormField>
        <FormField size="half">
          <SelectField
            label={label('oil_change_unit')}
            options={[
              { value: 'km', label: 'km' },
              { value: 'mi', label: 'mi' },
            ]}
            error={errors.oil_change_unit?.message}
            {...register('oil_change_unit')}
          />
        </FormField>
      </FormSection>
      <FormSection title={t('form.section.basicInfo', 'Basic Information')} spacing={2}>
        <FormField size="half">{text('nickname')}</FormField>
        <FormField size="half">{text('bikeMake')}</FormField>
        <FormField size="half">{text('bikeModel')}</FormField>
        <FormField size="half">{text('variant')}</FormField>
        <FormField size="half">
          <TextField
            label={label('productionYear')}
            decimal
            error={errors.productionYear?.message}
            {...register('productionYear')}
          />
        </FormField>
        <FormField size="half">
          <TextField
            label={label('odometer')}
            decimal
            error={errors.odometer?.message}
            {...register('odometer')}
          />
        </FormField>
      </FormSection>
      <FormSection
        title={t('form.section.additionalDetails', 'Additional Details')}
        collapsible
        spacing={2}
      >
        {fittedParts.map((part) => (
          <FormField key={part} size="third">
            {text(part)}
          </FormField>
        ))}
      </FormSection>
      <FormSection title={t('form.section.suspension', 'Suspension')} collapsible spacing={2}>
        {suspensionParts.map((part) => (
          <FormField key={part} size="half">
            {text(part)}
          </FormField>
        ))}
      </FormSection>
      <FormSection spacing={2}>
        <FormField>
          <TextField label={label('notes')} multiline rows={4} {...register('notes')} />
        </FormField>
      </FormSection>
      <FormActions
        saving={save.isPending}
        error={save.error}
        saveLabel={
          motorcycle ? t('common:button.update', 'Update') : t('common:button.create', 'Create')
        }
        onCancel={() => void navigate(home)}
      />
    </form>
  )
}
