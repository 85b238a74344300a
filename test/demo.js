// `npm run demo`: the built product on a database of its own, with a small world in it.
import { spawn } from 'node:child_process'
import { fillAdministration } from './administration.js'
import { fillRaces } from './races.js'
import { circuit, drawn, engineOf, filmed, record } from './recording.js'
import { fillSprints } from './sprints.js'

/**
 * The fallbacks let the demo start without any settings; each can be replaced from the
 * environment.
 */
const {
  PORT = '3000',
  DATABASE = 'demo.sqlite',
  DEMO_PASSWORD: password = 'Paddock1',
} = process.env
const api = `http://localhost:${PORT}/api`

/**
 * The order matters: `fill` signs these four in by position.
 */
const people = {
  rider: { name: 'Mira Lang', email: 'rider@demo.test', role: 'RIDER' },
  mechanic: { name: 'Jan Kowal', email: 'mechanic@demo.test', role: 'MECHANIC' },
  manager: { name: 'Ola Berg', email: 'manager@demo.test', role: 'TEAM_MANAGER' },
  admin: { name: 'Administrator', email: 'admin@demo.test', role: 'ADMIN' },
}

/**
 * Starts the built server, so `dist` must exist. Port and database are passed on even when they
 * are fallbacks, because this script and the server must agree on both.
 */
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
// The script ends with its server and takes over its exit code. The code is null after a signal,
// which counts as 0.
server.on('exit', (code) => process.exit(code ?? 0))
// A signal goes to the server first; the script itself ends through the exit handler above.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))

await untilItAnswers()
// The rider's account is the mark of a filled database: when she can sign in, a later start leaves
// the data as they are.
if (!(await signIn(people.rider))) await fill()
console.log(`Sign in with the password ${password} as:`)
for (const { email, role } of Object.values(people)) console.log(`  ${email.padEnd(20)} ${role}`)

/**
 * Tries up to 100 times with a tenth of a second between, so about ten seconds when connections
 * are refused at once. Any reply counts, even an error status, because `fetch` rejects only when
 * no answer comes.
 */
async function untilItAnswers() {
  for (let tries = 0; tries < 100; tries++) {
    if (await fetch(`${api}/health`).catch(() => undefined)) return
    await new Promise((resolve) => setTimeout(resolve, 100))
  }
  throw new Error('The server did not start')
}

/** A function that asks as this person; nothing when there is no such account yet. */
async function signIn({ email }) {
  // A refused login brings no token, which is how a missing account is noticed without an
  // exception.
  const { token, csrfToken, user } = await send('POST', '/auth/login', { email, password })
  if (!token) return undefined
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  // Throws when the reply says `success: false`, so that a failed step stops the filling instead
  // of leaving a gap. Replies with `data` are unwrapped; others come back whole, which is why
  // callers pick out `team` or `invitations`.
  const ask = async (method, path, body) => {
    const reply = await send(method, path, body, headers)
    if (reply.success === false) throw new Error(`${path}: ${reply.message}`)
    return reply.data ?? reply
  }
  // The function carries the person's id, so `rider(...)` asks and `rider.id` names her.
  return Object.assign(ask, { id: user.id })
}

async function send(method, path, body, headers = {}) {
  // Without a body `sent` is undefined and spreads to nothing. With one, its headers replace the
  // plain ones, so the given headers are merged in here to keep the token.
  const sent = body && {
    body: JSON.stringify(body),
    headers: { ...headers, 'content-type': 'application/json' },
  }
  return (await fetch(api + path, { method, headers, ...sent })).json()
}

/**
 * The reply is not looked at; a registration that failed shows when the person signs in next.
 */
async function register({ name, email }, role) {
  await send('POST', '/auth/register', { name, email, password, country: 'PL', role })
}

/**
 * Builds the world in order, since later steps look up what earlier ones made. Tires are put on
 * the sessions of the season before today's are added, recordings borrow the tires of a session,
 * and the officials come late because they need Tomas and the lines drawn at Brno.
 */
