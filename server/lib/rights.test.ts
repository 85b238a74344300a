/*
 * Drives the mounted routes of the server with requests and checks which statuses and record data
 * come back to people without a right to them. The tests pick routes from `app.calls` by their
 * rules; `answers` turns them into a map from route to status, `exceptFor` keeps the unexpected
 * entries, and `leaks` searches the replies of reads for a marker word. Comparing the rest with an
 * empty list makes a failure name its routes. One app and one world are filled before the tests
 * and shared by them, so what a test changes there stays for the later ones.
 */
import type { FastifyInstance } from 'fastify'
import { beforeAll, expect, test } from 'vitest'
import { join, Person, serve } from '@/test/serve'
import { joinTeam } from '@/test/team'
import { sheet } from '@/test/garage'
import { sampleBody } from '@/test/sampleBody'
import { edits, fillWorld, mechanicOf, tells, views, words } from '@/test/world'
import { rolePermissions } from '@/contract/teams'
import type { MountedCall } from './router'

/** Tests all routes of the server, so new ones are included automatically. */
let app: FastifyInstance
let world: Awaited<ReturnType<typeof fillWorld>>
beforeAll(async () => {
  app = await serve()
  world = await fillWorld(app)
})

/** The URL of a call for a record of the rider. Fails if the test world has no such record. */
function addressOf(
  { url, family, names = family }: MountedCall,
  records = world.records,
  named = world.named,
) {
  // Everything before the first parameter: `/teams/:id/members` gives `/teams`, which is also the
  // key in `named`.
  const [path = ''] = url.split('/:')
  // Calls with a family, or with `names` in its place, find their id in `records`. The others find
  // it in `named`.
  const id = names ? records[names] : named[path]
  if (!id && url.includes(':')) throw new Error(`The test world has no record for ${url}`)
  // The first pattern has no `g` flag, so only the first parameter gets the real id and later ones
  // become 1. With the id 7, `/teams/:id/members/:memberId` becomes `/teams/7/members/1`.
  return url.replace(/:\w+/, id ?? '').replace(/:\w+/g, '1')
}

/** Routes without a family validate the body before they check the rights, so they need a valid one. */
const passing = {
  motorcycleIds: [],
  name: 'Tape',
  isChecked: true,
  role: 'RIDER',
  permissions: rolePermissions.RIDER,
  reason: 'Moved to another team',
  content: 'Tape',
  assignedToId: '1',
  userId: '1',
  lastMessageId: '1',
  locale: 'en',
  riderId: '1',
  isMainRider: true,
  phase: 'QUALIFYING',
  orderPosition: 1,
  averageLapTimeMs: 1,
  stintDurationMinutes: 1,
  fuelConsumptionL100km: 1,
  actualStartTime: '2026-06-27T08:00:00.000Z',
  actualLaps: 1,
  actualDurationSeconds: 1,
  wasRefueling: false,
  wasFrontTireChange: false,
  wasRearTireChange: false,
  wasBrakeService: false,
  wasDiscChange: false,
}

/** The member `status` has different values in each family. */
const statusFor = (url: string) =>
  url.startsWith('/tasks')
    ? { status: 'PENDING' }
    : url.startsWith('/race-ready')
      ? { status: 'completed' }
      : url.includes('/participants') && { status: 'MAYBE' }

/**
 * What is left out falls back to the shared world, because `addressOf` has defaults for undefined
 * arguments.
 */
type Asking = { headers?: object } & Partial<Pick<typeof world, 'records' | 'named'>>

/**
 * Sends the calls one after the other, writes and deletes included. Whoever has the rights would
 * really change the records, so such a person may only be given reads if the records are needed
 * afterwards.
 */
