import { mostSectors } from '@/contract/tracks'

/** The next sector number without a gap; undefined after the ninth. */
export const nextSectorNumber = (shown: number) => (shown < mostSectors ? shown + 1 : undefined)

/**
 * A free number for the rider's own sector line: a number that is taken would overwrite the
 * existing line.
 */
export function nextOwnNumber(shown: number, taken: number[]) {
  const next = nextSectorNumber(shown)
  if (!next || !taken.includes(next)) return next
  return Array.from({ length: mostSectors }, (_, index) => index + 1).find(
    (number) => !taken.includes(number),
  )
}
