/** The spare parts of which exactly one is left: "which parts am I down to the last one of?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import { partTexts } from './partTexts'
import { bikeName } from './recordNames'
import { partList } from './stockAnswers'
import { liesWhereAsked } from './stockMeant'

/**
 * Lists the spare parts for one bike of which exactly one piece is left. asksForSingles recognises
 * the question by its wording; singleParts narrows the shelf step by step, by bike, by the place
 * asked about and by quantity, and says so if nothing remains.
 */
const texts = {
  some: {
    en: '{bike}, only one left of: {parts}.',
    pl: '{bike}, została ostatnia sztuka: {parts}.',
    de: '{bike}, nur noch ein Stück da: {parts}.',
    es: '{bike}, queda una sola unidad: {parts}.',
  },
  none: {
    en: '{bike}: there is no spare part of which exactly one is left.',
    pl: '{bike}: nie ma części, z której zostałaby dokładnie jedna sztuka.',
    de: '{bike}: Es gibt kein Ersatzteil, von dem genau ein Stück da ist.',
    es: '{bike}: no hay ningún recambio del que quede exactamente una unidad.',
  },
} satisfies Record<string, Texts>

/**
 * Nothing here speaks of parts: “just one lap” matches as well, so the topic has to be known from
 * elsewhere.
 */
const onlyOne = anyOf([
  '(only|just) (\\w+ ){0,3}(one|1|a single( one)?)( (left|of|spare))*|(down to|on) (my |the )?(last|one|1)( one)?|(the )?last one of|(one|1) left',
  '(nur|bloss|grad|gerade) (\\w+ ){0,2}(ein(e|en|er|es|s|mal|zige[nrs]?)?|oans|1)( (stuck|mal))?|(das |ein )?(letzte[ns]?|einzige[ns]?) (stuck|exemplar)',
  '(tylko|raptem|zaledwie|juz|po) (\\w+ )?(jedn\\w+|1)( (sztuk\\w*|szt))?|(ostatni\\w+|jedn\\w+|1) (sztuk\\w*|szt)',
  '(solo|nomas|nada mas|unicamente|apenas) (\\w+ ){0,3}(una?|uno|1)( sol[oa])?|(una?|uno|1) (sol[oa]|nomas|nada mas)|(ultim[oa]|sol[oa]|una?) (unidad|pieza)',
])

export const asksForSingles = (text: string) => onlyOne.test(plain(text))

/** Only those in the trailer, if the question `text` names it. */
export function singleParts(
  records: RiderRecords,
  formatter: Formatter,
  { bikeId, text }: { bikeId: string; text: string },
): Answer {
  const { say } = formatter
  if (!records.sees('spareParts')) return { head: say(partTexts.closed) }
  // A part without a motorcycle is tied to no bike, so it counts for whichever one is asked about.
  const fitting = records
    .shelf()
    .filter(({ motorcycleId }) => !motorcycleId || motorcycleId === bikeId)
  // If no fitting part lies where the question asks, the whole fitting shelf is used instead. If
  // some do, only they count: two filters and one lever there give the lever, and two filters
  // alone give “none”, whatever lies elsewhere.
  const there = fitting.filter(liesWhereAsked(text))
  // A quantity of 0 is used up, not down to the last one, so it stays out.
  const single = (there.length ? there : fitting).filter(({ quantity }) => quantity === 1)
  const bike = bikeName(records.motorcycle(bikeId))
  return {
    head: single.length
      ? say(texts.some, { bike, parts: partList(single, formatter) })
      : say(texts.none, { bike }),
  }
}
