/*
 * Holds the messages for refused tire requests, each in English, Polish, German and Spanish. The
 * field checks and the tire store pick them by key, and `satisfies TextList` checks the shape
 * while keeping the exact keys, so a misspelt key does not compile.
 */
import type { TextList } from '../lib/language'

/**
 * The route tests compare some of the English sentences word for word, so a change of wording here
 * has to be made there too.
 */
export const texts = {
  usedTireNotNew: {
    en: 'Cannot change tire status to "New" when it has recorded usage (laps or distance)',
    pl: 'Nie można ustawić statusu „Nowa”, gdy opona ma zapisane użycie (okrążenia lub dystans)',
    de: 'Ein Reifen mit erfasster Nutzung (Runden oder Strecke) kann nicht wieder „Neu“ werden',
    es: 'Un neumático con uso registrado (vueltas o distancia) no puede volver a ser «Nuevo»',
  },
  tireArchived: {
    en: 'This tire is archived and cannot be edited',
    pl: 'Ta opona jest zarchiwizowana i nie można jej edytować',
    de: 'Dieser Reifen ist archiviert und kann nicht bearbeitet werden',
    es: 'Este neumático está archivado y no se puede editar',
  },
  newTireUnused: {
    en: 'A new tire has no laps and no distance yet',
    pl: 'Nowa opona nie ma jeszcze okrążeń ani dystansu',
    de: 'Ein neuer Reifen hat noch keine Runden und keine Strecke',
    es: 'Un neumático nuevo aún no tiene vueltas ni distancia',
  },
  priceBelow0: {
    en: 'A price cannot be below 0',
    pl: 'Cena nie może być mniejsza od 0',
    de: 'Ein Preis kann nicht unter 0 liegen',
    es: 'Un precio no puede ser menor que 0',
  },
  oneTireAtLeast: {
    en: 'Add at least one tire',
    pl: 'Dodaj co najmniej jedną oponę',
    de: 'Fügen Sie mindestens einen Reifen hinzu',
    es: 'Añade al menos un neumático',
  },
  // A function, because the limit is part of the sentence: 50 gives "Add at most 50 tires at
  // once". The field check passes the same constant to this text and to `max`, so the two cannot
  // drift apart.
  mostTires: (most: number) => ({
    en: `Add at most ${most} tires at once`,
    pl: `Dodaj najwyżej ${most} opon naraz`,
    de: `Fügen Sie höchstens ${most} Reifen auf einmal hinzu`,
    es: `Añade ${most} neumáticos como máximo a la vez`,
  }),
  distanceBelow0: {
    en: 'The distance cannot be below 0',
    pl: 'Dystans nie może być mniejszy od 0',
    de: 'Die gefahrene Strecke kann nicht unter 0 liegen',
    es: 'La distancia no puede ser menor que 0',
  },
  wholeQuantity: {
    en: 'The quantity is a whole number',
    pl: 'Ilość to liczba całkowita',
    de: 'Die Menge ist eine ganze Zahl',
    es: 'La cantidad es un número entero',
  },
} satisfies TextList
