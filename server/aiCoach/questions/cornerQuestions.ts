/** Understands how riders name a corner in a question: "brake for nine", "and 14?" or by its own name. */

import type { CornerNote } from '@/contract/tracks'
import { plain } from '../../lib/plainText'
import {
  cornerNumber,
  cornersIn,
  lastCorner,
  saysLast,
  withoutWatching,
} from '../answers/sessionFigures'
import { spellLaps } from './lapFigures'
import { ofMoney } from './ofMoney'
import { type Nuance, nuancesIn, partsOf, read, type Topic, topicsIn } from './topics'

const ofCorner: Nuance[] = ['cornerEntry', 'apex', 'cornerExit', 'gear']

/** Only with one of these topics does "for nine" mean a corner. */
const ofCorners: Topic[] = ['corner', 'braking', 'note', 'lose']

const beforeCorners = new Set(
  'for about into on of in at the die der zur aus an fur la en por w z ze na do o przed'.split(' '),
)
/** A German "Turn" is a session, unless a number follows. */
const germanTurn =
  /(?<!\p{L})((?:welche|jede|letzte|erste|zweite|dritte|beste)[rnm]?|de[rnm]|im|beim|mein) turns?(?!\p{L}| \d)/giu
const isOfCorners = (text: string) => {
  const said = topicsIn(text.replace(germanTurn, '$1 session'))
  const nuances = nuancesIn(text)
  const ways: Nuance[] = ['apex', 'cornerEntry', 'cornerExit']
  return ofCorners.some((topic) => said.has(topic)) || ways.some((nuance) => nuances.has(nuance))
}
const gear = /^(gears?|gang|gange|bieg\w*|marchas?)$/

/** "Brake for nine", "braking point nine", but not "gear two". */
const namesCorner = (before: string) =>
  beforeCorners.has(before) || (isOfCorners(before) && !gear.test(before))

/** "How much did I lose to the first?" may be said of a race. */
const firstRider = /^(first|pierwsz(ego|ej))$/i
/** "What do I work on first here?" */
const firstOfAll = /^first$/i

/** A word, with the one before it and the one after it. */
const neighbours =
  /(?<=(?<!\p{L})(\p{L}+)\s)(\d{1,2}|\p{L}{3,})(?:\sone\b)?(?![\p{L}\d]|[.,:]\d)(?=[.\s]*(\p{L}*|\d))/giu

/** "For the first time", "in the first place" */
const occasion = /^(time|place|mal|raz|kolejno[sś]ci|vez|lugar|instancia)$/i

/** "Nine laps", "9 june" and "2 5 bar" are no corners, "14 early or late" is one. */
function isCounted(next: string) {
  if (occasion.test(next)) return true
  const topics = [...topicsIn(next)].filter((topic) => topic !== 'note' && topic !== 'dayPart')
  return /^\d/.test(next) || partsOf(topics).some((part) => part === 'thing' || part === 'time')
}

/** "I go out in 5", "in 5 raus" and "salgo en 5" tell minutes, but "how do I get out in 5?" asks for a corner. */
const minutesLeft = new RegExp(
  [
    String.raw`(?<=(?:^|[,.;!?]\s*|\b(?:i|we) (?:go|head|am|are) |\b(?:i['’]?m|we['’]?re) (?:going |heading |back )?)(?:back )?(?:out|on|up|off|leaving) (?:again )?in )\d{1,2}\b`,
    String.raw`(?<=\bin )\d{1,2}(?= (?:i['’]?m|we['’]?re|i go|we go) (?:back )?(?:out|on|up|off)\b(?! wide))`,
    String.raw`(?<=(?<!\bkomm\p{L}* (?:\S+ ){0,2})\bin )\d{1,2}(?= (?:(?:muss|geh|fahr|darf|bin)\p{L}* ich )?(?:wieder )?(?:raus|dran|los)(?!\p{L}))`,
    String.raw`(?<=(?<!(?:c[oó]mo|d[oó]nde|qu[eé]|velocidad|marcha) )\b(?:salgo|salimos|me toca)(?: a pista| otra vez)? en )\d{1,2}\b`,
    String.raw`(?<=\ben )\d{1,2}(?= (?:salgo|salimos|me toca)(?: a pista)?\s*(?:$|[,.;!?]))`,
  ].join('|'),
  'giu',
)

