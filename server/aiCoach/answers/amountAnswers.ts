/** Answers about how much was ridden: altogether, and at which tracks. */

import type { Session } from '@/contract/sessions'
import { amountTexts as texts } from './amountTexts'
import { bestText } from './answerParts'
import { lastSession, ofRides, whereText } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { capitalized, type Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { longAgo, longestBreak, ofWeekends } from './riddenDays'
import { whenRidden, withPart } from './partOfDay'
import { isForTeam, type Ride } from './rides'
import { always } from '../questions/dateRanges'
import { dateRangeText, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { daysOf, groupsOf, quickest, readLaps } from './sessionFigures'
import { lapsElsewhere, tireUsage } from './tireAnswers'
import { dayRows, ridesAt } from './trackAnswers'
import { isAMonth, riddenPer } from './riddenPer'
import { mostRidden } from './mostRidden'
import { outingsOfDay } from './outings'
import { racesNotCounted, sumOf, teamRacesText } from './rideSums'
import { amountRows, groupings } from './rideGroups'

const inDay: Topic[] = ['session', 'lap', 'km']

/** "How many sessions did I ride there?", but not "how many days" or "how many sessions ever". */
export const countsInDay = ({ said, nuances }: Pick<Scope, 'said' | 'nuances'>) =>
  !said.has('last') &&
  !said.has('track') &&
  !nuances.has('allTime') &&
  (inDay.some((topic) => said.has(topic)) || nuances.has('wholeDay') || nuances.has('outAgain'))

/** "How many wet sessions did I do?" asks for more than the one on whose page it is asked. */
const countsInSky = ({ said, nuances, sky }: Scope) =>
  !!sky && said.has('count') && said.has('session') && !nuances.has('wholeDay')

/**
 * "How often have I been here?", asked about an event or a session, means all days at its track, and "how many days
 * this year" all tracks.
 */
function beyondPage(records: RiderRecords, formatter: Formatter, scope: Scope): Scope {
  const { category, place, past, sky, said, nuances } = scope
  const isOfPage = category === 'event' || category === 'session'
  const isOfSession =
    category === 'session' &&
    (said.has('session') || countsInDay(scope) || nuances.has('backThere'))
  const shown = scope.sessions.find(({ eventId }) => eventId && eventId === scope.event?.id)?.day
  const isOfEvent = category === 'event' && !!shown && countsInDay(scope)
  if (isOfPage && !isOfSession && !isOfEvent && place?.id && said.has('here') && !past) {
    const there = ridesAt(records, place.id)
    // "how many laps did I do there last time?" means no ride of the page
    const earlier = there.find(({ day }) => !!shown && day < shown)
    const last = said.has('last') ? (earlier ?? there[0])?.day : undefined
    return {
      ...scope,
      category: 'track',
      part: undefined,
      sessions: there.filter(({ day }) => !last || day === last),
      name: [place.name, last && formatter.day(last)].filter(Boolean).join(', '),
    }
  }
  const isHere = said.has('here') || said.has('track')
  // "have I been back since?"
  if (isOfPage && past && place && nuances.has('sinceThen'))
    return { ...scope, category: 'track', name: `${place.name}, ${dateRangeText(past, formatter)}` }
  // an event knows nothing of the race for the team that was ridden on the same day
  const isToday = category === 'event' && said.has('today')
  const isLonger = past ? past.from !== past.to || isToday : countsInSky(scope)
  if (!isOfPage || isHere || !isLonger) return scope
  const isThen = ({ day, isWet }: Session) =>
    (!past || (day >= past.from && day <= past.to)) && (!sky || isWet === said.has('wet'))
  const longer: Scope = {
    ...scope,
    category: 'progress',
    part: undefined,
    place: undefined,
    sessions: records.rides().filter(isThen),
    name: [sky, past && dateRangeText(past, formatter)].filter(Boolean).join(', '),
  }
  // "this morning" is still no more than that
  return nuances.has('morning') === nuances.has('afternoon')
    ? longer
    : withPart(records, records.rides(), longer, formatter)
}

const minuteMs = 60_000
/** From here on, hours are easier to read. */
const manyMinutes = 120

/** The time on the track: of single laps where they are entered, otherwise as if all were like the best. */
const minutesOf = (rides: Ride[]) =>
  Math.round(
    rides.reduce(
      (sum, { lapStats, numberOfLaps, bestLapTime }) =>
        sum + numberOfLaps * (lapStats.avg ?? bestLapTime ?? 0),
      0,
    ) / minuteMs,
  )

/** "How many days have I been at a circuit this year?", but not "which track was I at that day?" */
export const asksDays = ({ said, past }: Scope) =>
  // "how many days off did I spend at a circuit?"
  (said.has('day') || (said.has('count') && said.has('recover'))) &&
  !said.has('where') &&
  (past ? past.from !== past.to : said.has('count'))

/** "And which one the most?" after "how many days at a circuit this year?" */
const isWhichTrackMost = ({ said, place }: Scope) =>
  !place && (['track', 'which', 'most'] as const).every((topic) => said.has(topic))

/** All of the morning or the afternoon, where a question names it and means one session of it. */
function halfOfDay(records: RiderRecords, formatter: Formatter, asked: Scope) {
  const nuances = new Set([...asked.nuances].filter((one) => one !== 'thisSession'))
  const said = new Set([...asked.said].filter((topic) => topic !== 'session'))
  if (nuances.has('morning') === nuances.has('afternoon')) return undefined
  const half = withPart(records, records.rides(), { ...asked, nuances, said }, formatter)
  const where = whereText(half, formatter)
  return half.sessions.length > 1
    ? formatter.say(texts.ridden, { where, ...sumOf(half.sessions, formatter) })
    : undefined
}

export const ridden = ofRides((records, formatter, asked) => {
  const { say, number } = formatter
  if (isAMonth(asked)) return riddenPer(records, formatter, asked)
  if (asked.said.has('longPause')) return longestBreak(records, formatter, asked)
  // "when was I last here?"
  const isWhen = asked.said.has('when') && !asked.said.has('count')
  if (isWhen && (asked.said.has('last') || asked.past?.from === always))
    return lastSession(records, formatter, asked)
  const scope = ofWeekends(beyondPage(records, formatter, asked), formatter)
  const ago = longAgo(records, formatter, scope)
  if (ago) return ago
  const { sessions, category, place, related } = scope
  const named = whereText(scope, formatter)
  const where = scope.nuances.has('atWeekends') ? capitalized(named) : named
  const [first] = sessions
  const isOfTire = category === 'tire' || !!scope.named.tire
  const tire = records.tires().find(({ id }) => isOfTire && id === related.tire)
  const isAll = !scope.past && !scope.sky && !place && !scope.said.has('last')
  // it may have been ridden before its first session
  const ofRidesOnly = ['day', 'session', 'where', 'track'] as const
  const isTotal = isAll && !ofRidesOnly.some((topic) => scope.said.has(topic))
  if (tire && (scope.nuances.has('heatCycles') || (isTotal && tire.laps > 0)))
    return tireUsage(records, formatter, { id: tire.id, corners: [], text: '', scope })
  if (!first)
    return {
      head: say(figureTexts.noSessions, { where }),
      next: say(figureTexts.enterSession),
    }
  const isWhichTrack =
    (['track', 'which'] as const).every((topic) => scope.said.has(topic)) && !asksDays(scope)
  if ((scope.said.has('where') || (isWhichTrack && !scope.said.has('count'))) && !place)
    return tracksRidden(records, formatter, asked)
  if (isWhichTrackMost(scope)) return mostRidden(records, formatter, asked)
  const outings = outingsOfDay(records, formatter, scope)
  if (outings) return outings
  const sum = sumOf(sessions, formatter)
  const minutes =
    scope.nuances.has('takesTime') || scope.nuances.has('inMinutes') ? minutesOf(sessions) : 0
  if (minutes)
    return {
      head:
        minutes < manyMinutes
          ? say(texts.timeRidden, { where, minutes })
          : say(texts.hoursRidden, { where, hours: number(minutes / 60, 1) }),
      facts: [say(texts.ridden, { where, ...sum })],
    }
  if (category === 'session' && sessions.length === 1) {
    const day = records.rides().filter(({ day: one }) => one === first.day)
    const read = readLaps(records.lapsOf(first.id))
    const there = scope.said.has('here') ? ridesAt(records, first.trackId) : []
    return {
      head: say(texts.ofSession, { where, ...sum }),
      facts: [
        read && say(texts.cleanLaps, { clean: read.clean }),
        halfOfDay(records, formatter, scope),
        day.length > 1 && say(texts.wholeDay, sumOf(day, formatter)),
        there.length > day.length &&
          say(texts.ridden, { where: first.track.name, ...sumOf(there, formatter) }),
      ],
    }
  }
  const byTrack = [...groupsOf(sessions, ({ trackId }) => trackId).values()]
  // "this morning" may also be the time of the session that the page shows
  const own = category === 'session' && scope.part && sessions.find(({ id }) => id === scope.id)
  const ownDays = daysOf(sessions.filter((ride) => !isForTeam(ride))).length
  const total = say(texts.ridden, { where, ...sum })
  const isOfDays = asksDays(scope) || (scope.said.has('event') && scope.said.has('count'))
  const isApart = isOfDays && ownDays > 0 && ownDays < sum.days
  return {
    head: isApart ? say(texts.ownDays, { where, own: ownDays, team: sum.days - ownDays }) : total,
    facts: [
      isApart && total,
      own &&
        say(texts.ofSession, {
          where: `${own.track.name}, ${whenRidden(records, own, formatter)}`,
          ...sumOf([own], formatter),
        }),
      teamRacesText(sessions, formatter),
      ...racesNotCounted(records, scope, formatter),
      tire && isAll && lapsElsewhere(tire, sessions, formatter),
      place && bestText(quickest(sessions), formatter),
    ],
    rows: place
      ? dayRows(sessions, formatter)
      : amountRows(byTrack, groupings.track, records, formatter),
  }
})

/** "How did it go in May?" */
export const riddenThen = ofRides(async (records, formatter, scope) => {
  const told = await ridden(records, formatter, scope)
  const best = bestText(quickest(scope.sessions), formatter)
  const facts = told.facts?.filter((fact) => fact !== best)
  return best ? { ...told, head: `${told.head} ${best}.`, facts } : told
})

/** How many tracks the rider has been to, and which. */
export const tracksRidden = ofRides((records, formatter, scope) => {
  const { say, list } = formatter
  const where = whereText(scope, formatter)
  const groups = [...groupsOf(scope.sessions, ({ trackId }) => trackId).values()]
  const ridden = list(groups.map(([first]) => first!.track.name))
  if (scope.nuances.has('notRidden')) {
    const others = records.tracks().filter(({ id }) => groups.every(([one]) => one!.trackId !== id))
    const known = { where, names: list(others.map(({ name }) => name)) }
    return {
      head: capitalized(say(others.length ? texts.notRiddenAt : texts.allRidden, known)),
      facts: [ridden !== '' && say(texts.riddenAt, { names: ridden })],
    }
  }
  if (!groups.length) return { head: say(figureTexts.noSessions, { where }) }
  const names = ridden
  return {
    head: say(texts.tracks, { where, count: groups.length, names }),
    rows: amountRows(groups, groupings.track, records, formatter),
  }
})
