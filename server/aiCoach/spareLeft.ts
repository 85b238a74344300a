import { plain } from '../lib/plainText'
import { partKindsIn, partKindsOf } from './answers/partAnswers'
import { inStock, mustOrder } from './answers/stockAnswers'
import { asksSupplier } from './answers/suppliers'
import { suppliesIn } from './answers/supplies'
import { type Reply, replyAbout } from './meanings'
import { anyOf, asksWhereIKept } from './questions/askingHow'
import { clausesOf, startsAsking } from './questions/parsedQuestion'
import type { Advice } from './questions/intents'
import { questions } from './questions/questions'
import { type Topic, topicsIn } from './questions/topics'
import { isEnough, leftOfThat, singlesLeft } from './moreOfShelf'
import type { Talk } from './talk'

const anySpare = anyOf([
  '(have i|i have|got|is there|are there) (?!to )(\\w+ ){0,4}(spare|another|second one)',
  '(hab|habe|hob|gibts|gibt es) (\\w+ ){0,5}((ersatz|reserve)\\w*|zweite[nrs]?)',
  '(mam|mamy|jest|sa|zostal[ay]?) (\\w+ ){0,4}(zapasow\\w+|drug(a|i|ie))',
  '(tengo|quedan?|hay) ((\\w+ ){0,6}de (repuesto|recambio|reserva)|(\\w+ )?otr[oa])',
])
const ofStock: Advice = {
  category: 'motorcycle',
  question: { ...questions.motorcycle.in_stock!, answer: inStock },
}
const ofOthers: Topic[] = [
  'when',
  'fee',
  'priced',
  'spent',
  'tire',
  'tires',
  'mounted',
  'change',
  'replace',
]

/** "Must I order pads before Tuesday?" asks for those on the shelf, too. */
const besideOrders: Topic[] = ['replace', 'change']

const ofShelf: Topic[] = ['own', 'stock', 'left', 'part', 'shortage', 'where', 'count', 'howMuch']

/** "Any chain lube in the trailer?", but not the spray for a sore back. */
const asksSupply = ({ category, question: { text }, scope }: Talk) =>
  category !== 'training' &&
  suppliesIn(text).length > 0 &&
  ofShelf.some((topic) => scope.said.has(topic))

const alsoThis = anyOf([
  '^(and |so )?(what|how) about( (the|any|some|my))*( \\w+){1,3}$|^and (the |any |some )?\\w+( \\w+)?$',
  '^(und )?(was ist|wie schauts|wie siehts|wie sieht es|was is)( aus)? mit( \\w+){1,3}( aus)?$|^und \\w+( \\w+)?$',
  '^(a )?co z( \\w+){1,3}$|^(a|i) \\w+( \\w+)?$',
  '^(y )?(que (hay|pasa) (de|con)|que tal)( \\w+){1,3}$|^y \\w+( \\w+){0,2}$',
])

/** "Got any spare levers?", "what about clutch plates?" */
function otherSpare(talk: Talk): Reply | undefined {
  const { question, before, earlier, scope, scopeOf } = talk
  const last = earlier.at(-1)
  const isNext =
    !!last && alsoThis.test(plain(question.text)) && partKindsIn(question.text).length > 0
  const isOfShelf =
    isNext && anySpare.test(plain(before.at(-1)!)) && partKindsOf(scopeOf(last)).length > 0
  return isOfShelf && scope.related.motorcycle
    ? { ...replyAbout(talk, scope, { meant: ofStock }), goesOn: true }
    : undefined
}

/** "Have I still got a spare lever?" asks for those on the shelf, and not for work on the brakes. */
export function spareLeft(talk: Talk): Reply | undefined {
  const unnamed = singlesLeft(talk) ?? leftOfThat(talk) ?? otherSpare(talk)
  if (unnamed) return unnamed
  const { question, scope } = talk
  const text = plain(question.text)
  const isOrder = mustOrder.test(text)
  const isOfPart =
    (isOrder || anySpare.test(text) || asksWhereIKept(text)) &&
    !asksSupplier(text) &&
    partKindsOf(scope).length > 0
  // "what battery does it take, and have I got a spare one?" asks for more
  const clauses = clausesOf(question.text)
  // "how many pads are left, and is that enough for two track days?" asks for those on the shelf
  const others = clauses.filter((clause) => !isEnough.test(plain(clause).trim()))
  const isForEnough = partKindsOf(scope).length > 0 && others.length < clauses.length
  const said = isForEnough ? topicsIn(others.join(' ')) : scope.said
  const isOfOther = ofOthers.some(
    (topic) => said.has(topic) && !(isOrder && besideOrders.includes(topic)),
  )
  const isOnly = others.filter(startsAsking).length < 2
  return (isOfPart || isForEnough || asksSupply(talk)) &&
    scope.related.motorcycle &&
    !isOfOther &&
    isOnly
    ? replyAbout(talk, scope, { meant: ofStock })
    : undefined
}
