/*
 * Runs the life of a sharing: an invitation is sent, then accepted, rejected or cancelled, and an
 * accepted one becomes a grant that the rider can change or end. A grant takes over the id of its
 * invitation, so one id serves the client before and after the answer, and termsOf looks for it in
 * both stores. The rider's side always decides the terms: flags and motorcycles come from the
 * rider's invitation, or the motorcycles from the rider's acceptance. Failed checks throw a
 * Refusal with a status and a translated text. The steps that write to several rows run inside a
 * transaction.
 */
import type { Database } from 'better-sqlite3'
import type {
  SharingInvitationDraft,
  SharingPermission,
  SharingPermissionFlags,
} from '@/contract/sharing'
import type { AccountStore } from '../auth/accountStore'
import { type FamilyName, opens } from '../lib/access'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import type { Caller } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { InvitationMails } from '../mail/invitationMails'
import { readOnly, settledFlags } from './sharingFlags'
import { grantStore, motorcyclesIn, toPermission } from './grantStore'
import { type Invitation, invitationStore, toInvitation } from './invitationStore'
import { texts } from './texts'

type Parts = { accounts: AccountStore; mailInvitation: InvitationMails }

export type Sharing = ReturnType<typeof sharing>

/** Grants between riders and mechanics: how they are offered, accepted, changed and ended. */
export function sharing(
  database: Database,
  clock: () => Date,
  { accounts, mailInvitation }: Parts,
) {
  const grants = grantStore(database, clock)
  const invitations = invitationStore(database, clock)
  // Takes the ids as one JSON text and gives back one JSON text, which awaited parses into the
  // motorcycles of the pending grant.
  const namesOf = database.prepare<[string], string>(`SELECT ${motorcyclesIn('?')}`).pluck()

  /** Shows an open invitation of a rider as a pending grant. */
  const awaited = (invitation: Invitation): SharingPermission => ({
    id: invitation.id,
    status: 'PENDING',
    isArchived: false,
    createdAt: invitation.createdAt,
    rider: toInvitation(invitation).sender,
    riderId: invitation.senderId,
    mechanic: { id: '', ...toInvitation(invitation).recipient },
    motorcycles: JSON.parse(namesOf.get(invitation.motorcycleIds)!),
    permissions: JSON.parse(invitation.permissions),
  })
  // The type tells which side is the rider: here the sender, otherwise the recipient. Only
  // invitations of this type carry terms worth showing as a pending grant.
  const fromRider = ({ type }: Invitation) => type === 'RIDER_TO_MECHANIC'

  // Compares the number of matching rows with the number of distinct ids, so a repeated id does no
  // harm: for ['a', 'a', 'b'] both are 2 if the rider owns a and b. If b is archived or belongs to
  // someone else, 1 is not 2 and the call is refused. An empty list passes, as 0 equals 0.
  function checkGarage(riderId: string, motorcycleIds: string[]) {
    const own = database
      .prepare<[string, string], number>(
        `SELECT count(*) FROM motorcycle
         WHERE ownerId = ? AND isArchived = 0 AND id IN (SELECT value FROM json_each(?))`,
      )
      .pluck()
      .get(riderId, JSON.stringify(motorcycleIds))
    if (own !== new Set(motorcycleIds).size) throw new Refusal(400, texts.onlyOwnMotorcycles)
  }

  // Lets an e-mail address without an account through, because a person can be invited before
  // signing up. Only the sender's own role is checked, against the direction of the invitation.
  function checkPeople(sender: Caller, recipientEmail: string, isFromRider: boolean) {
    const recipient = accounts.byEmail(recipientEmail)
    if (recipient?.id === sender.id) throw new Refusal(400, texts.notYourself)
    if (sender.role !== (isFromRider ? 'RIDER' : 'MECHANIC'))
      throw new Refusal(403, texts.invitesAcrossRoles)
    // an account with another role gives no error: that would reveal that it exists
    const pair = recipient && pairOf(isFromRider, sender.id, recipient.id)
    // Only a grant in force blocks a new invitation. After a rejected one the same two people can
    // try again.
    if (pair && grants.between(pair)?.status === 'ACCEPTED')
      throw new Refusal(409, texts.sharingAlready)
  }

  // Puts sender and recipient into their places as rider and mechanic. Grants are looked up by
  // this pair, so a swapped order would miss them.
  const pairOf = (isFromRider: boolean, senderId: string, recipientId: string) =>
    isFromRider
      ? { riderId: senderId, mechanicId: recipientId }
      : { riderId: recipientId, mechanicId: senderId }

  /** An open invitation to this user. */
  function addressedTo(userId: string, id: string) {
    // Searches only among this user's invitations, so an id that belongs to somebody else gets the
    // same 404 as one that doesn't exist.
    const invitation = invitations.received(userId).find((row) => row.id === id)
    if (!invitation) throw new Refusal(404, sharedTexts.invitationClosed)
    return invitation
  }

  /** The grant or open invitation with this id, and how to change it. */
  function termsOf(riderId: string, id: string) {
    // The grant must come first: it has the same id as the invitation it came from.
    const grant = grants.given(riderId).find((row) => row.id === id)
    const invitation = grant ? undefined : invitations.pending(id)
    // read is a function so that callers can fetch the row again after setTerms. The values spread
    // here are those from before the change.
    if (grant) return { ...grant, store: grants, read: () => toPermission(grants.between(grant)!) }
    // Only a rider's own invitation can be changed here. One sent by a mechanic has fixed flags
    // and no motorcycles until the rider accepts it.
    if (invitation?.senderId === riderId && fromRider(invitation))
      return { ...invitation, store: invitations, read: () => awaited(invitations.pending(id)!) }
    throw new Refusal(404, texts.permissionGone)
  }

  return {
    given: (riderId: string) => [
      ...grants.given(riderId).map(toPermission),
      ...invitations
        .sent(riderId)
        .filter((row) => row.status === 'PENDING' && fromRider(row))
        .map(awaited),
    ],

    /** One entry for each rider: a new offer replaces a grant that has ended. */
    received(mechanicId: string, includeArchived: boolean) {
      // Invitations sent by mechanics are left out, as they offer this mechanic nothing.
      // includeArchived affects only the grants; offers are listed either way.
      const offers = invitations.received(mechanicId).filter(fromRider)
      const isOver = ({ riderId }: { riderId: string }) =>
        offers.some(({ senderId }) => senderId === riderId)
      return [
        ...grants
          .received(mechanicId, includeArchived)
          .filter((row) => !isOver(row))
          .map(toPermission),
        ...offers.map(awaited),
      ]
    },

    invitationsTo: (userId: string) => invitations.received(userId).map(toInvitation),
    invitationsBy: (userId: string) => invitations.sent(userId).map(toInvitation),

    invite: (sender: Caller, draft: SharingInvitationDraft, locale?: string) =>
      transaction(database, () => {
        const { type, recipientEmail, motorcycleIds = [], permissions = {} } = draft
        const isFromRider = type === 'RIDER_TO_MECHANIC'
        checkPeople(sender, recipientEmail, isFromRider)
        if (isFromRider) checkGarage(sender.id, motorcycleIds)
        // A mechanic can't ask for more than readOnly: flags and motorcycles in the draft are
        // ignored, and the rider chooses the motorcycles when accepting.
        const terms = {
          permissions: JSON.stringify(settledFlags(isFromRider ? permissions : readOnly)),
          motorcycleIds: JSON.stringify(isFromRider ? motorcycleIds : []),
        }
        // Inviting the same address again updates the open invitation and keeps its id, so there
        // is no second one to answer. The mail goes out again with the new terms.
        const earlier = invitations.pendingBetween(sender.id, recipientEmail)
        if (earlier) invitations.setTerms(earlier.id, terms.permissions, terms.motorcycleIds)
        const id =
          earlier?.id ?? invitations.add({ type, senderId: sender.id, recipientEmail, ...terms })
        // Read back after the write, so the mail and the reply show the stored invitation, whether
        // it is new or updated.
        const invitation = toInvitation(invitations.pending(id)!)
        const whom = isFromRider
          ? ({ kind: 'toMechanic', role: 'MECHANIC' } as const)
          : ({ kind: 'toRider', role: 'RIDER' } as const)
        mailInvitation({ ...invitation, ...whom }, locale)
        return invitation
      }),

    accept: (user: Caller, id: string, chosen: string[] = []) =>
      transaction(database, () => {
        // a repeated request, after a lost reply
        const inForce = [...grants.given(user.id), ...grants.received(user.id, true)].find(
          (grant) => grant.id === id && grant.status === 'ACCEPTED',
        )
        // Returns the grant as it stands. Motorcycles sent with the repeated request are not
        // applied; setMotorcycles is the way to change them.
        if (inForce) return toPermission(inForce)
        const invitation = addressedTo(user.id, id)
        const isFromRider = fromRider(invitation)
        // Needs its own check, since checkGarage accepts an empty list.
        if (!isFromRider && !chosen.length) throw new Refusal(400, texts.chooseMotorcyclesToShare)
        if (!isFromRider) checkGarage(user.id, chosen)
        const pair = pairOf(isFromRider, invitation.senderId, user.id)
        // If the rider sent the invitation, its motorcycles count and whatever the mechanic sends
        // as chosen is ignored.
        const motorcycleIds = isFromRider ? invitation.motorcycleIds : JSON.stringify(chosen)
        const { permissions } = invitation
        grants.settle({ ...pair, id, status: 'ACCEPTED', permissions, motorcycleIds })
        invitations.setStatus(id, 'ACCEPTED')
        // Both may have invited each other. Once one invitation is accepted, the one in the other
        // direction is cancelled, or it would stay open beside a grant in force.
        const crossed = invitations.pendingBetween(user.id, invitation.senderEmail)
        if (crossed) invitations.setStatus(crossed.id, 'CANCELLED')
        return toPermission(grants.between(pair)!)
      }),

    reject: (user: Caller, id: string) =>
      transaction(database, () => {
        const invitation = addressedTo(user.id, id)
        invitations.setStatus(id, 'REJECTED')
        if (!fromRider(invitation)) return // it offers no grant that the list could show as rejected
        const { senderId: riderId, permissions, motorcycleIds } = invitation
        const pair = { riderId, mechanicId: user.id }
        // A rejection must not overwrite a grant in force between the same two people.
        if (grants.between(pair)?.status !== 'ACCEPTED')
          grants.settle({ ...pair, id, status: 'REJECTED', permissions, motorcycleIds })
      }),

    cancel(userId: string, id: string) {
      // A missing invitation gives undefined, which differs from any user id, so it ends in the
      // same 404 as an invitation sent by someone else.
      if (invitations.pending(id)?.senderId !== userId)
        throw new Refusal(404, sharedTexts.invitationClosed)
      invitations.setStatus(id, 'CANCELLED')
    },

    setFlags(riderId: string, id: string, flags: Partial<SharingPermissionFlags>) {
      const { permissions, motorcycleIds, store, read } = termsOf(riderId, id)
      // The given flags go over the stored ones, and the result is settled again. Switching off
      // allowSetups therefore also clears a stored canWriteSetups, and switching it on later
      // doesn't bring that back.
      const settled = settledFlags({ ...JSON.parse(permissions), ...flags })
      store.setTerms(id, JSON.stringify(settled), motorcycleIds)
      return read()
    },

    setMotorcycles(riderId: string, id: string, motorcycleIds: string[]) {
      const { permissions, store, read } = termsOf(riderId, id)
      // Runs after termsOf, so an unknown id is answered with 404 before the motorcycles are
      // looked at.
      checkGarage(riderId, motorcycleIds)
      store.setTerms(id, permissions, JSON.stringify(motorcycleIds))
      return read()
    },

    /** Ends a grant, or cancels an open invitation. */
    end: (riderId: string, id: string) =>
      transaction(database, () => {
        const terms = termsOf(riderId, id)
        // Only grants have a mechanicId, so this key tells them from invitations.
        if (!('mechanicId' in terms)) return invitations.setStatus(id, 'CANCELLED')
        grants.revoke(id)
        invitations.closeBetween(terms)
      }),

    // Works on the pair, not on a grant id, and is called with the mechanic's own id. A falsy
    // result from the store becomes a 404.
    archive(mechanicId: string, riderId: string, isArchived: boolean) {
      if (!grants.archive({ riderId, mechanicId }, isArchived))
        throw new Refusal(404, texts.riderNotSharing)
    },

    /** The riders who share a family of records with this mechanic. */
    ridersOf: ({ id, role }: Caller, family: FamilyName) =>
      grants
        .received(id, false)
        .filter(({ status }) => status === 'ACCEPTED' && role === 'MECHANIC')
        .map((row) => ({
          rider: toPermission(row).rider,
          grant: {
            mechanicId: id,
            permissions: JSON.parse(row.permissions),
            motorcycleIds: JSON.parse(row.motorcycleIds),
          },
        }))
        .filter(({ grant }) => opens(grant, family)),
  }
}
