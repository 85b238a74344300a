/** Letters that are no plain letter with an accent on it. */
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

/** Text as it is compared: neither capitals nor accents nor punctuation count. */
export function plain(text: string) {
  const small = text.toLowerCase()
  if (isPlain.test(small)) return small // most of a million names of towns
  return small
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[łøđßæœı]/g, (letter) => plainLetters[letter]!)
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
}