async function fill() {
  await register(people.rider, 'RIDER')
  await register(people.mechanic, 'MECHANIC')
  // Registered as a rider and given the manager's role by the administrator below.
  await register(people.manager, 'RIDER')
  // The administrator is not registered here: the server was started with that address and
  // password.
  const [rider, mechanic, manager, admin] = await Promise.all(Object.values(people).map(signIn))
  await admin('PUT', `/admin/users/${manager.id}`, people.manager)

  const [r6, fireblade] = await fillGarage(rider)
  // Jan may see all this and write part of it. He must accept before the two can talk, as their
  // conversation hangs on the permission.
  await offer(rider, [r6, fireblade], {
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
  await fillTracks(rider, r6)
  await fillSeason(rider, r6)
  await fillTires(rider)
  await fillToday(rider, r6)
  await fillRecordings(rider)
  await fillShelf(rider, r6, fireblade)
  const more = { minQuantity: 2, unitCost: 52, manufacturer: 'Kaizan', partNumber: 'KB-214' }
  const pads = { name: 'Brake pads, front', category: 'BRAKES', quantity: 6, ...more }
  await mechanic('POST', '/spare-parts', pads)
  await fillTalk(rider, mechanic)
  await fillTraining(rider)
  await fillTeam({ manager, mechanic, rider })
  await fillRaces(manager, DATABASE)
  await fillSprints(manager)
  await fillCustomers(mechanic)
  await fillOfficials(admin, rider)
  // Comes last and writes straight into the file, past the API, because the dates of joining lie
  // in the past.
  fillAdministration(DATABASE)
}

/** The rider invites the mechanic, who finds it among his invitations. */
async function offer(rider, motorcycles, permissions) {
  await rider('POST', '/sharing/invite', {
    recipientEmail: people.mechanic.email,
    type: 'RIDER_TO_MECHANIC',
    motorcycleIds: motorcycles.map(({ id }) => id),
    permissions,
  })
}

async function acceptOffer(mechanic) {
  // Takes the first invitation in the list, so an offer is accepted before the next one is made.
  const { invitations } = await mechanic('GET', '/sharing/invitations')
  await mechanic('POST', `/sharing/invitations/${invitations[0].id}/accept`, {})
}

/** A second rider, whose oil is due, and a third, whom the mechanic has not answered yet. */
async function fillCustomers(mechanic) {
  // Registers and signs in at once; the result is the asking function of that person.
  const join = async (person) => {
    await register(person, 'RIDER')
    return signIn(person)
  }
  const tomas = await join({ name: 'Tomas Novak', email: 'tomas@demo.test' })
  const ktm = await tomas('POST', '/motorcycles', {
    bikeMake: 'KTM',
    bikeModel: 'RC 390',
    productionYear: 2022,
    odometer: 8_900,
    oil_change_interval: 2_500,
  })
  // The last change was at 6,200 km and the motorcycle stands at 8,900. That is 2,700 km on an
  // interval of 2,500, so the oil is 200 km overdue.
  await tomas('POST', '/maintenance-records', {
    motorcycleId: ktm.id,
    type: 'OIL_CHANGE',
    date: '2026-03-28',
    odometer: 6_200,
  })
  await offer(tomas, [ktm], { allowGarage: true, allowSetups: true, canAddMaintenance: true })
  await acceptOffer(mechanic)
  const suspension = { frontCompression: 9, frontRebound: 11, frontSpring: 80 }
  await tomas('POST', '/setups', {
    name: 'Poznań club race',
    motorcycleId: ktm.id,
    ...suspension,
    rearCompression: 10,
    rearRebound: 13,
    rearSpring: 85,
    sprocketFront: 15,
    sprocketRear: 45,
  })

  const ela = await join({ name: 'Ela Marsh', email: 'ela@demo.test' })
  const street = { bikeMake: 'Triumph', bikeModel: 'Street Triple 765', productionYear: 2021 }
  const triple = await ela('POST', '/motorcycles', { ...street, odometer: 15_300 })
  // No `acceptOffer` follows, which leaves this invitation open in the mechanic's list.
  await offer(ela, [triple], { allowGarage: true, canAddMaintenance: true })
}

/** Mira and Jan between two sessions, and what the coach had to say. */
async function fillTalk(rider, mechanic) {
  const { permissions } = await rider('GET', '/sharing/permissions/rider')
  // The first permission is the one Jan accepted; `fill` must have done that before this runs.
  const sharingPermissionId = permissions[0].id
  const { conversation } = await rider('POST', '/conversations', { sharingPermissionId })
  // `replyToId` is left out by most calls, and JSON drops an undefined field, so those messages
  // answer nothing.
  const say = async (person, content, replyToId) => {
    const draft = { conversationId: conversation.id, content, replyToId }
    return (await person('POST', '/messages', draft)).message
  }
  const tucks = await say(rider, 'The front tucks in turn 9 from lap 8 on. Only when it is hot.')
  await say(mechanic, 'How high is the front pressure when you come in?', tucks.id)
  await say(rider, '2.35 bar, right after the session.')
  await say(mechanic, 'Too much. Start with 2.0 cold, and one click softer on compression.')
  await say(mechanic, 'I am at box 14 with the tire warmers until noon.')

  const [brno] = await rider('GET', '/tracks')
  // Sorted by lap time, shortest first, so the first session is the fastest one at Brno.
  const [best] = (await rider('GET', `/sessions?trackId=${brno.id}`)).sort(
    (one, other) => one.bestLapTime - other.bestLapTime,
  )
  // The question is a template with an id to fill it; the free question and the parameters are
  // sent as null.
  const ask = (category, entityId, questionTemplate) =>
    rider('POST', '/ai-coach/query', {
      category,
      entityId,
      questionTemplate,
      customQuestion: null,
      parameters: null,
      locale: 'en',
    })
  await ask('track', brno.id, 'track_progress')
  await ask('session', best.id, 'analyze_laps')
}

/** What Mira trains this week; the first day is behind her. */
async function fillTraining(rider) {
  await rider('PUT', '/race-ready/profile', {
    raceType: 'sprint',
    equipment: ['gym', 'bicycle'],
    trainingDaysPerWeek: 4,
    sessionDurationMinutes: 45,
    excludedExercises: [],
    permanentNotes: 'never running due to knee',
  })
  const { id, days } = await rider('POST', '/race-ready/plans/generate', { locale: 'en' })
  // The plan may open with a rest day, so the first day with training is looked for.
  const first = days.findIndex(({ isRestDay }) => !isRestDay)
  // Days and exercises are addressed by their position in the plan, not by an id, hence `keys()`.
  for (const exercise of days[first].exercises.keys())
    await rider('PATCH', `/race-ready/plans/${id}/exercises/${first}/${exercise}`, {
      status: 'completed',
    })
}

async function fillGarage(rider) {
  // The four fields that both motorcycles have go by position, and what is special to one comes in
  // `more`.
  const add = (bikeMake, bikeModel, productionYear, odometer, more) =>
    rider('POST', '/motorcycles', { bikeMake, bikeModel, productionYear, odometer, ...more })
  const r6 = await add('Yamaha', 'YZF-R6', 2020, 12480, {
    variant: 'Race build',
    exhaustSystem: 'Full titanium',
  })
  const fireblade = await add('Honda', 'CBR1000RR-R', 2023, 4230, { nickname: 'Fireblade' })
  // What the two jobs share. `fillShelf` later finds them by their type to book parts on them, so
  // each type should occur once.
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
  // The R6 comes first; `fill` takes the pair apart by position.
  return [r6, fireblade]
}

async function fillTracks(rider, r6) {
  const front = { frontCompression: 12, frontRebound: 10, frontSpring: 95, sprocketFront: 15 }
  const rear = { rearCompression: 14, rearRebound: 12, rearSpring: 100, sprocketRear: 46 }
  const extendedData = { suspension: { front: { preload: '6' }, rear: { rideHeight: '312' } } }
  // The base of both setups. The wet one overrides two values, rear rebound 9 instead of 12 and a
  // rear sprocket of 45 instead of 46, and keeps the rest.
  const sheet = { motorcycleId: r6.id, ...front, ...rear, extendedData }
  const dry = await rider('POST', '/setups', { ...sheet, name: 'Brno hot' })
  const wet = await rider('POST', '/setups', {
    ...sheet,
    name: 'Brno wet',
    rearRebound: 9,
    sprocketRear: 45,
  })

  const circuits = await rider('GET', '/tracks/official-tracks')
  // Part of a name is enough, and "Pozna" stops before the letter that may be spelled with or
  // without its accent. The circuits are added one after the other, in the order in which
  // `fillSessions` takes them.
  for (const name of ['Brno', 'Pozna', 'Slovakia'])
    await rider(
      'POST',
      '/tracks/add-from-official',
      circuits.find(({ Circuit }) => Circuit.includes(name)),
    )
  // The setups go along under the words that the list of rides uses, `dry` and `wet`.
  await fillSessions(rider, { dry: dry.id, wet: wet.id })
}

/** One season, its laps as a timing screen has them: the way out is slow, and so is one lap in traffic. */
async function fillSessions(rider, setups) {
  // Taken by position: the list must give Brno, Poznań and the Slovakia Ring in this order.
  const [brno, poznan, ring] = await rider('GET', '/tracks')
  // Each row holds track, start in UTC, setup, best lap in milliseconds, number of laps, air
  // temperature, notes and type. A row without a type is a practice.
  const rides = [
    [poznan, '2026-05-16T08:20', 'wet', 112_412, 8, 12, 'Standing water in the last corner.'],
    [poznan, '2026-05-16T12:10', 'dry', 104_903, 10, 16],
    [brno, '2026-06-14T08:20', 'dry', 129_143, 9, 19],
    [
      brno,
      '2026-06-14T12:40',
      'dry',
      128_412,
      12,
      24,
      'Front tucks a little in turn 9 after lap 8.',
    ],
    [brno, '2026-06-28T07:40', 'dry', 128_120, 11, 21],
    [brno, '2026-06-28T09:20', 'dry', 127_480, 12, 25],
    [brno, '2026-06-28T12:10', 'dry', 127_905, 10, 29],
    [brno, '2026-07-19T08:00', 'dry', 128_310, 9, 24],
    [brno, '2026-07-19T10:30', 'dry', 128_770, 8, 31, 'Second row.', 'qualifying'],
    [brno, '2026-07-19T13:00', 'dry', 129_640, 12, 34, 'Sixth of 28.', 'race'],
    [poznan, '2026-08-22T09:00', 'dry', 101_690, 11, 22],
    [ring, '2026-09-12T09:30', 'dry', 138_950, 9, 18],
    [ring, '2026-09-12T14:00', 'wet', 151_204, 7, 14],
  ]
  // Milliseconds over the best lap. The fifth value is 0, so a ride needs at least five laps to
  // reach its best. For 127,480 and twelve laps, the first takes 138,872, the fifth 127,480 and
  // the eighth, in traffic, 135,288.
  const overBest = [11_392, 2545, 1180, 622, 0, 940, 2010, 7808, 760, 1530, 480, 9840]
  // One after the other, and each with its laps. Above 20 degrees the front tire starts at 2.1
  // bar, otherwise at 2.25, and both come in at 2.35.
  for (const [track, date, kind, best, laps, airTemperature, notes, type = 'practice'] of rides)
    await rider('POST', '/sessions', {
      trackId: track.id,
      setupId: setups[kind],
      date: `${date}:00Z`,
      isWet: kind === 'wet',
      tirePressureIn: airTemperature > 20 ? 2.1 : 2.25,
      tirePressureOut: 2.35,
      tirePressureRearIn: 1.55,
      tirePressureRearOut: 1.82,
      type,
      airTemperature,
      notes,
      importedLapTimes: overBest
        .slice(0, laps)
        .map((over, index) => ({ lapNumber: index + 1, time: best + over })),
    })
}

/** Track days around the rides, two to come, and what is packed for them. */
async function fillSeason(rider, r6) {
  // `more` is spread last, so it can replace the status `booked`, as the October day does with
  // `interested`.
  const plan = (trackId, day, more) =>
    rider('POST', '/events', { trackId, startDate: `${day}T10:00:00Z`, status: 'booked', ...more })
  const ridden = [
    { day: '2026-06-14', organizer: 'Early Apex Days', price: 189 },
    { day: '2026-08-22', organizer: 'Blue Kerb Club', price: 165 },
  ]
  for (const { day, ...more } of ridden) {
    // The same day as start and end gives the rides of that day: two on 14 June, one on 22 August.
    // They must exist already, because the track of the event is taken from the first.
    const sessions = await rider('GET', `/sessions?startDate=${day}&endDate=${day}`)
    const event = await plan(sessions[0].trackId, day, more)
    // Ties the rides to their track day afterwards, since they were made before it.
    for (const { id } of sessions) await rider('PUT', `/sessions/${id}`, { eventId: event.id })
  }

  const [brno, poznan] = await rider('GET', '/tracks')
  // The date in UTC, this many days from now, as year, month and day.
  const inDays = (days) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10)
  const soon = await plan(brno.id, inDays(3), {
    organizer: 'Early Apex Days',
    endDate: `${inDays(4)}T10:00:00Z`,
    price: 349.5,
    url: 'https://example.com/track-days',
    info: 'Paddock opens at 7:00.\nNoise limit 98 dB.',
  })
  await rider('POST', `/events/${soon.id}/equipment/planned`, { motorcycleId: r6.id })
  // After 20 September the day moves to the next year, so it stays at least 20 days ahead. On
  // 2026-09-21 it becomes 2027-10-10.
  const year = Number(inDays(0).slice(0, 4)) + (inDays(0).slice(5) > '09-20' ? 1 : 0)
  await plan(poznan.id, `${year}-10-10`, { organizer: 'Third Gear Riders', status: 'interested' })

  const packed = [
    ['Helmet and gloves', 'Rider'],
    ['Tire warmers', 'Paddock'],
    ['Fuel, 20 litres', 'Paddock'],
    ['Transponder', null],
  ]
  // Waits for each item before the next, so they are made in the order of the list.
  for (const [name, category] of packed) await rider('POST', '/checklist', { name, category })
  // Ticks the first item that the list returns, whichever that is, so that the list is seen half
  // done.
  const [helmet] = await rider('GET', '/checklist')
  await rider('PUT', `/checklist/${helmet.id}`, { isChecked: true })
}

/** Eight tires: what the season was ridden on, a fresh pair for the next day, and a worn one. */
async function fillTires(rider) {
  // A slick with the code 1126 unless `more` says otherwise; rain and road tires bring their own
  // type and code.
  const add = (make, model, compound, size, orientation, purchasePrice, more) => {
    const tire = { make, model, compound, size, orientation, purchasePrice }
    return rider('POST', '/tires', { ...tire, type: 'Slick', dot: '1126', ...more })
  }
  const rain = { type: 'Rain', dot: '3825' }
  const worn = { status: 'Retired', type: 'Road', dot: '0824', laps: 214, distance: 1104 }
  const used = { status: 'Used', laps: 38, distance: 155.2 }
  // The worn tire is not kept in a variable because no session uses it.
  await add('Kaizan', 'Kata Street', 'Dual', '190/55 R17', 'Rear', 169, worn)
  const wetFront = await add('Brennar', 'Monsun', null, '120/70 R17', 'Front', 159, rain)
  const wetRear = await add('Brennar', 'Monsun', null, '190/60 R17', 'Rear', 199, rain)
  const front = await add('Torvik', 'Apex GP', 'Medium', '120/70 R17', 'Front', 189)
  const rear = await add('Torvik', 'Apex GP', 'Medium', '180/60 R17', 'Rear', 245, used)
  await add('Torvik', 'Apex GP', 'Soft', '120/70 R17', 'Front', 189)
  // Two pieces in one entry, which makes eight tires out of seven calls. The soft pair is what
  // `fillToday` looks for.
  await add('Torvik', 'Apex GP', 'Soft', '180/60 R17', 'Rear', 245, { quantity: 2 })

  const sessions = await rider('GET', '/sessions')
  for (const { id, isWet } of sessions) {
    // Wet sessions get the rain pair and dry ones the medium pair. This covers the sessions that
    // exist by now; today's are added later with their own tires.
    const [frontTireId, rearTireId] = isWet ? [wetFront.id, wetRear.id] : [front.id, rear.id]
    await rider('PUT', `/sessions/${id}`, { frontTireId, rearTireId })
  }
}

/** The first of two days at Brno, in the middle of it: two sessions ridden, the next one prepared. */
async function fillToday(rider, r6) {
  const inDays = (days) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10)
  const [brno] = await rider('GET', '/tracks')
  // Runs from today to tomorrow, so the event is under way whenever the demo is filled.
  const event = await rider('POST', '/events', {
    trackId: brno.id,
    startDate: `${inDays(0)}T10:00:00Z`,
    endDate: `${inDays(1)}T10:00:00Z`,
    status: 'booked',
    organizer: 'Blue Kerb Club',
    price: 340,
    url: 'https://example.com/brno',
    info: 'Pit box 14, noise limit 98 dB',
  })
  const dry = (await rider('GET', '/setups')).find(({ name }) => name === 'Brno hot')
  const tires = await rider('GET', '/tires')
  // Finds the soft tire for one side by its properties; `fillTires` made one entry for each.
  const soft = (side) =>
    tires.find(({ compound, orientation }) => compound === 'Soft' && orientation === side)
  // Setup and tires are named once and used for the equipment of the day and for both sessions, so
  // the two agree.
  const ridden = { setupId: dry.id, frontTireId: soft('Front').id, rearTireId: soft('Rear').id }
  await rider('POST', `/events/${event.id}/equipment/actual`, { motorcycleId: r6.id, ...ridden })

  // Milliseconds over the best lap, with the best in fourth place. In qualifying the first lap
  // takes 126,981 + 11,240 = 138,221.
  const laps = [11_240, 1880, 610, 0, 720, 1350, 9120]
  const rides = [
    ['07:20', 'practice', 127_690],
    ['08:40', 'qualifying', 126_981],
  ]
  for (const [time, type, best] of rides)
    await rider('POST', '/sessions', {
      ...ridden,
      trackId: brno.id,
      eventId: event.id,
      date: `${inDays(0)}T${time}:00Z`,
      type,
      importedLapTimes: laps.map((over, index) => ({ lapNumber: index + 1, time: best + over })),
    })

  const path = `/events/${event.id}`
  // The general list is copied before the two items for the track are added, so the day starts
  // from what was packed.
  await rider('POST', `${path}/checklist/copy-global`, {})
  for (const name of ['Tire warmers on', 'Rear pressure hot: 1.82 bar'])
    await rider('POST', `${path}/checklist`, { name, category: 'at_track' })
  const items = await rider('GET', `${path}/checklist`)
  // Ticks all but the last item, which leaves something to do before the next session.
  for (const { id } of items.slice(0, -1)) await rider('POST', `${path}/checklist/${id}/toggle`)
  await rider('POST', `${path}/notes`, {
    phase: 'active',
    type: 'user_note',
    title: 'Turn 9',
    content: 'Front tucks a little after lap 8. One click more compression.',
  })
}

