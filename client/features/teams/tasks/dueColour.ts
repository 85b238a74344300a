import { dayText, today } from '@/client/ui/formats/calendarDay'

/** How much a day wants to be seen: over, today, or still to come. */
export function dueColour(dueDate: string | undefined, now = new Date()) {
  if (!dueDate) return 'textSecondary'
  if (dayText(dueDate) === today(now)) return 'warning'
  return new Date(dueDate) < now ? 'error' : 'textSecondary'
}
