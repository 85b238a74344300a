/** Questions that are about an event to come without a word of it, such as "which bike am I taking?" */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { daysUntil, eventsToStart } from './answers/eventFigures'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { namesClash } from './questions/enduranceFacets'
import { asksLaterEvent } from './questions/restOfQuestion'
import { recordsTold } from './recordsTold'
import type { RiderRecords } from './riderRecords'

const whatIsNext = anyOf([
  '(what|when|where)\\b.*\\bnext',
  '(was|wann|wo)\\b.*\\bnachste\\w*|als nachstes',
  '(co|kiedy|gdzie)\\b.*\\b(nastepn\\w+|kolejn\\w+|najblizsz\\w+|dalej)',
  '(que|q|cuando|donde|cual)\\b.*\\b(proxim\\w+|siguiente|sigue|viene)',
])
/** What only the record of an event tells. */
const ofEvent = anyOf([
  'paddock|gates?|opens?|book(ed)?|paid|pay|cost|price|noise|decibels?|pit ?box|garage|organi[sz]\\w+|web ?site|cancel\\w*',
  'fahrerlager|tor|offnet|offnen|macht auf|gebucht|bezahlt|kostet?|preis|larm\\w*|dezibel|box|veranstalter|stornier\\w*',
  'pado(k|ck)\\w*|brama|otwier\\w+|zarezerwowan\\w+|zaplacon\\w+|kosztuje|cena|halas\\w*|decybel\\w*|boks\\w*|organiz\\w+|odwolac',
  'paddock|puertas?|abren?|reserv\\w+|apart\\w+|pag(ado|ue)|cuesta|precio|ruido|decibel\\w*|box|organiz\\w+|cancel\\w+|anul\\w+',
])
const longestFollowUp = 12

const bikeTaken = anyOf([
  '(which|what) (bike|motorbike|motorcycle) (am|will|do|are|shall) (i|we) (\\w+ )?(taking|take|riding|ride|bringing|bring|using|use|on)( next)?$',
  '(welches|mit welchem|auf welchem) (motorrad|bike|moped|mopped|gerat) (nehm|nehme|fahr|fahre|brauch|brauche|bring|bringe) (ich|i|wir)( \\w+){0,2}$',
  '(ktory|jaki|ktorym|jakim|na (ktorym|jakim)) (motocykl\\w*|moto\\w*|sprzet\\w*) (\\w+ )?(biore|zabieram|jade|pojade|wezme)|na czym (teraz )?(jade|pojade)$',
  '(que|q|cual|con (que|q)) moto (\\w+ )?(llevo|me llevo|voy|corro|ruedo|uso|toca)$',
])

/** The next event that hasn't begun, if a message asks what the rider takes there. */
function eventOfBike(records: RiderRecords, text: string) {
  return bikeTaken.test(text) && records.motorcycles().length > 1
    ? eventsToStart(records).find(({ isUnbooked }) => !isUnbooked)?.id
    : undefined
}

/** The event to come that a message is about: the one that the last answer named first, if it goes on about that. */
export function eventToldAhead(
  records: RiderRecords,
  formatter: Formatter,
  { category, text }: CoachQuestion,
  { lastMessage = '', lastAnswer = '' }: { lastMessage?: string; lastAnswer?: string },
): string | undefined {
  const [said, before] = [plain(text), plain(lastMessage)]
  const isMore = ofEvent.test(said) && said.split(' ').length <= longestFollowUp
  const isOfLater = asksLaterEvent(before) || namesClash(before)
  if ((category !== 'progress' && !isOfLater) || !records.sees('events')) return undefined
  if (!isMore) return eventOfBike(records, said)
  if (!isOfLater && !whatIsNext.test(before)) return undefined
  const [told] = recordsTold(records, 'event', formatter)(lastAnswer)
  const isAhead = records
    .comingEvents()
    .some((event) => event.id === told && daysUntil(event, records.today) > 0)
  return isAhead ? told : undefined
}
