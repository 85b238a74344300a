import { leastConfidence, type Line, leftOf, rightOf, valueIn } from './columns'
import type { Found } from './countedLaps'
import { listedLaps } from './lapLists'
import {
  headingOver,
  isCount,
  linesOf,
  numberColumns,
  textOf,
  type TimeColumn,
  timeColumns,
} from './lapTables'
import { readLapTime } from './timeText'
import { isSender, namePeople, namesIn, type Sender, severalRiders } from './senderMatch'

const isGap = /^[+-]\d+[.,]\d{1,3}$/

/** Reads the laps of the user from a ranking, in which each row is another rider. */
export function rankedLaps(
  lines: Line[],
  columns: TimeColumn[],
  sender: Sender,
): Found | undefined {
  const first = linesOf(columns)[0]!
  // rows after the first may show only their gap to it
  const rows = lines.flatMap((line, row) =>
    row >= first && line.some(({ text }) => isGap.test(text) || readLapTime(text)) ? row : [],
  )
  const numbers = startNumbers(lines, columns)
  if (!numbers && !namePeople(rows.map((row) => lines[row]!))) return undefined
  const numbersOf = (row: number) => [
    ...(numbers ? [valueIn(numbers, row)?.value ?? 0] : []),
    ...lines[row]!.flatMap(({ text }) => Number(/^#(\d{1,3})$/.exec(text)?.[1] ?? 0)),
  ]
  const own = rows.filter((row) => isSender(lines[row]!, numbersOf(row), sender))
  const peopleIn = (some: number[]) =>
    new Set(some.map((row) => namesIn(lines[row]!).join(' '))).size
  const [ownRow] = own
  if (ownRow === undefined || peopleIn(own) > 1) throw severalRiders()
  const number = numbers && valueIn(numbers, ownRow)?.word
  const rider = textOf(
    lines[ownRow]!.filter((word) => word === number || /\p{L}{2}|#/u.test(word.text)),
  )
  if (own.length === 1) return { ...lapsInRow(lines, columns, ownRow), rider }
  // a list of line crossings: the user's rows are his laps
  if (numbers || 2 * peopleIn(rows) > rows.length) throw severalRiders()
  const his = lines.map((line, row) => (rows.includes(row) && !own.includes(row) ? [] : line))
  return { ...listedLaps(his, timeColumns(his), sender), rider }
}

const isSorted = (column: TimeColumn) =>
  column.length > 2 &&
  column.every(({ value }, row) => !row || value.lapMs >= column[row - 1]!.value.lapMs)

/** The column of start numbers: they are all different and do not go up by one. */
function startNumbers(lines: Line[], columns: TimeColumn[]) {
  const left = Math.min(...columns.map(leftOf))
  return numberColumns(lines).find(
    (column) =>
      rightOf(column) < left &&
      column.length >= (columns.some(isSorted) ? 3 : 5) &&
      new Set(column.map(({ value }) => value)).size === column.length &&
      !isCount(column),
  )
}

const isBest = /best|fast|schnell|mej|najl|migl|meill/i
const isOther = /total|gesamt|łącz|suma|diff|gap|sekt|sector|s\W?\d$/i

/** A longer time in a ranking is that of the whole race, not of a lap. */
const longestLapMs = 300_000

/** The laps in a row: all laps of a rider, or only his best one. */
function lapsInRow(lines: Line[], columns: TimeColumn[], row: number): Found {
  const cells = columns.flatMap((column) => {
    const cell = valueIn(column, row)
    const heading = textOf(headingOver(lines, column))
    return cell && !isOther.test(heading) && cell.value.lapMs < longestLapMs
      ? { column, cell, heading }
      : []
  })
  const named = cells.find(({ heading }) => isBest.test(heading))
  const sorted = cells.find(({ column }) => isSorted(column))
  const best = named ?? (cells.length < 3 ? (sorted ?? cells[0]) : undefined)
  const laps = (best ? [best] : cells).map(({ cell: { word, value } }, index) => ({
    line: row,
    lap: index + 1,
    time: value.text,
    lapMs: value.lapMs,
    word,
    isUncertain: word.confidence < leastConfidence || (cells.length > 1 && !named && !sorted),
  }))
  const others = best ? cells.filter((cell) => cell !== best) : []
  return { laps, unread: others.map(({ heading, cell }) => `${heading} ${cell.word.text}`.trim()) }
}
