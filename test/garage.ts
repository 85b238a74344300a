import type { SharingPermissionFlags } from '@/contract/sharing'
import { settledFlags } from '@/server/sharing/sharingFlags'
import type { Person } from './serve'

export const r6 = {
  bikeMake: 'Yamaha',
  bikeModel: 'YZF-R6',
  productionYear: 2020,
  odometer: 12_000,
}

export const sheet = {
  name: 'Brno hot',
  frontCompression: 12,
  frontRebound: 10,
  frontSpring: 95,
  rearCompression: 14,
  rearRebound: 12,
  rearSpring: 100,
  sprocketFront: 15,
  sprocketRear: 46,
}

/** Creates a grant with these permissions and motorcycles. Returns its id. */
export function share(
  rider: Person,
  mechanic: Person,
  flags: Partial<SharingPermissionFlags>,
  motorcycleIds: string[],
) {
  const [id, now] = [crypto.randomUUID(), new Date().toISOString()]
  rider.app.database
    .prepare(
      `REPLACE INTO sharingGrant (id, riderId, mechanicId, status, permissions, motorcycleIds, createdAt)
       VALUES (?, ?, ?, 'ACCEPTED', ?, ?, ?)`,
    )
    .run(
      id,
      rider.id,
      mechanic.id,
      JSON.stringify(settledFlags(flags)),
      JSON.stringify(motorcycleIds),
      now,
    )
  return id
}
