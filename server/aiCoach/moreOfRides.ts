/** Follow-ups that ask for more of the rides just told: one of those that were counted, since when the rider is quicker, or when the first session of that day begins. */

import { plain } from '../lib/plainText'
import { countsInDay } from './answers/amountAnswers'
import { bestLap } from './answers/bestLaps'
import { mostRidden } from './answers/mostRidden'
import { whenRidden } from './answers/partOfDay'
import { groupingOf, groupings } from './answers/rideGroups'
import { quickerSince } from './answers/quickerSince'
import { singleLap } from './answers/singleLaps'
import { type Reply, replyWith } from './meanings'
import { moreOfLaps } from './moreOfLaps'
import { moreOfRidden } from './moreOfRidden'
import { moreOfWork } from './moreOfWork'
import { anyOf } from './questions/askingHow'
import { classifyIntent, recognisable } from './questions/intentClassifier'
import {
  askedLast,
  isKnown,
  type ParsedQuestion,
  textOf,
  topicsOf,
} from './questions/parsedQuestion'
import { saysThatDay } from './questions/followingOf'
import { asksOfPast } from './questions/labelsOfPast'
import { asksTrackByRiding, busiestTrack, otherEnd } from './questions/mostOrLeast'
import { rankIntents } from './questions/rankIntents'
import type { Scope } from './questions/scope'
import { askedBefore } from './questions/toldBefore'
import { nuancesIn, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

/** A longer message says more than "and the laziest?" */
const mostWords = 6

type Word = ParsedQuestion['words'][number]

const ofCounts = ['track_visits', 'ridden_total', 'ridden_often']
/** "How many laps?", "and the last one?" means a lap. */
const ofOther: Topic[] = ['lap', 'km', 'track']
const pickingOne: Topic[] = ['when', 'which', 'last', 'first', 'most', 'use']
const longest = anyOf(['longest', 'langste\\w*', 'najdluzsz\\w*', 'mas larg[ao]'])

const wordFor = (...topics: Topic[]): Word => ({ text: '', topics, languages: [] })

/** Whether a message only picks one of what was told before it. */
const picksOne = (now: ParsedQuestion) =>
  isKnown(now) &&
  now.words.every(
    ({ topics }) => !partsOf(topics).length || topics.some((topic) => pickingOne.includes(topic)),
  )

/** What a message picks from the rides that were counted. */
function pickedRide({ now, question }: Talk, counted: ReadonlySet<Topic>) {
  const said = topicsOf(now)
  if (longest.test(plain(question.text)))
    return {
      label: 'ridden_total',
      word: wordFor('most', counted.has('session') ? 'session' : 'day'),
    }
  if (said.has('first')) return { label: 'track_visits', word: wordFor('when', 'first') }
  return said.has('last') && said.has('when')
    ? { label: 'ridden_last', word: wordFor('when', 'rode') }
    : undefined
}

/** "How many times have I been here?", "when was the last one?" */
function oneOfCounted(talk: Talk): Reply | undefined {
  const { category, before, now } = talk
  const told = picksOne(now) ? askedBefore(talk, before) : undefined
  if (!told || !ofCounts.includes(told.label)) return undefined
  const counted = topicsOf(told.parsed)
  const picked = pickedRide(talk, counted)
  if (!picked || !counted.has('count') || ofOther.some((topic) => counted.has(topic)))
    return undefined
  const isOfPage = category === 'session' || category === 'event'
  // there, "how many sessions?" counts those of the day, and "how often was I here?" all at the track
  const isOfDay = told.label !== 'track_visits' || countsInDay(told.scope)
  if (isOfPage && isOfDay !== (picked.label === 'ridden_total')) return undefined
  const restricting = told.parsed.words.filter(({ topics }) =>
    partsOf(topics).some((part) => part === 'time' || part === 'place' || part === 'weather'),
  )
  const { label, word } = picked
  const reply = replyWith(
    talk,
    { ...told.parsed, words: [...restricting, word] },
    { label, probability: 1, meant: recognisable[label]!.meant },
  )
  return reply && { ...reply, goesOn: true }
}

const sinceWhen = anyOf([
  '^(and |so )?since when( (is|was) (that|it|this))?$',
  '^(und )?(seit|ab) wann( (denn|genau|schon|das))*$',
  '^(a |i )?od kiedy( (to|tak))*$',
  '^(y )?desde cuando( (es|fue) eso)?$',
])
const ofGains = ['getting_faster', 'track_progress', 'improved_where', 'years_compare']
const ofPace: Topic[] = ['faster', 'progress']
const ofRides: Topic[] = ['session', 'day', 'best', 'fast', 'slow', 'average']
const ofSession: Topic[] = ['session', 'qualifying', 'raceRun']
const ofThings: Topic[] = ['bike', 'bikes', 'setup', 'setups', 'tire']

/** "Am I quicker here?", "since when?" */
function dayOfGain(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  if (!sinceWhen.test(plain(question.text))) return undefined
  const told = askedBefore(talk, before)
  if (!told) return undefined
  const said = topicsOf(told.parsed)
  const isOfRider =
    nuancesIn(textOf(told.parsed)).has('quicker') &&
    ofPace.some((topic) => said.has(topic)) &&
    !ofThings.some((topic) => said.has(topic))
  return isOfRider || ofGains.includes(told.label)
    ? { kind: 'figure', goesOn: true, answer: () => quickerSince(records, formatter, told.scope) }
    : undefined
}

/** "Will it rain tomorrow?", "and when does the first session start?", "do I need rain tires?" */
function onThatDay(talk: Talk): Reply | undefined {
  const { records, known, category, question, now, following, scope, scopeOf, before } = talk
  const isOfStart = nuancesIn(question.text).has('ridingStart') && topicsOf(now).has('session')
  const isOfTires = category === 'event' && topicsOf(now).has('rainTire')
  if (!(following && isOfStart) && !isOfTires) return undefined
  if (scope.coming || scope.past) return undefined
  const told = askedBefore(talk, before)
  if (!told?.scope.coming || told.scope.coming.from <= records.today) return undefined
  const days = told.parsed.words.filter(({ topics }) => partsOf(topics).includes('time'))
  const parsed = { ...now, words: [...now.words, ...days], dates: told.parsed.dates }
  const guesses = classifyIntent(known, textOf(parsed), category)
  const [guess] = rankIntents({ parsed, guesses }, scopeOf(parsed)).guesses
  const reply = guess && replyWith(talk, parsed, guess)
  return reply && { ...reply, goesOn: true }
}

const ofAmount: Topic[] = ['lap', 'km']

/**
 * "How was my qualifying today?", "and how many laps did I do?": on the page of that session its own are meant, and not
 * those of the day.
 */
function lapsOfPage(talk: Talk): Reply | undefined {
  const { category, question, now, earlier, scopeOf } = talk
  const last = earlier.at(-1)
  if (category !== 'session' || !last || !isKnown(now)) return undefined
  const said = topicsOf(now)
  const isAmount = said.has('count') && ofAmount.some((topic) => said.has(topic))
  const isOnly = partsOf([...said]).every((part) => part === 'thing' || part === 'asking')
  const isOfDay = ofRides.some((topic) => said.has(topic)) || said.has('altogether')
  const isOfPage =
    ofSession.some((topic) => topicsOf(last).has(topic)) &&
    scopeOf(last).related.session === question.id
  if (!isAmount || !isOnly || isOfDay || !isOfPage) return undefined
  const { meant } = recognisable.ridden_total!
  const reply = replyWith(talk, now, { label: 'ridden_total', probability: 1, meant })
  return reply && { ...reply, goesOn: true }
}

const ofOneLap: Topic[] = ['lap', 'use', 'best', 'fast', 'worst', 'slow']

/** "Was I steady today?", "and which was the worst?": if the ride of the page was told of, a lap of that is meant. */
function lapOfPage(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, earlier, told, scope } = talk
  const last = earlier.at(-1)
  if (category !== 'session' || !last || !isKnown(now)) return undefined
  const said = topicsOf(now)
  const [isBest, isWorst] = [
    said.has('best') || said.has('fast'),
    said.has('worst') || said.has('slow'),
  ]
  const isOnly = now.words.every(
    ({ topics }) =>
      partsOf(topics).every((part) => part === 'asking') ||
      topics.some((topic) => ofOneLap.includes(topic)),
  )
  const own = records.rides().find(({ id }) => id === question.id)
  const isOfPage =
    topicsOf(last).has('today') &&
    !!own &&
    told.at(-1)!.includes(whenRidden(records, own, formatter))
  if (isBest === isWorst || !said.has('which') || !isOnly || !isOfPage) return undefined
  const answer = isBest ? bestLap : singleLap
  return { kind: 'figure', goesOn: true, answer: () => answer(records, formatter, scope) }
}

