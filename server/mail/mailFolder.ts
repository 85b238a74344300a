import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Delivery } from './outbox'

/** Used without a mail server: writes each mail to a file, and its link to the console. */
export function mailFolder(folder: string): Delivery {
  mkdirSync(folder, { recursive: true, mode: 0o700 })
  return {
    keepsMails: true,
    async deliver({ id, recipient, subject, text }) {
      const content = `To: ${recipient}\nSubject: ${subject}\n\n${text}\n`
      writeFileSync(join(folder, `${id}.txt`), content, { mode: 0o600 })
      console.log(`Mail to ${recipient}: ${subject}\n  ${/https?:\S+/.exec(text)?.[0] ?? ''}`)
    },
    keepOnly(ids) {
      for (const file of readdirSync(folder)) {
        const id = /^([\da-f-]{36})\.txt$/.exec(file)?.[1]
        if (id && !ids.includes(id)) rmSync(join(folder, file))
      }
    },
  }
}

/** For databases in memory (tests): mails stay in the `outboxMail` table. */
export const noDelivery: Delivery = { keepsMails: true, deliver: async () => {} }
