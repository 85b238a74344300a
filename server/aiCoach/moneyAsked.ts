/**
 * Messages about money whose answer must hold all that is recorded, or nothing: what riding costs as a whole, and what
 * was paid for things that no record holds. A neighbouring price would be taken for the answer.
 */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { bikeCostsPerKm } from './answers/bikeCostsPerKm'
import { tiresBeside } from './answers/costRates'
import { eventAsked } from './answers/eventAsked'
import { isOfAll } from './answers/eventPrices'
import { unrecordedOfEvent } from './answers/eventUnrecorded'
import { sentencesOf } from './answers/infoText'
import { paidToMechanics } from './answers/mechanicCosts'
import { sharedCosts } from './answers/sharedCosts'
import { spending } from './answers/spendingAnswers'
import { priceOfSet, rateOfTires, tiresPerRide } from './answers/tiresPerRide'
import { trackDayPrices } from './answers/trackDayPrices'
import { notRecordedCosts } from './answers/unrecordedCosts'
import { unrecordedDearer } from './answers/unrecordedDearer'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import {
  asksAmountOfFuel,
  asksCostSoFar,
  asksHowPoor,
  asksPaid,
  asksShareOfTires,
  asksSpentOn,
  isBesideCosts,
  namesHobby,
  namesOnlyUnrecorded,
  namesWholeSpan,
  unrecordedCostsIn,
} from './questions/costsOfRiding'
import { anyOf } from './questions/askingHow'
import { spellDialect } from './questions/dialects'
import { longestUnderstood } from './questions/followUps'
import { type Names, namesOf } from './questions/namedRecords'
import { namesOnly } from './questions/namesOnly'
import { ofMoney } from './questions/ofMoney'
import { clausesOf, parseQuestion, startsAsking, topicsOf } from './questions/parsedQuestion'
import { namesWrenching } from './questions/pricesByWords'
import { rateNamed } from './questions/rates'
import { type Scope, scopeOf } from './questions/scope'
import { beside, type Nuance, partsOf, type Topic } from './questions/topics'
import type { RiderRecords } from './riderRecords'

type Asked = { records: RiderRecords; formatter: Formatter; question: CoachQuestion }

const isOfMoney = ({ said }: Scope) => ofMoney.some((topic) => said.has(topic))

const scopeIn = ({ records, formatter, question }: Asked, text: string) =>
  scopeOf(records, formatter, question, parseQuestion(namesOf(records), spellDialect(text)))

const ofRecorded: Topic[] = beside('tire tires part service stock oil')

/** "She asked over breakfast what this costs. How much did I sink into the R6?" asks for no breakfast. */
export function withoutCostsTold(known: Names, message: string) {
  const clauses = clausesOf(message)
  const told = clauses.findLastIndex((clause) => unrecordedCostsIn(plain(clause)).length > 0)
  const asked = told < 0 ? [] : clauses.slice(told + 1)
  const isOfOwnThing = asked.some((clause) => {
    const text = plain(clause)
    const parsed = parseQuestion(known, spellDialect(clause))
    const said = topicsOf(parsed)
    const isOfCosts =
      ofMoney.some((topic) => said.has(topic)) || asksPaid(text) || asksCostSoFar(text)
    const namesThing =
      Object.keys(parsed.named).length > 0 || said.has('bike') || namesWholeSpan(text)
    return startsAsking(clause) && isOfCosts && namesThing
  })
  return isOfOwnThing ? `${asked.join(', ')}?` : message
}

/** What a message asks the cost of, if no record holds any of it. */
function unrecordedCosts(asked: Asked, before: string[]): Reply | undefined {
  const { records, formatter, question } = asked
  const text = plain(question.text)
  const things = unrecordedCostsIn(text)
  if (!things.length) return undefined
  const scope = scopeIn(asked, question.text)
  // "what did that weekend cost me?", "and the hotel?", "and the gas?"
  const isMore = namesOnlyUnrecorded(text)
  const last = isMore ? before.findLast((one) => !namesOnlyUnrecorded(plain(one))) : undefined
  const isPart = last !== undefined && (isOfMoney(scopeIn(asked, last)) || asksPaid(plain(last)))
  const isWhole =
    (isOfMoney(scope) || asksPaid(text) || asksSpentOn(text)) &&
    !isOfAll(scope) &&
    !scope.nuances.has('entryFee') &&
    !ofRecorded.some((topic) => scope.said.has(topic)) &&
    !isBesideCosts(text) &&
    !asksAmountOfFuel(text) &&
    !unrecordedOfEvent(scope, text)
  if (!isPart && !isWhole) return undefined
  const event = records.sees('events') ? eventAsked(records, scope) : undefined
  const isTold = sentencesOf(event?.info ?? null).some((sentence) =>
    things.some(({ words }) => words.test(plain(sentence))),
  )
  return isTold
    ? undefined
    : {
        kind: 'figure',
        goesOn: isPart,
        answer: () => ({
          head: notRecordedCosts(
            things.map(({ name }) => name),
            formatter,
          ),
        }),
      }
}

