import type { LapChanges, LapDraft, LapTime } from '@/contract/sessions'
import { Refusal } from '../lib/refusal'
import { mostLaps } from './sessionFields'
import { texts } from './texts'

/**
 * Applies changes to the laps of a session. Idempotent: sending the same changes again, after a
 * lost reply, has no further effect, and deleting a lap that is gone already is no error.
 */
export function changedLaps(stored: LapTime[], { changed, added, removed }: LapChanges) {
  const gone = new Set(removed)
  const left = stored.filter(({ id }) => !gone.has(id))
  const known = new Set(left.map(({ id }) => id))
  if (changed.some(({ id }) => !known.has(id))) throw new Refusal(409, texts.correctedLapRemoved)

  const isKnown = ({ id }: LapDraft) => !!id && known.has(id)
  const times = new Map([...changed, ...added.filter(isKnown)].map(({ id, time }) => [id, time]))
  const isCountedAnew = left.length < stored.length
  const kept: LapDraft[] = left.map((lap, place) => ({
    ...lap,
    lapNumber: isCountedAnew ? place + 1 : lap.lapNumber,
    time: times.get(lap.id) ?? lap.time,
  }))

  const more = added.filter((lap) => !isKnown(lap))
  const last = kept.at(-1)?.lapNumber
  // renumber added laps to follow the last stored one: somebody else may have added or removed laps
  // meanwhile
  const shift = last === undefined || !more[0] ? 0 : last + 1 - more[0].lapNumber
  const laps = [...kept, ...more.map((lap) => ({ ...lap, lapNumber: lap.lapNumber + shift }))]
  if (laps.length > mostLaps) throw new Refusal(400, texts.tooManyLaps(mostLaps))
  return laps
}
