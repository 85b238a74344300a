import { z } from 'zod'
import type { ScreenshotsApi } from '@/contract/screenshots'
import type { Handlers } from '../lib/routes'
import { readLaps } from './readLaps'
import type { textReader } from './textReader'

const photograph = z.object({
  image: z.base64('Choose a picture').min(1),
  context: z.string().optional(),
})

export const screenshotRoutes = ({
  read,
}: Pick<ReturnType<typeof textReader>, 'read'>): Handlers<ScreenshotsApi> => ({
  'POST /sessions/parse-screenshot': {
    body: photograph,
    bodyLimit: 30 * 1024 * 1024,
    perMinute: 10,
    async run({ body }) {
      const text = await read(Buffer.from(body.image, 'base64'))
      const laps = readLaps(text)
      // what the rider knows of the picture goes into the notes of the session
      return { ocr_text: text.trim(), session_data: laps && { ...laps, notes: body.context } }
    },
  },
})
