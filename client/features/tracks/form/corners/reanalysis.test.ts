/*
 * Tests the polling loop with scripted answers in place of the server and with fake time. The
 * follow helper starts the loop without awaiting it and exposes the ids asked, the latest progress
 * and a way to abort. Each test then moves the clock and looks at these.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { followReanalysis, type Progress } from './reanalysis'

// The fake clock also replaces Date, which the loop needs for its deadline as well as for its
// pauses.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

type Answer = 'done' | 'failed' | 'pending'

/** Mocks the replies of each recording: one after the other, then the last one repeatedly. */
function follow(sessions: Record<string, Answer[]>) {
  const asked: string[] = []
  const leaving = new AbortController()
  let progress: Progress | undefined
  void followReanalysis(Object.keys(sessions), {
    ask: async (id) => {
      asked.push(id)
      const answers = sessions[id]!
      return (answers.length > 1 ? answers.shift() : answers[0])!
    },
    onProgress: (next) => (progress = next),
    signal: leaving.signal,
  })
  return { asked, leave: () => leaving.abort(), progress: () => progress }
}

test('only those still at work are asked again', async () => {
  const { asked, progress } = follow({ a: ['done'], b: ['pending', 'done'], c: ['failed'] })
  // Advancing by 0 ms lets the pending promises settle, so the first pass is finished before the
  // check.
  await vi.advanceTimersByTimeAsync(0)
  expect(progress()).toEqual({ done: 1, failed: 1, isOver: false })
  await vi.advanceTimersByTimeAsync(3000)
  expect(progress()).toEqual({ done: 2, failed: 1, isOver: true })
  await vi.advanceTimersByTimeAsync(60_000)
  // The first pass asks a, b and c, the second only b. The extra minute shows that nothing
  // follows.
  expect(asked.join('')).toBe('abcb')
})

test('after two minutes nobody waits any longer', async () => {
  const { asked, progress } = follow({ a: ['pending'] })
  await vi.advanceTimersByTimeAsync(120_000)
  expect(progress()?.isOver).toBe(false)
  await vi.advanceTimersByTimeAsync(600_000)
  expect(progress()).toEqual({ done: 0, failed: 0, isOver: true })
  // Passes run at 0, 3, 6 and so on up to 120 seconds, which makes 41. The limit must be exceeded,
  // not just reached, so one more follows at 123 seconds.
  expect(asked).toHaveLength(42)
})

test('whoever closes the window ends the asking', async () => {
  const { asked, leave } = follow({ a: ['pending'] })
  await vi.advanceTimersByTimeAsync(3000)
  leave()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(asked).toHaveLength(2)
})
