import { clocksOf } from '../lib/localTime'

const dayMs = 86_400_000
const yearsAhead = 12

/** Formats local time, as `clocksOf` gives it, like "20260329T020000". */
export const localStamp = (wall: number) => new Date(wall).toISOString().replace(/[-:]|\.\d+Z/g, '')

/** "+0530" */
function formatOffset(ms: number) {
  const minutes = Math.abs(ms) / 60_000
  const digits = Math.floor(minutes / 60) * 100 + (minutes % 60)
  return `${ms < 0 ? '-' : '+'}${String(digits).padStart(4, '0')}`
}

/** A change of the offset from UTC. `wall`: local time before it. */
type Transition = { wall: number; before: number; after: number }

/** Finds the transitions of a time zone by bisection, since JavaScript cannot list them. */
function transitionsOf(offsetAt: (time: number) => number, from: number, to: number) {
  const transitions: Transition[] = []
  for (let start = from; start < to; start += 14 * dayMs) {
    let [early, late] = [start, start + 14 * dayMs]
    const [before, after] = [offsetAt(early), offsetAt(late)]
    if (before === after) continue
    while (late - early > 60_000) {
      const middle = Math.floor((early + late) / 120_000) * 60_000
      if (offsetAt(middle) === before) early = middle
      else late = middle
    }
    transitions.push({ wall: late + before, before, after })
  }
  return transitions
}

/**
 * The day of a transition as part of a recurrence rule, like "BYMONTH=11;BYDAY=1SU". With
 * `countFromEnd`, the last such weekday of the month is "-1SU".
 */
function ruleOf({ wall }: Transition, countFromEnd: boolean) {
  const date = new Date(wall)
  const weekday = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'][date.getUTCDay()]
  const isLast = new Date(wall + 7 * dayMs).getUTCMonth() !== date.getUTCMonth()
  const place = countFromEnd && isLast ? -1 : Math.ceil(date.getUTCDate() / 7)
  return `BYMONTH=${date.getUTCMonth() + 1};BYDAY=${place}${weekday}`
}

/**
 * In most time zones daylight saving begins and ends by a yearly rule. For all others each date is
 * listed, including the one in DTSTART, which some calendar programs would otherwise ignore.
 */
function recurrenceLines(transitions: Transition[]) {
  if (transitions.length < 2) return []
  const rules = [true, false].map((countFromEnd) => [
    ...new Set(transitions.map((transition) => ruleOf(transition, countFromEnd))),
  ])
  const rule = rules.find(({ length }) => length === 1)
  return rule
    ? [`RRULE:FREQ=YEARLY;${rule.join()}`]
    : transitions.map(({ wall }) => `RDATE:${localStamp(wall)}`)
}

/**
 * The VTIMEZONE component of an iCalendar file: the offsets of a time zone, for programs that do
 * not know its name. Starts a year before `firstEvent`, since the offset at that time was set by an
 * earlier transition.
 */
export function vtimezone(zone: string, firstEvent: number) {
  const { toWall } = clocksOf(zone)
  const offsetAt = (time: number) => toWall(time) - time
  const from = Math.floor(firstEvent / dayMs) * dayMs - 366 * dayMs
  const transitions = transitionsOf(offsetAt, from, from + yearsAhead * 365 * dayMs)
  const constant = { wall: from, before: offsetAt(from), after: offsetAt(from) }
  const all = transitions.length ? transitions : [constant]
  const firstOfEach = all.filter(
    (transition, index) => all.findIndex(({ after }) => after === transition.after) === index,
  )
  return [
    'BEGIN:VTIMEZONE',
    `TZID:${zone}`,
    ...firstOfEach.flatMap(({ wall, before, after }) => {
      const kind = after > before ? 'DAYLIGHT' : 'STANDARD'
      const same = all.filter((transition) => transition.after === after)
      return [
        `BEGIN:${kind}`,
        `DTSTART:${localStamp(wall)}`,
        `TZOFFSETFROM:${formatOffset(before)}`,
        `TZOFFSETTO:${formatOffset(after)}`,
        ...recurrenceLines(same),
        `END:${kind}`,
      ]
    }),
    'END:VTIMEZONE',
  ]
}
