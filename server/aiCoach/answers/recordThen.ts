/** Whether a ride beat the rider's best of that time, and whether it still is his best: "did I break my record that day?" */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { isOfLapTimes } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { capitalized, type Formatter, withoutYesOrNo } from '../formatter'
import { sessionText } from './answerParts'
import { rivals } from './circumstances'
import { type FigureAnswering, withRides } from './figureAnswers'
import { lastOuting, ofAllRiders } from './gapToBest'
import { noTimes } from './noTimes'
import { whenRidden } from './partOfDay'
import { isForTeam } from './rides'
import { isTimed, quickest } from './sessionFigures'
import { naming } from './sessionHead'

/**
 * Decides whether a ride beat the best time the rider had until then, and tells whether it is
 * still the best today. asksIfRecord and asksRecordOf recognize such questions by scope and
 * wording; recordAsked notes whether the text means the last outing and hands over to recordOf.
 * There, ridesAsked picks the rides in question, the quickest of them is set against its rivals,
 * and the result chooses between beaten, missed and first. The facts then look at what came after
 * that ride.
 */
const texts = {
  beaten: {
    en: 'Yes, by {gap}: {lap} ({track}, {day}) beat your best until then, {past} ({before}).',
    pl: 'Tak, o {gap}: {lap} ({track}, {day}) to szybciej niż Twój najlepszy czas do tamtej pory, {past} ({before}).',
    de: 'Ja, um {gap}: {lap} ({track}, {day}) war schneller als deine Bestzeit bis dahin, {past} ({before}).',
    es: 'Sí, por {gap}: {lap} ({track}, {day}) superó tu mejor tiempo hasta entonces, {past} ({before}).',
  },
  missed: {
    en: 'No, it was {gap} short: {lap} ({track}, {day}) against your best until then, {past} ({before}).',
    pl: 'Nie, zabrakło {gap}: {lap} ({track}, {day}) wobec Twojego najlepszego czasu do tamtej pory, {past} ({before}).',
    de: 'Nein, es fehlten {gap}: {lap} ({track}, {day}) gegen deine Bestzeit bis dahin, {past} ({before}).',
    es: 'No, faltaron {gap}: {lap} ({track}, {day}) frente a tu mejor tiempo hasta entonces, {past} ({before}).',
  },
  first: {
    en: '{track}, {day}: {lap} was your first time here in the {weather}, so there was none to beat.',
    pl: '{track}, {day}: {lap} to Twój pierwszy czas tutaj ({weather}), więc nie było czego poprawiać.',
    de: '{track}, {day}: {lap} war deine erste Zeit hier ({weather}), es gab also noch keine zu schlagen.',
    es: '{track}, {day}: {lap} fue tu primer tiempo aquí en {weather}, así que no había ninguno que batir.',
  },
  still: {
    en: 'It is still your best here in the {weather}',
    pl: 'To nadal Twój najlepszy czas tutaj ({weather})',
    de: 'Das ist immer noch deine Bestzeit hier ({weather})',
    es: 'Sigue siendo tu mejor tiempo aquí en {weather}',
  },
  since: {
    en: 'Your best since then: {session}',
    pl: 'Twój najlepszy czas od tamtej pory: {session}',
    de: 'Deine Bestzeit seitdem: {session}',
    es: 'Tu mejor tiempo desde entonces: {session}',
  },
} satisfies Record<string, Texts>

