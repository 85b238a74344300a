import type { Formatters } from '@/client/ui/formats/useFormatters'
import type { RestockPrediction } from '@/contract/spareParts'

/** Small rates get more decimals. */
export function rateText(rate: number, { number }: Formatters) {
  if (rate === 0) return '0'
  return number(rate, rate < 0.1 ? 3 : rate < 1 ? 2 : 1)
}

/**
 * Splits parts into those to buy and those with enough stock. Parts that are never used up are left
 * out.
 */
export function byNeed(predictions: RestockPrediction[]) {
  const active = predictions.filter(
    ({ usageMetrics: { trackDays, sessions } }) => trackDays.rate > 0 || sessions.rate > 0,
  )
  return {
    toRestock: active.filter(({ urgency }) => urgency === 'CRITICAL'),
    sufficient: active.filter(({ urgency }) => urgency !== 'CRITICAL'),
  }
}
