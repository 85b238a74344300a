/** What the team's calendar holds beside races: calls, journeys, test days. */

import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { dayOf } from './eventAsked'
import { daysUntil } from './eventFigures'

const texts = {
  dates: {
    en: 'In your team’s calendar: {dates}',
    pl: 'W kalendarzu Twojego zespołu: {dates}',
    de: 'Im Kalender deines Teams: {dates}',
    es: 'En el calendario de tu equipo: {dates}',
  },
  repeated: {
    en: 'from {day}, repeated',
    pl: 'od {day}, powtarza się',
    de: 'ab {day}, wiederholt sich',
    es: 'desde el {day}, se repite',
  },
} satisfies Record<string, Texts>

/** More would hide the events of the rider. */
const mostDates = 6

/** Those of some days between two; nothing if there are none. The races that he rides are told by themselves. */
export async function teamDatesText(
  records: RiderRecords,
  { say, list, day }: Formatter,
  { isThen, from, to }: { isThen: (day: string) => boolean; from?: string; to: string },
) {
  const days = daysUntil({ startDate: to }, records.today) + 1
  const ridden = new Set(records.teamRaces().map(({ startDate }) => dayOf(startDate)))
  const dates = (await records.teamCalendar(days, from)).filter(
    ({ type, startDate }) =>
      isThen(dayOf(startDate)) && !(type === 'RACE' && ridden.has(dayOf(startDate))),
  )
  const textOf = ({ title, startDate, isRecurring }: (typeof dates)[number]) =>
    `${title} (${isRecurring ? say(texts.repeated, { day: day(startDate) }) : day(startDate)})`
  return dates.length
    ? say(texts.dates, { dates: list(dates.slice(0, mostDates).map(textOf)) })
    : undefined
}