/** "On which track was I the busiest?", "and the laziest?" */
function otherExtreme({ records, formatter, question, before, scopeOf, read }: Talk) {
  const last = before.at(-1)!
  const words = plain(question.text).trim().split(' ')
  const text = plain(question.text).trim()
  const answer = words.length <= mostWords ? (busiestTrack(text) ?? otherEnd(text)) : undefined
  const scope = answer && scopeOf(read(last))
  const isOfRiding = !!scope && (!!busiestTrack(plain(last)) || scope.said.has('most'))
  const reply: Reply | undefined = answer && {
    kind: 'figure',
    goesOn: true,
    answer: () => answer(records, formatter, scope!),
  }
  return isOfRiding && asksTrackByRiding(scope) ? reply : undefined
}

const measures: Topic[] = ['lap', 'km', 'session', 'day']
const besideMeasure: Topic[] = [...measures, 'count', 'howMuch', 'most']
const ofRanking = [...ofCounts, 'tracks_compare', 'setup_usage', 'bikes_compare']

/** "The most laps" are also those of each day: "which day did I ride the most laps?", but not "how many laps each day?" */
const isRanking = ({ said }: Scope) =>
  said.has('most') ||
  (said.has('each') &&
    !said.has('count') &&
    !said.has('altogether') &&
    (['when', 'which', 'whichMonth', 'where'] as const).some((topic) => said.has(topic)))

