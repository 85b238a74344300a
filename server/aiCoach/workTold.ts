/** Follow-ups to when some work was done: its price, the time since then, the amount of oil, and the distance on it. */

import { riddenOnOil } from './answers/answersByWords'
import { asksEngineHours } from './answers/bikeSheet'
import { isMeasurable, wearOfParts } from './answers/fittedParts'
import { jobPrices, latestPrice } from './answers/jobPrices'
import { fittingsOf, jobsMeant, partKindsIn, partKindsOf } from './answers/partAnswers'
import { priceOfAllToDo } from './answers/partsShort'
import { partPrices } from './answers/spendingAnswers'
import { timeMeant } from './answers/workThen'
import { plain } from '../lib/plainText'
import { type Reply, replyAbout } from './meanings'
import { anyOf } from './questions/askingHow'
import { textOf, topicsOf } from './questions/parsedQuestion'
import { ofMoney } from './questions/ofMoney'
import { asksPutIntoBike } from './questions/partsBefore'
import { questions } from './questions/questions'
import { isSoFar } from './questions/intentsByWords'
import { asksHowMuchGoesIn } from './questions/oilAmount'
import { asksIfItLasts } from './questions/tireLasts'
import { askedBefore } from './questions/toldBefore'
import { type Topic, topicsIn } from './questions/topics'
import type { Talk } from './talk'

const howLongAgo = anyOf([
  '^(and |n |so )?how (long|far|(many|much) \\w+( \\w+)?)( (is|was|s) (that|it|this))? (ago|back)( (is|was|s) (that|it|this))?( now)?$',
  '^(und )?(wie ?viele? \\w+|wie ?lange?)( (ist|sind|war) (das|es))?( jetzt| schon| nun)* her( (ist|sind|war) (das|es))?$',
  '^(a |i )?ile( to| bylo)*( \\w+)?( to| bylo)* temu( to| bylo)*$',
  '^(y )?(cuant[oa]s? \\w+ hace|hace cuant[oa]s?( \\w+)?)( ya)?( de (eso|esto|ello))?( fue)?( eso)?$',
])
/** "Is that long ago?" */
const isLongAgo = anyOf([
  '^(and |so )?(is|was) (that|it) (a )?(long|long time|while) ago$',
  '^(und )?(ist|war) (das|es) (schon |sehr )?(lange?|lang) her$',
  '^(a |i )?(czy )?(to )?(bylo )?(juz )?dawno( temu)?( to)?( bylo)?$',
  '^(y )?(eso )?(fue )?hace mucho( tiempo)?( de eso| ya)?$',
])
const ofWorkDone = ['oil_last', 'oil_due', 'work_last', 'part_last', 'work_by', 'since_work']

const sinceThen =
  /\b(since( then)?|seit(dem|her)|od (tego czasu|wtedy|tamtej pory)|desde (entonces|eso|ese dia))\b/
const onIt = anyOf([
  '(on|with) (it|that)',
  'damit|drauf|darauf',
  'na (nim|tym)|z nim',
  'con (el|ese|eso)',
])
const soFar = /\b(already|so far|schon|bisher|juz|dotad|ya)\b/
/** "And how many hours has it done since?", "and how many hours are on it already?" */
const asksHoursSince = (text: string) =>
  asksEngineHours(text) && [sinceThen, onIt, soFar].some((words) => words.test(plain(text)))

/** "When did I last change the oil?", "how many hours ago is that?" */
export function timeSinceWork(talk: Talk): Reply | undefined {
  const { question, scopeOf, now, before } = talk
  const isOfTime = [howLongAgo, isLongAgo].some((way) => way.test(plain(question.text).trim()))
  if (!isOfTime && !asksHoursSince(question.text)) return undefined
  const told = askedBefore(talk, before)
  if (!told || !ofWorkDone.includes(told.label)) return undefined
  const scope = scopeOf({ ...now, named: told.parsed.named, dates: {} })
  return scope.related.motorcycle
    ? replyAbout(talk, scope, {
        meant: { category: 'motorcycle', question: questions.motorcycle.work_since! },
        text: `${textOf(told.parsed)} ${question.text}`,
      })
    : undefined
}

const ofOil: Topic[] = ['oil', 'oilChange', 'grade']

/** "When is the oil due?", "and how much goes in?" */
export function amountOfOil(talk: Talk): Reply | undefined {
  const { question, scopeOf, now, earlier, before } = talk
  const last = earlier.at(-1)
  const isOfOil =
    !!last &&
    ofOil.some((topic) => topicsOf(last).has(topic)) &&
    // "with a new filter" is about the oil, too
    [before.at(-1)!, question.text].every((text) =>
      partKindsIn(text).every((kind) => kind === 'filter' || kind === 'oilFilter'),
    )
  if (!isOfOil || !asksHowMuchGoesIn(question.text)) return undefined
  const scope = scopeOf({ ...now, words: [], named: { ...last.named, ...now.named } })
  return scope.related.motorcycle
    ? replyAbout(talk, scope, {
        meant: { category: 'motorcycle', question: questions.motorcycle.what_oil! },
      })
    : undefined
}

const ofOilTold = ['oil_last', 'oil_due', 'oil_kind']
const ofDistance: Topic[] = ['km', 'rode', 'done', 'use']