/**
 * A season at Brno as the phone records it, on a circuit that nobody built: a dry day, a wet one, one
 * with a slide, and today, when one corner was braked for too early in every other lap.
 */
async function fillRecordings(rider) {
  const [brno] = await rider('GET', '/tracks')
  // Lays the drawn circuit at these coordinates with a length of 5,403 metres; the places below
  // are metres along it.
  const outline = drawn(circuit, [49.2032, 16.445], 5403)
  // Recorded before the track has its lines, because the lines are taken from this recording.
  const inJune = record({ outline, startsAt: '2026-06-14T14:30:00Z', grip: 1.04, seed: 4 })
  await rider('PUT', `/tracks/${brno.id}`, linesOn(outline, inJune, [1700, 3500]))

  const [setup] = (await rider('GET', '/setups')).filter(({ name }) => name === 'Brno hot')
  // The first session in the list lends its tires to the recordings.
  const [latest] = await rider('GET', '/sessions')
  const { frontTireId, rearTireId } = latest
  const sky = { avgSatelliteCount: 17.4, minSatellites: 12, gps3dFixPercent: 99, avgHdop: 0.8 }
  // Sends one recording with the pressures and the satellite figures that all share. `more` comes
  // last and may replace any of it, as the rain does with the tires.
  const send = ({ samples }, more) =>
    rider('POST', '/telemetry/sessions', {
      trackId: brno.id,
      setupId: setup.id,
      frontTireId,
      rearTireId,
      device: { nickname: 'Phone on the tail' },
      tirePressureFrontIn: 2.1,
      tirePressureFrontOut: 2.4,
      tirePressureRearIn: 1.6,
      tirePressureRearOut: 1.8,
      fusedTrajectory: samples,
      ...sky,
      ...more,
    })
  await send(inJune, { airTemperature: 25, trackTemperature: 41, humidity: 38 })
  const inRain = record({ outline, startsAt: '2026-07-18T08:10:00Z', laps: 5, grip: 0.72, seed: 6 })
  const rain = { airTemperature: 15, trackTemperature: 17, humidity: 92, notes: 'Rain from lap 1.' }
  // The borrowed tires are no rain tires, so they are cleared with null.
  await send(inRain, { isWet: true, frontTireId: null, rearTireId: null, ...rain })
  const slides = [{ lap: 4, at: 1010 }]
  const inAugust = record({
    outline,
    startsAt: '2026-08-22T12:20:00Z',
    grip: 1.06,
    seed: 7,
    slides,
  })
  const notes = 'Lap 4: front slid away in turn 2, went wide over the gravel.'
  await send(inAugust, { airTemperature: 29, trackTemperature: 46, humidity: 35, notes })
  const startsAt = `${new Date().toISOString().slice(0, 10)}T09:40:00Z`
  // Laps 1, 3 and 5 of seven brake 60 metres early at the same place, metre 1,010. The laps
  // between do not, so good and bad can be compared within one session.
  const mistakes = [1, 3, 5].map((lap) => ({ lap, at: 1010, early: 60 }))
  const today = record({
    outline,
    startsAt,
    laps: 7,
    grip: 1.07,
    seed: 9,
    mistakes,
    hasPulse: true,
  })
  const mild = { airTemperature: 22, trackTemperature: 36, humidity: 45 }
  const ridden = await send(today, { ...mild, channels: engineOf(today) })
  // The film is attached to the stored session, so it needs the id that came back.
  await rider('POST', `/telemetry/sessions/${ridden.id}/sources`, filmed(today, 4))
  // Read back because the server finds the corners; their numbers and apexes are then saved as the
  // geometry of the track, with the direction cut to L or R.
  const measured = await rider('GET', `/telemetry/sessions/${ridden.id}`)
  const corners = measured.corners.map(({ number, direction, apexLat, apexLng }) => ({
    cornerNumber: number,
    direction: direction === 'left' ? 'L' : 'R',
    apexLat,
    apexLng,
  }))
  await rider('PUT', `/tracks/${brno.id}/corner-geometry`, { corners })
}

