import type { AvailableEvent } from '@/contract/events'
import { roundOfDays, sampleEvents } from './sampleEvents'

const dayMs = 86_400_000
const firstMonday = Date.UTC(2024, 0, 1) / dayMs

const toDay = (number: number) => new Date(number * dayMs).toISOString().slice(0, 10)

/** Every sample event on its next date: it keeps it until it is over, then moves on by a round. */
export function availableEvents(now: Date): AvailableEvent<string>[] {
  const today = Math.floor(now.getTime() / dayMs)
  const sinceStart = (today - firstMonday) % roundOfDays
  return sampleEvents
    .map(({ offset, days, price, info, ...event }) => {
      const first = today + ((offset - sinceStart + roundOfDays) % roundOfDays)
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
