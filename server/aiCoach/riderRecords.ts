import { setImmediate } from 'node:timers/promises'
import type { EventParticipant } from '@/contract/calendar'
import type { Event } from '@/contract/events'
import type { LapTime, Session } from '@/contract/sessions'
import { leads, type TeamMember } from '@/contract/teams'
import type { Tire } from '@/contract/tires'
import type { CornerNote } from '@/contract/tracks'
import { lapsThatCount } from '@/contract/telemetry'
import { convertDistance } from '@/contract/units'
import type { CalendarStore } from '../calendar/calendarStore'
import type { ChecklistStore } from '../checklist/checklistStore'
import type { DocumentStore } from '../documents/documentStore'
import type { EventChecklistStore } from '../events/eventChecklistStore'
import type { EventEquipmentStore } from '../events/eventEquipmentStore'
import type { EventStore } from '../events/eventStore'
import { demandSight, type FamilyName, type Owner, opens } from '../lib/access'
import { runInWorker } from '../lib/workerPool'
import type { MaintenanceStore } from '../maintenance/maintenanceStore'
import { oilService } from '../maintenance/oilService'
import type { MotorcycleStore } from '../motorcycles/motorcycleStore'
import { ridingEnds, ridingWeather } from '../packing/ridingWeather'
import type { SessionStore } from '../sessions/sessionStore'
import type { SettingsStore } from '../settings/settingsStore'
import type { SetupStore } from '../setups/setupStore'
import type { SparePartStore } from '../spareParts/sparePartStore'
import type { UsageStore } from '../spareParts/usageStore'
import type { StoredRecording } from '../telemetry/analysisWork'
import { leastLaps } from '../telemetry/recordingAnalysis'
import type { TaskStore } from '../tasks/taskStore'
import type { TelemetryStore } from '../telemetry/telemetryStore'
import type { TireStore } from '../tires/tireStore'
import type { CornerNoteStore } from '../tracks/cornerNoteStore'
import { translatePlan } from '../raceReady/translatePlan'
import type { TrainingStore } from '../raceReady/trainingStore'
import type { GeometryStore } from '../tracks/geometryStore'
import type { TrackStore } from '../tracks/trackStore'
import type { ReadWeather } from '../weather/trackWeather'
import { circuits } from '../tracks/circuits'
import { type Ride, ridesOf } from './answers/rides'
import type { DateRange } from './questions/dateRanges'
import { type Place, trackCalled } from './questions/namedRecords'
import type { RaceResult, TeamDate, TeamRace } from './raceResults'
import type { RaceSheet } from './raceSheets'
import type { RiderNote } from './riderNotes'
import { type TrackClocks, trackClocks } from './trackClocks'

export type RecordStores = {
  motorcycles: MotorcycleStore
  setups: SetupStore
  tracks: TrackStore
  tires: TireStore
  sessions: SessionStore
  events: EventStore
  equipment: EventEquipmentStore
  eventChecklist: EventChecklistStore
  checklist: ChecklistStore
  cornerNotes: CornerNoteStore
  geometry: GeometryStore
  documents: DocumentStore
  /** The tasks of the rider's team. */
  tasks: TaskStore
  /** The calendar of the rider's team. */
  calendar: CalendarStore
  /** Who is invited to an event of that calendar, and comes if nothing else is said. */
  invitedTo: (eventId: string) => EventParticipant[]
  /** The people in a rider's team; none if he has no team. */
  teamOf: (userId: string) => TeamMember[]
  records: MaintenanceStore
  parts: SparePartStore
  usages: UsageStore
  settings: SettingsStore
  notesOf: (owner: Owner) => RiderNote[]
  resultsOf: (owner: Owner) => RaceResult[]
  racesOf: (owner: Owner) => TeamRace[]
  raceSheetsOf: (owner: Owner) => RaceSheet[]
  training: TrainingStore
  weather: ReadWeather
  recordings: TelemetryStore
  clock: () => Date
}

