import type { LapDraft } from '@/contract/sessions'

/** Numbered from 1 within its session, whatever the file counts. */
export type ImportedLap = Pick<LapDraft, 'lapNumber' | 'time' | 'averageSpeed'>

/** One ride out of a file that may hold a whole day. */
export type ImportedSession = {
  /** Its place in the file, from 1. */
  sessionNumber: number
  laps: ImportedLap[]
  /** Milliseconds. */
  bestLapTime: number
  /** Milliseconds of the break before it. */
  separatorDuration?: number
  sessionType?: string
  sessionDate?: Date
  /** Whose laps they are, where the file says it: "Lang, Mira". */
  rider?: string
}

export type TimingFileParseResult = {
  success: boolean
  /** May be empty although the file was read. */
  sessions: ImportedSession[]
  /** The reader's id; "unknown" when none was found. */
  format: string
  /** From 0 to 100. */
  confidence: number
  /** What the rider should know of a file that was read. */
  warnings: string[]
  /** Rows that look like laps and are none, or could not be read, as they stand in the file. */
  leftOut?: string[]
  /** Why it was not. */
  errors: string[]
  /** The names of its columns. */
  metadata?: { rawHeaders: string[] }
}

export type TimingFile = { content: string; filename?: string; file?: File }

/** Reads what one timing system exports. Whatever is wrong with a file stands in the result. */
export type TimingFileParser = {
  id: string
  name: string
  /** How well the file fits, from 0 to 100. */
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

/** What an unexpected failure says. */
export const messageOf = (error: unknown) =>
  error instanceof Error ? error.message : String(error)

type Circumstances = Pick<
  ImportedSession,
  'separatorDuration' | 'sessionType' | 'sessionDate' | 'rider'
>

/** Gathers laps into sessions, in the order in which they stand in the file. */
export function sessionSplitter() {
  const sessions: ImportedSession[] = []
  let laps: ImportedLap[] = []

  const add = (lap: Omit<ImportedLap, 'lapNumber'>) =>
    void laps.push({ lapNumber: laps.length + 1, ...lap })

  /** Ends the session that is being gathered; says whether there was one. */
  const close = (about: Circumstances) => {
    if (!laps.length) return false
    const bestLapTime = Math.min(...laps.map(({ time }) => time))
    sessions.push({ sessionNumber: sessions.length + 1, laps, bestLapTime, ...about })
    laps = []
    return true
  }
  return { sessions, add, close }
}
