import { once } from 'node:events'
import { type AddressInfo, connect } from 'node:net'
import { gunzipSync } from 'node:zlib'
import { expect, test } from 'vitest'
import { join, serve } from '@/test/serve'

test('the server ends although a browser holds a spare line open', async () => {
  const app = await serve()
  await app.listen()
  const { port } = app.server.address() as AddressInfo // it listens on a port, not on a pipe
  const line = connect(port, 'localhost')
  await once(line, 'connect')
  await Promise.all([app.close(), once(line.resume(), 'close')])
  expect(app.database.open).toBe(false)
}, 10_000)

test('long replies travel compressed, to whoever can read them', async () => {
  const { app, headers } = await join(await serve())
  const ask = (more: object) =>
    app.inject({ url: '/api/tracks/official-tracks', headers: { ...headers, ...more } })
  const [plain, packed] = [await ask({}), await ask({ 'accept-encoding': 'gzip, br' })]
  expect(packed.headers).toMatchObject({ 'content-encoding': 'gzip', vary: 'accept-encoding' })
  expect(packed.rawPayload.length).toBeLessThan(plain.rawPayload.length / 3)
  expect(gunzipSync(packed.rawPayload).toString()).toBe(plain.body)
})