/** Writes the corners' own names as numbers. */
const withoutNames = (text: string, notes: CornerNote[]) =>
  notes.reduce((said, { cornerName, cornerNumber: number }) => {
    const name = ` ${plain(cornerName ?? '')} `
    const words = ` ${plain(said)} `
    return name.trim() && words.includes(name) ? words.replace(name, ` T${number} `).trim() : said
  }, text)

/** "In which corner am I in second?" names a gear. */
export const gearAsked =
  /\b(?:which|what|welche[rn]?|ktor\w+|jaki\w+|que|q|cual) (?:corners?|turns?|bends?|kurven?|zakre\w+|curvas?)\b.* (?:in|im|en|na|w) (1st|first|second|2nd|third|3rd|fourth|4th|fifth|5th|sixth|6th|ersten|zweiten|dritten|vierten|funften|sechsten|jedynce|dwojce|trojce|czworce|piatce|szostce|primera|segunda|tercera|cuarta|quinta|sexta)(?: gear| gang| marcha)?$/

const nicknames =
  /(?<=(?<!\p{L})(?:die|der|da|de|zur) )(eins|zwei|drei|vier|f[uü]nf|sechs|sieben|acht|neun)er(?!\p{L})/giu
/** "Where do I brake for the Einser?" */
const withoutNicknames = (text: string) =>
  text.replace(nicknames, (_, number: string) => `T${cornerNumber(number)}`)

/** Writes the corners that a question names as "T9", which the vocabulary knows. */
export function spellCorners(text: string, notes: CornerNote[]) {
  const whole = withoutNames(withoutWatching(text.replace(minutesLeft, '')), notes)
  const named = isOfCorners(whole) ? withoutNicknames(whole) : whole
  if (gearAsked.test(plain(named))) return named
  // "lost between lap 5 and 8" names two laps
  if (!isOfCorners(named) || spellLaps(text).includes('xlapnumber')) return named
  const said = topicsIn(named)
  const isBraking = said.has('braking')
  const articles = said.has('lap') ? ['the', 'la'] : ['the'] // "más lenta que la primera" is about laps
  return named.replace(neighbours, (all, before: string, word: string, next: string) => {
    const number = cornerNumber(word)
    const isLast = saysLast(word)
    if ((!number && !isLast) || isCounted(next) || !namesCorner(plain(before))) return all
    // "the last" may be a session, but nobody brakes for that; "work on first" names no corner
    const isOrder =
      isLast ||
      articles.includes(plain(before)) ||
      firstOfAll.test(word) ||
      (firstRider.test(word) && !next)
    if (!isBraking && isOrder) return all
    return isLast ? 'last corner' : `T${number}`
  })
}

/** What may stand beside the corner in "and what about turn 14?". */
const besideCorners = new Set(
  'and n what about how the for in into at on turn corner bend then also too pls please a i u und was ist mit fur die der den zur an bei auch noch kurve ok y e que hay de del en el la las para curva tambien co z ze w we na do o przed dla ten ta tym tej zakret zakrecie zakretem'.split(
    ' ',
  ),
)

/** The corners of a message that says nothing else. */
function onlyCorners(text: string) {
  const corners = plain(text)
    .split(' ')
    .map((word, at, words) => {
      const last = words[at - 1] ?? ''
      if (word === 'one' && (saysLast(last) || cornerNumber(last))) return undefined // "the last one"
      if (saysLast(word)) return lastCorner
      const number = cornerNumber(word.replace(/^t(?=\d)|(?<=\d)(st|nd|rd|th|a)$/g, ''))
      return number ?? (besideCorners.has(word) ? undefined : NaN)
    })
    .filter((number) => number !== undefined)
  return corners.some(Number.isNaN) ? [] : corners
}

const longestRest = 8

