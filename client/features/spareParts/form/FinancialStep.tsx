/*
 * Renders the wizard step for price, supplier, dates and notes. It keeps no state of its own: the
 * inputs write into the react-hook-form instance supplied by the FormProvider around it, so it has
 * to be rendered inside one. Text inputs are bound through register, the two date fields by their
 * name. Validation and saving happen in the wizard, not here.
 */
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { FormDateField } from '@/client/ui/dates/DateField'
import { FormField } from '@/client/ui/forms/FormField'
import { TextField } from '@/client/ui/forms/TextField'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import type { PartFields } from './partFields'

export function FinancialStep({ currency }: { currency: string }) {
  const { t } = useTranslation('spare-parts')
  // setValue is needed for the currency, which has no input of its own. Typing a price sets it to
  // the currency prop, so that a new amount is stored with the user's currency. A part stored in
  // USD keeps USD while its price is untouched, and changes to EUR at the first keystroke if the
  // prop is EUR.
  const { register, setValue, formState } = useFormContext<PartFields>()
  return (
    <WizardStep
      title={t('wizard.steps.financial', 'Financial & Tracking')}
      description={t(
        'wizard.descriptions.financial',
        'Track purchase information, costs, and warranty details. All fields are optional.',
      )}
      tip={t(
        'wizard.progress.step3',
        'Step 3 of 3 - Optional: Click "Finish" to save or "Skip" to complete without these details',
      )}
    >
      <FormField size="half">
        <TextField
          label={`${t('form.label.unitCost', 'Unit Cost')} (${getCurrencySymbol(currency)})`}
          decimal
          placeholder="0.00"
          error={formState.errors.unitCost?.message}
          {...register('unitCost', { onChange: () => setValue('currency', currency) })}
        />
      </FormField>
      <FormField size="half">
        <TextField label={t('form.label.supplier', 'Supplier')} {...register('supplier')} />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.label.supplierPartNumber', 'Supplier Part Number')}
          {...register('supplierPartNumber')}
        />
      </FormField>
      <FormField size="half">
        <FormDateField
          name="purchaseDate"
          label={t('form.label.purchaseDate', 'Purchase Date')}
          clearable
        />
      </FormField>
      <FormField size="half">
        <FormDateField
          name="warrantyExpiry"
          label={t('form.label.warrantyExpiry', 'Warranty Expiry')}
          clearable
        />
      </FormField>
      <FormField>
        <TextField
          label={t('form.label.notes', 'Notes')}
          multiline
          rows={4}
          {...register('notes')}
        />
      </FormField>
    </WizardStep>
  )
}
