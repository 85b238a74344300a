import { mostEventDays } from '@/contract/dates'
import type {
  RestockUrgency,
  RiderRestockPrediction,
  ShoppingListItem,
  SparePartCategory,
} from '@/contract/spareParts'

/** The season that predictions look at for a rider. Days are written like "2026-06-14". */
export type Season = {
  parts: {
    id: string
    name: string
    category: SparePartCategory
    quantity: number
    /** Null for a part that fits any. */
    motorcycleId: string | null
    /** Units used so far. */
    used: number
    /** The day from which it could be used: rides before that say nothing about it. */
    since: string
  }[]
  rides: { motorcycleId: string | null; day: string }[]
  /** In the order they come. */
  events: { name: string; firstDay: string; lastDay: string }[]
}

/** With fewer rides nobody can tell how long a part lasts. */
const leastRides = 5
/** Some more than was used on average: the shop is closed at the track. */
const buffer = 1.2
const soonDays = 30
const dayMs = 86_400_000

const dayText = (time: number) => new Date(time).toISOString().slice(0, 10)

/** The days on which there will be riding, from today on; two events on one day are one. */
function daysOf(events: Season['events'], today: string) {
  const days = new Set<number>()
  for (const { firstDay, lastDay } of events) {
    const first = Date.parse(firstDay > today ? firstDay : today)
    // older releases let events go on for thousands of years
    const last = Math.min(Date.parse(lastDay), first + (mostEventDays - 1) * dayMs)
    for (let time = first; time <= last; time += dayMs) days.add(time)
  }
  return [...days].map(dayText)
}

/** Thirds and tenths leave crumbs, and with them a need of 4.000000001. */
const rounded = (units: number) => Number(units.toFixed(3))

/** Short for the next weeks is critical; plenty is what lasts twice as long as the season. */
export function urgencyOf(stock: number, soon: number, season = soon): RestockUrgency {
  if (stock < soon) return 'CRITICAL'
  return stock > 0 && stock >= 2 * season ? 'SURPLUS' : 'SUFFICIENT'
}

/** A day of riding, and how many rides there were from then on. */
type RidingDay = { day: string; rides: number }

const latestFirst = (a: { day: string }, b: { day: string }) =>
  Number(a.day < b.day) - Number(a.day > b.day)

/** For each motorcycle, and under null for all together: its days of riding, the latest first. */
function ridingDays(rides: Season['rides']) {
  const found = new Map<string | null, RidingDay[]>()
  for (const { motorcycleId, day } of rides.toSorted(latestFirst))
    for (const key of new Set([motorcycleId, null])) {
      const days = found.get(key) ?? []
      found.set(key, days)
      const earliest = days.at(-1)
      if (earliest?.day === day) earliest.rides++
      else days.push({ day, rides: (earliest?.rides ?? 0) + 1 })
    }
  return found
}

/** How far the shelf will take its rider, for each part that was used before. */
export function predictions({ parts, rides, events }: Season, now: Date): RiderRestockPrediction[] {
  const today = dayText(now.getTime())
  const soonEnds = dayText(now.getTime() + soonDays * dayMs)
  const ahead = daysOf(events, today)
  const soon = ahead.filter((day) => day <= soonEnds)
  const upcoming = events.filter(({ lastDay }) => lastDay >= today)
  const ridden = ridingDays(rides)

  return parts.flatMap(({ id, name, category, quantity, motorcycleId, used, since }) => {
    const days = ridden.get(motorcycleId) ?? []
    const first = days.findLastIndex(({ day }) => day >= since)
    const count = days[first]?.rides ?? 0
    if (!used || count < leastRides) return []
    const rate = used / (first + 1)
    const neededForPlanned = rounded(rate * soon.length * buffer)
    const neededForAllEvents = rounded(rate * ahead.length * buffer)
    return {
      sparePartId: id,
      partName: name,
      category,
      urgency: urgencyOf(quantity, neededForPlanned, neededForAllEvents),
      currentStock: quantity,
      usageMetrics: {
        trackDays: { rate, neededForPlanned },
        sessions: { rate: used / count },
      },
      neededForAllEvents,
      upcomingEvents: {
        count: upcoming.length,
        allEvents: upcoming.map(({ name: event }) => ({ name: event })),
      },
    }
  })
}

type Shelf = { riderName: string; predictions: RiderRestockPrediction[] }

/** What all of them lack for their season, each kind of part once; what is needed first comes first. */
export function shoppingList(shelves: Shelf[]): ShoppingListItem[] {
  const items = new Map<string, ShoppingListItem>()
  for (const { riderName, predictions: shelf } of shelves) {
    const missing = new Map<string, ShoppingListItem['riders'][number]>()
    for (const { partName, category, urgency, currentStock, neededForAllEvents } of shelf) {
      const quantity = Math.ceil(neededForAllEvents) - currentStock
      if (quantity <= 0) continue
      const key = `${category} ${partName.trim().toLowerCase()}`
      const item = items.get(key) ?? {
        partName,
        category,
        urgency: 'SUFFICIENT',
        totalNeeded: 0,
        riders: [],
      }
      const his = missing.get(key) ?? { riderName, quantity: 0 }
      if (!missing.has(key)) item.riders.push(his)
      his.quantity += quantity
      item.totalNeeded += quantity
      if (urgency === 'CRITICAL') item.urgency = urgency
      missing.set(key, his)
      items.set(key, item)
    }
  }
  const isLater = ({ urgency }: ShoppingListItem) => Number(urgency !== 'CRITICAL')
  return [...items.values()].toSorted(
    (a, b) => isLater(a) - isLater(b) || a.partName.localeCompare(b.partName),
  )
}
