/** Turns what a question may mean into the reply that answers it. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import { countsInDay } from './answers/amountAnswers'
import { eventsAfterToday } from './answers/calendarAnswers'
import { laterToday, tellsNextTurn } from './answers/turnsOfDay'
import { cornerSpeed, cornerSpeeds } from './answers/cornerSpeeds'
import { trackHistory } from './answers/eventHistory'
import { focusAfter } from './answers/eventLearnings'
import type { FigureAnswering } from './answers/figureAnswers'
import { setupsOfBike } from './answers/inventoryAnswers'
import { fittedTires } from './answers/ownedTires'
import {
  asksHardness,
  namesSetting,
  settingsAgainst,
  settingsSaid,
} from './answers/settingsAgainst'
import { retiredFirst } from './answers/tireMeant'
import { ofRiding, withLimits } from './countedRides'
import { servesNextRide } from './dangers/nextRide'
import type { Guess } from './questions/intentClassifier'
import { type Advice, variantOf } from './questions/intents'
import { namingSetup } from './questions/otherRecords'
import { type ParsedQuestion, textOf, topicsOf } from './questions/parsedQuestion'
import type { Question } from './questions/question'
import { questions } from './questions/questions'
import { homeOf, type Scope, scopeOf } from './questions/scope'
import { nuancesIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'
import type { Talk } from './talk'
import { ofSettings, wordsMeant } from './wordsMeant'

export type Reply = {
  /** For a rider who must not ride, the answer leaves out what is for his next ride. */
  answer: (mustNotRide?: boolean) => Answer | Promise<Answer>
  /**
   * A `figure` states facts, a `review` also advises, `advice` and `training` mainly do. `unknown`
   * is for everything that isn't a question the coach can answer.
   */
  kind: 'figure' | 'review' | 'advice' | 'training' | 'unknown'
  /** The question is a follow-up to the messages before it. */
  goesOn?: boolean
  /** It tells how to go out next, or when: the settings, the tire pressures, or the rider's own next turn. */
  isForNextRide?: boolean
  /** The coach only guesses what the question means. */
  isUnsure?: boolean
  /** To be said instead, if anything, where the answer is the same as the one before: then the follow-up wasn't understood. */
  instead?: (repeated: Answer) => Promise<Answer | undefined>
}

export const kindOf = (category: AiCoachCategory, { isFact, looksBack }: Question): Reply['kind'] =>
  isFact ? 'figure' : looksBack ? 'review' : category === 'training' ? 'training' : 'advice'

/** The reply to a prepared question that the rider asks in the words `text`. */
export const replyAbout = (
  { records, formatter, question, following }: Talk,
  scope: Scope,
  { meant, text = question.text }: { meant: Advice; text?: string },
): Reply => ({
  kind: kindOf(meant.category, meant.question),
  goesOn: !!following,
  answer: () =>
    meant.question.answer(records, formatter, {
      ...question,
      text,
      message: question.text,
      id: scope.related[meant.category] ?? '',
      scope,
    }),
})

/** "How often have I been here?" asks about the track of an event or a session. */
const recordMeant = (
  { records, question: { category, id } }: Talk,
  parsed: ParsedQuestion,
  label: string,
) => {
  const nuances = nuancesIn(textOf(parsed))
  // "have I been back since?" counts from the day of the event, "how often did I go out?" is about that day
  const isOfDay = nuances.has('sinceThen') || countsInDay({ said: topicsOf(parsed), nuances })
  const isOfTrack = label === 'track_visits' && !isOfDay
  // "which rear was on for my best lap at Brno?" asks on the page of one tire for all of them
  const isOfAll = category === 'tire' && label === 'ridden_with' && nuances.has('forBestLap')
  const place = isOfAll ? parsed.named.place?.id : undefined
  if (place) return { category: 'track' as const, id: place }
  const track = isOfTrack ? homeOf(records, category, id) : undefined
  return track?.id ? { category: 'track' as const, id: track.id } : { category, id }
}

const ofPace = [
  'compare_previous',
  'compare_best',
  'getting_faster',
  'track_progress',
  'setup_best',
]

