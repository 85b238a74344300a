/** "How often should I lube the chain?", "when did I last do that?": no record holds it, only the work on the chain. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import type { Answer } from '../answer'
import { lastFitting } from './fittedParts'

/**
 * Answers how often the chain needs care and when it was last done, in the rider's language.
 * chainCare reduces the message to plain text, and the patterns decide whether it is about the
 * chain and which of the two questions it asks; the message before it is consulted only when this
 * one doesn't name the chain work itself. Either answer can carry a fact from the maintenance
 * records, found by lastFitting.
 */
const texts = {
  often: {
    en: 'Clean and lube the chain after every track day and every ride in the rain: while it is warm, with the engine off. The manual of your motorcycle has its interval.',
    pl: 'Czyść i smaruj łańcuch po każdym dniu na torze i po każdej jeździe w deszczu: ciepły, przy wyłączonym silniku. Odstępy podaje instrukcja motocykla.',
    de: 'Reinige und schmiere die Kette nach jedem Tag auf der Strecke und jeder Fahrt im Regen: warm und bei ausgeschaltetem Motor. Das Intervall steht im Handbuch deines Motorrads.',
    es: 'Limpia y engrasa la cadena después de cada día de pista y de cada salida con lluvia: en caliente y con el motor apagado. El intervalo está en el manual de tu moto.',
  },
  last: {
    en: 'When you last lubed the chain is not recorded.',
    pl: 'Nie zapisano, kiedy ostatnio smarowano łańcuch.',
    de: 'Wann du die Kette zuletzt geschmiert hast, ist nicht eingetragen.',
    es: 'No está anotado cuándo engrasaste la cadena por última vez.',
  },
  chain: { en: 'chain', pl: 'łańcuch', de: 'Kette', es: 'cadena' },
} satisfies Record<string, Texts>

/**
 * Needs both the work and the chain, close together: "lube my chain" has one word between them,
 * and two are the most in that order.
 */
const caring = anyOf([
  '(lube|lubed|lubing|lubricate|lubricated|grease|greased|oil|oiled|wax|waxed|clean|cleaned) (\\w+ ){0,2}chain|chain (\\w+ ){0,3}(lubed|lubricated|greased|oiled|waxed|cleaned|lubing|oiling)',
  'kette (\\w+ ){0,4}(ge)?(schmier|fett|ol|reinig|putz|wachs)\\w*',
  '(na|prze)?(smarowa|oliwi|czysci|myj|myc)\\w* (\\w+ ){0,2}lancuch\\w*|lancuch\\w* (\\w+ ){0,3}(na|prze)?(smarowa|oliwi|czysci)\\w*',
  '(engras|lubri[cq]|limpi)\\w* (\\w+ ){0,2}cadena|cadena (\\w+ ){0,3}(engras|lubri[cq]|limpi)\\w*',
])
/**
 * Asks for a rule, so "when do" and "when should" belong here, while "when did" belongs to the
 * patterns for the last time.
 */
const howOften = anyOf([
  'how often|how many (km|laps|days)|when (should|do|must|need)',
  'wie ?oft|wann (muss|soll|sollte)|alle wie ?viele?',
  'jak czesto|co ile|kiedy (trzeba|musze|powinn\\w+|mam)',
  'cada cuant[oa]s?|cada q|cuando (hay que|tengo que|debo|toca)|con que frecuencia',
])
const lastTime = anyOf([
  'when (did|was|have) (\\w+ ){0,6}(last|lubed|cleaned|do (it|that))|when (\\w+ ){0,3}last',
  'wann (hab|habe|hob|wurde|war) .*(zuletzt|letztes? mal|geschmiert|gereinigt|gefettet|gemacht)',
  'kiedy (\\w+ ){0,4}(ostatni\\w*|smarowal\\w*|czyscil\\w*|robil\\w*)',
  'cuando (\\w+ ){0,5}(ultima vez|engrase|limpie|lubrique|hice)',
])
/** "When did I last do that?" names no other work. */
const doneLast = anyOf([
  '^(and |so )?when did i (last )?do (it|that|this)( last)?$',
  '^(und )?wann (hab|habe|hob) ich (das|es) (\\w+ ){0,3}gemacht$',
  '^(a |i )?kiedy (ja )?(to )?(ostatnio |ostatni raz )?(to )?robil[ea]m( to)?( ostatnio)?$',
  '^(y )?cuando (fue la ultima vez( que lo hice)?|lo hice( por ultima vez)?)$',
])

/** Undefined if neither the message nor the one before it is about the care of the chain. */
export async function chainCare(
  records: RiderRecords,
  formatter: Formatter,
  { message, before }: { message: string; before: string },
  motorcycleId: string | undefined,
): Promise<Answer | undefined> {
  // Trimmed because the doneLast patterns are anchored at both ends, where a stray space would
  // spoil the match.
  const text = plain(message).trim()
  // "when did i last lube the chain" meets the first half. "when did i last do that" meets the
  // second and says nothing yet about which work is meant.
  const isLast = (caring.test(text) && lastTime.test(text)) || doneLast.test(text)
  // If the message names the chain work, either kind of question will do. If it doesn't, isLast
  // can only come from doneLast, and the message before must have named that work.
  const isMeant = caring.test(text)
    ? isLast || howOften.test(text)
    : isLast && caring.test(plain(before))
  if (!isMeant) return undefined
  // The word for the chain goes in as the text in place of the rider's message, so the lookup is
  // for the chain whatever he wrote.
  const asked = { id: motorcycleId ?? '', corners: [], text: formatter.say(texts.chain) }
  // Without a motorcycle or access to maintenance nothing is looked up, and the general answer
  // still goes out with an undefined fact.
  const work =
    motorcycleId && records.sees('maintenance')
      ? await lastFitting(records, formatter, asked)
      : undefined
  // A message that asks both gets the text for the last time.
  return { head: formatter.say(isLast ? texts.last : texts.often), facts: [work?.head] }
}
