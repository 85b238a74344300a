import type { Event, EventEquipment } from '@/contract/events'
import type { Given } from './openingFields'

type Sources = {
  /** Chosen on the screen before. */
  trackId?: string
  event?: Pick<Event, 'trackId'> | null
  equipment?: EventEquipment | null
}

/** What a new session takes from the track or the event it was opened for; nothing if from neither. */
export function givenBy({ trackId, event, equipment }: Sources): Given | undefined {
  const ridden = equipment?.actual ?? equipment?.planned
  const track = trackId || event?.trackId
  if (!track && !ridden) return undefined
  return {
    trackId: track,
    setupId: ridden?.setupId,
    frontTireId: ridden?.frontTireId,
    rearTireId: ridden?.rearTireId,
  }
}
