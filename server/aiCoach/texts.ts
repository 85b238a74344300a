/*
 * Holds fixed phrases in English, Polish, German and Spanish, keyed by what they tell the rider.
 */
import type { TextList } from '../lib/language'

/**
 * With satisfies, the compiler checks the shape against TextList and still keeps the exact keys,
 * so a misspelt name such as texts.noLapTime fails to compile where it is used.
 */
export const texts = {
  askQuestion: {
    en: 'Ask a question',
    pl: 'Zadaj pytanie',
    de: 'Stellen Sie eine Frage',
    es: 'Haz una pregunta',
  },
  chooseEvent: {
    en: 'Choose an event',
    pl: 'Wybierz wydarzenie',
    de: 'Wählen Sie eine Veranstaltung',
    es: 'Elige un evento',
  },
  noLongerShared: {
    en: 'These records are no longer shared with you',
    pl: 'Te dane nie są Ci już udostępniane',
    de: 'Diese Daten werden nicht mehr mit Ihnen geteilt',
    es: 'Estos datos ya no se comparten contigo',
  },
  noLapTimes: {
    en: 'This session has no lap times',
    pl: 'Ta sesja nie ma czasów okrążeń',
    de: 'Diese Sitzung hat keine Rundenzeiten',
    es: 'Esta sesión no tiene tiempos de vuelta',
  },
  questionTooLong: {
    en: 'The question is too long',
    pl: 'Pytanie jest za długie',
    de: 'Die Frage ist zu lang',
    es: 'La pregunta es demasiado larga',
  },
} satisfies TextList
