import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { concurrencyLimit } from '../lib/concurrencyLimit'

/** The cost parameters of scrypt. */
export type HashCost = { N: number; r: number; p: number }

/** One of the settings that OWASP recommends; this one needs only 16 MB of memory. */
export const usualCost: HashCost = { N: 2 ** 14, r: 8, p: 5 }

const maxmem = 64 * 1024 * 1024

export type Passwords = ReturnType<typeof passwords>

/** Hashes passwords with scrypt. Each hash contains its cost parameters, so that they can be raised later. */
export function passwords(cost = usualCost) {
  const inTurn = concurrencyLimit(2) // leaves CPU time for other requests when many sign in at once
  const today = `${cost.N}.${cost.r}.${cost.p}.`

  const derive = (sender: string, password: string, salt: Buffer, { N, r, p }: HashCost) =>
    inTurn(
      sender,
      () =>
        new Promise<Buffer>((resolve, reject) =>
          scrypt(password.normalize(), salt, 32, { N, r, p, maxmem }, (error, key) =>
            error ? reject(error) : resolve(key),
          ),
        ),
    )

  return {
    /** `sender`: an account or IP address; senders take turns. */
    async hash(password: string, sender = '') {
      const salt = randomBytes(16)
      const key = await derive(sender, password, salt, cost)
      return `${today}${salt.toString('base64url')}.${key.toString('base64url')}`
    },

    /** Without a hash it takes as long, so that the response time does not reveal which accounts exist. */
    async isRight(password: string, hash: string | null | undefined, sender = '') {
      const [N, r, p, salt = '', key = ''] = (hash ?? today).split('.')
      const paid = { N: Number(N), r: Number(r), p: Number(p) }
      const derived = await derive(sender, password, Buffer.from(salt, 'base64url'), paid)
      const expected = Buffer.from(key, 'base64url')
      return expected.length === derived.length && timingSafeEqual(expected, derived)
    },

    /** Whether the hash was made with other cost parameters than new ones. */
    isOutdated: (hash: string) => !hash.startsWith(today),
  }
}
