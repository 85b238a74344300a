/** Follow-ups to a best lap: on the other motorcycle, and with which pressures. */

import { plain } from '../lib/plainText'
import { pressures } from './answers/pressureAnswers'
import { quickest } from './answers/sessionFigures'
import { type Reply, replyWith } from './meanings'
import { aheadOfSecond } from './moreOfSecond'
import { anyOf } from './questions/askingHow'
import { recognisable } from './questions/intentClassifier'
import { otherOne } from './questions/otherRecords'
import { homeOf, scopeOf } from './questions/scope'
import { askedBefore, bestLapTold } from './questions/toldBefore'
import type { ParsedQuestion } from './questions/parsedQuestion'
import { nuancesIn, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

/** "My best lap here?", "on which motorcycle?", "and on the other one?" */
function lapOnOtherBike(talk: Talk): Reply | undefined {
  const { known, category, now, before } = talk
  // on the page of a session, the other one may be a session
  if (category === 'session' || category === 'event') return undefined
  const told = bestLapTold(talk, before)
  const ride = told && quickest(told.scope.withRecordings().sessions)
  if (!told || !ride?.motorcycleId) return undefined
  const present = { motorcycle: ride.motorcycleId }
  const other = otherOne(known, { before: told.parsed, now, present, category })
  if (!other?.motorcycle || !told.guess) return undefined
  const named = { ...told.parsed.named, motorcycle: other.motorcycle }
  const reply = replyWith(talk, { ...told.parsed, named }, told.guess)
  return reply && { ...reply, goesOn: true }
}

/** "What pressure did I have?", but not "what pressure do I set?" */
const ofThen = anyOf([
  'did|had|was|were|ran',
  'hatte|hab|habe|war|waren|bin|fuhr',
  '\\w+l[ea]m|byl[oy]',
  'llevaba|lleve|tenia|tuve|puse|usaba|use|iba|era|eran|fue|he llevado',
])
const besidePressure: Topic[] = ['pressure', 'tire', 'tires', 'rode', 'ride', 'use']

/** Whether a message asks for the pressures that the rider had, and names no time or place. */
const asksPressuresThen = (text: string, now: ParsedQuestion) =>
  ofThen.test(plain(text)) &&
  now.words.some(({ topics }) => topics.includes('pressure')) &&
  now.words.every(({ topics }) =>
    partsOf(topics).every(
      (part) =>
        part === 'asking' ||
        part === 'end' ||
        topics.some((topic) => besidePressure.includes(topic)),
    ),
  )

const namesOnlyEnd = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => partsOf(topics).includes('end')) &&
  words.every(({ topics }) => partsOf(topics).every((part) => part === 'end'))

/** The ride of the best lap that a conversation is about: of several, the last that was ridden at all. */
function rideOfBest(talk: Talk, before: string[]) {
  for (let end = before.length; end > 0; end--) {
    const told = bestLapTold(talk, before.slice(0, end))
    const best = told && quickest(told.scope.withRecordings().sessions)
    if (!told || best) return best
  }
  return undefined
}

/** "My best lap here?", "what pressures did I have?", "and the rear?": those of that lap, or that none are recorded of it. */
function pressuresOfLap(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, before, earlier } = talk
  if (category === 'session' || category === 'setup' || category === 'tire') return undefined
  const isOfPressure = (at: number) => asksPressuresThen(before[at]!, earlier[at]!)
  const since = earlier.findLastIndex((one, at) => !namesOnlyEnd(one) && !isOfPressure(at)) + 1
  const isOtherEnd = since < before.length && namesOnlyEnd(now)
  if (!isOtherEnd && !asksPressuresThen(question.text, now)) return undefined
  const best = rideOfBest(talk, before.slice(0, since))
  const session = records.sessions().find(({ id }) => id === best?.id)
  if (!session) return undefined
  const scope = scopeOf(records, formatter, { category: 'session', id: session.id }, now)
  return { kind: 'figure', goesOn: true, answer: () => pressures(records, formatter, scope) }
}

/** "How far off my best was I?", asked of a session, "and last year?" means the best lap at that track then. */
function bestOfTime(talk: Talk): Reply | undefined {
  const { records, category, question, now, before, scope } = talk
  const isOnlyTime =
    category === 'session' &&
    !!scope.past &&
    now.words.every(({ topics }) => partsOf(topics).every((part) => part === 'time'))
  const told = isOnlyTime ? askedBefore(talk, before) : undefined
  const track = told?.label === 'compare_best' ? homeOf(records, category, question.id) : undefined
  if (!track?.id) return undefined
  const ofTrack = { ...question, category: 'track' as const, id: track.id }
  const { meant } = recognisable.best_lap!
  const reply = replyWith(
    { ...talk, category: 'track', question: ofTrack, before: [], earlier: [] },
    now,
    { label: 'best_lap', probability: 1, meant },
  )
  return reply && { ...reply, goesOn: true }
}

const ofGap = ['lost_to_best', 'compare_best', 'target_gap', 'best_then']

/** "How far off my best was I this morning?", "and on which lap was that?" */
function numberOfLap(talk: Talk): Reply | undefined {
  const { category, question, now, before } = talk
  const isOfRide = category === 'session' || category === 'event'
  const isOnlyLap = now.words.every(({ topics }) =>
    topics.every((topic) => topic === 'lap' || !partsOf([topic]).includes('thing')),
  )
  if (!isOfRide || !isOnlyLap || !nuancesIn(question.text).has('whichLap')) return undefined
  const told = askedBefore(talk, before)
  if (!told || !ofGap.includes(told.label)) return undefined
  const { meant } = recognisable.best_lap!
  const reply = replyWith(talk, now, { label: 'best_lap', probability: 1, meant })
  // the lap needs no word of the time that was named before
  return reply && { ...reply, goesOn: false }
}

export const moreOfBest = (talk: Talk): Reply | undefined =>
  aheadOfSecond(talk) ??
  numberOfLap(talk) ??
  bestOfTime(talk) ??
  lapOnOtherBike(talk) ??
  pressuresOfLap(talk)
