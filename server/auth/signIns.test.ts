import { expect, test } from 'vitest'
import { join, Person, serve } from '@/test/serve'

const day = 24 * 60 * 60 * 1000

test('a session lasts until it is ended, here or on another device', async () => {
  let now = Date.parse('2026-05-02T08:00:00Z')
  const app = await serve({ clock: () => new Date(now) })
  const rider = await join(app)
  const me = await rider.get('/auth/me')
  expect(me.body.user).toMatchObject({ id: rider.id, emailVerified: false, mfaEnabled: false })

  // several pages renew at the same time, with a token that has just run out
  now += 20 * day + 60_000
  expect((await rider.get('/auth/me')).status).toBe(401)
  const renewals = await Promise.all([1, 2, 3].map(() => rider.post('/auth/refresh-token')))
  expect(renewals.map(({ status }) => status)).toEqual([200, 200, 200])
  const renewed = new Person(app)
  renewed.headers['authorization'] = `Bearer ${renewals[1]!.body.token}`
  expect((await renewed.get('/auth/me')).body.user).toEqual(me.body.user)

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
  expect([refused.status, refused.body.csrfToken]).toEqual([403, rider.headers['x-csrf-token']])
  expect(refused.cookie).toContain(refused.body.csrfToken) // the next try succeeds
  const accepted = await rider.put('/settings', { distanceUnit: 'mi' })
  expect(accepted.body.data).toMatchObject({ distanceUnit: 'mi', displayCurrency: 'EUR' })
})

test('wrong passwords and unknown addresses are answered alike', async () => {
  const rider = await join(await serve(), 'RIDER', { email: 'Mira@example.com' })
  const answers = ['mira@example.com', 'nobody@example.com'].map((email) =>
    rider.post('/auth/login', { email, password: 'Wrong1234' }),
  )
  const [known, unknown] = await Promise.all(answers)
  expect(known).toEqual(unknown)
  expect(known!.status).toBe(401)
  expect(
    (await rider.post('/auth/login', { email: ' MIRA@example.com', password: 'Paddock1' })).status,
  ).toBe(200)
})
