/*
 * Sends requests for tasks, notes and attachments to the app as a manager, a mechanic and a rider.
 * Before each test a team is set up and the manager gives the mechanic an urgent task, so each
 * test starts with one pending task. `path` holds its address, which the helpers `step` and
 * `upload` use.
 */
import { beforeEach, expect, test } from 'vitest'
import { join, type Person, serve } from '@/test/serve'
import { smallTeam } from '@/test/team'

let team: Awaited<ReturnType<typeof smallTeam>>
let path: string
beforeEach(async () => {
  team = await smallTeam(await serve())
  const { manager, mechanic, teamId } = team
  // The blanks around the title are deliberate: the first test expects them to be trimmed.
  const job = {
    teamId,
    title: ' Patch the fairing ',
    priority: 'URGENT',
    assignedToId: mechanic.id,
  }
  const { task } = (await manager.post('/tasks', job)).body
  path = `/tasks/${task.id}`
})

const step = (person: Person, status: string, more = {}) =>
  person.put(`${path}/status`, { status, ...more })

test('a task goes its way, and reopened it forgets how it ended', async () => {
  const { manager, mechanic, rider } = team
  // The rider is neither assignee, creator nor manager here. `objectionTo` covers roles as well as
  // statuses, so he gets a 409 and not a 403.
  expect((await step(rider, 'ACKNOWLEDGED')).status).toBe(409)
  expect((await step(mechanic, 'ACKNOWLEDGED')).status).toBe(200)
  expect((await step(mechanic, 'ACKNOWLEDGED')).body.message).toMatch(/already/)
  // After trimming, 5 characters are left where 10 are needed, so the schema refuses the body and
  // the task stays acknowledged.
  expect((await step(mechanic, 'REJECTED', { rejectionReason: '  short  ' })).status).toBe(400)
  const rejected = await step(mechanic, 'REJECTED', { rejectionReason: 'No resin left here' })
  expect(rejected.body.task).toMatchObject({
    title: 'Patch the fairing',
    status: 'REJECTED',
    rejectionReason: 'No resin left here',
    assignedTo: { id: mechanic.id },
  })
  const { task } = (await step(manager, 'PENDING')).body
  // Cleared stamps are null in the database, and `toTask` leaves out nulls, so the members must be
  // absent.
  expect(task).not.toHaveProperty('rejectedAt')
  expect(task).not.toHaveProperty('rejectionReason')
  const { events } = (await rider.get(`${path}/events`)).body
  // Six steps were tried and three refused; only the three that succeeded left an event. The
  // reason stays in the history although the reopened task has lost it.
  expect(events.map(({ metadata }: { metadata: object }) => metadata)).toEqual([
    { newValue: 'ACKNOWLEDGED' },
    { newValue: 'REJECTED', reason: 'No resin left here' },
    { newValue: 'PENDING' },
  ])
})

test('tasks are given by those who may, to members, for days to come', async () => {
  const { app, manager, mechanic, rider, teamId } = team
  const job = { teamId, title: 'Fuel', priority: 'LOW', assignedToId: rider.id }
  expect((await rider.post('/tasks', job)).status).toBe(403)
  const stranger = await join(app)
  // The stranger has an account but is not in this team, so `assignable` refuses him. The mechanic
  // himself may create tasks, as the last request of this block shows.
  expect((await mechanic.post('/tasks', { ...job, assignedToId: stranger.id })).status).toBe(400)
  const past = { ...job, dueDate: '2020-01-01T00:00:00.000Z' }
  expect((await mechanic.post('/tasks', past)).body.message).toBe('Due date must be in the future')
  expect((await mechanic.post('/tasks', job)).status).toBe(200)

  const list = async (query: string) =>
    (await rider.get(`/teams/${teamId}/tasks${query}`)).body.tasks.length
  // The task from `beforeEach` and the one just accepted make 2; the three refused ones were not
  // stored.
  expect(await list('')).toBe(2)
  expect(await list(`?assignedToId=${rider.id}`)).toBe(1)
  // Both conditions must hold: the urgent task exists but is still pending.
  expect(await list('?priority=URGENT&status=COMPLETED')).toBe(0)
  // The task is the mechanic's at this point and was created by the manager, so the rider may not
  // take it over himself.
  expect((await rider.put(`${path}/reassign`, { assignedToId: rider.id })).status).toBe(403)
  expect((await manager.put(`${path}/reassign`, { assignedToId: rider.id })).status).toBe(200)
})

