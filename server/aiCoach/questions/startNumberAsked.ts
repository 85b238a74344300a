/** "The lady at the desk wants my start number, do you have it?" asks which one it is. */

import { plain } from '../../lib/plainText'
import type { CoachQuestion } from '../answers/answerParts'
import type { Formatter } from '../formatter'
import { anyOf } from './askingHow'
import { clausesOf, startsAsking } from './parsedQuestion'

/**
 * Run on the output of plain. English, German and Spanish need the possessive, so "the start
 * number" alone doesn't match; in Polish "mam" or "mi" near the number will do.
 */
const ownNumber = anyOf([
  'my (start|starting|race|racing|rider|bib) ?(number|no|nr)',
  'mein\\w* start ?(nummer|nr)',
  '(moj\\w*|swoj\\w*) (numer\\w*|nr) startow\\w*|numer\\w* startow\\w* (\\w+ )?(mam|mi|moj)',
  'mi (dorsal|numero de (salida|carrera|piloto))',
])
/**
 * Words as common as "have" or "mam" prove nothing alone; they count only in a text that ownNumber
 * matches too.
 */
const isWanted = anyOf([
  'wants?|needs?|asks?|asking|know|got|have|written|noted|where|remember|forgot',
  'will|wollen|mocht\\w*|brauch\\w*|frag\\w*|wissen|weisst|hast|hab|habe|notiert|wo|vergessen',
  'chc\\w+|potrzeb\\w+|pyta\\w*|znasz|wiesz|masz|mam|zapisan\\w*|gdzie|zapomnial\\w*',
  'quier\\w+|necesit\\w+|pid\\w+|pregunt\\w*|sabes|tienes|tengo|anotad\\w*|donde|olvid\\w*',
])
const plainly = {
  en: 'Which start number do I have?',
  pl: 'Jaki mam numer startowy?',
  de: 'Welche Startnummer habe ich?',
  es: '¿Qué dorsal llevo?',
}
const withGroup = {
  en: 'Which start number do I have? In which group do I ride?',
  pl: 'Jaki mam numer startowy? W której grupie jadę?',
  de: 'Welche Startnummer habe ich? In welcher Gruppe fahre ich?',
  es: '¿Qué dorsal llevo? ¿En qué grupo ruedo?',
}
/** "…and which group am I in?" */
const whichGroup = anyOf([
  '(which|what|whats my) (\\w+ )?group',
  '(welche\\w*|was fur) (\\w+ )?gruppe',
  '(ktor|jak)\\w+ (\\w+ )?grup\\w+',
  '(que|q|cual) (\\w+ ){0,2}grupo',
])
/** "Do you have it?" asks for nothing else. */
const longestRest = 6

/**
 * Rewords the question in a copy that keeps its other fields, or hands back the very same object
 * when the start number isn't what is asked.
 */
export function spellStartNumber<One extends CoachQuestion>(asked: One, { say }: Formatter): One {
  const text = plain(asked.text)
  // A second real question blocks the rewording, which would drop it. "Do you have it" has four
  // words and passes; from seven words on, an asking clause without the number counts.
  const others = clausesOf(asked.text).filter(
    (clause) =>
      startsAsking(clause) &&
      !ownNumber.test(plain(clause)) &&
      plain(clause).split(' ').length > longestRest,
  )
  const isOfGroup = whichGroup.test(text)
  const isMeant = ownNumber.test(text) && (isWanted.test(text) || isOfGroup) && !others.length
  return asked.category === 'event' && isMeant
    ? { ...asked, text: say(isOfGroup ? withGroup : plainly) }
    : asked
}
