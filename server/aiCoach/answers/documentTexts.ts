/*
 * Holds the sentences, in English, Polish, German and Spanish, with which documentAnswers tells
 * riders about their documents. The code there picks an entry and has say fill the names in
 * braces; the result becomes the head, a fact or the next step of an answer. Some results go into
 * other entries: a title with its upload day is made from document first, then listed as
 * {documents} in all or found. Names in braces must therefore stay the same in the four languages
 * and in the calls.
 */
import type { Texts } from '../../lib/language'

/**
 * LICENSE, INSURANCE and REGISTRATION are looked up by the document type itself, so these keys
 * must equal the types. They fill {kinds} in missing: a rider who asks for a licence and keeps
 * just an insurance gets missing as the head and all as a fact. noExpiry takes bare titles,
 * without the upload day.
 */
export const documentTexts = {
  none: {
    en: 'You have not uploaded any documents yet.',
    pl: 'Nie masz jeszcze żadnych dokumentów w aplikacji.',
    de: 'Du hast noch keine Dokumente hochgeladen.',
    es: 'Aún no has subido ningún documento.',
  },
  all: {
    en: 'You have {count:document} here: {documents}.',
    pl: 'Masz tu {count:document}: {documents}.',
    de: 'Du hast hier {count:document}: {documents}.',
    es: 'Tienes aquí {count:document}: {documents}.',
  },
  found: {
    en: 'It is here: {documents}.',
    pl: 'Jest tutaj: {documents}.',
    de: 'Ist hier: {documents}.',
    es: 'Está aquí: {documents}.',
  },
  missing: {
    en: 'Not uploaded: {kinds}.',
    pl: 'Brak w aplikacji: {kinds}.',
    de: 'Nicht hochgeladen: {kinds}.',
    es: 'Sin subir: {kinds}.',
  },
  notFound: {
    en: 'There is no such document here.',
    pl: 'Nie ma tu takiego dokumentu.',
    de: 'So ein Dokument ist nicht hier.',
    es: 'Aquí no hay ningún documento así.',
  },
  noExpiry: {
    en: '{documents}: until when it is valid is not recorded.',
    pl: '{documents}: nie zapisano, do kiedy jest ważny.',
    de: '{documents}: Bis wann es gilt, ist nicht eingetragen.',
    es: '{documents}: no está anotado hasta cuándo es válido.',
  },
  noRenewalCost: {
    en: 'What the renewal costs is not recorded.',
    pl: 'Nie zapisano, ile kosztuje przedłużenie.',
    de: 'Was die Verlängerung kostet, ist nicht eingetragen.',
    es: 'No está anotado lo que cuesta la renovación.',
  },
  document: {
    en: '“{title}”, uploaded on {day}',
    pl: '„{title}”, dodano {day}',
    de: '„{title}“, hochgeladen am {day}',
    es: '«{title}», subido el {day}',
  },
  note: {
    en: '“{title}”, your note: {note}',
    pl: '„{title}”, Twoja notatka: {note}',
    de: '„{title}“, deine Notiz: {note}',
    es: '«{title}», tu nota: {note}',
  },
  look: {
    en: 'Open the document and write the date into its note: then I can tell you.',
    pl: 'Otwórz dokument i wpisz datę w jego notatce: wtedy Ci ją podam.',
    de: 'Öffne das Dokument und schreib das Datum in seine Notiz: Dann kann ich es dir sagen.',
    es: 'Abre el documento y escribe la fecha en su nota: así podré decírtela.',
  },
  LICENSE: { en: 'a licence', pl: 'licencja', de: 'eine Lizenz', es: 'una licencia' },
  INSURANCE: { en: 'an insurance', pl: 'ubezpieczenie', de: 'eine Versicherung', es: 'un seguro' },
  REGISTRATION: {
    en: 'a vehicle registration',
    pl: 'dowód rejestracyjny',
    de: 'ein Fahrzeugschein',
    es: 'un permiso de circulación',
  },
} satisfies Record<string, Texts>
