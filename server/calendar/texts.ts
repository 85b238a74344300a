/*
 * Holds the messages that the calendar shows to its users, each in English, Polish, German and
 * Spanish. Code refers to a message by its key and passes on the whole entry, as the participant
 * routes do when they give `texts.onlyActiveMembers` to a `Refusal`; no language is chosen here.
 * The sentences are complete and have no placeholders, so nothing has to be filled in before they
 * are shown. They cover missing or overlong fields, dates, time zones, recurrence rules and the
 * rules for taking part.
 */
import type { TextList } from '../lib/language'

/**
 * `satisfies` checks the entries against `TextList` but keeps the exact keys, so a misspelled key
 * is a compile error where it is used. Limits are written into the sentences: if the 3 or 200
 * characters of a title change, four translations change with them. The example
 * FREQ=WEEKLY;BYDAY=MO must remain a rule that `isRecurrenceRule` accepts. `invalidRecurrence` is
 * about a rule that cannot be understood, `neverOccurs` about one that can be but yields no date,
 * like a yearly 30th of February. German addresses the reader formally, Polish and Spanish
 * informally.
 */
export const texts = {
  chooseTeamTrack: {
    en: 'Choose one of the tracks of your team',
    pl: 'Wybierz jeden z torów swojego zespołu',
    de: 'Wählen Sie eine der Strecken Ihres Teams',
    es: 'Elige uno de los circuitos de tu equipo',
  },
  endBeforeStart: {
    en: 'End date cannot be before start date',
    pl: 'Data zakończenia nie może być wcześniejsza niż data rozpoczęcia',
    de: 'Das Enddatum darf nicht vor dem Startdatum liegen',
    es: 'La fecha de fin no puede ser anterior a la de inicio',
  },
  guestsCannotAnswer: {
    en: 'Guests have no account to answer with',
    pl: 'Goście nie mają konta, z którego mogliby odpowiedzieć',
    de: 'Gäste haben kein Konto, mit dem sie antworten könnten',
    es: 'Los invitados no tienen una cuenta para responder',
  },
  onlyActiveMembers: {
    en: 'Only active members of your team can take part',
    pl: 'Udział mogą wziąć tylko obecni członkowie Twojego zespołu',
    de: 'Nur aktive Mitglieder Ihres Teams können teilnehmen',
    es: 'Solo pueden participar los miembros activos de tu equipo',
  },
  participantNotFound: {
    en: 'Participant not found',
    pl: 'Nie znaleziono uczestnika',
    de: 'Teilnehmer nicht gefunden',
    es: 'Participante no encontrado',
  },
  sayHowRepeated: {
    en: 'Say how the event repeats, like FREQ=WEEKLY;BYDAY=MO',
    pl: 'Podaj, jak powtarza się wydarzenie, np. FREQ=WEEKLY;BYDAY=MO',
    de: 'Geben Sie an, wie sich der Termin wiederholt, etwa FREQ=WEEKLY;BYDAY=MO',
    es: 'Indica cómo se repite el evento, por ejemplo FREQ=WEEKLY;BYDAY=MO',
  },
  takesPartAlready: {
    en: 'This member takes part already',
    pl: 'Ta osoba już bierze udział',
    de: 'Dieses Mitglied nimmt bereits teil',
    es: 'Este miembro ya participa',
  },
  answerForYourself: {
    en: 'You can answer for yourself only',
    pl: 'Możesz odpowiedzieć tylko za siebie',
    de: 'Sie können nur für sich selbst antworten',
    es: 'Solo puedes responder por ti',
  },
  eventTitleRequired: {
    en: 'Event title is required',
    pl: 'Podaj tytuł wydarzenia',
    de: 'Geben Sie den Titel des Termins ein',
    es: 'Introduce el título del evento',
  },
  eventTypeRequired: {
    en: 'Event type is required',
    pl: 'Wybierz rodzaj wydarzenia',
    de: 'Wählen Sie die Art des Termins',
    es: 'Elige el tipo de evento',
  },
  invalidColor: {
    en: 'Invalid color format (must be hex color like #FF0000)',
    pl: 'Nieprawidłowy format koloru (potrzebny jest zapis szesnastkowy, np. #FF0000)',
    de: 'Ungültiges Farbformat (nötig ist ein Hexadezimalwert wie #FF0000)',
    es: 'Formato de color no válido (debe ser hexadecimal, como #FF0000)',
  },
  startDateRequired: {
    en: 'Start date is required',
    pl: 'Podaj datę rozpoczęcia',
    de: 'Geben Sie das Startdatum an',
    es: 'Indica la fecha de inicio',
  },
  descriptionTooLong: {
    en: 'The description is too long',
    pl: 'Opis jest za długi',
    de: 'Die Beschreibung ist zu lang',
    es: 'La descripción es demasiado larga',
  },
  locationTooLong: {
    en: 'The location is too long',
    pl: 'Lokalizacja jest za długa',
    de: 'Die Ortsangabe ist zu lang',
    es: 'El lugar es demasiado largo',
  },
  invalidRecurrence: {
    en: 'This recurrence rule is not understood. Try FREQ=WEEKLY;BYDAY=MO',
    pl: 'Ta reguła powtarzania jest niezrozumiała. Spróbuj FREQ=WEEKLY;BYDAY=MO',
    de: 'Diese Wiederholungsregel ist nicht verständlich. Versuchen Sie FREQ=WEEKLY;BYDAY=MO',
    es: 'No se entiende esta regla de repetición. Prueba con FREQ=WEEKLY;BYDAY=MO',
  },
  tooManyTimes: {
    en: 'Too many events take place in this time. Please choose a shorter one.',
    pl: 'W tym czasie odbywa się zbyt wiele wydarzeń. Wybierz krótszy okres.',
    de: 'In dieser Zeit finden zu viele Termine statt. Bitte wählen Sie eine kürzere.',
    es: 'Hay demasiados eventos en este período. Elige uno más corto.',
  },
  neverOccurs: {
    en: 'With this recurrence rule the event would never take place',
    pl: 'Z tą regułą powtarzania wydarzenie nigdy się nie odbędzie',
    de: 'Mit dieser Wiederholungsregel fände der Termin nie statt',
    es: 'Con esta regla de repetición el evento nunca tendría lugar',
  },
  unknownTimeZone: {
    en: 'This time zone is not known',
    pl: 'Ta strefa czasowa jest nieznana',
    de: 'Diese Zeitzone ist nicht bekannt',
    es: 'Esta zona horaria no se conoce',
  },
  eventTitleTooLong: {
    en: 'Title cannot exceed 200 characters',
    pl: 'Tytuł może mieć najwyżej 200 znaków',
    de: 'Der Titel darf höchstens 200 Zeichen haben',
    es: 'El título no puede superar los 200 caracteres',
  },
  eventTitleTooShort: {
    en: 'Title must be at least 3 characters',
    pl: 'Tytuł musi mieć co najmniej 3 znaki',
    de: 'Der Titel muss mindestens 3 Zeichen haben',
    es: 'El título debe tener al menos 3 caracteres',
  },
} satisfies TextList
