export type ShareImageFormat = 'story' | 'post'

/** Pixels of the picture; cards are laid out for these. */
export const imageSize: Record<ShareImageFormat, { width: number; height: number }> = {
  story: { width: 1080, height: 1920 },
  post: { width: 1080, height: 1350 },
}
