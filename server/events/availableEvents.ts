import type { AvailableEvent } from '@/contract/events'
import { cycleDays, sampleEvents } from './sampleEvents'

const dayMs = 86_400_000
const firstMonday = Date.UTC(2024, 0, 1) / dayMs

const toDay = (days: number) => new Date(days * dayMs).toISOString().slice(0, 10)

/**
 * All sample events on their next dates. An event whose start has passed takes place again a cycle
 * later.
 */
export function availableEvents(now: Date): AvailableEvent<string>[] {
  const today = Math.floor(now.getTime() / dayMs)
  const sinceStart = (today - firstMonday) % cycleDays
  return sampleEvents
    .map(({ offset, days, price, info, ...event }) => {
      const first = today + ((offset - sinceStart + cycleDays) % cycleDays)
      return {
        ...event,
        startDate: toDay(first),
        endDate: days ? toDay(first + days - 1) : null,
        price: price ?? null,
        info: info ?? null,
        url: null,
        isSample: true,
      }
    })
    .sort((one, other) => one.startDate.localeCompare(other.startDate))
}
