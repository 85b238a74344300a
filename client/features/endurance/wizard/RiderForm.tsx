/*
 * Form for one rider, used to add a new row or edit an existing one. The values are held as form
 * fields, checked by a schema with translated messages, and turned into a `RiderRow` by
 * `fromRiderFields`. A row leaves the form in two ways: the submit button passes it to `onSave`,
 * and the parent can fetch it with `complete` when the user moves on without confirming. Switching
 * to another rider needs a new `key` from the parent, because the fields take their defaults at
 * mount.
 */
import { zodResolver } from '@hookform/resolvers/zod'
import { Button, Stack } from '@mui/material'
import { type Ref, useImperativeHandle } from 'react'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { GuestRiderButton } from '@/client/features/teams/GuestRiderButton'
import { FormField } from '@/client/ui/forms/FormField'
import { FormRow } from '@/client/ui/forms/FormRow'
import { Panel } from '@/client/ui/screen/Panel'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useDirtyCheck, useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { longestRiderNumber } from '@/contract/lengths'
import type { TeamMember } from '@/contract/teams'
import { fromRiderFields, type RiderFields, riderSchema, toRiderFields } from './riderFields'
import type { RiderRow } from './wizardData'

/**
 * Lets the parent pull the input at the moment it needs it, instead of following every key press.
 */
export type RiderEntry = {
  /** Returns the row of a rider that was not confirmed with the button, or that it is incomplete. */
  complete: () => RiderRow | 'incomplete' | undefined
}
type Props = {
  ref: Ref<RiderEntry>
  /**
   * The riders to choose from. A member without a name is listed by email.
   */
  members: TeamMember[]
  /** The row to edit; undefined for a new rider. */
  row?: RiderRow
  /** Focuses the first field, for adding several riders in a row. */
  takesFocus: boolean
  /**
   * Called with valid rows only; the parent then stores the row and resets the form.
   */
  onSave: (row: RiderRow) => void
  onCancel: () => void
}

