import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'
import { formatDay } from '@/client/ui/formats/calendarDay'

dayjs.extend(relativeTime)

// these screens are not translated, so their dates are in English, too
const locale = 'en-US'

/** "Mar 05, 2025" */
export const englishDay = (moment: string | null | undefined) =>
  formatDay(moment, locale, { year: 'numeric', month: 'short', day: '2-digit' })

/** "Mar 05" */
export const englishDayOfYear = (moment: string) =>
  formatDay(moment, locale, { month: 'short', day: '2-digit' })

/** "Mar 5, 2025, 2:30:00 PM" */
export const englishMoment = (moment: string) =>
  formatDay(moment, locale, { dateStyle: 'medium', timeStyle: 'medium' })

/** "3 days ago" */
export const ago = (moment: string) => `${dayjs(moment).locale('en').fromNow(true)} ago`
