/*
 * Messages for riders in four languages: `exerciseGone` comes with the store's 404, the other two
 * with a profile whose training days are outside 2 to 6.
 */
import type { TextList } from '../lib/language'

export const texts = {
  exerciseGone: {
    en: 'This exercise is no longer in your plan',
    pl: 'Tego ćwiczenia nie ma już w Twoim planie',
    de: 'Diese Übung steht nicht mehr in Ihrem Plan',
    es: 'Este ejercicio ya no está en tu plan',
  },
  oneRestDay: {
    en: 'Rest on one day at least',
    pl: 'Odpoczywaj co najmniej jeden dzień',
    de: 'Ruhen Sie sich mindestens einen Tag aus',
    es: 'Descansa al menos un día',
  },
  twoTrainingDays: {
    en: 'Train on 2 days at least',
    pl: 'Trenuj co najmniej 2 dni',
    de: 'Trainieren Sie an mindestens 2 Tagen',
    es: 'Entrena al menos 2 días',
  },
} satisfies TextList
