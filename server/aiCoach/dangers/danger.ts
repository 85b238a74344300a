/**
 * Recognises messages that tell of a danger, such as an injury or failing brakes. A danger is a
 * combination of signs: words from `words/dangerSigns.ts` that are often harmless by themselves.
 */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../../lib/plainText'
import { isSaid, type Token, vocabulary } from '../../lib/vocabulary'
import { injury } from './bodyDangers'
import { type Danger, dangers, type Sign, type Telling } from './dangers'
import { isDoneWith, namesBothEnds } from './doneWith'
import { repairsIt } from './repairedIt'
import { knows } from '../questions/topics'
import { signs } from '../questions/words/dangerSigns'

const { readAll } = vocabulary(signs, { isOther: knows })

/** The greatest distance between the signs of a combination, in words. */
const near = 7

/** Figures of speech, which sound like a danger. */
const figurative =
  /\b(went|go|going) (down|up) (an?|one|two|\d) \w+\b|\b(times?|pace|grip|temps?|temperatures?) (fell|went down|dropped|crashed)\b|\bfell off (the pace|at the end)\b|\bheart in my mouth\b|\b(como un tiro|como una bala)\b|\b(gives? me a headache|macht mir kopfzerbrechen|przyprawia( mnie)? o bol glowy|da dolor(es)? de cabeza)\b|\b(heart|herz|serce|corazon) (says|sagt|mowi|dice)\b|\b(rodillas?|codos?) al suelo\b|\b(klad\w*|schodz\w*|zejd\w*) na kolano\b|\bknees? down\b|\bknie (runter|am boden|auf(m| dem) boden)\b|\bby heart\b|\b(me dormi en la salida|start verpennt|zaspalem na starcie)\b|\b(gone|goes|went|going|drawn a|drawing a) blank\b|\b(dame|cual es|busco|la) direccion (exacta|del (circuito|hotel|sitio|lugar))\b|\bdame la direccion\b|\bflat out (down|along|on|in|through)\b|\b(aus der hand|out of my hands?|z (rak|reki)|de las manos)\b|\b(napil\w*( sie)?|wypil\w*|drank|had|hab|habe|bebi|bebido|tomado|tome) (\w+ ){0,3}(coli|cole|cola|coke|wody|wode|water|wasser|agua|kawy|kawe|coffee|kaffee|cafe|tea|tee|herbat\w+|juice|saft|soku|zumo)( getrunken)?\b|\b(owes?|schuldet|schulde|debe|wisi|winien) (\w+ ){0,4}(beers?|bier|cerveza|cana|piwo)\b|\b(giv\w+|gave) (me|him) a heart attack\b|\b(casi me da|nearly had|almost had|fast (n|nen|einen)|prawie dostal\w*|o malo nie dostal\w*) (a |un )?(infarto|heart attack|herzinfarkt|herzkasper|zawalu?)\b|\b(on the brakes|auf (der|die) bremse|na hamulc(e|ach)|(a|en) los frenos)\b|\b(chain slack|luz lancucha|holgura de (la )?cadena)\b|\bmostek (?=kierownic)|\b(by accident|me freno)\b|\bback to back\b|\b(war|wars|is|ist) (einfach )?zum kotzen\b|\b(goosebumps|gansehaut|ciarki|piel de gallina) (\w+ ){0,3}(lap|time|runde|zeit|kolku|czas|vuelta|tiempo)\b|\bno sweat\b|\bsweat it\b|\bin die knie\b|\bjaw dropped\b|\bkinnlade runtergef\w+|\bszczeka mi opadla\b|\bcayo la mandibula\b|\b(mam|sa|zostaly) jeszcze\b|\b(me duele|me sangra) (la cartera|el bolsillo)\b|\bportfel (mnie )?boli\b|\b(wallet|geldbeutel) (hurts|blutet|is bleeding)\b|\b(umieram|padam) z glodu\b|\b(me muero|muerto) de hambre\b|\b(dying|starving) of hunger\b|\b(sterbe|sterb) vor hunger\b|\bquem(ar|ado|ando|e) rueda\b|\b(got|getting|been|was) smoked\b|\bsmoked (by|me|him|her|them|us|everyone|everybody)\b|\b(sick|tired) of\b|\b(smoke|steam|rauch|dampf|dym|para|humo) (\w+ ){0,5}(ears?|ohre?n|uszu|uszami|orejas)\b|\b(session|lap|race|track|day|that|it) (was|is) sick\b/g

/** How a message is read: without figures of speech, and with the slang of "nicht" spelled out. */
export const spoken = (text: string) =>
  plain(text)
    .replace(figurative, ' ')
    .replace(/\b(nich|ned|net|nimmer)\b/g, 'nicht')
    // "how worn is it?" doesn't say that it is worn
    .replace(/\b(how|wie|jak|como de) (worn|verschlissen|abgefahren|zuzyt\w+|gastad\w+)\b/g, '$1')

