// `npm run demo`: starts the built application with sample data in a database of its own.
import { spawn } from 'node:child_process'
import { setTimeout } from 'node:timers/promises'
import { fillAccounts } from './accounts'
import { isThere, join, signIn } from './ask'
import { fillGarage, fillShelf } from './garage'
import { acceptOffer, fillCustomers, fillTalk, offer } from './mechanic'
import { fillDocuments } from './documents'
import { fillRaces } from './races'
import { fillOfficials, fillRecordings } from './recordings'
import { fillSeason, fillToday, fillTraining } from './season'
import { DATABASE, password, PORT } from './settings'
import { fillSprints } from './sprints'
import { fillTeam } from './team'

const people = {
  rider: { name: 'Mira Lang', email: 'rider@demo.test', role: 'RIDER' },
  mechanic: { name: 'Jan Kowal', email: 'mechanic@demo.test', role: 'MECHANIC' },
  manager: { name: 'Ola Berg', email: 'manager@demo.test', role: 'TEAM_MANAGER' },
  admin: { name: 'Administrator', email: 'admin@demo.test', role: 'ADMIN' },
} as const

/**
 * process.env is spread first, so the values below it win over shell variables of the same name.
 * The administrator is set up through ADMIN_EMAIL and ADMIN_PASSWORD, which is why fill() signs in
 * as admin instead of joining.
 */
const server = spawn('node', ['dist/server/main.js'], {
  stdio: 'inherit',
  env: {
    ...process.env,
    PORT,
    DATABASE,
    ADMIN_EMAIL: people.admin.email,
    ADMIN_PASSWORD: password,
    PREVIEW_USER_EMAILS: people.rider.email, // she may use the corner editor, a preview feature
  },
})
// Ends this script together with the server. The code is null when a signal ended the server, and
// that counts as 0 here.
server.on('exit', (code) => process.exit(code ?? 0))
// A listener replaces Node's default of ending at once on these signals, so the script stays until
// the server has stopped and its exit event arrives.
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => server.kill(signal))
process.on('exit', () => server.kill()) // otherwise it would keep running after an error here

await untilItAnswers()
// The rider is the first account that fill() creates, so being able to sign in as her is taken as
// the sign that the database already has its data.
if (!(await signIn(people.rider))) await fill()
console.log(`Sign in with the password ${password} as:`)
for (const { email, role } of Object.values(people)) console.log(`  ${email.padEnd(20)} ${role}`)

async function untilItAnswers() {
  // 100 tries with a wait of 100 ms after each give the server at least 10 seconds.
  for (let tries = 0; tries < 100; tries++) {
    if (await isThere()) return
    await setTimeout(100)
  }
  throw new Error('The server did not start')
}

async function fill() {
  const rider = await join(people.rider)
  const mechanic = await join(people.mechanic, 'MECHANIC')
  const manager = await join(people.manager)
  const admin = await signIn(people.admin)
  if (!admin) throw new Error('The administrator has another password')
  // The manager joins without naming a role. The administrator then sends the whole entry, whose
  // role is TEAM_MANAGER.
  await admin('PUT /admin/users/:id', { params: { id: manager.id }, body: people.manager })

  const garage = await fillGarage(rider)
  await offer(rider, mechanic, [garage.r6, garage.fireblade], {
    allowGarage: true,
    allowSetups: true,
    canWriteSetups: true,
    canAddMaintenance: true,
    allowSessions: true,
    allowEvents: true,
    allowChecklists: true,
    canWriteChecklists: true,
  })
  await acceptOffer(mechanic)
  const tracks = await fillSeason(rider, garage)
  await fillToday(rider, garage, tracks.brno)
  // This result carries the lines, sectors and outline that fillOfficials copies at the end, so it
  // is passed on in place of tracks.brno.
  const brno = await fillRecordings(rider, garage, tracks.brno)
  await fillShelf(rider, garage)
  await fillTraining(rider)
  await fillDocuments(rider, brno)
  await fillTalk(rider, mechanic, brno)
  await fillTeam({ manager, mechanic, rider }, brno)
  await fillRaces(manager)
  await fillSprints(manager)
  const tomas = await fillCustomers(mechanic)
  await fillOfficials(admin, tomas, brno)
  fillAccounts()
}
