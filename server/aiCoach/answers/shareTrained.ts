/** "How many of my exercises have I done, in percent?" */

import type { Texts } from '../../lib/language'
import { capitalized, type Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { DateRange } from '../questions/dateRanges'
import { dateRangeText } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import type { Answer } from '../answer'
import { isDone } from './daysTrained'

const texts = {
  share: {
    en: '{when}: {share} of the plan, {done} of {total} exercises.',
    pl: '{when}: {share} planu, {done} z {total} ćwiczeń.',
    de: '{when}: {share} vom Plan, {done} von {total} Übungen.',
    es: '{when}: {share} del plan, {done} de {total} ejercicios.',
  },
  thisWeek: { en: 'This week', pl: 'Ten tydzień', de: 'Diese Woche', es: 'Esta semana' },
} satisfies Record<string, Texts>

const share = anyOf([
  'percent(age)?|per cent',
  'prozent\\w*',
  'procent\\w*',
  'porcentaje|por ciento',
])
/** "At 80 percent" says how hard to ride. */
const withFigure = /\d (per ?cent|prozent|procent|por ciento)/

export const asksShare = (text: string) => share.test(text) && !withFigure.test(text)

const dayMs = 86_400_000
const dayAfter = (day: string, days: number) =>
  new Date(Date.parse(day) + days * dayMs).toISOString().slice(0, 10)

/** How much of the plans is done whose weeks a time touches; of this week's if none is named. Undefined if there was no plan. */
export function shareTrained(
  records: RiderRecords,
  formatter: Formatter,
  range?: DateRange,
): Answer | undefined {
  const { say, percent } = formatter
  const { from, to } = range ?? { from: records.today, to: records.today }
  const exercises = records
    .training()
    .past(formatter.tag)
    .filter(({ weekStartDate }) => {
      const monday = weekStartDate.slice(0, 10)
      return monday <= to && dayAfter(monday, 6) >= from
    })
    .flatMap(({ days }) => days.flatMap((day) => day.exercises))
  if (!exercises.length) return undefined
  const done = exercises.filter(isDone).length
  return {
    head: say(texts.share, {
      when: range ? capitalized(dateRangeText(range, formatter)) : say(texts.thisWeek),
      share: percent(done / exercises.length),
      done,
      total: exercises.length,
    }),
  }
}
