/*
 * Asks which motorcycle a new maintenance record is for and hands its id to the caller. Riders
 * choose among their own motorcycles, mechanics among the shared ones where they may add
 * maintenance. The list is loaded and filtered first, then either a warning or the select fields
 * appear. Choosing also updates the selected rider in the mechanic context, which has to match the
 * motorcycle before the caller goes on.
 */
import { Alert } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import {
  type AnyMotorcycle,
  useMotorcycles,
  useSharedMotorcycles,
} from '@/client/features/garage/motorcyclesService'
import { ownersOf, personName } from '@/client/features/garage/owners'
import { useMechanicContext } from '@/client/state/useMechanicContext'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { Loaded } from '@/client/ui/loading/Loaded'
import type { QueryState } from '@/client/ui/loading/queryState'
import { SelectField } from '@/client/ui/forms/SelectField'

/**
 * Called with the id as soon as a motorcycle is picked; there is no separate confirm button.
 */
type Props = { onChoose: (motorcycleId: string) => void }

/** Selects the motorcycle of a new record; for mechanics with several riders, first the rider. */
export function MotorcycleStep({ onChoose }: Props) {
  const { t } = useTranslation('maintenance')
  const { isMechanic } = useMechanicContext()
  // Both hooks are called on every render, because React needs a stable order of hooks. They get
  // opposite flags, and the result that fits the role is picked below.
  const own = useMotorcycles(false, !isMechanic)
  const shared = useSharedMotorcycles(isMechanic)
  // The common type lets the rest of the step treat both lists alike, so fields such as rider and
  // mechanicPermissions may be absent.
  const motorcycles: QueryState<AnyMotorcycle[]> = isMechanic ? shared : own
  return (
    <Loaded reads={motorcycles}>
      {(all) => {
        // Riders keep their whole list. For mechanics a motorcycle without permissions counts as
        // not allowed, so three shared motorcycles with one writable leave one to choose. If none
        // is left, the warning replaces the fields.
        const offered = all.filter(
          ({ mechanicPermissions }) => !isMechanic || mechanicPermissions?.canAddMaintenance,
        )
        return (
          <FormSection title={t('selectMotorcycleTitle', 'Select Motorcycle')}>
            <FormField>
              {isMechanic
                ? t(
                    'selectMotorcycleDescriptionMechanic',
                    'Select which motorcycle you want to create maintenance for',
                  )
                : t(
                    'selectMotorcycleDescription',
                    'Select which of your motorcycles you want to create maintenance for',
                  )}
            </FormField>
            {offered.length > 0 ? (
              <Choice motorcycles={offered} onChoose={onChoose} />
            ) : (
              <Alert severity="warning" sx={{ width: '100%' }}>
                {isMechanic
                  ? t(
                      'noSharedMotorcycles',
                      'No shared motorcycles available. Ask riders to grant you access via Team Manager.',
                    )
                  : t(
                      'noOwnMotorcycles',
                      "You don't have any motorcycles yet. Add one first in the Motorcycles section.",
                    )}
              </Alert>
            )}
          </FormSection>
        )
      }}
    </Loaded>
  )
}

/**
 * Separate from the loading part, so its state starts once there are motorcycles to choose from.
 */
function Choice({ motorcycles, onChoose }: Props & { motorcycles: AnyMotorcycle[] }) {
  const { t } = useTranslation('maintenance')
  const { selectRider } = useMechanicContext()
  // Empty means all riders, which is also what the placeholder option stands for.
  const [riderId, setRiderId] = useState('')
  const riders = ownersOf(motorcycles)
  // With two riders the motorcycle field stays disabled until one is chosen. With one rider there
  // is nothing to decide, so it is enabled at once.
  const mustChoose = riders.length > 1 && !riderId
  // Gives "Name (2019) - Rider" while no rider is chosen, and "Name (2019)" afterwards, when the
  // rider's name would just repeat the other field. A missing year reads N/A, and the filter drops
  // the rider part if there is none.
  const nameOf = ({ rider, ...motorcycle }: AnyMotorcycle) =>
    [
      `${motorcycleName(motorcycle)} (${motorcycle.productionYear ?? 'N/A'})`,
      !riderId && rider && personName(rider),
    ]
      .filter(Boolean)
      .join(' - ')

  return (
    <>
      {riders.length > 0 && (
        <FormField size="half">
          <SelectField
            label={t('selectRider', 'Select Rider')}
            placeholder={t('allRiders', 'All Riders')}
            options={riders.map((rider) => ({
              value: rider.id,
              label: [rider.name, `(${rider.email})`].filter(Boolean).join(' '),
            }))}
            value={riderId}
            onChange={({ target }) => {
              // The local state narrows the motorcycle options, while the context tells the rest
              // of the app which rider is meant. Going back to all riders sends null there, not an
              // empty string.
              setRiderId(target.value)
              selectRider(target.value || null)
            }}
          />
        </FormField>
      )}
      <FormField size="half">
        <SelectField
          label={t('selectMotorcycle', 'Select Motorcycle')}
          placeholder=""
          disabled={mustChoose}
          helperText={
            mustChoose && t('selectRiderFirst', 'Please select a rider first to filter motorcycles')
          }
          options={motorcycles
            .filter(({ rider }) => !riderId || rider?.id === riderId)
            .map((motorcycle) => ({ value: motorcycle.id, label: nameOf(motorcycle) }))}
          value=""
          onChange={({ target }) => {
            // The rider is taken from the motorcycle itself, since with a single rider the rider
            // field may still be empty. Own motorcycles without a rider leave the context as it
            // is. This comes before onChoose, which lets the dialog replace this step with the
            // form; that is also why the field's value can stay empty.
            const rider = motorcycles.find(({ id }) => id === target.value)?.rider
            if (rider) selectRider(rider.id)
            onChoose(target.value)
          }}
        />
      </FormField>
    </>
  )
}
