/*
 * Holds what users read when a sprint race request is refused, in English, Polish, German and
 * Spanish. The keys name the broken rule, and code refers to a message by its key, so the
 * sentences can change without touching the rules. Some messages depend on the phase a race is in,
 * one on what a user may choose, and the others on the values of single fields.
 */
import type { TextList } from '../lib/language'

/**
 * `satisfies` checks the shape but keeps the exact keys, so a misspelled key is a type error where
 * it is used. The numbers in the sentences are plain text: if a limit such as 1440 minutes (24
 * hours) or 3 characters changes, all four languages must be edited by hand. `lapsOrDuration` has
 * to make sense both when laps and duration are given and when neither is. `onePhaseAtATime` asks
 * the user to load the race again because somebody else may have moved it on in the meantime.
 */
export const texts = {
  onePhaseAtATime: {
    en: 'A race moves on one phase at a time. Load it again',
    pl: 'Wyścig przechodzi o jedną fazę naraz. Wczytaj go ponownie',
    de: 'Ein Rennen rückt immer nur eine Phase weiter. Laden Sie es neu',
    es: 'Una carrera avanza de fase en fase. Vuelve a cargarla',
  },
  begunRaceStays: {
    en: 'A race that has begun cannot be deleted',
    pl: 'Nie można usunąć wyścigu, który się rozpoczął',
    de: 'Ein Rennen, das begonnen hat, kann nicht gelöscht werden',
    es: 'No se puede eliminar una carrera que ya ha empezado',
  },
  chooseOwnOrShared: {
    en: 'Choose something of your own, or what your team shares',
    pl: 'Wybierz coś własnego albo to, co udostępnia Twój zespół',
    de: 'Wählen Sie etwas Eigenes oder etwas, das Ihr Team teilt',
    es: 'Elige algo tuyo o que comparta tu equipo',
  },
  lapsOrDuration: {
    en: 'Give either the number of laps or the race duration',
    pl: 'Podaj albo liczbę okrążeń, albo czas trwania wyścigu',
    de: 'Geben Sie entweder die Rundenzahl oder die Renndauer an',
    es: 'Indica el número de vueltas o la duración de la carrera, no ambos',
  },
  onlyResultsChange: {
    en: 'This race has begun. Only its results can be changed',
    pl: 'Ten wyścig już się rozpoczął. Można zmienić tylko jego wyniki',
    de: 'Dieses Rennen hat begonnen. Nur seine Ergebnisse lassen sich noch ändern',
    es: 'Esta carrera ya ha empezado. Solo se pueden cambiar sus resultados',
  },
  wholeMinutes: {
    en: 'A duration is a whole number of minutes, 1440 at most',
    pl: 'Czas trwania to pełne minuty, najwyżej 1440',
    de: 'Eine Dauer ist eine ganze Zahl von Minuten, höchstens 1440',
    es: 'Una duración es un número entero de minutos, 1440 como máximo',
  },
  timeInSeconds: {
    en: 'A time is a number of seconds',
    pl: 'Czas to liczba sekund',
    de: 'Eine Zeit ist eine Anzahl von Sekunden',
    es: 'Un tiempo es un número de segundos',
  },
  lapCountAbove0: {
    en: 'Number of laps must be greater than 0',
    pl: 'Liczba okrążeń musi być większa od 0',
    de: 'Die Rundenzahl muss größer als 0 sein',
    es: 'El número de vueltas debe ser mayor que 0',
  },
  positionsFrom1: {
    en: 'Positions are whole numbers from 1',
    pl: 'Pozycje to liczby całkowite od 1',
    de: 'Positionen sind ganze Zahlen ab 1',
    es: 'Las posiciones son números enteros a partir de 1',
  },
  teamRequired: {
    en: 'Team is required',
    pl: 'Wybierz zespół',
    de: 'Wählen Sie ein Team',
    es: 'Elige un equipo',
  },
  raceNameTooShort: {
    en: 'The race name needs at least 3 characters',
    pl: 'Nazwa wyścigu musi mieć co najmniej 3 znaki',
    de: 'Der Name des Rennens braucht mindestens 3 Zeichen',
    es: 'El nombre de la carrera necesita al menos 3 caracteres',
  },
  noSuchPhase: {
    en: 'There is no such phase',
    pl: 'Nie ma takiej fazy',
    de: 'Diese Phase gibt es nicht',
    es: 'No existe esa fase',
  },
  timeTooLong: {
    en: 'This time is too long',
    pl: 'Ten czas jest za długi',
    de: 'Diese Zeit ist zu lang',
    es: 'Este tiempo es demasiado largo',
  },
} satisfies TextList
