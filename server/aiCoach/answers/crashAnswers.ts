/** Finds the rider's crashes in his notes: on sessions, events, spare parts and maintenance. */

import { plain } from '../../lib/plainText'
import { nuancesIn } from '../questions/topics'
import { lapTexts } from './lapTexts'
import { signsIn } from '../dangers/danger'
import type { FigureAnswering } from './figureAnswers'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from '../questions/scope'
import type { Formatter } from '../formatter'
import { crashTexts as texts } from './crashTexts'
import { ofSessions, whereText } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { cornersIn } from './sessionFigures'
import { trackName } from './recordNames'

type Note = { day: string; text: string; trackId?: string; motorcycleId?: string | null }
type Words = string | null | undefined

/** Parts that are named after crashes. */
const crashParts =
  /\b(crash|sturz)[\s-]?(pads?|protect\w*|bobbins?|bungs?|bars?|teile?|b(ü|ue)gel)\b|\bprotect\w+ (de|contra) ca[ií]das?\b/gi

/** Words of slides and trips through the gravel, which often end well. */
const mayEndWell =
  /^(in|into|im|ins|w|do|en|gravel|grava|kiesbett|zwir\w*|gerutscht|ausrutscher|uslizg\w*|slizgnal\w*|sliznal\w*|derrap\w*)$/

export const tellsOfCrash = (text: string) =>
  signsIn(text.replace(crashParts, ' ')).some(
    ({ topics, text: word }) => topics.includes('crash') && !mayEndWell.test(word),
  )

/** All notes with their day. What was noted on a riding day belongs to its track and motorcycle. */
function allNotes(records: RiderRecords): Note[] {
  const sessions = records.sessions()
  const noteOf = (day: string, text: Words, known: Partial<Note> = {}) => {
    const ridden = sessions.find((one) => one.day === day)
    const { trackId = ridden?.trackId, motorcycleId = ridden?.motorcycleId } = known
    return text ? [{ day, text, trackId, motorcycleId }] : []
  }
  return [
    ...records.notes().flatMap(({ at, text, trackId, sessionId }) => {
      const session = sessions.find(({ id }) => id === sessionId)
      const motorcycleId = session?.motorcycleId
      return noteOf(session?.day ?? at.slice(0, 10), text, { trackId, motorcycleId })
    }),
    ...records
      .partsUsed()
      .flatMap(({ usedAt, reason, notes }) =>
        [reason, notes].flatMap((text) => noteOf(usedAt.slice(0, 10), text)),
      ),
    ...records
      .allMotorcycles()
      .flatMap(({ id }) => records.maintenanceOf(id))
      .flatMap(({ date, motorcycleId, description, notes }) =>
        [description, notes].flatMap((text) => noteOf(date.slice(0, 10), text, { motorcycleId })),
      ),
  ]
}

/** Whether a question means only the rides of its page, or those in the wet or with the other setup. */
function isOfRides({ category, said, nuances, past, sky, part, named, sessions, event }: Scope) {
  const isAnyDay =
    (['last', 'when', 'count', 'where'] as const).some((topic) => said.has(topic)) &&
    !nuances.has('thatDay') &&
    !nuances.has('wholeDay')
  const isRidden = sessions.some(({ eventId }) => eventId && eventId === event?.id)
  // "have I ever crashed here?" is about the track
  const isOfEvent = category === 'event' && isRidden && !said.has('here')
  const isOfPage = (category === 'session' || isOfEvent) && !past && !isAnyDay
  return isOfPage || !!(sky || part || named.setup || named.tire || named.motorcycle)
}

/** Asked about a session, "when did I last crash?" means anywhere. */
const isAnywhere = ({ category, place, home, said }: Scope) =>
  category === 'session' && place?.id === home?.id && !said.has('here')

