import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import type { Event } from '@/contract/events'

const longDay = { year: 'numeric', month: 'long', day: 'numeric' } as const

/** "14 Jun 2026 - 15 Jun 2026", of a single day that day alone; `isLong` writes the months out. */
export function useEventDaysText({ isLong = false } = {}) {
  const { t, i18n } = useTranslation('events')
  const textOf = (day: Date) => formatDay(day, i18n.language, isLong ? longDay : undefined)
  const none = isLong
    ? t('detailPage.dateNotSet', 'Date not set')
    : t('dateRangeNotAvailable', 'N/A')
  return ({ startDate, endDate }: Pick<Event, 'startDate' | 'endDate'>) => {
    const start = startDate ? textOf(startDate) : none
    const end = endDate && textOf(endDate)
    return end && end !== start ? `${start}${t('listItemSeparator', ' - ')}${end}` : start
  }
}