/** All that is drawn on a track. */
function linesOn(outline, { lineAcross }, sectorsAt) {
  // Turns the two ends of a line across the track into the four named numbers that the API takes.
  const line = (metre) => {
    const [[lat1, lng1], [lat2, lng2]] = lineAcross(metre)
    return { lat1, lng1, lat2, lng2 }
  }
  const { lat1, lng1, lat2, lng2 } = line(0)
  return {
    startFinishLat1: lat1,
    startFinishLng1: lng1,
    startFinishLat2: lat2,
    startFinishLng2: lng2,
    trackDirection: 'clockwise',
    gpsPolyline: [...outline, outline[0]],
    sectors: sectorsAt.map((metre, index) => ({ sectorNumber: index + 1, ...line(metre) })),
  }
}

/** Brno is drawn for everybody; a track that Tomas drew himself waits to be looked at. */
async function fillOfficials(admin, rider) {
  // The source id is split off to find the official track that the rider's copy came from.
  const [{ sourceId, ...brno }] = await rider('GET', '/tracks')
  const officials = await admin('GET', '/admin/tracks/official')
  const official = officials.find((track) => track.sourceId === sourceId)
  // Copies the lines that `fillRecordings` drew on her track, so it must have run before.
  await admin('PUT', `/admin/tracks/${official.id}`, {
    startFinishLat1: brno.startFinishLat1,
    startFinishLng1: brno.startFinishLng1,
    startFinishLat2: brno.startFinishLat2,
    startFinishLng2: brno.startFinishLng2,
    trackDirection: brno.trackDirection,
    gpsPolyline: brno.gpsPolyline,
    sectors: brno.sectors,
  })

  // Tomas got his account in `fillCustomers`; here he signs in again with the common password.
  const tomas = await signIn({ email: 'tomas@demo.test' })
  const [latitude, longitude] = [49.0262, 17.4391]
  // The same shape as Brno at another place and scaled to 2,380 metres, the length that the track
  // states.
  const outline = drawn(circuit, [latitude, longitude], 2380)
  const ride = record({ outline, startsAt: '2026-06-14T14:30:00Z', seed: 2 })
  await tomas('POST', '/tracks', {
    name: 'Old Airfield Loop',
    location: 'Kunovice',
    country: 'Czechia',
    layout: 'Club',
    length: 2380,
    latitude,
    longitude,
    ...linesOn(outline, ride, [800, 1600]),
  })
}

