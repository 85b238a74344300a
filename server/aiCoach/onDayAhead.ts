/** "What's on for Friday?": a track day or a race of that day comes before the training plan. */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { isOnDays } from './answers/eventAsked'
import { lineup } from './answers/lineup'
import { dayPlan } from './answers/practiceAnswers'
import { racesAhead } from './answers/teamRacesAhead'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { namesOnly } from './questions/namesOnly'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { beside, monthNames, type Topic, weekdayNames } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/**
 * Matched against plain text, hence "bede" and "jade" without accents. The lookahead at the end of
 * the first pattern lets a day stand in for "on" or "planned": "what have i got friday" matches
 * because "friday" fits \w+day.
 */
const whatIsOn = anyOf([
  '^(so |and |hey |ok )?(what ?s|what is|whats|anything|what have i got|what do i have|what am i doing) (\\w+ )?(on|planned|happening|up|coming up|(?=next|this|\\w+day))',
  'where (am i|will i be|do i ride|am i riding|do i have to be)|wo (bin|fahr|fahre) ich|gdzie (jestem|jade|jezdze|bede)|donde (estoy|ruedo|voy|estare)',
  'was (steht|ist|liegt|hab ich|habe ich) (\\w+ ){0,4}(an|los|vor|geplant)$',
  '^(a |i )?co (mam|jest|sie dzieje|robie|w planie)\\b',
  '^(y )?que (tengo|hay|toca)\\b',
])
/** "What do I have to pack for Friday?" and "how will the weather be?" ask for more. */
const onlyDay: Topic[] = [
  ...monthNames,
  ...weekdayNames,
  ...beside('tomorrow dayAfterTomorrow day dayAlone season event lineup plan next own where ride'),
]

/**
 * Gives undefined at the first condition that fails, from the cheap test of the wording to the
 * search for events and races, so a day with neither gets no reply here.
 */
export function onDayAhead(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  if (asked.category !== 'progress' || !records.sees('events') || !whatIsOn.test(plain(asked.text)))
    return undefined
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  const { coming, said } = scope
  // The question must mean one day, and a later one than today: a weekend has a different from and
  // to, and today itself fails the last test.
  if (!coming || coming.from !== coming.to || coming.from <= records.today) return undefined
  if (!namesOnly(said, onlyDay)) return undefined
  // An event on that day is enough, and so is a race ahead; racesAhead is asked when no event is
  // found.
  const isTaken =
    records.comingEvents().some((event) => isOnDays(event, coming)) ||
    racesAhead(records, { coming }).length > 0
  if (!isTaken) return undefined
  const answer = async () => {
    const riding = await lineup(records, formatter, scope)
    // a year beside the date would stand for all of it
    const ofDay = { ...scope, said: new Set([...said].filter((topic) => topic !== 'season')) }
    const training = await dayPlan(records, formatter, { ...asked, text: '', scope: ofDay })
    return { ...riding, facts: [...(riding.facts ?? []), training.head] }
  }
  // The reply carries the function itself, so lineup and dayPlan run when the answer is called
  // for. The lineup keeps the head, and the training of that day is added as its last fact.
  return { kind: 'figure', answer }
}