/** On the page of a sheet, "is it faster than the dry one?" compares two sheets, not two days. */
function comparedSetups(talk: Talk, parsed: ParsedQuestion, label: string): Reply | undefined {
  const { records, formatter, known, category, present, question } = talk
  const isOfValues = ofSettings.includes(label)
  if (category !== 'setup' || !(isOfValues || ofPace.includes(label))) return undefined
  const nuances = nuancesIn(textOf(parsed))
  // "how many clicks more than on the dry one?", "what is the difference in preload?"
  const isCompared = isOfValues
    ? nuances.has('than') || topicsOf(parsed).has('compare')
    : nuances.has('quicker') || nuances.has('slower')
  const named = namingSetup(known, parsed, { present, isOfSettings: nuances.has('than') })
  const isOther = !!named.named.setup && named.named.setup !== question.id
  return isCompared && isOther
    ? {
        ...replyAbout(talk, scopeOf(records, formatter, question, named), {
          meant: { category, question: questions.setup.compare_setups },
        }),
        isForNextRide: servesNextRide('setup_compare', talk.dangers),
      }
    : undefined
}

const ofSheets = ['setup_compare', 'setup_values', 'setup_explain', 'setup_best']

/** "What is different from the hot one?" is about the whole setup. */
const asksAllDifferences =
  /\b(differ\w*|chang\w*|anders|unterschie\w*|(ge|ver)ander\w*|rozni\w*|inacz\w*|inne\w*|zmien\w*|diferen\w*|distint\w*|cambi\w*)\b/

/** "How many clicks of rebound?", "is that softer than the hot one?" */
function softerSheet(talk: Talk, parsed: ParsedQuestion, label: string): Reply | undefined {
  const { records, formatter, category, question, before } = talk
  // "and how does that compare with the hot setup?"
  const isOfThat =
    label === 'setup_compare' &&
    topicsOf(parsed).has('compare') &&
    !asksAllDifferences.test(plain(question.text)) &&
    !namesSetting(settingsSaid(question.text)) &&
    namesSetting(settingsSaid(before.at(-1) ?? ''))
  const isCompared =
    category === 'setup' && ofSheets.includes(label) && (isOfThat || asksHardness(question.text))
  if (!isCompared) return undefined
  const said = [...before, question.text].map(settingsSaid).findLast(namesSetting)
  const asked = { ...question, scope: talk.scopeOf(parsed) }
  const told = settingsAgainst(records, formatter, asked, said ?? new Set())
  const head = told && [told.text, !isOfThat && told.direction].filter(Boolean).join(' ')
  return head
    ? {
        kind: 'figure',
        goesOn: !!talk.following,
        isForNextRide: servesNextRide('setup_compare', talk.dangers),
        answer: () => ({ head, facts: [told?.difference] }),
      }
    : undefined
}

/** What a question about a corner and a speed may seem to ask. */
const ofCornerSpeed = [
  'top_speed',
  'corner_notes',
  'where_lose',
  'track_tips',
  'tracks_compare',
  'lap_average',
  'lap_one',
  'best_lap',
  'gearing',
]

/** "How fast was I through turn 5?" */
function speedInCorner(talk: Talk, parsed: ParsedQuestion, label: string): Reply | undefined {
  const { records, formatter, question, following, earlier } = talk
  // "my top speed here?", "and in turn 1?"
  const last = following && earlier.at(-1)
  const isOfSpeed =
    nuancesIn(textOf(parsed)).has('cornerSpeed') || (!!last && topicsOf(last).has('speed'))
  const isAsked = ofCornerSpeed.includes(label) && isOfSpeed
  const { corners } = question
  // "how was the apex speed?" is about all corners, and not the top speed
  const said = topicsOf(parsed)
  const isOfAll = label === 'top_speed' && (said.has('corner') || said.has('cornering'))
  const scope = isAsked && (corners.length || isOfAll) ? talk.scopeOf(parsed) : undefined
  return scope?.place
    ? {
        kind: 'figure',
        answer: () =>
          corners.length
            ? cornerSpeed(records, formatter, scope, corners)
            : cornerSpeeds(records, formatter, scope),
      }
    : undefined
}

