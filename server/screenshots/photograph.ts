import { z } from 'zod'
import type { ScreenshotsApi } from '@/contract/screenshots'
import { message } from '../lib/checked'
import { readJson } from '../lib/jsonFile'
import type { Json } from '../lib/largeBody'
import { Refusal } from '../lib/refusal'
import { clearPicture } from './clearPicture'
import { readGreyPng, toPgm } from './greyPicture'
import { sizeOf } from './pictureSize'
import { texts } from './texts'

const photograph = z.object({
  image: z.base64(message(texts.choosePicture)).min(1),
  context: z.string().optional(),
})

/**
 * More than most phone cameras have. A small file can decompress to an enormous picture and fill the
 * memory.
 */
const mostMegapixels = 64

export function readPhotograph(
  json: Json<ScreenshotsApi['POST /sessions/parse-screenshot']['body']>,
) {
  const { image, context } = readJson(photograph, json)
  const picture = Buffer.from(image, 'base64')
  const size = sizeOf(picture)
  if (!size) throw new Refusal(400, texts.pictureUnreadable)
  if (size.width * size.height > mostMegapixels * 1e6)
    throw new Refusal(413, texts.pictureTooLarge(mostMegapixels))
  return { picture, context }
}

/** Prepares a picture for OCR. `decoded`: the picture as a data URL, decoded by the engine. */
export const clearScreen = (decoded: string) =>
  toPgm(clearPicture(readGreyPng(Buffer.from(decoded.slice(decoded.indexOf(',') + 1), 'base64'))))
