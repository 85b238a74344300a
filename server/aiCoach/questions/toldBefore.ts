/** Questions that compare the two answers before them, such as "how much slower is that?" */

import type { Session } from '@/contract/sessions'
import { plain } from '../../lib/plainText'
import { comparesRival } from '../answers/rivalTimes'
import { isTimed } from '../answers/sessionFigures'
import { asksWhenThat } from './askingHow'
import { completed, type Reading } from './followUps'
import { saysThatDay } from './followingOf'
import { goingOn } from './goingOn'
import { classifyIntent } from './intentClassifier'
import { spellLaps } from './lapFigures'
import {
  askedLast,
  clausesOf,
  type ParsedQuestion,
  startsAsking,
  textOf,
  topicsOf,
} from './parsedQuestion'
import { rankIntents } from './rankIntents'
import { ofVisitTold } from './ridesBefore'
import type { Scope } from './scope'
import { nuancesIn, partsOf, type Topic } from './topics'

type Comparing = Reading & { scopeOf: (parsed: ParsedQuestion) => Scope }

const differences: Topic[] = ['slow', 'faster', 'progress', 'compare', 'lose']
const besideThem: Topic[] = [
  ...differences,
  'count',
  'howMuch',
  'far',
  'time',
  'which',
  'where',
  'rode',
  'why',
]

/** Whether a message asks for a difference, but says nothing of what is compared. */
function asksDifference(now: ParsedQuestion) {
  const isBack = nuancesIn(textOf(now)).has('backThere') // "how much did I gain there?"
  const said = [...topicsOf(now)].filter(
    (topic) => topic !== 'own' && !(isBack && topic === 'here'),
  )
  return (
    said.some((topic) => differences.includes(topic)) &&
    said.every((topic) => besideThem.includes(topic) || !partsOf([topic]).length)
  )
}

/** What an earlier message was about, and whether it asked for a best lap. */
function askedAt({ scopeOf, ...reading }: Comparing, before: string[], at: number) {
  const [text, earlier] = [before.at(at)!, before.slice(0, at)]
  const more = goingOn(reading.read(text), earlier.map(reading.read))
  const parsed = more?.parsed ?? completed(reading, text, earlier).readings[0]
  const guesses = classifyIntent(reading.known, textOf(more?.subject ?? parsed), reading.category)
  const scope = scopeOf(parsed)
  const [best] = rankIntents({ parsed, guesses }, scope).guesses
  return {
    parsed,
    guess: best,
    scope,
    label: best?.label ?? '',
    isOfBest: best?.label === 'best_lap',
  }
}

/** What the last message asked. */
export const askedBefore = (reading: Comparing, before: string[]) =>
  before.length ? askedAt(reading, before, -1) : undefined

/** What the last two questions were about, if both asked for a best lap and this one for their difference. */
export function comparedBefore(reading: Comparing, now: ParsedQuestion, before: string[]): Scope[] {
  if (before.length < 2 || !asksDifference(now)) return []
  const asked = [-2, -1].map((at) => askedAt(reading, before, at))
  return asked.every(({ isOfBest }) => isOfBest) ? asked.map(({ scope }) => scope) : []
}

/** What the last message was about if it asked for a best lap. */
export function bestLapBefore(reading: Comparing, before: string[]): Scope | undefined {
  const told = askedBefore(reading, before)
  return told?.isOfBest ? told.scope : undefined
}

/** What was ridden on a day, beside the lap times. */
const ofDay = ['ridden_total', 'track_visits', 'session_notes', 'pressure']

/** "With which tires?" and "how warm was it?" have one answer for the lap, and may have several for its day. */
const onBestLap = { text: 'on my best lap', topics: ['filler' as const], languages: [] }

const namesTimeOrSky = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => partsOf(topics).some((part) => part === 'time' || part === 'weather'))

const restricts = (one: ParsedQuestion) => namesTimeOrSky(one) || !!one.named.place

const bests: Topic[] = ['record', 'best', 'fast']
const toTarget = ['target_gap', 'other_rider']

/** "Tom does 2:12 here, am I better?" and "how far off 2:05 am I?" are answered with the rider's best lap, on whatever day. */
function bestToTime(reading: Comparing, said: string, told: ReturnType<typeof askedAt>) {
  const text = plain(spellLaps(said))
  const isOfTime = toTarget.includes(told.label) && text.includes('xlaptime')
  if (!told.scope.place || !(isOfTime || comparesRival(text))) return undefined
  const parsed = withoutTime(told.parsed)
  return { ...told, parsed, scope: reading.scopeOf(parsed), isOfBest: true }
}

