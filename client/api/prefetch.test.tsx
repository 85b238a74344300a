/*
 * Checks that a reply fetched ahead stands in for one later read with the same path and headers,
 * and that a failed one is thrown away. Order matters: the DELETE in the second test ends
 * prefetching for the whole module, so the test that still needs it runs first.
 */
import { expect, test } from 'vitest'
import { intercept } from '@/test/intercept'
import { prefetch } from './prefetch'
import { apiClient } from './apiClient'

test.each([new Response('<html>'), Response.json({}, { status: 401 })])(
  'a page of the hotel or a refusal is no answer: the screen asks itself',
  async (failure) => {
    const replies = [failure, Response.json({ id: 'setup' })]
    intercept(() => replies.shift())
    await prefetch('/setups')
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
  const ask = () => prefetch('/setups')
  expect(await answers(ask, read)).toBe(1)
  expect(await answers(read)).toBe(2)
  // The prefetch is request 3; the read for rider-2 has another key and becomes request 4.
  expect(await answers(ask, () => read('rider-2'))).toBe(4)
  // The DELETE is request 5, and it drops the unread reply of request 3, so the read becomes
  // request 6.
  expect(await answers(() => apiClient({ method: 'DELETE', path: '/setups/1' }), read)).toBe(6)
  // a request that depends on another one comes late on a slow connection
  expect(await answers(ask, read)).toBe(7)
})
