/** "What's an apex?", "was heißt Vorspannung?": which word a message wants to have explained, and what else it asks. */

import { plain } from '../lib/plainText'
import { type Explained, glossary } from './answers/glossary'
import { startsAsking } from './questions/parsedQuestion'
import { type Topic, topicsIn } from './questions/topics'

const link = [
  'an?|the|this|that|these|those|all|about|by|to|of|word|term|it|being|be|exactly|actually|up with',
  'eine?[nrms]?|der|die|das|dem|den|mit|man|unter|so|denn|eigentlich|genau|es|wort|begriff',
  'ten|ta|to|te|tym|tymi|tzw|jest|sa|slowo|wlasciwie|byc|z',
  'el|la|los|las|un|una|l?o|eso|esto|de|del|ser|ir|tan|palabra',
].join('|')

/** These ask for a meaning, whatever follows the word. */
const surely = [
  'what (do|does|did) (\\w+ ){1,3}mean (by|with)|what (s|is|are) (meant by|up with)|(explain|define)( to me)?( what)?|meaning of|what (s|is) (this|that|all this)|what (does|do) it mean to be|what (s|is) the (deal|point) (with|of)',
  'was (meint|meinen) (\\w+ ){1,3}mit|was (heisst|bedeutet|bringt|macht|versteht man unter|meint man mit|hat es auf sich mit)|erklar\\w*( mir| mal| bitte)*( was)?|(wofur|wozu) (ist|sind|dient|dienen|braucht man)',
  'co (\\w+ ){0,2}maja na mysli (mowiac|przez)|co (to )?(w ogole )?(znaczy|oznacza|robi|daje)|(wytlumacz|wyjasnij)( mi| prosze)*( co to)?|do czego (sluzy|sluza|jest|sa)|o co chodzi z|po co (jest|sa)',
  '(que|q) (\\w+ ){0,2}quieren? decir (\\w+ )?con|(que|q) (significan?|quiere decir|quieren decir|hace|es eso)|explica(me|melo|r)?( que (es|son))?|(para|pa) (que|q) (sirven?|es|son|vale)|como funciona',
].join('|')

/** These may ask for a value as well: "what's the preload on the wet one?" */
const perhaps = [
  'what( exactly| actually)?( s| is| are| re)',
  'was (ist|sind|is)',
  'co to|czym (jest|sa)',
  '(que|q) (es|son)',
].join('|')

/** What may follow the word then. */
const nothingMore =
  /^(thing|stuff|business|anyway|exactly|then|please|again|lol|mean|in simple|on a |everyone|everybody|people|they|i (keep|always)|for (a beginner|beginners)|for$|denn|eigentlich|genau|uberhaupt|nochmal|beim motorrad|wlasciwie|w ogole|dokladnie|tak naprawde|o ktorym|w motocyklu|que (todo|dicen|la gente|me |se )|del? que|exactamente|en (una )?moto|en realidad)/

const valueAsked = /\b(the|my)\b/
/** In German, a word with its article may be either; a setting gets both answers. */
const maybeValue = /\b(der|die)\b/
const between =
  'difference (?:is there )?between|unterschied (?:ist )?zwischen|rozni\\w* (?:jest )?(?:po)?miedzy|diferencia (?:hay )?entre'
/** "What do I do at a yellow flag?", but not "how many red flags were there?" */
const wantsSign =
  /^(and |und |a |i |y )?(what|was|wie|co|que|q|can i|do i|darf ich|muss ich|czy|puedo|tengo que|hay que)\b/
/** "Red flag, do I brake hard or what?" */
const actsAtSign =
  /\b((do|can|should|may|must) i|or what|what (then|now)|(darf|muss|soll|kann) (ich|i)|was (dann|tun|mach\w*)|co (wtedy|mam|robi\w*|zrobic)|czy (moge|mam|musze)|puedo|que hago|debo|tengo que|stehen ?bleiben|anhalten|zatrzymac|parar)\b/
const ofPast = /\b(did|was there|were|had|cost|gab|hatte\w*|war|bylo|byla|byly|hubo|habia|costo)\b/
const does = /^(\w+ )?(means?|do|does|cuts?|stand for|change|control)\b/
const askedAfter =
  /^(what (s|is) (that|it|this)|what does (that|it) mean|was (ist|heisst|bedeutet) (das|des)|co to( jest| znaczy)?|(que|q) (es|significa)( eso)?)$/
const whatToDo =
  /^(what (do|should|must) (i|you) do( then)?|was (tun|mach\w* ich|muss ich tun)( dann)?|co (mam )?(z)?robic|(que|q) (hago|hay que hacer|debo hacer))$/
const askedBeside = new RegExp(`^(.+) ${askedAfter.source.slice(1)}`)
const joins = / ?\b(?:and|und|y|i|oraz|a|vs|versus) (.+)$/
/** "What's a high-sider, and what a low-sider?" */
const askedAgain =
  '(?:(?:and|und|y|i|oraz|a) )?(?:(?:what(?: s| is| are)?|was(?: ist| sind| is)?|co(?: to)?|(?:que|q)(?: es| son)?) )?'

const ends: Topic[] = ['front', 'rear']

