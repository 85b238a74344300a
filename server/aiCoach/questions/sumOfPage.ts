/** On the page of an event, "how many laps did I do there in total?" adds up its own days, and not all at its track. */

import { plain } from '../../lib/plainText'
import type { CoachQuestion } from '../answers/answerParts'
import type { RiderRecords } from '../riderRecords'
import { anyOf } from './askingHow'
import { ofMoney } from './ofMoney'
import { isOver } from './scope'
import { topicsIn } from './topics'

const inAll = /(?<!\p{L})(?:in total|all in all|altogether|overall|insgesamt|en total)(?!\p{L})/giu

const thisOne = anyOf([
  'there|here|this (one|event|time|weekend)',
  'da|dort|hier|dabei|diesmal',
  'tam|tu|tutaj|wtedy',
  'alli|ahi|aqui|alla',
])
/** "So far" is said of all times, too; the vocabulary knows these words for it. */
const soFar: [RegExp, string][] = [
  [/(?<!\p{L})(?:so far|up to now|until now|to date)(?!\p{L})/iu, 'ever'],
  [/(?<!\p{L})(?:bisher|bislang|bis jetzt)(?!\p{L})/iu, 'jemals'],
  [/(?<!\p{L})(?:dot[aą]d|dotychczas|do tej pory)(?!\p{L})/iu, 'kiedykolwiek'],
  [/(?<!\p{L})(?:hasta ahora|hasta hoy)(?!\p{L})/iu, 'jamás'],
]

/** Whoever says one of these means all his days there. */
const ever = anyOf([
  'ever|so far|always|up to now|until now|to date|yet|all time|all my|times',
  'je|jemals|bisher|bislang|immer|schon mal|bis jetzt|uberhaupt|jahre\\w*|aller zeiten|oft',
  'kiedykolwiek|dotad|dotychczas|do tej pory|zawsze|w zyciu|w ogole|razy',
  'alguna vez|nunca|siempre|hasta ahora|hasta hoy|jamas|veces',
])

/** The message without such a sum, which would otherwise stand for all times. */
export function withoutSumOfPage(
  records: RiderRecords,
  { category, id }: Pick<CoachQuestion, 'category' | 'id'>,
  text: string,
) {
  const said = plain(text)
  if (category !== 'event' || !thisOne.test(said)) return text
  if (!ever.test(said)) {
    // the sum of what was paid is more than the entry
    const topics = topicsIn(text)
    if (ofMoney.some((topic) => topics.has(topic))) return text
  }
  if (!ever.test(said)) return text.replace(inAll, '').replace(/ {2,}/g, ' ').trim()
  // while an event goes on, "so far" is said of it
  return isOver(records.event(id), records.today)
    ? soFar.reduce((told, [words, always]) => told.replace(words, always), text)
    : text
}
