import { type EarlyRead, readWith } from '@/client/api/earlyRead'

/** The first page of the session list. The complete list is requested only after it has loaded. */
export const firstSessions = { limit: 40 }

export const sessionListReads = (): EarlyRead[] => [readWith('/sessions', firstSessions)]
