import type { FastifyInstance, FastifyReply, FastifyRequest, RouteOptions } from 'fastify'
import type { FileHandle } from 'node:fs/promises'
import type { z } from 'zod'
import type { UserRole } from '@/contract/auth'
import type { Access, FamilyName, Need, Owner } from './access'
import { checked } from './checked'
import type { Create, IdempotentCreates } from './idempotency'
import { type BodyFiles, type Json, receive } from './largeBody'
import { writtenInSlices } from './longList'
import type { rateLimit } from './rateLimit'
import { Refusal } from './refusal'
import type { Caller, Handlers, Rules } from './routes'
import { senderOf } from './senderOf'
import { sharedTexts } from './sharedTexts'
import { readForm } from './upload'
import type { uploadQueue } from './uploadQueue'
import { Written } from './written'

/** A handler without the types of its call. */
type AnyHandler = Rules & {
  open?: true
  role?: UserRole
  isLarge?: true
  body?: z.ZodType
  precheck?: (input: object) => unknown
  run: (input: object) => unknown
}

/** For tests that go through all routes. */
export type MountedCall = { method: string; url: string; family?: FamilyName } & Pick<
  AnyHandler,
  'open' | 'role' | 'names' | 'need' | 'body'
>

type Gate = {
  access: Access
  limit: ReturnType<typeof rateLimit>
  /** The user of a valid session token. */
  identify: (token: string) => Promise<Caller | undefined>
  csrfToken: (caller: Caller) => string
  created: IdempotentCreates
  /** Uploads of one account are read one after the other. */
  inTurn: ReturnType<typeof uploadQueue>
  /** Gives each upload a temporary file. */
  inFile: BodyFiles
  /** Resolves when the database can be written; refuses after a second. */
  untilWritable: () => Promise<void>
  /** Whether the application is served over https. */
  isEncrypted: boolean
}

/** Rate limit, sign-in, CSRF check, rights, validation and idempotency for all routes of the API. */
export function router(app: FastifyInstance, gate: Gate) {
  const calls: MountedCall[] = []
  app.addHook('preSerialization', async (_request, reply, payload) => {
    if (isRecord(payload) && typeof payload['csrfToken'] === 'string')
      reply.header('set-cookie', csrfCookie(payload['csrfToken'], gate.isEncrypted))
    return payload
  })

  /** `family`: the row in `access.ts` with the rights. Without it, users reach only their own records. */
  function mount<Api>(handlers: Handlers<Api>, family?: FamilyName) {
    for (const [route, handler] of Object.entries(handlers as Record<string, AnyHandler>)) {
      const [method = '', url = ''] = route.split(' ')
      const { open, role, names, need, body, bodyLimit, isLarge } = handler
      calls.push({ method, url, family, open, role, names, need, body })
      const call: RouteOptions = {
        method,
        url,
        bodyLimit,
        // before any body is read
        onRequest: async (request) =>
          void callers.set(request, await admitted(gate, { route, handler }, request)),
        async handler(request: FastifyRequest, reply: FastifyReply) {
          const said = await answer(gate, { route, handler, family }, request)
          const text = said instanceof Written ? said.text() : await writtenInSlices(said)
          return text ? reply.type('application/json; charset=utf-8').send(text) : said
        },
      }
      if (!isLarge) app.route(call)
      else
        void app.register(async (own) => {
          own.removeAllContentTypeParsers()
          own.addContentTypeParser('application/json', async () => undefined) // `readUpload` reads it
          own.route(call)
        })
    }
  }
  return { mount, calls }
}

type Target = { route: string; handler: AnyHandler; family?: FamilyName }

const tokenOf = ({ headers }: FastifyRequest) =>
  /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1]

/** The signed-in user of each request. */
const callers = new WeakMap<FastifyRequest, Caller | undefined>()

async function admitted(gate: Gate, { handler, route }: Target, request: FastifyRequest) {
  const token = tokenOf(request)
  const user = token ? await gate.identify(token) : undefined
  gate.limit(user?.id ?? senderOf(request.ip), route, handler.perMinute ?? 600)
  if (!handler.open) admit(gate, handler, user, request)
  return user
}

