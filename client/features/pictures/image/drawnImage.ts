import { toBlob } from 'html-to-image'
import type { ReactNode } from 'react'
import { createRoot } from 'react-dom/client'
import { imageSize, type ShareImageFormat } from './formats'
import { pictureFonts } from './pictureFonts'

/** Time for rendering and for loading images. */
const drawingMs = 100

/**
 * Renders a card as a PNG of its exact size, independent of the screen. It is rendered off-screen
 * in a separate React root, so no context providers of the app are available.
 */
export async function drawnImage(card: ReactNode, format: ShareImageFormat) {
  const size = imageSize[format]
  const host = document.createElement('div')
  host.setAttribute('aria-hidden', 'true')
  Object.assign(host.style, outOfSight, { width: `${size.width}px`, height: `${size.height}px` })
  const container = host.appendChild(document.createElement('div'))
  document.body.append(host)
  const root = createRoot(container)
  try {
    root.render(card)
    await new Promise((resolve) => setTimeout(resolve, drawingMs))
    const drawn = container.firstElementChild
    if (!(drawn instanceof HTMLElement)) throw new Error('No element to capture')
    const fontEmbedCSS = await pictureFonts(drawn.textContent)
    const image = await toBlob(drawn, { ...size, pixelRatio: 1, cacheBust: true, fontEmbedCSS })
    if (!image) throw new Error('The browser made no picture')
    return image
  } finally {
    root.unmount()
    host.remove()
  }
}

const outOfSight = {
  position: 'fixed',
  top: '0',
  left: '-9999px',
  zIndex: '-1',
  overflow: 'hidden',
}
