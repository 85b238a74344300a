import { textFace } from '@/client/ui/theme/fonts'

/** The font family of the page. `pictureFonts` embeds it in an exported image. */
export const lettering = textFace

let canvas: CanvasRenderingContext2D | null | undefined

/** Measures the width of a text in pixels, in the boldest weight used. */
function widthOf(text: string, size: number) {
  canvas ??= document.createElement('canvas').getContext('2d')
  if (!canvas) return 0
  canvas.font = `800 ${size}px ${lettering}`
  return canvas.measureText(text).width
}

/**
 * The largest font size up to `most` at which a text fits on one line, or a very long one on two.
 */
export function fittingSize(text: string, most: number, width: number) {
  const onOneLine = (most * width) / Math.max(widthOf(text, most), 1)
  return Math.floor(Math.min(most, Math.max(onOneLine, most * 0.6)))
}
