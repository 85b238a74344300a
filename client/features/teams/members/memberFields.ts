/*
 * Supplies the member forms with their permission check and a type guard for roles.
 */
import { z } from 'zod'
import {
  countOn,
  type GivenRole,
  rolePermissions,
  type TeamMemberPermissions,
} from '@/contract/teams'

/** Validates only that one permission is selected. */
export const permissionField = (message: string) =>
  z.custom<TeamMemberPermissions>().refine((flags) => countOn(flags) > 0, message)

/**
 * `Object.hasOwn` ignores inherited keys, so "toString" is no role.
 */
export const isRole = (role: string): role is GivenRole => Object.hasOwn(rolePermissions, role)
