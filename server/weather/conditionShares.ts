import { average, rounded } from '../lib/numbers'

/** Shares of wet, damp and dry in whole percent, together 100. */
export function shares(hours: { wetPercent: number; moistPercent: number }[]) {
  const wet = average(hours.map(({ wetPercent }) => wetPercent))
  const damp = average(hours.map(({ moistPercent }) => moistPercent))
  const wetPercent = rounded(wet)
  const dampPercent = rounded(wet + damp) - wetPercent
  return { wetPercent, dampPercent, dryPercent: 100 - wetPercent - dampPercent }
}
