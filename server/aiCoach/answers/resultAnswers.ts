/** Answers where the rider started and finished: from the races of his team and his own notes. */

import type { Session } from '@/contract/sessions'
import type { RaceResult } from '../raceResults'
import type { RiderRecords } from '../riderRecords'
import { trackCalled } from '../questions/namedRecords'
import type { Scope } from '../questions/scope'
import { topicsIn } from '../questions/topics'
import { asSentence, type Formatter } from '../formatter'
import { type FigureAnswering, lastSession, ofSessions, whereText } from './figureAnswers'
import { partTexts } from './figureTexts'
import { resultTexts as texts } from './resultTexts'
import { isTimed, quickest, type TimedSession } from './sessionFigures'
import type { Ride } from './rides'

type Told = {
  day: string
  text: string
  isBest?: boolean
  /** The race of the team in which the rider had this place. */
  race?: string
  finished?: number | null
}

type Place = 'finished' | 'started' | 'qualified'

/** The places that answer a question, the best answer first. */
const placesAsked = ({ said, nuances }: Scope): Place[] =>
  nuances.has('grid')
    ? ['started', 'qualified']
    : said.has('qualifying')
      ? ['qualified']
      : ['finished']

/** The sessions of the time and place that a question is about: of one session, those of its day. */
function sessionsThen(records: RiderRecords, { category, past, sessions, whenever }: Scope) {
  const [own] = sessions
  if (category === 'session' && own && sessions.every(({ day }) => day === own.day))
    return records
      .sessions()
      .filter(({ day, trackId }) => day === own.day && trackId === own.trackId)
  return past ? sessions : whenever
}

function inTeamRaces(records: RiderRecords, formatter: Formatter, scope: Scope, days: string[]) {
  const { category, past, place } = scope
  const isOfDays = category === 'session' || (category === 'event' && days.length === 1)
  const tracks = records.tracks()
  const isThere = (track: string) => trackCalled(tracks, track)?.id === place?.id
  const isMeant = ({ day, track }: RaceResult) =>
    (!place || isThere(track ?? '')) &&
    (!past || (day >= past.from && day <= past.to)) &&
    (!isOfDays || days.includes(day))
  const results = records.raceResults().filter(isMeant)
  const [asked] = placesAsked(scope)
  const placeIn = (result: RaceResult) => result[asked!] ?? Infinity
  // "my best result" isn't the latest
  const best = scope.said.has('best') ? Math.min(...results.map(placeIn)) : undefined
  return results.flatMap((result): Told[] => {
    const told = placesAsked(scope).find((one) => result[one] !== null)
    if (!told) return []
    const figures = { race: result.race, day: formatter.day(result.day), place: result[told]! }
    const isBest = result[told] === best
    const { day, race, finished } = result
    return [{ day, race, finished, text: formatter.say(texts[told], figures), isBest }]
  })
}

/** The notes of these races and qualifyings: those of the kind that is asked about come first. */
function inNotes(records: RiderRecords, formatter: Formatter, scope: Scope, sessions: Session[]) {
  const { say, day } = formatter
  const isStart = !placesAsked(scope).includes('finished')
  const own = scope.category === 'session' ? scope.sessions[0] : undefined
  const notes = records.notes()
  const rank = ({ id, type }: Session) =>
    !isStart && id === own?.id ? -1 : (type === 'qualifying') === isStart ? 0 : 1
  return sessions
    .filter(({ type }) => type !== 'practice')
    .toSorted((one, other) => other.day.localeCompare(one.day) || rank(one) - rank(other))
    .flatMap((session): Told[] => {
      const note = notes.find(({ sessionId }) => sessionId === session.id)?.text
      const part = session.type === 'qualifying' ? partTexts.qualifying : partTexts.race
      const where = [session.track.name, day(session.day), say(part)].join(', ')
      return note ? [{ day: session.day, text: say(texts.noted, { where, note }) }] : []
    })
}

/** Notes on events that name a place or a podium. */
const inEventNotes = (records: RiderRecords, formatter: Formatter, sessions: Session[]) =>
  records.notes().flatMap(({ eventId, sessionId, at, text }): Told[] => {
    const ridden = sessions.find((one) => eventId !== null && one.eventId === eventId)
    if (sessionId || !ridden || !topicsIn(text).has('finish')) return []
    const where = `${ridden.track.name}, ${formatter.day(at)}`
    return [{ day: ridden.day, text: formatter.say(texts.noted, { where, note: text }) }]
  })

/** More would fill the screen of a phone. */
const mostTold = 4

const isPodium = ({ finished }: Told) => !!finished && finished <= 3

