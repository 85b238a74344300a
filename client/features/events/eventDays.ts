import { useTranslation } from 'react-i18next'
import { dayText, formatDay, today } from '@/client/ui/formats/calendarDay'
import type { Event, EventPhase } from '@/contract/events'

type Days = Pick<Event, 'startDate' | 'endDate'>

/** How a picked day is kept: noon here is the same day for nearly everybody, and in UTC. */
export const noonOf = (day: string) => new Date(`${day}T12:00`).toISOString()

/** Which phase an event is in on the reader's calendar; one without a first day is on already. */
export function phaseOf({ startDate, endDate }: Days, now = new Date()): EventPhase {
  const day = today(now)
  const first = dayText(startDate) || day
  const last = dayText(endDate) || first
  return day < first ? 'preparation' : day <= last ? 'active' : 'completed'
}

/** Its last day lies behind us. */
export const isPastEvent = (event: Days, now?: Date) => phaseOf(event, now) === 'completed'

const longDay = { year: 'numeric', month: 'long', day: 'numeric' } as const

/** "14 Jun 2026 - 15 Jun 2026", of a single day that day alone; `isLong` writes the months out. */
export function useEventDaysText({ isLong = false } = {}) {
  const { t, i18n } = useTranslation('events')
  const textOf = (day: Date) => formatDay(day, i18n.language, isLong ? longDay : undefined)
  const none = isLong
    ? t('detailPage.dateNotSet', 'Date not set')
    : t('dateRangeNotAvailable', 'N/A')
  return ({ startDate, endDate }: Days) => {
    const start = startDate ? textOf(startDate) : none
    const end = endDate && textOf(endDate)
    return end && end !== start ? `${start}${t('listItemSeparator', ' - ')}${end}` : start
  }
}
