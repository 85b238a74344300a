/** "How much fuel do I put in for a 12 lap race?": the laps, those around them, and a reserve. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import type { Formatter } from './formatter'
import { amountNamed, asksFuelOtherwise, plannedLitres } from './fuelAsked'
import { atPlannedUse } from './fuelPerLap'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { plannedAmounts } from './questions/plannedAmounts'
import { homeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * The wording repeats the constants below: the two extra laps, the litre in reserve and the 18
 * litres of a tank. Whoever changes one of them has to change these sentences in all languages.
 */
const texts = {
  race: {
    en: '{where}: put in {litres} litres. {laps:lap} take {burnt}; the rest is for the warm-up lap, the lap back in and a litre in reserve.',
    pl: '{where}: zatankuj {litres} l. Na {laps:lap} potrzeba {burnt} l; reszta to okrążenie rozgrzewkowe, zjazdowe i litr zapasu.',
    de: '{where}: Tank {litres} Liter. {laps:lap} brauchen {burnt}; der Rest ist für die Aufwärmrunde, die Auslaufrunde und einen Liter Reserve.',
    es: '{where}: echa {litres} litros. {laps:lap} gastan {burnt}; el resto es para la vuelta de calentamiento, la de regreso y un litro de reserva.',
  },
  riding: {
    en: '{where}: put in {litres} litres. {laps:lap} take {burnt}; the rest is a litre in reserve.',
    pl: '{where}: zatankuj {litres} l. Na {laps:lap} potrzeba {burnt} l; reszta to litr zapasu.',
    de: '{where}: Tank {litres} Liter. {laps:lap} brauchen {burnt}; der Rest ist ein Liter Reserve.',
    es: '{where}: echa {litres} litros. {laps:lap} gastan {burnt}; el resto es un litro de reserva.',
  },
  tooMuch: {
    en: 'Most tanks hold 15 to 18 litres, so plan a stop to refuel',
    pl: 'Większość zbiorników mieści 15–18 l, więc zaplanuj postój na tankowanie',
    de: 'Die meisten Tanks fassen 15 bis 18 Liter, also plan einen Tankstopp ein',
    es: 'La mayoría de los depósitos tienen de 15 a 18 litros, así que prevé una parada para repostar',
  },
} satisfies Record<string, Texts>

/**
 * Decides whether the two extra laps are added and explained. The German pattern also takes
 * compounds that end in "rennen".
 */
const race = anyOf([
  'race|racing|sprint',
  '\\w*rennen|sprint',
  'wyscig\\w*|zawod\\w*|sprin\\w+',
  'carrera|sprint|manga',
])

/** The warm-up lap, and the one back to the pits. */
const lapsBeside = 2
/**
 * Added for every ride, race or not, and before rounding up.
 */
const litresInReserve = 1
/** Hardly any tank holds more. */
const litresInTank = 18

/** Nobody fills in tenths of a litre. */
const roundedUp = (litres: number) => Math.ceil(litres * 2) / 2

/** Where the rider goes next comes first, if neither the message nor its page names a track. */
export function tracksMeant(records: RiderRecords, { category, id, text }: CoachQuestion) {
  // A track that is named, or belongs to the page, is the only one returned.
  const place = parseQuestion(namesOf(records), text).named.place ?? homeOf(records, category, id)
  const ahead = records.comingEvents().map(({ trackId }) => trackId)
  const ridden = records.rides().map(({ trackId }) => trackId)
  // A set keeps the order of first insertion: with A and B ahead and B and C ridden, the result is
  // A, B, C.
  const ids = place ? [place.id] : [...new Set([...ahead, ...ridden])]
  // Ids without a track among the records are dropped.
  return ids.flatMap((one) => records.tracks().find((track) => track.id === one) ?? [])
}

/**
 * Counted besides the track in the head, so an answer covers three at most.
 */
const mostOthers = 2

/** How much to fill in at each track, and what is told of it. */
function amountsAt(
  tracks: ReturnType<typeof tracksMeant>,
  { use, laps, isRace }: { use: number; laps: number; isRace: boolean },
  { say, number }: Formatter,
) {
  return tracks.flatMap(({ name, length }) => {
    // Nothing can be reckoned without a length, so such a track is passed over, even if it is the
    // one that was named.
    if (!length) return []
    // Litres per 100 km times metres: 20 l/100 km on 4500 m gives 0.9 litres a lap.
    const perLap = (use * length) / 100_000
    // For a race of 12 laps at 0.9 litres, 14 laps and the reserve make 13.6, rounded up to 14.
    // Without a race it is 11.8, so 12.
    const litres = roundedUp(perLap * (laps + (isRace ? lapsBeside : 0)) + litresInReserve)
    // `burnt` covers just the laps asked for, 10.8 litres in that example, because the sentence
    // explains the rest.
    const text = say(isRace ? texts.race : texts.riding, {
      where: name,
      litres: number(litres, litres % 1 ? 1 : 0),
      burnt: number(perLap * laps, 1),
      laps,
    })
    // The figure is returned beside its text so that it can be compared with the size of a tank.
    return { litres, text }
  })
}

/**
 * Needs a number of laps and a planned consumption. Questions that also give sessions or days are
 * declined, as the laps alone wouldn't be the whole amount.
 */
export function fuelForLaps(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
): Answer | undefined {
  const text = plain(question.text)
  const { laps, sessions, days } = plannedAmounts(question.text)
  if (!laps || sessions || days || !amountNamed(text) || asksFuelOtherwise(text)) return undefined
  const use = records.sees('sessions') ? plannedLitres(records) : undefined
  if (!use) return undefined
  const { say, number } = formatter
  const amounts = amountsAt(
    tracksMeant(records, question),
    { use, laps, isRace: race.test(text) },
    formatter,
  )
  // The first track makes the head. If none has a length, `first` is undefined and so is the
  // answer.
  const [first, ...others] = amounts
  // Only the first track decides on the advice to refuel: 18 litres still fit, 18.5 don't.
  return (
    first && {
      head: first.text,
      facts: [
        first.litres > litresInTank && say(texts.tooMuch),
        ...others.slice(0, mostOthers).map((one) => one.text),
        say(atPlannedUse, { use: number(use, use % 1 ? 1 : 0) }),
      ],
      isOfAll: true,
    }
  )
}
