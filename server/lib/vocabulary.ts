import { plain } from './plainText'

/** In letters. Words from this length on are recognised with a wrong letter, and by their beginning. */
const long = 7

/**
 * Whether two words differ by one typing error: a missing or additional letter, two swapped ones or, in
 * long words, a wrong one. The first and the last letter must be right.
 */
function isSlip(one: string, other: string) {
  const shorter = Math.min(one.length, other.length)
  let start = 0
  while (start < shorter && one[start] === other[start]) start++
  let end = 0
  while (end < shorter - start && one.at(-1 - end) === other.at(-1 - end)) end++
  const left = one.slice(start, one.length - end)
  const right = other.slice(start, other.length - end)
  if (!start || !end) return false
  const isSwapped = left.length === 2 && left === `${right[1]}${right[0]}`
  const isWrong = left.length === 1 && right.length === 1 && shorter >= long
  return isSwapped || isWrong || left.length + right.length === 1
}

/** In letters. Shorter words are not corrected: too many others are similar. */
const shortest = 5

/** Corrects a typing error: returns the known word that is similar, or the word itself. */
function meant(word: string, stems: string[]) {
  const isMeant = (stem: string) =>
    isSlip(word, stem) ||
    (stem.length >= long &&
      [-1, 0, 1].some((more) => isSlip(word.slice(0, stem.length + more), stem)))
  return word.length < shortest || /\d/.test(word) ? word : (stems.find(isMeant) ?? word)
}

const pattern = (terms: string[]) =>
  new RegExp(`\\b(?:${terms.join('|').replaceAll('*', '\\w*')})\\b`)

/**
 * Finds topics in a question by keywords, with tolerance for typing errors (fuzzy matching). The
 * keywords of all languages are searched at once, since riders mix them. They are separated by commas,
 * normalized like `plain` does, and `*` stands for any letters.
 */
export function vocabulary<Topic extends string>(words: Record<Topic, string>) {
  const termsOf = Object.entries<string>(words).map(([topic, said]) => {
    const terms = said.split(',').map((term) => term.trim())
    return { topic: topic as Topic, terms } // the keys of `words`
  })
  const topics = termsOf.map(({ topic, terms }) => ({ topic, said: pattern(terms) }))
  const singles = [
    ...new Set(termsOf.flatMap(({ terms }) => terms).flatMap((one) => one.split(' '))),
  ]
  const known = new RegExp(`^${pattern(singles).source}$`)
  const stems = singles
    .map((word) => word.replaceAll('*', ''))
    .filter((word) => word.length >= shortest)

  const knows = (word: string) => known.test(word)
  return {
    knows,
    topicsIn: (text: string) => {
      const read = plain(text)
        .split(' ')
        .map((word) => (knows(word) ? word : meant(word, stems)))
        .join(' ')
      return new Set(topics.flatMap(({ topic, said }) => (said.test(read) ? [topic] : [])))
    },
  }
}
