/** "Which tires do I have to buy for the new season?": the new ones in reserve tell, and the laps of the others. */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { isRainTire } from '../tires/isRainTire'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { figureTexts } from './answers/figureTexts'
import { withUse } from './answers/spareTires'
import { tireName } from './answers/tireRecords'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { asksIfItLasts } from './questions/tireLasts'
import { topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/**
 * Tells a rider who asks what to buy which tires are still new and which kinds have no new one
 * left. tiresToBuy sorts out the questions that belong elsewhere, such as prices or whether the
 * fitted tire lasts, and freshTires compares the new tires with the ridden ones by kind. The
 * answer lists the ridden tires with their use but promises nothing about how long they will do.
 * What is missing is judged only from kinds already ridden, not from what the season may need.
 */
const texts = {
  fresh: {
    en: 'New, without a lap: {tires}.',
    pl: 'Nowe, bez okrążenia: {tires}.',
    de: 'Neu, ohne eine Runde: {tires}.',
    es: 'Nuevos, sin una vuelta: {tires}.',
  },
  missing: {
    en: 'No new one in reserve: {kinds}.',
    pl: 'Brak nowej w zapasie: {kinds}.',
    de: 'Kein neuer in Reserve: {kinds}.',
    es: 'Sin ninguno nuevo de reserva: {kinds}.',
  },
  wear: {
    en: 'How long the ridden ones will still do no record tells: look at the wear marks.',
    pl: 'Na ile starczą używane, nie mówi żaden zapis: obejrzyj wskaźniki zużycia.',
    de: 'Wie lange die gefahrenen noch halten, verrät keine Aufzeichnung: Sieh dir die Verschleißmarken an.',
    es: 'Cuánto durarán los usados no lo dice ningún registro: mira los testigos de desgaste.',
  },
} satisfies Record<string, Texts>

const toBuy = anyOf([
  '(which|what|any|how many|do i|should i|must i|have to|need to|got to) (\\w+ ){0,7}(buy|order|restock|stock up)',
  '(was|welche\\w*|muss|soll|sollte|brauch\\w*|wie ?viele) (\\w+ ){0,8}((nach|ein|dazu|neu|zu)?(kaufen|bestellen|besorgen)|(nach|ein)zukaufen)',
  '(jakie|jakich|ktore|ile|co|musze|mam|trzeba|powin\\w+|czy) (\\w+ ){0,7}((do|za)?kupic|zamowic|dokupienia|kupienia)',
  '(que|cuales|cuant[oa]s|tengo que|debo|hay que|necesito) (\\w+ ){0,7}(comprar\\w*|encargar|pedir|reponer)',
])
/** Shops, prices and kinds of rubber have their own answers. */
const otherwise = anyOf([
  'did i|have i|where|price|costs?|cheap\\w*|compound|softer|harder|instead|used|brand|make|how much|warmers?',
  'hab ich|habe ich|wo|preis|kost\\w*|billig\\w*|gunstig\\w*|mischung|weicher\\w*|harter\\w*|statt|gebraucht\\w*|marke|\\w*warmer',
  'gdzie|cen\\w*|koszt\\w*|tan\\w+|mieszank\\w*|zamiast|uzywan\\w*|firmy|marki|koce',
  'donde|precio|cuesta\\w*|barat\\w*|compuesto|en vez|usad[oa]s?|marca|calentador\\w*',
])

/**
 * This label is also the key by which kinds are compared, so wheel and type must both match.
 * Whatever is not marked 'Front' is labelled as a rear.
 */
const kindOf = ({ orientation, type }: Tire, { say }: Formatter) =>
  `${say(orientation === 'Front' ? figureTexts.front : figureTexts.rear)} (${type})`

const ridable = ({ status, isArchived }: Tire) => status !== 'Retired' && !isArchived

/** Which tires were never ridden, and of which kinds there is none. */
export function freshTires(all: Tire[], formatter: Formatter) {
  // Retired and archived tires are left out here as well, so callers may pass the whole list. Zero
  // laps means new, anything above means ridden.
  const { say, list } = formatter
  const fresh = all.filter(ridable).filter(({ laps }) => !laps)
  const ridden = all.filter(ridable).filter(({ laps }) => laps > 0)
  const freshKinds = new Set(fresh.map((tire) => kindOf(tire, formatter)))
  // A kind is missing when it has been ridden but no new tire shares its label. With a ridden
  // front and rear of one type and a new front, only the rear is named. The sets name a kind once,
  // however many tires of it there are.
  const missing = [...new Set(ridden.map((tire) => kindOf(tire, formatter)))].filter(
    (kind) => !freshKinds.has(kind),
  )
  const named = fresh.map((tire) => `${tireName(tire)}, ${kindOf(tire, formatter)}`)
  return {
    fresh: fresh.length ? say(texts.fresh, { tires: list(named) }) : '',
    missing: missing.length ? say(texts.missing, { kinds: list(missing) }) : '',
  }
}

export function tiresToBuy(
  records: RiderRecords,
  formatter: Formatter,
  { text }: Pick<CoachQuestion, 'text'>,
): Answer | undefined {
  const said = topicsIn(text)
  // "will it do another weekend, or do I have to buy?" asks for the tire that is on
  if (asksIfItLasts(said, plain(text))) return undefined
  const isAsked = toBuy.test(plain(text)) && !otherwise.test(plain(text))
  if (!isAsked || !(said.has('tire') || said.has('tires')) || !records.sees('tires'))
    return undefined
  // Rain tires go to the end, as false counts 0 and true counts 1. The sort is stable, so within
  // both groups the order of the records stays.
  const tires = records
    .tires()
    .filter(ridable)
    .toSorted((one, other) => Number(isRainTire(one)) - Number(isRainTire(other)))
  // From here on there is at least one tire, and it is either new or ridden. A new one fills the
  // first sentence; if all are ridden, their kinds fill the other, so the head is not left blank.
  if (!tires.length) return undefined
  const ridden = tires.filter(({ laps }) => laps > 0)
  const { fresh, missing } = freshTires(tires, formatter)
  // What is missing comes first, since that is what has to be bought. Either sentence may be
  // empty, and trim then removes the space left over.
  return {
    head: `${missing} ${fresh}`.trim(),
    facts: [...ridden.map((tire) => withUse(tire, formatter)), formatter.say(texts.wear)],
    isOfAll: true,
  }
}
