/*
 * Runs pollForNote on a fake clock to show that a note landing in the cache does not end the
 * polling, while the time limit does.
 */
import { QueryClient } from '@tanstack/react-query'
import { expect, test, vi } from 'vitest'
import { eventNoteQueryKeys } from '../eventKeys'
import { pollForNote } from './pollForNote'

test('the coach’s note is waited for, also when the rider writes one meanwhile', () => {
  vi.useFakeTimers()
  const cache = new QueryClient()
  const reading = vi.spyOn(cache, 'invalidateQueries')
  pollForNote(cache, 'brno')
  cache.setQueryData(eventNoteQueryKeys.all('brno'), [{ id: 'my own' }])
  vi.advanceTimersByTime(180_000)
  // Drops the calls up to 180 s, so only the tick at 185 s is counted.
  reading.mockClear()
  vi.advanceTimersByTime(5_000)
  expect(reading).toHaveBeenCalledOnce()
  vi.advanceTimersByTime(5_000) // polling has ended by now
  reading.mockClear()
  vi.advanceTimersByTime(60_000)
  expect(reading).not.toHaveBeenCalled()
  vi.useRealTimers()
})
