import type { CalendarPerson } from '@/contract/calendar'
import { deletedUser } from '../messages/participants'

const gone = `json_object('id', '', 'name', '${deletedUser.name}', 'email', '${deletedUser.email}')`

/** Guests have none. */
export const addressOf = (user: string) => `iif(${user}.isGuest, '', ${user}.email)`

/** SQL for whoever a column names, as JSON of a `UserSummary`; one whose account is gone included. */
export const personIn = (column: string) => `coalesce((
  SELECT json_object('id', id, 'name', name, 'email', ${addressOf('user')})
  FROM user WHERE id = ${column}), ${gone})`

/** The calendar names people by two names, of which accounts have one: its first word, and the rest. */
export function toCalendarPerson({ name, email }: { name: string; email: string }): CalendarPerson {
  const [firstName = '', ...rest] = name.trim().split(/\s+/)
  return { firstName, lastName: rest.join(' '), email }
}
