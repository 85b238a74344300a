import type { Envelope } from './api'
import type { ChecklistCategory } from './events'

/** The rider's stock of this item. */
export type StockStatus = 'IN_STOCK' | 'LOW_STOCK' | 'OUT_OF_STOCK' | 'NOT_TRACKED'

export type PackingSuggestion = {
  name: string
  /** Why the item is suggested, in the language of `locale`. */
  reason?: string
  category: ChecklistCategory
  stockStatus: StockStatus
}

export type PackingList = {
  suggestions: PackingSuggestion[]
  /** True if computed from the rider's records, false or missing if written by a text model. */
  isComputed?: boolean
}

export type PackingApi = {
  /**
   * With a text model it takes up to a minute. An overloaded model is answered with 503 and `code`
   * "AI_TIMEOUT".
   */
  'GET /packing-suggestions/events/:id': {
    query: { locale?: string }
    reply: Envelope<PackingList>
  }
}
