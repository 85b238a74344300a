/** "In which sector do I lose most?", "and last time?": the same of the recording before the one just told. */

import type { Texts } from '../lib/language'
import { tellingOf } from './answers/cornerLosses'
import { type Reply, replyWith } from './meanings'
import { askedLast } from './questions/parsedQuestion'
import { asksLastTimeOnly } from './questions/spelledVisits'
import { stepSaid } from './questions/stepSaid'
import { askedBefore, withoutTime } from './questions/toldBefore'
import type { Talk } from './talk'

const noneBefore: Texts = {
  en: '{track}: there is no recording from before {day}.',
  pl: '{track}: nie ma nagrania wcześniejszego niż {day}.',
  de: '{track}: Von vor dem {day} gibt es keine Aufzeichnung.',
  es: '{track}: no hay ninguna grabación anterior al {day}.',
}

/**
 * Takes both "last time" and a step back; the two part ways below, where only the first may lead
 * to a later day.
 */
const asksBefore = (text: string) => asksLastTimeOnly(text) || stepSaid(text)?.way === 'before'

export function ofRecordingBefore(talk: Talk, labels: string[]): Reply | undefined {
  const { records, formatter, category, question, before, read } = talk
  const isAsked = category !== 'session' && asksBefore(question.text) && records.sees('sessions')
  const told = isAsked ? askedBefore(talk, before) : undefined
  const { place, past } = told?.scope ?? {}
  if (!told?.guess || !place || !labels.includes(told.label)) return undefined
  const there = records.recordings().filter(({ trackId }) => trackId === place.id)
  // Finds again which recording the earlier answer told, within its period if it had one, both
  // ends included. Days are compared as text, which works as they run year, month, day.
  const shown = tellingOf(
    there.filter(({ day }) => !past || (day >= past.from && day <= past.to)),
  )?.day
  if (!shown) return undefined
  // a dry recording tells more than a later one in the rain, which is the last time all the same
  const isLast = asksLastTimeOnly(question.text)
  // If 10 May was told and a wet 1 June followed, "last time" leads to June, while "the one
  // before" looks only at days before 10 May. With nothing later, "last time" looks there too.
  const other =
    tellingOf(there.filter(({ day }) => isLast && day > shown)) ??
    tellingOf(there.filter(({ day }) => day < shown))
  if (!other) {
    const head = formatter.say(noneBefore, { track: place.name, day: formatter.day(shown) })
    return { kind: 'figure', goesOn: true, answer: () => ({ head }) }
  }
  // The day is turned from 2025-05-10 into 10.05.2025 and read like a rider's words, then joined
  // to the earlier question without its own time.
  const dated = askedLast(
    read(other.day.split('-').toReversed().join('.')),
    withoutTime(told.parsed),
  )
  // Earlier messages are emptied, so the dated question is answered on its own.
  const reply = replyWith({ ...talk, before: [], earlier: [] }, dated, told.guess)
  return reply && { ...reply, goesOn: true }
}