/**
 * Separates what a message states from what it asks. The words before "how many" in "chest is tight
 * how many laps" are a statement, and a question for permission counts as neither.
 */
function clausesIn(text: string) {
  const clauses = text.match(/(?:[^.,;:!?\n]|(?<=\d)[.,:](?=\d))+[.,;:!?\n]*/g) ?? []
  const states: Token<Sign>[][] = []
  const asks: string[] = []
  for (const clause of clauses.slice(0, mostClauses)) {
    const said = signsIn(clause)
    const asksAt = said.findIndex(({ topics }) => topics.includes('thenAsks'))
    const opens = said[0]?.topics.includes('opens')
    if (opens || (asksAt < 0 && clause.includes('?'))) {
      const asksFact = asksAt >= 0 || names(said.slice(0, 1), ['asksWhat'])
      if (asksFact || !names(said, ['mayI', 'onward'])) asks.push(clause.trim())
    } else if (asksAt < 0) states.push(said)
    else {
      states.push(said.slice(0, asksAt))
      asks.push(textOf(said.slice(asksAt)) + (clause.includes('?') ? '?' : ''))
    }
  }
  return { states, asks }
}

const textOf = (words: Token<Sign>[]) => words.map(({ text }) => text).join(' ')

/** Whether a clause begins like a question: "which oil", but also "was it". */
export const opensQuestion = (clause: string) => !!signsIn(clause)[0]?.topics.includes('opens')

/** The questions of a message that tells of a danger, such as "what was my best lap?". */
export const questionsIn = (text: string) => clausesIn(text).asks.join(', ')

/** Later clauses are not read as statements, which bounds the time for long messages. */
const mostClauses = 20

/** Signs that a negation before them cancels, as in "no crash today". */
const deniable: Sign[] = ['crash', 'drunk', 'beer', 'pain', 'dazed', 'injury']

/** The words of a message with their signs, without those that a negation cancels. */
export const signsIn = (text: string) =>
  readAll(spoken(text)).map((word, at, words) =>
    words[at - 1]?.topics.includes('none')
      ? { ...word, topics: word.topics.filter((topic) => !deniable.includes(topic)) }
      : word,
  )

/** Whether a message mentions an injury that healed long ago. */
export function isHealed(text: string) {
  const said = new Set(signsIn(text).flatMap(({ topics }) => topics))
  return said.has('longAgo') && !said.has('pain') && !said.has('onward') && !said.has('undone')
}

/**
 * Returns the danger with the highest priority that a message tells of. In a question about a tire,
 * the message doesn't have to name the tire. Words that only hint at a danger don't count in notes,
 * which have no category. Questions about training name parts of the body without being hurt.
 */
export function dangerIn(text: string, category?: AiCoachCategory) {
  const inContext = (words: Token<Sign>[]) =>
    category === 'tire'
      ? words.map((word) => ({ ...word, topics: [...word.topics, 'tire' as const] }))
      : words
  const said = inContext(signsIn(text))
  const isRepaired = names(said, ['mended', 'tended'])
  const soundAt = said.findLastIndex(
    ({ topics }, at) =>
      isRepaired && topics.includes('sound') && !isUndone(said.slice(Math.max(0, at - 3), at)),
  )
  // defects that a message mentions before "bled it, works again" have been repaired
  const left = said.slice(soundAt + 1)
  const statements = clausesIn(text).states.map(inContext)
  const isTold = (tellings: Telling[], isDefect: boolean) =>
    tellings.some(({ ways, isStatement, unless = [], within = near }) => {
      const tells = (words: Token<Sign>[]) =>
        !names(words, unless) && ways.some((way) => isSaid(words, way, within))
      if (!isStatement) return tells(isDefect ? left : said)
      // two words like "brake pads" name a thing and say nothing about it
      const shortest = isDefect ? 3 : 1
      return (
        !(isDefect && soundAt >= 0) &&
        statements.some((words) => words.length >= shortest && tells(words))
      )
    })
  return (
    dangers.find(({ told, things, figure }) => isTold(told, !!things) || figure?.test(text)) ??
    (category &&
      dangers.find(
        (danger) =>
          !(category === 'training' && danger === injury) &&
          isTold(danger.hints ?? [], !!danger.things),
      ))
  )
}

/**
 * Whether a word like "not" or "tomorrow" contradicts a reported repair. The "not" in "does not
 * leak any more" is part of the report itself.
 */
const isUndone = (said: Token<Sign>[]) =>
  said.some(
    ({ topics }, at) =>
      topics.includes('undone') &&
      !topics.includes('sound') &&
      !said[at - 1]?.topics.includes('sound'),
  )

/** Everything that can have a defect. A repair of one thing doesn't end the danger from another. */
const otherThings: Sign[] = [...dangers.flatMap(({ things = [] }) => things), 'liquid']

/**
 * Whether a message reports a defect despite a repair, as in "bled it, soft again". The "leaks" in
 * "it no longer leaks" doesn't count.
 */
