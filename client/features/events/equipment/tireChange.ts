import type { Wheel } from '@/client/features/tires/fitsWheel'
import { dayText } from '@/client/ui/formats/calendarDay'
import type { EquipmentDraft, Event } from '@/contract/events'
import type { MaintenanceRecord } from '@/contract/maintenance'
import type { Tire } from '@/contract/tires'

type Wheels = Pick<EquipmentDraft, 'frontTireId' | 'rearTireId'>

/** A tire change on one wheel, by tire names; `from` is undefined if there was no tire. */
export type TireChange = { wheel: Wheel; from?: string; to: string }

const wheels = [
  ['Front', 'frontTireId'],
  ['Rear', 'rearTireId'],
] as const

type Labelled = Pick<Tire, 'id' | 'uniqueID' | 'make' | 'model' | 'compound'>

/** "F12 - Torvik Apex GP - Soft" */
function labelOf(id: string, tires: Labelled[]) {
  const tire = tires.find((one) => one.id === id)
  if (!tire) return id
  const { uniqueID, make, model, compound } = tire
  return [uniqueID, `${make} ${model}`, compound].filter(Boolean).join(' - ')
}

/** Tires that were mounted since; removing a tire without a replacement does not count. */
export const tireChanges = (before: Wheels, now: Wheels, tires: Labelled[]): TireChange[] =>
  wheels.flatMap(([wheel, key]) => {
    const [from, to] = [before[key], now[key]]
    if (!to || to === from) return []
    return [{ wheel, from: from ? labelOf(from, tires) : undefined, to: labelOf(to, tires) }]
  })

const reasonMark = 'Reason: '

/**
 * The description of the maintenance record. `readTireChange` parses it again for the log of the
 * event.
 */
export const writeTireChange = (changes: TireChange[], reason: string) =>
  [
    changes.map(({ wheel, from = 'None', to }) => `${wheel}: ${from} → ${to}`).join('; '),
    ...(reason ? [reasonMark + reason] : []),
  ].join(' | ')

export function readTireChange(description: string) {
  const [change = '', ...rest] = description.split(' | ')
  return {
    change,
    reason: rest.find((part) => part.startsWith(reasonMark))?.slice(reasonMark.length),
  }
}

type Days = Pick<Event, 'startDate' | 'endDate'>

/** Maintenance records of tire changes on the days of an event, newest first. */
export function tireChangesDuring<Item extends Pick<MaintenanceRecord, 'type' | 'date'>>(
  { startDate, endDate }: Days,
  records: Item[],
) {
  const [first, last] = [dayText(startDate), dayText(endDate ?? startDate)]
  return records
    .filter(
      ({ type, date }) => type === 'TIRE_CHANGE' && first && isWithin(dayText(date), first, last),
    )
    .toSorted((one, other) => Date.parse(other.date) - Date.parse(one.date))
}

const isWithin = (day: string, first: string, last: string) => first <= day && day <= last