async function answers(
  person: Person,
  calls: MountedCall[],
  { headers, records, named }: Asking = {},
) {
  const all: Record<string, number> = {}
  for (const call of calls) {
    const method = call.method as 'GET' // one of the methods in the types of `inject`
    // The spread adds a `status` only where `statusFor` has one; its `false` for other urls
    // spreads to nothing.
    const body = method === 'GET' ? undefined : { ...passing, ...statusFor(call.url) }
    const reply = await person.ask(method, addressOf(call, records, named), body, headers)
    all[`${call.method} ${call.url}`] = reply.status
  }
  return all
}

/**
 * If `GET /tires/:id` was answered with 200 and only 404 is allowed, the result is `[['GET
 * /tires/:id', 200]]`.
 */
const exceptFor = (all: Record<string, number>, ...allowed: number[]) =>
  Object.entries(all).filter(([, status]) => !allowed.includes(status))

const isOpen = ({ open }: MountedCall) => open
const isSigned = ({ open }: MountedCall) => !open
const isForAdmins = ({ role }: MountedCall) => role === 'ADMIN'
/**
 * Routes for a role are left out, since `admit` answers them with 403 before any record is looked
 * up.
 */
const namesRecord = ({ open, url, role }: MountedCall) => !open && !role && url.includes(':')
/**
 * Leaves out the routes without a family, where users reach only their own records and `ownerFor`
 * is not asked.
 */
const isOfFamily = (call: MountedCall) => !!call.family && namesRecord(call)

/**
 * A function, because `world` is still undefined when the module is loaded.
 */
const chosen = () => ({ 'x-on-behalf-of-rider': world.rider.id })

/** Calls all GET routes, and returns those whose replies contain data of the records with this word. */
async function leaks(person: Person, word: string, query = '') {
  // Looks only at the text of replies, not at their status: a refusal passes as long as it does
  // not contain the word.
  const calls = app.calls.filter(({ method, open }) => method === 'GET' && !open)
  const found: string[] = []
  // Asks once without and once with a chosen rider, so a route that shows the word both times is
  // in the result twice.
  for (const headers of [{}, chosen()])
    for (const call of calls) {
      // The same query goes to all routes. An additional `query` has to begin with `&`.
      const path = `${addressOf(call)}?trackId=${world.records.tracks}&includeArchived=true${query}`
      if (tells((await person.get(path, headers)).body, word)) found.push(call.url)
    }
  return found
}

test('nobody gets past the door, except where everybody may', async () => {
  expect(exceptFor(await answers(new Person(app), app.calls.filter(isSigned)), 401)).toEqual([])
  // The snapshot holds the full list of open routes, so one that is opened by mistake fails here.
  expect(app.calls.filter(isOpen).map(({ method, url }) => `${method} ${url}`)).toMatchSnapshot()
})

test('a stranger finds none of the records of others', async () => {
  const strangers = [await join(app), await join(app, 'MECHANIC'), await join(app, 'TEAM_MANAGER')]
  for (const stranger of strangers) {
    // It has to be 404, because a 403 would admit that the record exists.
    expect(exceptFor(await answers(stranger, app.calls.filter(namesRecord)), 404)).toEqual([])
    expect(exceptFor(await answers(stranger, app.calls.filter(isForAdmins)), 403)).toEqual([])
    expect(await leaks(stranger, words.shown)).toEqual([])
  }
})

test('a mechanic gets nothing from a grant that opens nothing, by record or by the chosen rider', async () => {
  const mechanic = await mechanicOf(world, {})
  const calls = app.calls.filter(isOfFamily)
  // The url names a record of the rider and the header names the rider himself, so neither way may
  // lead in.
  expect(exceptFor(await answers(mechanic, calls, { headers: chosen() }), 404)).toEqual([])
})

test('a mechanic who may only look changes and deletes nothing', async () => {
  const mechanic = await mechanicOf(world, views)
  const writes = app.calls.filter((call) => isOfFamily(call) && call.method !== 'GET')
  // Here 403 is fine too: he may look at these records, so it tells him nothing new.
  expect(exceptFor(await answers(mechanic, writes), 403, 404)).toEqual([])
})

