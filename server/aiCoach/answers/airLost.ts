/** "It lost 0.3 bar overnight": how much of that the cold explains, and how to find a leak. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'

/**
 * Answers a rider whose tire lost pressure while standing, with one fixed pair of texts in four
 * languages. The number of bar goes in once and is only put into words: it is never compared with
 * a limit, so the reader does the weighing. The first text sets the loss against the cold, the
 * second tells how to look for the hole.
 */
const texts = {
  leak: {
    en: '{lost} less after standing is only normal if it got much colder: about {step} for every 10 °C. Otherwise the tire leaks, so don’t ride on it until you have found out why.',
    pl: '{lost} mniej po postoju jest normalne tylko wtedy, gdy zrobiło się dużo zimniej: około {step} na każde 10 °C. Inaczej opona puszcza, więc nie jedź na niej, dopóki nie znajdziesz przyczyny.',
    de: '{lost} weniger nach dem Stehen ist nur normal, wenn es viel kälter wurde: rund {step} je 10 °C. Sonst ist der Reifen undicht, also fahr nicht damit, bis du weißt, warum.',
    es: '{lost} menos tras estar parado solo es normal si ha refrescado mucho: unos {step} por cada 10 °C. Si no, el neumático pierde: no ruedes con él hasta saber por qué.',
  },
  find: {
    en: 'Pump it up to the pressure from before and brush soapy water over the valve, the tread and both rims: bubbles show the place. With a nail or a cut, fit a new tire.',
    pl: 'Dopompuj do poprzedniego ciśnienia i posmaruj wodą z mydłem zawór, bieżnik i oba ranty: bąbelki pokażą miejsce. Przy gwoździu albo nacięciu załóż nową oponę.',
    de: 'Pump ihn auf den Druck von vorher und streich Seifenwasser über Ventil, Lauffläche und beide Felgenränder: Blasen zeigen die Stelle. Bei Nagel oder Schnitt kommt ein neuer Reifen drauf.',
    es: 'Ínflalo a la presión de antes y pasa agua con jabón por la válvula, la banda y los dos bordes de la llanta: las burbujas marcan el sitio. Con un clavo o un corte, monta uno nuevo.',
  },
} satisfies Record<string, Texts>

/**
 * Both figures pass through the same `pressure` formatter, so the loss and the step can be
 * compared directly. With 0.3 bar lost and 0.1 bar per 10 °C, it would have to be about 30 °C
 * colder.
 */
export const leakOrCold = ({ say, pressure }: Formatter, bar: number): Answer => ({
  head: say(texts.leak, { lost: pressure(bar), step: pressure(0.1) }),
  next: say(texts.find),
  isGeneral: true,
  isWarning: true,
})
