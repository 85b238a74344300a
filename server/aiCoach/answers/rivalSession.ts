/** The two sessions that a question compares. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { isOfKindBefore, rideCompared } from './comparedInDay'
import { comparisonTexts as texts } from './comparisonTexts'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import { byPace, daysOf, isTimed, quickest, type TimedSession } from './sessionFigures'

/** What a question compares, and what it compares it with. */
type Comparison = { now: TimedSession; before: TimedSession; other: Texts }

/** The session that a question is about: that of the conversation, otherwise the best of the latest day. */
export function baseOf(records: RiderRecords, scope: Scope, all = records.rides()) {
  const { category, related, place } = scope
  const rides = all.filter(isTimed)
  const atEvent = rides.filter(({ eventId }) => category === 'event' && eventId === related.event)
  const there = rides.filter(({ trackId }) => !place || trackId === place.id)
  const shown = atEvent.length
    ? quickest(atEvent)
    : category === 'session'
      ? rides.find(({ id }) => id === related.session)
      : quickest(there.filter(({ day }) => day === there[0]?.day && there[0].trackId))
  return rideCompared(records, scope, { rides, shown })
}

/**
 * The ride in the other weather that tells most: that of the same day, else the best on the same motorcycle, and only
 * then one on another, such as that of a team.
 */
function inOtherSky(now: TimedSession, there: Session[], isOfDay: boolean): Comparison | undefined {
  const others = there.filter(
    ({ trackId, isWet }) => trackId === now.trackId && isWet !== now.isWet,
  )
  const onSameBike = others.filter(
    ({ motorcycleId }) => !!motorcycleId && motorcycleId === now.motorcycleId,
  )
  const thatDay = isOfDay ? quickest(onSameBike.filter(({ day }) => day === now.day)) : undefined
  if (thatDay)
    return { now, before: thatDay, other: now.isWet ? texts.dryThatDay : texts.wetThatDay }
  const [best, onBike] = [quickest(others), quickest(onSameBike)]
  if (onBike && onBike !== best)
    return { now, before: onBike, other: now.isWet ? texts.inDryOnBike : texts.inWetOnBike }
  return best && { now, before: best, other: now.isWet ? texts.inDry : texts.inWet }
}

/** The session that the question names for the comparison. */
export function rivalOf(
  records: RiderRecords,
  now: TimedSession,
  scope: Scope,
): Comparison | undefined {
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
  const nextDay = there.filter(isTimed).findLast(({ day }) => day > now.day)?.day
  if (scope.isToNextVisit && nextDay)
    return against(quickest(there.filter(({ day }) => day === nextDay)), texts.dayAfter)
  const isMorning = (session: Session) => records.clocks().hourOf(session) < 12
  const isLike = ({ isWet }: Session) => isWet === now.isWet
  const ofType = (type: Session['type']) =>
    quickest(sameDay.filter((one) => one.type === type)) ?? earlier.find((one) => one.type === type)
  const againstBest = () => {
    const earlierDays = there.filter(({ day }) => day !== now.day)
    // "how much did I take off my record today?" means the record before today
    const best = quickest((said.has('today') ? earlierDays : there).filter(isLike))
    const isBeaten = !!best && best.bestLapTime > now.bestLapTime
    const beaten = said.has('today') ? texts.bestBefore : texts.secondBest
    return against(best, isBeaten ? beaten : texts.best)
  }
  // "quicker than last season"
  if (past && (now.day < past.from || now.day > past.to))
    return against(
      quickest(there.filter(({ day }) => day >= past.from && day <= past.to)),
      texts.thatTime,
    )
  if (said.has('wet') || said.has('dry') || said.has('weather'))
    return inOtherSky(now, there, !isToBest)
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
    const isEarly = nuances.has('morning') !== !!scope.compared?.before?.half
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
export function inOtherWeather(
  records: RiderRecords,
  { said, category, place, past }: Scope,
): Comparison | undefined {
  const isMeant = said.has('wet') || said.has('dry') || said.has('weather')
  if (!isMeant || (category !== 'progress' && category !== 'track')) return undefined
  const isOfWet = said.has('wet') || !said.has('dry')
  const all = records.rides().filter(({ trackId }) => !place || trackId === place.id)
  // "how much slower was I in the wet in May?" means a day of that time
  const meant = all.filter(({ day }) => !past || (day >= past.from && day <= past.to))
  for (const now of byPace(meant.filter(({ isWet }) => isWet === isOfWet))) {
    const found = inOtherSky(now, all, !!past)
    if (found) return found
  }
  return undefined
}
