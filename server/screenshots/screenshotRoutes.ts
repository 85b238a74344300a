import type { ScreenshotsApi } from '@/contract/screenshots'
import { beside } from '../lib/beside'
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
      const { picture, context } = await beside('readPhotograph', body)
      const { text, lines } = await read(Buffer.from(picture.buffer))
      const sender = { name: nameOf(rider.id), context }
      const laps = await beside('readScreen', { lines, sender })
      // what the rider knows of the picture goes into the notes of the session
      return { ocr_text: text.trim(), session_data: laps && { ...laps, notes: context } }
    },
  },
})