/** What lies in the trailer before a weekend, and what the season took of it. */
async function fillShelf(rider, r6, fireblade) {
  // Where a part lies and what it fits are kept as small objects and spread into each part.
  const [trailer, garage] = [{ location: 'Trailer, box 2' }, { location: 'Garage, shelf A' }]
  const onR6 = { ...trailer, motorcycleId: r6.id }
  const any = { ...garage, universalPart: true }
  const add = (name, category, quantity, minQuantity, unitCost, more) =>
    rider('POST', '/spare-parts', { name, category, quantity, minQuantity, unitCost, ...more })
  // The parts that are used up below are kept, because `take` needs their id and price.
  const pads = await add('Brake pads, front', 'BRAKES', 5, 2, 64.5, {
    ...onR6,
    manufacturer: 'Kaizan',
    partNumber: 'KB-214',
  })
  const oil = await add('Engine oil 10W-40, 1 l', 'FLUIDS_CHEMICALS', 12, 4, 14.9, any)
  const filter = await add('Oil filter', 'ENGINE_PARTS', 4, 1, 11.5, onR6)
  const slider = await add('Crash protector', 'CRASH_PROTECTION', 2, 1, 39, onR6)
  await add('Brake lever, folding', 'CONTROLS_ERGONOMICS', 2, 1, 79, onR6)
  await add('Chain 520, 118 links', 'CHAIN_SPROCKETS', 1, 1, 139, onR6)
  await add('Front sprocket 15T', 'CHAIN_SPROCKETS', 2, 1, 24, onR6)
  // One bottle where two are the least, which is why it is marked as low.
  await add('Brake fluid DOT 4, 0.5 l', 'FLUIDS_CHEMICALS', 1, 2, 12, {
    ...any,
    status: 'LOW_STOCK',
  })
  const ordered = { ...garage, motorcycleId: fireblade.id, status: 'ORDERED', supplier: 'Pit Box' }
  await add('Rear stand bobbins', 'WHEELS_ACCESSORIES', 0, 1, 18, ordered)
  await add('Lock wire and cable ties', 'FASTENERS_HARDWARE', 3, 1, 9, any)

  const records = await rider('GET', `/maintenance-records/motorcycle/${r6.id}`)
  // Finds a job by its type among those that `fillGarage` entered for this motorcycle.
  const jobOf = (type) => records.find((record) => record.type === type)
  // The cost follows from the price of the part: four litres of oil at 14.9 make 59.6, two brake
  // pads at 64.5 make 129.
  const take = ({ id, unitCost }, quantity, usedAt, more) =>
    rider('POST', '/spare-parts/usage', {
      sparePartId: id,
      quantity,
      usedAt,
      cost: quantity * unitCost,
      ...more,
    })
  const [oilChange, brakes] = [jobOf('OIL_CHANGE'), jobOf('BRAKE_SERVICE')]
  // Parts for a job carry its date and its id; those used at the track give a reason instead.
  await take(oil, 4, oilChange.date, { maintenanceRecordId: oilChange.id })
  await take(filter, 1, oilChange.date, { maintenanceRecordId: oilChange.id })
  await take(pads, 2, brakes.date, { maintenanceRecordId: brakes.id })
  await take(pads, 2, '2026-08-22T07:30:00Z', { reason: 'Worn before the first session' })
  await take(slider, 2, '2026-07-19T14:10:00Z', { reason: 'Low-sider in turn 9' })
}

