/*
 * Sends requests to a server started afresh in each test and checks what comes back: which files
 * are accepted, how broken forms are refused, what a change keeps, who sees a document and how
 * much one account may store. `join` supplies the user who sends the requests, and several results
 * are confirmed by reading the data again.
 */
import { expect, test } from 'vitest'
import { documentForm, png } from '@/test/documentForm'
import { join, serve } from '@/test/serve'

/**
 * 3 × 1024 × 1024 bytes, the largest file that is still accepted.
 */
const limit = 3_145_728
const pdf = new TextEncoder().encode('%PDF-1.7\n')
/**
 * The PDF signature at the front makes the file pass as a PDF; the rest stays zero, so only the
 * size varies.
 */
const sized = (bytes: number) => {
  const file = new Uint8Array(bytes)
  file.set(pdf)
  return file
}

test.each([
  ['a picture', png, 200, 'image/png'],
  ['a PDF that claims to be a picture', pdf, 200, 'application/pdf'],
  ['a photograph', Uint8Array.of(0xff, 0xd8, 0xff, 0xe0), 200, 'image/jpeg'],
  ['a page that claims to be a picture', new TextEncoder().encode('<html>'), 400, undefined],
  ['an empty file', new Uint8Array(), 400, undefined],
  ['the largest file', sized(limit), 200, 'application/pdf'],
  ['one byte more', sized(limit + 1), 413, undefined],
])('judges %s by its bytes', async (_, file, status, mediaType) => {
  const rider = await join(await serve())
  const reply = await rider.post('/documents', documentForm({}, file))
  expect([reply.status, reply.body.success]).toEqual([status, status === 200])
  // A refused file must leave nothing behind, so the list is empty then.
  const listed = (await rider.get('/documents')).body.data
  expect(listed).toEqual(status === 200 ? [reply.body.data] : [])
  if (!mediaType) return
  const { imageData } = (await rider.get(`/documents/${reply.body.data.id}`)).body.data
  const content = Buffer.from(file).toString('base64')
  // Comparing to a boolean keeps a failure from printing megabytes of base64.
  expect(imageData === `data:${mediaType};base64,${content}`).toBe(true)
})

// The first payload stops inside a part, with no closing boundary; the second comes with a content
// type that names no boundary. Both must give 400 rather than a server error.
test.each([
  ['breaks off', 'boundary=x', '--x\r\ncontent-disposition: form-data; name="title"\r\n\r\nLice'],
  ['is none', '', 'Licence'],
])('a form that %s is refused, not taken for a fault of ours', async (_, boundary, payload) => {
  const { app, headers } = await join(await serve())
  const type = { 'content-type': `multipart/form-data; ${boundary}` }
  const sent = { ...headers, ...type }
  const reply = await app.inject({ method: 'POST', url: '/api/documents', headers: sent, payload })
  expect([reply.statusCode, reply.json().message]).toEqual([
    400,
    'The form did not arrive whole. Please send it again.',
  ])
})

test('a change keeps what it leaves out, and the type in any case', async () => {
  const rider = await join(await serve())
  const { data } = (await rider.post('/documents', documentForm({ notes: ' Until May ' }))).body
  expect(data).toMatchObject({ title: 'Racing licence', type: 'LICENSE', notes: 'Until May' })
  const path = `/documents/${data.id}`

  await rider.put(path, { title: 'Licence 2027', type: 'INSURANCE' })
  const changed = (await rider.get(path)).body.data
  const { notes } = data
  expect(changed).toMatchObject({ title: 'Licence 2027', type: 'LICENSE', notes })
  expect(changed.imageData).toContain('image/png')
  // Null clears the notes, and a document without notes has no `notes` member at all.
  expect((await rider.put(path, { notes: null })).body.data).not.toHaveProperty('notes')

  await rider.put(path, documentForm({ notes: 'New' }, pdf))
  expect((await rider.get(path)).body.data).toMatchObject({
    notes: 'New',
    imageData: expect.stringContaining('application/pdf'),
  })
  expect((await rider.put(path, { title: ' ' })).status).toBe(400)
})

test('papers are for their owner alone, whoever a mechanic works for', async () => {
  const app = await serve()
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const { id } = (await rider.post('/documents', documentForm())).body.data
  const chosen = { 'x-on-behalf-of-rider': rider.id }
  expect((await mechanic.get('/documents', chosen)).body.data).toEqual([])
  expect((await mechanic.get(`/documents/${id}`, chosen)).status).toBe(404)
  // This upload succeeds but lands among the mechanic's own documents, so the rider still has just
  // one below.
  expect((await mechanic.post('/documents', documentForm(), chosen)).status).toBe(200)
  expect((await mechanic.delete(`/documents/${id}`, undefined, chosen)).status).toBe(404)
  expect((await rider.get('/documents')).body.data).toHaveLength(1)
  expect((await rider.delete(`/documents/${id}`)).body.success).toBe(true)
  expect((await rider.get('/documents')).body.data).toEqual([])
})

test('the files of one account have a limit; a new file takes the place of the old', async () => {
  const rider = await join(await serve({ env: { DOCUMENTS_MB: '4' } }))
  const { id } = (await rider.post('/documents', documentForm({}, sized(limit)))).body.data
  // 3 MB are taken, and 3 more would make 6, over the quota of 4.
  const full = await rider.post('/documents', documentForm({}, sized(limit)))
  expect([full.status, full.body.message]).toEqual([413, expect.stringContaining('4 MB')])
  // The old file does not count when it is replaced: 0 + 3 MB fits into 4.
  expect((await rider.put(`/documents/${id}`, documentForm({}, sized(limit)))).status).toBe(200)
})
