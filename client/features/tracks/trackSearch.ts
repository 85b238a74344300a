/** Letters that Unicode normalisation does not split into a plain letter and an accent. */
const plainLetters: Record<string, string> = { ł: 'l', ø: 'o', đ: 'd', ß: 'ss', æ: 'ae', ı: 'i' }

const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[łøđßæı]/g, (letter) => plainLetters[letter] ?? letter)
    .trim()

/**
 * Whether one of the texts contains the search text, ignoring accents, capitals and surrounding
 * spaces, which phone keyboards add.
 */
export function isFound(search: string, texts: (string | null | undefined)[]) {
  const wanted = plain(search)
  return texts.some((text) => plain(text ?? '').includes(wanted))
}
