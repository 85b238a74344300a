/*
 * Turns OCR lines, and the time columns already found in them, into the laps of one rider, for two
 * layouts: tables with a lap in each row, and laps numbered from left to right. In a table, one
 * column of laps is picked and then split at names and where the numbering restarts. The sender
 * matters when lap numbers collide or several columns compete. The left-to-right reader returns
 * undefined if its layout does not fit.
 */
import { leastConfidence, joinWords, leftOf, type Line, overlap, rightOf } from './columns'
import { countLaps, type Found, type ReadLap, splitLists, tablesBetweenNames } from './countedLaps'
import {
  countedCells,
  headingOver,
  isLapTime,
  lapColumns,
  type LapTable,
  lapTables,
  middle,
  readLapNumber,
  textOf,
  type TimeColumn,
  wordsIn,
} from './lapTables'
import { isSender, namesIn, ownOf, type Sender } from './senderMatch'

/** A list of laps, its heading, and rows whose time could not be read. */
type LapList = { laps: ReadLap[]; heading: Line; unread: string[] }

/** Reads lists of laps, below or beside each other. Lists whose lap numbers continue belong to one rider. */
export function listedLaps(lines: Line[], columns: TimeColumn[], sender: Sender): Found {
  const tables = lapTables(lines, columns)
  const lists = tables.flatMap((table, index) => listsIn(lines, table, tables[index + 1], sender))
  const numbers = lists.flatMap(({ laps }) => laps.map(({ lap }) => lap))
  // Distinct numbers, like 1 to 5 beside 6 to 10, mean one continued list; a repeated number means
  // that one list has to be chosen.
  if (new Set(numbers).size === numbers.length) {
    const laps = lists.flatMap((list) => list.laps)
    const uncounted = uncountedTimes(columns, tables, laps)
    return { laps, unread: [...lists.flatMap(({ unread }) => unread), ...uncounted] }
  }
  const own = ownOf(lists, ({ heading }) => isSender(heading, numbersIn(heading), sender))
  return { laps: own.laps, unread: own.unread, rider: textOf(own.heading) }
}

/** Laps numbered from left to right: "L1 1:45.210 L2 1:44.900". */
export function lapsAlongRows(lines: Line[], columns: TimeColumn[]): Found | undefined {
  if (columns.length < 2) return undefined
  const times = columns.flat().sort((a, b) => a.line - b.line || a.word.left - b.word.left)
  const numbers = times.map(({ line, word }) =>
    readLapNumber(lines[line]!.findLast(({ right }) => right <= word.left)?.text ?? ''),
  )
  // The median outvotes misread numbers: 4, 5, 9, 7 minus their indexes give 4, 4, 7, 4, so the
  // laps start at 4 and the third time becomes lap 6. Three of four fit, which passes the limit of
  // 0.7.
  const first = middle(numbers.flatMap((number, index) => (number ? number - index : [])))
  const isCounted = (number: number | undefined, index: number) => number === first + index
  if (numbers.filter(isCounted).length < 0.7 * times.length) return undefined
  const laps = times.map(({ line, word, value }, index) => ({
    line,
    word,
    lap: first + index,
    time: value.text,
    lapMs: value.lapMs,
    isUncertain: word.confidence < leastConfidence || !!value.isSignless,
  }))
  return { laps }
}

/** Lap times whose column of lap numbers could not be read. */
function uncountedTimes(columns: TimeColumn[], tables: LapTable[], laps: ReadLap[]) {
  const typical = middle(laps.flatMap(({ lapMs }) => lapMs ?? []))
  const isLap = (lapMs: number) => Math.abs(lapMs / typical - 1) < 0.15
  // Columns are compared by identity, so the tables must hold the very arrays passed in. A time
  // counts only in a row with a known lap and within 15% of the median.
  return columns
    .filter((column) => !tables.some(({ times }) => times.includes(column)))
    .flatMap((column) => column.filter(({ line }) => laps.some((lap) => lap.line === line)))
    .flatMap(({ value, word }) => (isLap(value.lapMs) ? word.text : []))
}

