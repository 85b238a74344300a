/*
 * Keeps who is invited to an event and what they answered, one row for each participant. Rows are
 * made when an event is added, when a member joins the team or when a single user is added;
 * answers then update them. Guest riders are kept out of the list and of invitations to a whole
 * team, and are refused when added one by one.
 */
import type { Database } from 'better-sqlite3'
import type { EventParticipant, EventParticipantsApi, RsvpStatus } from '@/contract/calendar'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { personIn, toCalendarPerson } from '../teams/person'
import { answer, participant } from './calendarFields'
import { texts } from './texts'

/**
 * A row as SQLite returns it: `isRequired` is a number, and `person` is JSON text built by the
 * query.
 */
type Row = {
  id: string
  userId: string
  person: string
  status: RsvpStatus
  isRequired: number
  role: string | null
  respondedAt: string | null
  note: string | null
}

/**
 * Empty optional values are left out of the reply instead of being sent as null: spreading null or
 * an empty text adds no field.
 */
const toParticipant = ({ person, isRequired, role, respondedAt, note, ...row }: Row) => ({
  ...row,
  user: toCalendarPerson(JSON.parse(person)),
  isRequired: !!isRequired,
  ...(role && { role }),
  ...(respondedAt && { respondedAt }),
  ...(note && { note }),
})

/** SQL condition. Guest riders have no account, so they would stay "invited" forever. */
const canAnswer = 'userId NOT IN (SELECT id FROM user WHERE isGuest)'

/**
 * The names come from both schemas, and serve the SELECT in `list` as well as the writes through
 * `rows`.
 */
const columns = participant.extend(answer.shape).keyof().options

type Answer = EventParticipantsApi['PUT /calendar/events/:id/participants/:userId']['body']

export type CalendarParticipants = ReturnType<typeof calendarParticipants>

/** The participants of team events. Callers must check first whether the user may see the event. */
export function calendarParticipants(database: Database, clock: () => Date) {
  const rows = table(database, 'calendarParticipant', columns)

  function find(eventId: string, userId: string) {
    const id = database
      .prepare<[string, string], string>(
        'SELECT id FROM calendarParticipant WHERE eventId = ? AND userId = ?',
      )
      .pluck()
      .get(eventId, userId)
    // Answering and removing both pass here, so either is refused with 404 if the user does not
    // take part in the event.
    if (!id) throw new Refusal(404, texts.participantNotFound)
    return id
  }

  return {
    list: (eventId: string): EventParticipant[] =>
      database
        .prepare<[string], Row>(
          `SELECT id, ${columns.join()}, respondedAt,
             ${personIn('userId')} AS person
           FROM calendarParticipant WHERE eventId = ? AND ${canAnswer} ORDER BY rowid`,
        )
        .all(eventId)
        .map(toParticipant),

    /** The creator of an event attends it; all other members are invited. */
    inviteTeam(eventId: string, teamId: string, creatorId: string) {
      // Former members are skipped. The order matters, because `list` sorts by `rowid`:
      // participants appear in the order in which they joined the team.
      const members = database
        .prepare<[string], string>(
          `SELECT userId FROM teamMember
           WHERE teamId = ? AND terminatedAt IS NULL AND ${canAnswer} ORDER BY joinedAt, rowid`,
        )
        .pluck()
        .all(teamId)
      for (const userId of members)
        rows.insert(
          { userId },
          userId === creatorId
            ? { eventId, status: 'ATTENDING', respondedAt: clock().toISOString() }
            : { eventId, status: 'INVITED' },
        )
    },

    /** Invites a new member to all future events of the team. */
    inviteMember(teamId: string, userId: string) {
      // An event without an end counts by its start, and one that is still running counts as
      // future. Repeated events are taken whatever their dates. The dates are compared as text,
      // which works because both sides are ISO dates in UTC with the same number of digits.
      const events = database
        .prepare<[string, string], string>(
          `SELECT id FROM calendarEvent
           WHERE teamId = ? AND (isRecurring OR coalesce(endDate, startDate) > ?)`,
        )
        .pluck()
        .all(teamId, clock().toISOString())
      for (const eventId of events) rows.insert({ userId }, { eventId, status: 'INVITED' })
    },

    add(eventId: string, draft: { userId: string; isRequired?: boolean; role?: string }) {
      // Guests are refused before the search for a double entry, so they get 400 even if a row
      // exists.
      if (database.prepare('SELECT 1 FROM user WHERE id = ? AND isGuest').get(draft.userId))
        throw new Refusal(400, texts.guestsCannotAnswer)
      const isParticipant = database
        .prepare('SELECT 1 FROM calendarParticipant WHERE eventId = ? AND userId = ?')
        .get(eventId, draft.userId)
      // A second row for the same user would make `find` ambiguous, as it takes the first match.
      if (isParticipant) throw new Refusal(409, texts.takesPartAlready)
      rows.insert(draft, { eventId, status: 'INVITED' })
    },

    answer(eventId: string, userId: string, sent: Answer) {
      // `find` runs before the update, so nothing is written for users who are not invited. Each
      // new answer renews `respondedAt`.
      rows.update(find(eventId, userId), sent, { respondedAt: clock().toISOString() })
    },

    remove(eventId: string, userId: string) {
      database.prepare('DELETE FROM calendarParticipant WHERE id = ?').run(find(eventId, userId))
    },

    /** Removes a former member from all events of the team. */
    removeMember: (teamId: string, userId: string) =>
      database
        .prepare(
          `DELETE FROM calendarParticipant
           WHERE userId = ? AND eventId IN (SELECT id FROM calendarEvent WHERE teamId = ?)`,
        )
        .run(userId, teamId),
  }
}
