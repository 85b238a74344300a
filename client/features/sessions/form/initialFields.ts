import type { Session } from '@/contract/sessions'
import type { Choices } from '../choices'
import { emptyFields, pressureTexts, type Reader, type SessionFields } from './sessionFields'

/** The cold pressures of the last session. Hot pressures have to be measured again. */
const coldPressures = (latest: Session | undefined, reader: Reader) => ({
  ...pressureTexts(latest, reader),
  frontOut: '',
  rearOut: '',
})

/** Values that the calling screen knows. */
export type Given = Partial<
  Record<'trackId' | 'setupId' | 'frontTireId' | 'rearTireId', string | null>
>

type Opening = {
  /** Undefined unless the form was opened from a track or event. */
  given?: Given
  /** Whether the session is added to an event. */
  isForEvent: boolean
  /** The track of today's event, if there is one. */
  trackToday?: string
  /** The rider's last session. */
  latest?: Session
  choices: Choices
  reader: Reader
  now: Date
}

/**
 * Default values of a new session: those given by the calling screen, or else from the last
 * session, or else the only option. Values that are no longer offered, like an archived tire, are
 * left out.
 */
export function initialFields({ latest, choices, reader, ...how }: Opening): SessionFields {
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
