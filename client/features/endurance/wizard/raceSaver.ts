import { changesOf } from '@/client/ui/forms/changesOf'
import { creator } from '@/client/ui/forms/creator'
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

/** New rows come before old ones go: a race that breaks off halfway has a rider too many, not too few. */
async function placeRiders({ id, riders }: EnduranceRace, wanted: EnduranceRiderDraft[]) {
  const old = [...riders]
  const missing = wanted.filter((rider) => {
    const index = old.findIndex((row) => isSame(row, rider))
    if (index >= 0) old.splice(index, 1)
    return index < 0
  })
  for (const rider of missing) await enduranceRaceService.addEnduranceRider(id, rider)
  for (const row of old) await enduranceRaceService.removeEnduranceRider(id, row.id)
}

/** Writes one race with its riders. After a failure it goes on where it stopped: nothing comes twice. */
export function raceSaver(id?: string, before?: EnduranceWizardData) {
  const create = creator<EnduranceRaceDraft, EnduranceRace>()
  let stored = id && before ? { id, draft: toRaceDraft(before) } : undefined

  function write(draft: EnduranceRaceDraft) {
    if (!stored) return create(races, draft)
    const data = changesOf(stored.draft, draft)
    return Object.keys(data).length > 0
      ? races.update({ id: stored.id, data })
      : enduranceRaceService.getEnduranceRace(stored.id)
  }

  return async (data: EnduranceWizardData) => {
    const draft = toRaceDraft(data)
    const race = await write(draft)
    stored = { id: race.id, draft }
    await placeRiders(race, data.riders.map(toRiderDraft))
    return race.id
  }
}
