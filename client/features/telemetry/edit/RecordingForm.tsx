/*
 * Edits the equipment, conditions and notes of an existing recording. The session is turned into
 * text fields in the user's units, validated in those units and turned back into a draft in stored
 * units when saved. The conversions and the schema live in recordingFields, while useRecordForm
 * ties them to the service and the inputs. Setups and tires arrive as loaded lists, so there is no
 * loading state here. One set of units, fixed at the first render, serves the labels, limits and
 * conversions alike.
 */
import { Alert } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { type Choice, setupChoices, tireChoices } from '@/client/features/sessions/choices'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { Setup } from '@/contract/setups'
import type { TelemetrySession } from '@/contract/telemetry'
import type { Tire } from '@/contract/tires'
import { telemetrySessionService } from '../telemetryService'
import { type NumberField, recordingSchema, toDraft, toFields } from './recordingFields'

/**
 * The lists may be empty. The setup and tires already on the session are handed to the choices
 * separately, so they don't depend on these lists.
 */
type Props = {
  session: TelemetrySession
  setups: Setup[]
  tires: Tire[]
  onSaved: () => void
  onCancel: () => void
}

/** Recordings can be edited here, but only the phone app creates them. */
const service = {
  // The form hook is given both methods. A rejected promise makes an unexpected create fail the
  // way a failed request would, rather than throw synchronously.
  create: () => Promise.reject(new Error('A recording cannot be typed')),
  update: telemetrySessionService.update,
}

/**
 * Adapts the choices shared with the sessions feature to the value and label pairs of SelectField.
 */
const optionsOf = (choices: Choice[]) => choices.map(({ id, label }) => ({ value: id, label }))

export function RecordingForm({ session, setups, tires, onSaved, onCancel }: Props) {
  const { t } = useTranslation('telemetry')
  // useUnits still runs on each render, as a hook must, but only its first result is kept.
  // Otherwise 34 typed as psi would be read as 34 bar after a switch. New units take effect when
  // the form is mounted again.
  const [units] = useState(useUnits()) // a change of the units must not reinterpret typed numbers
  const none = t('sessions:form.placeholder.none', 'None')
  // Schema, initial fields and draft must get the same units. With psi, a typed 34 is checked
  // against 0 to 73 and sent as about 2.344 bar; mixing units would reject good values or store
  // wrong ones.
  const form = useRecordForm({
    schema: recordingSchema(
      (least, most) => t('range', 'Must be between {{least}} and {{most}}', { least, most }),
      units,
    ),
    record: session,
    fields: toFields(session, units),
    toDraft: (fields) => toDraft(fields, units),
    service,
    saved: t('saved', 'Session saved'),
    onSaved,
  })
  const degrees = `°${units.temperatureUnit}`
  // A plain function rather than a component: a component defined here would be a new type on each
  // render, and React would remount its input, which loses the focus while typing. NumberField
  // admits only fields that have limits, so each of these inputs has a range check whose message
  // appears as its error.
  const number = (field: NumberField, label: string) => (
    <TextField
      label={label}
      decimal
      error={form.formState.errors[field]?.message}
      {...form.register(field)}
    />
  )
  // Session and setup hold their data side by side, so the motorcycle is copied into the setup
  // before it is offered as a choice. Without a setup the missing value is passed on unchanged.
  const ownSetup = session.setup && { ...session.setup, motorcycle: session.motorcycle }
  return (
    <RecordForm form={form} onCancel={onCancel}>
      <Alert severity="info" sx={{ mb: 2 }}>
        {t(
          'editLimitation',
          'Only equipment and condition settings can be edited. Lap times and GPS data are recorded from your ride and cannot be modified.',
        )}
      </Alert>
      <FormSection title={t('equipment', 'Equipment')}>
        <FormField size="third">
          <SelectField
            label={t('sessions:form.label.setup', 'Setup')}
            placeholder={none}
            options={optionsOf(setupChoices(setups, ownSetup))}
            {...form.register('setupId')}
          />
        </FormField>
        <FormField size="third">
          <SelectField
            label={t('sessions:form.label.frontTire', 'Front Tire')}
            placeholder={none}
            options={optionsOf(tireChoices(tires, 'Front', session.frontTire))}
            {...form.register('frontTireId')}
          />
        </FormField>
        <FormField size="third">
          <SelectField
            label={t('sessions:form.label.rearTire', 'Rear Tire')}
            placeholder={none}
            options={optionsOf(tireChoices(tires, 'Rear', session.rearTire))}
            {...form.register('rearTireId')}
          />
        </FormField>
      </FormSection>
      <FormSection
        title={t('sessions:form.label.tirePressures', 'Tire Pressures ({{unit}})', {
          unit: units.pressureUnit,
        })}
      >
        {(
          [
            ['tirePressureFrontIn', t('sessions:form.label.frontIn', 'Front In')],
            ['tirePressureFrontOut', t('sessions:form.label.frontOut', 'Front Out')],
            ['tirePressureRearIn', t('sessions:form.label.rearIn', 'Rear In')],
            ['tirePressureRearOut', t('sessions:form.label.rearOut', 'Rear Out')],
          ] as const
        ).map(([field, label]) => (
          <FormField key={field} size="quarter" sx={pair}>
            {number(field, label)}
          </FormField>
        ))}
      </FormSection>
      <FormSection title={t('sessions:form.label.conditions', 'Conditions')}>
        <FormField size="quarter" sx={pair}>
          <SelectField
            label={t('sessions:form.label.conditions', 'Conditions')}
            options={[
              { value: 'dry', label: t('sessions:form.option.dry', 'Dry') },
              { value: 'wet', label: t('sessions:form.option.wet', 'Wet') },
            ]}
            {...form.register('conditions')}
          />
        </FormField>
        <FormField size="quarter" sx={pair}>
          {number(
            'airTemperature',
            t('sessions:form.label.airTemp', 'Air Temp ({{unit}})', { unit: degrees }),
          )}
        </FormField>
        <FormField size="quarter" sx={pair}>
          {number('trackTemperature', `${t('trackTemperature', 'Track Temperature')} (${degrees})`)}
        </FormField>
        <FormField size="quarter" sx={pair}>
          {number('humidity', `${t('humidity', 'Humidity')} (%)`)}
        </FormField>
      </FormSection>
      <FormSection title={t('sessions:form.label.notes', 'Notes')}>
        <FormField>
          <TextField
            multiline
            minRows={4}
            slotProps={{ htmlInput: { 'aria-label': t('sessions:form.label.notes', 'Notes') } }}
            {...form.register('notes')}
          />
        </FormField>
      </FormSection>
    </RecordForm>
  )
}

/** Two fields side by side, also on phones. */
const pair = { width: { xs: 'calc(50% - 8px)', sm: 'calc(25% - 18px)' } }
