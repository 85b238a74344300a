/*
 * Builds the stores on one database and one clock and hands them out as a single object. Some
 * stores work through others, so they are created in the order of their needs and passed on as
 * arguments. Sharing one instance matters where two stores must follow the same rule, as with the
 * spare part stock or the recording quota.
 */
import type { Database } from 'better-sqlite3'
import { costStore } from './analytics/costStore'
import { accountStore } from './auth/accountStore'
import { checklistStore } from './checklist/checklistStore'
import { documentStore } from './documents/documentStore'
import { eventChecklistStore } from './events/eventChecklistStore'
import { eventEquipmentStore } from './events/eventEquipmentStore'
import { eventNoteStore } from './events/eventNoteStore'
import { eventStore } from './events/eventStore'
import { type Config } from './lib/config'
import type { Jobs } from './lib/jobs'
import { maintenanceStore } from './maintenance/maintenanceStore'
import { conversationStore } from './messages/conversationStore'
import { messageStore } from './messages/messageStore'
import { motorcycleStore } from './motorcycles/motorcycleStore'
import { trainingStore } from './raceReady/trainingStore'
import { sessionStore } from './sessions/sessionStore'
import { settingsStore } from './settings/settingsStore'
import { setupStore } from './setups/setupStore'
import { restockStore } from './spareParts/restockStore'
import { sparePartStore } from './spareParts/sparePartStore'
import { stock } from './spareParts/stock'
import { usageStore } from './spareParts/usageStore'
import { recordingQuota } from './telemetry/recordingQuota'
import { sourceStore } from './telemetry/sourceStore'
import { telemetryStore } from './telemetry/telemetryStore'
import { tireStore } from './tires/tireStore'
import { cornerNoteStore } from './tracks/cornerNoteStore'
import { geometryStore } from './tracks/geometryStore'
import { officialTrackStore } from './tracks/officialTrackStore'
import { trackStore } from './tracks/trackStore'
import { trackWeather } from './weather/trackWeather'

/**
 * What the stores need from outside. Since the clock is passed in, a test can fix the time for all
 * of them at once.
 */
export type World = { database: Database; config: Config; clock: () => Date; jobs: Jobs }

/**
 * Derived from the returned object, so a store added there is known to the routes without a second
 * list.
 */
export type Stores = ReturnType<typeof openStores>

/** Creates all stores once. Routes take the ones they need by name. */
export function openStores({ database, config, clock, jobs }: World) {
  const setups = setupStore(database, clock)
  const motorcycles = motorcycleStore(database, clock)
  // Used by both `usages` and `parts`, and not returned: routes reach the stock only through those
  // two.
  const ledger = stock(database)
  const usages = usageStore(database, clock, ledger)
  // Takes `usages`, so it must come after it. A `const` read before its line has run throws at
  // startup.
  const records = maintenanceStore(database, clock, usages)
  const parts = sparePartStore(database, clock, ledger)

  const tracks = trackStore(database, clock)
  const geometry = geometryStore(database)
  // The same check goes to `recordings` and `sources`, so both are held to the one limit from the
  // config.
  const checkQuota = recordingQuota(database, config.recordingsMb)
  const recordings = telemetryStore(database, clock, { geometry, checkQuota, jobs })
  const tires = tireStore(database, clock)
  const sessions = sessionStore(database, clock, { tires, usages })

  // Created before the return because notes, equipment, the event checklist and training all take
  // it below.
  const events = eventStore(database, tracks, clock)
  const checklist = checklistStore(database)
  const conversations = conversationStore(database, clock)
  // Stores that no other store needs are created right here; the rest are named above.
  return {
    accounts: accountStore(database, clock),
    settings: settingsStore(database),
    documents: documentStore(database, clock, config.documentsMb),
    setups,
    motorcycles,
    usages,
    records,
    parts,
    costs: costStore(database),
    restocking: restockStore(database, clock),

    tracks,
    geometry,
    recordings,
    tires,
    sessions,
    officialTracks: officialTrackStore(database, clock),
    cornerNotes: cornerNoteStore(database),
    sources: sourceStore(database, clock, { recordings, checkQuota, jobs }),
    weather: trackWeather(config.weather, clock, jobs.stopping),

    events,
    checklist,
    conversations,
    eventNotes: eventNoteStore(database, events, clock),
    equipment: eventEquipmentStore(database, events),
    eventChecklist: eventChecklistStore(database, { events, checklist }),
    training: trainingStore(database, events, clock),
    messages: messageStore(database, conversations, clock),
  }
}
