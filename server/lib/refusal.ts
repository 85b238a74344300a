import type { FastifyError, FastifyReply, FastifyRequest } from 'fastify'
import { inLanguage, type Texts } from './language'
import { sharedTexts } from './sharedTexts'

/** An error that the client gets as a 4xx reply with a message in the language of the user. */
export class Refusal extends Error {
  readonly status: number
  readonly texts: Texts
  readonly members: object

  /** `members` are added to the reply, for clients that need more than the message. */
  constructor(status: number, texts: Texts, members = {}) {
    super(texts.en)
    this.status = status
    this.texts = texts
    this.members = members
  }
}

/** The result is still being computed; the client should try again after so many seconds (`Retry-After`). */
export class NotReady extends Refusal {
  readonly seconds: number

  constructor(seconds: number) {
    super(425, sharedTexts.stillComputing)
    this.seconds = seconds
  }
}

/** The refusal for a locked database or a full disk; undefined for other errors. */
export function whyUnwritten(error: unknown) {
  const { code } = error as { code?: unknown }
  if (String(code).startsWith('SQLITE_BUSY')) return new Refusal(503, sharedTexts.busy)
  if (/^(ENOSPC|SQLITE_(FULL|IOERR_(WRITE|TRUNCATE|FSYNC|SHMSIZE)))/.test(String(code)))
    return new Refusal(507, sharedTexts.diskFull)
  return undefined
}

/** The error handler. Unexpected errors are logged, and the client gets a general message. */
export function replyToError(error: FastifyError, request: FastifyRequest, reply: FastifyReply) {
  const unwritten = whyUnwritten(error)
  const refusal = unwritten ?? asRefusal(error)
  if (!refusal || unwritten) request.log.error(error)
  if (refusal instanceof NotReady) reply.header('retry-after', refusal.seconds)
  return reply.status(refusal?.status ?? 500).send({
    ...refusal?.members,
    success: false,
    message: inLanguage(
      request.headers['accept-language'],
      refusal?.texts ?? sharedTexts.serverFailed,
    ),
  })
}

/** Translations for Fastify's own errors, by status: its messages are English only. */
const refusedByFastify: Partial<Record<number, Texts>> = {
  413: sharedTexts.bodyTooLarge,
  415: sharedTexts.unknownMediaType,
}

function asRefusal(error: FastifyError) {
  if (error instanceof Refusal) return error
  const { statusCode: status, message } = error
  if (!status || status >= 500) return undefined
  const texts = refusedByFastify[status] ?? sharedTexts.invalidRequest
  return new Refusal(status, { ...texts, en: message })
}
