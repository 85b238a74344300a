/** "How much fuel goes on one lap?": by the length of the track and what the races of the team reckon with. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import type { Formatter } from './formatter'
import { fuel, plannedLitres } from './fuelAsked'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { homeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

export const atPlannedUse: Texts = {
  en: 'At {use} l/100 km, as the races of your team are planned for you',
  pl: 'Przy {use} l/100 km, jak zaplanowano dla Ciebie w wyścigach zespołu',
  de: 'Bei {use} l/100 km, mit denen die Rennen deines Teams für dich geplant sind',
  es: 'Con {use} l/100 km, como en las carreras de tu equipo',
}

/**
 * `satisfies` checks the entries against `Texts` but keeps their exact keys, so a misspelt
 * `texts.…` fails to compile. The sentences of `perLap` end with a full stop, which `fuelPerLap`
 * cuts off again for its facts.
 */
const texts = {
  perLap: {
    en: '{where}: about {litres} litres of fuel for a lap of {length}.',
    pl: '{where}: około {litres} l paliwa na okrążenie ({length}).',
    de: '{where}: etwa {litres} Liter Sprit für eine Runde von {length}.',
    es: '{where}: unos {litres} litros de gasolina por vuelta de {length}.',
  },
  notRecorded: {
    en: 'How much fuel you burn is not recorded.',
    pl: 'Twojego zużycia paliwa nie zapisano.',
    de: 'Wie viel Sprit du verbrauchst, ist nicht eingetragen.',
    es: 'No está anotado cuánta gasolina gastas.',
  },
  measure: {
    en: 'Fill the tank to the brim before a session and again after it: the litres, divided by the laps, are your use.',
    pl: 'Zatankuj do pełna przed sesją i ponownie po niej: litry podzielone przez liczbę okrążeń to Twoje zużycie.',
    de: 'Tank vor einer Session randvoll und danach wieder: Die Liter, geteilt durch die Runden, sind dein Verbrauch.',
    es: 'Llena el depósito antes de una tanda y otra vez después: los litros entre las vueltas son tu consumo.',
  },
} satisfies Record<string, Texts>

/**
 * One string per language, in the order English, German, Polish, Spanish, without accents because
 * the patterns are tested against `plain` text. The optional word lets "per fast lap" through.
 */
const aLap = anyOf([
  '(per|an?|each|every|one|single) (\\w+ )?lap',
  '(pro|je|eine[rn]?|jede[rn]?|ane|oane) (\\w+ )?(runde|rundn)',
  '(na|za|w|co|jedno|jednym|kazde|kazdym|1) (okrazeni[eu]|kolk[ou]|koleczk[ou])',
  '(por|cada|una|la) vuelta',
])
const burns = anyOf([
  '(litres?|liters?)|consumption|(burn|drink|guzzle)s?',
  '(liter|l)|\\w*verbrauch\\w*|schluck\\w*|sauft|sauf\\w*',
  '(litr\\w*|l)|(s|prze)?pala|pali|wachy|zuzyw\\w*|zuzyci\\w*',
  '(litros?|l)|consum\\w+|chupa|bebe|gasofa|bencina',
])
const howMuch = anyOf([
  'how (much|many)|what|whats',
  'wie ?viele?|was|wia ?vui',
  'ile|jakie',
  'cuant[oa]s?|que|cual',
])
/** Money, other liquids and a plan of several laps have their own answers. */
const otherwise = anyOf([
  'cost\\w*|pa(y|id)|price|spen[dt]|oil|water|coolant|tires?|tyres?|brak\\w+',
  'kost\\w*|gekostet|zahl\\w*|preis|ol|oel|wasser|kuhl\\w*|reifen|brems\\w*',
  'koszt\\w*|zaplac\\w*|cen[ay]|olej\\w*|wod[ay]|plyn\\w*|opon\\w*|hamul\\w*',
  'cuesta\\w*|costo|pag\\w+|precio|aceite|agua|refrigerante|neumatic\\w*|gomas|fren\\w+',
])

/**
 * Expects text that went through `plain`. All conditions must hold: "how much fuel per lap"
 * passes, while "what does the fuel for a lap cost" fails on `otherwise`.
 */
const asksFuelPerLap = (text: string) =>
  aLap.test(text) &&
  howMuch.test(text) &&
  (fuel.test(text) || burns.test(text)) &&
  !otherwise.test(text)

const goesOn = /^(and|und|a|i|y)\b/

/**
 * Returns undefined when the question isn't about fuel per lap or the sessions are hidden from
 * whoever asks, so that another answer can be looked for. `before` is the message that came ahead
 * of this one.
 */
export function fuelPerLap(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
  before = '',
): Answer | undefined {
  const named = parseQuestion(namesOf(records), text).named.place
  // "and at Poznań?"
  const isMore = !!named && goesOn.test(plain(text)) && asksFuelPerLap(plain(before))
  // A bare place carries the fuel question on only if it is short: "and at Poznań?" has three
  // words, while a longer message probably asks something of its own.
  const isOnlyPlace = isMore && plain(text).split(' ').length <= 4
  if (!(asksFuelPerLap(plain(text)) || isOnlyPlace) || !records.sees('sessions')) return undefined
  const { say, number, length } = formatter
  const place = named ?? homeOf(records, category, id)
  const ridden = records.rides().map(({ track }) => track)
  // With a place there is one track to look up, possibly undefined. Without one, the map keyed by
  // id leaves each ridden track once.
  const tracks = place
    ? [records.tracks().find((one) => one.id === place.id)]
    : [...new Map(ridden.map((track) => [track.id, track])).values()]
  // Drops a track that wasn't found or has no length, as no litres can be worked out for it.
  const known = tracks.flatMap((track) =>
    track?.length ? { name: track.name, metres: track.length } : [],
  )
  const use = plannedLitres(records)
  if (!use || !known.length)
    return { head: say(texts.notRecorded), next: say(texts.measure), isOfAll: true }
  // Litres per 100 km times metres, divided by 100,000: 12 l/100 km on 5,400 m gives 0.648, told
  // with one decimal.
  const [first, ...others] = known.map(({ name, metres }) =>
    say(texts.perLap, {
      where: name,
      litres: number((use * metres) / 100_000, 1),
      length: length(metres),
    }),
  )
  // The first track is the headline and at most three more follow as facts, then the consumption
  // that was reckoned with, so a rider can check the figure.
  return {
    head: first!, // at least one track is known
    facts: [
      ...others.slice(0, 3).map((told) => told.replace(/\.$/, '')),
      say(atPlannedUse, { use: number(use, use % 1 ? 1 : 0) }),
    ],
    isOfAll: true,
  }
}
