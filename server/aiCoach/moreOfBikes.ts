/** Follow-ups that set one motorcycle against the other: by how many kilometres, and whether it cost more. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { costsOfWork } from './answers/costGroups'
import { sumText } from './answers/costs'
import { partKindsIn } from './answers/partAnswers'
import { bikeName } from './answers/recordNames'
import { tireTexts } from './answers/tireTexts'
import type { Formatter } from './formatter'
import { type Reply, replyAbout } from './meanings'
import { anyOf, asksGapOnly } from './questions/askingHow'
import { ofMoney } from './questions/ofMoney'
import { topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { dateRangeText } from './questions/scope'
import { askedBefore } from './questions/toldBefore'
import type { Topic } from './questions/topics'
import type { Talk } from './talk'

/**
 * Answers short follow-ups that set one motorcycle against another, or ask for the clock of the
 * one just spoken of. Three readings of the message are tried in turn: a bare "by how much?", a
 * "more than the other?" and a question for the clock. Each gives undefined when the message is
 * not its own, which hands it on to the next. What the message leaves out comes from the
 * conversation: the last answer told, the last question or its scope. furtherOfTwo stands apart,
 * as its caller says which motorcycles are meant.
 */
const texts = {
  further: {
    en: '{bike} has {distance} more on the clock than {other}.',
    pl: '{bike} ma na liczniku o {distance} więcej niż {other}.',
    de: '{bike} hat {distance} mehr auf dem Tacho als {other}.',
    es: '{bike} lleva {distance} más en el marcador que {other}.',
  },
  ahead: {
    en: '{bike}: {km} on the clock, {distance} more than {other} ({past}).',
    pl: '{bike}: {km} na liczniku, o {distance} więcej niż {other} ({past}).',
    de: '{bike}: {km} auf dem Tacho, {distance} mehr als {other} ({past}).',
    es: '{bike}: {km} en el marcador, {distance} más que {other} ({past}).',
  },
  costs: {
    en: 'Recorded work and parts: {amounts}.',
    pl: 'Zapisana robocizna i części: {amounts}.',
    de: 'Eingetragene Arbeit und Teile: {amounts}.',
    es: 'Mano de obra y piezas anotadas: {amounts}.',
  },
} satisfies Record<string, Texts>

/**
 * Anchored at both ends, so that nothing else may be asked: "by how many km" matches, "by how many
 * km in June" does not. The words carry no accents because they are tested on plain text.
 */
const howManyKm = anyOf([
  '^(and |so )?by how (many|much) (km|kms|kilomet\\w+|miles)$|^(and |so )?how many ((km|kms|kilomet\\w+|miles) more|more|fewer|less)( (is|does) (it|that)( have)?)?$',
  '^(und )?(um )?wie ?viele? (km|kilometer)( mehr)?( (sind|ist|hat) (das|es|sie|die))?$',
  '^(a |i )?(o )?ile (km|kilometrow)( wiecej)?( (to|ma))?$',
  '^(y )?(por |en )?cuant[oa]s (km|kilometros)( mas)?( (son|es|tiene|lleva))?$|^(y )?cuant[oa]s( (km|kilometros))? (le )?(saca|gana)( de mas)?$',
])

type Reading = { name: string; km: number }

/**
 * The order of the two does not matter: the higher reading goes first, so the distance is never
 * negative. 9500 and 12000 give the second bike 2500 more; equal readings keep their order and
 * give 0.
 */
const furtherText = (one: Reading, other: Reading, { say, distance }: Formatter) => {
  const [most, least] = one.km >= other.km ? [one, other] : [other, one]
  return say(texts.further, {
    bike: most.name,
    other: least.name,
    distance: distance(most.km - least.km),
  })
}

/** "Which of the two has more km on it?" Nothing if one of them has no reading. */
export function furtherOfTwo(
  { records, formatter }: Talk,
  ids: Iterable<string>,
): Reply | undefined {
  // A missing or zero odometer drops out here. Sorting comes before the first two are taken, so of
  // three or more ids the two highest readings are compared.
  const [most, least] = [...ids]
    .map((id) => records.motorcycle(id))
    .flatMap((bike) => (bike.odometer ? { name: bikeName(bike), km: bike.odometer } : []))
    .toSorted((one, other) => other.km - one.km)
  if (!most || !least) return undefined
  const { say, distance } = formatter
  const head = say(texts.ahead, {
    bike: most.name,
    km: distance(most.km),
    distance: distance(most.km - least.km),
    other: least.name,
    past: distance(least.km),
  })
  return { kind: 'figure', answer: () => ({ head, isOfAll: true }) }
}

