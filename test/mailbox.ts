import type { FastifyInstance } from 'fastify'

/** The one-time token in the latest mail to an address. Needs an outbox that keeps its mails. */
export function mailedToken(app: FastifyInstance, recipient: string) {
  const text = app.database
    .prepare<[string], string>(
      'SELECT text FROM outboxMail WHERE recipient = ? ORDER BY rowid DESC LIMIT 1',
    )
    .pluck()
    .get(recipient)
  return /https?:\S+\/([\w-]+)/.exec(text ?? '')?.[1] ?? ''
}
