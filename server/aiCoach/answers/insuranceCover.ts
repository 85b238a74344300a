/** "What does my accident insurance cover?": only its papers tell, so the answer names the insurance that is meant. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import { documentTexts } from './documentTexts'
import { garageTexts } from './garageTexts'

/**
 * Recognises questions about what an insurance covers and answers with the titles and notes of the
 * insurance documents, as the cover itself isn't recorded. The message is tested for cover and
 * then against words of price. After that the documents are narrowed to the kind of insurance
 * asked for, if one of their titles shows it. The advice to ask the insurer follows whether or not
 * a document was found.
 */
const texts = {
  unknown: {
    en: '{insurance}: what it covers is not recorded.',
    pl: '{insurance}: nie zapisano, co obejmuje.',
    de: '{insurance}: Was sie abdeckt, ist nicht eingetragen.',
    es: '{insurance}: no está anotado lo que cubre.',
  },
  none: {
    en: 'What your insurance covers is not recorded, and none is among your documents.',
    pl: 'Nie zapisano, co obejmuje Twoje ubezpieczenie, i nie ma go w Twoich dokumentach.',
    de: 'Was deine Versicherung abdeckt, ist nicht eingetragen, und in deinen Dokumenten ist keine.',
    es: 'No está anotado lo que cubre tu seguro, y no hay ninguno entre tus documentos.',
  },
  ask: {
    en: 'Ask the insurer whether it pays on a race track: many policies leave that out.',
    pl: 'Zapytaj ubezpieczyciela, czy płaci za wypadek na torze: wiele polis to wyłącza.',
    de: 'Frag den Versicherer, ob sie auf der Rennstrecke zahlt: Viele Verträge schließen das aus.',
    es: 'Pregunta a la aseguradora si paga en un circuito: muchas pólizas lo excluyen.',
  },
} satisfies Record<string, Texts>

/** In Spanish, "seguro que paga" only says that it is sure. */
const insurance = {
  en: '(insurance|insurer|policy)',
  de: '\\w*versicher(ung|ungen|er)',
  pl: '(ubezpieczeni\\w*|ubezpieczyciel\\w*|polis\\w*|nnw)',
  es: '((el|mi|un|del|este|que) seguro|aseguradora|poliza)',
}
const covers = {
  en: '(cover|covers|covered|pay|pays|pay out|protect|protects)',
  de: '(deckt|abdeckt|abgedeckt|decken|zahlt|zahlen|ubernimmt|ubernehmen|leistet|greift)',
  pl: '(obejmuj\\w*|pokryw\\w*|pokryje|wyplac\\w*|zaplaci|placi|dziala)',
  es: '(cubr\\w*|pag(a|an|ara|aria)|protege|ampara)',
}
/**
 * Up to six words may stand between when the insurance comes first, up to four when the verb does:
 * "covered by my accident insurance" has three. The result is a bare alternation, so choices
 * within an argument need brackets of their own.
 */
const bothWays = (one: string, other: string) =>
  `${one} (\\w+ ){0,6}${other}|${other} (\\w+ ){0,4}${one}`
const ofCover = anyOf([
  bothWays(insurance.en, covers.en),
  bothWays(insurance.de, covers.de),
  bothWays(insurance.pl, covers.pl),
  bothWays(insurance.es, covers.es),
  '(am|are) (i|we) (\\w+ )?(covered|insured)|insurance (good|any use) for',
  '(bin|sind) (ich|i|wir) (\\w+ ){0,5}(versichert|abgesichert)',
  '(jestem|jestesmy) (\\w+ ){0,2}ubezpieczon\\w*',
  '(estoy|estamos) (\\w+ )?(cubiert|asegurad)\\w*',
])
/** What he pays for it himself is a price. */
const ofPrice = anyOf([
  '(do|did|must|have) i (\\w+ )?(\\w+ )?pay|i (pay|paid)|how much (is|was|for)',
  '(be)?zahl(e|te)? ich|(hab|habe) ich|(muss|soll) ich|kostet',
  'place|zaplacil[ea]m|kosztuj\\w*|musze',
  'pago|pague|cuesta|tengo que',
])

/** An accident insurance is none for the motorcycle. */
const kinds = [
  anyOf(['accidents?|unfall\\w*|wypad\\w*|nnw|accidentes?']),
  anyOf(['liability|haftpflicht\\w*|oc|responsabilidad|terceros']),
  anyOf(['health|kranken\\w*|zdrowotn\\w*|salud|medico']),
  anyOf(['travel|reise\\w*|podroz\\w*|viaje']),
]

export function insuranceCover(
  records: RiderRecords,
  { say, list }: Formatter,
  text: string,
): Answer | undefined {
  const said = plain(text)
  if (!ofCover.test(said) || ofPrice.test(said)) return undefined
  // Checked only after the question is recognised, so other messages never get this answer.
  if (!records.sees('documents')) return { head: say(garageTexts.closed) }
  const all = records.documents().filter(({ type }) => type === 'INSURANCE')
  // The first kind in the list wins when a message names two: accident goes before travel.
  const kind = kinds.find((one) => one.test(said))
  // Each kind holds the words of all four languages, so a question about "accident insurance" also
  // finds a document titled "Unfallversicherung".
  const ofKind = kind ? all.filter(({ title }) => kind.test(plain(title))) : []
  // If no title shows the kind asked for, all insurances are named rather than none. Asking about
  // travel with only a liability policy recorded names that policy.
  const meant = ofKind.length ? ofKind : all
  // The empty array makes `flatMap` drop documents without a note, so they add no fact but still
  // appear in the head.
  const notes = meant.flatMap(({ title, notes: note }) =>
    note ? say(documentTexts.note, { title, note }) : [],
  )
  return {
    head: meant.length
      ? say(texts.unknown, { insurance: list(meant.map(({ title }) => title)) })
      : say(texts.none),
    facts: notes,
    next: say(texts.ask),
    isOfAll: true,
  }
}
