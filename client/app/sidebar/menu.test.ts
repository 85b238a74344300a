/*
 * Checks the menus of the roles together with the rules for highlighting, expanding and preview
 * entries. The tests call the pure functions on the real menus, without rendering or
 * `localStorage`, so a changed path or id in a menu can fail here too.
 */
import type { TFunction } from 'i18next'
import { expect, test } from 'vitest'
import type { UserRole } from '@/contract/auth'
import { activePaths, isActive } from './activeEntry'
import { readCollapsed, revealCurrent } from './collapsedGroups'
import type { MenuData, MenuEntry } from './menu'
import { menuFor } from './menuFor'

const t = ((_key: string, text: string) => text) as TFunction<'navigation'> // the English text

const data = (more?: Partial<MenuData>): MenuData => ({
  t,
  isPreviewUser: false,
  teamId: undefined,
  invitationCount: 0,
  ...more,
})

/**
 * Lists each submenu right after its parent, one level deep. The expected ids below follow this
 * order.
 */
function entriesOf(role: UserRole, more?: Partial<MenuData>) {
  const { standalone, groups } = menuFor(role, data(more))
  const top = [...standalone, ...groups.flatMap(({ items }) => items)]
  return top.flatMap((entry): MenuEntry[] => [entry, ...(entry.subItems ?? [])])
}

// `/dashboard/more` highlights nothing because home paths match only exactly. At `/team` without a
// team id, both Resources entries point to `/team` as well, so three entries light up.
test.each<[UserRole, string, string[], Partial<MenuData>?]>([
  ['RIDER', '/analytics/tires', ['analytics-overview', 'tire-analytics']],
  ['RIDER', '/events/calendar', ['events', 'events-calendar']],
  ['RIDER', '/events/7', ['events', 'events-list']],
  ['RIDER', '/sessions/new', ['sessions', 'manual-sessions']],
  ['RIDER', '/dashboard/more', []],
  ['MECHANIC', '/mechanic/riders/7', ['my-riders']],
  ['MECHANIC', '/spare-parts/7', ['spare-parts', 'spare-parts-inventory']],
  ['MECHANIC', '/spare-parts/parts-demand', ['spare-parts', 'spare-parts-demand']],
  ['TEAM_MANAGER', '/team-manager/dashboard', ['dashboard']],
  ['TEAM_MANAGER', '/team/sprint-races/7', ['team-overview', 'sprint-races'], { teamId: '7' }],
  ['TEAM_MANAGER', '/team', ['team-overview', 'team-resources-page', 'team-resources']],
  [
    'TEAM_MANAGER',
    '/teams/7/resources',
    ['team-resources-page', 'team-resources'],
    { teamId: '7' },
  ],
])('a %s at %s sees these entries highlighted: %j', (role, path, ids, more) => {
  const entries = entriesOf(role, more)
  // A parent counts as active through its sub-items, hence pairs such as `events` and
  // `events-list`. Sub-items reach `activePaths` twice, nested and flattened, but it removes
  // duplicate paths.
  const active = entries.filter((entry) => isActive(entry, activePaths(entries, path)))
  expect(active.map(({ id }) => id)).toEqual(ids)
})

// Groups expand by plain prefix, more loosely than entries are highlighted:
// `/team-manager/dashboard` starts with `/team` and so expands `team`, though its own entry stands
// outside the groups. `/teams/7/resources` expands two groups since both link to it.
test.each<[UserRole, string, string[]]>([
  ['RIDER', '/dashboard', []],
  ['RIDER', '/analytics/tires', ['analytics']],
  ['RIDER', '/tires/9/edit', ['garage']],
  ['TEAM_MANAGER', '/team-manager/dashboard', ['team']],
  ['TEAM_MANAGER', '/teams/7/resources', ['team', 'racing']],
])('a %s who opens %s sees these groups expanded: %j', (role, path, ids) => {
  const { groups } = menuFor(role, data({ teamId: '7' }))
  const collapsed = revealCurrent(readCollapsed(null, groups), groups, path)
  const open = Object.keys(collapsed).filter((id) => !collapsed[id])
  expect(open.sort()).toEqual(ids.sort())
})

// Only a stored `false` expands a group, so `null` leaves `racing` collapsed. `null` and `7` are
// valid JSON but no objects, and count as an empty state like the broken text.
test.each([
  ['{"garage":false,"racing":null,"work":false}', ['garage']],
  ['null', []],
  ['7', []],
  ['{broken', []],
])('from the stored state %s these groups are expanded: %j', (stored, ids) => {
  const collapsed = readCollapsed(stored, menuFor('RIDER', data()).groups)
  // The keys come from the menu, not from the stored text: `work`, which riders do not have, is
  // dropped, and groups missing from the text are added.
  expect(Object.keys(collapsed)).toEqual(['garage', 'racing', 'analytics', 'tools'])
  expect(Object.keys(collapsed).filter((id) => !collapsed[id])).toEqual(ids)
})

test('only preview users see unreleased features', () => {
  const ids = (isPreviewUser: boolean) =>
    entriesOf('RIDER', { isPreviewUser }).map((entry) => entry.id)
  // What remains are the ids that appear only with the preview flag, in menu order.
  const more = ids(true).filter((id) => !ids(false).includes(id))
  expect(more).toEqual(['dizuzo-sessions', 'onboard-overlay'])
})
