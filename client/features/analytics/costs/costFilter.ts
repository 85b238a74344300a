import { today } from '@/client/ui/formats/calendarDay'
import type { CostFilter } from '@/contract/analytics'

/** Days back from now. */
export type CostPeriod = '30' | '90' | '365' | 'all'

function startOf(period: Exclude<CostPeriod, 'all'>, now: Date) {
  const start = new Date(now)
  if (period === '365') start.setFullYear(now.getFullYear() - 1)
  else start.setDate(now.getDate() - Number(period))
  return start
}

/** `motorcycleId` is empty for all of them. */
export function costFilter(period: CostPeriod, motorcycleId: string, now = new Date()): CostFilter {
  const filter = motorcycleId ? { motorcycleId } : {}
  if (period === 'all') return filter
  // records bear the reader's day, which begins before UTC's in the east
  const end = new Date(Math.max(now.getTime(), Date.parse(today(now))))
  return { ...filter, dateFrom: startOf(period, now).toISOString(), dateTo: end.toISOString() }
}
