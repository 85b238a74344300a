/*
 * Holds the refusal for a search among users other than mechanics, in four languages.
 */
import type { TextList } from '../lib/language'

export const texts = {
  onlyMechanicsSearched: {
    en: 'Only mechanics can be searched for',
    pl: 'Można szukać tylko mechaników',
    de: 'Es kann nur nach Mechanikern gesucht werden',
    es: 'Solo se puede buscar a mecánicos',
  },
} satisfies TextList