/** What was said of corners before: by the rider, and in the first line of the last answer. */
export type CornersBefore = { before: string[]; lastAnswer: string; notes: CornerNote[] }

/** The corner that a conversation has come to. */
function cornerBefore({ before, lastAnswer, notes }: CornersBefore) {
  const cornersOf = (said: string) => {
    const spelled = spellCorners(said, notes)
    return [...cornersIn(spelled), ...onlyCorners(spelled)]
  }
  const told = /\bT(\d{1,2})\b/.exec(lastAnswer.split('\n')[0]!)
  return (
    cornersOf(before.at(-1) ?? '').at(-1) ??
    (told ? Number(told[1]) : before.flatMap(cornersOf).at(-1))
  )
}

const isNext = (word: string) => topicsIn(word).has('nextOne')

/** "In the next corner", but not "next time in this corner". */
const saysNextCorner = (text: string) =>
  read(text).some(
    ({ topics }, at, words) =>
      topics.includes('nextOne') && words[at + 1]?.topics.includes('corner'),
  ) ||
  (topicsIn(text).has('corner') && nuancesIn(text).has('oneAfter'))

/** "What have I noted about that corner?" */
const thatCorner =
  /\b(that (corner|turn|bend)|(diese|dieser|jene|jener) kurve|(ten|tym|tego|tamten|tamtym) zakre\w+|es[ae] curva)\b/

/** "And do I lose time there?", but not "where do I lose time there?" */
function losesThere(text: string) {
  const said = topicsIn(text)
  const isOpen = said.has('where') || said.has('which')
  return said.has('lose') && !isOpen && /\b(there|da|dort|tam|alli|ahi)\b/.test(plain(text))
}

/** "What did the entry cost?" is about an event, and no corner. */
const isOfFee = (text: string) => ofMoney.some((topic) => topicsIn(text).has(topic))

/** "And the exit?" after a question about turn 9 asks for that of turn 9, "in the next corner" for turn 10. */
export function withCornerBefore(text: string, said: CornersBefore) {
  const nuances = nuancesIn(text)
  const asksOfCorner =
    topicsIn(text).has('braking') || ofCorner.some((nuance) => nuances.has(nuance))
  const isThat = thatCorner.test(plain(text)) || losesThere(text)
  const isRest = isThat || (asksOfCorner && plain(text).split(' ').length <= longestRest)
  const isStep = saysNextCorner(text)
  if (cornersIn(text).length || !(isRest || isStep) || isOfFee(text)) return text
  const corner = cornerBefore(said)
  if (corner === undefined) return text
  return isStep ? `${text} T${corner + 1}` : corner ? `${text} T${corner}` : text
}

/** "And the next one?" */
function nextCorner(text: string, said: CornersBefore) {
  const words = plain(text).split(' ')
  const isStep =
    words.some(isNext) &&
    words.every((word) => isNext(word) || word === 'one' || besideCorners.has(word))
  const corner = isStep ? cornerBefore(said) : undefined
  return corner === undefined ? [] : [corner + 1]
}

/** "And 14?" after a question about turn 9 asks the same of turn 14. */
export function sameOfCorner(text: string, said: CornersBefore) {
  const { before, notes } = said
  const named = onlyCorners(spellCorners(text, notes))
  const corners = named.length ? named : nextCorner(text, said)
  if (!corners.length) return undefined
  const isOnlyCorner = (one: string) =>
    onlyCorners(spellCorners(one, notes)).length > 0 || nextCorner(one, said).length > 0
  const at = before.findLastIndex((one) => !isOnlyCorner(one))
  const earlier = before.slice(0, Math.max(at, 0))
  const subject = withCornerBefore(spellCorners(before[at] ?? '', notes), {
    ...said,
    before: earlier,
  })
  // "and in the last one?" after "in which corner do I lose most?"
  const isOfCorner =
    cornersIn(subject).length > 0 || (topicsIn(subject).has('corner') && !isOfFee(subject))
  return isOfCorner ? { text: subject, corners, before: earlier } : undefined
}
