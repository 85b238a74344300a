/*
 * Turns an English message, with its numbers and names filled in, into the reader's language by
 * looking it up in a table of templates. `inWordsOf` has `partsOf` reduce the message to a key,
 * with the numbers and a name set aside, and then reads the translations under that key from
 * `known`. `inLanguage` picks one of them or the English message; a translation gets the numbers
 * and the name put back in. A message without an entry is tried again sentence by sentence. The
 * keys must match the English wording exactly, full stops included, or the reader gets English.
 */
import type { Language } from '@/contract/languages'
import { inLanguage } from './language'

/**
 * What people read when the server says no, by its English words; `#` stands for a number, `*` at their
 * end for a name.
 */
const known: Partial<Record<string, Record<Exclude<Language, 'en'>, string>>> = {
  'Somebody else has removed a lap that you corrected. Remove it here too, or open the session again':
    {
      pl: 'Ktoś inny usunął okrążenie, które poprawiono tutaj. Usuń je też tutaj albo otwórz sesję ponownie',
      de: 'Jemand anderes hat eine Runde entfernt, die Sie korrigiert haben. Entfernen Sie sie auch hier oder öffnen Sie die Sitzung neu',
      es: 'Otra persona ha eliminado una vuelta que corregiste. Elimínala también aquí o abre de nuevo la sesión',
    },
  // every call
  'Not found': { pl: 'Nie znaleziono', de: 'Nicht gefunden', es: 'No encontrado' },
  'Please sign in': { pl: 'Zaloguj się', de: 'Bitte melden Sie sich an', es: 'Inicia sesión' },
  'Please try again': {
    pl: 'Spróbuj ponownie',
    de: 'Bitte versuchen Sie es erneut',
    es: 'Inténtalo de nuevo',
  },
  'Something went wrong on the server': {
    pl: 'Coś poszło nie tak na serwerze',
    de: 'Auf dem Server ist etwas schiefgegangen',
    es: 'Algo ha fallado en el servidor',
  },
  'The server is busy. Please try again in a moment.': {
    pl: 'Serwer jest zajęty. Spróbuj ponownie za chwilę.',
    de: 'Der Server ist beschäftigt. Bitte versuchen Sie es gleich noch einmal.',
    es: 'El servidor está ocupado. Inténtalo de nuevo en un momento.',
  },
  'Nothing can be saved now: the disk of the server is full.': {
    pl: 'Teraz nic nie można zapisać: dysk serwera jest pełny.',
    de: 'Zurzeit kann nichts gespeichert werden: Die Festplatte des Servers ist voll.',
    es: 'Ahora no se puede guardar nada: el disco del servidor está lleno.',
  },
  'Too many requests. Please wait a minute.': {
    pl: 'Zbyt wiele zapytań. Odczekaj minutę.',
    de: 'Zu viele Anfragen. Bitte warten Sie eine Minute.',
    es: 'Demasiadas solicitudes. Espera un minuto.',
  },
  "You don't have permission to access this resource": {
    pl: 'Nie masz uprawnień do tego zasobu',
    de: 'Sie haben keine Berechtigung dafür',
    es: 'No tienes permiso para acceder a esto',
  },
  'You do not have edit permission for this resource': {
    pl: 'Nie masz uprawnień do edycji',
    de: 'Sie dürfen dies nicht bearbeiten',
    es: 'No tienes permiso para editar esto',
  },
  'The file is too large: at most # MB': {
    pl: 'Plik jest za duży: najwyżej # MB',
    de: 'Die Datei ist zu groß: höchstens # MB',
    es: 'El archivo es demasiado grande: como máximo # MB',
  },
  'The form did not arrive whole. Please send it again.': {
    pl: 'Formularz nie dotarł w całości. Wyślij go ponownie.',
    de: 'Das Formular kam nicht vollständig an. Bitte senden Sie es noch einmal.',
    es: 'El formulario no ha llegado completo. Envíalo de nuevo.',
  },

  // account
  'Invalid email or password': {
    pl: 'Nieprawidłowy e-mail lub hasło',
    de: 'E-Mail-Adresse oder Passwort ist falsch',
    es: 'Correo electrónico o contraseña incorrectos',
  },
  'Please verify your email before logging in': {
    pl: 'Zweryfikuj swój adres e-mail, zanim się zalogujesz',
    de: 'Bitte verifizieren Sie Ihre E-Mail-Adresse, bevor Sie sich anmelden',
    es: 'Verifica tu e-mail antes de iniciar sesión',
  },
  'Too many wrong attempts. Please try again in ten minutes.': {
    pl: 'Zbyt wiele błędnych prób. Spróbuj ponownie za dziesięć minut.',
    de: 'Zu viele Fehlversuche. Bitte versuchen Sie es in zehn Minuten erneut.',
    es: 'Demasiados intentos fallidos. Inténtalo de nuevo en diez minutos.',
  },
  'An account with this email address exists already': {
    pl: 'Konto z tym adresem e-mail już istnieje',
    de: 'Ein Konto mit dieser E-Mail-Adresse gibt es bereits',
    es: 'Ya existe una cuenta con este correo electrónico',
  },
  'This email address is taken': {
    pl: 'Ten adres e-mail jest zajęty',
    de: 'Diese E-Mail-Adresse ist vergeben',
    es: 'Este correo electrónico ya está en uso',
  },
  'Enter an email address': {
    pl: 'Podaj adres e-mail',
    de: 'Geben Sie eine gültige E-Mail-Adresse ein',
    es: 'Introduce un correo electrónico válido',
  },
  'Enter an e-mail address': {
    pl: 'Podaj adres e-mail',
    de: 'Geben Sie eine gültige E-Mail-Adresse ein',
    es: 'Introduce un correo electrónico válido',
  },
  'Enter your name': {
    pl: 'Podaj swoje imię',
    de: 'Geben Sie Ihren Namen ein',
    es: 'Introduce tu nombre',
  },
  'The current password is not right': {
    pl: 'Obecne hasło jest nieprawidłowe',
    de: 'Das aktuelle Passwort ist falsch',
    es: 'La contraseña actual no es correcta',
  },
  'The password is not right': {
    pl: 'Hasło jest nieprawidłowe',
    de: 'Das Passwort ist falsch',
    es: 'La contraseña no es correcta',
  },
  'The password is too long': {
    pl: 'Hasło jest za długie',
    de: 'Das Passwort ist zu lang',
    es: 'La contraseña es demasiado larga',
  },
  'This account signs in without a password': {
    pl: 'To konto loguje się bez hasła',
    de: 'Dieses Konto meldet sich ohne Passwort an',
    es: 'Esta cuenta inicia sesión sin contraseña',
  },
  'This link was used already or has run out': {
    pl: 'Ten link został już użyty lub wygasł',
    de: 'Dieser Link wurde bereits benutzt oder ist abgelaufen',
    es: 'Este enlace ya se ha usado o ha caducado',
  },
  'Please start again with your password': {
    pl: 'Zacznij ponownie od hasła',
    de: 'Bitte beginnen Sie noch einmal mit Ihrem Passwort',
    es: 'Empieza de nuevo con tu contraseña',
  },
  'This code is not valid, or was used already': {
    pl: 'Ten kod jest nieprawidłowy lub został już użyty',
    de: 'Dieser Code ist ungültig oder wurde bereits benutzt',
    es: 'Este código no es válido o ya se ha usado',
  },
  'This code is not valid. Please type the one your app shows now.': {
    pl: 'Ten kod jest nieprawidłowy. Wpisz ten, który aplikacja pokazuje teraz.',
    de: 'Dieser Code ist ungültig. Bitte geben Sie den ein, den Ihre App gerade zeigt.',
    es: 'Este código no es válido. Escribe el que tu aplicación muestra ahora.',
  },
  'The last administrator cannot be deleted': {
    pl: 'Nie można usunąć ostatniego administratora',
    de: 'Der letzte Administrator kann nicht gelöscht werden',
    es: 'No se puede eliminar al último administrador',
  },

  // documents
  'Only JPG, PNG and PDF files can be kept here': {
    pl: 'Można tu przechowywać tylko pliki JPG, PNG i PDF',
    de: 'Hier lassen sich nur JPG-, PNG- und PDF-Dateien aufbewahren',
    es: 'Aquí solo se pueden guardar archivos JPG, PNG y PDF',
  },
  'Your documents may take up # MB together. Delete one that you no longer need first.': {
    pl: 'Twoje dokumenty mogą zajmować łącznie # MB. Usuń najpierw jeden, którego już nie potrzebujesz.',
    de: 'Ihre Dokumente dürfen zusammen # MB belegen. Löschen Sie zuerst eines, das Sie nicht mehr brauchen.',
    es: 'Tus documentos pueden ocupar # MB en total. Elimina antes uno que ya no necesites.',
  },
  'Your recordings may take up # MB together. Delete one that you no longer need first.': {
    pl: 'Twoje nagrania mogą zajmować łącznie # MB. Usuń najpierw jedno, którego już nie potrzebujesz.',
    de: 'Ihre Aufzeichnungen dürfen zusammen # MB belegen. Löschen Sie zuerst eine, die Sie nicht mehr brauchen.',
    es: 'Tus grabaciones pueden ocupar # MB en total. Elimina antes una que ya no necesites.',
  },
  'The title is too long': {
    pl: 'Tytuł jest za długi',
    de: 'Der Titel ist zu lang',
    es: 'El título es demasiado largo',
  },

  // people who share data
  'You cannot invite yourself': {
    pl: 'Nie możesz zaprosić samego siebie',
    de: 'Sie können sich nicht selbst einladen',
    es: 'No puedes invitarte a ti mismo',
  },
  'You share data with this person already': {
    pl: 'Już udostępniasz dane tej osobie',
    de: 'Sie teilen bereits Daten mit dieser Person',
    es: 'Ya compartes datos con esta persona',
  },
  'You do not share data with this person': {
    pl: 'Nie udostępniasz danych tej osobie',
    de: 'Sie teilen keine Daten mit dieser Person',
    es: 'No compartes datos con esta persona',
  },
  'Only a mechanic can be invited': {
    pl: 'Można zaprosić tylko mechanika',
    de: 'Nur Mechaniker können eingeladen werden',
    es: 'Solo se puede invitar a un mecánico',
  },
  'Only a rider can be invited': {
    pl: 'Można zaprosić tylko zawodnika',
    de: 'Nur Fahrer können eingeladen werden',
    es: 'Solo se puede invitar a un piloto',
  },
  'Choose at least one motorcycle to share': {
    pl: 'Wybierz co najmniej jeden motocykl do udostępnienia',
    de: 'Wählen Sie mindestens ein Motorrad zum Teilen aus',
    es: 'Elige al menos una moto para compartir',
  },
  'This permission no longer exists': {
    pl: 'To uprawnienie już nie istnieje',
    de: 'Diese Berechtigung gibt es nicht mehr',
    es: 'Este permiso ya no existe',
  },
  'This rider does not share data with you': {
    pl: 'Ten zawodnik nie udostępnia Ci danych',
    de: 'Dieser Fahrer teilt keine Daten mit Ihnen',
    es: 'Este piloto no comparte datos contigo',
  },
  'This invitation is no longer open': {
    pl: 'To zaproszenie nie jest już aktualne',
    de: 'Diese Einladung ist nicht mehr offen',
    es: 'Esta invitación ya no está abierta',
  },

  // records that are gone, or no longer change
  'Motorcycle not found': {
    pl: 'Nie znaleziono motocykla',
    de: 'Motorrad nicht gefunden',
    es: 'Moto no encontrada',
  },
  'Setup not found': {
    pl: 'Nie znaleziono ustawienia',
    de: 'Setup nicht gefunden',
    es: 'Setup no encontrado',
  },
  'Track not found': {
    pl: 'Nie znaleziono toru',
    de: 'Strecke nicht gefunden',
    es: 'Circuito no encontrado',
  },
  'Session not found': {
    pl: 'Nie znaleziono sesji',
    de: 'Sitzung nicht gefunden',
    es: 'Sesión no encontrada',
  },
  'Telemetry session not found': {
    pl: 'Nie znaleziono sesji telemetrii',
    de: 'Telemetrie-Sitzung nicht gefunden',
    es: 'Sesión de telemetría no encontrada',
  },
  'Tire not found': {
    pl: 'Nie znaleziono opony',
    de: 'Reifen nicht gefunden',
    es: 'Neumático no encontrado',
  },
  'Event not found': {
    pl: 'Nie znaleziono wydarzenia',
    de: 'Veranstaltung nicht gefunden',
    es: 'Evento no encontrado',
  },
  'Spare part not found': {
    pl: 'Nie znaleziono części',
    de: 'Ersatzteil nicht gefunden',
    es: 'Repuesto no encontrado',
  },
  'Maintenance record not found': {
    pl: 'Nie znaleziono wpisu serwisowego',
    de: 'Wartungseintrag nicht gefunden',
    es: 'Registro de mantenimiento no encontrado',
  },
  'Checklist item not found': {
    pl: 'Nie znaleziono pozycji listy',
    de: 'Checklisteneintrag nicht gefunden',
    es: 'Elemento de la lista no encontrado',
  },
  'Race not found': {
    pl: 'Nie znaleziono wyścigu',
    de: 'Rennen nicht gefunden',
    es: 'Carrera no encontrada',
  },
  'Team not found': {
    pl: 'Nie znaleziono zespołu',
    de: 'Team nicht gefunden',
    es: 'Equipo no encontrado',
  },
  'Task not found': {
    pl: 'Nie znaleziono zadania',
    de: 'Aufgabe nicht gefunden',
    es: 'Tarea no encontrada',
  },
  'Note not found': {
    pl: 'Nie znaleziono notatki',
    de: 'Notiz nicht gefunden',
    es: 'Nota no encontrada',
  },
  'Message not found': {
    pl: 'Nie znaleziono wiadomości',
    de: 'Nachricht nicht gefunden',
    es: 'Mensaje no encontrado',
  },
  'Conversation not found': {
    pl: 'Nie znaleziono rozmowy',
    de: 'Unterhaltung nicht gefunden',
    es: 'Conversación no encontrada',
  },
  'This account no longer exists': {
    pl: 'To konto już nie istnieje',
    de: 'Dieses Konto gibt es nicht mehr',
    es: 'Esta cuenta ya no existe',
  },
  'This message was deleted': {
    pl: 'Ta wiadomość została usunięta',
    de: 'Diese Nachricht wurde gelöscht',
    es: 'Este mensaje se ha eliminado',
  },
  'This track is archived and cannot be edited.': {
    pl: 'Ten tor jest zarchiwizowany i nie można go edytować.',
    de: 'Diese Strecke ist archiviert und kann nicht bearbeitet werden.',
    es: 'Este circuito está archivado y no se puede editar.',
  },
  'This tire is archived and cannot be edited': {
    pl: 'Ta opona jest zarchiwizowana i nie można jej edytować',
    de: 'Dieser Reifen ist archiviert und kann nicht bearbeitet werden',
    es: 'Este neumático está archivado y no se puede editar',
  },
  'This spare part was deleted and cannot be changed': {
    pl: 'Ta część została usunięta i nie można jej zmienić',
    de: 'Dieses Ersatzteil wurde gelöscht und kann nicht geändert werden',
    es: 'Este repuesto se ha eliminado y no se puede cambiar',
  },
  'Insufficient quantity available. Available: #, Requested: #': {
    pl: 'Za mało sztuk. Dostępne: #, potrzebne: #',
    de: 'Nicht genügend vorrätig. Verfügbar: #, angefordert: #',
    es: 'No hay suficientes unidades. Disponibles: #, solicitadas: #',
  },
  'Cannot change tire status to "New" when it has recorded usage (laps or distance)': {
    pl: 'Nie można ustawić statusu „Nowa”, gdy opona ma zapisane użycie (okrążenia lub dystans)',
    de: 'Ein Reifen mit erfasster Nutzung (Runden oder Strecke) kann nicht wieder „Neu“ werden',
    es: 'Un neumático con uso registrado (vueltas o distancia) no puede volver a ser «Nuevo»',
  },

  // tracks and events
  'No results found for this location.': {
    pl: 'Nie znaleziono wyników dla tej lokalizacji.',
    de: 'Für diesen Ort wurde nichts gefunden.',
    es: 'No se han encontrado resultados para este lugar.',
  },
  'This track has no coordinates. Add them to see its weather.': {
    pl: 'Ten tor nie ma współrzędnych. Dodaj je, aby zobaczyć pogodę.',
    de: 'Diese Strecke hat keine Koordinaten. Ergänzen Sie sie, um das Wetter zu sehen.',
    es: 'Este circuito no tiene coordenadas. Añádelas para ver el tiempo.',
  },
  'End date cannot be before start date': {
    pl: 'Data zakończenia nie może być wcześniejsza niż data rozpoczęcia',
    de: 'Das Enddatum darf nicht vor dem Startdatum liegen',
    es: 'La fecha de fin no puede ser anterior a la de inicio',
  },
  'End date cannot be before start date.': {
    pl: 'Data zakończenia nie może być wcześniejsza niż data rozpoczęcia.',
    de: 'Das Enddatum darf nicht vor dem Startdatum liegen.',
    es: 'La fecha de fin no puede ser anterior a la de inicio.',
  },
  'The picture could not be read. Please try a JPG or PNG file.': {
    pl: 'Nie udało się odczytać obrazu. Spróbuj pliku JPG lub PNG.',
    de: 'Das Bild konnte nicht gelesen werden. Bitte versuchen Sie es mit einer JPG- oder PNG-Datei.',
    es: 'No se ha podido leer la imagen. Prueba con un archivo JPG o PNG.',
  },
  'This picture takes too long to read. Please cut it down to the laps.': {
    pl: 'Odczyt tego obrazu trwa zbyt długo. Przytnij go do samych okrążeń.',
    de: 'Das Lesen dieses Bildes dauert zu lange. Bitte schneiden Sie es auf die Runden zu.',
    es: 'Leer esta imagen lleva demasiado tiempo. Recórtala para que solo se vean las vueltas.',
  },
  'The picture is too large: at most # megapixels': {
    pl: 'Obraz jest za duży: najwyżej # megapikseli',
    de: 'Das Bild ist zu groß: höchstens # Megapixel',
    es: 'La imagen es demasiado grande: como máximo # megapíxeles',
  },
  'Your last picture is still being read. Please wait a moment.': {
    pl: 'Poprzedni obraz jest jeszcze odczytywany. Poczekaj chwilę.',
    de: 'Ihr letztes Bild wird noch gelesen. Bitte warten Sie einen Moment.',
    es: 'Todavía se está leyendo tu última imagen. Espera un momento.',
  },

  // teams, tasks and races
  "You're not part of a team yet": {
    pl: 'Nie należysz jeszcze do żadnego zespołu',
    de: 'Sie gehören noch keinem Team an',
    es: 'Todavía no formas parte de un equipo',
  },
  'You are not a member of any team': {
    pl: 'Nie należysz do żadnego zespołu',
    de: 'Sie gehören keinem Team an',
    es: 'No eres miembro de ningún equipo',
  },
  'You can belong to one team at a time': {
    pl: 'Możesz należeć tylko do jednego zespołu naraz',
    de: 'Sie können jeweils nur einem Team angehören',
    es: 'Solo puedes pertenecer a un equipo a la vez',
  },
  'Guests have no account to answer with': {
    pl: 'Goście nie mają konta, z którego mogliby odpowiedzieć',
    de: 'Gäste haben kein Konto, mit dem sie antworten könnten',
    es: 'Los invitados no tienen una cuenta para responder',
  },
  'User is already a team member': {
    pl: 'Ta osoba już należy do zespołu',
    de: 'Diese Person gehört dem Team bereits an',
    es: 'Esta persona ya es miembro del equipo',
  },
  'You are not authorized to perform this action': {
    pl: 'Nie masz uprawnień do tej czynności',
    de: 'Sie sind zu dieser Aktion nicht berechtigt',
    es: 'No tienes autorización para hacer esto',
  },
  'You can give only the permissions that you have yourself': {
    pl: 'Możesz nadać tylko te uprawnienia, które masz',
    de: 'Sie können nur Rechte vergeben, die Sie selbst haben',
    es: 'Solo puedes dar los permisos que tú tienes',
  },
  'This address has an open invitation to your team already': {
    pl: 'Na ten adres czeka już zaproszenie do Twojego zespołu',
    de: 'Für diese Adresse gibt es schon eine offene Einladung in Ihr Team',
    es: 'Esta dirección ya tiene una invitación pendiente a tu equipo',
  },
  'A guest has no account and cannot manage the team': {
    pl: 'Gość nie ma konta i nie może zarządzać zespołem',
    de: 'Ein Gast hat kein Konto und kann das Team nicht leiten',
    es: 'Un invitado no tiene cuenta y no puede dirigir el equipo',
  },
  'Only your own records can be added for your team': {
    pl: 'Dla zespołu możesz dodać tylko własne wpisy',
    de: 'Für Ihr Team können Sie nur Eigenes hinzufügen',
    es: 'Para tu equipo solo puedes añadir registros propios',
  },
  'You no longer share data with this person. You can still read here.': {
    pl: 'Nie udostępniacie już sobie danych. Możesz tu nadal czytać.',
    de: 'Sie teilen keine Daten mehr mit dieser Person. Lesen können Sie hier weiterhin.',
    es: 'Ya no compartís datos. Aquí puedes seguir leyendo.',
  },
  'These records are no longer shared with you': {
    pl: 'Te dane nie są Ci już udostępniane',
    de: 'Diese Daten werden nicht mehr mit Ihnen geteilt',
    es: 'Estos datos ya no se comparten contigo',
  },
  'Choose an existing maintenance record or create a new one, not both': {
    pl: 'Wybierz istniejący wpis serwisowy albo utwórz nowy, nie oba naraz',
    de: 'Wählen Sie einen vorhandenen Wartungseintrag oder legen Sie einen neuen an, nicht beides',
    es: 'Elige un registro de mantenimiento existente o crea uno nuevo, no ambos',
  },
  'This member has left the team': {
    pl: 'Ta osoba opuściła zespół',
    de: 'Dieses Mitglied hat das Team verlassen',
    es: 'Este miembro ha dejado el equipo',
  },
  'Due date must be in the future': {
    pl: 'Termin musi być w przyszłości',
    de: 'Das Fälligkeitsdatum muss in der Zukunft liegen',
    es: 'La fecha límite debe estar en el futuro',
  },
  'Task is already assigned to this member': {
    pl: 'Zadanie jest już przypisane do tej osoby',
    de: 'Die Aufgabe ist diesem Mitglied bereits zugewiesen',
    es: 'La tarea ya está asignada a este miembro',
  },
  'At least one rider is required': {
    pl: 'Wymagany jest co najmniej jeden zawodnik',
    de: 'Mindestens ein Fahrer ist erforderlich',
    es: 'Se necesita al menos un piloto',
  },
  'Approve the plan before you start the race': {
    pl: 'Zatwierdź plan, zanim rozpoczniesz wyścig',
    de: 'Genehmigen Sie den Plan, bevor Sie das Rennen starten',
    es: 'Aprueba el plan antes de empezar la carrera',
  },
  'The tank does not last a lap. Check its size and the consumption': {
    pl: 'Bak nie wystarcza na okrążenie. Sprawdź jego pojemność i zużycie',
    de: 'Der Tank reicht nicht für eine Runde. Prüfen Sie seine Größe und den Verbrauch',
    es: 'El depósito no dura una vuelta. Comprueba su tamaño y el consumo',
  },
  'This race would take more than # stints': {
    pl: 'Ten wyścig wymagałby więcej niż # stintów',
    de: 'Dieses Rennen bräuchte mehr als # Stints',
    es: 'Esta carrera necesitaría más de # stints',
  },
  'Stint # is running': {
    pl: 'Trwa stint #',
    de: 'Stint # läuft',
    es: 'El stint # está en marcha',
  },
  'Stint # is next. Load the race again': {
    pl: 'Następny jest stint #. Wczytaj wyścig ponownie',
    de: 'Stint # ist der nächste. Laden Sie das Rennen neu',
    es: 'El siguiente es el stint #. Vuelve a cargar la carrera',
  },
  'Stint # was ended by *': {
    pl: 'Stint # został już zakończony (*)',
    de: 'Stint # wurde bereits von * beendet',
    es: 'El stint # ya lo terminó *',
  },
  'Stint # has already ended': {
    pl: 'Stint # już się zakończył',
    de: 'Stint # ist schon beendet',
    es: 'El stint # ya ha terminado',
  },
  'Stint # has not started yet': {
    pl: 'Stint # jeszcze się nie zaczął',
    de: 'Stint # hat noch nicht begonnen',
    es: 'El stint # aún no ha empezado',
  },
  'No stint is running': {
    pl: 'Żaden stint teraz nie trwa',
    de: 'Es läuft kein Stint',
    es: 'No hay ningún stint en marcha',
  },
  'Pit stop # was ended by *': {
    pl: 'Pit stop # został już zakończony (*)',
    de: 'Boxenstopp # wurde bereits von * beendet',
    es: 'La parada # ya la terminó *',
  },
  'Pit stop # has already ended': {
    pl: 'Pit stop # już się zakończył',
    de: 'Boxenstopp # ist schon beendet',
    es: 'La parada # ya ha terminado',
  },
  'Pit stop # has not started yet': {
    pl: 'Pit stop # jeszcze się nie zaczął',
    de: 'Boxenstopp # hat noch nicht begonnen',
    es: 'La parada # aún no ha empezado',
  },
  'No pit stop is running': {
    pl: 'Żaden pit stop teraz nie trwa',
    de: 'Es läuft kein Boxenstopp',
    es: 'No hay ninguna parada en marcha',
  },
  'A pit stop can only start while a stint is running': {
    pl: 'Pit stop można zacząć tylko w trakcie stintu',
    de: 'Ein Boxenstopp kann nur während eines Stints beginnen',
    es: 'Una parada solo puede empezar durante un stint',
  },
  'This rider is not in the race': {
    pl: 'Ten zawodnik nie startuje w tym wyścigu',
    de: 'Dieser Fahrer ist nicht im Rennen',
    es: 'Este piloto no está en la carrera',
  },
  'End the pit stop first': {
    pl: 'Najpierw zakończ pit stop',
    de: 'Beenden Sie zuerst den Boxenstopp',
    es: 'Termina antes la parada en boxes',
  },
  'A pit stop is running': {
    pl: 'Trwa pit stop',
    de: 'Ein Boxenstopp läuft',
    es: 'Hay una parada en boxes en marcha',
  },
  'This race is running': {
    pl: 'Ten wyścig trwa',
    de: 'Dieses Rennen läuft',
    es: 'Esta carrera está en marcha',
  },
  'This race is over': {
    pl: 'Ten wyścig się zakończył',
    de: 'Dieses Rennen ist vorbei',
    es: 'Esta carrera ha terminado',
  },
  'This race is archived': {
    pl: 'Ten wyścig jest zarchiwizowany',
    de: 'Dieses Rennen ist archiviert',
    es: 'Esta carrera está archivada',
  },
}

