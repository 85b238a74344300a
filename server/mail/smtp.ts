import { createTransport } from 'nodemailer'
import type { Delivery } from './outbox'

const timeout = 20_000

/** Sends mails by SMTP. `url`: such as smtps://user:password@host. */
export function smtp(url: string, from: string): Delivery {
  const server = createTransport({
    url,
    connectionTimeout: timeout,
    greetingTimeout: timeout,
    socketTimeout: timeout,
  })
  return {
    keepsMails: false,
    async deliver({ recipient, subject, text }) {
      await server.sendMail({ from, to: recipient, subject, text })
    },
  }
}
