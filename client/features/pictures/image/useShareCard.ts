/*
 * Turns a card into a PNG and hands it to the download or to the share sheet of the device. Both
 * ways go through `generateImage`, which keeps the progress and error state for the dialog.
 * Sharing falls back to a download when the browser can't share or refuses to.
 */
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { complain } from '@/client/api/log'
import { downloadFile } from '@/client/ui/downloadFile'
import { drawnImage } from './drawnImage'
import type { ShareImageFormat } from './formats'

type Options = {
  defaultFormat?: ShareImageFormat
  filenamePrefix?: string
  /** File name for sharing with another application. */
  sharedName?: string
}

/** Renders the card at full size. */
type Render = (format: ShareImageFormat) => ReactNode

/**
 * The Web Share API rejects with an AbortError when the user closes the share sheet, which is a
 * choice and not a failure.
 */
const isDismissed = (error: unknown) => error instanceof Error && error.name === 'AbortError'

/** Exports a card as an image, to download or share. */
export function useShareCard({ defaultFormat = 'story', ...names }: Options = {}) {
  // The shared name follows the prefix unless it is given: "dovezido" leads to
  // "dovezido-share.png".
  const { filenamePrefix = 'dovezido', sharedName = `${filenamePrefix}-share.png` } = names
  const { t } = useTranslation('share')
  // The default format is read on the first render; later changes of the option have no effect.
  const [format, setFormat] = useState(defaultFormat)
  const [isGenerating, setGenerating] = useState(false)
  const [error, setError] = useState<string>()

  // Gives undefined after a failure. The error is already logged and shown by then, so callers
  // just stop.
  async function generateImage(render: Render) {
    setGenerating(true)
    setError(undefined)
    try {
      // The `await` matters: without it, a rejection would bypass the catch, and the progress
      // state would end before the image is done.
      return await drawnImage(render(format), format)
    } catch (cause) {
      complain('Failed to generate image:', cause)
      setError(t('error.generateFailed', 'Failed to generate image. Please try again.'))
      return undefined
    } finally {
      setGenerating(false)
    }
  }

  async function handleDownload(render: Render) {
    const image = await generateImage(render)
    // The time in the name keeps repeated downloads apart.
    if (image) downloadFile(image, `${filenamePrefix}-${format}-${Date.now()}.png`)
  }

  /** Downloads the image where the Web Share API is not supported. */
  async function handleNativeShare(title: string, text: string, render: Render) {
    if (!('share' in navigator)) return handleDownload(render)
    const image = await generateImage(render)
    if (!image) return
    try {
      // An empty title or text is replaced by a translated default.
      await navigator.share({
        files: [new File([image], sharedName, { type: 'image/png' })],
        title: title || t('nativeShare.title', 'Dovezido Achievement'),
        text: text || t('nativeShare.text', 'Check out my lap time!'),
      })
    } catch (cause) {
      // Any other refusal leads to a download, for which the image is generated again.
      if (!isDismissed(cause)) await handleDownload(render)
    }
  }

  const clearError = () => setError(undefined)
  return {
    format,
    setFormat,
    isGenerating,
    error,
    clearError,
    generateImage,
    handleDownload,
    handleNativeShare,
  }
}
