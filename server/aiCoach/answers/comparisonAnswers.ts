/** Answers that compare lap times: with another session or season, between tracks or motorcycles. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { mostRidden, ridden, riddenAtEach } from './amountAnswers'
import { type Answering, words, weatherWord } from './answerParts'
import { isOfKindBefore } from './comparedInDay'
import { comparedTimes, quickerText } from './comparedTimes'
import { comparisonTexts as texts } from './comparisonTexts'
import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { figureTexts } from './figureTexts'
import { keyCorners } from './cornerAnswers'
import { toOwnGoal } from './goalAnswers'
import { noTimes, thingsWithoutTimes } from './noTimes'
import { equipmentRidden, riddenForBest } from './riddenWith'
import { withReasons } from './rideDifferences'
import { isForTeam } from './rides'
import { ridesMeant } from './ridesMeant'
import { capitalized, plainly, type Formatter } from '../formatter'
import { equipmentOf } from './equipment'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from '../questions/scope'
import { isWholeMonth } from '../questions/dateRanges'
import { isComparing } from '../questions/figureSaid'
import type { Topic } from '../questions/topics'
import { byPace, daysOf, groupsOf, isTimed, quickest, type TimedSession } from './sessionFigures'
import { withBestsOfTeam } from './teamLaps'
import { sinceLastVisit } from './visitGains'
import { sessionName } from './singleLaps'
import { yesOrNo } from './yesOrNo'

/** What a question compares, and what it compares it with. */
type Comparison = { now: TimedSession; before: TimedSession; other: Texts }

/** The session that a question is about: that of the conversation, otherwise the best of the latest day. */
function baseOf(records: RiderRecords, { category, related, place }: Scope) {
  const all = records.rides().filter(isTimed)
  const atEvent = all.filter(({ eventId }) => category === 'event' && eventId === related.event)
  if (atEvent.length) return quickest(atEvent)
  if (category === 'session') return all.find(({ id }) => id === related.session)
  const there = all.filter(({ trackId }) => !place || trackId === place.id)
  return quickest(there.filter(({ day }) => day === there[0]?.day && there[0].trackId))
}

