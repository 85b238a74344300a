import type { Payload } from './gpmf'

const sliceBytes = 8 * 1024 * 1024

/**
 * The samples of a video file's telemetry track. Its index may stand at the end of many gigabytes:
 * the reader names where to go on, which leaves out the pictures, and only the telemetry is fetched.
 */
export async function readTelemetryTrack(
  file: File,
  onProgress: (fraction: number) => void,
): Promise<Payload[]> {
  const { createFile, MP4BoxBuffer } = await import('mp4box')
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
    const bytes = await file.slice(at, at + sliceBytes).arrayBuffer()
    const next = movie.appendBuffer(MP4BoxBuffer.fromArrayBuffer(bytes, at))
    if (state.error) throw new Error(`The video file could not be read: ${state.error}`)
    at = next > at ? next : at + sliceBytes
    onProgress(Math.min(1, at / file.size) / 2)
  }
  const { track } = state
  if (!track) throw new Error('No GPMF (telemetry) track found in MP4. Is this a GoPro recording?')

  const samples = movie.getTrackSamplesInfo(track.id)
  const payloads: Payload[] = []
  for (const [index, { offset, size, cts, duration }] of samples.entries()) {
    const bytes = new Uint8Array(await file.slice(offset, offset + size).arrayBuffer())
    const toMs = (time: number) => (time * 1000) / track.timescale
    payloads.push({ bytes, startMs: toMs(cts), durationMs: toMs(duration) })
    if (index % 100 === 0) onProgress(0.5 + index / samples.length / 2)
  }
  return payloads
}
