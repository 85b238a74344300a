import { flagsWhere, type TeamMemberPermissions, viewOf } from '@/contract/teams'

/** Drops edit permissions whose view permission is missing. */
export const effectivePermissions = (flags: TeamMemberPermissions) =>
  flagsWhere((flag) => flags[flag] && flags[viewOf[flag] ?? flag])
