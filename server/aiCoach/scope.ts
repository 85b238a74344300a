import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Event } from '@/contract/events'
import { bikeName } from './motorcycleAnswers'
import type { Place } from './names'
import { type Reading, topicsOf } from './reading'
import type { RiderRecords } from './riderRecords'
import type { Ride } from './rides'
import { type Span, spansIn } from './spans'
import type { Speech } from './speech'
import { tireName } from './tireAnswers'
import type { Topic } from './topics'
import { trackName } from './trackAnswers'
import { weatherWord } from './wording'

type Related = Partial<Record<AiCoachCategory, string>>

/** What a question is about: the record it was asked of, and all that belongs to that. */
export type Scope = {
  category: AiCoachCategory
  said: ReadonlySet<Topic>
  /** The record of each kind that is meant where the question doesn't say which. */
  related: Related
  /** Named in the question, else that of the record; progress and training have none. */
  place?: Place
  /** The one asked about, else the next one there, on the days that are named. */
  event?: Event<string>
  /** The rides of the record, on the days and in the weather that are named. */
  rides: Ride[]
  /** The weather that is named. */
  sky?: string
  /** What these rides have in common; empty where they are all of them. */
  name: string
  /** The same of what is to come. */
  comingName: string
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

const nameOf: Partial<Record<AiCoachCategory, (records: RiderRecords, id: string) => string>> = {
  motorcycle: (records, id) => bikeName(records.motorcycle(id)),
  setup: (records, id) => records.setups().find((setup) => setup.id === id)?.name ?? '',
  tire(records, id) {
    const tire = records.tires().find((one) => one.id === id)
    return tire ? tireName(tire) : ''
  },
}

const toPlace = (records: RiderRecords, id: string | undefined) =>
  id === undefined ? undefined : { id, name: trackName(records, id) }

/** The track at which a record is at home; a motorcycle goes everywhere. */
function homeOf(records: RiderRecords, category: AiCoachCategory, id: string): Place | undefined {
  const trackId = {
    track: () => id,
    session: () => records.rides().find((ride) => ride.id === id)?.trackId,
    event: () => records.event(id).trackId,
  }[category as 'track']?.()
  return toPlace(records, trackId)
}

/** Where "here" is for somebody who asks about no place: at today's event, else where he rode last. */
function whereabouts(records: RiderRecords) {
  const [next] = records.comingEvents()
  const isThere = next?.startDate && next.startDate.slice(0, 10) <= records.today
  return toPlace(records, isThere ? next.trackId : records.rides()[0]?.trackId)
}

/** What the rider takes to an event, else what he rode last. */
function relatedTo(
  records: RiderRecords,
  { said, event, ride }: { said: ReadonlySet<Topic>; event?: Event<string>; ride?: Ride },
): Related {
  const planned = event && records.sees('events') ? records.equipmentOf(event.id) : undefined
  const wheel = said.has('front') ? 'frontTireId' : 'rearTireId'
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

/** "2026", "June 2026" or "20 Sept 2026": the days that a question names, for the answer to say them again. */
const spanText = ({ from, to }: Span, { day, month }: Speech) => {
  if (from === to) return day(from)
  if (from.endsWith('-01-01') && to.endsWith('-12-31')) return from.slice(0, 4)
  return from.endsWith('-01') ? month(from) : `${day(from)} – ${day(to)}`
}

/** The latest of some rides: "last time" is a day, "last session" a session. */
function latestOf(rides: Ride[], said: ReadonlySet<Topic>) {
  const [latest] = rides
  return said.has('session') ? rides.slice(0, 1) : rides.filter(({ day }) => day === latest?.day)
}

type Asked = { category: AiCoachCategory; id: string }

/** The rides of the record, or wherever the question leads, on the days and in the weather that it names. */
function ridesMeant(
  records: RiderRecords,
  { category, id }: Asked,
  { named }: Reading,
  { said, place, past, isElsewhere }: Meant,
) {
  const own = isElsewhere ? records.rides() : ridesWith(records, category, id)
  const there = own
    .filter(({ trackId }) => !place || trackId === place.id)
    .filter(({ motorcycleId }) => !named.motorcycle || motorcycleId === named.motorcycle)
    .filter(({ setupId }) => !named.setup || setupId === named.setup)
  const inTime = past
    ? there.filter(({ day }) => day >= past.from && (day <= past.to || said.has('since')))
    : said.has('last') && category !== 'session'
      ? latestOf(there, said)
      : there
  const isAnyWeather = said.has('wet') === said.has('dry')
  return { there, rides: inTime.filter(({ isWet }) => isAnyWeather || isWet === said.has('wet')) }
}

type Meant = {
  said: ReadonlySet<Topic>
  place?: Place
  past?: Span
  coming?: Span
  /** At another track than the record asked about. */
  isElsewhere: boolean
}

function eventMeant(
  records: RiderRecords,
  { category, id }: Asked,
  { place, coming, isElsewhere }: Meant,
) {
  const isIn = ({ startDate, endDate }: Event<string>) =>
    !coming ||
    ((startDate ?? '').slice(0, 10) <= coming.to &&
      (endDate ?? startDate ?? '').slice(0, 10) >= coming.from)
  return category === 'event' && !isElsewhere
    ? [records.event(id)].find(isIn)
    : records.comingEvents().find((one) => (!place || one.trackId === place.id) && isIn(one))
}

export function scopeOf(
  records: RiderRecords,
  speech: Speech,
  { category, id }: Asked,
  reading: Reading,
): Scope {
  const said = topicsOf(reading)
  const { place: namedPlace, ...things } = reading.named
  const home = homeOf(records, category, id)
  const place = namedPlace ?? home ?? (said.has('here') ? whereabouts(records) : undefined)
  const isElsewhere = !!namedPlace && !!home && namedPlace.id !== home.id
  const { past, coming } = spansIn(said, reading.year, records.today)
  const meant = { said, place, past, coming, isElsewhere }
  const { there, rides } = ridesMeant(records, { category, id }, reading, meant)
  const event = eventMeant(records, { category, id }, meant)
  const [thing] = Object.entries({ [category]: id, ...things }).flatMap(
    ([kind, one]) => nameOf[kind as AiCoachCategory]?.(records, one) ?? [], // they have no other keys
  )
  const sky = said.has('wet') !== said.has('dry') && weatherWord({ isWet: said.has('wet') }, speech)
  const lastDay = said.has('last') && category !== 'session' ? there[0]?.day : undefined
  const ridden = past ?? (lastDay ? { from: lastDay, to: lastDay } : undefined)
  const nameIn = (span: Span | undefined, weather: string | false) =>
    [thing, place?.name, weather, span && spanText(span, speech)].filter(Boolean).join(', ')
  return {
    category,
    said,
    place,
    event,
    rides,
    related: {
      ...relatedTo(records, { said, event, ride: there[0] }),
      track: place?.id ?? event?.trackId ?? there[0]?.trackId,
      progress: '',
      // a mechanic hears nothing of how his rider trains
      training: records.owner.grant ? undefined : '',
      ...(isElsewhere ? {} : { [category]: id }),
      ...things,
    },
    sky: sky || undefined,
    name: nameIn(ridden, sky),
    comingName: nameIn(coming, false),
  }
}
