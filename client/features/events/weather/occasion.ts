import { dateTimeText } from '@/client/ui/formats/calendarDay'

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

const dayLabel = (date: Date) => `${months[date.getMonth()]} ${date.getDate()}`

/** The dates of an event in the user's time zone, and whether it includes a night. */
export function occasionOf(eventDate: string, durationHours: number) {
  const start = new Date(dateTimeText(eventDate)) // a whole day is the same day in every time zone
  const end = new Date(start)
  end.setHours(end.getHours() + durationHours)
  const [first, last] = [dayLabel(start), dayLabel(end)]
  return {
    days: first === last ? first : `${first} - ${last}`,
    hasNight: durationHours >= 12 || first !== last,
  }
}

/** By the amount of rain in an hour. */
export const rainIntensity = (mm: number) => (mm < 1 ? 'light' : mm < 3 ? 'moderate' : 'heavy')
