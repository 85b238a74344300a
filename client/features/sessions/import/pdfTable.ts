import type { TextItem } from './pdfText'

/**
 * In points: the greatest difference in height within a row, and the least gaps between columns and
 * words.
 */
const rowTolerance = 3
const columnGap = 20
const wordGap = 2

/**
 * PDF.js returns spaces and line ends as separate items, as wide as their gap. They are joined with
 * the preceding text, so that only positions decide about rows and columns.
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

/** Rows from top to bottom, each sorted from left to right. */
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
