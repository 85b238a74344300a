/*
 * Adds a switch to the usage form and, while it is on, the fields for a part from the mechanic's
 * own inventory. The component keeps no values itself: they live with their errors in the
 * surrounding react-hook-form, so it works only inside that form's provider. `RecordUsageDialog`
 * shows it for a rider's part and passes parts that already match the category and are in stock.
 */
import { FormControlLabel, FormHelperText, Switch } from '@mui/material'
import { Controller, useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { formatCurrency, getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { SparePart } from '@/contract/spareParts'
import type { UsageFields } from './usageFields'

/** Lets a mechanic take the part from their own inventory, with prices for part and work. */
export function OwnPartFields({ parts }: { parts: SparePart[] }) {
  const { t } = useTranslation('spare-parts')
  const { displayCurrency } = useUnits()
  // `watch` subscribes this component to `useOwnInventory`, so that flipping the switch renders it
  // again and shows or hides the three fields. The switch goes through `Controller` because its
  // boolean has to reach `checked`, while the other inputs can be registered directly.
  const { register, watch, control, formState } = useFormContext<UsageFields>()
  const { errors } = formState
  // Both price inputs use the display currency, the same one in which the options state the unit
  // cost.
  const symbol = getCurrencySymbol(displayCurrency)
  // Label of an option with name, stock and unit cost: a part "Chain" with a quantity of 3 starts
  // with "Chain - 3 available". A part without a unit cost is listed at a price of 0. The cost is
  // there for information; nothing here copies it into the billable price.
  const nameOf = ({ name, quantity, unitCost }: SparePart) =>
    `${name} - ${quantity} ${t('available', 'available')} (${formatCurrency(unitCost ?? 0, displayCurrency)})`
  return (
    <FormSection spacing={2}>
      <FormField>
        <Controller
          name="useOwnInventory"
          control={control}
          render={({ field: { value, ...field } }) => (
            <FormControlLabel
              control={<Switch checked={value} {...field} />}
              label={t('useMyParts', 'Use parts from my inventory')}
            />
          )}
        />
        <FormHelperText>
          {t(
            'useMyPartsHelp',
            "Toggle to use your own spare parts instead of the rider's inventory",
          )}
        </FormHelperText>
      </FormField>
      {watch('useOwnInventory') && (
        <>
          <FormField>
            <SelectField
              label={t('selectPartFromMyInventory', 'Select part from my inventory')}
              required
              placeholder=""
              options={parts.map((part) => ({ value: part.id, label: nameOf(part) }))}
              error={errors.mechanicPartId?.message}
              {...register('mechanicPartId')}
            />
          </FormField>
          <FormField size="half">
            <TextField
              label={t('billablePrice', 'Billable Price')}
              required
              decimal
              unit={symbol}
              helperText={t('billablePriceHelp', 'Price to charge rider (your cost + markup)')}
              error={errors.billablePrice?.message}
              {...register('billablePrice')}
            />
          </FormField>
          <FormField size="half">
            <TextField
              label={t('serviceCost', 'Service Cost (Labor)')}
              decimal
              unit={symbol}
              helperText={t('serviceCostHelp', 'Your labor/service fee')}
              error={errors.serviceCost?.message}
              {...register('serviceCost')}
            />
          </FormField>
        </>
      )}
    </FormSection>
  )
}
