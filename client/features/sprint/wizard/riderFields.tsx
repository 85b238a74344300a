/*
 * Draws the inputs for one rider in three groups: the person, the equipment and the plan. None of
 * the groups stores values of its own; they use the form from the react-hook-form context and need
 * a FormProvider with RiderFields around them. The records to choose from come in as props. The
 * selects put only ids into the form, and toAssignment adds the display names afterwards.
 */
import { FormControlLabel, Stack, Switch } from '@mui/material'
import { useFormContext, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { GuestRiderButton } from '@/client/features/teams/GuestRiderButton'
import { FormField } from '@/client/ui/forms/FormField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { longestRiderNumber } from '@/contract/lengths'
import type { TeamMember } from '@/contract/teams'
import { bikeName, tireName } from '../equipmentNames'
import type { RiderFields } from './riderAssignment'
import type { Equipment } from './useEquipment'

/**
 * isNew unlocks the choice of the rider and the guest button. For an existing entry both stay
 * disabled, so its number and main rider flag can change here, but not the person.
 */
type PersonProps = { members: TeamMember[]; isNew: boolean }

/**
 * A member without a name is listed by email, the same fallback that toAssignment uses for the
 * table.
 */
export function PersonFields({ members, isNew }: PersonProps) {
  const { t } = useTranslation('sprintRaces')
  // The switch is not registered like the other inputs, so it needs control to read its value and
  // setValue to write it. setValue doesn't mark a field as dirty by itself, hence the shouldDirty
  // option.
  const { register, setValue, control, formState } = useFormContext<RiderFields>()
  // Renders this component again when the flag changes. The switch is controlled, so without this
  // subscription it could keep showing the old state after setValue.
  const isMainRider = useWatch({ control, name: 'isMainRider' })
  return (
    <>
      <FormField size="half">
        <Stack direction="row" sx={{ gap: 1, alignItems: 'flex-start' }}>
          <SelectField
            label={t('common:rider', 'Rider')}
            placeholder={t('validation.riderRequired', 'Please select a rider')}
            required
            disabled={!isNew}
            options={members.map(({ userId, name, email }) => ({
              value: userId,
              label: name || email,
            }))}
            error={formState.errors.riderId?.message}
            {...register('riderId')}
          />
          <GuestRiderButton disabled={!isNew} />
        </Stack>
      </FormField>
      <FormField size="quarter">
        <TextField
          label={t('form.riderNumber', 'Rider Number')}
          slotProps={{ htmlInput: { maxLength: longestRiderNumber } }}
          {...register('riderNumber')}
        />
      </FormField>
      <FormField size="quarter">
        <FormControlLabel
          label={t('form.isMainRider', 'Main Rider')}
          control={
            <Switch
              checked={isMainRider}
              onChange={(_event, isOn) => setValue('isMainRider', isOn, { shouldDirty: true })}
            />
          }
          sx={{ mt: { sm: 3 } }}
        />
      </FormField>
    </>
  )
}

/**
 * The four selects show no errors, because riderSchema accepts any string for these ids, the empty
 * one included.
 */
export function EquipmentFields({ motorcycles, setups, tires }: Equipment) {
  // Uses the common namespace, unlike the other two groups, so the keys below need no prefix.
  const { t } = useTranslation('common')
  const { register } = useFormContext<RiderFields>()
  // Both tire selects share this list: any tire can be chosen for either wheel, even the same one
  // for both.
  const tireOptions = tires.map((tire) => ({ value: tire.id, label: tireName(tire) }))
  // A nickname wins over the name that bikeName builds; an empty nickname counts as none.
  const bikeOptions = motorcycles.map((bike) => ({
    value: bike.id,
    label: bike.nickname || bikeName(bike),
  }))
  // Offers each setup whatever motorcycle is chosen, as nothing here looks at motorcycleId.
  const setupOptions = setups.map(({ id, name }) => ({ value: id, label: name }))
  // `as const` keeps the names literal, so that register accepts them as fields of RiderFields; as
  // plain strings they would not compile.
  const choices = [
    { name: 'motorcycleId', label: t('motorcycle', 'Motorcycle'), options: bikeOptions },
    { name: 'setupId', label: t('setup', 'Setup'), options: setupOptions },
    { name: 'frontTireId', label: t('frontTire', 'Front Tire'), options: tireOptions },
    { name: 'rearTireId', label: t('rearTire', 'Rear Tire'), options: tireOptions },
  ] as const
  // The field name doubles as the React key, so it must stay unique among the choices.
  return choices.map(({ name, label, options }) => (
    <FormField key={name} size="half">
      <SelectField
        label={label}
        placeholder={t('none', 'None')}
        options={options}
        {...register(name)}
      />
    </FormField>
  ))
}

/**
 * The times are plain text inputs. riderSchema checks them with readSeconds, the same function
 * that toAssignment uses to fill the draft, so both read a text alike. The strategies have no rule
 * and therefore show no error.
 */
export function PlanFields() {
  const { t } = useTranslation('sprintRaces')
  const { register, formState } = useFormContext<RiderFields>()
  const { errors } = formState
  return (
    <>
      <FormField size="half">
        <TextField
          label={t('form.targetQualifyingTime', 'Target Qualifying Time (seconds)')}
          helperText={t(
            'form.targetQualifyingTimeHelper',
            'Target lap time in seconds, e.g., 102.345',
          )}
          error={errors.targetQualifyingTime?.message}
          {...register('targetQualifyingTime')}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.targetRaceTime', 'Target Race Time (seconds)')}
          helperText={t(
            'form.targetRaceTimeHelper',
            'Target lap time in the race in seconds, e.g., 103.500',
          )}
          error={errors.targetRaceTime?.message}
          {...register('targetRaceTime')}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.qualifyingStrategy', 'Qualifying Strategy')}
          multiline
          rows={2}
          {...register('qualifyingStrategy')}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.raceStrategy', 'Race Strategy')}
          multiline
          rows={2}
          {...register('raceStrategy')}
        />
      </FormField>
    </>
  )
}
