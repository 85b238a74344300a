import type { FastifyInstance } from 'fastify'
import type { FamilyName } from '@/server/lib/access'
import { r6, share, sheet } from './garage'
import { paper } from './papers'
import { join, type Person } from './serve'
import { brno } from './tracks'

/** A rider and one record of hers in every family, so that a test can try who gets at them. */
export async function fillWorld(app: FastifyInstance) {
  const rider = await join(app, 'RIDER', { name: 'Mira Lang' })
  const add = async (path: string, body: object): Promise<string> => {
    const reply = await rider.post(path, body)
    if (reply.status !== 200) throw new Error(`${path}: ${reply.body.message}`)
    return (reply.body.data ?? reply.body).id
  }
  const motorcycleId = await add('/motorcycles', r6)
  const day = { motorcycleId, date: '2026-05-02' }
  const records: Partial<Record<FamilyName, string>> = {
    motorcycles: motorcycleId,
    setups: await add('/setups', { ...sheet, motorcycleId }),
    maintenance: await add('/maintenance-records', { ...day, type: 'OIL_CHANGE' }),
    documents: await add('/documents', paper()),
    tracks: await add('/tracks', brno),
  }
  return { rider, records }
}

/** Her mechanic, for whom she opened what the flags say. */
export async function mechanicOf(
  { rider, records }: { rider: Person; records: { motorcycles?: string } },
  flags: Parameters<typeof share>[2],
) {
  const mechanic = await join(rider.app, 'MECHANIC')
  share(rider, mechanic, flags, [records.motorcycles!])
  return mechanic
}
