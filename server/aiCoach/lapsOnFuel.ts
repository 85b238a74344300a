/** "How many laps does a full tank of 24 litres last, if I want two in reserve?" */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import type { Formatter } from './formatter'
import { plannedLitres } from './fuelAsked'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { plannedAmounts } from './questions/plannedAmounts'
import { homeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * Works out how many whole laps an amount of fuel lasts on one track, and how many remain once a
 * reserve is kept back. The litres come from the question, the track from the question, the one
 * before it or the page, and the consumption from what is planned for the rider. If the litres,
 * the track's length or the consumption is missing, the result is undefined. The consumption used
 * is added as a fact, so the rider can see what the figure rests on.
 */
const texts = {
  last: {
    en: '{where}: {litres} litres last {laps:lap}.',
    pl: '{where}: {litres} l starcza na {laps:lap}.',
    de: '{where}: {litres} Liter reichen für {laps:lap}.',
    es: '{where}: {litres} litros dan para {laps:lap}.',
  },
  spare: {
    en: 'With {spare:lap} in reserve: {laps:lap}.',
    pl: 'Przy zapasie ({spare:lap}): {laps:lap}.',
    de: 'Mit {spare:lap} Reserve: {laps:lap}.',
    es: 'Con {spare:lap} de reserva: {laps:lap}.',
  },
  use: {
    en: 'With {use} l/100 km, as the races of your team are planned for you',
    pl: 'Przy {use} l/100 km, jak zaplanowano dla Ciebie w wyścigach zespołu',
    de: 'Bei {use} l/100 km, mit denen die Rennen deines Teams für dich geplant sind',
    es: 'Con {use} l/100 km, como en las carreras de tu equipo',
  },
} satisfies Record<string, Texts>

const howManyLaps = anyOf([
  'how many laps',
  'wie ?viele? runden',
  '(na )?ile (\\w+ )?(okrazen|kolek)',
  '(para )?cuantas vueltas',
])
const spared = anyOf([
  'reserve|spare|margin|left over|to be safe',
  'reserve|puffer|ubrig',
  'zapas\\w*|rezerw\\w+',
  'reserva|margen|de sobra',
])
/** How much is in the tank, but not "15.2 l per 100 km". */
const inTank =
  /(?<![\d.,])(\d{1,2}(?:[.,]\d)?) ?(?:l|lit(?:er|re|ro)?s?|litr(?:y|ów|a|ow)?)(?![\p{L}/])(?! (?:per|auf|na|a los|por|cada) )/iu

export function lapsOnFuel(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
  before = '',
): Answer | undefined {
  const said = plain(text)
  // This reads the raw text, since the pattern needs the punctuation, and turns "15,2" into 15.2
  // for Number. Only the first match counts. "120 litres" gives no match, because a number may not
  // begin in the middle of another, and the resulting NaN is refused below just like 0.
  const litres = Number(inTank.exec(text)?.[1]?.replace(',', '.'))
  if (!litres || !howManyLaps.test(said) || !records.sees('sessions')) return undefined
  // Both questions are parsed in the same way, so a follow-up that names no track keeps the one
  // named before. A place in the current text still wins, and the page is only asked when neither
  // names one.
  const [named, told] = [text, before].map(
    (one) => parseQuestion(namesOf(records), one).named.place,
  )
  const place = named ?? told ?? homeOf(records, category, id)
  const track = records.tracks().find((one) => one.id === place?.id)
  const use = plannedLitres(records)
  // A length or consumption of zero would make the division below run to infinity, so both are
  // required.
  if (!track?.length || !use) return undefined
  const { say, number } = formatter
  // Litres per 100 km times a length in metres, divided by 100,000, gives litres per lap. With 7
  // l/100 km on 4,500 m that is 0.315 l, so 20 litres give 63.49 and the answer is 63. Rounding
  // down keeps a lap that cannot be finished out of the count.
  const laps = Math.floor(litres / ((use * track.length) / 100_000))
  // A lap count in the question is taken as a reserve only if a word for reserve is there too.
  const spare = spared.test(said) ? plannedAmounts(text).laps : undefined
  // With 63 laps and 2 in reserve, the second sentence says 61. A reserve larger than the range
  // stops at 0, and without a reserve the filter drops the empty part.
  return {
    head: [
      say(texts.last, { where: track.name, litres: number(litres, litres % 1 ? 1 : 0), laps }),
      spare && say(texts.spare, { spare, laps: Math.max(0, laps - spare) }),
    ]
      .filter(Boolean)
      .join(' '),
    facts: [say(texts.use, { use: number(use, use % 1 ? 1 : 0) })],
    isOfAll: true,
  }
}
