import type { LapDraft } from '@/contract/sessions'

/** Numbered from 1 within its session, regardless of the numbers in the file. */
export type ImportedLap = Pick<LapDraft, 'lapNumber' | 'time' | 'averageSpeed'>

/** One session of a file that may contain a whole day. */
export type ImportedSession = {
  /** Position in the file, from 1. */
  sessionNumber: number
  laps: ImportedLap[]
  /** Milliseconds. */
  bestLapTime: number
  /** Duration of the break before the session, in milliseconds. */
  separatorDuration?: number
  sessionType?: string
  sessionDate?: Date
  /** The rider's name as written in the file, like "Lang, Mira". */
  rider?: string
}

export type TimingFileParseResult = {
  success: boolean
  /** Can be empty although the file was parsed. */
  sessions: ImportedSession[]
  /** Id of the parser; "unknown" if no format matched. */
  format: string
  /** From 0 to 100. */
  confidence: number
  /** Warnings for the user about a file that was parsed. */
  warnings: string[]
  /**
   * Rows that were skipped, as written in the file: unreadable ones, and those that only look like
   * laps.
   */
  leftOut?: string[]
  /** Errors because of which parsing has failed. */
  errors: string[]
  /** Headings of the columns. */
  metadata?: { rawHeaders: string[] }
}

export type TimingFile = { content: string; filename?: string; file?: File }

/** A parser for one timing system. Never throws: errors are part of the result. */
export type TimingFileParser = {
  id: string
  name: string
  /** How likely the file has this format, from 0 to 100. */
  detect: (content: string, filename: string) => number
  parse: (file: TimingFile) => Promise<TimingFileParseResult>
}

type Reader = Pick<TimingFileParseResult, 'format' | 'confidence'> & Partial<TimingFileParseResult>

export const failed = (errors: string[], reader: Reader): TimingFileParseResult => ({
  warnings: [],
  ...reader,
  success: false,
  sessions: [],
  errors,
})

export const succeeded = (
  result: Omit<TimingFileParseResult, 'success' | 'errors'>,
): TimingFileParseResult => ({
  ...result,
  leftOut: result.leftOut?.length ? result.leftOut : undefined,
  success: true,
  errors: [],
})

/** Error text for an unexpected exception. */
export const messageOf = (error: unknown) =>
  error instanceof Error ? error.message : String(error)

type Circumstances = Pick<
  ImportedSession,
  'separatorDuration' | 'sessionType' | 'sessionDate' | 'rider'
>

/** Collects laps into sessions, in the order of the file. */
export function sessionSplitter() {
  const sessions: ImportedSession[] = []
  let laps: ImportedLap[] = []

  const add = (lap: Omit<ImportedLap, 'lapNumber'>) =>
    void laps.push({ lapNumber: laps.length + 1, ...lap })

  /** Ends the current session; returns whether it had any laps. */
  const close = (about: Circumstances) => {
    if (!laps.length) return false
    const bestLapTime = Math.min(...laps.map(({ time }) => time))
    sessions.push({ sessionNumber: sessions.length + 1, laps, bestLapTime, ...about })
    laps = []
    return true
  }
  return { sessions, add, close }
}
