import type { Token } from '../../lib/vocabulary'
import { monthNames, numberNames, type Topic, weekdayNames } from './topics'

/** A range of days, including both ends. */
export type DateRange = { from: string; to: string }

/** The latest past days that a question may mean, and the next ones to come. */
type Ranges = { past?: DateRange; coming?: DateRange }

const spanUnits = ['season', 'month', 'week'] as const
type Span = { unit: (typeof spanUnits)[number] | 'day'; count: number }

/** What a question says of its dates, beside the names of months and weekdays. */
export type DateDetails = {
  /** "2025". */
  year?: string
  /** 2026, of "2025 and 2026". */
  otherYears?: string[]
  /** "From June to August", not "June and August". */
  isRange?: boolean
  /** 28, of "28 June". */
  dayOfMonth?: number
  /** 3, of "the last 3 weeks". */
  lastCount?: number
  /** 1, of "and the day after?" */
  daysLater?: number
  /** "My last visit this year": the year isn't the last one. */
  isCurrent?: boolean
  /** "That weekend", on the page of a session. */
  isWeekendShown?: boolean
  /** "Before today". */
  isEarlier?: boolean
  /** "Before June" or "before 28 June". */
  isBefore?: boolean
  /** "After August" or "after 28 August". */
  isAfter?: boolean
  /** How far "the year before that" lies before the days that an earlier question named. */
  before?: Span
  /** How long ago the days are: "two weeks ago". */
  ago?: Span & FromDay
}

/** "Two weeks later" and "the week before" count from the day that the page shows, "two weeks ago" from today. */
type FromDay = { isFromPage?: boolean; isLater?: boolean }

const dayMs = 86_400_000
const toDay = (at: number) => new Date(at).toISOString().slice(0, 10)

const isYear = ({ text }: Token<Topic>) => /^20\d\d$/.test(text)
const isMonth = ({ topics }: Token<Topic>) => monthNames.some((name) => topics.includes(name))
const linking = ['of', 'de', 'the', 'del']

/** "Three" as 3. */
function inFigures(word: Token<Topic>) {
  const index = numberNames.findIndex((name) => word.topics.includes(name))
  return index < 0 ? word : { ...word, text: String(index + 2), topics: [] }
}

function dayIn(word: Token<Topic> | undefined) {
  const [, day] = /^(\d\d?)(?:st|nd|rd|th)?$/.exec(word?.text ?? '') ?? []
  return Number(day) >= 1 && Number(day) <= 31 ? Number(day) : undefined
}

const counted: Topic[] = ['lap', 'session', 'km', 'day', 'event']
const countedUnits: Topic[] = ['session', 'day', 'event', 'week', 'month', 'season']

const isOneOf = (word: Token<Topic> | undefined, topics: Topic[]) =>
  !!word?.topics.some((topic) => topics.includes(topic))

/** Where the day stands beside its month: "28 June", "28 de junio", "June 28". */
function dayOfMonthAt(words: Token<Topic>[]) {
  const month = words.findIndex(isMonth)
  const before = linking.includes(words[month - 1]?.text ?? '') ? month - 2 : month - 1
  if (month < 0) return -1
  if (dayIn(words[before])) return before
  return dayIn(words[month + 1]) && !isOneOf(words[month + 2], counted) ? month + 1 : -1
}

const agoWords = /^(ago|temu|her|atras)$/
const agoBefore = /^(vor|przed|hace)$/
const earlierWords =
  /^(earlier|before|prior|wczesniej|przedtem|vorher|fruher|davor|zuvor|antes|previas?|previos?)$/
const laterWords = /^(later|after|afterwards|pozniej|potem|spater|danach|darauf|despues)$/
const oneOf = /^(a|one|the|eine?|jeden|una?|el|la)$/

/** "Two weeks ago", "vor zwei Wochen" and "two weeks later". */
function agoIn(words: Token<Topic>[]) {
  for (const [at, { text }] of words.entries()) {
    const next = words[at + 2]?.text ?? ''
    const isLater = laterWords.test(next)
    const isFromPage = isLater || earlierWords.test(next)
    const count = Number(/^\d\d?$/.exec(text)?.[0] ?? (isFromPage && oneOf.test(text) ? 1 : 0))
    // "two days later" counts from the page in another way
    const units = isFromPage ? spanUnits : ([...spanUnits, 'day'] as const)
    const unit = units.find((one) => words[at + 1]?.topics.includes(one))
    const isAgo = isFromPage || agoWords.test(next) || agoBefore.test(words[at - 1]?.text ?? '')
    if (count && unit && isAgo) return { at, ago: { unit, count, isFromPage, isLater } }
  }
  return undefined
}