/** "In which month did I have the most days?", "and laps?" asks for the month with the most laps. */
function otherMeasure(talk: Talk): Reply | undefined {
  const { records, formatter, now, before } = talk
  const [measure, ...others] = measures.filter((topic) => topicsOf(now).has(topic))
  const isOnly = now.words.every(
    ({ topics }) =>
      !partsOf(topics).length || topics.some((topic) => besideMeasure.includes(topic)),
  )
  if (!measure || others.length || !isOnly || !isKnown(now)) return undefined
  const told = askedBefore(talk, before)
  if (!told || !ofRanking.includes(told.label)) return undefined
  const { said, nuances } = told.scope
  const isOfPace = nuances.has('quicker') || nuances.has('slower') || said.has('best')
  const grouping = groupingOf(told.scope)
  const ranked = grouping === groupings.day ? 'day' : grouping === groupings.session && 'session'
  if (!isRanking(told.scope) || isOfPace || (ranked && measure !== 'lap' && measure !== 'km'))
    return undefined
  const kept = [...said].filter((topic) => topic === ranked || !measures.includes(topic))
  const scope = { ...told.scope, said: new Set([...kept, measure]) }
  return { kind: 'figure', goesOn: true, answer: () => mostRidden(records, formatter, scope) }
}

/** "When was I here first?", "and what time did I do then?" */
function ridesOfFirstDay(talk: Talk): Reply | undefined {
  const { records, known, category, question, now, read, earlier, before, scopeOf } = talk
  const last = earlier.at(-1)
  if (!last || !saysThatDay(question.text) || !topicsOf(last).has('first')) return undefined
  if (!topicsOf(last).has('when') || category === 'session') return undefined
  const told = askedBefore(talk, before)
  const { place } = told?.scope ?? {}
  // on the page of an event, "here" is its track
  const rides =
    category === 'event'
      ? records.rides().filter(({ trackId }) => trackId === place?.id)
      : (told?.scope.withRecordings().whenever ?? [])
  const [first] = rides.map(({ day }) => day).toSorted()
  if (!told || !first) return undefined
  const parsed = askedLast(read(first.split('-').toReversed().join('.')), {
    ...now,
    named: { ...told.parsed.named, ...now.named },
  })
  const [guess] = rankIntents(
    { parsed, guesses: classifyIntent(known, question.text, category) },
    scopeOf(parsed),
  ).guesses
  const reply = guess && asksOfPast(guess.label) && replyWith(talk, parsed, guess)
  return reply ? { ...reply, goesOn: true } : undefined
}

export const moreOfRides = (talk: Talk): Reply | undefined =>
  moreOfLaps(talk) ??
  moreOfRidden(talk) ??
  ridesOfFirstDay(talk) ??
  otherExtreme(talk) ??
  otherMeasure(talk) ??
  oneOfCounted(talk) ??
  lapsOfPage(talk) ??
  lapOfPage(talk) ??
  dayOfGain(talk) ??
  onThatDay(talk) ??
  moreOfWork(talk)
