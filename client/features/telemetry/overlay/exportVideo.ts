/*
 * Checks whether the browser can encode the video and does the encoding, with the mediabunny
 * library loaded on demand. The export reads pictures at a fixed rate, draws each with its overlay
 * on one canvas and passes that canvas to the encoder. Only a video track is added, so the result
 * has no sound. Progress is reported through a callback, and failures are thrown to the caller.
 */
import { retryImport } from '@/client/api/retryImport'
import { UnreadableFile } from '../UnreadableFile'
import { frameSize, type Overlay, renderOverlayFrame } from './drawOverlay'

export type ExportJob = Overlay & { video: File }

const framesPerSecond = 30
/**
 * Used by both the support check and the encoder, so the check asks for the configuration that is
 * really used.
 */
const settings = {
  codec: 'avc',
  fullCodecString: 'avc1.640028',
  keyFrameInterval: 1,
} as const
/**
 * At this rate a minute of video takes about 60 MB.
 */
const bitsPerSecond = 8_000_000

/** The reason why this browser can't export videos; undefined if it can. */
export async function missingForExport() {
  // Comes before the import, so the library isn't loaded in a browser that can't export anyway.
  if (!('VideoEncoder' in window))
    return 'This browser lacks the WebCodecs interface. Update to Safari on iOS 16 or later, or a recent Chrome or Firefox.'
  const { canEncodeVideo, Quality } = await retryImport(() => import('mediabunny'))
  const quality = new Quality({ bitrate: bitsPerSecond })
  return (await canEncodeVideo('avc', { ...frameSize, ...settings, quality }))
    ? undefined
    : 'This browser has WebCodecs but no H.264 encoder. Use a recent Chrome or Firefox, or Safari on iOS 16 or later.'
}

/**
 * Re-encodes the video frame by frame and returns the file. Only one frame is in memory at a time.
 */
export async function exportVideo(
  { video, ...overlay }: ExportJob,
  onProgress: (fraction: number) => void,
) {
  const media = await retryImport(() => import('mediabunny'))
  const input = new media.Input({ source: new media.BlobSource(video), formats: media.ALL_FORMATS })
  try {
    const track = await input.getPrimaryVideoTrack().catch(() => null) // null if the file is no video
    if (!track || !(await track.canDecode()))
      throw new UnreadableFile('Failed to load video for export: this browser cannot read it.')
    const duration = await track.computeDuration()
    // Rounded up, so a started frame at the end counts: 10.01 s gives 301 frames.
    const frames = Math.ceil(duration * framesPerSecond)

    const canvas = new OffscreenCanvas(frameSize.width, frameSize.height)
    const context = canvas.getContext('2d')
    if (!context) throw new Error('Failed to create 2D context for export canvas')
    const target = new media.BufferTarget()
    const output = new media.Output({
      format: new media.Mp4OutputFormat({ fastStart: 'in-memory' }),
      target,
    })
    const quality = new media.Quality({ bitrate: bitsPerSecond })
    const pictures = new media.CanvasSource(canvas, { ...settings, quality })
    // Tracks have to be added before the output is started.
    output.addVideoTrack(pictures, { frameRate: framesPerSecond })
    await output.start()

    const start = await track.getFirstTimestamp()
    // The source may begin later than 0. With a start of 0.5 s, pictures are read at 0.5, 0.533
    // and so on, while the output counts from 0.
    const times = Array.from({ length: frames }, (_, frame) => start + frame / framesPerSecond)
    const sink = new media.CanvasSink(track, { ...frameSize, fit: 'fill', poolSize: 2 })
    let frame = 0
    for await (const picture of sink.canvasesAtTimestamps(times)) {
      const seconds = frame / framesPerSecond
      // Without a picture for this time, the canvas keeps the previous frame, which is encoded
      // again. The output thus has no gap.
      if (picture) renderOverlayFrame(context, picture.canvas, { ...overlay, seconds })
      await pictures.add(seconds, 1 / framesPerSecond) // waits while the encoder is busy (backpressure)
      frame++
      if (frame % 10 === 0) onProgress(frame / frames)
    }
    // Writes the end of the file. The target's buffer is null until this has finished.
    await output.finalize()
    if (!target.buffer) throw new Error('The video could not be written')
    return new Blob([target.buffer], { type: 'video/mp4' })
  } finally {
    // Also runs after an error, so the reader of the source file is released either way.
    input.dispose()
  }
}
