/*
 * Lets one update fail, then restores the opened draft and checks what the second request carries.
 */
import { expect, test, vi } from 'vitest'
import { Refused } from '@/client/api/call'
import { partialUpdater } from './partialUpdater'

const brno = { name: 'Brno', notes: 'dry', data: { rake: '24', trail: '97' } }
const steeper = { ...brno, data: { rake: '23', trail: '97' } }

// After a lost reply the server may hold either draft, so name and rake are sent although both
// equal the opened values; after a refusal only the opened draft is possible, and nothing differs.
test.each([
  ['the reply was lost', new Error('Network Error'), { name: 'Brno', data: { rake: '24' } }],
  ['it was refused', new Refused('No', { status: 400, data: {} }), {}],
])('restoring an old value after a failed update, when %s', async (_case, failure, sent) => {
  const update = vi.fn<(change: object) => Promise<void>>().mockRejectedValueOnce(failure)
  const record = partialUpdater('1', brno)
  await expect(record.send(update, { ...steeper, name: 'Brno GP' })).rejects.toThrow(
    failure.message,
  )
  expect(record.isChanged(brno)).toBe(Object.keys(sent).length > 0)
  await record.send(update, brno)
  expect(update).toHaveBeenLastCalledWith({ id: '1', data: sent, draft: brno })
  expect(record.isChanged(brno)).toBe(false)
})
