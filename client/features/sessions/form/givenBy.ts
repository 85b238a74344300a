import type { Event, EventEquipment } from '@/contract/events'
import type { Given } from './initialFields'

type Sources = {
  /** Selected on the previous screen. */
  trackId?: string
  event?: Pick<Event, 'trackId'> | null
  equipment?: EventEquipment | null
}

/** Initial values taken from the track or event from which the form was opened. */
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
