/*
 * Messages for rejected weather requests, in four languages.
 */
import type { TextList } from '../lib/language'

export const texts = {
  invalidEventDate: {
    en: 'eventDate must be a date',
    pl: 'eventDate musi być datą',
    de: 'eventDate muss ein Datum sein',
    es: 'eventDate debe ser una fecha',
  },
  // A function, because the message names the parameter and its upper limit, which differ between
  // callers.
  wholeNumber: (name: string, most: number) => ({
    en: `${name} must be a whole number from 1 to ${most}`,
    pl: `${name} musi być liczbą całkowitą od 1 do ${most}`,
    de: `${name} muss eine ganze Zahl von 1 bis ${most} sein`,
    es: `${name} debe ser un número entero de 1 a ${most}`,
  }),
} satisfies TextList
