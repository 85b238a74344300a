/** Several things of one tire in one question: "where did I buy it, and for how much?", "what tire is this, brand and compound?" */

import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { priceOf } from './answers/tireAnswers'
import { asksWhatKind } from './answers/tireKind'
import { asksMake, namesBrand, sheetOfMake } from './answers/tireMake'
import { tireOf, withoutName } from './answers/tireRecords'
import { ageOf, purchaseOf } from './answers/tireSheet'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { spellDialect } from './questions/dialects'
import type { RiderRecords } from './riderRecords'

/**
 * Asking where, when or from whom a tire was bought, per language. The words carry no accents
 * (donde, kupil) because they are tested against plain text, so a new word must be written that
 * way too.
 */
const where = {
  en: '(where|when|who)( \\w+){0,2} (did )?i (buy|get|order|bought|got) (it|this|that|him|her|these|them)( (one|tire|tyre|rear|front|from|off))*',
  de: '(wo|wann|von wem|bei wem) (hab|habe|hob) (ich|i) (den|ihn|die|des|das|diesen)( reifen| hier| da)? (gekauft|her|besorgt|bestellt)',
  pl: '(gdzie|kiedy|od kogo|u kogo) (ja )?(ja |to |te opone |ta opone )?(kupil|zamowil|wzi[ae]l)[ea]m( ja| to| te opone| te gume)?',
  es: '(donde|cuando|a quien) (l[oa] |est[ea] )?(compre|pedi|consegui)( est[ea]( (goma|neumatico|rueda))?)?',
}
/**
 * The price half of the question, with an optional "for" in front, as it follows the purchase
 * half.
 */
const price = {
  en: '(for )?(how much|what (did i|i) (pay|paid)|what (did it|it) cost|at what price|what price)',
  de: '(fur |um )?(wie ?viel|wos|was hat er gekostet|was hab ich (dafur )?(be|ge)?zahlt|zu welchem preis)',
  pl: '(za )?(ile|jaka cene)',
  es: '(por |a )?(cuanto|que precio)',
}
/**
 * Purchase first, then price, with an optional "and" between them. "where did i buy it and for how
 * much" matches; the same two halves the other way round do not. Only the start is anchored, so
 * more words may follow.
 */
const asked = anyOf([
  `^${where.en} (and |n )?${price.en}`,
  `^${where.de} (und )?${price.de}`,
  `^${where.pl} (i |a )?${price.pl}`,
  `^${where.es} (y )?${price.es}`,
])

const saysWhatItIs = (text: string) => asksWhatKind(text) || asksMake(text)

export function severalOfTire(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
): Answer | undefined {
  // Without sight of the tires nothing may be told, so this comes before the record is looked up.
  if (category !== 'tire' || !records.sees('tires')) return undefined
  const tire = tireOf(records, id)
  // One answer covers both halves: the price and the purchase share the head, and the age is added
  // as a fact.
  if (asked.test(plain(text).trim()))
    return {
      head: `${priceOf(tire, formatter)} ${withoutName(purchaseOf(tire, formatter), tire)}`,
      facts: [ageOf(tire, formatter)],
      isOfAll: true,
    }
  // Splitting needs the punctuation, so it works on the text before plain is applied. "what tire
  // is this, brand and compound?" gives "what tire is this" as first, and " brand and compound"
  // with an empty last piece as more.
  const [first = '', ...more] = spellDialect(text).split(/[,;.?!]+/)
  const isOfMake = more.length > 0 && namesBrand(plain(more.join(' ')))
  // Both halves must fit: the first piece asks what the tire is, and the rest names the brand. A
  // question without punctuation leaves more empty and gets undefined here.
  return isOfMake && saysWhatItIs(plain(first)) ? sheetOfMake(tire, formatter) : undefined
}
