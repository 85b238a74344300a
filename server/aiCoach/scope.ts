import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Event } from '@/contract/events'
import { circuits } from '../tracks/circuits'
import { plain } from '../lib/plainText'
import { bikeName } from './motorcycleAnswers'
import type { RiderRecords } from './riderRecords'
import type { Ride } from './rides'
import { tireName } from './tireAnswers'
import { knows, topicsIn } from './topics'
import { trackName } from './trackAnswers'
import type { Asked } from './wording'

export type Place = { id?: string; name: string }

/** Half of all circuits are called so. */
const anyTrack =
  /^(the|de|la|del|di|of|san|old|new|club|national|international|circuit\w*|autodrom\w*|motodrom\w*|raceway|speedway|track|tor|park|ring|arena|race|racing|motor\w*|loop)$/

const wordsOf = (name: string) =>
  plain(name)
    .split(' ')
    .filter((word) => word.length > 2 && !anyTrack.test(word))

/** Names bend: "Brno", but "w Brnie". */
const isBent = (word: string, name: string) =>
  name.length > 3 && word.startsWith(name.slice(0, -1)) && word.length < name.length + 3

/** A word like any other is a name only where it is written like one: "at Most". */
const isCalled = (text: string, name: string) =>
  new RegExp(`\\S\\s+${name[0]!.toUpperCase()}${name.slice(1)}\\b`).test(text)

/** The track that a question names: one of the rider's, else one that he has nothing of. */
export function placeIn(records: RiderRecords, text: string): Place | undefined {
  const said = plain(text).split(' ')
  const isNamed = (name: string) => (knows(name) ? isCalled(text, name) : said.includes(name))
  const own = records.tracks()
  return (
    own.find(({ name }) => wordsOf(name).some(isNamed)) ??
    own.find(({ name }) =>
      wordsOf(name).some((one) => said.some((word) => !knows(word) && isBent(word, one))),
    ) ??
    circuits
      .filter(({ name }) => wordsOf(name).some((word) => word.length > 4 && isNamed(word)))
      .map(({ name }) => ({ name }))[0]
  )
}

type Related = Partial<Record<AiCoachCategory, string>>

/** What a question is about: the record it was asked of, and all that belongs to that. */
export type Scope = {
  category: AiCoachCategory
  text: string
  /** The record of each kind that is meant where the question doesn't say which. */
  related: Related
  /** Named in the question, else that of the record; progress and training have none. */
  place?: Place
  isPlaceNamed: boolean
  /** The one asked about, else the next one there. */
  event?: Event<string>
  /** The rides of the record, in the season that is named. */
  rides: Ride[]
  /** What these rides have in common; empty where they are all of them. */
  name: string
}

export const isOver = ({ startDate, endDate }: Event<string>, today: string) =>
  (endDate ?? startDate ?? today).slice(0, 10) < today

/** The rides that belong to a record, whatever the question says. */
function ridesWith(records: RiderRecords, category: AiCoachCategory, id: string) {
  const rides = records.rides()
  const belongs: Partial<Record<AiCoachCategory, (ride: Ride) => boolean>> = {
    motorcycle: ({ motorcycleId }) => motorcycleId === id,
    setup: ({ setupId }) => setupId === id,
    track: ({ trackId }) => trackId === id,
    tire: ({ frontTireId, rearTireId }) => frontTireId === id || rearTireId === id,
    session: (ride) => ride.id === id,
  }
  if (category !== 'event') return rides.filter(belongs[category] ?? (() => true))
  const event = records.event(id)
  const ridden = rides.filter(({ eventId }) => eventId === id)
  return ridden.length && isOver(event, records.today)
    ? ridden
    : rides.filter(({ trackId }) => trackId === event.trackId)
}

/** "this season", "last year", "in 2025". */
function seasonIn(text: string, today: string) {
  const [named] = /\b20\d\d\b/.exec(text) ?? []
  const said = topicsIn(text)
  const year = Number(today.slice(0, 4))
  return named ?? (said.has('season') ? String(said.has('last') ? year - 1 : year) : undefined)
}

const nameOf: Partial<Record<AiCoachCategory, (records: RiderRecords, id: string) => string>> = {
  motorcycle: (records, id) => bikeName(records.motorcycle(id)),
  setup: (records, id) => records.setups().find((setup) => setup.id === id)?.name ?? '',
  tire(records, id) {
    const tire = records.tires().find((one) => one.id === id)
    return tire ? tireName(tire) : ''
  },
}

/** The track at which a record is at home; a motorcycle goes everywhere. */
function homeOf(records: RiderRecords, category: AiCoachCategory, id: string): Place | undefined {
  const trackId = {
    track: () => id,
    session: () => records.rides().find((ride) => ride.id === id)?.trackId,
    event: () => records.event(id).trackId,
  }[category as 'track']?.()
  return trackId ? { id: trackId, name: trackName(records, trackId) } : undefined
}

/** What the rider takes to an event, else what he rode last. */
function relatedTo(
  records: RiderRecords,
  { text, event, ride }: { text: string; event?: Event<string>; ride?: Ride },
): Related {
  const planned = event && records.sees('events') ? records.equipmentOf(event.id) : undefined
  const wheel = topicsIn(text).has('front') ? 'frontTireId' : 'rearTireId'
  const bikes = records.motorcycles()
  const only = bikes.length === 1 ? bikes[0]?.id : undefined
  return {
    motorcycle: planned?.motorcycleId ?? ride?.motorcycleId ?? only,
    setup: planned?.setupId ?? ride?.setupId ?? undefined,
    tire: planned?.[wheel] ?? ride?.[wheel] ?? undefined,
    session: ride?.id,
    event: event?.id,
  }
}

export function scopeOf(
  records: RiderRecords,
  category: AiCoachCategory,
  { id, text }: Pick<Asked, 'id' | 'text'>,
): Scope {
  const named = placeIn(records, text)
  const home = homeOf(records, category, id)
  const isElsewhere = named && home && named.id !== home.id
  const place = named ?? home
  const own = isElsewhere ? records.rides() : ridesWith(records, category, id)
  const there = named ? own.filter(({ trackId }) => trackId === named.id) : own
  const season = seasonIn(text, records.today)
  const coming = records.comingEvents()
  const event =
    category === 'event' && !isElsewhere
      ? records.event(id)
      : coming.find(({ trackId }) => !place || trackId === place.id)
  const track = place?.id ?? event?.trackId ?? there[0]?.trackId
  const related: Related = {
    ...relatedTo(records, { text, event, ride: there[0] }),
    track,
    progress: '',
    // a mechanic hears nothing of how his rider trains
    training: records.owner.grant ? undefined : '',
  }
  return {
    category,
    text,
    place,
    isPlaceNamed: !!named,
    event,
    rides: season ? there.filter(({ day }) => day.startsWith(season)) : there,
    related: isElsewhere ? related : { ...related, [category]: id },
    name: [nameOf[category]?.(records, id), place?.name, season].filter(Boolean).join(', '),
  }
}
