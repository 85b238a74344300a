/*
 * Builds a rider's season through the API and puts questions about it to the coach. `rideSeason`
 * creates records in order of dependence, since later requests name the ids of earlier ones.
 * `askCoach` posts a question, then `lastAnswer` polls the conversation until the coach has
 * replied. `seasonToAsk` joins these on one server whose clock moves only when a test moves it.
 */
import type { AiCoachCategory, AiCoachQuery } from '@/contract/aiCoach'
import type { Message } from '@/contract/messages'
import { vi } from 'vitest'
import { documentForm } from './documentForm'
import { r6, sheet } from './garage'
import { join, type Person, serve } from './serve'
import { drawnBrno } from './tracks'

/**
 * Lies between the two September events below: a day after the one of interest, six days before
 * the booked one. A later date than 26 September would leave no event ahead.
 */
export const seasonsEnd = '2026-09-20T12:00:00Z'

/** Creates a season of a rider: two setups, tires, three track days at Brno, a future one, and notes. */
export async function rideSeason(rider: Person) {
  // Throws on a refusal, so that no later request is built on a missing id. A new setup comes back
  // as the body itself, other records under `data`; hence the fallback.
  const add = async (path: string, body: object): Promise<string> => {
    const reply = await rider.post(path, body)
    if (reply.status !== 200) throw new Error(`${path}: ${reply.body.message}`)
    return (reply.body.data ?? reply.body).id
  }
  const motorcycle = await add('/motorcycles', { ...r6, exhaustSystem: 'Full titanium' })
  const setup = await add('/setups', { ...sheet, motorcycleId: motorcycle })
  const stiff = { ...sheet, motorcycleId: motorcycle, name: 'Brno - stiff', rearCompression: 17 }
  const other = await add('/setups', stiff)
  const track = await add('/tracks', drawnBrno)
  // Of these fourteen corners, the next request describes only corner 3.
  await rider.post(`/tracks/${track}/corner-notes/configure`, {
    numberOfCorners: 14,
    cornerNoteType: 'advanced',
  })
  await rider.put(`/tracks/${track}/corner-notes`, {
    notes: [{ cornerNumber: 3, cornerName: 'Schwantz', brakeMarker: 'second board', apex: 'late' }],
  })
  await add('/spare-parts', { name: 'Levers YZF-R6', category: 'CONTROLS_ERGONOMICS', quantity: 2 })
  const slick = { make: 'Torvik', model: 'Apex GP', compound: 'Medium', type: 'Slick' }
  // This id is dropped: the sessions and the planned equipment name the second tire, which differs
  // in having no retired status and no laps given.
  await add('/tires', { ...slick, orientation: 'Rear', status: 'Retired', laps: 60 })
  const tire = await add('/tires', { ...slick, orientation: 'Rear' })

  // Each offset is added to `best`, and the fourth is 0, so lap 4 is the fastest. With 127_481,
  // lap 1 takes 136_481 and lap 4 exactly 127_481. `more` is spread last and can replace the setup
  // or a pressure.
  const ride = (date: string, best: number, airTemperature: number, more: object = {}) =>
    add('/sessions', {
      trackId: track,
      setupId: setup,
      rearTireId: tire,
      type: 'practice',
      date: `${date}:00Z`,
      airTemperature,
      tirePressureRearIn: 1.55,
      tirePressureRearOut: 1.8,
      importedLapTimes: [9000, 1400, 500, 0, 300, 700, 7400, 1600, 1900, 2200, 9900].map(
        (over, index) => ({ lapNumber: index + 1, time: best + over }),
      ),
      ...more,
    })
  // Created before the sessions because the August one refers to it.
  const past = await add('/events', { trackId: track, startDate: '2026-08-22T10:00:00Z' })
  await ride('2026-05-16T08:20', 131_200, 14, { setupId: other })
  await ride('2026-06-28T07:40', 128_900, 21, { notes: 'Front tucks a little in turn 9' })
  await ride('2026-06-28T09:20', 127_481, 24)
  // 824 slower at best than the second June session, with the other setup, warmer air and a higher
  // rear pressure, which gives a comparison something to find.
  const session = await ride('2026-08-22T12:10', 128_305, 29, {
    eventId: past,
    setupId: other,
    tirePressureRearOut: 1.92,
  })
  await add('/events', { trackId: track, startDate: '2026-09-19T10:00:00Z', status: 'interested' })
  const event = await add('/events', {
    trackId: track,
    startDate: '2026-09-26T10:00:00Z',
    status: 'booked',
  })
  const tires = { frontTireId: null, rearTireId: tire }
  const equipment = { motorcycleId: motorcycle, setupId: setup, ...tires }
  await rider.post(`/events/${event}/equipment/planned`, equipment)
  await rider.post(`/events/${event}/checklist`, { name: 'Transponder' })
  return { motorcycle, setup, track, tire, session, event, past }
}

