/**
 * "How many laps this year, except at Brno?", "any other events besides this one?": what a question leaves out is no
 * part of its answer, which is computed as if there were no such rides and events.
 */

import type { Texts } from '../lib/language'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { partTexts } from './answers/figureTexts'
import { bikeName, eventText } from './answers/recordNames'
import { isForTeam, type Ride } from './answers/rides'
import { asSentence, type Formatter } from './formatter'
import { type LeftOut, leftOutIn } from './questions/exceptions'
import { isComparing } from './questions/figureSaid'
import { followingOf } from './questions/followingOf'
import { namesOf, trackCalled } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { homeOf } from './questions/scope'
import { nuancesIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

const notCounted: Texts = {
  en: '{told} Left out: {names}.',
  pl: '{told} Pominięto: {names}.',
  de: '{told} Nicht dabei: {names}.',
  es: '{told} Sin contar: {names}.',
}

/** The records as if nothing had been at these tracks, or this event weren't there. */
function recordsWithout(
  records: RiderRecords,
  {
    ids,
    eventId,
    bike,
    isRace,
  }: Pick<LeftOut, 'bike' | 'isRace'> & { ids: string[]; eventId?: string },
): RiderRecords {
  // With no bike left out this lets everything through. A ride whose bike is null also stays,
  // because null differs from the id left out.
  const isOtherBike = (id: string | null | undefined) => !bike || id !== bike
  const isElsewhere = ({ trackId }: { trackId?: string | null }) => !ids.includes(trackId ?? '')
  const isOther = (one: { id: string; trackId: string | null }) =>
    isElsewhere(one) && one.id !== eventId
  // A ride stays only if it passes all four tests. Leaving out races drops rides of type 'race'
  // and also those that isForTeam picks out, whatever their type.
  const isRidden = (one: Ride) =>
    !(isRace && (one.type === 'race' || isForTeam(one))) &&
    isElsewhere(one) &&
    (!eventId || one.eventId !== eventId) &&
    isOtherBike(one.motorcycleId)
  // These lists are filtered once, here, so every later call of the matching getter returns the
  // same array.
  const [sessions, rides] = [records.sessions().filter(isRidden), records.rides().filter(isRidden)]
  const events = records.events().filter(isOther)
  const coming = records.comingEvents().filter(isOther)
  const races = records.teamRaces().filter(({ place }) => !ids.includes(place?.id ?? ''))
  const others = records.allMotorcycles().filter(({ id }) => isOtherBike(id))
  // The spread copies own properties only, so the methods of records have to be own properties.
  // Whatever isn't replaced below, such as event(id) or tracks(), still reads the full records.
  return {
    ...records,
    sessions: () => sessions,
    rides: () => rides,
    events: () => events,
    comingEvents: () => coming,
    teamRaces: () => races,
    motorcycles: () => records.motorcycles().filter(({ id }) => isOtherBike(id)),
    allMotorcycles: () => others,
    // Parts asked for by bike id go straight to the full records. Without an id they are collected
    // bike by bike from those that remain.
    partsUsed: (id) =>
      id || !bike ? records.partsUsed(id) : others.flatMap((one) => records.partsUsed(one.id)),
    // Calendar entries are compared by track name, so the name is first looked up among the
    // rider's tracks to get an id. Dates without a track stay.
    async teamCalendar(days, from) {
      const dates = await records.teamCalendar(days, from)
      const idOf = (name: string) => trackCalled(records.tracks(), name)?.id ?? ''
      return dates.filter(({ track }) => !track || !ids.includes(idOf(track.name)))
    },
  }
}

export type WithoutThose = {
  records: RiderRecords
  question: CoachQuestion
  before: string[]
  /** Says what the answer leaves out. */
  told: (answer: Answer) => Answer
}

/** The question without what it leaves out, and the records that are left; nothing if it leaves out none. */
export function withoutThose(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  before: string[],
): WithoutThose | undefined {
  const known = namesOf(records)
  const isOfPlace = asked.category === 'event' || asked.category === 'track'
  // A text that compares leaves nothing out here, even if leftOutIn would find something in it.
  const leftOut = (text: string) =>
    isComparing(nuancesIn(text)) ? undefined : leftOutIn(known, text, isOfPlace)
  const own = leftOut(asked.text)
  const last = before.at(-1)
  // A follow-up takes over what the message just before it left out, but only if it leaves out
  // nothing itself. After "laps this year, except at Brno?" a question that goes on from there
  // still excludes Brno; messages further back aren't consulted.
  const isNext = !own && !!last && !!followingOf(asked.text, parseQuestion(known, asked.text))
  const meant = own ?? (isNext ? leftOut(last) : undefined)
  if (!meant) return undefined
  const home = homeOf(records, asked.category, asked.id)
  // "besides this one", on the page of an event or a track
  const isThisEvent = meant.isThis && asked.category === 'event'
  // On an event's page "this" means the event, which is dropped by its id while other rides at its
  // track stay. On other pages it means the home place, if there is one.
  const places = meant.isThis && !isThisEvent && home ? [home] : meant.places
  const ids = places.flatMap(({ id }) => id ?? [])
  // The fallback of a single space keeps a missing home from matching an id.
  const isOfPage = meant.isThis || meant.bike === asked.id || ids.includes(home?.id ?? ' ')
  const names = isThisEvent
    ? [eventText(records.event(asked.id), formatter)]
    : meant.bike
      ? [bikeName(records.motorcycle(meant.bike))]
      : meant.isRace
        ? [formatter.say(partTexts.race)]
        : places.map(({ name }) => name)
  // When the page's own record is left out, the question moves to 'progress' without an id, as it
  // can no longer be about that record.
  const page = isOfPage ? { category: 'progress' as const, id: '' } : {}
  return {
    records: recordsWithout(records, {
      ids,
      eventId: isThisEvent ? asked.id : undefined,
      bike: meant.bike,
      isRace: meant.isRace,
    }),
    question: { ...asked, ...page, text: own?.text ?? asked.text },
    before: before.map((text) => leftOut(text)?.text ?? text),
    // The head goes in after say has filled {names}, which relies on say leaving {told} in place.
    // The replacement is a function because a plain string would have sequences such as "$&" in
    // the head interpreted.
    told: (answer) => ({
      ...answer,
      head: formatter
        .say(notCounted, { names: formatter.list(names) })
        .replace('{told}', () => asSentence(answer.head)),
      isOfAll: true,
    }),
  }
}
