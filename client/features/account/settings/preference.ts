import type { UserSettings } from '@/contract/settings'

/** Saves a setting unless it is unchanged. Resolves to whether it is stored now. */
export type Send = <Key extends keyof UserSettings>(
  key: Key,
  value: UserSettings[Key],
) => Promise<boolean>
