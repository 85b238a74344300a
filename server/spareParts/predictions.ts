import { mostEventDays } from '@/contract/dates'
import type {
  RestockUrgency,
  RiderRestockPrediction,
  ShoppingListItem,
  SparePartCategory,
} from '@/contract/spareParts'

/** The input of the predictions for one rider. Days are written like "2026-06-14". */
export type Season = {
  parts: {
    id: string
    name: string
    category: SparePartCategory
    quantity: number
    /** Null for a part that fits all motorcycles. */
    motorcycleId: string | null
    /** Units used so far. */
    used: number
    /** The first day on which the part could have been used. Earlier sessions don't count. */
    since: string
  }[]
  sessions: { motorcycleId: string | null; day: string }[]
  /** In chronological order. */
  events: {
    name: string
    firstDay: string
    lastDay: string
    /** The motorcycle planned for the event; null while none is chosen. */
    motorcycleId: string | null
  }[]
}

/** With fewer sessions, the lifetime of a part can't be estimated. */
const leastSessions = 5
/** Safety margin on top of the average use: there is no shop at the track. */
const buffer = 1.2
const soonDays = 30
const dayMs = 86_400_000

const dayText = (time: number) => new Date(time).toISOString().slice(0, 10)

/** Upcoming days with at least one event, today included. Two events on the same day count once. */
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

/** Avoids floating-point errors, such as a need of 4.000000001. */
const rounded = (units: number) => Number(units.toFixed(3))

/** CRITICAL: not enough for the next weeks. SURPLUS: at least twice as much as the season needs. */
export function urgencyOf(stock: number, soon: number, season = soon): RestockUrgency {
  if (stock < soon) return 'CRITICAL'
  return stock > 0 && stock >= 2 * season ? 'SURPLUS' : 'SUFFICIENT'
}

/** A day with sessions, and the number of sessions from that day on. */
type RidingDay = { day: string; sessions: number }

const latestFirst = (a: { day: string }, b: { day: string }) =>
  Number(a.day < b.day) - Number(a.day > b.day)

/**
 * Days with sessions for each motorcycle, latest first. The key null holds all motorcycles
 * together.
 */
function ridingDays(sessions: Season['sessions']) {
  const found = new Map<string | null, RidingDay[]>()
  for (const { motorcycleId, day } of sessions.toSorted(latestFirst))
    for (const key of new Set([motorcycleId, null])) {
      const days = found.get(key) ?? []
      found.set(key, days)
      const earliest = days.at(-1)
      if (earliest?.day === day) earliest.sessions++
      else days.push({ day, sessions: (earliest?.sessions ?? 0) + 1 })
    }
  return found
}

/** How long the stock of each part will last. Parts that were never used are left out. */
export function predictions(
  { parts, sessions, events }: Season,
  now: Date,
): RiderRestockPrediction[] {
  const today = dayText(now.getTime())
  const soonEnds = dayText(now.getTime() + soonDays * dayMs)
  const upcoming = events.filter(({ lastDay }) => lastDay >= today)
  const ridden = ridingDays(sessions)

  return parts.flatMap(({ id, name, category, quantity, motorcycleId, used, since }) => {
    const days = ridden.get(motorcycleId) ?? []
    const first = days.findLastIndex(({ day }) => day >= since)
    const count = days[first]?.sessions ?? 0
    if (!used || count < leastSessions) return []
    const own = upcoming.filter(
      (event) => !motorcycleId || !event.motorcycleId || event.motorcycleId === motorcycleId,
    )
    const ahead = daysOf(own, today)
    const soon = ahead.filter((day) => day <= soonEnds)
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
        count: own.length,
        allEvents: own.map(({ name: event }) => ({ name: event })),
      },
    }
  })
}

type Shelf = { riderName: string; predictions: RiderRestockPrediction[] }

/**
 * One list of missing parts for all riders, the most urgent first. The same part for several riders
 * is one entry.
 */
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
