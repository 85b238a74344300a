import type { ScreenshotLap, ScreenshotSessionData } from '@/contract/screenshots'

/** Like "1:45.210", and no part of a time of day. */
const lapTime = /(?<![\d:.,])\d{1,2}:[0-5]\d[.,]\d{3}(?!\d)/
/** What a bad picture may leave of one, like "1:45.21", "1:4S.210" or "145210". */
const doubtfulTime = /^\W*(\w{1,2}:\w{2}[.,]?\w{2}|\w{1,2}[:.;]?\w{2}[.,: ]?\w{3})(?!\w)/
/** At the beginning of a row; a stain before it may have become a letter or two. */
const lapNumber = /^\W*(?:\p{L}+\W+)?(\d{1,3})(?![\d:.,])/u

type Row = {
  line: number
  /** What stands before the time: a number, what is left of one, or words. */
  start: string
  lap?: number
  time: string
  isCertain: boolean
  /** What stands behind the time, without units. */
  others: string[]
}

/** The laps in the text of a timing screen; none that is not there. */
export function readLaps(text: string): ScreenshotSessionData | undefined {
  const lines = text.split('\n')
  const rows = numberRows(
    withoutHeadings(lines.flatMap((line, index) => readRow(line, index) ?? [])),
  )
  if (!rows.some(({ isCertain }) => isCertain)) return undefined

  const names = columnNames(lines.slice(0, rows[0]!.line), rows[0]!.others.length)
  const laps = rows.map(({ lap, time, others }): ScreenshotLap => ({
    lap,
    lap_time: time,
    ...(names?.length === others.length && { extra_columns: pair(names, others) }),
  }))
  if (laps[0]!.lap > laps.at(-1)!.lap) laps.reverse() // some screens have the latest on top
  return {
    laps,
    total_laps: laps.length,
    missing_laps: gaps(laps.map(({ lap }) => lap)),
    best_lap: fastest(laps),
  }
}

function readRow(text: string, line: number): Row | undefined {
  const certain = lapTime.exec(text)
  const start = certain ? text.slice(0, certain.index) : text
  const number = lapNumber.exec(start)
  const lap = number ? Number(number[1]) : undefined
  if (certain) {
    const others = columnsOf(text.slice(certain.index + certain[0].length))
    return { line, start, lap, time: certain[0].replace(',', '.'), isCertain: true, others }
  }
  if (!number) return undefined
  const rest = text.slice(number[0].length)
  const [all = '', time = ''] = doubtfulTime.exec(rest) ?? []
  if (time.replace(/\D/g, '').length < 4) return undefined
  const others = columnsOf(rest.slice(all.length))
  return { line, start: number[0], lap, time, isCertain: false, others }
}

const columnsOf = (text: string) => text.split(/\s+/).filter((word) => /\d/.test(word))

/** A time behind words is somebody's best or a sum, unless all rows begin with words. */
function withoutHeadings(rows: Row[]) {
  const wordless = rows.filter(({ start }) => !/\p{L}{3}/u.test(start))
  return 2 * wordless.length < rows.length ? rows : wordless
}

/** A number that could not be read follows from those around it. Laps without numbers are counted. */
function numberRows(rows: Row[]): (Row & { lap: number })[] {
  const known = rows.flatMap(({ lap }) => lap ?? [])
  if (!known.length || 2 * known.length < rows.length)
    return rows.map((row, index) => ({ ...row, lap: index + 1 }))

  const step = known.at(-1)! < known[0]! ? -1 : 1
  let next = known[0]! - step
  return rows.flatMap((row) => {
    const lap = row.lap ?? next
    const hasLostIts = row.start.trim() !== '' && lap > 0 && !known.includes(lap)
    if (row.lap === undefined && !hasLostIts) return []
    next = lap + step
    return { ...row, lap }
  })
}

/** The last words of the table's heading, when one can be told from the line over the laps. */
function columnNames(linesAbove: string[], count: number) {
  const words =
    linesAbove
      .findLast((line) => line.trim())
      ?.split(/\s+/)
      .filter(isWord) ?? []
  const isHeading = words.some((word) => /lap|time|zeit|tiempo|czas/i.test(word))
  return isHeading && count > 0 && words.length > count ? words.slice(-count) : undefined
}

const isWord = (text: string) => /\w/.test(text)

const pair = (names: string[], values: string[]) =>
  Object.fromEntries(names.map((name, index) => [name, values[index]!]))

function gaps(numbers: number[]) {
  const first = Math.min(...numbers)
  const all = Array.from({ length: Math.max(...numbers) - first }, (_, index) => first + index)
  return all.filter((number) => !numbers.includes(number))
}

function fastest(laps: ScreenshotLap[]) {
  const lapMs = ({ lap_time: time }: ScreenshotLap) => {
    const [minutes, seconds] = lapTime.test(time) ? time.split(':').map(Number) : []
    return seconds === undefined ? Infinity : minutes! * 60_000 + seconds * 1000
  }
  const { lap, lap_time } = laps.reduce((best, next) => (lapMs(next) < lapMs(best) ? next : best))
  return { lap, lap_time }
}
