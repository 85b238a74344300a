/** What the rider owns, and which of it is ridden most or is the quickest. */

import type { Session } from '@/contract/sessions'
import type { Answer } from '../answer'
import { mostRidden } from './mostRidden'
import { sessionText, weatherWord, words } from './answerParts'
import { comparesBikeCosts, costsOfBikes } from './bikeCosts'
import { comparedSeasons } from './comparisonAnswers'
import type { FigureAnswering } from './figureAnswers'
import { plainly, type Formatter } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import { thingsWithoutTimes } from './noTimes'
import { bikeName } from './recordNames'
import { quickestWith } from './quickestWith'
import { equipmentRidden } from './riddenWith'
import type { RiderRecords } from '../riderRecords'
import type { Ride } from './rides'
import { dateRangeText, type Scope } from '../questions/scope'
import { byPace, groupsOf, isTimed, quickest, type TimedSession } from './sessionFigures'
import { compareSetups } from './comparedSetups'
import { type Topic } from '../questions/topics'
import { dueOnAll } from './workDue'

/**
 * All sessions at the place, in the weather and in the time that a question names. In a conversation
 * about one motorcycle or setup it may still be about all of them.
 */
function sessionsOfAll(
  records: RiderRecords,
  { category, said, place, past, sessions }: Scope,
  all: Session[] = records.sessions(),
) {
  if (category === 'session') return sessions
  const isAnyWeather = said.has('wet') === said.has('dry')
  return all
    .filter(({ trackId }) => !place || trackId === place.id)
    .filter(({ isWet }) => isAnyWeather || isWet === said.has('wet'))
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
}

const whereText = ({ place, past, sky }: Scope, formatter: Formatter) =>
  [place?.name, sky, past && dateRangeText(past, formatter)].filter(Boolean).join(', ') ||
  formatter.say(texts.everything)

/** The sessions with a lap time at each track in each weather, the most ridden first. */
const byTrack = (sessions: Session[]) =>
  [...groupsOf(byPace(sessions), ({ trackId, isWet }) => `${trackId} ${isWet}`).values()].sort(
    (one, other) => other.length - one.length,
  )

const placeText = (session: TimedSession, formatter: Formatter) =>
  `${session.track.name}, ${weatherWord(session, formatter)}`

/** "Which has more km on it, the one or the other?" */
export const odometersOf = (records: RiderRecords, { say, list, distance }: Formatter) =>
  say(texts.odometers, {
    bikes: list(
      records
        .motorcycles()
        .toSorted((one, other) => (other.odometer ?? 0) - (one.odometer ?? 0))
        .map((bike) => `${bikeName(bike)}: ${distance(bike.odometer ?? 0)}`),
    ),
  })

/** "Which one is newer?" */
const yearsOf = (records: RiderRecords, { say, list }: Formatter) =>
  say(texts.modelYears, {
    bikes: list(
      records
        .motorcycles()
        .toSorted((one, other) => (other.productionYear ?? 0) - (one.productionYear ?? 0))
        .map((bike) => `${bikeName(bike)}: ${bike.productionYear ?? '–'}`),
    ),
  })

const ofRiding: Topic[] = [
  'rode',
  'ride',
  'lap',
  'day',
  'session',
  'track',
  'month',
  'event',
  'where',
]

/** "And which one has more km?" on the page of a motorcycle */
export const asksWhichClock = ({ category, said }: Scope) =>
  category === 'motorcycle' &&
  said.has('which') &&
  said.has('km') &&
  !ofRiding.some((topic) => said.has(topic))

