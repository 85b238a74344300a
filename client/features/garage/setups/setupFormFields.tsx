import { type FieldPath, useController, useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { phone } from '@/client/ui/theme/breakpoints'
import { TextField } from '@/client/ui/forms/TextField'
import { type SetupFields, type WholeField, wholeUnits } from './setupFields'

/** An integer field. Focus selects the old number, so that typing replaces it. */
export function NumberField({ name }: { name: WholeField }) {
  const { t } = useTranslation('setups')
  const { register, formState } = useFormContext<SetupFields>()
  return (
    <FormField size="third" isShort>
      <TextField
        label={t(`form.label.${name}`)}
        unit={t(`form.units.${wholeUnits[name]}`)}
        decimal
        error={formState.errors[name]?.message}
        onFocus={({ target }) => target.select()}
        sx={figure}
        {...register(name)}
      />
    </FormField>
  )
}

const figure = { [phone]: { '& input': { fontSize: '1.25rem', fontWeight: 600 } } }

const dataUnits: Record<string, 'mm' | 'degrees' | 'liters'> = {
  preload: 'mm',
  oilHeight: 'mm',
  rideHeight: 'mm',
  chainSlack: 'mm',
  wheelbase: 'mm',
  forkPosition: 'mm',
  swingarmPivot: 'mm',
  rake: 'degrees',
  trail: 'mm',
  tripleClampOffset: 'mm',
  fuelAmount: 'liters',
}

type DataPath = Extract<FieldPath<SetupFields>, `extendedData.${string}.${string}`>

/** A text field of the extended data. An untouched field adds no empty value to the setup. */
export function DataField({ name }: { name: DataPath }) {
  const { t } = useTranslation('setups')
  const { field } = useController<SetupFields, DataPath>({ name })
  const key = name.split('.').at(-1) ?? ''
  const unit = dataUnits[key]
  return (
    <FormField size="third" isShort>
      <TextField
        label={t(`form.label.${key}`)}
        unit={unit && t(`form.units.${unit}`)}
        {...field}
        value={field.value ?? ''}
      />
    </FormField>
  )
}

/** A read-only part of the motorcycle, which can be changed there. Half a row wide. */
export function FittedField({ label, value }: { label: string; value: string | undefined }) {
  const { t } = useTranslation('setups')
  return (
    <FormField size="half">
      <TextField
        label={label}
        value={value ?? ''}
        disabled
        helperText={t('form.helper.setInMotorcycle', 'Set in motorcycle configuration')}
      />
    </FormField>
  )
}
