/*
 * Holds the messages about documents in four languages, keyed by language code. Fixed messages are
 * plain objects; the one with a number in it is a function that builds all four versions.
 * `satisfies` checks the shape against `TextList` without widening the type, so callers still see
 * the exact keys and can call `documentsFull`.
 */
import type { TextList } from '../lib/language'

export const texts = {
  onlyPicturesAndPdf: {
    en: 'Only JPG, PNG and PDF files can be kept here',
    pl: 'Można tu przechowywać tylko pliki JPG, PNG i PDF',
    de: 'Hier lassen sich nur JPG-, PNG- und PDF-Dateien aufbewahren',
    es: 'Aquí solo se pueden guardar archivos JPG, PNG y PDF',
  },
  chooseDocumentType: {
    en: 'Choose the type of the document',
    pl: 'Wybierz rodzaj dokumentu',
    de: 'Wählen Sie die Art des Dokuments',
    es: 'Elige el tipo de documento',
  },
  enterTitle: {
    en: 'Enter a title',
    pl: 'Podaj tytuł',
    de: 'Geben Sie einen Titel ein',
    es: 'Introduce un título',
  },
  titleTooLong: {
    en: 'The title is too long',
    pl: 'Tytuł jest za długi',
    de: 'Der Titel ist zu lang',
    es: 'El título es demasiado largo',
  },
  // Takes the quota in megabytes, not in bytes: 4 gives "4 MB".
  documentsFull: (megabytes: number) => ({
    en: `Your documents may take up ${megabytes} MB together. Delete one that you no longer need first.`,
    pl: `Twoje dokumenty mogą zajmować łącznie ${megabytes} MB. Usuń najpierw jeden, którego już nie potrzebujesz.`,
    de: `Ihre Dokumente dürfen zusammen ${megabytes} MB belegen. Löschen Sie zuerst eines, das Sie nicht mehr brauchen.`,
    es: `Tus documentos pueden ocupar ${megabytes} MB en total. Elimina antes uno que ya no necesites.`,
  }),
} satisfies TextList
