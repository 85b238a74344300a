/*
 * Renders the inputs of one maintenance record and supplies the validation schema, with translated
 * messages, that belongs to them. The inputs keep no state of their own: they register by name
 * with the react-hook-form context around them, so the component works only inside a form
 * provider. The schema comes from a separate hook, so a form can extend it with fields of its own
 * before it renders these inputs.
 */
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { FormDateField } from '@/client/ui/dates/DateField'
import { FormField } from '@/client/ui/forms/FormField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { maintenanceTypes } from '@/contract/maintenance'
import { type MaintenanceFields, maintenanceSchema } from './maintenanceFields'

/** Fields of a maintenance record, for one motorcycle or for several at once. */
export function MaintenanceRecordFields({ odometerHelp }: { odometerHelp?: string }) {
  const { t } = useTranslation('maintenance')
  // Both values only label the inputs. The form holds the typed text as it is, and toDraft turns
  // it into numbers.
  const { distanceUnit: unit, displayCurrency } = useUnits()
  const { register, formState } = useFormContext<MaintenanceFields>()
  // In react-hook-form, formState is a proxy: reading errors during the render is what subscribes
  // this component to their changes.
  const { errors } = formState
  return (
    <>
      <FormField size="half">
        <SelectField
          label={t('form.labelType', 'Maintenance Type')}
          options={maintenanceTypes.map((type) => ({ value: type, label: t(`type.${type}`) }))}
          {...register('type')}
        />
      </FormField>
      <FormField size="half">
        <FormDateField name="date" label={t('form.labelDate', 'Date')} required />
      </FormField>
      <FormField size="third">
        <TextField
          label={t('form.labelOdometer', 'Odometer')}
          decimal
          unit={unit}
          helperText={odometerHelp}
          error={errors.odometer?.message}
          {...register('odometer')}
        />
      </FormField>
      <FormField size="third">
        <TextField
          label={t('form.labelServiceProvider', 'Service Provider')}
          {...register('serviceProvider')}
        />
      </FormField>
      <FormField size="third">
        <TextField
          label={t('form.labelCost', 'Cost')}
          decimal
          unit={getCurrencySymbol(displayCurrency)}
          error={errors.cost?.message}
          {...register('cost')}
        />
      </FormField>
      <FormField>
        <TextField
          label={t('form.labelDescription', 'Description')}
          multiline
          rows={3}
          {...register('description')}
        />
      </FormField>
    </>
  )
}

/**
 * One amount message serves both the odometer and the cost. The schema is built anew on each call,
 * so its messages follow the current language.
 */
export function useMaintenanceSchema() {
  const { t } = useTranslation('maintenance')
  return maintenanceSchema({
    date: t('form.validation.date', 'Choose a date'),
    amount: t('form.validation.amount', 'Enter 0 or more'),
  })
}
