/*
 * Picks an event's background, its own colour before that of its type, and a readable text colour
 * for it.
 */
import type { CalendarEvent, CalendarEventType } from '@/contract/calendar'

export const typeColours: Record<CalendarEventType, string> = {
  RACE: '#e74c3c',
  TEST_DAY: '#3498db',
  PRACTICE: '#2ecc71',
  MEETING: '#9b59b6',
  MAINTENANCE: '#f39c12',
  TRAVEL: '#1abc9c',
  OTHER: '#95a5a6',
}

export const colourOf = ({ color, type }: Pick<CalendarEvent, 'color' | 'type'>) =>
  color ?? typeColours[type] ?? typeColours.OTHER

/** White or dark text, depending on the contrast with the background. */
export function textOn(colour: string) {
  // Expects #rrggbb. Channels are made linear first, as WCAG contrast demands.
  const [red = 0, green = 0, blue = 0] = (colour.slice(1).match(/../g) ?? []).map((part) => {
    const light = parseInt(part, 16) / 255
    return light <= 0.03928 ? light / 12.92 : ((light + 0.055) / 1.055) ** 2.4
  })
  const luminance = 0.2126 * red + 0.7152 * green + 0.0722 * blue
  // White on #9b59b6 reaches about 4.7 and stays; on #e74c3c about 3.8, so the text is dark.
  return 1.05 / (luminance + 0.05) >= 4.5 ? '#fff' : '#081026'
}
