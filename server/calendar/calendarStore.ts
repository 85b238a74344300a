import type { Database } from 'better-sqlite3'
import type { CalendarEvent, CalendarEventDraft, CalendarFilter } from '@/contract/calendar'
import { isTooLong } from '@/contract/dates'
import { transaction } from '../lib/database'
import { LongList, turns } from '../lib/longList'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { inOwnTeam, type Membership } from '../teams/membership'
import { personIn, toCalendarPerson } from '../teams/person'
import type { TeamResources } from '../teams/teamResources'
import { eventDraft } from './calendarFields'
import type { CalendarParticipants } from './calendarParticipants'
import { everOccurs, occurrencesOf } from './recurrence'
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

const dayMs = 86_400_000
/** The greatest number of occurrences in a reply. A busy team has a tenth of this in a year. */
const mostOccurrences = 20_000

type Draft = Omit<CalendarEventDraft, 'timeZone'> & { timeZone?: string | null }
type Range = { from: number; to: number }

/** All-day events are stored as midnight UTC, so they repeat in UTC instead of their time zone. */
const withRepeatZone = <Event extends { allDay: unknown; timeZone?: string | null }>(
  event: Event,
) => ({
  ...event,
  timeZone: event.allDay ? 'UTC' : event.timeZone,
})

/**
 * An event with its occurrences in a range. A repeated event occurs many times, but only once if
 * the range is open at one end.
 */
function withOccurrences(row: Row, { from, to }: Range) {
  const event = toEvent(row)
  const since = row.allDay ? from - dayMs + 1 : from
  if (row.isRecurring && row.recurrenceRule && Number.isFinite(to - from))
    return {
      event,
      occurrences: occurrencesOf(withRepeatZone(row), since, to).map((dates) => ({
        ...event,
        ...dates,
      })),
    }
  const isIn = Date.parse(row.startDate) <= to && Date.parse(row.endDate ?? row.startDate) >= since
  return { event, occurrences: isIn ? [event] : [] }
}

/** Compares ISO dates with `<`, since `localeCompare` takes ten times as long. */
const byStart = (one: CalendarEvent, other: CalendarEvent) =>
  Number(one.startDate > other.startDate) - Number(one.startDate < other.startDate)

/** `otherwise`: the value for a missing or unreadable date. */
const toTime = (text: string | undefined, otherwise: number) => Date.parse(text ?? '') || otherwise

type Parts = { participants: CalendarParticipants; resources: TeamResources }

export type CalendarStore = ReturnType<typeof calendarStore>

export function calendarStore(
  database: Database,
  clock: () => Date,
  { participants, resources }: Parts,
) {
  const events = table(database, 'calendarEvent', columns)

  /** Sorted by start. Repeated events are always included, since they may occur in any range. */
  const idsOf = database
    .prepare<object, string>(
      `SELECT id FROM calendarEvent
       WHERE ${inOwnTeam} AND (@type IS NULL OR type = @type) AND (@status IS NULL OR status = @status)
         AND (isRecurring OR unixepoch(startDate) * 1000.0 <= @to
           AND unixepoch(coalesce(endDate, startDate)) * 1000.0 > @from - 2 * ${dayMs})
       ORDER BY startDate, id`,
    )
    .pluck()
  const rowsOf = database.prepare<object, Row>(
    `${mine} AND id IN (SELECT value FROM json_each(@ids)) ORDER BY startDate, id`,
  )

  /** Events of other teams are reported as missing. */
  function get(userId: string, id: string) {
    const row = database.prepare<object, Row>(`${mine} AND id = @id`).get({ userId, id })
    if (!row) throw new Refusal(404, sharedTexts.notInTeam)
    return toEvent(row)
  }

  /**
   * All events in a range. Computing the occurrences takes time, so other requests are answered in
   * between.
   */
  async function eventsIn(userId: string, { startDate, endDate, type, status }: CalendarFilter) {
    const range = { from: toTime(startDate, -Infinity), to: toTime(endDate, Infinity) }
    const ids = idsOf.all({ userId, type: type || null, status: status || null, ...range })
    const rows = new LongList(ids, (some) => rowsOf.all({ userId, ids: JSON.stringify(some) }))
    const takeTurns = turns()
    const found: ReturnType<typeof withOccurrences>[] = []
    let count = 0
    for (const row of rows) {
      const event = withOccurrences(row, range)
      count += event.occurrences.length
      if (count > mostOccurrences) throw new Refusal(400, texts.tooManyTimes)
      found.push(event)
      await takeTurns()
    }
    return found
  }

  function check(teamId: string, next: Draft, changes: Partial<Draft>) {
    const { startDate, endDate } = next
    // earlier releases accepted longer events: other fields of these can still be changed
    const isMoved = !!(changes.startDate ?? changes.endDate)
    const isRepeatChanged = isMoved || changes.isRecurring || changes.recurrenceRule
    if (endDate && endDate < startDate) throw new Refusal(400, texts.endBeforeStart)
    if (endDate && isMoved && isTooLong(startDate, endDate))
      throw new Refusal(400, sharedTexts.eventTooLong)
    if (
      next.isRecurring &&
      next.recurrenceRule &&
      isRepeatChanged &&
      !everOccurs(withRepeatZone(next))
    )
      throw new Refusal(400, texts.neverOccurs)
    if (changes.trackId && !resources.tracks(teamId).some(({ id }) => id === changes.trackId))
      throw new Refusal(400, texts.chooseTeamTrack)
  }

  return {
    get,

    /** Contains a repeated event once for each occurrence. */
    list: async (userId: string, filter: CalendarFilter) =>
      (await eventsIn(userId, filter)).flatMap(({ occurrences }) => occurrences).sort(byStart),

    /** Contains a repeated event once, with its recurrence rule. */
    planned: async (userId: string, filter: CalendarFilter) =>
      (await eventsIn(userId, filter)).flatMap(({ event, occurrences }) =>
        occurrences[0] ? [event] : [],
      ),

    add: ({ userId, teamId }: Membership, draft: CalendarEventDraft) =>
      transaction(database, () => {
        check(teamId, draft, draft)
        const now = clock().toISOString()
        const ours = { teamId, createdById: userId, createdAt: now, updatedAt: now }
        const id = events.insert(draft, ours)
        participants.inviteTeam(id, teamId, userId)
        return get(userId, id)
      }),

    change({ userId, teamId }: Membership, id: string, changes: Partial<CalendarEventDraft>) {
      const event = get(userId, id)
      // an unchanged track is not checked: it may have been archived since
      const isNewTrack = changes.trackId !== event.trackId
      const next = { ...event, ...changes }
      check(teamId, next, { ...changes, trackId: isNewTrack ? changes.trackId : null })
      events.update(id, changes, { updatedAt: clock().toISOString() })
      return get(userId, id)
    },

    remove: (id: string) => database.prepare('DELETE FROM calendarEvent WHERE id = ?').run(id),
  }
}
