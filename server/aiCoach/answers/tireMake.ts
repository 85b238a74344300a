/** Who made a tire and which one it is: "whats this thing, brand and compound?" */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Formatter } from '../formatter'
import type { FigureAnswering } from './figureAnswers'
import { kindOfTire } from './tireKind'
import { tireName, tireOf, withoutName } from './tireRecords'
import { ageOf, compoundOf } from './tireSheet'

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
const asked = anyOf([
  '(what|which|whats|wot) (\\w+ ){0,3}(make|brand|manufacturer)|(brand|make) (n|and|or) (model|compound|type)|who (makes|made|built) (it|them|this|these|those)|(who|whos) (\\w+ ){1,4}(made|built) by',
  '(welche[rsn]?|was fur (ne|eine|a|n)|von welche[rm]) (\\w+ )?(marke|hersteller|firma|fabrikat)|(marke|hersteller) und (modell|mischung|typ)',
  '(jak|ktor)\\w+ (\\w+ ){0,2}(firm\\w*|mark[aiy]|producent\\w*)|(marka|firma) i (model|mieszanka|typ)',
  '(que|q|cual) (es |era |son |eran )?(la )?(marca|fabricante)|(marca|fabricante) y (modelo|compuesto|tipo)',
  `^(and |so )?what( is|s| s) (this|that)( ${itself.en})?$`,
  `^(und )?(was|wos) (ist|is|isch) (das|des|dat)( fur (n|ein|a|einer))?( ${itself.de})?$`,
  `^(a |i )?co to (jest )?(za )?(${itself.pl})$`,
  `^(y )?que (neumatico|goma|rueda|cubierta|cosa) es (est[aeo]|es[aeo])$`,
])

/** "Which brand is it?" */
export const asksMake = (text: string) => asked.test(text.trim())

export const makeOf = (tire: Tire, { say }: Formatter) =>
  say(make, { tire: tireName(tire), make: tire.make, model: tire.model })

export const tireMake: FigureAnswering = (records, formatter, { related }) => {
  const tire = tireOf(records, related.tire ?? '')
  return {
    head: [makeOf(tire, formatter), withoutName(compoundOf(tire, formatter), tire)].join(' '),
    facts: [kindOfTire(tire, formatter), ageOf(tire, formatter)],
    isOfAll: true,
  }
}
