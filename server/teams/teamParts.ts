/*
 * Builds the stores for teams, tasks and calendar over one database and one clock, and returns
 * them as a single object. Stores that depend on others receive them as arguments, so the order of
 * construction matters: memberships come first, then tasks, then the member store that needs both
 * tasks and participants.
 */
import type { Database } from 'better-sqlite3'
import { calendarParticipants } from '../calendar/calendarParticipants'
import { calendarStore } from '../calendar/calendarStore'
import type { InvitationMails } from '../mail/invitationMails'
import { attachmentStore } from '../tasks/attachmentStore'
import { taskStore } from '../tasks/taskStore'
import { memberStore } from './memberStore'
import { memberships } from './membership'
import { noteStore } from './noteStore'
import { teamInvitationStore } from './teamInvitationStore'
import { teamResources } from './teamResources'
import { teamStore } from './teamStore'

type Options = {
  /** Storage quota in megabytes for the attachments of one user. */
  fileLimit: number
  mailInvitation: InvitationMails
}

/** The stores behind teams, their tasks and their calendar. */
export function teamParts(
  database: Database,
  clock: () => Date,
  { fileLimit, mailInvitation }: Options,
) {
  // This is the lookup of memberships, returned as `memberships`; the store returned as `members`
  // is `people` below.
  const members = memberships(database)
  const resources = teamResources(database)
  const participants = calendarParticipants(database, clock)
  const tasks = taskStore(database, clock, members)
  // The same `tasks` and `participants` are returned below, so the member store and the callers
  // work with the same instances.
  const people = memberStore(database, clock, { tasks, participants })
  return {
    clock,
    memberships: members,
    resources,
    participants,
    tasks,
    members: people,
    teams: teamStore(database, clock),
    invitations: teamInvitationStore(database, clock, {
      memberships: members,
      members: people,
      mailInvitation,
    }),
    attachments: attachmentStore(database, clock, fileLimit),
    taskNotes: noteStore(database, clock, { table: 'taskNote', about: 'taskId' }),
    calendar: calendarStore(database, clock, { participants, resources }),
    calendarNotes: noteStore(database, clock, { table: 'calendarNote', about: 'eventId' }),
  }
}
