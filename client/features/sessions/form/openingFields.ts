import type { Session } from '@/contract/sessions'
import type { Choices } from '../choices'
import { emptyFields, pressureTexts, type Reader, type SessionFields } from './sessionFields'

/** What the tires are set to in the box. What they had after the ride, somebody has to measure. */
const coldPressures = (latest: Session | undefined, reader: Reader) => ({
  ...pressureTexts(latest, reader),
  frontOut: '',
  rearOut: '',
})

/** What the screen that opened the form knows already. */
export type Given = Partial<
  Record<'trackId' | 'setupId' | 'frontTireId' | 'rearTireId', string | null>
>

type Opening = {
  /** None for a session that nobody has prepared. */
  given?: Given
  /** Added to an event. */
  isForEvent: boolean
  /** Where the rider is today, by his events. */
  trackToday?: string
  /** The rider's last session. */
  latest?: Session
  choices: Choices
  reader: Reader
  now: Date
}

/**
 * What a new session begins with: as given, else as the last time, else the only one there is. Nothing is
 * chosen that the form does not offer, like a tire that was retired since.
 */
export function openingFields({ latest, choices, reader, ...how }: Opening): SessionFields {
  const isPlain = !how.given && !how.isForEvent
  const chosen: Given = isPlain
    ? { ...latest, trackId: how.trackToday ?? latest?.trackId }
    : (how.given ?? {})
  const offered = (id: string | null | undefined, records: { id: string }[]) =>
    records.some((record) => record.id === id) ? id! : ''
  const offeredOrOnly = (id: string | null | undefined, records: { id: string }[]) =>
    !id && records.length === 1 ? records[0]!.id : offered(id, records)
  return {
    ...emptyFields(how.now, reader),
    trackId: offeredOrOnly(chosen.trackId, choices.tracks),
    setupId: offeredOrOnly(chosen.setupId, choices.setups),
    frontTireId: offered(chosen.frontTireId, choices.frontTires),
    rearTireId: offered(chosen.rearTireId, choices.rearTires),
    ...((isPlain || how.isForEvent) && coldPressures(latest, reader)),
  }
}
