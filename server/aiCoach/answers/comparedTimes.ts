/** Compares the best laps of times that a question names, as in "am I quicker than in June?" */

import type { Session } from '@/contract/sessions'
import type { Answer } from '../answer'
import { comparisonTexts as texts } from './comparisonTexts'
import { type Answering, weatherWord } from './answerParts'
import { comparedFigure } from './comparedFigures'
import { comparedInDay, isOtherNamed, otherNamed, rideCompared } from './comparedInDay'
import { withRides } from './figureAnswers'
import { figureTexts, partTexts } from './figureTexts'
import { capitalized, type Formatter } from '../formatter'
import { bestOfMonths } from './monthlyBests'
import { meansToday, ridesOfDay, whenRidden } from './partOfDay'
import type { RiderRecords } from '../riderRecords'
import type { DateRange } from '../questions/dateRanges'
import { dateRangeText, type Scope } from '../questions/scope'
import { quickerThenText } from './quickerThen'
import { isForTeam } from './rides'
import { withReasons } from './rideDifferences'
import { daysOf, groupsOf, isTimed, quickest, type TimedSession } from './sessionFigures'
import { sinceLastVisit } from './visitGains'
import { yesOrNo } from './yesOrNo'

type Pair = { now: TimedSession; before: TimedSession }

const isIn =
  ({ from, to }: DateRange) =>
  ({ day }: Session) =>
    day >= from && day <= to

/** All rides that the question is about, whatever times it names. */
const ridesMeant = (records: RiderRecords, scope: Scope): Session[] =>
  scope.category === 'session' || scope.category === 'event'
    ? records.rides().filter(({ trackId }) => trackId === scope.place?.id)
    : scope.withRecordings().whenever

/** The rides on the page of a session or an event: they are what is compared. */
function ridesOfPage(records: RiderRecords, rides: Session[], scope: Scope) {
  const { category, related, place, home } = scope
  if (place?.id !== home?.id) return []
  if (category === 'session') {
    const own = rides.find(({ id }) => id === related.session)
    if (!own) return []
    const named = rideCompared(records, scope, { rides, shown: own })
    if (named && named !== own) return [named]
    return meansToday(scope, own, records.today) ? ridesOfDay(rides, own) : [own]
  }
  // "then or today?" is about the day of the page, whatever event is on today
  const event = scope.said.has('nextOne') ? related.event : scope.id
  return category === 'event' ? rides.filter(({ eventId }) => eventId === event) : []
}

/** The best laps of both times at each track, in the same weather if there are any. */
function pairsOf(now: Session[], before: Session[]): Pair[] {
  const inLike = (keyOf: (session: Session) => string) =>
    [...groupsOf(now, keyOf)].flatMap(([key, group]): Pair[] => {
      const [best, other] = [quickest(group), quickest(before.filter((one) => keyOf(one) === key))]
      return best && other && best.id !== other.id ? [{ now: best, before: other }] : []
    })
  const alike = inLike(({ trackId, isWet }) => `${trackId} ${isWet}`)
  return alike.length
    ? alike.sort((one, other) => Number(one.now.isWet) - Number(other.now.isWet))
    : inLike(({ trackId }) => trackId)
}

/** Between two named times, laps on the rider's own motorcycle tell more than one for the team. */
function pairsToTell({ now, before, other }: Sides): Pair[] {
  const [ownNow, ownBefore] = [now, before].map((rides) => rides.filter((one) => !isForTeam(one)))
  const own = other ? pairsOf(ownNow!, ownBefore!) : []
  return own.length ? own : pairsOf(now, before)
}

/** "Was I quicker in the race in July?" asks whether that was the quicker one, unlike "quicker than in July". */
const isOfThatTime = ({ nuances, said }: Scope) =>
  nuances.has('quicker') !== nuances.has('slower') && !nuances.has('than') && !said.has('since')

/** The rides that are compared, and their times. */
type Sides = {
  time: DateRange
  other?: DateRange
  before: Session[]
  now: Session[]
  /** The later ones are the latest: "am I quicker than in June?" */
  isSince: boolean
}

function firstDayOf(rides: Session[]) {
  const [first] = daysOf(rides.filter(isTimed))
  return rides.filter(({ day }) => day === first)
}

/** "Since May" begins with the first day after it, if there was none in May, or with what was ridden before an only day. */
const beginningOf = (now: Session[], earlier: Session[]) =>
  daysOf(now.filter(isTimed)).length > 1 ? firstDayOf(now) : earlier

