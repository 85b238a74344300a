import { useQueryClient } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useTranslation } from 'react-i18next'
import { useAction } from '@/client/features/teams/useAction'
import type { SprintRaceResults, SprintRaceRider, SprintRiderResults } from '@/contract/sprintRaces'
import { sprintKeys } from '../sprintKeys'
import { sprintRaceService } from '../sprintRaceService'

/** `id` is the id of the entry in the race, not of the person. */
export type RiderSave = { id: string; changes: Partial<SprintRiderResults> }
type RaceSave = { changes: Partial<SprintRaceResults>; rider?: RiderSave }

const isAny = (changes: object) => Object.keys(changes).length > 0

/** Saves results, one request at a time, and writes the reply into the cache. */
export function useSaving(raceId: string) {
  const { t } = useTranslation('sprintRaces')
  const { enqueueSnackbar } = useSnackbar()
  const cache = useQueryClient()

  async function saveRider({ id, changes }: RiderSave) {
    if (!isAny(changes)) return
    const rider = await sprintRaceService.updateSprintRaceRider(id, changes)
    cache.setQueryData<SprintRaceRider[]>(sprintKeys.riders(raceId), (riders) =>
      riders?.map((row) => (row.id === id ? rider : row)),
    )
  }
  /**
   * Saves the rider first: if only the race was saved, a retry could not detect which positions to
   * copy.
   */
  async function saveRace({ changes, rider }: RaceSave) {
    if (rider) await saveRider(rider)
    if (!isAny(changes)) return
    const race = await sprintRaceService.updateSprintRace(raceId, changes)
    cache.setQueryData(sprintKeys.detail(raceId), race)
  }
  const ofRace = useAction(
    saveRace,
    t('messages.updateError', 'Failed to update sprint race strategy'),
  )
  const ofRider = useAction(saveRider, t('messages.riderUpdateError', 'Failed to update rider'))

  async function told(saving: Promise<boolean>) {
    const isDone = await saving
    const text = t('messages.updateSuccess', 'Sprint race strategy updated successfully')
    if (isDone) enqueueSnackbar(text, { variant: 'success' })
    return isDone
  }
  return {
    isBusy: ofRace.isPending || ofRider.isPending,
    /** Both resolve to whether the results were saved. */
    saveRace: (save: RaceSave) => told(ofRace.run(save)),
    saveRider: (save: RiderSave) => told(ofRider.run(save)),
  }
}
