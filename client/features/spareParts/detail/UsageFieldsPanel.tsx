/*
 * Renders the inputs that describe the use itself, as opposed to the maintenance work around it.
 * The values live in the surrounding react-hook-form context, so the panel has to be rendered
 * inside a form provider holding UsageFields. Quantity and cost are linked: a new quantity
 * rewrites the cost until the user edits the cost by hand. The cost disappears when the mechanic's
 * own inventory is used, and the performer disappears when a mechanic acts for the rider.
 */
import { useState } from 'react'
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { FormDateField } from '@/client/ui/dates/DateField'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { SparePart } from '@/contract/spareParts'
import { type UsageFields, usualCost } from './usageFields'

type Props = {
  part: SparePart
  /** Whether a mechanic acts for the rider; the server then fills in the mechanic's name. */
  isForRider: boolean
}

/** Quantity, date, reason and cost. */
export function UsageFieldsPanel({ part, isForRider }: Props) {
  const { t } = useTranslation('spare-parts')
  const { displayCurrency } = useUnits()
  const { register, setValue, watch, formState } = useFormContext<UsageFields>()
  const { errors } = formState
  // Set by the first edit of the cost and not reset while the panel stays mounted. Emptying the
  // cost counts as an edit too, so a later change of quantity doesn't fill it in again.
  const [isCostTyped, setCostTyped] = useState(false)
  const available = t('detail.quantityAvailable', '{{quantity}} available', {
    quantity: part.quantity,
  })
  return (
    <FormSection title={`${part.name} (${available})`} spacing={2}>
      <FormField size="third">
        <TextField
          label={t('usage.form.labelQuantity', 'Quantity Used')}
          required
          decimal
          error={errors.quantity?.message}
          {...register('quantity', {
            // With a unit cost of 45.5, typing 3 sets the cost to 136.5. An empty quantity is
            // priced as one piece, so the cost falls back to 45.5 while the user retypes the
            // number. Values set through setValue don't run the cost field's own onChange, so this
            // update isn't mistaken for typing.
            onChange({ target }) {
              if (!isCostTyped) setValue('cost', usualCost(part, target.value))
            },
          })}
        />
      </FormField>
      <FormField size="third">
        <FormDateField name="usedAt" label={t('usage.form.labelDate', 'Date Used')} required />
      </FormField>
      {!watch('useOwnInventory') && (
        <FormField size="third">
          <TextField
            label={t('usage.form.labelCost', 'Cost for this usage')}
            decimal
            unit={getCurrencySymbol(displayCurrency)}
            helperText={t('usage.form.helpCost', 'If different from unit cost')}
            error={errors.cost?.message}
            {...register('cost', { onChange: () => setCostTyped(true) })}
          />
        </FormField>
      )}
      <FormField size={isForRider ? 'full' : 'half'}>
        <TextField
          label={t('usage.form.labelReason', 'Reason')}
          placeholder={t('usage.form.placeholderReason', 'Why was this part used?')}
          {...register('reason')}
        />
      </FormField>
      {!isForRider && (
        <FormField size="half">
          <TextField
            label={t('usage.form.labelPerformedBy', 'Performed By')}
            placeholder={t(
              'usage.form.placeholderPerformedBy',
              'Mechanic name if different from you',
            )}
            {...register('performedBy')}
          />
        </FormField>
      )}
      <FormField>
        <TextField
          label={t('usage.form.labelNotes', 'Notes')}
          multiline
          rows={2}
          {...register('notes')}
        />
      </FormField>
    </FormSection>
  )
}