/** The session that the question names for the comparison. */
function rivalOf(records: RiderRecords, now: TimedSession, scope: Scope): Comparison | undefined {
  const { said, nuances, category, past, isToLastVisit, isToBest } = scope
  const there = records.rides().filter((one) => one.trackId === now.trackId && one.id !== now.id)
  const earlier = there.filter(({ date }) => date < now.date).filter(isTimed)
  const sameDay = there.filter(({ day }) => day === now.day)
  const against = (before: TimedSession | undefined, other: Texts) =>
    before && { now, before, other }
  const onOtherDays = earlier.filter(({ day }) => day < now.day)
  const visitBefore = () =>
    against(quickest(onOtherDays.filter(({ day }) => day === onOtherDays[0]?.day)), texts.dayBefore)
  // "this morning" is then when the rider was quicker, and not what he compares with
  if (isToLastVisit) return visitBefore()
  const isMorning = (session: Session) => records.clocks().hourOf(session) < 12
  const isLike = ({ isWet }: Session) => isWet === now.isWet
  const ofType = (type: Session['type']) =>
    quickest(sameDay.filter((one) => one.type === type)) ?? earlier.find((one) => one.type === type)
  const againstBest = () => {
    const earlierDays = there.filter(({ day }) => day !== now.day)
    // "how much did I take off my record today?" means the record before today
    const best = quickest((said.has('today') ? earlierDays : there).filter(isLike))
    return against(best, best && best.bestLapTime > now.bestLapTime ? texts.secondBest : texts.best)
  }
  // "quicker than last season"
  if (past && (now.day < past.from || now.day > past.to))
    return against(
      quickest(there.filter(({ day }) => day >= past.from && day <= past.to)),
      texts.thatTime,
    )
  if (said.has('wet') || said.has('dry') || said.has('weather'))
    return against(
      quickest(there.filter(({ isWet }) => isWet !== now.isWet)),
      now.isWet ? texts.inDry : texts.inWet,
    )
  // "this morning" is the time of the session that is compared
  if (isToBest && said.has('today')) return againstBest()
  const later = there.filter(isTimed).findLast(({ date }) => date > now.date)
  if (isOfKindBefore(now, scope))
    return against(
      earlier.find(({ type }) => type === now.type),
      now.type === 'race' ? texts.race : texts.qualifying,
    )
  // "better than the one after?" is still about this one
  if (category === 'session' && nuances.has('oneAfter') && nuances.has('than') && later)
    return against(later, texts.sessionAfter)
  // "before" is a word for both
  const isNext = said.has('next') && !said.has('last') && !said.has('far') && !said.has('first')
  if (isNext && later && category === 'session')
    return { now: later, before: now, other: texts.thisSession }
  const [race, qualifying] = (['race', 'qualifying'] as const).map((type) =>
    now.type === type ? now : ofType(type),
  )
  // "did the qualifying go better than the race?"
  if (said.has('qualifying') && nuances.has('thanRace') && race && qualifying)
    return { now: qualifying, before: race, other: texts.race }
  const isRace = now.type === 'race'
  if (said.has('qualifying') || (said.has('raceRun') && isRace))
    return now.type === 'qualifying'
      ? against(earlier[0], texts.sessionBefore)
      : against(ofType('qualifying'), texts.qualifying)
  if (said.has('raceRun') || (said.has('event') && category === 'session' && ofType('race'))) {
    const run = ofType('race')
    // "did I improve in the race?" asks about the race, "than in the race" about this session
    return run && run.date > now.date && !nuances.has('than')
      ? { now: run, before: now, other: texts.thisSession }
      : against(run, texts.race)
  }
  const firstOfDay = sameDay.filter(isTimed).findLast(({ date }) => date < now.date)
  if (said.has('first') && (said.has('session') || said.has('today')) && firstOfDay)
    return against(firstOfDay, texts.firstSession)
  if (category !== 'session' && nuances.has('morning') !== nuances.has('afternoon')) {
    // "am I quicker in the afternoon" is about all days
    const isEarly = nuances.has('morning')
    const ofToday = [now, ...sameDay].filter(isLike)
    const isBoth = new Set(ofToday.map(isMorning)).size > 1
    const isOfDay = said.has('today') || isBoth || category === 'event'
    const all = isOfDay ? ofToday : [now, ...there].filter(isLike)
    const [named, other] = [isEarly, !isEarly].map((half) =>
      quickest(all.filter((one) => isMorning(one) === half)),
    )
    const text = isEarly ? texts.afternoon : texts.morning
    if (named && other) return { now: named, before: other, other: text }
    if (category !== 'event') return undefined
  }
  if (nuances.has('morning') || nuances.has('afternoon')) {
    // "better than this morning?" after the second session of the morning means the first
    const isSameHalf = nuances.has('morning') && !nuances.has('afternoon') && isMorning(now)
    if (isSameHalf && firstOfDay) return against(firstOfDay, texts.firstSession)
    const isEarly = !isMorning(now)
    const half = quickest(sameDay.filter((one) => isMorning(one) === isEarly))
    if (half) return against(half, isEarly ? texts.morning : texts.afternoon)
  }
  if (category === 'session' && nuances.has('sessionBefore'))
    return against(earlier[0], texts.sessionBefore)
  if (said.has('best') || said.has('record')) return againstBest()
  if (nuances.has('ever') || said.has('first')) {
    const [first] = daysOf(earlier)
    return against(quickest(earlier.filter(({ day }) => day === first)), texts.firstDay)
  }
  // "compared to last time here" is about another day, and so is "last time" after the first session of a day
  const isOtherDay = said.has('here') || earlier[0]?.day !== now.day
  const isLastVisit = said.has('last') && isOtherDay && !said.has('session')
  if (category === 'session' && !said.has('yesterday') && !said.has('day') && !isLastVisit)
    return against(earlier[0], texts.sessionBefore)
  return visitBefore()
}

