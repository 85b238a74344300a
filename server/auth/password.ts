/*
 * Hashes passwords with scrypt and checks them against a stored string of salt and key.
 */
import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'

/**
 * These settings need about 128 · N · r bytes, here 32 MiB. That is Node's default ceiling, so
 * `maxmem` is raised. Stored hashes do not record the cost: changing N, r or p makes them all
 * fail.
 */
const cost = { N: 2 ** 15, r: 8, p: 1, maxmem: 64 * 1024 * 1024 }

const derive = (password: string, salt: Buffer) =>
  new Promise<Buffer>((resolve, reject) =>
    scrypt(password.normalize(), salt, 32, cost, (error, key) =>
      error ? reject(error) : resolve(key),
    ),
  )

export async function hashPassword(password: string) {
  const salt = randomBytes(16)
  return `${salt.toString('base64url')}.${(await derive(password, salt)).toString('base64url')}`
}

/** Takes as long without a hash, so that nobody learns from the time whether an account exists. */
export async function isPassword(password: string, hash: string | null | undefined) {
  const [salt = '', key = ''] = (hash ?? '').split('.')
  const derived = await derive(password, Buffer.from(salt, 'base64url'))
  const expected = Buffer.from(key, 'base64url')
  // `timingSafeEqual` throws on unequal lengths. A missing hash gives 0 bytes against 32, so the
  // result is false.
  return expected.length === derived.length && timingSafeEqual(expected, derived)
}
