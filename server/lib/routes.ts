import type { FastifyInstance, FastifyReply, FastifyRequest, RouteOptions } from 'fastify'
import type { FileHandle } from 'node:fs/promises'
import type { z } from 'zod'
import type { Envelope, PathParams } from '@/contract/api'
import type { UserRole } from '@/contract/auth'
import type { Access, Address, FamilyName, Need, Owner } from './access'
import { checked } from './checked'
import type { Create, CreatedOnce } from './createdOnce'
import { type BodyFiles, type Json, receive } from './largeBody'
import type { limits } from './limits'
import { type LongList, writtenInSlices } from './longList'
import { Refusal } from './refusal'
import { senderOf } from './senderOf'
import { sharedTexts } from './sharedTexts'
import { turns } from './turns'
import { readForm, type Upload } from './upload'
import { Written } from './written'

/** Who is signed in, on which device. */
export type Caller = { id: string; role: UserRole; signInId: string }

/** What the contract says under one name of a call: its `query`, `body` or `reply`. */
type Said<Call, Name extends string> = Call extends Record<Name, infer Value> ? Value : undefined

/** What a handler is given. The body was checked; in the query any text may stand. */
type Input<Route, Call> = {
  params: PathParams<Route>
  query: { [Name in keyof Said<Call, 'query'>]?: string }
  body: Said<Call, 'body'>
  file?: Upload
  /** The language of whoever asks, for what is written to him or in his name. */
  locale?: string
}

type Reply<Call> = Due<Said<Call, 'reply'>> | Promise<Due<Said<Call, 'reply'>>>

/**
 * Writes what a create makes that takes its time, once the database is free: all of `part` or nothing.
 * `part` gives the reply, which is remembered with it.
 */
export type Write<Answer> = (part: () => Answer) => Promise<Answer>

type Due<Value> = InSlices<Value> | Written<Value>

/** Where a list is due, one that is read slice by slice will do. */
type InSlices<Value> =
  | Value
  | (Value extends (infer Item)[]
      ? LongList<Item>
      : Value extends { data?: infer Data }
        ? NonNullable<Data> extends (infer Item)[]
          ? Envelope<LongList<Item>>
          : never
        : never)

/** A call that somebody signed in makes. */
type Signed<Route, Call> = {
  open?: never
  /** The only role that may ask. */
  role?: UserRole
  /** Refuses what need not even be sent, before a file or a large body is read. */
  precheck?: (input: Concerned & Pick<Input<Route, Call>, 'params'>) => unknown
  run: (
    input: Input<Route, Call> &
      Concerned & {
        /** For calls that ask `ownerFor` themselves, since their body says which family they concern. */
        chosenRiderId?: string
        write: Write<Due<Said<Call, 'reply'>>>
      },
  ) => Reply<Call>
}

type Concerned = {
  /** Who asks. */
  user: Caller
  /** Whose records the call concerns: his own, or those of the rider a mechanic works for. */
  rider: Owner
}

/** A call that anybody may make; whoever is signed in is named all the same. */
type Open<Route, Call> = {
  open: true
  run: (
    input: Input<Route, Call> & {
      user?: Caller
      token?: string
      ip: string
    },
  ) => Reply<Call>
}

export type Rules = {
  /** What the caller must be allowed to do with the record; reads and writes are told apart by the method. */
  need?: Need
  /** The family of the record that the path names first, when it is not the routes' own. */
  names?: FamilyName
  /** The record that the body names, where the path names none: its owner is the one concerned. */
  concerns?: (body: unknown) => Address | undefined
  bodyLimit?: number
  /** The most bytes of a file sent along, for calls that take one. */
  fileLimit?: number
  perMinute?: number
}

/**
 * A schema that names every member of what it checks, however deep: one left out would be stripped
 * in silence.
 */
export type Checks<Value> = z.ZodType<Value> & Names<Value>

type Names<Value> = {
  _zod: unknown
  def?: { type: unknown; innerType?: Names<Value> }
} & (Value extends readonly (infer Item)[]
  ? { element?: Names<NonNullable<Item>> }
  : Value extends object
    ? { shape?: { [Member in keyof Value]-?: Names<NonNullable<Value[Member]>> } }
    : unknown)

type Small<Route, Call> = (Signed<Route, Call> | Open<Route, Call>) & {
  isLarge?: never
} & (Call extends {
    body: infer Body
  }
    ? { body: Checks<Body> }
    : unknown)