test('a mechanic who may do everything learns nothing of a motorcycle that is not in his grant', async () => {
  const mechanic = await mechanicOf(world, { ...views, ...edits })
  const { hidden } = world
  // `hidden` does not have to cover all families, and `addressOf` would throw for a missing one.
  // `isOfFamily` comes first, so `family` is certainly set in the second condition.
  const calls = app.calls.filter(
    (call) => isOfFamily(call) && (call.names ?? call.family!) in hidden,
  )
  const asking = { records: hidden, headers: chosen() }
  expect(exceptFor(await answers(mechanic, calls, asking), 404)).toEqual([])
  expect(await leaks(mechanic, words.hidden)).toEqual([])
  // Now the motorcycle is named in the query, which `riderFor` reads as well and passes on to
  // `ownerFor`.
  expect(await leaks(mechanic, words.hidden, `&motorcycleId=${hidden.motorcycles}`)).toEqual([])
  expect(await leaks(world.rider, words.hidden)).toContain('/setups') // checks that the search itself works
})

test('a mechanic whose access was withdrawn gets nothing more, not even what he was answered before', async () => {
  const { rider, records } = world
  const mechanic = await mechanicOf(world, { ...views, ...edits })
  // Called twice with the same key. The repetition could be answered from the stored reply, so the
  // 404 below holds only because `answer` checks the rights before `run` reaches `created.once`.
  const add = () =>
    mechanic.post(
      '/setups',
      { ...sheet, motorcycleId: records.motorcycles },
      { ...chosen(), 'idempotency-key': 'his form' },
    )
  const setup = await add()
  expect(setup.status).toBe(200)
  const { permissions } = (await mechanic.get('/sharing/permissions/mechanic')).body
  expect((await rider.delete(`/sharing/permissions/${permissions[0].id}`)).status).toBe(200)

  expect((await add()).status).toBe(404)
  const item = await mechanic.post(`/sharing/rider/${rider.id}/checklists`, { name: 'Tape' })
  expect(item.body.message).toContain('no longer shared') // he may have been typing
  const calls = app.calls.filter(isOfFamily)
  expect(exceptFor(await answers(mechanic, calls, { headers: chosen() }), 404)).toEqual([])
  const past = '/sharing/permissions/mechanic' // names what he once looked after
  // One entry for each of the two rounds in `leaks`.
  expect(await leaks(mechanic, words.shown)).toEqual([past, past])
  // The setup belongs to the rider although the mechanic added it, so the rider can still delete
  // it. This also removes it from the shared world.
  expect((await rider.delete(`/setups/${setup.body.id}`)).status).toBe(200)
})

test('whoever is released from a team finds nothing of it any more', async () => {
  // A world of its own, so that the shared rider gets no further member.
  const { rider: manager, records, named } = await fillWorld(app, { isLeader: true })
  const member = await join(app)
  const path = `/teams/${await joinTeam(manager, member, 'ADMIN')}`
  const calls = app.calls.filter(namesRecord)
  // Only reads before the release: `answers` would also send the deletes, and a deleted record
  // gives 404 whatever the rights are.
  const reads = calls.filter(({ method }) => method === 'GET')
  const before = await answers(member, reads, { records, named })
  // Without this the test would also pass if the membership had never opened anything.
  expect(exceptFor(before, 404).length).toBeGreaterThan(20)

  const { members } = (await manager.get(`${path}/members`)).body
  const reason = 'Founds a team of her own'
  // Relies on the order of the list, in which the second entry is the one who joined.
  await manager.post(`${path}/members/${members[1].id}/terminate`, { reason })
  expect(exceptFor(await answers(member, calls, { records, named }), 404)).toEqual([])
  for (const family of ['/tasks', '/calendar/events', '/sprint-races', '/endurance-races']) {
    const { body } = await member.get(`${family}/${named[family]}`)
    expect(body.message).toContain('no longer in its team')
  }
})

