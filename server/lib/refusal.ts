import type { FastifyError, FastifyReply, FastifyRequest } from 'fastify'
import { inLanguage, type Texts } from './language'
import { sharedTexts } from './sharedTexts'

/** Thrown wherever the server says no. Who asked reads it in his language, the log has it in English. */
export class Refusal extends Error {
  readonly status: number
  readonly texts: Texts
  readonly members: object

  /** `members` stand beside the message in the reply, for calls whose client reads more than the text. */
  constructor(status: number, texts: Texts, members = {}) {
    super(texts.en)
    this.status = status
    this.texts = texts
    this.members = members
  }
}

/** What was asked for is still being worked out: after so many seconds it may be there. */
export class NotReady extends Refusal {
  readonly seconds: number

  constructor(seconds: number) {
    super(425, sharedTexts.stillComputing)
    this.seconds = seconds
  }
}

/** Why nothing could be written, where that is no fault of ours. */
export function whyUnwritten(error: unknown) {
  const { code } = error as { code?: unknown }
  if (String(code).startsWith('SQLITE_BUSY')) return new Refusal(503, sharedTexts.busy)
  if (/^(ENOSPC|SQLITE_(FULL|IOERR_(WRITE|TRUNCATE|FSYNC|SHMSIZE)))/.test(String(code)))
    return new Refusal(507, sharedTexts.diskFull)
  return undefined
}

/** The only place that writes failures; what nobody foresaw is logged and keeps its text to itself. */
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

/** What Fastify itself refuses, by status: it gives its reasons in English alone. */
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
