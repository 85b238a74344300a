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

/** All that the rules look at. */
export type PackingFacts = {
  days: number
  track: string
  units: UserSettings
  /** While riding; missing for a track without coordinates, and when all is over. */
  weather?: RidingWeather
  /** What the rider means to ride, or does. */
  setup?: Setup
  planned: UsableTire[]
  /** Other tires that could be ridden. */
  otherTires: UsableTire[]
  /** On the same motorcycle, with another rear sprocket, and ridden at this track before. */
  otherGearing: Gearing[]
  /** His latest dry session at this track that has tire pressures. */
  lastPressures?: Pressures
  notedCorners: number
  /** Kilometres that he rides at this track on a day. */
  kmPerDay?: number
  /** Until the oil service of the motorcycle. */
  oilKm?: number
  ownChecklist: Pick<PackingSuggestion, 'name'>[]
  /** That fit the motorcycle. */
  parts: StockedPart[]
}

const dayMs = 86_400_000

function lengthOf({ startDate, endDate }: Pick<Event<string>, 'startDate' | 'endDate'>) {
  if (!startDate || !endDate) return 1
  const days = Math.round((Date.parse(endDate) - Date.parse(startDate)) / dayMs) + 1
  return Math.min(days, mostEventDays)
}

/** Everything that the rider has told us and that matters for packing. */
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
  const motorcycleId = set?.motorcycleId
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
