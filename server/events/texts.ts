import type { TextList } from '../lib/language'

export const texts = {
  coachNoteStays: {
    en: 'What the coach wrote can be deleted, not changed',
    pl: 'To, co napisał trener, można usunąć, ale nie zmienić',
    de: 'Was der Coach geschrieben hat, lässt sich löschen, aber nicht ändern',
    es: 'Lo que escribió el entrenador se puede borrar, pero no cambiar',
  },
  endDayBeforeStart: {
    en: 'End date cannot be before start date.',
    pl: 'Data zakończenia nie może być wcześniejsza niż data rozpoczęcia.',
    de: 'Das Enddatum darf nicht vor dem Startdatum liegen.',
    es: 'La fecha de fin no puede ser anterior a la de inicio.',
  },
  selectTrack: {
    en: 'Please select a track.',
    pl: 'Wybierz tor.',
    de: 'Bitte wählen Sie eine Strecke aus.',
    es: 'Selecciona un circuito.',
  },
  enterNote: {
    en: 'Enter a note',
    pl: 'Wpisz notatkę',
    de: 'Geben Sie eine Notiz ein',
    es: 'Escribe una nota',
  },
  invalidUrl: {
    en: 'Please enter a valid URL.',
    pl: 'Podaj prawidłowy adres URL.',
    de: 'Bitte geben Sie eine gültige URL ein.',
    es: 'Introduce una URL válida.',
  },
  enterValidDate: {
    en: 'Please enter a valid date.',
    pl: 'Podaj prawidłową datę.',
    de: 'Bitte geben Sie ein gültiges Datum ein.',
    es: 'Introduce una fecha válida.',
  },
  selectStatus: {
    en: 'Please select a status.',
    pl: 'Wybierz status.',
    de: 'Bitte wählen Sie einen Status aus.',
    es: 'Selecciona un estado.',
  },
  priceNegative: {
    en: 'Price must be non-negative.',
    pl: 'Cena nie może być ujemna.',
    de: 'Der Preis darf nicht negativ sein.',
    es: 'El precio no puede ser negativo.',
  },
  startDayRequired: {
    en: 'Start date is required.',
    pl: 'Podaj datę rozpoczęcia.',
    de: 'Geben Sie das Startdatum an.',
    es: 'Indica la fecha de inicio.',
  },
  notInGarage: {
    motorcycle: {
      en: "This motorcycle is not in the rider's garage",
      pl: 'Tego motocykla nie ma w garażu zawodnika',
      de: 'Dieses Motorrad steht nicht in der Garage des Fahrers',
      es: 'Esta moto no está en el garaje del piloto',
    },
    setup: {
      en: "This setup is not in the rider's garage",
      pl: 'Tego ustawienia nie ma w garażu zawodnika',
      de: 'Dieses Setup ist nicht in der Garage des Fahrers',
      es: 'Este setup no está en el garaje del piloto',
    },
    tire: {
      en: "This tire is not in the rider's garage",
      pl: 'Tej opony nie ma w garażu zawodnika',
      de: 'Dieser Reifen ist nicht in der Garage des Fahrers',
      es: 'Este neumático no está en el garaje del piloto',
    },
  },
  /** An error code: the client shows a text of its own. */
  duplicateEvent: {
    en: 'duplicateEvent',
    pl: 'duplicateEvent',
    de: 'duplicateEvent',
    es: 'duplicateEvent',
  },
} satisfies TextList
