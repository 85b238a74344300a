/*
 * Looks up a session's motorcycle and tires by id in the rider's records and returns their names
 * together with the name of the session's setup.
 */
import type { Session } from '@/contract/sessions'
import { bikeName } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { tireName } from './tireRecords'

/** What a session was ridden on, as far as it is recorded. */
export function equipmentOf(records: RiderRecords, session: Session) {
  const bike = records.motorcycles().find(({ id }) => id === session.motorcycleId)
  // Front comes before rear; an id without a matching tire adds nothing, so the list holds none to
  // two.
  const tires = [session.frontTireId, session.rearTireId].flatMap(
    (id) => records.tires().find((tire) => tire.id === id) ?? [],
  )
  // If the motorcycle isn't found, the one stored in the session's setup stands in.
  return {
    bike: bike ? bikeName(bike) : session.setup?.motorcycle && bikeName(session.setup.motorcycle),
    setup: session.setup?.name,
    tires: tires.map(tireName),
  }
}
