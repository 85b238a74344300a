/*
 * Runs the team detection against the real store, with `fetch` and `navigator` stubbed, so that
 * the thunk and both slices that listen to it are tested together. The store is shared and not
 * reset between tests, so each test dispatches what its assertions depend on.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { store } from './store'
import {
  detectTeamFeatures,
  selectTeamFeaturesChecked,
  selectTeamFeaturesEnabled,
  setFeatureFlag,
} from './systemSlice'

// importing the store detects the browser's language, and Node 20 has no `navigator`
vi.hoisted(() => vi.stubGlobal('navigator', { languages: [] }))

const answer = vi.fn<(path: string) => Promise<{ status: number }>>()
beforeEach(() => void vi.stubGlobal('fetch', answer))
afterEach(() => void vi.unstubAllGlobals())

test.each([
  ['wants a token for it', [401, 404, 404], [true, false, false], 'healthy', []],
  ['knows no teams', [404, 200, 200], [false, true, true], 'unhealthy', []],
  ['is broken', [500, 200, 200], [false, true, true], 'unhealthy', ['myTeam']],
])('a server that %s', async (_, statuses, available, status, failed) => {
  // The probes call `fetch` synchronously in the order myTeam, invitations, members, so the queued
  // statuses reach them in that order.
  for (const one of statuses) answer.mockResolvedValueOnce({ status: one })
  await store.dispatch(detectTeamFeatures())
  const { system, team } = store.getState()
  const { enabled, endpoints } = system.featureFlags.teamFeatures
  expect(Object.values(endpoints)).toEqual(available)
  expect(enabled).toBe(available[0])
  expect(selectTeamFeaturesChecked({ system })).toBe(true)
  expect(system.healthCheck).toMatchObject({ status, lastChecked: expect.any(String) })
  expect(Object.keys(system.healthCheck.errors)).toEqual(failed)
  // A 500 leaves `myTeam` false as well, but it is recorded as an error and does not count as a
  // missing endpoint.
  expect(team.apiNotFound).toBe(statuses[0] === 404)
})

test('the live flag decides about the team features, whatever was found', () => {
  const isEnabled = () => selectTeamFeaturesEnabled(store.getState())
  store.dispatch(setFeatureFlag({ path: ['teamFeatures', 'enabled'], value: true }))
  expect(isEnabled()).toBe(true)
  // The stored flag is still true here, so a false result can only come from the live one.
  vi.stubGlobal('window', { __FEATURE_FLAGS: { TEAM_MANAGEMENT: false } })
  expect(isEnabled()).toBe(false)
})