/** "When did I last change the oil?", "and how many km have I done on it?" */
export function riddenOnThat(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before } = talk
  const said = topicsOf(now)
  const isAmount =
    (said.has('count') || said.has('howMuch')) && ofDistance.some((topic) => said.has(topic))
  const text = plain(question.text)
  if (!isAmount || !onIt.test(text) || !isSoFar(text)) return undefined
  const told = askedBefore(talk, before)
  const bikeId = told?.scope.related.motorcycle
  return bikeId && ofOilTold.includes(told.label) && records.oilOf(bikeId)?.lastDate
    ? { kind: 'figure', goesOn: true, answer: () => riddenOnOil(records, formatter, told.scope) }
    : undefined
}

/** "What did it cost?", "what did they charge me?" */
const ofPrice: Topic[] = [...ofMoney, 'charged']
const onlyPrice: Topic[] = [
  ...(['which', 'count', 'howMuch', 'details', 'done', 'last', 'filler'] as const),
  ...ofPrice,
]
const byHim =
  /\b(he|him|er|ihm|on|mu|jemu|el|le) (charged?|pay|paid|take|took|verlangt|berechnet|gezahlt|bezahlt|wzial|policzyl|zaplacil\w*|cobro|pague)\b/
const toMe = /^(me|mi|mich|mir|mia|mnie)$/

/** "When did I last change the oil?", "and what did that cost me?": that change with its parts, and nothing before it. */
export function priceOfWork(talk: Talk): Reply | undefined {
  const { records, formatter, now, before } = talk
  const isPrice =
    ofPrice.some((topic) => topicsOf(now).has(topic)) &&
    !Object.keys(now.named).length &&
    !asksPutIntoBike(now) &&
    now.words.every(({ text, topics }) =>
      topics.length ? topics.some((topic) => onlyPrice.includes(topic)) : toMe.test(text),
    )
  const told = isPrice ? askedBefore(talk, before) : undefined
  const bikeId = told?.scope.related.motorcycle
  if (!bikeId || !ofWorkDone.includes(told.label)) return undefined
  const { scope } = told
  // what is kept of the question may lack its workshop
  const isService = scope.said.has('service') || topicsIn(before.at(-1)!).has('service')
  // "and what did he charge?" asks for the last bill of the mechanic
  const isOfJob =
    jobsMeant(scope.said).length > 0 || isService || byHim.test(plain(talk.question.text))
  // "and the brake fluid?" may have told of a brake service only
  const isOfPart =
    partKindsOf(scope).length > 0 &&
    (!jobsMeant(scope.said).length || fittingsOf(records, bikeId, textOf(told.parsed)).length > 0)
  // "did I fix anything that day?", "what did that cost?"
  const isOfTime = !!timeMeant(scope) && !jobsMeant(scope.said).length
  const answer = isOfPart ? partPrices : isOfJob && !isOfTime ? jobPrices : latestPrice
  if (answer === latestPrice && (told.label !== 'work_last' || !records.sees('maintenance')))
    return undefined
  const said = new Set<Topic>([...scope.said, 'last', 'fee'])
  return {
    kind: 'figure',
    goesOn: true,
    answer: () => answer(records, formatter, { ...scope, said }),
  }
}

const ofWorkAhead = ['work_on_it', 'work_due', 'bike_check', 'event_prepare']
const willCost =
  /\b(costs?|set me back|how much (will|would) (it|that|this) be|kostet|kosten|macht das|kosztuje|(bedzie|beda) (\w+ ){0,3}kosztowa\w*|kosztowa\w* bedzie|wyniesie|wyjdzie|cuesta|costara|costar|saldra|salir|me sale)\b/
/** "Roughly" asks for the same price. */
const roughly = anyOf([
  'roughly|about|around|approximately|more or less',
  'ungefahr|etwa|circa|ca|so|uber den daumen',
  'mniej wiecej|okolo|orientacyjnie',
  'mas o menos|aproximadamente|por (?=cuanto)',
])
const costedThen = /\b(did|was (it|that|the)|hat|last|letzte\w*|ostatni\w*|ultim[oa])\b/

/** "What is left to do before the next event?", "and what will that cost me?": the parts to buy, by their prices. */
export function priceOfWorkAhead(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, before } = talk
  const text = plain(question.text).replace(new RegExp(roughly, 'g'), ' ').trim()
  const isPrice =
    (category === 'motorcycle' || category === 'progress') &&
    willCost.test(text) &&
    !costedThen.test(text) &&
    !Object.keys(now.named).length &&
    now.words.every(
      ({ text: word, topics }) =>
        willCost.test(word) ||
        roughly.test(word) ||
        (topics.length ? topics.some((topic) => onlyPrice.includes(topic)) : toMe.test(word)),
    )
  const told = isPrice && records.sees('spareParts') ? askedBefore(talk, before) : undefined
  const bikeId = told?.scope.related.motorcycle
  const isOfBikes = !!bikeId || category === 'progress'
  return told && isOfBikes && ofWorkAhead.includes(told.label)
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => priceOfAllToDo(records, formatter, bikeId),
      }
    : undefined
}

const ofTires: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire']

/** "How old are the pads?", "do they last tomorrow?" is about no tire. */
export function partsLast(talk: Talk): Reply | undefined {
  const { category, question, now, before } = talk
  const last = before.at(-1) ?? ''
  const isOfParts = isMeasurable(last) && !partKindsIn(question.text).length
  const isAsked = topicsOf(now).has('endure') || asksIfItLasts(topicsOf(now), plain(question.text))
  const namesTire = ofTires.some((topic) => topicsOf(now).has(topic))
  if (category !== 'motorcycle' || !isOfParts || !isAsked || namesTire) return undefined
  const { records, formatter, scope } = talk
  const id = scope.related.motorcycle ?? scope.id
  return {
    kind: 'figure',
    goesOn: true,
    answer: () => wearOfParts(records, formatter, { id, corners: [], text: last }),
  }
}
