/** Leaves out who passed or beat the rider, when he asks for his own riding: "he killed me in the last corner, what was my last lap?" */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { clausesOf, startsAsking } from './parsedQuestion'

const beaten = anyOf([
  '(killed|smoked|beat|destroyed|passed|overtook|schooled|thrashed|hammered) me',
  'hat mich (\\w+ ){0,4}(gekillt|uberholt|versagt|verblasen|abgezogen|kassiert|geschlagen)',
  '(mnie (\\w+ ){0,4}(wyprzedzil|objechal|zniszczyl|pokonal)|(wyprzedzil|objechal|zniszczyl|pokonal) mnie)',
  'me (ha dado|dio|metio|ha metido) una paliza|me (adelanto|ha adelantado|ha ganado|gano|machaco)',
])
/** What refers to the other rider, or to the place. */
const refersBack = anyOf([
  'he|him|his|she|her|they|them|there|that',
  'er|ihn|ihm|sein\\w*|sie|ihr\\w*|da|dort|das|dabei',
  'on|jego|go|jemu|mu|nim|niego|ona|jej|nia|tam|to|tym',
  'el que|suy[oa]s?|ellos|ella|alli|ahi|eso|que el|a el',
])
const corner = anyOf([
  'corners?|turn|bend|hairpin|chicane|t ?\\d+',
  'kurve|ecke|kehre|schikane',
  'zakre\\w+|winkl\\w+|luku|szykan\\w+',
  'curva|horquilla|chicane',
])
const lap = anyOf(['laps?', 'runden?', 'okrazeni\\w*|kolk\\w*', 'vueltas?'])

/** "He passed me in T5, what should I do differently?" is about that corner, and only a lap is about more. */
const isOfCorner = (told: string, asked: string) => corner.test(told) && !lap.test(asked)

/** These sound like "who". */
const somebody = /^(someone|somebody|jemand|ktos|alguien)\b/
const onlyTells = (clause: string) => somebody.test(plain(clause)) || !startsAsking(clause)

export function withoutBeatenBy(text: string) {
  const [told = '', asked = '', ...more] = clausesOf(text).filter((clause) => plain(clause))
  const isBeside = !more.length && onlyTells(told) && startsAsking(asked)
  const [past, now] = [plain(told), plain(asked)]
  return isBeside && beaten.test(past) && !refersBack.test(now) && !isOfCorner(past, now)
    ? asked
    : text
}
