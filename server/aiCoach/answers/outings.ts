/** How often the rider was out on one day: sessions, recordings and stints for his team are all outings. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { namesOnly } from '../questions/namesOnly'
import { beside, type Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { amountTexts } from './amountTexts'
import { type FigureAnswering, ofRides, whereText, withRides } from './figureAnswers'
import { figureTexts, partTexts } from './figureTexts'
import { isForTeam, isWholeDay, type Ride, stintsOf } from './rides'
import { sumOf } from './rideSums'
import { groupsOf } from './sessionFigures'

const texts = {
  outings: {
    en: '{where}: {count}× out on track: {rides}.',
    pl: '{where}: {count}× na torze: {rides}.',
    de: '{where}: {count}× auf der Strecke: {rides}.',
    es: '{where}: {count}× en pista: {rides}.',
  },
  stints: {
    en: '{race} ({count} stints)',
    pl: '{race} (wyjazdy: {count})',
    de: '{race} ({count} Stints)',
    es: '{race} ({count} relevos)',
  },
} satisfies Record<string, Texts>

const ofAmounts: Topic[] = ['lap', 'km', 'time', 'average']
const besideAmounts: Topic[] = beside('lap km count howMuch altogether amount rode ride')
/** On one day, these are outings. */
const ofOneDay: Topic[] = ['rode', 'ride', 'event']

/** "How many sessions did I do today?", "how many times was I out today?" */
const countsOutings = ({ said, nuances, past }: Scope) => {
  const isOneDay = said.has('today') || nuances.has('wholeDay') || (!!past && past.from === past.to)
  return (
    said.has('count') &&
    !ofAmounts.some((topic) => said.has(topic)) &&
    !nuances.has('takesTime') &&
    !nuances.has('inMinutes') &&
    (said.has('session') || (isOneDay && ofOneDay.some((topic) => said.has(topic))))
  )
}

/** "9:40" of a session, and the name of a race for the team, which has no hour of the rider's own. */
function nameOf(records: RiderRecords, { say, day }: Formatter, ride: Ride) {
  if (!isForTeam(ride)) return isWholeDay(ride) ? day(ride.day) : records.clocks().timeOf(ride)
  const race = ride.teamRace ?? ''
  if (ride.type === 'qualifying') return `${race}, ${say(partTexts.qualifying)}`
  const { length } = stintsOf(ride)
  return length > 1 ? say(texts.stints, { race, count: length }) : race
}

/** All that was ridden at the track on the day of these rides. */
const ridesOfThatDay = (records: RiderRecords, { day, trackId }: Ride) =>
  records.rides().filter((ride) => ride.day === day && ride.trackId === trackId)

/** Whether a question asks only for the laps or the distance of what was told before. */
export const asksAmounts = (said: ReadonlySet<Topic>) =>
  (said.has('count') || said.has('howMuch')) &&
  (said.has('lap') || said.has('km')) &&
  namesOnly(said, besideAmounts)

/** The laps and kilometres of a whole day, with the races for the team. */
export const amountsOfDay: FigureAnswering = ofRides((records, formatter, scope) => {
  const [first] = scope.sessions
  const { say, day } = formatter
  if (!first) return { head: say(figureTexts.noSessions, { where: whereText(scope, formatter) }) }
  const where = `${first.track.name}, ${day(first.day)}`
  const rides = ridesOfThatDay(records, first)
  return { head: say(amountTexts.ridden, { where, ...sumOf(rides, formatter) }), isOfAll: true }
})

/** The laps and kilometres of the outings that a question counted; nothing if it counted none of a single day. */
export const amountsOfOutings = (told: Scope): FigureAnswering | undefined => {
  const days = new Set(told.withRecordings().sessions.map(({ day }) => day))
  return countsOutings(told) && days.size === 1 ? amountsOfDay : undefined
}

/** Nothing if the question counts something else, or where all outings are sessions of one kind and of several days. */
export function outingsOfDay(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  const [first] = scope.sessions
  const isOneDay = !!first && groupsOf(scope.sessions, ({ day }) => day).size === 1
  if (!isOneDay || !countsOutings(scope)) return undefined
  // the races for the team belong to no event of the rider's own
  const isOfEvent = scope.category === 'event' && !scope.part && !scope.sky
  const rides: Ride[] = isOfEvent ? ridesOfThatDay(records, first) : scope.sessions
  if (rides.every((ride) => !ride.isRecording && !isForTeam(ride))) return undefined
  const { say, day, list } = formatter
  const where = `${first.track.name}, ${day(first.day)}`
  return {
    head: say(texts.outings, {
      where,
      count: rides.reduce((sum, ride) => sum + stintsOf(ride).length, 0),
      rides: list(rides.toReversed().map((ride) => nameOf(records, formatter, ride))),
    }),
    facts: [say(amountTexts.ridden, { where, ...sumOf(rides, formatter) })],
  }
}

const withoutRace = anyOf([
  '(without|not counting|excluding|except|apart from|minus) (the )?(team )?races?',
  '(ohne|ausser|abgesehen von) (das |die |dem |den )?(team)?rennen',
  '(bez|nie liczac|oprocz) wysci\\w+',
  '(sin|quitando|descontando)( contar)? (la |las )?carreras?',
])

export const leavesOutRace = (text: string) => withoutRace.test(text)

/** "How many laps did I do today without the race?" */
export const asksWithoutRace = ({ said }: Scope, text: string) =>
  said.has('count') && (said.has('lap') || said.has('km')) && withoutRace.test(text)

export const amountsWithoutRaces: FigureAnswering = (records, formatter, scope) => {
  // the race that is left out would otherwise be the only one that counts
  const said = new Set([...scope.said].filter((topic) => topic !== 'raceRun'))
  const nuances = new Set([...scope.nuances].filter((one) => one !== 'races'))
  const { sessions, ...asked } = withRides(records, formatter, { ...scope, said, nuances })
  const rides = sessions.filter((ride) => !isForTeam(ride) && ride.type !== 'race')
  const where = whereText({ ...asked, sessions: rides }, formatter)
  return rides.length
    ? { head: formatter.say(amountTexts.ridden, { where, ...sumOf(rides, formatter) }) }
    : { head: formatter.say(figureTexts.noSessions, { where }) }
}
