import type { Answer } from '../answer'
import { amountTexts } from './amountTexts'
import { figureTexts as texts } from './figureTexts'
import type { RiderRecords } from '../riderRecords'
import { withPart } from './partOfDay'
import { isForTeam } from './rides'
import { valuesCompared } from './settingAnswers'
import { byPace, groupsOf, isTimed, quickest } from './sessionFigures'
import type { Scope } from '../questions/scope'
import { plainly, type Formatter } from '../formatter'
import { bestText, sessionText, weatherWord } from './answerParts'

/** Answers a question for a figure from the sessions and events that it is about. */
export type FigureAnswering = (
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
) => Answer | Promise<Answer>

/** Names the sessions that an answer is about. */
export function whereText(scope: Scope, { say, day }: Formatter) {
  const { name, part, category, sessions, event } = scope
  const [only] = sessions
  if (category === 'session' && only && sessions.every((one) => one.day === only.day))
    return [...new Set([only.track.name, day(only.day), part])].filter(Boolean).join(', ')
  if (category === 'event' && event && only && sessions.every((one) => one.eventId === event.id)) {
    const known = [only.track.name, day(only.day), part].filter(Boolean).join(', ')
    return say(texts.atEvent, { event: known })
  }
  // both may name the day
  const named = [name, part].filter(Boolean).join(', ').split(', ')
  return [...new Set(named)].join(', ') || say(texts.everywhere)
}

/**
 * Wraps an answer from sessions. If a mechanic may not see them, the answer says so, instead of
 * saying that there are none.
 */
export const ofSessions =
  (answer: FigureAnswering): FigureAnswering =>
  (records, formatter, scope) =>
    records.sees('sessions')
      ? answer(records, formatter, withPart(records, records.sessions(), scope, formatter))
      : { head: formatter.say(texts.closed) }

/** What a question is about, with the recordings that belong to no session. */
export function withRides(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const ridden = scope.withRecordings()
  const isLastSession = scope.said.has('last') && scope.said.has('session') && !scope.past
  const isOfDay = ridden.sessions[0]?.day === scope.sessions[0]?.day
  // "my last session" is no race for the team, if there is another ride of that day
  const sessions =
    isLastSession && isOfDay
      ? ridden.whenever.filter((ride) => !isForTeam(ride)).slice(0, scope.sessions.length)
      : ridden.sessions
  return withPart(records, records.rides(), { ...scope, ...ridden, sessions }, formatter)
}

/** The same for answers that count or compare all riding, not only what was entered. */
export const ofRides =
  (answer: FigureAnswering): FigureAnswering =>
  (records, formatter, scope) =>
    records.sees('sessions')
      ? answer(records, formatter, withRides(records, formatter, scope))
      : { head: formatter.say(texts.closed) }

/**
 * All sessions at the question's track. "When was I last here?" can be asked about a single
 * session, but means all of them.
 */
function sessionsThere(records: RiderRecords, scope: Scope) {
  const { place, sessions, category, past, sky, said, named } = scope
  if (!place) return sessions
  const isOfPage = category === 'session' || category === 'event'
  const rides = isOfPage ? records.rides() : scope.withRecordings().whenever
  return rides
    .filter(({ trackId }) => trackId === place.id)
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    .filter(({ isWet }) => !sky || isWet === said.has('wet'))
    .filter(({ motorcycleId }) => !named.motorcycle || motorcycleId === named.motorcycle)
}

