/*
 * Lets the user have a maintenance record created along with the use, and collects its details.
 * The checkbox is part of the shared UsageFields form, and watching it decides whether the detail
 * fields are rendered. Within the details, the selected motorcycle drives the odometer: it
 * determines the maximum in the hint and may replace the reading already in the field. The
 * conversion and replacement rules come from usageFields, which validation uses as well, so hint
 * and error message agree on the limit.
 */
import { Checkbox, FormControlLabel, FormHelperText } from '@mui/material'
import { Controller, useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import type { AnyMotorcycle } from '@/client/features/garage/motorcyclesService'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { maintenanceTypes } from '@/contract/maintenance'
import { readingOn, readingText, type UsageFields } from './usageFields'

/** Fields of the maintenance record that is created together with the use. */
export function WorkFields({ motorcycles }: { motorcycles: AnyMotorcycle[] }) {
  const { t } = useTranslation('maintenance')
  const { watch, control } = useFormContext<UsageFields>()
  // A MUI checkbox takes its state from checked, so the form value is split off from the other
  // field props and passed there. Spread along with them, it would become the value attribute and
  // the box wouldn't follow the form.
  return (
    <FormSection spacing={2}>
      <FormField>
        <Controller
          name="createMaintenanceRecord"
          control={control}
          render={({ field: { value, ...field } }) => (
            <FormControlLabel
              control={<Checkbox checked={value} {...field} />}
              label={t('createMaintenanceRecord', 'Create Maintenance Record')}
            />
          )}
        />
        <FormHelperText>
          {t(
            'createMaintenanceRecordHelp',
            'Automatically create a maintenance record for this spare part usage',
          )}
        </FormHelperText>
      </FormField>
      {watch('createMaintenanceRecord') && <MaintenanceRecordFields motorcycles={motorcycles} />}
    </FormSection>
  )
}

/**
 * Mounted only while the checkbox is ticked. It reads and writes the same form as its parent, so
 * the two need one common form provider.
 */
function MaintenanceRecordFields({ motorcycles }: { motorcycles: AnyMotorcycle[] }) {
  const { t } = useTranslation('maintenance')
  const { register, setValue, getValues, watch, formState } = useFormContext<UsageFields>()
  const { errors } = formState
  // Gives kilometres, whatever unit the user has chosen. The result is undefined when no
  // motorcycle is selected or the id isn't in the list.
  const odometerOf = (id: string) => motorcycles.find((one) => one.id === id)?.odometer
  const { distanceUnit: unit } = useUnits()
  // Watching the motorcycle renders this component again on each new selection, which keeps the
  // maximum current. An unknown odometer gives an empty text, and the hint is then left out.
  const max = readingText(odometerOf(watch('motorcycleId')), unit)
  return (
    <>
      <FormField size="half">
        <SelectField
          label={t('motorcycle', 'Motorcycle')}
          required
          placeholder={t('common:selectMotorcycle', 'Select Motorcycle')}
          options={motorcycles.map((one) => ({ value: one.id, label: motorcycleName(one) }))}
          error={errors.motorcycleId?.message}
          {...register('motorcycleId', {
            // Runs when the user picks another motorcycle. A reading of 12040 becomes 9000 on a
            // motorcycle that stands at 9000, while 8000 is possible there and stays. The new
            // odometer is looked up from the event's value, and the current reading is taken with
            // getValues, which doesn't subscribe to further changes.
            onChange: ({ target }) =>
              setValue(
                'odometer',
                readingOn(getValues('odometer'), odometerOf(target.value), unit),
              ),
          })}
        />
      </FormField>
      <FormField size="half">
        <SelectField
          label={t('tableHeader.type', 'Type')}
          options={maintenanceTypes.map((type) => ({ value: type, label: t(`types.${type}`) }))}
          {...register('maintenanceType')}
        />
      </FormField>
      <FormField>
        <TextField
          label={t('description', 'Description')}
          placeholder={t('descriptionPlaceholder', 'Describe the maintenance work performed')}
          multiline
          rows={2}
          {...register('maintenanceDescription')}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('odometer', 'Odometer')}
          decimal
          unit={unit}
          helperText={
            max &&
            t('odometerMax', 'Max: {{max}} {{unit}} (current motorcycle odometer)', { max, unit })
          }
          error={errors.odometer?.message}
          {...register('odometer')}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('serviceProvider', 'Service Provider')}
          placeholder={t('serviceProviderPlaceholder', 'Shop or mechanic name')}
          {...register('serviceProvider')}
        />
      </FormField>
    </>
  )
}
