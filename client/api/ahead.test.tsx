import { expect, test } from 'vitest'
import { intercept } from '@/test/intercept'
import { askAhead } from './ahead'
import { apiClient } from './apiClient'

test.each([new Response('<html>'), Response.json({}, { status: 401 })])(
  'a page of the hotel or a refusal is no answer: the screen asks itself',
  async (failure) => {
    const replies = [failure, Response.json({ id: 'setup' })]
    intercept(() => replies.shift())
    await askAhead('/setups')
    expect(await apiClient({ method: 'GET', path: '/setups' })).toMatchObject({
      status: 200,
      data: { id: 'setup' },
    })
  },
)

test('what was asked for ahead is read once, by the same asker, and not after a write', async () => {
  let sent = 0
  intercept(() => Response.json({ sent: ++sent }))
  const read = (rider?: string) => apiClient({ method: 'GET', path: '/setups', rider })
  const answers = async (...requests: (() => Promise<unknown>)[]) => {
    for (const request of requests) await request()
    return sent
  }
  const ask = () => askAhead('/setups')
  expect(await answers(ask, read)).toBe(1)
  expect(await answers(read)).toBe(2)
  expect(await answers(ask, () => read('rider-2'))).toBe(4)
  expect(await answers(() => apiClient({ method: 'DELETE', path: '/setups/1' }), read)).toBe(6)
  // what another answer names is asked for late on a slow line
  expect(await answers(ask, read)).toBe(7)
})