export const bikesCompared: FigureAnswering = (records, formatter, scope) => {
  const { say, list, lap, distance } = formatter
  if (!records.sees('motorcycles')) return { head: say(texts.closed) }
  const { said } = scope
  const costs = records.sees('maintenance') && comparesBikeCosts(scope)
  if (costs) return costsOfBikes(records, formatter, scope) ?? { head: say(texts.noBikes) }
  const isOfWork = ['due', 'service', 'urgent', 'oil', 'oilChange'].some((topic) =>
    said.has(topic as Topic),
  )
  const isOfAge =
    said.has('fresh') ||
    (['age', 'oldest', 'modelYear'] as const).some((one) => scope.nuances.has(one))
  if (isOfAge && !isOfWork) return { head: yearsOf(records, formatter) }
  if (isOfWork && records.sees('maintenance')) return { head: dueOnAll(records, formatter) }
  // "more or less?" compares how much was ridden, with the year before
  const isOfClocks =
    !scope.past &&
    (said.has('which')
      ? said.has('km') || said.has('odometer') || said.has('each')
      : said.has('each') && scope.nuances.has('moreOrLess') && !said.has('rode')) // "which of the two has more km?"
  if (scope.nuances.has('moreOrLess') && !isOfClocks && !scope.nuances.has('whichBike'))
    return comparedSeasons(records, formatter, scope)
  // "which bike has the most laps?", but not "which has more km?"
  const isOfLaps =
    scope.nuances.has('many') && (said.has('each') || said.has('most')) && !asksWhichClock(scope)
  if (isOfLaps && !said.has('best') && !said.has('fast'))
    return mostRidden(records, formatter, scope)
  // "which track did I ride this bike at most?"
  if (said.has('track') && said.has('most')) return mostRidden(records, formatter, scope)
  const bikes = records.motorcycles()
  const sessions = sessionsOfAll(records, scope)
  const ridden = (id: string) => sessions.filter(({ motorcycleId }) => motorcycleId === id)
  const nameOf = (id: string | null) =>
    bikes.filter((bike) => bike.id === id).map(bikeName)[0] ?? ''
  const ranked = bikes.toSorted((one, other) => ridden(other.id).length - ridden(one.id).length)
  const [most] = ranked
  if (!most) return { head: say(texts.noBikes) }
  const best = byTrack(sessions.filter(({ motorcycleId }) => nameOf(motorcycleId)))[0]?.[0]
  const where = whereText(scope, formatter)
  const isPace = ['best', 'fast', 'faster', 'progress', 'lap', 'time'].some((topic) =>
    said.has(topic as Topic),
  )
  // "on which bike am I quickest here?" of a rider who was quicker on one that his team lent him
  const lent = quickest(
    sessionsOfAll(records, scope, records.rides())
      .filter((ride: Ride) => ride.lentMotorcycle)
      .filter(({ trackId }) => !best || trackId === best.trackId),
  )
  const isQuicker = !!lent && lent.bestLapTime < (best?.bestLapTime ?? Infinity)
  if (isPace && isQuicker && !scope.named.motorcycle)
    return quickestWith('bike')(records, formatter, scope)
  const isCounted = said.has('count') && said.has('own')
  const isRidden =
    !isCounted &&
    ['ride', 'rode', 'use', 'km', 'odometer', 'each', 'session'].some((topic) =>
      said.has(topic as Topic),
    )
  const untimed = best && thingsWithoutTimes(records, formatter, { rides: sessions, best, scope })
  // then there is nothing to compare it with
  const isOnlyOne =
    !!best &&
    sessions.every(
      (one) =>
        one.trackId !== best.trackId || !isTimed(one) || one.motorcycleId === best.motorcycleId,
    )
  const told =
    best &&
    say(texts.quickestBike, {
      track: placeText(best, formatter),
      bike: nameOf(best.motorcycleId),
      lap: lap(best.bestLapTime),
    })
  const answer: Answer =
    isPace && told
      ? // "am I quicker on the one than on the other?"
        scope.named.motorcycle || isOnlyOne
        ? { head: [untimed, told].filter(Boolean).join(' ') }
        : { head: told, facts: [untimed] }
      : isOfClocks && !scope.place
        ? { head: odometersOf(records, formatter) }
        : isRidden
          ? {
              head: sessions.length
                ? say(texts.mostRidden, {
                    where,
                    bike: bikeName(most),
                    sessions: ridden(most.id).length,
                  })
                : say(texts.notRidden, { where }),
            }
          : { head: say(texts.bikes, { count: bikes.length, bikes: list(bikes.map(bikeName)) }) }
  return {
    ...answer,
    rows: [
      [texts.motorcycle, texts.odometer, words.sessions].map((word) => say(word)),
      ...ranked.map((bike) => [
        plainly(bikeName(bike)),
        distance(bike.odometer ?? 0),
        String(ridden(bike.id).length),
      ]),
    ],
  }
}

