import type { Figures } from '@/client/ui/formats/useFigures'
import type { RestockPrediction } from '@/contract/spareParts'

/** Rates are small: the smaller, the more digits tell something. */
export function rateText(rate: number, { number }: Figures) {
  if (rate === 0) return '0'
  return number(rate, rate < 0.1 ? 3 : rate < 1 ? 2 : 1)
}

/** Parts that are used up at all: those to buy, and those of which there is enough. */
export function byNeed(predictions: RestockPrediction[]) {
  const active = predictions.filter(
    ({ usageMetrics: { trackDays, sessions } }) => trackDays.rate > 0 || sessions.rate > 0,
  )
  return {
    toRestock: active.filter(({ urgency }) => urgency === 'CRITICAL'),
    sufficient: active.filter(({ urgency }) => urgency !== 'CRITICAL'),
  }
}
