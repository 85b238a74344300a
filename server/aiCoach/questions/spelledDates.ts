/** Spells out the dates and parts of a year that riders write in figures or call by a name. */

import { monthNames, topicsIn } from './topics'

const spelled = (day: string, month: string, year = '') => {
  const name = monthNames[Number(month) - 1]
  return name && `${Number(day)} of ${name} ${year.length === 2 ? `20${year}` : year}`
}

/** Days that riders call by their names. */
const feasts: [name: RegExp, date: string][] = [
  [/\b(christmas eve|wigili[aęi]\w*|heiligabend|nochebuena)(?!\w)/gi, '24 of december'],
  [/\b(christmas day|erste[rn]? weihnachtstag|día de navidad)(?!\w)/gi, '25 of december'],
  [/\b(boxing day|zweite[rn]? weihnachtstag)\b/gi, '26 of december'],
  [/\b(new year.?s eve|sylwest(er|ra)|silvester|nochevieja)\b/gi, '31 of december'],
  [
    /\b(new year.?s day|now(?:y|ego|ym) rok(?:u)?|neujahr(?:stag)?|(?:d[ií]a de )?a[ñn]o nuevo)\b/gi,
    '1 of january',
  ],
]

/** Times that riders of some regions call otherwise. */
const regional: [said: RegExp, time: string][] = [
  // by itself "mañana" is tomorrow
  [/(?<!\p{L})a la (ma[ñn]ana|tarde|noche)(?!\p{L}| siguiente)/giu, 'por la $1'],
  [/(?<!\p{L})(a[ñn]o|mes) (?:que|q|k) viene\b/giu, 'próximo $1'],
  [/\b(semana|temporada) (?:que|q|k) viene\b/gi, 'próxima $1'],
  [/(?<!\p{L})[qk] (?=(?:mes|d[ií]a|a[ñn]o|semana)(?!\p{L}))/giu, 'qué '],
  [/\bsaison(?:beginn|anfang|start|auftakt)s?\b/gi, 'anfang der saison'],
  [/\bjahres(?:beginn|anfang)s?\b/gi, 'anfang des jahres'],
  // "when did my season start?" names no time
  [/(?<=\b(?:since|than|at)(?: the| my)? )season (?:start|opener)\b/gi, 'start of the season'],
  // "mają" is no May, but "5 maja" is
  [
    /(?<!\p{L})mają(?!\p{L})|(?<!(?:\d\.?|go|(?<!\p{L})(?:od|do|z|we?|ko[nń]\p{L}+|po[lł]ow\p{L}+|pocz[aą]t\p{L}+)) )(?<!\p{L})maja(?!\p{L}| \d)/giu,
    '',
  ],
  // "wöchem" is "welchem", and no week
  [/(?<!\p{L})wöch(?=e[mnrs]?(?!\p{L}))/giu, 'welch'],
  [/(?<=\b(?:voriges|letztes|vergangenes|dieses|des|dies) )joa(?:hr|r)?\b/gi, 'jahr'],
]

/** How the months begin, in all languages. */
export const monthStems = [
  'jan|feb|march|apr|may|jun|jul|aug|sep|oct|nov|dec',
  'jän|jaen|mär|maer|mai|okt|dez',
  'stycz|lut|marc|kwie|maj|czerw|lip|sierp|wrze|pa[zź]dz|listop|grud',
  'ene|abr|ago|dic',
].join('|')

/** "Junirekord", "Augustzeit" */
const germanMonths =
  'januar|februar|märz|april|mai|juni|juli|august|september|oktober|november|dezember'
const joinedMonth: [said: RegExp, time: string] = [
  new RegExp(
    `(?<!\\p{L})(${germanMonths})(?=(?:rekord|bestzeit|zeit|runde|termin|wochenende)\\p{L}*)`,
    'giu',
  ),
  '$1 ',
]

