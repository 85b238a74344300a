/** Races, goals and dates ahead, where the words of a message surely tell what is asked: all of the races, a week, a clash. */

import { plain } from '../lib/plainText'
import { allRaces, asksAllRaces } from './answers/allRaces'
import type { CoachQuestion } from './answers/answerParts'
import { asksIfDatesClash, datesClashing } from './answers/datesClashing'
import type { FigureAnswering } from './answers/figureAnswers'
import { asksGoalAhead, goalBelowBest } from './answers/goalBelowBest'
import { asksGoalsReached, goalsReached } from './answers/goalsReached'
import { lastRaceResult } from './answers/resultAnswers'
import { isOfWhole } from './answers/stintsMeant'
import { namesLastRace, racesNamed } from './answers/racesMeant'
import { asksToShareStints, stintSharing } from './answers/stintSharing'
import { asksWeekAhead, weekAhead } from './answers/weekAhead'
import { asksWheelChange, wheelChange } from './answers/wheelChange'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { type Scope, scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

type Asked = { records: RiderRecords; text: string; scope: Scope }
type Subject = {
  isAsked: (asked: Asked) => boolean
  /** What a mechanic must be allowed to see. */
  of: 'sessions' | 'events'
  answer: FigureAnswering
}

/** Words for a place that no lap time has. */
const finished = /\b(gelandet|geworden|platziert)\b/

const subjects: Subject[] = [
  { of: 'sessions', isAsked: ({ text }) => asksGoalAhead(text), answer: goalBelowBest },
  {
    of: 'sessions',
    // only the races of the team have targets, the training has none
    isAsked: ({ records, text, scope }) =>
      !records.owner.grant && asksGoalsReached(text) && !scope.said.has('train'),
    answer: goalsReached,
  },
  { of: 'sessions', isAsked: ({ text }) => asksAllRaces(text), answer: allRaces },
  {
    of: 'sessions',
    // "where did we finish?" asks of the team
    isAsked: ({ text, scope }) =>
      scope.category === 'event' &&
      (scope.said.has('finish') || finished.test(text)) &&
      namesLastRace(text) &&
      !isOfWhole(text),
    answer: lastRaceResult,
  },
  {
    of: 'events',
    isAsked: ({ text, scope }) => asksWeekAhead(scope, text),
    answer: weekAhead,
  },
  {
    of: 'events',
    // "does the six hours clash with anything?" is about one race
    isAsked: ({ records, text, scope }) =>
      asksIfDatesClash(scope, text) && !racesNamed(records.raceSheets(), text).length,
    answer: datesClashing,
  },
]

export function racesAndDates(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const text = plain(asked.text)
  if (clausesOf(asked.text).filter(startsAsking).length > 1) return undefined
  if (asksWheelChange(text))
    return {
      kind: 'advice',
      answer: () => ({ head: formatter.say(wheelChange), isGeneral: true }),
    }
  if (asksToShareStints(text))
    return { kind: 'advice', answer: () => stintSharing(records, formatter, text) }
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  const found = subjects.find(
    ({ of, isAsked }) => records.sees(of) && isAsked({ records, text, scope }),
  )
  return found && { kind: 'figure', answer: () => found.answer(records, formatter, scope) }
}
