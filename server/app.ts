import multipart from '@fastify/multipart'
import type { Database } from 'better-sqlite3'
import Fastify, { type FastifyInstance } from 'fastify'
import { adminUserRoutes } from './admin/adminUserRoutes'
import { adminUserStore } from './admin/adminUserStore'
import { aiCoachRoutes } from './aiCoach/aiCoachRoutes'
import { coach as coachDesk } from './aiCoach/coach'
import { riderNotes } from './aiCoach/riderNotes'
import { textModel } from './aiCoach/textModel'
import { analyticsRoutes } from './analytics/analyticsRoutes'
import { analyticsStore } from './analytics/analyticsStore'
import { inventoryRoutes, maintenanceCostRoutes, partCostRoutes } from './analytics/costRoutes'
import { costStore } from './analytics/costStore'
import { accountStore } from './auth/accountStore'
import { authParts } from './auth/authParts'
import { authRoutes } from './auth/authRoutes'
import { createFirstAdmin } from './auth/firstAdmin'
import type { HashCost } from './auth/passwords'
import { signIns } from './auth/signIns'
import { calendarRoutes } from './calendar/calendarRoutes'
import { calendarNoteRoutes, participantRoutes } from './calendar/participantRoutes'
import { checklistRoutes } from './checklist/checklistRoutes'
import { checklistStore } from './checklist/checklistStore'
import { documentRoutes } from './documents/documentRoutes'
import { documentStore } from './documents/documentStore'
import { eventChecklistStore } from './events/eventChecklistStore'
import { eventEquipmentStore } from './events/eventEquipmentStore'
import { eventNoteStore } from './events/eventNoteStore'
import { availableEventRoutes, eventRoutes } from './events/eventRoutes'
import { eventStore } from './events/eventStore'
import { eventChecklistRoutes, eventEquipmentRoutes } from './events/preparationRoutes'
import { healthRoutes } from './health/healthRoutes'
import { healthStore } from './health/healthStore'
import { access } from './lib/access'
import { compressReplies } from './lib/compression'
import { type Config, readConfig } from './lib/config'
import { createdOnce } from './lib/createdOnce'
import { openDatabase } from './lib/database'
import { acceptEmptyJson } from './lib/emptyJson'
import { limits } from './lib/limits'
import { answerOtherOrigin, protectPages, readableUrl } from './lib/pages'
import { Refusal, replyToError } from './lib/refusal'
import { type MountedCall, router } from './lib/routes'
import { keptSecret } from './lib/secret'
import { maintenanceRecordRoutes, maintenanceRoutes } from './maintenance/maintenanceRoutes'
import { maintenanceStore } from './maintenance/maintenanceStore'
import { conversationStore } from './messages/conversationStore'
import { conversationRoutes, messageRoutes } from './messages/messageRoutes'
import { messageStore } from './messages/messageStore'
import { motorcycleRoutes } from './motorcycles/motorcycleRoutes'
import { motorcycleStore } from './motorcycles/motorcycleStore'
import { raceReadyRoutes } from './raceReady/raceReadyRoutes'
import { trainingStore } from './raceReady/trainingStore'
import { screenshotRoutes } from './screenshots/screenshotRoutes'
import { textReader } from './screenshots/textReader'
import { sessionRoutes } from './sessions/sessionRoutes'
import { sessionStore } from './sessions/sessionStore'
import { settingsRoutes } from './settings/settingsRoutes'
import { settingsStore } from './settings/settingsStore'
import { comparisonRoutes, setupRoutes } from './setups/setupRoutes'
import { packingRoutes } from './packing/packingRoutes'
import { setupStore } from './setups/setupStore'
import { sharedChecklistRoutes } from './sharing/sharedChecklistRoutes'
import { sharedEventListRoutes, sharedEventRoutes } from './sharing/sharedEventRoutes'
import {
  sharedGarageListRoutes,
  sharedMotorcycleRoutes,
  sharedSetupRoutes,
} from './sharing/sharedGarageRoutes'
import { sharedRecords } from './sharing/sharedRecords'
import { sharedSessionListRoutes, sharedSessionRoutes } from './sharing/sharedSessionRoutes'
import { sharing } from './sharing/sharing'
import { sharingRoutes } from './sharing/sharingRoutes'
import { mechanicRestockRoutes, restock, restockRoutes } from './spareParts/restockRoutes'
import { sparePartRoutes } from './spareParts/sparePartRoutes'
import { sparePartStore } from './spareParts/sparePartStore'
import { stock } from './spareParts/stock'
import { usageRoutes } from './spareParts/usageRoutes'
import { usageStore } from './spareParts/usageStore'
import { specsRoutes } from './specs/specsRoutes'
import { homeRoutes, statsRoutes } from './stats/statsRoutes'
import { statsStore } from './stats/statsStore'
import { attachmentRoutes } from './tasks/attachmentRoutes'
import { taskNoteRoutes } from './tasks/taskNoteRoutes'
import { taskRoutes } from './tasks/taskRoutes'
import { memberRoutes } from './teams/memberRoutes'
import { teamInvitationRoutes } from './teams/teamInvitationRoutes'
import { teamRoutes } from './teams/teamRoutes'
import { teamParts } from './teams/teams'
import { sourceStore } from './telemetry/sourceStore'
import { sourceRoutes, telemetryRoutes } from './telemetry/telemetryRoutes'
import { telemetryStore } from './telemetry/telemetryStore'
import { tireCatalogueRoutes, tireRoutes } from './tires/tireRoutes'
import { tireStore } from './tires/tireStore'
import { adminTrackRoutes } from './tracks/adminTrackRoutes'
import { cornerNoteRoutes } from './tracks/cornerNoteRoutes'
import { cornerNoteStore } from './tracks/cornerNoteStore'
import { geometryRoutes } from './tracks/geometryRoutes'
import { geometryStore } from './tracks/geometryStore'
import { officialTrackStore } from './tracks/officialTrackStore'
import { trackRoutes } from './tracks/trackRoutes'
import { trackSearchRoutes } from './tracks/trackSearchRoutes'
import { trackStore } from './tracks/trackStore'
import { usersRoutes } from './users/usersRoutes'
import { trackWeather } from './weather/trackWeather'
import { weatherRoutes } from './weather/weatherRoutes'

