import { today } from '@/client/ui/formats/calendarDay'
import type { CostFilter } from '@/contract/analytics'

/** The last so many days. */
export type CostPeriod = '30' | '90' | '365' | 'all'

function startOf(period: Exclude<CostPeriod, 'all'>, now: Date) {
  const start = new Date(now)
  if (period === '365') start.setFullYear(now.getFullYear() - 1)
  else start.setDate(now.getDate() - Number(period))
  return start
}

/** An empty `motorcycleId` means all motorcycles. */
export function costFilter(period: CostPeriod, motorcycleId: string, now = new Date()): CostFilter {
  const filter = motorcycleId ? { motorcycleId } : {}
  if (period === 'all') return filter
  // east of Greenwich the local day starts before the UTC day, and records carry the local day
  const end = new Date(Math.max(now.getTime(), Date.parse(today(now))))
  return { ...filter, dateFrom: startOf(period, now).toISOString(), dateTo: end.toISOString() }
}
