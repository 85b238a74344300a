/** Letters that Unicode normalization does not split into a base letter and an accent. */
const plainLetters: Record<string, string> = {
  ł: 'l',
  ø: 'o',
  đ: 'd',
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
  ı: 'i',
}

const isPlain = /^[a-z\d]+(?: [a-z\d]+)*$/

/** Normalizes a text for search and comparison: lower case, without accents and punctuation. */
export function plain(text: string) {
  const small = text.toLowerCase()
  if (isPlain.test(small)) return small // fast path for most of a million town names
  return small
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[łøđßæœı]/g, (letter) => plainLetters[letter]!)
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
}