function sidesOf(records: RiderRecords, scope: Scope): Sides | undefined {
  const rides = ridesMeant(records, scope)
  const own = ridesOfPage(records, rides, scope)
  const [first, second] = scope.times
  const latest = rides[0]?.day
  if (!first || !latest) return undefined
  // "than in the race in July", "than on the morning in May"
  const isNamed = isOtherNamed(records, scope)
  const during = (one: DateRange) => rides.filter((ride) => isIn(one)(ride) && isNamed(ride))
  if (second) {
    const [time, other] = first.from < second.from ? [first, second] : [second, first]
    const isSince = other.from === records.today
    // "today" is no race where a question compares it with one
    const part = scope.compared?.now
    const ofToday = rides.filter(
      (ride) =>
        isIn(other)(ride) &&
        (!part?.half || records.clocks().hourOf(ride) < 12 === (part.half === 'morning')),
    )
    return { time, other, before: during(time), now: isSince ? ofToday : during(other), isSince }
  }
  if (own.length) {
    if (own.some(isIn(first))) return undefined
    const then = during(first)
    // "am I quicker today than then?"
    const isTodayFirst = first.from === records.today && scope.isFromToday
    return (isOfThatTime(scope) || isTodayFirst) && then.some(isTimed)
      ? { time: first, before: own, now: then, isSince: true }
      : { time: first, before: then, now: own, isSince: true }
  }
  if (scope.nuances.has('than') && first.to < latest) {
    const now = rides.filter(({ day }) => day > first.to)
    const then = during(first)
    const earlier = rides.filter(({ day }) => day < first.from)
    const before = then.some(isTimed) || !scope.said.has('since') ? then : beginningOf(now, earlier)
    return { time: first, before, now, isSince: true }
  }
  const race = isOfThatTime(scope) ? scope.compared?.now?.type : undefined
  if (race) {
    const then = rides.filter((ride) => isIn(first)(ride) && ride.type === race)
    const since = rides.filter(({ day }) => day > first.to)
    if (pairsOf(then, since).length) return { time: first, before: since, now: then, isSince: true }
  }
  // "did I get quicker in July" compares July with all before it
  const before = rides.filter(({ day }) => day < first.from)
  const now = during(first)
  const isPossible = first.from !== first.to && pairsOf(now, before).length > 0
  return isPossible ? { time: first, before, now, isSince: false } : undefined
}

/** The quicker one of two laps first, with the days of both. */
export function quickerText(
  [one, other]: [TimedSession, TimedSession],
  { say, lap, seconds, day }: Formatter,
  isHere = false,
) {
  const [quick, slow] = one.bestLapTime > other.bestLapTime ? [other, one] : [one, other]
  return say(texts.quickerOn, {
    day: day(quick.day),
    gap: seconds(slow.bestLapTime - quick.bestLapTime),
    lap: lap(quick.bestLapTime),
    past: lap(slow.bestLapTime),
    other: isHere ? day(slow.day) : `${slow.track.name}, ${day(slow.day)}`,
  })
}

/** The later lap against the earlier one, which is told with its hour if that matters. */
export function sinceText(
  records: RiderRecords,
  { now, before, isAtHour = false }: Pair & { isAtHour?: boolean },
  formatter: Formatter,
  scope: Scope,
) {
  const { say, lap, seconds, day } = formatter
  const gapMs = now.bestLapTime - before.bestLapTime
  const isOfPage = ({ id }: Session) => scope.category === 'session' && id === scope.related.session
  const { type, half } = otherNamed(scope)
  const other = isOfPage(before) ? now : before
  // "did I beat my June time this morning?", "… in the first run?"
  const isOfHalf = (ride: Session) =>
    ride === now && (!!scope.compared?.now?.half || !!scope.rideNamed)
  const whenOf = (ride: Session) =>
    isOfPage(ride) || isOfHalf(ride) || (ride === other && (type || half || isAtHour))
      ? whenRidden(records, ride, formatter)
      : day(ride.day)
  const then = quickerThenText({ now, before }, whenOf, formatter, scope)
  if (then) return then
  // "in summer or today?" is no question for a yes
  const isEither = scope.times.length > 1 && !scope.nuances.has('than') && !scope.said.has('since')
  const answer = isEither
    ? undefined
    : yesOrNo(gapMs, { ...scope, isInOrder: now.day < before.day })
  return capitalized(
    say(gapMs > 0 ? texts.slower : texts.quicker, {
      answer: answer ? say(answer) : '',
      gap: seconds(gapMs),
      lap: lap(now.bestLapTime),
      now: `${now.track.name}, ${whenOf(now)}`,
      past: lap(before.bestLapTime),
      other: scope.place ? whenOf(before) : `${before.track.name}, ${whenOf(before)}`,
    }),
  )
}