export const lastSession = ofRides((records, formatter, scope) => {
  const { say, day, list } = formatter
  const there = sessionsThere(records, scope)
  // at the track, "when was I last here?" asks for the visit before today
  const isThereNow = !!scope.place && !scope.past && there[0]?.day === records.today
  const wasThere = there.some(({ day: one }) => one !== records.today)
  // "and before that?"
  const isBefore = scope.nuances.has('oneBefore') || (isThereNow && wasThere)
  const sessions = isBefore ? there.filter(({ day: one }) => one !== there[0]?.day) : there
  const [last] = sessions
  if (!last)
    return {
      head: say(texts.noSessions, { where: whereText(scope, formatter) }),
      next: say(texts.enterSession),
    }
  const isAboutSky = scope.said.has('wet') || scope.said.has('dry') || scope.said.has('weather')
  const thatDay = records
    .rides()
    .filter((ride) => isAboutSky && ride.day === last.day && !isForTeam(ride))
  const skies = new Set(thatDay.map((session) => weatherWord(session, formatter)))
  const sky = skies.size > 0 && say(texts.skyThen, { weather: list([...skies]) })
  const days = (Date.parse(records.today) - Date.parse(last.day)) / 86_400_000
  // "how many days since my last ride in the wet?"
  const isForDays = days > 0 && scope.said.has('count') && scope.said.has('day')
  const known = { track: last.track.name, where: last.track.name, day: day(last.day), days }
  const told = say(isForDays ? amountTexts.longAgo : texts.lastDay, known)
  const isForSky = sky && scope.said.has('weather')
  return {
    head: isForSky ? `${told} ${sky}.` : told,
    facts: [
      !isForSky && sky,
      bestText(quickest(sessions.filter((session) => session.day === last.day)), formatter),
    ],
  }
})

function sprocketsIn(said: Scope['said']) {
  const isOneEnd = said.has('front') !== said.has('rear')
  return (['sprocketFront', 'sprocketRear'] as const).filter(
    (name) => !isOneEnd || (name === 'sprocketFront') === said.has('front'),
  )
}

/** The setups with different sprockets that were ridden at a track, each with its weather, the quickest first. */
function gearingsThere(
  records: RiderRecords,
  { place, sessions, category, said }: Scope,
  formatter: Formatter,
) {
  if (!place || category === 'setup' || category === 'session' || said.has('last')) return []
  const used = byPace(sessions).flatMap((ride) => {
    const sheet = records.setups().find(({ id }) => id === ride.setupId)
    return sheet ? { sheet, sky: weatherWord(ride, formatter) } : []
  })
  return [...groupsOf(used, ({ sheet }) => `${sheet.sprocketFront}/${sheet.sprocketRear}`)].map(
    ([teeth, rides]) => {
      const skies = [...new Set(rides.map(({ sky }) => sky))]
      return `${teeth} (${rides[0]!.sheet.name}, ${formatter.list(skies)})`
    },
  )
}

export const gearing: FigureAnswering = (records, formatter, scope) => {
  const { say, list } = formatter
  const where = whereText(scope, formatter)
  const sheets = records.setups()
  const isOfBest = scope.said.has('best') || scope.said.has('fast')
  // lap times of several tracks don't tell which was the best, and "last time" is the latest session
  const isPaced = isOfBest || (!!scope.place && !scope.said.has('last'))
  const sessions = isPaced ? byPace(scope.sessions) : scope.sessions
  const best = sessions.find(({ setupId }) => sheets.some(({ id }) => id === setupId))
  const isOwn = scope.category === 'setup' && !scope.sky
  // the current setup says nothing about the gearing in other weather
  const related = scope.sky ? undefined : scope.related.setup
  const isCompared = scope.nuances.has('valuesCompared') || scope.said.has('compare')
  const setupId = isOwn ? related : (best?.setupId ?? (isCompared ? scope.related.setup : related))
  const sheet = sheets.find(({ id }) => id === setupId)
  if (!sheet) return { head: say(texts.noGearing, { where }), next: say(texts.nameSetup) }
  if (isCompared)
    return { head: valuesCompared(records, sheet, sprocketsIn(scope.said), formatter) }
  const gearings = gearingsThere(records, scope, formatter)
  if (gearings.length > 1 && !isOfBest)
    return { head: say(texts.gearings, { where, gearings: list(gearings) }) }
  return {
    head: say(texts.gearing, {
      where,
      teeth: `${sheet.sprocketFront}/${sheet.sprocketRear}`,
      setup: sheet.name,
    }),
    facts: [
      best?.setupId === sheet.id &&
        isTimed(best) &&
        plainly(`${best.track.name} · ${sessionText(best, formatter)}`),
    ],
    next: say(texts.checkGearing),
  }
}
