/** The kinds of parts that a text names, and when such parts were fitted. */

import type { MaintenanceRecord, MaintenanceType } from '@/contract/maintenance'
import type { SparePart } from '@/contract/spareParts'
import { type Work, workOf } from './costs'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import {
  type Nuance,
  nuancesIn,
  partKindNames,
  rarePartNames,
  type Topic,
  topicsIn,
} from '../questions/topics'

/** They are serviced, but rarely changed as a whole. */
const suspension = ['fork', 'shock'] satisfies Nuance[]

export type PartKind = Topic | (typeof rarePartNames)[number] | (typeof suspension)[number]

/** What general words stand for, where a text doesn't say which is meant. */
const exactKinds: Partial<Record<PartKind, PartKind[]>> = {
  filter: ['oilFilter', 'airFilter'],
  lever: ['brakeLever', 'clutchLever'],
}

/**
 * The kinds of parts that a question names. An air filter is only that, not any filter, and a clutch
 * lever is no clutch.
 */
export function partKindsOf({ said, nuances }: Pick<Scope, 'said' | 'nuances'>): PartKind[] {
  const named: PartKind[] = [
    ...partKindNames.filter((kind) => said.has(kind)),
    ...[...rarePartNames, ...suspension].filter((kind) => nuances.has(kind)),
  ]
  // "the lever of the clutch"
  if (named.includes('clutch') && named.includes('lever') && !named.includes('clutchLever'))
    return ['clutchLever', ...named.filter((kind) => kind !== 'clutch' && kind !== 'lever')]
  const isExact = (kind: PartKind) => exactKinds[kind]?.some((one) => named.includes(one))
  return named.filter(
    (kind) => !isExact(kind) && !(kind === 'clutch' && named.includes('clutchLever')),
  )
}

/** The kinds of parts that a text names, in any language. */
export const partKindsIn = (text: string) =>
  partKindsOf({ said: topicsIn(text), nuances: nuancesIn(text) })

/** Whether a text names one of these kinds of parts. */
const namesKind = (text: string, kinds: PartKind[]) => {
  const meant = kinds.flatMap((kind) => [kind, ...(exactKinds[kind] ?? [])])
  return partKindsIn(text).some((kind) => meant.includes(kind))
}

export const makeOf = ({
  manufacturer,
  partNumber,
}: Pick<SparePart, 'manufacturer' | 'partNumber'>) =>
  [manufacturer, partNumber].filter(Boolean).join(' ')

/** The work in which a kind of part is seen to, even where no part is noted. */
const workOn: Partial<Record<PartKind, MaintenanceType>> = {
  brakePads: 'BRAKE_SERVICE',
  brakeDisc: 'BRAKE_SERVICE',
  brakeLiquid: 'BRAKE_SERVICE',
  chain: 'CHAIN_ADJUSTMENT',
  sprocket: 'CHAIN_ADJUSTMENT',
  brakes: 'BRAKE_SERVICE',
  chainSlack: 'CHAIN_ADJUSTMENT',
  oilChange: 'OIL_CHANGE',
  oil: 'OIL_CHANGE',
}

/** The kinds of maintenance that a question names. */
export const jobsMeant = (said: ReadonlySet<Topic>) =>
  [...said].flatMap((topic) => workOn[topic] ?? [])

/** Whether a part is of one of these kinds; without any, every part is. */
export const isOfKinds = (name: string, kinds: PartKind[]) =>
  !kinds.length || namesKind(name, kinds)

/** Whether a part with this name can be at the end that a question names: "pads, front" are not at the rear. */
export function isAtEnd(name: string, said: ReadonlySet<Topic>) {
  const of = topicsIn(name)
  const isOneEnd = (ends: ReadonlySet<Topic>) => ends.has('front') !== ends.has('rear')
  return !isOneEnd(said) || !isOneEnd(of) || said.has('front') === of.has('front')
}

export type Fitting = {
  part: string
  /** Its maker and part number. */
  make: string
  day: string
  quantity: number
  reason: string | null
  work: Work
}

/** When parts that a question names were fitted to a motorcycle, the latest first. */
export const fittingsOf = (
  records: RiderRecords,
  motorcycleId: string,
  text: string,
): Fitting[] => {
  const said = topicsIn(text)
  const kinds = partKindsIn(text)
  const jobs = records.maintenanceOf(motorcycleId)
  return records
    .partsUsed(motorcycleId)
    .filter(({ sparePart: { name } }) => isOfKinds(name, kinds) && isAtEnd(name, said))
    .map((use) => ({
      part: use.sparePart.name,
      make: makeOf(use.sparePart),
      day: use.usedAt,
      quantity: use.quantity,
      reason: use.reason,
      work: jobs.find(({ id }) => id === use.maintenanceRecordId) ?? workOf(use),
    }))
}

/** Maintenance that is meant for one of these kinds of parts, or whose description names it. */
export const workWith = (records: RiderRecords, motorcycleId: string, kinds: PartKind[]) =>
  records
    .maintenanceOf(motorcycleId)
    .filter(
      ({ type, description, notes }: MaintenanceRecord) =>
        kinds.some((kind) => workOn[kind] === type) ||
        namesKind(`${description ?? ''} ${notes ?? ''}`, kinds),
    )
