import type { ClientEnv } from '@/contract/api'

declare global {
  interface Window {
    __ENV?: Partial<ClientEnv>
  }
}

/** What the server told the page about this installation; everything may be missing. */
export const env = (): Partial<ClientEnv> => globalThis.window?.__ENV ?? {}