/** "Am I better in the wet": at a track where the rider had both, in the weather that he names. */
function inOtherWeather(
  records: RiderRecords,
  { said, category, place }: Scope,
): Comparison | undefined {
  const isMeant = said.has('wet') || said.has('dry') || said.has('weather')
  if (!isMeant || (category !== 'progress' && category !== 'track')) return undefined
  const isOfWet = said.has('wet') || !said.has('dry')
  const all = records.rides().filter(({ trackId }) => !place || trackId === place.id)
  for (const now of byPace(all.filter(({ isWet }) => isWet === isOfWet))) {
    const before = quickest(
      all.filter((one) => one.trackId === now.trackId && one.isWet !== isOfWet),
    )
    if (before) return { now, before, other: isOfWet ? texts.inDry : texts.inWet }
  }
  return undefined
}

/** Compares a session with the one before, the qualifying, the morning or the rider's best. */
export const comparedSessions = ofRides((records, formatter, scope) => {
  const { say, lap, seconds, day } = formatter
  const isPace = scope.nuances.has('quicker') || scope.nuances.has('slower')
  if (scope.nuances.has('moreOrLess') && !isPace) return ridden(records, formatter, scope)
  const ofTimes = comparedTimes(records, formatter, scope)
  if (ofTimes) return ofTimes
  // "have I improved in June"
  const isWithin = !!scope.past && !scope.nuances.has('than') && scope.category !== 'session'
  if (isWithin && gainsIn(scope.sessions).length) return gained(records, formatter, scope)
  const now = baseOf(records, scope)
  if (!now) return noTimes(records, formatter, scope)
  // "have I got better in the wet?"
  const isOfPage = scope.category === 'session' || scope.category === 'event'
  if (scope.sky && scope.nuances.has('gotBetter') && !isOfPage)
    return gained(records, formatter, scope)
  const found = inOtherWeather(records, scope) ?? rivalOf(records, now, scope)
  const where = now.track.name
  if (!found && scope.past && (now.day < scope.past.from || now.day > scope.past.to)) {
    const span = dateRangeText(scope.past, formatter)
    return { head: say(figureTexts.noTimes, { where: `${where}, ${span}` }) }
  }
  const isOfVisits = scope.said.has('last') || scope.nuances.has('sessionBefore')
  const isFirstDay = !records
    .rides()
    .some(({ trackId, day: ridden }) => trackId === now.trackId && ridden < now.day)
  if (!found && isOfVisits && isFirstDay)
    return { head: say(texts.noDayBefore, { where, day: day(now.day) }) }
  if (!found && isOfKindBefore(now, scope))
    return {
      head: say(now.type === 'race' ? texts.firstRace : texts.firstQualifying, {
        where: `${where}, ${day(now.day)}`,
      }),
    }
  if (!found) return { head: say(texts.nothingBefore, { where: `${where}, ${day(now.day)}` }) }
  const { now: meant, before, other } = found
  const gapMs = meant.bestLapTime - before.bestLapTime
  const answer = yesOrNo(gapMs, scope)
  const result = capitalized(
    say(gapMs > 0 ? texts.slower : texts.quicker, {
      answer: answer ? say(answer) : '',
      gap: seconds(gapMs),
      lap: lap(meant.bestLapTime),
      now: [
        sessionName(records, meant, formatter),
        meant.isWet !== before.isWet && weatherWord(meant, formatter),
      ]
        .filter(Boolean)
        .join(', '),
      past: lap(before.bestLapTime),
      other: say(other, { day: day(before.day) }),
    }),
  )
  const isBest = other === texts.secondBest
  const told = {
    head: isBest ? say(texts.isBest, { where, lap: lap(meant.bestLapTime) }) : result,
    facts: [
      isBest && result,
      before.isWet && !meant.isWet && say(texts.wasWet),
      meant.isWet && !before.isWet && say(texts.isWet),
    ],
  }
  return withReasons(records, formatter, { told, pair: { now: meant, before }, scope })
})

/** Wraps an answer about conditions: "what does the wet cost me?" compares lap times. */
export const orComparedSkies =
  (answer: Answering): Answering =>
  (records, formatter, asked) =>
    asked.scope && (asked.scope.said.has('wet') || asked.scope.said.has('dry'))
      ? comparedSessions(records, formatter, asked.scope)
      : answer(records, formatter, asked)

type Gain = { first: TimedSession; best: TimedSession; gapMs: number }

