/**
 * A semaphore: runs at most `limit` jobs at a time. Senders take turns (round robin), so one who sends
 * a hundred requests delays only his own.
 */
export function concurrencyLimit(limit: number) {
  const waiting = new Map<string, (() => void)[]>()
  let running = 0

  function startNext() {
    const [first] = waiting
    if (!first) {
      running--
      return
    }
    const [sender, queue] = first
    const start = queue.shift()!
    waiting.delete(sender)
    if (queue.length) waiting.set(sender, queue) // to the end of the queue
    start()
  }

  return async <T>(sender: string, work: () => Promise<T>) => {
    if (running < limit) running++
    else
      await new Promise<void>((start) => {
        const queue = waiting.get(sender)
        if (queue) queue.push(start)
        else waiting.set(sender, [start])
      })
    try {
      return await work()
    } finally {
      startNext()
    }
  }
}
