import type { Database } from 'better-sqlite3'
import { isDeepStrictEqual } from 'node:util'
import { clockText } from '@/contract/clockText'
import type {
  Event,
  EventDraft,
  EventFilter,
  EventStats,
  EventTrackStats,
  NewEvent,
} from '@/contract/events'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { LongList } from '../lib/longList'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { isOfEvent } from '../sessions/eventOfSession'
import { bestLap, lapCount } from '../sessions/countLaps'
import type { TrackStore } from '../tracks/trackStore'
import { checkEventDates, dayOf, storedRange } from './eventDates'
import { eventDraft, newEvent } from './eventFields'
import { texts } from './texts'

type Row = Omit<Event<string>, 'track' | 'startDate'> & { startDate: string; track: string }

const events = `
  SELECT event.id, ${eventDraft.keyof().options.join()},
    (SELECT json_object('id', id, 'name', name, 'location', location, 'country', country,
        'latitude', latitude, 'longitude', longitude, 'length', length)
      FROM track WHERE track.id = trackId) AS track
  FROM event WHERE ${inSight('events')}`

/** SQL for the statistics of sessions. Tracks without a length add no kilometres. */
const figures = (sessions: string) => `
  SELECT count(*) AS sessions, min(best) AS best, coalesce(sum(laps), 0) AS laps,
    coalesce(sum(laps * length), 0) / 1000.0 AS kilometres
  FROM (SELECT ${lapCount} AS laps, ${bestLap} AS best, track.length
    FROM session JOIN track ON track.id = session.trackId
    WHERE ${inSight('sessions')} AND ${sessions})`

type Figures = { sessions: number; best: number | null; laps: number; kilometres: number }

const toEvent = ({ track, ...row }: Row) => ({ ...row, track: JSON.parse(track) })

const isSame = (one: string | null | undefined, other: string | null | undefined) =>
  (one ?? '').trim().toLowerCase() === (other ?? '').trim().toLowerCase()

export type EventStore = ReturnType<typeof eventStore>

export function eventStore(database: Database, tracks: TrackStore, clock: () => Date) {
  const rows = table(database, 'event', newEvent.keyof().exclude(['officialTrackData']).options)
  const detachSessions = database.prepare('UPDATE session SET eventId = NULL WHERE eventId = ?')
  const trackOf = database.prepare(
    `SELECT 1 FROM track WHERE id = @trackId AND ${inSight('tracks')}`,
  )

  const read = (owner: Owner, more: string, values = {}) =>
    database
      .prepare<object, Row>(`${events} AND ${more} ORDER BY startDate, createdAt, event.rowid`)
      .all({ ...values, ...scope(owner) })
      .map(toEvent)

  const idsOf = database
    .prepare<object, string>(
      `SELECT id FROM event
       WHERE ${inSight('events')} AND (@status IS NULL OR status = @status)
         AND (@date IS NULL OR @date BETWEEN substr(startDate, 1, 10)
           AND substr(coalesce(endDate, startDate), 1, 10))
         AND coalesce(endDate, startDate) >= @from AND startDate <= @to
       ORDER BY startDate, createdAt, rowid LIMIT @most`,
    )
    .pluck()

  /** Sorted by date, the earliest first. `most`: the greatest number of events, or -1 for all. */
  function longList(owner: Owner, { status, date, ...range }: EventFilter, most = -1) {
    const filter = { status: status ?? null, date: date ?? null, ...storedRange(range), most }
    const ids = idsOf.all({ ...filter, ...scope(owner) })
    return new LongList(ids, (some) =>
      read(owner, 'event.id IN (SELECT value FROM json_each(@ids))', { ids: JSON.stringify(some) }),
    )
  }

  function get(owner: Owner, id: string) {
    const [event] = read(owner, 'event.id = @id', { id })
    if (!event) throw new Refusal(404, sharedTexts.eventNotFound)
    return event
  }

  function checkTrack(owner: Owner, trackId: string | undefined) {
    if (trackId !== undefined && !trackOf.get({ ...scope(owner), trackId }))
      throw new Refusal(400, texts.selectTrack)
  }

  function checkUnique(owner: Owner, { trackId, startDate, organizer }: Partial<EventDraft>) {
    const sameDay = read(owner, 'trackId = @trackId AND substr(startDate, 1, 10) = @day', {
      trackId,
      day: dayOf(startDate),
    })
    if (sameDay.some((event) => isSame(event.organizer, organizer)))
      throw new Refusal(409, texts.duplicateEvent)
  }

  const figuresOf = (owner: Owner, sessions: string, values: object) =>
    database.prepare<object, Figures>(figures(sessions)).get({ ...values, ...scope(owner) })!

  /** Counts the corners with notes. A corner that only has a name does not count. */
  const notedCorners = ({ id }: Owner, trackId: string) =>
    database
      .prepare<[string, string], number>(
        `SELECT count(*) FROM cornerNote WHERE ownerId = ? AND trackId = ?
           AND '' < concat(notes, brakeMarker, cornerEntry, apex, cornerExit)`,
      )
      .pluck()
      .get(id, trackId)!

  return {
    get,

    longList,
    list: (owner: Owner, filter: EventFilter, most?: number) => [...longList(owner, filter, most)],

    /** Also copies the official track if the rider does not have it yet. */
    add: (owner: Owner, { officialTrackData, ...draft }: NewEvent) =>
      transaction(database, () => {
        const trackId = officialTrackData
          ? tracks.addOfficial(owner, officialTrackData).id
          : (draft.trackId ?? '')
        checkTrack(owner, trackId)
        checkEventDates(draft)
        checkUnique(owner, { ...draft, trackId })
        const now = clock().toISOString()
        const id = rows.insert(
          { status: 'interested', ...draft, trackId },
          { ownerId: owner.id, createdAt: now, updatedAt: now },
        )
        return get(owner, id)
      }),

    /** An event with a new track or date loses the sessions that were assigned to it. */
    change: (owner: Owner, id: string, changes: Partial<EventDraft>) =>
      transaction(database, () => {
        const event = get(owner, id)
        // earlier releases accepted longer events: other fields of these can still be changed
        if (changes.startDate ?? changes.endDate) checkEventDates({ ...event, ...changes })
        checkTrack(owner, changes.trackId)
        rows.update(id, changes, { updatedAt: clock().toISOString() })
        const { trackId, startDate, endDate } = get(owner, id)
        if (
          !isDeepStrictEqual(
            [trackId, startDate, endDate],
            [event.trackId, event.startDate, event.endDate],
          )
        )
          detachSessions.run(id)
        return get(owner, id)
      }),

    /** The sessions of the event are kept. */
    remove: (owner: Owner, id: string) =>
      transaction(database, () => {
        get(owner, id)
        detachSessions.run(id)
        database.prepare('DELETE FROM event WHERE id = ?').run(id)
      }),

    stats(owner: Owner, id: string): EventStats {
      get(owner, id)
      const { sessions, best, laps, kilometres } = figuresOf(owner, isOfEvent, { eventId: id })
      return {
        sessionCount: sessions,
        totalLaps: laps,
        bestLapTime: best,
        bestLapFormatted: best === null ? null : clockText(best),
        totalDistance: kilometres,
      }
    },

    notedCorners,

    trackStats(owner: Owner, id: string): EventTrackStats {
      const { trackId } = get(owner, id)
      const { sessions, best, laps } = figuresOf(owner, 'trackId = @trackId', { trackId })
      return {
        personalBestAtTrack: best,
        totalSessionsAtTrack: sessions,
        totalLapsAtTrack: laps,
        cornerNotesCount: notedCorners(owner, trackId),
      }
    },
  }
}