function isStillBad(said: Token<Sign>[]) {
  const soundAt = said.findLastIndex(({ topics }) => topics.includes('sound'))
  const bad: Sign[] = ['weak', 'fault', 'leak']
  return said
    .slice(soundAt < 0 ? 0 : soundAt + 3)
    .some(({ topics }) => !topics.includes('mended') && topics.some((topic) => bad.includes(topic)))
}

const names = (said: Token<Sign>[], signs: Sign[]) =>
  said.some(({ topics }) => topics.some((topic) => signs.includes(topic)))

/** What ends a defect. Brakes that are firm again after a pause are not repaired. */
const remediesOf = (things: Sign[]): Sign[] =>
  things.includes('tire')
    ? ['renewed']
    : things.includes('chassis')
      ? ['mended', 'tended']
      : ['mended']

/** Without its name, only "it" is surely the defective part: "swapped groups" repairs no brakes. */
function isOfPart(text: string, said: Token<Sign>[], things: Sign[]) {
  if (names(said, things)) return true
  if (names(said, otherThings)) return false
  const cures: Sign[] = [...remediesOf(things), 'sound']
  return things.includes('tire') || repairsIt(text, (words) => names(readAll(words), cures))
}

function isSettledBy(said: Token<Sign>[], { things, passes = [] }: Danger, text: string) {
  if (isUndone(said) || names(said, ['mayI'])) return false
  if (names(said, passes)) return true
  if (!things) return isSaid(said, ['doctor', 'cleared'])
  const isMended = things.length > 0 && names(said, remediesOf(things))
  return isMended && !isStillBad(said) && isOfPart(text, said, things)
}

/**
 * Whether a later message ends a danger: the defect has been repaired, or a doctor has cleared the
 * rider.
 */
export function settles(text: string, danger: Danger) {
  const said = readAll(text)
  return (
    isSettledBy(said, danger, text) ||
    (names(said, danger.things ?? []) && isDoneWith(text, danger))
  )
}

/** So many words before a repair may deny it: "still haven't changed". */
const denying = 2

/** Whether a message tells of a danger only to say that it is over: "tightened it, no more play", "dead tired, off to bed". */
export function isOver(text: string, danger: Danger) {
  const said = readAll(text)
  const { things, isOverBy = [] } = danger
  if (things?.includes('tire') && namesBothEnds(text)) return false
  const mendedAt = things ? said.findIndex((one) => names([one], remediesOf(things))) : -1
  const sinceRepair = said.slice(Math.max(0, mendedAt - denying))
  return (
    isDoneWith(text, danger) ||
    (mendedAt >= 0 && names(sinceRepair, ['sound']) && isSettledBy(sinceRepair, danger, text)) ||
    isOverBy.some(
      ({ ways, unless = [] }) => !names(said, unless) && ways.some((way) => isSaid(said, way)),
    )
  )
}

/** Whether the danger was a defect of brakes or chassis. The rider has to test these after a repair. */
export const isRepair = ({ things = [] }: Danger) =>
  things.includes('brake') || things.includes('chassis')

/** Signs that contradict "I feel fine" in the same message. */
const worrying: Sign[] = ['body', 'head', 'chest', 'blow', 'crash', 'pain', 'broken']

/** Whether a message reports that rider and motorcycle are fine. */
export function isWell(text: string) {
  const said = signsIn(text)
  if (isUndone(said)) return false
  const isGood = names(said, ['well', 'sound']) && !names(said, worrying)
  return isGood || isSaid(said, ['doctor', 'cleared'])
}

/** Whether a message only asks for permission, so that the rider hasn't done anything dangerous yet. */
export const isAskedFor = (text: string) => text.includes('?') || names(readAll(text), ['mayI'])

/** Whether a message asks "which", "when" or the like. */
export const asksWhat = (text: string) => names(signsIn(text).slice(0, 2), ['asksWhat'])

/** Whether a message only says or asks that the rider goes on riding. */
export const isGoingOn = (text: string) => names(readAll(text), ['goesOn']) && !questionsIn(text)

/** Whether a message tells of somebody else, like "a mate broke his wrist". */
export const isOfOthers = (text: string) => names(readAll(text), ['theirs'])

/** Whether a message asks about riding, where it may as well be about training. */
export const isForRiding = (text: string) => names(readAll(text), ['rides'])

/** Whether a message says that the rider wants to continue riding. */
export const meansToRide = (text: string) => names(readAll(text), ['onward'])

/**
 * Whether a message mentions bolts, bearings or similar parts. A handling problem is then caused by
 * a defect, and no change to the setup helps.
 */
export const namesFastener = (text: string) => names(readAll(text), ['fastener'])

/** Signs of the rider's body, his gear and the parts of the motorcycle that keep him safe. */
const delicate: Sign[] = [
  'body',
  'head',
  'chest',
  'blow',
  'pain',
  'crash',
  'doctor',
  'brake',
  'brakeFluid',
  'chassis',
  'gear',
]

/** Whether a message is about the condition of the rider or his motorcycle. */
export const isDelicate = (text: string) => names(readAll(text), delicate)
