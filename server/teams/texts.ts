/*
 * Keeps the messages about joining, leaving and managing a team in English, Polish, German and
 * Spanish. Each key stands for one situation and holds its message in the four languages, so code
 * can refer to the key while the wording changes. Nothing is computed and no rule is enforced
 * here: a message that mentions a limit only describes it. The sentences are complete, with no
 * placeholders for names or numbers, so they can be shown as they stand.
 */
import type { TextList } from '../lib/language'

/**
 * The satisfies check compares the object with TextList but keeps its own inferred type, so a
 * misspelt key is a compile error where the texts are used. The limits 100 in teamNameTooLong and
 * 10 in terminationReasonTooShort are written out in all four languages: after a change of limit,
 * four strings need editing, or the languages contradict each other. German addresses the reader
 * with the formal Sie, Polish and Spanish informally; a new text should match. Permissions are
 * called uprawnienia, Rechte and permisos throughout.
 */
export const texts = {
  guestCannotManage: {
    en: 'A guest has no account and cannot manage the team',
    pl: 'Gość nie ma konta i nie może zarządzać zespołem',
    de: 'Ein Gast hat kein Konto und kann das Team nicht leiten',
    es: 'Un invitado no tiene cuenta y no puede dirigir el equipo',
  },
  managersHaveAllRights: {
    en: 'Managers have full access to all team features. Their permissions cannot be modified.',
    pl: 'Menedżerowie mają pełny dostęp do wszystkich funkcji zespołu. Ich uprawnień nie można zmienić.',
    de: 'Manager haben vollen Zugriff auf alle Funktionen des Teams. Ihre Rechte lassen sich nicht ändern.',
    es: 'Los gestores tienen acceso a todas las funciones del equipo. Sus permisos no se pueden cambiar.',
  },
  memberNotFound: {
    en: 'Member not found',
    pl: 'Nie znaleziono członka zespołu',
    de: 'Mitglied nicht gefunden',
    es: 'Miembro no encontrado',
  },
  onlyAuthorEdits: {
    en: 'Only the note author can edit or delete this note',
    pl: 'Tylko autor notatki może ją edytować lub usunąć',
    de: 'Nur wer die Notiz geschrieben hat, kann sie bearbeiten oder löschen',
    es: 'Solo quien escribió la nota puede editarla o eliminarla',
  },
  alreadyInvited: {
    en: 'This address has an open invitation to your team already',
    pl: 'Na ten adres czeka już zaproszenie do Twojego zespołu',
    de: 'Für diese Adresse gibt es schon eine offene Einladung in Ihr Team',
    es: 'Esta dirección ya tiene una invitación pendiente a tu equipo',
  },
  memberLeft: {
    en: 'This member has left the team',
    pl: 'Ta osoba opuściła zespół',
    de: 'Dieses Mitglied hat das Team verlassen',
    es: 'Este miembro ha dejado el equipo',
  },
  memberAlready: {
    en: 'User is already a team member',
    pl: 'Ta osoba już należy do zespołu',
    de: 'Diese Person gehört dem Team bereits an',
    es: 'Esta persona ya es miembro del equipo',
  },
  inNoTeam: {
    en: 'You are not a member of any team',
    pl: 'Nie należysz do żadnego zespołu',
    de: 'Sie gehören keinem Team an',
    es: 'No eres miembro de ningún equipo',
  },
  onlyOwnPermissions: {
    en: 'You can give only the permissions that you have yourself',
    pl: 'Możesz nadać tylko te uprawnienia, które masz',
    de: 'Sie können nur Rechte vergeben, die Sie selbst haben',
    es: 'Solo puedes dar los permisos que tú tienes',
  },
  lastManagerStays: {
    en: 'Make somebody else a manager before you leave the team',
    pl: 'Zanim opuścisz zespół, uczyń kogoś innego menedżerem',
    de: 'Machen Sie jemand anderen zum Manager, bevor Sie das Team verlassen',
    es: 'Nombra gestor a otra persona antes de dejar el equipo',
  },
  roleRequired: {
    en: 'Role is required',
    pl: 'Wybierz rolę',
    de: 'Wählen Sie eine Rolle',
    es: 'Elige un rol',
  },
  teamNameRequired: {
    en: 'Team name is required',
    pl: 'Podaj nazwę zespołu',
    de: 'Geben Sie den Namen des Teams ein',
    es: 'Introduce el nombre del equipo',
  },
  teamNameTooLong: {
    en: 'Team name must be at most 100 characters',
    pl: 'Nazwa zespołu może mieć najwyżej 100 znaków',
    de: 'Der Name des Teams darf höchstens 100 Zeichen haben',
    es: 'El nombre del equipo puede tener 100 caracteres como máximo',
  },
  terminationReasonTooShort: {
    en: 'Termination reason must be at least 10 characters',
    pl: 'Powód zakończenia członkostwa musi mieć co najmniej 10 znaków',
    de: 'Der Grund für das Ende der Mitgliedschaft muss mindestens 10 Zeichen haben',
    es: 'El motivo de la baja debe tener al menos 10 caracteres',
  },
  reasonTooLong: {
    en: 'The reason is too long',
    pl: 'Powód jest za długi',
    de: 'Der Grund ist zu lang',
    es: 'El motivo es demasiado largo',
  },
  noneGranted: {
    en: 'At least one permission must be granted',
    pl: 'Trzeba nadać co najmniej jedno uprawnienie',
    de: 'Mindestens ein Recht muss vergeben werden',
    es: 'Hay que conceder al menos un permiso',
  },
  oneTeamEach: {
    en: 'You can belong to one team at a time',
    pl: 'Możesz należeć tylko do jednego zespołu naraz',
    de: 'Sie können jeweils nur einem Team angehören',
    es: 'Solo puedes pertenecer a un equipo a la vez',
  },
} satisfies TextList