/** How much quicker the rider got at each track since his first day there, the most gained first. */
function gainsIn(sessions: Session[]): Gain[] {
  const timed = sessions.filter(isTimed)
  const dry = timed.filter(({ isWet }) => !isWet)
  return [...groupsOf(dry.length ? dry : timed, ({ trackId }) => trackId).values()]
    .filter((group) => daysOf(group).length > 1)
    .map((group) => {
      const [firstDay] = daysOf(group)
      const first = quickest(group.filter(({ day }) => day === firstDay))!
      const best = quickest(group)!
      return { first, best, gapMs: first.bestLapTime - best.bestLapTime }
    })
    .sort((one, other) => other.gapMs - one.gapMs)
}

const gainsText = (gains: Gain[], { seconds, list }: Formatter) =>
  list(
    gains
      .filter(({ gapMs }) => gapMs > 0)
      .slice(0, 3)
      .map(({ best, gapMs }) => `${best.track.name} ${seconds(gapMs)}`),
  )

const gainRows = (gains: Gain[], { say, lap, gap }: Formatter) => [
  [words.track, texts.first, words.best, texts.change].map((word) => say(word)),
  ...gains.map(({ first, best, gapMs }) => [
    plainly(best.track.name),
    lap(first.bestLapTime),
    lap(best.bestLapTime),
    gap(-gapMs),
  ]),
]

/** The quickest laps of the first and the last month of a span such as "from June to July". */
function monthsOfSpan({
  past,
  category,
  sessions,
}: Scope): [TimedSession, TimedSession] | undefined {
  if (!past || category === 'session' || category === 'event') return undefined
  const [from, to] = [past.from, past.to].map((day) => day.slice(0, 7)) as [string, string]
  const isOfMonths = past.from.endsWith('-01') && isWholeMonth({ from: `${to}-01`, to: past.to })
  const [first, last] = [from, to].map((month) =>
    quickest(sessions.filter(({ day }) => day.startsWith(month))),
  )
  return isOfMonths && from !== to && first && last && first.trackId === last.trackId
    ? [first, last]
    : undefined
}

/** Whether the rider is getting quicker, and by how much. */
export const gained = ofRides((records, formatter, scope) => {
  const { say, lap } = formatter
  const compared = comparedTimes(records, formatter, scope)
  if (compared) return compared
  const months = monthsOfSpan(scope)
  if (months) return { head: quickerText(months, formatter) }
  const { category, place, sessions, said } = scope
  const all =
    category === 'session' || category === 'event'
      ? records.rides().filter(({ trackId }) => trackId === place?.id)
      : sessions
  const gains = gainsIn(all)
  const [most] = gains
  const where = whereText(scope, formatter)
  if (!most) {
    const best = quickest(all)
    if (best && scope.past) return comparedSessions(records, formatter, scope)
    return best
      ? { head: say(texts.oneDay, { where: best.track.name }) }
      : { head: say(figureTexts.noTimes, { where }) }
  }
  // "am I getting slower?" gets neither yes nor no, as the figures say it better
  const otherwise: Topic[] = ['count', 'where', 'far', 'slow']
  const isAsked = !otherwise.some((topic) => said.has(topic))
  const isFirstDay = !records
    .rides()
    .some(({ trackId, day }) => trackId === most.first.trackId && day < most.first.day)
  const isOfLaps = said.has('best') && scope.nuances.has('ever')
  if (!isFirstDay || scope.times.length || isOfLaps)
    return {
      head: quickerText([most.first, most.best], formatter),
      rows: gainRows(gains, formatter),
    }
  const bests = gains.map(({ best }) => best)
  if (scope.past && most.gapMs > 0) {
    const gainedThen = say(texts.gainedThen, {
      answer: isAsked && scope.nuances.has('quicker') ? say(texts.yes) : '',
      when: dateRangeText(scope.past, formatter),
      tracks: gainsText(gains, formatter),
    })
    return {
      head: withBestsOfTeam(gainedThen, bests, formatter),
      rows: gainRows(gains, formatter),
    }
  }
  const told =
    most.gapMs > 0
      ? say(isAsked ? texts.gained : texts.gainedOnce, { tracks: gainsText(gains, formatter) })
      : say(texts.notGained, { track: most.best.track.name, lap: lap(most.best.bestLapTime) })
  return {
    head: withBestsOfTeam(told, bests, formatter),
    rows: gainRows(gains, formatter),
  }
})

