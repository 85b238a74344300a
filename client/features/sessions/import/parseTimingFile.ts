import { rehmRacedays } from './rehmRacedays'
import { speedhive } from './speedhive'
import { failed, messageOf, type TimingFile, type TimingFileParser } from './timingFile'

/**
 * Parsers of the supported timing systems. The one with the highest confidence is used; if equal,
 * the first.
 */
export const lapTimeParserRegistry: TimingFileParser[] = [speedhive, rehmRacedays]

const leastConfidence = 30

async function parseTimingFile(file: TimingFile, parserId?: string) {
  const { content, filename = '' } = file
  if (parserId) {
    const parser = lapTimeParserRegistry.find(({ id }) => id === parserId)
    if (parser) return parser.parse(file)
    return failed([`Unknown parser: ${parserId}`], { format: parserId, confidence: 0 })
  }
  const [best] = lapTimeParserRegistry
    .map((parser) => ({ parser, confidence: parser.detect(content, filename) }))
    .sort((a, b) => b.confidence - a.confidence)
  if (best && best.confidence >= leastConfidence) return best.parser.parse(file)
  return failed(['Could not detect file format. Please select the timing system manually.'], {
    format: 'unknown',
    confidence: best?.confidence ?? 0,
  })
}

/**
 * Spreadsheets use several text encodings, which are detected by the first bytes (byte order mark).
 */
async function textOf(file: File) {
  const bytes = new Uint8Array(await file.arrayBuffer())
  const [first, second] = bytes
  if (first === 0xff && second === 0xfe) return new TextDecoder('utf-16le').decode(bytes)
  if (first === 0xfe && second === 0xff) return new TextDecoder('utf-16be').decode(bytes)
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes)
  } catch {
    return new TextDecoder('windows-1252').decode(bytes)
  }
}

/** Parses the sessions of a timing file. Without `parserId`, the format is detected. */
export async function parseUploadedTimingFile(file: File, parserId?: string) {
  try {
    const content = await textOf(file)
    return await parseTimingFile({ content, filename: file.name, file }, parserId)
  } catch (error) {
    // the file was moved or deleted after it was selected
    return failed([`Parse error: ${messageOf(error)}`], { format: 'unknown', confidence: 0 })
  }
}
