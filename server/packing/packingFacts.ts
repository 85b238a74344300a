import { mostEventDays } from '@/contract/dates'
import type { EquipmentSet, Event } from '@/contract/events'
import type { UserSettings } from '@/contract/settings'
import type { Setup } from '@/contract/setups'
import type { PackingSuggestion } from '@/contract/packing'
import { convertDistance } from '@/contract/units'
import type { ChecklistStore } from '../checklist/checklistStore'
import type { EventEquipmentStore } from '../events/eventEquipmentStore'
import type { EventStore } from '../events/eventStore'
import type { Owner } from '../lib/access'
import type { MaintenanceStore } from '../maintenance/maintenanceStore'
import { oilService } from '../maintenance/oilService'
import type { SettingsStore } from '../settings/settingsStore'
import type { SetupStore } from '../setups/setupStore'
import type { SparePartStore, StockedPart } from '../spareParts/sparePartStore'
import type { TireStore, UsableTire } from '../tires/tireStore'
import type { ReadWeather } from '../weather/trackWeather'
import { type RidingWeather, ridingWeather } from './ridingWeather'
import type { Gearing, Pressures, TrackHabits } from './trackHabits'

export type PackingSources = {
  events: EventStore
  equipment: EventEquipmentStore
  checklist: ChecklistStore
  setups: SetupStore
  tires: TireStore
  habits: TrackHabits
  parts: SparePartStore
  records: MaintenanceStore
  settings: SettingsStore
  weather: ReadWeather
  clock: () => Date
}

/** The input of the packing rules. */
export type PackingFacts = {
  days: number
  track: string
  units: UserSettings
  /**
   * Weather during the riding hours. Missing for tracks without coordinates and for past events.
   */
  weather?: RidingWeather
  /** The setup planned for the event, or in use there. */
  setup?: Setup
  planned: UsableTire[]
  /** Other usable tires. */
  otherTires: UsableTire[]
  /** Gearing used at this track before, on the same motorcycle but with another rear sprocket. */
  otherGearing: Gearing[]
  /** Tire pressures of the latest dry session at this track. */
  lastPressures?: Pressures
  notedCorners: number
  /** Average kilometres on a day at this track. */
  kmPerDay?: number
  /** Kilometres until the next oil service. */
  oilKm?: number
  ownChecklist: Pick<PackingSuggestion, 'name'>[]
  /** Spare parts that fit the motorcycle. */
  parts: StockedPart[]
}

const dayMs = 86_400_000

function lengthOf({ startDate, endDate }: Pick<Event<string>, 'startDate' | 'endDate'>) {
  if (!startDate || !endDate) return 1
  const days = Math.round((Date.parse(endDate) - Date.parse(startDate)) / dayMs) + 1
  return Math.min(days, mostEventDays)
}

/** Collects everything that matters for packing from the rider's records. */
export async function packingFacts(owner: Owner, eventId: string, sources: PackingSources) {
  const { events, equipment, checklist, habits, settings, weather, clock } = sources
  const event = events.get(owner, eventId)
  const { planned, actual } = equipment.get(owner, eventId)
  const set = actual ?? planned
  const { otherGearing, ...atTrack } = habits(owner, event.trackId)
  const gear = gearOf(owner, set, sources)
  const facts: PackingFacts = {
    days: lengthOf(event),
    track: event.track.name,
    units: settings.get(owner.id),
    weather: await ridingWeather(event, weather, clock().getTime()),
    notedCorners: events.notedCorners(owner, event.trackId),
    otherGearing: gear.setup ? otherGearing(gear.setup) : [],
    ownChecklist: checklist.list(owner),
    ...atTrack,
    ...gear,
  }
  return facts
}

function gearOf(
  owner: Owner,
  set: EquipmentSet | null,
  { setups, tires, parts, records }: PackingSources,
) {
  // if the rider has only one motorcycle, it is used by default
  const [first, second] = set?.motorcycleId ? [] : records.oilRows(owner)
  const motorcycleId = set?.motorcycleId ?? (second ? undefined : first?.motorcycleId)
  const [setup] = setups.list(owner, false, [set?.setupId ?? ''])
  const isOn = ({ id }: UsableTire) => id === set?.frontTireId || id === set?.rearTireId
  const usable = tires.usable(owner)
  const [oil] = motorcycleId ? records.oilRows(owner, motorcycleId) : []
  const { distance, unit } = oil ? oilService(oil) : {}
  return {
    setup,
    planned: usable.filter(isOn),
    otherTires: usable.filter((tire) => !isOn(tire)),
    oilKm: distance === undefined || !unit ? undefined : convertDistance(distance, unit, 'km'),
    parts: parts.stockFor(owner, motorcycleId),
  }
}
