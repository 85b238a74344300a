import { idempotentCreator } from '@/client/ui/forms/idempotentCreator'
import { partialUpdater } from '@/client/ui/forms/partialUpdater'
import type {
  EnduranceRace,
  EnduranceRaceDraft,
  EnduranceRiderDraft,
} from '@/contract/enduranceRaces'
import { enduranceRaceService } from '../enduranceRaceService'
import { type EnduranceWizardData, toRaceDraft, toRiderDraft } from './wizardData'

const races = {
  create: enduranceRaceService.createEnduranceRace,
  update: ({ id, data }: { id: string; data: Partial<EnduranceRaceDraft> }) =>
    enduranceRaceService.updateEnduranceRace(id, data),
}

const riderMembers = [
  'riderId',
  'motorcycleId',
  'orderPosition',
  'riderNumber',
  'averageLapTimeMs',
  'stintDurationMinutes',
  'fuelConsumptionL100km',
] as const

const isSame = (stored: EnduranceRiderDraft, wanted: EnduranceRiderDraft) =>
  riderMembers.every((member) => (stored[member] ?? null) === (wanted[member] ?? null))

/**
 * Saves only the riders that were changed in this form, and leaves changes by other people alone.
 * Adds new riders before it deletes removed ones: if the connection is lost halfway, the race has a
 * rider too many, not too few.
 */
function riderPlacer(opened: EnduranceRiderDraft[]) {
  let untouched = opened
  const ours = [...opened]
  return async ({ id, riders }: EnduranceRace, wanted: EnduranceRiderDraft[]) => {
    const isIn = (rows: EnduranceRiderDraft[]) => (rider: EnduranceRiderDraft) =>
      rows.some((row) => isSame(row, rider))
    untouched = untouched.filter(isIn(wanted))
    const missing = wanted.filter((rider) => !isIn(riders)(rider) && !isIn(untouched)(rider))
    const dropped = riders.filter((row) => isIn(ours)(row) && !isIn(wanted)(row))
    ours.push(...missing)
    for (const rider of missing) await enduranceRaceService.addEnduranceRider(id, rider)
    for (const row of dropped) await enduranceRaceService.removeEnduranceRider(id, row.id)
  }
}

/**
 * Saves a race with its riders. A retry after an error continues where the last attempt stopped, so
 * nothing is saved twice.
 */
export function raceSaver(id?: string, before?: EnduranceWizardData) {
  const create = idempotentCreator<EnduranceRaceDraft, EnduranceRace>()
  let stored = id && before ? partialUpdater(id, toRaceDraft(before)) : undefined
  const placeRiders = riderPlacer(id && before ? before.riders.map(toRiderDraft) : [])

  async function write(draft: EnduranceRaceDraft) {
    if (stored)
      return stored.isChanged(draft)
        ? stored.send(races.update, draft)
        : enduranceRaceService.getEnduranceRace(stored.id)
    const race = await create(races, draft)
    stored = partialUpdater(race.id, draft)
    return race
  }

  return async (data: EnduranceWizardData) => {
    const race = await write(toRaceDraft(data))
    await placeRiders(race, data.riders.map(toRiderDraft))
    return race.id
  }
}
