import type { CalendarPerson } from '@/contract/calendar'
import { deletedUser } from '../messages/participants'

const gone = `json_object('id', '', 'name', '${deletedUser.name}', 'email', '${deletedUser.email}')`

/** Guests have no email address. */
export const addressOf = (user: string) => `iif(${user}.isGuest, '', ${user}.email)`

/**
 * SQL for the user whose id is in a column, as JSON of a `UserSummary`; "Deleted user" if the account
 * is gone.
 */
export const personIn = (column: string) => `coalesce((
  SELECT json_object('id', id, 'name', name, 'email', ${addressOf('user')})
  FROM user WHERE id = ${column}), ${gone})`

/** Splits a name for the calendar, which has first and last names: the first word, and the rest. */
export function toCalendarPerson({ name, email }: { name: string; email: string }): CalendarPerson {
  const [firstName = '', ...rest] = name.trim().split(/\s+/)
  return { firstName, lastName: rest.join(' '), email }
}
