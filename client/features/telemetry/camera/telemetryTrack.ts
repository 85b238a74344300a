import { retryImport } from '@/client/api/retryImport'
import { UnreadableFile } from '../UnreadableFile'
import type { Payload } from './gpmf'

const sliceBytes = 8 * 1024 * 1024

/** Rejects if the file was changed, or its memory card was removed. */
async function bytesOf(file: File, from: number, length: number) {
  try {
    return await file.slice(from, from + length).arrayBuffer()
  } catch (error) {
    const reason = error instanceof Error ? error.message : 'unknown'
    throw new UnreadableFile(`File read error: ${reason}`, { cause: error })
  }
}

/** The telemetry of a video: the samples along its track, and the metadata in its header. */
export type FilmedTelemetry = { payloads: Payload[]; header?: Uint8Array }

/**
 * Reads only the telemetry track of a video file. The file can have many gigabytes with its index
 * at the end, so the parser names the position where to continue, and the video frames are skipped.
 */
export async function readTelemetryTrack(
  file: File,
  onProgress: (fraction: number) => void,
): Promise<FilmedTelemetry> {
  const { createFile, MP4BoxBuffer } = await retryImport(() => import('mp4box'))
  const movie = createFile()
  const state: { track?: { id: number; timescale: number }; isReady: boolean; error?: string } = {
    isReady: false,
  }
  movie.onError = (_module, message) => (state.error = message)
  movie.onReady = ({ tracks }) => {
    state.isReady = true
    state.track = tracks.find(({ codec }) => codec === 'gpmd')
  }
  for (let at = 0; at < file.size && !state.isReady;) {
    const bytes = await bytesOf(file, at, sliceBytes)
    const next = movie.appendBuffer(MP4BoxBuffer.fromArrayBuffer(bytes, at))
    if (state.error) throw new UnreadableFile(`MP4 parse error: ${state.error}`)
    at = next > at ? next : at + sliceBytes
    onProgress(Math.min(1, at / file.size) / 2)
  }
  const { track, isReady } = state
  if (!isReady)
    throw new UnreadableFile('This is no complete MP4 file. Copy it from the camera once more.')
  if (!track)
    throw new UnreadableFile('No GPMF (telemetry) track found in MP4. Is this a GoPro recording?')

  const samples = movie.getTrackSamplesInfo(track.id)
  const payloads: Payload[] = []
  for (const [index, { offset, size, cts, duration }] of samples.entries()) {
    const bytes = new Uint8Array(await bytesOf(file, offset, size))
    const toMs = (time: number) => (time * 1000) / track.timescale
    payloads.push({ bytes, startMs: toMs(cts), durationMs: toMs(duration) })
    if (index % 100 === 0) onProgress(0.5 + index / samples.length / 2)
  }
  const userData = movie.moov.boxes?.find(({ type }) => type === 'udta')
  const header = userData?.boxes?.find(({ type }) => type === 'GPMF')?.data
  return { payloads, header: header && new Uint8Array(header) }
}
