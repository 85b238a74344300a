/** Who and what comes along to an event: "is Jan coming?", "which bike did I bring today?" */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { equipmentUsed } from './answers/eventEquipment'
import { eventTexts } from './answers/eventTexts'
import { eventText } from './answers/recordNames'
import { asksIfKnownComes, teamComing } from './answers/teamComing'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { isOver, scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * Matched against text that has been through plain(), so the words are written without accents, as
 * in gerat and sprzet. Each entry is a group of its own, which keeps its alternatives together
 * when set into the longer patterns below.
 */
const bike = {
  en: '(?:bike|motorbike|motorcycle|machine)',
  de: '(?:motorrad|bike|moped|mopped|toff|maschine|kiste|karre|gerat)',
  pl: '(?:motocykl\\w*|moto\\w*|maszyn\\w*|sprzet\\w*)',
  es: '(?:moto|maquina|montura)',
}
/**
 * Each word brings its own leading space and the group may repeat or be absent, so "which bike did
 * i bring" and "which bike did i bring here today" both reach the $ that follows. A word outside
 * this list after the verb stops the match.
 */
const today = '(?: (?:here|today|along|with me|hier|heute?|da|dzisiaj|dzis|tu|tutaj|hoy|aqui|aca))*'
/** "Which bike have I brought?" */
const bikeBrought = anyOf([
  `(?:which|what) ${bike.en} (?:did|have|do) i (?:\\w+ )?(?:bring|brought|take|taken|got here|got with me|have here|have with me)${today}$`,
  `(?:welche\\w*|was fur (?:ein\\w*|n)) ${bike.de} (?:hab|habe|hob|hatte) (?:ich|i) (?:\\w+ ){0,2}(?:dabei|mit|mitgebracht|mitgenommen|mitghabt|da|hier)$`,
  `(?:jaki|ktory|jaka|ktora) ${bike.pl} (?:\\w+ )?(?:mam|mialam|mialem|wzial[ea]m|zabral[ea]m|przywiozl[ea]m)(?: ze soba| przy sobie)?${today}$`,
  `(?:ktorym|jakim|na (?:ktorym|jakim)) ${bike.pl} (?:\\w+ )?(?:przyjechal[ea]m|jestem)${today}$`,
  `(?:que|q|cual|con que|con q) ${bike.es} (?:me )?(?:he (?:traido|cogido|llevado)|traje|traigo|tengo|he venido|vine)${today}$`,
])

const pages = ['event', 'track']

export function cameAlong(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  if (!pages.includes(asked.category) || !records.sees('events')) return undefined
  const text = plain(asked.text)
  const known = namesOf(records)
  // Without sight of the motorcycles this stays false, and the question can then only go on as one
  // about people.
  const isOfBike = bikeBrought.test(text) && records.sees('motorcycles')
  // "is Jan coming?" names no month
  if (!isOfBike && !asksIfKnownComes(text, known.mechanics)) return undefined
  const scope = scopeOf(records, formatter, asked, parseQuestion(known, isOfBike ? 'bike' : ''))
  // On an event page the asked id is the event itself. On a track page the event has to come from
  // the scope, and with none found the question is left unanswered.
  const event = asked.category === 'event' ? records.event(asked.id) : scope.event
  if (!event) return undefined
  if (isOfBike) {
    // The id is replaced because on a track page the asked one does not belong to the event.
    const question = { ...asked, id: event.id, text: 'bike', scope }
    return { kind: 'figure', answer: () => equipmentUsed(records, formatter, question) }
  }
  // Becomes false while the event is not over, and that false goes into the facts in place of a
  // line.
  const over =
    isOver(event, records.today) &&
    formatter.say(eventTexts.over, { event: eventText(event, formatter) })
  return {
    kind: 'figure',
    async answer() {
      // The scope's own event is overridden by the one settled above, so the page's event wins.
      // The remark that it is over comes before the team's facts, which may be missing.
      const told = await teamComing(records, formatter, { ...scope, event })
      return { ...told, facts: [over, ...(told.facts ?? [])], isOfAll: true }
    },
  }
}
