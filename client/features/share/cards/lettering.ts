/**
 * Fonts of the device: a picture cannot take those of the page along, and what was measured in one font
 * would not fit in another.
 */
export const lettering = '"Helvetica Neue", Helvetica, Arial, sans-serif'

let canvas: CanvasRenderingContext2D | null | undefined

/** Pixels of a bold text at this size. */
function widthOf(text: string, size: number) {
  canvas ??= document.createElement('canvas').getContext('2d')
  if (!canvas) return 0
  canvas.font = `700 ${size}px ${lettering}`
  return canvas.measureText(text).width
}

/** The largest size up to `most` at which a text stays on one line; a very long one may take two. */
export function fittingSize(text: string, most: number, width: number) {
  const onOneLine = (most * width) / Math.max(widthOf(text, most), 1)
  return Math.floor(Math.min(most, Math.max(onOneLine, most * 0.6)))
}
