/** How the rider did at the track of an event. Once the event is over, this also answers how to prepare for it. */

import { sumOf } from './amountAnswers'
import { type Answering, bestText, sessionText } from './answerParts'
import { eventTexts as texts } from './eventTexts'
import { isOver } from '../questions/scope'
import { eventText } from './recordNames'
import { quickest } from './sessionFigures'
import { dayRows, ridesAt, trackTips } from './trackAnswers'

export const eventHistory: Answering = (records, formatter, asked) => {
  const { say, lap } = formatter
  const event = records.event(asked.id)
  const sessions = ridesAt(records, event.trackId)
  const best = quickest(sessions)
  if (!best) return trackTips(records, formatter, { ...asked, id: event.trackId })
  return {
    head: say(texts.history, {
      track: best.track.name,
      ...sumOf(sessions, formatter),
      lap: lap(best.bestLapTime),
    }),
    facts: [bestText(best, formatter)],
    rows: dayRows(sessions, formatter),
    next: say(texts.loadIt, { setup: best.setup?.name ?? sessionText(best, formatter) }),
  }
}

/**
 * Wraps an answer about preparing for an event. Once the event is over, another answer follows: how
 * the rider did at its track, unless `after` says otherwise.
 */
export const whileAhead =
  (prepare: Answering, after: Answering = afterwards): Answering =>
  (records, formatter, asked) =>
    isOver(records.event(asked.id), records.today)
      ? after(records, formatter, asked)
      : prepare(records, formatter, asked)

const afterwards: Answering = async (records, formatter, asked) => {
  const history = await eventHistory(records, formatter, asked)
  return {
    ...history,
    head: formatter.say(texts.over, { event: eventText(records.event(asked.id), formatter) }),
    facts: [history.head, ...(history.facts ?? [])],
  }
}

/** Prepares the next event instead of one that is over. */
export const forNext =
  (prepare: Answering): Answering =>
  async (records, formatter, asked) => {
    const [next] = records.comingEvents()
    if (!next) return afterwards(records, formatter, asked)
    const answer = await prepare(records, formatter, { ...asked, id: next.id })
    const over = formatter.say(texts.over, { event: eventText(records.event(asked.id), formatter) })
    return { ...answer, facts: [...(answer.facts ?? []), over] }
  }
