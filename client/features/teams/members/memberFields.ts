import { z } from 'zod'
import type { TeamMemberPermissions } from '@/contract/teams'
import { countOn, rolePermissionDefaults } from './permissions'

/** As the fields hold them; which flags there are is for the editor to know. */
export const permissionField = (message: string) =>
  z.custom<TeamMemberPermissions>().refine((flags) => countOn(flags) > 0, message)

export const isRole = (role: string): role is keyof typeof rolePermissionDefaults =>
  Object.hasOwn(rolePermissionDefaults, role)
