export type ShareImageFormat = 'story' | 'post'

/** Size of the exported image in pixels; the layout of the cards depends on it. */
export const imageSize: Record<ShareImageFormat, { width: number; height: number }> = {
  story: { width: 1080, height: 1920 },
  post: { width: 1080, height: 1350 },
}