/** "How many km has the R6?", "more than the Fireblade?" */
function kmBeside(
  { records, formatter }: Talk,
  ids: [string, string],
  isForLess: boolean,
): Reply | undefined {
  // The order of ids is kept, unlike in furtherOfTwo, because the verdict depends on which bike
  // was asked about. A missing reading becomes 0 and ends the comparison below.
  const [own, other] = ids.map((id) => {
    const bike = records.motorcycle(id)
    return { name: bikeName(bike), km: bike.odometer ?? 0 }
  })
  if (!own?.km || !other?.km) return undefined
  // Both comparisons are strict, so equal readings answer "no" to "more than?" and to "less
  // than?".
  const isSo = isForLess ? own.km < other.km : own.km > other.km
  const verdict = formatter.say(isSo ? tireTexts.yes : tireTexts.no)
  // The sentence names the bike with more km, whatever the verdict: "less than the other?" at 9000
  // against 12000 gives a yes, then that the other has 3000 more.
  const head = `${verdict} ${furtherText(own, other, formatter)}`
  return { kind: 'figure', goesOn: true, answer: () => ({ head, isOfAll: true }) }
}

/** "Which bike has more km?", "by how much?" */
function kmBetween(talk: Talk): Reply | undefined {
  const { records, formatter, question, told: heads } = talk
  if (!asksGapOnly(question.text) && !howManyKm.test(plain(question.text).trim())) return undefined
  // Names and readings are looked up in the last answer as plain substrings, and a backslash
  // within one would hide it.
  const told = (heads.at(-1) ?? '').replaceAll('\\', '')
  // The pattern also covers non-breaking spaces, so a reading formatted with them is still found
  // in an answer that has ordinary ones.
  const reading = (km: number) => formatter.distance(km).replace(/\s+/g, ' ')
  // only after an answer that tells several readings
  const [most, other] = records
    .motorcycles()
    .map((bike) => ({ name: bikeName(bike), km: bike.odometer ?? 0 }))
    .filter(({ name, km }) => km > 0 && told.includes(name) && told.includes(reading(km)))
    .toSorted((one, next) => next.km - one.km)
  // Fewer than two bikes had both name and reading in that answer, so "by how much" is about
  // something else.
  if (!most || !other) return undefined
  const head = furtherText(most, other, formatter)
  return { kind: 'figure', goesOn: true, answer: () => ({ head }) }
}

/**
 * Anchored at the start only, since the name of the other motorcycle follows. It serves km as well
 * as money; which is meant depends on the question before.
 */
const dearerThan = anyOf([
  '^(and |so )?((is|was) (that|it|this) |that s |thats |has it cost |did it cost )?(any )?(more|dearer|more expensive) (than|then)',
  '^(und )?((ist|war|is) (das|des|die|sie) )?(mehr|teurer) (als|wie)',
  '^(a |i |czyli |czy )*(to )?(jest )?(wiecej|drozej|drozsz[aey]) (niz|od)',
  '^(y )?((es|eso es|ha sido|fue) )?mas( car[oa])? que',
])
const cheaperThan = anyOf([
  '^(and |so )?((is|was) (that|it|this) |that s |thats |has it cost |did it cost )?(any )?(less|cheaper|less expensive) (than|then)',
  '^(und )?((ist|war|is) (das|des|die|sie) )?(weniger|billiger|gunstiger) (als|wie)',
  '^(a |i |czyli |czy )*(to )?(jest )?(mniej|taniej|tansz[aey]) (niz|od)',
  '^(y )?((es|eso es|ha sido|fue) )?(menos|mas barat[oa]) que',
])
/**
 * Not tied to the start, because these words come after "more than".
 */
const theOther = anyOf([
  'the other( (one|bike))?',
  '(die|das|der) ander[en]\\w*',
  '(ten |ta |tego |tej )?(drug|inn)\\w+',
  '(la|el) otr[ao]',
])

