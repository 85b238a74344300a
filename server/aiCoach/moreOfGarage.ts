/** Follow-ups to costs and to the laps on tires: the other end of a ranking, or the tires beside a sum. */

import { plain } from '../lib/plainText'
import { tireOnBike } from './answers/answersByWords'
import { bikeMeant, namesTires } from './answers/costGroups'
import { asksOtherItem } from './answers/dearestShare'
import { garageTexts } from './answers/garageTexts'
import { longestTires, shortestTires } from './answers/longestTires'
import { isAboutFitted, lapsOfFitted } from './answers/ownedTires'
import { partKindsIn, partKindsOf } from './answers/partAnswers'
import { fewestOnShelf, priceOfMissing } from './answers/partsShort'
import { partPrices } from './answers/spendingAnswers'
import { partTexts } from './answers/partTexts'
import { partList, worthOfStock } from './answers/stockAnswers'
import { tireCosts } from './answers/tireCosts'
import { priceOfTiresRidden } from './answers/tiresOfTime'
import { type Reply, replyWith } from './meanings'
import { anyOf } from './questions/askingHow'
import { recognisable } from './questions/intentClassifier'
import { isMuch } from './muchOfTire'
import { ofMoney } from './questions/ofMoney'
import { type ParsedQuestion, topicsOf } from './questions/parsedQuestion'
import { askedBefore, bestLapTold } from './questions/toldBefore'
import { nuancesIn, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'
import { partsLast } from './workTold'

/** "Which cost was the highest?", "and the lowest?" */
function otherItem(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  // Yields the function that will answer, or undefined, in which case the earlier questions are
  // not searched at all.
  const answer = asksOtherItem(question.text)
  const told = answer && askedBefore(talk, before)
  // The scope is that of the earlier question, so the other end of the ranking is taken under the
  // same limits as the first.
  return told?.label === 'dearest_share'
    ? { kind: 'figure', goesOn: true, answer: () => answer!(records, formatter, told.scope) }
    : undefined
}

const ofThat = /\b(davon|of (that|it|which|this)|z tego|w tym|de (eso|ello|esto)|de ahi)\b/
/** "And the tyres on top?" */
const andTires = anyOf([
  '^((and|an|n|so|but|plus|with|including|what about) )*(the |my )?(tires?|tyres?|rubber)( (on top|on top of (that|it)|too|as well|added|extra|included|then|in))*$',
  '^((und|plus|mit|samt|inklusive|inkl|was ist) )*(mit )?(die |den |der )?reifen( (noch|dazu|drauf|oben|obendrauf|extra|auch|mit|dabei|drin|gerechnet|eingerechnet))*$',
  '^((a|i|plus|z|razem|co) )*(z )?(te )?opon\\w*( (do|tego|na|dodatek|dokladke|tez|jeszcze|dodatkowo|wliczone|doliczone))*$',
  '^((y|mas|con|incluyendo|que hay de|sumando) )*(l[ao]s )?(gomas|neumaticos|cubiertas|llantas)( (aparte|tambien|encima|ademas|incluid[oa]s|sumad[oa]s))*$',
])
const onlyTires: Topic[] = ['tire', 'tires', 'which', 'count', 'howMuch', 'filler', ...ofMoney]

/** "What has the R6 cost me this year?", "and of that, tires?" No sum of a motorcycle contains them. */
function tiresOfSum(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before, scopeOf } = talk
  const text = plain(question.text).trim()
  // "Of that" counts only together with a tire, and with no word that brings in a foreign topic. A
  // word without topics does no harm, as every holds for an empty list.
  const isOfThat =
    ofThat.test(text) &&
    (topicsOf(now).has('tire') || topicsOf(now).has('tires')) &&
    now.words.every(({ topics }) => topics.every((topic) => onlyTires.includes(topic)))
  if (!(isOfThat || andTires.test(text)) || !records.sees('tires')) return undefined
  const told = askedBefore(talk, before)
  // The earlier sum must be of a motorcycle and must not have named tires already, or they would
  // be told a second time.
  const isOfBike = !!told && !!bikeMeant(told.scope) && !namesTires(told.scope)
  if (!isOfBike || !ofMoney.some((topic) => told.scope.said.has(topic))) return undefined
  // The scope is built from the new message, but the past comes from the earlier question: after
  // "this year", the tires are summed for this year too.
  const costs = tireCosts(records, formatter, { ...scopeOf(now), past: told.scope.past })
  const head = `${formatter.say(garageTexts.withoutThem)} ${costs.head}`
  return { kind: 'figure', goesOn: true, answer: () => ({ ...costs, head }) }
}

