/*
 * Fills an app with a rider's records, made mostly through the real routes, so that tests can
 * check who gets to see what. `fillWorld` builds the same set of records for a shared and a hidden
 * motorcycle, links some shared records to hidden ones, and adds records for further routes. Each
 * set carries its own word and figure, and `tells` searches replies for them. `mechanicOf` then
 * adds a mechanic whose grant covers just the first motorcycle.
 */
import type { FastifyInstance } from 'fastify'
import type { FamilyName } from '@/server/lib/access'
import { r6, share, sheet } from './garage'
import { documentForm } from './documentForm'
import { join, type Person } from './serve'
import { brno } from './tracks'

/**
 * Maps a family to the id of its record. It is partial because the hidden set holds just the
 * families that `ofMotorcycle` creates.
 */
type Records = Partial<Record<FamilyName, string>>

/**
 * Texts in the records of her two motorcycles, to recognise them in replies. Only the first motorcycle
 * is shared.
 */
export const words = { shown: 'Bluebird', hidden: 'Quicksilver', other: 'Nightjar' }
/** Her best laps and oil intervals, to recognise records in computed figures. */
const figures = {
  [words.shown]: 2_345_678,
  [words.hidden]: 1_234_567,
  [words.other]: 3_456_789,
}

/**
 * One point of a trajectory, moving north by 0.0001 degrees a second. Seconds 0 and 1 give
 * latitudes 49.2 and 49.2001.
 */
const sample = (second: number) => ({
  timestamp: Date.parse('2026-05-02T09:00:00Z') + second * 1000,
  lat: 49.2 + second / 10_000,
  lng: 16.4,
  speed: 40,
})

/** The smallest valid upload of camera data. */
export const cameraSource = {
  sourceType: 'GOPRO_GPMF',
  schemaVersion: 1,
  summaryStats: { duration_ms: 1000 },
  metadata: {
    device: 'GoPro Hero 11/13',
    original_filename: 'GX010042.MP4',
    original_size_bytes: 4_000_000_000,
    recording_started_at: '2026-06-14T12:30:01.500Z',
    parser: { name: 'gopro-gpmf-wrapper', version: '1.0.0' },
  },
}

type Options = {
  /** The text in the shared records. */
  shown?: string
  /** Whether she manages the team. */
  isLeader?: boolean
}

/** Creates a rider with one record in every family, for tests of access rights. */
export async function fillWorld(
  app: FastifyInstance,
  { shown = words.shown, isLeader = false }: Options = {},
) {
  const rider = await join(app, 'RIDER', { name: 'Mira Lang' })
  // Posts a record and returns its id. A refused request throws with its path, so a broken setup
  // shows up here and not as a puzzling result in a later access check.
  const add = async (path: string, body: object): Promise<string> => {
    const reply = await rider.post(path, body)
    if (reply.status !== 200) throw new Error(`${path}: ${reply.body.message}`)
    // Some routes wrap the record in `data`, others return it bare.
    return (reply.body.data ?? reply.body).id
  }
  // Made once and used by the sessions of both motorcycles, so the track itself carries the shared
  // word.
  const trackId = await add('/tracks', { ...brno, layout: shown })

  /** Creates one record in every family that depends on a motorcycle. Their names contain `word`. */
  async function ofMotorcycle(word: string): Promise<Records> {
    // The order matters from here on: the setup needs the motorcycle's id, the session needs the
    // setup's, and the usage needs the spare part's. The figure serves as oil interval here and as
    // best lap time below.
    const motorcycleId = await add('/motorcycles', {
      ...r6,
      nickname: word,
      oil_change_interval: figures[word],
    })
    const setupId = await add('/setups', { ...sheet, motorcycleId, name: word })
    const day = { motorcycleId, date: '2026-05-02' }
    const job = { ...day, type: 'OIL_CHANGE', description: word }
    const part = { name: word, category: 'BRAKES', quantity: 5, motorcycleId }
    const sparePartId = await add('/spare-parts', part)
    const use = { sparePartId, quantity: 1, usedAt: day.date, reason: word }
    const ride = { trackId, setupId, date: '2026-05-02T09:00:00Z', type: 'practice', notes: word }
    return {
      motorcycles: motorcycleId,
      setups: setupId,
      maintenance: await add('/maintenance-records', job),
      spareParts: sparePartId,
      sparePartUsage: await add('/spare-parts/usage', use),
      sessions: await add('/sessions', { ...ride, bestLapTime: figures[word] }),
      telemetry: await add('/telemetry/sessions', {
        trackId,
        setupId,
        fusedTrajectory: [0, 1].map(sample),
      }),
    }
  }

  // Weather has no record of its own and is reached by the track's id, so both families hold the
  // same one.
  const records: Records = {
    ...(await ofMotorcycle(shown)),
    documents: await add('/documents', documentForm({ title: shown })),
    tracks: trackId,
    weather: trackId,
    events: await add('/events', { trackId, startDate: '2026-05-02T10:00:00Z', info: shown }),
    checklists: await add('/checklist', { name: shown }),
    tires: await add('/tires', { make: 'Torvik', model: shown }),
  }
  // Needs the telemetry session from above. The reply holds the id under `source`, where `add`
  // would not find it.
  const camera = await rider.post(`/telemetry/sessions/${records.telemetry}/sources`, cameraSource)
  records.telemetrySources = camera.body.source.id
  const hidden = await ofMotorcycle(words.hidden)
  // Runs last of these steps because it joins the two sets: it needs the shared event and track as
  // well as the hidden motorcycle and setup.
  await nameHidden(rider, records, hidden)
  // Maps the path before an id to an id that fits it. Unless the rider is the leader, a newly
  // joined person manages the team, so the rider has no part in creating it.
  const named: Record<string, string> = {
    '/admin/tracks': trackId,
    '/ai-coach/analyze': records.sessions!,
    ...(await addNamed(rider, isLeader ? rider : await join(app), shown)),
  }
  return { rider, records, hidden, named }
}

