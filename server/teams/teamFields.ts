import { z } from 'zod'
import { countOn, givenRoles, invitedRoles, teamFlags } from '@/contract/teams'
import { emailAddress } from '../auth/authFields'
import { noneGranted } from './membership'

export const teamDraft = z.object({
  name: z
    .string()
    .trim()
    .min(1, 'Team name is required')
    .max(100, 'Team name must be at most 100 characters'),
  description: z.string().trim().max(2000, 'Description must be at most 2000 characters').nullish(),
})

const flag = z.enum(teamFlags)

/** Names that are no flags go no further than the stores, which read the flags alone. */
const flags = z
  .looseRecord(flag, z.boolean())
  .refine((granted) => countOn(granted) > 0, noneGranted)

export const memberRights = z.object({
  permissions: z.looseRecord(flag, z.boolean().optional()),
  role: z.enum(givenRoles, 'Role is required'),
})

export const invitationDraft = z.object({
  email: emailAddress,
  role: z.enum(invitedRoles, 'Role is required'),
  permissions: flags.optional(),
})
