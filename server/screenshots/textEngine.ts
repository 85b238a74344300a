import { createRequire } from 'node:module'
import { dirname, join } from 'node:path'
import type { Worker as Thread } from 'node:worker_threads'
import { createWorker, type Page, PSM, type Worker } from 'tesseract.js'
import { beside } from '../lib/beside'
import type { Line } from './columns'

/** All text, and the same word by word with their places. */
export type PictureText = { text: string; lines: Line[] }

export type TextEngine = {
  read: (picture: Buffer) => Promise<PictureText>
  end: () => Promise<unknown>
}

/** The engine in a thread of its own, with its model from the disk: nothing is fetched. */
export async function startEngine(): Promise<TextEngine> {
  const model = createRequire(import.meta.url).resolve('@tesseract.js-data/eng/package.json')
  const worker = await new Promise<Worker>((resolve, reject) => {
    createWorker('eng', 1, {
      langPath: join(dirname(model), '4.0.0_best_int'),
      cacheMethod: 'none', // else it writes a copy into the working folder
      gzip: true,
      errorHandler: reject, // without it, a failure would end the whole server
    }).then(resolve, reject)
  })

  // its thread, which the types leave out: if it broke down unheard, the server would go with it
  const { worker: thread } = worker as unknown as { worker: Thread }
  const breakdown = new Promise<never>((_, reject) => thread.once('error', reject))
  breakdown.catch(() => {})
  thread.unref() // idle, it holds nobody up who wants to end

  async function read(picture: Buffer) {
    await worker.reinitialize() // it learns from each picture, and would read the next one differently
    await worker.setParameters({
      tessedit_pageseg_mode: PSM.SINGLE_BLOCK, // keeps a row in one line
      debug_file: '/dev/null',
    })
    const upright = noteHowItWasHeld(picture)
    const { data: decoded } = await worker.recognize(upright, {}, { text: false, imageGrey: true })
    const cleared = await beside('clearScreen', decoded.imageGrey!)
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
 * Phones note in a photograph how they were held. The engine turns it accordingly, but reads only
 * notes whose numbers begin with the higher byte: the others are turned round.
 */
function noteHowItWasHeld(photograph: Buffer) {
  const at = photograph.subarray(0, 500).indexOf(Buffer.of(0x12, 1, 3, 0, 1, 0, 0, 0))
  if (at < 0) return photograph
  const noted = Buffer.from(photograph)
  noted.set([1, 0x12, 0, 3, 0, 0, 0, 1, 0, photograph[at + 8]!], at)
  return noted
}
