import type { Outcome } from './api'
import type { UserSummary } from './users'

/** What a rider lets a mechanic see and do; an edit flag counts only while its view flag is on. */
export type SharingPermissionFlags = {
  allowSessions: boolean
  allowSetups: boolean
  allowGarage: boolean
  allowChecklists: boolean
  allowEvents: boolean
  canWriteSessions: boolean
  canWriteSetups: boolean
  canWriteGarage: boolean
  canWriteChecklists: boolean
  canWriteEvents: boolean
  canAddMaintenance: boolean
}

export type SharingInvitationType = 'RIDER_TO_MECHANIC' | 'MECHANIC_TO_RIDER'

export type SharingInvitation = {
  id: string
  type: SharingInvitationType
  status: string
  sender: UserSummary
  /** Whoever was invited by an address that has no account yet is known by it alone. */
  recipient: Omit<UserSummary, 'id'> & { id?: string }
  createdAt: string
}

export type SharingApi = {
  'GET /sharing/invitations': { reply: Outcome & { invitations: SharingInvitation[] } }
}
