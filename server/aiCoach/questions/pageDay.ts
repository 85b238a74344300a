/** What the page on which a question is asked, and its phrases, tell of the days that it means. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { RiderRecords } from '../riderRecords'
import { anyOf } from './askingHow'
import { isComparing } from './figureSaid'
import { ofMoney } from './ofMoney'
import { type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { type Nuance, type Topic, monthNames, weekdayNames } from './topics'

/** The day of the session or the event on whose page a question is asked. */
export const dayShown = (
  records: RiderRecords,
  { category, id }: { category: AiCoachCategory; id: string },
) =>
  category === 'session'
    ? records.sessions().find((session) => session.id === id)?.day
    : category === 'event'
      ? records.event(id).startDate?.slice(0, 10)
      : undefined

const thatWeekend =
  /\b(that (whole )?|(ese|aquel) |(an |in )?(dem|jenem|das) (ganzen? )?|(w )?(tamten|tamtego|tamtym) )(weekend\w*|wochenende|finde|fin de semana)\b/

const thisWeekend =
  /\b(this (whole )?|(an |in )?(diesem|dieses) (ganzen? )?|(w )?(ten|tego|tym) (caly )?|este )(weekend\w*|wochenende|finde|fin de semana)\b/

const ofRiding: Topic[] = ['rode', 'lap', 'km']

/** "How many laps did I ride this weekend?", on the page of a ride that is over. */
const isOfRideShown = (parsed: ParsedQuestion) =>
  thisWeekend.test(textOf(parsed)) && ofRiding.some((topic) => topicsOf(parsed).has(topic))

const rodeOrPaid = anyOf([
  'did|spent|paid|so far|have i|has it',
  'gekostet|gezahlt|bezahlt|ausgegeben|gefahren|bisher|bislang',
  'dotad|dotychczas|do tej pory|(?:kosztowa|wyda|zaplaci|jezdzi|przejecha|zrobi|wykreci)l\\w*',
  'costo|gaste|pague|hice|rode|he|ha|llevo|hasta ahora',
])

/** "What have I spent this weekend so far?", on the page of an event that has begun. */
const isOfDaysBegun = (parsed: ParsedQuestion) =>
  thisWeekend.test(textOf(parsed)) &&
  rodeOrPaid.test(textOf(parsed)) &&
  [...ofRiding, ...ofMoney].some((topic) => topicsOf(parsed).has(topic))

/** On the page of an event, "that weekend" is the event itself, and on that of a session the one of its day. */
export function withWeekendShown(
  category: AiCoachCategory,
  parsed: ParsedQuestion,
  { isOver, isBegun }: { isOver: boolean; isBegun: boolean },
) {
  const isOfPage = category === 'event' || category === 'session'
  const isShown =
    thatWeekend.test(textOf(parsed)) ||
    (isOver && isOfRideShown(parsed)) ||
    (isBegun && isOfDaysBegun(parsed))
  if (!isOfPage || !isShown) return parsed
  const words = parsed.words.map((word) => ({
    ...word,
    topics: word.topics.filter((topic) => topic !== 'weekend'),
  }))
  const dates = category === 'session' ? { ...parsed.dates, isWeekendShown: true } : parsed.dates
  return { ...parsed, words, dates }
}

const [that, thisOne] = [
  'that|jene[mnrs]?|tamt(?:a|en|ego|ej)|tamta|aquel|ese',
  'this|diese[mnrs]?|ta|ten|te|tej|este',
]
/** "What did this Sunday cost me?", but not "what does this Sunday cost?" */
const over = [
  'did|was|were|spent|paid',
  'war|waren|kostete',
  '(?:wy|po)szl\\w*|(?:by|kosztowa|wyda|zaplaci|jecha|jezdzi|pojecha|przejecha|zrobi|wykreci|mia|wynios)l\\w*',
  'costo|fue|era|estuve|gaste|pague|hice|rode|sali\\w*',
]
const isOver = anyOf(over)
const wasThen = anyOf([...over, 'had|have', 'hat|hab|habe|hatte|bin', 'he|ha'])

const dayMs = 86_400_000
const weekdays: Topic[] = weekdayNames
/** Monday is 0. */
const weekdayOf = (day: string) => (new Date(day).getUTCDay() + 6) % 7

const withoutWeekday = (parsed: ParsedQuestion, at: number, ...instead: Topic[]) => ({
  ...parsed,
  words: parsed.words.map((word, index) =>
    index === at
      ? {
          ...word,
          topics: [...word.topics.filter((one) => !weekdays.includes(one)), ...instead],
        }
      : word,
  ),
})

