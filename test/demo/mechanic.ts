/*
 * Plays both sides of the work between riders and a mechanic through API calls: sharing offers,
 * customers with their motorcycles, and a conversation. Each call is made as the person it belongs
 * to, so rider and mechanic are both passed in. An offer sends an invitation to an email address,
 * and acceptOffer then takes it from the mechanic's own list. The conversation is opened on a
 * sharing permission, so main.ts has the rider's offer accepted long before it fills the talk.
 */
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { SharingPermissionFlags } from '@/contract/sharing'
import type { Track } from '@/contract/tracks'
import { first, join, type Person } from './ask'
import { season } from './days'

/** A rider invites the mechanic. */
export async function offer(
  rider: Person,
  { email: recipientEmail }: Person,
  motorcycles: { id: string }[],
  permissions: Partial<SharingPermissionFlags>,
) {
  const motorcycleIds = motorcycles.map(({ id }) => id)
  await rider('POST /sharing/invite', {
    body: { recipientEmail, type: 'RIDER_TO_MECHANIC', motorcycleIds, permissions },
  })
}

export async function acceptOffer(mechanic: Person) {
  const { invitations } = await mechanic('GET /sharing/invitations')
  // The sender is not compared: the first invitation in the list is taken. Accept one offer before
  // making the next, so that only one is open at a time.
  const { id } = first(invitations)
  await mechanic('POST /sharing/invitations/:id/accept', { params: { id }, body: {} })
}

/**
 * Creates the mechanic's own spare parts, a second rider whose oil service is due, and a third one with
 * an open invitation.
 */
export async function fillCustomers(mechanic: Person) {
  await mechanic('POST /spare-parts', {
    body: {
      name: 'Brake pads, front',
      category: 'BRAKES',
      quantity: 6,
      minQuantity: 2,
      unitCost: 52,
      manufacturer: 'Kaizan',
      partNumber: 'KB-214',
    },
  })

  const tomas = await join({ name: 'Tomas Novak', email: 'tomas@demo.test' })
  const ktm = await tomas('POST /motorcycles', {
    body: {
      bikeMake: 'KTM',
      bikeModel: 'RC 390',
      productionYear: 2022,
      odometer: 8900,
      oil_change_interval: 2500,
    },
  })
  // The next oil change falls at 6200 + 2500 = 8700, and the odometer already shows 8900, so the
  // service is 200 overdue.
  await tomas('POST /maintenance-records', {
    body: { motorcycleId: ktm.id, type: 'OIL_CHANGE', date: `${season}-03-28`, odometer: 6200 },
  })
  await offer(tomas, mechanic, [ktm], {
    allowGarage: true,
    allowSetups: true,
    canAddMaintenance: true,
  })
  await acceptOffer(mechanic)
  await tomas('POST /setups', {
    body: {
      name: 'Poznań club race',
      motorcycleId: ktm.id,
      frontCompression: 9,
      frontRebound: 11,
      frontSpring: 80,
      rearCompression: 10,
      rearRebound: 13,
      rearSpring: 85,
      sprocketFront: 15,
      sprocketRear: 45,
    },
  })

  const ela = await join({ name: 'Ela Marsh', email: 'ela@demo.test' })
  const triple = await ela('POST /motorcycles', {
    body: {
      bikeMake: 'Triumph',
      bikeModel: 'Street Triple 765',
      productionYear: 2021,
      odometer: 15_300,
    },
  })
  // No acceptOffer follows, so this invitation stays open. Keep it as the last offer, because a
  // later acceptOffer could pick it up instead of its own.
  await offer(ela, mechanic, [triple], { allowGarage: true, canAddMaintenance: true })
  return tomas
}

/** Creates a conversation between Mira and Jan, and one with the coach. */
export async function fillTalk(rider: Person, mechanic: Person, { id: trackId }: Track) {
  const { permissions } = await rider('GET /sharing/permissions/rider')
  const body = { sharingPermissionId: first(permissions).id }
  const { conversation } = await rider('POST /conversations', { body })
  // Returns the id of the new message, so that a later one can name it as the message it replies
  // to.
  const say = async (person: Person, content: string, replyToId?: string) => {
    const draft = { conversationId: conversation.id, content, replyToId }
    return (await person('POST /messages', { body: draft })).message.id
  }
  const tucks = await say(rider, 'The front tucks in turn 9 from lap 8 on. Only when it is hot.')
  await say(mechanic, 'How high is the front pressure when you come in?', tucks)
  await say(rider, '2.35 bar, right after the session.')
  await say(mechanic, 'Too much. Start with 2.0 cold, and one click softer on compression.')
  await say(mechanic, 'I am at box 14 with the tire warmers until noon.')

  const sessions = await rider('GET /sessions', { query: { trackId } })
  // A session without a best lap counts as Infinity. Math.min would turn null into 0 and undefined
  // into NaN, and then no session would match the result below.
  const quickest = Math.min(...sessions.map(({ bestLapTime }) => bestLapTime ?? Infinity))
  const best = first(sessions, ({ bestLapTime }) => bestLapTime === quickest)
  // The category decides what entityId refers to: a track's id for 'track', a session's id for
  // 'session'.
  const ask = (category: AiCoachCategory, entityId: string, questionTemplate: string) =>
    rider('POST /ai-coach/query', {
      body: {
        category,
        entityId,
        questionTemplate,
        customQuestion: null,
        parameters: null,
        locale: 'en',
      },
    })
  await ask('track', trackId, 'track_progress')
  await ask('session', best.id, 'analyze_laps')
}