test('no flag or role that a manager gives opens anything of a member', async () => {
  const [manager, { rider }] = [await join(app), world]
  const path = `/teams/${await joinTeam(manager, rider, 'ADMIN')}`
  const { members } = (await manager.get(`${path}/members`)).body
  const member = `${path}/members/${members[1].id}`
  const rights = { role: 'MANAGER', permissions: rolePermissions.MANAGER }
  expect((await manager.put(`${member}/permissions`, rights)).status).toBe(200)
  expect(exceptFor(await answers(manager, app.calls.filter(isOfFamily)), 404)).toEqual([])
  const shown = async () => (await manager.get(`${path}/resources`)).body.resources
  expect([tells(await shown(), words.shown), await leaks(manager, words.shown)]).toEqual([
    false,
    [],
  ])

  const reason = 'Founds a team of her own'
  // Ends the membership, because the rider belongs to the world that later tests use.
  expect((await manager.post(`${member}/terminate`, { reason })).status).toBe(200)
})

test('a team reads the records that its founder has, nothing that hangs on them, and changes nothing', async () => {
  const mate = await join(app)
  await joinTeam(world.rider, mate, 'ADMIN')
  // The empty string is falsy, so the second round selects everything but GET. The result is the
  // pair of reads and writes.
  const [reads, writes] = ['GET', ''].map((method) =>
    app.calls.filter((call) => isOfFamily(call) && (call.method === 'GET') === !!method),
  )
  expect(exceptFor(await answers(mate, writes!), 403, 404)).toEqual([])
  const all = await answers(mate, reads!)
  // A status other than these two counts as shown, so an unexpected 400 or 500 also breaks the
  // list below.
  const shown = reads!.filter(({ method, url }) => ![403, 404].includes(all[`${method} ${url}`]!))
  expect(shown.map(({ url }) => url).toSorted()).toEqual([
    '/motorcycles/:id',
    '/setups/:id',
    '/spare-parts/:id',
    '/tires/:id',
    '/tracks/:id',
    '/weather/historical/:trackId',
    '/weather/track-forecast/:trackId',
  ])
})

type World = typeof world

/**
 * The kind of record for each body member that ends in "Id". A new member has to be added here, or the
 * test fails.
 */
function idIn({ rider, records, named }: World, name: string) {
  const ids: Record<string, string | undefined> = {
    motorcycleId: records.motorcycles,
    motorcycleIds: records.motorcycles,
    entityId: records.motorcycles,
    setupId: records.setups,
    setupIds: records.setups,
    sparePartId: records.spareParts,
    maintenanceRecordId: records.maintenance,
    frontTireId: records.tires,
    rearTireId: records.tires,
    trackId: records.tracks,
    eventId: records.events,
    sourceEventId: records.events,
    benchmarkSessionId: records.sessions,
    sharingPermissionId: named['/sharing/permissions'],
    conversationId: named['/conversations'],
    lastMessageId: named['/messages'],
    replyToId: named['/messages'],
    teamId: named['/teams'],
    calendarEventId: named['/calendar/events'],
    assignedToId: rider.id,
    riderId: rider.id,
    userId: rider.id,
    plannedStintId: crypto.randomUUID(),
    newFrontTireId: 'F1', // free text, not an id of a record
    newRearTireId: 'R1',
  }
  // Also catches a known name whose record is missing in this world, since its value is undefined.
  if (!ids[name]) throw new Error(`The test world has nothing for ${name}`)
  return ids[name]
}

type Whose = 'stranger' | 'none' | 'own'
/**
 * The key is the place in the body, not the member name, so two places with the same name can be
 * filled differently.
 */
type Filling = Record<string, Whose>

