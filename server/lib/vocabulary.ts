import { type Language, languages } from '@/contract/languages'
import type { Texts } from './language'
import { plain } from './plainText'

/** A word or phrase of a text, with the topics that it stands for: none if it is unknown. */
export type Token<Topic extends string> = {
  text: string
  topics: Topic[]
  /** The languages in which it stands for these topics. */
  languages: Language[]
}

/** One word of the table; `start` and `end` say whether a wildcard stands there. */
type Pattern = { core: string; start: boolean; end: boolean }
/** A word or phrase of the table. */
type Term<Topic> = { words: Pattern[]; topic: Topic; language: Language }

/** A wrong letter, or a typo before a wildcard, is only corrected in words of at least this length. */
const long = 7
/** Shorter words are too similar to each other to correct typos, except for two swapped letters. */
const short = 5

/** Whether two words are one typo apart: a missing, extra or wrong letter, or two swapped letters. */
function isSlip(one: string, other: string) {
  const shorter = Math.min(one.length, other.length)
  let start = 0
  while (start < shorter && one[start] === other[start]) start++
  let end = 0
  while (end < shorter - start && one.at(-1 - end) === other.at(-1 - end)) end++
  const left = one.slice(start, one.length - end)
  const right = other.slice(start, other.length - end)
  if (left.length === 2 && right.length === 2 && left === `${right[1]}${right[0]}`) return true
  if (!start || shorter < short) return false
  const isWrong = left.length === 1 && right.length === 1 && shorter >= long
  return isWrong || left.length + right.length === 1
}

function isSlipOf(word: string, { core, end }: Pattern) {
  if (Math.abs(word.length - core.length) <= 1 && isSlip(word, core)) return true
  return (
    end &&
    core.length >= long &&
    word.length >= core.length &&
    [-1, 0, 1].some((more) => isSlip(word.slice(0, core.length + more), core))
  )
}

const toPattern = (word: string): Pattern => ({
  core: word.replaceAll('*', ''),
  start: word.startsWith('*'),
  end: word.endsWith('*'),
})

function matches(word: string | undefined, { core, start, end }: Pattern) {
  if (word === undefined) return false
  if (start) return end ? word.includes(core) : word.endsWith(core)
  return end ? word.startsWith(core) : word === core
}

/** How specific a term is: it rises with the number of words and letters, and wildcards lower it. */
const surenessOf = ({ words }: Term<string>) =>
  words.reduce((sum, { core, start, end }) => sum + 100 + core.length + (start || end ? 0 : 50), 0)

/**
 * A text's language is only recognised if its score is higher than the second best by more than
 * this. A word that exists in one language only scores 1.
 */
const clearLead = 0.4
/** No real word is longer. The limit bounds the time spent on one word. */
const longestWord = 40
/** The greatest size of the cache of looked-up words. */
const mostRemembered = 100_000
/** Correcting typos is slow, so only this many different unknown words of a text are corrected. */
const mostGuesses = 40

/**
 * Finds the topics that a text is about. `table` lists the words and phrases for each topic,
 * separated by commas and in the form that `plain` produces; `*` at the start or end of a word is a
 * wildcard. All languages are searched at once, because riders mix them, and small typos are
 * corrected. The running time is linear in the length of the text, so that long texts don't block
 * the event loop.
 */
