/*
 * Keeps what the client knows about its server: the base URL, the result of the last health check
 * and whether the team features exist. `detectTeamFeatures` probes the team endpoints in parallel
 * and hands its findings to the reducers, which set the flags and close the check through
 * `finish`. The endpoint `myTeam` alone decides whether the features are enabled. Components read
 * the outcome through the selectors, where a live flag on `window` takes precedence over the
 * detected one.
 */
import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { env } from '@/client/api/env'
import { logger, since } from '@/client/api/log'

const teamEndpoints = {
  myTeam: '/teams/my-team',
  invitations: '/teams/invitations',
  members: '/teams/members',
}
type Endpoint = keyof typeof teamEndpoints

type SystemState = {
  featureFlags: {
    /**
     * `checked` tells a negative result from a detection that has not finished yet; `enabled` is
     * false in both cases.
     */
    teamFeatures: { enabled: boolean; checked: boolean; endpoints: Record<Endpoint, boolean> }
  }
  apiBaseUrl: string
  healthCheck: {
    lastChecked: string | null
    status: 'idle' | 'checking' | 'healthy' | 'unhealthy'
    /**
     * An endpoint's name holds the failure of its own probe, `global` the failure of the detection
     * as a whole.
     */
    errors: Partial<Record<Endpoint | 'global', string>>
  }
}
type WithSystem = { system: SystemState }

const log = logger('systemSlice')

function apiBaseUrl() {
  // Without a `window`, as in Node, the runtime settings are not read at all.
  if (!globalThis.window) return '/api'
  const url = env().API_BASE_URL
  // A value that still starts and ends with a percent sign, such as '%API_BASE_URL%', is a
  // placeholder that nobody has filled in, so it counts as missing.
  if (url && !/^%.*%$/.test(url)) {
    logger('config').info(`Using runtime API base URL: ${url}`)
    return url
  }
  logger('config').warn('Runtime API_BASE_URL not found or not replaced, falling back to default')
  return '/api'
}

/**
 * Called while the slice is being created, so the base URL is read once, when this module is
 * loaded. Runtime settings that arrive later do not change it.
 */
function startState(): SystemState {
  const start = performance.now()
  const endpoints = { myTeam: false, invitations: false, members: false }
  const state: SystemState = {
    featureFlags: { teamFeatures: { enabled: false, checked: false, endpoints } },
    apiBaseUrl: apiBaseUrl(),
    healthCheck: { lastChecked: null, status: 'idle', errors: {} },
  }
  log.info(`System slice initialized in ${since(start)}`)
  return state
}

/** Whether the endpoint exists. A refusal such as 401 counts as yes; only 404 counts as no. */
async function answers(url: string) {
  // HEAD asks for the status without a body, and no cookies are sent, so the probe does not depend
  // on a session.
  const options: RequestInit = { method: 'HEAD', credentials: 'omit' }
  // After three seconds the request is aborted and `fetch` rejects, which `probe` records like any
  // other error.
  const { status } = await fetch(url, { ...options, signal: AbortSignal.timeout(3_000) })
  // A server error says nothing about whether the endpoint exists. So 503 throws, 404 gives false,
  // and 200 or 401 gives true.
  if (status >= 500) throw new Error(`The server answered with status ${status}`)
  return status !== 404
}

/** Detects whether this server has the team features. Works signed out, too. */
export const detectTeamFeatures = createAsyncThunk<
  Pick<SystemState['healthCheck'], 'errors'> & { endpoints: Record<Endpoint, boolean> },
  void,
  { state: WithSystem }
>('system/detectTeamFeatures', async (_, { getState }) => {
  const start = performance.now()
  log.info('Starting team feature detection')
  const baseUrl = getState().system.apiBaseUrl || apiBaseUrl()
  const endpoints = { myTeam: false, invitations: false, members: false }
  const errors: Partial<Record<Endpoint, string>> = {}
  // Each probe catches its own error, because a single rejection would make `Promise.all` reject
  // and lose the other results. A failed endpoint stays false and has an entry in `errors`, which
  // tells it from one that answered 404.
  const probe = async (name: Endpoint) => {
    try {
      endpoints[name] = await answers(baseUrl + teamEndpoints[name])
      if (!endpoints[name]) log.info(`Endpoint ${name} returned 404, marked as unavailable`)
    } catch (error) {
      errors[name] = error instanceof Error ? error.message : String(error)
    }
  }
  await Promise.all([probe('myTeam'), probe('invitations'), probe('members')])
  if (Object.keys(errors).length > 0) log.warn(`No answer from ${Object.keys(errors).join(', ')}`)
  log.info(`Team features ${endpoints.myTeam ? 'enabled' : 'disabled'} after ${since(start)}`)
  return { endpoints, errors }
})

export const systemSlice = createSlice({
  name: 'system',
  initialState: startState(),
  reducers: {
    /** Sets the flag at a path below `featureFlags`; missing levels are created. */
    setFeatureFlag(
      { featureFlags },
      { payload: { path, value } }: PayloadAction<{ path: string[]; value: unknown }>,
    ) {
      // For ['teamFeatures', 'enabled'] the loop moves `place` to `featureFlags.teamFeatures`, and
      // the last statement sets `enabled` there. The path needs at least one name.
      type Switches = { [name: string]: unknown }
      let place: Switches = featureFlags
      for (const name of path.slice(0, -1)) place = (place[name] ??= {}) as Switches // every value on the path is an object, only the last one is a boolean
      place[path.at(-1)!] = value
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(detectTeamFeatures.pending, (state) => {
        state.healthCheck.status = 'checking'
      })
      .addCase(detectTeamFeatures.fulfilled, (state, { payload: { endpoints, errors } }) => {
        const enabled = endpoints.myTeam
        state.featureFlags.teamFeatures = { enabled, checked: true, endpoints }
        finish(state, enabled, errors)
      })
      .addCase(detectTeamFeatures.rejected, (state, { error }) => {
        // Errors of single probes do not lead here, only a failure outside of them. There are no
        // new findings then, so `endpoints` keeps its previous values.
        Object.assign(state.featureFlags.teamFeatures, { enabled: false, checked: true })
        finish(state, false, { global: error.message || 'Unknown error' })
      }),
})

function finish(
  state: SystemState,
  isHealthy: boolean,
  errors: SystemState['healthCheck']['errors'],
) {
  // The whole health check is replaced, so errors of an earlier run do not linger. The time is
  // stored as text because a `Date` is not serializable.
  const status = isHealthy ? 'healthy' : 'unhealthy'
  state.healthCheck = { status, errors, lastChecked: new Date().toISOString() }
}

export const { setFeatureFlag } = systemSlice.actions

/**
 * Reads the live feature flag; before the flags are initialised, the result of
 * `detectTeamFeatures`.
 */
export function selectTeamFeaturesEnabled({ system }: WithSystem) {
  const live = globalThis.window?.__FEATURE_FLAGS
  // Once the live flags exist, a missing entry counts as off; the detected value is not consulted.
  return live ? live['TEAM_MANAGEMENT'] === true : system.featureFlags.teamFeatures.enabled
}

export const selectTeamFeaturesChecked = ({ system }: WithSystem) =>
  system.featureFlags.teamFeatures.checked
