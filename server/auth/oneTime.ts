import { createHash, randomBytes, randomInt } from 'node:crypto'

/** Letters, digits, - and _, so that it goes through an address unchanged. */
export const newToken = () => randomBytes(32).toString('base64url')

/** Enough for what was drawn by lot; passwords, which people make up, need a slow one. */
export const hashOf = (token: string) => createHash('sha256').update(token).digest('base64url')

/** Without letters and digits that look alike. */
const signs = 'abcdefghijkmnpqrstuvwxyz23456789'

/** Sixteen signs to write down on paper, in groups of four. */
export function newRecoveryCode() {
  const group = () => Array.from({ length: 4 }, () => signs[randomInt(signs.length)]).join('')
  return [group(), group(), group(), group()].join('-')
}

/** However it was typed. */
export const hashOfRecoveryCode = (code: string) =>
  hashOf(code.toLowerCase().replace(/[^a-z0-9]/g, ''))
