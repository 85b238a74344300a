import { type Language, languages } from '@/contract/languages'
import type { Texts } from './language'
import { plain } from './plainText'

/** A word, or words that belong together, with what it means; nothing where nobody knows it. */
export type Said<Topic extends string> = {
  text: string
  topics: Topic[]
  /** Those in which it means that. */
  languages: Language[]
}

type Pattern = { core: string; start: boolean; end: boolean }
type Term<Topic> = { words: Pattern[]; topic: Topic; language: Language }

/** So long a word is still known by one wrong letter, and by its beginning. */
const long = 7
/** Shorter words are too near to others to be guessed, but for two letters changed about. */
const short = 5

/** Whether one became the other by one slip: a letter too many or too few, two changed about, or a wrong one. */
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

/** The more words and the more letters a term names, the surer it is. */
const surenessOf = ({ words }: Term<string>) =>
  words.reduce((sum, { core, start, end }) => sum + 100 + core.length + (start || end ? 0 : 50), 0)

/** By less than half a word no language is told from another. */
const clearLead = 0.4
/** Nobody types a longer word. */
const longestWord = 40
const mostRemembered = 5000
/** More words that nobody knows make no question. */
const mostGuesses = 40

/**
 * Words by what they mean, with commas between, as `plain` leaves them; a star takes any ending or
 * beginning. All languages are read at once: riders mix them. Small slips of the keyboard are forgiven. The
 * time it takes grows with the text, and no faster.
 */
export function vocabulary<Topic extends string>(
  table: Record<Topic, Texts>,
  {
    isOther = () => false,
    unguessed,
  }: {
    /** Words of another table are no slips of these. */
    isOther?: (word: string) => boolean
    /** Nobody is taken to have meant one of these. */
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
          return { words, topic: topic as Topic, language } // it has no other keys
        }),
    ),
  )
  const byStart = new Map<string, Term<Topic>[]>()
  const byEnd = terms.filter(({ words: [first] }) => first!.start)
  for (const term of terms) {
    const { core, start } = term.words[0]!
    if (!start) byStart.set(core, [...(byStart.get(core) ?? []), term])
  }
  /** One slip leaves the first letter as it was, or makes it the second. */
  const byLetter = new Map<string, Term<Topic>[]>()
  for (const term of terms) {
    const [letter = ''] = term.words[0]!.core
    if (term.words.length === 1 && term.topic !== unguessed)
      byLetter.set(letter, [...(byLetter.get(letter) ?? []), term])
  }
  /** Also those that mean something only beside others. */
  const spelled = new Set(terms.flatMap(({ words }) => words.map(({ core }) => core)))

  /** The terms that a word may begin, remembered for those that riders use again and again. */
  const begun = new Map<string, Term<Topic>[]>()
  function startsOf(word: string) {
    const known = begun.get(word)
    if (known) return known
    const found = byEnd.filter(({ words: [first] }) => matches(word, first!))
    for (let length = 1; length <= Math.min(word.length, longestWord); length++)
      for (const term of byStart.get(word.slice(0, length)) ?? [])
        if (matches(word, term.words[0]!)) found.push(term)
    if (begun.size >= mostRemembered) begun.clear()
    begun.set(word, found)
    return found
  }

  const termsAt = (words: string[], at: number) =>
    startsOf(words[at]!).filter((term) =>
      term.words.every((pattern, index) => !index || matches(words[at + index], pattern)),
    )

  const knows = (word: string) => termsAt([word], 0).length > 0

  /** What somebody meant who typed a word that nobody knows; he made his slip in his own language. */
  function meant(word: string, language: Language | undefined) {
    if (word.length < short - 1 || word.length > longestWord || /\d/.test(word)) return word
    const typed = [
      word.replace(/([aou])e/g, '$1'), // as umlauts are typed without their keys
      word.replace(/(.)\1+/g, '$1'),
    ].find(knows)
    const isMeant = ({ words, language: of }: Term<Topic>) =>
      (!language || of === language) && isSlipOf(word, words[0]!)
    const near = [word[0]!, word[1]!].flatMap((letter) => byLetter.get(letter) ?? [])
    return typed ?? near.find(isMeant)?.words[0]!.core ?? word
  }

  const typedWords = (text: string) => plain(text).split(' ').filter(Boolean)

  function wordsOf(text: string, language?: Language) {
    const guesses = new Map<string, string>()
    return typedWords(text).map((word) => {
      if (knows(word) || spelled.has(word) || isOther(word)) return word
      if (!guesses.has(word) && guesses.size < mostGuesses) guesses.set(word, meant(word, language))
      return guesses.get(word) ?? word
    })
  }

  const toSaid = (text: string, found: Term<Topic>[]): Said<Topic> => ({
    text,
    topics: [...new Set(found.map(({ topic }) => topic))],
    languages: [...new Set(found.map(({ language }) => language))],
  })

  /** Each word once, as a part of the longest term that it can belong to, in one language if it can. */
  function termsOf(words: string[], language?: Language) {
    const said: Said<Topic>[] = []
    for (let at = 0; at < words.length;) {
      const all = termsAt(words, at)
      const own = all.filter((term) => term.language === language)
      const fitting = own.length ? own : all
      const surest = Math.max(...fitting.map(surenessOf))
      const found = fitting.filter((term) => surenessOf(term) === surest)
      const length = found[0]?.words.length ?? 1
      said.push(toSaid(words.slice(at, at + length).join(' '), found))
      at += length
    }
    return said
  }

  /** The language that most words belong to; nothing where two are as likely. */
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

  /** What the words of a text mean, as its writer speaks. */
  function read(text: string) {
    const language = languageIn(text)
    return termsOf(wordsOf(text, language), language)
  }

  /** Each word with all that it could mean, alone or with those after it. */
  function readAll(text: string) {
    const words = wordsOf(text)
    return words.map((word, at) => toSaid(word, termsAt(words, at)))
  }

  return {
    knows,
    languageIn,
    read,
    readAll,
    topicsIn: (text: string) => new Set(readAll(text).flatMap(({ topics }) => topics)),
  }
}

/** Whether all of some topics are said, no more than so many words from the first of them. */
export const isSaid = <Topic extends string>(
  said: Said<Topic>[],
  [first, ...others]: Topic[],
  within = said.length,
) =>
  said.some(({ topics }, at) => {
    if (!topics.includes(first!)) return false
    const near = said.slice(Math.max(0, at - within), at + within + 1)
    return others.every((other) => near.some((one) => one.topics.includes(other)))
  })