export const raceResult = ofSessions((records, formatter, scope) => {
  const { say, day } = formatter
  const sessions = sessionsThen(records, scope)
  const days = [...new Set(sessions.map((one) => one.day))]
  const [first, ...others] = [
    ...inTeamRaces(records, formatter, scope, days),
    ...inNotes(records, formatter, scope, sessions),
    ...inEventNotes(records, formatter, sessions),
  ].toSorted(
    (one, other) =>
      Number(other.isBest ?? false) - Number(one.isBest ?? false) ||
      other.day.localeCompare(one.day),
  )
  const facts = others.map(({ text }) => text)
  const told = [first, ...others].flatMap((one) => one ?? [])
  // only a note may tell how many started
  if (scope.nuances.has('starters') && first?.race)
    return {
      head: say(texts.noStarters, { race: first.race }),
      facts: told.map(({ text }) => text),
    }
  if (scope.nuances.has('podium') && scope.said.has('count') && told.some(({ race }) => race))
    return {
      head: say(texts.podiums, { count: told.filter(isPodium).length }),
      facts: told.map(({ text }) => text).slice(0, mostTold),
    }
  const latest = sessions.find(({ type }) => type === 'race')
  // an older result isn't that of the latest race
  if (latest && first && !first.isBest && latest.day > first.day) {
    const where = `${latest.track.name}, ${day(latest.day)}`
    return { head: say(texts.none, { where }), facts: [first.text, ...facts].slice(0, mostTold) }
  }
  const isOfWinner = scope.nuances.has('winner') && first?.finished !== 1
  return first
    ? {
        head: isOfWinner ? `${asSentence(first.text)} ${say(texts.ofWinner)}` : first.text,
        facts: facts.slice(0, mostTold),
      }
    : { head: say(texts.none, { where: whereText(scope, formatter) }), next: say(texts.writeDown) }
})

/** "Where did I finish in my last race?" on the page of an event, which may have had none. */
export const lastRaceResult: FigureAnswering = (records, formatter, scope) => {
  const [place] = scope.places
  const whenever = records.sessions().filter(({ trackId }) => !place || trackId === place.id)
  const anywhere = { category: 'progress' as const, place, past: undefined, name: '' }
  return raceResult(records, formatter, { ...scope, ...anywhere, whenever, sessions: [] })
}

/** "And where did I start from?" A note on the race itself only tells how it ended. */
export const startPlace: FigureAnswering = async (records, formatter, scope) => {
  const asked = { ...scope, nuances: new Set([...scope.nuances, 'grid' as const]) }
  const sessions = sessionsThen(records, scope)
  const days = [...new Set(sessions.map(({ day }) => day))]
  const notes = records.notes()
  const isNoted = sessions.some(
    ({ id, type }) => type === 'qualifying' && notes.some(({ sessionId }) => sessionId === id),
  )
  const told = await raceResult(records, formatter, asked)
  return isNoted || inTeamRaces(records, formatter, asked, days).length
    ? told
    : {
        head: formatter.say(texts.noStart, { where: whereText(scope, formatter) }),
        facts: [told.head],
      }
}

/** "Have I ever done better in another race?" gets the best place in any race, and the quickest race lap at the same track. */
export const bestOfRaces: FigureAnswering = async (records, formatter, scope) => {
  const [own] = scope.sessions.filter(isTimed)
  const told = await raceResult(records, formatter, {
    ...scope,
    category: 'progress',
    place: undefined,
    past: undefined,
    sessions: [],
    whenever: records.sees('sessions') ? records.sessions() : [],
    said: new Set([...scope.said, 'best']),
  })
  const quick: (Ride & TimedSession) | undefined = quickest(
    records
      .rides()
      .filter(
        ({ id, trackId, type }) => id !== own?.id && trackId === own?.trackId && type === 'race',
      ),
  )
  const lap =
    quick &&
    formatter.say(texts.raceLap, {
      track: quick.track.name,
      lap: formatter.lap(quick.bestLapTime),
      race: quick.teamRace ?? quick.track.name,
      day: formatter.day(quick.day),
    })
  return { ...told, head: [asSentence(told.head), lap].filter(Boolean).join(' ') }
}

/** "When did I last race?" doesn't ask for the last ride, "when was I last at this race track?" does. */
export const lastRide: FigureAnswering = (records, formatter, scope) => {
  const { said, nuances } = scope
  const isOfRace = said.has('raceRun') || nuances.has('teamRace')
  return (isOfRace && !said.has('track') ? raceResult : lastSession)(records, formatter, scope)
}
