import { z } from 'zod'
import {
  type CalendarApi,
  calendarEventStatuses,
  calendarEventTypes,
  type CalendarFilter,
} from '@/contract/calendar'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { asFile } from '../tasks/attachmentRoutes'
import { demand, type Memberships } from '../teams/membership'
import { calendarFile } from './calendarFile'
import type { CalendarStore } from './calendarStore'
import { isRule } from './recurrence'

const type = z.enum(calendarEventTypes, 'Event type is required')
const status = z.enum(calendarEventStatuses)

const moment = z.iso
  .datetime({ offset: true, error: 'Start date is required' })
  .refine((text) => /^(19|20|21)/.test(text), 'This date is too far away')
  .transform((text) => new Date(text).toISOString())

const isTimeZone = (name: string) => {
  try {
    return !!new Intl.DateTimeFormat('en', { timeZone: name })
  } catch {
    return false
  }
}

const draft = z.object({
  title: z
    .string('Event title is required')
    .trim()
    .min(3, 'Title must be at least 3 characters')
    .max(200, 'Title cannot exceed 200 characters'),
  description: z.string().trim().max(5000, 'The description is too long').nullish(),
  type,
  status,
  startDate: moment,
  endDate: moment.nullish(),
  allDay: z.boolean(),
  trackId: z.string().nullish(),
  customLocation: z.string().trim().max(200, 'The location is too long').nullish(),
  color: z
    .string()
    .regex(/^#[0-9a-f]{6}$/i, 'Invalid color format (must be hex color like #FF0000)')
    .nullish(),
  isRecurring: z.boolean(),
  recurrenceRule: z
    .string()
    .trim()
    .max(500)
    .refine(isRule, 'This recurrence rule is not understood. Try FREQ=WEEKLY;BYDAY=MO')
    .nullish(),
  timeZone: z.string().refine(isTimeZone, 'This time zone is not known').optional(),
})

const readFilter = (query: { [Name in keyof CalendarFilter]?: string }): CalendarFilter => ({
  ...query,
  type: type.safeParse(query.type).data,
  status: status.safeParse(query.status).data,
})

type Stores = { memberships: Memberships; calendar: CalendarStore }

export function calendarRoutes({ memberships, calendar }: Stores): Handlers<CalendarApi> {
  /** Somebody without a team has no events. */
  function read(userId: string, query: { [Name in keyof CalendarFilter]?: string }) {
    if (query.teamId) memberships.in(userId, query.teamId)
    return calendar.list(userId, readFilter(query))
  }
  function planner(userId: string, eventId: string) {
    calendar.get(userId, eventId)
    const member = memberships.of(userId)!
    demand(member, 'canManageCalendar')
    return member
  }

  return {
    'GET /calendar/events': {
      run: ({ user, query }) => ({ success: true, events: read(user.id, query) }),
    },
    'POST /calendar/events': {
      body: draft.extend({ teamId: z.string() }),
      run({ user, body }) {
        const member = memberships.in(user.id, body.teamId)
        demand(member, 'canManageCalendar')
        if (body.isRecurring && !body.recurrenceRule)
          throw new Refusal(400, 'Say how the event repeats, like FREQ=WEEKLY;BYDAY=MO')
        return { success: true, event: calendar.add(member, body) }
      },
    },
    'GET /calendar/events/:id': {
      run: ({ user, params }) => ({ success: true, event: calendar.get(user.id, params.id) }),
    },
    'PUT /calendar/events/:id': {
      body: draft.partial(),
      run: ({ user, params, body }) => ({
        success: true,
        event: calendar.change(planner(user.id, params.id), params.id, body),
      }),
    },
    'DELETE /calendar/events/:id': {
      run({ user, params }) {
        planner(user.id, params.id)
        calendar.remove(params.id)
        return { success: true }
      },
    },
    'GET /calendar/export': {
      run({ user, query }) {
        // what repeats stands there once, with its rule
        const ids = new Set(read(user.id, query).map(({ id }) => id))
        const events = [...ids].map((id) => calendar.get(user.id, id))
        return asFile(calendarFile(events), 'text/calendar', 'team-calendar.ics')
      },
    },
  }
}
