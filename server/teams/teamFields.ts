import { z } from 'zod'
import { emailAddress } from '../auth/fields'
import { hasAny, noneGranted } from './rolePermissions'

export const teamDraft = z.object({
  name: z
    .string()
    .trim()
    .min(1, 'Team name is required')
    .max(100, 'Team name must be at most 100 characters'),
  description: z.string().trim().max(2000, 'Description must be at most 2000 characters').nullish(),
})

const flags = z.object({
  canViewSessions: z.boolean(),
  canEditSessions: z.boolean(),
  canViewMotorcycles: z.boolean(),
  canEditMotorcycles: z.boolean(),
  canInviteMembers: z.boolean(),
  canManageTasks: z.boolean(),
  canManageCalendar: z.boolean(),
  canViewRaceStrategy: z.boolean(),
  canEditRaceStrategy: z.boolean(),
  canManageResources: z.boolean(),
})

export const memberRights = z.object({
  permissions: flags.partial(),
  role: z.enum(['MANAGER', 'RIDER', 'MECHANIC', 'ADMIN', 'OBSERVER'], 'Role is required'),
})

export const invitationDraft = z.object({
  email: emailAddress,
  role: z.enum(['RIDER', 'MECHANIC', 'ADMIN', 'OBSERVER'], 'Role is required'),
  permissions: flags.refine(hasAny, noneGranted).optional(),
})
