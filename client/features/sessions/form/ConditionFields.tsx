/*
 * Renders the form fields for weather, tire pressures and notes. They take no values or callbacks:
 * they register themselves with the form found in the context, so they have to be rendered inside
 * a form provider whose fields match SessionFields. Error messages come from the same form state.
 */
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import {
  type PressureField,
  pressureFields,
  type Reader,
  type SessionFields,
} from './sessionFields'

/**
 * The reader's unit changes the label and nothing else here. The typed number stays in the form as
 * it is, so whoever reads the form has to know the unit.
 */
export function WeatherFields({ reader }: { reader: Reader }) {
  const { t } = useTranslation('sessions')
  const { register, formState } = useFormContext<SessionFields>()
  return (
    <>
      <FormField size="half" isShort>
        <TextField
          label={t('form.label.airTemp', 'Air Temp ({{unit}})', {
            unit: reader.temperatureUnit === 'F' ? '°F' : '°C',
          })}
          decimal
          error={formState.errors.airTemperature?.message}
          {...register('airTemperature')}
        />
      </FormField>
      <FormField size="half" isShort>
        <SelectField
          label={t('form.label.conditions', 'Conditions')}
          options={[
            { value: 'dry', label: t('form.option.dry', 'Dry') },
            { value: 'wet', label: t('form.option.wet', 'Wet') },
          ]}
          {...register('conditions')}
        />
      </FormField>
    </>
  )
}

/**
 * The Record type demands a name for every pressure field, so a new field without a label does not
 * compile.
 */
export function usePressureNames(): Record<PressureField, string> {
  const { t } = useTranslation('sessions')
  return {
    frontIn: t('form.label.frontIn', 'Front In'),
    frontOut: t('form.label.frontOut', 'Front Out'),
    rearIn: t('form.label.rearIn', 'Rear In'),
    rearOut: t('form.label.rearOut', 'Rear Out'),
  }
}

/**
 * The order on screen is that of pressureFields. One name serves as key, label lookup, error
 * lookup and form field.
 */
export function PressureFields() {
  const { register, formState } = useFormContext<SessionFields>()
  const names = usePressureNames()
  return pressureFields.map((name) => (
    <FormField key={name} size="quarter" isShort>
      <TextField
        label={names[name]}
        decimal
        error={formState.errors[name]?.message}
        {...register(name)}
      />
    </FormField>
  ))
}

export function NotesField() {
  const { t } = useTranslation('sessions')
  const { register } = useFormContext<SessionFields>()
  return (
    <FormField>
      <TextField
        label={t('form.label.notes', 'Notes')}
        multiline
        minRows={3}
        {...register('notes')}
      />
    </FormField>
  )
}
