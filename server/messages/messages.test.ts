/*
 * Tests conversations and messages through the HTTP interface of a served app, from opening and
 * reading to deletion, ended sharing and closed accounts. Most tests start with `talk`, which
 * joins a rider and a mechanic, lets them share and opens their conversation. They then act as one
 * person and check what the other one sees, often through `listOf`. State builds up within a test,
 * so the order of its steps matters.
 */
import { expect, test } from 'vitest'
import type { Conversation, Message } from '@/contract/messages'
import { share } from '@/test/garage'
import { askCoach } from '@/test/season'
import { join, type Person, serve } from '@/test/serve'

/** A rider and her mechanic, with their conversation. */
async function talk() {
  const app = await serve()
  const rider = await join(app, 'RIDER', { name: 'Mira Lang' })
  const mechanic = await join(app, 'MECHANIC', { name: 'Jan Kowal' })
  const sharingPermissionId = share(rider, mechanic, {}, [])
  const open = async (person: Person) =>
    (await person.post('/conversations', { sharingPermissionId })).body.conversation as Conversation
  // The rider opens the conversation first, so a later `open` by the mechanic has to find this
  // one. `say` takes further fields of the body, such as `replyToId`, in `more`.
  const { id } = await open(rider)
  const say = async (person: Person, content: string, more = {}) =>
    (await person.post('/messages', { conversationId: id, content, ...more })).body
      .message as Message
  return { app, rider, mechanic, id, open, say }
}

const listOf = async (person: Person, which = '') =>
  (await person.get(`/conversations${which}`)).body.conversations as Conversation[]

test('two people have one conversation, which each of them puts aside and reads for himself', async () => {
  const { app, rider, mechanic, id, open, say } = await talk()
  expect((await open(mechanic)).id).toBe(id)
  await say(rider, 'Front tucks in turn 9')
  const { id: last } = await say(rider, 'Any idea?')
  expect(await listOf(mechanic)).toMatchObject([
    { lastMessagePreview: 'Any idea?', unreadCount: 2, isArchived: false },
  ])
  // Reading up to the second message covers the first as well, so the total falls from 2 to 0.
  await mechanic.post(`/conversations/${id}/read`, { lastMessageId: last })
  expect((await mechanic.get('/messages/unread-count')).body.count).toBe(0)

  await mechanic.post(`/conversations/${id}/archive`)
  // The archive mark belongs to the membership: the conversation leaves the mechanic's list and
  // stays in the rider's.
  expect([await listOf(mechanic), await listOf(rider)]).toMatchObject([[], [{ id }]])
  await say(rider, 'Hello?') // unarchives it for the mechanic
  // Unarchiving keeps the reading position, so just the new message counts as unread and not all
  // three.
  expect(await listOf(mechanic)).toMatchObject([{ id, unreadCount: 1 }])

  const stranger = await join(app)
  expect((await stranger.get(`/messages/conversation/${id}`)).status).toBe(404)
  expect((await stranger.post('/messages', { conversationId: id, content: 'Hi' })).status).toBe(404)
})

test('a mechanic who has chosen a rider still writes and reads as himself', async () => {
  const { rider, mechanic, id } = await talk()
  // The header selects the rider's data elsewhere, but the sender must still come from the
  // signed-in user.
  const chosen = { 'x-on-behalf-of-rider': rider.id }
  const said = { conversationId: id, content: 'One click softer' }
  const { body } = await mechanic.post('/messages', said, chosen)
  expect(body.message.sender.name).toBe('Jan Kowal')
  await rider.put('/race-ready/profile', {
    raceType: 'sprint',
    equipment: ['gym'],
    trainingDaysPerWeek: 3,
    sessionDurationMinutes: 60,
    excludedExercises: [],
    permanentNotes: 'knee hurts',
  })
  // With the header set, the rider's note about her knee must still not reach the mechanic.
  expect((await mechanic.get('/race-ready/profile', chosen)).body.data.permanentNotes).toBe(null)
})

test('what is deleted is gone wherever it stood', async () => {
  const { rider, mechanic, id, say } = await talk()
  const first = await say(rider, 'The code of the box is 4711')
  await say(mechanic, 'Thanks', { replyToId: first.id })
  const secret = await say(rider, '4711, I mean')
  // The mechanic is a member and can read this message, but deleting needs its sender.
  expect((await mechanic.delete(`/messages/${secret.id}`)).status).toBe(404)
  for (const message of [first, secret]) await rider.delete(`/messages/${message.id}`)
  const { messages } = (await mechanic.get(`/messages/conversation/${id}`)).body
  expect(messages).toMatchObject([
    { isDeleted: true },
    { content: 'Thanks', replyTo: { isDeleted: true, content: '' } },
    { isDeleted: true },
  ])
  // Searches the whole answer as text, so a remainder in any field, be it a quote or a preview,
  // makes the test fail.
  expect(JSON.stringify([messages, await listOf(mechanic)])).not.toContain('4711')
  // The first and the third message are deleted, so the preview goes back to the second, the
  // newest one left.
  expect(await listOf(mechanic)).toMatchObject([{ lastMessagePreview: 'Thanks' }])
  expect((await rider.put(`/messages/${first.id}`, { content: 'Back' })).status).toBe(409)
})

