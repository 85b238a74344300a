/*
 * Turns the text of a CSV export into sessions of laps, and rates how likely the text has that
 * format. The cells from readLapCsv are first labelled row by row as lap, break or error. A single
 * error row refuses the whole file, so the later steps work on laps and breaks alone. These are
 * then grouped by rider and cut into sessions at each break or change of rider. Exceptions during
 * reading become a failed result instead of reaching the caller.
 */
import { parseDuration, parseLapTime } from '../parseLapTime'
import { hasLapColumns, type LapCells, readLapCsv, readSpeed } from './lapCsv'
import {
  failed,
  type ImportedSession,
  messageOf,
  sessionSplitter,
  succeeded,
  type TimingFile,
  type TimingFileParser,
  type TimingFileParseResult,
} from './timingFile'

/**
 * Ten minutes. Laps of this length or more stay in their session and only raise a warning, whose
 * text names the limit too.
 */
const longLapMs = 600_000

/**
 * Looks at the first line before the whole content. The narrowest test comes first, because a
 * heading with all three names would also pass the second one and get 70 instead of 95.
 */
function detect(content: string, filename: string) {
  if (!filename.toLowerCase().endsWith('.csv')) return 0
  const heading = content.split('\n', 1)[0]!.toLowerCase()
  const has = (...names: string[]) => names.every((name) => heading.includes(name))
  if (has('lap time', 'speed', 'diff to')) return 95
  if (has('lap time')) return 70
  return hasLapColumns(content) ? 50 : 0
}

/** Breaks between sessions, which this system writes into the column of lap times. */
const breakShapes = [
  /^\d{3,}:/,
  /^\d{1,2}:\d{1,2}:\d{1,2}/,
  /\d\s*h/i,
  /\d\s*m\s*\d+\s*s/i,
  /\d\s*min/i,
  /^\d{4,}/,
]

/** A lap, a break or an error. */
type Row = { rider: string } & (
  | { kind: 'lap'; time: number; averageSpeed: number | null }
  | { kind: 'break'; durationMs: number | undefined }
  | { kind: 'badNumber' | 'badTime'; error: string }
)

/** Some files have lap times in seconds, like "106.449". */
const readLap = (time: string) =>
  /^\d{2,3}[.,]\d{1,3}$/.test(time)
    ? Math.round(Number(time.replace(',', '.')) * 1000)
    : parseLapTime(time)

/** Rows without a time are no laps. */
function readRow(
  { place, number, time, speed, rider }: LapCells,
  speedHeading?: string,
): Row | undefined {
  const row = `Row ${place}:`
  // The negated comparison also catches NaN, so "", "0" and "-1" are refused, while "3a" passes as
  // 3. A row with a bad number is an error even if it has no time.
  if (!(Number.parseInt(number, 10) > 0))
    return { rider, kind: 'badNumber', error: `${row} Invalid Lap number "${number}"` }
  if (!time) return undefined
  const lapMs = readLap(time)
  // A reading of zero or nothing falls through to the break shapes, so a text that can be read as
  // a lap is never taken for a break.
  if (lapMs)
    return { rider, kind: 'lap', time: lapMs, averageSpeed: readSpeed(speed, speedHeading) }
  // A break whose duration can't be read still counts as one and ends the session.
  if (breakShapes.some((shape) => shape.test(time)))
    return { rider, kind: 'break', durationMs: parseDuration(time) ?? undefined }
  return { rider, kind: 'badTime', error: `${row} "${time}" - invalid format` }
}

/** The first errors, and the number of further ones. */
function shorten(errors: string[], most: number, rest: string) {
  // With 7 errors and a limit of 5, five are listed and "... and 2 more" follows.
  const more = errors.length - most
  return more > 0 ? [...errors.slice(0, most), `... and ${more} more${rest}`] : errors
}

/**
 * Bad lap numbers hide bad times, so the user sees one kind at a time. An empty list lets the
 * import go on.
 */
