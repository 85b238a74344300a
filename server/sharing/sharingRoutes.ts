/*
 * Connects the HTTP routes of sharing to the methods of Sharing. The schemas check and tidy the
 * bodies, and each handler passes on the signed-in user with the values from path, query and body.
 * Whose data is meant is taken from that user and not from the request, while the rules on roles
 * and ownership are left to Sharing, whose refusals pass through here uncaught.
 */
import { z } from 'zod'
import { type SharingApi, sharingInvitationTypes } from '@/contract/sharing'
import { message } from '../lib/checked'
import type { Handlers } from '../lib/routes'
import type { Sharing } from './sharing'
import { texts } from './texts'

const flag = z.boolean().optional()
/**
 * A missing flag stays missing instead of becoming false. The settings route depends on this:
 * setFlags keeps the stored value of each flag that the body leaves out.
 */
const flags = z.object({
  allowSessions: flag,
  allowSetups: flag,
  allowGarage: flag,
  allowChecklists: flag,
  allowEvents: flag,
  canWriteSessions: flag,
  canWriteSetups: flag,
  canWriteGarage: flag,
  canWriteChecklists: flag,
  canWriteEvents: flag,
  canAddMaintenance: flag,
})
/**
 * Checks form and length only. Ownership is checked in checkGarage, and an empty list is valid
 * here.
 */
const motorcycleIds = z.array(z.uuid()).max(500)

/**
 * Trimming and lower-casing come before the checks, so spaces around an address don't make it
 * invalid and Sharing gets one spelling of it.
 */
const invitation = z.object({
  recipientEmail: z
    .string()
    .trim()
    .toLowerCase()
    .max(254, message(texts.enterEmailToInvite))
    .pipe(z.email(message(texts.enterEmailToInvite))),
  type: z.enum(sharingInvitationTypes),
  motorcycleIds: motorcycleIds.optional(),
  permissions: flags.optional(),
})

export const sharingRoutes = (sharing: Sharing): Handlers<SharingApi> => ({
  'GET /sharing/permissions/rider': {
    run: ({ user }) => ({ success: true, permissions: sharing.given(user.id) }),
  },
  'GET /sharing/permissions/mechanic': {
    // Only the exact text "true" includes archived grants; "1" or a missing value doesn't.
    run: ({ user, query }) => ({
      success: true,
      permissions: sharing.received(user.id, query.includeArchived === 'true'),
    }),
  },
  'GET /sharing/invitations': {
    run: ({ user }) => ({ success: true, invitations: sharing.invitationsTo(user.id) }),
  },
  'GET /sharing/sent-invitations': {
    run: ({ user }) => ({ success: true, invitations: sharing.invitationsBy(user.id) }),
  },
  'POST /sharing/invite': {
    body: invitation,
    run: ({ user, body, locale }) => ({
      success: true,
      invitation: sharing.invite(user, body, locale),
    }),
  },
  'POST /sharing/invitations/:id/accept': {
    body: z.object({ motorcycleIds: motorcycleIds.optional() }),
    // Without motorcycleIds, accept falls back to an empty list. That is fine for a mechanic, but
    // a rider who accepts gets a 400.
    run: ({ user, params, body }) => ({
      success: true,
      sharingPermission: sharing.accept(user, params.id, body.motorcycleIds),
    }),
  },
  'POST /sharing/invitations/:id/reject': {
    run({ user, params }) {
      sharing.reject(user, params.id)
      return { success: true }
    },
  },
  'DELETE /sharing/invitations/:id': {
    run({ user, params }) {
      sharing.cancel(user.id, params.id)
      return { success: true }
    },
  },
  'PUT /sharing/permissions/:id/settings': {
    body: flags,
    run: ({ user, params, body }) => ({
      success: true,
      permission: sharing.setFlags(user.id, params.id, body),
    }),
  },
  'PUT /sharing/permissions/:id/motorcycles': {
    body: z.object({ motorcycleIds }),
    run: ({ user, params, body }) => ({
      success: true,
      permission: sharing.setMotorcycles(user.id, params.id, body.motorcycleIds),
    }),
  },
  'DELETE /sharing/permissions/:id': {
    run({ user, params }) {
      sharing.end(user.id, params.id)
      return { success: true }
    },
  },
  'POST /sharing/permissions/archive/:riderId': {
    // The path holds the id of the rider here, not that of a grant.
    run({ user, params }) {
      sharing.archive(user.id, params.riderId, true)
      return { success: true }
    },
  },
  'POST /sharing/permissions/unarchive/:riderId': {
    run({ user, params }) {
      sharing.archive(user.id, params.riderId, false)
      return { success: true }
    },
  },
})