/** The latest such day up to today, and the next one; of the month that a page shows, if it shows one. */
function daysAlone(dayOfMonth: number, today: string, shown?: string): Ranges {
  const [year, month] = [Number(today.slice(0, 4)), Number(today.slice(5, 7)) - 1]
  const dayIn = (at: number): DateRange => {
    const day = toDay(Date.UTC(year, at, dayOfMonth))
    return { from: day, to: day }
  }
  const ofPage = shown && `${shown.slice(0, 8)}${String(dayOfMonth).padStart(2, '0')}`
  const isOver = dayIn(month).from <= today
  return {
    past:
      ofPage && ofPage <= today ? { from: ofPage, to: ofPage } : dayIn(isOver ? month : month - 1),
    coming: dayIn(dayIn(month).from >= today ? month : month + 1),
  }
}

const current = /^(?:w )?(this|dies\w*|heuer|te[nj]|tym|tego|obecn\w*|biezac\w*|est[ea])\b/

/** Whether a question names this week, month or year, and no other. */
function saysCurrent(words: Token<Topic>[]) {
  const spans = words.flatMap((word, at) => (isOneOf(word, ['week', 'month', 'season']) ? at : []))
  const [at = -1, ...others] = spans
  return !others.length && [words[at], words[at - 1]].some((one) => current.test(one?.text ?? ''))
}

const beforeToday =
  /^(before|until|counting|without|excluding|except|vor|bis|ohne|ausser|przed|do|bez|oprocz|liczac|antes|antes de|hasta|contar|sin|menos)$/
const beforeDate = /^(before|prior|vor|przed|antes|antes de|antes del)$/
const afterDate = /^(after|past|following|nach|po|tras|despues|despues de|despues del)$/
/** Between such a word and its month: "after the end of August", "nach dem 28. August". */
const besideMonth =
  /^(the|end|of|month|dem|ende|ende des|monat|des|koncu|koncem|miesiacu|de|del|el|mes|final|fin|\d\d?(st|nd|rd|th)?)$/

/** Whether the month at a place is one that the question begins after. */
function isAfterMonth(words: Token<Topic>[], month: number) {
  const before = words.slice(0, month).findLast(({ text }) => !besideMonth.test(text))
  return afterDate.test(before?.text ?? '')
}

/** Up to today, other than "last month", which is the one before this. */
const latestSpan =
  /\b(in|over|during|within) the (last|past) (month|week)\b|\bpast (month|week)\b|\bostatni\w* (miesiac\w*|tydzien|tygodni\w*)\b|\bultim[oa] (mes|semana)\b/

/** "The last weeks" are these many up to today. */
const severalSpans = 4
const latestSpans =
  /\b((last|past) (few |couple of )?(weeks|months)|(letzt|vergangen)e[nr]? (paar )?(wochen|monaten?)|ostatni\w* (kilk\w* )?(tygodni(e|ach)?|miesi(ace|acach|ecy))|ultim[oa]s (semanas|meses))\b/

/** "Until today", which in Polish begins like "to do today". */
const isBeforeToday = (before: string, today: string) =>
  beforeToday.test(before) && !(before === 'do' && today === 'today')

/** Before all records. */
export const always = '2000-01-01'

/** Between two months; in Spanish "a" is the same. */
const rangeWords = /^(to|till|until|through|bis|do|hasta|a)$/

