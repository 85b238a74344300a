/*
 * Answers requests for calendar events and their export. Reading takes a place in the team, while
 * adding, changing and deleting also demand `canManageCalendar`. The handlers settle these rights
 * first and leave dates, tracks and occurrences to the store. List and export share the same
 * filter, but the export gets a repeated event once, with its rule.
 */
import { Readable } from 'node:stream'
import type { CalendarApi, CalendarFilter } from '@/contract/calendar'
import { givenId } from '../lib/givenId'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { fileReply } from '../lib/fileReply'
import { demand, type Memberships } from '../teams/membership'
import { eventDraft, status, type } from './calendarFields'
import type { CalendarStore } from './calendarStore'
import { iCalendarFile } from './iCalendarFile'
import { texts } from './texts'

/**
 * An unknown type or status becomes undefined instead of an error, and the store then does not
 * filter by it.
 */
const readFilter = (query: { [Name in keyof CalendarFilter]?: string }): CalendarFilter => ({
  ...query,
  type: type.safeParse(query.type).data,
  status: status.safeParse(query.status).data,
})

type Stores = { memberships: Memberships; calendar: CalendarStore }

export function calendarRoutes({ memberships, calendar }: Stores): Handlers<CalendarApi> {
  /**
   * Refuses the team of other users. Without `teamId` the events are those of the user's own team.
   */
  function filterFor(userId: string, query: { [Name in keyof CalendarFilter]?: string }) {
    // Called only for its refusal: the store finds the events by the user, not by this id.
    if (query.teamId) memberships.in(userId, query.teamId)
    return readFilter(query)
  }
  function managerOf(userId: string, eventId: string) {
    // This comes before the right is demanded, so an event of another team is reported as missing
    // and not as forbidden. It also means that the user has a team, which the `!` below relies on.
    calendar.get(userId, eventId)
    const member = memberships.of(userId)!
    demand(member, 'canManageCalendar')
    return member
  }

  return {
    'GET /calendar/events': {
      run: async ({ user, query }) => ({
        success: true,
        events: await calendar.list(user.id, filterFor(user.id, query)),
      }),
    },
    'POST /calendar/events': {
      body: eventDraft.extend({ teamId: givenId }),
      run({ user, body }) {
        const member = memberships.in(user.id, body.teamId)
        demand(member, 'canManageCalendar')
        // The schema checks each field alone, so it accepts a repeated event without a rule.
        if (body.isRecurring && !body.recurrenceRule) throw new Refusal(400, texts.sayHowRepeated)
        return { success: true, event: calendar.add(member, body) }
      },
    },
    'GET /calendar/events/:id': {
      run: ({ user, params }) => ({ success: true, event: calendar.get(user.id, params.id) }),
    },
    'PUT /calendar/events/:id': {
      body: eventDraft.partial(),
      // `managerOf` is evaluated before `change` is called, so a user without the right is refused
      // before the changes are looked at.
      run: ({ user, params, body }) => ({
        success: true,
        event: calendar.change(managerOf(user.id, params.id), params.id, body),
      }),
    },
    'DELETE /calendar/events/:id': {
      run({ user, params }) {
        managerOf(user.id, params.id)
        calendar.remove(params.id)
        return { success: true }
      },
    },
    'GET /calendar/export': {
      async run({ user, query }) {
        // The events are awaited before the reply begins, so too many occurrences can still be
        // refused with a 400. After that the file is streamed part by part.
        const events = await calendar.planned(user.id, filterFor(user.id, query))
        // Node and the DOM each have their own type of this name
        const file = Readable.toWeb(Readable.from(iCalendarFile(events))) as ReadableStream
        return fileReply(file, 'text/calendar', 'team-calendar.ics')
      },
    },
  }
}