/** Lets shared records refer to hidden ones. */
async function nameHidden(
  rider: Person,
  { motorcycles, tracks, events }: Records,
  hidden: Records,
) {
  const tires = { frontTireId: null, rearTireId: null }
  // The shared event now plans a motorcycle and a setup that the mechanic has no grant for.
  const equipment = { motorcycleId: hidden.motorcycles, setupId: hidden.setups, ...tires }
  await rider.post(`/events/${events}/equipment/planned`, equipment)
  // Starts on the shared motorcycle, and is moved and renamed after the session has been saved
  // with it. That leaves a session on the shared track whose setup belongs to the hidden
  // motorcycle and bears the hidden word.
  const { id } = (await rider.post('/setups', { ...sheet, motorcycleId: motorcycles })).body
  const ride = { trackId: tracks, setupId: id, date: '2026-05-03T09:00:00Z', type: 'practice' }
  await rider.post('/sessions', ride)
  await rider.put(`/setups/${id}`, { motorcycleId: hidden.motorcycles, name: words.hidden })
}

/** Creates records for routes without a family. The keys are the paths before the id. */
async function addNamed(
  rider: Person,
  manager: Person,
  shown: string,
): Promise<Record<string, string>> {
  const [mechanic, mate] = [await join(rider.app, 'MECHANIC'), await join(rider.app)]
  // A grant without any flags or motorcycles: it gives the sharing and conversation routes an id
  // to work with.
  const grant = share(rider, mechanic, {}, [])
  const { body } = await rider.post('/sharing/invite', {
    recipientEmail: 'somebody@example.com',
    type: 'RIDER_TO_MECHANIC',
  })
  const invitation = crypto.randomUUID()
  // Written directly to the database, with the mate as sender. The address is copied from the
  // rider's own user row, so the invitation is addressed to the rider.
  rider.app.database
    .prepare(
      `INSERT INTO teamInvitation (id, senderId, recipientEmail, role, status, createdAt)
       SELECT ?, ?, email, 'RIDER', 'PENDING', '' FROM user WHERE id = ?`,
    )
    .run(invitation, mate.id, rider.id)
  // The archive and unarchive paths are paired with the rider's id, whereas the plain permissions
  // path is paired with the grant's.
  return {
    ...(await addTeam(manager)),
    ...(await addTalk(rider, grant, shown)),
    '/admin/users': rider.id,
    '/sharing/rider': rider.id,
    '/sharing/invitations': body.invitation.id,
    '/sharing/permissions': grant,
    '/sharing/permissions/archive': rider.id,
    '/sharing/permissions/unarchive': rider.id,
    '/teams/invitations': invitation,
  }
}

