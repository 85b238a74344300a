/** How much fuel to take along, and how much a rider burns: his packing list and the races of his team may tell. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { burning } from './answers/bikeFigures/makersFigures'
import { daysOfEvent } from './answers/eventFigures'
import { isForTeam, kmOf } from './answers/rides'
import { groupsOf } from './answers/sessionFigures'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { plannedAmounts } from './questions/plannedAmounts'
import { homeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * The placeholders are filled by `say`, so their names must match the values passed further down
 * in all four languages; a plain one without a value is shown as `{name}`. `{days:day}` becomes a
 * counted noun, while `{item}`, which comes from the rider's own list, has its Markdown escaped.
 */
const texts = {
  listed: {
    en: 'On your packing list: “{item}”.',
    pl: 'Na Twojej liście do spakowania: „{item}”.',
    de: 'Auf deiner Packliste: „{item}“.',
    es: 'En tu lista de equipaje: «{item}».',
  },
  notListed: {
    en: 'How much fuel you need for a day is not recorded.',
    pl: 'Nie zapisano, ile paliwa potrzebujesz na dzień.',
    de: 'Wie viel Sprit du für einen Tag brauchst, ist nicht eingetragen.',
    es: 'No está anotado cuánta gasolina necesitas para un día.',
  },
  planned: {
    en: 'The races of your team are planned with {litres} l/100 km for you.',
    pl: 'Wyścigi Twojego zespołu są zaplanowane z Twoim zużyciem {litres} l/100 km.',
    de: 'Die Rennen deines Teams sind für dich mit {litres} l/100 km geplant.',
    es: 'Las carreras de tu equipo están planificadas con {litres} l/100 km para ti.',
  },
  notMeasured: {
    en: 'No consumption of the motorcycle itself is recorded.',
    pl: 'Zużycia samego motocykla nie zapisano.',
    de: 'Ein Verbrauch des Motorrads selbst ist nicht eingetragen.',
    es: 'El consumo de la moto en sí no está anotado.',
  },
  perDay: {
    en: '{where}: about {litres} litres a day. On your days there you rode {distance}, and you are planned with {use} l/100 km in races of your team.',
    pl: '{where}: około {litres} l na dzień. W Twoje dni na tym torze było to {distance}, a w wyścigach zespołu zaplanowano dla Ciebie {use} l/100 km.',
    de: '{where}: etwa {litres} Liter am Tag. An deinen Tagen dort bist du {distance} gefahren, und in Rennen deines Teams bist du mit {use} l/100 km geplant.',
    es: '{where}: unos {litres} litros al día. En tus días allí rodaste {distance}, y en las carreras de tu equipo se cuenta con {use} l/100 km para ti.',
  },
  allDays: {
    en: 'For {days:day}: {litres} litres.',
    pl: 'Na cały wyjazd ({days:day}): {litres} l.',
    de: 'Für {days:day}: {litres} Liter.',
    es: 'Para {days:day}: {litres} litros.',
  },
} satisfies Record<string, Texts>

/**
 * Up to three words may stand between the question word and the fuel, as in "how many 20 litre
 * jerry cans". Canisters count as fuel even if none is named. The patterns have no accents because
 * they are tested on the result of `plain`.
 */
const amount = anyOf([
  'how (many|much) (\\w+ ){0,3}(jerry ?cans?|canisters?|fuel|petrol|gas)',
  'wie ?viele?n? (\\w+ ){0,3}(\\w*kanister\\w*|sprit|benzin)',
  'ile (\\w+ ){0,3}(kanist\\w+|paliwa|benzyny|wachy)',
  'cuant[oa]s? (\\w+ ){0,3}(bidon\\w*|garrafas?|nafta|gasolina|gasofa|combustible|bencina)',
])
/**
 * One of these words is enough to show that the fuel is to be taken along or has to last: "how
 * much petrol for a weekend" passes by "weekend" alone.
 */
