import type { Outcome } from './api'
import type { Task, TaskFilter } from './tasks'

/** The roles for invitations. */
export const invitedRoles = ['RIDER', 'MECHANIC', 'ADMIN', 'OBSERVER'] as const
export type InvitedRole = (typeof invitedRoles)[number]

/** The roles that a manager can assign. */
export const givenRoles = ['MANAGER', ...invitedRoles] as const
export type GivenRole = (typeof givenRoles)[number]

/** `OWNER` is no longer assigned, but old teams have one. */
export type TeamRole = 'OWNER' | GivenRole

/** The list of all permissions of members. Managers have them all. */
export const noPermissions = {
  canViewSessions: false,
  canEditSessions: false,
  canViewMotorcycles: false,
  canEditMotorcycles: false,
  canViewRaceStrategy: false,
  canEditRaceStrategy: false,
  canInviteMembers: false,
  canManageTasks: false,
  canManageCalendar: false,
  canManageResources: false,
}
export type TeamFlag = keyof typeof noPermissions
export type TeamMemberPermissions = Record<TeamFlag, boolean>

const isFlag = (name: string): name is TeamFlag => Object.hasOwn(noPermissions, name)
export const teamFlags = Object.keys(noPermissions).filter(isFlag)

/** The view permission that each edit permission needs. */
export const viewOf: Partial<Record<TeamFlag, TeamFlag>> = {
  canEditSessions: 'canViewSessions',
  canEditMotorcycles: 'canViewMotorcycles',
  canEditRaceStrategy: 'canViewRaceStrategy',
}

/** All permissions, each set by the function `isOn`. */
export function flagsWhere(isOn: (flag: TeamFlag) => boolean): TeamMemberPermissions {
  const flags = { ...noPermissions }
  for (const flag of teamFlags) flags[flag] = isOn(flag)
  return flags
}

const all = flagsWhere(() => true)
const views = flagsWhere((flag) => flag.startsWith('canView'))

/** The default permissions of each role. */
export const rolePermissions: Record<GivenRole, TeamMemberPermissions> = {
  MANAGER: all,
  RIDER: { ...views, canEditSessions: true },
  MECHANIC: { ...views, canEditMotorcycles: true, canManageTasks: true, canManageResources: true },
  ADMIN: all,
  OBSERVER: views,
}

/** Only the permissions of a member, without his other data. */
export const flagsOf = (record: TeamMemberPermissions) => flagsWhere((flag) => record[flag])

export const countOn = (flags: TeamMemberPermissions) =>
  teamFlags.filter((flag) => flags[flag]).length

export type Team = {
  id: string
  name: string
  description?: string
  createdAt: string
  /** Whether the signed-in user is a manager of the team. */
  isManager: boolean
}

export type TeamDraft = { name: string; description?: string | null }

export type TeamInvitation = {
  id: string
  createdAt: string
  sender: { name: string; email: string }
  team: { name: string; description?: string } | null
  type: string
  /** `name` is empty if the recipient has no account or has not accepted yet. */
  recipient: { name: string; email: string; role: TeamRole }
}

/** Without `permissions` the new member gets those of the role. */
export type TeamInvitationDraft = {
  email: string
  role: InvitedRole
  permissions?: TeamMemberPermissions
}

/** The email address is empty for guest riders, who have no account. */
export type TeamMember = TeamMemberPermissions & {
  id: string
  userId: string
  name: string
  email: string
  user: { name: string; email: string }
  role: TeamRole
  isActive: boolean
  joinedAt: string
  terminatedAt: string | null
}

/** Whether a member manages the team. Every team has at least one such member. */
export const leads = ({ isActive, role }: Pick<TeamMember, 'isActive' | 'role'>) =>
  isActive && role === 'MANAGER'

export type MemberRights = { permissions: TeamMemberPermissions; role: GivenRole }

export type TeamStats = { activeMembers: number; totalMotorcycles: number; activeTasks: number }

export type TeamResourceStats = {
  activeMembers: number
  totalMotorcycles: number
  totalSetups: number
  totalTires: number
  totalSpareParts: number
  totalTracks: number
}

/** A record shared with the team, and its owner. */
type Owned = { id: string; user: { name: string } }

export type TeamResourceLists = {
  motorcycles: (Owned & { nickname: string | null; bikeMake: string; bikeModel: string })[]
  setups: (Owned & { name: string; motorcycle: { bikeMake: string; bikeModel: string } | null })[]
  /** `uniqueID` tells tires of the same model apart. */
  tires: (Owned & { make: string; model: string; uniqueID: string })[]
  spareParts: (Owned & { name: string })[]
  /** `length` in metres. */
  tracks: (Owned & { name: string; location: string; length: number | null })[]
}

export type TeamsApi = {
  /** Without `team` if the user has none. */
  'GET /teams/my-team': { reply: Outcome & { team?: Team } }
  'GET /teams/members': { reply: Outcome & { members: TeamMember[] } }
  'POST /teams': { body: TeamDraft; reply: Outcome & { team: Team } }
  'PUT /teams/:id': { body: Partial<TeamDraft>; reply: Outcome & { team: Team } }
  'GET /teams/:id/stats': { reply: Outcome & { stats: TeamStats } }
  'GET /teams/:id/resources': { reply: Outcome & { resources: TeamResourceLists } }
  'GET /teams/:id/resources/stats': { reply: Outcome & { stats: TeamResourceStats } }
  'GET /teams/:id/tasks': { query: TaskFilter; reply: Outcome & { tasks: Task[] } }
}

export type TeamInvitationsApi = {
  'GET /teams/invitations': { reply: Outcome & { invitations: TeamInvitation[] } }
  'GET /teams/:id/invitations': { reply: Outcome & { invitations: TeamInvitation[] } }
  'POST /teams/invite': {
    body: TeamInvitationDraft
    reply: Outcome & { invitation: TeamInvitation }
  }
  'POST /teams/invitations/:id/accept': { reply: Outcome }
  'POST /teams/invitations/:id/reject': { reply: Outcome }
  'DELETE /teams/invitations/:id': { reply: Outcome }
}

export type TeamMembersApi = {
  'GET /teams/:id/members': { reply: Outcome & { members: TeamMember[] } }
  'GET /teams/:id/members/active': { reply: Outcome & { members: TeamMember[] } }
  'PUT /teams/:id/members/:memberId/permissions': {
    /** Missing permissions stay unchanged. */
    body: Partial<Omit<MemberRights, 'permissions'>> & {
      permissions?: Partial<TeamMemberPermissions>
    }
    reply: Outcome
  }
  'POST /teams/:id/members/:memberId/terminate': { body: { reason: string }; reply: Outcome }
  'DELETE /teams/members/:id': { reply: Outcome }
  'POST /teams/:id/guest-riders': {
    body: { name: string }
    reply: Outcome & { member: TeamMember }
  }
}
