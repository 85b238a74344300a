import { inLanguage } from './language'

/** What people read when the server says no, in Polish, German and Spanish; `#` stands for a number. */
const known: Partial<Record<string, [string, string, string]>> = {
  // every call
  'Not found': ['Nie znaleziono', 'Nicht gefunden', 'No encontrado'],
  'Please sign in': ['Zaloguj się', 'Bitte melden Sie sich an', 'Inicia sesión'],
  'Please try again': ['Spróbuj ponownie', 'Bitte versuchen Sie es erneut', 'Inténtalo de nuevo'],
  'Something went wrong on the server': [
    'Coś poszło nie tak na serwerze',
    'Auf dem Server ist etwas schiefgegangen',
    'Algo ha fallado en el servidor',
  ],
  'Too many requests. Please wait a minute.': [
    'Zbyt wiele zapytań. Odczekaj minutę.',
    'Zu viele Anfragen. Bitte warten Sie eine Minute.',
    'Demasiadas solicitudes. Espera un minuto.',
  ],
  "You don't have permission to access this resource": [
    'Nie masz uprawnień do tego zasobu',
    'Sie haben keine Berechtigung dafür',
    'No tienes permiso para acceder a esto',
  ],
  'You do not have edit permission for this resource': [
    'Nie masz uprawnień do edycji',
    'Sie dürfen dies nicht bearbeiten',
    'No tienes permiso para editar esto',
  ],
  'The file is too large: at most # MB': [
    'Plik jest za duży: najwyżej # MB',
    'Die Datei ist zu groß: höchstens # MB',
    'El archivo es demasiado grande: como máximo # MB',
  ],
  'The form did not arrive whole. Please send it again.': [
    'Formularz nie dotarł w całości. Wyślij go ponownie.',
    'Das Formular kam nicht vollständig an. Bitte senden Sie es noch einmal.',
    'El formulario no ha llegado completo. Envíalo de nuevo.',
  ],

  // account
  'Invalid email or password': [
    'Nieprawidłowy e-mail lub hasło',
    'E-Mail-Adresse oder Passwort ist falsch',
    'Correo electrónico o contraseña incorrectos',
  ],
  'Please verify your email before logging in': [
    'Zweryfikuj swój adres e-mail, zanim się zalogujesz',
    'Bitte verifizieren Sie Ihre E-Mail-Adresse, bevor Sie sich anmelden',
    'Verifica tu e-mail antes de iniciar sesión',
  ],
  'Too many wrong attempts. Please try again in ten minutes.': [
    'Zbyt wiele błędnych prób. Spróbuj ponownie za dziesięć minut.',
    'Zu viele Fehlversuche. Bitte versuchen Sie es in zehn Minuten erneut.',
    'Demasiados intentos fallidos. Inténtalo de nuevo en diez minutos.',
  ],
  'An account with this email address exists already': [
    'Konto z tym adresem e-mail już istnieje',
    'Ein Konto mit dieser E-Mail-Adresse gibt es bereits',
    'Ya existe una cuenta con este correo electrónico',
  ],
  'This email address is taken': [
    'Ten adres e-mail jest zajęty',
    'Diese E-Mail-Adresse ist vergeben',
    'Este correo electrónico ya está en uso',
  ],
  'Enter an email address': [
    'Podaj adres e-mail',
    'Geben Sie eine gültige E-Mail-Adresse ein',
    'Introduce un correo electrónico válido',
  ],
  'Enter an e-mail address': [
    'Podaj adres e-mail',
    'Geben Sie eine gültige E-Mail-Adresse ein',
    'Introduce un correo electrónico válido',
  ],
  'Enter your name': ['Podaj swoje imię', 'Geben Sie Ihren Namen ein', 'Introduce tu nombre'],
  'The current password is not right': [
    'Obecne hasło jest nieprawidłowe',
    'Das aktuelle Passwort ist falsch',
    'La contraseña actual no es correcta',
  ],
  'The password is not right': [
    'Hasło jest nieprawidłowe',
    'Das Passwort ist falsch',
    'La contraseña no es correcta',
  ],
  'The password is too long': [
    'Hasło jest za długie',
    'Das Passwort ist zu lang',
    'La contraseña es demasiado larga',
  ],
  'This account signs in without a password': [
    'To konto loguje się bez hasła',
    'Dieses Konto meldet sich ohne Passwort an',
    'Esta cuenta inicia sesión sin contraseña',
  ],
  'This link was used already or has run out': [
    'Ten link został już użyty lub wygasł',
    'Dieser Link wurde bereits benutzt oder ist abgelaufen',
    'Este enlace ya se ha usado o ha caducado',
  ],
  'Please start again with your password': [
    'Zacznij ponownie od hasła',
    'Bitte beginnen Sie noch einmal mit Ihrem Passwort',
    'Empieza de nuevo con tu contraseña',
  ],
  'This code is not valid, or was used already': [
    'Ten kod jest nieprawidłowy lub został już użyty',
    'Dieser Code ist ungültig oder wurde bereits benutzt',
    'Este código no es válido o ya se ha usado',
  ],
  'This code is not valid. Please type the one your app shows now.': [
    'Ten kod jest nieprawidłowy. Wpisz ten, który aplikacja pokazuje teraz.',
    'Dieser Code ist ungültig. Bitte geben Sie den ein, den Ihre App gerade zeigt.',
    'Este código no es válido. Escribe el que tu aplicación muestra ahora.',
  ],
  'The last administrator cannot be deleted': [
    'Nie można usunąć ostatniego administratora',
    'Der letzte Administrator kann nicht gelöscht werden',
    'No se puede eliminar al último administrador',
  ],

  // documents
  'Only JPG, PNG and PDF files can be kept here': [
    'Można tu przechowywać tylko pliki JPG, PNG i PDF',
    'Hier lassen sich nur JPG-, PNG- und PDF-Dateien aufbewahren',
    'Aquí solo se pueden guardar archivos JPG, PNG y PDF',
  ],
  'Your documents may take up # MB together. Delete one that you no longer need first.': [
    'Twoje dokumenty mogą zajmować łącznie # MB. Usuń najpierw jeden, którego już nie potrzebujesz.',
    'Ihre Dokumente dürfen zusammen # MB belegen. Löschen Sie zuerst eines, das Sie nicht mehr brauchen.',
    'Tus documentos pueden ocupar # MB en total. Elimina antes uno que ya no necesites.',
  ],
  'The title is too long': [
    'Tytuł jest za długi',
    'Der Titel ist zu lang',
    'El título es demasiado largo',
  ],

  // people who share data
  'You cannot invite yourself': [
    'Nie możesz zaprosić samego siebie',
    'Sie können sich nicht selbst einladen',
    'No puedes invitarte a ti mismo',
  ],
  'You share data with this person already': [
    'Już udostępniasz dane tej osobie',
    'Sie teilen bereits Daten mit dieser Person',
    'Ya compartes datos con esta persona',
  ],
  'You do not share data with this person': [
    'Nie udostępniasz danych tej osobie',
    'Sie teilen keine Daten mit dieser Person',
    'No compartes datos con esta persona',
  ],
  'Only a mechanic can be invited': [
    'Można zaprosić tylko mechanika',
    'Nur Mechaniker können eingeladen werden',
    'Solo se puede invitar a un mecánico',
  ],
  'Only a rider can be invited': [
    'Można zaprosić tylko zawodnika',
    'Nur Fahrer können eingeladen werden',
    'Solo se puede invitar a un piloto',
  ],
  'Choose at least one motorcycle to share': [
    'Wybierz co najmniej jeden motocykl do udostępnienia',
    'Wählen Sie mindestens ein Motorrad zum Teilen aus',
    'Elige al menos una moto para compartir',
  ],
  'This permission no longer exists': [
    'To uprawnienie już nie istnieje',
    'Diese Berechtigung gibt es nicht mehr',
    'Este permiso ya no existe',
  ],
  'This rider does not share data with you': [
    'Ten zawodnik nie udostępnia Ci danych',
    'Dieser Fahrer teilt keine Daten mit Ihnen',
    'Este piloto no comparte datos contigo',
  ],
  'This invitation is no longer open': [
    'To zaproszenie nie jest już aktualne',
    'Diese Einladung ist nicht mehr offen',
    'Esta invitación ya no está abierta',
  ],

  // records that are gone, or no longer change
  'Motorcycle not found': [
    'Nie znaleziono motocykla',
    'Motorrad nicht gefunden',
    'Moto no encontrada',
  ],
  'Setup not found': ['Nie znaleziono ustawienia', 'Setup nicht gefunden', 'Setup no encontrado'],
  'Track not found': ['Nie znaleziono toru', 'Strecke nicht gefunden', 'Circuito no encontrado'],
  'Session not found': ['Nie znaleziono sesji', 'Sitzung nicht gefunden', 'Sesión no encontrada'],
  'Telemetry session not found': [
    'Nie znaleziono sesji telemetrii',
    'Telemetrie-Sitzung nicht gefunden',
    'Sesión de telemetría no encontrada',
  ],
  'Tire not found': ['Nie znaleziono opony', 'Reifen nicht gefunden', 'Neumático no encontrado'],
  'Event not found': [
    'Nie znaleziono wydarzenia',
    'Veranstaltung nicht gefunden',
    'Evento no encontrado',
  ],
  'Spare part not found': [
    'Nie znaleziono części',
    'Ersatzteil nicht gefunden',
    'Repuesto no encontrado',
  ],
  'Maintenance record not found': [
    'Nie znaleziono wpisu serwisowego',
    'Wartungseintrag nicht gefunden',
    'Registro de mantenimiento no encontrado',
  ],
  'Checklist item not found': [
    'Nie znaleziono pozycji listy',
    'Checklisteneintrag nicht gefunden',
    'Elemento de la lista no encontrado',
  ],
  'Race not found': ['Nie znaleziono wyścigu', 'Rennen nicht gefunden', 'Carrera no encontrada'],
  'Team not found': ['Nie znaleziono zespołu', 'Team nicht gefunden', 'Equipo no encontrado'],
  'Task not found': ['Nie znaleziono zadania', 'Aufgabe nicht gefunden', 'Tarea no encontrada'],
  'Note not found': ['Nie znaleziono notatki', 'Notiz nicht gefunden', 'Nota no encontrada'],
  'Message not found': [
    'Nie znaleziono wiadomości',
    'Nachricht nicht gefunden',
    'Mensaje no encontrado',
  ],
  'Conversation not found': [
    'Nie znaleziono rozmowy',
    'Unterhaltung nicht gefunden',
    'Conversación no encontrada',
  ],
  'This account no longer exists': [
    'To konto już nie istnieje',
    'Dieses Konto gibt es nicht mehr',
    'Esta cuenta ya no existe',
  ],
  'This message was deleted': [
    'Ta wiadomość została usunięta',
    'Diese Nachricht wurde gelöscht',
    'Este mensaje se ha eliminado',
  ],
  'This track is archived and cannot be edited.': [
    'Ten tor jest zarchiwizowany i nie można go edytować.',
    'Diese Strecke ist archiviert und kann nicht bearbeitet werden.',
    'Este circuito está archivado y no se puede editar.',
  ],
  'This tire is archived and cannot be edited': [
    'Ta opona jest zarchiwizowana i nie można jej edytować',
    'Dieser Reifen ist archiviert und kann nicht bearbeitet werden',
    'Este neumático está archivado y no se puede editar',
  ],
  'This spare part was deleted and cannot be changed': [
    'Ta część została usunięta i nie można jej zmienić',
    'Dieses Ersatzteil wurde gelöscht und kann nicht geändert werden',
    'Este repuesto se ha eliminado y no se puede cambiar',
  ],
  'Insufficient quantity available. Available: #, Requested: #': [
    'Za mało sztuk. Dostępne: #, potrzebne: #',
    'Nicht genügend vorrätig. Verfügbar: #, angefordert: #',
    'No hay suficientes unidades. Disponibles: #, solicitadas: #',
  ],
  'Cannot change tire status to "New" when it has recorded usage (laps or distance)': [
    'Nie można ustawić statusu „Nowa”, gdy opona ma zapisane użycie (okrążenia lub dystans)',
    'Ein Reifen mit erfasster Nutzung (Runden oder Strecke) kann nicht wieder „Neu“ werden',
    'Un neumático con uso registrado (vueltas o distancia) no puede volver a ser «Nuevo»',
  ],

  // tracks and events
  'No results found for this location.': [
    'Nie znaleziono wyników dla tej lokalizacji.',
    'Für diesen Ort wurde nichts gefunden.',
    'No se han encontrado resultados para este lugar.',
  ],
  'This track has no coordinates. Add them to see its weather.': [
    'Ten tor nie ma współrzędnych. Dodaj je, aby zobaczyć pogodę.',
    'Diese Strecke hat keine Koordinaten. Ergänzen Sie sie, um das Wetter zu sehen.',
    'Este circuito no tiene coordenadas. Añádelas para ver el tiempo.',
  ],
  'End date cannot be before start date': [
    'Data zakończenia nie może być wcześniejsza niż data rozpoczęcia',
    'Das Enddatum darf nicht vor dem Startdatum liegen',
    'La fecha de fin no puede ser anterior a la de inicio',
  ],
  'End date cannot be before start date.': [
    'Data zakończenia nie może być wcześniejsza niż data rozpoczęcia.',
    'Das Enddatum darf nicht vor dem Startdatum liegen.',
    'La fecha de fin no puede ser anterior a la de inicio.',
  ],
  'The picture could not be read. Please try a JPG or PNG file.': [
    'Nie udało się odczytać obrazu. Spróbuj pliku JPG lub PNG.',
    'Das Bild konnte nicht gelesen werden. Bitte versuchen Sie es mit einer JPG- oder PNG-Datei.',
    'No se ha podido leer la imagen. Prueba con un archivo JPG o PNG.',
  ],
  'The picture took too long': [
    'Odczyt obrazu trwał zbyt długo',
    'Das Lesen des Bildes dauerte zu lange',
    'La lectura de la imagen ha tardado demasiado',
  ],

  // teams, tasks and races
  "You're not part of a team yet": [
    'Nie należysz jeszcze do żadnego zespołu',
    'Sie gehören noch keinem Team an',
    'Todavía no formas parte de un equipo',
  ],
  'You are not a member of any team': [
    'Nie należysz do żadnego zespołu',
    'Sie gehören keinem Team an',
    'No eres miembro de ningún equipo',
  ],
  'You can belong to one team at a time': [
    'Możesz należeć tylko do jednego zespołu naraz',
    'Sie können jeweils nur einem Team angehören',
    'Solo puedes pertenecer a un equipo a la vez',
  ],
  'User is already a team member': [
    'Ta osoba już należy do zespołu',
    'Diese Person gehört dem Team bereits an',
    'Esta persona ya es miembro del equipo',
  ],
  'You are not authorized to perform this action': [
    'Nie masz uprawnień do tej czynności',
    'Sie sind zu dieser Aktion nicht berechtigt',
    'No tienes autorización para hacer esto',
  ],
  'This member has left the team': [
    'Ta osoba opuściła zespół',
    'Dieses Mitglied hat das Team verlassen',
    'Este miembro ha dejado el equipo',
  ],
  'Due date must be in the future': [
    'Termin musi być w przyszłości',
    'Das Fälligkeitsdatum muss in der Zukunft liegen',
    'La fecha límite debe estar en el futuro',
  ],
  'Task is already assigned to this member': [
    'Zadanie jest już przypisane do tej osoby',
    'Die Aufgabe ist diesem Mitglied bereits zugewiesen',
    'La tarea ya está asignada a este miembro',
  ],
  'At least one rider is required': [
    'Wymagany jest co najmniej jeden zawodnik',
    'Mindestens ein Fahrer ist erforderlich',
    'Se necesita al menos un piloto',
  ],
  'Approve the plan before you start the race': [
    'Zatwierdź plan, zanim rozpoczniesz wyścig',
    'Genehmigen Sie den Plan, bevor Sie das Rennen starten',
    'Aprueba el plan antes de empezar la carrera',
  ],
  'The tank does not last a lap. Check its size and the consumption': [
    'Bak nie wystarcza na okrążenie. Sprawdź jego pojemność i zużycie',
    'Der Tank reicht nicht für eine Runde. Prüfen Sie seine Größe und den Verbrauch',
    'El depósito no dura una vuelta. Comprueba su tamaño y el consumo',
  ],
  'This race would take more than # stints': [
    'Ten wyścig wymagałby więcej niż # zmian',
    'Dieses Rennen bräuchte mehr als # Stints',
    'Esta carrera necesitaría más de # relevos',
  ],
  'Stint # is running': ['Trwa zmiana #', 'Stint # läuft', 'El relevo # está en marcha'],
  'Stint # is next. Load the race again': [
    'Następna jest zmiana #. Wczytaj wyścig ponownie',
    'Stint # ist der nächste. Laden Sie das Rennen neu',
    'El siguiente es el relevo #. Vuelve a cargar la carrera',
  ],
  'End the pit stop first': [
    'Najpierw zakończ pit stop',
    'Beenden Sie zuerst den Boxenstopp',
    'Termina antes la parada en boxes',
  ],
  'A pit stop is running': [
    'Trwa pit stop',
    'Ein Boxenstopp läuft',
    'Hay una parada en boxes en marcha',
  ],
  'This race is running': ['Ten wyścig trwa', 'Dieses Rennen läuft', 'Esta carrera está en marcha'],
  'This race is over': [
    'Ten wyścig się zakończył',
    'Dieses Rennen ist vorbei',
    'Esta carrera ha terminado',
  ],
  'This race is archived': [
    'Ten wyścig jest zarchiwizowany',
    'Dieses Rennen ist archiviert',
    'Esta carrera está archivada',
  ],
}

/** The same in the reader's language. What is not known here stays English. */
export function inWordsOf(locale: string | undefined, message: string): string {
  const texts = known[message.replace(/\d+/g, '#')]
  if (!texts) {
    // a form may have several faults, one sentence each
    const sentences = message.split('. ')
    return sentences.length > 1
      ? sentences.map((sentence) => inWordsOf(locale, sentence)).join('. ')
      : message
  }
  const numbers = message.match(/\d+/g) ?? []
  const text = inLanguage(locale, [message, ...texts])
  return text === message ? message : text.replace(/#/g, () => numbers.shift() ?? '')
}
