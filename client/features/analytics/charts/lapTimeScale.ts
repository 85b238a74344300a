const steps = [0, 0.25, 0.5, 0.75, 1]

/**
 * The axis of lap times in seconds: they differ by little, so it begins just below the quickest.
 * `room` is how much of their spread is left below it, where a slow group must not dwarf the others.
 */
export function lapTimeScale(seconds: number[], room = 0) {
  if (seconds.length === 0) return { domain: [0, 1], ticks: [] }
  const [least, most] = [Math.min(...seconds), Math.max(...seconds)]
  const from = least - Math.max(0.5, (most - least) * room)
  const to = most + 0.5
  return { domain: [from, to], ticks: steps.map((step) => from + (to - from) * step) }
}
