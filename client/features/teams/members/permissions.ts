import { type TeamFlag, teamFlags, type TeamMemberPermissions, viewOf } from '@/contract/teams'

type Group = { title: string; flags: TeamFlag[] }

const aboutRecords: Group[] = [
  { title: 'Sessions', flags: ['canViewSessions', 'canEditSessions'] },
  { title: 'Motorcycles', flags: ['canViewMotorcycles', 'canEditMotorcycles'] },
  { title: 'Race Strategy', flags: ['canViewRaceStrategy', 'canEditRaceStrategy'] },
]
const isAboutRecords = (flag: TeamFlag) => aboutRecords.some(({ flags }) => flags.includes(flag))

/** The flags in the order of the editor. */
export const flagGroups: Group[] = [
  ...aboutRecords,
  { title: 'Team Management', flags: teamFlags.filter((flag) => !isAboutRecords(flag)) },
]

/** Whoever may edit may see. */
export function toggled(flags: TeamMemberPermissions, flag: TeamFlag): TeamMemberPermissions {
  const next = { ...flags, [flag]: !flags[flag] }
  const view = viewOf[flag]
  return view && next[flag] ? { ...next, [view]: true } : next
}

/** A view flag stays on while its edit flag is. */
export const isLocked = (flags: TeamMemberPermissions, flag: TeamFlag) =>
  teamFlags.some((edit) => viewOf[edit] === flag && flags[edit])

/**
 * What was changed, and nothing that others may have changed meanwhile. Only the view right of a new
 * edit right goes along: taken away by somebody else, it would leave the edit right without effect.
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
