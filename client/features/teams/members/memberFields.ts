import { z } from 'zod'
import {
  countOn,
  type GivenRole,
  rolePermissions,
  type TeamMemberPermissions,
} from '@/contract/teams'

/** As the fields hold them; which flags there are is for the editor to know. */
export const permissionField = (message: string) =>
  z.custom<TeamMemberPermissions>().refine((flags) => countOn(flags) > 0, message)

export const isRole = (role: string): role is GivenRole => Object.hasOwn(rolePermissions, role)
