import { addFor } from '@/client/api/forTeam'
import type { CalendarEventDraft } from '@/contract/calendar'
import type { TaskDraft, TaskStatus } from '@/contract/tasks'
import { rolePermissions, type TeamInvitationDraft } from '@/contract/teams'
import type { Track } from '@/contract/tracks'
import { first, join, type Person } from './ask'
import { at } from './days'

type Crew = { manager: Person; mechanic: Person; rider: Person }

/** Creates a team of four with tasks and a calendar for its next race. */
export async function fillTeam(crew: Crew, brno: Track) {
  const { manager, mechanic, rider } = crew
  const second = await join({ name: 'Lea Novak', email: 'lea@demo.test' })
  const { team } = await manager('POST /teams', {
    body: { name: 'Night Shift Racing', description: 'Endurance on small bikes' },
  })
  const invite = (body: TeamInvitationDraft) => manager('POST /teams/invite', { body })
  const riding = {
    role: 'RIDER',
    permissions: { ...rolePermissions.RIDER, canManageResources: true },
  } as const
  await invite({ email: mechanic.email, role: 'MECHANIC' })
  await invite({ email: rider.email, ...riding })
  await invite({ email: second.email, ...riding })
  for (const person of [mechanic, rider, second]) {
    const { invitations } = await person('GET /teams/invitations')
    const { id } = first(invitations)
    await person('POST /teams/invitations/:id/accept', { params: { id } })
  }
  await invite({ email: 'crew@example.com', role: 'OBSERVER' })

  await addSpareBike(team.id, second)
  const circuits = await rider('GET /tracks/official-tracks')
  const circuit = first(circuits, ({ Circuit }) => Circuit === brno.name)
  await rider('POST /tracks/add-from-official', { body: addFor(team.id, { ...circuit }) })
  await fillTasks(team.id, crew, second)
  await fillCalendar(team.id, crew, brno)
}

/** Creates a motorcycle with its records, shared with the team. */
async function addSpareBike(teamId: string, rider: Person) {
  const { id: motorcycleId } = await rider('POST /motorcycles', {
    body: addFor(teamId, {
      bikeMake: 'Yamaha',
      bikeModel: 'YZF-R6',
      productionYear: 2019,
      odometer: 21_400,
      nickname: 'Spare bike',
    }),
  })
  await rider('POST /setups', {
    body: addFor(teamId, {
      name: 'Baseline',
      motorcycleId,
      frontCompression: 12,
      frontRebound: 10,
      frontSpring: 95,
      rearCompression: 14,
      rearRebound: 12,
      rearSpring: 100,
      sprocketFront: 15,
      sprocketRear: 46,
    }),
  })
  const tire = { make: 'Torvik', model: 'Apex GP', type: 'Slick' } as const
  for (const orientation of ['Front', 'Rear'] as const)
    await rider('POST /tires', { body: addFor(teamId, { ...tire, orientation }) })
}

async function fillTasks(teamId: string, { manager, mechanic, rider }: Crew, second: Person) {
  const add = async (task: Omit<TaskDraft, 'teamId'>) =>
    (await manager('POST /tasks', { body: { teamId, ...task } })).task
  const move = async (person: Person, id: string, steps: TaskStatus[]) => {
    for (const status of steps)
      await person('PUT /tasks/:id/status', { params: { id }, body: { status } })
  }
  const box = await add({ title: 'Book the pit box', priority: 'MEDIUM', assignedToId: rider.id })
  await add({
    title: 'Fuel for 24 hours: 180 litres',
    priority: 'LOW',
    assignedToId: second.id,
    dueDate: at(9, '15:00'),
  })
  await add({
    title: 'Transponder and licences',
    priority: 'HIGH',
    assignedToId: rider.id,
    dueDate: at(2, '17:00'),
  })
  const fairing = await add({
    title: 'Patch the cracked fairing',
    priority: 'URGENT',
    assignedToId: mechanic.id,
    description: 'Left side, below the air duct. Resin is in the trailer, box 2.',
    dueDate: at(1, '16:00'),
  })
  await move(mechanic, fairing.id, ['ACKNOWLEDGED', 'IN_PROGRESS'])
  await mechanic('POST /tasks/:id/notes', {
    params: { id: fairing.id },
    body: { content: 'First layer is on. It needs a night to harden.' },
  })
  await move(rider, box.id, ['ACKNOWLEDGED', 'IN_PROGRESS', 'COMPLETED'])
}

async function fillCalendar(teamId: string, { manager, rider }: Crew, { id: trackId }: Track) {
  type Entry = Pick<CalendarEventDraft, 'title' | 'type' | 'startDate'> &
    Partial<CalendarEventDraft>
  const add = async (entry: Entry) => {
    const once = { status: 'CONFIRMED', allDay: false, isRecurring: false } as const
    return (await manager('POST /calendar/events', { body: { teamId, ...once, ...entry } })).event
  }
  await add({
    title: 'Team call',
    type: 'MEETING',
    startDate: at(-14, '17:00'),
    endDate: at(-14, '18:00'),
    isRecurring: true,
    recurrenceRule: 'FREQ=WEEKLY',
    timeZone: 'Europe/Warsaw',
  })
  await add({
    title: 'The van leaves',
    type: 'TRAVEL',
    startDate: at(9, '04:00'),
    description: 'Meet at the workshop. Whoever is late takes the train.',
  })
  const race = await add({
    title: 'Six hours of Brno',
    type: 'RACE',
    startDate: at(10, '08:00'),
    endDate: at(10, '14:00'),
    trackId,
  })
  await rider('PUT /calendar/events/:id/participants/:userId', {
    params: { id: race.id, userId: rider.id },
    body: { status: 'ATTENDING' },
  })
}
