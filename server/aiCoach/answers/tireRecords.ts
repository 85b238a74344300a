/** A tire of the rider: its name, the rides on it and the others like it. */

import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import { Refusal } from '../../lib/refusal'
import { sharedTexts } from '../../lib/sharedTexts'
import { officialTires } from '../../tires/officialTires'
import type { RiderRecords } from '../riderRecords'
import { capitalized, plainly } from '../formatter'

export const tireName = ({ uniqueID, make, model, compound }: Tire) =>
  `${make} ${model}${compound ? ` ${compound}` : ''} (${uniqueID})`

/** A sentence about a tire that follows another one about it. */
export const withoutName = (text: string, tire: Tire) =>
  capitalized(text.replace(`${plainly(tireName(tire))}: `, ''))

export function tireOf(records: RiderRecords, id: string) {
  const tire = records.tires().find((one) => one.id === id)
  if (!tire) throw new Refusal(404, sharedTexts.tireNotFound)
  return tire
}

const isOn =
  (ids: string[]) =>
  ({ frontTireId, rearTireId }: Session) =>
    ids.includes(frontTireId ?? '') || ids.includes(rearTireId ?? '')

export const sessionsOn = (records: RiderRecords, ...ids: string[]) =>
  records.sessions().filter(isOn(ids))

export const ridesOn = (records: RiderRecords, ...ids: string[]) =>
  records.rides().filter(isOn(ids))

export const isSameKind = (one: Tire, other: Tire) =>
  one.orientation === other.orientation && one.type === other.type

export const catalogued = ({ make, model, compound, orientation }: Tire) =>
  officialTires.find(
    (known) =>
      known.manufacturer === make &&
      known.model === model &&
      (known.compound ?? null) === compound &&
      known.orientation === orientation,
  )

/**
 * The ids of all tires of the same make, model, compound and wheel. Their sessions are evaluated
 * together.
 */
export const alike = (records: RiderRecords, tire: Tire) =>
  records
    .tires()
    .filter(
      (other) =>
        isSameKind(other, tire) &&
        other.make === tire.make &&
        other.model === tire.model &&
        other.compound === tire.compound,
    )
    .map(({ id }) => id)