/** "Is it quicker than the other one?", asked about one setup. */
const isAboutOne = ({ category, said, nuances }: Scope) =>
  category === 'setup' &&
  (nuances.has('quicker') || nuances.has('slower')) &&
  !said.has('which') &&
  !said.has('best') &&
  !nuances.has('whichSetup')

/** For a question about the setup of a motorcycle that was never ridden with one. */
export const setupsOfBike: FigureAnswering = (records, formatter, scope) =>
  setupsCompared(records, formatter, { ...scope, said: new Set() })

const ofBests = (said: ReadonlySet<Topic>) =>
  (['best', 'record', 'fast', 'faster', 'progress', 'good'] as const).some((one) => said.has(one))

export const setupsCompared: FigureAnswering = (records, formatter, scope) => {
  const { say, list, lap, day } = formatter
  if (!records.sees('setups')) return { head: say(texts.closed) }
  const { said, related } = scope
  if (isAboutOne(scope) && related.setup)
    return compareSetups(records, formatter, { id: related.setup, corners: [], text: '', scope })
  const ofBike = scope.category === 'motorcycle' && related.motorcycle
  const sheets = records
    .setups()
    .filter(({ isArchived, motorcycleId }) => !isArchived && (!ofBike || motorcycleId === ofBike))
  const names = sheets.map(({ name }) => name)
  if (!sheets.length)
    return {
      head: ofBike
        ? say(texts.noSetupsFor, { bike: bikeName(records.motorcycle(ofBike)) })
        : say(texts.noSetups),
    }
  const isPace = [
    'best',
    'record',
    'fast',
    'faster',
    'progress',
    'good',
    'here',
    'dry',
    'wet',
  ].some((topic) => said.has(topic as Topic))
  const ridden = sessionsOfAll(records, scope, records.rides()).filter(({ setupId }) =>
    sheets.some(({ id }) => id === setupId),
  )
  // "with which setup did I ride on 18 July in the wet?" asks for no quickest one
  const isOneDay = !!scope.past && scope.past.from === scope.past.to
  const isOfDay = isOneDay && (said.has('rode') || said.has('use')) && !ofBests(said)
  const used =
    isOfDay &&
    equipmentRidden(records, formatter, { rides: ridden, said: new Set<Topic>(['setup']) })
  if (used) return used
  const tracks = byTrack(ridden)
  // where only one setup was ridden, its time says nothing of the others
  const duel = tracks.find((group) => new Set(group.map(({ setupId }) => setupId)).size > 1)
  const best = (duel ?? tracks[0])?.[0]
  const rows = tracks.flatMap((group) =>
    [...groupsOf(group, ({ setupId }) => setupId).values()].map(([first]) => [
      plainly(placeText(first!, formatter)),
      plainly(first!.setup?.name ?? ''),
      lap(first!.bestLapTime),
    ]),
  )
  const own = quickest(scope.sessions.filter(isTimed))
  return {
    head: !isPace
      ? say(texts.setups, { count: sheets.length, setups: list(names) })
      : best
        ? [
            say(texts.quickestSetup, {
              track: placeText(best, formatter),
              setup: best.setup?.name ?? '',
              lap: lap(best.bestLapTime),
              day: day(best.day),
            }),
            !duel && sheets.length > 1 && say(texts.onlySetupThere),
          ]
            .filter(Boolean)
            .join(' ')
        : say(texts.noTimed, { where: whereText(scope, formatter) }),
    facts: [
      isPace &&
        scope.category === 'setup' &&
        own &&
        own.setupId !== best?.setupId &&
        plainly(`${own.track.name}: ${sessionText(own, formatter)}`),
    ],
    rows: rows.length
      ? [[words.track, words.setup, words.best].map((word) => say(word)), ...rows]
      : [],
  }
}
