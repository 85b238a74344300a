/**
 * Follow-ups about the rides just told: two sessions compared by their average, how much of the riding was on one
 * motorcycle, and the best lap at a track.
 */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { ridden } from './answers/amountAnswers'
import { bestLap } from './answers/bestLaps'
import { comparedFigure } from './answers/comparedFigures'
import type { FigureAnswering } from './answers/figureAnswers'
import { asksAmounts } from './answers/outings'
import { bikeName } from './answers/recordNames'
import { anyOf } from './questions/askingHow'
import { isComparing } from './questions/figureSaid'
import { namesOnly } from './questions/namesOnly'
import { topicsOf } from './questions/parsedQuestion'
import { dateRangeText, scopeOf } from './questions/scope'
import { askedBefore } from './questions/toldBefore'
import { beside, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

/**
 * Said when none of the rides on the named motorcycle falls within the time and at the track of
 * the earlier question; {where} takes those of the three that are known.
 */
const texts = {
  noneOnIt: {
    en: 'None: no ride on this motorcycle is recorded for then ({where}).',
    pl: 'Ani jednego: nie ma z tego czasu zapisanej jazdy na tym motocyklu ({where}).',
    de: 'Keine: Auf diesem Motorrad ist für diese Zeit keine Fahrt eingetragen ({where}).',
    es: 'Ninguna: no hay anotada ninguna rodada con esta moto en ese tiempo ({where}).',
  },
} satisfies Record<string, Texts>

/**
 * A follow-up that names a time of its own is left alone by both users of this, because they
 * answer for the time of the question before it.
 */
const namesTime = ({ now }: Talk) =>
  now.words.some(({ topics }) => partsOf(topics).includes('time'))

const ofAverage: Topic[] = beside('average lap time count howMuch amount')

/** "Was I quicker in the second session than in the first?", "and by how much on average?" */
function gapOfAverages(talk: Talk): FigureAnswering | undefined {
  const { records, formatter, before, now } = talk
  const said = topicsOf(now)
  // "on how many laps was I below my average?" counts them
  const countsLaps = said.has('count') && said.has('lap')
  // Both count and lap are in ofAverage, so the list by itself would let the counting of laps
  // through.
  const isAsked =
    said.has('average') && !countsLaps && namesOnly(said, ofAverage) && !namesTime(talk)
  // The earlier question is looked up just for a message that passed the tests and names no track;
  // otherwise last stays undefined and the next line gives up.
  const last = isAsked && !now.named.place ? askedBefore(talk, before)?.scope : undefined
  if (!last || !isComparing(last.nuances)) return undefined
  // A copy with one more topic: the compared sessions stay those of the earlier question, and its
  // own scope isn't changed.
  const asked = { ...last, said: new Set<Topic>([...last.said, 'average']) }
  // Worked out at once and not inside the returned function, so that a comparison without a result
  // still lets the next follow-up try.
  const told = comparedFigure(records, formatter, asked)
  return told && (() => told)
}

const ofBikes: Topic[] = beside('bike count howMuch lap km session ride rode amount')

/** "How many laps did I do this morning?", "and how many on the Fireblade?" */
function amountOnBike(talk: Talk): FigureAnswering | undefined {
  const { records, formatter, category, question, before, now } = talk
  const id = now.named.motorcycle
  // On these pages a named motorcycle isn't taken as a switch from the rides told before.
  const isOfPage = category === 'motorcycle' || category === 'tire' || category === 'setup'
  const isAsked = !!id && !isOfPage && namesOnly(topicsOf(now), ofBikes) && !namesTime(talk)
  const last = isAsked && !now.named.place ? askedBefore(talk, before) : undefined
  // The earlier question has to be about an amount and may not name a motorcycle itself, or the
  // new one would replace it instead of narrowing it.
  if (!last || !asksAmounts(last.scope.said) || last.scope.named.motorcycle) return undefined
  const bike = bikeName(records.motorcycle(id!))
  const { past, place } = last.scope
  // Both ends of the range count, so a ride on the day of past.to is still meant. Without a range
  // or a track, that half of the test lets each ride pass.
  const isMeant = ({ day, trackId }: { day: string; trackId: string }) =>
    (!past || (day >= past.from && day <= past.to)) && (!place || trackId === place.id)
  // A ride without a motorcycle has null here and never matches, as id is set by now.
  const isOnIt = ({ motorcycleId }: { motorcycleId: string | null }) => motorcycleId === id
  // These are from any time and track; isMeant just checks that one of them fits, and the range
  // itself is left to the scope.
  const rides = records.rides().filter(isOnIt)
  if (rides.some(isMeant)) {
    const { parsed } = last
    const named = { ...parsed.named, motorcycle: id }
    // on the page of a ride or an event, the motorcycle changes nothing of what is meant
    if (category !== 'event' && category !== 'session')
      return () => ridden(records, formatter, talk.scopeOf({ ...parsed, named }))
    // A view of the records where rides and sessions are both cut down to this motorcycle, so that
    // the amount can be counted without the scope naming it.
    const only = {
      ...records,
      rides: () => rides,
      sessions: () => records.sessions().filter(isOnIt),
    }
    // Built from the narrowed records and the earlier question as it was read, not with
    // talk.scopeOf, which isn't given that view.
    const scope = scopeOf(only, formatter, question, parsed)
    return async () => {
      const told = await ridden(only, formatter, scope)
      return { ...told, head: `${bike}, ${told.head}`, isOfAll: true }
    }
  }
  // An unknown track or range drops out in the filter below: with neither, the text names the
  // motorcycle alone.
  const where = [bike, place?.name, past && dateRangeText(past, formatter)]
  return () => ({
    head: formatter.say(texts.noneOnIt, { where: where.filter(Boolean).join(', ') }),
  })
}

/**
 * Anchored at both ends, so the whole message has to be this question: "and my best time" passes,
 * but "my best time in the rain" doesn't, since only "here" may follow.
 */
const onlyBest = anyOf([
  '^(and |so |n )?(whats |what is |what was )?(the |my )?(best|fastest|quickest|record|pb)( (time|lap|lap time))?( here)?$',
  '^(und )?(was |wie )?(ist |war )?(die |meine? |der )?(bestzeit|rekord|(beste|schnellste) (zeit|runde|rundenzeit))( hier)?$',
  '^(a |i )?(jaki |jakie )?(jest |byl |bylo )?(moj |moje )?(rekord|zyciowka|(najleps|najszybs)z\\w+ (czas|okrazenie|kolko))( tutaj| tu)?$',
  '^(y )?(cual |cual es |cual fue )?(el |la |mi )?(record|mejor (tiempo|vuelta|marca))( aqui)?$',
])

/** "How often have I been here?", "and my best time?" */
function bestThere(talk: Talk): FigureAnswering | undefined {
  const { category, question, before, now } = talk
  const isAsked = category === 'track' && onlyBest.test(plain(question.text).trim())
  const last = isAsked && !now.named.place ? askedBefore(talk, before)?.scope : undefined
  if (!last || !last.said.has('count') || !last.place) return undefined
  // The topics are replaced and not added to, or "count" would stay and the answer could be about
  // visits again. Track and time are kept from the earlier scope.
  const asked = { ...last, said: new Set<Topic>(['best', 'lap']), nuances: new Set<never>() }
  return (records, formatter) => bestLap(records, formatter, asked)
}

/**
 * Each returns undefined unless both the message and the question before it fit; the first that
 * returns an answer ends the search.
 */
export const moreOfRidesBeside = (talk: Talk): FigureAnswering | undefined =>
  gapOfAverages(talk) ?? amountOnBike(talk) ?? bestThere(talk)