/** Topics of questions that compare how much was ridden, not how fast. */
const amounts: Topic[] = ['count', 'km', 'most', 'event', 'day', 'session', 'rode']

/** One season against the one before, or against the one that the question names. */
export const comparedSeasons = ofRides((records, formatter, scope) => {
  const { say, lap, gap, seconds } = formatter
  const { said, nuances, sky } = scope
  const isPace = nuances.has('quicker') || nuances.has('slower')
  const ofTimes = isPace && comparedTimes(records, formatter, scope)
  if (ofTimes) return ofTimes
  // "than at the beginning of the season" compares within this one
  const isWithin = said.has('first') && !said.has('last') && !scope.isOfFirstSeason
  if (isPace && isWithin) return gained(records, formatter, scope)
  const year = records.today.slice(0, 4)
  const named = scope.isOfFirstSeason
    ? records.rides().at(-1)?.day.slice(0, 4)
    : scope.past?.from.slice(0, 4)
  // "have I got quicker this year?" names no other one, unlike "this year or last?" and "which year was the best?"
  const isOfYears =
    (isComparing(nuances) && !nuances.has('stuck')) || // "or am I treading water?"
    said.has('last') ||
    (said.has('which') && said.has('best') && !said.has('track'))
  if (isPace && named === year && !isOfYears) return gained(records, formatter, scope)
  const other = named && named !== year ? named : String(Number(year) - 1)
  const isOfThing = ['motorcycle', 'setup', 'tire'].includes(scope.category)
  const there = (isOfThing ? scope.whenever : records.rides())
    .filter(({ trackId }) => !scope.place || trackId === scope.place.id)
    .filter(({ isWet }) => !sky || isWet === said.has('wet'))
  const ofYear = (one: string) => there.filter(({ day }) => day.startsWith(one))
  const [now, then] = [ofYear(year), ofYear(other)]
  if (!isPace && (nuances.has('moreOrLess') || amounts.some((topic) => said.has(topic)))) {
    const amountOf = (sessions: Session[]) => ({
      days: daysOf(sessions).length,
      sessions: sessions.length,
      laps: sessions.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0),
    })
    const textOf = (one: string, sessions: Session[]) =>
      say(sessions.length ? texts.riddenIn : texts.notRiddenIn, {
        year: one,
        ...amountOf(sessions),
      })
    return { head: `${textOf(year, now)} ${textOf(other, then)}` }
  }
  const missing = !then.length ? other : !now.length ? year : undefined
  if (missing) {
    const gained = gainsIn(now)
    const gains = gainsText(gained, formatter)
    const bests = gained.map(({ best }) => best)
    const within = say(texts.within, { year, tracks: gains })
    return {
      head: say(texts.noYear, {
        year: sky ? `${missing} (${sky})` : missing,
        other: missing === year ? other : year,
      }),
      facts: [gains !== '' && withBestsOfTeam(`${within}.`, bests, formatter)],
    }
  }
  const bests = [...groupsOf(byPace(now), ({ trackId, isWet }) => `${trackId} ${isWet}`).values()]
    .flatMap(([best]) => {
      const before = quickest(
        then.filter(({ trackId, isWet }) => trackId === best!.trackId && isWet === best!.isWet),
      )
      return before ? [{ best: best!, before, gapMs: best!.bestLapTime - before.bestLapTime }] : []
    })
    .sort((one, two) => one.gapMs - two.gapMs)
  const [most] = bests
  if (!most) return { head: say(texts.noCommon, { year, other }) }
  const answer = yesOrNo(most.gapMs, scope)
  return {
    head: capitalized(
      say(most.gapMs > 0 ? texts.slower : texts.quicker, {
        answer: answer ? say(answer) : '',
        gap: seconds(most.gapMs),
        lap: lap(most.best.bestLapTime),
        now: year,
        past: lap(most.before.bestLapTime),
        other: `${most.best.track.name}, ${other}`,
      }),
    ),
    rows: [
      [say(words.track), other, year, say(texts.change)],
      ...bests.map(({ best, before, gapMs }) => [
        plainly(best.track.name),
        lap(before.bestLapTime),
        lap(best.bestLapTime),
        gap(gapMs),
      ]),
    ],
  }
})

