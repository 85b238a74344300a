/*
 * Assembles the whole server: database, job runner, Fastify instance and all calls under /api.
 * createApp sets up what holds for every request, then mountCalls builds the router, the stores
 * and the route groups, which share one database, clock and job runner through the world object.
 * The order matters: hooks and the router come before the routes, and jobs start only when
 * everything is mounted. Closing goes the other way: jobs stop first, then connections end, then
 * the database closes.
 */
import multipart from '@fastify/multipart'
import type { Database } from 'better-sqlite3'
import Fastify, { type FastifyInstance } from 'fastify'
import { adminUserRoutes } from './admin/adminUserRoutes'
import { adminUserStore } from './admin/adminUserStore'
import { authParts } from './auth/authParts'
import { authRoutes } from './auth/authRoutes'
import { createFirstAdmin } from './auth/firstAdmin'
import type { HashCost } from './auth/passwords'
import { signIns } from './auth/signIns'
import { documentRoutes } from './documents/documentRoutes'
import { healthRoutes } from './health/healthRoutes'
import { healthStore } from './health/healthStore'
import { access } from './lib/access'
import { compressReplies } from './lib/compression'
import { type Config, readConfig } from './lib/config'
import { idempotentCreates } from './lib/idempotency'
import { openDatabase, untilWritable, writeIfPossible } from './lib/database'
import { acceptEmptyJson } from './lib/emptyJson'
import { jobRunner } from './lib/jobs'
import { bodyFiles } from './lib/largeBody'
import { rateLimit } from './lib/rateLimit'
import { allowCors, securityHeaders, readableUrl } from './lib/pages'
import { Refusal, replyToError } from './lib/refusal'
import { type MountedCall, router } from './lib/router'
import { keptSecret } from './lib/secret'
import { sharedTexts } from './lib/sharedTexts'
import { uploadQueue } from './lib/uploadQueue'
import { invitationMails } from './mail/invitationMails'
import { settingsRoutes } from './settings/settingsRoutes'
import { usersRoutes } from './users/usersRoutes'
import { families } from './families'
import { openStores, type World } from './stores'

declare module 'fastify' {
  interface FastifyInstance {
    /** For tests: all routes, and direct access to the database. */
    calls: MountedCall[]
    database: Database
  }
}

type Options = {
  config?: Config
  clock?: () => Date
  /** The cost of password hashes. Tests use a cheap one. */
  hashCost?: HashCost
}

/** Creates the server without listening on a port and without the built pages. */
export async function createApp({
  config = readConfig(process.env),
  clock = () => new Date(),
  hashCost,
}: Options = {}) {
  const database = openDatabase(config.database)
  const jobs = jobRunner(database)
  const app = Fastify({
    logger: { level: 'warn' },
    // trusts only the last entry of x-forwarded-for, which our own proxy has added; clients can forge
    // the others
    trustProxy: config.behindProxy && ((_address, hop) => hop === 0),
    rewriteUrl: readableUrl,
    requestTimeout: 10 * 60_000, // phones lose their connection during an upload
    // each parameter once, as a string
    routerOptions: {
      // Of a repeated parameter the last one wins: "a=1&a=2" gives a = "2".
      querystringParser: (text) => Object.fromEntries(new URLSearchParams(text)),
      ignoreTrailingSlash: true,
    },
  })
  app.decorate('database', database)
  // preClose runs before the server waits for its connections, so the timer can cut those that
  // would hold it up.
  app.addHook('preClose', async () => {
    // Awaited, so that the jobs have stopped before onClose closes the database they write to.
    await jobs.stop()
    // browsers keep idle connections open, which would delay the shutdown by a minute
    setTimeout(() => app.server.closeAllConnections(), 3000).unref()
  })
  // Fastify runs this after open requests have finished, so their handlers can still use the
  // database.
  app.addHook('onClose', () => void database.close())
  app.addHook('onResponse', async ({ method }) => {
    // Any call but a GET may have added a job, so the runner is woken once the reply is out.
    if (method !== 'GET') jobs.wake()
  })
  // Set on the root before the API is registered, so that its routes inherit it.
  app.setErrorHandler(replyToError)
  acceptEmptyJson(app)
  // A file over the size limit is cut off instead of raising an error, so code that reads uploads
  // must check whether the file was truncated.
  await app.register(multipart, { throwFileSizeLimit: false })
  securityHeaders(app, config.client)
  if (config.pageOrigin) allowCors(app, config.pageOrigin)

  const world = { database, config, clock, jobs, hashCost }
  try {
    // Awaited here, so a failure while mounting reaches the catch and the database does not stay
    // open.
    await app.register((api) => mountCalls(api, app, world), { prefix: '/api' })
  } catch (error) {
    await app.close() // releases the database lock
    throw error
  }
  return app
}

type Start = World & { hashCost?: HashCost }

async function mountCalls(api: FastifyInstance, app: FastifyInstance, world: Start) {
  const { database, config, clock, jobs } = world
  // The secret from the configuration wins; keptSecret is called only when there is none.
  const signedIn = signIns(database, config.secret ?? keptSecret(config.database), clock)
  // after an hour, not at the start: a wrong system clock would delete all sessions
  const tidying = setTimeout(() => writeIfPossible(database, signedIn.forgetOld), 3_600_000).unref()
  // Without this the timer could fire after the close and reach for a closed database.
  api.addHook('onClose', () => clearTimeout(tidying))
  compressReplies(api)
  api.addHook(
    'onRequest',
    async (_request, reply) => void reply.header('cache-control', 'no-store'),
  )
  // The router and the route families get this same object, so both judge rights alike.
  const rights = access(database)
  const { mount, calls } = router(api, {
    access: rights,
    limit: rateLimit(clock),
    identify: signedIn.identify,
    csrfToken: signedIn.csrfToken,
    created: idempotentCreates(database, clock),
    inTurn: uploadQueue(),
    inFile: bodyFiles(config.database),
    untilWritable: () => untilWritable(database),
    isEncrypted: config.publicUrl.startsWith('https:'),
  })
  // Decorates the root, not the API scope: what a child scope adds is invisible from outside,
  // where tests read it.
  app.decorate('calls', calls)
  // Thrown rather than sent, so an unknown address under /api is answered by replyToError like any
  // other refusal.
  api.setNotFoundHandler(() => {
    throw new Refusal(404, sharedTexts.notFound)
  })

  const health = healthStore(database)
  writeIfPossible(database, () => health.recordStart(clock()))
  mount(healthRoutes(health, clock))

  const stores = openStores(world)
  const { accounts, settings, documents } = stores
  const auth = authParts({ ...world, accounts, signIns: signedIn })
  // Awaited, so this is done before createApp returns and anybody can call listen.
  await createFirstAdmin(auth, config.admin)
  mount(authRoutes(auth))
  mount(adminUserRoutes(adminUserStore(database, clock, auth.mails), auth))
  mount(usersRoutes(accounts))
  mount(settingsRoutes(settings))
  mount(documentRoutes(documents), 'documents')

  const mailInvitation = invitationMails(auth.mails, config.publicUrl, clock)
  const shared = { ...world, api, mount, access: rights, stores, mailInvitation }
  // Comes after the stores and the mails are built, because the families receive them in shared.
  for (const open of families) open(shared)
  // Jobs left by an earlier run can start at once, and each needs its kind registered, as
  // accountRemoval does with jobs.kind. onReady fires after all mounting is done.
  api.addHook('onReady', async () => jobs.start())
}
