import { leastConfidence, type Line, valueIn, type Word } from './columns'
import { countedCells, type LapTable, middle, textOf, type TimeColumn, wordsIn } from './lapTables'
import { readLapTime, readSignless } from './timeText'
import { namesIn } from './senderMatch'

export type ReadLap = {
  line: number
  lap: number
  /** Like "1:45.210"; if it was hard to read, the text as recognised. */
  time: string
  lapMs?: number
  word: Word
  isUncertain: boolean
}

/** The laps of the user, and his rows whose time could not be read. */
export type Found = {
  laps: ReadLap[]
  unread?: string[]
  /** His name in the picture, if it shows several riders. */
  rider?: string
}

/** A misread lap time, like "1:4S.210" or "145210", but not a time of day. */
const doubtfulTime = /^(?!\W*\d+:\d\d:\d\d\W*$)\W*\w{1,2}[:.;' ]?\w{2}[.,:;"' ]?\w{2,3}\W*$/

/** The lap time in a line, or the text that stands in its place. */
function timeIn(line: Line, index: number, times: TimeColumn, number?: Word) {
  const read = valueIn(times, index)
  const typical = middle(times.map(({ value }) => value.digits))
  if (read) {
    const { word, value } = read
    const isUncertain =
      word.confidence < leastConfidence || value.digits !== typical || !!value.isSignless
    return { time: value.text, lapMs: value.lapMs, word, isUncertain }
  }
  if (!number) return undefined
  const words = wordsIn(line, times, index).filter((word) => word !== number)
  const text = textOf(words)
  if (!doubtfulTime.test(text) || text.replace(/\D/g, '').length < 4) return undefined
  const { text: time = text, lapMs } = readLapTime(text) ?? readSignless(text) ?? {}
  return { time, lapMs, word: words[0]!, isUncertain: true }
}

/**
 * Reads the laps of a table. Lap numbers that were not read, or misread, follow from their neighbours.
 * A time without a number that has no place between them is a sum or a best time, not a lap.
 */
export function countLaps(
  lines: Line[],
  { numbers, isUncounted }: LapTable,
  times: TimeColumn,
): ReadLap[] {
  const rows = lines.flatMap((line, index) => {
    const number = valueIn(numbers, index)
    const time = timeIn(line, index, times, number?.word)
    return number || time ? { line: index, number, time } : []
  })
  if (!numbers.length)
    return rows.flatMap(({ line, time }, index) =>
      time ? { ...time, line, lap: index + 1, isUncertain: isUncounted || time.isUncertain } : [],
    )

  const { way, cells } = countedCells(numbers, 2)
  const sure = rows.flatMap(({ number }, place) =>
    number && (cells.includes(number) || numbers.length < 3) ? { place, lap: number.value } : [],
  )
  return rows.flatMap(({ line, number, time }, place) => {
    if (!time) return []
    const own = sure.find((row) => row.place === place)
    if (own) return { ...time, line, lap: own.lap }
    const before = sure.findLast((row) => row.place < place)
    const after = sure.find((row) => row.place > place)
    const fromBefore = before && before.lap + way * (place - before.place)
    const fromAfter = after && after.lap + way * (place - after.place)
    if (fromBefore && fromBefore === fromAfter) return { ...time, line, lap: fromBefore }
    const stain = wordsIn(lines[line]!, numbers, line).find(
      ({ text }) => text.length < 4 || /\d/.test(text),
    )
    const lap = fromBefore ?? fromAfter
    if (!(number ?? stain) || !lap || lap < 1) return []
    return { ...time, line, lap, isUncertain: true }
  })
}

/** Splits a table at rows with a name: the laps of the next rider begin there. */
export function tablesBetweenNames(
  lines: Line[],
  { numbers, times, ...table }: LapTable,
  column: TimeColumn,
) {
  const tables: { times: TimeColumn; table: LapTable }[] = []
  for (const cell of column) {
    const last = tables.at(-1)?.times
    const between = last ? lines.slice(last.at(-1)!.line + 1, cell.line) : []
    if (last && !between.some((line) => namesIn(line).length > 0)) last.push(cell)
    else tables.push({ times: [cell], table: { ...table, numbers: [], times } })
  }
  for (const [index, part] of tables.entries()) {
    const [first, next] = [part.times[0]!.line, tables[index + 1]?.times[0]!.line ?? Infinity]
    part.table.numbers = numbers.filter(
      ({ line }) =>
        line >= (index ? first : 0) &&
        line < next &&
        (tables.length < 2 || !namesIn(lines[line]!).length),
    )
  }
  return tables
}

/** Splits laps where the lap numbers start again: another session, or another rider. */
export function splitLists(laps: ReadLap[]) {
  const isFalling = laps.length > 1 && laps[1]!.lap < laps[0]!.lap
  const lists: ReadLap[][] = []
  for (const lap of laps) {
    const last = lists.at(-1)?.at(-1)
    const goesOn = last && (isFalling ? lap.lap < last.lap : lap.lap > last.lap)
    if (goesOn) lists.at(-1)!.push(lap)
    else lists.push([lap])
  }
  return lists
}

/**
 * Marks unlikely laps as uncertain, although the OCR confidence was high: laps much faster than the
 * others, and laps that differ from the sum of their sectors while others do not.
 */
export function doubtOddLaps(laps: ReadLap[], lines: Line[]) {
  const typical = middle(laps.flatMap(({ lapMs }) => lapMs ?? []))
  const differences = laps.map(({ lapMs = 0, line }) => {
    const sectors = lines[line]!.flatMap(({ text }) => {
      const [, seconds] = /^(\d{2}[.,]\d{3})$/.exec(text) ?? []
      return seconds ? Number(seconds.replace(',', '.')) * 1000 : []
    })
    return Math.abs(lapMs - sectors.reduce((sum, next) => sum + next, 0))
  })
  const haveSectors = differences.filter((difference) => difference < 5).length > laps.length / 2
  return laps.map((lap, index) => ({
    ...lap,
    isUncertain:
      lap.isUncertain ||
      (lap.lapMs ?? typical) < 0.85 * typical ||
      (haveSectors && differences[index]! >= 5),
  }))
}
