/** What to practise on the next ride: the corner that costs most, else what the last laps tell. */

import { focusAfter, focusNext } from './eventLearnings'
import type { Answering } from './answerParts'
import { lossesAt } from './cornerLosses'
import { recordingTexts } from './recordingTexts'

export const practiceOnTrack: Answering = async (records, formatter, asked) => {
  const { scope } = asked
  const { event, session, track } = scope?.related ?? {}
  const trackId = (event && records.event(event).trackId) ?? track
  const lost =
    trackId && (await lossesAt(records, formatter, { trackId }, recordingTexts.beginWhereLost))
  if (lost) return lost
  return event
    ? focusNext(records, formatter, { ...asked, id: event })
    : focusAfter(records, formatter, { ...asked, id: session ?? '' })
}
