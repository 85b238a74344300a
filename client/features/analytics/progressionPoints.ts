import { dayText, formatDay } from '@/client/ui/formats/calendarDay'
import type { LapProgressionPoint } from '@/contract/analytics'

/** "14 Jun"; in another year with the year. */
function shortDate(date: string, locale: string, now: Date) {
  const isThisYear = dayText(date).startsWith(String(now.getFullYear()))
  return formatDay(date, locale, {
    month: 'short',
    day: 'numeric',
    ...(!isThisYear && { year: '2-digit' }),
  })
}

/** Numbered, so that two sessions on the same day stay two points. */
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

/** From the oldest to the latest point; negative if the latest is slower. */
export function improvementOf(points: LapProgressionPoint[]) {
  const [first, last] = [points[0], points.at(-1)]
  if (!first || !last || points.length < 2) return
  const gainMs = first.bestLapTime - last.bestLapTime
  return { seconds: gainMs / 1000, percent: (gainMs / first.bestLapTime) * 100 }
}
