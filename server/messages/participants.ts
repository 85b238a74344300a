import type { UserRole } from '@/contract/auth'
import type { Participant } from '@/contract/messages'
import { coachAccount } from '../lib/coachAccount'

type User = Participant['user']

/** A member as the database joins it; without an id the account is gone. */
export type MemberRow = { [name in keyof User]: User[name] | null }

/** What others see of somebody who has left: not more than that he was there. */
export const deletedUser = { name: 'Deleted user', email: '' }

/** A rider and a mechanic talk here, so whoever is gone was what the other one is not. */
const roleOpposite = (rows: MemberRow[]): UserRole =>
  rows.some(({ role }) => role === 'MECHANIC') ? 'RIDER' : 'MECHANIC'

const toUser = ({ id, name, email, role }: MemberRow, rows: MemberRow[]): User =>
  id && name && email && role
    ? { id, name, email, role }
    : { id: '', ...deletedUser, role: roleOpposite(rows) }

export const participantsOf = (rows: MemberRow[], isWithCoach: boolean): Participant[] => [
  ...rows.map((row) => ({ user: toUser(row, rows) })),
  ...(isWithCoach ? [{ user: coachAccount }] : []),
]