const broken = anyOf([
  '(?:did|have|had) i (?:\\w+ ){0,2}(?:beat|beaten|break|broken?|smash\\w*|crush\\w*|set|kill\\w*|improved?) (?:(?:on|my|a|an|the|new|own|old|personal|track) )*(?:record|pb|best)',
  '(?:was|is) (?:that|this|it) (?:(?:a|my|the|then|new|own|personal|actually|really) )*(?:record|pb|(?:best|fastest|quickest)(?: lap| time)?(?: here| ever| yet| then| until then| back then| (?:in|at)(?: \\w+)?)*$)',
  '^(?:(?:is|was) (?:it|that|this) )?(?:a )?new (?:pb|personal best|record|best(?: lap| time)?)(?: (?:here|today|that day|at(?: \\w+){0,3}|yes or no|or not|then))*(?= ?$)',
  '^(?:(?:ist|war) (?:das|es) )?(?:eine? )?neuer? (?:bestzeit|rekord)(?: (?:hier|heute|an dem tag|(?:in|am|auf)(?: \\w+){0,3}|ja oder nein|oder nicht|oder))*(?= ?$)',
  '^(?:(?:czy )?(?:to )?(?:jest )?)?now[ya] (?:rekord|zyciowka)(?: (?:tu|tutaj|dzis|dzisiaj|tego dnia|w(?: \\w+){0,3}|tak czy nie|czy nie))*(?= ?$)',
  '^(?:(?:es|fue) )?(?:un |una )?nuev[oa] (?:record|mejor (?:vuelta|tiempo)|marca)(?: (?:aqui|hoy|ese dia|en(?: \\w+){0,3}|si o no|o no))*(?= ?$)',
  '(?:was|is) today ?s (?:best|fastest|quickest) (?:lap |time )?(?:my|a|the) ',
  '(?:was|is) (?:that|this|the|my) last (?:\\w+ )?(?:a|my) (?:(?:new|own|personal) )*(?:record|pb|best|quickest|fastest)',
  '(?:did|has) (?:that|this|the|my) last (?:\\w+ )?(?:beat|break|broken?|set) (?:my|a) (?:\\w+ )?(?:record|pb|best)',
  'war (?:der|die|mein|meine) letzte (?:\\w+ )?(?:meine?|eine?|der|die) (?:neuer? )?(?:rekord|bestzeit|beste|schnellste)',
  'ostatni\\w* \\w+ (?:to )?byl\\w* (?:(?:moj|moja|moje) )?(?:rekord|zyciowka|najlepsz\\w+|najszybsz\\w+)',
  '(?:fue|era) (?:la|mi) ultima (?:\\w+ )?(?:la|mi) (?:mejor|mas rapida)',
  '(?:pobi|zabi|przebi|pokona|ustanowi|poprawi|zlama|rozwali|wykreci|zrobi)l[ea]m (?:\\w+ ){0,3}(?:rekord\\w*|zyciowk\\w*)',
  '(?:czy (?:to )?|to )byl[ao]? (?:(?:to|wtedy|moj|moja|moje|nowy|nowa|wtenczas) )*(?:rekord|zyciowka|najlepszy czas|naj(?:lepsze|szybsze)(?: (?:okrazenie|kolko)| (?:w|tu|tutaj) ?|$))',
  'czy to (?:jest )?(?:(?:moj|moja|moje|nowy|nowa) )*(?:rekord|zyciowka|najlepszy czas|naj(?:lepsze|szybsze)(?: (?:okrazenie|kolko)| (?:w|tu|tutaj) ?|$))',
  '(?:rekord|bestzeit|bestmarke) (?:\\w+ ){0,3}(?:gebrochen|geknackt|aufgestellt|geschlagen|verbessert|pulverisiert|unterboten)',
  'war(?:s| das| des| dies| es) (?:(?:da|damals|dann|heute?|fruh|morgen|an dem tag|mei|meine?|der|die|ein|neuer?|schon) )*(?:rekord|bestzeit|(?:schnellste|beste)(?: (?:runde|zeit)| (?:hier|in|am|jemals|uberhaupt|bisher)|$))',
  '(?:bati|batido|rompi|roto|revente|reventado|destroce|pulverice|mejore|supere|superado) (?:(?:mi|el|un|la|nuevo|propio) )*(?:record|crono|marca|mejor (?:vuelta|tiempo|crono|marca))',
  '(?<!(?:cual|que|cuando|como|donde|tal) )(?:fue|era) (?:(?:es[ae]|eso|entonces|mi|un|el|la|nuevo) )*(?:record|mejor (?:vuelta|tiempo|crono|marca)|(?:vuelta )?mas rapida)',
])

/** "That last one felt like flying, did I beat my best?" asks for the record of that ride. */
export const asksRecordOf = (told: string, asked: string) =>
  lastOuting.test(told) && broken.test(asked) && !lastOuting.test(asked)

/** "How much did I take off my record?" */
const takenOff = anyOf([
  '(?:take|took|taken|knock\\w*|shav\\w*|cut|chop\\w*) (?:\\w+ ){0,3}off (?:my|the) (?:\\w+ )?(?:record|pb|best|quickest|fastest)',
  '(?:rekord|bestzeit) (?:\\w+ ){0,3}(?:gedruckt|runtergeschraubt)|(?:von|vo) (?:\\w+ )?(?:rekord|bestzeit) (?:\\w+ ){0,2}(?:abgenommen|runtergeholt|abgeknabbert)',
  '(?:urwa|zdja|zbi|obcia)l[ea]m (?:\\w+ ){0,3}(?:rekord\\w*|zyciowk\\w*|najlepsz\\w+)',
  '(?:saque|sacado|quite|quitado|recorte|recortado|rebaje|rebajado|baje|bajado|gane|ganado) (?:\\w+ ){0,3}(?:al?|del?) (?:mi )?(?:record|marca|mejor (?:vuelta|tiempo|crono|marca))',
])

/** "On which lap did I set my record?" asks for more than yes or no. */
const asksMore = anyOf([
  'which|what|who|how (?!much)\\w+',
  'welche\\w*|wie (?!viel)\\w+',
  'ktor\\w+|jak(?:i|a|ie|im|iej|iego)?',
  'cual\\w*|(?:en|con|de) que',
])
/**
 * A question with one of these topics wants a date, a place, a reason or an average, so
 * asksIfRecord leaves it alone.
 */
