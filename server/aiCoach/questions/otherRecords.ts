/** Finds the records that a question names by their difference: "the other one" and "the wet one". */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Names } from './namedRecords'
import { type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { setupsNamed } from './setupsNamed'
import { nuancesIn, type Topic } from './topics'

type Kind = 'motorcycle' | 'setup'

/** The motorcycle and the setup that a question means without naming them. */
export type Present = { [kind in Kind]?: string }

export const saysOther =
  /^(?:beim |im |am )?(the other one|other|ander(e|er|en|em|es)|der andere|zweite[nrs]?|ta druga|tej drugiej|drug(i|a|ie|iej|im|iego)|inn(y|a|e|ej|ym)|la otra|el otro|otr[oa])$/

/** "The same on the other one?" */
const alike = /^(same|gleich\w*|auch|samo|tak|tez|igual|mismo|tambien)$/

/** The record beside this one, if there are only two. */
const onlyOther = <Item extends { id: string }>(all: Item[], id: string | undefined) => {
  const [found, ...more] = all.filter((one) => one.id !== id)
  return more.length ? undefined : found
}

const kindTopics: Record<Kind, Topic> = { motorcycle: 'bike', setup: 'setup' }

type Asked = {
  before: ParsedQuestion
  now: ParsedQuestion
  present: Present
  /** The kind of record on whose page the rider asks. */
  category: AiCoachCategory
}

/** The record that "and the other one?" means, if there are only two of its kind. */
export function otherOne(
  known: Names,
  { before, now, present, category }: Asked,
): Present | undefined {
  const said = now.words.filter(({ topics }) => !topics.includes('filler'))
  // "and the R6?"
  if (now.named.motorcycle && said.every(({ text, topics }) => !text && topics.includes('bike')))
    return { motorcycle: now.named.motorcycle }
  const isOther = said.some(({ text }) => saysOther.test(text))
  const kinds: Kind[] = ['motorcycle', 'setup']
  const isKind = (kind: Kind) => said.some(({ topics }) => topics.includes(kindTopics[kind]))
  const isOnly = said.every(
    ({ text, topics }) =>
      saysOther.test(text) ||
      alike.test(text) ||
      kinds.some((kind) => topics.includes(kindTopics[kind])),
  )
  if (category === 'setup' && !isOther && said.every(isWeatherOrSetup))
    return namedByWeather(known, now, present)
  // "do I have another one?" asks for a spare part
  const isOwned = now.words.some(({ topics }) => topics.includes('own'))
  if (!isOther || !isOnly || isOwned) return undefined
  const kind =
    kinds.find(isKind) ??
    kinds.find((one) => before.named[one]) ??
    kinds.find((one) => one === category) ??
    // on the page of a tire, the other one is that on the other wheel
    (category === 'tire' ? undefined : 'motorcycle')
  const meant = kind && (before.named[kind] ?? present[kind])
  const found = meant && onlyOther<{ id: string }>(known.garage[kind], meant)
  return found ? { [kind]: found.id } : undefined
}

export const ofWeather: Topic[] = [
  'wet',
  'rainKind',
  'weather',
  'dry',
  'condition',
  'temperature',
  'hot',
  'cold',
]

const isWeatherOrSetup = ({ topics }: { topics: Topic[] }) =>
  !topics.length || topics.some((topic) => topic === 'setup' || ofWeather.includes(topic))

/** "And the wet one?" after a question about another setup. */
function namedByWeather(known: Names, now: ParsedQuestion, present: Present) {
  const { setup } = namingSetup(known, now, { present }).named
  return setup ? { setup } : undefined
}

/** "The gearing of the wet one" names a setup and no weather. */
export function namingSetup(
  { garage }: Names,
  parsed: ParsedQuestion,
  { present, isOfSettings }: { present: Present; isOfSettings?: boolean },
): ParsedQuestion {
  const own = garage.setup.find(({ id }) => id === present.setup)
  const motorcycle = parsed.named.motorcycle ?? own?.motorcycleId ?? present.motorcycle
  const found = setupsNamed(garage.setup, textOf(parsed), { motorcycle, isOfSettings })
  if (parsed.named.setup || found.length !== 1) return parsed
  return {
    ...parsed,
    words: parsed.words.filter(({ topics }) => !topics.some((topic) => ofWeather.includes(topic))),
    named: { ...parsed.named, setup: found[0]!.id },
  }
}

/**
 * "What differs from the wet one?", "on which tires was that?" and "more laps on this or on F3?", "how old is it?": the
 * second question is about the record of the page, not about the other one.
 */
export function ofOwnRecord(category: AiCoachCategory, before: ParsedQuestion): ParsedQuestion {
  if (category !== 'setup' && category !== 'tire') return before
  const said = topicsOf(before)
  const nuances = nuancesIn(textOf(before))
  const isCompared =
    said.has('compare') ||
    said.has('unlike') ||
    (category === 'tire' && (nuances.has('moreThan') || nuances.has('moreOrLess')))
  if (!isCompared) return before
  const { [category]: _, ...named } = before.named
  return {
    ...before,
    words: before.words.filter(
      ({ text, topics }) =>
        !topics.some((topic) => ofWeather.includes(topic) || (topic === category && !text)),
    ),
    named,
  }
}

const comparing: Topic[] = ['best', 'fast', 'faster', 'progress', 'compounds', 'tire', 'setup']

/** On the page of one of two motorcycles, "what km is the other one at?" means the second. */
export function otherBikeMeant(
  bikes: { id: string }[],
  { category, id }: { category: AiCoachCategory; id: string },
  parsed: ParsedQuestion,
) {
  const said = topicsOf(parsed)
  if (category !== 'motorcycle' || comparing.some((topic) => said.has(topic))) return undefined
  const other = onlyOther(bikes, id)
  return other && nuancesIn(textOf(parsed)).has('otherBike') ? other.id : undefined
}
