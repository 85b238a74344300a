/*
 * Tests registration, email verification and password resets through HTTP requests to a served
 * app. Each test starts its own app; a `Person` acts as one client, and links are taken from the
 * mails that were sent. Tests about expiry or pace pass in a clock that they move by hand, so
 * nothing waits for real time.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { mailedToken } from '@/test/mailbox'
import { startMailServer } from '@/test/mailServer'
import { join, Person, serve } from '@/test/serve'

/**
 * The address has a capital on purpose: the tests write it in other ways and expect to reach the
 * same account.
 */
const mira = {
  name: 'Mira Lang',
  email: 'Mira@example.com',
  password: 'Paddock1',
  country: 'DE',
  role: 'RIDER',
}
const { email, password } = mira
const hour = 60 * 60_000

test('with a mail server an address must be proved before the first sign-in', async () => {
  const mailServer = await startMailServer()
  // The mail server is what makes verification compulsory, since `mustVerify` depends on
  // `SMTP_URL`. The slash at the end of `PUBLIC_URL` must not show up doubled in the links; the
  // pattern below would not match them.
  const app = await serve({ env: { SMTP_URL: mailServer.url, PUBLIC_URL: 'https://ride.test/' } })
  onTestFinished(async () => {
    await app.close()
    mailServer.close()
  })
  const rider = new Person(app)
  await rider.post('/auth/register', mira)
  const refused = await rider.post('/auth/login', { email, password })
  expect(refused).toMatchObject({ status: 403, body: { success: false } })
  expect(refused.body.message).toContain('verify your email')

  await rider.post('/auth/resend-verification', { email: ' mira@EXAMPLE.com' })
  // The mail is queued and sent after the reply, so the test has to wait for it. The two mails
  // come from registering and from asking again.
  await vi.waitFor(() => expect(mailServer.mails).toHaveLength(2))
  const [first, second] = mailServer.mails.map(
    (mail) => /https:\/\/ride\.test(\/auth\/verify-email\/[\w-]+)/.exec(mail)![1]!,
  )
  expect((await rider.get(first!)).status).toBe(400) // void, since a newer one was sent
  expect((await rider.get(second!)).body.success).toBe(true)
  // Verifying deletes the account's verification tokens, so the same link fails the second time.
  expect((await rider.get(second!)).status).toBe(400)
  await rider.signIn(email, password)
  expect((await rider.get('/auth/me')).body.user.emailVerified).toBe(true)
  // Delivered mails leave no row behind.
  expect(app.database.prepare('SELECT * FROM outboxMail').all()).toEqual([])
})

// Each row spoils one field of an otherwise valid registration, so the 400 can come only from that
// field. `Ż` does not count as the required capital.
test.each([
  ['a role that is not for everybody', { role: 'ADMIN' }],
  ['a weak password', { password: 'paddock1' }],
  ['a capital that only looks like one', { password: 'Żpaddock1' }],
  ['no address', { email: 'mira@' }],
  ['no name', { name: ' ' }],
  ['no country', { country: '' }],
])('registration refuses %s', async (_, wrong) => {
  const reply = await new Person(await serve()).post('/auth/register', { ...mira, ...wrong })
  expect(reply).toMatchObject({ status: 400, body: { success: false } })
})

test('an address has one account, however it is written', async () => {
  const app = await serve()
  await join(app, 'RIDER', { email })
  const again = await new Person(app).post('/auth/register', { ...mira, email: 'MIRA@example.COM' })
  expect(again.status).toBe(409)
})

test('a mailed link sets a new password once, within the hour, and signs out all devices', async () => {
  let now = Date.parse('2026-05-02T08:00:00Z')
  const app = await serve({ clock: () => new Date(now) })
  const rider = await join(app, 'RIDER', { email })
  const stranger = new Person(app)
  const ask = (address: string) => stranger.post('/auth/forgot-password', { email: address })
  // Status and body must be the same for an unknown address, or the reply would reveal who has an
  // account.
  expect(await ask('mira@example.com')).toEqual(await ask('nobody@example.com'))

  const late = mailedToken(app, email)
  // Exactly one hour later the link is already void: it was issued at 8:00 and expires at 9:00,
  // and the lookup demands `expiresAt` to be later than now.
  now += hour
  expect((await stranger.get(`/auth/reset-password/${late}`)).status).toBe(400)
  await ask(email)
  const token = mailedToken(app, email)
  // A token is good for its own purpose only. This failed try does not use it up.
  expect((await stranger.get(`/auth/verify-email/${token}`)).status).toBe(400)
  expect((await stranger.get(`/auth/reset-password/${token}`)).status).toBe(200)

  const reset = (secret: string, word: string) =>
    stranger.post('/auth/reset-password', { token: secret, password: word })
  expect((await reset(late, 'Pitlane2')).status).toBe(400)
  // The body is refused before the token is looked at, so the next line can still use the link.
  expect((await reset(token, 'short')).status).toBe(400)
  expect((await reset(token, 'Pitlane2')).body.success).toBe(true)
  expect((await reset(token, 'Pitlane3')).status).toBe(400)
  expect((await rider.get('/auth/me')).status).toBe(401)
  await expect(rider.signIn(email, password)).rejects.toThrow('Invalid email or password')
  await rider.signIn(email, 'Pitlane2')
})

