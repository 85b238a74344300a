import { type EarlyRead, readWith } from '@/client/api/earlyRead'

/** The latest rides stand there at once; the rest of ten years is asked for after them. */
export const firstRides = { limit: 40 }

export const sessionListReads = (): EarlyRead[] => [readWith('/sessions', firstRides)]
