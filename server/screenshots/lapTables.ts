import {
  type Cell,
  columnsOf,
  leastConfidence,
  leftOf,
  type Line,
  rightOf,
  valueIn,
  type Word,
} from './columns'
import { type LapTime, readLapTime, readSeconds, readSignless } from './timeText'

export type TimeColumn = Cell<LapTime>[]

/** A column of lap numbers, and the columns of times to its right, of one rider or of several. */
export type LapTable = {
  numbers: Cell<number>[]
  times: TimeColumn[]
  /** There is a column of lap numbers, but it could not be read. */
  isUncounted?: boolean
}

const cellsOf = <Value>(lines: Line[], read: (text: string) => Value | undefined) =>
  lines.flatMap((words, line) =>
    words.flatMap((word): Cell<Value>[] => {
      const value = read(word.text)
      return value === undefined ? [] : [{ word, line, value }]
    }),
  )

/** Reads "12", "L12" and "12."; "#12" is a start number. */
export function readLapNumber(text: string) {
  const number = Number(/^[^\p{L}\d#+-]*(?:L|Lap)?(\d{1,3})[^\p{L}\d]*$/u.exec(text)?.[1])
  return number > 0 ? number : undefined
}

export const numberColumns = (lines: Line[]) => columnsOf(cellsOf(lines, readLapNumber))

/** Speeds like "145.210" look like times without their separators, but their OCR confidence is high. */
const isClearlySignless = (column: TimeColumn) =>
  column.every(({ value, word }) => value.isSignless && !word.text.startsWith('0')) &&
  middle(column.map(({ word }) => word.confidence)) >= leastConfidence

/** Keeps a time without separators only among others with them: "145.210" below "1:46.011". */
function withoutStrays(column: TimeColumn) {
  const signed = column.filter(({ value }) => !value.isSignless)
  const typical = middle(lapMsOf(signed))
  if (signed.length)
    return column.filter(
      ({ value }) => !value.isSignless || Math.abs(value.lapMs / typical - 1) < 0.25,
    )
  const isTimes = column.length > 2 && column.some(({ word }) => /\d\W\d/.test(word.text))
  return isTimes ? column : []
}

const isSpeed = /km|mph|speed|vel|vit|geschw|pr[eę]dk|v-?max/i

const isSeconds = /\bse[ck]|\(s\)|\[s\]/i

/** Headings of lap times, in the languages of timing systems. */
export const isLapTime = /lap|time|zeit|runde|czas|okr|tiempo|vuelta|tempo|giro|temps|tour/i

/**
 * Finds the columns of lap times. They are usually written with minutes. If none are, a column of
 * seconds counts that is no speed.
 */
export function timeColumns(lines: Line[]): TimeColumn[] {
  const columns = columnsOf(cellsOf(lines, (text) => readLapTime(text) ?? readSignless(text)))
    .map(withoutStrays)
    .filter((column) => column.length > 0)
  if (columns.some((column) => !isClearlySignless(column))) return columns
  return columnsOf(cellsOf(lines, readSeconds)).flatMap((column) => {
    const heading = textOf(headingOver(lines, column))
    const isTime = column.length > 2 && column.every(({ value }) => value.lapMs >= 30_000)
    if (!isTime || isSpeed.test(heading)) return []
    // "1:45.210" may have lost its colon, unless the heading says that the column is in seconds
    const isSignless =
      !isSeconds.test(heading) && column.some(({ value }) => value.lapMs >= 100_000)
    return [column.map((cell) => ({ ...cell, value: { ...cell.value, isSignless } }))]
  })
}

export const textOf = (words: Line) => words.map(({ text }) => text).join(' ')

/** The heading of a column: the words above it, up to `most` lines. */
export function headingOver(lines: Line[], column: Cell<unknown>[], most = 2): Line {
  const [left, right] = [leftOf(column), rightOf(column)]
  const first = Math.min(...column.map(({ line }) => line))
  return lines
    .slice(Math.max(0, first - most), first)
    .flat()
    .filter((word) => word.left < right && word.right > left)
}

/**
 * The cells of a column whose numbers go up by one, like lap numbers. Positions in a race may do so
 * too, but they repeat. `slack`: how many numbers may be missing in between.
 */
export function countedCells(column: Cell<number>[], slack = 0) {
  const steps = column.slice(1).map(({ value }, index) => value - column[index]!.value)
  const way = steps.filter((step) => step < 0).length > steps.length / 2 ? -1 : 1
  const isCounted = ({ value }: Cell<number>, index: number) => {
    const near = [-2, -1, 1, 2].flatMap((away) => {
      const other = column[index + away]
      return other
        ? { away: Math.abs(away), by: (other.value - value) * way * Math.sign(away) }
        : []
    })
    return (
      near.some(({ away, by }) => by >= away && by <= away + slack) && !near.some(({ by }) => !by)
    )
  }
  return { way, cells: column.filter(isCounted) }
}

/** The share of cells that go up by one. */
const countedShare = (column: Cell<number>[], slack?: number) =>
  countedCells(column, slack).cells.length / column.length

export const isCount = (column: Cell<number>[]) => countedShare(column) >= 0.6

/** The nearest column of lap numbers for these times. */
function lapNumbersOf(times: TimeColumn, numbers: Cell<number>[][]) {
  const beside = numbers.filter(
    (column) => leftOf(column) < leftOf(times) && times.some(({ line }) => valueIn(column, line)),
  )
  const [only] = beside
  if (only && beside.length === 1 && (countedShare(only, 2) >= 0.6 || times.length === 1))
    return only
  return beside.findLast(isCount)
}

/**
 * Assigns each column of times to its lap numbers. If some columns have lap numbers, those without are
 * not laps.
 */
export function lapTables(lines: Line[], columns: TimeColumn[]): LapTable[] {
  const numbers = numberColumns(lines)
  const tables: LapTable[] = []
  for (const times of columns) {
    const own = lapNumbersOf(times, numbers)
    const table = own && tables.find((other) => other.numbers === own)
    if (table) table.times.push(times)
    else tables.push({ numbers: own ?? [], times: [times] })
  }
  const counted = tables.filter((table) => table.numbers.length > 0)
  if (counted.length > 0) return counted
  // without lap numbers, all times in a row belong to one lap
  const left = Math.min(...columns.map(leftOf))
  const isUncounted = numbers.some((column) => column.length > 2 && rightOf(column) < left)
  return [{ numbers: [], times: columns, isUncounted }]
}

export const linesOf = (columns: TimeColumn[]) =>
  [...new Set(columns.flat().map(({ line }) => line))].sort((a, b) => a - b)

export const middle = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0

const lapMsOf = (column: TimeColumn) => column.map(({ value }) => value.lapMs)

/** Whether a column is a running total: it grows by a lap time in each row. */
function isSum(column: TimeColumn) {
  const times = lapMsOf(column)
  const steps = times.slice(1).map((time, index) => time - times[index]!)
  const isGrowing = (way: number) =>
    steps.filter((step) => step * way > 20_000).length > 0.7 * steps.length
  return steps.length > 1 && (isGrowing(1) || isGrowing(-1))
}

const isSector = /^(s|t|i|sec|sekt|sector|sektor|split|int)\W?\d$/i

/** The columns that may be laps: without totals, sectors, speeds and times repeated in every row. */
export function lapColumns(lines: Line[], columns: TimeColumn[]) {
  const hasOthers = columns.some((column) => !isClearlySignless(column))
  const most = Math.max(...columns.map(({ length }) => length))
  const laps = columns.filter(
    (column) =>
      column.length > most / 3 &&
      !isSum(column) &&
      !(hasOthers && isClearlySignless(column)) &&
      !headingOver(lines, column).some(({ text }) => isSector.test(text)),
  )
  const longest = Math.max(...laps.map((column) => middle(lapMsOf(column))))
  return laps.filter((column) => {
    const times = lapMsOf(column)
    const isRepeated = times.length > 2 && new Set(times).size <= times.length / 2
    return middle(times) > 0.85 * longest && !(isRepeated && laps.length > 1)
  })
}

/** The words in a line where the lap time should be. */
export const wordsIn = (line: Line, column: Cell<unknown>[], index: number): Word[] => {
  const near = column.toSorted((a, b) => Math.abs(a.line - index) - Math.abs(b.line - index))[0]!
  return line.filter((word) => word.left < near.word.right && word.right > near.word.left)
}
