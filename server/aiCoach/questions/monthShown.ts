/** On the page of an event, "that June one" is the event itself, and not all of June. */

import { plain } from '../../lib/plainText'
import { asksIfRained } from '../answers/wetDays'
import type { CoachQuestion } from '../answers/answerParts'
import type { RiderRecords } from '../riderRecords'
import { anyOf } from './askingHow'
import { dayShown } from './pageDay'
import { monthNames, topicsIn } from './topics'

/** How a month stands for the event of the page: `name` is the month as it was typed. */
const waysToMeanIt = (name: string) => [
  `(that|the|this) (\\w+ )?${name} (one|event|track ?day|trip|weekend|thing)`,
  `(that|the) (one|event|track ?day|trip) (back )?in ${name}|(there|then|that time) (back )?in ${name}`,
  `(da|dort|dem|der|das|damals|dabei) im ${name}|im ${name} (da|dort|damals|dabei)`,
  `(tam|wtedy|tamten|tamtym|tym|ten) (\\w+ )?(w )?${name}|w ${name} (tam|wtedy)`,
  `(ese|esa|aquel|aquella|alli|ahi) (\\w+ )?(de|en) ${name}|(el|la) de ${name}|en ${name} (alli|ahi)`,
]

/** A weekday is that of a day, and no month was wet as a whole. */
const ofOneDay = anyOf([
  'week ?day|day of the week',
  'wochentag\\w*|\\w*geregnet',
  'dzien tygodnia',
  'dia de (la )?semana',
])

const before = /(?:(?:back |in |im |w |we |z |ze |en |de |of |vom )+)?$/i

/** A message without the month that stands for the event of its page; a year or a date beside it says what it means. */
export function withoutMonthShown(
  records: RiderRecords,
  { category, id }: Pick<CoachQuestion, 'category' | 'id'>,
  text: string,
) {
  const shown = category === 'event' ? dayShown(records, { category, id }) : undefined
  if (!shown || shown >= records.today || /\d/.test(text)) return text
  const month = monthNames[Number(shown.slice(5, 7)) - 1]!
  const name = text.split(/[^\p{L}]+/u).find((word) => topicsIn(word).has(month))
  const said = plain(text)
  const isMeant =
    !!name &&
    (new RegExp(`\\b(${waysToMeanIt(plain(name)).join('|')})\\b`).test(said) ||
      ofOneDay.test(said) ||
      asksIfRained(said))
  if (!isMeant) return text
  const at = text.indexOf(name)
  return `${text.slice(0, at).replace(before, '')}${text.slice(at + name.length).trimStart()}`.trim()
}
