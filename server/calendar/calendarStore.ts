import type { Database } from 'better-sqlite3'
import type { CalendarEvent, CalendarEventDraft, CalendarFilter } from '@/contract/calendar'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { inOwnTeam, type Membership } from '../teams/membership'
import { personIn, toCalendarPerson } from '../teams/person'
import type { TeamResources } from '../teams/teamResources'
import { eventDraft } from './calendarFields'
import type { CalendarParticipants } from './calendarParticipants'
import { occurrencesOf } from './recurrence'
import { texts } from './texts'

type Row = Omit<CalendarEvent, 'allDay' | 'isRecurring' | 'track' | 'createdBy'> & {
  allDay: number
  isRecurring: number
  track: string | null
  createdBy: string
}

const columns = eventDraft.keyof().options

const mine = `
  SELECT id, ${columns.join()}, createdAt, updatedAt,
    (SELECT json_object('name', name, 'location', location) FROM track WHERE id = trackId) AS track,
    ${personIn('createdById')} AS createdBy
  FROM calendarEvent WHERE ${inOwnTeam}`

const toEvent = ({ track, createdBy, ...row }: Row): CalendarEvent => ({
  ...row,
  allDay: !!row.allDay,
  isRecurring: !!row.isRecurring,
  track: track === null ? null : JSON.parse(track),
  createdBy: toCalendarPerson(JSON.parse(createdBy)),
})

const day = 86_400_000

/** A range without an end has none. */
const toMoment = (text: string | undefined, otherwise: number) =>
  Date.parse(text ?? '') || otherwise

type Parts = { participants: CalendarParticipants; resources: TeamResources }

export type CalendarStore = ReturnType<typeof calendarStore>

export function calendarStore(
  database: Database,
  clock: () => Date,
  { participants, resources }: Parts,
) {
  const events = table(database, 'calendarEvent', columns)

  /** To people of other teams it does not exist. */
  function get(userId: string, id: string) {
    const row = database.prepare<object, Row>(`${mine} AND id = @id`).get({ userId, id })
    if (!row) throw new Refusal(404, sharedTexts.notInTeam)
    return toEvent(row)
  }

  function check(teamId: string, { trackId, ...next }: Partial<CalendarEventDraft>) {
    if (next.endDate && next.startDate && next.endDate < next.startDate)
      throw new Refusal(400, texts.endBeforeStart)
    if (trackId && !resources.tracks(teamId).some(({ id }) => id === trackId))
      throw new Refusal(400, texts.chooseTeamTrack)
  }

  return {
    get,

    list(userId: string, { startDate, endDate, type, status }: CalendarFilter) {
      const from = toMoment(startDate, -Infinity)
      const to = toMoment(endDate, Infinity)
      const hasRange = Number.isFinite(from) && Number.isFinite(to)
      const filter = { userId, type: type || null, status: status || null }
      return database
        .prepare<object, Row>(
          `${mine} AND (@type IS NULL OR type = @type) AND (@status IS NULL OR status = @status)
           ORDER BY startDate, id`,
        )
        .all(filter)
        .flatMap((row) => {
          // a whole day is kept as its midnight in Greenwich, wherever it was planned
          const [since, timeZone] = row.allDay ? [from - day + 1, 'UTC'] : [from, row.timeZone]
          if (row.isRecurring && row.recurrenceRule && hasRange)
            return occurrencesOf({ ...row, timeZone }, since, to).map((time) =>
              toEvent({ ...row, ...time }),
            )
          const isIn =
            Date.parse(row.startDate) <= to && Date.parse(row.endDate ?? row.startDate) >= since
          return isIn ? [toEvent(row)] : []
        })
        .sort((one, other) => one.startDate.localeCompare(other.startDate))
    },

    add: ({ userId, teamId }: Membership, draft: CalendarEventDraft) =>
      transaction(database, () => {
        check(teamId, draft)
        const now = clock().toISOString()
        const ours = { teamId, createdById: userId, createdAt: now, updatedAt: now }
        const id = events.insert(draft, ours)
        participants.inviteTeam(id, teamId, userId)
        return get(userId, id)
      }),

    change({ userId, teamId }: Membership, id: string, changes: Partial<CalendarEventDraft>) {
      const { startDate, endDate, trackId } = get(userId, id)
      // a track that was put away since stays with its event
      const isNewTrack = changes.trackId !== trackId
      check(teamId, {
        startDate,
        endDate,
        ...changes,
        trackId: isNewTrack ? changes.trackId : null,
      })
      events.update(id, changes, { updatedAt: clock().toISOString() })
      return get(userId, id)
    },

    remove: (id: string) => database.prepare('DELETE FROM calendarEvent WHERE id = ?').run(id),
  }
}
