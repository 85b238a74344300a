import { matchRoutes } from 'react-router'
import { expect, test } from 'vitest'
import { pageAt } from '@/client/start/pageAt'
import { adminPages, mainPages, publicPages } from './routes'
import type { MenuFacts } from './sidebar/menu'
import { menuFor } from './sidebar/menuFor'

const pages = [...publicPages, ...mainPages, ...adminPages]

test.each([
  ['/setups/compare', 'SetupComparison'],
  ['/shared/setups/compare', 'SetupComparison'],
  ['/events/available', 'RemoteEventDetail'],
  ['/events/calendar', 'EventCalendar'],
  ['/spare-parts/analytics', 'SparePartsAnalyticsPage'],
  ['/team/sprint-races/new', 'SprintRaceWizard'],
  ['/auth/reset-password/abc', 'ResetPasswordPage'],
])('%s shows %s, not the record of that name', (path, screen) => {
  expect(matchRoutes(pages, path)?.[0]?.route).toMatchObject({ screen })
})

test('what is fetched ahead is what the router will show', () => {
  const addresses = pages.map(({ path }) => path.replaceAll(/:\w+/g, 'new')) // it may be a screen's own name
  const wrong = addresses.filter((path) => pageAt(path) !== matchRoutes(pages, path)?.[0]?.route)
  expect(wrong).toEqual([])
})

test.each(['RIDER', 'MECHANIC', 'TEAM_MANAGER'] as const)(
  'every menu entry of a %s leads to a screen',
  (role) => {
    const t = String as unknown as MenuFacts['t'] // any texts do
    const menu = menuFor(role, { t, isPreviewUser: true, teamId: '7', invitationCount: 0 })
    const entries = [...menu.standalone, ...menu.groups.flatMap(({ items }) => items)]
    const paths = entries.flatMap((entry) => [entry, ...(entry.subItems ?? [])].map((e) => e.path))
    expect(paths.filter((path) => path && !matchRoutes(pages, path))).toEqual([])
  },
)