const entries = glossary.map((entry) => ({
  entry,
  asked: new RegExp(
    `\\b(?:(?<surely>${surely})|(?<perhaps>${perhaps})|(?<does>what (?:does|do|did))|(?<between>${between}))(?<links>(?: (?:${link}))*) (?:${entry.words})\\b(?<tail>.*)$`,
  ),
  named: new RegExp(`\\b(?:${entry.words})\\b`),
  alone: new RegExp(`^${askedAgain}(?:(?:${link}) )*(?:${entry.words})$`),
}))

/** The word that a text consists of. */
const wordIn = (said: string) => entries.find(({ alone }) => alone.test(said))?.entry

/** The words that a text consists of: "a low-sider and a tank slapper". */
function wordsIn(said: string) {
  const parts = said.split(/ (?:and|und|y|i|oraz) /).map(wordIn)
  return parts.flatMap((entry) => (entry && parts.every(Boolean) ? entry : []))
}

/** "In which do I lose most?", "am I?" */
const startsAskingMore = (said: string) =>
  startsAsking(said.replace(/^(in|on|with|auf|mit|w|na|z|en|con|de) /, ''))

/** "And what is it good for?" is told with what it is. */
const whatFor =
  /^(what (s|is|are|would|do) (\w+ ){0,4}for|why (do|would|does) (\w+ ){0,3}(need|want|have) (it|one|that)|(wofur|wozu|fur was) (\w+ ){0,4}\w+|po co( \w+){0,4}|do czego( \w+){0,3}|(para|pa) (que|q)( \w+){0,3}|de (que|q) sirve( \w+)?)$/

/** The word that a clause asks about, and what the clause says beside it. */
function askedIn(clause: string, next: string) {
  // "preload what is that?"
  const before = askedBeside.exec(clause)?.[1]
  const own = before && wordIn(before)
  if (own) return { entry: own, lead: '', tail: '' }
  for (const { entry, asked, alone, named } of entries) {
    const isForSign = entry.isSign && (wantsSign.test(clause) || actsAtSign.test(clause))
    if (isForSign && named.test(clause) && !ofPast.test(clause))
      return { entry, lead: '', tail: '' }
    const isAskedNext = askedAfter.test(next) || (entry.isSign && whatToDo.test(next))
    if (alone.test(clause) && isAskedNext) return { entry, lead: '', tail: '', isTwo: true }
    const match = asked.exec(clause)
    const found = match?.groups
    if (!found) continue
    const lead = found.between
      ? ''
      : clause.slice(0, match!.index).replace(/ (and|und|y|i|oraz|a) $/, '')
    const tail = found.tail!.trim()
    // "what does the compression at the rear do?" is about that one
    if (entry.setting && ends.some((end) => topicsIn(tail).has(end))) continue
    const isValue =
      entry.isFigure &&
      (valueAsked.test(found.links!) || (!entry.setting && maybeValue.test(found.links!)))
    const after = joins.exec(` ${tail}`)
    const isEnd =
      !tail ||
      nothingMore.test(tail) ||
      whatFor.test(after?.[1] ?? '') ||
      startsAskingMore(after?.[1] ?? '')
    const isOfTwo = after?.index === 0 && !!wordIn(after[1]!)
    const isMeant = found.perhaps ? !isValue && (isEnd || isOfTwo) : found.does && does.test(tail)
    if (found.surely || (found.between && isOfTwo) || isMeant) return { entry, lead, tail }
  }
  return undefined
}

export type TermAsked = { entries: Explained[]; rest?: string }

export function termAsked(text: string): TermAsked | undefined {
  const pieces = text.match(/[^.,;:!?…\n]+[.,;:!?…\n]*/g) ?? []
  const said = pieces.map((piece) => plain(piece).replace(/\bw(h?at|ot)s\b/g, 'what s'))
  const at = said.findIndex((clause, index) => askedIn(clause, said[index + 1] ?? ''))
  if (at < 0) return undefined
  const found = askedIn(said[at]!, said[at + 1] ?? '')!
  const joined = joins.exec(` ${found.tail}`)?.[1] ?? ''
  const after = whatFor.test(joined) ? '' : joined
  // "what are compression and rebound?"
  const other = wordIn(after)
  const more = pieces.flatMap((piece, index) =>
    index > at && piece.includes('?') ? wordsIn(said[index]!) : [],
  )
  const others = pieces.filter(
    (piece, index) =>
      index !== at &&
      !(index > at && wordsIn(said[index]!).length) &&
      !(found.isTwo && index === at + 1) &&
      (piece.includes('?') || startsAsking(piece)) &&
      !inPlainWords.test(plain(piece)),
  )
  const isMore = !other && (startsAskingMore(after) || (!!after && pieces[at]!.includes('?')))
  const rest = [startsAsking(found.lead) && found.lead, isMore && after, ...others]
    .filter(Boolean)
    .join(' ')
    .trim()
  const entries = new Set([found.entry, ...(other ? [other] : []), ...more])
  return { entries: [...entries], rest: rest || undefined }
}

/** "Explain it like I'm five" asks for nothing more. */
const inPlainWords =
  /\b(explain|like (i m|im|to a)|simple|erklar\w*|einfach|wytlumacz\w*|wyjasnij\w*|prost\w*|explica\w*|como (a|si))\b/
