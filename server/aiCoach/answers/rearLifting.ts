/** The rear wheel that comes off the ground on the brakes: what the rider does against it, before any setting. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Basic } from './trackDayBasics'

export const rearLifts = anyOf([
  '(rear|back)( (wheel|end|tire|tyre))? (\\w+ ){0,2}(lift(s|ing|ed)?|ris(e|es|ing)|(get|go|feel|becom)\\w* (\\w+ )?light|com(e|es|ing) (\\w+ )?(up|off)|off the ground|in the air|leav\\w* the ground)|lift\\w* (the |my )?(rear|back) wheel|(without|avoid|not) (\\w+ ){0,3}stoppies?',
  '(hinterrad|heck|hinterteil|hinten) (\\w+ ){0,4}(hoch\\w*|ab ?heb\\w*|abhebt|hebt|heben|leicht|aufsteig\\w*|steigt|in der luft|vom boden)|hebt (\\w+ ){0,5}(hinterrad|heck|hinten)',
  '(tyl|tylne kolo|tylu|tylnego kola) (\\w+ ){0,3}(\\w*podn[io]\\w*|\\w*odryw\\w*|oderw\\w*|unosi\\w*|lekk\\w*|w gore|w powietrz\\w*)|(podnosi|odrywa|unosi) (\\w+ ){0,3}(tyl|tylne kolo)',
  '(levant|despeg)\\w* (\\w+ ){0,3}(atras|detras|traser[oa])|(atras|detras|traser[oa]) (\\w+ ){0,3}(levant|despeg|lige|aire|aliger)\\w*',
])
/**
 * Also takes "break", a common misspelling of "brake". The German pattern is open at both ends for
 * compounds such as "anbremsen".
 */
const braking = anyOf(['br(ak|eak)\\w*', '\\w*brems\\w*', '\\w*ham(ow|uj|ul)\\w*', 'fren\\w*'])

/**
 * The steps have an order: pressure and posture come first, and the later braking marker comes
 * last, because it is meant only for a rear that already stays down. All four languages tell the
 * same steps, so a change to one belongs in the others too.
 */
export const rearUnderBraking: Texts = {
  en: 'Build the brake pressure up progressively: first lightly until the fork has settled, then firmly. Keep your weight back, your knees at the tank and your arms loose, and ease the lever a little as soon as the rear gets light. Only when it stays down, move your braking marker later by five metres.',
  pl: 'Zwiększaj nacisk na hamulec stopniowo: najpierw lekko, aż widelec się ugnie, potem mocno. Trzymaj ciężar z tyłu, kolana przy baku i luźne ręce, a gdy tył robi się lekki, odrobinę odpuść klamkę. Dopiero gdy zostaje na ziemi, przesuń punkt hamowania o pięć metrów.',
  de: 'Bau den Bremsdruck nach und nach auf: erst leicht, bis die Gabel eingetaucht ist, dann kräftig. Bleib mit dem Gewicht hinten, die Knie am Tank, die Arme locker, und gib am Hebel etwas nach, sobald das Heck leicht wird. Erst wenn es unten bleibt, verschieb deinen Bremspunkt um fünf Meter.',
  es: 'Aumenta la presión del freno poco a poco: primero suave, hasta que la horquilla se asiente, y luego fuerte. Lleva el peso atrás, las rodillas contra el depósito y los brazos sueltos, y afloja un poco la maneta en cuanto la trasera se aligere. Solo cuando se quede abajo, retrasa la referencia cinco metros.',
}

const howToStopIt = anyOf([
  'how (do|can|should|to)|what (do|can|should) i do|tips?',
  'wie (reagier|verhinder|krieg|vermeid|brems|bekomm|mach|kann|schaff)\\w*|was (mach|tu|kann|hilft|dagegen)\\w*|tipps?',
  'jak (\\w+ )?\\w+c|co (mam )?(z?robic|pomaga)',
  'como (\\w+ )?(reaccion|evit|hago|puedo|hacer)\\w*|que (hago|puedo)|consejos?',
])
/** Whoever names a setting wants one, and a name or a figure is another matter. */
const ofOther = anyOf([
  'called|how much|clicks?|adjust\\w*|set ?up|suspension|springs?|since',
  'heisst|nennt|wie ?viel|klicks?|klick|\\w*stell\\w*|set ?up|fahrwerk|feder\\w*|seit|hatte',
  'nazyw\\w*|ile|klik\\w*|ustaw\\w*|regul\\w*|wyregul\\w*|zawiesz\\w*|sprezyn\\w*|od kiedy',
  'llama|cuanto|clics?|reglaje\\w*|toco|suspension|muelles?|desde',
])

/** "How do I stop the rear from lifting when I brake?", but not "is the rear lifter packed?" */
export const asksOfLifting = (said: string) =>
  rearLifts.test(said) && braking.test(said) && howToStopIt.test(said) && !ofOther.test(said)

/**
 * Uses the same three patterns and the same exclusion as asksOfLifting, so a change to one of them
 * affects both ways of finding this answer.
 */
export const rearLifting: Basic = {
  told: [rearLifts, braking, howToStopIt],
  not: ofOther,
  isOfMoment: true,
  text: rearUnderBraking,
}
