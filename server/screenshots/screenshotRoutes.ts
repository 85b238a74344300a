/*
 * Handles the upload of a picture in three steps: a worker checks and decodes it, the text reader
 * recognises its words, and a worker finds the laps of the rider.
 */
import type { ScreenshotsApi } from '@/contract/screenshots'
import { runInWorker } from '../lib/workerPool'
import type { Handlers } from '../lib/routes'
import type { textReader } from './textReader'

export const screenshotRoutes = (
  { read }: Pick<ReturnType<typeof textReader>, 'read'>,
  nameOf: (riderId: string) => string,
): Handlers<ScreenshotsApi> => ({
  'POST /sessions/parse-screenshot': {
    isLarge: true,
    bodyLimit: 30 * 1024 * 1024,
    perMinute: 10,
    async run({ rider, body }) {
      // Unreadable or oversized pictures are refused here, before they take up the text reader.
      const { picture, context } = await runInWorker('readPhotograph', body)
      const { text, lines } = await read(Buffer.from(picture.buffer))
      const sender = { name: nameOf(rider.id), context }
      // Without laps the answer still holds the recognised text, and session_data is undefined.
      const laps = await runInWorker('readScreen', { lines, sender })
      // the text that the user entered becomes the notes of the session
      return { ocr_text: text.trim(), session_data: laps && { ...laps, notes: context } }
    },
  },
})