/** The question with a date in place of its weekday. */
const onDay = (parsed: ParsedQuestion, at: number, day: string): ParsedQuestion => ({
  ...withoutWeekday(parsed, at, monthNames[Number(day.slice(5, 7)) - 1]!),
  dates: { ...parsed.dates, year: day.slice(0, 4), dayOfMonth: Number(day.slice(8, 10)) },
})

/** On the page of a ride that is over, "that Sunday" is its own day if it was a Sunday, otherwise that of its week. */
export function withWeekdayShown(parsed: ParsedQuestion, shown: string): ParsedQuestion {
  const own = weekdayOf(shown)
  const text = textOf(parsed)
  const at = parsed.words.findIndex(({ topics, text: name }) => {
    const weekday = weekdayNames.findIndex((one) => topics.includes(one))
    if (weekday < 0) return false
    const isNamed = (ways: string) => new RegExp(`\\b(?:${ways}) ${name}\\b`).test(text)
    // "el domingo aquel"
    const isThat = isNamed(that) || new RegExp(`\\b${name} (?:aquel|ese)\\b`).test(text)
    return isThat || (weekday === own && isNamed(thisOne) && wasThen.test(text))
  })
  const name = weekdayNames.findIndex((one) => parsed.words[at]?.topics.includes(one))
  if (name < 0) return parsed
  const day = new Date(Date.parse(shown) + (name - own) * dayMs).toISOString()
  return name === own ? withoutWeekday(parsed, at) : onDay(parsed, at, day)
}

const ofTraining: Topic[] = ['train', 'plan', 'physical']
const otherWeekday =
  /^(an?|last|next|this|every|each|eine?[nmr]?|(letzt|nachst|dies|jed)e[nmrs]?|ostatni\w*|nastepn\w*|najblizsz\w*|t[eę]|ta|kazd\w*|una?|este|cada)$/

/** On the page of an event to come, "on Sunday" is its own Sunday, if it has one. */
export function withWeekdayAhead(
  parsed: ParsedQuestion,
  { startDate, endDate }: { startDate: string | null; endDate: string | null },
): ParsedQuestion {
  const { words } = parsed
  const places = words.flatMap(({ topics }, at) =>
    weekdayNames.some((one) => topics.includes(one)) ? at : [],
  )
  const [at = -1, ...others] = places
  const said = topicsOf(parsed)
  const isOther =
    otherWeekday.test(words[at - 1]?.text ?? '') ||
    // "who's coming Tuesday?" names no next one
    ['last' as const, ...ofTraining].some((topic) => said.has(topic)) ||
    wasThen.test(textOf(parsed))
  if (at < 0 || others.length || isOther || !startDate) return parsed
  const weekday = weekdayNames.findIndex((one) => words[at]!.topics.includes(one))
  const untilThen = (weekday - weekdayOf(startDate.slice(0, 10)) + 7) % 7
  const day = new Date(Date.parse(startDate.slice(0, 10)) + untilThen * dayMs).toISOString()
  return day.slice(0, 10) <= (endDate ?? startDate).slice(0, 10) ? onDay(parsed, at, day) : parsed
}

const lastWeekday = /^(last|letzte[nrsm]?|vorige[nrsm]?|ostatni\w*|zeszl\w*|pasado|ultimo)$/
const ofRides: Topic[] = [...ofRiding, 'best', 'record', 'session', 'time', 'ride']

/** "For Friday" is a plan. */
const forWeekday = /^(for|fur|na|para)$/
const beforeName = /^(the|this|den|diesen|ten|te|t|el|este)$/
/** What was done, in the words of riders. */
const didIt = anyOf([
  'did|rode|ridden|went|used|got|ran|(?!need|indeed|speed|feed)\\w{2,}ed',
  '(?!gehen|geben|gegen)ge\\w{3,}(t|en)|fuhr|ging|lief|hatte',
  '\\w{2,}(lem|lam)|byl[oaiy]?|bylismy|ostatni\\w*',
  'hice|hizo|fui|fue|puse|lleve|monte|tuve|estuvo|habia|(he|ha|habia) \\w+do|pasado',
])
/** These ask for what is still to be done. */
const planning = anyOf([
  'do i|should i|will|can i|need|which|what|going to|ready',
  'soll\\w*|muss|brauch\\w*|nehm\\w*|werde?|kann|mach\\w*|kommt?|fahr\\w*|zieh\\w*|welche\\w*',
  'musze|mam|bede|bedzie|potrzebuje|wziac|zabrac|biore|powinien\\w*|jaki\\w*|zaloz\\w*|dam|ustaw\\w*',
  'tengo|debo|deberia|necesito|hara|pongo|llevo|voy|vamos|monto|hay que|sera',
])

