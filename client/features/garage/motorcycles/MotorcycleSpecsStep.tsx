/*
 * Draws the wizard inputs for the odometer and the oil change schedule. Values and changes pass
 * through the parent, which owns them and supplies a single error text for the step. Since that
 * text names no field, the odometer is read again here to decide where it belongs.
 */
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { type DistanceUnit, distanceUnits } from '@/contract/settings'
import { useMotorcycleLabels } from './motorcycleLabels'
import { readReading } from './motorcycleFields'
import type { StepProps } from './stepProps'

export function MotorcycleSpecsStep({ fields, onChange, error, unit }: StepProps) {
  const { t } = useTranslation('motorcycles')
  const { label } = useMotorcycleLabels(unit)
  // NaN from readReading means that the typed odometer cannot be used, and then the odometer gets
  // the error text. In the other case the interval gets it, so the text is never under both.
  // Without an error the parent passes an empty string, and neither field has a text to show. A
  // further check in this step would need its own rule here, or its message would land under the
  // interval.
  const isOdometerWrong = Number.isNaN(readReading(fields.odometer))
  return (
    <WizardStep
      title={t('wizard.step2.title', 'Basic Specs & Maintenance')}
      description={t('wizard.step2.description', 'Current odometer and oil change schedule')}
      tip={t(
        'wizard.step2.maintenanceTip',
        'Oil change reminders are calculated automatically based on this interval and your current odometer reading',
      )}
    >
      <FormField>
        <TextField
          label={label('odometer')}
          value={fields.odometer}
          decimal
          placeholder="10000"
          error={isOdometerWrong ? error : undefined}
          helperText={t('wizard.step2.odometerHelper', 'Optional - Current odometer reading')}
          onChange={({ target }) => onChange({ odometer: target.value })}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={label('oil_change_interval')}
          value={fields.oil_change_interval}
          decimal
          required
          placeholder="5000"
          error={isOdometerWrong ? undefined : error}
          helperText={t('wizard.step2.intervalHelper', 'How often should oil be changed?')}
          onChange={({ target }) => onChange({ oil_change_interval: target.value })}
        />
      </FormField>
      <FormField size="half">
        <SelectField
          label={label('oil_change_unit')}
          value={fields.oil_change_unit}
          required
          options={distanceUnits.map((each) => ({ value: each, label: each }))}
          // the value is one of the options
          onChange={({ target }) => onChange({ oil_change_unit: target.value as DistanceUnit })}
        />
      </FormField>
    </WizardStep>
  )
}
