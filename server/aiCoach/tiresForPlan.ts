/** "Will my tires last 5 sessions of 20 minutes?": the laps of the plan beside those on each tire. */

import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { tiresToChoose } from './answers/eventEquipment'
import { tireTexts } from './answers/tireTexts'
import type { Formatter } from './formatter'
import { planTold } from './plannedRiding'
import { anyOf } from './questions/askingHow'
import { plannedAmounts } from './questions/plannedAmounts'
import { isOver } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * Sets a riding plan against the tires a rider has, for an event that is not over yet. The
 * question must ask whether tires last; plannedAmounts then reads the amounts from the text and
 * planTold turns them into the head and the pace. Without a told plan there is no answer, so a
 * question that gives nothing to reckon with falls through.
 */
const tiresLasting = anyOf([
  '(tires?|tyres?|slicks?|rubber|set) (\\w+ ){0,3}(last|lasts|do|enough|survive|make it|hold)',
  '(reifen|slicks?|satz) (\\w+ ){0,4}(halten|halt|reich(t|en)|uberleb\\w*)|(halten|reichen) (\\w+ ){0,3}(reifen|slicks?)',
  '(opony|gumy|komplet\\w*) (\\w+ ){0,3}(wytrzym\\w*|starcz\\w*|dadza rade)|(wytrzym\\w*|starcz\\w*) (\\w+ ){0,3}(opon\\w*|gum\\w*|komplet\\w*)',
  '(neumaticos|gomas|ruedas|juego) (\\w+ ){0,3}(aguant\\w*|dur\\w*|llega\\w*)|(aguant\\w*|dur\\w*) (\\w+ ){0,3}(neumaticos|gomas|ruedas|juego)',
])

export function tiresForPlan(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Answer | undefined {
  // The category is checked first because the id is looked up among the events, and on other pages
  // it belongs to something else.
  const isAhead = asked.category === 'event' && !isOver(records.event(asked.id), records.today)
  const isAsked = isAhead && tiresLasting.test(plain(asked.text)) && records.sees('tires')
  const told = isAsked && planTold(records, formatter, asked, plannedAmounts(asked.text))
  // The tires to choose from follow the plan in one head; trim keeps it tidy if either part is
  // empty.
  return told
    ? {
        head: `${told.head} ${tiresToChoose(records, formatter, new Set())}`.trim(),
        facts: [formatter.say(tireTexts.tread), told.pace],
        isOfAll: true,
      }
    : undefined
}