/**
 * Tied to both ends, so only a bare "and the most?" fits. A longer question can stand on its own
 * and is not taken as a follow-up here.
 */
const andMost = anyOf([
  '^(and |so )?(which( one)?( has| did)? )?(the )?(most|longest)$',
  '^(und )?(welcher( hat)? )?(am meisten|die meisten|am langsten)( gehalten)?$',
  '^(a |i )?(ktora( ma)? )?(najwiecej|najdluzej)$',
  '^(y )?(cual |el que |la que )?(tiene |lleva |duro |aguanto )?mas$',
])
const andFewest = anyOf([
  '^(and |so )?(which( one)?( has| did| lasted)? )?(the )?(least|fewest|shortest)$',
  '^(und )?(welcher( hat)? )?(am wenigsten|die wenigsten|am kurzesten)( gehalten)?$',
  '^(a |i )?(ktora( ma)? )?(najmniej|najkrocej)$',
  '^(y )?(cual |el que |la que )?(tiene |lleva |duro |aguanto )?menos$',
])

/** "Which rear has the fewest laps?", "and the most?" */
function otherEndOfTires(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  const text = plain(question.text)
  // The label is the question that must have come before, and so the opposite of what is asked
  // now: "and the most?" needs tire_shortest and gets longestTires. After tire_longest the same
  // words get no reply here.
  const [label, answer] = andMost.test(text)
    ? ['tire_shortest', longestTires]
    : andFewest.test(text)
      ? ['tire_longest', shortestTires]
      : []
  const told = label && askedBefore(talk, before)
  return told && told.label === label
    ? { kind: 'figure', goesOn: true, answer: () => answer!(records, formatter, told.scope) }
    : undefined
}

const ofStock = ['stock', 'stock_low']
/**
 * What the words of a question about price may be about. Any other topic means that the message
 * asks for something else.
 */
const onlyPrice: Topic[] = [
  ...(['count', 'howMuch', 'which', 'each', 'details', 'altogether', 'filler'] as const),
  ...ofMoney,
]
const onlyFewest: Topic[] = ['which', 'own', 'left', 'next', 'most', 'stock', 'filler']

const runsOut = anyOf([
  'runs? (out|low)|running (out|low)|nearly (out|gone)',
  '(geht|gehen|ist|sind|wird|werden) (\\w+ ){0,3}(aus|knapp|alle|leer|zur neige)',
  '(sie )?(konczy|koncza|skoncz\\w+)|malo',
  '(se )?(acaban?|agotan?|terminan?)|queda(n)? (muy )?poc[oa]s?',
])

/** "Which spare parts do I have?", "which of those runs out soon?" */
function shortOfThose(talk: Talk): Reply | undefined {
  const { question, now, before } = talk
  // Oil and tires run out as well, but a message that names them is not about the parts just
  // listed.
  const isOfOther = now.words.some(
    ({ topics }) => topics.includes('oil') || topics.includes('tire'),
  )
  const told =
    runsOut.test(plain(question.text)) && !isOfOther ? askedBefore(talk, before) : undefined
  // Only a question for the stock can be narrowed to what is short; after stock_low the answer was
  // about shortage already.
  if (!told?.guess || told.label !== 'stock') return undefined
  // A word the rider did not write. Added to the words of the earlier question, it gives that
  // question the topic of shortage while its other words and names stay in force.
  const short = { text: 'running low', topics: ['shortage' as const], languages: [] }
  const parsed = { ...told.parsed, words: [...told.parsed.words, short] }
  // The earlier question is answered again under its own guess, now with the added word.
  const reply = replyWith(talk, parsed, told.guess)
  return reply && { ...reply, goesOn: true }
}