async function answer(gate: Gate, target: Target, request: FastifyRequest) {
  const { handler, route } = target
  const { params, query, body, ip, headers } = request
  const user = callers.get(request)
  if (handler.open) {
    const who = { user, token: tokenOf(request), ip, locale: headers['accept-language'] }
    return handler.run({ params, query, body: checkedBody(handler, body), ...who })
  }

  // rights before validation: error messages of a schema could tell strangers about a record
  const concerned = () => {
    const rider = riderFor(gate, target, user!, request)
    return { params, user: user!, rider, chosenRiderId: chosenRider(request) }
  }
  const who = concerned()
  const isForm = !!handler.fileLimit && request.isMultipart()
  if (!handler.isLarge && !isForm)
    return run(gate, target, request, { ...who, body: checkedBody(handler, body) })

  handler.precheck?.(who)
  const [, family] = route.split('/') // one queue for each family: a photo does not wait for a recording
  return gate.inTurn(`${family} ${user!.id}`, request.raw, () =>
    gate.inFile(async (file) => {
      const sent = await readUpload(handler, request, file)
      // rights may have ended during the upload
      return run(gate, target, request, { ...concerned(), ...sent })
    }),
  )
}

type Asked = Pick<Create, 'body' | 'file'> & { user: Caller; rider: Owner }

async function run(
  { untilWritable, created }: Gate,
  { handler, route }: Target,
  request: FastifyRequest,
  asked: Asked,
) {
  if (!isRead(request)) await untilWritable()
  const { url, headers, query } = request
  const { user, rider, body, file } = asked
  const locale = headers['accept-language']
  if (request.method === 'DELETE') {
    const said = await handler.run({ ...asked, query, locale })
    const id = Object.values(request.params as Record<string, string>).at(-1)
    if (id) created.forgetDeleted(user.id, id)
    return said
  }
  const key = headers['idempotency-key']
  const content = handler.isLarge ? { body: (body as Json<unknown>).hash } : { body, file }
  const create =
    typeof key === 'string' && isCreate(route)
      ? { userId: user.id, ownerId: rider.id, url, key, ...content }
      : undefined
  return created.once(create, (write) => handler.run({ ...asked, query, locale, write }))
}

/** Replies of `/auth` are not stored for repetitions: they contain tokens. */
const isCreate = (route: string) => route.startsWith('POST ') && !route.startsWith('POST /auth/')

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null
const asRecord = (value: unknown) => (isRecord(value) ? value : {})

const isRead = ({ method }: FastifyRequest) => method === 'GET' || method === 'HEAD'

/** Not HttpOnly: all tabs read the CSRF token here, also after a new sign-in in one of them. */
const csrfCookie = (token: string, isEncrypted: boolean) =>
  `x-csrf-token=${token}; Path=/; Max-Age=31536000; SameSite=Lax${isEncrypted ? '; Secure' : ''}`

/** Checks sign-in, role and, for writes, the CSRF token. */
function admit(
  gate: Gate,
  { role }: AnyHandler,
  user: Caller | undefined,
  request: FastifyRequest,
) {
  if (!user) throw new Refusal(401, sharedTexts.signIn)
  if (role && user.role !== role) throw new Refusal(403, sharedTexts.noPermission)
  if (isRead(request)) return
  const csrfToken = gate.csrfToken(user)
  if (request.headers['x-csrf-token'] !== csrfToken)
    throw new Refusal(403, sharedTexts.tryAgain, { csrfToken })
}

const checkedBody = ({ body: schema }: AnyHandler, body: unknown) => schema && checked(schema, body)

async function readUpload(handler: AnyHandler, request: FastifyRequest, store: FileHandle) {
  if (handler.isLarge) return { body: await receive(request.raw, store, handler.bodyLimit) }
  const { body, file } = await readForm(request, handler.fileLimit!, store)
  return { body: checkedBody(handler, body), file }
}

/** The rider for whom a mechanic works. Nothing else may read this header. */
function chosenRider({ headers }: FastifyRequest) {
  const chosen = headers['x-on-behalf-of-rider']
  return typeof chosen === 'string' ? chosen : undefined
}

function riderFor(
  gate: Gate,
  { handler, family, route }: Target,
  user: Caller,
  request: FastifyRequest,
): Owner {
  if (!family) return { id: user.id }
  const [id] = Object.values(request.params as Record<string, string>)
  const { motorcycleId } = { ...asRecord(request.query), ...asRecord(request.body) }
  const { forTeam } = asRecord(request.query)
  return gate.access.ownerFor({
    user,
    family,
    need: handler.need ?? defaultNeed(route),
    record:
      id === undefined ? handler.concerns?.(request.body) : { id, family: handler.names ?? family },
    isBelow: /:\w+\/./.test(route),
    motorcycleId: typeof motorcycleId === 'string' && motorcycleId ? motorcycleId : undefined,
    chosenRiderId: chosenRider(request),
    forTeamId:
      id === undefined && isCreate(route) && typeof forTeam === 'string' ? forTeam : undefined,
  })
}

const defaultNeed = (route: string): Need =>
  route.startsWith('GET') ? 'read' : route.startsWith('DELETE') ? 'own' : 'write'
