/** Answers about how much was ridden: altogether, by month or track, and where or when the most. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { amountTexts as texts } from './amountTexts'
import { bestText, words } from './answerParts'
import { type FigureAnswering, lastSession, ofRides, whereText } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { capitalized, plainly, type Formatter } from '../formatter'
import { equipmentOf } from './equipment'
import type { RiderRecords } from '../riderRecords'
import { longAgo, longestBreak, ofWeekends } from './riddenDays'
import { whenRidden } from './partOfDay'
import { isForTeam, kmOf, type Ride } from './rides'
import { always } from '../questions/dateRanges'
import { dateRangeText, type Scope } from '../questions/scope'
import { monthNames, type Topic } from '../questions/topics'
import { daysOf, groupsOf, quickest, readLaps } from './sessionFigures'
import { lapsElsewhere, tireUsage } from './tireAnswers'
import { dayRows, ridesAt } from './trackAnswers'

export const sumOf = (rides: Ride[], { say, list, distance }: Formatter) => {
  const metres = 1000 * rides.reduce((sum, ride) => sum + kmOf(ride), 0)
  const recordings = rides.filter(({ isRecording }) => isRecording).length
  const sessions = rides.filter((ride) => !ride.isRecording && !isForTeam(ride)).length
  const races = new Set(
    rides.flatMap(({ teamRace, day }) => (teamRace ? `${teamRace} ${day}` : [])),
  )
  return {
    days: daysOf(rides).length,
    count: rides.length,
    /** Like "3 sessions, 1 recording and 1 race for your team". */
    rides: list([
      ...(sessions || !(recordings || races.size) ? [say(texts.sessions, { sessions })] : []),
      ...(recordings ? [say(texts.recordings, { recordings })] : []),
      ...(races.size ? [say(texts.teamRaces, { races: races.size })] : []),
    ]),
    laps: rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0),
    metres,
    distance: distance(metres / 1000),
  }
}

/** What sessions are grouped by: the title of the column, and the name of each group. */
type Grouping = {
  title: Texts
  most: Texts
  least: Texts
  /** Laps say more of a single day or session than days do. */
  amount: Texts
  keyOf: (session: Session, records: RiderRecords) => string
  nameOf: (session: Session, records: RiderRecords, formatter: Formatter) => string
}

const bikeOf = (session: Session, records: RiderRecords) =>
  equipmentOf(records, session).bike || '–'

const groupings = {
  track: {
    title: words.track,
    most: texts.mostTrack,
    least: texts.least,
    amount: texts.amount,
    keyOf: ({ trackId }) => trackId,
    nameOf: ({ track }) => track.name,
  },
  bike: {
    title: texts.motorcycle,
    most: texts.mostBike,
    least: texts.least,
    amount: texts.amount,
    keyOf: bikeOf,
    nameOf: bikeOf,
  },
  setup: {
    title: words.setup,
    most: texts.mostSetup,
    least: texts.least,
    amount: texts.amount,
    keyOf: ({ setupId }) => setupId ?? '',
    nameOf: ({ setup }) => setup?.name ?? '–',
  },
  month: {
    title: texts.month,
    most: texts.mostMonth,
    least: texts.least,
    amount: texts.amount,
    keyOf: ({ day }) => day.slice(0, 7),
    nameOf: ({ day }, _, { month }) => month(day),
  },
  season: {
    title: texts.year,
    most: texts.mostSeason,
    least: texts.least,
    amount: texts.amount,
    keyOf: ({ day }) => day.slice(0, 4),
    nameOf: ({ day }) => day.slice(0, 4),
  },
  session: {
    title: texts.session,
    most: texts.mostSession,
    least: texts.leastSession,
    amount: texts.laps,
    keyOf: ({ id }) => id,
    nameOf: ({ day, track }, _, formatter) => `${track.name}, ${formatter.day(day)}`,
  },
  day: {
    title: words.day,
    most: texts.mostDay,
    least: texts.leastDay,
    amount: texts.laps,
    keyOf: ({ day }) => day,
    nameOf: ({ day, track }, _, formatter) => `${formatter.day(day)}, ${track.name}`,
  },
} satisfies Record<string, Grouping>

function groupingOf({ said, nuances, past }: Scope): Grouping {
  // "my longest session, where was that?"
  const isWhere = said.has('where') && !nuances.has('whereThat')
  if (said.has('track') || isWhere) return groupings.track
  if (said.has('bike')) return groupings.bike
  if (said.has('setup')) return groupings.setup
  if (said.has('month') || said.has('whichMonth')) return groupings.month
  if (said.has('day') || said.has('event') || said.has('when')) return groupings.day
  if (said.has('session')) return groupings.session
  // "which one most?" after "how many days this year?" asks for the track
  if (said.has('season')) return past && said.has('which') ? groupings.track : groupings.season
  return groupings.day
}