test('whoever forgot the password has guessed enough; a new one counts from the start', async () => {
  const app = await serve()
  const rider = await join(app, 'RIDER', { email })
  // Ten wrong attempts are counted and the eleventh is refused. After that even the right password
  // is refused, because the counter is checked before the password.
  for (let guesses = 0; guesses < 11; guesses++)
    await rider.post('/auth/login', { email, password: 'Wrong1234' })
  await expect(rider.signIn(email, password)).rejects.toThrow('Too many')
  await rider.post('/auth/forgot-password', { email })
  await rider.post('/auth/reset-password', { token: mailedToken(app, email), password: 'Pitlane2' })
  await rider.signIn(email, 'Pitlane2')
})

test('nobody floods an address with links, nor keeps its owner from one', async () => {
  let now = Date.parse('2026-05-02T08:00:00Z')
  const app = await serve({ clock: () => new Date(now) })
  await join(app, 'RIDER', { email })
  const ask = async (path: string, address: string) => {
    // A minute passes before each request, so that the limit on pace does not interfere and only
    // the limit of five mails per link lifetime is tested.
    now += 60_000
    return (await new Person(app).post(path, { email: address })).status
  }
  const asked: Record<string, number[]> = {}
  for (const path of ['/auth/forgot-password', '/auth/resend-verification'])
    for (const address of [email, 'nobody@example.com']) {
      const answers = (asked[`${path} ${address}`] = [] as number[])
      for (let times = 0; times < 7; times++) answers.push(await ask(path, address))
    }
  // An unknown address meets the same limit at the same point, so the 429 reveals nothing either.
  const answers = [200, 200, 200, 200, 200, 429, 429]
  expect(Object.values(asked)).toEqual([answers, answers, answers, answers])
  // The refused requests have not invalidated the last link that was mailed.
  const token = mailedToken(app, email)
  expect((await new Person(app).get(`/auth/verify-email/${token}`)).status).toBe(200)
  // The first reset request was made in minute 1 and the clock now stands at 28 minutes plus an
  // hour, so the one-hour period is over.
  now += hour
  expect(await ask('/auth/forgot-password', email)).toBe(200)
})

test('a request for a mail is answered before anything is looked up', async () => {
  const complaint = vi.spyOn(console, 'error').mockImplementation(() => {})
  const app = await serve()
  await join(app, 'RIDER', { email })
  // Any lookup of an account now fails. The replies are still 200, because the lookup happens in
  // the queued job; its two failures reach `console.error`.
  app.database.exec('ALTER TABLE user RENAME TO gone')
  for (const path of ['/auth/forgot-password', '/auth/resend-verification'])
    expect((await new Person(app).post(path, { email })).status).toBe(200)
  expect(complaint).toHaveBeenCalledTimes(2)
})

test('a changed password ends the other sessions; the link just mailed to the owner still works', async () => {
  const app = await serve()
  const phone = await join(app, 'RIDER', { email })
  const laptop = await new Person(app).signIn(email, password)
  await laptop.post('/auth/forgot-password', { email })
  const change = (currentPassword: string) =>
    phone.post('/auth/change-password', { currentPassword, newPassword: 'Pitlane2' })
  expect((await change('Wrong1234')).status).toBe(400)
  expect((await laptop.get('/auth/me')).status).toBe(200)
  // The session that changed the password stays signed in, the other one ends.
  expect((await change(password)).body.success).toBe(true)
  expect([await phone.get('/auth/me'), await laptop.get('/auth/me')]).toMatchObject([
    { status: 200 },
    { status: 401 },
  ])
  // Changing the password leaves reset links alone. Using the link then ends every session, the
  // phone's included.
  const token = mailedToken(app, email)
  await laptop.post('/auth/reset-password', { token, password: 'Pitlane3' })
  expect((await phone.get('/auth/me')).status).toBe(401)
  await laptop.signIn(email, 'Pitlane3')
})

test('a thief who is changing the password, or deleting the account, comes too late for a reset', async () => {
  const app = await serve()
  const thief = await join(app, 'RIDER', { email })
  const owner = new Person(app)
  await owner.post('/auth/forgot-password', { email })
  // Not awaited on purpose: both requests must still be under way while the owner resets the
  // password.
  const changing = [
    thief.post('/auth/change-password', { currentPassword: password, newPassword: 'Stolen123' }),
    thief.delete('/auth/account', { password, confirmation: 'DELETE MY ACCOUNT' }),
  ]
  const token = mailedToken(app, email)
  await owner.post('/auth/reset-password', { token, password: 'Pitlane2' })
  const refused = (await Promise.all(changing)).filter(({ status }) => status >= 400)
  expect(refused).toHaveLength(2)
  // Proves that the account still exists and that the owner's password is the one that was kept.
  await owner.signIn(email, 'Pitlane2')
})