declare module 'fastify' {
  interface FastifyInstance {
    /** For tests, which walk all calls and put records into the world. */
    calls: MountedCall[]
    database: Database
  }
}

type Options = {
  config?: Config
  clock?: () => Date
  /** Of passwords. Tests, which make hundreds of accounts, pay next to nothing. */
  hashCost?: HashCost
}

/** The whole server but its port and its built pages. */
export async function createApp({
  config = readConfig(process.env),
  clock = () => new Date(),
  hashCost,
}: Options = {}) {
  const database = openDatabase(config.database)
  const app = Fastify({
    logger: { level: 'warn' },
    // only what our own proxy says of the sender: he can write the addresses before it himself
    trustProxy: config.behindProxy && ((_address, hop) => hop === 0),
    rewriteUrl: readableUrl,
    requestTimeout: 10 * 60_000, // phones vanish in the middle of an upload
    // each name once, each value a text
    routerOptions: {
      querystringParser: (text) => Object.fromEntries(new URLSearchParams(text)),
      ignoreTrailingSlash: true,
    },
  })
  app.decorate('database', database)
  app.addHook('preClose', async () => {
    // a browser's spare line, on which it never asked anything, would hold up the end for a minute
    setTimeout(() => app.server.closeAllConnections(), 3000).unref()
  })
  app.addHook('onClose', () => void database.close())
  app.setErrorHandler(replyToError)
  acceptEmptyJson(app)
  await app.register(multipart, { throwFileSizeLimit: false })
  protectPages(app, config.client)
  if (config.pageOrigin) answerOtherOrigin(app, config.pageOrigin)

  await app.register((api) => mountCalls(api, app, { database, config, clock, hashCost }), {
    prefix: '/api',
  })
  return app
}

type World = { database: Database; config: Config; clock: () => Date; hashCost?: HashCost }

