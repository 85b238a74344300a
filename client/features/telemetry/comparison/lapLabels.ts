/*
 * Builds the two column labels, such as "Lap 4 (current)", and marks the other lap by its
 * recording's day.
 */
import { formatDay } from '@/client/ui/formats/calendarDay'

type Other = { lapNumber: number; date: string }

/** Names of the two compared laps. */
export function lapLabels(lapNumber: number, other: Other, language: string) {
  const day = formatDay(other.date, language, { month: 'short', day: 'numeric' })
  return { a: `Lap ${lapNumber} (current)`, b: `Lap ${other.lapNumber} (${day})` }
}
