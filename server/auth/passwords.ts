import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { atMost } from '../lib/atMost'

/** What a hash costs, in scrypt's own letters. */
export type HashCost = { N: number; r: number; p: number }

/** One of the minimums that OWASP holds for equal; this one makes do with 16 MB. */
export const usualCost: HashCost = { N: 2 ** 14, r: 8, p: 5 }

const maxmem = 64 * 1024 * 1024

export type Passwords = ReturnType<typeof passwords>

/** Hashes that carry what they cost, so that old ones can be told and still be read. */
export function passwords(cost = usualCost) {
  const inTurn = atMost(2) // a paddock that signs in at once leaves room for everybody else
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
    /** `sender`: who waits for it, an account or an address. */
    async hash(password: string, sender = '') {
      const salt = randomBytes(16)
      const key = await derive(sender, password, salt, cost)
      return `${today}${salt.toString('base64url')}.${key.toString('base64url')}`
    },

    /** Takes as long without a hash, so that nobody learns from the time whether an account exists. */
    async isRight(password: string, hash: string | null | undefined, sender = '') {
      const [N, r, p, salt = '', key = ''] = (hash ?? today).split('.')
      const paid = { N: Number(N), r: Number(r), p: Number(p) }
      const derived = await derive(sender, password, Buffer.from(salt, 'base64url'), paid)
      const expected = Buffer.from(key, 'base64url')
      return expected.length === derived.length && timingSafeEqual(expected, derived)
    },

    /** Whether the hash cost something else than new ones do. */
    isOutdated: (hash: string) => !hash.startsWith(today),
  }
}