/** "From July until today" is since July. */
const untilToday: [said: RegExp, time: string][] = (
  [
    ['from|since', 'until|till|til|to', 'today|now', 'since'],
    ['von|vom|seit|ab', 'bis', 'heute|jetzt', 'seit'],
    ['od', 'do', 'dzi[sś]|dzisiaj|teraz', 'od'],
    ['desde|de', 'hasta|a', 'hoy|ahora', 'desde'],
  ] as const
).map(([from, to, now, since]) => [
  new RegExp(
    `(?<!\\p{L})(?:${from}) ((?:${monthStems})\\p{L}*) (?:${to}) (?:${now})(?!\\p{L})`,
    'giu',
  ),
  `${since} $1`,
])

/** In Polish, "from May to August" begins like "since May" and "than in May". */
const betweenMonths: [said: RegExp, time: string] = [
  new RegExp(`(?<!\\p{L})od (?=(?:${monthStems})\\p{L}* do (?:${monthStems}))`, 'giu'),
  'z ',
]

const half = (first: string, second: string) =>
  [
    [first, 'from january to june'],
    [second, 'from july to december'],
  ] as const

/** "The year before last" and "vorgestern" are counted back from today. */
const countedBack: [said: RegExp, time: string][] = [
  [/\b(?:the )?(year|month|week) before last\b/gi, 'two $1s ago'],
  [/\b(?:the )?day before yesterday\b/gi, 'two days ago'],
  [/(?<=\bvor \w+ )monaten\b/gi, 'monate'],
  [/(?<=\b\d+ )lat(?= temu\b)/gi, 'lata'],
  [/\ba decade ago\b/gi, '10 years ago'],
  [/\bvor (?:einem|nem) jahrzehnt\b/gi, 'vor 10 jahren'],
  [/(?<!\p{L})dekad[eę] temu\b/giu, '10 lat temu'],
  [/\bhace una d[eé]cada\b/gi, 'hace 10 años'],
  [/\b(?:im )?vorletzte[smn]? jahr\b/gi, 'vor zwei jahren'],
  [/\b(?:im )?vorletzte[mn] monat\b/gi, 'vor zwei monate'],
  [/\b(?:in der )?vorletzten? woche\b/gi, 'vor zwei wochen'],
  [/\bvorgestern\b/gi, 'vor zwei tagen'],
  [/\bprzedwczoraj\b/gi, 'dwa dni temu'],
  [/(?<!\p{L})(?:el )?(año|mes) antepasado\b/giu, 'hace dos $1s'],
  [/\b(?:la )?semana antepasada\b/gi, 'hace dos semanas'],
  [/\b(?:anteayer|antes de ayer|anti(?:ay)?er)\b/gi, 'hace dos días'],
]

/** Parts of a year, in the words of each language. */
const partsOfYear = [
  ...half(
    String.raw`(?:the )?(?:first|1st) half of (?:the|this) (?:year|season)`,
    String.raw`(?:the )?(?:second|2nd|last) half of (?:the|this) (?:year|season)`,
  ),
  ...half(
    String.raw`(?:de[rnms] |die |das )?(?:erste[nrs]? (?:jahresh[äa]lfte|saisonh[äa]lfte|halbjahr\w*)|erste[nr]? h[äa]lfte (?:des jahres|vom jahr|der saison))`,
    String.raw`(?:de[rnms] |die |das )?(?:zweite[nrs]? (?:jahresh[äa]lfte|saisonh[äa]lfte|halbjahr\w*)|zweite[nr]? h[äa]lfte (?:des jahres|vom jahr|der saison))`,
  ),
  ...half(
    String.raw`pierwsz\p{L}+ (?:p[óo][łl]rocz\p{L}+|po[łl]ow\p{L}+ (?:roku|sezonu))`,
    String.raw`drug\p{L}+ (?:p[óo][łl]rocz\p{L}+|po[łl]ow\p{L}+ (?:roku|sezonu))`,
  ),
  ...half(
    String.raw`(?:el |la )?(?:primer semestre|primera mitad (?:del a[ñn]o|de la temporada|de temporada))`,
    String.raw`(?:el |la )?(?:segundo semestre|segunda mitad (?:del a[ñn]o|de la temporada|de temporada))`,
  ),
].map(([name, span]) => [new RegExp(String.raw`(?<!\p{L})${name}(?!\p{L})`, 'giu'), span] as const)