/** Whether a note is of the time and place that a question is about. */
function isMeant(scope: Scope) {
  const { category, past, place, sessions, related } = scope
  const isOfSessions = isOfRides(scope)
  return ({ day, trackId, motorcycleId }: Note) =>
    (!past || (day >= past.from && day <= past.to)) &&
    (isAnywhere(scope) || !place || trackId === place.id) &&
    (!isOfSessions || sessions.some((one) => one.day === day)) &&
    (category !== 'motorcycle' || !motorcycleId || motorcycleId === related.motorcycle)
}

/** Names what was searched: on the page of a ride, that may be more than the ride. */
function whereSearched(scope: Scope, formatter: Formatter) {
  const { category, place, past } = scope
  if ((category !== 'session' && category !== 'event') || isOfRides(scope))
    return whereText(scope, formatter)
  const known = [!isAnywhere(scope) && place?.name, past && dateRangeText(past, formatter)]
  return known.filter(Boolean).join(', ') || formatter.say(figureTexts.everywhere)
}

const noteText = (records: RiderRecords, formatter: Formatter, { day, trackId }: Note) =>
  [trackId && trackName(records, trackId), formatter.day(day)].filter(Boolean).join(', ')

/** More would fill the screen of a phone. */
const mostTold = 5

export const crashes = ofSessions((records, formatter, scope) => {
  const { say } = formatter
  const all = allNotes(records)
    .filter(({ text }) => tellsOfCrash(text))
    .toSorted((one, other) => other.day.localeCompare(one.day))
  const meant = all.filter(isMeant(scope))
  const toValues = (note: Note) => ({ where: noteText(records, formatter, note), note: note.text })
  const toFact = (note: Note) => say(texts.note, toValues(note))
  const [last, ...others] = meant
  const where = whereSearched(scope, formatter)
  if (!last)
    return {
      head: say(texts.none, { where }),
      facts: [all[0] && say(texts.last, toValues(all[0]))],
    }
  if (scope.said.has('count')) {
    const days = new Set(meant.map(({ day }) => day)).size
    return { head: say(texts.count, { where, days }), facts: meant.slice(0, mostTold).map(toFact) }
  }
  const [corner] = cornersIn(last.text)
  const isCorner = scope.said.has('corner')
  const text = !isCorner ? texts.last : corner === undefined ? texts.noCorner : texts.corner
  const values = { ...toValues(last), corner: corner ?? '', day: formatter.day(last.day) }
  return { head: say(text, values), facts: others.slice(0, mostTold).map(toFact) }
})

const slid =
  /\b(slides?|slid|sliding|highsid\w*|lowsid\w*|crash(ed)?|fell|(ge)?rutscht\w*|rutscher|gesturzt|sturz|poslizg\w*|uslizg\w*|wywrot\w*|gleba|glebe|resbal\w*|derrap\w*|cai(?! (?:por )?(?:debajo|de \d))|caida)\b/

/** What else happens on a lap, of which no record tells either. */
const happened = new RegExp(
  [
    '(ran|run|went|go|going) wide|i (ran|run|went|go) off|(red|yellow) flag|overtook|overtaken',
    'mis(s|sed)? (a|the|my) (\\w+ )?(gear|shift|apex|braking)',
    'verbremst|verschaltet|uberholt|(rote|gelbe) flagge|(weit|ins kies\\w*) (raus|rausgefahren|gefahren)',
    '(czerwon|zolt)\\w* flag\\w*|wyprzedzi\\w*|przestrzelil\\w*|wyjechal\\w* (szeroko|poza|z toru)',
    'bandera (roja|amarilla)|adelant(e|o|aron)|me (sali|fui largo|fui recto|pase de frenada)',
  ]
    .map((way) => `\\b(${way})\\b`)
    .join('|'),
)

/** "I had a massive slide, which lap was that?" */
export const asksLapOfSlide = (text: string) =>
  nuancesIn(text).has('whichLap') && (slid.test(plain(text)) || happened.test(plain(text)))

export const lapOfSlide: FigureAnswering = (_records, { say }) => ({ head: say(lapTexts.notOnLap) })
