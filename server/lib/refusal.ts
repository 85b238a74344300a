import type { FastifyError, FastifyReply, FastifyRequest } from 'fastify'
import { inWordsOf } from './refusalTexts'

/** Thrown wherever the server says no. Its text is written for the person who asked. */
export class Refusal extends Error {
  readonly status: number
  readonly members: object

  /** `members` stand beside the message in the reply, for calls whose client reads more than the text. */
  constructor(status: number, message: string, members = {}) {
    super(message)
    this.status = status
    this.members = members
  }
}

/** What was asked for is still being worked out: after so many seconds it may be there. */
export class NotReady extends Refusal {
  readonly seconds: number

  constructor(seconds: number) {
    super(425, 'This is still being computed')
    this.seconds = seconds
  }
}

export const isBusy = 'The server is busy. Please try again in a moment.'

/** Why SQLite could not write, where that is no fault of ours. */
export function whyUnwritten(error: unknown) {
  const { code } = error as { code?: unknown }
  if (String(code).startsWith('SQLITE_BUSY')) return new Refusal(503, isBusy)
  if (/^SQLITE_(FULL|IOERR_(WRITE|TRUNCATE|FSYNC|SHMSIZE))/.test(String(code)))
    return new Refusal(507, 'Nothing can be saved now: the disk of the server is full.')
  return undefined
}

/** The only place that writes failures; what nobody foresaw is logged and keeps its text to itself. */
export function replyToError(error: FastifyError, request: FastifyRequest, reply: FastifyReply) {
  const unwritten = whyUnwritten(error)
  const refusal = unwritten ?? asRefusal(error)
  if (!refusal || unwritten) request.log.error(error)
  if (refusal instanceof NotReady) reply.header('retry-after', refusal.seconds)
  const message = refusal?.message ?? 'Something went wrong on the server'
  return reply.status(refusal?.status ?? 500).send({
    ...refusal?.members,
    success: false,
    message: inWordsOf(request.headers['accept-language'], message),
  })
}

function asRefusal(error: FastifyError) {
  if (error instanceof Refusal) return error
  // Fastify's own: a body that is no JSON, too large, of an unknown type
  if (error.statusCode && error.statusCode < 500)
    return new Refusal(error.statusCode, error.message)
  return undefined
}