async function mountCalls(api: FastifyInstance, app: FastifyInstance, world: World) {
  const { database, config, clock, hashCost } = world
  const signedIn = signIns(database, config.secret ?? keptSecret(config.database), clock)
  signedIn.forgetOld()
  compressReplies(api)
  api.addHook(
    'onRequest',
    async (_request, reply) => void reply.header('cache-control', 'no-store'),
  )
  const rights = access(database)
  const { mount, calls } = router(api, {
    access: rights,
    limit: limits(clock),
    identify: signedIn.identify,
    csrfToken: signedIn.csrfToken,
    once: createdOnce(database, clock),
    isEncrypted: config.publicUrl.startsWith('https:'),
  })
  app.decorate('calls', calls)
  api.setNotFoundHandler(() => {
    throw new Refusal(404, 'Not found')
  })

  const health = healthStore(database)
  health.recordStart(clock())
  mount(healthRoutes(health, clock))

  const accounts = accountStore(database, clock)
  const auth = authParts({ database, config, clock, accounts, signIns: signedIn, hashCost })
  await createFirstAdmin(auth, config.admin)
  api.addHook('onClose', () => auth.mails.close())
  mount(authRoutes(auth))
  mount(adminUserRoutes(adminUserStore(database), auth))
  mount(usersRoutes(accounts))
  const settings = settingsStore(database)
  mount(settingsRoutes(settings))
  mount(documentRoutes(documentStore(database, clock, config.documentsMb)), 'documents')

  const setups = setupStore(database, clock)
  const motorcycles = motorcycleStore(database, clock)
  mount(motorcycleRoutes(motorcycles), 'motorcycles')
  mount(setupRoutes(setups), 'setups')
  mount(comparisonRoutes(setups, rights))
  const ledger = stock(database)
  const usages = usageStore(database, clock, ledger)
  const records = maintenanceStore(database, clock, usages)
  mount(maintenanceRecordRoutes(records), 'maintenance')
  mount(maintenanceRoutes(records), 'maintenance')
  const parts = sparePartStore(database, clock, ledger)
  mount(sparePartRoutes(parts, usages), 'spareParts')
  mount(usageRoutes(database, { accounts, records, usages }), 'sparePartUsage')

  const tracks = trackStore(database, clock)
  const officialTracks = officialTrackStore(database, clock)
  const geometry = geometryStore(database)
  const recordings = telemetryStore(database, clock, geometry)
  mount(trackRoutes(tracks, recordings), 'tracks')
  const cornerNotes = cornerNoteStore(database)
  mount(cornerNoteRoutes(tracks, cornerNotes), 'tracks')
  mount(geometryRoutes(geometry, recordings), 'tracks')
  const sources = sourceStore(database, clock, recordings)
  mount(telemetryRoutes(recordings, sources), 'telemetry')
  mount(sourceRoutes(sources), 'telemetrySources')
  const weather = trackWeather(config.weather, clock)
  mount(weatherRoutes({ tracks, settings, weather, clock }), 'weather')
  mount(trackSearchRoutes(officialTracks))
  mount(adminTrackRoutes(officialTracks))
  mount(tireCatalogueRoutes)
  const tires = tireStore(database, clock)
  mount(tireRoutes(tires), 'tires')
  const sessions = sessionStore(database, clock, { tires, usages })
  mount(sessionRoutes(sessions), 'sessions')
  mount(analyticsRoutes(analyticsStore(database)), 'sessions')
  const costs = costStore(database)
  mount(partCostRoutes(costs), 'sparePartUsage')
  mount(maintenanceCostRoutes(costs), 'maintenance')
  mount(inventoryRoutes(costs), 'spareParts')
  const screenshots = textReader()
  api.addHook('onClose', () => screenshots.close())
  mount(screenshotRoutes(screenshots))

  const events = eventStore(database, tracks, clock)
  const checklist = checklistStore(database)
  mount(availableEventRoutes(clock))
  const eventNotes = eventNoteStore(database, events, clock)
  mount(eventRoutes(events, eventNotes), 'events')
  const equipment = eventEquipmentStore(database, events)
  mount(eventEquipmentRoutes(equipment), 'events')
  const eventChecklist = eventChecklistStore(database, { events, checklist })
  mount(eventChecklistRoutes(eventChecklist), 'events')
  mount(checklistRoutes(checklist), 'checklists')
  const garageOf = { setups, tires, parts, records }
  const packing = { events, equipment, checklist, sessions, settings, weather, clock, ...garageOf }
  mount(packingRoutes(packing), 'events')

  mount(statsRoutes(statsStore(database), settings), 'sessions')
  mount(homeRoutes({ events, equipment, motorcycles, records }))

  const training = trainingStore(database, events, clock)
  mount(raceReadyRoutes(training))
  const conversations = conversationStore(database, clock)
  const messages = messageStore(database, conversations, clock)
  const notesOf = riderNotes(database)
  const more = { motorcycles, tracks, cornerNotes, eventChecklist, training, notesOf }
  const stores = { ...packing, ...more }
  const askModel = textModel(config.ai)
  const talk = { database, access: rights, conversations, messages, eventNotes }
  const coach = coachDesk({ ...talk, stores, askModel })
  mount(aiCoachRoutes(coach))
  mount(conversationRoutes(conversations))
  mount(messageRoutes(conversations, messages, coach.hear))
  api.addHook('onReady', async () => coach.resume())

  const shares = sharing(database, accounts, clock)
  const shared = sharedRecords(shares, accounts)
  const garage = { sharing: shares, shared, motorcycles, setups, records }
  mount(sharingRoutes(shares))
  const restockOf = restock(database, clock)
  mount(restockRoutes(restockOf), 'spareParts')
  mount(mechanicRestockRoutes(restockOf, shares))
  mount(sharedGarageListRoutes(garage, clock))
  mount(sharedMotorcycleRoutes(garage), 'motorcycles')
  mount(sharedSetupRoutes(garage), 'setups')
  mount(sharedSessionListRoutes(shared, sessions))
  mount(sharedSessionRoutes(shared, sessions), 'sessions')
  mount(sharedEventListRoutes(shared, events))
  mount(sharedEventRoutes(shared, events), 'events')
  mount(sharedChecklistRoutes({ access: rights, sharing: shares, checklist }))

  const team = teamParts(database, clock, config.documentsMb)
  mount(teamRoutes(team))
  mount(memberRoutes(team))
  mount(teamInvitationRoutes(team))
  mount(taskRoutes(team))
  mount(taskNoteRoutes(team.tasks, team.taskNotes))
  mount(attachmentRoutes(team))
  mount(calendarRoutes(team))
  mount(participantRoutes(team))
  mount(calendarNoteRoutes(team.calendar, team.calendarNotes))
  mount(specsRoutes)
}
