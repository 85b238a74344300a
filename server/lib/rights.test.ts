import type { FastifyInstance } from 'fastify'
import { beforeAll, expect, test } from 'vitest'
import { join, Person, serve } from '@/test/serve'
import { fillWorld, mechanicOf } from '@/test/world'
import type { MountedCall } from './routes'

/** These walk every call that the server has, those of families to come included. */
let app: FastifyInstance
let world: Awaited<ReturnType<typeof fillWorld>>
beforeAll(async () => {
  app = await serve()
  world = await fillWorld(app)
})

/** The call, aimed at the rider's record. A family without one in the test world fails here. */
function addressOf({ url, family, names = family }: MountedCall) {
  const id = names ? world.records[names] : crypto.randomUUID()
  if (!id && url.includes(':')) throw new Error(`The test world has no record for ${url}`)
  return url.replace(/:\w+/, id ?? '').replace(/:\w+/g, '1')
}

async function answers(person: Person, calls: MountedCall[], headers = {}) {
  const all: Record<string, number> = {}
  for (const call of calls) {
    const method = call.method as 'GET' // one of those that inject knows
    const body = method === 'GET' ? undefined : {}
    const reply = await person.ask(method, addressOf(call), body, headers)
    all[`${call.method} ${call.url}`] = reply.status
  }
  return all
}

const exceptFor = (all: Record<string, number>, ...allowed: number[]) =>
  Object.entries(all).filter(([, status]) => !allowed.includes(status))

const isOpen = ({ open }: MountedCall) => open
const isSigned = ({ open }: MountedCall) => !open
const namesRecord = ({ open, url, family }: MountedCall) => !open && !!family && url.includes(':')

test('nobody gets past the door, except where everybody may', async () => {
  expect(exceptFor(await answers(new Person(app), app.calls.filter(isSigned)), 401)).toEqual([])
  expect(app.calls.filter(isOpen).map(({ method, url }) => `${method} ${url}`)).toMatchSnapshot()
})

test('a stranger finds none of the records of others', async () => {
  const strangers = [await join(app), await join(app, 'MECHANIC'), await join(app, 'TEAM_MANAGER')]
  for (const stranger of strangers) {
    expect(exceptFor(await answers(stranger, app.calls.filter(namesRecord)), 404)).toEqual([])
    const forAdmins = app.calls.filter(({ role }) => role === 'ADMIN')
    expect(exceptFor(await answers(stranger, forAdmins), 403)).toEqual([])
  }
})

test('a mechanic gets nothing from a grant that opens nothing, by record or by the chosen rider', async () => {
  const mechanic = await mechanicOf(world, {})
  const chosen = { 'x-on-behalf-of-rider': world.rider.id }
  expect(exceptFor(await answers(mechanic, app.calls.filter(namesRecord), chosen), 404)).toEqual([])
})

test('a mechanic who may only look changes and deletes nothing', async () => {
  const views = { allowGarage: true, allowSetups: true, allowSessions: true }
  const mechanic = await mechanicOf(world, { ...views, allowEvents: true, allowChecklists: true })
  const writes = app.calls.filter((call) => namesRecord(call) && call.method !== 'GET')
  expect(exceptFor(await answers(mechanic, writes), 403, 404)).toEqual([])
})
