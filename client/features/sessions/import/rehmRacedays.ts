/*
 * Turns a PDF into sessions in stages: positioned texts become rows of cells, these become laps,
 * and the laps are split where their numbering restarts. `parse` runs the stages and returns
 * failures as results with an error instead of throwing. The order of the laps has to be settled
 * before the split, which relies on ascending numbers.
 */
import { logger } from '@/client/api/log'
import { lapTimeToText } from '../parseLapTime'
import { groupTextItemsIntoRows, splitRowIntoCells } from './pdfTable'
import { readPdfText } from './pdfText'
import { isBesideTheTable, isLapRow, parseRehmRow, type RehmRow, riderIn } from './rehmRow'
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

const format = 'rehm-racedays'
const rawHeaders = ['Laptime', 'Lap', 'Race/Quali', 'Bike', 'Time']

/** A lap that takes longer than this includes a pit stop. */
const pitStopMs = 180_000
/**
 * Exactly three minutes already counts as a pit stop.
 */
const isPitStop = ({ time }: RehmRow) => time >= pitStopMs

const log = logger('RehmPdfParser')

/**
 * The ending `.pdf` gives 50 points, enough on its own for `parseTimingFile`, which asks for 30.
 * This matters because `content` is the raw file decoded as text, and page texts in a PDF are
 * often compressed. All points together make 120, hence the limit.
 */
function detect(content: string, filename: string) {
  const text = content.toLowerCase()
  const points = [
    filename.toLowerCase().endsWith('.pdf') && 50,
    text.includes('rehm') && 30,
    text.includes('racenova') && 20,
    text.includes('personal laps') && 10,
    /\d{2}:\d{2}\.\d{3}/.test(content) && 10,
  ]
  return Math.min(
    100,
    points.reduce<number>((sum, more) => sum + (more || 0), 0),
  )
}

/** A lap with its rider and its original text. */
type RiddenRow = RehmRow & { rider?: string; text: string }

function readRows(pages: Awaited<ReturnType<typeof readPdfText>>) {
  const read: RiddenRow[] = []
  const unread: string[] = []
  let skipped = 0
  // Kept across rows and pages, since a name stands above the laps it applies to.
  let rider: string | undefined
  for (const [index, items] of pages.entries()) {
    const rows = groupTextItemsIntoRows(items).map(splitRowIntoCells)
    log.info(`Page ${index + 1}: ${rows.length} rows detected`)
    for (const cells of rows) {
      rider = riderIn(cells) ?? rider
      if (!isLapRow(cells) && isBesideTheTable(cells)) continue
      const row = parseRehmRow(cells)
      const text = cells.join(' · ')
      // A row that looks like a lap but can't be parsed is kept for the user; other rows without a
      // lap are only logged.
      if (row) read.push({ ...row, rider, text })
      else if (isLapRow(cells)) unread.push(text)
      if (!row && ++skipped <= 10) log.info(`Skipped row (page ${index + 1}): ${cells.join(' | ')}`)
    }
  }
  log.info(`Total parsed rows: ${read.length}, skipped: ${skipped}`)
  return { rows: read, unread }
}

/**
 * Whether rows are numbered laps, ascending or descending. Rankings with start numbers of several
 * riders are not.
 */
function inOrder(rows: RiddenRow[]) {
  const steps = rows.slice(1).map(({ lapNumber }, index) => lapNumber - rows[index]!.lapNumber)
  // Steps of up to 3 allow for missing laps. A ranking with 46 followed by 12 has a step of -34,
  // which counts for neither direction.
  const going = (way: number) => steps.filter((step) => step * way > 0 && step * way < 4).length
  const [up, down] = [going(1), going(-1)]
  const restarts = rows.slice(1).filter(({ lapNumber }) => lapNumber === 1).length
  // At least half of the steps must fit. A single lap has no steps and passes.
  if (2 * (Math.max(up, down) + restarts) < steps.length) return undefined
  // Laps 2, 1, 3, 2, 1 have three steps down and one up, so they are reversed to 1, 2, 3, 1, 2.
  return down > up ? rows.toReversed() : rows
}

/**
 * Splits the laps into sessions: a new one starts when the numbering starts again at 1. For another
 * rider it can start later, if the first lap was not timed.
 */
function split(rows: RiddenRow[], warnings: string[]) {
  const { sessions, add, close } = sessionSplitter()
  let about: Pick<ImportedSession, 'sessionType' | 'sessionDate' | 'rider'> = {}
  let last = 0
  for (const row of rows) {
    const { lapNumber, time, sessionType, date, rider } = row
    // Another name alone is not enough: if the numbers go on rising, the session continues.
    if (lapNumber === 1 || (rider !== about.rider && lapNumber <= last)) {
      // Unless `close` reports a finished session, the earlier details remain, and the new row
      // replaces only those it has itself.
      if (close(about)) about = {}
      about = {
        ...about,
        ...(sessionType && { sessionType }),
        ...(date && { sessionDate: date }),
        ...(rider && { rider }),
      }
    }
    // Also set for pit stops, as they take part in the numbering.
    last = lapNumber
    if (!isPitStop(row)) add({ time })
    else warnings.push(`Skipped long lap (${Math.floor(time / 1000)}s) - likely pit stop`)
  }
  // No restart follows the last session, so it is closed here.
  close(about)
  return sessions
}

const summary = ({ sessionNumber, laps, bestLapTime, sessionType = 'N/A' }: ImportedSession) =>
  `  Session ${sessionNumber}: ${laps.length} laps, best: ${lapTimeToText(bestLapTime)}, type: ${sessionType}`

async function parse({ file }: TimingFile): Promise<TimingFileParseResult> {
  const warnings: string[] = []
  const refuse = (confidence: number, error: string) =>
    failed([error], { format, confidence, warnings })
  if (!file)
    return refuse(0, 'PDF parsing requires file upload. Content string parsing not supported.')
  try {
    const pages = await readPdfText(file)
    log.info(`Parsing ${pages.length} pages...`)
    const { rows, unread } = readRows(pages)
    const leftOut = [...rows.filter(isPitStop).map(({ text }) => text), ...unread]
    // A file with only pit stops gets past this check and ends without sessions, but with its rows
    // in `leftOut`.
    if (!rows.length) return refuse(50, 'No valid lap times found in PDF')
    const laps = inOrder(rows)
    if (!laps) return refuse(50, 'The rows in this PDF are not the counted laps of one rider')
    const sessions = split(laps, warnings)
    log.info([`Created ${sessions.length} sessions:`, ...sessions.map(summary)].join('\n'))
    const metadata = { rawHeaders }
    return succeeded({ format, confidence: 90, sessions, warnings, leftOut, metadata })
  } catch (error) {
    return refuse(0, `PDF parsing failed: ${messageOf(error)}`)
  }
}

/** Parser for the personal lap times of this organiser, a PDF by its timing service. */
export const rehmRacedays: TimingFileParser = { id: format, name: 'Rehm Racedays', detect, parse }
