/** "Who is fastest in my team?", "and where am I?"; "which tasks are open?", "and which of them are Lea's?" */

import { plain } from '../lib/plainText'
import { asksOfSelf, isCalled } from './answers/racesMeant'
import { tasksOf } from './answers/teamAnswers'
import { asksOwnRank, ownRank } from './answers/teamRanking'
import { isOpenTask } from '@/contract/tasks'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { askedBefore } from './questions/toldBefore'
import type { Talk } from './talk'

/**
 * These patterns are loose: "and lea" fits, but so does "and tomorrow". tasksThen therefore also
 * checks that the last answer told of tasks.
 */
const ofThem = anyOf([
  '(which|what|any) (\\w+ ){0,3}(of (them|those|these)|for|s)|^(and|what about) (\\w+ )?\\w+$',
  '(welche|was) (\\w+ )?(davon|fur|von)|^(und|was ist mit) (\\w+ )?\\w+$',
  '(ktore|co|jakie) (\\w+ ){0,2}(z (nich|tego|tych)|dla|sa)|^a (\\w+ )?\\w+$',
  'de (esas|ellas|estas|las tres)|(cual(es)?|que) (\\w+ )?(son|es|tiene) (\\w+ )?\\w+$|^y (\\w+ )?\\w+$',
])

/** Those tasks just told that are somebody's. */
function tasksThen({ records, formatter, question, told }: Talk): Reply | undefined {
  const text = plain(question.text)
  const last = plain(told.at(-1) ?? '')
  if (records.owner.grant || !last || !ofThem.test(text)) return undefined
  const open = records.teamTasks().filter(isOpenTask)
  // The last answer has to contain the title of at least one task that is still open. Both sides
  // go through plain, so they are compared in the same form.
  if (!open.some(({ title }) => last.includes(plain(title)))) return undefined
  const members = records.teamMembers()
  // A member called by name comes before the asker; asksOfSelf is tried when no word fits a
  // member. With neither there is no person and so no reply.
  const person =
    members.find(({ name }) => text.split(' ').some((word) => isCalled(name, word))) ??
    (asksOfSelf(text) ? members.find(({ userId }) => userId === records.owner.id) : undefined)
  return (
    person && {
      kind: 'figure',
      goesOn: true,
      // tasksOf is given all open tasks, not just those whose titles were told.
      answer: () => ({ head: tasksOf(person, open, formatter) }),
    }
  )
}

export function moreOfTeam(talk: Talk): Reply | undefined {
  const tasks = tasksThen(talk)
  if (tasks) return tasks
  const { records, formatter, question, before } = talk
  // The scope of the ranking is reused, so the rank is taken from the same span as the list just
  // told, not from whatever this short question names.
  const told = asksOwnRank(plain(question.text)) ? askedBefore(talk, before) : undefined
  return told?.label === 'team_ranking'
    ? { kind: 'figure', goesOn: true, answer: () => ownRank(records, formatter, told.scope) }
    : undefined
}
