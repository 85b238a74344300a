/** How to tire less while riding: on the motorcycle first, then at home. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf, asksHowTo } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { partsNamed } from './suitedExercises'
import { conditioning } from './trainingAnswers'

/**
 * Recognises a question about getting tired on the motorcycle and answers it with a fixed tip for
 * riding, followed by the training advice for home. `asksToStayFresh` judges the wording alone and
 * reads no records. `stayFresh` lets `conditioning` build a whole answer and then puts the riding
 * tip in place of its head, so the facts and whatever else that answer holds stay as they are.
 */
const texts = {
  how: {
    en: 'To tire less on the motorcycle, hold on with your knees and legs, keep your arms and hands loose, and breathe out on every straight. Drink between sessions, start calmly, and come in as soon as you miss your marks.',
    pl: 'Żeby mniej się męczyć na motocyklu, trzymaj się kolanami i nogami, ręce i dłonie zostaw luźne, a na każdej prostej zrób spokojny wydech. Pij między sesjami, zaczynaj spokojnie i zjedź, gdy tylko zaczniesz mijać swoje punkty.',
    de: 'Damit du auf dem Motorrad weniger ermüdest, halt dich mit Knien und Beinen fest, lass Arme und Hände locker und atme auf jeder Geraden aus. Trink zwischen den Sessions, fang ruhig an und komm rein, sobald du deine Marken verfehlst.',
    es: 'Para cansarte menos en la moto, sujétate con las rodillas y las piernas, lleva sueltos los brazos y las manos y suelta el aire en cada recta. Bebe entre tandas, empieza tranquilo y entra en cuanto se te escapen las referencias.',
  },
} satisfies Record<string, Texts>

/**
 * Written without accents, because it is tested on what `plain` returns: "erschopf" is there to
 * meet "erschöpft".
 */
const tiring = anyOf([
  'tired|tiring|exhausted|knackered|worn out|fatigued?|(run|running) out of (energy|steam|puff|breath)',
  'mude|ermud\\w*|erschopf\\w*|schlapp|aus der puste|(bin|werde) (\\w+ ){0,4}(platt|fertig|k o)',
  'mecz(yc|e|yl\\w*)|zmecz\\w*|opada\\w* z sil',
  'cans(o|ar\\w*|ad[oa]|ancio)|agot(o|ar\\w*|ad[oa])',
])

const riding = anyOf([
  'bike|motor(bike|cycle)|riding|ride|track|laps?|session',
  'motorrad|moped|fahren|strecke|runden?',
  'moto(cykl\\w*|rze|r)?|jaz(da|dy|de|dzie)|jezdz\\w*|tor(ze)?|sesj\\w*|okrazen\\w*',
  'rodar|rodando|pista|circuito|vueltas?|tandas?',
])

/** "How do I not get so tired on the motorcycle?", but not "what helps against tired arms?" */
export const asksToStayFresh = (text: string, isAboutRiding: boolean) => {
  const said = plain(text)
  // A word for tiring isn't enough: either the caller already knows that riding is the subject, or
  // the question has to name it itself.
  const isTiring = tiring.test(said) && (isAboutRiding || riding.test(said))
  return isTiring && asksHowTo(text) && !partsNamed(text).length
}

export const stayFresh: Answering = async (records, formatter, asked) => {
  // The question's own text is replaced, so `conditioning` doesn't choose by words about tiring on
  // the bike; the other fields of `asked` go on unchanged.
  const atHome = await conditioning(records, formatter, { ...asked, text: '' })
  return { ...atHome, head: formatter.say(texts.how) }
}