/** Adds a licence, and a team with a task for the rider and a date in its calendar. */
export async function addLicenceAndTeam(rider: Person) {
  const licence = { title: 'Racing licence, YZF-R6 Cup', type: 'LICENSE' }
  await rider.post('/documents', documentForm(licence))
  await rider.post('/teams', { name: 'Night Shift' })
  const teamId: string = (await rider.get('/teams/my-team')).body.team.id
  const task = { teamId, assignedToId: rider.id, priority: 'HIGH', title: 'Book the box at Brno' }
  await rider.post('/tasks', { ...task, dueDate: '2026-09-24T10:00:00.000Z' })
  // 04:00 UTC is 06:00 in Prague in September, on the morning before the booked track day.
  const start = { startDate: '2026-09-25T04:00:00.000Z', timeZone: 'Europe/Prague' }
  const once = { status: 'CONFIRMED', allDay: false, isRecurring: false }
  const drive = { teamId, title: 'The van leaves for Brno', type: 'TRAVEL', ...start, ...once }
  await rider.post('/calendar/events', drive)
}

/** Asks the coach a question and waits for the answer. */
export async function askCoach(person: Person, query: Partial<AiCoachQuery>, headers = {}) {
  // The nulls are defaults: `query` comes after them and replaces those it names.
  const { body } = await person.post(
    '/ai-coach/query',
    { entityId: null, customQuestion: null, parameters: null, locale: 'en', ...query },
    headers,
  )
  if (!body.success) throw new Error(body.message)
  return lastAnswer(person, body.conversationId)
}

/** A season to ask about as often as a test likes; `newDay` begins new conversations. */
export async function seasonToAsk() {
  // The server's clock reads this variable at each call, so `wait` moves its time at once. In
  // steps of ten seconds, 4,320 questions fit between noon and midnight UTC.
  let now = Date.parse(seasonsEnd)
  const app = await serve({ clock: () => new Date(now) })
  const rider = await join(app)
  // Moves the messages back instead of the clock forward, so the season keeps its distance to the
  // events. The format keeps milliseconds and the Z.
  const yesterday = app.database.prepare(
    `UPDATE message SET createdAt = strftime('%Y-%m-%dT%H:%M:%fZ', createdAt, '-1 day')`,
  )
  /** Nobody asks so many questions a minute; longer waits would end the day during a long test. */
  const wait = () => (now += 10_000)
  const newDay = () => yesterday.run()
  const season = await rideSeason(rider)
  return {
    rider,
    season,
    wait,
    newDay,
    /** The coach's answer to the last of several messages. */
    lastOf: async (category: AiCoachCategory, messages: string[]) => {
      newDay()
      // The category is the key to the record's id; progress and training concern no single
      // record.
      const entityId = { ...season, progress: null, training: null }[category]
      let answer = ''
      // One at a time, as each question follows the answer before it. An empty list gives an empty
      // string.
      for (const customQuestion of messages) {
        wait()
        const asked = { category, entityId, customQuestion, questionTemplate: 'custom' }
        answer = await askCoach(rider, asked)
      }
      // Turns no-break spaces, as number formatting may insert them, into plain ones that a test
      // can type.
      return answer.replace(/[\u00a0\u202f]/g, ' ')
    },
  }
}

/**
 * `waitFor` repeats the callback as long as it throws.
 */
export const lastAnswer = (person: Person, conversationId: string) =>
  vi.waitFor(
    async () => {
      const { body } = await person.get(`/messages/conversation/${conversationId}`)
      const answer = (body.messages as Message[]).at(-1)
      // Also throws while the conversation is empty or ends with the rider's own question, so an
      // answer further up is not taken for the new one.
      if (answer?.sender.name !== 'AI Racing Coach') throw new Error('No answer yet')
      return answer.content
    },
    { timeout: 30_000 }, // the first answer of a busy machine takes long
  )
