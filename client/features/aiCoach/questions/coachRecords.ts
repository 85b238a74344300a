/*
 * Brings the API's lists of motorcycles, setups, tracks, tires, sessions and events into one
 * record shape, so that a picker can treat them alike. A table holds a loader for each category,
 * and a category without one neither needs a record nor sends a request. The label hook then turns
 * a loaded record into one line of text.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { accepted, call, dataOf } from '@/client/api/call'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useSessionTypeName } from '@/client/features/sessions/useSessionTypeName'
import { labelledTire } from '@/client/features/tires/tireText'
import { formatDay, formatDateTime } from '@/client/ui/formats/calendarDay'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { SessionType } from '@/contract/sessions'

/** An entry of the record picker. */
export type CoachRecord = {
  id: string
  name: string
  /** If set, corners of this track can be selected. */
  trackId?: string
  /** A timestamp for sessions, a calendar day for events. */
  date?: string | null
  note?: string | null
  sessionType?: SessionType
}

const failed = 'Failed to load data'

/**
 * Progress and training have no loader; needsRecord relies on their keys being absent.
 */
const lists: Partial<Record<AiCoachCategory, () => Promise<CoachRecord[]>>> = {
  // The production year becomes the note only if there is no nickname.
  motorcycle: async () =>
    dataOf(await call('GET /motorcycles', { query: {} }), failed).map((motorcycle) => ({
      id: motorcycle.id,
      name: motorcycleName(motorcycle),
      note: motorcycle.nickname ? null : motorcycle.productionYear?.toString(),
    })),
  // Entries are passed on unmapped, so the response itself has to fit CoachRecord.
  setup: async () => accepted(await call('GET /setups', { query: {} }), failed),
  track: async () =>
    dataOf(await call('GET /tracks', { query: {} }), failed).map(({ id, name }) => ({
      id,
      name,
      trackId: id,
    })),
  tire: async () =>
    dataOf(await call('GET /tires', { query: {} }), failed).map((tire) => ({
      id: tire.id,
      name: labelledTire(tire),
    })),
  session: async () =>
    dataOf(await call('GET /sessions', { query: {} }), failed).map((session) => ({
      id: session.id,
      name: session.track.name,
      trackId: session.trackId,
      date: session.date,
      sessionType: session.type,
    })),
  // The date is cut to 10 characters because the label tells days from timestamps by length. The
  // organizer is a note only when the track supplies the name, otherwise it would appear twice.
  event: async () =>
    dataOf(await call('GET /events', { query: {} }), failed).map((event) => ({
      id: event.id,
      name: event.track?.name ?? event.organizer ?? 'Event',
      date: event.startDate?.slice(0, 10),
      note: event.track ? event.organizer : null,
    })),
}

export const needsRecord = (category: AiCoachCategory) => category in lists

export const useCoachRecords = (category: AiCoachCategory) =>
  useQuery({
    queryKey: ['ai-coach-entities', category],
    queryFn: () => lists[category]?.() ?? [],
    enabled: needsRecord(category),
  })

/** "Brno - 14 Jun 2026, 10:20 (Practice)". */
export function useRecordLabel() {
  const { i18n } = useTranslation()
  const typeName = useSessionTypeName()
  return ({ name, date, note, sessionType }: CoachRecord) => {
    // "2026-06-14" has 10 characters and is formatted as a day; anything longer is formatted with
    // its time.
    const day =
      date &&
      (date.length > 10 ? formatDateTime(date, i18n.language) : formatDay(date, i18n.language))
    // A session type takes precedence over a note.
    const more = sessionType ? typeName(sessionType) : note
    // Filtering drops an absent note, so no trailing space or empty brackets remain.
    return [day ? `${name} - ${day}` : name, more && `(${more})`].filter(Boolean).join(' ')
  }
}
