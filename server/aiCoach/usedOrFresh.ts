/** "Which tires are new?", "do I pack today's or the fresh ones?", "how many laps have today's got?" */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { usageOf } from './answers/tireAnswers'
import { tireName } from './answers/tireRecords'
import { tireTexts } from './answers/tireTexts'
import type { Formatter } from './formatter'
import { statusTexts } from './answers/ownedTires'
import { anyOf } from './questions/askingHow'
import { looksBack } from './questions/switchedSetups'
import { topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'
import { freshTires } from './tiresToBuy'

const texts = {
  riddenOn: {
    en: 'Ridden on {day}:',
    pl: 'Jazda {day}:',
    de: 'Gefahren am {day}:',
    es: 'Usados el {day}:',
  },
  gain: {
    en: 'A fresh set mostly gains some tenths, and only for its first laps: it pays for one quick lap in qualifying, hardly for practice.',
    pl: 'Świeży komplet daje zwykle kilka dziesiątych, i to tylko przez pierwsze okrążenia: opłaca się na jedno szybkie okrążenie w kwalifikacjach, na treningu raczej nie.',
    de: 'Ein frischer Satz bringt meist ein paar Zehntel, und nur in den ersten Runden: Für eine schnelle Runde im Qualifying lohnt er sich, im Training kaum.',
    es: 'Un juego nuevo suele dar unas décimas, y solo en las primeras vueltas: compensa para una vuelta rápida en clasificación, apenas en entrenamientos.',
  },
} satisfies Record<string, Texts>

/**
 * The choice between the two hangs on the recorded laps, not on the status: a tire with 0 laps
 * gets the second text whatever its status says.
 */
const listed = {
  ridden: {
    en: 'You are right, {tire} is not new: {laps:lap}, {distance}. Its status here is {status}.',
    pl: 'Masz rację, {tire} nie jest nowa: {laps:lap}, {distance}. Status tutaj: {status}.',
    de: 'Du hast recht, {tire} ist nicht neu: {laps:lap}, {distance}. Der Status hier ist {status}.',
    es: 'Tienes razón, {tire} no es nuevo: {laps:lap}, {distance}. Su estado aquí es {status}.',
  },
  unridden: {
    en: 'No ride on {tire} is recorded, so it counts as new. Name it in the sessions that you rode on it.',
    pl: 'Nie zapisano żadnej jazdy na {tire}, więc liczy się jako nowa. Wpisz ją w sesjach, w których na niej jeździsz.',
    de: 'Auf {tire} ist keine Fahrt eingetragen, darum gilt er als neu. Trag ihn bei den Sessions ein, die du darauf gefahren bist.',
    es: 'No hay ninguna tanda anotada con {tire}, por eso cuenta como nuevo. Ponlo en las tandas que rodaste con él.',
  },
} satisfies Record<string, Texts>

/** "The list says it's new, but I rode it all summer" */
const listedAsNew = [
  anyOf([
    '(list\\w*|app|status|says|saying|shows?|showing|marked|down|here) (\\w+ ){0,5}(new|unused)',
    '(liste?|app|status|steht|stehen|zeigt|eingetragen|hier) (\\w+ ){0,6}(neu|ungefahren)',
    '(list\\w*|apk\\w*|aplikacj\\w*|status\\w*|pisze|widnieje|stoi|tu|tutaj) (\\w+ ){0,5}(now[aey]|nieuzywan\\w+)',
    '(lista|app|estado|pone|sale|dice|aparece|aqui) (\\w+ ){0,5}(nuev[oa]|sin usar)',
  ]),
  anyOf([
    'but|though|rode|ridden|ran|run|wrong|can t be|cant be|laps',
    'aber|doch|obwohl|gefahren|lief|gelaufen|falsch|stimmt|runden',
    'ale|przeciez|choc|jezdzil\\w*|zle|nieprawda|okrazen\\w*',
    'pero|aunque|rode|rodado|rodando|mal|vueltas|si (la|lo) (he )?(use|usado|lleve)',
  ]),
]

/**
 * Takes the id of the page, so it may be called only where that is a tire. An id that is not among
 * the tires gives undefined.
 */
function newOrRidden(
  records: RiderRecords,
  { say, distance }: Formatter,
  id: string,
): Answer | undefined {
  const tire = records.tires().find((one) => one.id === id)
  return (
    tire && {
      head: say(tire.laps ? listed.ridden : listed.unridden, {
        tire: tireName(tire),
        laps: tire.laps,
        distance: distance(tire.distance),
        status: say(statusTexts[tire.status]),
      }),
      isOfAll: true,
    }
  )
}

/**
 * These pieces and those of fresh are joined by either into one phrase, so the optional words
 * carry their own spaces: before the core word they end with one, after it they begin with one.
 * Both “todays” and “today s” fit.
 */
const used = {
  en: '(the )?(ones |tires |tyres |set )?((from|of|i used) )?(todays?|used|worn|old|ridden|current)( s)?( (ones|tires|tyres|set))?',
  de: '(die |den satz )?(reifen )?(von heute|heutigen|gebrauchten|gefahrenen|alten|benutzten)( reifen)?',
  pl: '(te )?(opony )?(z dzisiaj|z dzis|dzisiejsz\\w+|uzywan\\w+|star\\w+|jezdzon\\w+)( opony)?',
  es: '(l[ao]s )?(gomas |neumaticos )?(de hoy|usad[ao]s|viej[ao]s|rodad[ao]s)',
}
const fresh = {
  en: '(the |a )?(fresh|new|unused)( (ones|tires|tyres|set))?',
  de: '(die |den |einen )?(frischen?|neuen?|ungefahrenen?)( reifen| satz)?',
  pl: '(te )?(now\\w+|swiez\\w+|nieuzywan\\w+)( opony)?',
  es: '(l[ao]s |un juego )?(nuev[ao]s?|fresc[ao]s|sin usar)',
}
/**
 * Covers both orders. The result is a bare alternation without parentheses, so anything appended
 * to it would belong to the second order only.
 */
const either = (one: string, other: string, or: string) =>
  `${one} ${or} ${other}|${other} ${or} ${one}`
/**
 * The two kinds must stand directly on both sides of the “or”. “new or old ones” matches as fresh,
 * “or”, used; “new or maybe old ones” does not.
 */
const usedOr = anyOf([
  either(used.en, fresh.en, 'or'),
  either(used.de, fresh.de, 'oder'),
  either(used.pl, fresh.pl, 'czy'),
  either(used.es, fresh.es, 'o'),
])

/**
 * Asks for the laps alone, without a choice, so its answer ends before fresh tires are mentioned.
 * In “how many laps have the ones from today”, “have” is one of up to four words allowed in
 * between.
 */
const lapsOfToday = anyOf([
  'how many laps (\\w+ ){0,4}(todays|today s|(the )?(ones|tires|tyres) (from|of|i used) today|those (from|of) today)',
  'wie ?viele? runden (\\w+ ){0,3}(die|der|des) (\\w+ )?(von heute|heutigen)',
  'ile (okrazen|kolek) (\\w+ ){0,3}(te |opony )?(z dzisiaj|z dzis|dzisiejsz\\w+)',
  'cuantas vueltas (\\w+ ){0,3}l[ao]s (gomas |neumaticos )?de hoy',
])

/** "Which tires are new?" */
const whichAreNew = anyOf([
  '^(and |so )?(which|what)( of)?( my)? (tires|tyres|slicks) (are|have i got|do i have)( that are)?( still)? (new|unused|fresh|unridden)$',
  '^(und )?welche( meiner| von meinen)? reifen (sind|hab ich)( noch)? (neu|frisch|ungefahren|unbenutzt)$',
  '^(a |i )?(ktore|jakie)( z moich)? opony (sa|mam)( jeszcze)? (nowe|nieuzywane|swieze)$',
  '^(y )?(que|cuales)( de mis)? (gomas|neumaticos) (son|estan|tengo)( aun| todavia)? (nuev[ao]s|sin usar)$',
])

const namesTires = (text: string) => {
  const said = topicsIn(text)
  return said.has('tire') || said.has('tires')
}

/** The tires of the last day of riding, and that day unless it is today. */
function riddenLast(records: RiderRecords, { say, day }: Formatter) {
  // The first ride found counts as the last one ridden, so this needs rides() to give the newest
  // first. One named tire, front or rear, is enough; rides that name neither are passed over.
  const last = records.rides().find((ride) => ride.frontTireId ?? ride.rearTireId)
  // Takes all rides of that day, so a set changed at noon is included. Without any such ride no
  // day matches, and the list of tires stays empty.
  const ids = records
    .rides()
    .filter((ride) => ride.day === last?.day)
    .flatMap(({ frontTireId, rearTireId }) => [frontTireId, rearTireId])
  // Going through the tires rather than the ids names each tire once, however many rides of the
  // day used it.
  const tires = records.tires().filter(({ id }) => ids.includes(id))
  const when = last && last.day !== records.today ? say(texts.riddenOn, { day: day(last.day) }) : ''
  return { tires, when }
}

/**
 * Whichever text is not empty comes first and becomes the head, so a list of what is missing can
 * stand alone. With neither there is no answer.
 */
function newTires(records: RiderRecords, formatter: Formatter): Answer | undefined {
  const { fresh: unridden, missing } = freshTires(records.tires(), formatter)
  const [head, ...facts] = [unridden, missing].filter(Boolean)
  return head ? { head, facts, isOfAll: true } : undefined
}

/** "Does fresh rubber really bring half a second?" */
const gainOfFresh = anyOf([
  '(fresh|new) (\\w+ ){0,5}(worth|gains?|gives?|brings?|quicker|faster|seconds?|tenths?)|(worth|gain|how much) (\\w+ ){0,6}(fresh|new) (\\w+ )?(tires?|tyres?|rubber|set)',
  '(frisch|neu)\\w* (\\w+ ){0,5}(bring\\w*|lohn\\w*|schneller|sekunden?|zehntel)|(bring\\w*|lohn\\w*) (\\w+ ){0,6}(frisch|neu)\\w* (\\w+ )?(\\w*reifen|satz|gummis?)',
  '(swiez|now)\\w* (\\w+ ){0,5}(da|daje|dadza|sekund\\w*|dziesiat\\w*|szybsz\\w*|szybciej)|(oplaca|warto|ile da\\w*) (\\w+ ){0,6}(swiez|now)\\w* (\\w+ )?(opon\\w*|gum\\w*|komplet\\w*)',
  '(nuev|fresc)[ao]s? (\\w+ ){0,5}(dan?|gan\\w+|rapid\\w*|segundos?|decimas?|compensa\\w*)|(merece la pena|compensa|cuanto (gano|dan?)) (\\w+ ){0,6}(goma|neumatico|juego)s? (\\w+ )?(nuev|fresc)[ao]s?',
])

/**
 * The order of the tests decides. The list of new tires needs the whole message to match; the gain
 * of fresh rubber needs no records; the complaint about the list needs the page of a tire. Only
 * what passes these is taken as a question about the last day's tires. A question for new tires
 * that finds nothing ends with undefined and does not try the rest.
 */
export function usedOrFresh(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: Pick<CoachQuestion, 'category' | 'id' | 'text'>,
  before: string[],
): Answer | undefined {
  // The pattern for new tires is anchored at both ends, so a space left at either side would make
  // it fail.
  const said = plain(text).trim()
  if (whichAreNew.test(said) && records.sees('tires')) return newTires(records, formatter)
  // The pattern fits other new things too, as in “is the new bike faster”, so tires must be named
  // in the message itself.
  const isOfGain = gainOfFresh.test(said) && namesTires(text) && !looksBack.test(said)
  if (isOfGain) return { head: formatter.say(texts.gain), isGeneral: true }
  // Both patterns have to match: one for what the list says, one for the objection. “the list says
  // it is new” alone is no complaint; with “but i rode it all summer” it is.
  const isListed = category === 'tire' && listedAsNew.every((way) => way.test(said))
  if (isListed && records.sees('tires')) return newOrRidden(records, formatter, id)
  const isChoice = usedOr.test(said)
  const isMeant = category !== 'training' && (isChoice || lapsOfToday.test(said))
  const isOfTires = isMeant && (namesTires(text) || namesTires(before.at(-1) ?? ''))
  // The answer joins figures of tires with the day of the rides, so the rider must have both in
  // sight.
  if (!isOfTires || !records.sees('tires') || !records.sees('sessions')) return undefined
  const { tires, when } = riddenLast(records, formatter)
  if (!tires.length) return undefined
  const usage = [when, ...tires.map((tire) => usageOf(tire, formatter))].filter(Boolean).join(' ')
  if (!isChoice) return { head: usage, isOfAll: true }
  // Only tires of a type ridden that day are offered as fresh, as another type would be no
  // alternative to the used ones.
  const ofKind = records.tires().filter(({ type }) => tires.some((one) => one.type === type))
  const { fresh: unridden, missing } = freshTires(ofKind, formatter)
  // What is missing is told before what is there, the other way round than in newTires. Empty
  // parts are filtered out so that no double space remains.
  return {
    head: [usage, missing, unridden].filter(Boolean).join(' '),
    facts: [formatter.say(tireTexts.tread)],
    isOfAll: true,
  }
}