/** Takes the figures of dates out of a question: they are none of its words. */
export function extractDates(said: Token<Topic>[]): DateDetails & { words: Token<Topic>[] } {
  const all = said.map(inFigures)
  const dayAt = dayOfMonthAt(all)
  const countAt = all.findIndex(
    ({ text }, at) =>
      /^\d\d?$/.test(text) && isOneOf(all[at - 1], ['last']) && isOneOf(all[at + 1], countedUnits),
  )
  const [year, ...otherYears] = new Set(all.filter(isYear).map(({ text }) => text))
  const months = all.flatMap((word, at) => (isMonth(word) ? at : []))
  const found = agoIn(all)
  const isOfSpan = (at: number) =>
    !!found &&
    (found.ago.unit === 'day'
      ? at === found.at || at === found.at + 1
      : !!found.ago.isFromPage && (at === found.at || at === found.at + 2))
  const alone = all.map(({ text }) => Number(/^xdayofmonth(\d+)$/.exec(text)?.[1])).find(Boolean)
  const text = all.map((word) => word.text).join(' ')
  const isOneSpan = all.filter((word) => isOneOf(word, ['week', 'month'])).length === 1
  const latest = latestSpans.test(text) ? severalSpans : latestSpan.test(text) ? 1 : undefined
  return {
    year,
    otherYears,
    isCurrent: saysCurrent(all),
    isEarlier: all.some(
      ({ topics, text }, at) =>
        topics.includes('today') &&
        isBeforeToday(all[at - 1]?.text ?? all[at - 2]?.text ?? '', text),
    ),
    isBefore:
      months.length === 1 &&
      all.slice(Math.max(0, months[0]! - 4), months[0]).some(({ text }) => beforeDate.test(text)),
    isAfter: months.length === 1 && isAfterMonth(all, months[0]!),
    isRange:
      months.length > 1 &&
      all.slice(months[0], months.at(-1)).some(({ text }) => rangeWords.test(text)),
    dayOfMonth: dayIn(all[dayAt]) ?? alone,
    ago: found?.ago,
    lastCount: countAt < 0 ? (isOneSpan ? latest : undefined) : Number(all[countAt]?.text),
    words: all
      .filter((_, at) => at !== dayAt && !isOfSpan(at))
      // "the last 3 sessions" are counted, "the last session" is analysed
      .map((word, at) => (at === countAt ? { ...word, topics: ['count' as const] } : word))
      .map((word) => (isYear(word) ? { ...word, topics: ['season' as const] } : word)),
  }
}

/** The first and the last month or weekday that a question names; -1 if it names none. */
function runOf(names: Topic[], said: ReadonlySet<Topic>) {
  const indexes = names.flatMap((name, index) => (said.has(name) ? index : []))
  return { first: indexes[0] ?? -1, last: indexes.at(-1) ?? -1 }
}

/** The months of winter begin with December. */
function monthsSaid(said: ReadonlySet<Topic>) {
  const isWinter = said.has('december') && said.has('january') && !said.has('november')
  return isWinter ? { first: 11, last: said.has('february') ? 13 : 12 } : runOf(monthNames, said)
}

const monthsOf = (year: number, first: number, last = first): DateRange => ({
  from: toDay(Date.UTC(year, first, 1)),
  to: toDay(Date.UTC(year, last + 1, 0)),
})

export const isWholeMonth = ({ from, to }: DateRange) =>
  from.endsWith('-01') && to === monthsOf(Number(from.slice(0, 4)), Number(from.slice(5, 7)) - 1).to

const yearOf = (year: number | string): DateRange => ({
  from: `${year}-01-01`,
  to: `${year}-12-31`,
})

/** The same days some years, months, weeks or days earlier, or later for a negative count. */
function shiftedBack({ from, to }: DateRange, { unit, count }: Span): DateRange {
  if (unit === 'week' || unit === 'day') {
    const days = unit === 'week' ? 7 * count : count
    const earlier = (day: string) => toDay(Date.parse(day) - days * dayMs)
    return { from: earlier(from), to: earlier(to) }
  }
  const months = unit === 'season' ? 12 * count : count
  const [year, month] = [Number(from.slice(0, 4)), Number(from.slice(5, 7)) - 1 - months]
  if (isWholeMonth({ from, to })) return monthsOf(year, month)
  const earlier = (day: string) =>
    toDay(
      Date.UTC(Number(day.slice(0, 4)), Number(day.slice(5, 7)) - 1 - months, Number(day.slice(8))),
    )
  return { from: earlier(from), to: earlier(to) }
}

export const monthOf = (day: string) =>
  monthsOf(Number(day.slice(0, 4)), Number(day.slice(5, 7)) - 1)

/** The month before a whole month, otherwise as many days before others. */
export function spanBefore(range: DateRange) {
  const days = (Date.parse(range.to) - Date.parse(range.from)) / dayMs + 1
  return shiftedBack(
    range,
    isWholeMonth(range) ? { unit: 'month', count: 1 } : { unit: 'day', count: days },
  )
}

/** The day after the one that an earlier question named, or after today. */
function laterBy(count: number, named: Ranges, today: string): Ranges {
  if (!count) return named
  const day = toDay(Date.parse(named.coming?.to ?? today) + count * dayMs)
  return { coming: { from: day, to: day } }
}

/** All days before those that a question names. */
function allBefore({ past, coming }: Ranges, today: string): Ranges {
  const dayBefore = (day: string) => toDay(Date.parse(day) - dayMs)
  return {
    past: past && { from: always, to: dayBefore(past.from) },
    coming: coming && coming.from > today ? { from: today, to: dayBefore(coming.from) } : undefined,
  }
}

