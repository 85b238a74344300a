/** "What have I set myself for next week?": track days, races, the calendar of the team and the training of that week. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import type { DateRange } from '../questions/dateRanges'
import { dateRangeText, type Scope } from '../questions/scope'
import { beside } from '../questions/topics'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { lineup } from './lineup'

/**
 * Recognizes questions about plans for next week and answers them through lineup, with the scope
 * narrowed to the coming Monday to Sunday. weekAfter works out that range, and weekAhead adds from
 * which day the training for it is planned.
 */
const texts = {
  training: {
    en: 'Your training for it is planned from {day} on.',
    pl: 'Trening na ten tydzień da się zaplanować od {day}.',
    de: 'Dein Training dafür wird ab {day} geplant.',
    es: 'Tu entrenamiento de esa semana se planifica a partir del {day}.',
  },
} satisfies Record<string, Texts>

const planned = anyOf([
  '(what|whats|anything) (\\w+ ){0,5}(plan(ned)?|set myself|intend\\w*|lined up|on|coming up|got)',
  'was (\\w+ ){0,8}(vorgeno?m+en|vorhab\\w*|vor|geplant|an)',
  'co (\\w+ ){0,5}((za)?planowa\\w*|plan\\w*|postanowil\\w*|zamierzal\\w*|mam)',
  'que (\\w+ ){0,5}(plane\\w*|previsto|propuesto|propuse|planes|tengo|toca)',
])
const nextWeek = anyOf([
  'next week|(the )?week ahead',
  '(nachste|kommende)[rn]? woche',
  '(przyszl|nastepn|kolejn)\\w+ (tydzien|tygodni\\w*)',
  '(la )?(proxima semana|semana (que viene|proxima))',
])
/** "Did I" may also stand for riding. */
const ofWeek = beside('week next plan lineup event own day season rode')

export const asksWeekAhead = ({ said }: Scope, text: string) =>
  nextWeek.test(text) && planned.test(text) && namesOnly(said, ofWeek)

const dayMs = 86_400_000

/** From Monday to Sunday. */
function weekAfter({ today, weekday }: RiderRecords): DateRange {
  // A date without a time is parsed as UTC and toISOString writes UTC, so adding whole days isn't
  // upset by a change of the clocks.
  const dayIn = (days: number) =>
    new Date(Date.parse(today) + days * dayMs).toISOString().slice(0, 10)
  // weekday counts from 0 for Monday: on a Wednesday (2) the range runs from 5 to 11 days ahead,
  // on a Sunday (6) from 1 to 7.
  return { from: dayIn(7 - weekday), to: dayIn(13 - weekday) }
}

export async function weekAhead(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Promise<Answer> {
  const coming = weekAfter(records)
  // Clears any past range and replaces coming, whatever the question had set.
  const asked = { ...scope, category: 'progress' as const, coming, past: undefined }
  // A new Set, so that the caller's scope keeps its own topics.
  const said = new Set([...scope.said, 'lineup' as const])
  const riding = await lineup(records, formatter, {
    ...asked,
    said,
    comingName: dateRangeText(coming, formatter),
  })
  // With a grant on the owner, the lineup goes back as it is, without the line on training.
  if (records.owner.grant) return riding
  const training = formatter.say(texts.training, { day: formatter.day(coming.from) })
  // A question about training gets that line in the head; otherwise it joins the facts, which
  // lineup may have left out.
  return scope.category === 'training'
    ? { ...riding, head: `${riding.head} ${training}`, isOfAll: true }
    : { ...riding, facts: [...(riding.facts ?? []), training], isOfAll: true }
}
