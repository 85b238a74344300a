import { createHash, randomBytes, randomInt } from 'node:crypto'

/** A random token that needs no escaping in a URL. */
export const newToken = () => randomBytes(32).toString('base64url')

/** Hash of a random token. A fast hash is enough here; passwords need a slow one (`passwords.ts`). */
export const hashOf = (token: string) => createHash('sha256').update(token).digest('base64url')

/** Without characters that look alike, such as l, 1, o and 0. */
const signs = 'abcdefghijkmnpqrstuvwxyz23456789'

/** Sixteen characters in groups of four, to write down. */
export function newRecoveryCode() {
  const group = () => Array.from({ length: 4 }, () => signs[randomInt(signs.length)]).join('')
  return [group(), group(), group(), group()].join('-')
}

/** Ignores capitals, spaces and dashes. */
export const hashOfRecoveryCode = (code: string) =>
  hashOf(code.toLowerCase().replace(/[^a-z0-9]/g, ''))
