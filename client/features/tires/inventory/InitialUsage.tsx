/*
 * Two number fields for the distance and laps a tire has already done, bound to the surrounding
 * tire form instead of to state of their own. TireFormFields renders them for a new tire only.
 */
import { useFormContext, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { TextField } from '@/client/ui/forms/TextField'
import type { DistanceUnit } from '@/contract/settings'
import type { TireFields } from './tireFields'

/** Usage of a second-hand tire before it was added. */
export function InitialUsage({ distanceUnit }: { distanceUnit: DistanceUnit }) {
  const { t } = useTranslation('tires')
  // The form comes from React context, so this component has to be rendered inside a provider of
  // that form.
  const { register, formState } = useFormContext<TireFields>()
  // Watching the status renders the fields again when it changes. "New" locks both, in step with
  // toDraft, which then sends 0 for them.
  const isNew = useWatch<TireFields, 'status'>({ name: 'status' }) === 'New'
  return (
    <FormSection title={t('form.section.initialUsage', 'Initial Usage')} spacing={2}>
      <FormField size="half">
        <TextField
          label={t('form.label.initialDistance', 'Initial Distance ({{unit}})', {
            unit: distanceUnit,
          })}
          decimal
          disabled={isNew}
          error={formState.errors.distance?.message}
          {...register('distance')}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.label.initialLaps', 'Initial Laps')}
          decimal
          disabled={isNew}
          error={formState.errors.laps?.message}
          {...register('laps')}
        />
      </FormField>
    </FormSection>
  )
}
