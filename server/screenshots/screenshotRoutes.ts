import type { ScreenshotsApi } from '@/contract/screenshots'
import { beside } from '../lib/beside'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import type { textReader } from './textReader'
import { texts } from './texts'

export function screenshotRoutes(
  { read }: Pick<ReturnType<typeof textReader>, 'read'>,
  nameOf: (riderId: string) => string,
): Handlers<ScreenshotsApi> {
  /** Whose picture is being read: nobody fills the queue alone. */
  const served = new Set<string>()
  return {
    'POST /sessions/parse-screenshot': {
      isLarge: true,
      bodyLimit: 30 * 1024 * 1024,
      perMinute: 10,
      async run({ user, rider, body }) {
        if (served.has(user.id)) throw new Refusal(429, texts.pictureBeingRead)
        served.add(user.id)
        try {
          const { picture, context } = await beside('readPhotograph', body)
          const { text, lines } = await read(Buffer.from(picture.buffer))
          const sender = { name: nameOf(rider.id), context }
          const laps = await beside('readScreen', { lines, sender })
          // what the rider knows of the picture goes into the notes of the session
          return { ocr_text: text.trim(), session_data: laps && { ...laps, notes: context } }
        } finally {
          served.delete(user.id)
        }
      },
    },
  }
}