/** What the team sees: its spare bike with all that belongs to it, and where they race. */
async function addForTeam(teamId, { rider, second }) {
  // Added to the path, it makes a record the team's instead of the person's own. Both must be
  // members by then.
  const forTeam = `?forTeam=${teamId}`
  const bike = await second('POST', `/motorcycles${forTeam}`, {
    bikeMake: 'Yamaha',
    bikeModel: 'YZF-R6',
    productionYear: 2019,
    odometer: 21_400,
    nickname: 'Spare bike',
  })
  await second('POST', `/setups${forTeam}`, {
    name: 'Baseline',
    motorcycleId: bike.id,
    frontCompression: 12,
    frontRebound: 10,
    frontSpring: 95,
    rearCompression: 14,
    rearRebound: 12,
    rearSpring: 100,
    sprocketFront: 15,
    sprocketRear: 46,
  })
  for (const orientation of ['Front', 'Rear'])
    await second('POST', `/tires${forTeam}`, {
      make: 'Torvik',
      model: 'Apex GP',
      orientation,
      type: 'Slick',
    })
  const circuits = await rider('GET', '/tracks/official-tracks')
  const brno = circuits.find(({ Circuit }) => Circuit.includes('Brno'))
  // The team gets its own copy of the circuit from the official list, as Mira got hers.
  await rider('POST', `/tracks/add-from-official${forTeam}`, brno)
}

