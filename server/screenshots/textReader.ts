import { Refusal } from '../lib/refusal'
import { startEngine, type TextEngine } from './textEngine'
import { texts } from './texts'

/** The OCR engine is stopped after this pause, since it takes some hundred megabytes of memory. */
const restMs = 5 * 60_000
/** Time limit for a picture: one without text would take very long and block the queue. */
const mostMs = 20_000

/** Text recognition (OCR), for one picture at a time. */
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
      await close() // the next picture starts it again
      const text = texts.readerUnavailable
      console.error(`${text.en}:`, error)
      throw new Refusal(503, text, { error: text.en })
    })
    try {
      const text = await inTime(read(picture))
      rest = setTimeout(() => void close(), restMs).unref()
      return text
    } catch (error) {
      await close() // the engine may be broken or still busy
      if (error instanceof Refusal) throw error
      console.error('A picture could not be read:', error)
      throw new Refusal(400, texts.pictureUnreadable)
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
    const refuse = () => reject(new Refusal(422, texts.pictureTooSlow))
    const timer = setTimeout(refuse, mostMs)
    work.then(resolve, reject).finally(() => clearTimeout(timer))
  })
