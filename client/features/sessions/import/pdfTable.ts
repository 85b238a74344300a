import type { TextItem } from './pdfText'

/** Differences in height within one row, and gaps that part columns and words; points. */
const rowTolerance = 3
const columnGap = 20
const wordGap = 2

/**
 * Blanks and ends of lines come as items of their own, as wide as the gap that they fill. They leave
 * only the blank behind them, so that places alone decide on rows and columns.
 */
function joinBlanks(items: TextItem[]) {
  const texts: TextItem[] = []
  for (const item of items) {
    const last = texts.at(-1)
    if (item.text.trim()) texts.push({ ...item })
    else if (item.text && last) last.text += ' '
  }
  return texts
}

/** The rows of a page from top to bottom, each from left to right. */
export function groupTextItemsIntoRows(items: TextItem[]) {
  const rows: TextItem[][] = []
  for (const item of joinBlanks(items).sort((a, b) => b.y - a.y)) {
    const row = rows.at(-1)
    if (row && row[0]!.y - item.y <= rowTolerance) row.push(item)
    else rows.push([item])
  }
  return rows.map((row) => row.sort((a, b) => a.x - b.x))
}

export function splitRowIntoCells(row: TextItem[]) {
  const cells: string[] = []
  let end = -Infinity
  for (const { text, x, width } of row) {
    const gap = x - end
    if (gap > columnGap) cells.push(text)
    else cells.push(`${cells.pop()}${gap > wordGap ? ' ' : ''}${text}`)
    end = x + width
  }
  return cells.map((cell) => cell.replace(/\s+/g, ' ').trim())
}
