/** "Does it fit the Fireblade, too?": no record tells that, only the size of the tire. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { tireName, tireOf } from './answers/tireRecords'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { extractNames, namesOf } from './questions/namedRecords'
import { topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/**
 * No yes or no is given: the size is the only thing on record that helps, and without one the
 * second text says so.
 */
const texts = {
  size: {
    en: '{tire}: which motorcycles it fits is not recorded. Its size is {size}: compare it with the sizes in the papers of the motorcycle.',
    pl: '{tire}: nie zapisano, do których motocykli pasuje. Rozmiar to {size}: porównaj go z rozmiarami w dokumentach motocykla.',
    de: '{tire}: Auf welche Motorräder er passt, ist nicht eingetragen. Seine Größe ist {size}: Vergleich sie mit den Größen in den Papieren des Motorrads.',
    es: '{tire}: no está anotado en qué motos entra. Su medida es {size}: compárala con las de la documentación de la moto.',
  },
  unsized: {
    en: '{tire}: neither its size nor which motorcycles it fits is recorded.',
    pl: '{tire}: nie zapisano ani rozmiaru, ani do których motocykli pasuje.',
    de: '{tire}: Weder seine Größe noch die passenden Motorräder sind eingetragen.',
    es: '{tire}: no están anotadas ni su medida ni las motos en las que entra.',
  },
} satisfies Record<string, Texts>

/**
 * English, German, Polish and Spanish in turn, matched against the text after plain. Some patterns
 * are as short as "pasuje", so the check for a motorcycle below has to narrow them down.
 */
const fits = anyOf([
  '(does|will|would|do|can) (it|this|that|they|this one|the tire|the tyre) (\\w+ )?fit|(which|what) (\\w*bike|motorcycle)s? (does|will|do|would) (it|this|that|this one) fit|fits? (on )?(my|the) (other )?\\w+',
  'passt (der|er|die|dieser|des|das)|passt (\\w+ ){0,3}(auf|zu|an)|(auf|zu) welche[mnrs]? (\\w+ )?passt',
  '(pasuje|pasowac|bedzie pasowala|podejdzie)',
  '(le )?(entra|vale|sirve|queda bien|cabe) (\\w+ )?(a|en|para) (la|el|mi|que)',
])

export function tireFits(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
): Answer | undefined {
  // Whether the rider's tires may be seen is settled before one is looked up.
  if (category !== 'tire' || !fits.test(plain(text)) || !records.sees('tires')) return undefined
  // A general word for a motorcycle or the name of a recorded one will do. Both get the text as it
  // was written, not the plain one.
  const namesBike =
    topicsIn(text).has('bike') || !!extractNames(namesOf(records), text).named.motorcycle
  // "Does it fit?" without a motorcycle may mean something else and is left to others.
  if (!namesBike) return undefined
  const tire = tireOf(records, id)
  const known = { tire: tireName(tire), size: tire.size ?? '' }
  return { head: formatter.say(tire.size ? texts.size : texts.unsized, known), isOfAll: true }
}
