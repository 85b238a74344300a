const steps = [0, 0.25, 0.5, 0.75, 1]

/**
 * Range and ticks of an axis of lap times in seconds. Starts just below the fastest, since lap
 * times differ by little. `room` adds space there, as a fraction of the range, so that one slow
 * group does not flatten the others.
 */
export function lapTimeScale(seconds: number[], room = 0) {
  if (seconds.length === 0) return { domain: [0, 1], ticks: [] }
  const [least, most] = [Math.min(...seconds), Math.max(...seconds)]
  const from = least - Math.max(0.5, (most - least) * room)
  const to = most + 0.5
  return { domain: [from, to], ticks: steps.map((step) => from + (to - from) * step) }
}
