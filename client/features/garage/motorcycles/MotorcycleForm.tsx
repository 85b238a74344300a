/*
 * Shows all fields of a motorcycle on one page, to create a new one or to change a given one. The
 * record becomes form values through toFields, the registered inputs edit them, and the schema and
 * toDraft go to useRecordForm for checking them and turning them back. Both conversions use the
 * distance unit fixed at the first render, so a reading is saved in the unit it was shown in. What
 * follows a save or a cancel is left to the caller's callbacks.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useCreateForTeam } from '@/client/ui/forms/useCreateForTeam'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { distanceUnits } from '@/contract/settings'
import { type AnyMotorcycle, motorcyclesService } from '../motorcyclesService'
import { useMotorcycleLabels } from './motorcycleLabels'
import {
  fittedParts,
  motorcycleSchema,
  suspensionParts,
  toDraft,
  toFields,
} from './motorcycleFields'

type Props = {
  /** The motorcycle to edit, freshly loaded; undefined for a new one. */
  motorcycle?: AnyMotorcycle
  onSaved: () => void
  onCancel: () => void
}

/** The form with all fields. Render it only after the record and the user's units have loaded. */
export function MotorcycleForm({ motorcycle, onSaved, onCancel }: Props) {
  const { t } = useTranslation('motorcycles')
  // The hook runs on each render, but useState keeps only its first result. If 5000 is typed under
  // km and the setting then changes, the labels and toDraft still treat it as km. A unit that
  // arrives after the first render is ignored for the same reason.
  const [unit] = useState(useUnits().distanceUnit) // a change of the unit must not reinterpret typed numbers
  const { label, messages } = useMotorcycleLabels(unit)
  // Taken off the service object, these two cannot count on "this" being motorcyclesService.
  const { update, updateShared } = motorcyclesService
  const create = useCreateForTeam(motorcyclesService.create)
  // The choice of the update call rests on the record, not on the user's role: a motorcycle that
  // carries mechanicPermissions goes through updateShared. A new one has no record, so the
  // optional chaining gives undefined and the plain update is filled in.
  const form = useRecordForm({
    schema: motorcycleSchema(messages),
    record: motorcycle,
    fields: toFields(motorcycle, unit),
    toDraft: (fields) => toDraft(fields, unit),
    service: { create, update: motorcycle?.mechanicPermissions ? updateShared : update },
    saved: t('saved', 'Motorcycle saved'),
    failed: t('saveFailed', 'Failed to save motorcycle'),
    onSaved,
  })
  const { register, formState } = form
  const { errors } = formState
  // One name picks the label, the error and the registration, so the three cannot drift apart. It
  // is called as a function and not used as a component: a component defined here would be a new
  // type on each render, and React would remount its input and lose the focus. Fields that need
  // decimal or multiline are written out below, as this passes neither.
  const text = (name: Parameters<typeof register>[0]) => (
    <TextField label={label(name)} error={errors[name]?.message} {...register(name)} />
  )

  // A name added to fittedParts or suspensionParts gets its input here without further code. It
  // must be a name the form can register, which the parameter type of text enforces.
  return (
    <RecordForm
      form={form}
      saveLabel={
        motorcycle ? t('common:button.update', 'Update') : t('common:button.create', 'Create')
      }
      onCancel={onCancel}
    >
      <FormSection title={t('form.section.maintenance', 'Maintenance')} spacing={2}>
        <FormField size="half" isShort>
          <TextField
            label={label('oil_change_interval')}
            decimal
            error={errors.oil_change_interval?.message}
            {...register('oil_change_interval')}
          />
        </FormField>
        <FormField size="half" isShort>
          <SelectField
            label={label('oil_change_unit')}
            options={distanceUnits.map((each) => ({ value: each, label: each }))}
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
        <FormField size="half" isShort>
          <TextField
            label={label('productionYear')}
            decimal
            error={errors.productionYear?.message}
            {...register('productionYear')}
          />
        </FormField>
        <FormField size="half" isShort>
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
    </RecordForm>
  )
}
