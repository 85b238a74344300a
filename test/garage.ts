import type { SharingPermissionFlags } from '@/contract/sharing'
import { settledFlags } from '@/server/sharing/flags'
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

/** The rider lets the mechanic do what the flags say, with these motorcycles. Gives the grant's id. */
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
