/*
 * Gives components a function that turns the start and end of an event into one text in the user's
 * language, with a translated placeholder if the start is missing.
 */
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import type { Event } from '@/contract/events'

const longDay = { year: 'numeric', month: 'long', day: 'numeric' } as const

/**
 * "14 Jun 2026 - 15 Jun 2026", or just one date for a single day. `isLong` writes the month in
 * full.
 */
export function useEventDaysText({ isLong = false } = {}) {
  const { t, i18n } = useTranslation('events')
  const textOf = (day: Date) => formatDay(day, i18n.language, isLong ? longDay : undefined)
  const none = isLong
    ? t('detailPage.dateNotSet', 'Date not set')
    : t('dateRangeNotAvailable', 'N/A')
  return ({ startDate, endDate }: Pick<Event, 'startDate' | 'endDate'>) => {
    const start = startDate ? textOf(startDate) : none
    const end = endDate && textOf(endDate)
    // The texts are compared, not the times, so 10:00 and 18:00 of one day give a single date.
    return end && end !== start ? `${start}${t('listItemSeparator', ' - ')}${end}` : start
  }
}
