// `npm run demo`: the built product on a database of its own, with a small world in it.
import Sqlite from 'better-sqlite3'
import { spawn } from 'node:child_process'
import { randomUUID } from 'node:crypto'

const {
  PORT = '3000',
  DATABASE = 'demo.sqlite',
  DEMO_PASSWORD: password = 'Paddock1',
} = process.env
const api = `http://localhost:${PORT}/api`

const people = {
  rider: { name: 'Mira Lang', email: 'rider@demo.test', role: 'RIDER' },
  mechanic: { name: 'Jan Kowal', email: 'mechanic@demo.test', role: 'MECHANIC' },
  manager: { name: 'Ola Berg', email: 'manager@demo.test', role: 'TEAM_MANAGER' },
  admin: { name: 'Administrator', email: 'admin@demo.test', role: 'ADMIN' },
}

const server = spawn('node', ['dist/server/main.js'], {
  stdio: 'inherit',
  env: {
    ...process.env,
    PORT,
    DATABASE,
    ADMIN_EMAIL: people.admin.email,
    ADMIN_PASSWORD: password,
    PREVIEW_USER_EMAILS: people.rider.email, // she sees the corner editor
  },
})
server.on('exit', (code) => process.exit(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))

await untilItAnswers()
if (!(await signIn(people.rider))) await fill()
console.log(`Sign in with the password ${password} as:`)
for (const { email, role } of Object.values(people)) console.log(`  ${email.padEnd(20)} ${role}`)

async function untilItAnswers() {
  for (let tries = 0; tries < 100; tries++) {
    if (await fetch(`${api}/health`).catch(() => undefined)) return
    await new Promise((resolve) => setTimeout(resolve, 100))
  }
  throw new Error('The server did not start')
}

/** A function that asks as this person; nothing when there is no such account yet. */
async function signIn({ email }) {
  const { token, csrfToken, user } = await send('POST', '/auth/login', { email, password })
  if (!token) return undefined
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  const ask = async (method, path, body) => {
    const reply = await send(method, path, body, headers)
    if (reply.success === false) throw new Error(`${path}: ${reply.message}`)
    return reply.data ?? reply
  }
  return Object.assign(ask, { id: user.id })
}

async function send(method, path, body, headers = {}) {
  const sent = body && {
    body: JSON.stringify(body),
    headers: { ...headers, 'content-type': 'application/json' },
  }
  return (await fetch(api + path, { method, headers, ...sent })).json()
}

async function register({ name, email }, role) {
  await send('POST', '/auth/register', { name, email, password, country: 'PL', role })
}

async function fill() {
  await register(people.rider, 'RIDER')
  await register(people.mechanic, 'MECHANIC')
  await register(people.manager, 'RIDER')
  const [rider, mechanic, manager, admin] = await Promise.all(Object.values(people).map(signIn))
  await admin('PUT', `/admin/users/${manager.id}`, people.manager)

  const [r6, fireblade] = await fillGarage(rider)
  await rider('POST', '/sharing/invite', {
    recipientEmail: people.mechanic.email,
    type: 'RIDER_TO_MECHANIC',
    motorcycleIds: [r6.id, fireblade.id],
    permissions: {
      allowGarage: true,
      allowSetups: true,
      canWriteSetups: true,
      canAddMaintenance: true,
    },
  })
  const { invitations } = await mechanic('GET', '/sharing/invitations')
  await mechanic('POST', `/sharing/invitations/${invitations[0].id}/accept`, {})
  await fillTracks(rider, r6)
}

async function fillGarage(rider) {
  const add = (bikeMake, bikeModel, productionYear, odometer, more) =>
    rider('POST', '/motorcycles', { bikeMake, bikeModel, productionYear, odometer, ...more })
  const r6 = await add('Yamaha', 'YZF-R6', 2020, 12480, {
    variant: 'Race build',
    exhaustSystem: 'Full titanium',
  })
  const fireblade = await add('Honda', 'CBR1000RR-R', 2023, 4230, { nickname: 'Fireblade' })
  const job = { motorcycleId: r6.id, serviceProvider: 'Jan Kowal' }
  await rider('POST', '/maintenance-records', {
    ...job,
    type: 'OIL_CHANGE',
    date: '2026-05-02',
    odometer: 11020,
    cost: 89,
  })
  await rider('POST', '/maintenance-records', {
    ...job,
    type: 'BRAKE_SERVICE',
    date: '2026-06-12',
    odometer: 12100,
    cost: 140,
  })
  return [r6, fireblade]
}

async function fillTracks(rider, r6) {
  const front = { frontCompression: 12, frontRebound: 10, frontSpring: 95, sprocketFront: 15 }
  const rear = { rearCompression: 14, rearRebound: 12, rearSpring: 100, sprocketRear: 46 }
  const extendedData = { suspension: { front: { preload: '6' }, rear: { rideHeight: '312' } } }
  const sheet = { motorcycleId: r6.id, ...front, ...rear, extendedData }
  const dry = await rider('POST', '/setups', { ...sheet, name: 'Brno hot' })
  const wet = await rider('POST', '/setups', {
    ...sheet,
    name: 'Brno wet',
    rearRebound: 9,
    sprocketRear: 45,
  })

  const circuits = await rider('GET', '/tracks/official-tracks')
  for (const name of ['Brno', 'Pozna'])
    await rider(
      'POST',
      '/tracks/add-from-official',
      circuits.find(({ Circuit }) => Circuit.includes(name)),
    )
  const tracks = await rider('GET', '/tracks')
  const rides = [
    ['2026-05-16T08:20:00.000Z', wet, 1, 138_412],
    ['2026-06-14T08:20:00.000Z', dry, 0, 129_143],
    ['2026-06-14T12:40:00.000Z', dry, 0, 128_412],
    ['2026-08-22T09:00:00.000Z', dry, 0, 127_690],
  ]
  for (const [index, ride] of rides.entries())
    addSession(rider.id, tracks[index % 3 === 0 ? 1 : 0].id, ride)
}

/** Sessions have no call of their own yet. */
function addSession(ownerId, trackId, [date, setup, isWet, best]) {
  const database = new Sqlite(DATABASE)
  const id = randomUUID()
  database
    .prepare(
      `INSERT INTO session (id, ownerId, trackId, setupId, date, type, isWet, createdAt, updatedAt)
       VALUES (?, ?, ?, ?, ?, 'practice', ?, ?, ?)`,
    )
    .run(id, ownerId, trackId, setup.id, date, isWet, date, date)
  const addLap = database.prepare(
    'INSERT INTO lapTime (id, sessionId, lapNumber, time) VALUES (?, ?, ?, ?)',
  )
  for (const [index, over] of [11_392, 2545, 0, 622, 1180, 940, 2010].entries())
    addLap.run(randomUUID(), id, index + 1, best + over)
  database.close()
}
