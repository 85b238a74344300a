import type { Outcome } from './api'
import type { Task, TaskFilter } from './tasks'

/** `OWNER` is never given; old teams may hold one. */
export type TeamRole = 'OWNER' | 'MANAGER' | 'RIDER' | 'MECHANIC' | 'ADMIN' | 'OBSERVER'

/** Whoever is invited becomes one of these. */
export type InvitedRole = Exclude<TeamRole, 'OWNER' | 'MANAGER'>

/** What a member may see and do; an edit flag that is on brings its view flag. A manager may do all. */
export type TeamMemberPermissions = {
  canViewSessions: boolean
  canEditSessions: boolean
  canViewMotorcycles: boolean
  canEditMotorcycles: boolean
  canInviteMembers: boolean
  canManageTasks: boolean
  canManageCalendar: boolean
  canViewRaceStrategy: boolean
  canEditRaceStrategy: boolean
  canManageResources: boolean
}

export type Team = {
  id: string
  name: string
  description?: string
  createdAt: string
  /** Whether the signed-in user manages it. */
  isManager: boolean
}

export type TeamDraft = { name: string; description?: string | null }

export type TeamInvitation = {
  id: string
  createdAt: string
  sender: { name: string; email: string }
  team: { name: string; description?: string } | null
  type: string
  /** Whoever was invited by an address that has no account yet has no name. */
  recipient: { name: string; email: string; role: TeamRole }
}

/** Without `permissions` the new member gets those of the role. */
export type TeamInvitationDraft = {
  email: string
  role: InvitedRole
  permissions?: TeamMemberPermissions
}

/** Guests, who race without an account, have no address. */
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

export type MemberRights = { permissions: TeamMemberPermissions; role: Exclude<TeamRole, 'OWNER'> }

export type TeamStats = { activeMembers: number; totalMotorcycles: number; activeTasks: number }

export type TeamResourceStats = {
  activeMembers: number
  totalMotorcycles: number
  totalSetups: number
  totalTires: number
  totalSpareParts: number
  totalTracks: number
}

/** A record that a team sees, with its owner. */
type Owned = { id: string; user: { name: string } }

export type TeamResourceLists = {
  motorcycles: (Owned & { nickname: string | null; bikeMake: string; bikeModel: string })[]
  setups: (Owned & { name: string; motorcycle: { bikeMake: string; bikeModel: string } | null })[]
  /** `uniqueID` is written on the tire: a team has many of one make. */
  tires: (Owned & { make: string; model: string; uniqueID: string })[]
  spareParts: (Owned & { name: string })[]
  /** `length` in metres. */
  tracks: (Owned & { name: string; location: string; length: number | null })[]
}

export type TeamsApi = {
  /** Whoever has no team gets none. */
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
    /** Flags that are left out stay as they are. */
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
