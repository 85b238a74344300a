/** Who of the team comes along to an event: nothing records that, but the races of the team name their riders. */

import { isIn } from './costGroups'
import type { FigureAnswering } from './figureAnswers'
import { infoOf } from './infoText'
import { garageTexts } from './garageTexts'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'

const whoComes = anyOf([
  'who\\b.*\\b(com(e|es|ing)|came|turn(s|ed|ing) up|join(s|ed|ing)?|going|went|(was|is|are|will be) there)',
  'wer\\b.*\\b(kommt|kommen|kam|kamen|gekommen|mitkommt|mitgekommen|mitfahrt|dabei)',
  'wer\\b.*\\b(fahrt|fuhr|ist|war)\\b.*\\bmit(gefahren)?$',
  'kto\\b.*\\b(przyjedzie|przyjezdza|przyjechal\\w*|jedzie|pojechal\\w*|bedzie|byl)',
  'quien(es)?\\b.*\\b(viene|vienen|vino|vinieron|vendra\\w*|va|van|fue|fueron|estara\\w*|estuvo|estuvieron)',
])

/** "Who of the team is coming?", but not "who is in my team?" */
export const asksWhoComes = ({ said, event, past, category }: Scope, text: string) =>
  said.has('team') && (!!event || !!past || category === 'event') && whoComes.test(text)

export const teamComing: FigureAnswering = (records, formatter, scope) => {
  if (records.owner.grant) return { head: formatter.say(garageTexts.closed) }
  // "who came with me in August?", on the page of an event in August
  const own = scope.category === 'event' ? records.event(scope.id) : undefined
  const event = scope.event ?? (own && isIn(scope, own.startDate) ? own : undefined)
  const nuances = new Set([...scope.nuances, 'companions' as const])
  return infoOf(records, formatter, { ...scope, event, nuances })
}