const mostUrgent = anyOf([
  '(most|more) (urgent|important|pressing)|(first|soonest)$',
  '(dringendste\\w*|am dringendsten|wichtigste\\w*|am wichtigsten|zuerst)',
  '(najpilniejsz\\w*|najwazniejsz\\w*|najpilniej|najpierw)',
  '(mas (urgente|importante|urge)|corre mas prisa|primero)',
])

/** "Which spare parts must I buy?", "how much will it cost me?"; "which do I have?", "of which the fewest?" */
function moreOfStock(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before } = talk
  // A word passes if it is filler or if its topics all lie in the given list; one without topics
  // passes too.
  const says = (only: Topic[]) =>
    now.words.every(
      ({ topics }) => topics.includes('filler') || topics.every((topic) => only.includes(topic)),
    )
  const isPrice = ofMoney.some((topic) => topicsOf(now).has(topic)) && says(onlyPrice)
  // "what am I short of?", "which is most urgent?"
  const isUrgent = mostUrgent.test(plain(question.text)) && now.words.length < 4
  // Asking for the fewest needs the nuance and fitting words. Asking for the most urgent needs at
  // most three parsed words, because "first" at the end of a longer message may mean anything.
  const isFewest = (nuancesIn(question.text).has('least') && says(onlyFewest)) || isUrgent
  if (!(isPrice || isFewest) || !records.sees('spareParts')) return undefined
  const told = askedBefore(talk, before)
  if (!told || !ofStock.includes(told.label)) return undefined
  // "Most urgent" makes sense only among parts that are short, so it gets no reply after a plain
  // list of the stock.
  if (isUrgent && told.label !== 'stock_low') return undefined
  // If the earlier question was about certain kinds of parts or about oil, only their price can be
  // told. A question for the fewest ends here without a reply.
  if (partKindsOf(told.scope).length || told.scope.said.has('oil')) {
    const prices = isPrice && partPrices(records, formatter, told.scope)
    return prices ? { kind: 'figure', goesOn: true, answer: () => prices } : undefined
  }
  const bikeId = bikeMeant(told.scope)
  // With no motorcycle meant, the price after a list of the stock is the worth of the whole shelf.
  if (isPrice && told.label === 'stock' && !bikeId)
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => ({ head: worthOfStock(records.shelf(), formatter) }),
    }
  if (isFewest)
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => fewestOnShelf(records, formatter, bikeId),
    }
  // Only a question of price gets this far. After stock_low it means what the missing parts will
  // cost; after the stock of one motorcycle there is no reply.
  return told.label === 'stock_low'
    ? { kind: 'figure', goesOn: true, answer: () => priceOfMissing(records, formatter, bikeId) }
    : undefined
}

/**
 * Tied to both ends: "how many of those have i got" fits, while "how many brake pads" names its
 * own subject and does not.
 */
const howMany = anyOf([
  '^(and |so )?how many( (of (them|those)|pieces|units))?( (do|have) i( have| got)?| are (there|left))?( of (them|those|these|it|that))?$',
  '^(und )?wie ?viele?( stuck)?( davon)?( (hab|habe) ich( noch)?( davon)?| sind (es|das|da)( noch)?)?$',
  '^(a |i )?ile( (sztuk|ich|tego))?( (mam|jest|zostalo))?( (sztuk|ich))?$',
  '^(y )?cuant[oa]s?( (piezas|unidades))?( (tengo|hay|quedan|me quedan))?( de (es[aeo]s?|est[aeo]s?))?$',
])

/** "Which is my dearest part?", "how many of those have I got?" */
function countOfPartTold({ records, formatter, told }: Talk): Reply | undefined {
  // Backslashes are taken out of the told text, since a name broken up by them would not be found
  // in it.
  const head = (told.at(-1) ?? '').replaceAll('\\', '')
  // The part is recognised by its name in the last answer. If two names are found, "how many?"
  // could mean either, so nothing is returned.
  const [part, ...others] = records.sees('spareParts')
    ? records.shelf().filter(({ name }) => head.includes(name))
    : []
  return part && !others.length
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => ({
          head: formatter.say(partTexts.some, { parts: partList([part], formatter) }),
        }),
      }
    : undefined
}

