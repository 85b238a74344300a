import type { Outcome } from './api'

export type TeamRole = 'OWNER' | 'MANAGER' | 'RIDER' | 'MECHANIC' | 'ADMIN' | 'OBSERVER'

export type Team = {
  id: string
  name: string
  description?: string
  createdAt: string
  /** Whether the signed-in user manages it. */
  isManager: boolean
}

export type TeamInvitation = {
  id: string
  createdAt: string
  sender: { name: string; email: string }
  team: { name: string; description?: string } | null
  type: string
  recipient: { name: string; email: string; role: TeamRole }
}

export type TeamMember = {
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

export type TeamsApi = {
  'GET /teams/my-team': { reply: Outcome & { team: Team | null } }
  'GET /teams/invitations': { reply: Outcome & { invitations: TeamInvitation[] } }
  'GET /teams/members': { reply: Outcome & { members: TeamMember[] } }
  'POST /teams/invitations/:id/accept': { reply: Outcome }
  'POST /teams/invitations/:id/reject': { reply: Outcome }
}
