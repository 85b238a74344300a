/*
 * Mounts an API of one open route on a bare Fastify app and checks in which status and language
 * replies, invalid bodies, refusals and unexpected errors reach the reader. The track in the url
 * selects the outcome in `notes`, and `replyToError` turns what is thrown into a reply. The end of
 * the code tests types: there the proof is that the type check passes, not that something runs.
 */
import Fastify from 'fastify'
import { expect, test } from 'vitest'
import { z } from 'zod'
import type { Envelope } from '@/contract/api'
import { bodyFiles } from './largeBody'
import { Refusal, replyToError } from './refusal'
import { router } from './router'
import { type Checks, type Handlers, ok, type Write } from './routes'
import { uploadQueue } from './uploadQueue'

const closed = {
  en: 'The track is closed',
  pl: 'Tor jest zamknięty',
  de: 'Die Strecke ist gesperrt',
  es: 'El circuito está cerrado',
}

/**
 * `mount` splits the key at the space into method and url.
 */
type NoteApi = { 'POST /notes/:track': { body: { text: string }; reply: Envelope<string> } }

const notes: Handlers<NoteApi> = {
  'POST /notes/:track': {
    open: true,
    body: z.object({ text: z.string() }),
    run({ params, body }) {
      if (params.track === 'closed') throw new Refusal(409, closed)
      // The reader must never see this text; the case `broken` expects a general sentence instead.
      if (params.track === 'broken') throw new Error('no such column: note.txt')
      return ok(`${params.track}: ${body.text}`)
    },
  },
}

/**
 * For an open route `answer` calls the handler directly, and without a token `identify` is not
 * asked. Only `limit` is called here; the rest satisfies the type.
 */
const noGate = {
  access: { ownerFor: () => ({ id: '' }), grantOf: () => undefined },
  limit: () => {},
  identify: async () => undefined,
  csrfToken: () => '',
  created: {
    // Runs the creation at once and stores nothing for repetitions.
    once: (_create: unknown, run: (write: Write<unknown>) => unknown) =>
      run(async (part) => part()),
    forgetDeleted: () => {},
  },
  inTurn: uploadQueue(),
  inFile: bodyFiles(':memory:'),
  untilWritable: async () => {},
  isEncrypted: false,
}

test.each([
  ['brno', { text: 'wet' }, 200, 'brno: wet'],
  ['brno', { text: 5 }, 400, expect.stringContaining('text: Invalid')],
  ['closed', { text: 'wet' }, 409, 'The track is closed'],
  ['broken', { text: 'wet' }, 500, 'Something went wrong on the server'],
])('a note on %s, %o, is answered with %i', async (track, payload, status, text) => {
  const app = Fastify().setErrorHandler(replyToError)
  router(app, noGate).mount(notes)
  const reply = await app.inject({ method: 'POST', url: `/notes/${track}`, payload })
  const { success, data, message } = reply.json<Envelope<string>>()
  // A success carries `data` and a refusal `message`, so one column of the table serves both.
  expect([reply.statusCode, success, data ?? message]).toEqual([status, status === 200, text])
})

// Only the first language counts: `fr-FR,de` gets English, not German. The last body is broken
// JSON, which fails before the handler runs.
test.each([
  ['de-DE,de;q=0.9,en', '/notes/closed', '{"text":"wet"}', 'Die Strecke ist gesperrt'],
  ['fr-FR,de', '/notes/closed', '{"text":"wet"}', 'The track is closed'],
  ['pl', '/notes/broken', '{"text":"wet"}', 'Coś poszło nie tak na serwerze'],
  ['es', '/notes/brno', '{"text":', 'No se entiende la solicitud'],
])('a reader of %s is refused in his language at %s', async (locale, url, payload, text) => {
  const app = Fastify().setErrorHandler(replyToError)
  router(app, noGate).mount(notes)
  const headers = { 'accept-language': locale, 'content-type': 'application/json' }
  const reply = await app.inject({ method: 'POST', url, payload, headers })
  expect(reply.json<Envelope<string>>().message).toBe(text)
})

test('an unchecked body and a wrong reply do not compile', () => {
  const { body, run } = notes['POST /notes/:track']
  // @ts-expect-error the schema is missing
  const unchecked: Handlers<NoteApi> = { 'POST /notes/:track': { open: true, run } }
  // @ts-expect-error the contract promises a text
  const wrong: Handlers<NoteApi> = { 'POST /notes/:track': { open: true, body, run: () => ok(5) } }
  // Uses both constants, which exist only for the type check.
  expect([unchecked, wrong]).toHaveLength(2)
})

// a schema without a member would drop it silently, so neither of these may compile
type Sheet = { name: string; wheels?: { sizes?: string[]; pressure?: number }[] }
/**
 * Lacks `pressure`, which must be noticed although both the list and the member are optional.
 */
const wheels = z.array(z.object({ sizes: z.array(z.string()).optional() })).optional()
// @ts-expect-error `wheels` is missing
z.object({ name: z.string() }) satisfies Checks<Sheet>
// @ts-expect-error `pressure` is missing, in a list that may be left out
z.object({ name: z.string(), wheels }) satisfies Checks<Sheet>
