/*
 * Opens real connections that announce a large body but send only its first bytes, and checks how
 * the server deals with the missing rest. One test expects refusals while the body is still
 * outstanding; the other expects a stalled upload to be cut off once the same rider's next one
 * waits behind it.
 */
import { once } from 'node:events'
import { readdirSync } from 'node:fs'
import { type IncomingMessage, request } from 'node:http'
import type { AddressInfo } from 'node:net'
import { dirname } from 'node:path'
import { text } from 'node:stream/consumers'
import { afterEach, expect, test, vi } from 'vitest'
import { ownFile } from '@/test/ownFile'
import { join, type Person, serve } from '@/test/serve'

afterEach(() => void vi.useRealTimers())

/** Starts a request whose body never ends. */
function begin({ app, headers }: Person, path: string, type = 'application/json') {
  const { port } = app.server.address() as AddressInfo
  const sending = request({
    port,
    path: `/api${path}`,
    method: 'POST',
    headers: { ...headers, 'content-type': type, 'content-length': 30_000_000 },
  })
  const answer = new Promise<IncomingMessage>((resolve, reject) => {
    sending.on('response', resolve).on('error', reject)
  }).then(async (reply) => ({ status: reply.statusCode, body: await text(reply) }))
  // Marks a rejection as handled, so that destroying a request fails no test; whoever awaits
  // `answer` still gets the error.
  answer.catch(() => {})
  sending.write('{"trackId":')
  return { sending, answer }
}

const nobody = '00000000-0000-4000-8000-000000000000'
const form = 'multipart/form-data; boundary=x'

test('whoever may not send a large body hears so before it is read', async () => {
  const app = await serve()
  await app.listen({ port: 0 })
  const rider = await join(app)
  // The new headers shadow those of `rider`, which stay intact for the other cases.
  const as = (headers: object) => Object.assign(Object.create(rider) as Person, { headers })
  const { authorization } = rider.headers
  const cases: [Person, string, string?][] = [
    [as({}), '/telemetry/sessions'],
    [as({ authorization }), '/telemetry/sessions'],
    [rider, `/telemetry/sessions/${nobody}/sources`],
    [as({ authorization }), '/sessions'],
    [rider, '/telemetry/sessions', 'text/plain'],
    [rider, `/tasks/${nobody}/attachments`, form],
  ]
  const statuses = []
  for (const [person, path, type] of cases) {
    const { sending, answer } = begin(person, path, type)
    // The body never ends, so a server that read it first would leave this waiting.
    statuses.push((await answer).status)
    sending.destroy()
  }
  expect(statuses).toEqual([401, 403, 404, 403, 415, 404])
  await app.close()
})

test('an upload that broke off unnoticed makes room for the next, and leaves nothing behind', async () => {
  // Only intervals are faked: the queue watches for silence with one, while the network needs real
  // time.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  const file = ownFile()
  const app = await serve({ env: { DATABASE: file } })
  await app.listen({ port: 0 })
  const rider = await join(app)
  // Listens before the request is sent, or the event could be missed.
  const hasCome = once(app.server, 'request')
  const dead = begin(rider, '/telemetry/sessions')
  const isOver = dead.answer.catch(() => 'over')
  const fusedTrajectory = [0, 1000].map((ms) => ({
    timestamp: 1_780_000_000_000 + ms,
    lat: 49.2,
    lng: 16.4,
    speed: 100,
  }))
  await hasCome
  const other = await join(app)
  expect((await other.post('/telemetry/sessions', { fusedTrajectory })).status).toBe(200)
  let status = 0
  // Not awaited, since the answer depends on the ticks made below.
  void rider.post('/telemetry/sessions', { fusedTrajectory }).then((next) => (status = next.status))
  await vi.waitFor(() => {
    // This makes four ticks of 5000 ms: the first with the dead upload in turn notes its byte
    // count, the next finds it unchanged and destroys the request.
    vi.advanceTimersByTime(20_000) // has no effect before the request is in the queue
    expect(status).toBe(200)
  }, 10_000)
  expect(await isOver).toBe('over')
  expect(readdirSync(dirname(file)).filter((name) => name.includes('.body-'))).toEqual([])
  await app.close()
})
