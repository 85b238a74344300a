import type { Database } from 'better-sqlite3'
import type { AdminUsageAnalytics, AdminUserAnalytics, TimeRange } from '@/contract/admin'
import type { UserRole } from '@/contract/auth'
import { countryCode, countryName } from '../tracks/countries'
import { monthOf, monthsFrom } from './months'

type Count = { name: string; count: number }

const dayMs = 86_400_000
const rangeDays = { week: 7, month: 30, quarter: 90, year: 365 }

/** Ignores sessions with a mistyped year, such as 0026. */
const earliest = '1990-01-01'

const sum = (counts: Count[]) => counts.reduce((total, { count }) => total + count, 0)

const makeKey = (make: string) => make.toLowerCase().replace(/\s+/g, '')

/** Users enter the country of a track in their own language. */
const inEnglish = ({ name, count }: Count): Count => {
  const code = countryCode(name)
  return { name: (code && countryName(code)) ?? name, count }
}

/**
 * Adds up the counts of different spellings, such as "Ducati" and "DUCATI", and sorts them by count.
 * `keyOf` returns the same key for spellings that belong together; the first spelling is shown.
 */
function mergedCounts(counts: Count[], keyOf: (name: string) => string): Count[] {
  const sums = new Map<string, Count>()
  for (const { name, count } of counts) {
    const key = keyOf(name)
    const known = sums.get(key)
    sums.set(key, {
      name: known?.name ?? (key ? name.trim() : 'Unknown'),
      count: count + (known?.count ?? 0),
    })
  }
  return [...sums.values()].sort(
    (one, other) => other.count - one.count || one.name.localeCompare(other.name),
  )
}

export type AdminAnalyticsStore = ReturnType<typeof adminAnalyticsStore>

export function adminAnalyticsStore(database: Database, clock: () => Date) {
  /** How often each value occurs in a column, the most frequent first. */
  const counts = (column: string, from: string, values: object = {}) =>
    database
      .prepare<object, Count>(
        `SELECT coalesce(${column}, '') AS name, count(*) AS count FROM ${from}
         GROUP BY 1 ORDER BY count DESC, 1`,
      )
      .all(values)

  const since = (range: TimeRange) =>
    range === 'all'
      ? earliest
      : new Date(clock().getTime() - rangeDays[range] * dayMs).toISOString()

  /** The months of a range. "all" begins with the first month that has data. */
  function monthsOf(range: TimeRange, counted: Count[]) {
    const now = monthOf(clock().toISOString())
    const first = counted.reduce((month, { name }) => (name < month ? name : month), now)
    return monthsFrom(range === 'all' ? first : monthOf(since(range)), now)
  }

  return {
    users(range: TimeRange): AdminUserAnalytics {
      const accounts = 'user WHERE NOT isGuest'
      const joinedIn = counts('substr(createdAt, 1, 7)', accounts)
      const until = (month: string) => sum(joinedIn.filter(({ name }) => name <= month))
      const active = { since: since(range) }
      const now = monthOf(clock().toISOString())
      return {
        totalUsers: sum(joinedIn),
        activeUsers: sum(counts('role', `${accounts} AND lastActiveAt >= @since`, active)),
        newUsersThisMonth: sum(joinedIn.filter(({ name }) => name === now)),
        usersByRole: counts('role', accounts).map(({ name, count }) => ({
          role: name as UserRole, // the `user` table has no other roles
          count,
        })),
        usersByCountry: mergedCounts(counts('country', accounts), (country) =>
          country.trim().toUpperCase(),
        ).map(({ name, count }) => ({ country: name, count })),
        userGrowth: monthsOf(range, joinedIn).map((month) => ({ month, users: until(month) })),
      }
    },

    usage(range: TimeRange): AdminUsageAnalytics {
      const tomorrow = new Date(clock().getTime() + dayMs).toISOString().slice(0, 10)
      const riddenSince = (from: string) =>
        counts('substr(date, 1, 7)', 'session WHERE date >= @from AND date < @until', {
          from,
          until: tomorrow, // sessions of today may have a time later than now
        })
      const perMonth = riddenSince(monthOf(since(range))) // half a month would look like a slump
      const makes = counts('bikeMake', 'motorcycle WHERE NOT isArchived')
      const countries = counts('country', 'track WHERE ownerId IS NOT NULL AND NOT isArchived')
      return {
        totalSessions: sum(riddenSince(since(range))),
        totalMotorcycles: sum(makes),
        totalTracks: sum(countries),
        motorcyclesByMake: mergedCounts(makes, makeKey).map(({ name, count }) => ({
          make: name,
          count,
        })),
        tracksByCountry: mergedCounts(countries.map(inEnglish), makeKey).map(({ name, count }) => ({
          country: name,
          count,
        })),
        sessionsPerMonth: monthsOf(range, perMonth).map((month) => ({
          month,
          sessions: perMonth.find(({ name }) => name === month)?.count ?? 0,
        })),
      }
    },
  }
}
