/** Recognises who is pleased with brakes that were just bled: "lever's rock hard and not a drop lost, lovely". */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { questionsIn } from './danger'

const bled = anyOf([
  'bled|bleeding (is )?done',
  'entluftet',
  'odpowietrz(one|ylem|ylam|ony)',
  'purgad[oa]s?|purgue|sangrad[oa]s?',
])
const firm = anyOf([
  '(rock|stone) (hard|solid)|(hard|solid|firm) (as|like) (a )?(rock|stone|brick)',
  '(stein|bock)hart|(hart|fest) wie (ein )?(stein|beton)',
  'tward[aey] jak (kamien|skala|beton)',
  '(dur[oa]|firme) como (una )?(piedra|roca)',
])
/** What may be wrong in spite of it. */
const wrong = anyOf([
  'but|still|soft|spongy|stuck|drags?|dragging|binds?|binding|won t|doesn t|no brakes?|smells?|to the bar|air|cracked|worn|(?<!no )leaks?',
  'aber|noch|weich|schwammig|schleift|klemmt|fest sitzt|bremst nicht|stinkt|riecht|bis zum (griff|lenker)|luft|rissig|verschlissen|leckt',
  'ale|nadal|miekk\\w*|gabcz\\w*|trze|blokuje|zacina|nie hamuje|smierdzi|do manetki|powietrze|pekni\\w*|zuzyt\\w*|(?<!nie )cieknie',
  'pero|todavia|blanda|esponjosa|roza|bloquea|trabad[oa]|no frena|huele|hasta el puno|aire|rajad\\w*|gastad\\w*|(?<!no )(gotea|pierde)',
])

/** "Q gusto" asks nothing. */
const delight = /\bqu?e? (gusto|gozada|maravilla|alegria|bien)\b/

export function praisesBrakes(text: string) {
  const said = plain(text).replace(delight, '')
  return bled.test(said) && firm.test(said) && !wrong.test(said) && !questionsIn(said)
}
