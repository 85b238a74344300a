/*
 * Renders the input fields that describe a maintenance job and supplies the matching validation as
 * a resolver. The component holds no form state: the parent calls useForm with the resolver from
 * the hook below and passes down its register function and errors. Both parts rest on the same
 * field definitions, so a new field has to be added to the schema as well as to the inputs.
 */
import { zodResolver } from '@hookform/resolvers/zod'
import type { FieldErrors, UseFormRegister } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { getCurrencySymbol } from '@/client/ui/currencyFormat'
import { FormField } from '@/client/ui/FormField'
import { SelectField } from '@/client/ui/SelectField'
import { TextField } from '@/client/ui/TextField'
import { useUnits } from '@/client/ui/userSettingsService'
import { type MaintenanceFields, maintenanceSchema, maintenanceTypes } from './maintenanceFields'

type Props = {
  /**
   * Must come from the same form as the errors, or messages would appear beside inputs they do not
   * belong to.
   */
  register: UseFormRegister<MaintenanceFields>
  /**
   * Only date, odometer and cost display their message. A rule added for another field would block
   * saving without a visible reason until its input gets an error prop too.
   */
  errors: FieldErrors<MaintenanceFields>
  odometerHelp?: string
}

/** What was done, when and for how much: of one motorcycle or of many at once. */
export function JobFields({ register, errors, odometerHelp }: Props) {
  const { t } = useTranslation('maintenance')
  // Used here only to label the inputs. The numbers are registered as typed, in the user's own
  // unit and currency, and nothing in this component converts them.
  const { distanceUnit: unit, displayCurrency } = useUnits()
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
        <TextField
          type="date"
          label={t('form.labelDate', 'Date')}
          error={errors.date?.message}
          {...register('date')}
        />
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
 * A hook because the messages need the current translation, so call it at the top level of the
 * component that owns the form. The schema is rebuilt on each render, which lets the messages
 * follow a change of language.
 */
export function useMaintenanceResolver() {
  const { t } = useTranslation('maintenance')
  return zodResolver(
    maintenanceSchema({
      date: t('form.validation.date', 'Choose a date'),
      amount: t('form.validation.amount', 'Enter 0 or more'),
    }),
  )
}
