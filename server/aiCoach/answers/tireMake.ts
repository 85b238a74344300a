/** Who made a tire and which one it is: "whats this thing, brand and compound?" */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { anyOf } from '../questions/askingHow'
import type { Formatter } from '../formatter'
import type { FigureAnswering } from './figureAnswers'
import { tireName, tireOf, withoutName } from './tireRecords'
import { ageOf, compoundOf, kindOf } from './tireSheet'

/**
 * Recognizes questions about who made a tire or what it is, and answers with its make and model,
 * followed by compound, kind and age. asksMake and namesBrand test the wording, and tireMake finds
 * the tire of the conversation and hands it to sheetOfMake, which can also be called with a tire
 * already at hand.
 */
const make: Texts = {
  en: '{tire}: make {make}, model {model}.',
  pl: '{tire}: marka {make}, model {model}.',
  de: '{tire}: Marke {make}, Modell {model}.',
  es: '{tire}: marca {make}, modelo {model}.',
}

const itself = {
  en: '(thing|tire|tyre|one|rubber|rear|front|hoop)',
  de: '(ding|teil|\\w*reifen|gummi|schlappen|hinter\\w*|vorder\\w*)',
  pl: '(opona|guma|cos|tyl|przod|kapec)',
  es: '(neumatico|goma|rueda|cubierta|cosa|cacharro)',
}
/**
 * The first four patterns look for a brand word or ask who made it. The last four take a bare
 * "what is this" and are anchored at both ends, so "what is this noise" doesn't pass.
 */
const asked = anyOf([
  '(what|which|whats|wot) (\\w+ ){0,3}(make|brand|manufacturer)|(brand|make) (n|and|or) (model|compound|type)|who (makes|made|built) (it|them|this|these|those)|(who|whos) (\\w+ ){1,4}(made|built) by',
  '(welche[rsn]?|was fur (ne|eine|a|n)|von welche[rm]) (\\w+ )?(marke|hersteller|firma|fabrikat)|(marke|hersteller) und (modell|mischung|typ)|wer (hat|baut|macht) (den|ihn|die|diesen)( reifen)?( gemacht| gebaut| hergestellt)?$',
  '(jak|ktor)\\w+ (\\w+ ){0,2}(firm\\w*|mark[aiy]|producent\\w*)|(marka|firma) i (model|mieszanka|typ)|kto (ja|to) (zrobil|produkuje|robi)$',
  '(que|q|cual) (es |era |son |eran )?(la )?(marca|fabricante)|(marca|fabricante) y (modelo|compuesto|tipo)|quien (lo|la) (hace|hizo|fabrica|fabrico)$',
  `^(and |so )?what( is|s| s) (this|that)( ${itself.en})?$|^(and |so )?(what|which) (tire|tyre|rubber) (is|s) (this|that|it)( one)?$`,
  `^(und )?(was|wos) (ist|is|isch) (das|des|dat)( fur (n|ein|a|einer))?( ${itself.de})?$`,
  `^(a |i )?co to (jest )?(za )?(${itself.pl})$`,
  `^(y )?que (neumatico|goma|rueda|cubierta|cosa) es (est[aeo]|es[aeo])$`,
])

/** "Which brand is it?" */
export const asksMake = (text: string) => asked.test(text.trim())

/**
 * Neither test is enough for namesBrand: "make" also turns up in "does it make sense", and
 * asksMake also accepts "what tire is this", which names no brand.
 */
const brand = anyOf([
  'make|brand|manufacturer',
  'marke|hersteller|fabrikat',
  'mark[aiy]|producent\\w*',
  'marca|fabricante',
])
/** "What kind of tire is this, brand and compound?" asks for more than its kind. */
export const namesBrand = (text: string) => brand.test(text) && asksMake(text)

export const makeOf = (tire: Tire, { say }: Formatter) =>
  say(make, { tire: tireName(tire), make: tire.make, model: tire.model })

/**
 * The make sentence already opens with the tire's name, so the compound and kind go through
 * withoutName. Empty parts are filtered out before joining, which avoids stray spaces.
 */
export const sheetOfMake = (tire: Tire, formatter: Formatter): Answer => ({
  head: [
    makeOf(tire, formatter),
    withoutName(compoundOf(tire, formatter), tire),
    withoutName(kindOf(tire, formatter) || '', tire),
  ]
    .filter(Boolean)
    .join(' '),
  facts: [ageOf(tire, formatter)],
  isOfAll: true,
})

export const tireMake: FigureAnswering = (records, formatter, { related }) =>
  sheetOfMake(tireOf(records, related.tire ?? ''), formatter)