export function vocabulary<Topic extends string>(
  table: Record<Topic, Texts>,
  {
    isOther = () => false,
    unguessed,
  }: {
    /** Whether another vocabulary knows a word; such a word is not corrected as a typo. */
    isOther?: (word: string) => boolean
    /** Typos are never corrected to a word of this topic. */
    unguessed?: NoInfer<Topic>
  } = {},
) {
  const terms = Object.entries<Texts>(table).flatMap(([topic, texts]) =>
    languages.flatMap((language) =>
      texts[language]
        .split(',')
        .map((term) => term.trim())
        .filter(Boolean)
        .map((term): Term<Topic> => {
          const words = term.split(' ').map(toPattern)
          return { words, topic: topic as Topic, language } // `Object.entries` returns string keys
        }),
    ),
  )
  const byStart = new Map<string, Term<Topic>[]>()
  const byEnd = terms.filter(({ words: [first] }) => first!.start)
  for (const term of terms) {
    const { core, start } = term.words[0]!
    if (!start) byStart.set(core, [...(byStart.get(core) ?? []), term])
  }
  /**
   * Terms of one word by their first letter, as candidates for correcting typos. A typo leaves this
   * letter in the first or second place.
   */
  const byLetter = new Map<string, Term<Topic>[]>()
  for (const term of terms) {
    const [letter = ''] = term.words[0]!.core
    if (term.words.length === 1 && term.topic !== unguessed)
      byLetter.set(letter, [...(byLetter.get(letter) ?? []), term])
  }
  /**
   * All words of the table, including those that only have a meaning within a phrase: none is a
   * typo.
   */
  const spelled = new Set(terms.flatMap(({ words }) => words.map(({ core }) => core)))

  /** A cache of the terms that can start with a word. */
  const termsByWord = new Map<string, Term<Topic>[]>()
  function startsOf(word: string) {
    const known = termsByWord.get(word)
    if (known) return known
    const found = byEnd.filter(({ words: [first] }) => matches(word, first!))
    for (let length = 1; length <= Math.min(word.length, longestWord); length++)
      for (const term of byStart.get(word.slice(0, length)) ?? [])
        if (matches(word, term.words[0]!)) found.push(term)
    if (termsByWord.size >= mostRemembered) termsByWord.clear()
    termsByWord.set(word, found)
    return found
  }

  /** The terms that match the words from position `at` on. */
  const termsAt = (words: string[], at: number) =>
    startsOf(words[at]!).filter((term) =>
      term.words.every((pattern, index) => !index || matches(words[at + index], pattern)),
    )

  const knows = (word: string) => startsOf(word).some(({ words }) => words.length === 1)

  const corrections = new Map<string, string>()
  /** Typos repeat, and looking for the most similar word takes long. */
  function correctTypo(word: string, language: Language | undefined) {
    const key = `${language} ${word}`
    const corrected = corrections.get(key) ?? mostSimilar(word, language)
    if (corrections.size >= mostRemembered) corrections.clear()
    corrections.set(key, corrected)
    return corrected
  }

  /** Returns the most similar known word of the text's language, or the word itself if there is none. */
  function mostSimilar(word: string, language: Language | undefined) {
    if (word.length < short - 1 || word.length > longestWord || /\d/.test(word)) return word
    const typed = [
      word.replace(/([aou])e/g, '$1'), // "ue" for "ü", as typed on a keyboard without umlauts
      word.replace(/(.)\1+/g, '$1'),
    ].find(knows)
    const isMeant = ({ words, language: of }: Term<Topic>) =>
      (!language || of === language) && isSlipOf(word, words[0]!)
    const meantFrom = (letter: string) => byLetter.get(letter)?.find(isMeant)?.words[0]!.core
    return typed ?? meantFrom(word[0]!) ?? meantFrom(word[1]!) ?? word
  }

  const typedWords = (text: string) => plain(text).split(' ').filter(Boolean)

  /** The words of a text with corrected typos. */
  function wordsOf(text: string, language?: Language) {
    const guesses = new Map<string, string>()
    return typedWords(text).map((word) => {
      if (knows(word) || spelled.has(word) || isOther(word)) return word
      if (!guesses.has(word) && guesses.size < mostGuesses)
        guesses.set(word, correctTypo(word, language))
      return guesses.get(word) ?? word
    })
  }

  const toToken = (text: string, found: Term<Topic>[]): Token<Topic> => ({
    text,
    topics: [...new Set(found.map(({ topic }) => topic))],
    languages: [...new Set(found.map(({ language }) => language))],
  })

  /**
   * Splits words into tokens, so that each word belongs to one token only. Of the terms that start
   * at a word, the most specific one counts, and terms of the given language come first.
   */
  function termsOf(words: string[], language?: Language) {
    const said: Token<Topic>[] = []
    for (let at = 0; at < words.length;) {
      const all = termsAt(words, at)
      const own = all.filter((term) => term.language === language)
      const fitting = own.length ? own : all
      const surest = Math.max(...fitting.map(surenessOf))
      const found = fitting.filter((term) => surenessOf(term) === surest)
      const length = found[0]?.words.length ?? 1
      said.push(toToken(words.slice(at, at + length).join(' '), found))
      at += length
    }
    return said
  }

  /** The language that most words of a text belong to; undefined if no language clearly leads. */
  function languageIn(text: string): Language | undefined {
    const said = termsOf(typedWords(text))
    const sureness = (language: Language) =>
      said.reduce(
        (sum, one) => sum + (one.languages.includes(language) ? 1 / one.languages.length : 0),
        0,
      )
    const [first, second] = languages
      .map((language) => ({ language, sure: sureness(language) }))
      .sort((one, other) => other.sure - one.sure)
    return first!.sure - second!.sure > clearLead ? first!.language : undefined
  }

  /** Splits a text into tokens. Words that exist in several languages are read in the text's own. */
  function read(text: string) {
    const language = languageIn(text)
    return termsOf(wordsOf(text, language), language)
  }

  /** Returns one token for each word, with the topics of all terms of any language that start there. */
  function readAll(text: string) {
    const words = wordsOf(text)
    return words.map((word, at) => toToken(word, termsAt(words, at)))
  }

  return {
    knows,
    languageIn,
    read,
    readAll,
    topicsIn: (text: string) => new Set(readAll(text).flatMap(({ topics }) => topics)),
  }
}

/** Whether tokens contain all given topics, each at most `within` tokens away from the first one. */
export const isSaid = <Topic extends string>(
  said: Token<Topic>[],
  [first, ...others]: Topic[],
  within = said.length,
) =>
  said.some(({ topics }, at) => {
    if (!topics.includes(first!)) return false
    const near = said.slice(Math.max(0, at - within), at + within + 1)
    return others.every((other) => near.some((one) => one.topics.includes(other)))
  })