const kmh = ({ track, bestLapTime }: TimedSession) => ((track.length ?? 0) / bestLapTime) * 3600

/** The tracks by the average speed of the best lap, as lap times can't be compared between them. */
export const rankedTracks = ofRides((records, formatter, scope) => {
  const { say, speed, lap } = formatter
  if (scope.nuances.has('ownGoal')) return toOwnGoal(records, formatter, scope)
  const sinceLast = sinceLastVisit(records, formatter, scope)
  if (sinceLast) return sinceLast
  const { home, place, places, said } = scope
  // "compare Brno and Poznań, days and laps"
  const isOfAmount = said.has('day') || said.has('km') || (said.has('lap') && !said.has('time'))
  if (places.length > 1 && isOfAmount && !paceTopics.some((topic) => said.has(topic)))
    return riddenAtEach(records, formatter, scope)
  // "where am I slowest here?" is about the corners
  const isWithin = !places.length && said.has('here') && said.has('where') && !said.has('track')
  if (isWithin && home?.id)
    return keyCorners(records, formatter, { id: home.id, corners: [], text: '', scope })
  // "here or at Brno", "at Brno or at Poznań"
  const between = home && home.id !== place?.id ? [home, ...places] : places
  const isBetween = between.length > 1
  const isThere = said.has('speed') && !!place && !isBetween
  const isOfThing = ['motorcycle', 'setup', 'tire'].includes(scope.category)
  const all = (isOfThing ? scope.withRecordings().whenever : records.rides())
    .filter(({ day }) => !scope.past || (day >= scope.past.from && day <= scope.past.to))
    .filter(({ isWet }) => !scope.sky || isWet === said.has('wet'))
  const bests = [...groupsOf(byPace(all), ({ trackId }) => trackId).values()]
    .map(([best]) => best!)
    .filter(({ track }) => track.length)
    .filter(({ trackId }) => !isBetween || between.some(({ id }) => id === trackId))
    .filter(({ trackId }) => !isThere || trackId === place.id)
    .sort((one, other) => kmh(other) - kmh(one))
  const isSlowest = (said.has('worst') || said.has('slow')) && bests.length > 1
  const top = isSlowest ? bests.at(-1) : bests[0]
  if (!top) return noTimes(records, formatter, scope)
  const rankText = isSlowest ? texts.rankedLast : bests.length > 1 ? texts.ranked : texts.speedThere
  return {
    head: say(rankText, {
      track: top.track.name,
      speed: speed(kmh(top)),
    }),
    facts: [bests.length > 1 && say(texts.lapsDiffer)],
    rows: [
      [words.track, words.best, texts.speed].map((word) => say(word)),
      ...bests.map((best) => [plainly(best.track.name), lap(best.bestLapTime), speed(kmh(best))]),
    ],
  }
})

type Thing = 'bike' | 'setup' | 'tires'
const topicOf = { bike: 'bike', setup: 'setup', tires: 'tire' } as const satisfies Record<
  Thing,
  Topic
>

const paceTopics: Topic[] = ['best', 'fast', 'faster', 'record', 'progress', 'time', 'worst']

/** "Which tires did I ride here?" asks for all of them, the last ones first. */
function tiresUsed(records: RiderRecords, formatter: Formatter, scope: Scope): Answer {
  const pairs = scope.sessions.map((ride) => formatter.list(equipmentOf(records, ride).tires))
  const used = [...new Set(pairs)].filter(Boolean).map(plainly)
  const where = plainly(whereText(scope, formatter))
  return used.length
    ? { head: `${where}: ${used.join('; ')}.` }
    : { head: formatter.say(garageTexts.noneFitted, { bike: whereText(scope, formatter) }) }
}