/** "What has this one cost me so far?", "more than the R6?" */
function dearerThanOther(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before, scope } = talk
  const text = plain(question.text).trim()
  // This one flag turns round the comparison of both km and costs; the wording of the answer stays
  // the same.
  const isForLess = cheaperThan.test(text)
  // This also holds back the comparison of km, not only that of costs.
  if ((!isForLess && !dearerThan.test(text)) || !records.sees('maintenance')) return undefined
  const asked = askedBefore(talk, before)
  const told = asked?.scope
  const own = told?.related.motorcycle
  const isOfBike = !!own && (told?.category === 'motorcycle' || told?.said.has('bike'))
  const isOfMoney = ofMoney.some((topic) => told?.said.has(topic))
  // Money wins: an odometer question that also speaks of costs is compared by costs.
  const isOfKm = asked?.label === 'odometer' && !isOfMoney
  if (!isOfBike || (!isOfMoney && !isOfKm)) return undefined
  const rest = records.motorcycles().filter(({ id }) => id !== own)
  // A motorcycle named in the message wins. "The other one" is only clear with a single other
  // bike: with three in the records, two are left and the next line gives up.
  const other = now.named.motorcycle ?? (theOther.test(text) ? rest[0]?.id : undefined)
  if (!other || other === own || (!now.named.motorcycle && rest.length > 1)) return undefined
  if (isOfKm) return kmBeside(talk, [own, other], isForLess)
  // One time serves both sides, that of this message before that of the last question, so the two
  // sums cover the same span.
  const past = scope.past ?? told?.past
  const sides = [own, other].map((bikeId) => {
    const currency = formatter.units.displayCurrency
    // Only the time is handed on, so a place named in the earlier question does not narrow the
    // sums.
    const { parts, labour } = costsOfWork(records, { scope: { past }, bikeId, currency })
    const costs = [...parts, ...labour]
    return {
      text: `${bikeName(records.motorcycle(bikeId))} ${sumText(costs, formatter)}`,
      sum: costs.reduce((sum, { amount }) => sum + amount, 0),
    }
  })
  const [mine, theirs] = [sides[0]!, sides[1]!]
  // Sums of 400 and 250 give yes to "more than?" and no to "less than?"; equal sums give no to
  // both.
  const isSo = isForLess ? mine.sum < theirs.sum : mine.sum > theirs.sum
  const amounts = formatter.list(sides.map((side) => side.text))
  const head = [
    formatter.say(isSo ? tireTexts.yes : tireTexts.no),
    past && `${dateRangeText(past, formatter)}:`,
    formatter.say(texts.costs, { amounts }),
  ]
  return {
    kind: 'figure',
    goesOn: true,
    answer: () => ({ head: head.filter(Boolean).join(' ') }),
  }
}

/**
 * Closed at the end but for a few filler words: "how many km has it got now" matches, "how many km
 * has it done this year" does not, as that asks for a distance ridden.
 */
const onTheClock = anyOf([
  '^(and |so )?(how (many|much) (km|kms|kilomet\\w+|miles|mileage)|what mileage) (has|does|is) (it|she|he|the bike|this one|that one)( (got|have|had|done|on it|on (its|her|the) clock|now|all up|in all))*$',
  '^(und )?wie ?viele? (km|kilometer) (hat|hod|hot|sind|san) (sie|die|er|es|das|des|da)( (denn|jetzt|eigentlich|so|schon))*( (drauf|runter|am tacho|auf der uhr|aufm tacho|gelaufen))?$',
  '^(a |i )?(ile (km|kilometrow) (ona |on |to )?(ma|przejechal[ay]?|zrobil[ay]?)|jaki ma przebieg)( (na liczniku|przebiegu|nabite|w sumie|juz))*$',
  '^(y )?(cuant[oa]s (km|kms|kilometros) (tiene|lleva|marca)|que kilometraje tiene)( (ya|encima|el marcador|la moto|en total|ahora))*$',
])
/**
 * After a question about one of these, "it" may be that thing and not the motorcycle.
 */
const ofOtherThings: Topic[] = ['tire', 'tires', 'front', 'rear', 'oil', 'oilChange', 'setup']

/** "Have I serviced it this year?", "and how many km has it got?" asks for its clock, whatever the year. */
function odometerTold(talk: Talk): Reply | undefined {
  const { question, category, before, earlier, scopeOf, now } = talk
  if (!onTheClock.test(plain(question.text).trim())) return undefined
  const last = earlier.at(-1)
  const said = last ? topicsOf(last) : new Set<Topic>()
  const isOfOther =
    ofOtherThings.some((topic) => said.has(topic)) || partKindsIn(before.at(-1) ?? '').length > 0
  if (isOfOther || !(category === 'motorcycle' || last?.named.motorcycle)) return undefined
  // Names in this message win over those of the last question. The dates are emptied because a
  // clock shows a total, not the km of a year.
  const scope = scopeOf({ ...now, named: { ...last?.named, ...now.named }, dates: {} })
  return {
    ...replyAbout(talk, scope, {
      meant: { category: 'motorcycle', question: questions.motorcycle.bike_characteristics! },
      text: 'odometer',
    }),
    goesOn: true,
  }
}

/**
 * Without an earlier message there is nothing to compare with or refer back to.
 */
export const moreOfBikes = (talk: Talk): Reply | undefined =>
  talk.before.length ? (kmBetween(talk) ?? dearerThanOther(talk) ?? odometerTold(talk)) : undefined