const taking = anyOf([
  'take|bring|pack|load|need|carry|enough|((full|whole|track) ?)?days?|weekend',
  'mit|mitnehm\\w*|einpack\\w*|einlad\\w*|brauch\\w*|tage?|wochenende|reich\\w*',
  'brac|wziac|zabrac|biore|zabieram|potrzeb\\w*|dzien|dni|weekend|starczy|spakowac',
  'llev\\w+|carg\\w+|necesit\\w+|dias?|finde|falta|meto',
])
/**
 * Needed because `litresAsked` is content with "how many litres", so "how many litres of water"
 * would otherwise be answered with fuel. A text that names both fuel and oil is turned away too.
 */
const otherLiquid =
  /\b(oil|water|coolant|ol|oel|wasser|kuhl\w*|oleju?|wod[ay]|plyn\w*|aceite|agua|refrigerante)\b/
/** Money, what was used, and the stints of a race have their own answers. */
const otherwise = anyOf([
  'cost\\w*|pa(y|id)|spen[dt]|price|did|tank|stints?|oil|water',
  'kost\\w*|gekostet|(aus)?gegeben|(be)?zahl\\w*|hab|habe|stints?|ol|oel|wasser',
  'koszt\\w*|wydal\\w*|zaplac\\w*|baku?|oleju|wody|zmian\\w*',
  'cuesta\\w*|costo|gaste|pag\\w+|deposito|relevos?|aceite|agua',
])

/** "Are 20 litres enough for the day?", "how many litres for 30 laps?" */
const litresAsked = anyOf([
  'how many lit(re|er)s|\\d+ ?(l|lit(re|er)s?) (\\w+ ){0,3}(enough|do|last)|enough with \\d+ ?(l|lit(re|er)s?)',
  'wie ?viele? liter|(reich(t|en)|lang(t|en)) (\\w+ ){0,2}\\d+ ?(l|liter)|\\d+ ?(l|liter) (\\w+ ){0,6}(reich|lang)(t|en)',
  'ile litrow|(wy)?starcz\\w* (\\w+ ){0,2}\\d+ ?(l|litr\\w*)|\\d+ ?(l|litr\\w*) (\\w+ ){0,4}(wy)?starcz\\w*',
  'cuantos litros|(bast|alcanz|lleg)an? (\\w+ ){0,3}\\d+ ?(l|litros)|\\d+ ?(l|litros) (\\w+ ){0,4}(bast|alcanz|lleg)an?|suficientes? (\\w+ )?\\d+ ?(l|litros)',
])

/** "How much fuel", whatever it is for. */
export const amountNamed = (text: string) =>
  (amount.test(text) || litresAsked.test(text)) && !otherLiquid.test(text)

/** "How much did we pay for fuel?" */
export const asksFuelOtherwise = (text: string) => otherwise.test(text)

/**
 * All three tests have to agree. "How much fuel did we need at the weekend?" names an amount and a
 * purpose, but "did" makes it a question about the past.
 */
const asksAmount = (text: string) =>
  amountNamed(text) && taking.test(text) && !asksFuelOtherwise(text)

/**
 * Finds the fuel on a packing list, so it has neither litres nor canisters: an item has to name
 * the fuel itself.
 */
export const fuel =
  /\b(fuel|petrol|gas|benzin|sprit|kraftstoff|paliw\w*|benzyn\w*|gasolina|nafta|combustible)\b/

/** What the races of the team reckon with, the latest first. */
export const plannedLitres = (records: RiderRecords) =>
  records
    .raceSheets()
    .toReversed()
    .flatMap(({ entries }) => entries)
    .find(({ riderId, litresPer100Km }) => riderId === records.owner.id && litresPer100Km)
    ?.litresPer100Km

/** "22–27" */
const rangeText = (values: number[]) =>
  [...new Set([Math.min(...values), Math.max(...values)].map(Math.round))].join('–')

