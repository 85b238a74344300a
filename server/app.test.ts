/*
 * Runs the assembled server to check what no single route shows: shutdown, compression, headers
 * and file permissions. Only the shutdown test opens a real port; the compression test injects its
 * requests.
 */
import { once } from 'node:events'
import { mkdtempSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { type AddressInfo, connect } from 'node:net'
import { tmpdir } from 'node:os'
import { brotliDecompressSync, gunzipSync } from 'node:zlib'
import { expect, test } from 'vitest'
import { join, serve } from '@/test/serve'

test('the server ends although a browser holds a spare line open', async () => {
  const app = await serve()
  await app.listen()
  const { port } = app.server.address() as AddressInfo // it listens on a port, not on a pipe
  // A bare TCP connection that never sends a request, like the spare ones browsers open.
  const line = connect(port, 'localhost')
  await once(line, 'connect')
  // resume() reads the line to its end, without which 'close' might not come. The server cuts open
  // connections after 3 seconds, hence the longer time limit.
  await Promise.all([app.close(), once(line.resume(), 'close')])
  expect(app.database.open).toBe(false)
}, 10_000)

test.each([
  ['gzip, deflate, br', 'br', brotliDecompressSync],
  ['gzip, deflate', 'gzip', gunzipSync], // as browsers ask without https
])('long replies travel compressed to whoever reads %s', async (accepted, encoding, unpack) => {
  const { app, headers } = await join(await serve())
  const ask = (more: object) =>
    app.inject({ url: '/api/tracks/official-tracks', headers: { ...headers, ...more } })
  // The first request names no encoding and must get the plain text to compare with.
  const [plain, packed] = [await ask({}), await ask({ 'accept-encoding': accepted })]
  expect(packed.headers).toMatchObject({ 'content-encoding': encoding, vary: 'accept-encoding' })
  expect(plain.headers['cache-control']).toBe('no-store') // other people use the same browser
  expect(plain.headers['content-type']).toBe('application/json; charset=utf-8')
  expect(packed.rawPayload.length).toBeLessThan(plain.rawPayload.length / 3)
  expect(unpack(packed.rawPayload).toString()).toBe(plain.body)
})

test('what the server keeps on the disk is for its own user alone', async () => {
  const folder = mkdtempSync(`${tmpdir()}/dovezido-`)
  const database = `${folder}/data.sqlite`
  writeFileSync(database, '', { mode: 0o644 }) // as an earlier version left it
  const app = await serve({ env: { DATABASE: database } })
  await join(app)
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  // The mask keeps the rights of group and others: 0o644 leaves 0o044 and is listed, 0o600 leaves
  // 0.
  const open = files.filter((file) => statSync(`${folder}/${file}`).mode & 0o077)
  // The file count guards against an empty listing, which would pass without checking anything.
  expect([files.length > 4, open]).toEqual([true, []])
  await app.close()
  rmSync(folder, { recursive: true })
})