const amountRows = (
  groups: Session[][],
  { title, nameOf, amount }: Grouping,
  records: RiderRecords,
  formatter: Formatter,
) => {
  const hasDays = amount === texts.amount
  return [
    [title, ...(hasDays ? [words.days] : []), words.laps, texts.distance].map((word) =>
      formatter.say(word),
    ),
    ...groups.slice(0, 12).map((group) => {
      const { days, laps, distance } = sumOf(group, formatter)
      const name = plainly(nameOf(group[0]!, records, formatter))
      return [name, ...(hasDays ? [String(days)] : []), String(laps), distance]
    }),
  ]
}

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
  return {
    ...scope,
    category: 'progress',
    part: undefined,
    place: undefined,
    sessions: records.rides().filter(isThen),
    name: [sky, past && dateRangeText(past, formatter)].filter(Boolean).join(', '),
  }
}

/** Names the races for the team among some rides. */
function teamRacesText(rides: Ride[], { say, list, day }: Formatter) {
  const races = rides.flatMap((ride) =>
    ride.teamRace ? `${ride.teamRace} (${day(ride.day)})` : [],
  )
  return races.length > 0 && say(texts.withTeam, { races: list([...new Set(races)].toReversed()) })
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

/** "Im Monat", but not "im Monat Juni". */
export const isAMonth = ({ nuances, said }: Scope) =>
  nuances.has('aMonth') && !monthNames.some((month) => said.has(month))

/** "How many days have I been at a circuit this year?", but not "which track was I at that day?" */
export const asksDays = ({ said, past }: Scope) =>
  // "how many days off did I spend at a circuit?"
  (said.has('day') || (said.has('count') && said.has('recover'))) &&
  !said.has('where') &&
  (past ? past.from !== past.to : said.has('count'))

/** "And which one the most?" after "how many days at a circuit this year?" */
const isWhichTrackMost = ({ said, place }: Scope) =>
  !place && (['track', 'which', 'most'] as const).every((topic) => said.has(topic))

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
        day.length > 1 && say(texts.wholeDay, sumOf(day, formatter)),
        there.length > day.length &&
          say(texts.ridden, { where: first.track.name, ...sumOf(there, formatter) }),
      ],
    }
  }
  const byTrack = [...groupsOf(sessions, ({ trackId }) => trackId).values()]
  // "this morning" may also be the time of the session that the page shows
  const own = category === 'session' && scope.part && sessions.find(({ id }) => id === scope.id)
  return {
    head: say(texts.ridden, { where, ...sum }),
    facts: [
      own &&
        say(texts.ofSession, {
          where: `${own.track.name}, ${whenRidden(records, own, formatter)}`,
          ...sumOf([own], formatter),
        }),
      teamRacesText(sessions, formatter),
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

/**
 * Asked about one session, "which day was my longest" still means all of them, and "which month" is
 * not this month.
 */
function allMeant(records: RiderRecords, scope: Scope) {
  const { category, sessions, said, whenever, past, sky, places } = scope
  if (category === 'session' || (category === 'motorcycle' && groupingOf(scope) === groupings.bike))
    return records.rides()
  const isOfTrack = category === 'track' || category === 'event'
  if (groupingOf(scope) === groupings.track)
    return (isOfTrack ? records.rides() : whenever).filter(
      ({ day, isWet, trackId }) =>
        (!past || (day >= past.from && day <= past.to)) &&
        (!sky || isWet === said.has('wet')) &&
        (places.length < 2 || places.some(({ id }) => id === trackId)),
    )
  const isSpan = [groupings.month, groupings.season].some((one) => one === groupingOf(scope))
  const year = said.has('season') && groupingOf(scope) === groupings.month && past?.from.slice(0, 4)
  return isSpan ? whenever.filter(({ day }) => !year || day.startsWith(year)) : sessions
}

/** The first line names the amounts of up to so many things. */
const mostInHead = 3

/** The track, motorcycle, month, day or session with the most riding, or with the least. */
export const mostRidden = ofRides((records, formatter, scope) => {
  const { say } = formatter
  const grouping = groupingOf(scope)
  const isLeast = scope.nuances.has('least')
  const groups = [
    ...groupsOf(allMeant(records, scope), (one) => grouping.keyOf(one, records)).values(),
  ]
    .map((group) => ({ group, sum: sumOf(group, formatter) }))
    .sort((one, other) => (isLeast ? -1 : 1) * (other.sum.laps - one.sum.laps))
  const [top] = groups
  if (!top) return { head: say(figureTexts.noSessions, { where: whereText(scope, formatter) }) }
  const isOfThing = [groupings.track, groupings.bike, groupings.setup].some(
    (one) => one === grouping,
  )
  const isForEach = isOfThing && scope.nuances.has('forEach') && groups.length <= mostInHead
  const amounts = groups.map(
    ({ group, sum }) =>
      `${grouping.nameOf(group[0]!, records, formatter)}: ${say(scope.places.length > 1 ? grouping.amount : texts.laps, sum)}`,
  )
  return {
    head: isForEach
      ? say(texts.ofEach, { amounts: amounts.join('; ') })
      : say(isLeast ? grouping.least : grouping.most, {
          name: grouping.nameOf(top.group[0]!, records, formatter),
          amount: say(grouping.amount, top.sum),
        }),
    facts: [!isForEach && teamRacesText(top.group, formatter)],
    rows:
      groups.length > 1
        ? amountRows(
            groups.slice(0, 6).map(({ group }) => group),
            grouping,
            records,
            formatter,
          )
        : [],
  }
})

/** "Was I more often in Brno or in Poznań?" */
export const riddenAtEach: FigureAnswering = async (records, formatter, scope) => {
  const ofTracks: Scope = {
    ...scope,
    said: new Set([...scope.said, 'track']),
    nuances: new Set([...scope.nuances, 'forEach']),
  }
  const told = await mostRidden(records, formatter, ofTracks)
  const { sessions, whenever } = scope.withRecordings()
  if (sessions.length || !whenever.length || !scope.past) return told
  // "and the year before?", "where most?": nothing was ridden that year
  const ever = { sessions: whenever, whenever, name: '' }
  const all = await mostRidden(records, formatter, {
    ...ofTracks,
    ...ever,
    past: undefined,
    times: [],
    withRecordings: () => ever,
  })
  return { ...all, head: `${told.head} ${all.head}` }
}

/** From the month of the first ride to that of the last one. */
function monthsOf(rides: Ride[]) {
  const days = daysOf(rides)
  const [first = '', last = ''] = [days[0], days.at(-1)]
  const monthOf = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7))
  return monthOf(last) - monthOf(first) + 1
}

