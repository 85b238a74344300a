/** Runs so much at a time. Senders take turns: whoever sends a hundred guesses delays only himself. */
export function atMost(limit: number) {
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
    if (queue.length) waiting.set(sender, queue) // behind all others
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
