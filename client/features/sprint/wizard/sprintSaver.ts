import { Refused } from '@/client/api/call'
import { idempotentCreator } from '@/client/ui/forms/idempotentCreator'
import { partialUpdater } from '@/client/ui/forms/partialUpdater'
import type { SprintRace, SprintRaceDraft, SprintRiderDraft } from '@/contract/sprintRaces'
import { sprintRaceService } from '../sprintRaceService'

type NewRace = SprintRaceDraft & { teamId: string }

export const updateRace = ({ id, data }: { id: string; data: Partial<SprintRaceDraft> }) =>
  sprintRaceService.updateSprintRace(id, data)

const races = { create: sprintRaceService.createSprintRace, update: updateRace }

/**
 * Saves a race with its riders. A retry after an error continues where the last attempt stopped, so
 * nothing is saved twice.
 */
export function sprintSaver() {
  let create = idempotentCreator<NewRace, SprintRace>()
  let stored: ReturnType<typeof partialUpdater<NewRace>> | undefined
  /** Riders that were sent, and whether the server has confirmed them. Refused ones are removed. */
  let sent = new Map<SprintRiderDraft, boolean>()

  /** Deletes the race to create it anew, because the server can't remove riders from a race. */
  async function startAgain(id: string) {
    await sprintRaceService.deleteSprintRace(id)
    create = idempotentCreator()
    stored = undefined
    sent = new Map()
  }

  async function write(draft: NewRace) {
    stored ??= partialUpdater((await create(races, draft)).id, draft)
    if (stored.isChanged(draft)) await stored.send(updateRace, draft)
    return stored.id
  }

  return async (draft: NewRace, riders: SprintRiderDraft[]) => {
    if (stored && [...sent.keys()].some((rider, index) => rider !== riders[index]))
      await startAgain(stored.id)
    const id = await write(draft)
    for (const rider of riders) {
      if (sent.get(rider)) continue
      sent.set(rider, false)
      try {
        await sprintRaceService.addSprintRaceRider(id, rider)
        sent.set(rider, true)
      } catch (error) {
        if (error instanceof Refused) sent.delete(rider)
        throw error
      }
    }
  }
}
