import { createRequire } from 'node:module'
import { dirname, join } from 'node:path'
import type { Worker as Thread } from 'node:worker_threads'
import { createWorker, type Page, PSM, type Worker } from 'tesseract.js'
import { runInWorker } from '../lib/workerPool'
import type { Line } from './columns'

/** The recognised text, as a whole and as words with their positions. */
export type PictureText = { text: string; lines: Line[] }

export type TextEngine = {
  read: (picture: Buffer) => Promise<PictureText>
  end: () => Promise<unknown>
}

/**
 * Starts the OCR engine (Tesseract) in a worker thread. Its language model comes from an installed
 * package, not from the network.
 */
export async function startEngine(): Promise<TextEngine> {
  const model = createRequire(import.meta.url).resolve('@tesseract.js-data/eng/package.json')
  const worker = await new Promise<Worker>((resolve, reject) => {
    createWorker('eng', 1, {
      langPath: join(dirname(model), '4.0.0_best_int'),
      cacheMethod: 'none', // otherwise it writes a copy into the working directory
      gzip: true,
      errorHandler: reject, // without a handler, an error would end the server
    }).then(resolve, reject)
  })

  // the worker thread, missing in the types: an unhandled error there would end the server
  const { worker: thread } = worker as unknown as { worker: Thread }
  const breakdown = new Promise<never>((_, reject) => thread.once('error', reject))
  breakdown.catch(() => {})
  thread.unref() // an idle engine does not keep the process alive

  async function read(picture: Buffer) {
    await worker.reinitialize() // resets what it has learned from the last picture
    await worker.setParameters({
      tessedit_pageseg_mode: PSM.SINGLE_BLOCK, // keeps table rows in one line
      debug_file: '/dev/null',
    })
    const upright = rewriteOrientation(picture)
    const { data: decoded } = await worker.recognize(upright, {}, { text: false, imageGrey: true })
    const cleared = await runInWorker('clearScreen', decoded.imageGrey!)
    const { data } = await worker.recognize(
      Buffer.from(cleared.buffer),
      { rotateAuto: true },
      { text: true, blocks: true },
    )
    return { text: data.text, lines: linesIn(data) }
  }
  return {
    read: (picture) => Promise.race([read(picture), breakdown]),
    end: () => worker.terminate(),
  }
}

const linesIn = ({ blocks }: Page): Line[] =>
  (blocks ?? [])
    .flatMap(({ paragraphs }) => paragraphs.flatMap(({ lines }) => lines))
    .map(({ words }) =>
      words.map(({ text, confidence, bbox: { x0: left, x1: right } }) => ({
        text,
        left,
        right,
        confidence,
      })),
    )

/**
 * Writes the EXIF orientation of a JPEG again in big-endian order. The OCR engine rotates photos by it,
 * but cannot read little-endian EXIF data.
 */
function rewriteOrientation(photograph: Buffer) {
  const at = photograph.subarray(0, 500).indexOf(Buffer.of(0x12, 1, 3, 0, 1, 0, 0, 0))
  if (at < 0) return photograph
  const noted = Buffer.from(photograph)
  noted.set([1, 0x12, 0, 3, 0, 0, 0, 1, 0, photograph[at + 8]!], at)
  return noted
}
