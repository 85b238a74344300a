/** A recognised word and its position in the picture, in pixels. */
export type Word = {
  text: string
  left: number
  right: number
  /** The OCR confidence, up to 100. */
  confidence: number
}
export type Line = Word[]

/** Below this confidence, a character is sometimes wrong; above it hardly ever. */
export const leastConfidence = 88

/** A word, its line and its parsed value. */
export type Cell<Value> = { word: Word; line: number; value: Value }

/** The horizontal overlap of two words, as a share of the narrower one. */
export const overlap = (one: Word, other: Word) =>
  (Math.min(one.right, other.right) - Math.max(one.left, other.left)) /
  Math.min(one.right - one.left, other.right - other.left)

/**
 * Groups cells into columns, from left to right. Each cell is compared with the one above it, since
 * columns are slanted in a photo taken from the side.
 */
export function columnsOf<Value>(cells: Cell<Value>[]) {
  const columns: Cell<Value>[][] = []
  for (const cell of cells) {
    const over = columns
      .filter((column) => column.at(-1)!.line < cell.line)
      .map((column) => ({ column, share: overlap(column.at(-1)!.word, cell.word) }))
      .sort((a, b) => b.share - a.share)[0]
    if (over && over.share > 0.4) over.column.push(cell)
    else columns.push([cell])
  }
  return columns.sort((a, b) => leftOf(a) - leftOf(b))
}

export const leftOf = (column: Cell<unknown>[]) => Math.min(...column.map(({ word }) => word.left))

export const rightOf = (column: Cell<unknown>[]) =>
  Math.max(...column.map(({ word }) => word.right))

export const valueIn = <Value>(column: Cell<Value>[], line: number) =>
  column.find((cell) => cell.line === line)

/** Joins words that the OCR engine has split at a wide gap between two characters. */
export function joinWords(line: Line, isInTwo: (first: string, second: string) => boolean) {
  const joined: Line = []
  for (const word of line) {
    const last = joined.at(-1)
    const letter = last ? (last.right - last.left) / last.text.length : 0
    if (last && word.left - last.right < 2 * letter && isInTwo(last.text, word.text)) {
      const confidence = Math.min(last.confidence, word.confidence)
      joined[joined.length - 1] = {
        text: `${last.text} ${word.text}`,
        left: last.left,
        right: word.right,
        confidence,
      }
    } else joined.push(word)
  }
  return joined
}
