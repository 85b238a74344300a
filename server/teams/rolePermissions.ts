import type { TeamMemberPermissions, TeamRole } from '@/contract/teams'

type Flag = keyof TeamMemberPermissions

const viewFlags: Flag[] = ['canViewSessions', 'canViewMotorcycles', 'canViewRaceStrategy']
const allFlags: Flag[] = [
  'canViewSessions',
  'canEditSessions',
  'canViewMotorcycles',
  'canEditMotorcycles',
  'canInviteMembers',
  'canManageTasks',
  'canManageCalendar',
  'canViewRaceStrategy',
  'canEditRaceStrategy',
  'canManageResources',
]

const withFlags = (flags: Flag[]) =>
  // every flag is named
  Object.fromEntries(allFlags.map((flag) => [flag, flags.includes(flag)])) as TeamMemberPermissions

/** What each role brings. The page has the same table, to show it before anything is sent. */
export const rolePermissions: Record<Exclude<TeamRole, 'OWNER'>, TeamMemberPermissions> = {
  MANAGER: withFlags(allFlags),
  ADMIN: withFlags(allFlags),
  RIDER: withFlags([...viewFlags, 'canEditSessions']),
  MECHANIC: withFlags([...viewFlags, 'canEditMotorcycles', 'canManageTasks', 'canManageResources']),
  OBSERVER: withFlags(viewFlags),
}

/** Those of a record that holds more. */
export const flagsOf = (record: TeamMemberPermissions) =>
  withFlags(allFlags.filter((flag) => record[flag]))

export const noPermissions = withFlags([])

/** Whoever may change something must see it: an edit flag alone counts for nothing. */
export const withoutBlindEdits = (flags: TeamMemberPermissions): TeamMemberPermissions => ({
  ...flags,
  canEditSessions: flags.canEditSessions && flags.canViewSessions,
  canEditMotorcycles: flags.canEditMotorcycles && flags.canViewMotorcycles,
  canEditRaceStrategy: flags.canEditRaceStrategy && flags.canViewRaceStrategy,
})

export const hasAny = (flags: TeamMemberPermissions) => Object.values(flags).includes(true)
export const noneGranted = 'At least one permission must be granted'
