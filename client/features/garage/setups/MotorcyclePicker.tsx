/*
 * Picks the motorcycle of a setup within a react-hook-form form. For a mechanic, the shared
 * motorcycles give the riders, the rider narrows the motorcycles, and only the motorcycle's id is
 * a form field; the picked rider stays in local state. For anyone else the own motorcycles are
 * offered and there is no rider field. One `hint` text covers the cases with nothing to choose
 * from, and takes the place of the options.
 */
import { useState } from 'react'
import { useController } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { DetourLink } from '@/client/ui/forms/DetourLink'
import { FormField } from '@/client/ui/forms/FormField'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { SetupMotorcycle } from '@/contract/setups'
import type { SharedMotorcycle } from '@/contract/sharing'
import { distinct } from '../distinct'
import { motorcycleName } from '../motorcycleName'
import { personName } from '../owners'
import type { SetupFields } from './setupFields'

type Props = {
  /** The user's own motorcycles; undefined while loading. */
  own: SetupMotorcycle[] | undefined
  /** Shared motorcycles, for a mechanic; they replace the own ones. */
  shared: SharedMotorcycle[] | undefined
  /** The setup's current motorcycle, which may be archived and not in the list. */
  chosen: SetupMotorcycle | undefined
}

/**
 * Selects a motorcycle; with several riders, first the rider. The setup changes only when the user
 * makes a selection.
 */
export function MotorcyclePicker({ own, shared, chosen }: Props) {
  const { t } = useTranslation('setups')
  const { field, fieldState } = useController<SetupFields, 'motorcycleId'>({ name: 'motorcycleId' })
  // Only a rider picked by hand. The rider in effect is `riderId`.
  const [pickedRider, setPickedRider] = useState('')
  // Each rider once, though a rider may share several motorcycles.
  const riders = distinct((shared ?? []).flatMap(({ rider }) => rider ?? []))
  // Finds the rider through the motorcycle already in the form, so that an existing setup opens
  // with its rider filled in.
  const ownerId = shared?.find(({ id }) => id === field.value)?.rider.id ?? ''
  // A single rider is taken without asking. Otherwise a pick by hand comes before the owner of the
  // current motorcycle.
  const riderId = riders.length === 1 ? riders[0]!.id : pickedRider || ownerId
  // Stays undefined while the own motorcycles load, which is not the same as an empty list: the
  // first shows the loading text, the second says that none are available.
  const offered = shared ? shared.filter(({ rider }) => !riderId || rider?.id === riderId) : own
  const mustPickRider = riders.length > 0 && !riderId

  const hint = mustPickRider
    ? t('form.select.selectRiderFirst', 'Select a rider first')
    : !offered
      ? t('form.select.loadingMotorcycles', 'Loading motorcycles...')
      : offered.length === 0 && t('form.select.noMotorcyclesAvailable', 'No motorcycles available')
  const name = (motorcycle: SetupMotorcycle) =>
    `${motorcycleName(motorcycle)} (${motorcycle.productionYear ?? t('common:value.notAvailable', 'Not available')})`
  const hasNone = !shared && own?.length === 0
  // False when the current motorcycle is not among the options, for example because it is
  // archived. The field then looks empty and the name appears below it, while the form keeps the
  // id, so saving without a new choice doesn't lose it.
  const isListed = !hint && offered?.some(({ id }) => id === field.value)

  return (
    <>
      {riders.length > 0 && (
        <FormField size="half">
          <SelectField
            label={t('form.label.rider', 'Rider')}
            required
            placeholder=""
            options={riders.map((rider) => ({ value: rider.id, label: personName(rider) }))}
            value={riderId}
            onChange={({ target }) => {
              setPickedRider(target.value)
              // A motorcycle of the previous rider must not stay in the form under the new one.
              field.onChange('')
            }}
            helperText={
              mustPickRider &&
              t('form.helper.selectRiderFirst', 'Select a rider to see their motorcycles')
            }
          />
        </FormField>
      )}
      <FormField size="half">
        <SelectField
          label={t('form.label.motorcycle', 'Motorcycle')}
          required
          disabled={mustPickRider || !offered}
          placeholder={hint || t('common:selectMotorcycle', 'Select Motorcycle')}
          options={
            hint ? [] : (offered ?? []).map((bike) => ({ value: bike.id, label: name(bike) }))
          }
          ref={field.ref}
          value={isListed ? field.value : ''}
          onChange={field.onChange}
          onBlur={field.onBlur}
          error={fieldState.error?.message}
          helperText={
            chosen && !isListed
              ? name(chosen)
              : hasNone && (
                  <DetourLink to="/motorcycles/new" field="motorcycleId">
                    {t('form.addMotorcycleFirst', 'You have no motorcycles yet: add one first')}
                  </DetourLink>
                )
          }
        />
      </FormField>
    </>
  )
}
