import type { Envelope } from './api'
import type { ChecklistCategory } from './events'

/** How much the rider has of it. */
export type StockStatus = 'IN_STOCK' | 'LOW_STOCK' | 'OUT_OF_STOCK' | 'NOT_TRACKED'

export type PackingSuggestion = {
  name: string
  /** Why, in the language that was asked for. */
  reason?: string
  category: ChecklistCategory
  stockStatus: StockStatus
}

export type PackingList = {
  suggestions: PackingSuggestion[]
  /** Worked out by rules from the rider's own records; otherwise a text model wrote it. */
  isComputed?: boolean
}

export type PackingApi = {
  /** Takes minutes where a text model is asked; one that is too busy answers 503 with `code` "AI_TIMEOUT". */
  'GET /packing-suggestions/events/:id': {
    query: { locale?: string }
    reply: Envelope<PackingList>
  }
}