/** A team of four before its next race: who does what, and when the van leaves. */
async function fillTeam({ manager, mechanic, rider }) {
  const lea = { name: 'Lea Novak', email: 'lea@demo.test' }
  await register(lea, 'RIDER')
  const second = await signIn(lea)
  const { team } = await manager('POST', '/teams', {
    name: 'Night Shift Racing',
    description: 'Endurance on small bikes',
  })
  // What an ordinary member may do, written out in full. The two riders get the same with
  // `canManageResources` turned on, since they enter things for the team; the mechanic's
  // invitation names no permissions.
  const member = {
    canViewSessions: true,
    canEditSessions: true,
    canViewMotorcycles: true,
    canEditMotorcycles: false,
    canInviteMembers: false,
    canManageTasks: false,
    canManageCalendar: false,
    canViewRaceStrategy: true,
    canEditRaceStrategy: false,
    canManageResources: false,
  }
  const riding = { role: 'RIDER', permissions: { ...member, canManageResources: true } }
  const joining = [
    [mechanic, { email: people.mechanic.email, role: 'MECHANIC' }],
    [rider, { email: people.rider.email, ...riding }],
    [second, { email: lea.email, ...riding }],
  ]
  // Invites and accepts one person at a time, and takes the first invitation that this person
  // finds.
  for (const [person, invitation] of joining) {
    await manager('POST', '/teams/invite', invitation)
    const { invitations } = await person('GET', '/teams/invitations')
    await person('POST', `/teams/invitations/${invitations[0].id}/accept`)
  }
  // Nobody accepts this one, so the team of four also shows an open invitation.
  await manager('POST', '/teams/invite', { email: 'crew@example.com', role: 'OBSERVER' })
  await addForTeam(team.id, { rider, second })

  // A time in UTC this many days from today, negative for the past. The Date becomes ISO text when
  // the body is turned into JSON.
  const at = (days, time) =>
    new Date(`${new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10)}T${time}:00Z`)
  const task = (title, priority, person, more) =>
    manager('POST', '/tasks', {
      teamId: team.id,
      title,
      priority,
      assignedToId: person.id,
      ...more,
    })
  const done = await task('Book the pit box', 'MEDIUM', rider)
  await task('Fuel for 24 hours: 180 litres', 'LOW', second, { dueDate: at(9, '15:00') })
  await task('Transponder and licences', 'HIGH', rider, { dueDate: at(2, '17:00') })
  const fairing = await task('Patch the cracked fairing', 'URGENT', mechanic, {
    description: 'Left side, below the air duct. Resin is in the trailer, box 2.',
    dueDate: at(1, '16:00'),
  })
  // Walks through the states one by one and stops at IN_PROGRESS, so the fairing is still being
  // worked on.
  for (const status of ['ACKNOWLEDGED', 'IN_PROGRESS'])
    await mechanic('PUT', `/tasks/${fairing.task.id}/status`, { status })
  await mechanic('POST', `/tasks/${fairing.task.id}/notes`, {
    content: 'First layer is on. It needs a night to harden.',
  })
  // The same walk to its end, which gives the team a task that is done.
  for (const status of ['ACKNOWLEDGED', 'IN_PROGRESS', 'COMPLETED'])
    await rider('PUT', `/tasks/${done.task.id}/status`, { status })

  const tracks = await rider('GET', '/tracks')
  // A confirmed single event unless `more` says otherwise; `weekly` turns the repetition on.
  const event = (title, type, startDate, more) =>
    manager('POST', '/calendar/events', {
      teamId: team.id,
      title,
      type,
      status: 'CONFIRMED',
      startDate,
      allDay: false,
      isRecurring: false,
      ...more,
    })
  const weekly = { isRecurring: true, recurrenceRule: 'FREQ=WEEKLY', timeZone: 'Europe/Warsaw' }
  // Began two weeks ago and repeats each week, so calls lie both behind and ahead of today.
  await event('Team call', 'MEETING', at(-14, '17:00'), { endDate: at(-14, '18:00'), ...weekly })
  await event('The van leaves', 'TRAVEL', at(9, '04:00'), {
    description: 'Meet at the workshop. Whoever is late takes the train.',
  })
  // Four hours short of ten in the morning is no matter here: the race runs from 8:00 to 14:00
  // UTC, the six hours of its title, on the day after the van leaves.
  const race = await event('Six hours of Brno', 'RACE', at(10, '08:00'), {
    endDate: at(10, '14:00'),
    trackId: tracks[0].id,
  })
  // She answers for herself, with her own id in the path, and the others have not answered yet.
  const own = `/calendar/events/${race.event.id}/participants/${rider.id}`
  await rider('PUT', own, { status: 'ATTENDING' })
}
