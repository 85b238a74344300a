/*
 * Checks that an exported image has the same letters as the page. The text is drawn directly on a
 * canvas and also exported as a picture, and the widths of the two are compared, since a fallback
 * font would usually be wider or narrower.
 */
import { expect, test } from 'vitest'
import { lettering } from '../cards/lettering'
import { drawnImage } from './drawnImage'

/** The width between the first and the last column with visible pixels. */
function inkWidth(context: OffscreenCanvasRenderingContext2D) {
  const { width, height } = context.canvas
  const { data } = context.getImageData(0, 0, width, height)
  // Each pixel has four bytes, and the first one, red, is enough to tell black from white. The
  // remainder by the width is the column.
  const columns = Array.from({ length: data.length / 4 }, (_, pixel) => pixel)
    .filter((pixel) => data[4 * pixel]! < 128)
    .map((pixel) => pixel % width)
  return (
    columns.reduce((most, x) => Math.max(most, x), 0) -
    columns.reduce((least, x) => Math.min(least, x), width)
  )
}

const blank = () => {
  const context = new OffscreenCanvas(1080, 1350).getContext('2d')!
  // The white ground is needed because untouched canvas pixels are transparent black and would
  // count as ink.
  context.fillStyle = '#fff'
  context.fillRect(0, 0, 1080, 1350)
  context.fillStyle = '#000'
  return context
}

test.each(['2:08.412', 'Łódź'])('%s goes out in the letters of the page', async (text) => {
  const font = `800 192px ${lettering}`
  // A canvas doesn't wait for a font, so it must be loaded before the text is drawn.
  await document.fonts.load(font, text)
  const expected = blank()
  expected.font = font
  expected.fillText(text, 100, 400)

  const image = await drawnImage(<div style={{ background: '#fff', font }}>{text}</div>, 'post')
  const drawn = blank()
  drawn.drawImage(await createImageBitmap(image), 0, 0)
  // The texts start at different places, so widths are compared, not positions; a few pixels of
  // difference are allowed for smoothing.
  expect(Math.abs(inkWidth(drawn) - inkWidth(expected))).toBeLessThan(4)
})
