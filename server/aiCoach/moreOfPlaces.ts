/** Follow-ups that ask for the same elsewhere: "and at the other track?" */

import { plain } from '../lib/plainText'
import { joined } from './fallbackAnswers'
import { type Reply, replyWith } from './meanings'
import { anyOf } from './questions/askingHow'
import { partsSaid } from './questions/followingOf'
import { completed } from './questions/followUps'
import { recognisable } from './questions/intentClassifier'
import { type ParsedQuestion, textOf, topicsOf } from './questions/parsedQuestion'
import { homeOf } from './questions/scope'
import { askedBefore } from './questions/toldBefore'
import { nuancesIn, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

const atOther = anyOf([
  '^(and |what about |how about )?(at |on )?(the |my )?other (track|circuit)s?$',
  '^(und )?(auf |an |bei )?(der |die |den )?ander[ea]?n? (renn)?streck\\w*$',
  '^(a )?(na )?(tym |tych )?(drugi|inn)\\w* tor\\w*$',
  '^(y )?(en )?(la |el |las |los )?otr[ao]s? (pista|circuito|autodromo)s?$',
])
/** More tracks would make a long answer. */
const mostTracks = 3

/** "How quick was I here last time?", "and at the other track?" means each of the others. */
function atOtherTracks(talk: Talk): Reply | undefined {
  const { records, category, question, before } = talk
  if (!atOther.test(plain(question.text).trim())) return undefined
  const told = askedBefore(talk, before)
  const here = told && (told.scope.place ?? homeOf(records, category, question.id))
  if (!told?.guess || !here?.id) return undefined
  const { parsed, guess } = told
  const words = parsed.words.filter(({ topics }) => !partsOf(topics).includes('place'))
  const ridden = new Set(records.rides().map(({ trackId }) => trackId))
  const replies = records
    .tracks()
    .filter(({ id }) => id !== here.id && ridden.has(id))
    .slice(0, mostTracks)
    .flatMap(({ id, name }) => {
      const named = { ...parsed.named, place: { id, name } }
      return replyWith(talk, { ...parsed, words, named, otherPlaces: [] }, guess) ?? []
    })
  const [first] = replies
  return (
    first && {
      ...first,
      goesOn: true,
      answer: async (mustNotRide) =>
        joined(await Promise.all(replies.map(async (reply) => reply.answer(mustNotRide)))),
    }
  )
}

const ofBike: Topic[] = ['bike', 'riddenOn']

/** "And the one at Brno in June?" */
export const namesTimeOrPlace = ({ words }: ParsedQuestion) => {
  const parts = words.flatMap(({ topics }) => (topics.includes('event') ? [] : partsOf(topics)))
  return parts.length > 0 && parts.every((part) => part === 'time' || part === 'place')
}

/** "My best lap here in August?", "on which bike?", "and at Brno?" asks for the best lap there, in August too. */
function bestLapThen(talk: Talk): Reply | undefined {
  const { category, question, now, before, read } = talk
  const isOfBike = (one: string) => ofBike.some((topic) => topicsOf(read(one)).has(topic))
  const isOfPage = category === 'session' || category === 'event'
  if (isOfPage || !isOfBike(before.at(-1)!) || !namesTimeOrPlace(now)) return undefined
  const ofLap = before.slice(0, before.findLastIndex((one) => !isOfBike(one)) + 1)
  const told = askedBefore(talk, ofLap)
  if (!told?.isOfBest || !told.guess) return undefined
  const [parsed] = completed(talk, question.text, ofLap).readings
  const reply = replyWith(talk, parsed, told.guess)
  return reply && { ...reply, goesOn: true }
}

const bests: Topic[] = ['best', 'record', 'fast']

/** "What did I do this morning?", "and what is my best at Poznań?": whoever rode elsewhere that day means his best of all days. */
function bestElsewhere(talk: Talk): Reply | undefined {
  const { records, category, question, now, before, following, scopeOf } = talk
  const place = now.named.place?.id
  const isOfPage = category === 'session' || category === 'event'
  const asksBest = bests.some((topic) => topicsOf(now).has(topic))
  if (!following || !place || isOfPage || !asksBest || partsSaid(now).has('time')) return undefined
  const [parsed] = completed(talk, question.text, before).readings
  const { past } = scopeOf(parsed)
  const isOneDay = !!past && past.from === past.to
  const isThere = records
    .rides()
    .some(({ day, trackId }) => day === past?.from && trackId === place)
  if (!isOneDay || isThere) return undefined
  const { meant } = recognisable.best_lap!
  const reply = replyWith(talk, now, { label: 'best_lap', probability: 1, meant })
  return reply && { ...reply, goesOn: true }
}

/** "Was I quicker at Brno this year than last year?", "and at Poznań?" */
function comparedElsewhere(talk: Talk): Reply | undefined {
  const { now, before, following } = talk
  const { place, ...things } = now.named
  const isOnlyPlace = now.words.every(({ topics }) =>
    partsOf(topics).every((part) => part === 'place'),
  )
  if (!following || !place || Object.keys(things).length || !isOnlyPlace) return undefined
  const told = askedBefore(talk, before)
  if (!told?.guess || !nuancesIn(textOf(told.parsed)).has('than')) return undefined
  const named = { ...told.parsed.named, place }
  const reply = replyWith(talk, { ...told.parsed, named, otherPlaces: [] }, told.guess)
  return reply && { ...reply, goesOn: true }
}

export const moreOfPlaces = (talk: Talk): Reply | undefined =>
  talk.records.sees('sessions')
    ? (atOtherTracks(talk) ?? bestLapThen(talk) ?? bestElsewhere(talk) ?? comparedElsewhere(talk))
    : undefined
