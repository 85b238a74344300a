/*
 * Describes how a rider shares records with a mechanic, from the invitation to the shared data.
 * Either side can send an invitation, and accepting it replies with a `SharingPermission`. That
 * grant joins the two users, the chosen motorcycles and the flags, and its settings and
 * motorcycles are changed through separate routes. Shared records are then fetched by routes of
 * their own, each record carrying its owner and the mechanic's permissions.
 */
import type { Envelope, Outcome } from './api'
import type { MaintenanceType } from './maintenance'
import type { Motorcycle, MotorcycleDraft } from './motorcycles'
import type { DistanceUnit } from './settings'
import type { Setup } from './setups'
import type { Shared } from './sharedRecords'
import type { UserSummary } from './users'

/** The permissions that a rider grants to a mechanic. An edit flag counts only with its view flag. */
export type SharingPermissionFlags = {
  allowSessions: boolean
  allowSetups: boolean
  allowGarage: boolean
  allowChecklists: boolean
  allowEvents: boolean
  /**
   * For example, this flag has no effect while `allowSessions` is false.
   */
  canWriteSessions: boolean
  canWriteSetups: boolean
  canWriteGarage: boolean
  canWriteChecklists: boolean
  canWriteEvents: boolean
  /**
   * Separate from `canWriteGarage`, so adding maintenance can be granted without general editing
   * of the garage.
   */
  canAddMaintenance: boolean
}

export type SharingStatus = 'PENDING' | 'ACCEPTED' | 'REJECTED' | 'REVOKED'

/** A grant of a rider to a mechanic. Both get it in this form. */
export type SharingPermission = {
  /**
   * Identifies the grant, not a user. The settings, motorcycles and delete routes take it, whereas
   * archiving and unarchiving take the rider's id.
   */
  id: string
  status: SharingStatus
  /** Archived by the mechanic. */
  isArchived: boolean
  archivedAt?: string
  createdAt: string
  rider: UserSummary
  riderId: string
  mechanic: UserSummary
  motorcycles: { id: string; nickname: string | null; make: string; model: string }[]
  permissions: SharingPermissionFlags
}

/**
 * The constant array serves as a list at run time and as the source of the type below, so both
 * change together.
 */
export const sharingInvitationTypes = ['RIDER_TO_MECHANIC', 'MECHANIC_TO_RIDER'] as const
export type SharingInvitationType = (typeof sharingInvitationTypes)[number]

export type SharingInvitation = {
  id: string
  type: SharingInvitationType
  /**
   * Plain text, unlike the status of a grant, so the compiler does not check comparisons with it.
   */
  status: string
  sender: UserSummary
  /** Only the email address is known if the recipient has no account. */
  recipient: Omit<UserSummary, 'id'> & { id?: string }
  createdAt: string
}

/** A rider's invitation includes the permissions; a mechanic's only the email address. */
export type SharingInvitationDraft = {
  recipientEmail: string
  type: SharingInvitationType
  /**
   * Optional in the type for both directions; the compiler does not tie it to `type`.
   */
  motorcycleIds?: string[]
  permissions?: Partial<SharingPermissionFlags>
}

export type SharedMotorcycle = Shared<Motorcycle>

/** In descending urgency. */
export const maintenancePriorities = ['high', 'medium', 'low'] as const
export type MaintenancePriority = (typeof maintenancePriorities)[number]

/**
 * Each member may be missing, so readers must check it before use.
 */
export type MaintenanceOverviewEntry = {
  /**
   * `distance`: in kilometres, independent of `unit`. `percentage`: the share of the interval that is
   * used up.
   */
  nextOilService?: {
    priority: MaintenancePriority
    /**
     * Measures use, not what is left: 80 means that four fifths of the interval are gone.
     */
    percentage: number
    distance: number
    unit: DistanceUnit
  }
  upcomingMaintenance?: { type: MaintenanceType; priority: MaintenancePriority }[]
  dueMaintenance?: { type: MaintenanceType; priority: MaintenancePriority }[]
}

/**
 * The list stands beside the outcome under its own name, so clients read `permissions` or
 * `invitations` here, not the content of an `Envelope`.
 */
type Permissions = Outcome & { permissions: SharingPermission[] }
type Invitations = Outcome & { invitations: SharingInvitation[] }

export type SharingApi = {
  'GET /sharing/permissions/rider': { reply: Permissions }
  'GET /sharing/permissions/mechanic': { query: { includeArchived?: 'true' }; reply: Permissions }
  'GET /sharing/invitations': { reply: Invitations }
  'GET /sharing/sent-invitations': { reply: Invitations }
  'POST /sharing/invite': {
    body: SharingInvitationDraft
    reply: Outcome & { invitation: SharingInvitation }
  }
  'POST /sharing/invitations/:id/accept': {
    /**
     * A mechanic's invitation names no motorcycles, so they can be given on acceptance.
     */
    body: { motorcycleIds?: string[] }
    /**
     * Named `sharingPermission` here, but `permission` in the replies of the two PUT routes.
     */
    reply: Outcome & { sharingPermission: SharingPermission }
  }
  'POST /sharing/invitations/:id/reject': { reply: Outcome }
  'DELETE /sharing/invitations/:id': { reply: Outcome }
  'PUT /sharing/permissions/:id/settings': {
    body: Partial<SharingPermissionFlags>
    reply: Outcome & { permission: SharingPermission }
  }
  'PUT /sharing/permissions/:id/motorcycles': {
    body: { motorcycleIds: string[] }
    reply: Outcome & { permission: SharingPermission }
  }
  'DELETE /sharing/permissions/:id': { reply: Outcome }
  'POST /sharing/permissions/archive/:riderId': { reply: Outcome }
  'POST /sharing/permissions/unarchive/:riderId': { reply: Outcome }
}

/**
 * Lists come under their own names beside the outcome, single records in an `Envelope`.
 */
export type SharedRecordsApi = {
  'GET /sharing/shared/motorcycles': { reply: Outcome & { motorcycles: SharedMotorcycle[] } }
  'GET /sharing/shared/motorcycles/:id': { reply: Envelope<SharedMotorcycle> }
  'PUT /sharing/shared/motorcycles/:id': {
    body: Partial<MotorcycleDraft>
    reply: Envelope<SharedMotorcycle>
  }
  'GET /sharing/shared/maintenance-overview': {
    reply: Outcome & { overview: Record<string, MaintenanceOverviewEntry> }
  }
  'GET /sharing/shared/setups': { reply: Outcome & { setups: Shared<Setup>[] } }
  'GET /sharing/shared/setups/:id': { reply: Envelope<Shared<Setup>> }
}
