/** Follow-ups to what an event cost: which of two was dearer, what the tires for it cost, and then another event. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { dearerOf, eventsPriced } from './answers/eventPrices'
import { eventText } from './answers/recordNames'
import { type Reply, replyWith } from './meanings'
import { moreOfEventSum } from './moreOfEventSum'
import { namesTimeOrPlace } from './moreOfPlaces'
import { completed } from './questions/followUps'
import { ofMoney } from './questions/ofMoney'
import { type ParsedQuestion, topicsOf } from './questions/parsedQuestion'
import { rateNamed } from './questions/rates'
import { askedBefore } from './questions/toldBefore'
import { type Nuance, nuancesIn, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

const noTires: Texts = {
  en: '{event}: what the tires for it cost is not recorded.',
  pl: '{event}: nie zapisano, ile kosztowały opony na ten wyjazd.',
  de: '{event}: Was die Reifen dafür gekostet haben, ist nicht eingetragen.',
  es: '{event}: no está anotado lo que costaron los neumáticos para ese evento.',
}

const spans: Topic[] = ['season', 'month', 'week']

/** The event whose costs the last of some messages asked for. */
export function eventPaid(talk: Talk, before: string[]) {
  const told = askedBefore(talk, before)
  const said = told && topicsOf(told.parsed)
  const isOfEvent =
    !!said &&
    !told.parsed.named.motorcycle &&
    ofMoney.some((topic) => said.has(topic)) &&
    !spans.some((topic) => said.has(topic))
  const { events } = isOfEvent
    ? eventsPriced(talk.records, talk.formatter, told.scope)
    : { events: [] }
  return events.length === 1 ? events[0] : undefined
}

const saysOnly = ({ words }: ParsedQuestion, topics: Topic[]) =>
  words.every(
    (word) =>
      partsOf(word.topics).every((part) => part === 'asking') ||
      word.topics.some((topic) => topics.includes(topic)),
  )

const ofTires: Topic[] = ['tire', 'tires']

/** "And the tires alone?" */
const asksTires = (one: ParsedQuestion) =>
  ofTires.some((topic) => topicsOf(one).has(topic)) &&
  !one.named.tire &&
  saysOnly(one, [...ofTires, ...ofMoney, 'filler'])

/** The messages that asked for whole events. */
const ofEvents = ({ before, read }: Talk) => before.filter((one) => !asksTires(read(one)))

const comparing: Nuance[] = ['dearer', 'dearest', 'cheapest']

/** "What did that weekend cost me?", "and the one at Brno in June?", "which was dearer?" */
function dearerEvent(talk: Talk): Reply | undefined {
  const { records, formatter, question, now } = talk
  const before = ofEvents(talk)
  const nuances = nuancesIn(question.text)
  const isAsked =
    comparing.some((one) => nuances.has(one)) &&
    saysOnly(now, [...ofMoney, 'event', 'most', 'filler'])
  if (!isAsked || before.length < 2) return undefined
  const [own, other] = [eventPaid(talk, before.slice(0, -1)), eventPaid(talk, before)]
  return own && other && own.id !== other.id
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => dearerOf(records, formatter, { events: [own, other] }),
      }
    : undefined
}

/** "What did that day cost me?", "and the tires alone?" No purchase belongs to an event. */
function tiresOfEvent(talk: Talk): Reply | undefined {
  const { records, formatter, now, before } = talk
  const event = asksTires(now) && records.sees('tires') ? eventPaid(talk, before) : undefined
  return event
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => ({ head: formatter.say(noTires, { event: eventText(event, formatter) }) }),
      }
    : undefined
}

/** "What did that day cost me?", "and the tires?", "and the one at Brno in June?" is about the whole of it again. */
function otherEvent(talk: Talk): Reply | undefined {
  const { question, now, before, read } = talk
  if (!asksTires(read(before.at(-1)!)) || !namesTimeOrPlace(now)) return undefined
  const whole = ofEvents(talk)
  const guess = eventPaid(talk, whole) && askedBefore(talk, whole)?.guess
  const [parsed] = completed(talk, question.text, whole).readings
  const reply = guess && replyWith(talk, parsed, guess)
  return reply && { ...reply, goesOn: true }
}

/** "What did that day cost me?", "and without fuel?", "and per day?", "and per lap?" */
function sumOfEvent(talk: Talk): Reply | undefined {
  if (namesTimeOrPlace(talk.now)) return undefined
  const isRate = !!rateNamed(plain(talk.before.at(-1) ?? ''))
  const event =
    eventPaid(talk, talk.before) ??
    (isRate && talk.before.length > 1 ? eventPaid(talk, talk.before.slice(0, -1)) : undefined)
  return event && moreOfEventSum(talk, event)
}

export const moreOfEventCosts = (talk: Talk): Reply | undefined =>
  (talk.category === 'event' || talk.category === 'session') && talk.records.sees('events')
    ? (sumOfEvent(talk) ?? dearerEvent(talk) ?? tiresOfEvent(talk) ?? otherEvent(talk))
    : undefined
