/** "Quicker than at the end of June?" and "since my first day in June" mean the day on which the rider was out then. */

import { plain } from '../../lib/plainText'
import type { CoachQuestion } from '../answers/answerParts'
import { daysOf, isTimed } from '../answers/sessionFigures'
import type { RiderRecords } from '../riderRecords'
import { anyOf } from './askingHow'
import { namesOf } from './namedRecords'
import { parseQuestion } from './parsedQuestion'
import { homeOf } from './scope'
import { ofMoney } from './ofMoney'
import { monthStems } from './spelledDates'
import { monthNames, topicsIn } from './topics'

type Part = 'first' | 'last' | 'early' | 'middle' | 'late'

const here = String.raw`(?: (?:here|there|hier|dort|tutaj|tu|tam|aqu[ií]|all[ií]))?`
const day = '(?:day|time|tag|mal|dzie[nń]|dnia|dniu|dniem|raz\\p{L}*|d[ií]a|vez)'

/** Each is followed by the name of a month. */
const parts: Record<Part, string[]> = {
  first: [
    `(?:(?:on|at) )?(?:the |my )?(?:very )?first ${day}${here}(?: out)?(?: back)? (?:in|of)`,
    `(?:erste[nrsm]?|1\\.) ${day}${here} (?:im|in|vom)`,
    `pierwsz\\p{L}+ ${day}${here} we?`,
    `(?:mi )?primer[ao]? ${day}${here} (?:de|en)`,
  ],
  last: [
    `(?:(?:on|at) )?(?:the |my )?(?:very )?last ${day}${here}(?: out)?(?: back)? (?:in|of)`,
    `letzte[nrsm]? ${day}${here} (?:im|in|vom)`,
    `ostatni\\p{L}* ${day}${here} we?`,
    `(?:mi )?[uú]ltim[ao] ${day}${here} (?:de|en)`,
  ],
  early: [
    '(?:(?:at|in) )?(?:the )?(?:start|beginning) of|early(?: in)?',
    '(?:zu )?(?:anfang|beginn)(?: vom| des| im)?',
    '(?:na |z |od )?pocz[aą]tk(?:u|iem)|pocz[aą]tek',
    '(?:a |al |el )?(?:principios?|comienzos?|inicios?) de',
  ],
  middle: ['(?:in )?(?:the )?mid(?:dle of)?', 'mitte', '(?:w )?po[lł]owie', '(?:a )?mediados de'],
  late: [
    '(?:(?:at|in) )?(?:the )?end of|late(?: in)?',
    'ende?(?: vom| des)?',
    '(?:pod |na |z )?(?:ko[nń]c(?:u|em|[oó]wce)|koniec|ko[nń]ca)',
    '(?:a |al |el )?(?:finales|final|fines|fin) de',
  ],
}

const asked = (Object.keys(parts) as Part[]).map((part) => ({
  part,
  pattern: new RegExp(
    String.raw`(?<!\p{L})(?:${parts[part].join('|')}) (?<month>\p{L}{3,})(?!\p{L})`,
    'giu',
  ),
})) // it has no other keys

const comparing = anyOf([
  'quick\\w*|fast\\w*|slow\\w*|better|improv\\w*|knock\\w*|gain\\w*|shav\\w*|(took|taken) off|compar\\w*|against|vs?|versus|stack\\w* up|gap|difference',
  'verbesser\\w*|besser|schnell\\w*|langsam\\w*|gewonnen|rausgeholt|gegen(uber)?|vergl\\w+|unterschied',
  'popraw\\w*|urwa\\w*|lepi?ej|lepsz\\w+|szyb\\w+|wolniej\\w*|zyska\\w*|kontra|porown\\w*|wobec|wzgledem|roznic\\w*',
  'mejor\\w*|rapid\\w+|lent[oa]s?|quita\\w*|baja\\w*|gana\\w*|recort\\w*|contra|compar\\w*|respecto|frente|diferencia',
])
/** A bill or the weather of the end of June may be that of another day. */
const comparesPace = (text: string) =>
  comparing.test(plain(text)) && !ofMoney.some((topic) => topicsIn(text).has(topic))

/** On the page of an event, the first time at its track is no session of that day. */
const firstVisit = new RegExp(
  [
    String.raw`(?:my |the )?(?:very )?first (?:time|day|visit)(?: ever)?(?: (?:here|there))?`,
    String.raw`erste[nrsm]? (?:mal|tag|besuch)(?: (?:hier|dort))?`,
    String.raw`pierwsz\p{L}+ (?:dnia|dniem|dzie[nń]|raz\p{L}*|wizyt\p{L}*)(?: (?:tu|tutaj|tam))?`,
    String.raw`(?:mi |la |el )?primer[ao]? (?:d[ií]a|vez|visita)(?: (?:aqu[ií]|all[ií]))?`,
  ]
    .map((way) => String.raw`(?<!\p{L})${way}(?!\p{L})`)
    .join('|'),
  'iu',
)

const dayOf = (date: string) => Number(date.slice(8))
const [lastEarly, firstLate] = [12, 19]

/** The day that is meant of those ridden in the latest such month. */
function dayMeant(part: Part, days: string[]) {
  const [first, last] = [days[0], days.at(-1)]
  if (!first || !last) return undefined
  if (part === 'first') return first
  if (part === 'last') return last
  // "the beginning" of a month that was first ridden on its 14th is that day
  if (part === 'early') return dayOf(first) <= lastEarly || days.length > 1 ? first : undefined
  if (part === 'late') return dayOf(last) >= firstLate || days.length > 1 ? last : undefined
  return days.find((one) => dayOf(one) > lastEarly - 2 && dayOf(one) < firstLate + 2)
}

/** "In which month was I quickest, in June or in July?" asks one question. */
const monthsApart = new RegExp(
  String.raw`,\s+(?=(?:(?:in|im|en|we?) )?(?:${monthStems})\p{L}* (?:or|oder|czy|o) (?:(?:in|im|en|we?) )?(?:${monthStems}))`,
  'giu',
)

/** Only where lap times are compared. */
export function spellPartsOfMonth(
  records: RiderRecords,
  { category, id }: Pick<CoachQuestion, 'category' | 'id'>,
  message: string,
) {
  const text = message.replace(monthsApart, ' ')
  const isOfVisit = category === 'event' && firstVisit.test(text)
  const isNamed = isOfVisit || asked.some(({ pattern }) => text.search(pattern) >= 0)
  if (!isNamed || !comparesPace(text) || !records.sees('sessions')) return text
  const place = parseQuestion(namesOf(records), text).named.place ?? homeOf(records, category, id)
  const ridden = daysOf(
    records.sessions().filter((ride) => isTimed(ride) && (!place || ride.trackId === place.id)),
  )
  const spelled = asked.reduce(
    (said, { part, pattern }) =>
      said.replace(pattern, (whole, ...groups) => {
        const { month } = groups.at(-1) as { month: string } // the expression names this group
        const at = monthNames.findIndex((name) => topicsIn(month).has(name))
        const inMonth = ridden.filter((one) => Number(one.slice(5, 7)) === at + 1)
        const year = inMonth.at(-1)?.slice(0, 4) ?? ''
        const meant = dayMeant(
          part,
          inMonth.filter((one) => one.startsWith(year)),
        )
        return at < 0 || !meant ? whole : `${dayOf(meant)} ${month}`
      }),
    text,
  )
  return isOfVisit && ridden[0] ? spelled.replace(firstVisit, ridden[0]) : spelled
}
