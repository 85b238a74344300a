/** Follow-ups to the lap time that the rider aims at: "have I done it yet?", "how much is missing?" */

import { plain } from '../lib/plainText'
import { reachedGoal, toOwnGoal } from './answers/goalAnswers'
import { noGoalToMeasure } from './answers/seasonGoals'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { askedBefore } from './questions/toldBefore'
import type { Talk } from './talk'

/**
 * Answers whether the rider's own lap time goal is reached, or how far off it is, once an earlier
 * question was about that goal. The wording picks the function that answers, and the question
 * found further back supplies its scope. Several such follow-ups may come in a row, so they are
 * skipped in the search.
 */
const isReached = anyOf([
  '^(and |so )?(have|did) i (\\w+ )?(done|do|reach|reached|hit|made|make|managed?|beat|beaten|achieved?|cracked)( (it|that|this))?( already| yet)?$',
  '^(and |so )?(did|have) i (\\w+ )?(get|got|gotten|make it) there( already| yet| then)?$',
  '^(und )?(bin|hab|habe) ich (\\w+ )?(da|dort)? ?(hin|dran|ran)gekommen$|^(und )?hab ichs( schon)? (geschafft|erreicht|gepackt)$',
  '^(a |i )?(czy )?(juz )?(dal[ea]m rade|doszedlem|doszlam|mi sie udalo|udalo mi sie)( do (tego|celu))?( juz)?$',
  '^(y )?(ya )?(he llegado|llegue)( (ya|a eso|al final|hasta ahi))*$',
  '^(und )?(hab|habe|bin) ich (das |es |ihn |die |sie )?((schon|scho|bereits|jetzt|denn) )*(geschafft|erreicht|gepackt|unterboten|geknackt|drunter)$',
  '^(a |i )?(czy )?(juz )?(to |go )?(juz )?(osiagn\\w+|zrobil[ea]m|udalo (mi )?sie|pobil[ea]m)( (to|go))?( juz)?$',
  '^(y )?(ya )?(lo |la )?(he )?(conseguido|consegui|logrado|logre|alcanzado|alcance)( ya)?$',
])
/**
 * The first four patterns must fit the whole message, as "how far" or "daleko" alone says little;
 * the last four need only close it.
 */
const isMissing = anyOf([
  '^(and |so )?how (far|close)( off)?( am i)?( still| now| yet)*$',
  '^(und )?(wie ?weit|weit)( (bin ich|ist es|noch|weg|davon|entfernt|jetzt))*$',
  '^(a |i )?((jak )?(daleko|blisko)|duzo)( (mi|jeszcze|do tego|brakuje|jestem))*$|^jeszcze daleko$',
  '^(y )?((me )?(falta|queda) mucho|(como )?(de )?(lejos|cerca)( estoy)?)( (todavia|aun))?$',
  'how (much|far)( (is|am i|s|do i have))?( (it|still))* (left|missing|to go|off)$',
  '(wie ?viel|was) fehlt( (mir|denn|da|jetzt|noch|dazu|dafur))*$',
  'ile (mi )?(jeszcze )?brakuje( mi)?( jeszcze)?$',
  'cuanto (me )?(queda|falta)( (todavia|aun))?$',
])

/** "How much is missing?" */
export const asksMissing = (text: string) => isMissing.test(plain(text).trim())

/** "What is my target at Brno?", "have I done it yet?", "so how much is missing?" */
export function moreOfGoals(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  const asks = (text: string) =>
    isReached.test(plain(text).trim()) ? reachedGoal : asksMissing(text) ? toOwnGoal : undefined
  const answer = records.sees('sessions') ? asks(question.text) : undefined
  const goals = before.slice(0, before.findLastIndex((text) => !asks(text)) + 1)
  const told = answer && askedBefore(talk, goals)
  // After a question for the season's goal, both follow-ups get the same answer, whichever
  // function was picked.
  if (told?.label === 'season_goal')
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => noGoalToMeasure(records, formatter, told.scope),
    }
  // target_gap alone is not enough: the earlier question must have been about the rider's own
  // goal.
  return told?.label === 'target_gap' && told.scope.nuances.has('ownGoal')
    ? { kind: 'figure', goesOn: true, answer: () => answer!(records, formatter, told.scope) }
    : undefined
}
