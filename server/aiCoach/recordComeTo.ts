/** "How many laps has this tire done?", "and the R5?", "when did I buy it?": the third question is about the R5. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { sessionNamedBeside } from './answers/comparedInDay'
import { ofAge } from './answers/comparedTires'
import { asksPartner } from './answers/tirePartners'
import type { Formatter } from './formatter'
import { asksReasonOnly } from './questions/askingHow'
import { spellOtherMeant } from './questions/corrections'
import { comparesOtherDay } from './questions/comparedRides'
import { isComparing } from './questions/figureSaid'
import { followingOf } from './questions/followingOf'
import type { Names } from './questions/namedRecords'
import { ofWeather, saysOther } from './questions/otherRecords'
import { type ParsedQuestion, parseQuestion, textOf, topicsOf } from './questions/parsedQuestion'
import { spellBikes, spellBySize } from './questions/spelledBikes'
import { spellPlaces } from './questions/spelledPlaces'
import { asksLaterEvent } from './questions/restOfQuestion'
import { stepSaid } from './questions/stepSaid'
import {
  type Nuance,
  nuancesIn,
  type Part,
  partsOf,
  type Topic,
  topicsIn,
} from './questions/topics'
import { isEntered, recordsTold } from './recordsTold'
import type { RiderRecords } from './riderRecords'

type Category = Exclude<AiCoachCategory, 'progress' | 'training'>

const nounsOf: Record<Category, Topic[]> = {
  motorcycle: ['bike'],
  setup: ['setup'],
  tire: ['tire', 'tires', 'frontTire', 'rearTire', 'front', 'rear'],
  track: ['track'],
  event: ['event', 'day', 'weekend'],
  session: ['session', 'raceRun', 'qualifying', 'day'],
}

const hasRecord = (category: AiCoachCategory): category is Category =>
  Object.hasOwn(nounsOf, category)

const comparing: Nuance[] = ['dearer', 'moreOrLess', 'oneOfTwo', 'valuesCompared']
const both =
  /\b(both|(the|of|those) (two|2)|of them|together|beide\w*|zusammen|obie|oba|obu|razem|dwoch|l[ao]s dos|amb[oa]s|junt[oa]s|differ\w*|unterschied\w*|rozni\w*|diferen\w*)\b/
const whichOne =
  /\b(which (one )?(has|had|did|do|am)|welche[rs]? (hat|hatte|fahre?|bin)|ktor[aey] (ma|mial\w*)|cual (tiene|lleva))\b/

/** "Which is newer?" and "how much for both?" are about the record of the page as well as the other one. */
function isOfBoth(category: Category, text: string) {
  const said = plain(text)
  if (category === 'session' && comparesOtherDay(said)) return false
  const nuances = nuancesIn(text)
  const isOfThings = category === 'motorcycle' || category === 'setup' || category === 'tire'
  return (
    both.test(said) ||
    ofAge.test(said) ||
    (isOfThings && whichOne.test(said)) ||
    isComparing(nuances) ||
    comparing.some((one) => nuances.has(one))
  )
}

const here = /\b(here(?! (is|s|are)\b)|hier|tu|tutaj|aqui|aca)\b/
const demonstrative = /^(this|these|dies\w*|ta|ten|tej|te|tego|tym|est[ea])$/
const onlyThis =
  /^((and|und|a|i|y|what about|was ist mit|co z|que hay de) )?((on|in|for|with|of|auf|bei|mit|fur|an|na|w|z|dla|przy|en|con|de|para) )?\S+$/

/** "And this one?", "how old is this tire?" and, of a track, "how often was I here?" mean the page again. */
function meansPage(category: Category, text: string) {
  const said = plain(text)
  if (here.test(said) && category !== 'event' && category !== 'session') return true
  const words = said.split(' ')
  return words.some(
    (word, at) =>
      demonstrative.test(word) &&
      (words[at + 1] === 'one' ||
        nounsOf[category].some((topic) => topicsIn(words[at + 1] ?? '').has(topic)) ||
        (at === words.length - 1 && onlyThis.test(said))),
  )
}

/** Whether a message calls a thing or a track by its name. */
const saysName = (category: Category, { named }: ParsedQuestion) =>
  !!{ ...named, track: named.place, event: undefined, session: undefined }[category]

const namesDay = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => partsOf(topics).some((part) => part === 'time' || part === 'place'))

/** By what riders tell one record from another, beside its name. */
const differences: Record<Category, Part[]> = {
  motorcycle: [],
  setup: ['weather', 'heat'],
  tire: ['end'],
  track: [],
  event: ['time'],
  session: ['time', 'weather'],
}
const pointing: Topic[] = ['ordinal', 'otherEnd', 'raceRun', 'qualifying']
const beside: Nuance[] = ['sessionBefore', 'oneBefore', 'oneAfter']

/** Whether a message says which record it means, and beside that at most what was asked already. */
function onlyPoints(category: Category, parsed: ParsedQuestion, asked: ReadonlySet<Topic>) {
  const isCalled = saysName(category, parsed)
  const points = ({ text, topics }: ParsedQuestion['words'][number]) =>
    !text ||
    saysOther.test(text) ||
    partsOf(topics).some((part) => differences[category].includes(part)) ||
    topics.some(
      (topic) => pointing.includes(topic) || (category === 'setup' && ofWeather.includes(topic)),
    )
  // "and at Poznań in May?"
  const isMore = (part: Part) =>
    part === 'place' || (isCalled && part !== 'thing' && part !== 'asking')
  const saysNoMore = ({ topics }: ParsedQuestion['words'][number]) =>
    topics.some((topic) => asked.has(topic) || nounsOf[category].includes(topic)) ||
    (topics.length > 0 && partsOf(topics).every(isMore))
  const nuances = nuancesIn(textOf(parsed))
  return (
    (parsed.words.some(points) || beside.some((one) => nuances.has(one))) &&
    parsed.words.every((word) => points(word) || saysNoMore(word))
  )
}

