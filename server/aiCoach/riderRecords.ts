import { setImmediate } from 'node:timers/promises'
import type { Event } from '@/contract/events'
import type { Tire } from '@/contract/tires'
import type { CornerNote } from '@/contract/tracks'
import { convertDistance } from '@/contract/units'
import type { EventChecklistStore } from '../events/eventChecklistStore'
import type { EventEquipmentStore } from '../events/eventEquipmentStore'
import type { EventStore } from '../events/eventStore'
import { demandSight, type FamilyName, type Owner, opens } from '../lib/access'
import type { MaintenanceStore } from '../maintenance/maintenanceStore'
import { oilService } from '../maintenance/oilService'
import type { MotorcycleStore } from '../motorcycles/motorcycleStore'
import { ridingWeather } from '../packing/ridingWeather'
import type { SessionStore } from '../sessions/sessionStore'
import type { SettingsStore } from '../settings/settingsStore'
import type { SetupStore } from '../setups/setupStore'
import type { SparePartStore } from '../spareParts/sparePartStore'
import type { TelemetryStore } from '../telemetry/telemetryStore'
import type { TireStore } from '../tires/tireStore'
import type { CornerNoteStore } from '../tracks/cornerNoteStore'
import { translatePlan } from '../raceReady/translatePlan'
import type { TrainingStore } from '../raceReady/trainingStore'
import type { TrackStore } from '../tracks/trackStore'
import type { ReadWeather } from '../weather/trackWeather'
import type { RiderNote } from './riderNotes'
import type { Ride } from './rides'

export type RecordStores = {
  motorcycles: MotorcycleStore
  setups: SetupStore
  tracks: TrackStore
  tires: TireStore
  sessions: SessionStore
  events: EventStore
  equipment: EventEquipmentStore
  eventChecklist: EventChecklistStore
  cornerNotes: CornerNoteStore
  records: MaintenanceStore
  parts: SparePartStore
  settings: SettingsStore
  notesOf: (owner: Owner) => RiderNote[]
  training: TrainingStore
  weather: ReadWeather
  recordings: TelemetryStore
  clock: () => Date
}

const hasWords = ({ cornerNumber: _number, cornerName: _name, ...words }: CornerNote) =>
  Object.values(words).some((text) => text?.trim())

/** One that the rider only thinks about is named as such. */
export type ComingEvent = Event<string> & { isUnbooked?: boolean }

const yearBefore = (year: string) => String(Number(year) - 1).padStart(4, '0')

/**
 * The records of one rider as the coach reads them. A mechanic hears only of families that his grant
 * opens: what is closed to him is as good as empty.
 */
