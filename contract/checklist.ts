import type { Envelope, Outcome } from './api'
import type { UserSummary } from './users'

/** What a rider packs or does before every track day. */
export type ChecklistItem = {
  id: string
  name: string
  isChecked: boolean
  /** The name of a group, as entered. */
  category: string | null
}

export type ChecklistDraft = { name: string; category?: string | null }

/** "skipped": there is an item with this name already (case-insensitive). */
type Added = Envelope<ChecklistItem> & { status: 'created' | 'skipped' }

export type ChecklistApi = {
  'GET /checklist': { reply: Envelope<ChecklistItem[]> }
  'POST /checklist': { body: ChecklistDraft; reply: Added }
  'PUT /checklist/:id': {
    body: Partial<ChecklistDraft & Pick<ChecklistItem, 'isChecked'>>
    reply: Envelope<ChecklistItem>
  }
  'DELETE /checklist/:id': { reply: Outcome }
  /** Unticks all items. `count`: how many were ticked. */
  'POST /checklist/reset': { reply: Envelope<{ count: number }> }
  /** Deletes items with duplicate names. `count`: how many were deleted. */
  'POST /checklist/cleanup': { reply: Envelope<{ count: number }> }
}

/** The checklist of a rider as his mechanic sees it. */
export type SharedChecklist = {
  rider: UserSummary
  items: ChecklistItem[]
  /** Whether the mechanic may add and tick. */
  canEdit: boolean
}

export type SharedChecklistsApi = {
  'GET /sharing/shared/checklists': { reply: Outcome & { checklists: SharedChecklist[] } }
  'GET /sharing/rider/:riderId/checklists': {
    reply: Outcome & Pick<SharedChecklist, 'items' | 'canEdit'>
  }
  'POST /sharing/rider/:riderId/checklists': { body: ChecklistDraft; reply: Added }
  'PATCH /sharing/rider/:riderId/checklists/:itemId': {
    body: { isChecked: boolean }
    reply: Envelope<ChecklistItem>
  }
}
