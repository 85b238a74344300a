/*
 * Holds the messages for refused telemetry requests, each in English, Polish, German and Spanish.
 * Callers hand a whole entry to `Refusal`, for example with a 404 for an unknown recording or a
 * 422 for too few laps, so no language is chosen at the place where the error arises. Most entries
 * are plain objects; the one about full storage is a function, because its text contains a number
 * that is known only to the caller.
 */
import type { TextList } from '../lib/language'

/**
 * `satisfies` checks the shape of the entries but keeps their exact keys, so a misspelled name
 * fails to compile at the caller. The limits in the range messages are plain text and not tied to
 * a constant: whoever changes a limit in the validation must change the number here in all four
 * languages.
 */
export const texts = {
  tooFewLaps: {
    en: 'Insufficient lap count',
    pl: 'Za mało okrążeń',
    de: 'Nicht genügend Runden',
    es: 'No hay suficientes vueltas',
  },
  onlySameTrack: {
    en: 'Only sessions at the same track can be compared',
    pl: 'Porównać można tylko sesje z tego samego toru',
    de: 'Nur Sitzungen auf derselben Strecke lassen sich vergleichen',
    es: 'Solo se pueden comparar sesiones del mismo circuito',
  },
  telemetryNotFound: {
    en: 'Telemetry session not found',
    pl: 'Nie znaleziono sesji telemetrii',
    de: 'Telemetrie-Sitzung nicht gefunden',
    es: 'Sesión de telemetría no encontrada',
  },
  sourceNotFound: {
    en: 'Telemetry source not found',
    pl: 'Nie znaleziono źródła telemetrii',
    de: 'Telemetriequelle nicht gefunden',
    es: 'Fuente de telemetría no encontrada',
  },
  millisecondsSince1970: {
    en: 'A moment is in milliseconds since 1970',
    pl: 'Moment podaje się w milisekundach od 1970 roku',
    de: 'Ein Zeitpunkt steht in Millisekunden seit 1970',
    es: 'Un momento se indica en milisegundos desde 1970',
  },
  pressureRange: {
    en: 'A tire pressure lies between 0 and 5 bar',
    pl: 'Ciśnienie w oponie wynosi od 0 do 5 barów',
    de: 'Ein Reifendruck liegt zwischen 0 und 5 bar',
    es: 'La presión de un neumático está entre 0 y 5 bar',
  },
  airTemperatureRange: {
    en: 'The air temperature lies between -20 and 60 °C',
    pl: 'Temperatura powietrza wynosi od -20 do 60 °C',
    de: 'Die Lufttemperatur liegt zwischen -20 und 60 °C',
    es: 'La temperatura del aire está entre -20 y 60 °C',
  },
  humidityRange: {
    en: 'The humidity lies between 0 and 100 %',
    pl: 'Wilgotność wynosi od 0 do 100 %',
    de: 'Die Luftfeuchtigkeit liegt zwischen 0 und 100 %',
    es: 'La humedad está entre 0 y 100 %',
  },
  recordingEmpty: {
    en: 'The recording holds no ride',
    pl: 'Nagranie nie zawiera żadnej jazdy',
    de: 'Die Aufzeichnung enthält keine Fahrt',
    es: 'La grabación no contiene ningún recorrido',
  },
  recordingTooLong: {
    en: 'The recording is too long',
    pl: 'Nagranie jest za długie',
    de: 'Die Aufzeichnung ist zu lang',
    es: 'La grabación es demasiado larga',
  },
  samplesOutOfOrder: {
    en: 'The samples are not in the order of time',
    pl: 'Próbki nie są ułożone według czasu',
    de: 'Die Messpunkte sind nicht zeitlich geordnet',
    es: 'Las muestras no están en orden temporal',
  },
  telemetryUnreadable: {
    en: 'The telemetry cannot be read',
    pl: 'Nie można odczytać telemetrii',
    de: 'Die Telemetrie kann nicht gelesen werden',
    es: 'No se puede leer la telemetría',
  },
  trackTemperatureRange: {
    en: 'The track temperature lies between -20 and 80 °C',
    pl: 'Temperatura toru wynosi od -20 do 80 °C',
    de: 'Die Streckentemperatur liegt zwischen -20 und 80 °C',
    es: 'La temperatura de la pista está entre -20 y 80 °C',
  },
  // Must be called to get an entry: 500 gives "Your recordings may take up 500 MB together." in
  // English. The number is inserted as it is, without rounding or a decimal comma, so a whole
  // number reads best in all languages.
  recordingsFull: (megabytes: number) => ({
    en: `Your recordings may take up ${megabytes} MB together. Delete one that you no longer need first.`,
    pl: `Twoje nagrania mogą zajmować łącznie ${megabytes} MB. Usuń najpierw jedno, którego już nie potrzebujesz.`,
    de: `Ihre Aufzeichnungen dürfen zusammen ${megabytes} MB belegen. Löschen Sie zuerst eine, die Sie nicht mehr brauchen.`,
    es: `Tus grabaciones pueden ocupar ${megabytes} MB en total. Elimina antes una que ya no necesites.`,
  }),
} satisfies TextList