/** All days up to today after those that a question names. */
function allAfter({ past, coming }: Ranges, today: string): Ranges {
  const from = past && toDay(Date.parse(past.to) + dayMs)
  return { past: from && from <= today ? { from, to: today } : past, coming }
}

/**
 * Returns the days that a question names, such as "in June" or "last week": as the latest range in
 * the past and as the next one to come. The caller knows which of them the question is about.
 */
export function dateRangesIn(
  said: ReadonlySet<Topic>,
  dates: DateDetails,
  today: string,
  shown?: string,
): Ranges {
  const ranges = rangesNamed(said, dates, { today, shown })
  const named = laterBy(
    dates.daysLater ?? 0,
    dates.isBefore ? allBefore(ranges, today) : dates.isAfter ? allAfter(ranges, today) : ranges,
    today,
  )
  return dates.before && named.past ? { past: shiftedBack(named.past, dates.before) } : named
}

const isSame = (one: DateRange, other: DateRange) => one.from === other.from && one.to === other.to

const nearTimes: Topic[] = ['today', 'yesterday', 'weekend', 'week', 'month', 'dayAlone']
const months: Topic[] = monthNames
const timeNames: Topic[] = [...months, ...weekdayNames, ...nearTimes]

/**
 * Each time that a question names, in the order of its words: today and June, of "am I quicker today
 * than in June". Whole years are left out.
 */
export function timesNamed(
  words: Token<Topic>[],
  dates: DateDetails,
  today: string,
  shown?: string,
): DateRange[] {
  const shifts = words.flatMap(({ topics }) => topics.filter((topic) => topic === 'last'))
  const firstMonth = words.findIndex(isMonth)
  /** The figure of the first date is none of the words any more. */
  const dayAt = (at: number) =>
    at === firstMonth
      ? dates.dayOfMonth
      : dayIn(words[linking.includes(words[at - 1]?.text ?? '') ? at - 2 : at - 1])
  const times = words.flatMap(({ topics }, at) =>
    topics.some((topic) => timeNames.includes(topic)) ? { topics, dayOfMonth: dayAt(at) } : [],
  )
  const all = dates.isRange
    ? [{ topics: times.flatMap(({ topics }) => topics), dayOfMonth: undefined }]
    : times
  const named = all.flatMap(({ topics, dayOfMonth }, at) => {
    // "this month" and "last month"
    const isThis = all.slice(at + 1).some((other) => other.topics.join() === topics.join())
    const said = new Set([...topics, ...(isThis ? [] : shifts)])
    const isAlone = topics.includes('dayAlone')
    const ofDay = { ...dates, dayOfMonth: isAlone ? dates.dayOfMonth : dayOfMonth }
    const range = dateRangesIn(said, ofDay, today, shown).past
    return range ? { range, isOfMonth: topics.some((topic) => months.includes(topic)) } : []
  })
  const isOfLastYear = shifts.length > 0 && words.some((word) => isOneOf(word, ['season']))
  return named.flatMap(({ range, isOfMonth }, at) => {
    const isNew = named.findIndex((one) => isSame(one.range, range)) === at
    if (isNew) return range
    // "this summer" and "last summer", but "today" and "this morning" are one day
    return isOfMonth || isOfLastYear ? shiftedBack(range, { unit: 'season', count: 1 }) : []
  })
}

/** The day, week, month or year that lies so far from the one of a day. */
function spanAgo({ unit, count, isLater }: NonNullable<DateDetails['ago']>, day: string) {
  const [year, month] = [Number(day.slice(0, 4)), Number(day.slice(5, 7)) - 1]
  const at = Date.parse(day)
  const monday = at - ((new Date(at).getUTCDay() + 6) % 7) * dayMs
  const current = {
    day: { from: day, to: day },
    week: { from: toDay(monday), to: toDay(monday + 6 * dayMs) },
    month: monthsOf(year, month),
    season: yearOf(year),
  }[unit]
  return shiftedBack(current, { unit, count: isLater ? -count : count })
}

/** From its first day ridden, as some begin on a Friday. */
function weekendOf(day: string): DateRange {
  const { to } = spanAgo({ unit: 'week', count: 0 }, day)
  const saturday = toDay(Date.parse(to) - dayMs)
  return { from: day < saturday ? day : saturday, to }
}