/** How much was ridden in each month, year or track, or on average in a day or session. */
export const riddenPer = ofRides((records, formatter, scope) => {
  const { say, distance, number } = formatter
  const { said, place } = scope
  const sessions = allMeant(records, scope)
  const isThere = !!place && sessions.every(({ trackId }) => trackId === place.id)
  const where =
    sessions === scope.sessions
      ? whereText(scope, formatter)
      : isThere
        ? place.name
        : say(figureTexts.everywhere)
  const sum = sumOf(sessions, formatter)
  if (!sessions.length) return { head: say(figureTexts.noSessions, { where }) }
  const isSpan = ['month', 'season', 'track', 'bike', 'whichMonth'].some((one) =>
    (said as ReadonlySet<string>).has(one),
  )
  if (!isSpan) {
    if (said.has('session') && (scope.nuances.has('aDay') || scope.nuances.has('perDay')))
      return {
        head: say(texts.sessionsPerDay, { where, count: number(sum.count / sum.days, 1) }),
        facts: [say(texts.ridden, { where, ...sum })],
      }
    const isPerSession = said.has('session') || scope.nuances.has('perSession')
    const count = isPerSession ? sum.count : sum.days
    return {
      head: say(isPerSession ? texts.perSession : texts.perDay, {
        where,
        laps: Math.round(sum.laps / count),
        distance: distance(sum.metres / 1000 / count),
      }),
      facts: [say(texts.ridden, { where, ...sum })],
    }
  }
  const grouping =
    said.has('month') || said.has('whichMonth')
      ? groupings.month
      : said.has('season')
        ? groupings.season
        : groupingOf(scope)
  const groups = [...groupsOf(sessions, (one) => grouping.keyOf(one, records)).values()]
  const months = monthsOf(sessions)
  return {
    head:
      grouping === groupings.month
        ? say(texts.perMonth, {
            where,
            days: number(sum.days / months, 1),
            laps: Math.round(sum.laps / months),
            distance: distance(sum.metres / 1000 / months),
          })
        : say(texts.ridden, { where, ...sum }),
    rows: amountRows(groups.toReversed(), grouping, records, formatter),
  }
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
