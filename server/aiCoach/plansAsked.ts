/**
 * What riders plan around their track days, where the words surely tell what is asked: which papers they need, whether
 * they must take days off, which events an organiser ran, and how long it is until a race that they name.
 */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { documentsMeant } from './answers/documentAnswers'
import { asPlanned, daysText, dayOf } from './answers/eventAsked'
import { racesNamed } from './answers/racesMeant'
import { daysToRace } from './answers/teamRacesAhead'
import { untilThere } from './answers/untilThere'
import { durationOf } from './answers/lineup'
import { type Formatter, plainly } from './formatter'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { ofMoney } from './questions/ofMoney'
import { clausesOf, parseQuestion, startsAsking, textOf } from './questions/parsedQuestion'
import { type Scope, scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * The name of the organiser is put into the first sentence; the second entry takes its place when
 * the event has none.
 */
const texts = {
  papers: {
    en: 'Which papers {organizer} wants to see is not recorded.',
    pl: 'Nie zapisano, jakich dokumentów wymaga {organizer}.',
    de: 'Welche Papiere {organizer} sehen will, ist nicht eingetragen.',
    es: 'No está anotado qué papeles pide {organizer}.',
  },
  organizer: {
    en: 'the organiser',
    pl: 'organizator',
    de: 'der Veranstalter',
    es: 'el organizador',
  },
} satisfies Record<string, Texts>

/**
 * What each of the attempts below gets. The text has been through plain already, so their patterns
 * are written without accents.
 */
type Asked = { records: RiderRecords; formatter: Formatter; scope: Scope; text: string }

/**
 * A few words may stand between the question word and the noun, so "which of my papers" matches as
 * well as "which papers".
 */
const whichPapers = anyOf([
  '(what|which) (\\w+ ){0,2}(papers?|paperwork|documents?|docs) (\\w+ ){0,3}(need|bring|take|show|required)',
  '(was|welche) (\\w+ ){0,4}(papiere?n?|dokumente?n?|unterlagen)',
  '(jakie|jakich|ktore) (\\w+ ){0,2}(dokument\\w*|papier\\w*)|co (\\w+ ){0,3}z (dokumentow|papierow)',
  '(que|q|cuales) (\\w+ ){0,2}(papeles|documentos|documentacion)',
])

/**
 * Tells the rider's own documents and adds that the organiser's demands are not recorded, so that
 * the list is not mistaken for what the organiser asks for.
 */
function papersFor({ records, formatter, scope, text }: Asked): Answer | undefined {
  if (scope.category !== 'event' || !whichPapers.test(text)) return undefined
  const { organizer } = records.event(scope.id)
  const all = documentsMeant(records, formatter, { text: '', isForExpiry: false })
  const { say } = formatter
  const known = { organizer: organizer ?? say(texts.organizer) }
  return { ...all, head: `${all.head} ${say(texts.papers, known)}` }
}

/**
 * "Day" alone would catch too much; a verb such as "need" or "take", or a fixed phrase like
 * "annual leave", has to come with it.
 */
const dayOff = anyOf([
  '(need|take|get|book|have) (\\w+ ){0,4}(day|days|time|holiday|leave) off|days? off work|annual leave',
  '(frei|urlaub) (\\w+ )?(nehmen|brauch\\w*|einreichen)|brauch\\w* (\\w+ ){0,3}(frei|urlaub)',
  '(wziac|brac|potrzebuje|musze miec) (\\w+ ){0,2}(woln\\w+|urlop\\w*)',
  '(pedir\\w*|coger\\w*|necesito) (\\w+ ){0,3}(libres?|vacaciones|permiso)',
])

/** "Do I need a day off for it?" is told by its weekdays. */
function weekdaysOf({ records, formatter, scope, text }: Asked): Answer | undefined {
  if (scope.category !== 'event' || !dayOff.test(text)) return undefined
  const event = asPlanned(records, records.event(scope.id))
  // The Set folds a one-day event into a single entry. Of a longer one just the first and last day
  // are told: Friday to Sunday gives two weekdays joined by a dash.
  const days = [...new Set([dayOf(event.startDate), dayOf(event.endDate ?? event.startDate)])]
  // A date without a time is parsed as midnight UTC. Formatted in a zone to the west, it would
  // show the weekday before.
  const weekday = new Intl.DateTimeFormat(formatter.tag, { weekday: 'long', timeZone: 'UTC' })
  const weekdays = days
    .map((day) => `${weekday.format(new Date(day))} (${formatter.day(day)})`)
    .join(' – ')
  return {
    head: `${durationOf(event, formatter)} ${weekdays}.`,
    isOfAll: true,
  }
}

const whichEvents = anyOf([
  '(which|what|how many) (\\w+ )?(events?|track ?days?|days)',
  '(welche|was fur|wie ?viele) (\\w+ )?(events?|track ?days?|veranstaltungen|termine|tage)',
  '(jakie|ktore|ile) (\\w+ )?(wydarze\\w*|event\\w*|track ?day\\w*|wyjazd\\w*|termin\\w*|dni)',
  '(que|q|cuales|cuantos) (\\w+ )?(eventos?|rodadas?|track ?days?|dias)',
])

/** "Which events did I do with them?" */
function eventsOfOrganizer({ records, formatter, scope, text }: Asked): Answer | undefined {
  const { organizer, said, times } = scope
  // Questions about costs with an organiser are left to other answers, although they may also
  // contain "which events".
  const isOfMoney = ofMoney.some((topic) => said.has(topic))
  // A question that names a time is passed over too, because the list below takes all events of
  // the organiser without filtering by period.
  if (!organizer || isOfMoney || times.length || !whichEvents.test(text)) return undefined
  // Sorted by day, earliest first. An event without a track is told by its dates alone.
  const events = records
    .events()
    .filter((one) => one.organizer === organizer)
    .toSorted((one, other) => dayOf(one.startDate).localeCompare(dayOf(other.startDate)))
    .map((one) => [one.track?.name, daysText(one, formatter)].filter(Boolean).join(', '))
  return {
    head: `${plainly(organizer)}: ${events.map(plainly).join('; ')}.`,
    isOfAll: true,
  }
}

/**
 * Used twice: untilRace tries it for races, and plansAsked tests it again before asking for the
 * time until something else.
 */
const howLongUntil = anyOf([
  'how (long|many (days|weeks|sleeps)) (\\w+ ){0,3}(until|till?|to)',
  'wie ?(lang|lange|viele? (tage|wochen)) (\\w+ ){0,3}(bis|zum|zur)',
  '(ile|jak dlugo) (\\w+ ){0,4}do',
  'cuant[oa]s? (\\w+ ){0,3}(para|hasta)',
])

/** "How long until the six hours of Brno?" */
function untilRace({ records, formatter, text }: Asked): Answer | undefined {
  if (!howLongUntil.test(text)) return undefined
  // Both sides are compared as text, which works because ISO times sort in the order of time.
  const ahead = records.raceSheets().filter((race) => race.startDate > records.now.toISOString())
  // Names are matched against the race sheets, but the answer is built from the coming races; the
  // ids link the two lists.
  const ids = racesNamed(ahead, text).map(({ id }) => id)
  const races = records.comingRaces().filter(({ id }) => ids.includes(id))
  const [first, ...others] = races.map((race) => daysToRace(race, records, formatter))
  // If several races fit the name, the first becomes the headline and the others follow as facts.
  // With none the result is undefined, and the caller goes on.
  return first ? { head: first, facts: others, isOfAll: true } : undefined
}

export function plansAsked(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
): Answer | undefined {
  // Two questions in one message would get half an answer here, so they are left alone.
  const isOne = clausesOf(question.text).filter(startsAsking).length < 2
  if (!isOne || question.category === 'training' || !records.sees('events')) return undefined
  const parsed = parseQuestion(namesOf(records), question.text)
  const scope = scopeOf(records, formatter, question, parsed)
  const asked = { records, formatter, scope, text: plain(question.text) }
  // The first attempt with an answer wins. A named race is tried before untilThere, which is the
  // fallback for the same "how long until" wording and gets the parsed text as well.
  return (
    papersFor(asked) ??
    weekdaysOf(asked) ??
    eventsOfOrganizer(asked) ??
    untilRace(asked) ??
    (howLongUntil.test(asked.text)
      ? untilThere(records, formatter, { ...asked, beforePlace: textOf(parsed).trim() })
      : undefined)
  )
}
