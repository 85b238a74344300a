/** Letters that are no plain letter with an accent on it. */
const plainLetters: Record<string, string> = { ł: 'l', ø: 'o', đ: 'd', ß: 'ss', æ: 'ae', ı: 'i' }

const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[łøđßæı]/g, (letter) => plainLetters[letter] ?? letter)
    .trim()

/**
 * Whether one of the texts contains what was searched for. On a phone "Nurburgring " has to do:
 * nobody types accents there, and the keyboard puts a blank behind each word.
 */
export function isFound(search: string, texts: (string | null | undefined)[]) {
  const wanted = plain(search)
  return texts.some((text) => plain(text ?? '').includes(wanted))
}
