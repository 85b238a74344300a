/*
 * Draws the wizard inputs that say which motorcycle it is. It keeps no field values itself: they
 * come in through the props, and each edit goes out as a change of one field for the parent to
 * merge. The parent also hands in one error text for the whole step, and the code here works out
 * which inputs to show it under.
 */
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { TextField } from '@/client/ui/forms/TextField'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { useMotorcycleLabels } from './motorcycleLabels'
import { readWhole } from './motorcycleFields'
import type { StepProps } from './stepProps'

export function MotorcycleIdentityStep({ fields, onChange, error, unit }: StepProps) {
  const { t } = useTranslation('motorcycles')
  const { label } = useMotorcycleLabels(unit)
  // The error comes without a field name, so a required field claims it by being blank. With the
  // make "Honda" and a model of two spaces, trim leaves the model empty and the text appears under
  // the model, not the make. An empty error gives undefined, so blank fields are not marked before
  // a check has failed. The year has its own test below: it claims the text when readWhole gives
  // NaN.
  const ifBlank = (text: string) => (error && !text.trim() ? error : undefined)
  return (
    <WizardStep
      title={t('wizard.step1.title', 'Bike Identity')}
      description={t(
        'wizard.step1.description',
        "Let's start with the essential information about your motorcycle",
      )}
    >
      <FormField>
        <TextField
          label={label('nickname')}
          value={fields.nickname}
          placeholder="My Race Bike"
          helperText={t(
            'wizard.step1.nicknameHelper',
            "Optional - Give your bike a name (e.g., 'My Race Bike')",
          )}
          onChange={({ target }) => onChange({ nickname: target.value })}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={label('bikeMake')}
          value={fields.bikeMake}
          required
          placeholder="Honda"
          error={ifBlank(fields.bikeMake)}
          onChange={({ target }) => onChange({ bikeMake: target.value })}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={label('bikeModel')}
          value={fields.bikeModel}
          required
          placeholder="CBR 1000RR"
          error={ifBlank(fields.bikeModel)}
          onChange={({ target }) => onChange({ bikeModel: target.value })}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={label('productionYear')}
          value={fields.productionYear}
          decimal
          placeholder="2023"
          error={Number.isNaN(readWhole(fields.productionYear)) ? error : undefined}
          onChange={({ target }) => onChange({ productionYear: target.value })}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={label('variant')}
          value={fields.variant}
          placeholder="RR, SP, etc."
          helperText={t('wizard.step1.variantHelper', 'Optional - e.g., RR, SP, Base, etc.')}
          onChange={({ target }) => onChange({ variant: target.value })}
        />
      </FormField>
    </WizardStep>
  )
}
