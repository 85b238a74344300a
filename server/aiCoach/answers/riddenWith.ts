/** Answers with which motorcycle, setup and tires the rider was out. */

import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import { isRainTire } from '../../tires/isRainTire'
import type { Answer } from '../answer'
import { type Answering, bestText, saidIn } from './answerParts'
import { equipmentOf } from './equipment'
import { withRides } from './figureAnswers'
import { type Formatter, plainly } from '../formatter'
import { garageTexts } from './garageTexts'
import { everBest } from './lapFacts'
import { lapTexts } from './lapTexts'
import { whenRidden } from './partOfDay'
import type { RiderRecords } from '../riderRecords'
import { isForTeam } from './rides'
import { ridesMeant } from './ridesMeant'
import { groupsOf, isTimed, quickest } from './sessionFigures'
import { sessionTexts as texts } from './sessionTexts'
import type { Scope } from '../questions/scope'
import { type Topic, topicsIn } from '../questions/topics'
import { tireName } from './tireRecords'

const ofTires: Topic[] = [
  'tire',
  'tires',
  'rainTire',
  'rainKind',
  'slick',
  'compound',
  'compounds',
  'frontTire',
  'rearTire',
  'front',
  'rear',
]

/** The tires of the end that a question names, as in "which rear did I run?", else both. */
export function tiresAsked(records: RiderRecords, ride: Session, said: ReadonlySet<Topic>) {
  const isFront = said.has('front') || said.has('frontTire')
  const isRear = said.has('rear') || said.has('rearTire')
  if (isFront === isRear || said.has('bothEnds')) return equipmentOf(records, ride).tires
  const id = isFront ? ride.frontTireId : ride.rearTireId
  return records
    .tires()
    .filter((tire) => tire.id === id)
    .map(tireName)
}

/** The things that a question asks for, else all of them. */
function thingsAsked(
  records: RiderRecords,
  { say }: Formatter,
  { ride, said }: { ride: Session; said: ReadonlySet<Topic> },
) {
  const { bike: own, setup, tires } = equipmentOf(records, ride)
  const bike = own ?? (isForTeam(ride) ? say(lapTexts.unknownBike) : undefined)
  const isAbout = (...topics: Topic[]) => topics.some((topic) => said.has(topic))
  const all = [bike, setup, ...tires]
  const asked = [
    isAbout('bike', 'riddenOn') && [bike],
    isAbout('setup', 'suspension') && [setup],
    isAbout(...ofTires) && tiresAsked(records, ride, said),
  ].flatMap((names) => (names ? [names] : []))
  const known = (asked.length ? asked.flat() : all).flatMap((name) => name ?? [])
  return { known, others: all.flatMap((name) => (name && !known.includes(name) ? name : [])) }
}

/** More would not fit into the first line. */
const mostInHead = 3

/** Of a race for the team, no equipment is recorded: what the rider's own best there was ridden with. */
function ownBestWith(
  records: RiderRecords,
  formatter: Formatter,
  { race, said }: { race: Session; said: ReadonlySet<Topic> },
) {
  const { say, lap, day, list } = formatter
  const own = quickest(
    records.rides().filter((ride) => ride.trackId === race.trackId && !isForTeam(ride)),
  )
  const things = own && list(thingsAsked(records, formatter, { ride: own, said }).known)
  return things
    ? plainly(
        say(lapTexts.bestEntered, {
          session: `${lap(own.bestLapTime)} · ${day(own.day)} · ${things}`,
        }),
      )
    : undefined
}