/** How much a day at a track takes, by the rider's days there that are over. */
function fuelOfDay(
  records: RiderRecords,
  { say, number, distance }: Formatter,
  { category, id, text }: CoachQuestion,
  use: number,
) {
  // A track named in the question goes before the one that belongs to the page it was asked on.
  const place = parseQuestion(namesOf(records), text).named.place ?? homeOf(records, category, id)
  // Today is left out, because more may be ridden before the day ends and a part of a day would
  // lower the range.
  const isOver = (ride: Session) => ride.trackId === place?.id && ride.day < records.today
  // a recording alone may be of a few laps, and others use more or less in a race of the team
  const days = new Set(
    records
      .sessions()
      .filter(isOver)
      .map(({ day }) => day),
  )
  // A ride counts only if `sessions()` has an entry for this track on the same day, which is why
  // the days are collected first.
  const rides = records
    .rides()
    .filter((ride) => isOver(ride) && days.has(ride.day) && !isForTeam(ride))
  // All rides of a day are added up: 60 km and 50 km make one day of 110 km. Days without any
  // distance are dropped, or the range would begin at 0 litres.
  const kms = [...groupsOf(rides, ({ day }) => day).values()]
    .map((ofDay) => ofDay.reduce((sum, ride) => sum + kmOf(ride), 0))
    .filter((km) => km > 0)
  // Without a place, `isOver` compares with undefined and its matches mean nothing. Without a
  // distance, `Math.min` and `Math.max` would return infinities.
  if (!place || !kms.length) return undefined
  // With 20 l/100 km, days of 110 km and 135 km take 22 and 27 litres, which is told as "22–27".
  const litres = kms.map((km) => (km * use) / 100)
  // The days named in the question go first, then the length of the event whose page is open, else
  // a single day.
  const count =
    plannedAmounts(text).days ?? (category === 'event' ? daysOfEvent(records.event(id)) : 1)
  // Duplicates are removed after formatting, so 110.2 km and 110.4 km are told as one distance and
  // not as a range from 110 km to 110 km.
  const ridden = [...new Set([Math.min(...kms), Math.max(...kms)].map(distance))].join(' – ')
  const known = { where: place.name, litres: rangeText(litres), distance: ridden }
  // The litres are multiplied before they are rounded: 22.4 a day makes 67 for three days, where
  // the rounded 22 would make 66. For one day the second sentence is left out, as it would repeat
  // the first.
  return [
    say(texts.perDay, { ...known, use: number(use, use % 1 ? 1 : 0) }),
    count > 1 &&
      say(texts.allDays, { days: count, litres: rangeText(litres.map((one) => one * count)) }),
  ]
    .filter(Boolean)
    .join(' ')
}

/**
 * Answers two kinds of question: how much fuel to take along, asked anywhere, and what is burnt,
 * asked on the page of a motorcycle. It returns undefined for anything else.
 */
export function fuelAsked(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
): Answer | undefined {
  const { say, tag } = formatter
  const { category, text } = question
  const clauses = clausesOf(text).filter(startsAsking).map(plain)
  const asked = clauses.length ? clauses : [plain(text)]
  const isOfAmount = asksAmount(plain(text))
  const isOfBike = category === 'motorcycle'
  // One clause about something else is enough to decline, since this answer would leave it open.
  const isOnlyFuel = asked.every((one) => amountNamed(one) || (isOfBike && burning.test(one)))
  if (!isOnlyFuel || !(isOfAmount || isOfBike) || !records.sees('checklists')) return undefined
  const litres = plannedLitres(records)
  const planned = litres && say(texts.planned, { litres: litres.toLocaleString(tag) })
  // On the page of a motorcycle the planned figure is the rider's, not the machine's, so the
  // answer adds that the latter is not recorded. Without a planned figure there is nothing to
  // tell.
  if (!isOfAmount)
    return planned && burning.test(plain(text))
      ? { head: `${planned} ${say(texts.notMeasured)}` }
      : undefined
  // The name must contain a digit: "Petrol 2 x 20 l" tells an amount, "Petrol" alone doesn't.
  const item = records
    .usualChecklist()
    .find(({ name }) => fuel.test(plain(name)) && /\d/.test(name))?.name
  const listed = item ? say(texts.listed, { item }) : say(texts.notListed)
  // Stays empty without a planned consumption, a known track or past days there.
  const ofDay = litres && fuelOfDay(records, formatter, question, litres)
  // An estimate for the day leads, and the list only supports it; if nothing is listed, that isn't
  // mentioned. Without an estimate, the list or its lack comes first, followed by the planned
  // consumption if there is one.
  return ofDay
    ? { head: ofDay, facts: [item && listed] }
    : { head: [listed, planned].filter(Boolean).join(' ') }
}