test('notes are their author’s, and stay when his account goes', async () => {
  const { manager, mechanic, rider } = team
  const { note } = (await rider.post(`${path}/notes`, { content: ' Crack on the left ' })).body
  // The mechanic can see the task, so this is a 403 for somebody else's note and not a 404.
  expect((await mechanic.put(`${path}/notes/${note.id}`, { content: 'x' })).status).toBe(403)
  await rider.put(`${path}/notes/${note.id}`, { content: 'Crack on the right' })
  await rider.delete('/auth/account', { password: 'Paddock1' })
  // Removes the user's row outright, whatever the route has left of it, so the note must survive
  // without its author.
  team.app.database.prepare('DELETE FROM user WHERE id = ?').run(rider.id)
  expect((await manager.get(`${path}/notes`)).body.notes).toMatchObject([
    { content: 'Crack on the right', isEdited: true, author: { name: 'Deleted user' } },
  ])
})

/** Sends a multipart form like a browser. */
async function upload(person: Person, name: string, bytes: Buffer) {
  const form = new FormData()
  form.append('file', new Blob([new Uint8Array(bytes)]), name)
  // This request is never sent. It only encodes the form, so that the boundary in the content type
  // matches the one in the body.
  const request = new Request('http://x', { method: 'POST', body: form })
  return team.app.inject({
    method: 'POST',
    url: `/api${path}/attachments`,
    headers: { ...person.headers, 'content-type': request.headers.get('content-type')! },
    payload: Buffer.from(await request.arrayBuffer()),
  })
}

test('a file of the full size comes back byte for byte, and is never shown as a page', async () => {
  const { manager, mechanic, rider } = team
  // 10 MiB, or 10,485,760 bytes, is the largest size accepted: the same content with one more byte
  // gets a 413.
  const bytes = Buffer.alloc(10 * 1024 * 1024, 7)
  // Overwrites the first five bytes, so the content counts as a PDF and the length stays the same.
  bytes.write('%PDF-')
  expect(
    (await upload(mechanic, 'plan.pdf', Buffer.concat([bytes, bytes.subarray(0, 1)]))).statusCode,
  ).toBe(413)
  // The name promises an image, but the bytes decide, and `png` is not among the endings accepted
  // for text.
  expect((await upload(mechanic, 'fairing.png', Buffer.from('<html>'))).statusCode).toBe(400)
  const { attachment } = (await upload(mechanic, 'Plän B.pdf', bytes)).json()
  expect(attachment).toMatchObject({ originalName: 'Plän B.pdf', fileSize: bytes.length })

  const url = `${path}/attachments/${attachment.id}`
  const { rawPayload, headers } = await team.app.inject({
    url: `/api${url}/download`,
    headers: rider.headers,
  })
  // `rawPayload` holds the bytes as sent; `payload` would be decoded to a string and could not be
  // compared byte for byte.
  expect(rawPayload.equals(bytes)).toBe(true)
  // These headers make a browser save the file instead of opening it, and keep it from guessing
  // another type.
  expect(headers).toMatchObject({
    'content-type': 'application/pdf',
    'x-content-type-options': 'nosniff',
    'content-disposition': /^attachment/,
  })
  // The mechanic uploaded the file: another member may not delete it, but a manager may.
  expect((await rider.delete(url)).status).toBe(403)
  expect((await manager.delete(url)).status).toBe(200)
})
