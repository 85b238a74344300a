import { flagsWhere, type TeamMemberPermissions, viewOf } from '@/contract/teams'

/** An edit flag alone counts for nothing. */
export const withoutBlindEdits = (flags: TeamMemberPermissions) =>
  flagsWhere((flag) => flags[flag] && flags[viewOf[flag] ?? flag])