/** Creates a conversation with her mechanic, and a training plan. */
async function addTalk(
  rider: Person,
  grant: string,
  content: string,
): Promise<Record<string, string>> {
  // The conversation hangs on the grant, so the grant has to exist first, and the message in turn
  // needs the conversation's id. The message carries the shared word.
  const { conversation } = (await rider.post('/conversations', { sharingPermissionId: grant })).body
  const said = { conversationId: conversation.id, content }
  const plan = await rider.post('/race-ready/plans/generate', { locale: 'en' })
  return {
    '/conversations': conversation.id,
    '/messages/conversation': conversation.id,
    '/messages': (await rider.post('/messages', said)).body.message.id,
    '/race-ready/plans': plan.body.data.id,
  }
}

/** Creates a team with one record of each kind. The keys are the paths before the id. */
async function addTeam(manager: Person): Promise<Record<string, string>> {
  // The team comes first, since the task, the calendar event and the sprint race all refer to its
  // id.
  const { team } = (await manager.post('/teams', { name: 'Night Shift' })).body
  const { members } = (await manager.get('/teams/members')).body
  const job = { teamId: team.id, title: 'Bleed the brakes', priority: 'HIGH' }
  const { task } = (await manager.post('/tasks', { ...job, assignedToId: manager.id })).body
  const { event } = (
    await manager.post('/calendar/events', {
      teamId: team.id,
      title: 'Briefing',
      type: 'MEETING',
      status: 'SCHEDULED',
      startDate: '2026-05-02T16:00:00.000Z',
      allDay: false,
      isRecurring: false,
    })
  ).body
  const { note } = (
    await manager.post(`/calendar/events/${event.id}/notes`, { content: 'Van at 6' })
  ).body
  // Each race gets a new track created by the manager, who may be someone other than the rider and
  // so does not rely on the rider's track.
  const race = await manager.post('/endurance-races', {
    raceName: 'Night race',
    trackId: (await manager.post('/tracks', brno)).body.data.id,
    raceDate: '2026-05-03T18:00:00.000Z',
    raceDurationMinutes: 360,
    trackLengthKm: 5.4,
  })
  const sprint = await manager.post('/sprint-races', {
    teamId: team.id,
    raceName: 'Morning sprint',
    trackId: (await manager.post('/tracks', brno)).body.data.id,
    raceDate: '2026-05-03T09:00:00.000Z',
    numberOfLaps: 12,
  })
  const sprintPath = `/sprint-races/${sprint.body.sprintRace.id}`
  // The entry is created below its race, so the sprint race must exist before it.
  const entry = await manager.post(`${sprintPath}/riders`, {
    riderId: manager.id,
    isMainRider: true,
  })
  // The race forecast is looked up by the endurance race, so those two paths share an id.
  return {
    '/admin/teams': team.id,
    '/teams': team.id,
    '/teams/members': members[0].id,
    '/tasks': task.id,
    '/calendar/events': event.id,
    '/calendar/notes': note.id,
    '/endurance-races': race.body.id,
    '/sprint-races': sprint.body.sprintRace.id,
    '/sprint-races/riders': entry.body.rider.id,
    '/weather/race-forecast': race.body.id,
  }
}

/** Creates her mechanic, with these permissions for her first motorcycle. */
export async function mechanicOf(
  { rider, records }: { rider: Person; records: Records },
  flags: Parameters<typeof share>[2],
) {
  const mechanic = await join(rider.app, 'MECHANIC')
  // The list names the shared motorcycle alone. The hidden one stays outside the grant whatever
  // the flags say, which is what lets a test look for leaks.
  share(rider, mechanic, flags, [records.motorcycles!])
  return mechanic
}

/** All view permissions and all edit permissions of a grant. */
export const views = {
  allowSessions: true,
  allowSetups: true,
  allowGarage: true,
  allowChecklists: true,
  allowEvents: true,
}
/**
 * Shares no key with `views`, so both can be spread into one set of flags without either
 * overwriting the other.
 */
export const edits = {
  canWriteSessions: true,
  canWriteSetups: true,
  canWriteGarage: true,
  canWriteChecklists: true,
  canWriteEvents: true,
  canAddMaintenance: true,
}

/** Whether a reply contains data of the records with this word. */
export const tells = (answer: unknown, word: string) =>
  [word, String(figures[word])].some((trace) => JSON.stringify(answer).includes(trace))