/** A track or a thing in words that name no other. */
function nameOf(known: Names, category: 'motorcycle' | 'setup' | 'tire' | 'track', id: string) {
  const names =
    category === 'track'
      ? known.places.filter(({ place }) => place.id === id).map(({ words }) => ['in', ...words])
      : known.things.filter((one) => one.kind === category && one.id === id).map((one) => one.words)
  return names
    .map((words) => words.join(' '))
    .find((name) => {
      const { place, ...named } = parseQuestion(known, name).named
      return (category === 'track' ? place?.id : named[category]) === id
    })
}

/** What a rider would have said to name a record; the sessions of a day have no names. */
function callingOf(records: RiderRecords, known: Names, category: Category, id: string) {
  const dayAt = (trackId: string, day: string) =>
    [nameOf(known, 'track', trackId), day.slice(0, 10)].filter(Boolean).join(' ')
  if (category === 'event') {
    const { trackId, startDate } = records.event(id)
    return dayAt(trackId, startDate ?? '')
  }
  if (category !== 'session') return nameOf(known, category, id)
  const other = isEntered(records, id) ? undefined : records.rides().find(({ day }) => day === id)
  return other && dayAt(other.trackId, other.day)
}

/** "I went out in the first session, how far off my best was I?" */
function rideToldIn(records: RiderRecords, page: string, text: string) {
  const clauses = text.split(/[,.;:!]\s/)
  return clauses.length > 1 && comparesOtherDay(plain(clauses.at(-1)!))
    ? sessionNamedBeside(records, page, plain(clauses.at(-2)!))
    : undefined
}

/** The number of earlier messages that are looked at. */
const mostRead = 20

/** What the rider said, and what the coach answered. */
export type Exchange = { text: string; answer: string }

/**
 * Returns the record that a conversation has come to, which takes the place of the page's own, and what the rider said
 * before as if he had asked it there.
 */
export function recordComeTo(
  records: RiderRecords,
  known: Names,
  { category: kind, id: page, text, template }: CoachQuestion,
  { before, formatter }: { before: Exchange[]; formatter: Formatter },
): { id: string; followed: Exchange[] } {
  const told =
    kind === 'session' && template === 'custom' ? rideToldIn(records, page, text) : undefined
  const own = { id: told ?? page, followed: before }
  if (told) return own
  if (!hasRecord(kind) || template !== 'custom' || !before.length) return own
  const category: Category = kind
  // "which is dearer?", "why?"
  const isMore =
    asksReasonOnly(text) || followingOf(text, parseQuestion(known, text)) === 'reference'
  if (isOfBoth(category, text) || (isMore && isOfBoth(category, before.at(-1)!.text))) return own

  const read = recordsTold(records, category, formatter)
  const asked = new Set<Topic>()
  let id = page
  let followed: Exchange[] = []
  /** What named the record that isn't the page's. */
  let name: Exchange | undefined
  let namesOthers = false
  function goTo(record: string, { text: said, answer }: Partial<Exchange> = {}) {
    const needsName = namesOthers || (category === 'session' && !isEntered(records, record))
    const others = followed.filter((one) => one.text !== name?.text)
    const called = said ?? (needsName ? callingOf(records, known, category, record) : undefined)
    name = called && record !== page ? { text: called, answer: answer ?? '' } : undefined
    followed = name ? [...others, name] : others
    id = record
  }
  for (const one of before.slice(-mostRead)) {
    const parsed = parseQuestion(
      known,
      spellOtherMeant(known, spellBikes(known, spellBySize(known, spellPlaces(known, one.text)))),
    )
    const isCalled = saysName(category, parsed)
    // "which rear was on with it?"
    const isPartner =
      category === 'tire' && asksPartner({ said: topicsOf(parsed) }, plain(one.text))
    // "when do I ride next after this?", "is that booked?"
    const isOfLater = category === 'event' && asksLaterEvent(plain(one.text))
    const isOnly =
      onlyPoints(category, parsed, asked) || !!stepSaid(one.text) || isPartner || isOfLater
    const isCompared = isOfBoth(category, one.text)
    // "how did the first one go?"
    const named =
      category === 'session' && !isCompared
        ? sessionNamedBeside(records, page, plain(one.text))
        : undefined
    const all = (isOnly || named || id !== page) && !isCompared ? read(one.answer) : []
    const [told, ...more] = named && all.includes(named) ? [named] : all
    const isOther = told && !more.length && (isOnly || told === named || told === page)
    const isBack = !isCompared && meansPage(category, one.text)
    const next = isBack ? page : isOther ? told : id
    // "and the other one?" would point back from there
    if (next === id || !isOnly) {
      followed.push(one)
      namesOthers ||= isCalled || (category === 'event' && namesDay(parsed))
    } else {
      // as if the question before it had been asked there
      followed = followed.map((said, at) =>
        at < followed.length - 1 ? said : { ...said, answer: one.answer },
      )
    }
    if (next !== id) goTo(next, { answer: one.answer, text: isCalled ? one.text : undefined })
    for (const topic of topicsOf(parsed)) asked.add(topic)
  }
  if (id !== page && meansPage(category, text)) goTo(page)
  return { id: category !== 'session' || isEntered(records, id) ? id : page, followed }
}
