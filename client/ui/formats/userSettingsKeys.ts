/**
 * Query keys of the settings; `detail` extends `all`, so invalidating `all` reaches both.
 */
export const userSettingsKeys = {
  all: ['userSettings'] as const,
  detail: () => [...userSettingsKeys.all, 'detail'] as const,
}
