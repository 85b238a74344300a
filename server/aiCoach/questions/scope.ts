/**
 * Finds out which records a question is about, from the page on which it was asked and the names,
 * times and places in its words.
 */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Event } from '@/contract/events'
import { bikeName, trackName } from '../answers/recordNames'
import { daysOf } from '../answers/sessionFigures'
import { plain } from '../../lib/plainText'
import type { Named, Place } from './namedRecords'
import { anyOf } from './askingHow'
import { type LapFigures, lapFiguresIn, type SeveralLaps, severalLapsIn } from './lapFigures'
import { type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import {
  asksEitherWay,
  asksIfGrown,
  type ComparedRides,
  comparedRidesIn,
  comparesBest,
  comparesFromToday,
  comparesLastVisit,
  comparesNextVisit,
  comparesToday,
  namesFirstSeason,
  namesOtherTimeFirst,
  otherSideIn,
  type NamedRide,
  rideAgainstOtherDay,
} from './comparedRides'
import { otherBikeMeant } from './otherRecords'
import {
  asksLastVisit,
  countsWeeks,
  dayAfter,
  dayShown,
  isBeforeWeekday,
  isDayShownIn,
  topicsMeant,
  visitBefore,
  withoutSpanAhead,
  withoutSpansCounted,
  withoutVagueSpans,
  withWeekdayAhead,
  withWeekdayOfMonth,
  withWeekdayShown,
  withWeekendShown,
} from './pageDay'
import type { RiderRecords } from '../riderRecords'
import { ofVisitTold } from './ridesBefore'
import { sessionOrderIn } from './sessionOrder'
import type { Session } from '@/contract/sessions'
import { always, type DateRange, dateRangesIn, isWholeMonth, timesNamed } from './dateRanges'
import type { Formatter } from '../formatter'
import { tireName } from '../answers/tireRecords'
import { type Nuance, nuancesIn, partsOf, type Topic, topicsIn } from './topics'
import { weatherWord } from '../answers/answerParts'

type Related = Partial<Record<AiCoachCategory, string>>

/** What was ridden, of what a question is about. */
type Ridden = {
  /** The record's sessions in the time and weather that the question names. */
  sessions: Session[]
  /** The same in the named weather, whatever time the question names. */
  whenever: Session[]
  /**
   * What these sessions have in common, such as "Brno, wet, June 2026"; empty if the question names
   * nothing that restricts them.
   */
  name: string
}

/** The records that a question is about. */
export type Scope = Ridden & {
  /** The same, with the recordings that belong to no session. */
  withRecordings: () => Ridden
  category: AiCoachCategory
  /** The record on whose page the rider asks, even if he names another one. */
  id: string
  /** The things that the question names, wherever it is asked. */
  named: Omit<Named, 'place'>
  said: ReadonlySet<Topic>
  /**
   * For each category, the id of the record that the question means, even if it doesn't name it.
   * The id is empty for progress and training; a category without an entry can't be asked about.
   */
  related: Related
  /** The track that the question names, otherwise the track of the record. */
  place?: Place
  /** All tracks that the question names. */
  places: Place[]
  /** The event that the question is about, otherwise the next one at this track in the named time. */
  event?: Event<string>
  /** The past days that the question names. */
  past?: DateRange
  /** Each time that the question names, in the order of its words. */
  times: DateRange[]
  /** The next days to come that the question names. */
  coming?: DateRange
  /** The weather that the question names, as a translated word. */
  sky?: string
  /** The part of these sessions that is meant, such as the qualifying or the morning. */
  part?: string
  /** The same for future events. */
  comingName: string
  /** The organiser that the question names, of the rider's events. */
  organizer?: string
  /** The name of the mechanic that the question names. */
  mechanic?: string
  /** The track of the record, even if the question names another one. */
  home?: Place
  /** What the words of the question tell beside their topics. */
  nuances: ReadonlySet<Nuance>
  /** The lap time in milliseconds and the number of the lap that the question names. */
  laps: LapFigures & SeveralLaps
  /** The numbers of the corners that the question names. */
  corners: number[]
  /** The numbers of the sessions that the question names by their order in a day. */
  order: number[]
  /** The rides of a day that the question compares. */
  compared?: ComparedRides
  /** The ride of a day that the question compares with another day. */
  rideNamed?: NamedRide
  /** The question compares today with another day. */
  isFromToday: boolean
  /** The question compares with the rider's visit before. */
  isToLastVisit: boolean
  /** The question compares with the rider's visit after that. */
  isToNextVisit: boolean
  /** The question compares with where the rider is asking: "more even in Brno than here?" */
  isToHere: boolean
  /** The question compares with the rider's best. */
  isToBest: boolean
  /** The question names the rider's first season. */
  isOfFirstSeason: boolean
  /** The question names a weekend, even if that is the one of the page. */
  isOfWeekend: boolean
  /** "Quicker or slower?" */
  isEitherWay: boolean
  /** The question names the time that it compares with first: "compared with June, was I quicker in July?" */
  isOtherTimeFirst: boolean
  /** "Did I get quicker?" */
  isOfGrowth: boolean
  /** The question counts weeks. */
  isInWeeks: boolean
}

export const isOver = ({ startDate, endDate }: Event<string>, today: string) =>
  (endDate ?? startDate ?? today).slice(0, 10) < today

/**
 * All sessions that belong to a record, without regard to the question. For an event that isn't
 * over, these are the earlier sessions at its track.
 */
function sessionsWith(
  records: RiderRecords,
  sessions: Session[],
  category: AiCoachCategory,
  id: string,
) {
  const belongs: Partial<Record<AiCoachCategory, (session: Session) => boolean>> = {
    motorcycle: ({ motorcycleId }) => motorcycleId === id,
    setup: ({ setupId }) => setupId === id,
    track: ({ trackId }) => trackId === id,
    tire: ({ frontTireId, rearTireId }) => frontTireId === id || rearTireId === id,
    session: (session) => session.id === id,
  }
  const isOfRecord = belongs[category]
  if (category !== 'event') return isOfRecord ? sessions.filter(isOfRecord) : sessions
  const event = records.event(id)
  const ridden = sessions.filter(({ eventId }) => eventId === id)
  return ridden.length ? ridden : sessions.filter(({ trackId }) => trackId === event.trackId)
}

export const nameOf: Partial<
  Record<AiCoachCategory, (records: RiderRecords, id: string) => string>
> = {
  motorcycle: (records, id) => bikeName(records.motorcycle(id)),
  setup: (records, id) => records.setups().find((setup) => setup.id === id)?.name ?? '',
  tire(records, id) {
    const tire = records.tires().find((one) => one.id === id)
    return tire ? tireName(tire) : ''
  },
}

const isDuring =
  ({ from, to }: DateRange) =>
  ({ day }: Pick<Session, 'day'>) =>
    day >= from && day <= to

const toPlace = (records: RiderRecords, id: string | undefined) =>
  id === undefined ? undefined : { id, name: trackName(records, id) }

/** The track that a record belongs to. Only tracks, sessions and events have one. */
export function homeOf(
  records: RiderRecords,
  category: AiCoachCategory,
  id: string,
): Place | undefined {
  const trackId = {
    track: () => id,
    session: () => records.sessions().find((session) => session.id === id)?.trackId,
    event: () => records.event(id).trackId,
  }[category as 'track']?.()
  return toPlace(records, trackId)
}

/**
 * The track that "here" means for a record without a track: that of today's event, otherwise the
 * track of the latest session.
 */
function whereabouts(records: RiderRecords) {
  const [next] = records.comingEvents()
  const isThere = next?.startDate && next.startDate.slice(0, 10) <= records.today
  return toPlace(records, isThere ? next.trackId : records.sessions()[0]?.trackId)
}

/**
 * The records that belong to an event and a session: the equipment planned for the event, otherwise
 * what was used in the session.
 */
function relatedTo(
  records: RiderRecords,
  {
    said,
    event,
    session,
    motorcycleId,
  }: { said: ReadonlySet<Topic>; event?: Event<string>; session?: Session; motorcycleId?: string },
): Related {
  const equipment = event && records.sees('events') ? records.equipmentOf(event.id) : undefined
  // what another motorcycle will be ridden with says nothing about the one that is meant
  const isOther = motorcycleId && equipment?.motorcycleId !== motorcycleId
  const planned = isOther ? undefined : equipment
  const sheets = records.setups().filter((setup) => setup.motorcycleId === motorcycleId)
  const wheel = said.has('front') ? 'frontTireId' : 'rearTireId'
  const bikes = records.motorcycles()
  const only = bikes.length === 1 ? bikes[0]?.id : undefined
  return {
    motorcycle: planned?.motorcycleId ?? session?.motorcycleId ?? only,
    setup:
      planned?.setupId ?? session?.setupId ?? (sheets.length === 1 ? sheets[0]?.id : undefined),
    tire: planned?.[wheel] ?? session?.[wheel] ?? undefined,
    session: session?.id,
    event: event?.id,
  }
}

const until = { en: 'until', pl: 'do', de: 'bis', es: 'hasta' }

/** Describes a range of days in an answer, as "2026", "June 2026" or "20 Sept 2026". */
export const dateRangeText = ({ from, to }: DateRange, { day, month, say }: Formatter) => {
  if (from === always) return `${say(until)} ${day(to)}`
  if (from === to) return day(from)
  if (from.endsWith('-01-01') && to === `${from.slice(0, 4)}-12-31`) return from.slice(0, 4)
  return isWholeMonth({ from, to }) ? month(from) : `${day(from)} – ${day(to)}`
}

/** The sessions that "last" means: "last session" is a single one, "last time" is a whole day. */
function latestOf(sessions: Session[], said: ReadonlySet<Topic>, count = 1) {
  if (said.has('session')) return sessions.slice(0, count)
  const days = daysOf(sessions).slice(-count)
  return sessions.filter(({ day }) => days.includes(day))
}

/** "Which year is that tire from?" and "which year did I buy the bike?" name none. */
const whichYear = anyOf([
  '(what|which) year',
  'welche\\w* jahr\\w*',
  '(ktor|jaki)\\w* rok\\w*',
  '(que|q|cual) ano',
])

const earlier = /\b(earlier|before|vorher|davor|fruher|wczesniej|przedtem|antes)\b/

/** "Anything earlier next year?" names no last year. */
const isEarlierThen = (said: ReadonlySet<Topic>, parsed: ParsedQuestion) =>
  said.has('nextOne') && said.has('season') && earlier.test(textOf(parsed))

type Asked = { category: AiCoachCategory; id: string }

/**
 * The sessions that a question is about. `there` ignores the time and weather that the question
 * names, `sessions` takes them into account.
 */
function sessionsMeant(
  records: RiderRecords,
  all: Session[],
  { category, id }: Asked,
  { named, dates }: Pick<ParsedQuestion, 'named' | 'dates'>,
  { said, place, past, isElsewhere, isOfVisit }: Meant,
) {
  // "this season" asked about a session or an event means all sessions of the season
  const isLonger = !!past && past.from !== past.to
  // "and the 28th?", asked about the event of the 14th
  const isOtherDay =
    !!past && category === 'event' && !sessionsWith(records, all, category, id).some(isDuring(past))
  // "my best with the Fireblade", asked about another motorcycle
  const isOtherThing = category in named && named[category as 'setup'] !== id
  const isAnySession =
    isElsewhere ||
    isOtherThing ||
    (category === 'session' && !!past) ||
    (category === 'event' && (isLonger || isOtherDay))
  const own = isAnySession ? all : sessionsWith(records, all, category, id)
  const there = own.filter(
    ({ trackId, motorcycleId, setupId, frontTireId, rearTireId }) =>
      (!place || trackId === place.id) &&
      (!named.motorcycle || motorcycleId === named.motorcycle) &&
      (!named.setup || setupId === named.setup) &&
      (!named.tire || frontTireId === named.tire || rearTireId === named.tire),
  )
  const isAnyWeather = said.has('wet') === said.has('dry')
  const inWeather = isAnyWeather ? there : there.filter(({ isWet }) => isWet === said.has('wet'))
  if (past)
    return { there, sessions: inWeather.filter(({ day }) => day >= past.from && day <= past.to) }
  if (!said.has('last') || category === 'session') return { there, sessions: inWeather }
  // at the track, "when was I last here, and what was my time?" means the visit before today
  const before = isOfVisit && place ? inWeather.filter(({ day }) => day !== records.today) : []
  const sessions = latestOf(before.length ? before : inWeather, said, dates.lastCount)
  const [from, to] = [sessions.at(-1)?.day, sessions[0]?.day]
  return { there, sessions, latest: from && to ? { from, to } : undefined }
}

type Meant = {
  said: ReadonlySet<Topic>
  place?: Place
  past?: DateRange
  coming?: DateRange
  /** The question names another track than that of the record. */
  isElsewhere: boolean
  /** The question is about the visit that was just told. */
  isOfVisit: boolean
}

function eventMeant(
  records: RiderRecords,
  { category, id }: Asked,
  { said, place, coming, isElsewhere }: Meant,
) {
  const { today } = records
  // "the next one after today" is not today's
  const isAnyDay = !coming || (said.has('nextOne') && said.has('today'))
  const isOneDay = coming?.from === coming?.to
  const isIn = ({ startDate, endDate }: Event<string>) =>
    isAnyDay ||
    ((startDate ?? '').slice(0, 10) <= coming.to &&
      (endDate ?? startDate ?? '').slice(0, 10) >= coming.from)
  const own = category === 'event' && !isElsewhere ? records.event(id) : undefined
  const isBegun = ({ startDate }: Event<string>) => (startDate ?? '').slice(0, 10) <= today
  // "the next one" is another event than one that has begun
  // "how many laps today?" is about the event of the page, "how much do I pay for today?" isn't
  const isCounted = said.has('count') && !said.has('fee')
  if (own && !(said.has('nextOne') && isBegun(own)))
    if (said.has('weekend') || (isCounted && !isOneDay) || isIn(own)) return own
  const isThere = ({ trackId }: Event<string>) =>
    !place || (own && !said.has('here')) || trackId === place.id
  const events = records.comingEvents().filter((one) => isThere(one) && isIn(one))
  return (said.has('nextOne') && events.find((one) => !isBegun(one))) || events[0]
}

/** Riders leave out the end of a name: "Early Apex" stands for "Early Apex Days". */
const nameWords = 2

function organizerIn(records: RiderRecords, text: string) {
  if (!records.sees('events')) return undefined
  const said = ` ${plain(text)} `
  return records
    .events()
    .flatMap(({ organizer }) => organizer ?? [])
    .find((one) => said.includes(` ${plain(one).split(' ').slice(0, nameWords).join(' ')} `))
}

const comparing: Topic[] = ['best', 'record', 'compare', 'progress', 'slow', 'fast']

/** "I want July's feel back, which setup did I use in this session?" is about the one of the page, not about July. */
const isThisOf = (
  days: DateRange | undefined,
  { shown, said, nuances }: Pick<Scope, 'said' | 'nuances'> & { shown?: string },
) =>
  !!days &&
  !!shown &&
  isDuring(days)({ day: shown }) &&
  nuances.has('thisSession') &&
  !nuances.has('than') &&
  !comparing.some((topic) => said.has(topic))

export function scopeOf(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, corners = [] }: Asked & { corners?: number[] },
  written: ParsedQuestion,
): Scope {
  const shown = dayShown(records, { category, id })
  const asked = withWeekdayOfMonth(written, {
    shown,
    today: records.today,
    days: () => [
      ...records.rides().map(({ day }) => day),
      ...records.comingEvents().map(({ startDate }) => (startDate ?? '').slice(0, 10)),
    ],
  })
  const isAhead = category === 'event' && !!shown && shown > records.today
  const isShownOver = !!shown && shown < records.today
  const onWeekday = isAhead
    ? withWeekdayAhead(asked, records.event(id))
    : isShownOver
      ? withWeekdayShown(asked, shown)
      : asked
  const parsed = withoutSpansCounted(
    isAhead,
    withoutSpanAhead(
      isAhead,
      withWeekendShown(category, onWeekday, {
        isOver: isShownOver,
        isBegun: !!shown && shown <= records.today,
      }),
    ),
  )
  const nuances = nuancesIn(textOf(parsed))
  const said = topicsMeant(topicsOf(parsed), nuances)
  const { place: namedPlace, mechanic, ...namedThings } = parsed.named
  const other = namedThings.motorcycle
    ? undefined
    : otherBikeMeant(records.motorcycles(), { category, id }, parsed)
  const things = other ? { ...namedThings, motorcycle: other } : namedThings
  const home = homeOf(records, category, id)
  // "what is the gearing here?" means the setup on whose page it is asked, "how many laps are on there?" the tire
  const isOfPage = category === 'setup' || (category === 'tire' && nuances.has('backThere'))
  const isAtTrack = said.has('here') && !isOfPage
  const place = namedPlace ?? home ?? (isAtTrack ? whereabouts(records) : undefined)
  const isElsewhere = !!namedPlace && !!home && namedPlace.id !== home.id
  // "was I lazy again this week?" doesn't mean the next one
  const left = nuances.has('didThen') ? 'next' : isEarlierThen(said, parsed) ? 'last' : undefined
  const isOfTire = category === 'tire' || said.has('tire')
  const isAnyYear = (isOfTire || said.has('bought')) && whichYear.test(textOf(parsed))
  const timeWords = withoutVagueSpans(parsed)
  const isVague = (topic: Topic) =>
    partsOf([topic]).includes('time') &&
    parsed.words.some(({ topics }) => topics.includes(topic)) &&
    !timeWords.some(({ topics }) => topics.includes(topic))
  const timesSaid = new Set(
    [...said].filter(
      (topic) => topic !== left && !(isAnyYear && topic === 'season') && !isVague(topic),
    ),
  )
  const ranges = dateRangesIn(timesSaid, parsed.dates, records.today, shown)
  const isDayShown = isDayShownIn(textOf(parsed), ranges.past, shown)
  const isNextWeekday = isBeforeWeekday(parsed, nuances)
  const named = isDayShown || isNextWeekday ? undefined : ranges.past
  const ahead = isDayShown ? undefined : ranges.coming
  // "have I been back since?"
  const isSinceShown = !named && nuances.has('sinceThen') && !!shown && shown < records.today
  const isLastVisit = !named && !isElsewhere && asksLastVisit(textOf(parsed), said, nuances)
  const isOfVisit = parsed.words.includes(ofVisitTold)
  // a ride or an event has a day of its own, so that the visit must be named by its day
  const isVisitOfPage =
    isOfVisit &&
    (category === 'session' || category === 'event') &&
    said.has('wet') === said.has('dry')
  const lastVisit =
    isLastVisit || isVisitOfPage
      ? visitBefore(records, place, isVisitOfPage ? records.today : shown)
      : undefined
  const days = isSinceShown ? { from: dayAfter(shown), to: records.today } : (named ?? lastVisit)
  // "compare this session with today's", asked about an earlier one
  const isToToday = isShownOver && comparesToday(textOf(parsed))
  // "which day of the week?" names no week
  const coming = nuances.has('whichWeekday') || isToToday ? undefined : ahead
  // "today" is the day of the session that the rider asks about, unless he has ridden since
  const isOnTrack = days && records.sessions().some(({ day }) => day >= days.from && day <= days.to)
  const isRiddenToday =
    isShownOver &&
    !comparedRidesIn(textOf(parsed))?.before &&
    records.rides().some(({ day }) => day === records.today)
  const isItsDay =
    category === 'session' &&
    !isElsewhere &&
    !isToToday &&
    (isThisOf(days, { shown, said, nuances }) ||
      (said.has('today') && !isRiddenToday) ||
      (said.has('yesterday') && !isOnTrack))
  const past = isItsDay
    ? undefined
    : days && said.has('since')
      ? { ...days, to: records.today }
      : days
  const meant = { said, place, past, coming, isElsewhere, isOfVisit }
  const motorcycleId = things.motorcycle ?? (category === 'motorcycle' ? id : undefined)
  const event = eventMeant(records, { category, id }, meant)
  const own = category === 'event' && event ? event.id : id
  const [thing] = Object.entries({ [category]: id, ...things }).flatMap(
    ([kind, one]) => nameOf[kind as AiCoachCategory]?.(records, one) ?? [], // `Object.entries` returns string keys
  )
  const sky =
    said.has('wet') !== said.has('dry') && weatherWord({ isWet: said.has('wet') }, formatter)
  const nameIn = (span: DateRange | undefined, weather: string | false) =>
    [thing, place?.name, weather, span && dateRangeText(span, formatter)].filter(Boolean).join(', ')
  function riddenOf(all: Session[]) {
    const { there, sessions, latest } = sessionsMeant(
      records,
      all,
      { category, id },
      { named: things, dates: parsed.dates },
      meant,
    )
    const isAnyWeather = said.has('wet') === said.has('dry')
    return {
      there,
      sessions,
      whenever: isAnyWeather ? there : there.filter(({ isWet }) => isWet === said.has('wet')),
      name: nameIn(past ?? latest, sky),
    }
  }
  const { there, ...ridden } = riddenOf(records.sessions())
  return {
    category,
    id,
    corners,
    named: things,
    said,
    place,
    places: [namedPlace ?? [], parsed.otherPlaces].flat(),
    event,
    ...ridden,
    withRecordings() {
      const { there: _, ...all } = riddenOf(records.rides())
      return all
    },
    past,
    times: timesNamed(timeWords, parsed.dates, records.today, shown).filter(
      ({ from }) => !isNextWeekday && (!isItsDay || from !== days?.from),
    ),
    coming,
    related: {
      ...relatedTo(records, { said, event, session: ridden.sessions[0] ?? there[0], motorcycleId }),
      // what is planned for an event says nothing of a ride
      ...(category === 'session' && !isElsewhere
        ? relatedTo(records, { said, session: ridden.sessions[0] ?? there[0], motorcycleId })
        : {}),
      event: event?.id,
      track: place?.id ?? event?.trackId ?? there[0]?.trackId,
      progress: '',
      // a rider's training is never shared with mechanics
      training: records.owner.grant ? undefined : '',
      ...(isElsewhere ? {} : { [category]: own }),
      ...things,
    },
    sky: sky || undefined,
    comingName: nameIn(coming, false),
    organizer: organizerIn(records, textOf(parsed)),
    home,
    mechanic,
    nuances,
    laps: { ...lapFiguresIn(parsed.words), ...severalLapsIn(parsed.words) },
    order: sessionOrderIn(textOf(parsed)),
    compared: comparedRidesIn(textOf(parsed)),
    rideNamed: rideAgainstOtherDay(textOf(parsed)),
    isFromToday: comparesFromToday(textOf(parsed)),
    isToLastVisit: comparesLastVisit(textOf(parsed)),
    isToNextVisit: comparesNextVisit(textOf(parsed)),
    isOfWeekend: topicsOf(asked).has('weekend'),
    isInWeeks: countsWeeks(asked),
    isEitherWay: asksEitherWay(textOf(parsed)),
    isOtherTimeFirst: namesOtherTimeFirst(textOf(parsed)),
    isOfGrowth: asksIfGrown(textOf(parsed)),
    isToHere: topicsIn(otherSideIn(textOf(parsed))).has('here'),
    isToBest: comparesBest(textOf(parsed)),
    isOfFirstSeason: namesFirstSeason(textOf(parsed)),
  }
}
