/*
 * Checks the route table against its two readers, the router's `matchRoutes` and the `pageAt`
 * lookup, and against the menu built for each role. The page lists are joined into one flat table,
 * so an address yields at most one match, and `[0]` is the route that would be shown. No screen is
 * rendered; the tests compare route objects and addresses only.
 */
import { matchRoutes } from 'react-router'
import { expect, test } from 'vitest'
import { pageAt } from '@/client/start/pageAt'
import { adminPages, mainPages, publicPages } from './routes'
import type { MenuData } from './sidebar/menu'
import { menuFor } from './sidebar/menuFor'

/**
 * Joined so that a clash between a public, a main and an admin address would show up here too.
 */
const pages = [...publicPages, ...mainPages, ...adminPages]

// Each address has a fixed last part or a neighbour with a parameter. `/setups/compare` also fits
// `/setups/:id`, which would show `SetupDetail` with the id `compare`; the fixed part has to win
// although it stands later in the list.
test.each([
  ['/setups/compare', 'SetupComparison'],
  ['/shared/setups/compare', 'SetupComparison'],
  ['/events/available', 'RemoteEventDetail'],
  ['/events/calendar', 'EventCalendar'],
  ['/spare-parts/analytics', 'SparePartsAnalyticsPage'],
  ['/team/sprint-races/new', 'SprintRaceWizard'],
  ['/auth/reset-password/abc', 'ResetPasswordPage'],
])('%s shows %s, not a record with that id', (path, screen) => {
  // `matchRoutes` returns null when nothing fits. The optional chaining turns that into undefined,
  // so a missing route fails the assertion instead of throwing.
  expect(matchRoutes(pages, path)?.[0]?.route).toMatchObject({ screen })
})

// Every parameter is filled with the same word: `/tracks/:id/notes` becomes `/tracks/new/notes`,
// while `/tracks/:id` becomes `/tracks/new`, which has its own route. The test therefore asks for
// agreement between both lookups, not for the route the address came from.
test('preloading and the router find the same route for each address', () => {
  // `new` as an id may also match a route of its own
  const addresses = pages.map(({ path }) => path.replaceAll(/:\w+/g, 'new'))
  // Compares by identity, so `pageAt` has to return the very object of the table. A copy with
  // equal fields would count as wrong.
  const wrong = addresses.filter((path) => pageAt(path) !== matchRoutes(pages, path)?.[0]?.route)
  // Comparing with an empty list makes a failure print the addresses concerned.
  expect(wrong).toEqual([])
})

test.each(['RIDER', 'MECHANIC', 'TEAM_MANAGER'] as const)(
  'every menu entry of a %s leads to a screen',
  (role) => {
    const t = String as unknown as MenuData['t'] // the texts do not matter here
    // A team id and the preview flag are given so that entries depending on them can be part of
    // the check.
    const menu = menuFor(role, { t, isPreviewUser: true, teamId: '7', invitationCount: 0 })
    const entries = [...menu.standalone, ...menu.groups.flatMap(({ items }) => items)]
    // Covers an entry and one level of subentries, the depth that the sidebar can unfold.
    const paths = entries.flatMap((entry) => [entry, ...(entry.subItems ?? [])].map((e) => e.path))
    // Entries without a path are skipped, since they have no address to check.
    expect(paths.filter((path) => path && !matchRoutes(pages, path))).toEqual([])
  },
)