/** "Any brake pads on the shelf?", "how many?" */
function countOfPart(talk: Talk): Reply | undefined {
  const { question, before } = talk
  const told = howMany.test(plain(question.text)) ? askedBefore(talk, before) : undefined
  const isOfOne = told?.label === 'stock' && !partKindsOf(told.scope).length
  // The part told last is tried only after a question for the stock without a kind and without
  // oil. With a kind, the question itself is answered again below.
  const ofOne = isOfOne && !told.scope.said.has('oil') ? countOfPartTold(talk) : undefined
  if (ofOne) return ofOne
  // "which parts do I have?", "and brake pads?"
  const isOfList = !!told && !ofStock.includes(told.label) && partKindsOf(told.scope).length > 0
  const asked = isOfList ? askedBefore(talk, before.slice(0, -1)) : told
  // Joins the two: the words come from the message that named the kind, the guess from the
  // question for the stock.
  const reply =
    told && asked?.guess && ofStock.includes(asked.label)
      ? replyWith(talk, told.parsed, asked.guess)
      : undefined
  return reply ? { ...reply, goesOn: true } : undefined
}

/**
 * "What did they come to?" asks for a sum without any word for money, so it has to be caught by
 * its wording.
 */
const comesTo = /\b(come|came|comes|add|added|adds|amount|amounted) (up )?to\b/

/** "How many tires did I get through this year?", "what did they all come to?" */
function priceOfRidden(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before } = talk
  const isPrice =
    comesTo.test(plain(question.text)) ||
    (ofMoney.some((topic) => topicsOf(now).has(topic)) &&
      now.words.every(({ topics }) => topics.every((topic) => onlyPrice.includes(topic))))
  const told = isPrice ? askedBefore(talk, before) : undefined
  // Only the count of tires used can be turned into a price here, and its scope is kept so that
  // both speak of the same time.
  return told?.label === 'tires_used'
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => priceOfTiresRidden(records, formatter, told.scope),
      }
    : undefined
}

const whichBikeThat = anyOf([
  '^(and |so )*(on |to |for )?(which|what) (\\w*bike|motorcycle)( (was|is) (that|it|this))?( (on|for|to|then))?$',
  '^(und |also )*(auf |an |fur )?(welche[mrns]?) (motorrad|maschine|mopp?ed|bike|mopperl)( (war|ist|wars) ?(das|es|der|des)?)?( (denn|dann|drauf))*$',
  '^(a |i |czyli )*(to )?(do |na |w )?(ktor\\w+|jaki\\w*) (to )?(motocykl\\w*|moto\\w*|maszyn\\w*)( (to )?(byl[aoy]?|jest))?( to)?$',
  '^(y |o sea )*(a |en |de |para )?(cual|que) (de las )?(motos?|maquina)( (era|fue|es))?( (esa|eso))?$',
])

/** "When did I put this tire on?", "and which bike was that?" */
const bikeOfThat = (talk: Talk) =>
  talk.category === 'tire' &&
  whichBikeThat.test(plain(talk.question.text)) &&
  !bestLapTold(talk, talk.before)
    ? {
        kind: 'figure' as const,
        goesOn: true,
        // Uses the scope of the talk itself, where most follow-ups here take that of an earlier
        // question.
        answer: () => tireOnBike(talk.records, talk.formatter, talk.scope),
      }
    : undefined

const ofLaps: Topic[] = ['lap', 'km']
const ofOneTire: Topic[] = ['frontTire', 'rearTire', 'front', 'rear']
const besideLaps: Topic[] = ['count', 'howMuch', 'done', 'use', 'rode', 'ride', ...ofLaps]
const withIt = /\b(it|er|der|ona|ta|lleva|tiene|ha hecho)\b/

