/*
 * Connects the setup requests to the store, after the schemas have checked the bodies. The routes
 * for one garage pass on the rider they are given as the owner, and the id of the user as author
 * or editor, as the two differ when a mechanic writes. Comparison has separate handlers, because
 * it works out an owner for each id.
 */
import { z } from 'zod'
import type { SetupsApi } from '@/contract/setups'
import type { Access } from '../lib/access'
import { message } from '../lib/checked'
import type { Handlers } from '../lib/routes'
import type { AsRead } from '../sharing/asRead'
import { compareSetups } from './compareSetups'
import { setupChanges, setupDraft } from './setupFields'
import type { SetupStore } from './setupStore'
import { texts } from './texts'

/**
 * Picked here and omitted from setupRoutes below, so each route of SetupsApi belongs to exactly
 * one of the two groups.
 */
type ComparisonApi = Pick<SetupsApi, 'POST /setups/compare'>

export const setupRoutes = (
  setups: SetupStore,
  asRead: AsRead,
): Handlers<Omit<SetupsApi, keyof ComparisonApi>> => ({
  'GET /setups': {
    // The query value is text: only the exact word 'true' includes archived setups.
    run: ({ rider, query }) => setups.longList(rider, query.includeArchived === 'true'),
  },
  'GET /setups/:id': {
    // Only this reply goes through asRead, which adds the owner and the reader's rights when the
    // setup belongs to somebody else.
    run: ({ rider, user, params }) => asRead(setups.get(rider, params.id), rider, user),
  },
  'POST /setups': {
    body: setupDraft,
    run: ({ rider, user, body }) => setups.add(rider, user.id, body),
  },
  'PUT /setups/:id': {
    body: setupChanges,
    run: ({ rider, user, params, body }) => setups.change(rider, params.id, user.id, body),
  },
  'DELETE /setups/:id': { run: ({ rider, params }) => setups.archive(rider, params.id) },
  'POST /setups/:id/duplicate': {
    run: ({ rider, user, params }) => setups.duplicate(rider, params.id, user.id),
  },
})

const compared = z.object({
  setupIds: z
    .array(z.uuid())
    .min(2, message(texts.twoSetupsAtLeast))
    .max(4, message(texts.fourSetupsAtMost)),
})

/** The setups can belong to several riders, so access is checked for each one. */
export const comparisonRoutes = (setups: SetupStore, access: Access): Handlers<ComparisonApi> => ({
  'POST /setups/compare': {
    body: compared,
    run: ({ user, body }) =>
      compareSetups(
        body.setupIds.map((id) => {
          const record = { id, family: 'setups' as const }
          // The owner found for the record is the scope in which `get` looks it up. A refusal for
          // one id ends the whole comparison, so there is no partial reply.
          return setups.get(access.ownerFor({ user, family: 'setups', need: 'read', record }), id)
        }),
      ),
  },
})
