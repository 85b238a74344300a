import { expect, test } from 'vitest'
import { z } from 'zod'
import { serve } from '@/test/serve'
import type { Texts } from './language'
import { checked, message } from './checked'

const name: Texts = {
  en: 'Enter a name',
  pl: 'Podaj nazwę',
  de: 'Geben Sie einen Namen ein',
  es: 'Introduce un nombre',
}
const tool = z.object({
  name: z.string().min(1, message(name)),
  sizes: z.array(z.number()),
})

test('names what is wrong in each language, with the field where the text is not ours', () => {
  const texts = {
    en: 'Enter a name. sizes.1: Invalid input: expected number, received string',
    pl: expect.stringMatching(/^Podaj nazwę\. sizes\.1: Nieprawidłowe/),
    de: expect.stringMatching(/^Geben Sie einen Namen ein\. sizes\.1: Ungültige/),
    es: expect.stringMatching(/^Introduce un nombre\. sizes\.1: Entrada inválida/),
  }
  const check = () => checked(tool, { name: '', sizes: [1, '2'] })
  expect(check).toThrow(expect.objectContaining({ texts }))
})

/** Collects all messages of a schema, at any depth. */
function messagesOf(part: unknown, seen = new Set()): string[] {
  if (typeof part !== 'object' || part === null || seen.has(part)) return []
  seen.add(part)
  const { _zod: inner } = part as { _zod?: { def: { error?: (issue: object) => string } } }
  const own = inner?.def.error?.({})
  return [
    ...(own ? [own] : []),
    ...Object.values(inner?.def ?? part).flatMap((child) => messagesOf(child, seen)),
  ]
}

test('no check answers in English alone', async () => {
  const { calls } = await serve()
  const fields = import.meta.glob('../*/*Fields.ts', { eager: true })
  const messages = messagesOf([
    calls.map(({ body }) => body),
    Object.values(fields).map((file) => ({ ...(file as object) })),
  ])
  expect(messages.length).toBeGreaterThan(100)
  expect(messages.filter((text) => !text.startsWith('{'))).toEqual([])
})
