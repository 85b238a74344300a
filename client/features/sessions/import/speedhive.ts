import Papa from 'papaparse'
import { parseDuration, parseLapTime } from '../parseLapTime'
import {
  failed,
  type ImportedSession,
  messageOf,
  sessionSplitter,
  type TimingFile,
  type TimingFileParser,
  type TimingFileParseResult,
} from './timingFile'

const longLapMs = 600_000

const withoutMark = (text: string) => text.replace(/^\uFEFF/, '')

function detect(content: string, filename: string) {
  if (!filename.toLowerCase().endsWith('.csv')) return 0
  const heading = withoutMark(content).split('\n', 1)[0]!.toLowerCase()
  const has = (...names: string[]) => names.every((name) => heading.includes(name))
  if (has('lap time', 'speed', 'diff to')) return 95
  return has('lap time') ? 70 : 0
}

/** How long somebody was off the track, as the timing system writes it into the column of lap times. */
const breakShapes = [
  /^\d{3,}:/,
  /^\d{1,2}:\d{1,2}:\d{1,2}/,
  /\d\s*h/i,
  /\d\s*m\s*\d+\s*s/i,
  /\d\s*min/i,
  /^\d{4,}/,
]

/** A lap, a break, or what is wrong with the row. */
type Row = { rider: string } & (
  | { kind: 'lap'; time: number; averageSpeed: number | null }
  | { kind: 'break'; durationMs: number | undefined }
  | { kind: 'badNumber' | 'badTime'; error: string }
)

type Cells = { number: string; time: string; speed: string; rider: string }

/** Row 1 holds the names of the columns. A row without a time is nothing. */
function readRow({ number, time, speed, rider }: Cells, index: number): Row | undefined {
  const row = `Row ${index + 2}:`
  if (!(Number.parseInt(number, 10) > 0))
    return { rider, kind: 'badNumber', error: `${row} Invalid Lap number "${number}"` }
  if (!time) return undefined
  const lapMs = parseLapTime(time)
  if (lapMs) {
    const averageSpeed = Number.parseFloat(speed.replace(',', '.'))
    return {
      rider,
      kind: 'lap',
      time: lapMs,
      averageSpeed: averageSpeed >= 0 ? averageSpeed : null,
    }
  }
  if (breakShapes.some((shape) => shape.test(time)))
    return { rider, kind: 'break', durationMs: parseDuration(time) ?? undefined }
  return { rider, kind: 'badTime', error: `${row} "${time}" - invalid format` }
}

/** The first few, and how many more there are. */
function shorten(errors: string[], most: number, rest: string) {
  const more = errors.length - most
  return more > 0 ? [...errors.slice(0, most), `... and ${more} more${rest}`] : errors
}

function complaints(rows: Row[]) {
  const errorsOf = (kind: 'badNumber' | 'badTime') =>
    rows.flatMap((row) => (row.kind === kind && 'error' in row ? [row.error] : []))
  const [badNumbers, badTimes] = [errorsOf('badNumber'), errorsOf('badTime')]
  if (badNumbers.length) return shorten(badNumbers, 5, ' errors')
  if (badTimes.length) return ['Invalid time formats:', ...shorten(badTimes, 3, '')]
  return []
}

/**
 * Those of one rider after those of another, who may have been on the track at the same time. A row
 * without a name, as breaks may be, belongs to the one before.
 */
function byRider(rows: Row[]) {
  let last = ''
  const named = rows.map((row) => {
    last = row.rider || last
    return { ...row, rider: last }
  })
  const riders = [...new Set(named.map(({ rider }) => rider))]
  return riders.flatMap((rider) => named.filter((row) => row.rider === rider))
}

function split(rows: Row[]) {
  const { sessions, add, close } = sessionSplitter()
  let before: Pick<ImportedSession, 'separatorDuration' | 'rider'> = {}
  for (const row of byRider(rows)) {
    const rider = row.rider ? { rider: row.rider } : {}
    if (row.rider !== (before.rider ?? '')) {
      close(before)
      before = rider
    }
    if (row.kind === 'lap') add({ time: row.time, averageSpeed: row.averageSpeed })
    if (row.kind !== 'break') continue
    close(before)
    const { durationMs } = row
    before = { ...rider, ...(durationMs !== undefined && { separatorDuration: durationMs }) }
  }
  close(before)
  return sessions
}

function readCells(content: string) {
  const { data, errors, meta } = Papa.parse<Record<string, string | undefined>>(content, {
    header: true,
    skipEmptyLines: 'greedy', // also lines of nothing but commas, as spreadsheets leave them
  })
  const names = (meta.fields ?? []).map((name) => ({ name, clean: withoutMark(name).trim() }))
  const column = (wanted: string) =>
    names.find(({ clean }) => clean.toLowerCase() === wanted.toLowerCase())?.name
  const [number, time, speed] = [column('Lap'), column('Lap Time'), column('Speed')]
  const rider = ['Rider', 'Driver', 'Competitor', 'Name'].map(column).find(Boolean)
  const cell = (row: (typeof data)[number], name = '') => row[name]?.trim() ?? ''
  return {
    rawHeaders: names.map(({ clean }) => clean),
    missing: [number === undefined && 'Lap', time === undefined && 'Lap Time'].filter(Boolean),
    // a quotation mark that never ends would swallow the laps after it
    broken: errors.find(({ type }) => type === 'Quotes')?.message,
    cells: data.map((row): Cells => ({
      number: cell(row, number),
      time: cell(row, time),
      speed: cell(row, speed),
      rider: cell(row, rider),
    })),
  }
}

export function parseSpeedhiveCsv({ content, filename }: TimingFile): TimingFileParseResult {
  const confidence = detect(content, filename ?? 'file.csv')
  const reader = { format: 'speedhive', confidence }
  try {
    const { rawHeaders, missing, broken, cells } = readCells(content)
    const refuse = (...errors: string[]) => failed(errors, { ...reader, metadata: { rawHeaders } })
    if (broken) return refuse(`CSV parse error: ${broken}`)
    if (missing.length) return refuse(`Missing required columns: ${missing.join(', ')}`)

    const rows = cells.flatMap((row, index) => readRow(row, index) ?? [])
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
    return { ...reader, success: true, sessions, warnings, errors: [], metadata: { rawHeaders } }
  } catch (error) {
    return failed([`Parse error: ${messageOf(error)}`], reader)
  }
}

/** The laps of one rider, as MyLaps Speedhive exports them. */
export const speedhive: TimingFileParser = {
  id: 'speedhive',
  name: 'MyLaps Speedhive',
  detect,
  parse: async (file) => parseSpeedhiveCsv(file),
}
