import { type TeamFlag, teamFlags, type TeamMemberPermissions, viewOf } from '@/contract/teams'

type Group = { title: string; flags: TeamFlag[] }

const aboutRecords: Group[] = [
  { title: 'Sessions', flags: ['canViewSessions', 'canEditSessions'] },
  { title: 'Motorcycles', flags: ['canViewMotorcycles', 'canEditMotorcycles'] },
  { title: 'Race Strategy', flags: ['canViewRaceStrategy', 'canEditRaceStrategy'] },
]
const isAboutRecords = (flag: TeamFlag) => aboutRecords.some(({ flags }) => flags.includes(flag))

/** Permissions in display order. */
export const flagGroups: Group[] = [
  ...aboutRecords,
  { title: 'Team Management', flags: teamFlags.filter((flag) => !isAboutRecords(flag)) },
]

/** Enabling "edit" also enables "view". */
export function toggled(flags: TeamMemberPermissions, flag: TeamFlag): TeamMemberPermissions {
  const next = { ...flags, [flag]: !flags[flag] }
  const view = viewOf[flag]
  return view && next[flag] ? { ...next, [view]: true } : next
}

/** A view permission can't be disabled while its edit permission is enabled. */
export const isLocked = (flags: TeamMemberPermissions, flag: TeamFlag) =>
  teamFlags.some((edit) => viewOf[edit] === flag && flags[edit])

/**
 * The changed flags only, so that concurrent changes by others are kept. A new edit flag is sent
 * with its view flag, in case that was removed meanwhile.
 */
export function changedFlags(from: TeamMemberPermissions, to: TeamMemberPermissions) {
  const changes: Partial<TeamMemberPermissions> = {}
  for (const flag of teamFlags) {
    if (from[flag] === to[flag]) continue
    changes[flag] = to[flag]
    const view = viewOf[flag]
    if (view && to[flag]) changes[view] = true
  }
  return changes
}
