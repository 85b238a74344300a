/** A holiday or a date without a year means the coming one, where only that has an event of the rider. */

import { plain } from '../../lib/plainText'
import { isOnDays } from '../answers/eventAsked'
import type { CoachQuestion } from '../answers/answerParts'
import type { RiderRecords } from '../riderRecords'
import { anyOf } from './askingHow'
import { ofMoney } from './ofMoney'
import { monthStems, spellDates } from './spelledDates'
import { monthNames, type Topic, topicsIn } from './topics'

const dated = new RegExp(
  [
    String.raw`(?:christmas|new year.?s) (?:day|eve)|boxing day|heiligabend|silvester|neujahr(?:stag)?`,
    String.raw`(?:erste[rn]?|zweite[rn]?) weihnachtstag|nochebuena|nochevieja|(?:d[ií]a de )?(?:navidad|a[ñn]o nuevo)`,
    String.raw`wigili\p{L}*|sylwest\p{L}*|now(?:y|ego|ym) rok(?:u)?`,
    String.raw`\d{1,2}(?:st|nd|rd|th|\.)? (?:of |de )?(?:${monthStems})\p{L}*`,
    String.raw`(?:${monthStems})\p{L}* \d{1,2}(?:st|nd|rd|th)?`,
    String.raw`\d{1,2}\.\s?\d{1,2}\.`,
  ]
    .map((way) => `(?:${way})`)
    .join('|')
    .replace(/^(.*)$/s, String.raw`(?<![\p{L}\d])(?:$1)(?![\p{L}\d])`),
  'iu',
)
/** "How much will New Year's Eve cost?" is about the coming one, even if nothing is planned for it. */
const willBe = anyOf([
  'will|going to|gonna|ll',
  'wird|werde|werden',
  'bede|bedzie|beda|bedziemy',
  'voy a|va a|vamos a|sera|costara|saldra',
])
const paid: Topic[] = [...ofMoney, 'charged']
const namesYear = /\b20\d\d\b|\d[./-]\d{1,2}[./-]\d\d/

/** The month and the day of a date such as "1 of january", as "01-01". */
function dayIn(date: string) {
  const spelt = spellDates(date)
  const said = topicsIn(spelt)
  const month = monthNames.findIndex((name) => said.has(name)) + 1
  const day = /\d{1,2}/.exec(spelt)?.[0]
  return month && day ? `${String(month).padStart(2, '0')}-${day.padStart(2, '0')}` : undefined
}

export function withYearAhead(
  records: RiderRecords,
  { category, id }: Pick<CoachQuestion, 'category' | 'id'>,
  text: string,
) {
  const found = namesYear.test(text) || !records.sees('events') ? null : dated.exec(text)
  // what asks for no sum finds the coming day by itself
  const isOfSum = paid.some((topic) => topicsIn(text).has(topic))
  const date = found && (isOfSum || willBe.test(plain(text))) ? dayIn(found[0]) : undefined
  if (!found || !date) return text
  const thisYear = Number(records.today.slice(0, 4))
  const ahead = `${date < records.today.slice(5) ? thisYear + 1 : thisYear}-${date}`
  const past = `${Number(ahead.slice(0, 4)) - 1}-${date}`
  const isPlanned = (day: string) =>
    records.events().some((event) => isOnDays(event, { from: day, to: day }))
  const isRidden = isPlanned(past) || records.rides().some(({ day }) => day === past)
  const isOfPage = category === 'event' && isOnDays(records.event(id), { from: ahead, to: ahead })
  const isMeant = isOfPage || willBe.test(plain(text)) || (isPlanned(ahead) && !isRidden)
  if (ahead === records.today || !isMeant) return text
  const end = found.index + found[0].length
  return `${text.slice(0, end)} ${ahead.slice(0, 4)}${text.slice(end)}`
}