/** With which motorcycle, setup or tires the rider was quickest, at one track in the same weather. */
export const quickestWith = (thing: Thing): FigureAnswering =>
  ofRides((records, formatter, scope) => {
    const { say, lap, day, list } = formatter
    const { category, sessions, place, said, past } = scope
    const isOfTimes = scope.nuances.has('than') && !said.has('which')
    const ofTimes = isOfTimes && comparedTimes(records, formatter, scope)
    if (ofTimes) return ofTimes
    // "which motorcycle did I use most?" doesn't ask for the quickest
    const isPace = paceTopics.some((topic) => said.has(topic))
    if (thing === 'bike' && !isPace && said.has('most'))
      return mostRidden(records, formatter, scope)
    const forOwnBest = riddenForBest(records, formatter, {
      ...scope,
      said: new Set([...said, topicOf[thing]]),
    })
    if (forOwnBest) return forOwnBest
    // "which tires did I use last time?" asks for all of them
    const rides = isPace ? [] : ridesMeant(records, formatter, { id: '', scope })
    const used = equipmentRidden(records, formatter, {
      rides,
      said: new Set([...said, topicOf[thing]]),
    })
    if (used) return used
    const kind = ({ bike: 'motorcycle', setup: 'setup', tires: 'tire' } as const)[thing]
    // "quicker on this one than on the other?" is about both
    const isOwn = kind === category || !!scope.named[kind]
    // asked about one setup, "which setup" still means all of them
    const all =
      isOwn || category === 'session'
        ? records
            .rides()
            .filter(({ trackId }) => !place || trackId === place.id)
            .filter((one) => !past || (one.day >= past.from && one.day <= past.to))
            .filter(({ isWet }) => said.has('wet') === said.has('dry') || isWet === said.has('wet'))
        : sessions
    if (thing === 'tires' && !isPace && !said.has('compare') && all.length)
      return tiresUsed(records, formatter, { ...scope, sessions: all })
    const entered = all.filter((ride) => !isForTeam(ride))
    const tracks = [...groupsOf(byPace(entered), ({ trackId }) => trackId).values()].sort(
      (one, other) => other.length - one.length,
    )
    const [there] = tracks
    const best = there?.[0]
    const raced = best ? undefined : quickest(all)
    if (raced)
      return equipmentRidden(records, formatter, {
        rides: [raced],
        said: new Set([topicOf[thing]]),
      })!
    if (!best) return noTimes(records, formatter, scope)
    const nameOf = (session: Session) => {
      const name = equipmentOf(records, session)[thing]
      return Array.isArray(name) ? list(name) : (name ?? '')
    }
    const known = { track: best.track.name, lap: lap(best.bestLapTime), day: day(best.day) }
    const inSameWeather = ({ trackId, isWet }: Session) =>
      trackId === best.trackId && isWet === best.isWet
    // nobody notes the weather of a race for the team
    const isUnknown = (one: Session) => one.trackId === best.trackId && isForTeam(one)
    const named = there.filter((one) => inSameWeather(one) && nameOf(one))
    const groups = [...groupsOf(named, nameOf)]
    const rows: Answer['rows'] = [
      [texts.thing, words.best, words.day].map((word) => say(word)),
      ...groups.map(([name, [first]]) => [plainly(name), lap(first!.bestLapTime), day(first!.day)]),
    ]
    if (!nameOf(best)) return { head: say(texts.notNamed, known), rows }
    // "quicker on the one than on the other?"
    const isNamed = thing === 'bike' ? isOwn : !!scope.named[kind] && category === 'track'
    const isOfTwo = isNamed && isPace && !said.has('best')
    const untimed =
      isOfTwo && thingsWithoutTimes(records, formatter, { thing, rides: all, best, scope })
    const told = say(texts.bestWith, { ...known, thing: nameOf(best) })
    const ever = quickest(all.filter(({ trackId }) => trackId === best.trackId))!
    return {
      head: [untimed, withBestsOfTeam(told, [ever], formatter)].filter(Boolean).join(' '),
      // other days than those in question count too
      facts: [
        records
          .rides()
          .filter((one) => isTimed(one) && (inSameWeather(one) || isUnknown(one)))
          .every((one) => nameOf(one) === nameOf(best)) && say(texts.onlyThing),
      ],
      rows: groups.length > 1 ? rows : [],
    }
  })