function complaints(rows: Row[]) {
  const errorsOf = (kind: 'badNumber' | 'badTime') =>
    rows.flatMap((row) => (row.kind === kind && 'error' in row ? [row.error] : []))
  const [badNumbers, badTimes] = [errorsOf('badNumber'), errorsOf('badTime')]
  if (badNumbers.length) return shorten(badNumbers, 5, ' errors')
  if (badTimes.length) return ['Invalid time formats:', ...shorten(badTimes, 3, '')]
  return []
}

/**
 * Groups rows by rider, because several riders may have been on the track at the same time. A row
 * without a name, such as a break, belongs to the row before.
 */
function byRider(rows: Row[]) {
  let last = ''
  const named = rows.map((row) => {
    last = row.rider || last
    return { ...row, rider: last }
  })
  // A Set keeps the order of first appearance: rows of riders A, B, A come out as A, A, B, each
  // rider's rows still in file order.
  const riders = [...new Set(named.map(({ rider }) => rider))]
  return riders.flatMap((rider) => named.filter((row) => row.rider === rider))
}

/**
 * Here "before" describes the session being collected, and is attached when that session closes. A
 * break's duration thus lands on the session after it.
 */
function split(rows: Row[]) {
  const { sessions, add, close } = sessionSplitter()
  let before: Pick<ImportedSession, 'separatorDuration' | 'rider'> = {}
  for (const row of byRider(rows)) {
    const rider = row.rider ? { rider: row.rider } : {}
    // Starting afresh with the rider alone keeps one rider's break from being attached to the next
    // rider's session.
    if (row.rider !== (before.rider ?? '')) {
      close(before)
      before = rider
    }
    if (row.kind === 'lap') add({ time: row.time, averageSpeed: row.averageSpeed })
    if (row.kind !== 'break') continue
    // Closing without laps adds nothing, so two breaks in a row make no empty session, and the
    // later duration replaces the earlier.
    close(before)
    const { durationMs } = row
    before = { ...rider, ...(durationMs !== undefined && { separatorDuration: durationMs }) }
  }
  close(before)
  return sessions
}

export function parseSpeedhiveCsv({ content, filename }: TimingFile): TimingFileParseResult {
  const confidence = detect(content, filename ?? 'file.csv')
  const reader = { format: 'speedhive', confidence }
  try {
    const { rawHeaders, missing, broken, hasSeveralTimes, speedHeading, ...table } =
      readLapCsv(content)
    const refuse = (...errors: string[]) => failed(errors, { ...reader, metadata: { rawHeaders } })
    if (broken) return refuse(`CSV parse error: ${broken}`)
    if (missing.length) return refuse(`Missing required columns: ${missing.join(', ')}`)
    if (hasSeveralTimes) return refuse('The file has several columns of lap times')

    const rows = table.rows.flatMap((row) => readRow(row, speedHeading) ?? [])
    const leftOut = table.rows.filter(({ time }) => !time).map(({ text }) => text)
    const errors = complaints(rows)
    if (errors.length) return refuse(...errors)
    const sessions = split(rows)
    if (!sessions.length) return refuse('No valid lap data found in file')

    const longLaps = rows.filter((row) => row.kind === 'lap' && row.time >= longLapMs).length
    const warnings = [
      sessions.length > 1 && `Detected ${sessions.length} sessions (breaks > 60 minutes)`,
      longLaps > 0 &&
        `Found ${longLaps} unusually long lap(s) (>10 min) - may be pit stops or outliers`,
    ].filter((warning) => warning !== false)
    return succeeded({ ...reader, sessions, warnings, leftOut, metadata: { rawHeaders } })
  } catch (error) {
    return failed([`Parse error: ${messageOf(error)}`], reader)
  }
}

/** Parser for exports of MyLaps Speedhive. */
export const speedhive: TimingFileParser = {
  id: 'speedhive',
  name: 'MyLaps Speedhive',
  detect,
  parse: async (file) => parseSpeedhiveCsv(file),
}