/** What was ridden on some rides, the latest first: each combination once, with its latest day. */
export function equipmentRidden(
  records: RiderRecords,
  formatter: Formatter,
  { rides, said }: { rides: Session[]; said: ReadonlySet<Topic> },
): Answer | undefined {
  const { say, list } = formatter
  const [latest] = rides
  if (!latest) return undefined
  const textOf = (ride: Session) => list(thingsAsked(records, formatter, { ride, said }).known)
  const used = [...groupsOf(rides, textOf)].filter(([things]) => things)
  const when = (ride: Session) => whenRidden(records, ride, formatter)
  const [only] = used
  const where = { track: latest.track.name, day: when(latest) }
  const othersOf = (ride: Session) =>
    thingsAsked(records, formatter, { ride, said }).others.map((name) => plainly(name))
  if (!only) {
    const ownBest = isForTeam(latest) && ownBestWith(records, formatter, { race: latest, said })
    return { head: say(texts.noThing, where), facts: [...othersOf(latest), ownBest] }
  }
  if (used.length === 1)
    return {
      head: say(texts.riddenThing, {
        track: only[1][0]!.track.name,
        day: when(only[1][0]!),
        things: only[0],
      }),
      facts: othersOf(only[1][0]!),
    }
  const lines = used.map(([things, [ride]]) =>
    say(texts.riddenThing, { track: ride!.track.name, day: when(ride!), things }),
  )
  return {
    head: lines.slice(0, mostInHead).join(' '),
    facts: lines.slice(mostInHead).map((line) => line.replace(/\.$/, '')),
  }
}

/** "Which tires had I on for my best lap?", asked about a session, means its own best lap. */
export function riddenForBest(
  records: RiderRecords,
  formatter: Formatter,
  { category, said, nuances, past, places, sessions }: Scope,
): Answer | undefined {
  const [own, ...more] = sessions
  const isOfLap = nuances.has('forBestLap') || (nuances.has('didThen') && said.has('lap'))
  const isOfTrack = said.has('track') || places.length > 0 || nuances.has('allTime')
  if (category !== 'session' || past || !isOfLap || isOfTrack) return undefined
  if (!own || !isTimed(own) || more.length) return undefined
  const used = equipmentRidden(records, formatter, { rides: [own], said })
  const facts = [bestText(own, formatter), everBest(records, own, formatter)]
  return used && { ...used, facts: [...facts, ...(used.facts ?? [])] }
}

const isOfRain: Topic[] = ['rainTire', 'rainKind', 'wet']

/** "Rain tires or slicks?" is told by their type, which no name of a tire holds. */
function kindOfTires(records: RiderRecords, { say }: Formatter, ride: Session, message: string) {
  const said = topicsIn(message)
  const isAsked = said.has('slick') && isOfRain.some((topic) => said.has(topic))
  const tires = records
    .tires()
    .filter(({ id }) => isAsked && (id === ride.frontTireId || id === ride.rearTireId))
  const isAll = (isKind: (tire: Tire) => boolean) => tires.length > 0 && tires.every(isKind)
  if (isAll(isRainTire)) return ` ${say(garageTexts.rain)}.`
  return isAll(({ type }) => type === 'Slick') ? ` ${say(garageTexts.slicks)}.` : ''
}

export const riddenWith: Answering = (records, formatter, asked) => {
  const { scope } = asked
  const ofTime = scope?.past ? withRides(records, formatter, scope).sessions : []
  // a day with only a race for the team is that day, and no other
  const isOfTeam = ofTime.length > 0 && ofTime.every(isForTeam)
  const rides = isOfTeam ? ofTime : ridesMeant(records, formatter, asked)
  const used = equipmentRidden(records, formatter, { rides, said: saidIn(asked) })
  if (!used) return { head: formatter.say(texts.noThing, { track: '', day: '' }) }
  const [ride] = rides
  const isOfLap = scope?.nuances.has('forBestLap') && rides.length === 1 && !!ride && isTimed(ride)
  const message = asked.message ?? asked.text
  const kind = ride && rides.length === 1 ? kindOfTires(records, formatter, ride, message) : ''
  return {
    ...used,
    head: `${used.head}${kind}`,
    facts: [isOfLap && bestText(ride, formatter), ...(used.facts ?? [])],
  }
}
