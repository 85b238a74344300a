/** "Where am I quickest?", "and how often was I there?": the second question means the track of the answer. */

import type { ModelMessage } from '../../lib/textModel'
import { extractNames, type Names } from './namedRecords'

/** But not "is there a spare?", nor "did I get there?", which may be a goal. */
const there =
  /(?<![\p{L}])(?:(?<!\b(?:is|are|was|were|will|has|have|(?:did|have) i (?:\p{L}+ )?(?:get|got|gotten|make it|made it)) )there(?!['’]|\s(?:is|are|was|were|s|a|an|any|no)\b)|dort|(?<=\b(?:ich|i) )da(?=\s*(?:$|[?!.,]))|tam|all[ií]|all[aá])(?![\p{L}])/iu

export const saysThere = (text: string) => there.test(text)

/** The track that the first line of an answer names, if it is only one. */
function placeIn(known: Names, answer: string) {
  const { named, otherPlaces } = extractNames(known, answer.split('\n')[0]!)
  return otherPlaces.length ? undefined : named.place
}

/** A message that names the track which the answer before it told, instead of saying "there". */
export function withPlaceTold(known: Names, text: string, answer: string) {
  if (!saysThere(text) || extractNames(known, text).named.place) return text
  const place = placeIn(known, answer)
  return place ? text.replace(there, place.name) : text
}

/** The same for all that the rider said in a conversation, each with what was answered. */
export const saidWithPlaces = (known: Names, messages: ModelMessage[]) =>
  messages.flatMap(({ role, content }, at) => {
    if (role !== 'user') return []
    const next = messages[at + 1]
    return {
      text: withPlaceTold(known, content, messages[at - 1]?.content ?? ''),
      answer: next?.role === 'assistant' ? next.content : '',
    }
  })
