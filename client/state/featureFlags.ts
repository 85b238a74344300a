import { useEffect, useState } from 'react'
import { logger } from '@/client/api/log'
import { loadPage } from '@/client/api/pageLoad'

type Flags = Record<string, boolean>

/** Default values, the same for all users. */
const defaults: Flags = {
  RIDER_FEATURES: true,
  MECHANIC_FEATURES: true,
  RIDER_MECHANIC_SHARING: true,
  TEAM_CREATION: true,
  TEAM_MANAGEMENT: true,
  TEAM_INVITATIONS: true,
  TEAM_RESOURCE_SHARING: false,
  TEAM_ANALYTICS: false,
  ADVANCED_PERMISSIONS: false,
}

declare global {
  interface Window {
    __FEATURE_FLAGS?: Flags
    __refreshFeatureFlags?: () => void
    resetFeatureFlags?: () => void
  }
}

const overrideKey = '__TEST_PANEL_OVERRIDE'
const testFlagsKey = '__TEST_PANEL_FEATURE_FLAGS'
const savedFlagsKey = '__FEATURE_FLAGS'
const updated = 'featureFlagsUpdated'

/** In test mode this device has its own flag values, which survive a reload. */
export const testMode = {
  key: overrideKey,
  isOn: () => localStorage.getItem(overrideKey) === 'true',
  set: (isOn: boolean) => localStorage.setItem(overrideKey, String(isOn)),
}

function storedTestFlags(): object | undefined {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(testFlagsKey) ?? 'null')
    return typeof stored === 'object' && stored ? stored : undefined
  } catch (error) {
    logger('featureFlagInitializer').error('Cannot read the stored test panel flags:', error)
  }
}

/** Sets up `window.__FEATURE_FLAGS`. Must run once, before the first render. */
export function featureFlagInitializer() {
  const log = logger('featureFlagInitializer')
  const flags: Flags = { ...defaults }
  const stored = testMode.isOn() ? storedTestFlags() : undefined
  if (stored) {
    const values = new Map<string, unknown>(Object.entries(stored))
    for (const name of Object.keys(flags))
      if (values.has(name)) flags[name] = values.get(name) === true
    log.info('Using test panel flags (highest priority)')
  }
  window.__FEATURE_FLAGS = flags
  log.info(
    `Initialized feature flags from: ${stored ? 'test_panel' : 'defaults'} ${JSON.stringify(flags)}`,
  )
  window.resetFeatureFlags = reset
}

/** Removes all flag values stored on this device and reloads the page. */
function reset() {
  logger('featureFlagInitializer').info('Resetting all feature flags to defaults')
  for (const key of [overrideKey, testFlagsKey, savedFlagsKey]) localStorage.removeItem(key)
  loadPage(location.pathname)
}

function save(key: string) {
  try {
    localStorage.setItem(key, JSON.stringify(window.__FEATURE_FLAGS))
  } catch (error) {
    logger('featureFlagService').error('Cannot save the feature flags:', error)
  }
}

export const featureFlagService = {
  reset,

  start() {
    window.__FEATURE_FLAGS ??= { ...defaults }
    window.__refreshFeatureFlags = () => featureFlagService.refresh()
  },

  /** Notifies all `useFeatureFlag` hooks of a change and stores the flags on this device. */
  refresh() {
    window.dispatchEvent(new Event(updated))
    logger('featureFlagService').info(`Live flags: ${JSON.stringify(window.__FEATURE_FLAGS)}`)
    save(testMode.isOn() ? testFlagsKey : savedFlagsKey)
  },

  /** Toggles a flag on this device. Returns false when the flags are not initialised. */
  toggle(name: string) {
    const live = window.__FEATURE_FLAGS
    if (!live) {
      logger('featureFlagService').error('There are no live feature flags')
      return false
    }
    live[name] = live[name] !== true
    save(testFlagsKey)
    testMode.set(true)
    window.dispatchEvent(new Event(updated))
    return true
  },
}

export function isFeatureEnabled(name: string): boolean {
  const log = logger('isFeatureEnabled')
  const live = window.__FEATURE_FLAGS
  if (live && Object.hasOwn(live, name)) {
    const isOn = live[name] === true
    log.info(`Flag '${name}' = ${isOn}${testMode.isOn() ? ' (from test panel)' : ''}`)
    return isOn
  }
  log.info(`Using fallback for '${name}'`)
  return Object.hasOwn(defaults, name) && defaults[name] === true
}

/** The current value of a flag; re-renders when it changes. */
export function useFeatureFlag(name: string) {
  const [isOn, setIsOn] = useState(() => isFeatureEnabled(name))
  useEffect(() => {
    const read = () => setIsOn(isFeatureEnabled(name))
    window.addEventListener(updated, read)
    return () => window.removeEventListener(updated, read)
  }, [name])
  return isOn
}
