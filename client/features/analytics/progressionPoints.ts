import { dayText, formatDay } from '@/client/ui/formats/calendarDay'
import type { LapProgressionPoint } from '@/contract/analytics'

/** "14 Jun", and with its year when that is not this one. */
function shortDate(date: string, locale: string, now: Date) {
  const isThisYear = dayText(date).startsWith(String(now.getFullYear()))
  return formatDay(date, locale, {
    month: 'short',
    day: 'numeric',
    ...(!isThisYear && { year: '2-digit' }),
  })
}

/** Two sessions of one day stay two points, so each has a number of its own. */
export const progressionPoints = (
  points: LapProgressionPoint[],
  locale: string,
  now = new Date(),
) =>
  points.map(({ date, bestLapTime }, index) => ({
    index,
    label: shortDate(date, locale, now),
    lapMs: bestLapTime,
    seconds: bestLapTime / 1000,
  }))

/** From the oldest to the latest point; a slower last lap makes it negative. */
export function improvementOf(points: LapProgressionPoint[]) {
  const [first, last] = [points[0], points.at(-1)]
  if (!first || !last || points.length < 2) return
  const gainMs = first.bestLapTime - last.bestLapTime
  return { seconds: gainMs / 1000, percent: (gainMs / first.bestLapTime) * 100 }
}