const itsDay =
  /(?<![\s,?!.])[\s,?!.]+(?:(?:and|und|i|a|y) )?((?:when|wann|kiedy|cu[aá]ndo)(?: \p{L}+){0,4})[?!.\s]*$/iu

/** "My best lap here, and when was it?" is about that lap. */
function withoutItsDay(said: string) {
  const [tail, day] = itsDay.exec(said) ?? []
  return tail && asksWhenThat(day!) ? [said.slice(0, -tail.length)] : []
}

const ofLapTold = ['ridden_with', 'session_weather']

/** The question about the best lap that a conversation is still about: "when was that?" and "on which bike?" ask for more of it. */
export function bestLapTold(reading: Comparing, before: string[]) {
  const asksOfThing = (said: string) =>
    reading
      .read(said)
      .words.some(
        ({ topics }) =>
          partsOf(topics).includes('thing') || topics.some((topic) => bests.includes(topic)),
      )
  for (let at = before.length - 1; at >= 0; at--) {
    // "and in August?" asks for another best lap
    const isOther = restricts(reading.read(before[at]!))
    if (!isOther && !asksOfThing(before[at]!)) continue
    // "the lads talk of nothing but lap times, what's my best here?" asks with one clause only
    const clauses = [...clausesOf(before[at]!).filter(startsAsking), ...withoutItsDay(before[at]!)]
    const [told, ...parts] = [before[at]!, ...clauses].map((said) => {
      const asked = askedAt(reading, [...before.slice(0, at), said], -1)
      return bestToTime(reading, said, asked) ?? asked
    })
    const best = [told!, ...parts].find(({ isOfBest }) => isOfBest)
    if (best) return best
    const [own] = classifyIntent(reading.known, before[at]!, reading.category)
    if (
      ![told!.label, own!.label].some((label) => ofLapTold.includes(label)) ||
      namesTimeOrSky(reading.read(before[at]!))
    )
      return undefined
  }
  return undefined
}

/** The day of the lap would be mixed with the month that an earlier question named. */
export const withoutTime = (parsed: ParsedQuestion): ParsedQuestion => ({
  ...parsed,
  words: parsed.words.filter(({ topics }) => !partsOf(topics).includes('time')),
  dates: {},
})

/** "How hot was it?" and "which tires?" after a question about the best lap mean the day of that lap. */
export function ofDayTold(
  reading: Comparing,
  parsed: ParsedQuestion,
  { text, before, label }: { text: string; before: string[]; label: string },
): ParsedQuestion {
  const isOfLap =
    label === 'ridden_with' ||
    label === 'session_time' ||
    (label === 'session_weather' && !nuancesIn(plain(text)).has('wholeDay'))
  const isOfDay =
    isOfLap || label === 'session_weather' || (ofDay.includes(label) && saysThatDay(text))
  const isOfRide = reading.category === 'session' || (reading.category === 'event' && !isOfLap)
  const own = reading.read(text)
  if (!isOfDay || isOfRide || namesTimeOrSky(own)) return parsed
  // "when was I last here?", "how was the weather?"
  const last = label === 'session_weather' ? askedBefore(reading, before) : undefined
  const isOfVisit = ['track_visits', 'ridden_last'].includes(last?.label ?? '')
  const visit =
    isOfVisit && last?.scope.said.has('last')
      ? {
          ...last,
          scope: reading.scopeOf({
            ...last.parsed,
            words: [...last.parsed.words, ofVisitTold],
          }),
        }
      : undefined
  const told = visit ?? bestLapTold(reading, before)
  if (!told) return parsed
  const ridden = told.scope.withRecordings().sessions
  const timed = ridden.filter(isTimed).toSorted((one, other) => one.bestLapTime - other.bestLapTime)
  const rides: Session[] = visit ? ridden : timed
  const [meant] = rides
  const isOneTrack = rides.every(({ trackId }) => trackId === meant?.trackId)
  if (!meant || !isOneTrack) return parsed
  // "there" is where that lap was ridden
  if (own.named.place && own.named.place.id !== meant.trackId) return parsed
  const dated = askedLast(
    reading.read(meant.day.split('-').toReversed().join('.')),
    withoutTime(parsed),
  )
  return isOfLap && !visit ? { ...dated, words: [...dated.words, onBestLap] } : dated
}
