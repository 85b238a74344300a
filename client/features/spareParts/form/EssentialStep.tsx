/*
 * First step of the part wizard: name, category, stock figures and the motorcycle that the part
 * belongs to. Values and errors live in the surrounding form of PartFields. Ticking the box for a
 * universal part removes the motorcycle select. That select chooses its source by riderId, taking
 * either the user's own motorcycles or the shared ones of that rider, and adds the part's stored
 * motorcycle if the list lacks it.
 */
import { Checkbox, FormControlLabel } from '@mui/material'
import { Controller, useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import {
  type AnyMotorcycle,
  useMotorcycles,
  useSharedMotorcycles,
} from '@/client/features/garage/motorcyclesService'
import { FormField } from '@/client/ui/forms/FormField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { type SparePart, sparePartCategories } from '@/contract/spareParts'
import type { PartFields } from './partFields'

type Props = {
  /** The rider in whose inventory a mechanic adds the part. */
  riderId?: string
  /** The part's current motorcycle, which stays in the options even if it was archived. */
  stored?: SparePart['motorcycle']
}

export function EssentialStep(props: Props) {
  const { t } = useTranslation('spare-parts')
  const { register, control, watch, formState } = useFormContext<PartFields>()
  const { errors } = formState
  // The checkbox goes through Controller because its state belongs in checked, not in value.
  // Watching the same field renders the step again on each click, which shows or hides the
  // motorcycle.
  return (
    <WizardStep
      title={t('wizard.steps.essential', 'Essential Info')}
      description={t(
        'wizard.descriptions.essential',
        'Enter the basic details for this spare part. Name and category are required.',
      )}
      tip={t('wizard.progress.step1', 'Step 1 of 3 - This step is required')}
    >
      <FormField>
        <TextField
          label={t('form.label.name', 'Part Name')}
          required
          error={errors.name?.message}
          {...register('name')}
        />
      </FormField>
      <FormField size="third">
        <SelectField
          label={t('form.label.category', 'Category')}
          required
          options={sparePartCategories.map((value) => ({ value, label: t(`category.${value}`) }))}
          {...register('category')}
        />
      </FormField>
      <FormField size="third">
        <TextField
          label={t('form.label.quantity', 'Current Quantity')}
          decimal
          error={errors.quantity?.message}
          {...register('quantity')}
        />
      </FormField>
      <FormField size="third">
        <TextField
          label={t('form.label.minQuantity', 'Minimum Quantity')}
          decimal
          helperText={t('form.hint.minQuantity', 'Alert threshold when stock is low')}
          error={errors.minQuantity?.message}
          {...register('minQuantity')}
        />
      </FormField>
      <FormField>
        <Controller
          name="universalPart"
          control={control}
          render={({ field: { value, ...field } }) => (
            <FormControlLabel
              control={<Checkbox checked={value} {...field} />}
              label={t('form.label.universalPart', 'Universal Part (fits any bike)')}
            />
          )}
        />
      </FormField>
      {!watch('universalPart') && <MotorcycleField {...props} />}
    </WizardStep>
  )
}

/**
 * Joins what is present, so a missing part leaves no double space or empty brackets. Make A, model
 * B and nickname C give "A B (C)"; without a nickname it is "A B".
 */
const nameOf = ({
  bikeMake,
  bikeModel,
  nickname,
}: Pick<AnyMotorcycle, 'bikeMake' | 'bikeModel' | 'nickname'>) =>
  [bikeMake, bikeModel, nickname && `(${nickname})`].filter(Boolean).join(' ')

/**
 * Mounted only while the part isn't universal, so the lists are requested from here and not by the
 * step itself.
 */
function MotorcycleField({ riderId, stored }: Props) {
  const { t } = useTranslation('spare-parts')
  const { register } = useFormContext<PartFields>()
  // Hooks may not be called conditionally, so both run on every render with opposite flags, and
  // the choice between their results follows below.
  const own = useMotorcycles(false, !riderId)
  const shared = useSharedMotorcycles(!!riderId)
  // Shared motorcycles can belong to several riders, hence the filter. The result stays undefined
  // until the list in question has data.
  const motorcycles: AnyMotorcycle[] | undefined = riderId
    ? shared.data?.filter(({ rider }) => rider.id === riderId)
    : own.data
  // Without this option, the select couldn't show the motorcycle that the part already has, for
  // example an archived one. It is also added while the list is still loading. The stored object
  // names make and model differently, so they are copied to the names that nameOf reads.
  const missing =
    stored && !motorcycles?.some(({ id }) => id === stored.id)
      ? [{ ...stored, bikeMake: stored.manufacturer, bikeModel: stored.model }]
      : []
  // The select stays disabled as long as there is no list, so nobody chooses from incomplete
  // options. An empty list does enable it, with the placeholder for no motorcycle.
  return (
    <FormField>
      <SelectField
        label={t('form.label.motorcycle', 'Specific Motorcycle')}
        placeholder={t('common:none', 'None')}
        options={[...(motorcycles ?? []), ...missing].map((motorcycle) => ({
          value: motorcycle.id,
          label: nameOf(motorcycle),
        }))}
        disabled={!motorcycles}
        {...register('motorcycleId')}
      />
    </FormField>
  )
}
