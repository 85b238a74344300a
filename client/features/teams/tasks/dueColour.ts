import { dayText, today } from '@/client/ui/formats/calendarDay'

/** Colour of a due date: overdue, today or later. */
export function dueColour(dueDate: string | undefined, now = new Date()) {
  if (!dueDate) return 'textSecondary'
  if (dayText(dueDate) === today(now)) return 'warning'
  return new Date(dueDate) < now ? 'error' : 'textSecondary'
}
