import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { fitsWheel, type Wheel } from '@/client/features/tires/fitsWheel'
import { tireName } from '@/client/features/tires/tireText'
import type { SelectOption } from '@/client/ui/forms/SelectField'
import type { EquipmentDraft, EquipmentSet } from '@/contract/events'
import type { Motorcycle } from '@/contract/motorcycles'
import type { Setup } from '@/contract/setups'
import type { Tire } from '@/contract/tires'

/** All options of the form. Includes archived records, because past events refer to them. */
export type Garage = {
  motorcycles: Pick<
    Motorcycle,
    'id' | 'nickname' | 'bikeMake' | 'bikeModel' | 'isArchived' | 'masterMotorcycleId'
  >[]
  setups: Pick<Setup, 'id' | 'name' | 'isArchived' | 'motorcycleId'>[]
  tires: Tire[]
  /** Until then, `setups` contains only the selected one. */
  hasAllSetups: boolean
}

/** Adds the setup of the stored equipment, which may have been archived since. */
export function setupsWith(set: EquipmentSet | null, setups: Garage['setups']): Garage['setups'] {
  const own = set?.setup
  if (!own || setups.some(({ id, isArchived }) => id === own.id && !isArchived)) return setups
  const stored = { ...own, motorcycleId: set.motorcycleId, isArchived: false }
  return [...setups.filter(({ id }) => id !== own.id), stored]
}

/** Setups of the motorcycle, and of other records for the same physical motorcycle. */
export function setupsFor(chosenId: string | null, { motorcycles, setups }: Garage) {
  const master = motorcycles.find(({ id }) => id === chosenId)?.masterMotorcycleId
  const isSame = (id: string | null) =>
    id === chosenId ||
    (!!master && motorcycles.some((one) => one.id === id && one.masterMotorcycleId === master))
  return chosenId ? setups.filter((one) => !one.isArchived && isSame(one.motorcycleId)) : []
}

type Words = { laps: string; unnamedSetup: string }

/**
 * The options of each field. The stored values are always included, so that their names can be
 * displayed.
 */
export function choicesFrom(
  garage: Garage,
  { stored, setups, words }: { stored: EquipmentDraft; setups: Garage['setups']; words: Words },
) {
  const tireOption = ({ id, uniqueID, laps, ...tire }: Tire): SelectOption => ({
    value: id,
    label:
      [uniqueID, tireName(tire)].filter(Boolean).join(' · ') +
      (words.laps && ` • ${laps} ${words.laps}`),
  })
  const tiresFor = (wheel: Wheel, storedId: string | null) =>
    garage.tires
      .filter((tire) => tire.id === storedId || (!tire.isArchived && fitsWheel(wheel)(tire)))
      .map(tireOption)
  return {
    motorcycles: garage.motorcycles
      .filter(({ id, isArchived }) => !isArchived || id === stored.motorcycleId)
      .map((one) => ({ value: one.id, label: motorcycleName(one) })),
    setups: setups.map(({ id, name }) => ({ value: id, label: name || words.unnamedSetup })),
    frontTires: tiresFor('Front', stored.frontTireId),
    rearTires: tiresFor('Rear', stored.rearTireId),
  }
}
