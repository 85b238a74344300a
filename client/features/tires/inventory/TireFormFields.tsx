/*
 * Renders the tire form for both creating and editing, and an `id` in the initial value decides
 * which. toFields turns that value into texts, the user edits them, tireSchema checks them, and
 * toDraft turns them into the numbers and nulls that tireService receives. Quantity and initial
 * usage are offered only for a new tire; a stored one shows its unique ID instead.
 */
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useCreateForTeam } from '@/client/ui/forms/useCreateForTeam'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { tireOrientations, tireStatuses, tireTypes } from '@/contract/tires'
import { tireService } from '../tireService'
import { useTireWords } from '../useTireWords'
import { CatalogueFields } from './CatalogueFields'
import { InitialUsage } from './InitialUsage'
import { toDraft, toFields, tireSchema } from './tireFields'
import type { TireFormProps } from './TireForm'
import { useTireMessages } from './useTireMessages'

export function TireFormFields({ initialTire, onSubmitSuccess, onCancel }: TireFormProps) {
  const { t } = useTranslation('tires')
  const { distanceUnit, displayCurrency } = useUnits()
  const word = useTireWords()
  // A prefill from the catalogue or the address has no `id`, so it counts as a new tire even
  // though it brings values.
  const stored = initialTire && 'id' in initialTire ? initialTire : undefined
  // Also the baseline for the price comparison below. When editing, quantity and usage have no
  // inputs, and their defaults "1", "0" and "0" satisfy the schema.
  const fields = toFields(initialTire)
  const form = useRecordForm({
    schema: tireSchema(useTireMessages()),
    record: stored,
    fields,
    // An untouched price keeps the currency it was stored with. For a tire priced in EUR and a
    // user who displays USD, changing only the model sends EUR, while typing another price sends
    // USD. Without the comparison, the old amount would be relabelled with a different currency,
    // as nothing here converts it.
    toDraft: (typed) =>
      toDraft(
        typed,
        distanceUnit,
        stored && typed.purchasePrice === fields.purchasePrice ? stored.currency : displayCurrency,
      ),
    service: { ...tireService, create: useCreateForTeam(tireService.create) },
    // The quantity comes from the draft and is a number: 4 gives the message for several tires
    // with a count of 4, and 1 gives the singular one.
    saved: ({ quantity }) =>
      stored
        ? t('form.snackbar.updateSuccess', 'Tire updated successfully')
        : quantity > 1
          ? t('form.snackbar.createSuccessMultiple', '{{count}} tires created successfully', {
              count: quantity,
            })
          : t('form.snackbar.createSuccess', 'Tire created successfully'),
    onSaved: onSubmitSuccess && (() => onSubmitSuccess()),
  })
  const { register, setValue, formState } = form
  const { errors } = formState
  // Only the label is translated. The value stays the word of the contract, because toDraft
  // discards a type or orientation it does not recognise.
  const choices = (words: readonly string[]) =>
    words.map((value) => ({ value, label: word(value) }))
  // Stands for the empty choice of type and orientation, which toDraft sends as null. The status
  // has no such choice, since it falls back to "New".
  const unknown = t('form.select.unknown', 'Unknown')
  // This refusal is recognised by its English wording and replaced with a translated text. If that
  // wording changes, the failure is shown as it arrives, like the others.
  const failure = form.failure?.includes('Cannot change tire status to "New"')
    ? t(
        'form.validation.statusNewWithUsage',
        'Cannot change tire status to "New" when it has recorded usage (laps or distance)',
      )
    : form.failure

  return (
    <RecordForm
      form={{ ...form, failure }}
      saveLabel={stored ? t('common:button.update', 'Update') : t('common:button.create', 'Create')}
      onCancel={onCancel}
    >
      <FormSection spacing={2}>
        <CatalogueFields canPick={!stored} />
        <FormField size="third">
          <SelectField
            label={t('form.label.type', 'Type')}
            placeholder={unknown}
            options={choices(tireTypes)}
            {...register('type')}
          />
        </FormField>
        <FormField size="third">
          <SelectField
            label={t('form.label.orientation', 'Orientation')}
            placeholder={unknown}
            options={choices(tireOrientations)}
            {...register('orientation')}
          />
        </FormField>
        <FormField size="third">
          <TextField label={t('form.label.dot', 'DOT Code')} {...register('dot')} />
        </FormField>
        <FormField size="half">
          <SelectField
            label={t('form.label.status', 'Status')}
            options={choices(tireStatuses)}
            {...register('status', {
              // Resets the usage inputs so that the locked fields show the 0 that toDraft will
              // send for a new tire. Going back to another status does not bring the earlier
              // figures back.
              onChange: ({ target }) => {
                if (target.value !== 'New') return
                setValue('distance', '0')
                setValue('laps', '0')
              },
            })}
          />
        </FormField>
        <FormField size="half">
          {stored ? (
            <TextField
              label={t('form.label.uniqueIdGenerated', 'Unique ID')}
              value={stored.uniqueID}
              disabled
              helperText={t('form.helperText.uniqueIdGenerated', 'Automatically generated')}
            />
          ) : (
            <TextField
              label={t('form.label.quantity', 'Quantity')}
              decimal
              helperText={t('form.helperText.quantity', 'Number of identical tires to create')}
              error={errors.quantity?.message}
              {...register('quantity')}
            />
          )}
        </FormField>
      </FormSection>
      {!stored && <InitialUsage distanceUnit={distanceUnit} />}
      <FormSection title={t('form.section.purchasePrice', 'Purchase Price')} spacing={2}>
        <FormField size="half">
          <TextField
            label={`${t('form.label.purchasePrice', 'Purchase Price')} (${getCurrencySymbol(displayCurrency)})`}
            decimal
            helperText={t('form.helperText.purchasePrice', 'Optional - enables cost analytics')}
            error={errors.purchasePrice?.message}
            {...register('purchasePrice')}
          />
        </FormField>
      </FormSection>
    </RecordForm>
  )
}