/** In German, "was" asks; in English, it tells of the past. */
const germanWhat =
  /\bwas (?=(?:muss|soll|kann|brauch|nehm|zieh|mach|ist|steht|kost|fahr|fur)\w*\b)/g

/** "Which pressure do I set on Friday?" is about the coming one. */
function isPlanned({ words }: ParsedQuestion, at: number, text: string) {
  const isFor = [words[at - 1], words[at - 2]].some(
    (one, back) =>
      forWeekday.test(one?.text ?? '') && (!back || beforeName.test(words[at - 1]?.text ?? '')),
  )
  const said = text.replace(germanWhat, '')
  return (isFor || planning.test(said)) && !wasThen.test(said) && !didIt.test(said)
}

/** "Must I order pads before Tuesday?" means the coming one, "how many laps did I do before Tuesday?" doesn't. */
export function isBeforeWeekday(parsed: ParsedQuestion, nuances: ReadonlySet<Nuance>) {
  const { words } = parsed
  const said = topicsOf(parsed)
  const at = words.findIndex(({ topics }) => weekdayNames.some((one) => topics.includes(one)))
  const isLast = [words[at - 1], words[at + 1]].some((one) => lastWeekday.test(one?.text ?? ''))
  if (at < 0 || isLast) return false
  const text = textOf(parsed)
  const isAhead = said.has('next') || nuances.has('mustI') || nuances.has('ahead')
  const isOfPast = isOver.test(text) || ofRides.some((one) => said.has(one))
  return (isAhead && !isOfPast) || isPlanned(parsed, at, text)
}

/** Between a weekday and its month: "that Sunday back in June", "el domingo aquel de junio". */
const besideWeekday = /^(back|in|of|im|vom|we?|de|del|d|en|aquel|ese|that|this|last|dem)$/

/**
 * "Sunday in June" is the day that the page shows if it is one, otherwise the latest that was ridden or the next one
 * with an event. The whole month is meant if there is none, or one of each.
 */
export function withWeekdayOfMonth(
  parsed: ParsedQuestion,
  { today, days, shown }: { today: string; days: () => string[]; shown?: string },
): ParsedQuestion {
  const { words, dates } = parsed
  const indexOf = (names: Topic[], at: number) =>
    names.findIndex((name) => words[at]?.topics.includes(name))
  const places = (names: Topic[]) => words.flatMap((_, at) => (indexOf(names, at) < 0 ? [] : at))
  const [[weekdayAt = -1, otherDay], [monthAt = -1, otherMonth]] = [
    places(weekdayNames),
    places(monthNames),
  ]
  const isOne = weekdayAt >= 0 && monthAt >= 0 && otherDay === undefined && otherMonth === undefined
  const between = words.slice(Math.min(weekdayAt, monthAt) + 1, Math.max(weekdayAt, monthAt))
  if (!isOne || dates.dayOfMonth || !between.every(({ text }) => besideWeekday.test(text)))
    return parsed
  const isMeant = (day: string) =>
    weekdayOf(day) === indexOf(weekdayNames, weekdayAt) &&
    Number(day.slice(5, 7)) - 1 === indexOf(monthNames, monthAt) &&
    (!dates.year || day.startsWith(dates.year))
  const all = days().filter(isMeant).toSorted()
  const [ridden, ahead] = [all.findLast((one) => one <= today), all.find((one) => one > today)]
  const day = shown && isMeant(shown) ? shown : ridden && ahead ? undefined : (ridden ?? ahead)
  return {
    ...parsed,
    words: words.filter((_, at) => at !== weekdayAt),
    dates: day ? { ...dates, year: day.slice(0, 4), dayOfMonth: Number(day.slice(8)) } : dates,
  }
}

const countedSpans =
  /\b(weeks|months|wochen|monate|tygodnie?|tygodniach|miesiecy|miesiace|semanas|meses)\b/
const shifts: Topic[] = ['last', 'next']

/** "How many weeks" */
export const countsSpans = (text: string) => countedSpans.test(text)

/** "How many weeks", "how many more weeks" */
const counts = ({ words }: ParsedQuestion, span: RegExp) =>
  words.some(
    ({ text }, at) =>
      span.test(text) &&
      words.slice(Math.max(0, at - 2), at).some(({ topics }) => topics.includes('count')),
  )

const weeks = /\b(weeks|wochen|tygodnie?|semanas)\b/

/** "How long is it in weeks?" */
const longInWeeks =
  /\b(how long|wie ?lange?|(jak )?dlugo|ile|cuanto)\b.*\b(in (weeks|wochen)|w tygodniach|en semanas)\b/

