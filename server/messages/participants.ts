import type { UserRole } from '@/contract/auth'
import type { Participant } from '@/contract/messages'
import { coachAccount } from '../lib/coachAccount'

type User = Participant['user']

/** A member of a conversation, from a LEFT JOIN: all null if the account is deleted. */
export type MemberRow = { [name in keyof User]: User[name] | null }

/** Shown instead of a deleted account. */
export const deletedUser = { name: 'Deleted user', email: '' }

/** The role of a deleted member: a conversation has one rider and one mechanic. */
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