const noun = String.raw`session|lap|one|run|of|place|turn|tag|lauf|runde|rennen|platz|sesj|okr|tanda|vuelta`

/** "The 27th" without a month, which `extractDates` reads as a day. */
const daysAlone = [
  new RegExp(
    String.raw`(?<=\b(?:on|and|than|vs|against|since|about|for) the )(\d{1,2})(?:st|nd|rd|th)\b(?! (?:${noun}))`,
    'gi',
  ),
  new RegExp(
    String.raw`(?<=\b(?:am|vom|zum|und der|und den) )(\d{1,2})(?:\.|ten|er)(?=\s*(?:$|[?!,]|\s[a-zäöü]))(?!\s(?:${noun}))`,
    'g',
  ),
  /(?<!\p{L}|\d)(\d{1,2})[\s-]?(?:go|ego)(?=\s*(?:$|[?!.,]|\s))/giu,
  /(?<=(?<!\p{L})(?:el d[ií]a|d[ií]a) )(\d{1,2})(?=\s*(?:$|[?!.,]|\s(?!de\b|por\b)))/giu,
  /(?<=(?:^|\s)(?:(?:y|que) el|(?:el|la) del) )(\d{1,2})(?=\s*(?:$|[?!.,]))/giu,
]

/**
 * Spells out dates in figures, so that they are read like "28 June 2026". The day comes before the month, as in
 * the app. A point or a slash alone is no date: "2.1" is a pressure and "15/43" a gearing.
 */
const spellMonths = (text: string) =>
  [
    ...feasts,
    joinedMonth,
    ...untilToday,
    betweenMonths,
    ...regional,
    ...countedBack,
    ...partsOfYear,
  ]
    .reduce((spelt, [name, date]) => spelt.replace(name, date), text)
    .replace(
      /\b(20\d\d)-(\d\d)-(\d\d)\b/g,
      (all, year, month, day) => spelled(day, month, year) ?? all,
    )
    .replace(
      /\b(\d{1,2})([./-])(\d{1,2})\2(20\d\d|\d\d)\b/g,
      (all, day, _, month, year) => spelled(day, month, year) ?? all,
    )
    .replace(/\b(\d{1,2})\.\s?(\d{1,2})\.(?!\d)/g, (all, day, month) => spelled(day, month) ?? all)
    // in Spanish "marca" is a record, in Polish it is March
    .replace(/\b(mi|mejor|la|una|tu|su) marca\b/gi, '$1 record')
    // by itself "may" is no month
    .replace(/\b(\d{1,2})(?:st|nd|rd|th)?\s+may\b/gi, '$1 of may')
    .replace(/\bmay\s+(\d{1,2})(?:st|nd|rd|th)?\b/gi, '$1 of may')
    .replace(
      /\b(from|to|till|until|and|or|vs?|last|next)\s+may\b(?! (i|we|be|have)\b)/gi,
      '$1 of may',
    )
    .replace(/\bmay(?= (?:was|wasn.?t|felt|went|sucked)\b)/gi, 'in of may')
    .replace(
      /\b(my|the|that)\s+may\b(?= (times?|timings?|laps?|pace|best|result|race|visit)\b)/gi,
      '$1 of may',
    )

export function spellDates(text: string) {
  const spelt = spellMonths(text)
  const said = topicsIn(spelt)
  return monthNames.some((month) => said.has(month))
    ? spelt
    : daysAlone.reduce((all, day) => all.replace(day, 'xdayofmonth$1'), spelt)
}
