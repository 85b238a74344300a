export const rounded = (value: number, digits = 0) => Number(value.toFixed(digits)) + 0 // avoids "-0"

export const average = (values: number[]) =>
  values.reduce((sum, value) => sum + value, 0) / (values.length || 1)

/** Linear interpolation between the points; before the first and after the last the value stays constant. */
export const interpolation =
  (...points: [at: number, value: number][]) =>
  (at: number) => {
    const next = points.findIndex(([end]) => at < end)
    const [start, from] = points.at(next === -1 ? -1 : Math.max(0, next - 1))!
    const [end, to] = points.at(next)!
    return at <= start || end === start ? from : from + ((to - from) * (at - start)) / (end - start)
  }
