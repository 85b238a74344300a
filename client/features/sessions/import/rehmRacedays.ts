import { logger } from '@/client/api/log'
import { lapTimeToText } from '../parseLapTime'
import { groupTextItemsIntoRows, splitRowIntoCells } from './pdfTable'
import { readPdfText } from './pdfText'
import { isBesideTheTable, parseRehmRow, type RehmRow, riderIn } from './rehmRow'
import {
  failed,
  type ImportedSession,
  messageOf,
  sessionSplitter,
  type TimingFile,
  type TimingFileParser,
  type TimingFileParseResult,
} from './timingFile'

const format = 'rehm-racedays'
const rawHeaders = ['Laptime', 'Lap', 'Race/Quali', 'Bike', 'Time']

/** Whoever takes longer was in the pits. */
const pitStopMs = 180_000

const log = logger('RehmPdfParser')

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

/** A lap, and whose it is. */
type RiddenRow = RehmRow & { rider?: string }

function readRows(pages: Awaited<ReturnType<typeof readPdfText>>) {
  const read: RiddenRow[] = []
  let skipped = 0
  let rider: string | undefined
  for (const [index, items] of pages.entries()) {
    const rows = groupTextItemsIntoRows(items).map(splitRowIntoCells)
    log.info(`Page ${index + 1}: ${rows.length} rows detected`)
    for (const cells of rows) {
      rider = riderIn(cells) ?? rider
      if (isBesideTheTable(cells)) continue
      const row = parseRehmRow(cells)
      if (row) read.push({ ...row, rider })
      else if (++skipped <= 10) log.info(`Skipped row (page ${index + 1}): ${cells.join(' | ')}`)
    }
  }
  log.info(`Total parsed rows: ${read.length}, skipped: ${skipped}`)
  return read
}

/**
 * A new session begins wherever the laps are counted from 1 again; those of the next rider may begin
 * later, when her first was not timed.
 */
function split(rows: RiddenRow[], warnings: string[]) {
  const { sessions, add, close } = sessionSplitter()
  let about: Pick<ImportedSession, 'sessionType' | 'sessionDate' | 'rider'> = {}
  let last = 0
  for (const { lapNumber, time, sessionType, date, rider } of rows) {
    if (lapNumber === 1 || (rider !== about.rider && lapNumber <= last)) {
      if (close(about)) about = {}
      about = {
        ...about,
        ...(sessionType && { sessionType }),
        ...(date && { sessionDate: date }),
        ...(rider && { rider }),
      }
    }
    last = lapNumber
    if (time < pitStopMs) add({ time })
    else warnings.push(`Skipped long lap (${Math.floor(time / 1000)}s) - likely pit stop`)
  }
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
    const rows = readRows(pages)
    if (!rows.length) return refuse(50, 'No valid lap times found in PDF')
    const sessions = split(rows, warnings)
    log.info([`Created ${sessions.length} sessions:`, ...sessions.map(summary)].join('\n'))
    const metadata = { rawHeaders }
    return { format, confidence: 90, success: true, sessions, warnings, errors: [], metadata }
  } catch (error) {
    return refuse(0, `PDF parsing failed: ${messageOf(error)}`)
  }
}

/** The personal laps of the organiser's live timing, which RaceNova runs. */
export const rehmRacedays: TimingFileParser = { id: format, name: 'Rehm Racedays', detect, parse }