export const countsWeeks = (parsed: ParsedQuestion) =>
  counts(parsed, weeks) || longInWeeks.test(textOf(parsed))

const untilThen: Topic[] = ['next', 'nextOne', 'left']

/** "How many weeks until my next track day?", but not "how many weeks did I ride?" */
const countsUntil = (parsed: ParsedQuestion) =>
  counts(parsed, countedSpans) &&
  parsed.words.some(({ topics }) => topics.some((topic) => untilThen.includes(topic)))

/** "How many weeks?" until an event to come, on its page or by its name, are not this week. */
export function withoutSpansCounted(isAhead: boolean, parsed: ParsedQuestion): ParsedQuestion {
  const { dates } = parsed
  if (!(isAhead || countsUntil(parsed)) || dates.isCurrent || dates.lastCount || dates.ago)
    return parsed
  const words = parsed.words.map((word, at) => {
    const isNamed = parsed.words[at - 1]?.topics.some((topic) => shifts.includes(topic))
    return countsSpans(word.text) && !isNamed ? { ...word, topics: [] } : word
  })
  return { ...parsed, words }
}

const thatDay = /\b(that day|(tego|tamtego) dnia|(dem|jenem) tag|(ese|aquel) dia)\b/

/** "June was my breakthrough, what was my best that day?", on the page of a day in June, means that day. */
export const isDayShownIn = (
  text: string,
  range: { from: string; to: string } | undefined,
  shown: string | undefined,
) =>
  !!range &&
  !!shown &&
  thatDay.test(text) &&
  range.from < range.to &&
  range.from <= shown &&
  shown <= range.to

const inOneSpan =
  /\b(in (a|one) (year|month|week)|in einem (jahr|monat)|in einer woche|za (rok|miesiac|tydzien)|(dentro de|en) un (ano|mes)|(dentro de|en) una semana)\b/
const spans: Topic[] = ['season', 'month', 'week', 'next']
const counting: Topic[] = ['count', 'howMuch', 'average']

/** "Will it rain that day, in a year?" means the day of the event that the page shows, but "how much do I ride in a year?" doesn't. */
export function withoutSpanAhead(isAhead: boolean, parsed: ParsedQuestion): ParsedQuestion {
  const said = topicsOf(parsed)
  const text = textOf(parsed)
  const isOfPage = thatDay.test(text) || inOneSpan.test(text)
  if (!isAhead || !isOfPage || parsed.dates.year || counting.some((topic) => said.has(topic)))
    return parsed
  const words = parsed.words.map((word) => ({
    ...word,
    topics: word.topics.filter((topic) => !spans.includes(topic)),
  }))
  return { ...parsed, words }
}

const manySpans =
  /^(weeks|months|years|wochen|monaten?|jahren?|tygodni|miesiecy|miesiace|semanas|meses|anos)$/

/** "Have I been stuck for months?" names no month. */
export function withoutVagueSpans({ words, dates }: ParsedQuestion) {
  const isCounted = ({ text, topics }: ParsedQuestion['words'][number]) =>
    /\d/.test(text) || topics.some((topic) => topic === 'count' || shifts.includes(topic))
  return dates.isCurrent || dates.lastCount || dates.ago || words.some(isCounted)
    ? words
    : words.filter(({ text }) => !manySpans.test(text))
}

const lastTime =
  /\b(last time|letzte[sn]? mal|(ultima|ult) vez|vez anterior|(ostatnim|poprzednim) razem)\b/

/** "What was my time last time here?", but not "quicker than last time here?" or "when was I last here?" */
export const asksLastVisit = (
  text: string,
  said: ReadonlySet<Topic>,
  nuances: ReadonlySet<Nuance>,
) =>
  lastTime.test(text) &&
  !isComparing(nuances) &&
  !(['compare', 'when', 'since', 'session'] as const).some((topic) => said.has(topic))

/** On the page of a ride, the last time at its track is the day there before. */
export function visitBefore(
  records: RiderRecords,
  place: { id?: string } | undefined,
  shown: string | undefined,
) {
  if (!place || !shown) return undefined
  const last = records.rides().find(({ trackId, day }) => trackId === place.id && day < shown)
  return last && { from: last.day, to: last.day }
}

export const dayAfter = (day: string) =>
  new Date(Date.parse(day) + dayMs).toISOString().slice(0, 10)

/** "From the first time to the last" means no last one, and "on weekends" not the next. */
export const topicsMeant = (said: ReadonlySet<Topic>, nuances: ReadonlySet<Nuance>) =>
  new Set(
    [...said].filter(
      (topic) =>
        !(topic === 'last' && nuances.has('firstToLast')) &&
        !(topic === 'weekend' && nuances.has('atWeekends')),
    ),
  )
