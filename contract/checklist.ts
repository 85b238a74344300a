import type { Envelope, Outcome } from './api'
import type { UserSummary } from './users'

/** What a rider packs or does before every track day. */
export type ChecklistItem = {
  id: string
  name: string
  isChecked: boolean
  /** A group's name, as somebody typed it. */
  category: string | null
}

export type ChecklistDraft = { name: string; category?: string | null }

/** Another item of that name, whatever its capitals, is left as it is: "skipped". */
type Added = Envelope<ChecklistItem> & { status: 'created' | 'skipped' }

export type ChecklistApi = {
  'GET /checklist': { reply: Envelope<ChecklistItem[]> }
  'POST /checklist': { body: ChecklistDraft; reply: Added }
  'PUT /checklist/:id': {
    body: Partial<ChecklistDraft & Pick<ChecklistItem, 'isChecked'>>
    reply: Envelope<ChecklistItem>
  }
  'DELETE /checklist/:id': { reply: Outcome }
  /** Takes away all ticks; `count` is how many there were. */
  'POST /checklist/reset': { reply: Envelope<{ count: number }> }
  /** Leaves one of each name; `count` is how many went. */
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