const ofMore: Topic[] = ['when', 'where', 'why', 'season', 'average']

/** An English "break" is also a pause. */
const besideRecord: Topic[] = ['frequency']

/** Whether a question asks if a certain ride or day was a record. */
export const asksIfRecord = (
  { category, said, past, place, laps, order, nuances }: Scope,
  text: string,
) =>
  (category === 'session' ? !past : !!past || category === 'event' || !!place) &&
  (!!place || past?.from === past?.to) &&
  laps.number === undefined &&
  !order.length &&
  (!nuances.has('than') || takenOff.test(text)) &&
  !ofMore.some((topic) => said.has(topic)) &&
  isOfLapTimes(said, said.has('last') ? [...besideRecord, 'closing'] : besideRecord) &&
  (broken.test(text) || takenOff.test(text)) &&
  !asksMore.test(text) &&
  !ofAllRiders.test(text)

/** The rides that may be a record: that of the page, the last one, or all of the latest day if no time is named. */
function ridesAsked(all: Session[], { category, id, past }: Scope, isOfLast: boolean) {
  // `own` holds a ride that is meant by itself, `all` the rides to choose from otherwise. On the
  // page of a session its own ride is meant, even if it has no time; recordOf then looks no
  // further among the others.
  if (category === 'session') return { own: all.filter((ride) => ride.id === id), all }
  // For a named time or an event no single ride is meant, so the quickest one of them will be
  // taken.
  if (past || category === 'event') return { own: [], all }
  const timed = all.filter((ride) => isTimed(ride) && !isForTeam(ride))
  // Takes the first timed ride as the latest, which relies on the rides being sorted with the
  // latest first. The same order makes `slice(0, 1)` below the last outing. Without any timed ride
  // the day is undefined and no ride is left.
  const latest = all.find(isTimed)?.day
  return isOfLast
    ? { own: timed.slice(0, 1), all }
    : { own: [], all: all.filter(({ day }) => day === latest) }
}

/**
 * Returns the verdict as the head and the present standing as facts. Beaten or missed needs an
 * earlier rival; without one, the ride is told as the first time of its kind.
 */
const recordOf = (
  records: RiderRecords,
  formatter: Formatter,
  { scope, isOfLast }: { scope: Scope; isOfLast: boolean },
) => {
  const { say, lap, seconds } = formatter
  const { own, all } = ridesAsked(withRides(records, formatter, scope).sessions, scope, isOfLast)
  // Without a ride of its own, only those at the track of the first one compete, because lap times
  // of different tracks can't be compared.
  const ride = quickest(own.length ? own : all.filter(({ trackId }) => trackId === all[0]?.trackId))
  // Everything below needs a lap time, so a question without a timed ride ends here.
  if (!ride) return noTimes(records, formatter, scope)
  // The steps below rely on the quickest rival coming first: `find` then gives the best time
  // before the ride, and the first entry the best of all.
  const ranked = rivals(records, ride)
  // a day is compared with those before it, a session also with the others of its day
  const before = ranked.find((one) => (own.length ? one.date < ride.date : one.day < ride.day))
  // The values that several of the texts share; beaten and missed add the gap and the earlier best
  // to them.
  const known = { ...naming(records, ride, formatter), lap: lap(ride.bestLapTime) }
  const [best] = ranked
  // True only if the best of all was ridden after this ride. If the best is older, the ride was no
  // record and nothing has beaten that time since, so neither fact is told.
  const isSince = !!best && best.date > ride.date
  // A lower time is the better one: 97400 against an earlier 98000 is beaten, with a gap of 600.
  // An equal time doesn't count as beaten. The earlier best is told with when it was ridden, so
  // the rider can recognize it.
  const told = before
    ? say(before.bestLapTime > ride.bestLapTime ? texts.beaten : texts.missed, {
        ...known,
        gap: seconds(before.bestLapTime - ride.bestLapTime),
        past: lap(before.bestLapTime),
        before: whenRidden(records, before, formatter),
      })
    : say(texts.first, known)
  // At most one of the two facts appears, as a ride can't be the best and also be older than the
  // best. A first time can still come with the fact that it is the best to this day.
  return {
    // "by how much?" can't be answered with yes
    head: scope.said.has('howMuch') ? capitalized(withoutYesOrNo(told)) : told,
    facts: [
      best?.id === ride.id && say(texts.still, known),
      isSince && say(texts.since, { session: sessionText(best, formatter) }),
    ],
  }
}

/** "Did I beat my best in the last one?" is about a single ride. */
export const recordAsked =
  (text: string): FigureAnswering =>
  (records, formatter, scope) =>
    recordOf(records, formatter, { scope, isOfLast: lastOuting.test(text) })