const numbersIn = (heading: Line) =>
  heading.flatMap(({ text }) => Number(/^#?(\d{1,3})$/.exec(text)?.[1] ?? 0))

function listsIn(
  lines: Line[],
  table: LapTable,
  next: LapTable | undefined,
  sender: Sender,
): LapList[] {
  const { numbers, times } = table
  const laps = lapColumns(lines, times)
  if (!laps.length) return []
  // The strip from here to the next table keeps the headings of riders side by side apart.
  const left = leftOf(numbers.length ? numbers : laps[0]!)
  const right = next ? leftOf(next.numbers.length ? next.numbers : next.times[0]!) : Infinity
  // A lone column is taken without looking at its heading, except in a chart of several riders,
  // where it may be somebody else's.
  const isOne = laps.length === 1 && !headsPeople(lines, table, right)
  const column = isOne ? laps[0]! : lapColumnOf(lines, laps, sender)
  let above = 0
  const lists = tablesBetweenNames(lines, table, column).flatMap((part) =>
    splitLists(countLaps(lines, part.table, part.times)),
  )
  // Rows with a plausible lap number and some text in the time column, but no lap read from them,
  // are kept for reporting.
  const unread = countedCells(numbers, 2).cells.flatMap(({ line, word }) => {
    const words = wordsIn(lines[line]!, column, line).filter((other) => other !== word)
    const isRead = lists.some((list) => list.some((lap) => lap.line === line))
    return isRead || !words.length ? [] : { line, text: textOf([word, ...words]) }
  })
  return lists.map((list, index) => {
    const end = lists[index + 1]?.[0]!.line ?? Infinity
    const heading = lines
      .slice(above, list[0]!.line)
      .flat()
      .filter((word) => word.right > left && word.left < right)
    const own = unread.filter(({ line }) => line >= (index && above) && line < end)
    // The next list looks for its heading from here, so lists must be handled from top to bottom,
    // and this must follow the slice above.
    above = list.at(-1)!.line + 1
    return { laps: list, heading, unread: own.map(({ text }) => text) }
  })
}

/**
 * If there are several times for each lap: finds the column with the heading "lap time", or that of the
 * user.
 */
function lapColumnOf(lines: Line[], columns: TimeColumn[], sender: Sender) {
  const headed = columns.map((column) => ({ column, heading: headingOver(lines, column) }))
  const named = headed.filter(({ heading }) => isLapTime.test(textOf(heading)))
  // Two matches, such as "Lap time" beside "Best time", decide nothing, so the user's name or
  // number is tried.
  if (named.length === 1) return named[0]!.column
  // a name may need two lines, or the line above belongs to something else
  const isOwn = (heading: Line) => isSender(heading, numbersIn(heading), sender)
  return ownOf(
    headed,
    ({ column, heading }) => isOwn(heading) || isOwn(headingOver(lines, column, 1)),
  ).column
}

/** Whether the columns are headed by names or start numbers: a chart of several riders' laps. */
function headsPeople(lines: Line[], { numbers, times }: LapTable, end: number) {
  if (!numbers.length) return false
  const first = Math.min(...times.flat().map(({ line }) => line))
  // also misread times
  const digits = lines[first]!.filter(({ text }) => /^\d{1,2}\W?\d\d\W?\d{3}$/.test(text))
  // Joins a first name and a surname standing close together, so that they count as one person.
  const heading = joinWords(lines[first - 1] ?? [], () => true).filter(
    (word) => word.left > rightOf(numbers) && word.left < end,
  )
  const people = heading.filter(
    (word) =>
      (/^#\d/.test(word.text) || namesIn([word]).length > 0) &&
      digits.some((time) => overlap(word, time) > 0),
  )
  // A single name may just be the title of one rider's list, so at least two must stand over
  // times.
  return people.length > 1 && !isLapTime.test(textOf(heading))
}
