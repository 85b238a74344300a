/** "How many days till we leave?", on the page of an event that is over: the next date at its track. */

import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { eventTexts } from './answers/eventTexts'
import { figureTexts } from './answers/figureTexts'
import { occasionsOf, occasionText } from './answers/occasions'
import { eventText } from './answers/recordNames'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion } from './questions/parsedQuestion'
import { isOver } from './questions/scope'
import type { RiderRecords } from './riderRecords'
import { together } from './together'

/**
 * Tested on the output of plain, so the words are spelled without accents. “how many days till we
 * leave” matches the first pattern with no word between “days” and “till”; up to three may stand
 * there.
 */
const daysLeft = anyOf([
  'how (long|many (days|weeks|sleeps)) (\\w+ ){0,3}(until|till?|before|left|to go)|how (long|much time|many (days|weeks)) (do i have|have i got) (\\w+ )?(for|to do) (it|that|this|them|all that)',
  'wie ?(lang|lange|viele? (tage|wochen)) (\\w+ ){0,4}(bis|noch)|wie ?(lang|lange|viel zeit|viele? (tage|wochen)) (hab|habe) (ich|i) (\\w+ )?(dafur|dazu)',
  '(za )?ile (jeszcze )?(dni|tygodni) (\\w+ ){0,4}(do|zostalo|jedziemy|wyjezdzamy|ruszamy|jade|wyjezdzam)|ile (\\w+ )?(mam|mamy) (\\w+ )?na to (\\w+ )?(dni|tygodni|czasu)|ile (\\w+ )?(dni|tygodni|czasu) (\\w+ )?(mam|mamy) (\\w+ )?na to',
  'cuant[oa]s? (dias |semanas |tiempo )?(\\w+ ){0,2}(faltan?|quedan?|para|hasta)|cuant[oa]s? (dias|semanas|tiempo) tengo (\\w+ )?para (eso|ello|esto|hacerlo)',
])
/** Another date than that of the page, or something on that day. */
const ofOther = anyOf([
  'next|race|first|session|payment|pay|service|insurance',
  'nachste\\w*|\\w*rennen|erste\\w*|session|turn|zahl\\w*|service|versicherung',
  'nastepn\\w+|kolejn\\w+|wyscig\\w*|pierwsz\\w+|sesj\\w+|serwis\\w*|ubezpieczeni\\w*',
  'proxim\\w+|siguiente|carrera|primer\\w*|tanda|pag\\w+|revision|seguro',
])
/**
 * Both patterns look at one clause, not the whole message. “how many days till the next race” fits
 * daysLeft but is turned down for “next” and “race”.
 */
const asksDaysLeft = (clause: string) =>
  daysLeft.test(plain(clause)) && !ofOther.test(plain(clause))

/** "How many days, and is the entry paid?" */
const linking = / (?:and|und|y|oraz|[ia](?= (?:czy|ile|kiedy|co|kto|jak|gdzie) )) /i

/**
 * Limits the facts, not the head: of five coming dates the first is in the head, the second and
 * third are facts, and two are left out.
 */
const mostLater = 2

type Asks = { replyTo: (text: string) => Promise<Reply> }

/**
 * Gives undefined for whatever is not its question, so the caller can go on looking for an answer.
 */
export async function untilNextHere(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
  { replyTo }: Asks,
): Promise<Reply | undefined> {
  // The linking word is dropped by the split. A single Polish “i” or “a” divides only before a
  // question word such as “czy” or “ile”, since elsewhere it may join two nouns.
  const clauses = clausesOf(text).flatMap((clause) => clause.split(linking))
  if (category !== 'event' || !clauses.some(asksDaysLeft) || !records.sees('events'))
    return undefined
  // Read only after the checks above: id belongs to an event just when the category says so.
  const event = records.event(id)
  const { named, otherPlaces } = parseQuestion(namesOf(records), text)
  // A place named in the message means another track than that of the page, so the page's track
  // must not answer for it.
  if (!isOver(event, records.today) || !event.track || named.place || otherPlaces.length)
    return undefined
  const { track } = event
  function answer(): Answer {
    // The first one left is told as the next, which relies on occasionsOf giving them by date. One
    // that starts today is not counted, as from must be later than today.
    const [next, ...later] = occasionsOf(records, formatter, track)
      .filter((one) => (one.event ?? one.race) && one.from > records.today)
      .map((one) => occasionText(one, records, formatter))
    const over = formatter.say(eventTexts.over, { event: eventText(event, formatter) })
    return {
      head: `${over} ${next ?? formatter.say(figureTexts.noVisit, { where: track.name })}`,
      facts: later.slice(0, mostLater),
      isOfAll: true,
    }
  }
  // Also serves as the mark for “nothing else was asked”: other is then this same object, and the
  // comparison below returns it alone.
  const own: Reply = { kind: 'figure', answer }
  // Without the clauses answered here, “how many days till we leave and is the entry paid” leaves
  // “is the entry paid” for replyTo. If that reply is unknown or unsure, it is dropped and the
  // date is told by itself.
  const rest = clauses.filter((clause) => !asksDaysLeft(clause)).join(', ')
  const other = rest ? await replyTo(rest) : own
  return other === own || other.kind === 'unknown' || other.isUnsure ? own : together([own, other])
}
