import { Refusal } from '../lib/refusal'
import { startEngine, type TextEngine } from './textEngine'

/** How long the engine stays after a picture, for it fills some hundred megabytes. */
const restMs = 5 * 60_000
/** A picture without any text can keep it busy for long. */
const mostMs = 100_000

/** Reads the text in pictures, one after the other. */
export function textReader(start = startEngine) {
  let engine: Promise<TextEngine> | undefined
  let previous: Promise<unknown> = Promise.resolve()
  let rest: NodeJS.Timeout | undefined

  async function close() {
    clearTimeout(rest)
    const ending = engine
    engine = undefined
    await (await ending?.catch(() => undefined))?.end()
  }

  async function readNext(picture: Buffer) {
    clearTimeout(rest)
    engine ??= start()
    const { read } = await engine.catch(async (error: unknown) => {
      await close() // the next picture tries again
      const text = 'Screenshot reading is not available on this server'
      console.error(`${text}:`, error)
      throw new Refusal(503, text, { error: text })
    })
    try {
      const text = await inTime(read(picture))
      rest = setTimeout(() => void close(), restMs).unref()
      return text
    } catch (error) {
      console.error('A picture could not be read:', error)
      await close() // it may have broken the engine
      throw new Refusal(400, 'The picture could not be read. Please try a JPG or PNG file.')
    }
  }

  return {
    read(picture: Buffer) {
      const reading = previous.then(() => readNext(picture))
      previous = reading.catch(() => {})
      return reading
    },
    close,
  }
}

const inTime = <T>(work: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The picture took too long')), mostMs)
    work.then(resolve, reject).finally(() => clearTimeout(timer))
  })