/**
 * The keys that end in a name, each with a pattern for the words before that name. `slice` drops
 * the `*` and each `#` becomes `\d+`, so 'Stint # was ended by *' gives `^Stint \d+ was ended by
 * `, with the space at its end. There is no `$`, because the name follows and can be anything. The
 * words go into the `RegExp` unescaped, so in a new key of this kind characters such as `(`, `?`
 * or `.` would act as pattern signs. Without the `g` flag a pattern keeps no position between the
 * `test` and the `exec` in `partsOf`.
 */
const named = Object.keys(known)
  .filter((text) => text.endsWith('*'))
  .map((text) => ({ text, start: new RegExp(`^${text.slice(0, -1).replace(/#/g, '\\d+')}`) }))

/** Takes numbers and a name out of what was said. */
function partsOf(message: string) {
  // A message with a name has to be recognised by its beginning, since the name is free text and
  // cannot be part of a key. Replacing digits alone would turn 'Stint 1 was ended by J. Berg 2'
  // into 'Stint # was ended by J. Berg #', which `known` does not have; the pattern leads to
  // 'Stint # was ended by *' instead. `find` takes the first match in the order of `known`, so if
  // the beginning of one such key also fitted the messages of another, the earlier key would win.
  // The present ones begin with 'Stint' and 'Pit stop' and cannot both match.
  const found = named.find(({ start }) => start.test(message))
  // `said` is the part of the message in fixed words: up to the name if a pattern matched,
  // otherwise the whole message. Numbers are collected from this part only, so a digit in a name
  // is not mistaken for a number of the message. For 'Stint 1 was ended by J. Berg 2', `said` is
  // 'Stint 1 was ended by ', the numbers are ['1'] and the name is the rest, 'J. Berg 2'. Without
  // a matching pattern nothing is left over, and the name is empty. `match` gives null when there
  // are no digits, hence the empty list as its fallback.
  const [said] = found?.start.exec(message) ?? [message]
  return {
    text: found?.text ?? message.replace(/\d+/g, '#'),
    numbers: said.match(/\d+/g) ?? [],
    name: message.slice(said.length),
  }
}

