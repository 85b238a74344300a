/*
 * Holds the wording for answers about a team's tasks, calendar and members, in English, Polish,
 * German and Spanish. Nothing is computed here: the sentences are templates whose placeholders in
 * braces are filled elsewhere. Short pieces, such as a task with its day, are made to be set into
 * longer sentences. The names of roles and priorities are keyed by the contract's own values, so
 * that a stored value leads straight to its word.
 */
import type { TaskPriority } from '@/contract/tasks'
import type { TeamRole } from '@/contract/teams'
import type { Texts } from '../../lib/language'

/**
 * Entries without a full stop, such as `due`, `undated` and `from`, are pieces to be put into
 * another sentence or a list; `undated` is `due` for a task without a day. Translators may move a
 * placeholder but must keep its name, including the part after the colon in {count:task}, which
 * the plain {count} of `members` lacks. `nothingPlanned` has "two months" written into it, so it
 * holds only while the calendar is searched that far ahead.
 */
export const teamTexts = {
  tasks: {
    en: '{count:task} for your team: {tasks}.',
    pl: '{count:task} dla zespołu: {tasks}.',
    de: '{count:task} fürs Team: {tasks}.',
    es: '{count:task} para el equipo: {tasks}.',
  },
  noTasks: {
    en: 'Your team has no open task for you.',
    pl: 'Zespół nie ma dla Ciebie otwartych zadań.',
    de: 'Dein Team hat keine offene Aufgabe für dich.',
    es: 'Tu equipo no tiene ninguna tarea pendiente para ti.',
  },
  due: {
    en: '“{title}” by {day}',
    pl: '„{title}” do {day}',
    de: '„{title}“ bis {day}',
    es: '«{title}» hasta el {day}',
  },
  undated: { en: '“{title}”', pl: '„{title}”', de: '„{title}“', es: '«{title}»' },
  from: {
    en: '“{title}”: from {person}, {priority}',
    pl: '„{title}”: od {person}, {priority}',
    de: '„{title}“: von {person}, {priority}',
    es: '«{title}»: de {person}, {priority}',
  },
  mostUrgent: {
    en: 'The most urgent task for your team: {task} ({priority}).',
    pl: 'Najpilniejsze zadanie dla zespołu: {task} ({priority}).',
    de: 'Die dringendste Aufgabe für dein Team: {task} ({priority}).',
    es: 'La tarea más urgente para tu equipo: {task} ({priority}).',
  },
  noneOf: {
    en: '{person} has no open task.',
    pl: '{person}: brak otwartych zadań.',
    de: '{person} hat keine offene Aufgabe.',
    es: '{person} no tiene ninguna tarea pendiente.',
  },
  of: {
    en: '{person} does {task}.',
    pl: '{person} robi {task}.',
    de: '{person} macht {task}.',
    es: '{person} hace {task}.',
  },
  done: {
    en: 'Done: “{title}”, {day}',
    pl: 'Zrobione: „{title}”, {day}',
    de: 'Erledigt: „{title}“, {day}',
    es: 'Hecho: «{title}», {day}',
  },
  planned: {
    en: '“{title}”: {day}',
    pl: '„{title}”: {day}',
    de: '„{title}“: {day}',
    es: '«{title}»: {day}',
  },
  nothingPlanned: {
    en: 'Nothing is in the calendar of your team in the next two months.',
    pl: 'W kalendarzu zespołu nie ma nic na najbliższe dwa miesiące.',
    de: 'Im Kalender deines Teams steht in den nächsten zwei Monaten nichts.',
    es: 'No hay nada en el calendario de tu equipo en los próximos dos meses.',
  },
  members: {
    en: 'In your team ({count}): {names}.',
    pl: 'W Twoim zespole ({count}): {names}.',
    de: 'In deinem Team ({count}): {names}.',
    es: 'En tu equipo ({count}): {names}.',
  },
  noSuchRole: {
    en: 'Nobody has that role.',
    pl: 'Nikt nie ma tej roli.',
    de: 'Diese Rolle hat niemand.',
    es: 'Nadie tiene ese papel.',
  },
  noTeam: {
    en: 'You are in no team.',
    pl: 'Nie należysz do żadnego zespołu.',
    de: 'Du bist in keinem Team.',
    es: 'No estás en ningún equipo.',
  },
} satisfies Record<string, Texts>

/**
 * The Record type demands an entry for each role in the contract: a role added there fails to
 * compile here until it has a name. The words have no article and are in lower case, except in
 * German, where nouns take a capital, so that they fit inside a sentence.
 */
export const roleTexts: Record<TeamRole, Texts> = {
  OWNER: { en: 'owner', pl: 'właściciel', de: 'Inhaber', es: 'propietario' },
  MANAGER: { en: 'manager', pl: 'menedżer', de: 'Manager', es: 'jefe de equipo' },
  RIDER: { en: 'rider', pl: 'zawodnik', de: 'Fahrer', es: 'piloto' },
  MECHANIC: { en: 'mechanic', pl: 'mechanik', de: 'Mechaniker', es: 'mecánico' },
  ADMIN: { en: 'admin', pl: 'administrator', de: 'Admin', es: 'administrador' },
  OBSERVER: { en: 'observer', pl: 'obserwator', de: 'Beobachter', es: 'observador' },
}

/**
 * Complete over TaskPriority in the same way. The words are in lower case because {priority}
 * stands in mid-sentence: HIGH turns `from` into "“{title}”: from {person}, important". LOW is
 * worded as "not urgent", so it must read well next to URGENT, "urgent".
 */
export const priorityTexts: Record<TaskPriority, Texts> = {
  LOW: { en: 'not urgent', pl: 'niepilne', de: 'nicht eilig', es: 'sin prisa' },
  MEDIUM: { en: 'normal', pl: 'zwykłe', de: 'normal', es: 'normal' },
  HIGH: { en: 'important', pl: 'ważne', de: 'wichtig', es: 'importante' },
  URGENT: { en: 'urgent', pl: 'pilne', de: 'dringend', es: 'urgente' },
}
