const keys = new WeakMap<object, string>()

/** Random, also on a page that came over plain http, where `crypto.randomUUID` is missing. */
export const newKey = () =>
  [...crypto.getRandomValues(new Uint32Array(4))].map((part) => part.toString(36)).join('')

/** An id like those that the server makes. */
export function newId() {
  const bytes = crypto.getRandomValues(new Uint8Array(16))
  bytes[6] = (bytes[6]! & 0x0f) | 0x40 // version 4
  bytes[8] = (bytes[8]! & 0x3f) | 0x80
  const digits = [...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join('')
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-')
}

/**
 * Marks what a form is about to create. Sent again with the same key, after a lost reply or a second
 * press, it counts once: the server gives its first answer again.
 */
export function countOnce<Body extends object>(body: Body, key: string) {
  keys.set(body, key)
  return body
}

export const keyOf = (body: unknown) =>
  typeof body === 'object' && body ? keys.get(body) : undefined

/** For a draft that travels in another form, as it does with a file. */
export function withKeyOf<Body extends object>(draft: object, body: Body) {
  const key = keys.get(draft)
  return key ? countOnce(body, key) : body
}
