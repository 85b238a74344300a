import { expect, test } from 'vitest'
import { rolePermissions } from '@/contract/teams'
import { sampleBody } from '@/test/sampleBody'
import { serve } from '@/test/serve'

/** More characters than anybody types, and fewer than the body of a small call may have. */
const far = 500_000

/** The ways in which a value could go on without an end. */
function endless(value: unknown): unknown[] {
  if (Array.isArray(value)) return [Array.from({ length: far / 10 }, () => value[0])]
  if (typeof value === 'object' && value) return [{ ...value, unknown: 'x'.repeat(far) }]
  if (typeof value !== 'string') return []
  const ofSecond = value.replace(/\.0+Z$/, `.${'0'.repeat(far)}Z`)
  return [ofSecond, ...['x', '0', ' x'].map((sign) => value + sign.repeat(far))]
}

/** Bodies that differ from a good one in one value that never ends, each with the name of that value. */
function* stretched(value: unknown, name: string): Generator<[string, unknown]> {
  for (const one of endless(value)) yield [name, one]
  if (typeof value !== 'object' || value === null) return
  for (const [key, inner] of Object.entries(value))
    for (const [place, one] of stretched(inner, `${name}.${key}`))
      yield [place, Array.isArray(value) ? value.with(Number(key), one) : { ...value, [key]: one }]
}

/** What no schema says of one member alone. */
const together: Record<string, object> = {
  '/tires': { status: 'Used' },
  '/teams/invite': { permissions: rolePermissions.MANAGER },
}

const { calls } = await serve()
const bodies = calls.flatMap(({ method, url, body: schema }) => {
  if (!schema) return []
  const idAt = () => crypto.randomUUID()
  const samples = [true, false].map((isOn) => ({
    ...(sampleBody(schema, { isOn, idAt }) as object), // no call takes less
    ...together[url],
  }))
  const body = samples.find((sample) => schema.safeParse(sample).success)
  return { call: `${method} ${url}`, schema, body }
})

test.each(bodies)('whatever $call takes has an end', ({ schema, body }) => {
  const lengthOf = (sent: unknown) => JSON.stringify(schema.parse(sent)).length
  expect(lengthOf(body)).toBeLessThan(far / 5)
  const endlessOnes = [...stretched(body, '')].flatMap(([name, sent]) =>
    schema.safeParse(sent).success && lengthOf(sent) > far / 5 ? name : [],
  )
  expect(endlessOnes).toEqual([])
})
