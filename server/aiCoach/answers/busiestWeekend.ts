/** The weekend on which the rider rode the most laps. */

import { anyOf } from '../questions/askingHow'
import { dateRangeText, type Scope } from '../questions/scope'
import { amountTexts as texts } from './amountTexts'
import { ofRides } from './figureAnswers'
import { teamRacesText, sumOf } from './rideSums'
import type { Ride } from './rides'
import { groupsOf } from './sessionFigures'

/**
 * The weekend has to be what is asked for, not just the time of something else: the lookbehind
 * turns down "over the weekend" but lets "the longest weekend" through. In Spanish, the lookahead
 * does the same for "el finde que viene", where "que" only points to a date. The patterns go
 * English, German, Polish, Spanish.
 */
const weekendRanked = anyOf([
  '(which|what|my) (\\w+est )?weekend|(?<!\\b(on|at|over|during|for) )the (\\w+est )?weekend',
  '(welche[ms]?|das|mein) (\\w+ste )?wochenende',
  '(ktory|ktorym|jaki|jakim) (\\w+ )?weekend\\w*|weekend (z|w ktory\\w*|kiedy|gdy)|najdluzszy weekend',
  '(que|q|cual) (finde|fin de semana)|(finde|fin de semana) ((q|que|con|en que|en el que|donde) (?!viene|pas[oe])|mas larg)',
])
/**
 * A "longest" weekend counts as the one with the most laps, so "which was my longest weekend"
 * passes both this test and the one above, and is answered in laps rather than hours.
 */
const most = anyOf([
  'most (laps|riding|sessions)|(rode|ride|ridden|riding|rode the|ride the|ridden the) most|busiest|longest',
  '(meisten|mehrsten) runden|(am )?meisten (gefahren|unterwegs)|langste\\w*',
  'najwiecej (\\w+ )?(okrazen|kolek|jezdzil\\w*|jazdy)|(okrazen|kolek|jezdzil\\w*) (\\w+ )?najwiecej|najdluzszy',
  'mas (vueltas|he rodado|rode|rodado|larg\\w+)|(rode|rodado|vueltas) (\\w+ )?mas',
])

/** "The weekend with the most laps, which one was that?", but not "what did I ride most last weekend?" */
export const asksBusiestWeekend = ({ isOfWeekend, said }: Scope, text: string) =>
  isOfWeekend &&
  !said.has('km') &&
  !said.has('track') &&
  weekendRanked.test(text) &&
  most.test(text)

/**
 * Holds for each day only because the dates here are reckoned in UTC; in local time, a day on
 * which the clocks change is an hour shorter or longer.
 */
const dayMs = 86_400_000

/** The Saturday of a weekend; nothing for a day of the week. */
function saturdayOf(day: string) {
  // A date without a time is parsed as midnight UTC, so the weekday has to be read in UTC too.
  // With getDay(), a Saturday would come out as Friday on a server west of Greenwich.
  const weekday = new Date(day).getUTCDay()
  // A Saturday comes back as it is and serves as the key of its weekend, so it must have the same
  // yyyy-mm-dd form that the Sunday branch builds, or the two days would fall into different
  // groups.
  if (weekday === 6) return day
  // Sunday 2026-03-01 gives 2026-02-28: going back by milliseconds crosses the end of a month or
  // year without special care.
  return weekday === 0 ? new Date(Date.parse(day) - dayMs).toISOString().slice(0, 10) : undefined
}

/**
 * Rides are narrowed to Saturdays and Sundays, grouped by weekend and summed, and the weekends
 * with the highest lap count are named together with their dates and tracks. Nothing here checks
 * the question itself; asksBusiestWeekend does that.
 */
export const busiestWeekend = ofRides((records, formatter, scope) => {
  const { category, said, past, whenever } = scope
  const isOfPage = category === 'session' || category === 'event'
  // Only a question that mentions the season is held to one year, taken from the start of the past
  // period: a period from 2025-04-01 gives "2025". Without such a period, rides of all years stay
  // in.
  const year = said.has('season') ? past?.from.slice(0, 4) : undefined
  // Dropping weekdays here means that the grouping below finds a Saturday for every ride that is
  // left. The year is compared with the day of the ride, not with its Saturday, so a weekend
  // across New Year counts only with its day in that year.
  const rides: Ride[] = (isOfPage ? records.rides() : whenever).filter(
    ({ day }) => saturdayOf(day) && (!year || day.startsWith(year)),
  )
  // Saturday and Sunday share a key, so both days add up to one sum, even if they were ridden at
  // different tracks.
  const weekends = [...groupsOf(rides, ({ day }) => saturdayOf(day)).values()].map((group) => ({
    group,
    sum: sumOf(group, formatter),
  }))
  // Without any weekend this is -Infinity, which never reaches the answer, because top is then
  // empty and the next check returns first.
  const laps = Math.max(...weekends.map(({ sum }) => sum.laps))
  // Weekends that tie all stay: with 80, 95 and 95 laps, the last two are both named, and the
  // single lap count in the head is true of each.
  const top = weekends.filter(({ sum }) => sum.laps === laps)
  if (!top.length) return { head: formatter.say(texts.noWeekend) }
  const names = top.map(({ group }) => {
    // Dates in yyyy-mm-dd form sort correctly as text. Several rides on one day repeat it, which
    // does no harm, as only the first and last entry are used; for a weekend with rides on Sunday
    // alone, both ends of the range are that Sunday.
    const days = group.map(({ day }) => day).toSorted()
    // The set names a track once, however many rides of the weekend were there.
    const tracks = new Set(group.map(({ track }) => track.name))
    return `${dateRangeText({ from: days[0]!, to: days.at(-1)! }, formatter)} (${formatter.list([...tracks])})`
  })
  // The facts follow the order of the names in the head, since both are built from top.
  return {
    head: formatter.say(texts.mostWeekend, { name: formatter.list(names), laps }),
    facts: top.map(({ group }) => teamRacesText(group, formatter)),
  }
})
