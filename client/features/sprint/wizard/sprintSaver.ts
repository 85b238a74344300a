import { Refused } from '@/client/api/call'
import { creator } from '@/client/ui/forms/creator'
import { updater } from '@/client/ui/forms/updater'
import type { SprintRace, SprintRaceDraft, SprintRiderDraft } from '@/contract/sprintRaces'
import { sprintRaceService } from '../sprintRaceService'

type NewRace = SprintRaceDraft & { teamId: string }

export const updateRace = ({ id, data }: { id: string; data: Partial<SprintRaceDraft> }) =>
  sprintRaceService.updateSprintRace(id, data)

const races = { create: sprintRaceService.createSprintRace, update: updateRace }

/**
 * Stores one race with its riders, one after the other. After a failure it goes on where it stopped:
 * neither the race nor a rider comes twice.
 */
export function sprintSaver() {
  let create = creator<NewRace, SprintRace>()
  let stored: ReturnType<typeof updater<NewRace>> | undefined
  /** Every rider who was sent, and whether the server said that he is in; refused ones left it. */
  let sent = new Map<SprintRiderDraft, boolean>()

  /** Riders cannot be taken out of a race again, but the race can be made anew. */
  async function startAgain(id: string) {
    await sprintRaceService.deleteSprintRace(id)
    create = creator()
    stored = undefined
    sent = new Map()
  }

  async function write(draft: NewRace) {
    stored ??= updater((await create(races, draft)).id, draft)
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