function rangesNamed(
  said: ReadonlySet<Topic>,
  { year, dayOfMonth, lastCount, isCurrent, isEarlier, isWeekendShown, ago }: DateDetails,
  { today, shown }: { today: string; shown?: string },
): Ranges {
  const now = Date.parse(today)
  const [thisYear, thisMonth] = [Number(today.slice(0, 4)), Number(today.slice(5, 7)) - 1]
  const days = (from: number, to = from): DateRange => ({
    from: toDay(now + from * dayMs),
    to: toDay(now + to * dayMs),
  })
  const both = (range: DateRange) => ({ past: range, coming: range })
  const shift = isCurrent ? 0 : said.has('last') ? -1 : said.has('next') ? 1 : 0
  const shifted = (range: DateRange) => (shift > 0 ? { coming: range } : both(range))

  const months = monthsSaid(said)
  if (months.first >= 0 && dayOfMonth) {
    const dayIn = (of: number) => toDay(Date.UTC(of, months.first, dayOfMonth))
    const past = year ?? (dayIn(thisYear) > today ? thisYear - 1 : thisYear)
    const coming = year ?? (dayIn(thisYear) < today ? thisYear + 1 : thisYear)
    const [from, to] = [dayIn(Number(past)), dayIn(Number(coming))]
    return { past: { from, to: from }, coming: { from: to, to } }
  }
  if (dayOfMonth && said.has('dayAlone')) return daysAlone(dayOfMonth, today, shown)
  if (ago) return { past: spanAgo(ago, (ago.isFromPage && shown) || today) }
  if (isWeekendShown && shown) return { past: weekendOf(shown) }
  if (said.has('today') && isEarlier) return { past: { from: always, to: toDay(now - dayMs) } }
  if (said.has('today')) return both(days(0))
  if (said.has('yesterday')) return { past: days(-1) }
  if (said.has('tomorrow')) return { coming: days(1) }
  if (said.has('dayAfterTomorrow')) return { coming: days(2) }

  const weekday = runOf(weekdayNames, said)
  const todaysWeekday = (new Date(now).getUTCDay() + 6) % 7
  if (weekday.first >= 0) {
    const length = weekday.last - weekday.first
    const sinceLast = (todaysWeekday - weekday.last + 7) % 7
    const untilFirst = (weekday.first - todaysWeekday + 7) % 7
    const past = days(-sinceLast - length, -sinceLast)
    // "last Friday" is none to come
    if (said.has('last') && !said.has('next')) return { past }
    return {
      past,
      coming: days(untilFirst, untilFirst + length),
    }
  }
  // "a weekend in october" may be any of that month
  if (said.has('weekend') && months.first < 0) {
    const saturday = todaysWeekday === 6 ? -1 : 5 - todaysWeekday
    if (said.has('last')) return { past: days(saturday - 7, saturday - 6) }
    // a setup "for the weekend" has nothing to do with the weekend before it
    const isOfRiding = (['rode', 'lap', 'km'] satisfies Topic[]).some((topic) => said.has(topic))
    const ridden = saturday > 0 ? saturday - 7 : saturday
    // at a weekend, the next one is another
    const coming = said.has('next') && saturday <= 0 ? saturday + 7 : saturday
    return {
      past: isOfRiding ? days(ridden, ridden + 1) : undefined,
      coming: days(coming, coming + 1),
    }
  }
  if (said.has('week')) {
    if (lastCount) return { past: days(1 - 7 * lastCount, 0) }
    const monday = shift * 7 - todaysWeekday
    return shifted(days(monday, monday + 6))
  }
  if (months.first >= 0) {
    const named = Number(year ?? thisYear)
    const { first, last } = months
    // "in October next year"
    if (!year && shift > 0 && said.has('season'))
      return { coming: monthsOf(named + 1, first, last) }
    return {
      past: monthsOf(year || first <= thisMonth ? named : named - 1, first, last),
      coming: monthsOf(year || last >= thisMonth ? named : named + 1, first, last),
    }
  }
  if (said.has('month')) {
    if (lastCount)
      return {
        past: {
          from: toDay(Date.UTC(thisYear, thisMonth - lastCount, Number(today.slice(8)) + 1)),
          to: today,
        },
      }
    return shifted(monthsOf(thisYear, thisMonth + shift))
  }
  if (year) return both(yearOf(year))
  if (said.has('season') && lastCount)
    return { past: { from: `${thisYear - lastCount + 1}-01-01`, to: today } }
  return said.has('season') ? shifted(yearOf(thisYear + shift)) : {}
}