const lapsIn = async (stored: StoredRecording) =>
  lapsThatCount(await runInWorker('readLaps', stored))

/** The number of sessions whose laps are read before other requests are served. */
const readAtOnce = 25

/** Whether a corner note contains more than the corner's number and name. */
const hasWords = ({ cornerNumber: _number, cornerName: _name, ...words }: CornerNote) =>
  Object.values(words).some((text) => text?.trim())

/** An event that isn't over yet. `isUnbooked` marks events that the rider is only considering. */
export type ComingEvent = Event<string> & { isUnbooked?: boolean }

/** A race that the rider rides for his team, with its track. */
export type ComingRace = TeamRace & { place?: Place }
export type TeamRaceSheet = RaceSheet & { place?: Place }

const dayMs = 86_400_000

/** The training plans of ten years. */
const weeksRead = 520

const yearBefore = (year: string) => String(Number(year) - 1).padStart(4, '0')

/** A list that many answers of one message need is read once. */
function once<Items>(read: () => Items) {
  let items: Items | undefined
  return () => (items ??= read())
}

/**
 * Reads the records of one rider for the coach's answers. If a mechanic asks, lists that the rider
 * doesn't share with him are empty.
 */
export function riderRecords(owner: Owner, stores: RecordStores) {
  const { sessions, setups, tires, events, motorcycles, records, parts, clock } = stores
  const sees = (family: FamilyName) => !owner.grant || opens(owner.grant, family)
  const seen = <Items extends unknown[]>(family: FamilyName, read: () => Items) =>
    sees(family) ? read() : []
  /**
   * Reads a single record that an answer can't do without; throws if it isn't shared with the
   * mechanic.
   */
  function one<Item>(family: FamilyName, read: () => Item) {
    demandSight(owner, family)
    return read()
  }
  let allSessions: Session[] | undefined
  let allRides: Ride[] | undefined
  let allTires: Tire[] | undefined
  let allSheets: TeamRaceSheet[] | undefined
  let clocks: TrackClocks | undefined
  const now = clock()
  let today = now.toISOString().slice(0, 10)

  /** The oil service of a motorcycle. `leftKm` is negative if the oil change is overdue. */
  function oilOf(motorcycleId: string) {
    const [row] = seen('maintenance', () => records.oilRows(owner, motorcycleId))
    if (!row) return undefined
    const { distance, unit, percentageLeft } = oilService(row)
    return { ...row, leftKm: convertDistance(distance, unit, 'km'), percentageLeft }
  }

  return {
    owner,
    now,
    /** The calendar day where the rider is, as far as his tracks tell it, once `readAhead` has run. */
    get today() {
      return today
    },
    /** The day of the week where the rider is. Monday is 0. */
    get weekday() {
      return (new Date(today).getUTCDay() + 6) % 7
    },
    /**
     * Loads all sessions and tires before an answer is computed. The sessions are read year by
     * year, so that the event loop can serve other requests in between.
     */
    async readAhead() {
      const years: Session[] = []
      const latest = (endDate?: string) =>
        seen('sessions', () => sessions.list(owner, { endDate, limit: 1 }))[0]?.date.slice(0, 4)
      for (let year = latest(); year; year = latest(`${yearBefore(year)}-12-31`)) {
        const range = { startDate: `${year}-01-01`, endDate: `${year}-12-31` }
        years.push(...sessions.list(owner, range))
        await setImmediate()
      }
      allSessions = years
      clocks = await trackClocks(years)
      today = clocks.dayOf(now)
      this.tires()
      await setImmediate()
    },
    /** The time of day at the rider's tracks; `readAhead` looks up their time zones. */
    clocks() {
      if (!clocks) throw new Error('The clocks are known after readAhead()')
      return clocks
    },
    session: (id: string) => seen('sessions', () => [sessions.get(owner, id)])[0],
    /**
     * Whether the asker may read these records. With it, an answer can tell "not shared" from
     * "none".
     */
    sees,
    /** All sessions, the latest first. */
    sessions: () => (allSessions ??= seen('sessions', () => sessions.list(owner, {}))),
    /** All riding, the latest first: sessions, races for the team, and recordings of other laps than theirs. */
    rides(): Ride[] {
      return (allRides ??= ridesOf(this.sessions(), this.recordings(), {
        tracks: this.tracks(),
        events: this.events(),
        races: this.raceResults(),
      }))
    },
    /** The laps that were entered one by one: none for a recording. */
    lapsOf(rideId: string): LapTime[] {
      const isEntered = this.sessions().some(({ id }) => id === rideId)
      return isEntered ? sessions.laps(owner, rideId) : []
    },
    /** The laps of many rides. The event loop can serve other requests in between. */
    async lapsOfAll(some: Ride[]) {
      const laps: Pick<LapTime, 'lapNumber' | 'time'>[] = []
      for (const [index, { id, isRecording }] of some.entries()) {
        if (index % readAtOnce === 0) await setImmediate()
        laps.push(...(isRecording ? await this.lapsRecorded(id) : this.lapsOf(id)))
      }
      return laps
    },
    async lapsRecorded(recordingId: string) {
      const laps = await lapsIn(stores.recordings.recording(owner, recordingId))
      return laps.map(({ lapNumber, lapTimeMs, maxSpeedKmh, maxLeanAngle }) => ({
        lapNumber,
        time: lapTimeMs,
        maxSpeedKmh,
        maxLeanAngle,
      }))
    },
    recordings: once(() => seen('telemetry', () => stores.recordings.list(owner, {}))),
    /** The corners where the rider lost time against his own best, and the times of all sectors. */
    async analysisOf(recordingId: string) {
      const stored = stores.recordings.recording(owner, recordingId)
      const laps = await lapsIn(stored)
      const isEnough = laps.length >= leastLaps
      return {
        laps,
        issues: isEnough
          ? await runInWorker('readIssues', { stored, baseline: 'per_corner_best' })
          : [],
      }
    },
    /** What was measured in each corner of each lap. */
    async cornersOf(recordingId: string) {
      return runInWorker('readCornerFacts', stores.recordings.recording(owner, recordingId))
    },
    /** The numbers of the corners in each sector. */
    async sectorCornersOf(recordingId: string) {
      return runInWorker('readSectorCorners', stores.recordings.recording(owner, recordingId))
    },
    /** How far he leaned to each side. */
    async leansOf(recordingId: string) {
      return runInWorker('readLeans', stores.recordings.recording(owner, recordingId))
    },
    notes: () => stores.notesOf(owner),
    raceResults: () => stores.resultsOf(owner),
    /** A mechanic who may only see events may read this too, because events show their track. */
    track: (id: string) => one('weather', () => stores.tracks.get(owner, id, owner.id)),
    tracks: once(() =>
      seen('tracks', () => stores.tracks.list(owner, owner.id, { includeArchived: true })),
    ),
    cornerNotes: (trackId: string) =>
      seen('tracks', () => stores.cornerNotes.list(owner, trackId)).filter(hasWords),
    /** The corners with the side to which they turn. */
    bends: (trackId: string) =>
      seen('tracks', () => stores.geometry.corners(owner, trackId).corners),
    documents: once(() => seen('documents', () => [...stores.documents.list(owner.id)])),
    /** What belongs to the rider's team is never shared with his mechanics. */
    teamTasks: () => (owner.grant ? [] : [...stores.tasks.list(owner.id)]),
    teamMembers: () => (owner.grant ? [] : stores.teamOf(owner.id)),
    /** The calendar of the team in the next days, or in those from a later one on; each event only once, however often it repeats. */
    async teamCalendar(days: number, from = ''): Promise<TeamDate[]> {
      if (owner.grant) return []
      const endDate = new Date(now.getTime() + days * 86_400_000).toISOString()
      const startDate = from > today ? `${from}T00:00:00.000Z` : now.toISOString()
      const planned = await stores.calendar.list(owner.id, {
        startDate,
        endDate,
      })
      const races = stores
        .racesOf(owner)
        .filter(
          (race) =>
            !race.isInCalendar &&
            race.startDate >= (from > today ? from : today) &&
            race.startDate <= endDate,
        )
      return [...planned, ...races]
        .filter(({ id }, at, all) => all.findIndex((one) => one.id === id) === at)
        .toSorted((one, other) => one.startDate.localeCompare(other.startDate))
    },
    /** The names of all who may come to an event of the team's calendar. */
    invitedTo: (eventId: string) =>
      owner.grant
        ? []
        : stores
            .invitedTo(eventId)
            .filter(({ status }) => status !== 'DECLINED')
            .map(({ user }) => `${user.firstName} ${user.lastName}`.trim()),
    /** All races for which his team entered the rider, the earliest first, with his own track. */
    teamRaces(): ComingRace[] {
      if (owner.grant) return []
      return stores
        .racesOf(owner)
        .map((race) => ({
          ...race,
          place: trackCalled(this.tracks(), race.track?.name ?? '') ?? race.track ?? undefined,
        }))
        .toSorted((one, other) => one.startDate.localeCompare(other.startDate))
    },
    /** Whether the rider may open the races of his team. */
    seesRaces(): boolean {
      return this.teamMembers().some(
        (one) => one.userId === owner.id && (leads(one) || one.canViewRaceStrategy),
      )
    },
    /** All races of his team with what their pages show, the earliest first; none if he may not open them. */
    raceSheets(): TeamRaceSheet[] {
      const tracks = this.tracks()
      return (allSheets ??= (this.seesRaces() ? stores.raceSheetsOf(owner) : []).map((race) => ({
        ...race,
        place: trackCalled(tracks, race.track?.name ?? '') ?? race.track ?? undefined,
      })))
    },
    /** The races that the rider will ride for his team, the nearest first. */
    comingRaces(): ComingRace[] {
      return this.teamRaces().filter(({ until }) => until >= now.toISOString())
    },
    setups: once(() => seen('setups', () => setups.list(owner, true))),
    tire: (id: string) => seen('tires', () => [tires.get(owner, id)])[0],
    tires: () => (allTires ??= seen('tires', () => tires.list(owner, true))),
    motorcycle: (id: string) => one('motorcycles', () => motorcycles.get(owner, id)),
    motorcycles: once(() => seen('motorcycles', () => motorcycles.list(owner, false))),
    /** Archived ones too: what was spent on them remains spent. */
    allMotorcycles: once(() => seen('motorcycles', () => motorcycles.list(owner, true))),
    oilOf,
    jobsOf: (id: string) =>
      seen('maintenance', () => records.planned(owner)).filter(
        ({ motorcycleId }) => motorcycleId === id,
      ),
    maintenanceOf: (id: string) => seen('maintenance', () => [...records.ofMotorcycle(owner, id)]),
    /** The spare parts used on one motorcycle, or on all, the latest first. */
    partsUsed: (motorcycleId?: string) =>
      seen('sparePartUsage', () =>
        motorcycleId === undefined
          ? stores.usages.ofOwner(owner)
          : stores.usages.ofMotorcycle(owner, motorcycleId),
      ),
    shelf: once(() => seen('spareParts', () => parts.list(owner, {}))),
    /** The currency of each spare part by its id, also of those that are archived. */
    partCurrencies: () =>
      new Map(
        seen('spareParts', () => parts.list(owner, { includeArchived: 'true' })).map(
          ({ id, currency }) => [id, currency],
        ),
      ),
    /** Spare parts that are out of stock or low in stock. */
    missingParts: () =>
      seen('spareParts', () => {
        const { lowStockParts, outOfStockParts } = parts.stats(owner)
        return [...outOfStockParts, ...lowStockParts]
      }),
    event: (id: string) => one('events', () => events.get(owner, id)),
    events: once(() => seen('events', () => events.list(owner, {}))),
    /**
     * Events that aren't over yet: first those that are booked, then those that the rider is only
     * considering, the nearest first in both groups.
     */
    comingEvents() {
      const ahead = seen('events', () => events.list(owner, {}))
        .filter(({ startDate, endDate }) => (endDate ?? startDate ?? '').slice(0, 10) >= today)
        .map((event): ComingEvent => ({ ...event, isUnbooked: event.status !== 'booked' }))
      return ahead.toSorted((one, other) => Number(one.isUnbooked) - Number(other.isUnbooked))
    },
    /** Whether riding is over for today: not while a session, or a turn in a race for the team, is still to come. */
    isDayOver() {
      const dates = [
        ...this.rides().map(({ date }) => date),
        ...this.comingRaces().flatMap(({ turns }) => turns),
      ]
      const isToCome = (date: string) =>
        date > now.toISOString() && this.clocks().dayOf(new Date(date)) === today
      return this.clocks().hourNow(now) >= ridingEnds && !dates.some(isToCome)
    },
    /**
     * What is still to be ridden of the coming events, in the same order: each begins with its next riding day. A
     * question that names today means it however late it is, one for the day after leaves it out.
     */
    eventsToRide(asked?: 'today' | 'later'): ComingEvent[] {
      const isLater = asked === 'later' || (asked !== 'today' && this.isDayOver())
      const from = isLater ? new Date(Date.parse(today) + dayMs).toISOString().slice(0, 10) : today
      return this.comingEvents()
        .filter(({ startDate, endDate }) => (endDate ?? startDate ?? '').slice(0, 10) >= from)
        .map((event) =>
          event.startDate && event.startDate.slice(0, 10) < from
            ? { ...event, startDate: from + event.startDate.slice(10) }
            : event,
        )
    },
    equipmentOf(eventId: string) {
      const { actual, planned } = one('events', () => stores.equipment.get(owner, eventId))
      return actual ?? planned
    },
    checklistOf: (eventId: string) =>
      one('events', () => stores.eventChecklist.list(owner, eventId)),
    /** What the rider packs for any event. */
    usualChecklist: () => seen('checklists', () => stores.checklist.list(owner)),
    /** The rider's training is never shared, so only he can ask about it. */
    training: () => ({
      profile: stores.training.profile(owner.id),
      phase: stores.training.phase(owner.id, today),
      /** This week's training plan; it is generated if there is none yet. */
      current: (locale: string) =>
        translatePlan(stores.training.currentPlan(owner.id, today), locale),
      /** The plans of the last weeks, the newest first. */
      past: (locale: string) =>
        stores.training.plans(owner.id, 12).map((plan) => translatePlan(plan, locale)),
      /** Whether there is a plan for any of these days. */
      hasPlanFor: ({ from, to }: DateRange) =>
        stores.training.plans(owner.id, weeksRead).some(({ weekStartDate, days }) => {
          const monday = Date.parse(weekStartDate)
          return Date.parse(from) < monday + days.length * dayMs && Date.parse(to) >= monday
        }),
      planned: (locale: string) =>
        translatePlan(
          stores.training.currentPlan(owner.id, today) ??
            stores.training.generate(owner.id, locale, today),
          locale,
        ),
    }),
    weatherOf: (event: Event<string>) => ridingWeather(event, stores.weather, now.getTime()),
    /** The weather for riding on some days at a track, which may be none of the rider's own. */
    weatherAt({ id, name }: Place, { from, to }: DateRange) {
      const track = id ? this.track(id) : circuits.find((one) => one.name === name)
      return ridingWeather({ track, startDate: from, endDate: to }, stores.weather, now.getTime())
    },
  }
}

export type RiderRecords = ReturnType<typeof riderRecords>
