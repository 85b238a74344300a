/** "How many days until Poznań?": the next date at that track, an event of the rider's own or a race for his team. */

import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import { isOver, type Scope } from '../questions/scope'
import { beside } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { figureTexts } from './figureTexts'
import { isOnNow, occasionsOf, occasionText } from './occasions'

const ofCalendar = beside(
  'count day left next nextOne track event here week time howMuch when lineup own ride long far',
)
const inDays = anyOf([
  'days?|weeks?|sleeps',
  'tage?n?|wochen?',
  'dni|tygodni\\w*',
  'dias?|semanas?',
])
/** The words before the name of the track: "how much is missing to match my time at Brno?" counts no days. */
const until =
  /\b(until|till?|to|for|bis|do|para|hasta)( (i m|we re|i|we|the|my|our|next|back|go|ride|event|trip|track ?day|at|in|nach|zum|zur|dem|der|ich|wir|es|wieder|nachste\w*|w|na|wyjazdu|jazdy|toru|el|la|mi|ir|a|en|proxim\w+|rodada))*( is| ist| sind| geht)?$/
const mostLater = 3

export function untilThere(
  records: RiderRecords,
  formatter: Formatter,
  { scope, text, beforePlace }: { scope: Scope; text: string; beforePlace: string },
): Answer | undefined {
  const { places, category, id, said, isInWeeks, nuances } = scope
  const [place, ...others] = places
  if (!place || others.length || !until.test(beforePlace)) return undefined
  if (nuances.has('teamRace') || !namesOnly(said, ofCalendar)) return undefined
  // on the page of an event to come, that one is meant
  const shown = category === 'event' ? records.event(id) : undefined
  if (shown && shown.trackId === place.id && !isOver(shown, records.today)) return undefined
  const there = occasionsOf(records, formatter, place).filter(({ event, race }) => event ?? race)
  const now = there.filter(isOnNow(records))
  // whoever is there already may ask how long it is until he goes out
  if (now.length && !inDays.test(text)) return undefined
  const textOf = (one: (typeof there)[number]) => occasionText(one, records, formatter, isInWeeks)
  const ahead = there.filter(({ from }) => from > records.today)
  const first = ahead.filter(({ from }) => from === ahead[0]?.from)
  if (!ahead.length)
    return now.length
      ? { head: now.map(textOf).join(' '), isOfAll: true }
      : {
          head: formatter.say(figureTexts.noVisit, { where: place.name }),
          next: formatter.say(figureTexts.planVisit),
        }
  return {
    head: first.map(textOf).join(' '),
    facts: [
      ...now.filter(({ event }) => event),
      ...ahead.slice(first.length, first.length + mostLater),
    ].map(textOf),
    isOfAll: true,
  }
}
