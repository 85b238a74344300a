import { clocksOf } from '../lib/localTime'

const day = 86_400_000
const yearsAhead = 12

/** "20260329T020000", of a moment that stands for what a clock shows. */
export const clockStamp = (wall: number) => new Date(wall).toISOString().replace(/[-:]|\.\d+Z/g, '')

/** "+0530" */
function offset(ms: number) {
  const minutes = Math.abs(ms) / 60_000
  const digits = Math.floor(minutes / 60) * 100 + (minutes % 60)
  return `${ms < 0 ? '-' : '+'}${String(digits).padStart(4, '0')}`
}

/** `wall` is what the clocks showed when they were changed. */
type Change = { wall: number; before: number; after: number }

function changesOf(aheadAt: (time: number) => number, from: number, to: number) {
  const changes: Change[] = []
  for (let start = from; start < to; start += 14 * day) {
    let [early, late] = [start, start + 14 * day]
    const [before, after] = [aheadAt(early), aheadAt(late)]
    if (before === after) continue
    while (late - early > 60_000) {
      const middle = Math.floor((early + late) / 120_000) * 60_000
      if (aheadAt(middle) === before) early = middle
      else late = middle
    }
    changes.push({ wall: late + before, before, after })
  }
  return changes
}

/** "BYMONTH=11;BYDAY=1SU"; of the last in its month, if that is asked for, "BYMONTH=3;BYDAY=-1SU". */
function dayInYear({ wall }: Change, mayBeLast: boolean) {
  const date = new Date(wall)
  const weekday = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'][date.getUTCDay()]
  const isLast = new Date(wall + 7 * day).getUTCMonth() !== date.getUTCMonth()
  const place = mayBeLast && isLast ? -1 : Math.ceil(date.getUTCDate() / 7)
  return `BYMONTH=${date.getUTCMonth() + 1};BYDAY=${place}${weekday}`
}

/** Most zones change their clocks on the same Sunday each year; of the others each day is listed, the first too: some readers take it from nowhere else. */
function repeated(changes: Change[]) {
  if (changes.length < 2) return []
  const rules = [true, false].map((mayBeLast) => [
    ...new Set(changes.map((change) => dayInYear(change, mayBeLast))),
  ])
  const rule = rules.find(({ length }) => length === 1)
  return rule
    ? [`RRULE:FREQ=YEARLY;${rule.join()}`]
    : changes.map(({ wall }) => `RDATE:${clockStamp(wall)}`)
}

/** A zone for calendars that don't know its name, from a year before the first event in it. */
export function timeZoneLines(zone: string, firstEvent: number) {
  const { toWall } = clocksOf(zone)
  const aheadAt = (time: number) => toWall(time) - time
  const from = Math.floor(firstEvent / day) * day - 366 * day
  const changes = changesOf(aheadAt, from, from + yearsAhead * 365 * day)
  const always = { wall: from, before: aheadAt(from), after: aheadAt(from) }
  const all = changes.length ? changes : [always]
  const kinds = all.filter(
    (change, index) => all.findIndex(({ after }) => after === change.after) === index,
  )
  return [
    'BEGIN:VTIMEZONE',
    `TZID:${zone}`,
    ...kinds.flatMap(({ wall, before, after }) => {
      const kind = after > before ? 'DAYLIGHT' : 'STANDARD'
      const same = all.filter((change) => change.after === after)
      return [
        `BEGIN:${kind}`,
        `DTSTART:${clockStamp(wall)}`,
        `TZOFFSETFROM:${offset(before)}`,
        `TZOFFSETTO:${offset(after)}`,
        ...repeated(same),
        `END:${kind}`,
      ]
    }),
    'END:VTIMEZONE',
  ]
}
