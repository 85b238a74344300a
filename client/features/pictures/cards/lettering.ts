import { textFace } from '@/client/ui/look/fonts'

/** The page's own; `pictureFonts` sends it along with a picture. */
export const lettering = textFace

let canvas: CanvasRenderingContext2D | null | undefined

/** Pixels of a text at this size, as bold as any is written. */
function widthOf(text: string, size: number) {
  canvas ??= document.createElement('canvas').getContext('2d')
  if (!canvas) return 0
  canvas.font = `800 ${size}px ${lettering}`
  return canvas.measureText(text).width
}

/** The largest size up to `most` at which a text stays on one line; a very long one may take two. */
export function fittingSize(text: string, most: number, width: number) {
  const onOneLine = (most * width) / Math.max(widthOf(text, most), 1)
  return Math.floor(Math.min(most, Math.max(onOneLine, most * 0.6)))
}
