import multipart from '@fastify/multipart'
import type { Database } from 'better-sqlite3'
import Fastify, { type FastifyInstance } from 'fastify'
import { adminUserRoutes } from './admin/adminUserRoutes'
import { adminUserStore } from './admin/adminUserStore'
import { analyticsRoutes } from './analytics/analyticsRoutes'
import { analyticsStore } from './analytics/analyticsStore'
import { accountStore } from './auth/accountStore'
import { authParts } from './auth/authParts'
import { authRoutes } from './auth/authRoutes'
import { createFirstAdmin } from './auth/firstAdmin'
import { signIns } from './auth/signIns'
import { documentRoutes } from './documents/documentRoutes'
import { documentStore } from './documents/documentStore'
import { healthRoutes } from './health/healthRoutes'
import { healthStore } from './health/healthStore'
import { access } from './lib/access'
import { compressReplies } from './lib/compression'
import { type Config, readConfig } from './lib/config'
import { openDatabase } from './lib/database'
import { acceptEmptyJson } from './lib/emptyJson'
import { limits } from './lib/limits'
import { answerOtherOrigin, protectPages } from './lib/pages'
import { Refusal, replyToError } from './lib/refusal'
import { type MountedCall, router } from './lib/routes'
import { keptSecret } from './lib/secret'
import { maintenanceRecordRoutes, maintenanceRoutes } from './maintenance/maintenanceRoutes'
import { maintenanceStore } from './maintenance/maintenanceStore'
import { motorcycleRoutes } from './motorcycles/motorcycleRoutes'
import { motorcycleStore } from './motorcycles/motorcycleStore'
import { sessionRoutes } from './sessions/sessionRoutes'
import { sessionStore } from './sessions/sessionStore'
import { settingsRoutes } from './settings/settingsRoutes'
import { settingsStore } from './settings/settingsStore'
import { comparisonRoutes, setupRoutes } from './setups/setupRoutes'
import { setupStore } from './setups/setupStore'
import {
  sharedListRoutes,
  sharedMotorcycleRoutes,
  sharedSetupRoutes,
} from './sharing/sharedRecordRoutes'
import { sharing } from './sharing/sharing'
import { sharingRoutes } from './sharing/sharingRoutes'
import { specsRoutes } from './specs/specsRoutes'
import { teamRoutes } from './teams/teamRoutes'
import { teamStore } from './teams/teamStore'
import { telemetryRoutes } from './telemetry/telemetryRoutes'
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

declare module 'fastify' {
  interface FastifyInstance {
    /** For tests, which walk all calls and put records into the world. */
    calls: MountedCall[]
    database: Database
  }
}

type Options = { config?: Config; clock?: () => Date }

/** The whole server but its port and its built pages. */
export async function createApp({
  config = readConfig(process.env),
  clock = () => new Date(),
}: Options = {}) {
  const database = openDatabase(config.database)
  const app = Fastify({
    logger: { level: 'warn' },
    // only what our own proxy says of the sender: he can write the addresses before it himself
    trustProxy: config.behindProxy && ((_address, hop) => hop === 0),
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

  await app.register((api) => mountCalls(api, app, { database, config, clock }), { prefix: '/api' })
  return app
}

type World = { database: Database; config: Config; clock: () => Date }

async function mountCalls(api: FastifyInstance, app: FastifyInstance, world: World) {
  const { database, config, clock } = world
  const signedIn = signIns(database, config.secret ?? keptSecret(config.database), clock)
  signedIn.forgetOld()
  compressReplies(api)
  const rights = access(database)
  const { mount, calls } = router(api, {
    access: rights,
    limit: limits(clock),
    identify: signedIn.identify,
    csrfToken: signedIn.csrfToken,
  })
  app.decorate('calls', calls)
  api.setNotFoundHandler(() => {
    throw new Refusal(404, 'Not found')
  })

  const health = healthStore(database)
  health.recordStart(clock())
  mount(healthRoutes(health, clock))

  const accounts = accountStore(database, clock)
  await createFirstAdmin(accounts, config.admin)
  const auth = authParts({ database, config, clock, accounts, signIns: signedIn })
  api.addHook('onClose', () => auth.mails.close())
  mount(authRoutes(auth))
  mount(adminUserRoutes(adminUserStore(database), auth))
  mount(usersRoutes(accounts))
  mount(settingsRoutes(settingsStore(database)))
  mount(documentRoutes(documentStore(database, clock)), 'documents')

  const setups = setupStore(database, clock)
  const motorcycles = motorcycleStore(database, clock)
  mount(motorcycleRoutes(motorcycles), 'motorcycles')
  mount(setupRoutes(setups), 'setups')
  mount(comparisonRoutes(setups, rights))
  const records = maintenanceStore(database, clock)
  mount(maintenanceRecordRoutes(records), 'maintenance')
  mount(maintenanceRoutes(records), 'maintenance')

  const tracks = trackStore(database, clock)
  const officialTracks = officialTrackStore(database, clock)
  mount(trackRoutes(tracks), 'tracks')
  mount(cornerNoteRoutes(tracks, cornerNoteStore(database)), 'tracks')
  mount(geometryRoutes(geometryStore(database)), 'tracks')
  mount(telemetryRoutes, 'tracks')
  mount(trackSearchRoutes(officialTracks))
  mount(adminTrackRoutes(officialTracks))
  mount(sessionRoutes(sessionStore(database)), 'sessions')
  mount(analyticsRoutes(analyticsStore(database)), 'sessions')

  const shares = sharing(database, accounts, clock)
  const shared = { accounts, sharing: shares, motorcycles, setups, records }
  mount(sharingRoutes(shares))
  mount(sharedListRoutes(shared, clock))
  mount(sharedMotorcycleRoutes(shared), 'motorcycles')
  mount(sharedSetupRoutes(shared), 'setups')
  mount(teamRoutes(teamStore(database, clock)))
  mount(specsRoutes)
}
