import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { fitsWheel, type Wheel } from '@/client/features/tires/fitsWheel'
import { tireName } from '@/client/features/tires/tireText'
import type { SelectOption } from '@/client/ui/forms/SelectField'
import type { EquipmentDraft, EquipmentSet } from '@/contract/events'
import type { Motorcycle } from '@/contract/motorcycles'
import type { Setup } from '@/contract/setups'
import type { Tire } from '@/contract/tires'

/** All that the rider has; what is archived too, for a past event still names it. */
export type Garage = {
  motorcycles: Pick<
    Motorcycle,
    'id' | 'nickname' | 'bikeMake' | 'bikeModel' | 'isArchived' | 'masterMotorcycleId'
  >[]
  setups: Pick<Setup, 'id' | 'name' | 'isArchived' | 'motorcycleId'>[]
  tires: Tire[]
  /** Until they have come, `setups` holds the chosen one alone. */
  hasAllSetups: boolean
}

/** The rider's setups with that of the stored set, which stays on offer though it was archived since. */
export function setupsWith(set: EquipmentSet | null, setups: Garage['setups']): Garage['setups'] {
  const own = set?.setup
  if (!own || setups.some(({ id, isArchived }) => id === own.id && !isArchived)) return setups
  const stored = { ...own, motorcycleId: set.motorcycleId, isArchived: false }
  return [...setups.filter(({ id }) => id !== own.id), stored]
}

/** Those of the motorcycle, and of other records that stand for the same machine. */
export function setupsFor(chosenId: string | null, { motorcycles, setups }: Garage) {
  const master = motorcycles.find(({ id }) => id === chosenId)?.masterMotorcycleId
  const isSame = (id: string | null) =>
    id === chosenId ||
    (!!master && motorcycles.some((one) => one.id === id && one.masterMotorcycleId === master))
  return chosenId ? setups.filter((one) => !one.isArchived && isSame(one.motorcycleId)) : []
}

type Words = { laps: string; unnamedSetup: string }

/** What the fields offer; what is stored already can be read there whatever became of it. */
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
