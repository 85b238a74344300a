import type { Said } from '../lib/vocabulary'
import { type Named, type Names, takeNames } from './names'
import { type Part, partsOf, read, type Topic } from './topics'

/** A question taken apart. */
export type Reading = {
  words: Said<Topic>[]
  named: Named
  /** "2025", where it says so. */
  year?: string
}

const isNumber = ({ text }: Said<Topic>) => /^\d{1,3}$/.test(text)
const isYear = ({ text }: Said<Topic>) => /^20\d\d$/.test(text)

/** The number of a corner belongs to its word. */
const isCornerNumber = ({ text }: Said<Topic>, before: Said<Topic> | undefined) =>
  /^\d\d?$/.test(text) && !!before?.topics.includes('corner')

/** A name stands for the thing that it names. */
const namedTopics: Record<keyof Named, Topic> = {
  place: 'here',
  motorcycle: 'bike',
  setup: 'setup',
  tire: 'tire',
}

export function readQuestion(known: Names, text: string): Reading {
  const { named, text: left } = takeNames(known, text)
  const words = read(left)
  const names = Object.keys(named) as (keyof Named)[] // it has no other keys
  return {
    named,
    year: words.find(isYear)?.text,
    words: [
      ...words
        .filter((word, at) => !isCornerNumber(word, words[at - 1]))
        .map((word) =>
          isNumber(word) && !word.topics.length ? { ...word, topics: ['amount' as const] } : word,
        )
        .map((word) => (isYear(word) ? { ...word, topics: ['season' as const] } : word)),
      ...names.map((name) => ({ text: '', topics: [namedTopics[name]], languages: [] })),
    ],
  }
}

/** Whether every word means something. */
export const isKnown = ({ words }: Reading) => words.every(({ topics }) => topics.length > 0)

export const topicsOf = ({ words }: Reading) => new Set(words.flatMap(({ topics }) => topics))

export const textOf = ({ words }: Reading) => words.map(({ text }) => text).join(' ')

export const clausesOf = (text: string) =>
  text.split(/[.,;:!?\n]/).filter((clause) => clause.trim())

/**
 * "Front brake feels great today, best lap?": what is told before the question is no part of it, but for
 * where and when, and for words that nobody knows.
 */
export function askedLast(told: Reading, asked: Reading): Reading {
  const isCircumstance = (part: Part) => part === 'time' || part === 'place' || part === 'weather'
  const isUnknown = ({ topics }: Said<Topic>) => topics.length === 0
  const kept = told.words.filter(
    (word) =>
      isUnknown(word) || (partsOf(word.topics)[0] && partsOf(word.topics).every(isCircumstance)),
  )
  return {
    words: [...kept, ...asked.words],
    named: { ...told.named, ...asked.named },
    year: asked.year ?? told.year,
  }
}
