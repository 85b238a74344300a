import type { FastifyInstance } from 'fastify'
import type { FamilyName } from '@/server/lib/access'
import { r6, share, sheet } from './garage'
import { paper } from './papers'
import { join, type Person } from './serve'
import { brno } from './tracks'

type Records = Partial<Record<FamilyName, string>>

/** What stands in the records of her two motorcycles; the second is shared with nobody. */
export const words = { shown: 'Bluebird', hidden: 'Quicksilver' }
/** Her best laps and oil intervals: what is worked out from a record has no other trace of it. */
const figures = { [words.shown]: 2_345_678, [words.hidden]: 1_234_567 }

/** A rider and one record of hers in every family, so that a test can try who gets at them. */
export async function fillWorld(app: FastifyInstance) {
  const rider = await join(app, 'RIDER', { name: 'Mira Lang' })
  const add = async (path: string, body: object): Promise<string> => {
    const reply = await rider.post(path, body)
    if (reply.status !== 200) throw new Error(`${path}: ${reply.body.message}`)
    return (reply.body.data ?? reply.body).id
  }
  const trackId = await add('/tracks', { ...brno, layout: words.shown })

  /** One record in every family that belongs to a motorcycle, with the word in what lists show. */
  async function ofMotorcycle(word: string): Promise<Records> {
    const motorcycleId = await add('/motorcycles', {
      ...r6,
      nickname: word,
      oil_change_interval: figures[word],
    })
    const setupId = await add('/setups', { ...sheet, motorcycleId, name: word })
    const day = { motorcycleId, date: '2026-05-02' }
    const job = { ...day, type: 'OIL_CHANGE', description: word }
    const part = { name: word, category: 'BRAKES', quantity: 5, motorcycleId }
    const sparePartId = await add('/spare-parts', part)
    const use = { sparePartId, quantity: 1, usedAt: day.date, reason: word }
    const ride = { trackId, setupId, date: '2026-05-02T09:00:00Z', type: 'practice', notes: word }
    return {
      motorcycles: motorcycleId,
      setups: setupId,
      maintenance: await add('/maintenance-records', job),
      spareParts: sparePartId,
      sparePartUsage: await add('/spare-parts/usage', use),
      sessions: await add('/sessions', { ...ride, bestLapTime: figures[word] }),
    }
  }

  const records: Records = {
    ...(await ofMotorcycle(words.shown)),
    documents: await add('/documents', paper({ title: words.shown })),
    tracks: trackId,
    weather: trackId,
    events: await add('/events', { trackId, startDate: '2026-05-02T10:00:00Z', info: words.shown }),
    checklists: await add('/checklist', { name: words.shown }),
    tires: await add('/tires', { make: 'Torvik', model: words.shown }),
  }
  const hidden = await ofMotorcycle(words.hidden)
  await nameHidden(rider, records, hidden)
  const named: Record<string, string> = { '/admin/tracks': trackId, ...(await addNamed(rider)) }
  return { rider, records, hidden, named }
}

/** Records that her mechanic sees come to name some that he does not. */
async function nameHidden(
  rider: Person,
  { motorcycles, tracks, events }: Records,
  hidden: Records,
) {
  const tires = { frontTireId: null, rearTireId: null }
  const equipment = { motorcycleId: hidden.motorcycles, setupId: hidden.setups, ...tires }
  await rider.post(`/events/${events}/equipment/planned`, equipment)
  const { id } = (await rider.post('/setups', { ...sheet, motorcycleId: motorcycles })).body
  const ride = { trackId: tracks, setupId: id, date: '2026-05-03T09:00:00Z', type: 'practice' }
  await rider.post('/sessions', ride)
  await rider.put(`/setups/${id}`, { motorcycleId: hidden.motorcycles, name: words.hidden })
}

/** What calls without a family name, by the path before the id. */
async function addNamed(rider: Person): Promise<Record<string, string>> {
  const [mechanic, mate] = [await join(rider.app, 'MECHANIC'), await join(rider.app)]
  const grant = share(rider, mechanic, {}, [])
  const { body } = await rider.post('/sharing/invite', {
    recipientEmail: 'somebody@example.com',
    type: 'RIDER_TO_MECHANIC',
  })
  const invitation = crypto.randomUUID()
  rider.app.database
    .prepare(
      `INSERT INTO teamInvitation (id, senderId, recipientEmail, role, status, createdAt)
       SELECT ?, ?, email, 'RIDER', 'PENDING', '' FROM user WHERE id = ?`,
    )
    .run(invitation, mate.id, rider.id)
  return {
    '/admin/users': rider.id,
    '/sharing/rider': rider.id,
    '/sharing/invitations': body.invitation.id,
    '/sharing/permissions': grant,
    '/sharing/permissions/archive': rider.id,
    '/sharing/permissions/unarchive': rider.id,
    '/teams/invitations': invitation,
  }
}

/** Her mechanic, for whom she opened what the flags say on the first of her motorcycles. */
export async function mechanicOf(
  { rider, records }: { rider: Person; records: Records },
  flags: Parameters<typeof share>[2],
) {
  const mechanic = await join(rider.app, 'MECHANIC')
  share(rider, mechanic, flags, [records.motorcycles!])
  return mechanic
}

/** The flags of a grant: all that lets somebody look, and all that lets him write. */
export const views = {
  allowSessions: true,
  allowSetups: true,
  allowGarage: true,
  allowChecklists: true,
  allowEvents: true,
}
export const edits = {
  canWriteSessions: true,
  canWriteSetups: true,
  canWriteGarage: true,
  canWriteChecklists: true,
  canWriteEvents: true,
  canAddMaintenance: true,
}

/** Whether any of it comes from the records with this word. */
export const tells = (answer: unknown, word: string) =>
  [word, String(figures[word])].some((trace) => JSON.stringify(answer).includes(trace))
