/*
 * Takes one rider through TOTP and recovery codes over the HTTP routes. Before each test the rider
 * joins, sets up the second factor and proves it with a first code; the tests then move the shared
 * clock `now` and compute codes from the shared `secret`. Signing in takes two calls: `ticket`
 * sends the password, then `enter` or `recover` sends the ticket together with a code.
 */
import { TOTP } from 'otpauth'
import { beforeEach, expect, test } from 'vitest'
import { join, Person, serve } from '@/test/serve'

const email = 'mira@example.com'
const password = 'Paddock1'
const minute = 60_000

let now: number
let rider: Person
let secret: string
let recoveryCodes: string[]

/**
 * Reads `secret` when called, so a test that assigns another secret gets codes for that one.
 */
const codeAt = (time: number) => new TOTP({ secret }).generate({ timestamp: time })

async function ticket() {
  const { body } = await rider.post('/auth/login', { email, password })
  expect(body).toEqual({ success: true, mfaRequired: true, userId: expect.any(String) })
  // With a second factor the reply's `userId` holds the ticket, not the id of the user.
  return body.userId as string
}
const enter = (userId: string, token: string) =>
  new Person(rider.app).post('/auth/mfa/verify-login', { userId, token })
const recover = (userId: string, recoveryCode: string) =>
  new Person(rider.app).post('/auth/mfa/verify-recovery', { userId, recoveryCode })

beforeEach(async () => {
  now = Date.parse('2026-05-02T08:00:05Z')
  rider = await join(await serve({ clock: () => new Date(now) }), 'RIDER', { email })
  secret = (await rider.post('/auth/mfa/setup')).body.secret
  const token = codeAt(now)
  recoveryCodes = (await rider.post('/auth/mfa/verify', { token, secret })).body.recoveryCodes
  // Setup used up its time step S. Two steps of 30 seconds later, at S+2, the codes of S+1, S+2
  // and S+3 are unused and within the drift.
  now += minute
})

test('a secret counts only if it was made here and a code proves it', async () => {
  const other = await join(rider.app)
  const made = (await other.post('/auth/mfa/setup')).body
  expect(made.qrCodeDataURL).toMatch(/^data:image\/svg\+xml;base64,/)
  const verify = (token: string, sent: string) =>
    other.post('/auth/mfa/verify', { token, secret: sent })
  expect((await verify(codeAt(now), secret)).status).toBe(400)
  // The right secret, but the code still comes from the rider's.
  expect((await verify(codeAt(now), made.secret)).status).toBe(400)
  await other.signIn((await other.get('/auth/me')).body.user.email, password)
  secret = made.secret
  expect(new Set((await verify(codeAt(now), secret)).body.recoveryCodes).size).toBe(10)
})

test('a code opens one session, with one step of drift and never twice', async () => {
  expect((await rider.get('/auth/me')).body.user.mfaEnabled).toBe(true)
  const late = codeAt(now - 30_000)
  expect((await enter(await ticket(), codeAt(now - minute))).status).toBe(401)
  const signedIn = await enter(await ticket(), late)
  expect(signedIn.body).toMatchObject({ success: true, user: { id: rider.id, mfaEnabled: true } })
  const again = new Person(rider.app)
  again.headers['authorization'] = `Bearer ${signedIn.body.token}`
  expect((await again.get('/auth/me')).status).toBe(200)

  // S+1 is now the last step used, so its code is refused while S+3 still passes.
  expect((await enter(await ticket(), late)).status).toBe(401)
  const early = codeAt(now + 30_000)
  expect((await enter(await ticket(), early)).status).toBe(200)
})

test('codes that were used while the clock was ahead lock nobody out once it is right', async () => {
  now += 60 * minute
  expect((await enter(await ticket(), codeAt(now))).status).toBe(200)
  // Once the clock is back, the stored step is 120 ahead. `stepOf` ignores a last step more than
  // one ahead, so the code is accepted and the present step stored, which makes the third entry
  // fail.
  now -= 60 * minute
  expect((await enter(await ticket(), codeAt(now))).status).toBe(200)
  expect((await enter(await ticket(), codeAt(now))).status).toBe(401)
})

test('the second step needs the ticket of the first: five tries, five minutes, one session', async () => {
  expect((await enter(rider.id, codeAt(now))).status).toBe(401)

  const tried = await ticket()
  for (let tries = 0; tries < 5; tries++) await enter(tried, '000000')
  expect((await enter(tried, codeAt(now))).body.message).toBe(
    'Please start again with your password',
  )
  const old = await ticket()
  // Exactly five minutes is too late, as `expiresAt` must be greater than the time.
  now += 5 * minute
  expect((await enter(old, codeAt(now))).status).toBe(401)

  const good = await ticket()
  expect((await recover(good, recoveryCodes[0]!)).status).toBe(200)
  // An unused code, refused because the first success dropped the ticket.
  expect((await recover(good, recoveryCodes[1]!)).status).toBe(401)
})

test('new tickets give no more guesses, and the codes on paper still work', async () => {
  for (let tries = 0; tries < 10; tries++) await enter(await ticket(), '000000')
  expect((await enter(await ticket(), codeAt(now))).status).toBe(429)
  // Recovery codes do not pass through `guess`, which refuses the TOTP code above.
  expect((await recover(await ticket(), recoveryCodes[0]!)).status).toBe(200)
  now += 10 * minute
  expect((await enter(await ticket(), codeAt(now))).status).toBe(200)
})

test('a recovery code works once, however it is typed, until new ones are drawn', async () => {
  const [first, second] = recoveryCodes
  const typed = first!.toUpperCase().replaceAll('-', ' ')
  expect((await recover(await ticket(), typed)).body.success).toBe(true)
  expect((await recover(await ticket(), first!)).status).toBe(401)
  const drawn = (await rider.post('/auth/mfa/recovery-codes')).body.recoveryCodes
  // Unused, but drawing new codes deleted it.
  expect((await recover(await ticket(), second!)).status).toBe(401)
  expect((await recover(await ticket(), drawn[0])).status).toBe(200)
})

test('switched off, the password is enough again', async () => {
  await rider.post('/auth/mfa/disable')
  await rider.signIn(email, password)
  expect((await rider.post('/auth/mfa/recovery-codes')).status).toBe(400)
})
