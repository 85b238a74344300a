/** "What pressures did I run when it last rained there?" means the day of the latest wet ride there, and no dry one since. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../../lib/plainText'
import type { CoachQuestion } from '../answers/answerParts'
import type { RiderRecords } from '../riderRecords'
import { anyOf } from './askingHow'
import { namesOf } from './namedRecords'
import { parseQuestion } from './parsedQuestion'
import { homeOf } from './scope'

/**
 * Each entry begins with its own space and is optional as a whole, so the patterns below can put
 * it between two words and still match when the rider names no place.
 */
const here = {
  en: '(?: (?:here|there))?',
  pl: '(?: (?:tu|tutaj|tam))?',
  de: '(?: (?:hier|da|dort))?',
  es: '(?: (?:aqu[ií]|all[ií]|ah[ií]))?',
}
/** Each with the words that say the same of a day. */
const ways: [said: string, wet: string][] = [
  [
    `when it(?: was)?${here.en} last (?:rain(?:ed|ing)|pour(?:ed|ing)|wet)|(?:the )?last time(?: that)? it(?: was)?${here.en} (?:rain(?:ed|ing)|pour(?:ed|ing)|wet)|(?:the )?last time(?: i (?:was|rode)(?: (?:out|here|there))?)? in the (?:rain|wet)|in the last rain`,
    'in the wet on',
  ],
  [
    `(?:als|wie|wo) es${here.de} (?:das letzte mal|zuletzt|letztes mal)${here.de} (?:geregnet hat|regnete|nass war|gegossen hat)|beim letzten(?: mal)? (?:regen|im regen|im nassen)|(?:das )?letzte[sn]? mal (?:im regen|im nassen|bei regen|bei nässe|(?:als|wo) es${here.de} (?:geregnet hat|nass war|regnete))`,
    'im nassen am',
  ],
  [
    `(?:jak|gdy|kiedy) ostatnio${here.pl} (?:pada[łl]o|la[łl]o|by[łl]o mokro|pada[łl] deszcz)|ostatnim razem,? (?:(?:jak|gdy|kiedy)${here.pl} (?:pada[łl]o|la[łl]o|by[łl]o mokro|pada[łl] deszcz)|na mokrym|w deszczu)|(?:podczas|w czasie) ostatniego deszczu`,
    'na mokrym',
  ],
  [
    `(?:la )?[uú]ltima vez (?:que|q)${here.es} (?:llovi[oó]|estuvo mojado|estaba mojado|hubo lluvia)|cuando${here.es} llovi[oó]${here.es} por [uú]ltima vez|(?:la )?[uú]ltima vez (?:en mojado|con lluvia|bajo la lluvia)`,
    'en mojado el',
  ],
]
/**
 * `\p{L}` lookarounds stand in for `\b`, which knows only ASCII letters and would find no word
 * start before the "ú" of "última". The group around `said` makes them hold for every alternative.
 * Without the `g` flag, `test` keeps no position between calls and `replace` changes the first
 * match only.
 */
const lastRain = ways.map(
  ([said, wet]) => [new RegExp(String.raw`(?<!\p{L})(?:${said})(?!\p{L})`, 'iu'), wet] as const,
)

/** "When did it last rain here?": of days without a ride, no weather is recorded. */
const dayOfRain: [said: RegExp, ride: string][] = [
  [
    /(?<!\p{L})when (?:did it(?: here| there)? last (?:rain|pour)|was the last time (?:that )?it (?:rained|poured|was wet))(?!\p{L})/iu,
    'when did I last ride in the wet',
  ],
  [
    /(?<!\p{L})wann (?:hat|hats) (?:es )?(hier |da |dort |)(?:zuletzt|das letzte mal) geregnet(?!\p{L})/iu,
    'wann bin ich $1zuletzt im Nassen gefahren',
  ],
  [
    /(?<!\p{L})kiedy ostatnio (tu |tutaj |tam |)(?:pada[łl]o|la[łl]o|by[łl]o mokro|pada[łl] deszcz)(?!\p{L})/iu,
    'kiedy ostatnio jeździłem $1na mokrym',
  ],
  [
    /(?<!\p{L})cu[áa]ndo (?:fue la [uú]ltima vez que llovi[óo]|llovi[óo]( aqu[íi]| all[íi]|) por [uú]ltima vez)(?!\p{L})/iu,
    'cuándo rodé$1 por última vez en mojado',
  ],
]

/** "When was the last time it rained here?" asks for that day itself. */
const asksWhen = anyOf([
  '^(and |so )?(when|how long ago|how many days|did|has)',
  '^(und )?(wann|wie lange|vor wie viel\\w*|hat)',
  '^(a |i )?(kiedy|jak dawno|ile (dni )?temu|czy)',
  '^(y )?(cuando|hace cuanto|cuanto hace)',
])

/** What was ridden with the record of the page. */
const rodeWith: Partial<Record<AiCoachCategory, 'motorcycleId' | 'setupId'>> = {
  motorcycle: 'motorcycleId',
  setup: 'setupId',
}

export function spellLastRain(
  records: RiderRecords,
  { category, id }: Pick<CoachQuestion, 'category' | 'id'>,
  text: string,
) {
  // Tried on the text as typed, hence the accented variants in `ways`. The first language that
  // matches wins; with no match both names are undefined.
  const [said, wet] = lastRain.find(([way]) => way.test(text)) ?? []
  if (asksWhen.test(plain(text)))
    return dayOfRain.reduce((asked, [rained, ride]) => asked.replace(rained, ride), text)
  // Without sight of the sessions no ride can be looked up, so the wording stays.
  if (!said || !records.sees('sessions')) return text
  // A track named in the message wins over the one that belongs to the page.
  const place = parseQuestion(namesOf(records), text).named.place ?? homeOf(records, category, id)
  // Undefined on other pages, which drops this condition below. Tires are checked apart, as a ride
  // holds two of them.
  const thing = rodeWith[category]
  // `find` stops at the first match, so this is the latest wet ride only as long as `rides()`
  // lists the newest first. A place without an id is still compared, and doesn't widen the search
  // to other tracks.
  const last = records
    .rides()
    .find(
      (ride) =>
        ride.isWet &&
        (!place || ride.trackId === place.id) &&
        (!thing || ride[thing] === id) &&
        (category !== 'tire' || [ride.frontTireId, ride.rearTireId].includes(id)),
    )
  // With no such ride the weather alone is kept: "in the wet on" loses its "on", while "na mokrym"
  // has no such word to lose. `wet` is set whenever `said` is, since both come from one pair.
  return text.replace(said, last ? `${wet} ${last.day}` : wet!.replace(/ (on|am|el)$/, ''))
}
