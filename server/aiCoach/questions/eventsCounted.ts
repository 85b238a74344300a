/** "My wife will kill me if I book another track day. How many have I got in 2027?" counts track days. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { clausesOf } from './parsedQuestion'

const events = anyOf([
  'track ?days?|events?|(book|booking|booked) (\\w+ ){0,2}(one|date|day|weekend)',
  'termine?n?|track ?days?|events?|renntrainings?|veranstaltung(en)?',
  'track ?day\\w*|wydarze\\w*|termin\\w*|wyjazd\\w*',
  'track ?days?|rodadas?|eventos?|tandas libres',
])

/** How a question counts what it doesn't name, and what it then counts. */
const counts: [asked: RegExp, named: string][] = [
  [
    /^((?:and |so |but )?how many)(?= (?:have i|do i have|did i book|am i booked|are booked|i got)\b)/,
    '$1 events',
  ],
  [/^((?:und |also )?wie ?viele?)(?= (?:hab|habe|hob|hatte|sind|stehen) )/, '$1 termine'],
  [
    /^((?:a |i |to )?ile)(?= (?:ich |juz )*(?:mam|zarezerwowal[ea]m|zabukowal[ea]m)\b)/,
    '$1 terminow',
  ],
  [/^((?:y |pero )?cuant[oa]s)(?= (?:tengo|llevo|he reservado)\b)/, '$1 eventos'],
]

/** In Polish, rides and track days have the same name: "ile mam wyjazdów na 2027?" counts those to come. */
const ridesAhead =
  /(?<=(?<!\p{L})ile (?:\p{L}+ )*)wyjazd[oó]w(?= (?:\p{L}+ )*na (?:20\d\d|przysz[lł]y|nast[eę]pny|nowy))/iu

export function withEventsCounted(told: string) {
  const message = told.replace(ridesAhead, 'terminów')
  const clauses = clausesOf(message)
  const question = plain(clauses.pop() ?? '').trim()
  const [asked, named] = counts.find(([way]) => way.test(question)) ?? []
  return asked && named && events.test(plain(clauses.join(', '))) && !events.test(question)
    ? question.replace(asked, named)
    : message
}
