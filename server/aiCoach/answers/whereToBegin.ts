/** Where to begin at a track whose corners were never timed: "which corners should I work on first?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Asked } from './answerParts'

/**
 * Advises which corners to begin with where no corner times exist, and tells whether a question
 * wants that advice. The caller fills in {track}; nothing here checks that the times are really
 * missing.
 */
export const whereToBegin: Texts = {
  en: '{track}: no corner times are recorded there. Begin with the corners that lead onto the longest straights: what you gain at their exit counts all the way down.',
  pl: '{track}: nie ma tam zapisanych czasów zakrętów. Zacznij od zakrętów przed najdłuższymi prostymi: zysk na ich wyjściu działa przez całą prostą.',
  de: '{track}: Dort sind keine Kurvenzeiten aufgezeichnet. Fang mit den Kurven vor den längsten Geraden an: Was du an ihrem Ausgang gewinnst, zählt die ganze Gerade lang.',
  es: '{track}: allí no hay tiempos de curvas registrados. Empieza por las curvas que dan a las rectas más largas: lo que ganas a su salida cuenta durante toda la recta.',
}

/**
 * Single words such as "first" are enough, so this can't tell by itself that corners are meant.
 */
const toBegin = anyOf([
  'work(ing)? on|start(ing)?|begin(ning)?|tackle|improve|improving|practi[cs]e|focus|concentrate|first|priorit\\w+',
  'arbeite\\w*|anfang\\w*|fang\\w*|beginn\\w*|uben|zuerst|als erstes|angehen|verbesser\\w*|ansetzen|ran',
  '(po)?pracowac|pracuje|zacz\\w+|zaczyn\\w+|najpierw|pierwsz\\w+|cwiczyc|popraw\\w+|skupic',
  'trabaj\\w+|empez\\w+|empiez\\w+|mejorar|practicar|primero|centrar\\w*|atacar',
])

/**
 * Judges the message where there is one, else the text. It goes through plain first because the
 * patterns have no accents, as in "uben" for "üben".
 */
export const asksWhereToBegin = ({ text, message = text }: Pick<Asked, 'text' | 'message'>) =>
  toBegin.test(plain(message))
