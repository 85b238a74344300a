/*
 * Holds the messages for refusing a session or one of its laps, each in English, Polish, German
 * and Spanish. It is plain data without logic of its own: the fixed texts are objects keyed by
 * language, and notOfRider groups such objects by the kind of record, so that code which knows the
 * kind can pick the text with it. Where a message depends on a limit that is not fixed here, the
 * entry is a function that takes the number and returns the same four-language object.
 */
import type { TextList } from '../lib/language'

/**
 * `satisfies` checks the shape against TextList but keeps the inferred type, so the compiler still
 * knows each key by name and which entries must be called. Limits that are written into a text,
 * such as 10 bar, -50 °C or 70 °C, are not linked to a check, so a text and its limit have to
 * change together. 10 bar is about 145.04 psi, hence the rounded 145.
 */
export const texts = {
  correctedLapRemoved: {
    en: 'Somebody else has removed a lap that you corrected. Remove it here too, or open the session again',
    pl: 'Ktoś inny usunął okrążenie, które poprawiono tutaj. Usuń je też tutaj albo otwórz sesję ponownie',
    de: 'Jemand anderes hat eine Runde entfernt, die Sie korrigiert haben. Entfernen Sie sie auch hier oder öffnen Sie die Sitzung neu',
    es: 'Otra persona ha eliminado una vuelta que corregiste. Elimínala también aquí o abre de nuevo la sesión',
  },
  wholeMilliseconds: {
    en: 'A lap time is a whole number of milliseconds',
    pl: 'Czas okrążenia to pełne milisekundy',
    de: 'Eine Rundenzeit ist eine ganze Zahl von Millisekunden',
    es: 'Un tiempo de vuelta es un número entero de milisegundos',
  },
  lapTimeAbove0: {
    en: 'A lap time must be above 0',
    pl: 'Czas okrążenia musi być większy od 0',
    de: 'Eine Rundenzeit muss über 0 liegen',
    es: 'Un tiempo de vuelta debe ser mayor que 0',
  },
  pressureBelow0: {
    en: 'A tire pressure cannot be below 0',
    pl: 'Ciśnienie w oponie nie może być mniejsze od 0',
    de: 'Ein Reifendruck kann nicht unter 0 liegen',
    es: 'La presión de un neumático no puede ser menor que 0',
  },
  pressureTooHigh: {
    en: 'A tire pressure is at most 10 bar (145 psi)',
    pl: 'Ciśnienie w oponie wynosi najwyżej 10 barów (145 psi)',
    de: 'Ein Reifendruck beträgt höchstens 10 bar (145 psi)',
    es: 'La presión de un neumático es de 10 bar (145 psi) como máximo',
  },
  chooseSetup: {
    en: 'Choose a setup',
    pl: 'Wybierz ustawienie',
    de: 'Wählen Sie ein Setup',
    es: 'Elige un setup',
  },
  chooseTrack: {
    en: 'Choose a track',
    pl: 'Wybierz tor',
    de: 'Wählen Sie eine Strecke',
    es: 'Elige un circuito',
  },
  chooseSessionType: {
    en: 'Choose practice, qualifying or race',
    pl: 'Wybierz trening, kwalifikacje lub wyścig',
    de: 'Wählen Sie Training, Qualifying oder Rennen',
    es: 'Elige entrenamiento, clasificación o carrera',
  },
  enterDateAndTime: {
    en: 'Enter date and time',
    pl: 'Podaj datę i godzinę',
    de: 'Geben Sie Datum und Uhrzeit ein',
    es: 'Introduce la fecha y la hora',
  },
  lapOfADay: {
    en: 'No lap takes a day',
    pl: 'Żadne okrążenie nie trwa doby',
    de: 'Keine Runde dauert einen Tag',
    es: 'Ninguna vuelta dura un día',
  },
  airTooCold: {
    en: 'The air temperature is at least -50 °C',
    pl: 'Temperatura powietrza wynosi co najmniej -50 °C',
    de: 'Die Lufttemperatur beträgt mindestens -50 °C',
    es: 'La temperatura del aire es de -50 °C como mínimo',
  },
  airTooHot: {
    en: 'The air temperature is at most 70 °C',
    pl: 'Temperatura powietrza wynosi najwyżej 70 °C',
    de: 'Die Lufttemperatur beträgt höchstens 70 °C',
    es: 'La temperatura del aire es de 70 °C como máximo',
  },
  noSuchLap: {
    en: 'There is no such lap number',
    pl: 'Nie ma okrążenia o takim numerze',
    de: 'Diese Rundennummer gibt es nicht',
    es: 'No existe ese número de vuelta',
  },
  notOfRider: {
    track: {
      en: 'This track does not belong to the rider of the session',
      pl: 'Ten tor nie należy do zawodnika tej sesji',
      de: 'Diese Strecke gehört nicht dem Fahrer der Sitzung',
      es: 'Este circuito no es del piloto de la sesión',
    },
    setup: {
      en: 'This setup does not belong to the rider of the session',
      pl: 'To ustawienie nie należy do zawodnika tej sesji',
      de: 'Dieses Setup gehört nicht dem Fahrer der Sitzung',
      es: 'Este setup no es del piloto de la sesión',
    },
    tire: {
      en: 'This tire does not belong to the rider of the session',
      pl: 'Ta opona nie należy do zawodnika tej sesji',
      de: 'Dieser Reifen gehört nicht dem Fahrer der Sitzung',
      es: 'Este neumático no es del piloto de la sesión',
    },
    event: {
      en: 'This event does not belong to the rider of the session',
      pl: 'To wydarzenie nie należy do zawodnika tej sesji',
      de: 'Diese Veranstaltung gehört nicht dem Fahrer der Sitzung',
      es: 'Este evento no es del piloto de la sesión',
    },
  },
  // The limit is a parameter, so the text follows the number that the caller enforces: dayFull(20)
  // gives "A day has at most 20 sessions" and its three translations. The nouns stay in the plural
  // whatever the number is.
  dayFull: (most: number) => ({
    en: `A day has at most ${most} sessions`,
    pl: `Jeden dzień może mieć najwyżej ${most} sesji`,
    de: `Ein Tag hat höchstens ${most} Sitzungen`,
    es: `Un día tiene ${most} sesiones como máximo`,
  }),
  // Works like dayFull. The Polish sentence puts the number last, because the form of a Polish
  // noun after a number depends on that number, and here no noun has to agree with it.
  tooManyLaps: (most: number) => ({
    en: `A session has at most ${most} laps`,
    pl: `Liczba okrążeń w sesji nie może przekraczać ${most}`,
    de: `Eine Sitzung hat höchstens ${most} Runden`,
    es: `Una sesión tiene ${most} vueltas como máximo`,
  }),
} satisfies TextList