test('whoever shares no more reads on and writes no more, and brings nothing out of the archive', async () => {
  const { app, rider, mechanic, id, say } = await talk()
  const { id: said } = await say(mechanic, 'See you at Brno')
  // Archived while both still share, so that the empty list further down proves that the refused
  // message didn't unarchive it.
  await rider.post(`/conversations/${id}/archive`)
  const [permission] = (await rider.get('/sharing/permissions/rider')).body.permissions
  expect((await rider.delete(`/sharing/permissions/${permission.id}`)).status).toBe(200)

  const draft = { conversationId: id, content: 'Pay me' }
  const refused = { status: 403, body: { message: /no longer share/ } }
  expect(await mechanic.post('/messages', draft)).toMatchObject(refused)
  expect(await mechanic.put(`/messages/${said}`, { content: 'Pay me' })).toMatchObject(refused)
  expect(await listOf(rider)).toEqual([])
  expect(await listOf(mechanic)).toMatchObject([{ mayWrite: false }])
  const { messages } = (await mechanic.get(`/messages/conversation/${id}`)).body
  expect(messages).toMatchObject([{ content: 'See you at Brno' }])
  // Deleting one's own message needs no sharing, unlike posting and editing, which have just been
  // refused.
  expect((await mechanic.delete(`/messages/${said}`)).status).toBe(200)

  share(rider, mechanic, {}, [])
  // `mayWrite` is worked out from the grants at each read, so a new grant opens the old
  // conversation again without any call to open it.
  expect(await listOf(mechanic)).toMatchObject([{ mayWrite: true }])
  expect((await mechanic.post('/messages', draft)).status).toBe(200)
  await app.close()
})

test('pages follow the order of writing, also within one moment', async () => {
  const { rider, id, say } = await talk()
  // Messages sent this quickly can have the same `createdAt`; paging has to follow their number
  // instead.
  for (let number = 1; number <= 120; number++) await say(rider, `Lap ${number}`)
  const page = async (query: string): Promise<Message[]> =>
    (await rider.get(`/messages/conversation/${id}?${query}`)).body.messages
  // The limit of 500 is cut to 50, which gives laps 71 to 120. The next page ends before lap 71
  // and holds 21 to 70, and the last one holds the remaining 20.
  const newest = await page('limit=500')
  const older = await page(`limit=50&before=${newest[0]!.id}`)
  const oldest = await page(`limit=50&before=${older[0]!.id}`)
  expect([...oldest, ...older, ...newest].map(({ content }) => content)).toEqual(
    Array.from({ length: 120 }, (_, index) => `Lap ${index + 1}`),
  )
  expect(newest).toHaveLength(50)
})

test('who leaves takes his name along; with the last one the conversation goes', async () => {
  const { app, rider, mechanic, say } = await talk()
  await say(mechanic, 'See you at Brno')
  const leave = (person: Person) =>
    person.delete('/auth/account', { password: 'Paddock1', confirmation: 'DELETE MY ACCOUNT' })
  expect((await leave(mechanic)).status).toBe(200)
  const [conversation] = await listOf(rider)
  // A deleted member has an empty id, so he is found as the one who isn't the rider. His role is
  // derived from hers.
  expect(conversation!.participants.find(({ user }) => user.id !== rider.id)!.user).toMatchObject({
    name: 'Deleted user',
    role: 'MECHANIC',
  })
  expect(conversation!.lastMessagePreview).toBe('See you at Brno')
  expect((await leave(rider)).status).toBe(200)
  // Looks into the table directly, because no member is left who could ask for the messages.
  expect(app.database.prepare('SELECT * FROM message').all()).toEqual([])
})

test.each([
  ['nothing but blanks', { content: ' \n ' }, 'Write a message first'],
  ['a book', { content: 'x'.repeat(10_001) }, 'The message is too long'],
  [
    'an answer to nothing',
    { content: 'Yes', replyToId: 'x' },
    'The message you answer is not in this conversation',
  ],
])('refuses %s', async (_, sent, message) => {
  const { rider, id } = await talk()
  // The first two cases fail the check of the body. The third passes it and is refused by the
  // store, which finds no such message in the conversation.
  const { status, body } = await rider.post('/messages', { conversationId: id, ...sent })
  expect({ status, message: body.message }).toEqual({ status: 400, message })
})

test('the coach is asked no more often by messages than by his form', async () => {
  const rider = await join(await serve())
  // The form opens the conversation with the coach, which is then the first in the rider's list.
  await askCoach(rider, { category: 'progress', questionTemplate: 'lap_time_progress' })
  const [conversation] = await listOf(rider)
  const message = { conversationId: conversation!.id, content: 'And now?' }
  const ask = async () => (await rider.post('/messages', message)).status
  // Thirty messages pass, as many as `questionsPerMinute` allows, and the next one gets 429. The
  // question asked by form doesn't take one of these thirty places.
  for (let time = 0; time < 30; time++) expect(await ask()).toBe(200)
  expect(await ask()).toBe(429)
})