export function RiderForm({ ref, members, row, takesFocus, onSave, onCancel }: Props) {
  const { t, i18n } = useTranslation('enduranceRaces')
  // Serves both as the help text below the dry lap time and as the schema's message for a wrong
  // format, so the two stay the same.
  const lapFormat = t('riderManagement.lapTimeFormat', 'Format: MM:SS.ms (e.g., 2:37.123)')
  // Built during render, since its messages depend on the current language.
  const schema = riderSchema({
    lapFormat,
    rider: t('validation.riderRequired', 'Rider is required'),
    lap: t('validation.avgLapTimePositive', 'Average lap time must be positive'),
    stamina: t('validation.stintDurationPositive', 'Stint duration must be positive'),
    fuel: t('validation.fuelPositive', 'Fuel consumption must be positive'),
  })
  // `defaultValues` are read on the first render. A different `row` passed later under the same
  // key does not change the fields, which is what keeps typed input when the parent merely shifts
  // the index.
  const { register, handleSubmit, getValues, formState, control } = useForm<RiderFields>({
    defaultValues: toRiderFields(row, i18n.language),
    resolver: zodResolver(schema),
  })
  // `isDirty` must be read during render: react-hook-form tracks just those parts of `formState`
  // that a render has read. Reading it first inside `complete` could give an outdated value.
  const { errors, isDirty } = formState
  useUnsavedChanges(useDirtyCheck({ getValues, control }).isChanged)
  // Validates first. With errors it does not call `onSave`, but fills `errors` and focuses the
  // first invalid field. `row` is passed along so that an edit starts from the existing row.
  const save = handleSubmit((fields) => onSave(fromRiderFields(fields, row)))
  // Has no dependency list, so the handle is renewed after each render and `complete` sees the
  // current `isDirty`, `row` and `schema`.
  useImperativeHandle(ref, () => ({
    complete() {
      // An untouched form is no rider at all, so empty required fields do not keep the user from
      // moving on once riders are in the list. For an opened row, undefined means that it stays as
      // stored.
      if (!isDirty) return undefined
      // `handleSubmit` answers asynchronously, but the caller needs the result at once. This check
      // is synchronous, so the schema must not contain async rules: `safeParse` throws on them.
      const entered = schema.safeParse(getValues())
      // Returns the row without calling `onSave`; the caller stores it. Doing both would add a new
      // rider twice.
      if (entered.success) return fromRiderFields(entered.data, row)
      // Run for its error display. The same values have just failed the same schema, so `onSave`
      // is not reached.
      void save()
      return 'incomplete'
    },
  }))
  const add = t('riderManagement.addRider', 'Add Rider/Motorcycle')

  return (
    <Panel title={row ? t('riderManagement.editRider', 'Edit Rider') : add}>
      <form
        noValidate
        onSubmit={(event) => {
          // `save` is called without the event, so the browser's own submit, which would reload
          // the page, has to be stopped here.
          event.preventDefault()
          void save()
        }}
      >
        <FormRow>
          <FormField size="half">
            <Stack direction="row" sx={{ gap: 1, alignItems: 'flex-start' }}>
              <SelectField
                label={t('live.rider', 'Rider')}
                placeholder={t('riderManagement.selectRider', 'Select a rider')}
                required
                options={members.map(({ userId, name, email }) => ({
                  value: userId,
                  label: name || email,
                }))}
                // eslint-disable-next-line jsx-a11y/no-autofocus -- an edited row may lie far below
                autoFocus={takesFocus}
                error={errors.riderId?.message}
                {...register('riderId')}
              />
              <GuestRiderButton />
            </Stack>
          </FormField>
          <FormField size="half">
            <TextField
              label={t('riderManagement.riderNumber', 'Rider Number')}
              placeholder={t('riderManagement.riderNumberPlaceholder', 'e.g., #25')}
              slotProps={{ htmlInput: { maxLength: longestRiderNumber } }}
              {...register('riderNumber')}
            />
          </FormField>
          <FormField size="third">
            <TextField
              label={t('riderManagement.avgLapTime', 'Dry Lap Time')}
              placeholder="2:37.123"
              helperText={lapFormat}
              required
              error={errors.dryLap?.message}
              {...register('dryLap')}
            />
          </FormField>
          <FormField size="third">
            <TextField
              label={t('riderManagement.wetLapTime', 'Wet Lap Time (Optional)')}
              placeholder="2:45.000"
              helperText={t('riderManagement.wetLapTimeHelp', 'Lap time in full wet conditions')}
              error={errors.wetLap?.message}
              {...register('wetLap')}
            />
          </FormField>
          <FormField size="third">
            <TextField
              label={t('riderManagement.dryingLapTime', 'Drying Lap Time (Optional)')}
              placeholder="2:40.000"
              helperText={t('riderManagement.dryingLapTimeHelp', 'Lap time on drying track')}
              error={errors.dryingLap?.message}
              {...register('dryingLap')}
            />
          </FormField>
          <FormField size="half">
            <TextField
              label={t('riderManagement.stamina', 'Stamina (minutes)')}
              helperText={t('riderManagement.staminaHelp', 'How long rider can maintain pace')}
              unit={t('createRace.minutes', 'min')}
              decimal
              required
              error={errors.stamina?.message}
              {...register('stamina')}
            />
          </FormField>
          <FormField size="half">
            <TextField
              label={t('riderManagement.fuelConsumption', 'Fuel Consumption')}
              helperText={t('riderManagement.fuelHelp', 'Fuel consumption rate')}
              unit="L/100km"
              decimal
              required
              error={errors.fuel?.message}
              {...register('fuel')}
            />
          </FormField>
          <Stack direction="row" sx={{ width: '100%', justifyContent: 'flex-end', gap: 2 }}>
            {row && (
              <Button onClick={onCancel} variant="outlined">
                {t('common:cancel', 'Cancel')}
              </Button>
            )}
            <Button type="submit" variant="outlined">
              {row ? t('common:button.update', 'Update') : add}
            </Button>
          </Stack>
        </FormRow>
      </form>
    </Panel>
  )
}
