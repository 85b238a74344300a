/** What riders ask about their body and its training, in the plainest words. */

import type { Texts } from '../../../lib/language'

/**
 * Maps a topic key to one short question about the rider's body, worded in English, Polish, German
 * and Spanish; it holds no answers and runs no logic. The four wordings share a topic but are not
 * literal translations: for `howSoonFitter` the English asks how long it takes to get fitter, the
 * Polish after what time training shows results. Because `satisfies` checks the entries against
 * `Texts` without widening the object's type, `keyof typeof body` stays the exact set of keys.
 * Annotating the constant as `Record<string, Texts>` instead would let a misspelt key compile. Arm
 * pump and arm strength are separate topics, so keep their wordings distinct.
 */
export const body = {
  cramps: {
    en: 'What helps against cramps?',
    pl: 'Co pomaga na skurcze?',
    de: 'Was hilft gegen Krämpfe?',
    es: '¿Qué ayuda contra los calambres?',
  },
  sauna: {
    en: 'Is a sauna good before or after riding?',
    pl: 'Czy sauna jest dobra przed jazdą albo po niej?',
    de: 'Ist Sauna vor oder nach dem Fahren gut?',
    es: '¿Es buena la sauna antes o después de rodar?',
  },
  howSoonFitter: {
    en: 'How long does it take to get fitter?',
    pl: 'Po jakim czasie widać efekty treningu?',
    de: 'Wie lange dauert es, bis ich fitter werde?',
    es: '¿Cuánto tiempo se tarda en ponerse en forma?',
  },
  beginningSport: {
    en: 'I have never trained, where do I start?',
    pl: 'Nigdy nie ćwiczę, od czego zacząć?',
    de: 'Ich mache keinen Sport, womit fange ich an?',
    es: 'Nunca he hecho deporte, ¿por dónde empiezo?',
  },
  skippingRope: {
    en: 'Is skipping rope good for riders?',
    pl: 'Czy skakanka jest dobra dla motocyklisty?',
    de: 'Ist Seilspringen gut für Motorradfahrer?',
    es: '¿Es bueno saltar a la comba para ir en moto?',
  },
  yoga: {
    en: 'Does yoga help with riding?',
    pl: 'Czy joga pomaga w jeździe?',
    de: 'Hilft Yoga beim Motorradfahren?',
    es: '¿Ayuda el yoga para ir en moto?',
  },
  diabetes: {
    en: 'What should I eat and watch out for on a track day with diabetes?',
    pl: 'Co jeść i na co uważać na track dayu przy cukrzycy?',
    de: 'Was soll ich mit Diabetes an einem Trackday essen und beachten?',
    es: 'Con diabetes, ¿qué como y qué vigilo en una rodada?',
  },
  armPump: {
    en: 'What helps against arm pump?',
    pl: 'Co pomaga na arm pump?',
    de: 'Was hilft gegen Arm Pump?',
    es: '¿Qué ayuda contra el arm pump?',
  },
  armExercises: {
    en: 'Which exercises strengthen my arms and grip?',
    pl: 'Jakie ćwiczenia wzmacniają ręce i chwyt?',
    de: 'Welche Übungen stärken Arme und Griff?',
    es: '¿Qué ejercicios fortalecen los brazos y el agarre?',
  },
  winterFitness: {
    en: 'How do I keep fit for riding over the winter?',
    pl: 'Jak utrzymać formę do jazdy przez zimę?',
    de: 'Wie halte ich mich über den Winter fit fürs Fahren?',
    es: '¿Cómo me mantengo en forma para rodar durante el invierno?',
  },
} satisfies Record<string, Texts>