export function riderRecords(owner: Owner, stores: RecordStores) {
  const { sessions, setups, tires, events, motorcycles, records, parts, clock } = stores
  const sees = (family: FamilyName) => !owner.grant || opens(owner.grant, family)
  const seen = <Items extends unknown[]>(family: FamilyName, read: () => Items) =>
    sees(family) ? read() : []
  /** One record that an answer is about: without it there is none. */
  function one<Item>(family: FamilyName, read: () => Item) {
    demandSight(owner, family)
    return read()
  }
  let rides: Ride[] | undefined
  let allTires: Tire[] | undefined
  const now = clock()
  const today = now.toISOString().slice(0, 10)

  /** Kilometres until the oil change; falls below 0. */
  function oilOf(motorcycleId: string) {
    const [row] = seen('maintenance', () => records.oilRows(owner, motorcycleId))
    if (!row) return undefined
    const { distance, unit, percentageLeft } = oilService(row)
    return { ...row, leftKm: convertDistance(distance, unit, 'km'), percentageLeft }
  }

  return {
    owner,
    now,
    today,
    /** What fills years, bit by bit: others are answered in between. An answer then has it at hand. */
    async readAhead() {
      const years: Ride[] = []
      const latest = (endDate?: string) =>
        seen('sessions', () => sessions.list(owner, { endDate, limit: 1 }))[0]?.date.slice(0, 4)
      for (let year = latest(); year; year = latest(`${yearBefore(year)}-12-31`)) {
        const range = { startDate: `${year}-01-01`, endDate: `${year}-12-31` }
        years.push(...sessions.list(owner, range))
        await setImmediate()
      }
      rides = years
      this.tires()
      await setImmediate()
    },
    ride: (id: string) => seen('sessions', () => [sessions.get(owner, id)])[0],
    /** What is closed to the reader is not the same as what isn't there. */
    sees,
    /** The latest first. */
    rides: () => (rides ??= seen('sessions', () => sessions.list(owner, {}))),
    lapsOf: (sessionId: string) => seen('sessions', () => sessions.laps(owner, sessionId)),
    recordings: () => seen('telemetry', () => stores.recordings.list(owner, {})),
    notes: () => stores.notesOf(owner),
    /** Its name, which events tell too. */
    track: (id: string) => one('weather', () => stores.tracks.get(owner, id, owner.id)),
    tracks: () =>
      seen('tracks', () => stores.tracks.list(owner, owner.id, { includeArchived: true })),
    cornerNotes: (trackId: string) =>
      seen('tracks', () => stores.cornerNotes.list(owner, trackId)).filter(hasWords),
    setups: () => seen('setups', () => setups.list(owner, true)),
    tire: (id: string) => seen('tires', () => [tires.get(owner, id)])[0],
    tires: () => (allTires ??= seen('tires', () => tires.list(owner, true))),
    motorcycle: (id: string) => one('motorcycles', () => motorcycles.get(owner, id)),
    motorcycles: () => seen('motorcycles', () => motorcycles.list(owner, false)),
    oilOf,
    jobsOf: (id: string) =>
      seen('maintenance', () => records.planned(owner)).filter(
        ({ motorcycleId }) => motorcycleId === id,
      ),
    maintenanceOf: (id: string) => seen('maintenance', () => [...records.ofMotorcycle(owner, id)]),
    shelf: () => seen('spareParts', () => parts.list(owner, {})),
    /** Parts of which there are too few. */
    missingParts: () =>
      seen('spareParts', () => {
        const { lowStockParts, outOfStockParts } = parts.stats(owner)
        return [...outOfStockParts, ...lowStockParts]
      }),
    event: (id: string) => one('events', () => events.get(owner, id)),
    events: () => seen('events', () => events.list(owner, {})),
    /** Those not over yet: what is booked, then what the rider only thinks of; the nearest first. */
    comingEvents() {
      const ahead = seen('events', () => events.list(owner, {}))
        .filter(({ startDate, endDate }) => (endDate ?? startDate ?? '').slice(0, 10) >= today)
        .map((event): ComingEvent => ({ ...event, isUnbooked: event.status !== 'booked' }))
      return ahead.toSorted((one, other) => Number(one.isUnbooked) - Number(other.isUnbooked))
    },
    equipmentOf(eventId: string) {
      const { actual, planned } = one('events', () => stores.equipment.get(owner, eventId))
      return actual ?? planned
    },
    checklistOf: (eventId: string) =>
      one('events', () => stores.eventChecklist.list(owner, eventId)),
    /** Of the rider himself; nobody else is asked about. */
    training: () => ({
      profile: stores.training.profile(owner.id),
      phase: stores.training.phase(owner.id),
      current: (locale: string) => translatePlan(stores.training.currentPlan(owner.id), locale),
      /** This week's plan, made now if there is none. */
      planned: (locale: string) =>
        translatePlan(
          stores.training.currentPlan(owner.id) ?? stores.training.generate(owner.id, locale),
          locale,
        ),
    }),
    weatherOf: (event: Event<string>) => ridingWeather(event, stores.weather, now.getTime()),
  }
}

export type RiderRecords = ReturnType<typeof riderRecords>