const ofRateAlone: Topic[] = beside('rate each day lap km event track howMuch count', ofMoney)
const ofWhole: Topic[] = beside('charged details howMuch count altogether ride rode', ofMoney)
const ofSome: Nuance[] = [
  ...([
    'cheapest',
    'dearest',
    'dearer',
    'than',
    'perDay',
    'perKm',
    'perMonth',
    'perSession',
  ] as const),
  ...(['entryFee', 'severalEvents', 'withoutEvents', 'withoutTires', 'labour', 'isPaid'] as const),
]

/** On these pages, "what did I spend this year?" is about what they show. */
const ofOwnCosts = ['motorcycle', 'tire', 'track', 'setup', 'training']

/** The time whose costs a clause asks for, all together: "what did the hobby cost me this year?" */
function wholeOf(asked: Asked, clause: string): Scope | undefined {
  const text = plain(spellDialect(clause))
  const progress = { ...asked.question, category: 'progress' as const, id: '' }
  const scope = scopeIn({ ...asked, question: progress }, clause)
  const { said, nuances, named, places, organizer, mechanic, coming } = scope
  // "what will next season cost?", but not "what does the one next October cost?"
  const past = scope.past ?? (coming?.from.endsWith('-01-01') ? coming : undefined)
  const isOfYear = said.has('season') || !!past?.from.endsWith('-01-01')
  const isSpan = isOfYear && !ofOwnCosts.includes(asked.question.category)
  const isNarrowed = places.length > 0 || !!organizer || !!mechanic || Object.keys(named).length > 0
  const isWhole =
    (isOfMoney(scope) || asksPaid(text)) &&
    !isNarrowed &&
    !said.has('most') &&
    !ofSome.some((one) => nuances.has(one)) &&
    (namesHobby(text) || (!!past && (isSpan || namesWholeSpan(text)) && namesOnly(said, ofWhole)))
  return isWhole ? { ...scope, past } : undefined
}

/** The same for a message of several clauses that asks for nothing else. */
function wholeCosts(asked: Asked, message: string): Scope | undefined {
  const clauses = clausesOf(message)
  const [whole] = clauses.flatMap((clause) => wholeOf(asked, clause) ?? [])
  const isOnly = clauses.filter(startsAsking).every(
    (clause) =>
      !!wholeOf(asked, clause) ||
      asksHowPoor(plain(clause)) ||
      // "just tell me a number"
      namesOnly(scopeIn(asked, clause).said, ofWhole),
  )
  return isOnly ? whole : undefined
}

/** "What did this season cost me?", "and how much of it went on tires?", "and last year?" */
function costsOfRiding(asked: Asked, before: string[]): Reply | undefined {
  const { records, formatter, question } = asked
  if (records.owner.grant) return undefined
  const all = scopeIn(asked, question.text)
  const told = (scope: Scope, goesOn = false): Reply => ({
    kind: 'figure',
    goesOn,
    answer: () =>
      spending(records, formatter, {
        ...scope,
        said: new Set(['spent' as const, ...(all.said.has('fuel') ? ['fuel' as const] : [])]),
        nuances: new Set(
          (['lodging', 'catering', 'travelling'] as const).filter((one) => all.nuances.has(one)),
        ),
      }),
  })
  const whole = wholeCosts(asked, question.text)
  if (whole) return told(whole)
  const last = before.at(-1)
  const then = last === undefined ? undefined : wholeCosts(asked, last)
  if (!then) return undefined
  const { words, named } = parseQuestion(namesOf(records), spellDialect(question.text))
  const beside = then.past && tiresBeside(records, formatter)
  if (beside && !named.tire && asksShareOfTires(plain(question.text)))
    return { kind: 'figure', goesOn: true, answer: () => ({ head: beside }) }
  const { past } = scopeIn(
    { ...asked, question: { ...question, category: 'progress', id: '' } },
    question.text,
  )
  const isOnlyTime =
    words.length > 0 && words.every((word) => partsOf(word.topics).every((part) => part === 'time'))
  return past && isOnlyTime && !Object.keys(named).length
    ? told({ ...then, past }, true)
    : undefined
}

