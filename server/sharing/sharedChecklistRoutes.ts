/*
 * Lets a mechanic read, add and tick off checklist items of his riders. Where the path names a
 * rider, the grant is looked up first, by `ownerOf` for reading or `editableBy` for writing, and
 * the resulting owner is what the checklist store works on. The list over several riders takes its
 * grants from `sharing.ridersOf` instead.
 */
import { z } from 'zod'
import type { SharedChecklistsApi } from '@/contract/checklist'
import { checklistDraft } from '../checklist/checklistFields'
import type { ChecklistStore } from '../checklist/checklistStore'
import { type Access, allows, missing, type Owner } from '../lib/access'
import { Refusal } from '../lib/refusal'
import { type Caller, type Handlers, ok } from '../lib/routes'
import type { Sharing } from './sharing'
import { texts } from './texts'

type Stores = { access: Access; sharing: Sharing; checklist: ChecklistStore }

/**
 * An owner without a grant yields false, not undefined, so `canEdit` is a boolean in the answers.
 */
const mayEdit = ({ grant }: Owner) => !!grant && allows(grant, 'canWriteChecklists')

/** Checklists of riders, for their mechanics. */
export function sharedChecklistRoutes({
  access,
  sharing,
  checklist,
}: Stores): Handlers<SharedChecklistsApi> {
  // Anybody but a mechanic is treated as having no grant, and so meets the same refusal as a
  // mechanic with whom nothing is shared.
  function ownerOf(user: Caller, riderId: string): Owner {
    const grant = user.role === 'MECHANIC' ? access.grantOf(riderId, user.id) : undefined
    if (!grant || !allows(grant, 'allowChecklists')) throw missing(user)
    return { id: riderId, grant }
  }

  // The right to view is checked first: 403 goes only to a mechanic who may already see the list.
  function editableBy(user: Caller, riderId: string) {
    const owner = ownerOf(user, riderId)
    if (!mayEdit(owner)) throw new Refusal(403, texts.mayNotEdit)
    return owner
  }

  return {
    'GET /sharing/shared/checklists': {
      run: ({ user }) => ({
        success: true,
        checklists: sharing.ridersOf(user, 'checklists').map(({ rider, grant }) => {
          const owner = { id: rider.id, grant }
          return { rider, items: checklist.list(owner), canEdit: mayEdit(owner) }
        }),
      }),
    },
    'GET /sharing/rider/:riderId/checklists': {
      run({ user, params }) {
        const owner = ownerOf(user, params.riderId)
        return { success: true, items: checklist.list(owner), canEdit: mayEdit(owner) }
      },
    },
    'POST /sharing/rider/:riderId/checklists': {
      body: checklistDraft,
      run({ user, params, body }) {
        // `editableBy` is evaluated before `add` is called, so a refusal leaves nothing written.
        const { item, status } = checklist.add(editableBy(user, params.riderId), body)
        return { ...ok(item), status }
      },
    },
    'PATCH /sharing/rider/:riderId/checklists/:itemId': {
      body: z.object({ isChecked: z.boolean() }),
      run: ({ user, params, body }) =>
        ok(checklist.change(editableBy(user, params.riderId), params.itemId, body)),
    },
  }
}
