/** "What do we lay out in the box for a quick wheel change?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'

/**
 * Recognises a question about getting ready for a quick wheel change and holds the fixed reply in
 * four languages. A text has to meet three word lists, for changing a wheel, for haste or the pits
 * and for asking, and must miss a fourth that points to past changes, costs or faults. The reply
 * comes from no records. The patterns are spelt without accents, such as "rader" for "Räder".
 */
const changing = anyOf([
  'wheel (change|swap)s?|(chang|swap)\\w* (\\w+ ){0,4}wheels?',
  'rad(wechsel\\w*|tausch)|(rad|rader\\w*|hinterrad|vorderrad) (\\w+ ){0,4}(wechsel|tausch)\\w*|(wechsel|tausch)\\w* (\\w+ ){0,4}(rad|rader|hinterrad|vorderrad)',
  '(z|wy)mian\\w* (\\w+ )?(kola|kol)|(z|wy)mieni\\w* (\\w+ ){0,3}(kolo|kola|kol)',
  'cambi\\w* (\\w+ ){0,4}ruedas?',
])
/** At home, time doesn't matter. */
const inHurry = anyOf([
  'quick\\w*|fast\\w*|pits?|pit ?(stop|lane|box)|box|race|stint',
  'schnell\\w*|flott|box\\w*|boxen\\w+|rennen|stopp?',
  'szybk\\w*|boks\\w*|pit ?stop\\w*|wyscig\\w*|postoj\\w*',
  'rapid\\w*|box(es)?|parada|carrera|pit ?stop',
])
/**
 * Keeps out mere statements: "race wheel change today" meets the first two lists, but holds no
 * word that asks or needs.
 */
const asking = anyOf([
  'what|how|which|need',
  'was|wie|welche\\w*|brauch\\w*',
  'co|jak|jaki\\w*|czego|potrzeb\\w*',
  'que|como|cual\\w*|necesit\\w*',
])
/** How long one took, and what it cost, the records tell. */
const ofRecords = anyOf([
  'how (long|many|much|often)|did|were|cost\\w*|when|loose|broke\\w*|missing|stuck',
  'wie ?(lange?|viele?|oft)|war|hat|haben wir|kostet\\w*|wann|locker|lose|kaputt|klemmt',
  'ile|kiedy|byl\\w*|\\w+l(ismy|iscie)|koszt\\w*|luzn\\w*|poluz\\w*|urwa\\w*',
  'cuant[oa]s?|cuando|fue|hicimos|tardamos|cuesta|costo|suelt[oa]|rot[oa]|atascad[oa]',
])

/**
 * The last list is a veto over the other three. "How long did the quick wheel change take?" names
 * the wheel, the haste and a question word, yet "how long" and "did" turn it away, as the fixed
 * text below has no durations.
 */
export const asksWheelChange = (text: string) =>
  changing.test(text) && inHurry.test(text) && asking.test(text) && !ofRecords.test(text)

/**
 * The texts have no placeholders, so they can be said as they stand. All four give the same steps
 * in the same order, and a change to one belongs in the others too. Pumping the brake stays last:
 * pads pushed back while a wheel is swapped can leave the first pull without pressure.
 */
export const wheelChange: Texts = {
  en: 'Lay out in the order of work: paddock stands front and rear, the spare wheel in its warmer with the disc clean, the socket for the axle, the torque wrench already set, and the spacers on the side where they belong. Give everybody one job: one holds the motorcycle, one takes the axle, one the wheels. Practise it before the race; whoever tightened the axle says so aloud, and the brake is pumped before the rider leaves.',
  pl: 'Rozłóż wszystko w kolejności pracy: stojaki pod przód i tył, zapasowe koło w kocu grzewczym z czystą tarczą, nasadkę do osi, klucz dynamometryczny już ustawiony i tulejki po właściwej stronie. Każda osoba ma jedno zadanie: jedna trzyma motocykl, druga odkręca oś, trzecia podaje koła. Przećwiczcie to przed wyścigiem; kto dokręcił oś, mówi to głośno, a przed wyjazdem trzeba napompować hamulec.',
  de: 'Leg alles in der Reihenfolge der Arbeit bereit: Montageständer vorn und hinten, das Ersatzrad im Reifenwärmer mit sauberer Scheibe, die Nuss für die Achse, den Drehmomentschlüssel schon eingestellt und die Distanzhülsen auf ihrer Seite. Jeder hat eine Aufgabe: einer hält das Motorrad, einer macht die Achse, einer die Räder. Übt es vor dem Rennen; wer die Achse angezogen hat, sagt es laut, und vor dem Losfahren wird die Bremse angepumpt.',
  es: 'Déjalo todo en el orden del trabajo: caballetes delante y detrás, la rueda de repuesto en su calentador con el disco limpio, el vaso para el eje, la llave dinamométrica ya ajustada y los casquillos en su lado. Cada uno tiene una tarea: uno sujeta la moto, otro el eje y otro las ruedas. Practicadlo antes de la carrera; quien aprieta el eje lo dice en voz alta, y antes de salir se bombea el freno.',
}
