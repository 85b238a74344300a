import type { GreyPicture } from './greyPicture'

/** In pixels. At this width the letters of a timing screen have the size that the OCR engine reads best. */
const leastWidth = 1600
const mostWidth = 2400

const background = 220
const contrast = 1.5

/**
 * Prepares a picture for OCR: dark letters on an even, light background, whatever the colours and the
 * lighting were.
 */
export function clearPicture(photograph: GreyPicture): GreyPicture {
  let picture = photograph
  while (picture.width > mostWidth) picture = halve(picture)
  if (picture.width < leastWidth)
    picture = enlarge(picture, Math.min(leastWidth, 4 * picture.width))
  const differences = fromSurroundings(picture, Math.round(picture.width / 40))

  // letters cover few pixels but differ most from their surroundings, so the third power tells whether
  // they are light or dark
  let tail = 0
  for (const difference of differences) tail += difference * difference * difference
  const strength = tail > 0 ? -contrast : contrast

  const pixels = new Uint8ClampedArray(differences.length)
  for (let at = 0; at < pixels.length; at++) pixels[at] = background + strength * differences[at]!
  return { ...picture, pixels: new Uint8Array(pixels.buffer) }
}

/** Averages four pixels into one. This also removes the pixel grid of a photographed screen. */
function halve({ width, height, pixels }: GreyPicture): GreyPicture {
  const half = { width: width >> 1, height: height >> 1 }
  const halved = new Uint8Array(half.width * half.height)
  for (let y = 0, to = 0; y < half.height; y++)
    for (let x = 0, at = 2 * y * width; x < half.width; x++, at += 2)
      halved[to++] =
        (pixels[at]! + pixels[at + 1]! + pixels[at + width]! + pixels[at + width + 1]!) / 4
  return { ...half, pixels: halved }
}

/** Bilinear interpolation. */
function enlarge({ width, height, pixels }: GreyPicture, newWidth: number): GreyPicture {
  const step = width / newWidth
  const newHeight = Math.round(height / step)
  const enlarged = new Uint8Array(newWidth * newHeight)
  for (let y = 0, to = 0; y < newHeight; y++) {
    const fromY = clamp((y + 0.5) * step - 0.5, 0, height - 1)
    const top = Math.floor(fromY) * width
    const bottom = Math.ceil(fromY) * width
    for (let x = 0; x < newWidth; x++) {
      const fromX = clamp((x + 0.5) * step - 0.5, 0, width - 1)
      const [left, right] = [Math.floor(fromX), Math.ceil(fromX)]
      const above = between(pixels[top + left]!, pixels[top + right]!, fromX % 1)
      const below = between(pixels[bottom + left]!, pixels[bottom + right]!, fromX % 1)
      enlarged[to++] = between(above, below, fromY % 1)
    }
  }
  return { width: newWidth, height: newHeight, pixels: enlarged }
}

const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value))

const between = (from: number, to: number, part: number) => from + (to - from) * part

/** The difference of each pixel to the average of its surroundings, up to `reach` pixels away. */
function fromSurroundings({ width, height, pixels }: GreyPicture, reach: number) {
  // a summed-area table: it gives the sum of any rectangle in constant time
  const stride = width + 1
  const sums = new Uint32Array(stride * (height + 1))
  for (let y = 0, at = 0; y < height; y++)
    for (let x = 0, row = 0; x < width; x++, at++) {
      row += pixels[at]!
      sums[(y + 1) * stride + x + 1] = sums[y * stride + x + 1]! + row
    }

  const differences = new Float32Array(pixels.length)
  for (let y = 0, at = 0; y < height; y++) {
    const top = Math.max(0, y - reach)
    const bottom = Math.min(height, y + reach + 1)
    for (let x = 0; x < width; x++, at++) {
      const left = Math.max(0, x - reach)
      const right = Math.min(width, x + reach + 1)
      const sum =
        sums[bottom * stride + right]! -
        sums[top * stride + right]! -
        sums[bottom * stride + left]! +
        sums[top * stride + left]!
      // the 32-bit sums of a large picture overflow; their differences are right all the same
      differences[at] = pixels[at]! - (sum >>> 0) / ((bottom - top) * (right - left))
    }
  }
  return differences
}