/** "What do tires cost me per track day?" asks for no entry fees, nor does "and per track day?" after the price of a set. */
function costsOfTires(asked: Asked, before: string[]): Reply | undefined {
  const { records, formatter, question } = asked
  if (!records.sees('tires')) return undefined
  const text = plain(question.text)
  const scope = scopeIn(asked, question.text)
  const last = before.at(-1)
  const isNext =
    !!last &&
    namesOnly(scope.said, ofRateAlone) &&
    !!priceOfSet(records, formatter, scopeIn(asked, last), plain(last))
  const rate = isNext ? rateNamed(text) : rateOfTires(scope, text)
  const told =
    (rate && tiresPerRide(records, formatter, scope, rate)) ??
    priceOfSet(records, formatter, scope, text)
  return told && { kind: 'figure', goesOn: isNext, answer: () => told }
}

const ofLabour: Topic[] = [...ofWhole, ...beside('service done bike season month here')]

/** "What did the workshop cost me this year?" asks neither for the parts nor for track days. */
function paidForLabour(asked: Asked): Reply | undefined {
  const { records, formatter, question } = asked
  const scope = scopeIn(asked, question.text)
  const { said, nuances } = scope
  const isOfLabour =
    nuances.has('mechanic') &&
    (isOfMoney(scope) || asksPaid(plain(question.text))) &&
    !said.has('most') &&
    !namesWrenching(plain(question.text)) &&
    namesOnly(said, ofLabour)
  const paid =
    isOfLabour && records.sees('maintenance')
      ? paidToMechanics(records, formatter, scope)
      : undefined
  return paid && { kind: 'figure', answer: () => paid }
}

const inAll = anyOf([
  'so far|up to now|until now|to date|altogether|in total|in all|overall|since (i|we) (\\w+ )?(got|have|had|bought|own)',
  'bisher|bislang|bis jetzt|insgesamt|gesamt|zusammen|im ganzen|alles in allem|seit (ich|i) (sie|es|das)',
  'dotad|dotychczas|do tej pory|lacznie|razem|w sumie|ogolem|odkad',
  'hasta ahora|hasta hoy|en total|en conjunto|desde que',
])

/** "What has the maintenance of the R6 cost so far?" asks for more than the last bill. */
function allServicePaid(asked: Asked): Reply | undefined {
  const { records, formatter, question } = asked
  const text = plain(question.text)
  if (!inAll.test(text) || !records.sees('maintenance')) return undefined
  const scope = scopeIn(asked, question.text)
  const { said } = scope
  const isOfService =
    said.has('service') &&
    (isOfMoney(scope) || asksPaid(text)) &&
    !said.has('last') &&
    !said.has('next') &&
    namesOnly(said, ofLabour)
  const ofAll = { ...scope, said: new Set<Topic>(['service', 'spent']) }
  return isOfService
    ? { kind: 'figure', answer: () => spending(records, formatter, ofAll) }
    : undefined
}

/** The reply to such a message; `before` holds the earlier ones. */
export function moneyAsked(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  before: string[],
): Reply | undefined {
  if (question.text.length > longestUnderstood) return undefined
  const dearer =
    unrecordedDearer(records, formatter, question) ??
    bikeCostsPerKm(records, formatter, question.text)
  if (dearer) return { kind: 'figure', answer: () => dearer }
  const asked = { records, formatter, question }
  const ofMessage = {
    message: question.text,
    scopeNow: () => scopeIn(asked, question.text),
  }
  const told =
    sharedCosts(records, formatter, ofMessage) ?? trackDayPrices(records, formatter, ofMessage)
  if (told) return { kind: 'figure', answer: () => told }
  const ofOne = costsOfTires(asked, before) ?? paidForLabour(asked) ?? allServicePaid(asked)
  if (ofOne) return ofOne
  return unrecordedCosts(asked, before) ?? costsOfRiding(asked, before)
}
