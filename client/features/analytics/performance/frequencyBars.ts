/*
 * Turns monthly session counts into labelled, coloured bars.
 */
import { formatDay } from '@/client/ui/formats/calendarDay'
import { colours } from '@/client/ui/theme/colours'
import type { SessionFrequencyPoint } from '@/contract/analytics'

export type Span = '6months' | '1year' | 'all'

/**
 * A number of listed months; slicing from minus Infinity keeps the whole list.
 */
const months = { '6months': 6, '1year': 12, all: Infinity }

/** The latest months with sessions; those with the most are green. */
export function frequencyBars(points: SessionFrequencyPoint[], span: Span, locale: string) {
  // Sorts a copy, leaving the caller's array untouched. Months missing from the data are not
  // filled in, so six bars can span more than six calendar months.
  const shown = points.toSorted((a, b) => a.year - b.year || a.month - b.month).slice(-months[span])
  // Taken after the cut, so a busier month outside the period does not count.
  const most = Math.max(...shown.map(({ count }) => count))
  return shown.map(({ year, month, count }) => {
    // Months are numbered from 1 here but from 0 in Date.UTC.
    const name = formatDay(new Date(Date.UTC(year, month - 1)), locale, { month: 'short' })
    return {
      label: `${name} ${String(year).slice(-2)}`,
      title: `${name} ${year}`,
      value: count,
      fill: count === most ? colours.green700 : colours.navy700,
    }
  })
}
