/** "Who is fastest in my team?", "and where am I?" */

import { plain } from '../lib/plainText'
import { asksOwnRank, ownRank } from './answers/teamRanking'
import type { Reply } from './meanings'
import { askedBefore } from './questions/toldBefore'
import type { Talk } from './talk'

export function moreOfTeam(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  const told = asksOwnRank(plain(question.text)) ? askedBefore(talk, before) : undefined
  return told?.label === 'team_ranking'
    ? { kind: 'figure', goesOn: true, answer: () => ownRank(records, formatter, told.scope) }
    : undefined
}
