import type { UserSettings } from '@/contract/settings'

/** Stores one setting, if it is another than before. Gives whether it stands now. */
export type Send = <Key extends keyof UserSettings>(
  key: Key,
  value: UserSettings[Key],
) => Promise<boolean>