/** "How old is the rear?", asked of a motorcycle, "and how many laps has it done?" */
function lapsOfTireTold(talk: Talk): Reply | undefined {
  const { category, question, now, earlier, before } = talk
  // "How many laps has it done?" reads as a question about the motorcycle. The pronoun must be
  // there, and words that name parts must have to do with laps, counting or riding.
  const isOfLaps =
    category === 'motorcycle' &&
    ofLaps.some((topic) => topicsOf(now).has(topic)) &&
    topicsOf(now).has('count') &&
    withIt.test(plain(question.text)) &&
    now.words.every(
      ({ topics }) => !partsOf(topics).length || topics.some((topic) => besideLaps.includes(topic)),
    )
  // The tire that "it" stands for is looked for in the message right before; without one the list
  // is empty and no reply follows.
  const tires =
    earlier
      .at(-1)
      ?.words.filter(({ topics }) => topics.some((topic) => ofOneTire.includes(topic))) ?? []
  if (!isOfLaps || !tires.length || partKindsIn(before.at(-1)!).length) return undefined
  const { meant } = recognisable.tire_usage!
  // The new question borrows the tire words and the names of the previous message, so "and how
  // many laps has it done?" becomes one about that rear tire.
  const parsed = { ...now, words: [...now.words, ...tires], named: earlier.at(-1)!.named }
  // The label is set by hand with probability 1, as the borrowed words have already settled what
  // is meant.
  const reply = replyWith(talk, parsed, { label: 'tire_usage', probability: 1, meant })
  return reply && { ...reply, goesOn: true }
}

const ofThem = anyOf([
  '(do|have|did) (they|those|these)|(are|is) on (them|those|these)',
  '(haben|hatten) (die|sie)|(sind|ist) (da|auf denen) drauf|haben die drauf',
  'maja|mialy|(na|przejechaly) (nich|one)',
  'tienen|llevan|han hecho',
])
const onlyLaps: Topic[] = ['lap', 'km', 'count', 'howMuch', 'may', 'own', 'filler']

/**
 * Stricter than the tests above: a word without topics fails, because some finds nothing in an
 * empty list. Nothing may be named either, or the message would not be about "them".
 */
const asksLapsOfThem = (text: string, parsed: ParsedQuestion) =>
  ofThem.test(plain(text)) &&
  (topicsOf(parsed).has('lap') || topicsOf(parsed).has('km')) &&
  !Object.values(parsed.named).some(Boolean) &&
  parsed.words.every(({ topics }) => topics.some((topic) => onlyLaps.includes(topic)))

/**
 * True for "and on the R6?": a motorcycle is named, and no word brings in another part.
 */
const namesOnlyBike = ({ words, named }: ParsedQuestion) =>
  !!named.motorcycle &&
  words.every(({ text, topics }) => !partsOf(topics).length || (!text && topics.includes('bike')))

/** "Which tires are on?", "how many laps do they have?", "and on the R6?" */
function lapsOfThem(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before, earlier, scopeOf } = talk
  // Steps back over messages that name only a motorcycle, to the last one that asks something.
  // This lets "and on the R6?" be followed by the same question for a further motorcycle.
  const at = before.findLastIndex((_, index) => !namesOnlyBike(earlier[index]!))
  const isOther = namesOnlyBike(now) && at > 0 && asksLapsOfThem(before[at]!, earlier[at]!)
  if (!isOther && !asksLapsOfThem(question.text, now)) return undefined
  // With "Which tires are on?" and "how many laps do they have?" before "and on the R6?", at is 1,
  // and the search covers just the first message. The question about laps must be left out, or it
  // would stand in the way of the one about tires.
  const told = askedBefore(talk, isOther ? before.slice(0, at) : before)
  const isFitted =
    told?.label === 'tires_on' || (told?.label === 'tire_inventory' && isAboutFitted(told.scope))
  if (!told || !isFitted) return undefined
  // Names in the new message replace those of the earlier question, and the rest of that question
  // stays.
  const scope = scopeOf({ ...told.parsed, named: { ...told.parsed.named, ...now.named } })
  return { kind: 'figure', goesOn: true, answer: () => lapsOfFitted(records, formatter, scope) }
}

/**
 * The order decides: the first follow-up that returns a reply wins, and those after it are not
 * tried.
 */
export const moreOfGarage = (talk: Talk): Reply | undefined =>
  isMuch(talk) ??
  bikeOfThat(talk) ??
  otherItem(talk) ??
  tiresOfSum(talk) ??
  otherEndOfTires(talk) ??
  shortOfThose(talk) ??
  moreOfStock(talk) ??
  countOfPart(talk) ??
  lapsOfThem(talk) ??
  priceOfRidden(talk) ??
  partsLast(talk) ??
  lapsOfTireTold(talk)