/** Why two times can't be compared. */
function nothingCommon(
  { time, other, before, now }: Sides,
  formatter: Formatter,
  scope: Scope,
): Answer {
  const { say, day } = formatter
  const { place } = scope
  const { type, half } = otherNamed(scope)
  const part = type ?? half
  const textOf = (one: DateRange) => dateRangeText(one, formatter)
  const last = before.find(isTimed)
  const missing = !last ? time : other && !quickest(now) ? other : undefined
  if (missing || !last) {
    const where = [place?.name, textOf(missing ?? time), part && say(partTexts[part])]
      .filter(Boolean)
      .join(', ')
    const [pair] = other ? [] : pairsOf(now, firstDayOf(now))
    const since = pair && quickerText([pair.now, pair.before], formatter)
    const [only, ...more] = other ? [] : daysOf(now.filter(isTimed))
    const isOneDay = !!only && !more.length && !!place
    return {
      head: say(figureTexts.noTimes, { where }),
      facts: [since, isOneDay && say(texts.oneDay, { where: `${place.name}, ${day(only)}` })],
    }
  }
  return {
    head: other
      ? say(texts.noCommon, { year: textOf(time), other: textOf(other) })
      : say(texts.notSince, { track: last.track.name, day: day(last.day) }),
  }
}

/** "Why was I slower in August than in May?" of a rider who was quicker then. */
function deniedBy({ now, before }: Pair, { other }: Sides, { said, nuances, times }: Scope) {
  const [isQuicker, isSlower] = [nuances.has('quicker'), nuances.has('slower')]
  if (!said.has('why') || !nuances.has('than') || isQuicker === isSlower) return undefined
  // the time that the question names first may be the earlier one
  const isLaterFirst = !other || times[0]?.from === other.from
  const gapMs = (now.bestLapTime - before.bestLapTime) * (isLaterFirst ? 1 : -1)
  if (isSlower) return gapMs < 0 ? texts.notSlower : undefined
  return gapMs > 0 ? texts.notQuicker : undefined
}

/** Nothing if the question names no time that can be compared with another one. */
export function comparedTimes(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  const { say } = formatter
  const ofOther =
    comparedFigure(records, formatter, scope) ??
    comparedInDay(records, formatter, scope) ??
    bestOfMonths(formatter, scope)
  if (ofOther) return ofOther
  const sides = sidesOf(records, scope)
  if (!sides) return sinceLastVisit(records, formatter, scope)
  const [pair, ...others] = pairsToTell(sides)
  if (!pair) return nothingCommon(sides, formatter, scope)
  const { now, before } = pair
  const told = sides.isSince
    ? sinceText(records, pair, formatter, scope)
    : (quickerThenText(pair, ({ day }) => formatter.day(day), formatter, scope) ??
      quickerText([now, before], formatter, !!scope.place))
  const denial = deniedBy(pair, sides, scope)
  const inOrder = now.date < before.date ? { now: before, before: now } : pair
  const compared = {
    head: denial ? say(denial, { told: '{told}' }).replace('{told}', () => told) : told,
    facts: [
      before.isWet && !now.isWet && say(texts.wasWet),
      now.isWet && !before.isWet && say(texts.isWet),
      ...others.map((one) => quickerText([one.now, one.before], formatter)),
    ],
  }
  return denial
    ? compared
    : withReasons(records, formatter, { told: compared, pair: inOrder, scope })
}

/** Wraps an answer about getting quicker, which may be asked of a certain time. */
export const orComparedTimes =
  (answer: Answering): Answering =>
  (records, formatter, asked) =>
    (asked.scope && records.sees('sessions') && comparedTimes(records, formatter, asked.scope)) ||
    answer(records, formatter, asked)

/** The difference between the best laps that two questions were answered with, and its reasons if `asked` wants them. */
export function difference(
  records: RiderRecords,
  formatter: Formatter,
  scopes: Scope[],
  asked: Scope,
) {
  const { say, seconds, lap } = formatter
  const [before, now] = scopes
    .flatMap((scope) => quickest(withRides(records, formatter, scope).sessions) ?? [])
    .toSorted((one, other) => one.date.localeCompare(other.date))
  if (!before || !now || before.trackId !== now.trackId || before.id === now.id) return undefined
  const gapMs = now.bestLapTime - before.bestLapTime
  const whenOf = (ride: Session) =>
    now.day === before.day ? whenRidden(records, ride, formatter) : formatter.day(ride.day)
  const weather = before.isWet !== now.isWet && weatherWord(before, { say })
  const told = {
    head: capitalized(
      say(gapMs > 0 ? texts.slower : texts.quicker, {
        answer: '',
        gap: seconds(gapMs),
        lap: lap(now.bestLapTime),
        now: `${now.track.name}, ${whenOf(now)}`,
        past: lap(before.bestLapTime),
        other: [weather, whenOf(before)].filter(Boolean).join(', '),
      }),
    ),
    facts: [scopes.at(-1)?.category === 'session' && say(texts.notWhere)],
  }
  return withReasons(records, formatter, { told, pair: { now, before }, scope: asked })
}