/** Its body is too long to be read between two other calls: a file holds it, which other threads read. */
type Large<Route, Call> = Signed<Route, Omit<Call, 'body'> & { body: Json<Said<Call, 'body'>> }> & {
  isLarge: true
  body?: never
  bodyLimit: number
}

type Handler<Route, Call> = Rules &
  (Call extends { body: unknown } ? Small<Route, Call> | Large<Route, Call> : Small<Route, Call>)

/** One handler a call: a missing one, a wrong reply or a body without its schema does not compile. */
export type Handlers<Api> = { [Route in keyof Api]: Handler<Route, Api[Route]> }

/** A handler as `mount` sees it, which serves every family. */
type AnyHandler = Rules & {
  open?: true
  role?: UserRole
  isLarge?: true
  body?: z.ZodType
  precheck?: (input: object) => unknown
  run: (input: object) => unknown
}

export const ok = <T>(data: T): Envelope<T> => ({ success: true, data })

/** A call as the server answers it, for whoever wants to walk them all. */
export type MountedCall = { method: string; url: string; family?: FamilyName } & Pick<
  AnyHandler,
  'open' | 'role' | 'names' | 'need' | 'body'
>

type Gate = {
  access: Access
  limit: ReturnType<typeof limits>
  /** Who holds this token, if it is worth anything. */
  identify: (token: string) => Promise<Caller | undefined>
  csrfToken: (caller: Caller) => string
  created: CreatedOnce
  /** One upload of an account after the other. */
  inTurn: ReturnType<typeof turns>
  /** Where an upload is kept until it has been read. */
  inFile: BodyFiles
  /** Settles once this server can write, or has waited for long enough. */
  untilWritable: () => Promise<void>
  /** Whether people come over https. */
  isEncrypted: boolean
}

/** Gives a function that mounts the calls of one family, and the list of all that it mounted. */
export function router(app: FastifyInstance, gate: Gate) {
  const calls: MountedCall[] = []
  app.addHook('preSerialization', async (_request, reply, payload) => {
    if (isRecord(payload) && typeof payload['csrfToken'] === 'string')
      reply.header('set-cookie', csrfCookie(payload['csrfToken'], gate.isEncrypted))
    return payload
  })

  /** `family` is the row that says who may see whose records; without it everybody acts for himself. */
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
          own.addContentTypeParser('application/json', async () => undefined) // read in its turn
          own.route(call)
        })
    }
  }
  return { mount, calls }
}

type Target = { route: string; handler: AnyHandler; family?: FamilyName }

const tokenOf = ({ headers }: FastifyRequest) =>
  /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1]

/** Who sent a request, if he is known. */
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

  // rights first: a stranger learns nothing from what is wrong with his body
  const concerned = () => {
    const rider = riderFor(gate, target, user!, request)
    return { params, user: user!, rider, chosenRiderId: chosenRider(request) }
  }
  const who = concerned()
  const isForm = !!handler.fileLimit && request.isMultipart()
  if (!handler.isLarge && !isForm)
    return run(gate, target, request, { ...who, body: checkedBody(handler, body) })

  handler.precheck?.(who)
  const [, family] = route.split('/') // a picture need not wait for a ride
  return gate.inTurn(`${family} ${user!.id}`, request.raw, () =>
    gate.inFile(async (file) => {
      const sent = await readUpload(handler, request, file)
      return run(gate, target, request, { ...concerned(), ...sent }) // rights may have ended meanwhile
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

/** What signs people in is never remembered: its answers hold secrets. */
const isCreate = (route: string) => route.startsWith('POST ') && !route.startsWith('POST /auth/')

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null
const asRecord = (value: unknown) => (isRecord(value) ? value : {})

const isRead = ({ method }: FastifyRequest) => method === 'GET' || method === 'HEAD'

/** Readable by the page, so that every tab follows a new sign-in. */
const csrfCookie = (token: string, isEncrypted: boolean) =>
  `x-csrf-token=${token}; Path=/; Max-Age=31536000; SameSite=Lax${isEncrypted ? '; Secure' : ''}`

/** Nobody unknown, nobody in the wrong role, and no write that another site had the browser send. */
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

/** The only reader of the header with which a mechanic says whom he works for. */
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