/** All combinations of ids in a body: of a stranger's record, none, or the user's own. */
function fillings(places: string[]): Filling[] {
  // Starts with one empty filling and multiplies the list by the number of choices at each place:
  // two places with three choices give 9 fillings.
  const all = (...choices: Whose[]) =>
    places.reduce<Filling[]>(
      (some, place) =>
        choices.flatMap((whose) => some.map((filling) => ({ ...filling, [place]: whose }))),
      [{}],
    )
  // Four places give 16 + 16 = 32 fillings instead of 81. What is lost are the bodies that mix
  // `own` with `none`.
  return places.length > 3
    ? [...all('stranger', 'own'), ...all('stranger', 'none')] // with all combinations there would be hundreds
    : all('stranger', 'none', 'own')
}

/** All rows that contain the id of a user or of his records. */
function tracesOf({ rider, records, hidden, named }: World) {
  const ids = [rider.id, ...[records, hidden, named].flatMap((some) => Object.values(some))]
  const tables = app.database
    .prepare<[], string>(`SELECT name FROM sqlite_schema WHERE type = 'table'`)
    .pluck()
    .all()
  // Each row becomes a text with its table and all columns, so a changed column makes a different
  // text and rows can be compared with `includes`.
  return tables.flatMap((table) =>
    app.database
      .prepare(`SELECT * FROM ${table}`)
      .all()
      .map((row) => `${table} ${JSON.stringify(row)}`)
      .filter((row) => ids.some((id) => row.includes(id))),
  )
}

test('an id of somebody else in a body does nothing, wherever it stands and whatever stands beside it', async () => {
  const own = await fillWorld(app, { shown: words.other, isLeader: true })
  const attacker = own.rider
  // Has no condition and so changes the shared world too. It must run before `before` is read, or
  // it would count as a change.
  app.database.exec('UPDATE sparePart SET quantity = 1000')
  const { email } = (await attacker.get('/auth/me')).body.user
  const offer = { recipientEmail: email, type: 'MECHANIC_TO_RIDER' }
  const offered = await (await join(app, 'MECHANIC')).post('/sharing/invite', offer)
  // `addressOf` looks up invitations under this path, so the calls get one that is meant for this
  // user.
  own.named['/sharing/invitations'] = offered.body.invitation.id

  const before = tracesOf(world)
  const unfit: string[] = []
  for (const call of app.calls.filter(({ body, open, role }) => body && !open && !role)) {
    const route = `${call.method} ${call.url}`
    const places = new Set<string>()
    // A first pass that only collects the places: the callback gives no id.
    sampleBody(call.body!, { isOn: true, idAt: (_, place) => void places.add(place) })
    if (!places.size) continue
    const path = addressOf(call, own.records, own.named)
    let isFit = false
    for (const filling of fillings([...places]))
      for (const isOn of [true, false]) {
        const idAt = (name: string, place: string) =>
          filling[place] === 'none' ? undefined : idIn(filling[place] === 'own' ? own : world, name)
        const body = sampleBody(call.body!, { isOn, idAt }) as object // every body is an object
        const reply = await attacker.ask(call.method as 'POST', path, body)
        // Route and filling are on both sides only so that a failure shows them. Refusals are
        // fine, but a 429 would mean that the handler was never reached.
        expect([route, filling, reply.status, tells(reply.body, words.shown)]).toEqual([
          route,
          filling,
          expect.not.toBeOneOf([429, 500]),
          false,
        ])
        // One body that gets past validation and lookup is enough for the route.
        isFit ||= ![400, 404].includes(reply.status)
      }
    if (!isFit) unfit.push(route) // an invalid body would make the test pass without testing anything
    const after = tracesOf(world)
    // An altered row appears twice, with its new and its old text; an added or deleted one appears
    // once.
    const changed = [
      ...after.filter((row) => !before.includes(row)),
      ...before.filter((row) => !after.includes(row)),
    ]
    expect([route, ...changed]).toEqual([route])
  }
  expect(unfit).toEqual([])
}, 120_000)
