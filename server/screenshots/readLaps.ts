/*
 * Turns the recognised words of a picture into session data. Parts of a split time are joined
 * first, then the time columns are found and three readings are tried in turn: laps along the
 * rows, a ranking, and a plain list. The laps are checked for odd values and sorted by number
 * before the gaps, the best lap and the extra columns are worked out. Without a readable lap time
 * the result is undefined.
 */
import type { ScreenshotLap, ScreenshotSessionData } from '@/contract/screenshots'
import { joinWords, type Line, overlap, valueIn, type Word } from './columns'
import { doubtOddLaps, type Found, type ReadLap } from './countedLaps'
import { lapsAlongRows, listedLaps } from './lapLists'
import { isLapTime, linesOf, textOf, type TimeColumn, timeColumns } from './lapTables'
import { rankedLaps } from './ranking'
import { isTimeInTwo } from './timeText'
import type { Sender } from './senderMatch'

/** Finds the laps of the user in the recognised text of a timing screen. Never invents one. */
export function readLaps(words: Line[], sender: Sender): ScreenshotSessionData | undefined {
  const lines = words.map((line) => joinWords(line, isTimeInTwo))
  const times = timeColumns(lines)
  // The unfiltered `times` are still needed below: leftOut reports the rows that are dropped here.
  const columns = withoutHeadings(lines, times)
  if (!columns.length) return undefined
  // The order matters: a reading that does not fit returns undefined and passes the lines on, but
  // rankedLaps throws if it sees a ranking and cannot tell which row is the user's.
  const found =
    lapsAlongRows(lines, columns) ??
    rankedLaps(lines, columns, sender) ??
    listedLaps(lines, columns, sender)
  const { laps, rider } = found
  // This also keeps an empty list from toSession, where reduce has no initial value and would
  // throw.
  if (!laps.some(({ lapMs }) => lapMs)) return undefined
  const sure = doubtOddLaps(laps, lines).toSorted((a, b) => a.lap - b.lap)
  return { ...toSession(sure, lines), ...(rider && { rider }), ...leftOut(lines, times, found) }
}

/** Drops times after a text, such as "Best lap 1:45.210", unless most rows begin with a text. */
function withoutHeadings(lines: Line[], columns: TimeColumn[]) {
  const rows = linesOf(columns)
  const isWordless = (row: number) => {
    const first = Math.min(...columns.flatMap((column) => valueIn(column, row)?.word.left ?? []))
    return !lines[row]!.some((word) => word.left < first && /\p{L}{3}/u.test(word.text))
  }
  const wordless = rows.filter(isWordless)
  // With "Best lap 1:45.210" above three plain rows, 3 of 4 are wordless and the first is dropped.
  // If all rows read like "Runde 1 1:45.210", none is wordless and all stay.
  if (2 * wordless.length < rows.length) return columns
  return columns
    .map((column) => column.filter(({ line }) => wordless.includes(line)))
    .filter((column) => column.length > 0)
}

function toSession(laps: ReadLap[], lines: Line[]): ScreenshotSessionData {
  const numbers = laps.map(({ lap }) => lap)
  // An unreadable time counts as infinitely slow. Of equal times the lower lap number wins, as the
  // laps are sorted.
  const best = laps.reduce((one, other) =>
    (other.lapMs ?? Infinity) < (one.lapMs ?? Infinity) ? other : one,
  )
  const names = extraColumns(laps, lines)
  return {
    laps: laps.map((read): ScreenshotLap => ({
      lap: read.lap,
      lap_time: read.time,
      ...(read.isUncertain && { is_uncertain: true }),
      ...names(read),
    })),
    total_laps: laps.length,
    missing_laps: gaps(numbers),
    best_lap: { lap: best.lap, lap_time: best.time },
  }
}

/**
 * The columns after the lap times, by their headings. Only for a single list: the client has no room
 * for more.
 */
function extraColumns(laps: ReadLap[], lines: Line[]) {
  const rows = laps.map(({ line }) => line)
  const heading = lines.slice(0, Math.min(...rows)).findLast((line) => line.length > 0) ?? []
  // Several laps in one row would share the values to their right, so there are no extra columns
  // then.
  if (new Set(rows).size < rows.length || !isLapTime.test(textOf(heading))) return () => ({})
  const valueOf = ({ line, word }: ReadLap, over: Word) =>
    lines[line]!.find(
      (value) => value.left > word.right && /\d/.test(value.text) && overlap(over, value) > 0,
    )?.text ?? ''
  // A heading stays if at least one lap has a value under it; the other laps get an empty text.
  const names = heading.filter((over) => laps.some((lap) => valueOf(lap, over)))
  return (lap: ReadLap) =>
    names.length > 0 && {
      extra_columns: Object.fromEntries(names.map((over) => [over.text, valueOf(lap, over)])),
    }
}

/**
 * For laps 3, 4 and 6 the candidates are 3, 4 and 5, which leaves 5. Laps before the first one
 * found are not reported.
 */
function gaps(numbers: number[]) {
  const first = Math.min(...numbers)
  const all = Array.from({ length: Math.max(...numbers) - first }, (_, index) => first + index)
  return all.filter((number) => !numbers.includes(number))
}

/** Rows whose lap times were not used, and laps with an unreadable time, as recognised. */
function leftOut(lines: Line[], columns: TimeColumn[], { laps, unread = [] }: Found) {
  const taken = laps.map(({ line }) => line)
  const rows = linesOf(columns).filter((row) => !taken.includes(row))
  const texts = [...rows.map((row) => textOf(lines[row]!)), ...unread]
  return texts.length ? { left_out: texts } : {}
}
