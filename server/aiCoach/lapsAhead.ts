/** "How many laps will I do there?", on the page of an event to come, is told by the rider's usual days. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { dayOf } from './answers/eventAsked'
import { daysOfEvent, kmAtEvent, lapsAtEvent } from './answers/eventFigures'
import { eventText } from './answers/recordNames'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import type { RiderRecords } from './riderRecords'

/**
 * Answers a lap forecast for a coming event in the rider's language, or returns undefined when the
 * question is not its own. The wording is checked first, then the event is read from the page's
 * id, and the laps, distance and days are worked out from the records for that same event. A
 * forecast needs visible sessions, a lap figure above zero and a start day still to come.
 */
const expected: Texts = {
  en: '{event}: about {laps:lap} ({distance}) in {days:day}, if you ride as much as on your days there so far.',
  pl: '{event}: około {laps:lap} ({distance}) przez cały wyjazd ({days:day}), jeśli pojedziesz tyle, co dotąd na tym torze.',
  de: '{event}: etwa {laps:lap} ({distance}) an {days:day}, wenn du so viel fährst wie bisher an deinen Tagen dort.',
  es: '{event}: unas {laps:lap} ({distance}) en {days:day}, si ruedas tanto como en tus días allí hasta ahora.',
}

const willRide = anyOf([
  'how (many|much) (laps|km|kilomet\\w+|miles) (\\w+ )?(will|ll|can|could|should|am i going to|do i expect|to expect)( \\w+){0,8}',
  'wie ?viele? (runden|km|kilometer) (werd\\w*|schaff\\w*|fahr|fahre|kann|komm\\w*)( \\w+){0,8}',
  'ile (okrazen|kolek|km|kilometrow) (zrobie|przejade|wyjdzie|bedzie|nakrece|pojade|wykrece)( \\w+){0,8}',
  'cuant[oa]s (vueltas|kms?|kilometros) (hare|voy a|dare|rodare|haria|podre|saldran)( \\w+){0,8}',
])
/** Of a time or a tire, a goal or a single session, it is another question. */
const otherwise =
  /\d|\b(tires?|tyres?|reifen|opon\w*|neumaticos|gomas|oil|ol|olej\w*|aceite|session|tanda|sesj\w*|left|noch|jeszcze|quedan)\b/

export function lapsAhead(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
): Answer | undefined {
  const said = plain(text)
  if (category !== 'event' || !willRide.test(said) || otherwise.test(said)) return undefined
  const event = records.event(id)
  // Without the right to see sessions the figure becomes 0, which ends in undefined below just
  // like a rider with no laps to go by.
  const laps = records.sees('sessions') ? lapsAtEvent(records, event) : 0
  // The comparison is strict, so an event that starts today no longer counts as ahead.
  const isAhead = dayOf(event.startDate) > records.today
  return isAhead && laps > 0
    ? {
        head: formatter.say(expected, {
          event: eventText(event, formatter),
          laps,
          distance: formatter.distance(kmAtEvent(records, event)),
          days: daysOfEvent(event),
        }),
        isOfAll: true,
      }
    : undefined
}
