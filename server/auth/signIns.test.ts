/*
 * Checks sessions, the CSRF token and password sign-in through the HTTP routes of a served app.
 * `Person` is a client with its own headers, so a copied `authorization` header gives a second
 * client in the same session. Some tests set the clock, the hash cost or the environment when they
 * start the app, and some write to the `user` table to bring about a state directly.
 */
import { setTimeout } from 'node:timers/promises'
import { expect, test, vi } from 'vitest'
import { join, Person, serve } from '@/test/serve'
import { quickHash } from '@/test/testServer'
import { passwords, usualCost } from './passwords'

const day = 24 * 60 * 60 * 1000

test('a session lasts until it is ended, here or on another device', async () => {
  let now = Date.parse('2026-05-02T08:00:00Z')
  const app = await serve({ clock: () => new Date(now) })
  const rider = await join(app)
  const me = await rider.get('/auth/me')
  expect(me.body.user).toMatchObject({ id: rider.id, emailVerified: false, mfaEnabled: false })

  // several tabs refresh at the same time, with a token that has just expired
  now += 20 * day + 60_000
  expect((await rider.get('/auth/me')).status).toBe(401)
  const renewals = await Promise.all([1, 2, 3].map(() => rider.post('/auth/refresh-token')))
  expect(renewals.map(({ status }) => status)).toEqual([200, 200, 200])
  const renewed = new Person(app)
  renewed.headers['authorization'] = `Bearer ${renewals[1]!.body.token}`
  expect((await renewed.get('/auth/me')).body.user).toEqual(me.body.user)

  // one visit a month keeps the session
  now += (20 + 31) * day - 60_000
  // The token is 51 days less a minute old: 20 days of life and 31 in which it can be renewed.
  // `renewed` keeps sending this token, so two minutes later it is refused.
  expect((await renewed.post('/auth/refresh-token')).status).toBe(200)
  now += 2 * 60_000
  expect((await renewed.post('/auth/refresh-token')).status).toBe(401)
  // Back to an age of 20 days and a minute: expired but renewable, so the refusal of the last
  // refresh comes from the logout, which deleted the session's row.
  now -= 31 * day

  await renewed.post('/auth/logout')
  expect((await renewed.get('/auth/me')).status).toBe(401)
  expect((await renewed.post('/auth/refresh-token')).status).toBe(401)
})

test('a write needs the token that only our own pages can read', async () => {
  const rider = await join(await serve())
  const { authorization = '' } = rider.headers
  const stray = new Person(rider.app)
  stray.headers['authorization'] = authorization
  const refused = await stray.put('/settings', { distanceUnit: 'mi' })
  // The refusal hands out the right token, which equals the rider's because it is derived from the
  // session's id and both clients share the session.
  expect([refused.status, refused.body.csrfToken]).toEqual([403, rider.headers['x-csrf-token']])
  expect(refused.cookie).toContain(refused.body.csrfToken) // so that the client's next attempt succeeds
  expect(refused.cookie).not.toContain('Secure')
  const accepted = await rider.put('/settings', { distanceUnit: 'mi' })
  expect(accepted.body.data).toMatchObject({ distanceUnit: 'mi', displayCurrency: 'EUR' })
})

test('where people come over https, so does the cookie', async () => {
  const rider = await join(await serve({ env: { PUBLIC_URL: 'https://ride.test' } }))
  expect((await rider.get('/auth/me')).cookie).toMatch(/^x-csrf-token=.*; Secure/)
})

test('wrong passwords and unknown addresses are answered alike', async () => {
  const rider = await join(await serve(), 'RIDER', { email: 'Mira@example.com' })
  const answers = ['mira@example.com', 'nobody@example.com'].map((email) =>
    rider.post('/auth/login', { email, password: 'Wrong1234' }),
  )
  const [known, unknown] = await Promise.all(answers)
  expect(known).toEqual(unknown)
  expect(known!.status).toBe(401)
  // The space is trimmed, and the case of the address makes no difference.
  expect(
    (await rider.post('/auth/login', { email: ' MIRA@example.com', password: 'Paddock1' })).status,
  ).toBe(200)
})

test('whoever signs in with the old password while it is being changed stays outside', async () => {
  const app = await serve({ hashCost: usualCost }) // slow enough to change the password during the check
  const rider = await join(app, 'RIDER', { email: 'mira@example.com' })
  const entering = rider.post('/auth/login', { email: 'mira@example.com', password: 'Paddock1' })
  // Gives the request time to read the old hash and start deriving.
  await setTimeout(20) // the password check takes longer
  const changed = await passwords(quickHash).hash('Pitlane2')
  app.database.prepare('UPDATE user SET passwordHash = ? WHERE id = ?').run(changed, rider.id)
  // The old password matched the old hash, but `open` then finds another hash stored and starts
  // over; the new one does not match.
  expect((await entering).status).toBe(401)
})

test('an old hash opens the account on two devices at once, and is renewed by it', async () => {
  const rider = await join(await serve(), 'RIDER', { email: 'mira@example.com' })
  const { database } = rider.app
  const old = await passwords({ ...quickHash, N: 4 }).hash('Paddock1')
  database.prepare('UPDATE user SET passwordHash = ?').run(old)
  const signIn = () => new Person(rider.app).signIn('mira@example.com', 'Paddock1')
  await Promise.all([signIn(), signIn()])
  const kept = () => database.prepare('SELECT passwordHash FROM user').pluck().get()
  // The sign-in does not wait for the new hash, so the test polls until N, r and p are those of
  // `quickHash`.
  await vi.waitFor(() => expect(kept()).toMatch(/^2\.1\.1\./))
  await signIn()
})

test('a failed sign-in leaves a line that tells who and whence, and nothing that was typed', async () => {
  const line = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const rider = await join(await serve(), 'RIDER', { email: 'mira@example.com' })
  await rider.post('/auth/login', { email: 'mira@example.com', password: 'Wrong1234' })
  // A password typed into the email field: no account has it, so the line says none and leaves the
  // text out.
  await rider.post('/auth/login', { email: 'Paddock1', password: '' })
  const lines = line.mock.calls.flat().map(String)
  expect(lines).toEqual([
    expect.stringMatching(`Failed sign-in from 127.0.0.1, account ${rider.id}$`),
    expect.stringMatching('Failed sign-in from 127.0.0.1, account none$'),
  ])
})

test('a whole paddock signs in behind one address; one guesser does not get far behind many', async () => {
  const app = await serve({ env: { BEHIND_PROXY: 'true' } })
  const visitor = new Person(app)
  const from = (address: string) => ({ 'x-forwarded-for': address })
  const paddock = Array.from({ length: 150 }, () =>
    visitor.post('/auth/login', {}, from('203.0.113.7')),
  )
  // An empty body fails validation with 400; not one of the 150 requests from one address meets
  // the rate limit.
  expect(new Set((await Promise.all(paddock)).map(({ status }) => status))).toEqual(new Set([400]))

  const guess = { email: 'mira@example.com', password: 'Wrong1234' }
  const guesses = Array.from({ length: 11 }, (_, made) =>
    visitor.post('/auth/login', guess, from(`10.0.0.${made}, 203.0.113.8`)),
  )
  // The first address differs each time, the last stays the same; a 429 shows that a changed first
  // entry does not earn a fresh count.
  expect((await Promise.all(guesses)).map(({ status }) => status)).toContain(429)
})
