import type { ClientEnv } from '@/contract/api'

declare global {
  interface Window {
    __ENV?: Partial<ClientEnv>
  }
}

/** The settings from `/env.js`. Every member may be missing. */
export const env = (): Partial<ClientEnv> => globalThis.window?.__ENV ?? {}
