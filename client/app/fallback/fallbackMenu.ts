/*
 * Builds the navigation entries for a role as plain data, with texts already translated, and finds
 * a screen's title in that same data. The menu has to be built again when the role, the language
 * or the team membership changes. The title lookup compares whole addresses, so one with a further
 * segment, such as a single record's, gets the default title.
 */
import type { SvgIcon } from '@mui/material'
import type { TFunction } from 'i18next'
import type { UserRole } from '@/contract/auth'
import { menuIcons } from '../sidebar/menuIcons'

export type FallbackEntry = {
  text: string
  icon?: typeof SvgIcon
  /** Entries that only expand a submenu have none. */
  path?: string
  /**
   * Only one level deep: `titleAt` looks into the submenus of top entries, but not into submenus
   * of those.
   */
  submenu?: FallbackEntry[]
}

export function fallbackMenu(
  role: UserRole | undefined,
  t: TFunction<'navigation'>,
  hasTeams: boolean,
) {
  // `icon` is a key of `menuIcons`, not a component.
  const entry = (text: string, icon: string, path?: string, submenu?: FallbackEntry[]) => ({
    text,
    icon: menuIcons[icon],
    path,
    submenu,
  })
  const dashboard = entry(t('dashboard'), 'dashboard', '/dashboard')
  const settings = entry(t('settings'), 'gearing', '/settings')
  const setups = entry(t('setups'), 'setups', '/setups')
  const tracks = entry(t('tracks'), 'tracks', '/tracks')
  const tires = entry(t('tires'), 'tires', '/tires')
  const sessions = entry(t('sessions'), 'sessions', '/sessions')
  const events = entry(t('events'), 'events', '/events')
  const documents = entry(t('documents'), 'documents', '/documents')
  const analytics = entry(t('analytics'), 'analytics-overview', '/analytics')
  // A list rather than an entry, so that spreading it adds nothing when there is no team.
  const team = hasTeams ? [entry(t('team'), 'team-overview', '/team')] : []
  const riders = entry(t('riders'), 'my-riders', '/riders')
  const sharing = entry(t('dataSharing'), 'data-sharing', '/sharing')

  // The lists for all roles are built on each call, though one is used. As a `Record` over
  // `UserRole`, it fails to compile when a new role has no list. Entries such as `setups` and
  // `tires` are shared objects, so changing one would change it in each list.
  const perRole: Record<UserRole, FallbackEntry[]> = {
    MECHANIC: [riders, setups, tracks, tires, sessions, documents, ...team, sharing],
    TEAM_MANAGER: [
      ...team,
      riders,
      entry(t('mechanics'), 'maintenance', '/mechanics'),
      events,
      analytics,
    ],
    ADMIN: [
      entry(t('admin:dashboard.title'), 'dashboard', '/admin'),
      entry(t('admin:userManagement.title'), 'team-members', '/admin'),
      ...(hasTeams ? [entry(t('admin:teamManagement.title'), 'team-overview', '/admin')] : []),
      entry(t('admin:analytics.title'), 'analytics-overview', '/admin'),
    ],
    RIDER: [
      entry(t('myGarage'), 'motorcycles', undefined, [
        entry(t('motorcycles'), 'motorcycles', '/motorcycles'),
        setups,
        entry(t('gearing'), 'gearing', '/gearing'),
      ]),
      tracks,
      entry(t('tires'), 'tires', '/tires', [
        tires,
        entry(t('tireComparison'), 'session-comparison', '/tire-comparison'),
        entry(t('tireTempChart'), 'analytics-overview', '/tire-temp-chart'),
        entry(t('tireWizard'), 'tires', '/tire-wizard'),
      ]),
      sessions,
      entry(t('events'), 'events', undefined, [
        events,
        entry(t('eventsCalendar'), 'calendar', '/events/calendar'),
        entry(t('checklists'), 'checklists', '/checklist'),
      ]),
      documents,
      analytics,
      ...team,
      sharing,
    ],
  }
  // An undefined role gets the rider's menu. A mechanic without a team gets 9 entries: the two
  // common ones and seven of his own.
  return [dashboard, settings, ...perRole[role ?? 'RIDER']]
}

/** The title of the screen at an address: the text of its menu entry. */
export const titleAt = (menu: FallbackEntry[], currentPath: string) =>
  menu
    .flatMap((entry) => [entry, ...(entry.submenu ?? [])])
    .find(({ path }) => path === currentPath)?.text ?? 'Dovezido'