/** What is told of the setup and the tires of a motorcycle that was never ridden with any. */
const withoutRides: Partial<Record<AiCoachCategory, FigureAnswering>> = {
  setup: setupsOfBike,
  tire: fittedTires,
}

/** "What should I improve next time?" after a session that belongs to no event. */
const afterSession: Advice = {
  category: 'session',
  question: { ...questions.session.analyze_laps!, answer: focusAfter },
}

/** "Which setup do I ride it with?" of a motorcycle that isn't the one at the event of these days */
const isOfOtherBike = (records: RiderRecords, { category, id, related, said }: Scope) =>
  category === 'motorcycle' &&
  said.has('setup') &&
  records.sees('sessions') &&
  !records.rides().some((ride) => ride.motorcycleId === id && ride.eventId === related.event)

/** What a tire is and where it was bought is asked of retired ones, too, and sends nobody out on them. */
const ofSheet = ['tire_owned', 'tire_bought_from', 'tire_make', 'tire_kind', 'tire_compound']

/** The reply to a question that means `guess`; undefined if no record can answer it. */
export function replyWith(
  talk: Talk,
  parsed: ParsedQuestion,
  { label, meant }: Guess,
): Reply | undefined {
  const { records, formatter, category } = talk
  const compared =
    softerSheet(talk, parsed, label) ??
    comparedSetups(talk, parsed, label) ??
    speedInCorner(talk, parsed, label)
  if (compared) return compared
  const said = wordsMeant(talk, parsed, label)
  const scope = scopeOf(records, formatter, recordMeant(talk, said, label), said)
  const isAfterSession =
    label === 'event_learnings' && category === 'session' && !scope.related.event
  const chosen = isAfterSession ? afterSession : (variantOf(label, said.words, scope) ?? meant)
  if (!chosen) return undefined
  const isAdvice = 'question' in chosen
  if (label === 'event_equipment' && isOfOtherBike(records, scope))
    return { kind: 'figure', answer: () => setupsOfBike(records, formatter, scope) }
  if (isAdvice && scope.related[chosen.category] === undefined) {
    const ofTrack = label === 'event_history' && scope.place?.id ? trackHistory : undefined
    const answer = category === 'motorcycle' ? withoutRides[chosen.category] : ofTrack
    return answer && { kind: 'figure', answer: () => answer(records, formatter, scope) }
  }
  const replyOn = (rides: Scope): Reply =>
    isAdvice
      ? replyAbout(talk, rides, { meant: chosen, text: textOf(said) })
      : { kind: 'figure', answer: () => chosen.figure.answer(records, formatter, rides) }
  const direct = replyOn(scope)
  const tellsFacts = direct.kind === 'figure' || direct.kind === 'review' || ofRiding.has(label)
  const afterToday =
    label === 'event_next' ? eventsAfterToday(records, formatter, scope) : undefined
  const reply = {
    ...direct,
    isForNextRide:
      servesNextRide(label, talk.dangers) ||
      (label === 'event_next' && !afterToday && tellsNextTurn(records, formatter, scope)) ||
      (label === 'event_details' && !!laterToday(records, formatter, scope)),
    answer: () =>
      tellsFacts
        ? withLimits({
            records,
            formatter,
            label,
            parsed: said,
            scope,
            scopeOf: (parsed) =>
              scopeOf(records, formatter, recordMeant(talk, said, label), parsed),
            // "how many laps on the R6's tires?" still means those, whatever is left out
            answerAbout: (rides) =>
              replyOn(
                isAdvice && rides.related[chosen.category] === undefined
                  ? { ...rides, related: scope.related }
                  : rides,
              ).answer(),
          })
        : direct.answer(),
  }
  // questions about a tire take care of this themselves
  if (isAdvice && chosen.category === 'tire') return reply
  if (ofSheet.includes(label)) return reply
  return {
    ...reply,
    async answer(mustNotRide) {
      if (mustNotRide && afterToday) return afterToday
      const told = await reply.answer()
      if (talk.question.isTireGone) return told
      return retiredFirst(records, formatter, scope, told) ?? told
    },
  }
}
