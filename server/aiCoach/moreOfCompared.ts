/** Follow-ups that compare what was just told: the two laps, the weather of two days, or the best session with the next. */

import { plain } from '../lib/plainText'
import { asphaltThan } from './answers/asphaltThen'
import { comparisonTexts } from './answers/comparisonTexts'
import { whenRidden } from './answers/partOfDay'
import { withReasons } from './answers/rideDifferences'
import { byPace } from './answers/sessionFigures'
import { lapSpread } from './answers/singleLaps'
import { comparesHeat, warmerThan } from './answers/warmerThan'
import { againstToday } from './answers/weatherAnswers'
import { capitalized } from './formatter'
import type { Reply } from './meanings'
import { type ParsedQuestion, textOf, topicsOf } from './questions/parsedQuestion'
import { asksSpread } from './questions/ridesByWords'
import { askedBefore } from './questions/toldBefore'
import { nuancesIn, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

/** Whether a message names nothing but such topics. */
const saysOnly = ({ words }: ParsedQuestion, topics: Topic[]) =>
  words.every(
    (word) =>
      !partsOf(word.topics).length ||
      word.topics.some((one) => one === 'filler' || topics.includes(one)),
  )

const ofGap: Topic[] = [
  'compare',
  'lap',
  'amount',
  'spoken',
  'long',
  'far',
  'count',
  'howMuch',
  'which',
  'time',
  'rate',
]

/** "Which was my best lap?", "and the slowest?": what the last two questions name, if each names one end. */
function endsAsked(earlier: ParsedQuestion[]): ReadonlySet<Topic> {
  const [one, other] = earlier.slice(-2).map(topicsOf)
  if (!one || !other) return new Set()
  const isBest = (said: ReadonlySet<Topic>) => said.has('best') || said.has('fast')
  const isWorst = (said: ReadonlySet<Topic>) => said.has('worst') || said.has('slow')
  const isOfEnds = (isBest(one) && isWorst(other)) || (isWorst(one) && isBest(other))
  return new Set(isOfEnds ? [...one, ...other] : [])
}

/** "Which lap was the quickest and which the slowest?", "how far apart are they?" */
function gapOfLaps(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, earlier, scopeOf } = talk
  const last = earlier.at(-1)
  const text = plain(question.text)
  const isOfBoth =
    !!last && (asksSpread(topicsOf(last), text) || asksSpread(endsAsked(earlier), text))
  if (!isOfBoth || !saysOnly(now, ofGap)) return undefined
  const scope = scopeOf(last)
  // of several rides, the two laps may belong to different ones
  const isOfOne =
    category === 'session' || (category === 'event' && scope.withRecordings().sessions.length === 1)
  return isOfOne
    ? { kind: 'figure', goesOn: true, answer: () => lapSpread(records, formatter, scope) }
    : undefined
}

const ofWeather = ['event_weather', 'session_weather']

const besideSpread: Topic[] = [
  ...ofGap,
  'best',
  'fast',
  'worst',
  'slow',
  'faster',
  'progress',
  'since',
  'priced',
  'use',
]

const asksBestToSlowest = (parsed: ParsedQuestion) => {
  const said = topicsOf(parsed)
  return (
    (said.has('best') || said.has('fast')) &&
    (said.has('worst') || said.has('slow')) &&
    nuancesIn(textOf(parsed)).has('than') &&
    saysOnly(parsed, besideSpread)
  )
}

/** "How even was I?", "by how much was the best better than the slowest?", "and in the morning?" */
function bestToSlowest(talk: Talk): Reply | undefined {
  const { records, formatter, category, now, earlier, scope } = talk
  const last = earlier.at(-1)
  const isOfTime =
    !!last &&
    asksBestToSlowest(last) &&
    now.words.some(({ topics }) => partsOf(topics).includes('time')) &&
    now.words.every(({ topics }) => partsOf(topics).every((part) => part === 'time'))
  return category === 'session' && (isOfTime || asksBestToSlowest(now))
    ? { kind: 'figure', goesOn: true, answer: () => lapSpread(records, formatter, scope) }
    : undefined
}

/** "What will the weather be tomorrow?", "colder than today?", or "how warm was it?", "warmer than in July?" */
function otherWeather(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, scope, before } = talk
  if (!comparesHeat(question.text)) return undefined
  const told = askedBefore(talk, before)
  if (!told || !ofWeather.includes(told.label)) return undefined
  const { coming } = told.scope
  const isToToday = topicsOf(now).has('today') && !!coming && coming.from > records.today
  if (isToToday)
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => againstToday(records, formatter, { scope: told.scope, later: coming.from }),
    }
  const compared = records.sees('sessions')
    ? warmerThan(records, formatter, scope, question.text)
    : undefined
  return compared && { kind: 'figure', goesOn: true, answer: () => compared }
}

/** "How warm was the asphalt?", "was that colder than in June?", or both in one question. */
export function otherAsphalt(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, scope, earlier } = talk
  const last = earlier.at(-1)
  const isOpen = now.words.every(({ topics }) => !partsOf(topics).includes('thing'))
  const isOfAsphalt =
    topicsOf(now).has('asphalt') || (isOpen && !!last && topicsOf(last).has('asphalt'))
  if (!isOfAsphalt || !comparesHeat(question.text) || !records.sees('sessions')) return undefined
  const told = asphaltThan(records, formatter, scope, question.text)
  return told && { kind: 'figure', goesOn: !!talk.following, answer: () => told }
}

const ofBest: Topic[] = ['why', 'best', 'good', 'progress', 'faster', 'fast', 'session']

/** "Which session was the best?", "why was it better?" */
function whyBest(talk: Talk): Reply | undefined {
  const { records, formatter, category, now, earlier, scope } = talk
  const said = topicsOf(now)
  const last = topicsOf(earlier.at(-1) ?? now)
  const isAsked = said.has('why') && ofBest.slice(1).some((topic) => said.has(topic))
  const isOfBest = last.has('session') && (last.has('best') || last.has('fast'))
  if (category !== 'event' || !isAsked || !isOfBest || !saysOnly(now, ofBest)) return undefined
  const rides = byPace(records.rides().filter(({ eventId }) => eventId === scope.id))
  const [best, next] = rides
  if (!best) return undefined
  const { say, day, lap, seconds } = formatter
  if (!next)
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => ({
        head: say(comparisonTexts.onlySession, { where: `${best.track.name}, ${day(best.day)}` }),
      }),
    }
  const told = {
    head: capitalized(
      say(comparisonTexts.quicker, {
        answer: '',
        gap: seconds(next.bestLapTime - best.bestLapTime),
        lap: lap(best.bestLapTime),
        now: `${best.track.name}, ${whenRidden(records, best, formatter)}`,
        past: lap(next.bestLapTime),
        other: whenRidden(records, next, formatter),
      }),
    ),
  }
  const pair = { now: best, before: next }
  return {
    kind: 'figure',
    goesOn: true,
    answer: () => withReasons(records, formatter, { told, pair, scope }),
  }
}

export const moreOfCompared = (talk: Talk): Reply | undefined =>
  gapOfLaps(talk) ?? bestToSlowest(talk) ?? otherWeather(talk) ?? whyBest(talk)
