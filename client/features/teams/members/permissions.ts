import type { TeamMemberPermissions, TeamRole } from '@/contract/teams'

export type TeamFlag = keyof TeamMemberPermissions
export type GivenRole = Exclude<TeamRole, 'OWNER'>

/** The flags in the order of the editor. */
export const flagGroups: { title: string; flags: TeamFlag[] }[] = [
  { title: 'Sessions', flags: ['canViewSessions', 'canEditSessions'] },
  { title: 'Motorcycles', flags: ['canViewMotorcycles', 'canEditMotorcycles'] },
  { title: 'Race Strategy', flags: ['canViewRaceStrategy', 'canEditRaceStrategy'] },
  {
    title: 'Team Management',
    flags: ['canInviteMembers', 'canManageTasks', 'canManageCalendar', 'canManageResources'],
  },
]

const all = flagGroups.flatMap(({ flags }) => flags)
const views = all.filter((flag) => flag.startsWith('canView'))

const only = (flags: TeamFlag[]) =>
  // every flag is named
  Object.fromEntries(all.map((flag) => [flag, flags.includes(flag)])) as TeamMemberPermissions

/** What each role brings; the server has the same for invitations that name a role alone. */
export const rolePermissionDefaults: Record<GivenRole, TeamMemberPermissions> = {
  MANAGER: only(all),
  RIDER: only([...views, 'canEditSessions']),
  MECHANIC: only([...views, 'canEditMotorcycles', 'canManageTasks', 'canManageResources']),
  ADMIN: only(all),
  OBSERVER: only(views),
}

const viewOf: Partial<Record<TeamFlag, TeamFlag>> = {
  canEditSessions: 'canViewSessions',
  canEditMotorcycles: 'canViewMotorcycles',
  canEditRaceStrategy: 'canViewRaceStrategy',
}

/** Whoever may edit may see. */
export function toggled(flags: TeamMemberPermissions, flag: TeamFlag): TeamMemberPermissions {
  const next = { ...flags, [flag]: !flags[flag] }
  const view = viewOf[flag]
  return view && next[flag] ? { ...next, [view]: true } : next
}

/** A view flag stays on while its edit flag is. */
export const isLocked = (flags: TeamMemberPermissions, flag: TeamFlag) =>
  all.some((edit) => viewOf[edit] === flag && flags[edit])

/** The flags of something that holds more, as a member does. */
export const flagsOf = (member: TeamMemberPermissions) => only(all.filter((flag) => member[flag]))

/** What was changed, and nothing that others may have changed meanwhile. */
export const changedFlags = (from: TeamMemberPermissions, to: TeamMemberPermissions) =>
  Object.fromEntries(
    all.filter((flag) => from[flag] !== to[flag]).map((flag) => [flag, to[flag]]),
  ) as Partial<TeamMemberPermissions> // only flags are in it

export const countOn = (flags: TeamMemberPermissions) => all.filter((flag) => flags[flag]).length
