export const rounded = (value: number, digits = 0) => Number(value.toFixed(digits)) + 0 // avoids "-0"

export const average = (values: number[]) =>
  values.reduce((sum, value) => sum + value, 0) / (values.length || 1)

/** Linear interpolation between points; constant before the first and after the last. */
export const piecewiseLinear =
  (...points: [at: number, value: number][]) =>
  (at: number) => {
    const next = points.findIndex(([end]) => at < end)
    const [start, from] = points.at(next === -1 ? -1 : Math.max(0, next - 1))!
    const [end, to] = points.at(next)!
    return at <= start || end === start ? from : from + ((to - from) * (at - start)) / (end - start)
  }

/** Average shares of wet, damp and dry, as whole percentages that add up to 100. */
export function shares(hours: { wetPercent: number; moistPercent: number }[]) {
  const wet = average(hours.map(({ wetPercent }) => wetPercent))
  const damp = average(hours.map(({ moistPercent }) => moistPercent))
  const wetPercent = rounded(wet)
  const dampPercent = rounded(wet + damp) - wetPercent
  return { wetPercent, dampPercent, dryPercent: 100 - wetPercent - dampPercent }
}