/** The same in the reader's language. What is not known here stays English. */
export function inWordsOf(locale: string | undefined, message: string): string {
  // A whole run of digits becomes one `#` in the key, so 'Stint 3 is running' and 'Stint 12 is
  // running' share the entry 'Stint # is running'. A key without a name must therefore not contain
  // digits itself, as it would never be found. A decimal such as 1.5 counts as two runs and would
  // need `#.#` in its key. `numbers` holds the runs as texts in the order of the message, so they
  // are shown again just as they were written. The list is made anew for each call, which matters
  // because filling in the translation takes the numbers out of it.
  const { text: key, numbers, name } = partsOf(message)
  // The whole message is looked up before it is split, because some keys hold more than one
  // sentence. 'Insufficient quantity available. Available: 2, Requested: 10' is found here under
  // 'Insufficient quantity available. Available: #, Requested: #'; if it were split first, its
  // halves would have no entry and would stay English. The same order keeps a name such as 'J.
  // Berg' whole, which splitting would cut in two. The lookup is exact in case, spacing and
  // punctuation: 'End date cannot be before start date' has one entry with a full stop and another
  // without.
  const texts = known[key]
  // A message without an entry is no error, as the reader can still be shown the English. It may
  // be several known sentences in a row, or wording that the table does not have. Splitting needs
  // a full stop followed by a space, so a path such as 'samples.0' stays whole. The split takes
  // the full stop from each sentence but the last: 'Event not found. End date cannot be before
  // start date.' is looked up as 'Event not found' and 'End date cannot be before start date.'. A
  // sentence that can stand in both places needs an entry for both spellings.
  if (!texts) {
    // a form may have several faults, one sentence each
    const sentences = message.split('. ')
    // Each sentence goes through the same steps with its own numbers, and `join` puts the
    // separators back. For a Polish reader, 'Event not found. samples.0: Invalid input' gives 'Nie
    // znaleziono wydarzenia' for the first part; the second has the key 'samples.#: Invalid
    // input', is not known and comes back as it was, with its 0. One reply can thus mix two
    // languages. The recursion is one level deep, since a piece of the split cannot contain a full
    // stop and a space again. The check of the length ends it: an unknown single sentence would
    // otherwise call this function with the same text without end.
    return sentences.length > 1
      ? sentences.map((sentence) => inWordsOf(locale, sentence)).join('. ')
      : message
  }
  // English is offered as the message itself, not as the key, so that an English reader sees
  // 'Stint 3 is running' with the number in place. By their type the entries of `known` have no
  // `en`, so spreading them after it does not overwrite the message. The locale is handed on as it
  // came, be it undefined or a list such as 'de-DE,de;q=0.9,en'. The tests expect English for
  // undefined, and also for 'fr-FR,de', although German stands second there. A translation chosen
  // here still has its `#` and `*` signs.
  const text = inLanguage(locale, { en: message, ...texts })
  // The English message is complete and must not go through the replacement below, since a `#` or
  // `*` in it belongs to the message. Take 'Stint 1 was ended by Team #7': the numbers are ['1']
  // and the name is 'Team #7'. Without this line the `#` in the name would pass for a placeholder
  // and be filled with the 1, which gives 'Stint 1 was ended by Team 17'. The texts are compared
  // because `inLanguage` gives back only the text, not the language it chose.
  if (text === message) return message
  // The signs are filled from left to right in one pass: `#` takes the next number off the list,
  // and `*` takes the name. A translation may move the name, as in 'Stint # wurde bereits von *
  // beendet', but must keep the numbers in their English order: 2 and 10 turn 'Disponibles: #,
  // solicitadas: #' into 'Disponibles: 2, solicitadas: 10', and with the two phrases swapped each
  // would get the other's number. Inserted text is not searched again, so a `#` in a name stays,
  // and with a function as the replacement `$&` in a name has no special meaning. A `#` with no
  // number left becomes empty.
  return text.replace(/[#*]/g, (sign) => (sign === '#' ? (numbers.shift() ?? '') : name))
}
