/** Follow-ups to a question about the training or the body that no record answers. */

import { plain } from '../lib/plainText'
import { figureOfAnyDay, namesBodyFigure } from './answers/bodyFigures'
import { noGoalToMeasure, seasonGoals } from './answers/seasonGoals'
import { asksSportFigure, sportDone } from './answers/sportDone'
import { sportIn } from './answers/sports'
import type { Reply } from './meanings'
import { asksMissing } from './moreOfGoals'
import { isComparing } from './questions/figureSaid'
import { namesOnly } from './questions/namesOnly'
import { topicsOf } from './questions/parsedQuestion'
import { askedBefore } from './questions/toldBefore'
import { beside, nuancesIn, type Topic } from './questions/topics'
import { trainingByWords } from './questions/trainingByWords'
import type { Talk } from './talk'

/** What such a follow-up may say beside the time. */
const ofFigures: Topic[] = beside(
  'far km long clock time fast faster slow speed average progress compare good amount conditioning heartRate target',
)

/** What the rider asked before, with its answer and the days of that question. */
function unrecordedBefore({ question, before, read, ...talk }: Talk) {
  const isSubject = (text: string) => !!trainingByWords(text) || namesBodyFigure(text)
  const last = before.findLastIndex(isSubject)
  const isLeft = before.slice(last + 1).some((text) => !namesOnly(topicsOf(read(text)), ofFigures))
  const told = isLeft ? undefined : askedBefore({ read, ...talk }, before.slice(0, last + 1))
  if (!told) return undefined
  const asked = before[last]!
  const { label, scope } = told
  if (label === 'season_goal')
    return { answer: asksMissing(question.text) ? noGoalToMeasure : seasonGoals, scope }
  if (label === 'body_figures') return { answer: figureOfAnyDay(asked), scope }
  const sport = label === 'sport_done' ? sportIn(asked) : undefined
  const text = plain(question.text)
  const figure = asksSportFigure(text) ? text : plain(asked)
  return sport && { answer: sportDone(sport, figure), scope }
}

/**
 * "What is my pulse at rest?", "is it better than in summer?": what isn't recorded can't be compared with any lap times.
 */
export function moreOfUnrecorded(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, before, following } = talk
  const { text } = question
  const isOfRider = category === 'training' || category === 'progress'
  const isMore = !!following || asksSportFigure(plain(text)) || isComparing(nuancesIn(text))
  if (!isOfRider || records.owner.grant || !isMore) return undefined
  const { past, coming, nuances } = talk.scopeOf(now)
  const isOfTime = !!past || !!now.dates.before
  // "and what should I do tomorrow?"
  const isAhead = nuances.has('mustI') || (!!coming && !isOfTime)
  if (isAhead || now.named.place || !namesOnly(topicsOf(now), ofFigures)) return undefined
  const told = unrecordedBefore(talk)
  if (!told) return undefined
  // "and the month before?" counts from the days of the last question
  const then = askedBefore(talk, isOfTime ? [...before, text] : before)?.scope.past
  const scope = { ...told.scope, past: then ?? past }
  return { kind: 'figure', goesOn: true, answer: () => told.answer(records, formatter, scope) }
}
